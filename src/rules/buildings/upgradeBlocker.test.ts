/*
 * Checks which single reason upgradeBlocker gives, or null, for cities whose buildings share one
 * level but for a few. The first reason that applies wins, so each row has to get past the checks
 * that come before its own.
 */
import { BUILDING_TYPES, type BuildingType } from "./buildings";
import { buildCost } from "./costs";
import { upgradeBlocker } from "./upgradeBlocker";

/**
 * More than the costs need, so that no row of the table fails for want of resources.
 */
const rich = { food: 1e12, ore: 1e12, gold: 1e12, gems: 0 };

/** All buildings at one level but for those given. */
const city = (level: number, others: Partial<Record<BuildingType, number>> = {}) => ({
  buildings: { ...Object.fromEntries(BUILDING_TYPES.map((type) => [type, level])), ...others },
});
/**
 * The blocker only asks whether a job is there, not what it builds.
 */
const cookieStand = { building: "mill", little: 0 };

test.each<[string, BuildingType, Parameters<typeof upgradeBlocker>[1], string | null]>([
  ["ready", "mill", city(7, { mill: 6 }), null],
  [
    "at the top, before all else",
    "mill",
    { ...city(25), buildQueue: cookieStand },
    "Max level reached",
  ],
  ["not unlocked", "hospital", city(3, { hospital: 0 }), "Requires Playhouse level 4"],
  ["unlocked", "hospital", city(4, { hospital: 0 }), null],
  ["as high as the Playhouse", "mill", city(7), "Upgrade your Playhouse first"],
  [
    "a Playhouse ahead of a building",
    "keep",
    city(7, { quarry: 6 }),
    "Every building must be Lv 7",
  ],
  ["a Playhouse ahead of optional ones", "keep", city(7, { clanHall: 0, buddyHall: 0 }), null],
  ["a Playhouse ahead of locked ones", "keep", city(3, { hospital: 0 }), null],
  [
    "buildings that the server leaves out",
    "keep",
    { buildings: { keep: 2 } },
    "Every building must be Lv 2",
  ],
  [
    "builders on a little building",
    "mill",
    { ...city(7, { mill: 6 }), buildQueue: cookieStand },
    "Builders are busy",
  ],
])("%s: %s", (_, type, player, blocker) => {
  expect(upgradeBlocker(type, player, rich)).toBe(blocker);
});

test("resources may miss a whole number by a hair", () => {
  const cost = buildCost("mill", 7);
  const player = city(7, { mill: 6 });
  // Half a millionth short still passes, while a whole block short does not. Live amounts are sums
  // of fractions, so a float can end up just below the cost it should equal.
  expect(upgradeBlocker("mill", player, { ...cost, ore: cost.ore - 5e-7 })).toBeNull();
  expect(upgradeBlocker("mill", player, { ...cost, ore: cost.ore - 1 })).toBe(
    "Not enough resources",
  );
});
