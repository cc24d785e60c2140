/*
 * Checks the mapping from touch to value, including touches beyond both ends.
 */
import { slideValue } from "./slide";

test.each([
  { x: 117, max: 10, value: 5 },
  { x: 10, max: 10, value: 0 },
  { x: 300, max: 10, value: 10 },
  { x: 17, min: 1, max: 100, value: 1 },
  { x: 117, min: 1, max: 100, value: 51 },
  { x: 234, min: 1, max: 100, value: 100 },
  { x: 50, min: 1, max: 1, value: 1 },
])("a touch at $x of a slider up to $max picks $value", ({ x, min = 0, max, value }) => {
  // A width of 234 leaves the thumb 200 points: x 117 is halfway, and 1 to 100 gives 50.5, rounded
  // to 51.
  expect(slideValue(x, 234, min, max)).toBe(value);
});
