import type { ScrollView } from "react-native";

/** A browser's scroller keeps its offset, and not what is in sight, when its content grows at the top. */
export function followContent(scroll: ScrollView | null, top: number) {
  scroll?.scrollTo({ y: top, animated: false });
}
