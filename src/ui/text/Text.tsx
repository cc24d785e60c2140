/*
 * Renders one text by laying style fragments over each other, and passes the children through
 * iconizeText to swap emoji for pictures. The size prop and the picture size both go through the
 * function from useScaled, so they shrink together. The caller's style comes last and overrides
 * the rest.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, type StyleProp, type TextStyle } from "react-native";
import { useScaled } from "../scale";
import { colors, fonts, textOutline } from "../theme";
import { iconizeText } from "./iconizeText";

type Props = {
  children?: ReactNode;
  size?: number;
  dim?: boolean;
  faint?: boolean;
  bold?: boolean;
  display?: boolean;
  /** White with a dark edge, for coloured and dark ground. */
  light?: boolean;
  center?: boolean;
  numberOfLines?: number;
  /** Makes the text a link. */
  onPress?: () => void;
  testID?: string;
  style?: StyleProp<TextStyle>;
};

/** Text in the game's fonts and colours, smaller on narrow screens, with its own pictures for emoji. */
export function T({
  children,
  size,
  dim,
  faint,
  bold,
  display,
  light,
  center,
  numberOfLines,
  onPress,
  testID,
  style,
}: Props) {
  const scaled = useScaled();
  // Pictures need a size in numbers: the size prop, else the fontSize in style, else the 15 that
  // the text falls back to as well.
  const iconSize = size ?? StyleSheet.flatten(style)?.fontSize ?? 15;
  return (
    <Text
      allowFontScaling={false}
      numberOfLines={numberOfLines}
      role={onPress && "link"}
      suppressHighlighting
      onPress={onPress}
      testID={testID}
      style={[
        s.base,
        dim && s.dim,
        faint && s.faint,
        bold && s.bold,
        display && s.display,
        light && s.light,
        { fontSize: scaled(size ?? 15) },
        center && s.center,
        style,
      ]}
    >
      {iconizeText(children, scaled(iconSize))}
    </Text>
  );
}

/**
 * Where two of these set the same field, the one later in T's style array wins: faint with light
 * gives white at opacity 0.7.
 */
const s = StyleSheet.create({
  base: { color: colors.ink, fontFamily: fonts.body },
  dim: { color: colors.inkSoft },
  faint: { color: colors.inkSoft, opacity: 0.7 },
  bold: { fontFamily: fonts.bold },
  display: { fontFamily: fonts.display, letterSpacing: 0.3 },
  light: { color: colors.white, ...textOutline },
  center: { textAlign: "center" },
});
