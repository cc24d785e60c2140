import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";
import { T } from "./text/Text";
import { colors } from "./theme";

type Props = {
  text: string;
  color: string;
  size?: number;
  /** How many a long text may take. */
  lines?: number;
  style?: StyleProp<ViewStyle>;
};

/** A word or two on a coloured label: "YOU", "On a trip", "LIVE". */
export function Tag({ text, color, size = 11, lines = 1, style }: Props) {
  return (
    <View style={[s.tag, { backgroundColor: color }, style]}>
      <T display light center size={size} numberOfLines={lines}>
        {text}
      </T>
    </View>
  );
}

const s = StyleSheet.create({
  tag: {
    alignSelf: "center",
    paddingHorizontal: 7,
    paddingVertical: 1,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: colors.outline,
  },
});
