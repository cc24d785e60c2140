/*
 * Fixes the power figures of buildings, lessons and whole players. Some tests replace parts of the
 * balance, so it is set back after each one.
 */
import { setBalance } from "../balance";
import { emptyTroops } from "../buildings/costs";
import {
  buildingLevelPower,
  buildingPower,
  playerPower,
  playhouseLevelPower,
  researchLevelPower,
  researchPower,
} from "./power";

afterEach(() => setBalance());

test("the curve grows tenfold every six levels, in two digits", () => {
  // Level 0 counts like level 1 here, and the curve is flat from 25 to 30.
  expect([0, 1, 2, 7, 13, 25, 30].map(playhouseLevelPower)).toEqual([
    1000, 1000, 1500, 10000, 100000, 10000000, 10000000,
  ]);
});

test("a building's level is worth its share", () => {
  expect(buildingLevelPower("mill", 2)).toBe(290);
  expect(buildingLevelPower("barracks", 2)).toBe(730);
  expect(buildingLevelPower("keep", 0)).toBe(0);
  // Sums the levels: 1000 for the first and 1500 for the second.
  expect(buildingPower("keep", 2)).toBe(2500);
  setBalance({ power: { buildingShare: { mill: 0 } } });
  expect(buildingLevelPower("mill", 2)).toBe(0);
});

test("lessons: unlocks by tier, milestones threefold before rounding, unknown ones nothing", () => {
  expect([1, 4].map((level) => researchLevelPower("t2Unlock", level))).toEqual([50000, 50000]);
  expect(researchLevelPower("build1", 1, 0.01)).toBe(15);
  // Plain objects inherit a `toString`, so this fails if a lesson is looked up without asking for
  // an own row.
  expect(researchLevelPower("toString", 1)).toBe(0);
  setBalance({ power: { unlocks: { 2: 0 } } });
  // without a power of its own the unlock is a lesson like any other
  expect(researchLevelPower("t2Unlock", 1)).toBeGreaterThan(0);
});

// The unknown lesson `gone` adds nothing, and ten soldiers bring 30.
test("a player's power sums buildings, babies and lessons", () => {
  const lessons = { build1: 2, gone: 5 };
  expect(researchPower(lessons)).toBe(
    researchLevelPower("build1", 1) + researchLevelPower("build1", 2),
  );
  expect(playerPower({ keep: 2 }, { ...emptyTroops(), soldier: 10 }, lessons)).toBe(
    2500 + 30 + researchPower(lessons),
  );
});
