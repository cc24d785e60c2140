/*
 * Draws the spotlight's two moving marks: an arrow that bobs and a frame that pulses. Both only
 * animate themselves; where they stand comes from outside, and touches pass through them.
 */
import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import type { AnimatedStyle } from "react-native-reanimated";
import type { ViewStyle } from "react-native";
import { soft, useAnimate, usePulse } from "@/ui/motion/motion";
import { Drawn, type Drawing } from "@/ui/pictures/Drawn";
import { colors } from "@/ui/theme";
import { GUIDE_PINK } from "../colors";

/**
 * arrowPlace counts on this size: its 22 is half the width, and its 58 is the height and a gap of
 * 6.
 */
const ARROW = { width: 44, height: 52 };

const DRAWING: Drawing = {
  ...ARROW,
  shapes: [
    {
      d: "M14 3H30V27H40L22 49L4 27H14Z",
      fill: GUIDE_PINK,
      stroke: colors.outline,
      strokeWidth: 3.5,
    },
    { d: "M18 7H23V27", stroke: "#ffd0e6", strokeWidth: 3 },
  ],
};

/** Bobs towards what it points at: below it, or above it with `up`. */
export function Arrow({ up = false }: { up?: boolean }) {
  const t = usePulse(useAnimate(), 380, 0, soft);
  const side = up ? -1 : 1;
  // The move stands before the flip in the list, so the flip does not turn it round and it needs
  // the sign itself. With `up`, a `t` of 1 lifts the arrow by 10.
  const bobbed = useAnimatedStyle(() => ({
    transform: [{ translateY: 10 * side * t.value }, { scaleY: side }],
  }));
  return (
    <Animated.View style={[s.arrow, bobbed]}>
      <Drawn drawing={DRAWING} width={ARROW.width} />
    </Animated.View>
  );
}

/** The frame on the spotlight's hole. */
export function Ring({ place }: { place: AnimatedStyle<ViewStyle> }) {
  const t = usePulse(useAnimate(), 600, 0, soft);
  const pulsing = useAnimatedStyle(() => ({
    borderColor: t.value > 0.5 ? "#ffe680" : "#ffd84a",
    transform: [{ scale: 1 + 0.04 * t.value }],
  }));
  return <Animated.View testID="guide:ring" style={[s.ring, place, pulsing]} />;
}

const s = StyleSheet.create({
  arrow: { ...ARROW, pointerEvents: "none" },
  ring: { position: "absolute", borderWidth: 4, borderRadius: 16, pointerEvents: "none" },
});
