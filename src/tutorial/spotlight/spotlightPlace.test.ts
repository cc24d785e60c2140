/*
 * Pins the numbers of the three placement functions for spots on a layer of 400 by 800.
 */
import { arrowPlace, bubblePlace, holeAround } from "./spotlightPlace";

const layer = { width: 400, height: 800 };
const rect = (x: number, y: number, width: number, height: number) => ({ x, y, width, height });

// Each row holds the spot, its hole, the arrow's top and the bubble's style. In the last one, x is
// 3 - 8, cut to 0.
test.each([
  ["in the upper half", rect(50, 300, 100, 40), rect(42, 292, 116, 56), 234, { top: 356 }],
  ["at the top", rect(10, 20, 60, 30), rect(2, 12, 76, 46), 64, { top: 120 }],
  ["in the lower half", rect(3, 608, 60, 30), rect(0, 600, 76, 46), 542, { bottom: 262 }],
])("a spot %s", (_, spot, hole, arrow, bubble) => {
  const around = holeAround(spot, layer)!;
  expect(around).toEqual(hole);
  expect(arrowPlace(around).top).toBe(arrow);
  expect(bubblePlace(around, layer)).toEqual(bubble);
});

// At -20 the spot's last 10 still show; at -30 its lower edge is on 0, which counts as gone.
test("a spot that has scrolled away has no hole", () => {
  expect(holeAround(rect(10, -20, 60, 30), layer)).not.toBeNull();
  expect(holeAround(rect(10, -30, 60, 30), layer)).toBeNull();
  expect(holeAround(rect(10, 10, 0, 0), layer)).toBeNull();
});
