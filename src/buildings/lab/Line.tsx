/*
 * Lays out one row with an icon beside a bar that holds a label, an optional value and whatever
 * the caller puts at its end, such as a check mark or a plus button.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { keepNumber } from "./keepNumber";

type Props = {
  icon: ReactNode;
  label: string;
  /**
   * Left out when empty. The `!!` below turns an empty string into false, because React Native
   * allows no bare string inside a `View`.
   */
  value?: string;
  /** The value is what a level adds. */
  gain?: boolean;
  /**
   * Turns only the label red.
   */
  missing?: boolean;
  /**
   * Fades the whole row, icon included.
   */
  dim?: boolean;
  children?: ReactNode;
};

/** A row of the research sheet. */
export function Line({ icon, label, value, gain, missing, dim, children }: Props) {
  return (
    <View style={[s.line, dim && s.dim]}>
      <View style={s.icon}>{icon}</View>
      <View style={s.bar}>
        <T bold numberOfLines={3} style={[s.label, missing && s.missing]}>
          {keepNumber(label)}
        </T>
        {!!value && (
          <T display style={gain ? s.gain : s.ink}>
            {value}
          </T>
        )}
        {children}
      </View>
    </View>
  );
}

const s = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", gap: space.xs },
  dim: { opacity: 0.55 },
  icon: { width: 32, alignItems: "center" },
  bar: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    minHeight: 36,
    paddingVertical: 3,
    paddingHorizontal: space.sm,
    borderRadius: 6,
    backgroundColor: "#ecdcaa",
  },
  label: { flex: 1, color: colors.heading },
  missing: { color: colors.red },
  ink: { color: colors.heading },
  gain: { color: colors.greenDark },
});
