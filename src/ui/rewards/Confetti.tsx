/*
 * Throws paper bits outwards from a point near the middle of the parent and lets them fall and
 * fade. Each bit gets its random flight once, and a single shared progress value then moves them
 * all, so no React render is needed per frame.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { Easing, useAnimatedStyle, type SharedValue } from "react-native-reanimated";
import { useRun } from "../motion/motion";

const PAPERS = ["#ff6fae", "#ffc83d", "#62c346", "#3fa7ea", "#9b6be0", "#ff8a6c"];
const COUNT = 30;
const fling = Easing.out(Easing.quad);

type Piece = { dx: number; dy: number; spin: number; color: string };

function throwPiece(index: number): Piece {
  // 30 pieces stand 12 degrees apart, and the random part adds up to about 23 degrees, so the ring
  // looks uneven without large gaps.
  const angle = (2 * Math.PI * index) / COUNT + 0.4 * Math.random();
  const distance = 110 + 130 * Math.random();
  return {
    dx: distance * Math.cos(angle),
    dy: distance * Math.sin(angle) - 60,
    spin: 180 + 540 * Math.random(),
    color: PAPERS[index % PAPERS.length],
  };
}

/** One throw of confetti over the whole parent. */
export function Confetti() {
  const t = useRun(1500, fling);
  // The initialiser runs on mount only; drawing new numbers on each render would make the bits
  // jump in flight.
  const [pieces] = useState(() => Array.from({ length: COUNT }, (_, index) => throwPiece(index)));
  return (
    <View style={styles.layer}>
      {pieces.map((piece, index) => (
        <Bit key={index} t={t} {...piece} />
      ))}
    </View>
  );
}

function Bit({ t, dx, dy, spin, color }: Piece & { t: SharedValue<number> }) {
  // The squared term acts as gravity: halfway it adds 50 to the drop, at the end 200. Opacity
  // falls the same way, from 1 through 0.75 to 0.
  const flown = useAnimatedStyle(() => ({
    opacity: 1 - t.value ** 2,
    transform: [
      { translateX: dx * t.value },
      { translateY: dy * t.value + 200 * t.value ** 2 },
      { rotate: `${spin * t.value}deg` },
    ],
  }));
  return <Animated.View style={[styles.bit, { backgroundColor: color }, flown]} />;
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  bit: { position: "absolute", left: "50%", top: "45%", width: 11, height: 15, borderRadius: 3 },
});
