import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import type { WorkletFunction } from "react-native-worklets";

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
  // the library moves a view when a value changes that its style reads itself: those that `pose` reads are named to it
  const read = (pose as Partial<WorkletFunction>).__closure;
  const posed = useAnimatedStyle(() => {
    void read;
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
  return <Animated.View style={[OWN_LAYER, style, posed]}>{children}</Animated.View>;
}

/** A browser would else paint the ground anew at each step of a figure. Phones know of no such style. */
const OWN_LAYER = { willChange: "transform, opacity" } as ViewStyle;
