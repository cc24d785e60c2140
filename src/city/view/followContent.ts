import type { ScrollView } from "react-native";

/** Android's scroller stays with what is in sight by itself: see `maintainVisibleContentPosition`. */
export function followContent(_scroll: ScrollView | null, _top: number) {}
