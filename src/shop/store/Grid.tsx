import { useState, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { space } from "@/ui/theme";

const PER_ROW = 3;

/** Cards in rows that fill the width; `children` gets the width of one card. */
export function Grid({ children }: { children: (width: number) => ReactNode }) {
  const [width, setWidth] = useState(0);
  return (
    <View style={s.grid} onLayout={(event) => setWidth(event.nativeEvent.layout.width)}>
      {width > 0 && children(Math.floor((width - space.sm * (PER_ROW - 1)) / PER_ROW))}
    </View>
  );
}

const s = StyleSheet.create({
  grid: { alignSelf: "stretch", flexDirection: "row", flexWrap: "wrap", gap: space.sm },
});
