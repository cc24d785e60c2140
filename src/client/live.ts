import { useEffect, useLayoutEffect, useMemo, useRef, useState, useSyncExternalStore } from "react";
import {
  type Effects,
  type Resources,
  currentBrew,
  currentResources,
  production,
  researchEffects,
} from "@/rules";
import { serverNow, useGame } from "./game";
import { appState, onAppState } from "./phone/appState";
import type { PlayerState } from "./records/player";

function inForeground(): boolean {
  return !["background", "inactive"].includes(appState());
}

export function useAppActive(): boolean {
  return useSyncExternalStore(onAppState, inForeground, inForeground);
}

type Wake = (now: number) => void;

const clocks = new Map<number, { wakes: Set<Wake>; timer: ReturnType<typeof setTimeout> }>();

/** Tells the time at each full step of so many milliseconds: to all at once, so that they are drawn together. */
function followClock(ms: number, wake: Wake): () => void {
  const rest = () => setTimeout(tick, ms - (serverNow() % ms));
  const clock = clocks.get(ms) ?? { wakes: new Set(), timer: rest() };
  function tick() {
    clock.timer = rest();
    const now = serverNow();
    clock.wakes.forEach((told) => told(now));
  }
  clocks.set(ms, clock);
  clock.wakes.add(wake);
  return () => {
    clock.wakes.delete(wake);
    if (clock.wakes.size > 0) return;
    clearTimeout(clock.timer);
    clocks.delete(ms);
  };
}

/**
 * The server's time, read every `ms` milliseconds while the app is in the foreground, by all who
 * ask for the same `ms` at the same moment: two countdowns of one job never disagree.
 */
export function useNow(ms = 1000): number {
  const active = useAppActive();
  const [last, setLast] = useState(() => ({ now: serverNow(), active, ms }));

  // read before drawing, or the first picture after a long break would show the old time
  const stale = last.active !== active || last.ms !== ms;
  const current = stale ? { now: active ? serverNow() : last.now, active, ms } : last;
  if (stale) setLast(current);

  // layout effects end while their tab rests behind another one, and start anew on its return
  const rested = useRef(false);
  useLayoutEffect(() => {
    if (!active) return;
    const catchUp = setTimeout(() => {
      if (!rested.current) return;
      const now = serverNow();
      // for less than a second nothing need be drawn anew
      setLast((old) => (now - old.now < 1000 ? old : { now, active, ms }));
    });
    const leave = followClock(ms, (now) => setLast({ now, active, ms }));
    return () => {
      rested.current = true;
      clearTimeout(catchUp);
      leave();
    };
  }, [active, ms]);

  return current.now;
}

/** True until a moment of the server's clock, and only then drawn anew. */
export function useBefore(moment: number): boolean {
  const [passed, setPassed] = useState<number | null>(null);
  // a sleeping phone's timers stand still: on the return they are set anew
  const active = useAppActive();
  useEffect(() => {
    const timer = setTimeout(() => setPassed(moment), Math.max(0, moment - serverNow()));
    return () => clearTimeout(timer);
  }, [moment, active]);
  return passed !== moment && moment > serverNow();
}

/** For whoever shows prices, times or season art but does not read `me`: the server may change their tables meanwhile. */
export function useTables(): void {
  useGame((game) => game.seasonsVersion);
}

/** The player's lasting bonuses; the same record until one of their sources changes. */
export function useResearch(): Effects {
  const research = useGame(({ me }) => me?.research);
  const little = useGame(({ me }) => me?.little);
  const heroFx = useGame(({ me }) => me?.heroFx);
  return useMemo(() => researchEffects(research, little, heroFx), [research, little, heroFx]);
}

/** What the player has right now, and what the city adds per hour at normal game speed. */
export function useLiveResources(): { resources: Resources; perHour: Resources } | null {
  const me = useGame((state) => state.me);
  const effects = useResearch();
  const now = useNow(1000);
  if (!me) return null;
  const made = production(me.buildings, effects);
  const { resources, resourcesAt, gameSpeed } = me;
  return {
    resources: currentResources(resources, resourcesAt, made, now, gameSpeed),
    perHour: made.perHour,
  };
}

/** The milk in a player's bottle at a moment; `perHour` includes the game speed. */
export function milkOf(me: PlayerState, now: number) {
  const { brew, brewAt, brewCap, brewPerHour, gameSpeed } = me;
  return {
    brew: currentBrew(brew, brewAt, now, brewCap, brewPerHour, gameSpeed),
    cap: brewCap,
    perHour: brewPerHour * gameSpeed,
  };
}

/** The milk in the bottle right now. */
export function useLiveBrew(): ReturnType<typeof milkOf> | null {
  const me = useGame((state) => state.me);
  const now = useNow(1000);
  return me && milkOf(me, now);
}
