/*
 * Checks the hourly output of buildings and the live amounts derived from it, under the default
 * tuning except where a test sets its own.
 */
import { setBalance } from "../balance";
import * as rules from "./production";

const { productionPerHour } = rules;

afterEach(() => setBalance());

test("farm and mine grow with their level", () => {
  expect([0, 1, 2, 3].map((level) => productionPerHour(level))).toEqual([0, 225, 504, 847]);
  // Level 2 at rate 0.6 makes 225 * 0.6 * 2 * 1.12 = 302.4, rounded to 302.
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
  // Half an hour at game speed 2 counts as one hour; gold stays at 5 despite its rate because it
  // is not a produced resource.
  expect(after(1800000)).toEqual({ food: 110, ore: 60, gold: 5, gems: 5 });
  expect(after(-5000)).toEqual(have);
  expect(after(3600000 * 1000).food).toBe(200010);
});
