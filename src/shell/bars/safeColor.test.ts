/*
 * Pins the colours at, between and beyond the stops: 0.3 is halfway to 0.6, so red is (63 + 255) /
 * 2 = 159.
 */
import { safeColor } from "./safeColor";

test.each([
  [0, "rgb(63, 212, 106)"],
  [0.3, "rgb(159, 210, 85)"],
  [0.6, "rgb(255, 207, 63)"],
  [0.85, "rgb(255, 140, 40)"],
  [0.99, "rgb(228, 63, 47)"],
  [1, "#e2392f"],
  [7, "#e2392f"],
])("a stock of %d of the protected amount is %s", (ratio, color) => {
  expect(safeColor(ratio)).toBe(color);
});
