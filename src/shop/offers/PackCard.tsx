/*
 * Draws a sparkle pack as a small card: a pile of gems, the exact amount, a blurb and, if the pack
 * has a tag, a ribbon across the top. The size of the pile comes from the pack's art number and
 * not from the amount of gems. The card takes no press of its own.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import type { SparklePack } from "@/rules";
import { formatExact } from "@/ui/text/format";
import { Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";

/** Gems in each row of a pile, from the top down. */
const PILES = [[1], [2], [1, 2], [1, 3], [2, 3], [1, 2, 3]];

type Props = { pack: SparklePack; width: number };

/** A pile of Sparkles. */
export function PackCard({ pack: { gems, art, blurb, tag }, width }: Props) {
  // The ribbon lies over the card, and the body's top padding of 22 keeps room for it with or
  // without a tag, so cards in a row line up.
  return (
    <View style={[s.card, { width }]}>
      <LinearGradient colors={["#5b3fa8", "#3a2577"]} style={s.body}>
        <GemPile count={art} size={Math.min(40, 0.3 * width)} />
        <T display light size={20}>
          {formatExact(gems)}
        </T>
        <T bold center size={11} numberOfLines={1} style={s.blurb}>
          {blurb}
        </T>
      </LinearGradient>
      {tag && (
        <View style={[s.ribbon, tag === "BEST VALUE" && s.best]}>
          <T display light size={11} numberOfLines={1}>
            {tag}
          </T>
        </View>
      )}
    </View>
  );
}

/**
 * Rows overlap by 0.42 of a gem and neighbours by 0.24, which makes a heap of them. At size 40
 * three rows come to 40 + 2 × 23.2 = 86.4, just within the height of 88. That height is the same
 * for smaller piles, which rest on its bottom edge.
 */
function GemPile({ count, size }: { count: number; size: number }) {
  // Counts start at 1 and are held within the list: 0 gives the first pile, 3 the rows [1, 2], and
  // 9 the sixth and last.
  const rows = PILES[Math.min(PILES.length, Math.max(1, count)) - 1];
  return (
    <View style={[s.pile, { height: 2.2 * size }]}>
      {rows.map((gems, row) => (
        <View key={row} style={[s.row, row > 0 && { marginTop: -0.42 * size }]}>
          {Array.from({ length: gems }, (_, i) => (
            <Icon key={i} name="gems" size={size} style={{ marginHorizontal: -0.12 * size }} />
          ))}
        </View>
      ))}
    </View>
  );
}

const s = StyleSheet.create({
  card: {
    borderRadius: 12,
    borderWidth: 2.5,
    borderColor: colors.outline,
    overflow: "hidden",
  },
  body: { alignItems: "center", gap: 2, paddingTop: 22, paddingBottom: 8, paddingHorizontal: 4 },
  blurb: { color: "#ffd3ec" },
  pile: { alignItems: "center", justifyContent: "flex-end" },
  row: { flexDirection: "row" },
  ribbon: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    alignItems: "center",
    paddingVertical: 2,
    backgroundColor: "#e0336a",
  },
  best: { backgroundColor: "#e07a10" },
});
