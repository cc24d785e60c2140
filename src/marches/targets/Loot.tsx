/*
 * Draws groups of loot as titled grids of chips, each with an icon, a value and a caption. Titles
 * serve as React keys, so they must differ between groups, and within a group no two items may
 * share both caption and value.
 */
import { StyleSheet, View } from "react-native";
import type { LootGroup, LootItem } from "@/client/records/world";
import { ownRow } from "@/rules";
import { Disc } from "@/ui/pictures/Disc";
import { Glyph } from "@/ui/text/Glyph";
import { ICONS } from "@/ui/text/icons";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";

/** What a target yields, two to a row. */
export const Loot = ({ groups }: { groups: LootGroup[] }) =>
  groups.map(({ title, items }) => (
    <View key={title} style={s.group}>
      <T display size={15}>
        {title}
      </T>
      <View style={s.grid}>
        {items.map((item) => (
          <LootChip key={item.caption + item.value} {...item} />
        ))}
      </View>
    </View>
  ));

/**
 * The image wins only if ICONS has a row for it; an unknown or absent one falls back to the item's
 * icon.
 */
const LootChip = ({ icon, image, value, caption, tint = "#f4ead6" }: LootItem) => (
  <View style={s.chip}>
    <Disc size={40} color={tint} rim={colors.parchmentDeep} rimWidth={2}>
      <Glyph icon={image && ownRow(ICONS, image) ? image : icon} size={23} />
    </Disc>
    <View style={s.texts}>
      <T display size={15} numberOfLines={1}>
        {value}
      </T>
      <T dim size={12} numberOfLines={1}>
        {caption}
      </T>
    </View>
  </View>
);

/**
 * Two chips of 45% fit beside each other and a third wraps. They grow to fill the row, but the 49%
 * limit keeps a lone last chip from taking all of it.
 */
const s = StyleSheet.create({
  group: { gap: 6 },
  grid: { flexDirection: "row", flexWrap: "wrap", gap: space.sm },
  chip: {
    flexGrow: 1,
    flexBasis: "45%",
    maxWidth: "49%",
    flexDirection: "row",
    alignItems: "center",
    gap: 7,
    padding: 5,
    borderRadius: 14,
    borderWidth: 2,
    borderColor: colors.parchmentDark,
    backgroundColor: colors.white,
  },
  texts: { flex: 1 },
});
