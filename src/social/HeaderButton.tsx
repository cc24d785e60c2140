/*
 * Draws a pressable icon and badge on a framed face, with a label below. The label serves twice:
 * as the visible text, kept to one line, and as the name that screen readers speak, so a long one
 * is still read in full. Disabling both reaches the pressable and fades the whole button to half
 * its opacity.
 */
import { StyleSheet, View } from "react-native";
import { CountBadge } from "@/ui/CountBadge";
import { Pressy } from "@/ui/motion/anim";
import { Glyph } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors, radius, shadows } from "@/ui/theme";

type Props = {
  icon: string;
  label: string;
  /**
   * Handed on even when undefined, so it is CountBadge that settles what a missing count looks
   * like.
   */
  badge?: number;
  disabled?: boolean;
  onPress: () => void;
};

/** Stands beside the picture in the head of a player's or a clan's card, and leads to what can be done. */
export function HeaderButton({ icon, label, badge, disabled, onPress }: Props) {
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      style={[s.button, disabled && s.disabled]}
      onPress={onPress}
    >
      <View style={s.face}>
        <Glyph icon={icon} size={32} />
        <CountBadge count={badge} most={99} style={s.badge} />
      </View>
      <T bold center size={12} numberOfLines={1} style={s.label}>
        {label}
      </T>
    </Pressy>
  );
}

const s = StyleSheet.create({
  button: { alignItems: "center", gap: 1 },
  disabled: { opacity: 0.5 },
  face: {
    width: 58,
    height: 54,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radius.md,
    borderWidth: 2.5,
    borderColor: colors.outline,
    backgroundColor: colors.pearl,
    ...shadows.small,
  },
  badge: { borderColor: colors.white },
  label: { color: colors.white },
});
