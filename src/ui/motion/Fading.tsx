import { useEffect } from "react";
import type { ViewProps } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

type Props = ViewProps & {
  seen: boolean;
  /** How long it takes to appear or vanish. */
  ms: number;
};

/** A view that appears when it is mounted, and vanishes when it is no longer to be seen. */
export function Fading({ seen, ms, style, ...rest }: Props) {
  const opacity = useSharedValue(0);
  useEffect(() => {
    opacity.set(withTiming(seen ? 1 : 0, { duration: ms }));
  }, [opacity, seen, ms]);
  const faded = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return <Animated.View {...rest} style={[style, faded]} />;
}
