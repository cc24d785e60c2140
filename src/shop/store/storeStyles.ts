/*
 * Holds the colours and page layout shared across the shop; content stays centred and stops
 * widening at 560.
 */
import { StyleSheet } from "react-native";
import { space } from "@/ui/theme";

export const STORE_BG = "#5a2a3a";
const STORE_NOTE = "#d6dcef";

export const storeStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: STORE_BG },
  content: {
    width: "100%",
    maxWidth: 560,
    alignSelf: "center",
    gap: space.md,
    padding: space.md,
  },
  note: { color: STORE_NOTE },
});
