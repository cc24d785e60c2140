/*
 * Draws the pieces the settings are built from: titled cards, rows with a switch and coloured rows
 * for ways to sign in. None of them keeps state: values come in as props and taps go out through
 * callbacks, so a switch or a check mark changes only when the parent passes a new value. The
 * three share the style sheet at the end.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Toggle } from "@/ui/controls/Toggle";
import { Pressy } from "@/ui/motion/anim";
import { Glyph, Mark } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, radius, shadows, space } from "@/ui/theme";

export const CREAM = "#f6f1e3";

/**
 * `right` stands in the head after the title. The title takes all the free width, which pushes
 * `right` to the far edge.
 */
type SectionProps = { title: string; right?: ReactNode; children?: ReactNode };

/** One card of the settings. */
export function Section({ title, right, children }: SectionProps) {
  return (
    <View style={s.section}>
      <View style={s.head}>
        <T display size={20} style={s.title}>
          {title.toUpperCase()}
        </T>
        {right}
      </View>
      {children}
    </View>
  );
}

type SwitchProps = {
  icon: string;
  title: string;
  about: string;
  value: boolean;
  onChange: (value: boolean) => void;
};

/**
 * Only the toggle answers a tap; the icon and the texts are plain views. The title doubles as the
 * toggle's label, so the control has a name of its own apart from the text beside it.
 */
export function SwitchRow({ icon, title, about, value, onChange }: SwitchProps) {
  return (
    <View style={s.row}>
      <View style={s.icon}>
        <Glyph icon={icon} size={24} />
      </View>
      <View style={s.texts}>
        <T bold size={16} style={s.ink}>
          {title}
        </T>
        <T size={12} style={s.soft}>
          {about}
        </T>
      </View>
      <Toggle label={title} value={value} onChange={onChange} />
    </View>
  );
}

type MethodProps = {
  /**
   * Without it the coloured block keeps its width of 62 and stays empty.
   */
  mark?: string;
  color: string;
  label: string;
  /**
   * Chooses the check mark over the arrow and nothing else: a linked row can still be pressed, so
   * `onPress` has to cover both cases.
   */
  linked: boolean;
  onPress: () => void;
  disabled?: boolean;
};

/** A way to sign in, linked or not. */
export function MethodRow({ mark, color, label, linked, onPress, disabled }: MethodProps) {
  // Both blocks get the same colour. The gap of 2 between them lets the row's own outline colour
  // through, which makes the dividing line.
  const block = { backgroundColor: color };
  return (
    <Pressy
      accessibilityRole="button"
      disabled={disabled}
      style={[s.method, disabled && s.disabled]}
      onPress={onPress}
    >
      <View style={[s.mark, block]}>
        <T display light size={26}>
          {mark}
        </T>
      </View>
      <View style={[s.methodBody, block]}>
        <T bold light size={16} numberOfLines={2} style={s.methodLabel}>
          {label}
        </T>
        {linked ? (
          <Mark mark="check" size={26} color={colors.gold} />
        ) : (
          <T display light size={26}>
            ›
          </T>
        )}
      </View>
    </Pressy>
  );
}

const s = StyleSheet.create({
  section: {
    gap: space.md,
    padding: space.md,
    borderRadius: radius.md,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: CREAM,
    ...shadows.small,
  },
  head: { flexDirection: "row", alignItems: "center", gap: space.xs },
  title: { flex: 1, color: colors.heading },
  ink: { color: colors.heading },
  soft: { color: colors.slate },
  row: { flexDirection: "row", alignItems: "center", gap: space.sm },
  icon: { width: 30, alignItems: "center" },
  texts: { flex: 1, gap: 1 },
  method: {
    flexDirection: "row",
    gap: 2,
    height: 56,
    borderRadius: radius.md,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: colors.outline,
    overflow: "hidden",
  },
  disabled: { opacity: 0.5 },
  mark: { width: 62, alignItems: "center", justifyContent: "center" },
  methodBody: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: space.sm,
    paddingHorizontal: space.md,
  },
  // an address is one long word, and would push the mark out of the row
  methodLabel: { flex: 1, minWidth: 0 },
});
