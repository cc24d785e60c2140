/*
 * Draws a count on a red ground, placed absolutely so that it takes no room in its parent's
 * layout.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";
import { T } from "../Text";
import { colors } from "../theme";

/** The red disc on a control behind which something waits. Nothing waits at 0. */
export function CountBadge({
  count,
  style,
}: {
  count?: number | string;
  style?: StyleProp<ViewStyle>;
}) {
  // Catches a missing count and an empty text as well as 0. The text "0" is truthy and would be
  // drawn.
  if (!count) return null;
  return (
    <View testID="badge" style={[s.badge, style]}>
      <T display light size={12}>
        {count}
      </T>
    </View>
  );
}

/**
 * One digit gives a circle of 22; longer texts widen it into a pill.
 */
const s = StyleSheet.create({
  badge: {
    position: "absolute",
    minWidth: 22,
    height: 22,
    paddingHorizontal: 4,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 11,
    borderWidth: 2,
    borderColor: colors.outline,
    backgroundColor: colors.red,
    pointerEvents: "none",
  },
});
