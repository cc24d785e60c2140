/*
 * Draws a small red pill with an icon and a number, hopping to catch the eye. It is placed
 * absolutely, so the caller's style has to say which corner of the parent it sits on.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from "react-native";
import { Hop } from "@/ui/motion/anim";
import { Icon } from "@/ui/text/Glyph";
import type { IconName } from "@/ui/text/icons";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";

type Props = { icon: IconName; count: number; style: StyleProp<ViewStyle> };

/** Hops on a corner of what has something to collect. */
export function GiftBadge({ icon, count, style }: Props) {
  // Callers can pass their count as it is: zero takes the badge away.
  if (count <= 0) return null;
  return (
    <Hop height={3} duration={500} style={[s.badge, style]}>
      <Icon name={icon} size={17} />
      <T display light size={12}>
        {count}
      </T>
    </Hop>
  );
}

const s = StyleSheet.create({
  badge: {
    position: "absolute",
    flexDirection: "row",
    alignItems: "center",
    gap: 2,
    paddingHorizontal: 5,
    borderRadius: 13,
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: colors.red,
  },
});
