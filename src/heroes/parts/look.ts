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

/** The light behind the whole screen, brightest behind the figure. */
export const embers = {
  colors: ["#2a0f14", "#a8431f", "#5b2418", "#160a0d"],
  locations: [0, 0.36, 0.64, 1],
} as const;

/** The boxes on it. */
export const ground = {
  dark: "#0e070a",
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
