/*
 * Small boxes with an icon, a value and a caption for the facts of a target. One takes ready-made
 * stats, and the other two work out theirs from the player's live state: the travel time of a
 * march and whether the milk is enough. Both end in the same box, where short turns it red.
 */
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useLiveBrew, useResearch } from "@/client/live";
import type { TargetStat, WorldObject } from "@/client/records/world";
import { maxMarchSize, strongestMarch, tripTimeSec, troopTotal } from "@/rules";
import { formatDuration } from "@/ui/text/format";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";

export const StatBubble = ({ icon, value, caption, short }: TargetStat) => (
  <View style={[s.bubble, short && s.short]}>
    <Glyph icon={icon} size={26} />
    <T display size={17} numberOfLines={1} style={short && s.missing}>
      {value}
    </T>
    <T bold dim center size={11} numberOfLines={1}>
      {caption.toUpperCase()}
    </T>
  </View>
);

/** How long the strongest babies at home would be under way. */
export function TripBubble({ target }: { target: WorldObject }) {
  // Nothing is drawn until the player is known, and the hooks stand before that return because
  // React needs them in the same order on each render. With no troops to send, a dash takes the
  // place of a time.
  const me = useGame((game) => game.me);
  const fx = useResearch();
  if (!me) return null;
  const babies = strongestMarch(me.troops, maxMarchSize(fx), target.kind);
  const anybody = troopTotal(babies) > 0;
  const value = anybody ? formatDuration(tripTimeSec(me, target, babies, fx)) : "–";
  return <StatBubble icon="🚩" caption="Trip" value={value} />;
}

/** What one tickle drinks. */
export function MilkBubble({ cost }: { cost: number }) {
  const live = useLiveBrew();
  // Milk that isn't known yet doesn't count as short, and neither does having exactly the cost: at
  // a cost of 10, 9.9 is short and 10 is not.
  const short = live !== null && live.brew < cost;
  return <StatBubble icon="🍼" caption="Milk" value={String(cost)} short={short} />;
}

const s = StyleSheet.create({
  bubble: {
    flex: 1,
    alignItems: "center",
    gap: 1,
    paddingVertical: 7,
    paddingHorizontal: 4,
    borderRadius: 14,
    borderWidth: 2.5,
    borderColor: colors.parchmentDeep,
    backgroundColor: colors.white,
  },
  short: { borderColor: colors.red, backgroundColor: "#ffe1d6" },
  missing: { color: colors.redDark },
});
