/*
 * Checks the rules for little buildings, such as price, time, bonus and what blocks the next
 * level, and how the city's plots are filled, counted and named.
 */
import { BUILDINGS, type BuildingType } from "./buildings";
import {
  buildJobName,
  cityPlotMap,
  cityPlots,
  littleBlocker,
  littleBonus,
  littleCost,
  littleTimeSec,
} from "./cityPlots";

test("little buildings take a share of the big one's rounded cost and time", () => {
  expect(littleCost("mill", 1)).toEqual({ food: 0, ore: 33, gold: 0, gems: 0 });
  expect(littleCost("mill", 2).ore).toBe(48);
  expect([1, 2].map((level) => littleTimeSec("mill", level, 1))).toEqual([2, 4]);
  // However fast the game runs, a little building takes at least one second.
  expect(littleTimeSec("mill", 1, 100)).toBe(1);
});

test.each([
  ["mill", 0, "+0% snack baking"],
  ["mill", 3, "+6% snack baking"],
  ["keep", 10, "+10% building speed"],
  ["buddyHall", 3, "+3 buddy slots"],
  ["buddyHall", 10, "+5 buddy slots"],
] as const)("little %s at level %i gives %s", (type, level, text) => {
  expect(littleBonus(type, level)).toBe(text);
});

test("what keeps a little building from growing", () => {
  expect(littleBlocker("mill", 10, {})).toBe("Fully grown");
  expect(littleBlocker("mill", 4, { mill: 4 })).toBe("Needs Snack Farm Lv 5");
  expect(littleBlocker("mill", 4, { mill: 5 })).toBeNull();
  BUILDINGS.mill.comingSoon = "Soon!";
  // At level 10 with no big building all three reasons apply, and "Coming soon" is the first one
  // tested. The row is shared, so the field has to be deleted again for the tests below.
  expect(littleBlocker("mill", 10, {})).toBe("Coming soon");
  delete BUILDINGS.mill.comingSoon;
});

const stand = { spot: 1, type: "mill" as const, level: 0 };

test.each([
  ["a new city", null, null, 1, { spots: 3, placed: 0, next: null, free: [] }],
  [
    "a clear row",
    [0, 1, 2],
    [],
    1,
    { spots: 3, placed: 0, next: { row: 1, keep: 2 }, free: [0, 1, 2] },
  ],
  ["the next row awake", [2, 0, 1], [stand], 2, { spots: 6, placed: 1, next: null, free: [0, 2] }],
  [
    "a plot beyond the rows",
    [],
    [{ ...stand, spot: 10 }],
    1,
    { spots: 11, placed: 1, next: null, free: [] },
  ],
])("plots of %s", (_case, cleared, little, keep, map) => {
  // The number of plots covers the awake rows or the farthest little building, whichever is more:
  // spot 10 makes 11 plots. Free ones must be cleared and empty, and come in plot order even when
  // cleared is [2, 0, 1].
  const { at, ...rest } = cityPlotMap(cleared, null, little, keep);
  expect(rest).toEqual(map);
  expect([...at]).toEqual(
    (little ?? []).map((entry) => [entry.spot, { type: "mill", little: entry }]),
  );
});

test("a build job is named after what it raises, on plot 0 too", () => {
  expect(buildJobName({ building: "mill", little: 0 })).toBe("Cookie Stand");
  expect(buildJobName({ building: "mill", little: null })).toBe("Snack Farm");
  expect(buildJobName({ building: "mill" })).toBe("Snack Farm");
  expect(buildJobName({ building: "moat" as BuildingType, little: 0 })).toBe("Something new");
});

test("plots: the stored order first, unknown and fixed buildings left out", () => {
  const levels = { keep: 3, wall: 2, mill: 1, quarry: 1, barracks: 1, hospital: 0 };
  // The barracks is built but not in the stored order, so it follows. The hospital is still at
  // level 0 and shows only because it is being added.
  expect(cityPlots(["quarry", "wall", "moat", "mill"], levels, "hospital")).toEqual([
    "quarry",
    "mill",
    "barracks",
    "hospital",
  ]);
});
