import { Children, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { space } from "../theme";

type Props = { minWidth?: number; children: ReactNode };

/** Buttons of equal width side by side, or below each other where one would be under `minWidth`. */
export function ButtonPair({ minWidth = 130, children }: Props) {
  return (
    <View style={s.pair}>
      {Children.map(
        children,
        (button) => button && <View style={[s.half, { minWidth }]}>{button}</View>,
      )}
    </View>
  );
}

const s = StyleSheet.create({
  pair: { flexDirection: "row", flexWrap: "wrap", gap: space.sm },
  half: { flex: 1 },
});
