import { useLayoutEffect, useRef } from "react";
import type { GestureResponderEvent, PressableProps } from "react-native";
import { create } from "zustand";
import { useHeld } from "../controls/useHeld";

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
export function settle(ms = DEAF_MS) {
  hush(ms);
  // players see the change with the next picture, which a busy phone may take long for
  requestAnimationFrame(() => hush(ms));
}

function hush(ms: number) {
  const until = performance.now() + ms;
  if (until < deafUntil) return;
  deafUntil = until;
  useSettling.setState(true);
  clearTimeout(settled);
  settled = setTimeout(() => useSettling.setState(false), ms);
}

/** Whether a touch came too soon after a change to be meant for what it hits. */
export const isHasty = (touchedAt = performance.now()) => touchedAt < deafUntil;

/** A press, and until when what becomes of its control is taken for its doing. */
type Press = { until: number };

let latest: Press = { until: 0 };

/** For whatever opens over a screen: when it opens and when it closes, however that comes, all has to settle. */
export function useSettled(open = true) {
  useLayoutEffect(() => {
    if (!open) return;
    const turn = () => {
      // what was pressed for this may fade away later, and has nothing more to say
      latest.until = 0;
      settle();
    };
    turn();
    return turn;
  }, [open]);
}

/** A slow phone takes so long to draw an answer. */
const DRAWN_MS = 1000;

/** For a request: its answer is the answer to the latest press. To be called again when it is there. */
export function awaitAnswer() {
  const press = latest;
  press.until = Infinity;
  return () => {
    press.until = performance.now() + DRAWN_MS;
  };
}

/** Amounts and times change all the while, and a press still does the same. */
const FIGURES = /\d[\d.,]*[a-z]?\s*/gi;

/**
 * For every control: once pressed it may go, or say something else, at once or with the answer. What then comes
 * under the finger, as the next row does, was not meant.
 */
export function useSettledAfterPress({ onPress, accessibilityLabel, disabled }: PressableProps) {
  const press = useRef<Press>({ until: 0 });
  const meaning = useHeld(accessibilityLabel?.replace(FIGURES, ""), !!disabled);
  useLayoutEffect(
    () => () => {
      if (performance.now() < press.current.until) settle();
    },
    [meaning],
  );
  return (
    onPress &&
    ((event: GestureResponderEvent) => {
      latest = press.current = { until: performance.now() + DEAF_MS };
      onPress(event);
    })
  );
}
