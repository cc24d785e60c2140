import { StyleSheet, View } from "react-native";
import { ProgressBar } from "../meters";
import { formatCompact } from "../text/format";
import { Icon } from "../text/Glyph";
import type { IconName } from "../text/icons";
import { T } from "../text/Text";
import { colors, space } from "../theme";

/** Numbers on the popups' dark ground: enough, and too little or at risk. */
const ENOUGH = "#4ee08a";
const SHORT = "#ff7a63";

type Props = { icon: IconName; label: string; have: number; need: number };

/** How much of what a screen asks for is there. */
export function Required({ icon, label, have, need }: Props) {
  const met = have >= need;
  return (
    <View style={styles.row}>
      <Icon name={icon} size={64} />
      <View style={styles.box}>
        <T display light size={16} numberOfLines={1}>
          {`REQUIRED ${label.toUpperCase()}`}
        </T>
        <KegBar fill={Math.max(0.04, Math.min(1, have / Math.max(1, need)))} full={met} />
        <Amounts have={formatCompact(have)} of={formatCompact(need)} good={met} />
      </View>
    </View>
  );
}

/** How full something is, on the popups' dark ground. */
export function KegBar({ fill, full }: { fill: number; full?: boolean }) {
  return <ProgressBar progress={fill} color={full ? ENOUGH : "#ffb52e"} height={16} />;
}

/** "3.5k/12k", the first part coloured by whether it is good. */
export function Amounts({ have, of, good }: { have: string; of: string; good: boolean }) {
  return (
    <View style={styles.amounts}>
      <T display light size={18} style={{ color: good ? ENOUGH : SHORT }}>
        {have}
      </T>
      <T display light size={18}>
        {`/${of}`}
      </T>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.sm,
    padding: space.sm,
    backgroundColor: "#2a3550",
    borderBottomWidth: 3,
    borderBottomColor: colors.outline,
  },
  box: {
    flex: 1,
    gap: 5,
    paddingVertical: space.sm,
    paddingHorizontal: space.md,
    borderRadius: 12,
    backgroundColor: "#1d2538",
  },
  amounts: { flexDirection: "row" },
});
