import type { ReactNode } from "react";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";
import { colors } from "../theme";

type Props = {
  size: number;
  /** The ground, and the rim around it. */
  color: string;
  rim?: string;
  rimWidth?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The round frame of a symbol or a picture, which is cut at its rim. */
export function Disc({
  size,
  color,
  rim = colors.outline,
  rimWidth = 2.5,
  style,
  children,
}: Props) {
  const circle = { width: size, height: size, borderRadius: size / 2, borderWidth: rimWidth };
  return (
    <View style={[s.disc, circle, { backgroundColor: color, borderColor: rim }, style]}>
      {children}
    </View>
  );
}

const s = StyleSheet.create({
  disc: { alignItems: "center", justifyContent: "center", overflow: "hidden" },
});
