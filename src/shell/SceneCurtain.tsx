/*
 * Hides the change between two scenes behind a curtain that is mounted while the travel store
 * names a destination. The curtain fades in, asks for the scene, waits until the store says it is
 * ready, stays for a least time and fades out. Clearing the destination then unmounts it and ends
 * the travel. Three effects carry these stages, each started by state that the one before or the
 * store has set, and each clears its own timers.
 */
import { LinearGradient } from "expo-linear-gradient";
import { memo, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { RockingIcon } from "@/ui/hud/RockingIcon";
import { useClock } from "@/ui/motion/clock";
import { Fading } from "@/ui/motion/Fading";
import { swing, type Pose } from "@/ui/motion/pose";
import { Posed } from "@/ui/motion/Posed";
import { T } from "@/ui/text/Text";
import { colors, layers } from "@/ui/theme";
import { goToScene, resetTravel, useTravel, type Scene } from "@/ui/ways/travel";
import { useBackKey } from "@/ui/windows/backKey";

const FADE_IN_MS = 160;
const FADE_OUT_MS = 220;
/** A fade begins with the next frame. */
const FRAME_MS = 17;
const LEAST_SHOWN_MS = 350;
const LONGEST_WAIT_MS = 10_000;
const TRACK = 180;

const RUN_MS = 900;

function running(ms: number): Pose {
  "worklet";
  // The runner fills 30% of the track, so 0.7 * 180 = 126 is the distance its left edge can move
  // before its right edge meets the end.
  return { x: 0.7 * TRACK * swing(ms, RUN_MS), y: 0, tilt: 0, wide: 1, tall: 1, opacity: 1 };
}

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
  // The effect does nothing on mount: it hands resetTravel to React as the cleanup, so a travel
  // under way does not outlive this component.
  useEffect(() => resetTravel, []);
  return to && <Curtain to={to} />;
}

function Curtain({ to }: { to: Scene }) {
  const ready = useTravel((travel) => travel.ready);
  // Both flags start false with every travel, because the curtain is unmounted between two of
  // them.
  const [arrived, setArrived] = useState(false);
  const [lifts, setLifts] = useState(false);
  // taken, like the touches
  useBackKey(() => {});

  useEffect(() => {
    // The scene is asked for after 160 + 17 = 177 ms, when the fade has ended. Any earlier and the
    // switch would show through the cloth.
    const close = setTimeout(() => {
      goToScene(to);
      setArrived(true);
    }, FADE_IN_MS + FRAME_MS);
    // If no scene reports, readiness is set by hand after ten seconds, or the curtain would stay
    // for good and hold the back key.
    const patience = setTimeout(() => useTravel.setState({ ready: true }), LONGEST_WAIT_MS);
    return () => {
      clearTimeout(close);
      clearTimeout(patience);
    };
  }, [to]);

  useEffect(() => {
    // Readiness alone is not enough: until the curtain has closed and asked for the scene, there
    // is nothing to uncover.
    if (!ready || !arrived) return;
    // A quick scene would make the curtain flash. Ready 200 ms after shownAt, it is held for
    // another 150; after 2 seconds the difference is negative and counts as 0.
    const shown = Date.now() - useTravel.getState().shownAt;
    const hold = setTimeout(() => setLifts(true), Math.max(0, LEAST_SHOWN_MS - shown));
    return () => clearTimeout(hold);
  }, [ready, arrived]);

  useEffect(() => {
    if (!lifts) return;
    const rest = () => useTravel.setState({ to: null, ready: false });
    // The destination is kept until the fade out is over, 220 + 17 = 237 ms, since clearing it
    // removes the curtain at once.
    const gone = setTimeout(rest, FADE_OUT_MS + FRAME_MS);
    return () => clearTimeout(gone);
  }, [lifts]);

  return (
    <Fading
      seen={!lifts}
      ms={lifts ? FADE_OUT_MS : FADE_IN_MS}
      style={[styles.curtain, { backgroundColor: LOOKS[to].sky[1] }]}
      testID="curtain"
    >
      <Cloth to={to} />
    </Fading>
  );
}

// memorized: how far the travel has come never draws it anew
const Cloth = memo(function Cloth({ to }: { to: Scene }) {
  const clock = useClock(true);
  const look = LOOKS[to];
  return (
    <LinearGradient colors={look.sky} style={styles.ground}>
      <RockingIcon name={look.icon} size={120} />
      <T display light center size={24}>
        {look.title}
      </T>
      <View style={styles.track}>
        <Posed clock={clock} pose={running} lapMs={2 * RUN_MS} style={styles.runner} />
      </View>
    </LinearGradient>
  );
});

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
