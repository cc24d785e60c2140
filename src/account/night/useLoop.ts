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
} from "react-native-reanimated";
import { useAnimate } from "@/ui/motion";

/** One way of a value. A leg of 0 ms is a jump. */
export type Leg = { to: number; ms: number; easing?: EasingFunction };

const run = (legs: Leg[]) =>
  withSequence(
    ...legs.map(({ to, ms, easing = Easing.inOut(Easing.quad) }) =>
      withTiming(to, { duration: ms, easing }),
    ),
  );

/**
 * A value that walks the legs of `lap` for ever while its screen is in front, and otherwise rests
 * where it stopped. The first lap, which goes on from there, may have legs of its own.
 */
export function useLoop(
  start: number,
  lap: Leg[],
  { first = lap, delay = 0 }: { first?: Leg[]; delay?: number } = {},
): SharedValue<number> {
  const animate = useAnimate();
  const value = useSharedValue(start);
  useEffect(() => {
    if (!animate) return;
    value.set(withDelay(delay, withSequence(run(first), withRepeat(run(lap), -1))));
    return () => cancelAnimation(value);
  }, [animate, value, lap, first, delay]);
  return value;
}
