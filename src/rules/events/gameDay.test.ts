/*
 * Pins the game day's turn, the rotation of biomes, the check of day keys and the task points.
 * Keys and rotation both build on the same day count, so a shift in it would move the daily tasks
 * as well.
 */
import { utc } from "../testing";
import * as day from "./gameDay";

test("game days turn at 21:00 UTC", () => {
  const last = utc("2026-05-09 20:59:59.999");
  expect([day.dayKey(last), day.dayKey(last + 1)]).toEqual(["2026-05-09", "2026-05-10"]);
  // The end is exclusive: the last millisecond ends one later, and the turn itself already points
  // to the next day's end.
  expect(day.dayEndsAt(last)).toBe(last + 1);
  expect(day.dayEndsAt(last + 1)).toBe(utc("2026-05-10 21:00"));
});

test("the biomes take turns day by day", () => {
  const tasks = ["1970-01-01", "2026-01-01", "2026-01-02", "2026-01-03"].map(day.taskForDay);
  // Day 0 and day 20454 both divide by three, so both get the first biome.
  expect(tasks.map(({ biome }) => biome)).toEqual(["grass", "grass", "mud", "swamp"]);
  expect(tasks[2]).toEqual({
    biome: "mud",
    title: "Mud Pie Mayhem",
    monster: "skeletons",
    name: "Mudlands Day",
    emoji: "🟫",
    description:
      "Tickle monsters and gather from tiles in the mudlands. Every hit scores, the final tickle scores big, and every resource gathered there is a point.",
  });
});

test("a day key is a real date", () => {
  const texts = ["2028-02-29", "2026-02-29", "2026-13-01", "2026-1-1", "2026-01-01 ", "soon", ""];
  expect(texts.filter(day.isDayKey)).toEqual(["2028-02-29"]);
});

test("task points and the stars that they reach", () => {
  expect([4999, 5000, 49999, 50000].map(day.starsFor)).toEqual([0, 1, 2, 3]);
  expect(day.huntTaskPoints(10, 5, false)).toBe(1500);
  // The final hit adds 1000 × level 5 to the 10 × 5 × 30 = 1500.
  expect(day.huntTaskPoints(10, 5, true)).toBe(6500);
  expect(day.titanTaskPoints(0.5, 2, true)).toBe(103000);
  // 1000 + 500 + 10; the gems are left out.
  expect(day.gatherTaskPoints({ food: 1000, ore: 500, gold: 10, gems: 7 })).toBe(1510);
  expect(day.gatherTaskPoints({})).toBe(0);
  const task = day.taskForDay("2026-01-02");
  expect([day.taskCounts(task, "mud"), day.taskCounts(task, "lava")]).toEqual([true, false]);
});
