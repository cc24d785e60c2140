import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { T } from "../../text/Text";
import { space } from "../../theme";

/** Pieces side by side under a caption, as many in a row as fit. */
export function Shelf({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={s.shelf}>
      <T bold size={12} style={s.title}>
        {title}
      </T>
      <View style={s.row}>{children}</View>
    </View>
  );
}

const s = StyleSheet.create({
  shelf: { gap: space.sm },
  title: { color: "#dfe6f5" },
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: space.md },
});
