/*
 * Supplies the animated pieces that the reward screens are built from. Some run on their own clock
 * from the moment they mount, such as the shockwave, the sparks and the title slam; `Flash` and
 * `GatheringDots` instead follow a shared value that their caller owns. Motion is computed in
 * animated styles from one progress value, so a frame needs no React render. `CountUp` is the
 * exception, because its text has to change through state. Random looks are rolled once per mount
 * and then kept.
 */
import { useEffect, useState, type ReactNode } from "react";
import {
  StyleSheet,
  View,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from "react-native";
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  type SharedValue,
} from "react-native-reanimated";
import Svg, { Polygon } from "react-native-svg";
import { HERO_UNLOCK_SHARDS, RARITY_INFO, type HeroRarity } from "@/rules";
import { pulse, soft, spring, useAnimate, useRun, useSpin } from "../motion/motion";
import { formatExact } from "../text/format";
import { T } from "../text/Text";
import { centred } from "./glow";

/** The gold of every celebration. */
export const GOLD = "#ffd24a";

/**
 * Starts fast and slows down, for things flung outwards; `inCubic` is its opposite, for stickers
 * that speed up as they arrive.
 */
const outCubic = Easing.out(Easing.cubic);
const inCubic = Easing.in(Easing.cubic);

/** A ring that bursts out of the middle. */
export function Shockwave({ color, delay = 0 }: { color: string; delay?: number }) {
  const t = useRun(750, outCubic, delay);
  // At 0 the ring is hidden, otherwise a delayed one would sit in the middle as a small circle
  // until its turn. It then grows from 0.2 to 6.2 times its size while it fades.
  const grown = useAnimatedStyle(() => ({
    opacity: t.value === 0 ? 0 : 0.9 * (1 - t.value),
    transform: [{ scale: 0.2 + 6 * t.value }],
  }));
  return (
    <View style={styles.layer}>
      <Animated.View style={[centred(110), styles.ring, { borderColor: color }, grown]} />
    </View>
  );
}

/** A four-pointed twinkle. */
export function Star({ size, color }: { size: number; color: string }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 100 100">
      <Polygon points="50,0 59,41 100,50 59,59 50,100 41,59 0,50 41,41" fill={color} />
    </Svg>
  );
}

/**
 * The fixed part of a spark: the offset it ends at, its size, its full turn in degrees and its
 * colour.
 */
type SparkLook = { dx: number; dy: number; size: number; turn: number; tint: string };

/** Stars flung out of the middle. */
export function SparkBurst({
  color,
  count = 20,
  reach = 190,
}: {
  color: string;
  count?: number;
  reach?: number;
}) {
  const t = useRun(1100, outCubic);
  // The initialiser runs once, so a later render does not roll new directions for sparks in
  // flight. It also means that a changed `count`, `reach` or `color` has no effect until a
  // remount.
  const [sparks] = useState(() =>
    Array.from({ length: count }, (_, index): SparkLook => {
      // Spreads the sparks evenly and then nudges each by up to 0.3 radians. With 20 sparks the
      // gap is about 0.314, so the nudge never carries one past its neighbour's slot.
      const angle = (2 * Math.PI * index) / count + 0.3 * Math.random();
      // Between 0.55 and 1.15 times the reach, which for 190 is about 105 to 218.
      const distance = reach * (0.55 + 0.6 * Math.random());
      return {
        dx: distance * Math.cos(angle),
        dy: distance * Math.sin(angle),
        size: 12 + 18 * Math.random(),
        turn: 90 + 200 * Math.random(),
        tint: ["#fff", GOLD, color][index % 3],
      };
    }),
  );
  return (
    <View style={styles.layer}>
      {sparks.map((spark, index) => (
        <Spark key={index} t={t} {...spark} />
      ))}
    </View>
  );
}

function Spark({ t, dx, dy, size, turn, tint }: SparkLook & { t: SharedValue<number> }) {
  // Squaring the progress keeps a spark bright for long: halfway out it still has an opacity of
  // 0.75.
  const flown = useAnimatedStyle(() => ({
    opacity: 1 - t.value ** 2,
    transform: [
      { translateX: dx * t.value },
      { translateY: dy * t.value },
      { rotate: `${turn * t.value}deg` },
      { scale: 1 - 0.5 * t.value },
    ],
  }));
  return (
    <Animated.View style={[centred(size), flown]}>
      <Star size={size} color={tint} />
    </Animated.View>
  );
}

/** White over the whole parent, as strong as `t`. */
export function Flash({ t }: { t: SharedValue<number> }) {
  const lit = useAnimatedStyle(() => ({ opacity: t.value }));
  return <Animated.View style={[styles.layer, styles.flash, lit]} />;
}

type SlamProps = { children: ReactNode; delay?: number; style?: StyleProp<ViewStyle> };

/** Slams its content down from more than twice its size. */
export function SlamIn({ children, delay = 0, style }: SlamProps) {
  const t = useSharedValue(0);
  useEffect(() => {
    t.set(withDelay(delay, withSpring(1, spring(11, 190))));
  }, [t, delay]);
  // The scale falls from 2.4 to 1 and the content is opaque from half way. When the spring
  // overshoots, the content dips below its normal size for a moment: 1.1 gives 0.86.
  const slammed = useAnimatedStyle(() => ({
    opacity: Math.min(1, 2 * t.value),
    transform: [{ scale: 2.4 - 1.4 * t.value }],
  }));
  return <Animated.View style={[style, slammed]}>{children}</Animated.View>;
}

export function TapHint({ text, delay }: { text: string; delay: number }) {
  const t = useSharedValue(0);
  useEffect(() => {
    pulse(t, 0.45, 1, 550, soft, delay);
    // Stops the pulse on unmount, and before a new one starts for another delay.
    return () => cancelAnimation(t);
  }, [t, delay]);
  const lit = useAnimatedStyle(() => ({ opacity: t.value }));
  return (
    <Animated.View style={lit}>
      <T display light center>
        {text}
      </T>
    </Animated.View>
  );
}

const COUNT_MS = 550;

/**
 * Counts up by the clock and not by the number of ticks, so late ticks make the steps coarser but
 * do not make the count longer.
 */
export function CountUp({ to, delay }: { to: number; delay: number }) {
  const [shown, setShown] = useState(0);
  useEffect(() => {
    // The start lies in the future by the delay; until then `p` is negative and the text stays at
    // its initial zero.
    const start = Date.now() + delay;
    const timer = setInterval(() => {
      const p = Math.min(1, (Date.now() - start) / COUNT_MS);
      if (p < 0) return;
      // Quick at first and slower towards the end: with a target of 30, half the time already
      // shows 23. At `p` = 1 the formula gives the target itself, so the last tick lands on the
      // exact number before the interval stops.
      setShown(Math.round(to * (1 - (1 - p) ** 2)));
      if (p === 1) clearInterval(timer);
    }, 32);
    return () => clearInterval(timer);
  }, [to, delay]);
  return (
    <T display light center size={24} style={styles.count}>
      {`+${formatExact(shown)}`}
    </T>
  );
}

type GatherLook = { dx: number; dy: number; start: number };
const DOTS = 14;

/** Dots that glide into the middle while `t` grows. */
export function GatheringDots({ color, t }: { color: string; t: SharedValue<number> }) {
  // Rolled once for the same reason as the sparks. The angles are even, and just the distance, 150
  // to 240, and the start vary.
  const [dots] = useState(() =>
    Array.from({ length: DOTS }, (_, index): GatherLook => {
      const angle = (2 * Math.PI * index) / DOTS;
      const distance = 150 + 90 * Math.random();
      return {
        dx: distance * Math.cos(angle),
        dy: distance * Math.sin(angle),
        start: 0.35 * Math.random(),
      };
    }),
  );
  return (
    <View style={styles.layer}>
      {dots.map((dot, index) => (
        <GatherDot key={index} t={t} color={color} {...dot} />
      ))}
    </View>
  );
}

type GatherProps = GatherLook & { t: SharedValue<number>; color: string };

function GatherDot({ t, color, dx, dy, start }: GatherProps) {
  const gathered = useAnimatedStyle(() => {
    // Rescales the rest of the charge to 0 to 1 for this dot. With a start of 0.2, a charge of 0.5
    // gives 0.3 / 0.8 = 0.375. Dots set off at different times but each arrives when `t` reaches
    // 1. Until its start a dot stays at 0 and is hidden.
    const q = Math.min(1, Math.max(0, (t.value - start) / (1 - start)));
    return {
      opacity: q === 0 ? 0 : 1 - 0.4 * q,
      transform: [
        { translateX: dx * (1 - q) },
        { translateY: dy * (1 - q) },
        { scale: 1 - 0.5 * q },
      ],
    };
  });
  return <Animated.View style={[centred(12), styles.dot, { backgroundColor: color }, gathered]} />;
}

type FloatingMarkProps = {
  left: DimensionValue;
  top: DimensionValue;
  size: number;
  delay: number;
  duration: number;
};

/** A question mark that drifts up and fades, again and again. */
export function FloatingMark({ left, top, size, delay, duration }: FloatingMarkProps) {
  // Counts rounds, of which just the fraction is used below.
  const rounds = useSpin(useAnimate(), duration, delay);
  const drifted = useAnimatedStyle(() => {
    // Rises fast and then slows: half way through a round `p` is 0.75 and the mark is 34.5 up. The
    // opacity is 0 at both ends, which hides the jump back to the start.
    const p = 1 - (1 - (rounds.value % 1)) ** 2;
    return {
      opacity: Math.sin(Math.PI * p),
      transform: [
        { translateY: -46 * p },
        { rotate: `${-14 + 28 * p}deg` },
        { scale: 0.7 + 0.45 * p },
      ],
    };
  });
  return (
    <Animated.View style={[styles.mark, { left, top }, drifted]}>
      <T display light size={size}>
        ?
      </T>
    </Animated.View>
  );
}

/** One of the stickers that wake a hero, on its way to them. */
export function FlyingSticker({ index, rarity }: { index: number; rarity: HeroRarity }) {
  // Stickers leave 90 ms apart, so the one with index 3 starts at 270 ms and arrives at 750.
  const t = useRun(480, inCubic, 90 * index);
  // Shares the circle out among the stickers that an unlock takes; the index should stay below
  // that number, or directions repeat. The 0.4 turns the whole ring a little, and the radii of 240
  // and 300 make it a tall oval.
  const angle = (2 * Math.PI * index) / HERO_UNLOCK_SHARDS + 0.4;
  const dx = 240 * Math.cos(angle);
  const dy = 300 * Math.sin(angle);
  const flown = useAnimatedStyle(() => {
    const p = t.value;
    // Hidden while it waits, opaque for most of the way, then faded over the last tenth: 0.95
    // gives about half.
    return {
      opacity: p === 0 ? 0 : p < 0.9 ? 1 : 10 * (1 - p),
      transform: [
        { translateX: dx * (1 - p) },
        { translateY: dy * (1 - p) },
        { rotate: `${240 * (1 - p)}deg` },
        { scale: 1 - 0.5 * p },
      ],
    };
  });
  const { color } = RARITY_INFO[rarity];
  return (
    <View style={styles.layer}>
      <Animated.View style={[centred(46), styles.sticker, { borderColor: color }, flown]}>
        <T display size={20} style={{ color }}>
          ?
        </T>
      </Animated.View>
    </View>
  );
}

/**
 * The radii of the ring, dot and sticker are half the sizes passed to `centred` (110, 12 and 46),
 * which makes them round; change them together.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  ring: { borderRadius: 55, borderWidth: 10 },
  flash: { backgroundColor: "#fff" },
  count: { color: GOLD },
  dot: { borderRadius: 6 },
  mark: { position: "absolute", pointerEvents: "none" },
  sticker: {
    borderRadius: 23,
    borderWidth: 4,
    backgroundColor: "#fff8e6",
    alignItems: "center",
    justifyContent: "center",
  },
});
