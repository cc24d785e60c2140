import { useId } from "react";
import { StyleSheet, type ViewStyle } from "react-native";
import Svg, { Defs, Ellipse, LinearGradient, Stop } from "react-native-svg";

export const MEADOW = "#58a24a";

/** An oval of light grass that passes into the meadow below it. */
export function Hill({ style }: { style: ViewStyle }) {
  // ids are global to a web page
  const light = useId().replace(/\W/g, "");
  return (
    <Svg viewBox="0 0 2 2" preserveAspectRatio="none" style={[s.hill, style]}>
      <Defs>
        <LinearGradient id={light} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0.3" stopColor="#6fbb5c" />
          <Stop offset="0.9" stopColor={MEADOW} />
        </LinearGradient>
      </Defs>
      <Ellipse cx="1" cy="1" rx="1" ry="1" fill={`url(#${light})`} />
    </Svg>
  );
}

const s = StyleSheet.create({ hill: { position: "absolute" } });
