/*
 * Checks how milk refills over time and what a tickle costs.
 */
import * as rules from "./milk";

test("milk fills up to the cap, and stays above it after a carton", () => {
  const later = (brew: number) => rules.currentBrew(brew, 0, 3600000, 1000, 100, 1);
  expect([later(1200), later(990), later(500)]).toEqual([1200, 1000, 600]);
  expect([rules.brewCap({ brewCap: 100 }), rules.brewPerHour({ brewRate: 0.5 })]).toEqual([
    1100, 150,
  ]);
});

test("a tickle drinks by the monster's strength", () => {
  // Each strength above 1 adds 5 to 25, so 5.5 costs 47.5, rounded to 48; strength 0 counts as 1.
  expect([0, 1, 2, 5.5, 7.5, 10].map((strength) => rules.brewCost(strength))).toEqual([
    25, 25, 30, 48, 58, 70,
  ]);
  expect(rules.brewCost(10, { brewEfficiency: 0.03 })).toBe(68);
});
