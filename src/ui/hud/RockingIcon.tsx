import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { soft, usePulse } from "../motion/motion";
import { Icon } from "../text/Glyph";
import type { IconName } from "../text/icons";

/** Bobs and rocks while the player waits. */
export function RockingIcon({ name, size }: { name: IconName; size: number }) {
  const swing = usePulse(true, 900, 0, soft);
  const rocking = useAnimatedStyle(() => ({
    transform: [{ translateY: -8 * swing.value }, { rotate: `${(swing.value - 0.5) * 8}deg` }],
  }));
  return (
    <Animated.View style={rocking}>
      <Icon name={name} size={size} />
    </Animated.View>
  );
}
