import { useLayoutEffect, useRef } from "react";
import type { GestureResponderEvent, PressableProps } from "react-native";
import { create } from "zustand";

/** The second half of a double tap comes within this time. */
const DEAF_MS = 300;

/** While true, a wall over everything takes the touches. */
export const useSettling = create(() => false);

let deafUntil = 0;
let settled: ReturnType<typeof setTimeout>;

/**
 * What stands under the finger has just changed. For a moment nobody hears a touch: it was meant for what
 * stood there before.
 */
export function settle(touchedAt = performance.now()) {
  const now = performance.now();
  const until = touchedAt + DEAF_MS;
  if (until < Math.max(now, deafUntil)) return;
  deafUntil = until;
  useSettling.setState(true);
  clearTimeout(settled);
  settled = setTimeout(() => useSettling.setState(false), until - now);
}

/** Whether a touch came too soon after a change to be meant for what it hits. */
export const isHasty = (touchedAt = performance.now()) => touchedAt < deafUntil;

/** For whatever opens over a screen: when it opens and when it closes, however that comes, all has to settle. */
export function useSettled(open = true) {
  useLayoutEffect(() => {
    if (!open) return;
    settle();
    return settle;
  }, [open]);
}

/**
 * For what is pressed and may go at once, as a row does that is done with: the next one then comes under the
 * finger.
 */
export function useSettledWhenGone(onPress: PressableProps["onPress"]) {
  const pressedAt = useRef(-Infinity);
  useLayoutEffect(() => () => settle(pressedAt.current), []);
  return (
    onPress &&
    ((event: GestureResponderEvent) => {
      pressedAt.current = performance.now();
      onPress(event);
    })
  );
}
