import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";
import { T } from "./text/Text";
import { colors } from "./theme";

type Props = {
  /** `true` is a disc without a number. */
  count?: number | string | true;
  /** The highest number shown: 120 of at most 99 reads "99+". */
  most?: number;
  size?: number;
  /** Stands among its neighbours, and not on its parent's upper right corner. */
  inline?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The red disc on a control behind which something waits. Nothing waits at 0. */
export function CountBadge({ count, most = Infinity, size = 22, inline, style }: Props) {
  if (!count) return null;
  const disc = { minWidth: size, height: size, borderRadius: size / 2 };
  return (
    <View testID="badge" style={[s.badge, disc, !inline && s.corner, style]}>
      <T display light size={Math.round(0.55 * size)} numberOfLines={1}>
        {Number(count) > most ? `${most}+` : count}
      </T>
    </View>
  );
}

const s = StyleSheet.create({
  badge: {
    paddingHorizontal: 4,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 2,
    borderColor: colors.outline,
    backgroundColor: colors.red,
    pointerEvents: "none",
  },
  corner: { position: "absolute", top: -7, right: -7 },
});
