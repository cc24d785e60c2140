import { StyleSheet } from "react-native";
import { colors, space } from "../theme";

export const RULE = "#c9cfdc";

/** For bodies that screens build themselves. */
export const popupStyles = StyleSheet.create({
  stats: {
    backgroundColor: colors.night,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    gap: 8,
    borderBottomWidth: 3,
    borderBottomColor: colors.outline,
  },
  /** As high as its content, or as the popup allows. */
  list: { flexGrow: 0, flexShrink: 1 },
  fill: { flex: 1 },
  strip: {
    flexDirection: "row",
    backgroundColor: colors.pearl,
    borderTopWidth: 2,
    borderBottomWidth: 2,
    borderColor: RULE,
  },
});
