/*
 * Covers the step to a building's next level: what it requires, where an unmet need leads, what it
 * costs and how long it takes. Small cities hold just the buildings a case needs, and the rows are
 * compared as short texts with a mark, a label and the way to go.
 */
import { examplePlayer } from "@/client/examplePlayer";
import type { BuildJob } from "@/client/records/player";
import { BUILDING_TYPES, type BuildingType } from "@/rules";
import { ownJob } from "../bigBuilding";
import { allLevels, nextLevelSec, prices, requirements } from "./nextLevel";

const job: BuildJob = { building: "mill", toLevel: 5, startedAt: 0, completesAt: 1 };
/**
 * Inherits the mill as its building, but "little" puts the job on plot 0, so it must not count as
 * the big mill's own.
 */
const cookieStand: BuildJob = { ...job, little: 0, toLevel: 1 };

/**
 * The way is written only for unmet needs, as the sheet offers it only there.
 */
const rows = (type: BuildingType, buildings: object, buildQueue?: BuildJob) =>
  requirements(type, { buildings, buildQueue }).map(
    ({ label, ok, leadsTo }) =>
      `${ok ? "✓" : "✗"} ${label}${!ok && leadsTo ? ` → ${leadsTo}` : ""}`,
  );

test("a building needs a Playhouse of its next level, and at first the one that unlocks it", () => {
  // The next level would be 1, yet level 4 is asked for, because that Playhouse unlocks the
  // hospital.
  expect(rows("hospital", { keep: 3 })).toEqual(["✗ Lv 4 Playhouse → keep", "✓ Builders free"]);
  expect(rows("mill", { keep: 5, mill: 4 })[0]).toBe("✓ Lv 5 Playhouse");
  expect(rows("mill", { keep: 4, mill: 4 })[0]).toBe("✗ Lv 5 Playhouse → keep");
});

test("the Playhouse waits for all that it has unlocked, also for what was never built", () => {
  // The Hero House is not in the city at all and still holds the Playhouse back, while the
  // hospital, unlocked at level 4, is not asked for.
  expect(
    rows("keep", { keep: 3, mill: 3, quarry: 2, barracks: 3, wall: 3, university: 4 }),
  ).toEqual([
    "✓ Lv 3 Snack Farm",
    "✗ Lv 3 Block Mine → quarry",
    "✓ Lv 3 Training Camp",
    "✓ Lv 3 Cookie Wall",
    "✗ Lv 3 Hero House → heroHouse",
    "✓ Lv 3 Research Lab",
    "✓ Builders free",
  ]);
});

test("busy builders can be looked up, unless they work on a little building", () => {
  const city = { keep: 9, mill: 4, quarry: 4 };
  // Row 0 is the Playhouse, so the builders are at index 1.
  expect(rows("quarry", city, job)[1]).toBe("✗ Builders busy: Snack Farm → mill");
  expect(rows("quarry", city, cookieStand)[1]).toBe("✗ Builders busy: Cookie Stand");
  expect(ownJob("mill", { buildQueue: job })).toBe(job);
  expect(ownJob("mill", { buildQueue: cookieStand })).toBeNull();
  expect(ownJob("quarry", { buildQueue: job })).toBeNull();
});

test("a price names what is missing, rounded up", () => {
  const cost = { food: 0, ore: 12_500, gold: 400, gems: 0 };
  // Food costs nothing and gets no row. Candy lacks 0.3, which rounds up to 1, so a shortage never
  // reads as 0.
  expect(prices(cost, { food: 0, ore: 11_000, gold: 399.7, gems: 0 })).toEqual([
    { resource: "ore", label: "12.5k Blocks", missing: "1.5k" },
    { resource: "gold", label: "400 Candy", missing: "1" },
  ]);
  expect(
    prices(cost, { food: 0, ore: 12_500, gold: 400, gems: 0 }).map((row) => row.missing),
  ).toEqual([null, null]);
});

test("the tutorial hurries the builders, but not on the list of levels", () => {
  const me = examplePlayer({ buildings: { keep: 6, barracks: 5 } });
  const plain = nextLevelSec("barracks", me);
  expect(plain).toBeGreaterThan(60);
  const training = { ...me, tutorial: { step: 5, marks: [] } };
  expect(nextLevelSec("barracks", training)).toBe(8);
  // Index 5 holds level 6, the one that follows the camp's level 5; it keeps its plain time
  // although the tutorial cuts the real one to 8 seconds.
  expect(allLevels("barracks", training)[5]).toMatchObject({ level: 6, timeSec: plain });
});

test("every building lists all its levels, the first one from the ground", () => {
  for (const type of BUILDING_TYPES) {
    const levels = allLevels(type, examplePlayer());
    expect(levels.map(({ level }) => level)).toEqual(Array.from({ length: 25 }, (_, i) => i + 1));
  }
  const camp = allLevels("barracks", examplePlayer());
  // Level 1 has nothing below it to compare with, so its last gain reads "NEW".
  expect(camp[0].gains.at(-1)?.value).toBe("NEW");
});
