/*
 * Draws a player's or clan's rank as a coloured pill, small or big. The rank picks one look, and
 * that look supplies the gradient, the border, the ink for the texts and, for the first three, a
 * medal in place of the trophy. The component keeps no state, so the same props give the same
 * pill.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";
import { formatNumber } from "@/ui/text/format";
import { Glyph, Icon } from "@/ui/text/Glyph";
import type { IconName } from "@/ui/text/icons";
import { T } from "@/ui/text/Text";
import { gradientBorder } from "@/ui/theme";

/**
 * The gradient is a fixed pair because LinearGradient needs at least two colours. A look without a
 * medal gets the trophy.
 */
type PlaceLook = { bg: readonly [string, string]; border: string; text: string; medal?: IconName };

/**
 * Keyed by rank, starting at 1. A rank that is missing here, such as 4, takes the look below.
 */
const PLACE_LOOKS: Record<number, PlaceLook> = {
  1: { bg: ["#fff3a8", "#ffc83d"], border: "#b97f00", text: "#6b4300", medal: "medalGold" },
  2: { bg: ["#f7f9fd", "#c6d0e0"], border: "#7f8ba1", text: "#3f4a60", medal: "medalSilver" },
  3: { bg: ["#ffe0c0", "#e9a56c"], border: "#a6602a", text: "#5c3212", medal: "medalBronze" },
};
const FURTHER: PlaceLook = { bg: ["#f3ecff", "#c3aef2"], border: "#6c5bd4", text: "#3a3470" };

type Props = {
  rank: number;
  /** How many are ranked. */
  of?: number;
  /**
   * Larger sizes throughout, and a line of text above the number.
   */
  big?: boolean;
  /**
   * Applied last, so it can override the pill's own styles, even the border.
   */
  style?: StyleProp<ViewStyle>;
};

/** The player's place on a ladder: the first three are medals. */
export function Place({ rank, of = 0, big, style }: Props) {
  // With the default of 0 for the number ranked, the "of" part is left out: rank 7 of 40 reads "#7
  // of 40", without a total just "#7".
  const { bg, border, text, medal } = PLACE_LOOKS[rank] ?? FURTHER;
  const ink = { color: text };
  return (
    <LinearGradient
      colors={bg}
      style={[s.pill, big && s.bigPill, gradientBorder(border), style]}
      testID="place"
    >
      {medal ? (
        <Icon name={medal} size={big ? 44 : 22} />
      ) : (
        <Glyph icon="🏆" size={big ? 36 : 18} />
      )}
      <View>
        {big && (
          <T display size={11} style={[ink, s.faint]}>
            YOUR PLACE
          </T>
        )}
        <View style={s.line}>
          <T display size={big ? 30 : 17} style={ink}>
            {`#${formatNumber(rank)}`}
          </T>
          {of > 0 && (
            <T bold size={big ? 14 : 10} style={[ink, s.faint]}>
              {`of ${formatNumber(of)}`}
            </T>
          )}
        </View>
      </View>
    </LinearGradient>
  );
}

const s = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    paddingVertical: 1,
    paddingHorizontal: 8,
    borderRadius: 16,
    borderWidth: 2.5,
  },
  bigPill: { gap: 10, paddingVertical: 6, paddingHorizontal: 18, borderRadius: 24, borderWidth: 3 },
  line: { flexDirection: "row", alignItems: "baseline", gap: 4 },
  faint: { opacity: 0.8 },
});
