/*
 * Draws a soft oval of warm light, stretched to the box that `style` gives.
 */
import { StyleSheet, type ViewStyle } from "react-native";
import Svg, { Defs, Ellipse, RadialGradient, Stop } from "react-native-svg";
import { useGradientId } from "@/ui/pictures/gradientId";

const WARM = "#ffdf9a";

/** The glow of lit windows around a house. */
export function WindowLight({ style }: { style: ViewStyle }) {
  const light = useGradientId();
  // The ellipse fills the view box. Its inner 30% shines evenly at opacity 0.8, then the light
  // fades to nothing at the rim, so that no edge shows.
  return (
    <Svg viewBox="0 0 100 100" preserveAspectRatio="none" style={[s.light, style]}>
      <Defs>
        <RadialGradient id={light}>
          <Stop offset="0.3" stopColor={WARM} stopOpacity="0.8" />
          <Stop offset="1" stopColor={WARM} stopOpacity="0" />
        </RadialGradient>
      </Defs>
      <Ellipse cx="50" cy="50" rx="50" ry="50" fill={`url(#${light})`} />
    </Svg>
  );
}

const s = StyleSheet.create({ light: { position: "absolute" } });
