import type { ReactNode } from "react";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, radius, space } from "@/ui/theme";

type BoxProps = { children: ReactNode; style?: StyleProp<ViewStyle> };

/** The dark box in which clans and players show who they are. */
export function DarkBox({ children, style }: BoxProps) {
  return <View style={[s.box, style]}>{children}</View>;
}

type FactProps = {
  /** An icon name or an emoji. */
  icon: string;
  label: string;
  value: string;
  /** Of the value. */
  color?: string;
  /** In small letters below the label. */
  note?: string;
  /** Before the value: a way to see more. */
  children?: ReactNode;
};

/** One line of a dark box. */
export function Fact({ icon, label, value, color = colors.white, note, children }: FactProps) {
  return (
    <View style={s.fact}>
      <View style={s.icon}>
        <Glyph icon={icon} size={21} />
      </View>
      <View style={s.label}>
        <T bold numberOfLines={1} style={s.white}>
          {label}
        </T>
        {note && (
          <T size={12} style={s.note}>
            {note}
          </T>
        )}
      </View>
      {children}
      <T display numberOfLines={1} style={[s.value, { color }]}>
        {value}
      </T>
    </View>
  );
}

const s = StyleSheet.create({
  box: {
    gap: 4,
    padding: space.sm,
    borderRadius: radius.md,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: colors.night,
  },
  fact: { flexDirection: "row", alignItems: "center", gap: space.sm, minHeight: 30 },
  icon: { width: 26, alignItems: "center" },
  label: { flexGrow: 1 },
  // a wide name is cut, and not what it stands for
  value: { flexShrink: 1 },
  white: { color: colors.white },
  note: { color: colors.pale },
});
