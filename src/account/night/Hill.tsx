/*
 * Draws a grassy hilltop stretched to the box that `style` gives, fading at its foot so that
 * ground of colour `MEADOW` can take over.
 */
import { StyleSheet, type ViewStyle } from "react-native";
import Svg, { Defs, LinearGradient, Path, Stop } from "react-native-svg";
import { useGradientId } from "@/ui/pictures/gradientId";

export const MEADOW = "#58a24a";

/** Light grass up to a round crest, passing into the meadow below it. */
export function Hill({ style }: { style: ViewStyle }) {
  const light = useGradientId();
  // The curve's control point at -15 puts the crest at 0.25 × 15 - 0.5 × 15 + 0.25 × 15 = 0, so it
  // just touches the top of the view box and isn't cut off.
  return (
    <Svg viewBox="0 0 100 100" preserveAspectRatio="none" style={[s.hill, style]}>
      <Defs>
        <LinearGradient id={light} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0.2" stopColor="#6fbb5c" />
          <Stop offset="0.6" stopColor={MEADOW} />
          <Stop offset="1" stopColor={MEADOW} stopOpacity="0" />
        </LinearGradient>
      </Defs>
      <Path d="M0 15Q50 -15 100 15V100H0Z" fill={`url(#${light})`} />
    </Svg>
  );
}

const s = StyleSheet.create({ hill: { position: "absolute" } });
