import { useEffect, useRef, useState } from "react";
import { shallow } from "zustand/shallow";
import { serverNow, useGame, type GameState } from "@/client/game";
import type { WorldObject } from "@/client/records/world";
import { MOVE_MS } from "./things/moves";
import { makeScene, showWorld, type SceneStore, type WorldNow } from "./world/scene";

function worldOf(
  { me, objects, marches, rallies, biomes }: GameState,
  crib: WorldObject,
  now: number,
): WorldNow {
  return {
    // the map puts the crib there itself, with how things stand in it
    objects: [...Object.values(objects).filter(({ kind }) => kind !== "crib"), crib],
    marches: Object.values(marches),
    rallies,
    biomes,
    me: { id: me?.id ?? 0, clan: me?.clan },
    now,
  };
}

type Shown = { game: GameState; crib: WorldObject; now: number };

/** Nothing that the map shows has changed. */
const looksAlike = (a: Shown, b: Shown) =>
  shallow(a.crib, b.crib) &&
  a.now === b.now &&
  a.game.objects === b.game.objects &&
  a.game.marches === b.game.marches &&
  a.game.rallies === b.game.rallies &&
  a.game.biomes === b.game.biomes &&
  a.game.me?.clan?.id === b.game.me?.clan?.id;

/**
 * The scene of the map, kept up to date with the game while the map is in front. It comes past React: a push
 * from the server draws a few pictures, not the screen.
 */
export function useWorld(inFront: boolean, crib: WorldObject, now: number): SceneStore {
  const [scene] = useState(() => makeScene(worldOf(useGame.getState(), crib, now)));
  const shown = useRef<Shown | null>(null);
  useEffect(() => {
    if (!inFront) return;
    let landing: ReturnType<typeof setTimeout> | undefined;
    const show = (game: GameState) => {
      const next = { game, crib, now };
      if (shown.current && looksAlike(shown.current, next)) return;
      shown.current = next;
      showWorld(scene, worldOf(game, crib, now), serverNow());
      clearTimeout(landing);
      const [first] = scene.getState().moves;
      if (first) landing = setTimeout(land, first.at + MOVE_MS - serverNow());
    };
    // a Playhouse that has popped up stands like all others from then on
    const land = () => {
      shown.current = null;
      show(useGame.getState());
    };
    show(useGame.getState());
    const unsubscribe = useGame.subscribe(show);
    return () => {
      clearTimeout(landing);
      if (scene.getState().moves.length > 0) shown.current = null;
      unsubscribe();
    };
  }, [scene, inFront, crib, now]);
  return scene;
}
