/*
 * Pins the point formulas with worked totals, so a changed weight, divisor or rounding shows up
 * here.
 */
import * as points from "./eventPoints";

test("points of hourly activities", () => {
  expect(points.trainingEventPoints("recruit", 100)).toBe(800);
  expect(points.trainingEventPoints("eliteHunter", 10, "hunter")).toBe(750);
  expect(points.gatheringEventPoints({ food: 1, ore: 1, gold: 1 })).toBe(13);
  expect(points.haulEventPoints({ food: 1, ore: 1, gold: 1, gems: 9 })).toBe(3);
  expect(points.trainingPower("eliteHunter", 2)).toBe(
    points.trainingPower("eliteHunter", 2, "hunter"),
  );
  expect(points.trainingPower("eliteHunter", 2, "recruit")).toBeGreaterThan(
    points.trainingPower("eliteHunter", 2),
  );
});

test("points of season quests", () => {
  expect(points.supplyEventPoints({ food: 100, ore: 50, gold: 5 })).toBe(25);
  // Hours are held between 0 and 12: 15 counts as 12 (1000 × 12 / 10 = 1200) and -2 as 0.
  expect([15, -2, 0.5].map((hours) => points.babysitEventPoints(1000, hours))).toEqual([
    1200, 0, 50,
  ]);
  // 250 / 10 + 2 × 50 + 1 × 300 = 425.
  expect(points.heroEventPoints({ xp: 250, shards: 2, rattles: 1 })).toBe(425);
  expect(points.heroEventPoints({})).toBe(0);
});
