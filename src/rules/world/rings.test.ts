/*
 * Checks that areaLevel and areaRadius agree on where each ring ends.
 */
import { areaLevel, areaRadius } from "./rings";

// The centre is 449.5, so x 494 is about 44.5 away, within 44.95, while 495 is 45.5 away and falls
// to ring 9.
test.each([
  [449, 449, 10],
  [494, 449, 10],
  [495, 449, 9],
  [0, 0, 1],
  [899, 449, 1],
])("tile %d, %d lies in ring %d", (x, y, level) => {
  expect(areaLevel(x, y)).toBe(level);
});

test("the rings' borders are where their radii say", () => {
  // Starts at 2, since ring 1 also takes in the corners beyond its radius.
  for (let level = 2; level <= 10; level++) {
    const border = 449.5 + areaRadius(level);
    expect(areaLevel(Math.ceil(border) - 1, 449.5)).toBe(level);
    expect(areaLevel(Math.ceil(border), 449.5)).toBe(level - 1);
  }
});
