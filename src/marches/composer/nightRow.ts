import type { ViewStyle } from "react-native";
import { space } from "@/ui/theme";

/** One baby or hero to choose, on the composer's dark ground. */
export const nightRow: ViewStyle = {
  flexDirection: "row",
  alignItems: "center",
  gap: space.sm,
  padding: space.sm,
  borderRadius: 14,
  borderWidth: 2,
  borderColor: "rgba(255,255,255,0.12)",
  backgroundColor: "rgba(255,255,255,0.08)",
};
