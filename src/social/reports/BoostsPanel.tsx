/*
 * Lists the strength bonuses of one side of a battle, with their sum on top. Each row is green
 * when its value is above zero and grey otherwise. Rows are keyed by position, so two bonuses may
 * share a label.
 */
import { StyleSheet, View } from "react-native";
import type { BattleSide } from "@/client/records/reports";
import { finePercent } from "@/ui/text/format";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { ReportPanel } from "./panels";

/** Where the reader's extra strength came from. */
export function BoostsPanel({ boosts }: { boosts: NonNullable<BattleSide["boosts"]> }) {
  // Bonuses are added up, not multiplied: 0.1 and 0.05 make 0.15. The starting 0 lets an empty
  // list give a total of zero.
  const total = boosts.reduce((sum, { value }) => sum + value, 0);
  return (
    <ReportPanel title="STRENGTH BONUS">
      <View style={s.row}>
        <T display size={16}>
          TOTAL:
        </T>
        <T display size={16} style={s.gain}>
          {finePercent(total)}
        </T>
      </View>
      {boosts.map(({ label, value }, i) => (
        <View key={i} style={s.row}>
          <T size={14} style={s.label}>
            {label}
          </T>
          <T bold size={14} style={value > 0 ? s.gain : s.nothing}>
            {finePercent(value)}
          </T>
        </View>
      ))}
    </ReportPanel>
  );
}

const s = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "space-between", gap: space.sm },
  label: { flex: 1 },
  gain: { color: colors.greenDark },
  nothing: { color: colors.slate },
});
