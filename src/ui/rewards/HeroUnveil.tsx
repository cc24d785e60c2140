/*
 * Runs the full-screen scene for unlocking a hero in three stages: charging, revealed and free to
 * leave. One effect plays the charge and waits for it and the server's answer together; success
 * sets revealed, while failure calls onDone without a reveal. A second effect reacts to revealed,
 * starts the animations and later allows leaving. The shared values hold the progress of each
 * part, and the animated styles turn them into movement without rendering again.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { Pressable, StyleSheet, useWindowDimensions, View } from "react-native";
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
} from "react-native-reanimated";
import { haptic } from "@/client/phone/haptics";
import { playSound } from "@/client/phone/sounds";
import { HERO_UNLOCK_SHARDS, heroTemplate, ownRow, RARITY_INFO } from "@/rules";
import { Button } from "../controls/buttons";
import { PopIn } from "../motion/anim";
import { soft, spring, useRun, useSpin } from "../motion/motion";
import { Picture } from "../pictures/Picture";
import { HERO_SPRITES, MYSTERY_SPRITES, type Sprite } from "../pictures/sprites";
import { useShort } from "../scale";
import { T } from "../text/Text";
import { Fitted } from "../windows/Fitted";
import { GameWindow } from "../windows/GameWindow";
import { Flash, FlyingSticker, GOLD, Shockwave, SlamIn, SparkBurst } from "./celebration";
import { Confetti } from "./Confetti";
import { centred, GlowRays, SoftGlow } from "./glow";

/**
 * The least time before the reveal, even if the answer comes at once; a slower answer extends the
 * wait.
 */
const CHARGE_MS = 1900;
const BEATS = 6;
/**
 * Counted from the reveal, and late enough that the name, which is delayed by 620 ms, has begun to
 * appear before a tap can close the scene.
 */
const LEAVE_MS = 1100;
const inQuad = Easing.in(Easing.quad);
const outCubic = Easing.out(Easing.cubic);

type Props = {
  template: string;
  /** The server's answer: whether the hero woke up. */
  unlocking: Promise<boolean>;
  /** The owner then takes the unveil off the screen. */
  onDone: () => void;
};

/** The full-screen party for a new hero: the blanket trembles until the server has answered, then flies off. */
export function HeroUnveil({ template, unlocking, onDone }: Props) {
  const [revealed, setRevealed] = useState(false);
  const [canLeave, setCanLeave] = useState(false);
  const window = useWindowDimensions();
  const short = useShort();
  const charge = useRun(CHARGE_MS, inQuad);
  const shake = useSpin(true, 300);
  const backdrop = useRun(260, soft);
  const flash = useSharedValue(0);
  const rays = useSharedValue(0);
  const blanket = useSharedValue(0);
  const hero = useSharedValue(0);
  // Starts at 1 so that the hero first appears as a dark silhouette, which then fades to the real
  // picture.
  const shadow = useSharedValue(1);

  // As an effect event it reads the current props without being a dependency, so a render by the
  // owner can't start the charge again.
  const start = useEffectEvent(() => {
    let shown = true;
    const timers: ReturnType<typeof setTimeout>[] = [];
    const after = (ms: number, act: () => void) => timers.push(setTimeout(act, ms));
    haptic("select");
    // Gives five taps, at about 317, 633, 950, 1267 and 1583 ms; a sixth would fall on the end of
    // the charge, so the loop stops before it.
    for (let beat = 1; beat < BEATS; beat++) {
      after((beat * CHARGE_MS) / BEATS, () => haptic("tap"));
    }
    const charged = new Promise<void>((resolve) => after(CHARGE_MS, resolve));
    // A rejected promise counts as a refusal. Without this the combined promise would reject, and
    // the scene would never close.
    const answer = unlocking.catch(() => false);
    Promise.all([answer, charged]).then(([woken]) => {
      // The promise can't be cancelled, so this flag stops a late answer from touching a scene
      // that has gone.
      if (!shown) return;
      if (woken) setRevealed(true);
      else onDone();
    });
    return () => {
      shown = false;
      timers.forEach(clearTimeout);
    };
  });
  // Passes on the cleanup that start returns, so unmounting clears the timers as well.
  useEffect(() => start(), []);

  // Does nothing until the reveal. The shared values in the list keep their identity between
  // renders, so the sequence plays once per reveal.
  useEffect(() => {
    if (!revealed) return;
    haptic("success");
    playSound("levelup");
    flash.set(withSequence(withTiming(1, { duration: 80 }), withTiming(0, { duration: 650 })));
    rays.set(withTiming(1, { duration: 600, easing: outCubic }));
    blanket.set(withTiming(1, { duration: 700, easing: outCubic }));
    // The hero comes up slightly after the blanket has begun to lift, and the silhouette holds
    // until 380 ms, then clears by 900 ms.
    hero.set(withDelay(120, withSpring(1, spring(10, 130))));
    shadow.set(withDelay(380, withTiming(0, { duration: 520 })));
    const timer = setTimeout(() => setCanLeave(true), LEAVE_MS);
    return () => clearTimeout(timer);
  }, [revealed, flash, rays, blanket, hero, shadow]);

  const dimmed = useAnimatedStyle(() => ({ opacity: backdrop.value }));
  // The glow grows with the charge and gives way to the rays as they fade in.
  const glowing = useAnimatedStyle(() => ({
    opacity: charge.value * (1 - rays.value),
    transform: [{ scale: 0.6 + 0.8 * charge.value }],
  }));
  const trembling = useAnimatedStyle(() => {
    const b = blanket.value;
    // The square keeps the shaking faint at first: with charge at 0.5 the sideways swing is a
    // quarter of its full 9, or 2.25. The last factor calms it as the blanket leaves.
    const tremble = Math.sin(2 * Math.PI * shake.value) * charge.value ** 2 * (1 - b);
    // At the end of its flight the blanket is 80 percent of the window height further up, 90 to
    // the right, turned by 34 degrees, 1.56 times its size and fully transparent.
    return {
      opacity: 1 - b ** 2,
      transform: [
        { translateX: 90 * b + 9 * tremble },
        { translateY: -0.8 * window.height * b },
        { rotate: `${13 * tremble + 34 * b}deg` },
        { scale: 0.92 + 0.14 * charge.value + 0.5 * b },
      ],
    };
  });
  // Fully opaque from halfway on. The cap matters because the spring can overshoot 1, which is
  // welcome for the scale but not for the opacity.
  const rising = useAnimatedStyle(() => ({
    opacity: Math.min(1, 2 * hero.value),
    transform: [{ translateY: 50 * (1 - hero.value) }, { scale: 0.55 + 0.45 * hero.value }],
  }));
  const shaded = useAnimatedStyle(() => ({ opacity: shadow.value }));

  const { name, rarity } = heroTemplate(template);
  const { name: rarityName, color } = RARITY_INFO[rarity];
  // May be missing for a hero without a picture; the reveal then still shows the title, name and
  // rarity.
  const art = ownRow<Sprite>(HERO_SPRITES, template);
  const blanketArt = MYSTERY_SPRITES[rarity];
  // A window 700 high gives 294, and from about 810 on the height stays at 340.
  const height = Math.min(0.42 * window.height, 340);
  const blanketHeight = 0.9 * height;
  // Serves both the tap anywhere and the window's own close request, so neither can skip the
  // charge or the first moments of the reveal.
  const leave = () => {
    if (canLeave) onDone();
  };

  // Later siblings are drawn on top, so the order counts: the blanket follows the hero to cover
  // it, and the flash comes last to cover everything. The blanket also stays mounted through the
  // reveal, otherwise it couldn't fly off.
  return (
    <GameWindow celebration onClose={leave}>
      <Pressable style={styles.screen} accessibilityLabel="Continue" onPress={leave}>
        <Animated.View style={[styles.layer, styles.backdrop, dimmed]} />
        <GlowRays color={color} size={1.25 * Math.max(window.width, window.height)} show={rays} />
        <View style={styles.layer}>
          <Animated.View style={[centred(520), glowing]}>
            <SoftGlow color={color} size={520} />
          </Animated.View>
        </View>
        {revealed ? (
          <>
            <Shockwave color="#fff" />
            <Shockwave color={color} delay={130} />
            <SparkBurst color={color} count={30} reach={260} />
            <Confetti />
          </>
        ) : (
          Array.from({ length: HERO_UNLOCK_SHARDS }, (_, index) => (
            <FlyingSticker key={index} index={index} rarity={rarity} />
          ))
        )}
        <Fitted style={[styles.column, short && styles.raised]}>
          {revealed && (
            <SlamIn delay={420}>
              <T display light center size={38} style={styles.title}>
                NEW HERO!
              </T>
            </SlamIn>
          )}
          <View style={[styles.figure, { height, width: window.width }]}>
            {revealed && art && (
              <Animated.View style={[{ height, width: height * art.aspect }, rising]}>
                <Picture source={art.source} resizeMode="contain" style={styles.fill} />
                <Animated.View style={[styles.layer, shaded]}>
                  <Picture
                    source={art.source}
                    resizeMode="contain"
                    tintColor="#14101f"
                    style={styles.fill}
                  />
                </Animated.View>
              </Animated.View>
            )}
            <Animated.View
              style={[centred(blanketHeight * blanketArt.aspect, blanketHeight), trembling]}
            >
              <Picture source={blanketArt.source} resizeMode="contain" style={styles.fill} />
            </Animated.View>
          </View>
          {revealed ? (
            <PopIn key="name" delay={620} style={styles.names}>
              <T display light center size={28}>
                {name.toUpperCase()}
              </T>
              <View style={[styles.rarity, { backgroundColor: color }]}>
                <T display light size={14}>
                  {rarityName.toUpperCase()}
                </T>
              </View>
            </PopIn>
          ) : (
            <PopIn key="waking" delay={200}>
              <T display light center size={20}>
                SOMEONE IS WAKING UP…
              </T>
            </PopIn>
          )}
        </Fitted>
        {canLeave && (
          <PopIn style={styles.button}>
            <Button title="Hooray!" onPress={onDone} />
          </PopIn>
        )}
        <Flash t={flash} />
      </Pressable>
    </GameWindow>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: "hidden" },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  backdrop: { backgroundColor: "rgba(7, 6, 20, 0.93)" },
  column: { alignItems: "center", gap: 6 },
  // clear of the button
  raised: { paddingTop: 8, paddingBottom: 116 },
  figure: { alignItems: "center", justifyContent: "center" },
  fill: { width: "100%", height: "100%" },
  title: { color: GOLD },
  names: { alignItems: "center", gap: 4 },
  rarity: { paddingHorizontal: 14, paddingVertical: 3, borderRadius: 12 },
  button: { position: "absolute", left: 32, right: 32, bottom: 56 },
});
