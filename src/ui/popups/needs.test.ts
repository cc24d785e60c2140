/*
 * Checks the sums and choices behind the resource and milk popups with plain data, without
 * rendering anything. The cases cover which short resource comes first, where a popup goes after a
 * box was opened, and what the figures say at their limits.
 */
import { NOTHING_YET } from "@/client/records/player";
import type { Resources } from "@/rules";
import { afterUse, boxesOf, firstShort, milkStats, resourceStats } from "./needs";

const resources = (food: number, ore: number, gold = 0): Resources => ({
  food,
  ore,
  gold,
  gems: 0,
});

test("the first short resource follows the cost's own order", () => {
  const have = { food: 10, ore: 500, gold: 0 };
  // Gold and ore are both short here, and gold wins because it is listed before ore. In the last
  // case milk is missing from what the player has, so it isn't reported as short.
  expect(firstShort({ food: 0, gold: 50, ore: 800 }, have)).toBe("gold");
  expect(firstShort({ food: 10, ore: 500 }, have)).toBeNull();
  expect(firstShort({ brew: 25 }, have)).toBeNull();
});

test.each([
  ["what is still short", { ore: 800, food: 600 }, resources(500, 700), "food"],
  ["the next short one", { ore: 800, food: 600 }, resources(600, 700), "ore"],
  ["the way out", { ore: 800, food: 600 }, resources(600, 800), "close"],
  ["nowhere without a need", undefined, resources(0, 0), null],
])("an opened box leads to %s", (_, needs, have, next) => {
  // The needs name ore first, yet food comes out first: this order is that of LOOTABLE_RESOURCES,
  // not of the cost.
  expect(afterUse(needs, have)).toBe(next);
});

test("the stats of a resource", () => {
  const me = { ...NOTHING_YET, buildings: { keep: 1 }, gameSpeed: 3 };
  const live = { resources: resources(2000, 0, 5000), perHour: resources(1250, 0) };
  expect(resourceStats(me, live, "gold")).toEqual({
    have: 5000,
    safe: 3000,
    raidable: 2000,
    production: "—",
  });
  // 1250 an hour at a game speed of 3 is 62.5 a minute, which rounds to 63.
  expect(resourceStats(me, live, "food")).toMatchObject({ raidable: 0, production: "63" });
});

test("the small Candy box shows only while owned", () => {
  expect(boxesOf("gold", { gold100: 1 }).slice(0, 2)).toEqual(["gold100", "gold1k"]);
  expect(boxesOf("gold", { gold100: 0 })[0]).toBe("gold1k");
  expect(boxesOf("food", { gold100: 1 })[0]).toBe("food1k");
});

// The first row takes (300 - 100) / 50 = 4 hours. At exactly 300 the bottle is full, and only
// above that is it over the cap.
test.each([
  { brew: 100, perHour: 50, rate: "+50", fullIn: "4h 00m" },
  { brew: 100, perHour: 0, rate: "+0", fullIn: "—" },
  { brew: 300, perHour: 50, rate: "Paused", fullIn: "Full" },
  { brew: 380, perHour: 50, rate: "Paused", fullIn: "Over the cap" },
])("a bottle of 300 with $brew milk: $rate, $fullIn", ({ brew, perHour, rate, fullIn }) => {
  expect(milkStats({ brew, cap: 300, perHour })).toMatchObject({ rate, fullIn });
});
