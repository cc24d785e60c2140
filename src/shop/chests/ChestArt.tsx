import { StyleSheet, View } from "react-native";
import { Icon } from "@/ui/text/Glyph";
import type { IconName } from "@/ui/text/icons";

type Props = {
  icon: IconName;
  badge?: IconName;
  size: number;
  badgeSize?: number;
  /** How far the badge hangs out to the right. */
  out?: number;
};

/** A chest, and on its corner a sign of what is in it. */
export function ChestArt({ icon, badge, size, badgeSize = 0.45 * size, out = 0.08 * size }: Props) {
  return (
    <View style={{ width: size, height: size }}>
      <Icon name={icon} size={size} />
      {badge && (
        <View style={[s.badge, { right: -out, bottom: -0.04 * size }]}>
          <Icon name={badge} size={badgeSize} />
        </View>
      )}
    </View>
  );
}

const s = StyleSheet.create({ badge: { position: "absolute" } });
