/*
 * Checks where the solid part of a picture lands in its square, by reading the position given to
 * the rendered image and mapping the part's edges through it.
 */
import { render, screen } from "@testing-library/react-native";
import { Image, StyleSheet } from "react-native";
import { LonePicture } from "./LonePicture";

const source = 1;

// The house is limited by its height: 100 / 0.8 draws the picture 125 high, so its part is 0.4 ×
// 125 = 50 wide, centred from 25 to 75.
test.each([
  ["a tall house", { left: 0.25, top: 0.1, width: 0.4, height: 0.8 }, [25, 0, 75, 100]],
  ["a ruin", { left: 0.2, top: 0.5, width: 0.6, height: 0.3 }, [0, 50, 100, 100]],
])("%s fills its square, standing on the lower edge", (_, solid, [left, top, right, bottom]) => {
  render(<LonePicture sprite={{ source, aspect: 1, solid }} size={100} />);
  const at = StyleSheet.flatten(screen.UNSAFE_getByType(Image).props.style);
  expect(at.left + solid.left * at.width).toBeCloseTo(left);
  expect(at.top + solid.top * at.height).toBeCloseTo(top);
  expect(at.left + (solid.left + solid.width) * at.width).toBeCloseTo(right);
  expect(at.top + (solid.top + solid.height) * at.height).toBeCloseTo(bottom);
});
