import { useEffect, useEffectEvent, useMemo, useRef } from "react";
import { useGame } from "@/client/game";
import { useResearch } from "@/client/live";
import type { Tile } from "@/client/records/world";
import { useTutorial } from "@/tutorial/store";
import { useCoachMapWant } from "@/tutorial/useGuide";
import { coachTarget } from "./coachTarget";

// Where the map looks by itself

/** The tile of the player's own Playhouse. */
export function useHome(): Tile {
  const x = useGame(({ me }) => me?.castleX ?? 0);
  const y = useGame(({ me }) => me?.castleY ?? 0);
  return useMemo(() => ({ x, y }), [x, y]);
}

/** The map opens on the own Playhouse, unless somebody has asked for another tile. */
export function useFirstFocus({ x, y }: Tile) {
  const first = useRef({ x, y });
  useEffect(() => {
    const { focus, focusTile } = useGame.getState();
    if (!focus) focusTile(first.current.x, first.current.y);
  }, []);
}

/** So long the Playhouse is seen to vanish before the map follows it. */
const FOLLOW_AFTER_MS = 700;

/** Follows the own Playhouse to where it has floated, unless somebody has asked for another tile. */
export function useMovedHome({ x, y }: Tile) {
  const focus = useGame((game) => game.focus);
  const last = useRef({ x, y, focus });
  useEffect(() => {
    const before = last.current;
    last.current = { x, y, focus };
    if ((x === before.x && y === before.y) || focus !== before.focus) return;
    const timer = setTimeout(() => useGame.getState().focusTile(x, y), FOLLOW_AFTER_MS);
    return () => clearTimeout(timer);
  }, [x, y, focus]);
}

/** The thing that the guide wants to point at, which the map then shows. */
export function useCoachOnMap(focused: boolean, home: Tile) {
  const want = useCoachMapWant();
  const { gatherLevel } = useResearch();
  const target = useGame(({ objects }) =>
    focused && want ? coachTarget(Object.values(objects), want, home, gatherLevel) : null,
  );
  const { x, y } = target ?? {};
  const lookThere = useEffectEvent(() => {
    if (target) useGame.getState().focusTile(target.x, target.y);
  });
  // from then on the map finds back to it by itself, unless the player looks at something else
  const found = !!target;
  const asked = useTutorial((tutorial) => tutorial.asked);
  useEffect(() => lookThere(), [found, asked]);
  return useMemo(
    () => (x !== undefined && y !== undefined ? { tile: { x, y }, spot: `map:${want}` } : null),
    [x, y, want],
  );
}
