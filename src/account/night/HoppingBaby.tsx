/*
 * Shows a sprite that hops, rests and hops again, with a shadow on the ground. One looping value
 * from 0 to 1 drives both: as it rises, the picture goes up and the shadow shrinks.
 */
import { StyleSheet, View, type ViewStyle } from "react-native";
import Animated, { Easing, useAnimatedStyle } from "react-native-reanimated";
import { useLoop } from "@/ui/motion/motion";
import { Picture } from "@/ui/pictures/Picture";
import type { Sprite } from "@/ui/pictures/sprites";

/**
 * One lap takes 260 + 260 + 1900 = 2420 ms. The last leg goes from 0 to 0, which makes the rest.
 */
const HOP = [
  { to: 1, ms: 260, easing: Easing.out(Easing.quad) },
  { to: 0, ms: 260, easing: Easing.in(Easing.quad) },
  { to: 0, ms: 1900 },
];

type Props = { sprite: Sprite; height: number; delay: number; flip?: boolean; style: ViewStyle };

export function HoppingBaby({ sprite, height, delay, flip, style }: Props) {
  const hop = useLoop(0, HOP, { delay });
  // At `height` 100 the top of a hop is 12 points up.
  const hopping = useAnimatedStyle(() => ({
    transform: [{ translateY: -0.12 * height * hop.value }],
  }));
  const shrinking = useAnimatedStyle(() => ({ transform: [{ scale: 1 - 0.25 * hop.value }] }));
  const width = height * sprite.aspect;
  // The flip sits on the picture inside the hopping view: on one and the same view, one
  // `transform` would replace the other.
  return (
    <View style={style}>
      <Animated.View
        style={[
          s.shadow,
          { width: 0.9 * width, height: 0.16 * width, left: 0.05 * width, bottom: -0.05 * width },
          shrinking,
        ]}
      />
      <Animated.View style={hopping}>
        <Picture
          source={sprite.source}
          resizeMode="contain"
          fadeDuration={0}
          style={{ width, height, transform: [{ scaleX: flip ? -1 : 1 }] }}
        />
      </Animated.View>
    </View>
  );
}

const s = StyleSheet.create({
  shadow: { position: "absolute", borderRadius: "50%", backgroundColor: "rgba(21,26,38,0.28)" },
});
