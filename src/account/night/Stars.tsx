/*
 * Scatters `STARS` dots, each with its own looping opacity. `starPlace` gives place, size and
 * delay by index, which also serves as the key, since the list is never reordered.
 */
import { StyleSheet, useWindowDimensions, type ViewStyle } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { useLoop } from "@/ui/motion/motion";
import { STARS, starPlace } from "./starPlaces";

/** Twinkling stars in a band across the top of the screen. */
export function Stars({ height }: { height: number }) {
  const { width } = useWindowDimensions();
  return Array.from({ length: STARS }, (_, i) => {
    const { left, top, size, delay } = starPlace(i, width, height);
    return <Twinkle key={i} delay={delay} style={{ left, top, width: size, height: size }} />;
  });
}

/**
 * The light starts at 0.4, then swings between 1 and 0.3, 2200 ms a lap; differing delays keep the
 * stars from twinkling in step.
 */
const TWINKLE = [
  { to: 1, ms: 900 },
  { to: 0.3, ms: 1300 },
];

function Twinkle({ delay, style }: { delay: number; style: ViewStyle }) {
  const light = useLoop(0.4, TWINKLE, { delay });
  const shining = useAnimatedStyle(() => ({ opacity: light.value }));
  return <Animated.View style={[s.star, style, shining]} />;
}

const s = StyleSheet.create({
  star: { position: "absolute", borderRadius: 3, backgroundColor: "#fffbe6" },
});
