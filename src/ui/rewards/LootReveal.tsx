/*
 * Plays a full-screen sequence of charge, burst and collect, then reports to its owner. `phase`
 * decides what is mounted and which branch of the effect runs, and that branch starts the sounds,
 * the animations and the timer that ends the charge or the collect. Shared values carry the motion
 * between renders: `charge` and `rays` drive the source picture, `backdrop` the dimming, and
 * `gone` the exit. Each `LootPop` times its own entrance by its index but reads the common `gone`,
 * so the loot leaves together.
 */
import { useEffect, useEffectEvent, useState, type ReactNode } from "react";
import { Pressable, StyleSheet, useWindowDimensions, View } from "react-native";
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
  type SharedValue,
} from "react-native-reanimated";
import { haptic } from "@/client/phone/haptics";
import { playSound } from "@/client/phone/sounds";
import { PopIn } from "../motion/anim";
import { spring, useRun, useSpin } from "../motion/motion";
import type { LootLine } from "../popups/medals";
import { T } from "../text/Text";
import { Fitted } from "../windows/Fitted";
import { GameWindow } from "../windows/GameWindow";
import {
  CountUp,
  Flash,
  GatheringDots,
  GOLD,
  Shockwave,
  SlamIn,
  SparkBurst,
  Star,
  TapHint,
} from "./celebration";
import { Confetti } from "./Confetti";
import { GlowRays } from "./glow";

/**
 * Used both for the `charge` run and for the timer that starts the burst, so the picture is fully
 * charged just as it bursts.
 */
const CHARGE_MS = 850;
/**
 * Must outlast the exit animations: the loot is gone after 340 ms and the backdrop after 120 + 240
 * = 360 ms, so the owner removes a screen that has already faded.
 */
const COLLECT_MS = 380;
const inQuad = Easing.in(Easing.quad);
const outCubic = Easing.out(Easing.cubic);

type Props = {
  title: string;
  note?: string;
  loot: LootLine[];
  /** What is being opened: a chest, a pile of gems, an item. */
  source: ReactNode;
  color?: string;
  /** The owner then takes the reveal off the screen. */
  onDone: () => void;
};

/** The full-screen party for a bundle of loot: charge, burst, and a tap that collects it all. */
export function LootReveal({ title, note, loot, source, color = GOLD, onDone }: Props) {
  const [phase, setPhase] = useState<"charge" | "burst" | "collect">("charge");
  // Lets the effect call the latest `onDone` without depending on it. As a dependency, a new
  // callback from a parent render during the collect would replay the sound and restart the timer.
  const done = useEffectEvent(onDone);
  const { width, height } = useWindowDimensions();
  const charge = useRun(CHARGE_MS, inQuad);
  const shake = useSpin(true, 400);
  const backdrop = useSharedValue(0);
  const flash = useSharedValue(0);
  const rays = useSharedValue(0);
  const gone = useSharedValue(0);

  // Runs once per phase, and its cleanup drops the timer of the phase being left. Without that,
  // two quick taps could reach the collect before the charge timer fires, and the timer would
  // throw the reveal back to the burst. The same cleanup keeps `onDone` from being called after an
  // unmount.
  useEffect(() => {
    if (phase === "charge") {
      haptic("select");
      backdrop.set(withTiming(1, { duration: 220 }));
      const timer = setTimeout(() => setPhase("burst"), CHARGE_MS);
      return () => clearTimeout(timer);
    }
    if (phase === "burst") {
      haptic("success");
      playSound("levelup");
      // Rises to 0.9 in 70 ms and is dark again after 490 ms.
      flash.set(withSequence(withTiming(0.9, { duration: 70 }), withTiming(0, { duration: 420 })));
      rays.set(withTiming(1, { duration: 450, easing: outCubic }));
      return;
    }
    playSound("reward");
    gone.set(withTiming(1, { duration: 340, easing: Easing.in(Easing.cubic) }));
    backdrop.set(withDelay(120, withTiming(0, { duration: 240 })));
    const timer = setTimeout(() => done(), COLLECT_MS);
    return () => clearTimeout(timer);
  }, [phase, backdrop, flash, rays, gone]);

  const dimmed = useAnimatedStyle(() => ({ opacity: backdrop.value }));
  // The picture is opaque once `charge` reaches 0.2 and grows from 0.6 to 1.1 while charging. Then
  // `rays` takes over: it adds up to 1.1 more scale and hides the picture at 0.4. The wobble grows
  // with the square of the charge, so at half charge it swings 4 degrees and at full charge 16.
  const charged = useAnimatedStyle(() => ({
    opacity: Math.min(1, 5 * charge.value) * Math.max(0, 1 - 2.5 * rays.value),
    transform: [
      { scale: 0.6 + 0.5 * charge.value + 1.1 * rays.value },
      { rotate: `${Math.sin(2 * Math.PI * shake.value) * 16 * charge.value ** 2}deg` },
    ],
  }));
  const leaving = useAnimatedStyle(() => ({ opacity: 1 - gone.value }));

  // Any tap after the burst asks for the collect. Asking again sets the same state, so the effect
  // does not run a second time and `onDone` is called once however often the player taps. Closing
  // the window goes through here too.
  const tap = () => setPhase(phase === "charge" ? "burst" : "collect");
  const burst = phase !== "charge";
  // A single item gets 38% of the window width, up to 150: a width of 390 gives about 148. Two or
  // three items get 86, more get 68.
  const artSize = loot.length === 1 ? Math.min(150, 0.38 * width) : loot.length < 4 ? 86 : 68;
  // Follows the 130 ms step in `LootPop`, so keep the two equal. With three lines this is 390,
  // just after the last pop at 350; the note then comes at 640 and the hint at 890.
  const lastPop = 130 * loot.length;

  return (
    <GameWindow celebration onClose={tap}>
      <Pressable style={styles.screen} accessibilityLabel="Collect" onPress={tap}>
        <Animated.View style={[styles.layer, styles.backdrop, dimmed]} />
        <GlowRays color={color} size={1.25 * Math.max(width, height)} show={rays} />
        {!burst && <GatheringDots color={color} t={charge} />}
        <View style={[styles.layer, styles.middle]}>
          <Animated.View style={charged}>{source}</Animated.View>
        </View>
        {burst && (
          <>
            <Shockwave color="#fff" />
            <Shockwave color={color} delay={110} />
            <SparkBurst color={color} />
            <Confetti />
            <Fitted style={styles.stage}>
              <Animated.View style={leaving}>
                <SlamIn>
                  <T display light center size={32}>
                    {title}
                  </T>
                </SlamIn>
              </Animated.View>
              <View style={styles.loot}>
                {loot.map((line, index) => (
                  <LootPop key={line.key} line={line} size={artSize} index={index} gone={gone} />
                ))}
              </View>
              {note ? (
                <Animated.View style={leaving}>
                  <PopIn delay={250 + lastPop}>
                    <T bold light center>
                      {note}
                    </T>
                  </PopIn>
                </Animated.View>
              ) : null}
              <Animated.View style={leaving}>
                <TapHint text="TAP TO COLLECT" delay={500 + lastPop} />
              </Animated.View>
            </Fitted>
          </>
        )}
        <Flash t={flash} />
      </Pressable>
    </GameWindow>
  );
}

/**
 * `gone` belongs to `LootReveal`; a pop just reads it.
 */
type PopProps = { line: LootLine; size: number; index: number; gone: SharedValue<number> };

function LootPop({ line, size, index, gone }: PopProps) {
  // The third line, index 2, waits 350 ms, and its count starts 80 ms later.
  const delay = 90 + 130 * index;
  const enter = useSharedValue(0);
  const shine = useSpin(true, 1400, delay);

  // The chime is a timer while the spring waits by itself with the same delay, so sound and
  // picture start together. Unmounting cancels a chime that is still pending.
  useEffect(() => {
    const chime = setTimeout(() => playSound("reward"), delay);
    enter.set(withDelay(delay, withSpring(1, spring(9, 170))));
    return () => clearTimeout(chime);
  }, [enter, delay]);

  // Entrance and exit are multiplied, so a collect that comes while a line is still popping in
  // blends without a jump. On the way out the line rises 420 and shrinks to 35%. The opacity is
  // capped because the spring may overshoot 1.
  const popped = useAnimatedStyle(() => ({
    opacity: Math.min(1, 3 * enter.value) * (1 - gone.value),
    transform: [
      { translateY: -420 * gone.value },
      { rotate: `${-22 * (1 - enter.value)}deg` },
      { scale: enter.value * (1 - 0.65 * gone.value) },
    ],
  }));
  // Only the fraction of the turn counts. The sine is 0 at both ends of a turn, so the star is
  // invisible when the angle jumps from 12 back to -12 degrees.
  const bigTwinkle = useAnimatedStyle(() => {
    const turn = shine.value % 1;
    const p = Math.sin(Math.PI * turn);
    return {
      opacity: p,
      transform: [{ scale: 0.4 + 0.8 * p }, { rotate: `${24 * turn - 12}deg` }],
    };
  });
  // Runs half a turn out of step with the big star: at turn 0.5 the big one is brightest and this
  // one is at 0.
  const smallTwinkle = useAnimatedStyle(() => {
    const turn = shine.value % 1;
    const p = Math.sin(Math.PI * ((turn + 0.5) % 1));
    return {
      opacity: p,
      transform: [{ scale: 0.3 + 0.8 * p }, { rotate: `${12 - 24 * turn}deg` }],
    };
  });

  return (
    <Animated.View style={[styles.pop, { width: Math.max(size + 16, 96) }, popped]}>
      <View style={[styles.middle, { width: size, height: size }]}>
        {line.art(size)}
        <Animated.View style={[styles.bigTwinkle, bigTwinkle]}>
          <Star size={Math.max(22, 0.3 * size)} color="#fff" />
        </Animated.View>
        <Animated.View style={[styles.smallTwinkle, smallTwinkle]}>
          <Star size={Math.max(18, 0.24 * size)} color={GOLD} />
        </Animated.View>
      </View>
      <CountUp to={line.count} delay={delay + 80} />
      <T bold light center size={12} numberOfLines={2}>
        {line.name}
      </T>
    </Animated.View>
  );
}

/**
 * `layer` lets touches through, so the full-size layers do not keep taps from the `Pressable` that
 * holds them.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: "hidden" },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  backdrop: { backgroundColor: "rgba(7, 6, 20, 0.93)" },
  middle: { alignItems: "center", justifyContent: "center" },
  stage: { alignItems: "center", gap: 16, paddingHorizontal: 16 },
  loot: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "center",
    alignItems: "flex-start",
    gap: 14,
    maxWidth: 420,
  },
  pop: { alignItems: "center", gap: 2 },
  bigTwinkle: { position: "absolute", top: -6, right: -6 },
  smallTwinkle: { position: "absolute", bottom: 4, left: -8 },
});
