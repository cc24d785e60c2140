/*
 * Floats a snore upwards; one value from 0 to 1 drives its fading, path and growth together.
 */
import { StyleSheet, type ViewStyle } from "react-native";
import Animated, { Easing, useAnimatedStyle } from "react-native-reanimated";
import { useLoop } from "@/ui/motion/motion";
import { T } from "@/ui/text/Text";

const RISE = { to: 1, ms: 2600, easing: Easing.out(Easing.quad) };
const FIRST = [RISE];
/**
 * A lap first drops back to 0 in no time, unseen because the text is fully faded at 1. The first
 * run starts at 0 and needs no drop.
 */
const LAP = [{ to: 0, ms: 0 }, RISE];

/** "z z z" that floats up, grows and fades. */
export function Snore({ style }: { style: ViewStyle }) {
  const t = useLoop(0, LAP, { first: FIRST });
  // Halfway, at 0.5, the text has opacity 0.5 and scale 1.05, and stands 13 points up and 4 to the
  // right.
  const rising = useAnimatedStyle(() => ({
    opacity: 1 - t.value,
    transform: [
      { translateY: -26 * t.value },
      { translateX: 8 * t.value },
      { scale: 0.8 + 0.5 * t.value },
    ],
  }));
  return (
    <Animated.View style={[style, rising]}>
      <T display light size={20} style={s.text}>
        z z z
      </T>
    </Animated.View>
  );
}

const s = StyleSheet.create({
  text: {
    textShadowColor: "#6c4fb8",
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 4,
  },
});
