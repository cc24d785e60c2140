import { useEffect, useState, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from "react-native-reanimated";
import { useGame } from "@/client/game";
import { playSound } from "@/client/phone/sounds";
import { measureInWindow } from "../measure";
import { soft, useRun } from "../motion/motion";
import { lootLines } from "../popups/medals";
import { formatExact } from "../text/format";
import { T } from "../text/Text";
import { shadows } from "../theme";

type Point = { x: number; y: number };

/** Where rewards fly to; the resource bar puts the frame of the player's face here. */
export const rewardTarget: { view: View | null } = { view: null };
const NO_TARGET: Point = { x: 40, y: 60 };

const STEP_MS = 140;
const HOLD_MS = 150;
const FLIGHT_MS = 650;
const FADE_MS = 120;
const SIZE = 60;
const RIM = 3;
const ART = 48;
const ARC = 60;

/** Flies what was collected outside a popup into the player's face on the resource bar. */
export function RewardPops() {
  const request = useGame((game) => game.rewardPops);
  const clear = useGame((game) => game.clearRewards);
  const [landing, setLanding] = useState<{ of: typeof request; to: Point } | null>(null);
  const entries = request ? lootLines(request.reward.items ?? {}, request.reward.gems) : [];
  const count = entries.length;

  useEffect(() => {
    if (!request) return;
    let current = true;
    measureInWindow(rewardTarget.view).then((rect) => {
      if (!current) return;
      const to = rect ? { x: rect.x + rect.width / 2, y: rect.y + rect.height / 2 } : NO_TARGET;
      setLanding({ of: request, to });
    });
    const timer = setTimeout(clear, 1100 + count * STEP_MS);
    return () => {
      current = false;
      clearTimeout(timer);
    };
  }, [request, count, clear]);

  if (!request || landing?.of !== request) return null;
  const { to } = landing;
  const from = request.from ?? { x: to.x + 140, y: 320 };
  return (
    <View key={request.id} style={styles.layer}>
      {entries.map(({ key, count, art }, index) => (
        <Disc key={key} index={index} count={count} from={from} to={to}>
          {art(ART)}
        </Disc>
      ))}
    </View>
  );
}

type DiscProps = { index: number; count: number; from: Point; to: Point; children: ReactNode };

const inCubic = Easing.in(Easing.cubic);

function Disc({ index, count, from, to, children }: DiscProps) {
  const start = index * STEP_MS;
  const scale = useRun(120, soft, start);
  const flight = useRun(FLIGHT_MS, inCubic, start + HOLD_MS);
  const fade = useSharedValue(1);
  useEffect(() => {
    const landsAt = start + HOLD_MS + FLIGHT_MS;
    fade.set(withDelay(landsAt - FADE_MS, withTiming(0, { duration: FADE_MS })));
    const chime = setTimeout(() => playSound("reward"), start);
    return () => clearTimeout(chime);
  }, [fade, start]);

  const flown = useAnimatedStyle(() => {
    const p = flight.value;
    return {
      opacity: fade.value,
      transform: [
        { translateX: from.x + (to.x - from.x) * p },
        { translateY: from.y + (to.y - from.y) * p - Math.sin(Math.PI * p) * ARC },
        { scale: scale.value * (1 - 0.75 * p) },
      ],
    };
  });
  return (
    <Animated.View style={[styles.disc, flown]}>
      {children}
      <View style={styles.badge}>
        <T display light size={13}>
          {`×${formatExact(count)}`}
        </T>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  disc: {
    position: "absolute",
    left: -SIZE / 2,
    top: -SIZE / 2,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: RIM,
    borderColor: "#ffc83d",
    backgroundColor: "#fffaf0",
    alignItems: "center",
    // medals are higher than they look
    paddingTop: (SIZE - ART) / 2 - RIM,
    ...shadows.raised,
  },
  badge: {
    position: "absolute",
    top: -9,
    right: -12,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: "#fff",
    backgroundColor: "#3a3470",
    paddingHorizontal: 5,
  },
});
