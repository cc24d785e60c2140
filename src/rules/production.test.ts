/*
 * Pins the numbers of the economy formulas: output per hour, live amounts, city plots, protection
 * from a fight, and milk. The expected values come from the default balance, except where a test
 * sets its own.
 */
import { setBalance } from "./balance";
import * as rules from "./production";

const { hideFromLosses, productionPerHour } = rules;

// The balance is shared by the whole module, so the override in the first test must not reach the
// later ones.
afterEach(() => setBalance());

test("farm and mine grow with their level", () => {
  // Level 3 makes 225 × 3 × 1.12² = 846.72, rounded to 847.
  expect([0, 1, 2, 3].map((level) => productionPerHour(level))).toEqual([0, 225, 504, 847]);
  expect([1, 2, 3].map((level) => productionPerHour(level, 0.6))).toEqual([135, 302, 508]);
  setBalance({ economy: { production: 0 } });
  expect(productionPerHour(5)).toBe(0);
});

test("the Playhouse's output is not rounded after its bonuses", () => {
  expect(rules.production({ mill: 1, quarry: 1 }, { foodProduction: 0.5 })).toEqual({
    perHour: { food: 337.5, ore: 135, gold: 0, gems: 0 },
  });
});

test("live amounts grow from the snapshot on, never back and without a limit", () => {
  const have = { food: 10, ore: 0, gold: 5, gems: 5 };
  const made = { perHour: { food: 100, ore: 60, gold: 9, gems: 9 } };
  const after = (ms: number) => rules.currentResources(have, 1000, made, 1000 + ms, 2);
  // Half an hour at speed 2 counts as one hour. Gold and gems stay, though `made` has rates for
  // them, because just food and ore are added.
  expect(after(1800000)).toEqual({ food: 110, ore: 60, gold: 5, gems: 5 });
  expect(after(-5000)).toEqual(have);
  expect(after(3600000 * 1000).food).toBe(200010);
});

test("plots: the stored order first, unknown and fixed buildings left out", () => {
  const levels = { keep: 3, wall: 2, mill: 1, quarry: 1, barracks: 1, hospital: 0 };
  // "wall" is fixed and "moat" unknown, so both drop out of the order. The hospital has level 0
  // and shows up because it is being added.
  expect(rules.cityPlots(["quarry", "wall", "moat", "mill"], levels, "hospital")).toEqual([
    "quarry",
    "mill",
    "barracks",
    "hospital",
  ]);
});

test("what a pillow fight cannot take", () => {
  expect([0, 1, 2, 3].map((keep) => rules.protectedAmount(keep, "food"))).toEqual([
    3000, 3000, 4200, 5880,
  ]);
  expect(rules.protectedAmount(1, "gold", 0.05)).toBe(3150);
  // Level 2 gives 300000 × (2/25)^2.5, about 543, rounded to tens. Levels above 25 count as 25.
  expect([0, 1, 2, 25, 30].map((wall) => rules.hideoutCapacity(wall))).toEqual([
    0, 100, 540, 300000, 300000,
  ]);
  expect(rules.wallDefenseMultiplier(10)).toBeCloseTo(1.6);
});

describe("the Blanket Fort", () => {
  // In the first row 600 of 1000 come through anyway, so room for 700 saves 100 of the 400 lost,
  // shared 75 to 25.
  test.each([
    [{ recruit: 600, soldier: 400 }, { recruit: 300, soldier: 100 }, 700, [225, 75], 100],
    [{ recruit: 1000 }, { recruit: 300 }, 500, [300], 0],
    [{ recruit: 1000 }, { recruit: 1000 }, 500, [500], 500],
    [{ recruit: 10 }, { recruit: 10 }, 50, [0], 10],
    // leftovers go to the kinds with the most losses, equal ones in their order
    [{ soldier: 1, recruit: 1, hunter: 1 }, { soldier: 1, recruit: 1, hunter: 1 }, 2, [0, 0, 1], 2],
    [{ recruit: 1, soldier: 4 }, { recruit: 1, soldier: 4 }, 4, [1, 0], 4],
  ])("%j with losses of %j and room for %d", (troops, losses, capacity, left, hidden) => {
    const result = hideFromLosses(troops, losses, capacity);
    expect([Object.values(result.losses), result.hidden]).toEqual([left, hidden]);
    // The row above compares values by position, so the kinds must keep their order.
    expect(Object.keys(result.losses)).toEqual(Object.keys(losses));
  });
});

test("milk fills up to the cap, and stays above it after a carton", () => {
  const later = (brew: number) => rules.currentBrew(brew, 0, 3600000, 1000, 100, 1);
  expect([later(1200), later(990), later(500)]).toEqual([1200, 1000, 600]);
  expect([rules.brewCap({ brewCap: 100 }), rules.brewPerHour({ brewRate: 0.5 })]).toEqual([
    1100, 150,
  ]);
});

test("a tickle drinks by the monster's strength", () => {
  // Strength below 1 counts as 1, and 5.5 costs 25 + 5 × 4.5 = 47.5, rounded to 48.
  expect([0, 1, 2, 5.5, 7.5, 10].map((strength) => rules.brewCost(strength))).toEqual([
    25, 25, 30, 48, 58, 70,
  ]);
  expect(rules.brewCost(10, { brewEfficiency: 0.03 })).toBe(68);
});
