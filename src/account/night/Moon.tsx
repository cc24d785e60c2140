/*
 * Draws a moon with three craters inside a soft glow, near the right edge of its parent.
 */
import { StyleSheet, View } from "react-native";

export function Moon({ top }: { top: number }) {
  return (
    <View style={[s.glow, { top }]}>
      <View style={s.moon}>
        <View style={[s.crater, { width: 14, height: 14, left: 14, top: 12 }]} />
        <View style={[s.crater, { width: 9, height: 9, left: 34, top: 30 }]} />
        <View style={[s.crater, { width: 7, height: 7, left: 18, top: 36 }]} />
      </View>
    </View>
  );
}

/**
 * The radii are half the sizes, 46 of 92 and 30 of 60, which makes circles. The craters share 7,
 * half of the largest; a radius beyond half the size still gives a circle.
 */
const s = StyleSheet.create({
  glow: {
    position: "absolute",
    right: 6,
    width: 92,
    height: 92,
    borderRadius: 46,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(255,246,214,0.25)",
    boxShadow: "0 0 44px 6px rgba(255,246,214,0.35)",
  },
  moon: {
    width: 60,
    height: 60,
    borderRadius: 30,
    borderWidth: 2,
    borderColor: "#f3dc9a",
    backgroundColor: "#fff4cf",
  },
  crater: { position: "absolute", borderRadius: 7, backgroundColor: "#f1dfa6" },
});
