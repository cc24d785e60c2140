import type { ViewStyle } from "react-native";

/** Keeps a page's content narrow enough to read on wide windows. */
export const column: ViewStyle = { width: "100%", maxWidth: 560, alignSelf: "center" };
