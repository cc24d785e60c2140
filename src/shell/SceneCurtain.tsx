import { LinearGradient } from "expo-linear-gradient";
import { useEffect, useState } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { RockingIcon } from "@/ui/hud/RockingIcon";
import { useClock } from "@/ui/motion/clock";
import { swing, type Pose } from "@/ui/motion/pose";
import { Posed } from "@/ui/motion/Posed";
import { T } from "@/ui/text/Text";
import { colors, layers } from "@/ui/theme";
import { goToScene, resetTravel, useTravel, type Scene } from "@/ui/ways/travel";

const FADE_IN_MS = 160;
const FADE_OUT_MS = 220;
const LEAST_SHOWN_MS = 350;
const LONGEST_WAIT_MS = 10_000;
const TRACK = 180;

const RUN_MS = 900;

function running(ms: number): Pose {
  "worklet";
  return { x: 0.7 * TRACK * swing(ms, RUN_MS), y: 0, tilt: 0, wide: 1, tall: 1, opacity: 1 };
}

/** A browser would else paint all that lies under the curtain anew while it fades. Phones know of no such style. */
const OWN_LAYER = { willChange: "opacity" } as ViewStyle;

const LOOKS = {
  map: {
    icon: "map",
    sky: ["#3b6d4a", "#244432"],
    title: "Crawling out into the Rizidevizur…",
  },
  city: {
    icon: "castle",
    sky: ["#7a4a2c", "#4a2c1a"],
    title: "Toddling back to your Playhouse…",
  },
} as const;

/** Covers every switch between City and Map until the arriving scene has drawn. */
export function SceneCurtain() {
  const to = useTravel((travel) => travel.to);
  useEffect(() => resetTravel, []);
  return to && <Curtain to={to} />;
}

function Curtain({ to }: { to: Scene }) {
  const ready = useTravel((travel) => travel.ready);
  const [arrived, setArrived] = useState(false);
  const opacity = useSharedValue(0);
  const clock = useClock(true);

  useEffect(() => {
    const arrive = () => {
      goToScene(to);
      setArrived(true);
    };
    opacity.set(
      withTiming(1, { duration: FADE_IN_MS }, (finished) => {
        if (finished) scheduleOnRN(arrive);
      }),
    );
    const patience = setTimeout(() => useTravel.setState({ ready: true }), LONGEST_WAIT_MS);
    return () => clearTimeout(patience);
  }, [to, opacity]);

  useEffect(() => {
    if (!ready || !arrived) return;
    const lift = () => {
      const rest = () => useTravel.setState({ to: null, ready: false });
      opacity.set(
        withTiming(0, { duration: FADE_OUT_MS }, (finished) => {
          if (finished) scheduleOnRN(rest);
        }),
      );
    };
    const shown = Date.now() - useTravel.getState().shownAt;
    const hold = setTimeout(lift, Math.max(0, LEAST_SHOWN_MS - shown));
    return () => clearTimeout(hold);
  }, [ready, arrived, opacity]);

  const faded = useAnimatedStyle(() => ({ opacity: opacity.value }));

  const look = LOOKS[to];
  return (
    <Animated.View style={[styles.curtain, OWN_LAYER, faded]} testID="curtain">
      <LinearGradient colors={look.sky} style={styles.ground}>
        <RockingIcon name={look.icon} size={120} />
        <T display light center size={24}>
          {look.title}
        </T>
        <View style={styles.track}>
          <Posed clock={clock} pose={running} lapMs={2 * RUN_MS} style={styles.runner} />
        </View>
      </LinearGradient>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  curtain: { ...StyleSheet.absoluteFill, ...layers.curtain },
  ground: { flex: 1, alignItems: "center", justifyContent: "center", gap: 18, padding: 24 },
  track: {
    width: TRACK,
    height: 12,
    borderRadius: 6,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: "rgba(0,0,0,0.3)",
    overflow: "hidden",
  },
  runner: { width: "30%", height: "100%", borderRadius: 4, backgroundColor: colors.gold },
});
