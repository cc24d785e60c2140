import { StyleSheet } from "react-native";
import { shadows } from "@/ui/theme";

/** The colours of the hero screen, by what they stand for. */
export const accents = {
  /** Strength, abilities and whatever grows. */
  green: "#3dff5a",
  rank: "#ffb52e",
  rattles: "#ff8a2e",
  /** Level and XP. */
  xp: "#4fd8ff",
  quiet: "#a9a6b8",
};

/** The dark boxes on the hero screen's ember ground. */
export const boxes = StyleSheet.create({
  card: {
    padding: 10,
    borderRadius: 14,
    borderWidth: 2,
    borderBottomWidth: 4,
    borderColor: "#0d0709",
    backgroundColor: "#3a2126",
    ...shadows.small,
  },
});
