import { useMemo } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import Animated, { useAnimatedStyle, type SharedValue } from "react-native-reanimated";
import Svg, { Circle, Defs, Path, RadialGradient, Stop } from "react-native-svg";
import { useSpin } from "../motion/motion";
import { useGradientId } from "../pictures/gradientId";

/** Places a box with its middle on the middle of its parent. */
export function centred(width: number, height = width): ViewStyle {
  return {
    position: "absolute",
    left: "50%",
    top: "50%",
    width,
    height,
    marginLeft: -width / 2,
    marginTop: -height / 2,
  };
}

type GlowProps = { color: string; size: number };

/** A soft disc of light. */
export function SoftGlow({ color, size }: GlowProps) {
  const id = useGradientId();
  return (
    <Svg width={size} height={size} viewBox="-100 -100 200 200">
      <Defs>
        <RadialGradient id={id} gradientUnits="userSpaceOnUse" cx={0} cy={0} r={62}>
          <Stop offset={0} stopColor="#ffffff" stopOpacity={0.85} />
          <Stop offset={0.35} stopColor={color} stopOpacity={0.6} />
          <Stop offset={1} stopColor={color} stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Circle r={62} fill={`url(#${id})`} />
    </Svg>
  );
}

/** A fan of `count` rays, each `spread` radians wide to both sides. */
export function Rays({
  color,
  size,
  count,
  spread,
}: GlowProps & { count: number; spread: number }) {
  const id = useGradientId();
  const fan = useMemo(() => {
    const tip = (angle: number) =>
      `${(100 * Math.cos(angle)).toFixed(1)} ${(100 * Math.sin(angle)).toFixed(1)}`;
    return Array.from({ length: count }, (_, ray) => (2 * Math.PI * ray) / count)
      .map((angle) => `M0 0L${tip(angle - spread)}L${tip(angle + spread)}Z`)
      .join("");
  }, [count, spread]);
  return (
    <Svg width={size} height={size} viewBox="-100 -100 200 200">
      <Defs>
        <RadialGradient id={id} gradientUnits="userSpaceOnUse" cx={0} cy={0} r={100}>
          <Stop offset={0} stopColor={color} stopOpacity={0.75} />
          <Stop offset={1} stopColor={color} stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Path d={fan} fill={`url(#${id})`} />
    </Svg>
  );
}

/**
 * The rays reach beyond the screen. On Android each drawing is a bitmap, and three of that size would
 * cost a phone a hundred megabytes and the burst its first frames, so they are drawn small and enlarged.
 */
const ENLARGED = 4;

/** Two fans of rays that turn against each other round a soft light, as strong as `show`. */
export function GlowRays({ color, size, show }: GlowProps & { show: SharedValue<number> }) {
  const turns = useSpin(true, 16_000);
  const back = useAnimatedStyle(() => ({
    opacity: 0.6 * show.value,
    transform: [
      { rotate: `${-1.4 * 360 * turns.value}deg` },
      { scale: ENLARGED * (0.4 + 0.6 * show.value) },
    ],
  }));
  const front = useAnimatedStyle(() => ({
    opacity: show.value,
    transform: [
      { rotate: `${360 * turns.value}deg` },
      { scale: ENLARGED * (0.4 + 0.6 * show.value) },
    ],
  }));
  const glow = useAnimatedStyle(() => ({ opacity: show.value }));
  const drawn = size / ENLARGED;
  return (
    <View style={styles.layer}>
      <Animated.View style={[centred(drawn), back]}>
        <Rays color={color} size={drawn} count={9} spread={0.1} />
      </Animated.View>
      <Animated.View style={[centred(drawn), front]}>
        <Rays color={color} size={drawn} count={14} spread={0.075} />
      </Animated.View>
      <Animated.View style={[centred(drawn), styles.enlarged, glow]}>
        <SoftGlow color={color} size={drawn} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  enlarged: { transform: [{ scale: ENLARGED }] },
});
