/*
 * Draws the bordered box that the crib's pages put their sections in: an optional centred title
 * above the children, stacked with even gaps. The caller's style stands last in the list, so it
 * wins over the base look and the golden border.
 */
import type { ReactNode } from "react";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";
import { T } from "@/ui/text/Text";
import { GOLD } from "./cribColors";

type Props = {
  title?: string;
  /** For what concerns the ruler. */
  golden?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A dark box under the crib's night sky. */
export function CribPanel({ title, golden, style, children }: Props) {
  return (
    <View style={[s.panel, golden && s.golden, style]}>
      {title && (
        <T display light center size={18}>
          {title}
        </T>
      )}
      {children}
    </View>
  );
}

const s = StyleSheet.create({
  panel: {
    gap: 10,
    padding: 14,
    borderRadius: 20,
    borderWidth: 3,
    borderColor: "#6b4a8e",
    backgroundColor: "#2c1b49",
  },
  golden: { borderColor: GOLD },
});
