/*
 * Sets windows of several sizes and checks the text sizes and the two flags that follow from them.
 */
import { Dimensions } from "react-native";
import { isNarrow, isShort, scaled } from "./theme";

test.each([
  { width: 300, height: 699, sizes: [13, 14, 17], narrow: true, short: true },
  { width: 360, height: 700, sizes: [14, 16, 19], narrow: true, short: false },
  { width: 375, height: 900, sizes: [15, 17, 20], narrow: false, short: false },
  { width: 800, height: 600, sizes: [15, 17, 20], narrow: false, short: true },
])("a window of $width × $height", ({ width, height, sizes, narrow, short }) => {
  jest.spyOn(Dimensions, "get").mockReturnValue({ width, height, scale: 2, fontScale: 1 });
  // At 300 wide the ratio of 0.8 is held at 0.85, so 15 becomes 12.75 and rounds to 13.
  expect([15, 17, 20].map(scaled)).toEqual(sizes);
  expect([isNarrow(), isShort()]).toEqual([narrow, short]);
});
