import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import type { Clock } from "./clock";
import type { Motion } from "./pose";

export type PosedProps = Motion & {
  clock: Clock;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** One moving view for a whole figure, whatever it does: on Android each of them costs in every frame. */
export function Posed({ clock, pose, style, children }: PosedProps) {
  const posed = useAnimatedStyle(() => {
    const { x, y, tilt, wide, tall, opacity } = pose(clock.value);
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
