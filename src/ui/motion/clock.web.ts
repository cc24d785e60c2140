import { useCallback, useLayoutEffect, useState } from "react";

/** The browser itself keeps the time of all that moves: a clock only holds figures, and lets them go. */
export type Clock = { on: boolean; figures: Set<Animation> };

export function useClock(on: boolean, _forMs?: number): Clock {
  const [clock] = useState<Clock>(() => ({ on, figures: new Set() }));
  useLayoutEffect(() => turn(clock, on), [clock, on]);
  return clock;
}

export function useCrowdClock() {
  const [clock] = useState<Clock>(() => ({ on: false, figures: new Set() }));
  return [clock, useCallback((on: boolean) => turn(clock, on), [clock])] as const;
}

function turn(clock: Clock, on: boolean) {
  clock.on = on;
  for (const figure of clock.figures) {
    if (on) figure.play();
    else figure.pause();
  }
}
