/*
 * Draws the Great Bedtime's card: a pressable night scene with a pulsing rim, a LIVE or ENDED tag,
 * the crib with its clock and a badge, and the team's progress. One reading of the time decides
 * both the tag and the badge's count, so the two agree within a render. A press does nothing but
 * call onOpen; stars are collected elsewhere.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { useNow } from "@/client/live";
import type { CribState } from "@/client/records/crib";
import { Pressy } from "@/ui/motion/anim";
import { useAnimate, usePulse } from "@/ui/motion/motion";
import { Picture } from "@/ui/pictures/Picture";
import { CRIB_SPRITE } from "@/ui/pictures/sprites";
import { Tag } from "@/ui/Tag";
import { T } from "@/ui/text/Text";
import { colors, gradientBorder } from "@/ui/theme";
import { GiftBadge } from "../GiftBadge";
import { CribClock, OVER } from "./CribClock";
import { GOLD, NIGHT } from "./cribColors";
import { CribRays } from "./CribLights";
import { cribLive, cribStarsWaiting } from "./cribPhase";
import { CribStars } from "./CribStars";

/** The Great Bedtime among the quests. */
export function CribQuestCard({ crib, onOpen }: { crib: CribState; onOpen: () => void }) {
  const now = useNow(60_000);
  // Made once and handed on to LivePill, so the rim and the tag swing in step.
  const glow = usePulse(useAnimate(), 1100);
  // While glow runs from 0 to 1 the opacity runs from 0.35 to 1, with 0.675 halfway, so the rim
  // dims without vanishing.
  const shining = useAnimatedStyle(() => ({ opacity: 0.35 + 0.65 * glow.value }));
  const live = cribLive(crib, now);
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
          {live ? <LivePill glow={glow} /> : <Tag text="ENDED" color={OVER} size={12} />}
        </LinearGradient>
        <View style={s.body}>
          <View>
            <Picture source={CRIB_SPRITE.source} style={s.crib} />
            <CribClock crib={crib} />
            <GiftBadge icon="quest" count={cribStarsWaiting(crib, now)} style={s.stars} />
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

/**
 * A component of its own because a hook may not be called conditionally: this way the animated
 * style exists only while the tag is shown.
 */
function LivePill({ glow }: { glow: SharedValue<number> }) {
  const shining = useAnimatedStyle(() => ({ opacity: 0.35 + 0.65 * glow.value }));
  return (
    <Animated.View style={shining}>
      <Tag text="LIVE" color={colors.red} size={12} />
    </Animated.View>
  );
}

/**
 * The rim reaches 6 points beyond the card, so it has to be the card's sibling: inside, the card's
 * hidden overflow would cut it off. That same clipping trims the rays, which are shifted 70 points
 * up and to the left.
 */
const s = StyleSheet.create({
  glow: {
    position: "absolute",
    inset: -6,
    borderRadius: 28,
    borderWidth: 4,
    borderColor: "#f06d86",
    pointerEvents: "none",
  },
  card: { borderRadius: 22, borderWidth: 3, ...gradientBorder(GOLD), overflow: "hidden" },
  rays: { left: -70, top: -70 },
  band: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingVertical: 4,
    paddingHorizontal: 12,
  },
  title: { flex: 1, color: "#5a1830" },
  body: { flexDirection: "row", alignItems: "center", gap: 10, padding: 10 },
  crib: { width: 96, height: 96 / CRIB_SPRITE.aspect },
  stars: { top: -2, right: -6 },
  right: { flex: 1, gap: 4 },
  gold: { color: GOLD },
});
