/*
 * Draws the guide's picture in a round pink frame, and rocks it from side to side when asked.
 */
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { GUIDE } from "@/rules";
import { useLoop, type Leg } from "@/ui/motion/motion";
import { Picture } from "@/ui/pictures/Picture";
import { AVATAR_SPRITES } from "@/ui/pictures/sprites";
import { GUIDE_PINK } from "../colors";

/**
 * Starts and ends at 0, so the loop repeats without a jump; the middle leg goes twice as far in
 * twice the time. Rocking makes 6 degrees of each 1.
 */
const ROCK: Leg[] = [
  { to: 1, ms: 500 },
  { to: -1, ms: 1000 },
  { to: 0, ms: 500 },
];

type Props = { size: number; wiggle?: boolean };

/** The guide's face. */
export function Rodivaru({ size, wiggle = false }: Props) {
  const face = (
    <View style={[s.face, { width: size, height: size, borderRadius: size / 2 }]}>
      <Picture source={AVATAR_SPRITES[GUIDE.avatar]} style={s.picture} />
    </View>
  );
  return wiggle ? <Rocking>{face}</Rocking> : face;
}

/**
 * A component of its own, so that a face without `wiggle` runs no loop.
 */
function Rocking({ children }: { children: React.ReactNode }) {
  const t = useLoop(0, ROCK);
  const rocked = useAnimatedStyle(() => ({ transform: [{ rotate: `${6 * t.value}deg` }] }));
  return <Animated.View style={rocked}>{children}</Animated.View>;
}

const s = StyleSheet.create({
  face: { borderWidth: 3, borderColor: GUIDE_PINK, backgroundColor: "#efe4ff", overflow: "hidden" },
  picture: { width: "100%", height: "100%" },
});
