import { StyleSheet, View } from "react-native";
import { Icon } from "../text/Glyph";

type Props = { reached: number; of: number; size?: number };

/** The stars of an event or a quest; those still to reach are pale. */
export function Stars({ reached, of, size = 24 }: Props) {
  return (
    <View style={s.row} role="img" aria-label={`${reached} of ${of} stars`}>
      {Array.from({ length: of }, (_, index) => (
        <Icon key={index} name="quest" size={size} style={index >= reached && s.missing} />
      ))}
    </View>
  );
}

const s = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", gap: 2 },
  missing: { opacity: 0.28 },
});
