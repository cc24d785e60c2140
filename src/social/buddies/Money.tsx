/*
 * Shows a label, the gold icon and a formatted number on a dark strip.
 */
import { StyleSheet, View } from "react-native";
import { formatNumber } from "@/ui/text/format";
import { Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, radius, space } from "@/ui/theme";

/** An amount of Candy on a dark strip: "PRICE: 1,250". */
export function Money({ label, value }: { label: string; value: number }) {
  // The colon is added here, so callers pass a bare label such as "PRICE". The strip grows into
  // whatever width its neighbours in a row leave free, and the number is cut to one line rather
  // than wrapped.
  return (
    <View style={s.strip}>
      <T bold size={13} style={s.label}>{`${label}:`}</T>
      <Icon name="gold" size={18} />
      <T display size={15} numberOfLines={1} style={s.value}>
        {formatNumber(value)}
      </T>
    </View>
  );
}

const s = StyleSheet.create({
  strip: {
    flexGrow: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 5,
    paddingVertical: 5,
    paddingHorizontal: space.sm,
    borderRadius: radius.sm,
    backgroundColor: colors.night,
  },
  label: { color: colors.white },
  value: { color: colors.gold },
});
