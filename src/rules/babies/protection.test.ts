/*
 * Checks the limits on what a lost pillow fight takes: treats that stay put, and babies that the
 * Blanket Fort hides, with their rounding and leftovers.
 */
import * as rules from "./protection";

test("what a pillow fight cannot take", () => {
  expect([0, 1, 2, 3].map((keep) => rules.protectedAmount(keep, "food"))).toEqual([
    3000, 3000, 4200, 5880,
  ]);
  expect(rules.protectedAmount(1, "gold", 0.05)).toBe(3150);
  // Wall 2 gives 300000 * 0.08 ** 2.5, about 543, rounded to tens: 540. Growth stops at 25.
  expect([0, 1, 2, 25, 30].map((wall) => rules.hideoutCapacity(wall))).toEqual([
    0, 100, 540, 300000, 300000,
  ]);
  expect(rules.wallDefenseMultiplier(10)).toBeCloseTo(1.6);
});

describe("the Blanket Fort", () => {
  test.each([
    [{ recruit: 600, soldier: 400 }, { recruit: 300, soldier: 100 }, 700, [225, 75], 100],
    [{ recruit: 1000 }, { recruit: 300 }, 500, [300], 0],
    [{ recruit: 1000 }, { recruit: 1000 }, 500, [500], 500],
    [{ recruit: 10 }, { recruit: 10 }, 50, [0], 10],
    // leftovers go to the kinds with the most losses, equal ones in their order
    [{ soldier: 1, recruit: 1, hunter: 1 }, { soldier: 1, recruit: 1, hunter: 1 }, 2, [0, 0, 1], 2],
    [{ recruit: 1, soldier: 4 }, { recruit: 1, soldier: 4 }, 4, [1, 0], 4],
  ])("%j with losses of %j and room for %d", (troops, losses, capacity, left, hidden) => {
    const result = rules.hideFromLosses(troops, losses, capacity);
    expect([Object.values(result.losses), result.hidden]).toEqual([left, hidden]);
    // Leftovers are handed out in order of size, yet the result must keep the key order of the
    // losses passed in.
    expect(Object.keys(result.losses)).toEqual(Object.keys(losses));
  });
});
