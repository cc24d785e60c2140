import { useIsFocused } from "expo-router";
import { useEffect } from "react";
import {
  cancelAnimation,
  Easing,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
  type EasingFunction,
  type SharedValue,
  type WithSpringConfig,
} from "react-native-reanimated";
import { useAppActive } from "@/client/live";

/** Settings for `withSpring`. The library's own mass of 4 would wobble for seconds. */
export function spring(damping: number, stiffness: number, mass = 1): WithSpringConfig {
  return { damping, stiffness, mass };
}

const sine = Easing.inOut(Easing.sin);

/**
 * Swings `value` between `low` and `high` for ever, `ms` each way, beginning where it stands.
 * A plain endless repeat would take the value of its first start as its lower end.
 */
export function pulse(
  value: SharedValue<number>,
  low: number,
  high: number,
  ms: number,
  easing: EasingFunction = sine,
  delay = 0,
) {
  const to = (end: number) => withTiming(end, { duration: ms, easing });
  value.set(withDelay(delay, withSequence(to(high), withRepeat(to(low), -1, true))));
}

/** Counts `value` up by 1 each `ms` for ever, to be drawn as whole turns. */
export function spin(value: SharedValue<number>, ms: number, delay = 0) {
  const turn = withTiming(value.value + 1, { duration: ms, easing: Easing.linear });
  value.set(withDelay(delay, withRepeat(turn, -1)));
}

/** True while the screen that holds the caller is in front: the time for endless animations. */
export function useAnimate(): boolean {
  const focused = useIsFocused();
  const active = useAppActive();
  return focused && active;
}

/** A value that swings between 0 and 1 while `on`, and otherwise rests where it stopped. */
export function usePulse(on: boolean, ms: number, delay = 0) {
  const value = useSharedValue(0);
  useEffect(() => {
    if (!on) return;
    pulse(value, 0, 1, ms, sine, delay);
    return () => cancelAnimation(value);
  }, [on, value, ms, delay]);
  return value;
}

/** A count of turns that grows while `on`, and otherwise rests where it stopped. */
export function useSpin(on: boolean, ms: number, delay = 0) {
  const value = useSharedValue(0);
  useEffect(() => {
    if (!on) return;
    spin(value, ms, delay);
    return () => cancelAnimation(value);
  }, [on, value, ms, delay]);
  return value;
}

/** A value that goes from 0 to 1 once, when its owner appears. */
export function useRun(ms: number, easing: EasingFunction, delay = 0) {
  const value = useSharedValue(0);
  useEffect(() => {
    value.set(withDelay(delay, withTiming(1, { duration: ms, easing })));
  }, [value, ms, easing, delay]);
  return value;
}
