/*
 * Scales its children between 1 and 1.035 in a loop.
 */
import type { ReactNode } from "react";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { useLoop } from "@/ui/motion/motion";

/**
 * Up and down again, 1800 ms a breath; ending at 0, where it starts, it repeats without a jump.
 */
const BREATH = [
  { to: 1, ms: 900 },
  { to: 0, ms: 900 },
];

/** Lets its children swell and shrink gently. */
export function Pulse({ children }: { children: ReactNode }) {
  const breath = useLoop(0, BREATH);
  const breathing = useAnimatedStyle(() => ({
    transform: [{ scale: 1 + 0.035 * breath.value }],
  }));
  return <Animated.View style={breathing}>{children}</Animated.View>;
}
