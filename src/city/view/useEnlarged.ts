import { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { ZOOM, type Point } from "./zoom";

const ease = Easing.out(Easing.cubic);

/** The style of a view that grows while it moves by `shift`, and shrinks back to its place. */
export function useEnlarged() {
  const size = useSharedValue(0);
  const shift = useSharedValue<Point>({ x: 0, y: 0 });
  const enlarged = useAnimatedStyle(() => ({
    transform: [
      { translateX: shift.value.x * size.value },
      { translateY: shift.value.y * size.value },
      { scale: 1 + (ZOOM - 1) * size.value },
    ],
  }));
  return {
    enlarged,
    enlarge: (by: Point) => {
      shift.set(by);
      size.set(withTiming(1, { duration: 350, easing: ease }));
    },
    shrink: () => size.set(withTiming(0, { duration: 300, easing: ease })),
  };
}
