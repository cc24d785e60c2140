/*
 * Draws a rope with a row of eight equal stripes below it, alternating red and cream and rounded
 * at their lower ends.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "@/ui/theme";
import { STORE_BG } from "./storeStyles";

const STRIPES = Array.from({ length: 8 }, (_, i) => (i % 2 === 0 ? colors.red : "#fff6e8"));

/** The striped roof of the shop's stall. */
export function Awning() {
  return (
    <View style={s.band}>
      <View style={s.rope} />
      <View style={s.stripes}>
        {STRIPES.map((backgroundColor, i) => (
          <View key={i} style={[s.stripe, { backgroundColor }]} />
        ))}
      </View>
    </View>
  );
}

/**
 * Rope and stripes are 5 + 26 = 31 high in a band of 26, so the stripes hang 5 over whatever
 * follows. The zIndex of 2 keeps them above the tab strip, which has 1.
 */
const s = StyleSheet.create({
  band: { height: 26, backgroundColor: STORE_BG, zIndex: 2 },
  rope: {
    height: 5,
    backgroundColor: "#b97a45",
    borderBottomWidth: 2,
    borderColor: colors.outline,
  },
  stripes: { flexDirection: "row", height: 26 },
  stripe: {
    flex: 1,
    borderBottomLeftRadius: 14,
    borderBottomRightRadius: 14,
    borderWidth: 2,
    borderTopWidth: 0,
    borderColor: colors.outline,
  },
});
