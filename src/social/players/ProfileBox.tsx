/*
 * Draws a dark box with a title in capitals above its content, and makes the whole box a button
 * with an arrow when onPress is given. BoxText is the bold white text meant to go inside it.
 */
import type { ReactNode } from "react";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";
import { Pressy } from "@/ui/motion/anim";
import { T } from "@/ui/text/Text";
import { colors, space } from "@/ui/theme";
import { DarkBox } from "../Facts";

type Props = {
  title: string;
  children: ReactNode;
  /** Makes the whole box lead somewhere. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A titled box of a player's card. */
export function ProfileBox({ title, children, onPress, style }: Props) {
  // The outer style goes to the outermost element only: this box when it stands alone, the Pressy
  // around it otherwise. Given to both, sizes such as a flexBasis would apply twice.
  const box = (
    <DarkBox style={!onPress && style}>
      <T display light size={15}>
        {title.toUpperCase()}
      </T>
      <View style={s.row}>
        <View style={s.content}>{children}</View>
        {onPress && (
          <T display light size={24}>
            ›
          </T>
        )}
      </View>
    </DarkBox>
  );
  if (!onPress) return box;
  return (
    <Pressy
      accessibilityRole="button"
      accessibilityLabel={title}
      squish={0.97}
      style={style}
      onPress={onPress}
    >
      {box}
    </Pressy>
  );
}

/** A text in a box: "⭐ Moderator". */
export function BoxText({ children }: { children: string }) {
  return (
    <T bold size={16} style={s.text}>
      {children}
    </T>
  );
}

const s = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: space.sm },
  content: { flex: 1, gap: 4 },
  text: { color: colors.white },
});
