import { StyleSheet, useWindowDimensions, View } from "react-native";
import { HERO_RELIC_SLOTS } from "@/rules";
import { Mark } from "@/ui/text/Glyph";
import { colors } from "@/ui/theme";
import { accents } from "../parts/look";

type Props = { filled: number; canAdd: boolean };

/** The rattle slots of a tier; the next one lights up when a rattle can be clipped on. */
export function RelicDots({ filled, canAdd }: Props) {
  const { width } = useWindowDimensions();
  // five stand in a third of the screen
  const size = Math.min(22, Math.floor(((width - 40) / 3 - 20) / HERO_RELIC_SLOTS));
  const circle = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View style={s.row}>
      {Array.from({ length: HERO_RELIC_SLOTS }, (_, slot) => {
        const on = slot < filled;
        const next = canAdd && slot === filled;
        return (
          <View key={slot} style={[s.dot, circle, on && s.filled]}>
            <Mark
              mark={on ? "check" : "plus"}
              size={0.62 * size}
              color={on ? accents.green : next ? colors.red : "#6b4a4e"}
            />
          </View>
        );
      })}
    </View>
  );
}

const s = StyleSheet.create({
  row: { flexDirection: "row" },
  dot: { alignItems: "center", justifyContent: "center", backgroundColor: "#2c1517" },
  filled: { backgroundColor: "#1d3a22" },
});
