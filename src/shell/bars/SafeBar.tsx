/*
 * Draws a thin bar whose length and colour both follow the share of the safe amount that is
 * filled.
 */
import { StyleSheet, View } from "react-native";
import { safeColor } from "./safeColor";

type Props = { amount: number; safe: number; height?: number };

/** How much of what raiders cannot take is filled. */
export function SafeBar({ amount, safe, height = 5 }: Props) {
  // The divisor is at least 1, so a safe amount of 0 does not divide by zero.
  const ratio = amount / Math.max(1, safe);
  // The width stops at 100% but the colour gets the raw ratio: 300 of 200 fills the bar and passes
  // 1.5 on.
  const fill = {
    width: `${Math.min(1, ratio) * 100}%`,
    backgroundColor: safeColor(ratio),
  } as const;
  return (
    <View style={[s.track, { height, borderRadius: height / 2 }]}>
      <View testID="safe" style={[s.fill, fill]} />
    </View>
  );
}

const s = StyleSheet.create({
  track: {
    marginTop: 2,
    marginLeft: 12,
    marginRight: 4,
    backgroundColor: "rgba(8,12,20,0.7)",
    overflow: "hidden",
  },
  fill: { height: "100%" },
});
