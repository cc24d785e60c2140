/*
 * Shows two number fields, x and y, that edit one `TileText` owned by the parent. Each keystroke
 * passes through `coordinateText` and comes back up as a whole new value.
 */
import { StyleSheet, View } from "react-native";
import { T } from "../text/Text";
import { coordinateText, type TileText } from "../text/tileText";
import { space } from "../theme";
import { Field } from "./Field";

/**
 * `onSubmit` is shared: submitting either field calls it.
 */
type Props = { value: TileText; onChange: (value: TileText) => void; onSubmit?: () => void };

/** Where players type a tile of the world. `typedTile` reads it. */
export function TileFields({ value, onChange, onSubmit }: Props) {
  // The spread keeps the other axis as it was when one is typed. The explicit `aria-label` is
  // needed because `Field` would otherwise fall back to the placeholder, "0".
  return (
    <View style={s.row}>
      {(["x", "y"] as const).map((axis) => (
        <View key={axis} style={s.axis}>
          <T display size={17}>
            {axis.toUpperCase()}
          </T>
          <Field
            selectTextOnFocus
            keyboardType="number-pad"
            returnKeyType="go"
            placeholder="0"
            aria-label={axis.toUpperCase()}
            value={value[axis]}
            onChange={(text) => onChange({ ...value, [axis]: coordinateText(text) })}
            onSubmit={onSubmit}
            style={s.field}
          />
        </View>
      ))}
    </View>
  );
}

const s = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "center", gap: space.lg },
  axis: { flexDirection: "row", alignItems: "center", gap: space.sm },
  field: { width: 78, textAlign: "center" },
});
