/*
 * Plays the short effects that belong to a cheer, as a layer that lets touches through. A feeding
 * sends cakes towards the hero; a new rank sends out stars and a flash; both let a text rise. Each
 * piece runs on its own clock, and its position, size and opacity are all computed from that one
 * value. Nothing reports back when the effects end: they fade to nothing and stay mounted until
 * the cheer changes.
 */
import { useEffect, type ReactNode } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  type AnimatedStyle,
} from "react-native-reanimated";
import { useRun, walk } from "@/ui/motion/motion";
import { GOLD, Star } from "@/ui/rewards/celebration";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import type { Cheer } from "./cheer";

const MOST_CAKES = 6;
const STARS = Array.from({ length: 10 }, (_, index) => index);
const inQuad = Easing.in(Easing.quad);
const outQuad = Easing.out(Easing.quad);
const outCubic = Easing.out(Easing.cubic);

/** What flies over the stage at a cheer. Each cheer starts all of it anew. */
export function HeroCheerFx({ cheer }: { cheer: Cheer | null }) {
  if (!cheer) return null;
  const cakes = cheer.cakes?.slice(0, MOST_CAKES) ?? [];
  const ranked = cheer.kind === "rank";
  // The key makes React mount the layer afresh for a cheer with another `at`; without it the
  // pieces would stay mounted and not run again.
  return (
    <View key={cheer.at} style={s.layer}>
      {cakes.map((emoji, index) => (
        <FlyingCake key={index} emoji={emoji} index={index} count={cakes.length} />
      ))}
      {ranked && STARS.map((index) => <StarRay key={index} index={index} />)}
      {ranked && <Flash />}
      <RisingText text={cheer.text} big={ranked} />
    </View>
  );
}

/**
 * A piece spans the full width and centres its child, so a `translateX` of 0 is the middle.
 */
type PieceProps = { motion: AnimatedStyle<ViewStyle>; children: ReactNode };

/** Starts out from the middle of the stage. */
const Piece = ({ motion, children }: PieceProps) => (
  <Animated.View style={[s.piece, motion]}>{children}</Animated.View>
);

type CakeProps = { emoji: string; index: number; count: number };

/** From a row in front of the hero into its mouth. */
function FlyingCake({ emoji, index, count }: CakeProps) {
  const t = useRun(650, inQuad, 90 * index);
  // Centres the row: three cakes start at -46, 0 and 46, a single one at 0.
  const start = 46 * (index - (count - 1) / 2);
  const turn = index % 2 ? 220 : -220;
  // Opacity holds at 1 until `t` is 0.9, then falls without a jump: 0.5 at 0.95 and 0 at 1.
  // Meanwhile the cake moves from 140 below the middle to 20 above it.
  const flown = useAnimatedStyle(() => ({
    opacity: t.value < 0.9 ? 1 : 10 * (1 - t.value),
    transform: [
      { translateX: start * (1 - t.value) },
      { translateY: 160 * (1 - t.value) - 20 },
      { scale: 1.2 - 0.6 * t.value },
      { rotate: `${turn * t.value}deg` },
    ],
  }));
  return (
    <Piece motion={flown}>
      <Glyph icon={emoji} size={34} />
    </Piece>
  );
}

function StarRay({ index }: { index: number }) {
  const t = useRun(900, outCubic);
  // Steps of 36 degrees, which close the circle just because `STARS` has ten entries; change both
  // together.
  const angle = (index * Math.PI) / 5;
  const flown = useAnimatedStyle(() => ({
    opacity: 1 - t.value,
    transform: [
      { translateX: 130 * Math.cos(angle) * t.value },
      { translateY: 130 * Math.sin(angle) * t.value - 30 },
      { scale: 0.6 + t.value },
    ],
  }));
  return (
    <Piece motion={flown}>
      {index % 2 ? <Star size={28} color={GOLD} /> : <Glyph icon="⭐" size={24} />}
    </Piece>
  );
}

function Flash() {
  // The flash rises and falls again, so it walks a value of its own instead of using a single run
  // from `useRun`.
  const t = useSharedValue(0);
  useEffect(() => {
    t.set(
      walk([
        { to: 1, ms: 160 },
        { to: 0, ms: 700 },
      ]),
    );
  }, [t]);
  const lit = useAnimatedStyle(() => ({
    opacity: 0.55 * t.value,
    transform: [{ scale: 0.6 + 0.6 * t.value }],
  }));
  return <Animated.View style={[s.flash, lit]} />;
}

function RisingText({ text, big }: { text: string; big: boolean }) {
  // The text of a feeding waits 600 ms, so that it follows the first bite, which `CheeringHero`
  // sets at 450 ms.
  const t = useRun(1400, outQuad, big ? 150 : 600);
  // Fades in by a sixth of the run, stays, and fades out from 0.7 on: at 0.85 the opacity is 0.5.
  // A rank's text grows from 0.6 to 1.2 within the first quarter.
  const risen = useAnimatedStyle(() => ({
    opacity: t.value < 0.7 ? Math.min(1, 6 * t.value) : (1 - t.value) / 0.3,
    transform: [
      { translateY: -60 - 70 * t.value },
      { scale: big ? 0.6 + 0.6 * Math.min(1, 4 * t.value) : 1 },
    ],
  }));
  return (
    <Piece motion={risen}>
      <T display size={big ? 36 : 28} style={[s.text, big && s.big]}>
        {text}
      </T>
    </Piece>
  );
}

const FLASH = 240;

const s = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  piece: { position: "absolute", top: "50%", left: 0, right: 0, alignItems: "center" },
  flash: {
    position: "absolute",
    top: "20%",
    left: "50%",
    width: FLASH,
    height: FLASH,
    marginLeft: -FLASH / 2,
    borderRadius: FLASH / 2,
    backgroundColor: "#ffe27a",
  },
  text: {
    color: "#7dff8a",
    textShadowColor: "rgba(0,0,0,0.75)",
    textShadowOffset: { width: 0, height: 2 },
    textShadowRadius: 4,
  },
  big: { color: "#ffd84a" },
});
