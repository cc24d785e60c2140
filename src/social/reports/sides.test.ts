/*
 * Checks that the left share stays within 8 and 92 percent, and falls to the winner without
 * powers.
 */
import { powerShare } from "./sides";

test.each([
  [1, 1000, true, 8],
  [1000, 1, false, 92],
  [0, 0, true, 80],
  [undefined, undefined, false, 20],
  [300, 100, false, 75],
])("of the powers %s and %s the left one fills %s%%", (left, right, leftWon, percent) => {
  expect(powerShare(left, right, leftWon)).toBe(percent);
});
