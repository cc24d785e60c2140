import { useState, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { space } from "@/ui/theme";

type Props = {
  perRow?: number;
  /** Gets the width of one card. */
  children: (width: number) => ReactNode;
};

/** Cards in rows that fill the width. */
export function Grid({ perRow = 3, children }: Props) {
  const [width, setWidth] = useState(0);
  return (
    <View style={s.grid} onLayout={(event) => setWidth(event.nativeEvent.layout.width)}>
      {width > 0 && children(Math.floor((width - space.sm * (perRow - 1)) / perRow))}
    </View>
  );
}

const s = StyleSheet.create({
  grid: { alignSelf: "stretch", flexDirection: "row", flexWrap: "wrap", gap: space.sm },
});
