import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";

/**
 * How a figure stands at a moment, beside how it rests: moved, turned by `tilt` degrees, stretched.
 * Motions are plain functions of time that give it, so that views and the map's canvas share them.
 */
export type Pose = {
  x: number;
  y: number;
  tilt: number;
  wide: number;
  tall: number;
  opacity: number;
};

type Props = {
  /** A worklet. */
  pose: () => Pose;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** One moving view for a whole figure, whatever it does: on Android each of them costs in every frame. */
export function Posed({ pose, style, children }: Props) {
  const posed = useAnimatedStyle(() => {
    const { x, y, tilt, wide, tall, opacity } = pose();
    return {
      opacity,
      transform: [
        { translateX: x },
        { translateY: y },
        { rotate: `${tilt}deg` },
        { scaleX: wide },
        { scaleY: tall },
      ],
    };
  });
  return <Animated.View style={[style, posed]}>{children}</Animated.View>;
}
