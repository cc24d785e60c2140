/*
 * Poses a burst of stars and falling confetti from a number that the caller animates. Both pieces
 * fix their course while rendering, then turn the shared value into opacity and transform inside
 * the animated style. They hold no clock or state, so the caller alone starts, repeats and stops
 * the motion.
 */
import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, type SharedValue } from "react-native-reanimated";
import { Icon } from "@/ui/text/Glyph";

type StarProps = { burst: SharedValue<number>; angle: number; reach: number };

/** One of the stars that burst out of the middle. */
export function BurstStar({ burst, angle, reach }: StarProps) {
  const [dx, dy] = [reach * Math.cos(angle), 0.8 * reach * Math.sin(angle)];
  const flown = useAnimatedStyle(() => {
    const t = burst.value;
    // Hidden at 0 and from 1 on, so a resting star doesn't show. Halfway its opacity is 0.75 and
    // its scale 0.85.
    return {
      opacity: t > 0 && t < 1 ? 1 - t * t : 0,
      transform: [
        { translateX: dx * t },
        { translateY: dy * t },
        { scale: 0.4 + 0.9 * t },
        { rotate: `${270 * t}deg` },
      ],
    };
  });
  return (
    <Animated.View style={[s.star, flown]}>
      <Icon name="quest" size={34} />
    </Animated.View>
  );
}

const COLORS = ["#ffd76a", "#ff6b81", "#8fd3ff", "#b28dff", "#7dff86"];

type ConfettiProps = {
  /** Counts the falls. */
  fall: SharedValue<number>;
  i: number;
  /** Of the window. */
  width: number;
  height: number;
};

/** A piece of paper that falls again and again, each on a way of its own. */
export function Confetti({ fall, i, width, height }: ConfettiProps) {
  // Multiplying and wrapping spreads neighbours without random numbers, so a new render keeps
  // every piece in its column: piece 3 gets 111 % 100, 11% of the width.
  const left = (((37 * i) % 100) / 100) * width;
  const way = (0.55 + ((13 * i) % 40) / 100) * height;
  const offset = ((7 * i) % 28) / 28;
  const falling = useAnimatedStyle(() => {
    // Only the fraction counts: a fall of 2.5 with offset 0.75 gives 0.25. The jump back to the
    // top goes unseen, because the paper has faded out by then.
    const t = (fall.value + offset) % 1;
    return {
      opacity: t < 0.85 ? 1 : (1 - t) / 0.15,
      transform: [
        { translateX: 14 * Math.sin(4 * Math.PI * t) },
        { translateY: t * (way + 40) - 40 },
        { rotate: `${720 * t}deg` },
      ],
    };
  });
  const look = { left, top: -0.02 * height, backgroundColor: COLORS[i % COLORS.length] };
  return <Animated.View style={[s.paper, look, falling]} />;
}

const s = StyleSheet.create({
  star: { position: "absolute" },
  paper: { position: "absolute", width: 9, height: 14, borderRadius: 2, pointerEvents: "none" },
});
