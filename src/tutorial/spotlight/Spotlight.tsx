/*
 * Measures a spot over and over and leaves it as a hole between dark panels, with an arrow and a
 * speech bubble beside it. useSpotPlace turns window measurements into places on the layer,
 * holeAround makes the hole of them, and panels, arrow and bubble all follow that one rectangle.
 * There is no hole until the layer's layout and a first measurement are in; until then a TouchWall
 * stands in, but only while the spot is still awaited.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import type { CoachSpotRecord } from "@/ui/coach";
import { measureInWindow, type WindowRect } from "@/ui/measure";
import { PopIn } from "@/ui/motion/anim";
import { TouchWall } from "@/ui/windows/TouchWall";
import { GUIDE_DIM } from "../colors";
import type { Saying } from "../decideGuide";
import { bubbleRow, SpeechBubble } from "../words/SpeechBubble";
import { Arrow, Ring } from "./Pointer";
import { arrowPlace, bubblePlace, holeAround, type Size } from "./spotlightPlace";

const MEASURE_MS = 200;
const REVEAL_MS = [150, 700];
/** So long a spot that is not in sight may need to come into it. */
const PATIENCE_MS = 1500;

/** Darkens all but one spot, which can be pressed through the hole. */
export function Spotlight({ spot, say, number, task }: Saying & { spot: CoachSpotRecord }) {
  const root = useRef<View>(null);
  const [layer, setLayer] = useState<Size>({ width: 0, height: 0 });
  const hole = holeAround(useSpotPlace(spot, root), layer);
  const awaited = useAwaited(spot);

  return (
    <View
      ref={root}
      collapsable={false}
      style={s.layer}
      onLayout={({ nativeEvent: { layout } }) =>
        setLayer({ width: layout.width, height: layout.height })
      }
    >
      <Hole hole={hole} layer={layer} />
      {hole && (
        <>
          <Pointer key={spot.id} hole={hole} />
          <PopIn key={say} delay={180} style={[bubbleRow, bubblePlace(hole, layer)]}>
            <SpeechBubble say={say} size={17} number={number} task={task} />
          </PopIn>
        </>
      )}
      {!hole && awaited && <TouchWall testID="guide:wall" />}
    </View>
  );
}

function Pointer({ hole }: { hole: WindowRect }) {
  const { up, ...place } = arrowPlace(hole);
  return (
    <PopIn delay={260} style={[s.pointer, place]}>
      <Arrow up={up} />
    </PopIn>
  );
}

/** Where the spot stands on the layer, followed for as long as it is pointed at. */
function useSpotPlace(spot: CoachSpotRecord, root: React.RefObject<View | null>) {
  // Not reset when the spot changes, so the hole stays where it was and can glide once the new
  // spot is measured.
  const [place, setPlace] = useState<WindowRect | null>(null);
  useEffect(() => {
    let current = true;
    const measure = async () => {
      const [inWindow, ground] = await Promise.all([
        measureInWindow(spot.ref.current),
        measureInWindow(root.current),
      ]);
      // A measurement may come back after the spot has changed; without `current` it would put the
      // hole back on the old one. A missing measurement keeps the last place.
      if (!current || !inWindow || !ground) return;
      const next = { ...inWindow, x: inWindow.x - ground.x, y: inWindow.y - ground.y };
      // Handing back the held object lets React skip the render. Shifts count from the held place,
      // so a slow drift adds up until it reaches 1.
      setPlace((held) => (held && isClose(held, next) ? held : next));
    };
    measure();
    const follow = setInterval(measure, MEASURE_MS);
    const reveals = REVEAL_MS.map((ms) => setTimeout(() => spot.reveal?.(), ms));
    return () => {
      current = false;
      clearInterval(follow);
      reveals.forEach(clearTimeout);
    };
  }, [spot, root]);
  return place;
}

const isClose = (a: WindowRect, b: WindowRect) =>
  (["x", "y", "width", "height"] as const).every((side) => Math.abs(a[side] - b[side]) < 1);

/** Whether a spot may still come into sight. */
function useAwaited(spot: CoachSpotRecord): boolean {
  // Holds the spot given up on rather than a yes or no: a new spot differs from it at once, so its
  // wait needs no reset.
  const [givenUp, giveUp] = useState<CoachSpotRecord | null>(null);
  useEffect(() => {
    const wait = setTimeout(() => giveUp(spot), PATIENCE_MS);
    return () => clearTimeout(wait);
  }, [spot]);
  return givenUp !== spot;
}

const appear = { duration: 320, easing: Easing.out(Easing.cubic) };
const glide = { duration: 380, easing: Easing.inOut(Easing.cubic) };

/** Four dark panels around the spot, and a frame on it. They glide from one spot to the next. */
function Hole({ hole, layer: { width: w, height: h } }: { hole: WindowRect | null; layer: Size }) {
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const width = useSharedValue(0);
  const height = useSharedValue(0);
  const darkness = useSharedValue(0);
  // Outlasts the times without a hole, as Hole stays mounted: a hole that returns glides from the
  // last place and does not fade in again.
  const shown = useRef(false);

  const move = useEffectEvent(() => {
    if (!hole) return;
    // The first hole takes its place at once, or it would grow out of the corner at 0, 0; only the
    // darkness fades in.
    const first = !shown.current;
    shown.current = true;
    for (const [value, to] of [
      [x, hole.x],
      [y, hole.y],
      [width, hole.width],
      [height, hole.height],
    ] as const)
      value.set(first ? to : withTiming(to, glide));
    if (first) darkness.set(withTiming(1, appear));
  });
  // Compares the four numbers, because holeAround makes a new object each time.
  useLayoutEffect(() => move(), [hole?.x, hole?.y, hole?.width, hole?.height]);

  // Above and below span the full width, left and right only the hole's height, so no panels
  // overlap and darken twice. On a layer of 400 by 800, a hole at 42, 292 of 116 by 56 leaves 292
  // above, 452 below from 348 on, 42 on the left and 242 on the right from 158 on.
  const above = useAnimatedStyle(() => ({ opacity: darkness.value, height: y.value }));
  const below = useAnimatedStyle(() => ({
    opacity: darkness.value,
    top: y.value + height.value,
    height: Math.max(0, h - y.value - height.value),
  }));
  const left = useAnimatedStyle(() => ({
    opacity: darkness.value,
    top: y.value,
    width: x.value,
    height: height.value,
  }));
  const right = useAnimatedStyle(() => ({
    opacity: darkness.value,
    top: y.value,
    left: x.value + width.value,
    width: Math.max(0, w - x.value - width.value),
    height: height.value,
  }));
  const ring = useAnimatedStyle(() => ({
    opacity: darkness.value,
    left: x.value,
    top: y.value,
    width: width.value,
    height: height.value,
  }));
  if (!hole) return null;
  return (
    <>
      <Animated.View style={[s.panel, s.wide, above]} onStartShouldSetResponder={swallow} />
      <Animated.View style={[s.panel, s.wide, below]} onStartShouldSetResponder={swallow} />
      <Animated.View style={[s.panel, left]} onStartShouldSetResponder={swallow} />
      <Animated.View style={[s.panel, right]} onStartShouldSetResponder={swallow} />
      <Ring place={ring} />
    </>
  );
}

/**
 * Claims a touch on a panel. Nothing over the hole takes touches, so there they go through the
 * layer.
 */
const swallow = () => true;

const s = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: "box-none" },
  panel: { position: "absolute", top: 0, left: 0, backgroundColor: GUIDE_DIM },
  wide: { right: 0 },
  pointer: { position: "absolute", pointerEvents: "none" },
});
