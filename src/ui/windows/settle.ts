import { useLayoutEffect } from "react";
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
export function settle() {
  deafUntil = performance.now() + DEAF_MS;
  useSettling.setState(true);
  clearTimeout(settled);
  settled = setTimeout(() => useSettling.setState(false), DEAF_MS);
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
