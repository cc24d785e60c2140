import type { ViewStyle } from "react-native";
import { colors } from "@/ui/theme";

/** The box of one reward on an event's page. */
export const rewardCard: ViewStyle = {
  gap: 10,
  padding: 12,
  borderRadius: 18,
  borderWidth: 3,
  borderColor: "rgba(58,52,112,0.12)",
  backgroundColor: colors.white,
};

/** What it looks like while the reward waits for the player. */
export const readyLook: ViewStyle = { borderColor: colors.gold, backgroundColor: "#fff9dc" };
