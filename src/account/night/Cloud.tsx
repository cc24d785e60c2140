import { useMemo } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { useLoop } from "@/ui/motion/motion";
import { drift } from "./drift";

type Props = {
  top: number;
  size: number;
  /** Where it starts, in screen widths from the left. */
  from: number;
  /** How long it takes for one screen width. */
  crossMs: number;
};

export function Cloud({ top, size, from, crossMs }: Props) {
  const screen = useWindowDimensions().width;
  const { first, lap } = useMemo(() => drift(from, crossMs), [from, crossMs]);
  const x = useLoop(from, lap, { first });
  const drifting = useAnimatedStyle(() => ({ transform: [{ translateX: x.value * screen }] }));

  const width = 130 * size;
  const puff = (left: number, bottom: number, wide: number, high = wide) => (
    <View
      style={[
        s.puff,
        { left: left * width, bottom: bottom * width, width: wide * width, height: high * width },
      ]}
    />
  );
  return (
    <Animated.View
      needsOffscreenAlphaCompositing
      style={[s.cloud, { top, width, height: width / 2 }, drifting]}
    >
      {puff(0, 0, 1, 0.32)}
      {puff(0.18, 0.1, 0.36)}
      {puff(0.44, 0.08, 0.3)}
    </Animated.View>
  );
}

const s = StyleSheet.create({
  // as a whole: puffs that shine through each other would show their seams
  cloud: { position: "absolute", left: 0, opacity: 0.9 },
  puff: { position: "absolute", borderRadius: 100, backgroundColor: "#ffe3f0" },
});
