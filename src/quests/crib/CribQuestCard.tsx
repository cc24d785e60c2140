import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { useNow } from "@/client/live";
import type { CribState } from "@/client/records/crib";
import { Hop, Pressy } from "@/ui/anim";
import { Icon } from "@/ui/Glyph";
import { useAnimate, usePulse } from "@/ui/motion";
import { Picture } from "@/ui/Picture";
import { CRIB_SPRITE } from "@/ui/sprites";
import { T } from "@/ui/Text";
import { colors } from "@/ui/theme";
import { CribClock } from "./CribClock";
import { GOLD, NIGHT } from "./cribColors";
import { CribRays } from "./CribLights";
import { cribLive, cribStarsWaiting } from "./cribPhase";
import { CribStars } from "./CribStars";

/** The Great Bedtime among the quests. */
export function CribQuestCard({ crib, onOpen }: { crib: CribState; onOpen: () => void }) {
  const now = useNow(60_000);
  const glow = usePulse(useAnimate(), 1100);
  const shining = useAnimatedStyle(() => ({ opacity: 0.35 + 0.65 * glow.value }));
  const live = cribLive(crib, now);
  const waiting = cribStarsWaiting(crib, now);
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel="The Great Bedtime"
      testID="quest:crib"
      squish={0.97}
      onPress={onOpen}
    >
      <Animated.View style={[s.glow, shining]} />
      <LinearGradient colors={NIGHT} style={s.card}>
        <CribRays royal size={260} style={s.rays} />
        <LinearGradient colors={["#ffe9a3", GOLD, "#e8a417"]} style={s.band}>
          <T display size={16} numberOfLines={1} style={s.title}>
            THE GREAT BEDTIME
          </T>
          {live ? <LivePill glow={glow} /> : <Pill text="ENDED" />}
        </LinearGradient>
        <View style={s.body}>
          <View>
            <Picture source={CRIB_SPRITE.source} style={s.crib} />
            <CribClock crib={crib} />
            {waiting > 0 && (
              <Hop height={3} duration={500} style={s.waiting}>
                <Icon name="quest" size={16} />
                <T display light size={12}>
                  {waiting}
                </T>
              </Hop>
            )}
          </View>
          <View style={s.right}>
            <T display size={17} style={s.gold}>
              ROYAL CRIB
            </T>
            {crib.team && <CribStars team={crib.team} />}
          </View>
        </View>
      </LinearGradient>
    </Pressy>
  );
}

function LivePill({ glow }: { glow: SharedValue<number> }) {
  const shining = useAnimatedStyle(() => ({ opacity: 0.35 + 0.65 * glow.value }));
  return (
    <Animated.View style={shining}>
      <Pill text="LIVE" color={colors.red} />
    </Animated.View>
  );
}

const Pill = ({ text, color = "#7a7290" }: { text: string; color?: string }) => (
  <View style={[s.pill, { backgroundColor: color }]}>
    <T display light size={12}>
      {text}
    </T>
  </View>
);

const s = StyleSheet.create({
  glow: {
    position: "absolute",
    inset: -6,
    borderRadius: 28,
    borderWidth: 4,
    borderColor: "#f06d86",
    pointerEvents: "none",
  },
  card: { borderRadius: 22, borderWidth: 3, borderColor: GOLD, overflow: "hidden" },
  rays: { left: -70, top: -70 },
  band: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingVertical: 4,
    paddingHorizontal: 12,
  },
  title: { flex: 1, color: "#5a1830" },
  pill: { paddingHorizontal: 9, borderRadius: 11, borderWidth: 2, borderColor: colors.outline },
  body: { flexDirection: "row", alignItems: "center", gap: 10, padding: 10 },
  crib: { width: 96, height: 96 / CRIB_SPRITE.aspect },
  waiting: {
    position: "absolute",
    top: -2,
    right: -6,
    flexDirection: "row",
    alignItems: "center",
    gap: 2,
    paddingHorizontal: 5,
    borderRadius: 13,
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: colors.red,
  },
  right: { flex: 1, gap: 4 },
  gold: { color: GOLD },
});
