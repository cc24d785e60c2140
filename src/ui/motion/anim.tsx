import { useCallback, useEffect, useMemo, type ReactNode, type Ref } from "react";
import {
  Pressable,
  StyleSheet,
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from "react-native";
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
} from "react-native-reanimated";
import { useMeantPress } from "../fingers";
import { useClock } from "./clock";
import { spring, useAnimate, useLoop, walk, type Leg } from "./motion";
import { swing } from "./pose";
import { Posed } from "./Posed";
import { useSquish } from "./useSquish";

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

type PressyProps = PressableProps & {
  squish?: number;
  /** It fills much of what players scroll, and must not squish whenever a finger begins to. */
  patient?: boolean;
  ref?: Ref<View>;
};

/** As long as Android waits in its own lists. The second name is the browser's. */
const PATIENCE = { unstable_pressDelay: 100, delayPressIn: 100 };

/** The pressable of the whole game: it squishes under the finger. */
export function Pressy({
  squish: size = 0.92,
  patient,
  style,
  onPressIn,
  onPressOut,
  ...rest
}: PressyProps) {
  const { squished, squish, release } = useSquish(size);
  const press = useMeantPress(rest);
  const pressIn = (event: GestureResponderEvent) => {
    squish();
    onPressIn?.(event);
  };
  const pressOut = (event: GestureResponderEvent) => {
    release();
    onPressOut?.(event);
  };
  return (
    <AnimatedPressable
      // the game has sounds of its own, and a switch for them
      android_disableSound
      {...(patient && PATIENCE)}
      {...rest}
      onPress={press}
      onPressIn={pressIn}
      onPressOut={pressOut}
      style={[typeof style === "function" ? style({ pressed: false }) : style, squished]}
    />
  );
}

/** Figures squash and rock about their feet. */
const onFeet = { transformOrigin: "bottom" };

type WrapperProps = { children?: ReactNode; style?: StyleProp<ViewStyle> };

const POP_MS = 200;

const popAt = (ms: number) => {
  "worklet";
  const left = (1 - Math.min(1, Math.max(0, ms / POP_MS))) ** 3;
  return { x: 0, y: 14 * left, tilt: 0, wide: 1, tall: 1, opacity: 1 - left };
};

/** Fades in and rises to its place. */
export function PopIn({ children, style, delay = 0 }: WrapperProps & { delay?: number }) {
  const endMs = delay + POP_MS;
  const clock = useClock(true, endMs);
  const pose = useCallback(
    (ms: number) => {
      "worklet";
      return popAt(ms - delay);
    },
    [delay],
  );
  return (
    <Posed once clock={clock} pose={pose} lapMs={endMs} style={style}>
      {children}
    </Posed>
  );
}

/** Drops in with a twist, a little too far, and settles. */
export function BounceIn({ children, delay = 0, style }: WrapperProps & { delay?: number }) {
  const t = useSharedValue(0);
  useEffect(() => {
    t.set(withDelay(delay, withSpring(1, spring(7, 180, 0.7))));
  }, [t, delay]);
  const dropped = useAnimatedStyle(() => ({
    opacity: Math.min(1, t.value * 2),
    transform: [
      { translateY: -30 * (1 - t.value) },
      { scale: t.value },
      { rotate: `${-25 * (1 - t.value)}deg` },
    ],
  }));
  return <Animated.View style={[style, dropped]}>{children}</Animated.View>;
}

type BobProps = WrapperProps & {
  amount?: number;
  duration?: number;
  delay?: number;
  squash?: boolean;
  /** Holds its breath. */
  still?: boolean;
};

/** Breathes up and down for ever: wide at the bottom, tall at the top. */
export function Bob({
  children,
  amount = 4,
  duration = 900,
  delay = 0,
  squash = true,
  still = false,
  style,
}: BobProps) {
  const clock = useClock(useAnimate() && !still);
  const pose = useCallback(
    (ms: number) => {
      "worklet";
      const t = swing(Math.max(0, ms - delay), duration / 2);
      return {
        x: 0,
        y: -amount * t,
        tilt: 0,
        wide: squash ? 1.02 - 0.03 * t : 1,
        tall: squash ? 0.97 + 0.05 * t : 1,
        opacity: 1,
      };
    },
    [amount, duration, delay, squash],
  );
  return (
    <Posed clock={clock} pose={pose} lapMs={duration} style={StyleSheet.compose(style, onFeet)}>
      {children}
    </Posed>
  );
}

/** One hop: fast off the ground, slow at the top. */
const hop = (riseMs: number, fallMs: number): Leg[] => [
  { to: 1, ms: riseMs, easing: Easing.out(Easing.quad) },
  { to: 0, ms: fallMs, easing: Easing.in(Easing.quad) },
];

/** Hops and rocks for ever, like a baby on the march. */
export function Hop({
  children,
  height = 3,
  duration = 360,
  delay = 0,
  style,
}: WrapperProps & { height?: number; duration?: number; delay?: number }) {
  const lap = useMemo(() => hop(duration / 2, duration / 2), [duration]);
  const t = useLoop(0, lap, { delay });
  const hopped = useAnimatedStyle(() => ({
    transform: [{ translateY: -height * t.value }, { rotate: `${(t.value - 0.5) * 6}deg` }],
  }));
  return <Animated.View style={[style, onFeet, hopped]}>{children}</Animated.View>;
}

/** Hops now and then, and sometimes turns round. */
export function Fidget({
  children,
  height = 5,
  duration = 320,
  every = 3500,
  turns = true,
  style,
}: WrapperProps & { height?: number; duration?: number; every?: number; turns?: boolean }) {
  const animate = useAnimate();
  const t = useSharedValue(0);
  const facing = useSharedValue(1);
  useEffect(() => {
    if (!animate) return;
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      timer = setTimeout(fidget, every * (0.4 + 1.2 * Math.random()));
    };
    const fidget = () => {
      if (turns && Math.random() < 0.3) facing.set((side) => -side);
      t.set(walk(hop(0.45 * duration, 0.55 * duration)));
      wait();
    };
    wait();
    return () => {
      clearTimeout(timer);
      cancelAnimation(t);
    };
  }, [animate, t, facing, duration, every, turns]);
  const fidgeted = useAnimatedStyle(() => ({
    transform: [
      { translateY: -height * t.value },
      { scaleX: facing.value },
      { scaleY: 1 + 0.05 * t.value },
    ],
  }));
  return <Animated.View style={[style, onFeet, fidgeted]}>{children}</Animated.View>;
}
