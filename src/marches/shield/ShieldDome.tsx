/*
 * Draws a Playhouse between the back and the front of its shield, with sparkles on top. All sizes
 * follow from the height of the dome. Each moving part sits in a `Breathing`, which turns clock
 * time into a breath and lets a pose function from `./dome` shape it.
 */
import type { ReactNode } from "react";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";
import Animated, { type AnimatedStyle } from "react-native-reanimated";
import { useClock } from "@/ui/motion/clock";
import { useAnimate } from "@/ui/motion/motion";
import { swing, type Pose } from "@/ui/motion/pose";
import { Posed } from "@/ui/motion/Posed";
import { Drawn } from "@/ui/pictures/Drawn";
import { Picture } from "@/ui/pictures/Picture";
import { castleSprite, SHIELD_SPRITES } from "@/ui/pictures/sprites";
import {
  castleFrame,
  DOME_MS,
  domeBack,
  domeFront,
  domeWidth,
  SPARKLE,
  SPARKLE_MS,
  sparkle,
  SPARKLES,
} from "./dome";

type Props = {
  keepLevel: number;
  /** Of the whole dome. */
  height: number;
  /** Laid over the dome, not over the Playhouse in it. */
  shieldStyle?: AnimatedStyle<ViewStyle>;
};

/** A Playhouse inside its breathing shield, for cards. */
export function CastleInShield({ keepLevel, height, shieldStyle }: Props) {
  // The order of the layers makes the Playhouse stand inside: back, Playhouse, front, sparkles.
  // `shieldStyle` is laid on two separate layers, because a single one round everything would
  // change the Playhouse too. Sparkles are placed and sized in shares of the dome, and their
  // delays serve as keys, so no two may be equal.
  const width = domeWidth(height);
  return (
    <View style={[s.box, { width, height }]}>
      <Animated.View style={[StyleSheet.absoluteFill, shieldStyle]}>
        <Breathing ms={DOME_MS} pose={domeBack}>
          <Picture source={SHIELD_SPRITES.back.source} style={{ width, height }} />
        </Breathing>
      </Animated.View>
      <Picture
        source={castleSprite(keepLevel).source}
        style={[s.part, castleFrame(keepLevel, height)]}
      />
      <Animated.View style={[StyleSheet.absoluteFill, shieldStyle]}>
        <Breathing ms={DOME_MS} pose={domeFront}>
          <Picture source={SHIELD_SPRITES.front.source} style={{ width, height }} />
        </Breathing>
        {SPARKLES.map(({ x, y, size, delay }) => (
          <Breathing
            key={delay}
            ms={SPARKLE_MS}
            delay={delay}
            pose={sparkle}
            style={{ left: x * width, top: y * height }}
          >
            <Drawn drawing={SPARKLE} width={size * width} />
          </Breathing>
        ))}
      </Animated.View>
    </View>
  );
}

type BreathingProps = {
  /** For a whole breath. */
  ms: number;
  delay?: number;
  /**
   * Called from a worklet, so it has to be one itself.
   */
  pose: (breath: number) => Pose;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * Moves its children through one pose after another, in a round of `ms`.
 */
function Breathing({ ms, delay = 0, pose, style, children }: BreathingProps) {
  const clock = useClock(useAnimate());
  const breathing = (time: number) => {
    "worklet";
    // `swing` is given half a breath, as `ms` counts a whole one. Until the delay is over the time
    // is held at 0: with a delay of 300, a clock at 100 gives 0 and one at 450 gives 150.
    return pose(swing(Math.max(0, time - delay), ms / 2));
  };
  return (
    <Posed clock={clock} pose={breathing} lapMs={ms} style={[s.part, style]}>
      {children}
    </Posed>
  );
}

/**
 * The box takes no touches, so they reach whatever the dome is drawn on.
 */
const s = StyleSheet.create({
  box: { pointerEvents: "none" },
  part: { position: "absolute" },
});
