/*
 * Turns the live stocks into a row of pills, one for each resource type, with a bar below those
 * that raiders can take from. The row is computed again with each live update, but it reduces the
 * numbers to a short text and a whole percentage before handing them on. The memorized pills
 * compare just these, so most growth stops there.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { useGame } from "@/client/game";
import { useLiveResources, useResearch } from "@/client/live";
import {
  LOOTABLE_RESOURCES,
  protectedAmount,
  RESOURCE_INFO,
  RESOURCE_TYPES,
  type LootableResource,
  type ResourceType,
} from "@/rules";
import { StockFigure } from "@/ui/hud/StockFigure";
import { Pressy } from "@/ui/motion/anim";
import { useScaled } from "@/ui/scale";
import { formatCompact } from "@/ui/text/format";
import { Icon } from "@/ui/text/Glyph";
import { colors, shadows, space } from "@/ui/theme";
import { SafeBar } from "./SafeBar";

/**
 * The cast widens the list's type, as `includes` would otherwise refuse a resource that is not
 * lootable, the very case asked about here.
 */
const isLootable = (resource: ResourceType): resource is LootableResource =>
  (LOOTABLE_RESOURCES as readonly ResourceType[]).includes(resource);

/** What the Playhouse holds of each resource. */
export function StockPills({ onPress }: { onPress: (resource: ResourceType) => void }) {
  const live = useLiveResources();
  // Until the player is known, the keep counts as level 1.
  const keep = useGame((game) => game.me?.buildings.keep ?? 1);
  const { protection } = useResearch();
  if (!live) return null;
  const safePercent = (resource: ResourceType) => {
    // Null means that no bar is drawn, unlike 0, which draws an empty one.
    if (!isLootable(resource)) return null;
    const safe = protectedAmount(keep, resource, protection);
    // Whole percent, cut off and held at 100: 4,567 of a safe 10,000 gives 45, and the pill's bar
    // stays as it is until 4,600. A safe amount of 0 is divided by as 1.
    return Math.min(100, Math.floor((100 * live.resources[resource]) / Math.max(1, safe)));
  };
  return (
    <View style={s.pills}>
      {RESOURCE_TYPES.map((resource) => (
        <Pill
          key={resource}
          resource={resource}
          text={formatCompact(live.resources[resource])}
          safePercent={safePercent(resource)}
          onPress={onPress}
        />
      ))}
    </View>
  );
}

type PillProps = {
  resource: ResourceType;
  text: string;
  /** How much of what raiders cannot take is filled. */
  safePercent: number | null;
  /**
   * Takes the resource as an argument, so all pills can share one unchanging function. A new
   * closure for each would defeat the memo.
   */
  onPress: (resource: ResourceType) => void;
};

/** Drawn anew only when it shows something else: stocks grow every second, mostly unseen. */
const Pill = memo(function Pill({ resource, text, safePercent, onPress }: PillProps) {
  // The pill is 26 high with borders of 2, which leaves 22 inside. Its middle is 11, so `11 - icon
  // / 2` centres the icon at any scale; at 26 it starts at -2 and reaches over the border.
  const icon = useScaled()(26);
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={RESOURCE_INFO[resource].name}
      testID={`resource:${resource}`}
      style={s.cell}
      onPress={() => onPress(resource)}
    >
      <View style={s.pill}>
        <Icon name={resource} size={icon} style={[s.pillIcon, { top: 11 - icon / 2 }]} />
        <StockFigure text={text} />
      </View>
      {safePercent !== null && <SafeBar amount={safePercent} safe={100} />}
    </Pressy>
  );
});

const s = StyleSheet.create({
  pills: { flexDirection: "row", gap: space.xs },
  cell: { flex: 1, paddingLeft: 6 },
  pill: {
    height: 26,
    alignItems: "flex-end",
    justifyContent: "center",
    paddingRight: 3,
    borderRadius: 13,
    borderWidth: 2,
    borderColor: colors.outline,
    backgroundColor: "rgba(8,12,20,0.6)",
    ...shadows.small,
  },
  pillIcon: { position: "absolute", left: -9 },
});
