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
import { useInFront } from "../ways/inFront";

/** Settings for `withSpring`. The library's own mass of 4 would wobble for seconds. */
export function spring(damping: number, stiffness: number, mass = 1): WithSpringConfig {
  return { damping, stiffness, mass };
}

const sine = Easing.inOut(Easing.sin);

/** Starts and ends softly: the library's own choice where none is named. */
export const soft = Easing.inOut(Easing.quad);

/** One way of a value. A leg of 0 ms is a jump. */
export type Leg = { to: number; ms: number; easing?: EasingFunction };

/** Walks the legs one after the other. */
export const walk = (legs: Leg[]) =>
  withSequence(
    ...legs.map(({ to, ms, easing = soft }) => withTiming(to, { duration: ms, easing })),
  );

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

/** True while the screen that holds the caller is in front: the time for endless animations. */
export function useAnimate(): boolean {
  const focused = useInFront();
  const active = useAppActive();
  return focused && active;
}

/**
 * A value that walks the legs of `lap` for ever while its screen is in front, and otherwise rests
 * where it stopped. The first lap, which goes on from there, may have legs of its own.
 */
export function useLoop(
  start: number,
  lap: Leg[],
  { first = lap, delay = 0 }: { first?: Leg[]; delay?: number } = {},
) {
  const animate = useAnimate();
  const value = useSharedValue(start);
  useEffect(() => {
    if (!animate) return;
    value.set(withDelay(delay, withSequence(walk(first), withRepeat(walk(lap), -1))));
    return () => cancelAnimation(value);
  }, [animate, value, lap, first, delay]);
  return value;
}

/** A value that swings between 0 and 1 while `on`, and otherwise rests where it stopped. */
export function usePulse(on: boolean, ms: number, delay = 0, easing = sine) {
  const value = useSharedValue(0);
  useEffect(() => {
    if (!on) return;
    pulse(value, 0, 1, ms, easing, delay);
    return () => cancelAnimation(value);
  }, [on, value, ms, delay, easing]);
  return value;
}

/** A count of turns that grows while `on`, to be drawn by its fraction. Otherwise it rests where it stopped. */
export function useSpin(on: boolean, ms: number, delay = 0) {
  const value = useSharedValue(0);
  useEffect(() => {
    if (!on) return;
    const turn = withTiming(value.value + 1, { duration: ms, easing: Easing.linear });
    value.set(withDelay(delay, withRepeat(turn, -1)));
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
