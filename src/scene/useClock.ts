import { useEffect } from "react";
import { useFrameCallback, useSharedValue } from "react-native-reanimated";

/** Living things take thirty steps a second: the time between belongs to the player's finger. */
const STEP_MS = 1000 / 30;

/**
 * Milliseconds since living things began to move. They stand still when `on` ends, and begin anew with it:
 * one clock serves all figures of a group.
 */
export function useClock(on: boolean) {
  const ms = useSharedValue(0);
  const frames = useFrameCallback(({ timestamp, timeSincePreviousFrame, timeSinceFirstFrame }) => {
    // all clocks step in the same frames, which leaves the others free
    const before = timestamp - (timeSincePreviousFrame ?? STEP_MS);
    const steps = Math.floor(timestamp / STEP_MS) - Math.floor(before / STEP_MS);
    if (steps > 0) ms.set(timeSinceFirstFrame);
  }, false);
  useEffect(() => {
    frames.setActive(on);
    return () => frames.setActive(false);
  }, [frames, on]);
  return ms;
}
