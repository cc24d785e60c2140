/*
 * Checks the arithmetic for costs, times and permissions that buildings, lessons and babies share,
 * mostly as tables of inputs with the exact number expected. The numbers rest on the default
 * balance, so a change to a base cost, growth factor or time curve shows up here. Two tests
 * replace parts of that balance to prove which multipliers reach which result.
 */
import type { TroopType } from "../babies/troops";
import { setBalance } from "../balance";
import type { ItemType, SpeedKind } from "../items";
import { researchEffects, type Effects } from "../lessons/effects";
import type { BuildingType } from "./buildings";
import * as costs from "./costs";
import { STARTING_BUILDINGS } from "./startingPlayhouse";

const { buildCost, buildCurveSec, buildTimeSec, canAfford, canPromote } = costs;

// Tests below change the shared balance without undoing it, so it is set back after each one;
// otherwise their multipliers would leak into later cases.
afterEach(() => setBalance());

test.each<[BuildingType, number, number]>([
  ["keep", 1, 550],
  ["keep", 2, 798],
  ["keep", 3, 1156],
  ["mill", 2, 160],
])("%s level %d costs %d blocks", (type, level, ore) => {
  // Each level is rounded from the base cost, not from the level before: with a growth of 1.45,
  // 550 gives 797.5, so 798, then 1156.4, so 1156, while 798 × 1.45 would end at 1157.
  expect(buildCost(type, level)).toEqual({ food: 0, ore, gold: 0, gems: 0 });
});

test("a cost is affordable within a hair, and a missing resource costs nothing", () => {
  const have = { food: 99.9999995, ore: 0, gold: 0, gems: 0 };
  // The tolerance is a millionth, so 99.9999995 passes for 100 but 99.99 does not.
  expect(canAfford(have, { food: 100 })).toBe(true);
  expect(canAfford({ ...have, food: 99.99 }, { food: 100 })).toBe(false);
  expect(canAfford(have, { food: 100, gems: 1 })).toBe(false);
});

test("the Playhouse waits for buildings that are unlocked and not optional", () => {
  const all = (level: number) =>
    Object.fromEntries(Object.keys(STARTING_BUILDINGS).map((type) => [type, level]));
  const blockers = (changes: object, level = 4) =>
    costs.keepBlockers({ ...all(level), ...changes }).map(({ building }) => building);
  expect(costs.keepBlockers({ ...all(4), hospital: 0, clanHall: 0, buddyHall: 0 })).toEqual([
    { building: "hospital", need: 4 },
  ]);
  // One Playhouse level lower the same hospital holds nothing up, which pins its unlock to level
  // 4.
  expect(blockers({ hospital: 0 }, 3)).toEqual([]);
  // Blockers come in the order of BUILDING_TYPES, whatever order the changes are given in.
  expect(blockers({ wall: 3, mill: 3 })).toEqual(["mill", "wall"]);
  // A building whose level is absent is skipped, while a level of 0 counts as lagging behind.
  expect(costs.keepBlockers({ keep: 9 })).toEqual([]);
});

test("the time curve meets its points and stays within its levels", () => {
  // Levels 0 and 30 are clamped to 1 and 25.
  expect([0, 1, 5, 20, 25, 30].map((level) => buildCurveSec(level))).toEqual([
    10, 10, 120, 864000, 8640000, 8640000,
  ]);
  // A quarter of the way from 10 s at level 1 to 120 s at level 5: 10 × 12 ** 0.25.
  expect(buildCurveSec(2)).toBeCloseTo(18.612, 3);
  expect(buildCurveSec(12)).toBeCloseTo(6417.37, 2);
  expect(
    buildCurveSec(12, [
      [1, 10],
      [5, 40],
    ]),
  ).toBe(40);
});

const fx = (changes: Partial<Effects>): Effects => ({ ...researchEffects(), ...changes });

test.each<[BuildingType, number, number, Partial<Effects> | undefined, number]>([
  ["keep", 2, 1, undefined, 19],
  ["mill", 1, 1, undefined, 6],
  ["keep", 1, 100, undefined, 1],
  ["keep", 10, 2, { buildSpeed: 0.5 }, 600],
])("building %s %d at speed %d with %j takes %d s", (type, level, speed, bonus, sec) => {
  // Bonuses divide the time: about 1800 s at speed 2 with 0.5 become 1800 / 2 / 1.5 = 600. The 0.1
  // s job shows the floor of one second.
  expect(buildTimeSec(type, level, speed, bonus)).toBe(sec);
});

test("lessons: first level, unlock of babies, and the curve above", () => {
  expect(costs.researchTimeSec("build1", 1, 1)).toBe(60);
  // A lesson that unlocks babies takes its tier's fixed time, so the level passed in has no
  // effect.
  expect(costs.researchTimeSec("t2Unlock", 5, 1)).toBe(7200);
  // the second level stands at depth 3, two more make 5, where the curve has 120 s
  expect(costs.researchTimeSec("build1", 2, 1)).toBe(180);
  expect(costs.researchTimeSec("build1", 2, 1, { researchSpeed: 0.5 })).toBe(120);
  setBalance({ research: { time: 2, firstSec: 45, cost: 2, unlockSec: { 2: 0 } } });
  expect(costs.researchTimeSec("build1", 1, 1)).toBe(90);
  // An unlock time of 0 is kept instead of falling back to firstSec, and only the final rounding
  // lifts it to 1.
  expect(costs.researchTimeSec("t2Unlock", 1, 1)).toBe(1);
  expect(costs.researchCost("build1", 1).gold).toBe(740);
});

test.each<[TroopType, number, number, Partial<Effects> | undefined, number]>([
  ["recruit", 100, 1, undefined, 1000],
  ["hunter", 10, 21, undefined, 450],
  ["soldier", 7, 15, { trainSpeed: 0.1 }, 168],
  ["recruit", 0, 1, undefined, 1],
])("training %s × %d in a level %d camp with %j takes %d s", (kind, count, camp, bonus, sec) => {
  // Each camp level above the first adds 5 %, and the lesson bonus multiplies that: 7 × 45 s /
  // (1.7 × 1.1) is 168.4, so 168.
  expect(costs.trainTimeSec(kind, count, camp, 1, bonus)).toBe(sec);
});

test("lessons of one tier speed up that tier alone", () => {
  const quick = researchEffects({ t1Training: 10 });
  expect(costs.trainTimeSec("recruit", 90, 1, 1, quick)).toBe(600);
  expect(costs.trainTimeSec("soldier", 2, 1, 1, quick)).toBe(90);
});

test("the Training Camp's level opens tiers and batch size", () => {
  expect([0, 14, 15, 20, 24].map((level) => costs.unlockedTiers(level).length)).toEqual([
    0, 1, 2, 3, 4,
  ]);
  expect(costs.maxTrainBatch(3, { trainBatch: 0.1 })).toBe(198);
});

test("who can grow into whom", () => {
  expect(costs.promoteSources("eliteAttacker")).toEqual(["recruit", "soldier", "attacker"]);
  expect(costs.promoteSources("hunter")).toEqual(["recruit", "soldier"]);
  expect(canPromote("eliteHunter", "hunter")).toBe(false);
  expect(canPromote("hunter", "defender")).toBe(false);
});

test("growing costs and takes the difference, whatever training takes in the realm", () => {
  setBalance({ troops: { trainTime: 10 } });
  expect(costs.promoteCost("hunter", "eliteHunter", 10).food).toBe(7500);
  expect(costs.promoteCost("recruit", "eliteHunter", 1).food).toBe(1160);
  // Each baby adds 180 s, and camp level 21 doubles the speed: 1800 / 2 = 900. The trainTime of 10
  // would have made it 9000.
  expect(costs.promoteTimeSec("hunter", "eliteHunter", 10, 21, 1)).toBe(900);
});

test.each<[SpeedKind, number, number, boolean]>([
  ["build", 180000, 3, true],
  ["build", 180001, 3, false],
  ["research", -5, 3, true],
  ["train", 1, 3, false],
  ["build", -5, 0, false],
])("a %s job with %d ms left and %d free minutes: %s", (queue, left, minutes, free) => {
  // Exactly three minutes still counts as free and so does an overdue job, but with no free
  // minutes even an overdue one does not.
  expect(costs.canFinishFree(queue, left, fx({ freeSpeedMinutes: minutes }))).toBe(free);
});

test.each<[ItemType, SpeedKind, boolean]>([
  ["speedAny1h", "hero", true],
  ["speedBuild1h", "build", true],
  ["speedBuild1h", "hero", false],
  ["shield4h", "build", false],
])("%s fits the %s queue: %s", (item, queue, fits) => {
  expect(costs.speedupFits(item, queue)).toBe(fits);
});
