import { useEffect, useLayoutEffect, useMemo, useRef, useState } from "react";
import { Gesture } from "react-native-gesture-handler";
import {
  cancelAnimation,
  useAnimatedReaction,
  useFrameCallback,
  useSharedValue,
  withDecay,
  type SharedValue,
} from "react-native-reanimated";
import { scheduleOnRN, scheduleOnUI } from "react-native-worklets";
import type { Leg } from "../trips/legs";
import {
  aimedAt,
  bounds,
  FLIGHT_MS,
  flownTo,
  followed,
  keepIn,
  MAX_SCALE,
  MIN_SCALE,
  pinched,
} from "./camera";
import {
  centreOf,
  clamp,
  middleOf,
  needsRedraw,
  standOn,
  toContent,
  windowFor,
  type ContentPoint,
  type Size,
  type TilePoint,
  type View,
  type Window,
} from "./geometry";

export type Camera = { [Key in "x" | "y" | "scale"]: SharedValue<number> } & {
  /** Of the view; 0 × 0 until it shows anything. */
  size: SharedValue<Size>;
  /** A finger lies on the map. */
  held: SharedValue<boolean>;
};

export function viewOf({ x, y, scale }: Pick<Camera, "x" | "y" | "scale">): View {
  "worklet";
  return { x: x.value, y: y.value, scale: scale.value };
}

/** What the camera tells the scene, which lives on the script thread. Nobody waits for an answer. */
export type CameraEvents = {
  /** The view has come near the edge of what is drawn. */
  onWindow: (win: Window) => void;
  onCentre: (tile: TilePoint) => void;
  onTap: (at: ContentPoint) => void;
  /** A flight to a window has ended, or a finger has stopped whatever moved the camera. */
  onRest: (win: Window, byTouch: boolean) => void;
};

/** What moves the camera when no finger does. */
type Drive =
  /** From one middle of the view to another. */
  | { kind: "flight"; from: ContentPoint; to: ContentPoint; since: number }
  | { kind: "trip"; leg: Leg; feet: number };

const NOTHING: Window = { left: 0, top: 0, right: 0, bottom: 0 };

/** Players find the map as large as they left it. */
let lastScale = 0.95;

/** Functions for the UI thread, which must never change: they do what the newest events do. */
function useLasting(events: CameraEvents): CameraEvents {
  const newest = useRef(events);
  useLayoutEffect(() => void (newest.current = events));
  const [lasting] = useState((): CameraEvents => ({
    onWindow: (win) => newest.current.onWindow(win),
    onCentre: (tile) => newest.current.onCentre(tile),
    onTap: (at) => newest.current.onTap(at),
    onRest: (win, byTouch) => newest.current.onRest(win, byTouch),
  }));
  return lasting;
}

/**
 * The camera over the world, `on` while the map is in front. All that happens in each frame stays on the
 * UI thread.
 */
export function useCamera(on: boolean, clockOffset: SharedValue<number>, events: CameraEvents) {
  const { onWindow, onCentre, onTap, onRest } = useLasting(events);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const [startScale] = useState(() => lastScale);
  const scale = useSharedValue(startScale);
  const size = useSharedValue<Size>({ width: 0, height: 0 });
  const held = useSharedValue(false);
  const drawn = useSharedValue(NOTHING);
  const centre = useSharedValue("");
  const drive = useSharedValue<Drive | null>(null);

  useEffect(
    () => () => {
      lastScale = scale.get();
    },
    [scale],
  );

  const frames = useFrameCallback(({ timestamp }) => {
    const going = drive.value;
    if (!going || size.value.width === 0) return;
    if (going.kind === "trip") {
      const now = Date.now() + clockOffset.value;
      const view = viewOf({ x, y, scale });
      const next = followed(view, going.leg, now, size.value, going.feet);
      x.set(next.x);
      y.set(next.y);
      return;
    }
    if (going.since === 0) drive.set({ ...going, since: timestamp });
    const ms = going.since === 0 ? 0 : timestamp - going.since;
    const next = aimedAt(flownTo(going.from, going.to, ms), scale.value, size.value);
    x.set(next.x);
    y.set(next.y);
    if (ms < FLIGHT_MS) return;
    drive.set(null);
    scheduleOnRN(onRest, drawn.value, false);
  }, false);
  useEffect(() => {
    frames.setActive(on);
    return () => frames.setActive(false);
  }, [frames, on]);

  useAnimatedReaction(
    () => ({
      view: { x: x.value, y: y.value, scale: scale.value },
      size: size.value,
      flying: drive.value?.kind === "flight",
    }),
    ({ view, size: seen, flying }) => {
      if (seen.width === 0 || flying) return;
      if (needsRedraw(drawn.value, view, seen)) {
        const next = windowFor(view, seen);
        drawn.set(next);
        scheduleOnRN(onWindow, next);
      }
      const tile = centreOf(view, seen);
      const key = `${tile.x},${tile.y}`;
      if (key === centre.value) return;
      centre.set(key);
      scheduleOnRN(onCentre, tile);
    },
  );

  return useMemo(() => {
    const camera: Camera = { x, y, scale, size, held };

    const move = (view: View) => {
      "worklet";
      const next = keepIn(view, size.value);
      x.set(next.x);
      y.set(next.y);
      scale.set(next.scale);
    };
    const stop = () => {
      "worklet";
      cancelAnimation(x);
      cancelAnimation(y);
      if (!drive.value) return;
      drive.set(null);
      scheduleOnRN(onRest, drawn.value, true);
    };
    const pan = Gesture.Pan()
      .minDistance(4)
      .onBegin(() => {
        held.set(true);
        stop();
      })
      .onChange(({ changeX, changeY }) => {
        const view = viewOf(camera);
        move({ ...view, x: view.x + changeX, y: view.y + changeY });
      })
      .onEnd(({ velocityX, velocityY }) => {
        const range = bounds(scale.value, size.value);
        x.set(withDecay({ velocity: velocityX, clamp: range.x }));
        y.set(withDecay({ velocity: velocityY, clamp: range.y }));
      })
      .onFinalize(() => held.set(false));
    const pinch = Gesture.Pinch().onChange(({ scaleChange, focalX, focalY }) => {
      const view = viewOf(camera);
      const next = clamp(view.scale * scaleChange, MIN_SCALE, MAX_SCALE);
      move(pinched(view, next, { x: focalX, y: focalY }));
    });
    const tap = Gesture.Tap()
      .maxDistance(10)
      // the library drops fingers that rest for half a second
      .maxDuration(1000)
      .onEnd((touch) => scheduleOnRN(onTap, toContent({ x: touch.x, y: touch.y }, viewOf(camera))));

    return {
      camera,
      gesture: Gesture.Race(tap, Gesture.Simultaneous(pan, pinch)),
      /** Gives the view its size; what is in its middle stays there. Nothing is drawn before. */
      resize(next: Size) {
        // in line behind `show`
        scheduleOnUI(() => {
          "worklet";
          const middle = middleOf(viewOf(camera), size.value);
          size.set(next);
          move(aimedAt(middle, scale.value, next));
        });
      },
      /**
       * Brings a tile to the middle of a view of that size. The window there is told at once, so that it is
       * drawn when the camera arrives.
       */
      show(tile: TilePoint, { width, height }: Size, animated: boolean): Window {
        const to = aimedAt(standOn(tile), scale.get(), { width, height });
        const win = windowFor(to, { width, height });
        // in one piece, or the camera would be seen with another place's window
        scheduleOnUI(() => {
          "worklet";
          cancelAnimation(x);
          cancelAnimation(y);
          const from = middleOf(viewOf(camera), size.value);
          drawn.set(win);
          size.set({ width, height });
          drive.set(animated ? { kind: "flight", from, to: standOn(tile), since: 0 } : null);
          if (!animated) move(to);
        });
        return win;
      },
      /** Walks along with a trip, its feet at this height of the view; null lets it go. */
      walkWith: (leg: Leg | null, feet: number) =>
        // in line behind `show`, whose flight goes on
        drive.modify((going) => {
          "worklet";
          return going?.kind === "flight" ? going : leg && { kind: "trip", leg, feet };
        }),
    };
  }, [x, y, scale, size, held, drawn, drive, onTap, onRest]);
}
