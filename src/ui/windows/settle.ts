import { useLayoutEffect, useRef } from "react";
import type { GestureResponderEvent, PressableProps } from "react-native";
import { create } from "zustand";
import { useHeld } from "../controls/useHeld";

/** A finger means what it saw: so long after a change it was still on its way to what stood there before. */
const DEAF_MS = 300;

/** Who reaches for a button has decided so long before the finger comes down. */
export const REACHING_MS = 500;

/** The second half of a double tap comes this near to the first, in points. */
export const NEAR = 30;

type Spot = { x: number; y: number };

/** Takes the touches near a finger, or all where there is none, until its time is over. */
export type Wall = { finger?: Spot; until: number };

/** The walls that stand. */
export const useWalls = create(() => ({ walls: [] as Wall[] }));

export const takes = ({ finger }: Wall, touch: Spot) =>
  !finger || Math.hypot(touch.x - finger.x, touch.y - finger.y) < NEAR;

function raise(finger?: Spot, ms = DEAF_MS) {
  const wall: Wall = { finger, until: Infinity };
  useWalls.setState(({ walls }) => ({ walls: [...walls, wall] }));
  const fall = () =>
    useWalls.setState(({ walls }) => ({ walls: walls.filter((other) => other !== wall) }));
  // players see the change with the next picture, which a busy phone may take long for
  requestAnimationFrame(() => {
    wall.until = performance.now() + ms;
    setTimeout(fall, ms);
  });
}

/** Something has gone, come or moved, and other things are in its place: for a moment no touch is heard. */
export const settle = (ms?: number) => raise(undefined, ms);

/** A press, and until when what becomes of its control is taken for its doing. */
type Press = { finger?: Spot; until: number };

let latest: Press = { until: 0 };

/** Keys and screen readers press without a finger; a browser puts theirs into the corner. */
const fingerOf = ({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) =>
  x || y ? { x, y } : undefined;

/** Only what lies under the finger has changed: all around it goes on hearing touches. */
export function settleFinger({ finger } = latest, ms?: number) {
  if (finger) raise(finger, ms);
}

/** A question has come under the finger, and nobody reads and answers it sooner. */
export const settleQuestion = () => settleFinger(latest, REACHING_MS);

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

/** For a list whose rows come or go by themselves, and move all that stands below. */
export function useSettledRows(count: number) {
  const last = useRef(count);
  useLayoutEffect(() => {
    if (count !== last.current) settle(REACHING_MS);
    last.current = count;
  }, [count]);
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
 * For every control: once pressed it may say something else, or go, at once or with the answer. What it says then
 * was not meant, nor what comes to its place, as the next row does.
 */
export function useSettledAfterPress({ onPress, accessibilityLabel, disabled }: PressableProps) {
  const press = useRef<Press>({ until: 0 });
  const meaning = useHeld(accessibilityLabel?.replace(FIGURES, ""), !!disabled);
  useLayoutEffect(() => {
    if (performance.now() < press.current.until) settleFinger(press.current);
  }, [meaning]);
  useLayoutEffect(
    () => () => {
      if (performance.now() < press.current.until) settle();
    },
    [],
  );
  return (
    onPress &&
    ((event: GestureResponderEvent) => {
      const finger = fingerOf(event);
      // a slow phone puts a wall up late, and hands the touch to what already means something else
      if (finger && useWalls.getState().walls.some((wall) => takes(wall, finger))) return;
      latest = press.current = { finger, until: performance.now() + DEAF_MS };
      onPress(event);
    })
  );
}
