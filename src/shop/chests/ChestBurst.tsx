/*
 * Plays the opening of a chest, then shows the loot. One shared value, `t`, runs from 0 to 1 and
 * drives the chest, glow, flash and rays, while a timer started with it flips `shown` at the
 * moment of the burst. That state brings in the tiles and the confetti and reports to the parent
 * through `onShown`. Without animation both begin at their end, so the loot is there on the first
 * render.
 */
import { useEffect, useEffectEvent, useState, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { haptic } from "@/client/phone/haptics";
import type { Reward } from "@/rules";
import { PopIn } from "@/ui/motion/anim";
import { useAnimate, useSpin } from "@/ui/motion/motion";
import { Confetti } from "@/ui/rewards/Confetti";
import { centred } from "@/ui/rewards/glow";
import { RewardTiles, type TokenTile } from "@/ui/rewards/RewardTiles";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import { BURST, chestPose } from "./burstMotion";

/**
 * The burst comes at 0.78 * 1900 = 1482 ms, which leaves 418 ms for the chest and the glow to
 * fade.
 */
const BURST_MS = 1900;
const STAGGER_MS = 140;
/**
 * Each bar runs through the centre and sticks out on both sides, so twelve steps from 0 to 165
 * degrees fill the whole circle.
 */
const RAYS = Array.from({ length: 12 }, (_, i) => `${15 * i}deg`);

type Props = {
  art: ReactNode;
  reward: Reward;
  tokens?: TokenTile[];
  /** The loot is in sight, also where nobody saw the chest burst. */
  onShown: () => void;
};

/** A chest wobbles, hops and bursts into its loot. Another opening needs another `key`. */
export function ChestBurst({ art, reward, tokens, onShown }: Props) {
  const animate = useAnimate();
  // At 1 the chest, glow and flash have all reached opacity 0, so without animation only the rays
  // stay behind the loot.
  const t = useSharedValue(animate ? 0 : 1);
  const spin = useSpin(animate, 7000);
  const [shown, setShown] = useState(!animate);

  useEffect(() => {
    if (!animate) return;
    haptic("select");
    // Linear, because the timer below counts plain time: an eased `t` would pass BURST at another
    // moment than the reveal.
    t.set(withTiming(1, { duration: BURST_MS, easing: Easing.linear }));
    const reveal = setTimeout(() => {
      setShown(true);
      haptic("success");
    }, BURST * BURST_MS);
    // Closing the dialog before the burst must not leave a timer that still vibrates and sets
    // state.
    return () => {
      clearTimeout(reveal);
      cancelAnimation(t);
    };
  }, [animate, t]);

  // The dialogs pass a new function on each render. As a dependency it would run the effect again
  // and report the same loot twice.
  const tell = useEffectEvent(onShown);
  useEffect(() => {
    if (shown) tell();
  }, [shown]);

  // The share of the time after the burst that has passed: 0 up to BURST, then for example (0.89 -
  // 0.78) / 0.22 = 0.5, and 1 at the end.
  const after = () => {
    "worklet";
    return Math.min(1, Math.max(0, (t.value - BURST) / (1 - BURST)));
  };
  const rays = useAnimatedStyle(() => ({
    opacity: 0.8 * after(),
    transform: [{ rotate: `${360 * spin.value}deg` }, { scale: 0.3 + 0.7 * after() }],
  }));
  // Both branches meet at 0.85 when `t` reaches BURST (0.25 + 0.6), so the glow swells and then
  // fades without a jump.
  const glow = useAnimatedStyle(() => {
    const p = Math.min(1, t.value / BURST);
    return {
      opacity: t.value < BURST ? 0.25 + 0.6 * p : 0.85 * (1 - after()),
      transform: [{ scale: 0.6 + 0.9 * p }],
    };
  });
  // Hidden while `after()` is 0, or the flash would already lie at full strength over the wobbling
  // chest.
  const flash = useAnimatedStyle(() => ({
    opacity: after() > 0 ? 1 - after() : 0,
    transform: [{ scale: 0.3 + 2.4 * after() }],
  }));
  const chest = useAnimatedStyle(() => {
    const { opacity, tilt, up, wide, tall } = chestPose(t.value);
    return {
      opacity,
      transform: [
        { translateY: -up },
        { rotate: `${tilt}deg` },
        { scaleX: wide },
        { scaleY: tall },
      ],
    };
  });

  return (
    <View style={s.column}>
      <T display center size={20} style={shown && s.inside}>
        {shown ? "INSIDE WAS…" : "OPENING…"}
      </T>
      <View style={s.stage}>
        <View style={s.layer}>
          <Animated.View style={[centred(420), rays]}>
            {RAYS.map((rotate) => (
              <View key={rotate} style={[s.ray, { transform: [{ rotate }] }]} />
            ))}
          </Animated.View>
          <Animated.View style={[centred(180), s.glow, glow]} />
          <Animated.View style={[centred(120), s.flash, flash]} />
          <Animated.View style={[s.layer, s.chest, chest]}>{art}</Animated.View>
        </View>
        {shown && (
          <PopIn delay={60} style={s.loot}>
            <RewardTiles
              light
              reward={reward}
              tokens={tokens}
              stagger={animate ? STAGGER_MS : undefined}
            />
          </PopIn>
        )}
        {shown && animate && <Confetti />}
      </View>
      {shown && (
        <T dim center size={12}>
          {"It's all in your bag 🎒"}
        </T>
      )}
    </View>
  );
}

/**
 * The stage clips the rays, which are longer than its minimum height, and `layer` lets touches
 * through to what lies beneath.
 */
const s = StyleSheet.create({
  column: { gap: 6 },
  inside: { color: colors.greenDark },
  stage: { minHeight: 240, justifyContent: "center", borderRadius: 16, overflow: "hidden" },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  ray: { ...centred(28, 420), borderRadius: 14, backgroundColor: "rgba(255, 214, 74, 0.5)" },
  glow: { borderRadius: 90, backgroundColor: "rgba(255, 220, 110, 0.55)" },
  flash: { borderRadius: 60, backgroundColor: "#fff6c8" },
  chest: { alignItems: "center", justifyContent: "center" },
  loot: { alignSelf: "stretch" },
});
