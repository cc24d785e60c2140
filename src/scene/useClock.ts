import { useEffect } from "react";
import { cancelAnimation, Easing, useSharedValue, withTiming } from "react-native-reanimated";

const DAY_MS = 86_400_000;

/**
 * Milliseconds since living things began to move. They stand still when `on` ends, and begin anew with it:
 * one clock serves all figures of a group.
 */
export function useClock(on: boolean) {
  const ms = useSharedValue(0);
  useEffect(() => {
    if (!on) return;
    ms.set(0);
    ms.set(withTiming(DAY_MS, { duration: DAY_MS, easing: Easing.linear }));
    return () => cancelAnimation(ms);
  }, [on, ms]);
  return ms;
}
