import { useEffect } from "react";
import { useFrameCallback, useSharedValue, type SharedValue } from "react-native-reanimated";
import { serverNow } from "@/client/game";

/** Living things move thirty times a second. */
export const BEAT_MS = 30;

/**
 * The server's time for living things, thirty times a second. It stands still while another screen is in
 * front, and nothing is drawn then.
 */
export function useBeat(on: boolean, clockOffset: SharedValue<number>) {
  const now = useSharedValue(serverNow());
  const frames = useFrameCallback(() => {
    const time = Date.now() + clockOffset.value;
    if (Math.abs(time - now.value) >= BEAT_MS) now.set(time);
  }, false);
  useEffect(() => {
    frames.setActive(on);
    return () => frames.setActive(false);
  }, [frames, on]);
  return now;
}
