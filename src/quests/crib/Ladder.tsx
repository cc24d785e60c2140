/*
 * Lists the best scores in a panel, ten at most, with the first three ranks in gold.
 */
import { StyleSheet, View } from "react-native";
import type { CribScore } from "@/client/records/crib";
import { formatNumber } from "@/ui/text/format";
import { Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { GOLD, PALE } from "./cribColors";
import { CribPanel } from "./CribPanel";
import { taggedName } from "./cribTexts";

const MOST_ROWS = 10;

/** The best in pacifiers, if there are any yet. */
export function Ladder({ title, rows }: { title: string; rows: readonly CribScore[] }) {
  // Without rows the whole panel stays away, title included. Ranks come from the position alone,
  // so rows must arrive sorted from the best down; equal points still get different ranks, and the
  // sixth row is #6 whatever its score.
  if (rows.length === 0) return null;
  return (
    <CribPanel title={title}>
      {rows.slice(0, MOST_ROWS).map(({ tag, name, points }, index) => (
        <View key={index} style={s.row}>
          <T display size={15} style={[s.rank, { color: index < 3 ? GOLD : PALE }]}>
            {`#${index + 1}`}
          </T>
          <T bold light size={14} numberOfLines={1} style={s.name}>
            {taggedName(tag, name)}
          </T>
          <Icon name="pacifier" size={18} />
          <T display light size={15}>
            {formatNumber(Math.round(points))}
          </T>
        </View>
      ))}
    </CribPanel>
  );
}

const s = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 6 },
  rank: { width: 28 },
  name: { flex: 1 },
});
