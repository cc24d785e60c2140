import { useEffect } from "react";
import {
  cancelAnimation,
  Easing,
  useFrameCallback,
  useSharedValue,
  withTiming,
  type SharedValue,
} from "react-native-reanimated";

/** Milliseconds by which figures move: see `Posed`. One clock serves all figures of a group. */
export type Clock = SharedValue<number>;

const DAY = 86_400_000;

/** Runs while `on`, and goes on from where it stopped. One for a short motion ends with it. */
export function useClock(on: boolean, forMs = DAY): Clock {
  const ms = useSharedValue(0);
  useEffect(() => {
    if (!on) return;
    ms.set(withTiming(ms.value + forMs, { duration: forMs, easing: Easing.linear }));
    return () => cancelAnimation(ms);
  }, [ms, on, forMs]);
  return ms;
}

/** Crowds take thirty steps a second: the time between belongs to the player's finger. */
const STEP_MS = 1000 / 30;

/**
 * For the many that live in a scene: a clock and its switch, so that nothing is drawn anew for it. Figures
 * stand still when it is switched off, and begin anew with it.
 */
export function useCrowdClock(): readonly [Clock, (on: boolean) => void] {
  const ms = useSharedValue(0);
  const frames = useFrameCallback(({ timestamp, timeSincePreviousFrame, timeSinceFirstFrame }) => {
    // all clocks step in the same frames, which leaves the others free
    const before = timestamp - (timeSincePreviousFrame ?? STEP_MS);
    const steps = Math.floor(timestamp / STEP_MS) - Math.floor(before / STEP_MS);
    if (steps > 0) ms.set(timeSinceFirstFrame);
  }, false);
  return [ms, frames.setActive];
}
