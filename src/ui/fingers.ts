import { createContext, useContext, useEffect, useLayoutEffect, useRef } from "react";
import type { GestureResponderEvent, PressableProps } from "react-native";
import { create } from "zustand";
import { useHeld } from "./controls/useHeld";

/** A finger means what it saw: so long after a change it was still on its way to what stood there before. */
const ON_ITS_WAY_MS = 300;

/** Nobody sooner reads what is new and answers it, or sees that something has moved by itself. */
const READING_MS = 500;

/** The second half of a double tap comes this near to the first, in points. */
const NEAR = 30;

type Touch = { x: number; y: number; at: number };

let touch: Touch | undefined;

/** The latest touch that a control has heard, and this control. */
let heard: { touch: Touch; control: object } | undefined;

/** What only a browser tells of a touch. */
type FromBrowser = { timeStamp?: number; pointerType?: string };

/** For the ground of the game, which hears of every touch, also of those beside all controls. */
export function noteTouch({ nativeEvent }: GestureResponderEvent): void {
  const { pageX: x, pageY: y } = nativeEvent.changedTouches[0];
  // a busy browser hands out touches late, but with their own time
  const { timeStamp: at = performance.now() } = nativeEvent as FromBrowser;
  touch = { x, y, at };
}

/** The latest touch from which a press has come. */
let spent: Touch | undefined;

/** Keys, screen readers and mice press without a finger. Not every browser names the mouse, but no touch presses twice. */
function isTouch({ nativeEvent }: GestureResponderEvent): boolean {
  const { pointerType = touch === spent ? "mouse" : "touch" } = nativeEvent as FromBrowser;
  spent = touch;
  return nativeEvent.pageX !== undefined && pointerType === "touch";
}

const isNear = (a: Touch, b?: Touch) => !!b && Math.hypot(a.x - b.x, a.y - b.y) < NEAR;

/** Some time from the next picture on. Touches made before `until` fall into it; `finger` was there before. */
type Moment = { until: number; finger?: Touch };

function begin(ms: number, onBegun = () => {}, onOver = (_until: number) => {}): Moment {
  const moment: Moment = { until: Infinity, finger: touch };
  requestAnimationFrame(() => {
    onBegun();
    const until = performance.now() + ms;
    // a busy phone hands out touches late, but before the timers of their time
    setTimeout(() => {
      moment.until = until;
      onOver(until);
    }, ms);
  });
  return moment;
}

/** How many walls stand and take all touches. */
export const useWalls = create(() => ({ standing: 0 }));

const changeWalls = (by: number) =>
  useWalls.setState(({ standing }) => ({ standing: standing + by }));

/** When the last one fell. */
let deafUntil = 0;

/** Other things are where fingers are on their way to: for a moment nothing hears a touch. */
export function deafen(ms = READING_MS): void {
  changeWalls(1);
  begin(ms, undefined, (until) => {
    deafUntil = Math.max(deafUntil, until);
    changeWalls(-1);
  });
}

/** For what moves others by itself, whenever `what` changes. */
export function useDeafened(what: unknown): void {
  const known = useRef(what);
  useEffect(() => {
    if (what !== known.current) deafen();
    known.current = what;
  }, [what]);
}

/** The latest control that was pressed, until something opens or closes: then it may fade away at leisure. */
let pressed: object | undefined;

/** Something has opened or closed over a screen. */
export function noteOpening(): void {
  pressed = undefined;
  deafen(ON_ITS_WAY_MS);
}

/** For what opens over a screen: when it opens and when it closes, however that comes. */
export function useOpening(open = true): void {
  useLayoutEffect(() => {
    if (!open) return;
    noteOpening();
    return noteOpening;
  }, [open]);
}

/** The controls that come up with the next picture share one moment. */
let coming: Moment | undefined;
const comeUp = () => (coming ??= begin(READING_MS, () => (coming = undefined)));

/** Whether the latest touch was meant for this control, which came up at some moment. */
function isMeant(control: object, { until, finger }: Moment): boolean {
  if (!touch) return true;
  if (useWalls.getState().standing > 0 || touch.at < deafUntil) return false;
  if (touch.at < until && isNear(touch, finger)) return false;
  // the second half of a double tap is meant for what has heard the first, whatever has come there
  const isSecond = isNear(touch, heard?.touch) && touch.at - heard!.touch.at < READING_MS;
  if (isSecond && heard!.control !== control) return false;
  heard = { touch, control };
  return true;
}

/** True where every tap counts, from the first moment on: it hurries a celebration, and turns pages. */
export const HearsAll = createContext(false);

/** Amounts and times change all the while, and a press still does the same. */
const FIGURES = /\d[\d.,]*[a-z]?\s*/gi;

/**
 * For every control: while it is new, or says something new, it does not hear the finger that was there before. And when
 * it goes after its press, at once or with the answer, other things come to its place, which were not meant either.
 */
export function useMeantPress({ onPress, accessibilityLabel, disabled }: PressableProps) {
  const control = useRef<Moment>(undefined);
  const hearsAll = useContext(HearsAll);
  const meaning = useHeld(accessibilityLabel?.replace(FIGURES, ""), !!disabled);
  const idle = !onPress;
  useLayoutEffect(() => {
    control.current = comeUp();
  }, [meaning, idle]);
  useEffect(
    () => () => {
      if (pressed === control) deafen(ON_ITS_WAY_MS);
    },
    [],
  );
  return (
    onPress &&
    ((event: GestureResponderEvent) => {
      if (!isTouch(event)) touch = undefined;
      else if (!hearsAll && !isMeant(control, control.current!)) return;
      pressed = control;
      onPress(event);
    })
  );
}
