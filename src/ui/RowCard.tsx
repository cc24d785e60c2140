import type { ReactNode } from "react";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";
import { Pressy } from "./motion/anim";
import { T } from "./text/Text";
import { colors } from "./theme";

type Props = {
  /** A medal, a portrait, a badge. */
  picture?: ReactNode;
  title: ReactNode;
  /** Below the title; a text or lines of the caller's own. */
  note?: ReactNode;
  /** At the end: a count, a button, "›". */
  right?: ReactNode;
  /** For the player's own row, and for what waits. */
  golden?: boolean;
  onPress?: () => void;
  label?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** One entry of a list: a player, a clan, an item, a letter. With `onPress` all of it can be pressed. */
export function RowCard({
  picture,
  title,
  note,
  right,
  golden,
  onPress,
  label,
  testID,
  style,
}: Props) {
  const look = [s.row, golden && s.golden, style];
  const content = (
    <>
      {picture}
      <View style={s.texts}>
        {typeof title === "string" ? (
          <T display size={16} style={s.title}>
            {title}
          </T>
        ) : (
          title
        )}
        {typeof note === "string" ? (
          <T bold dim size={12}>
            {note}
          </T>
        ) : (
          note
        )}
      </View>
      {right && <View style={s.right}>{right}</View>}
    </>
  );
  if (!onPress) {
    return (
      <View testID={testID} style={look}>
        {content}
      </View>
    );
  }
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={label}
      testID={testID}
      squish={0.97}
      style={look}
      onPress={onPress}
    >
      {content}
    </Pressy>
  );
}

const s = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    padding: 8,
    backgroundColor: colors.cream,
    borderRadius: 12,
    borderWidth: 2.5,
    borderBottomWidth: 5,
    borderColor: colors.outline,
  },
  golden: { backgroundColor: "#fff2c0", borderColor: colors.goldDark },
  texts: { flex: 1, gap: 2 },
  title: { color: colors.heading },
  right: { alignItems: "flex-end", gap: 2 },
});
