/*
 * Paints the scene from back to front: sky, stars, moon, clouds, meadow and hill, where a later
 * child covers an earlier one. It takes no touches, and it clips the clouds that drift past its
 * edges.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Cloud } from "./Cloud";
import { Hill, MEADOW } from "./Hill";
import { Moon } from "./Moon";
import { Stars } from "./Stars";

/** A dusk sky over a meadow, filling the screen behind its content. */
export function NightSky() {
  const { width, height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  // The hill hides the seam at half height. On a screen 800 high it reaches from 360 to 480 and
  // fades out over the meadow, which starts at 400 and keeps plain `MEADOW` down to 640.
  return (
    <View style={s.scene}>
      <LinearGradient
        colors={["#2b2766", "#6c4fb8", "#f19fc4", "#ffd3a1"]}
        locations={[0, 0.2, 0.4, 0.5]}
        style={StyleSheet.absoluteFill}
      />
      <Stars height={0.42 * height} />
      <Moon top={top + 4} />
      <Cloud top={top + 26} size={1} from={-0.1} crossMs={70_000} />
      <Cloud top={top + 120} size={0.7} from={0.55} crossMs={95_000} />
      <Cloud top={top + 210} size={0.55} from={0.2} crossMs={120_000} />
      <LinearGradient colors={[MEADOW, "#2f7350"]} locations={[0.6, 1]} style={s.meadow} />
      <Hill style={{ top: height / 2 - 40, width, height: 120 }} />
    </View>
  );
}

const s = StyleSheet.create({
  scene: { ...StyleSheet.absoluteFill, overflow: "hidden", pointerEvents: "none" },
  meadow: {
    position: "absolute",
    top: "50%",
    left: 0,
    right: 0,
    bottom: 0,
  },
});
