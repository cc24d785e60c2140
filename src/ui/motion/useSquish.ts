import { useAnimatedStyle, useSharedValue, withSpring } from "react-native-reanimated";
import { spring } from "./motion";

/** What gives way under the finger, to `size`, and springs back. */
export function useSquish(size: number) {
  const scale = useSharedValue(1);
  const squished = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));
  return {
    squished,
    squish: () => scale.set(withSpring(size, spring(15, 400))),
    release: () => scale.set(withSpring(1, spring(8, 300))),
  };
}
