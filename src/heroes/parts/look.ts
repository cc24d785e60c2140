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
  text: "#f0e6e9",
  quiet: "#a9a6b8",
};

/** The embers behind the whole screen, and the boxes on them. */
export const ground = {
  dark: "#0e070a",
  dim: "#2c1213",
  glow: "#5b2418",
  box: "#3a2126",
  button: "#5a343a",
};

export const boxes = StyleSheet.create({
  card: {
    padding: 10,
    borderRadius: 14,
    borderWidth: 2,
    borderBottomWidth: 4,
    borderColor: ground.dark,
    backgroundColor: ground.box,
    ...shadows.small,
  },
});
