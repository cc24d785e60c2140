/*
 * Checks what a building shows for its level, queue and stocks: badge colour, mark, countdown,
 * sign and picture. Each table row changes one circumstance of an example player, so the rows
 * together pin down which reason wins when several apply. The wall has its own table, as its sign
 * does not vanish once it is built.
 */
import { examplePlayer } from "@/client/examplePlayer";
import type { BuildJob, TrainJob } from "@/client/records/player";
import { BUILDING_TYPES, type BuildingType } from "@/rules";
import { colors } from "@/ui/theme";
import { buildingLook, buildingStatus, wallSign } from "./buildingStatus";

const rich = { food: 1e12, ore: 1e12, gold: 1e12, gems: 0 };
const poor = { food: 0, ore: 0, gold: 0, gems: 0 };
/**
 * A job ends at 100,000 ms. Giving `little`, even as 0, makes it the job of a small building of
 * that type and not of the big one.
 */
const job = (building: BuildingType, little?: number): BuildJob => ({
  building,
  little,
  toLevel: 7,
  startedAt: 0,
  completesAt: 100_000,
});
const levels = (level: number) => Object.fromEntries(BUILDING_TYPES.map((type) => [type, level]));

type Case = [
  string,
  BuildingType,
  Parameters<typeof examplePlayer>[0],
  typeof rich,
  { badgeColor: string; mark: "arrow" | "lock" | null; timeLeft?: string },
];

const ready: Case[4] = { badgeColor: colors.green, mark: "arrow" };
/**
 * Green without a mark: nothing but busy builders or training holds it back, so neither arrow nor
 * lock is due.
 */
const waits: Case[4] = { badgeColor: colors.green, mark: null };
const locked: Case[4] = { badgeColor: colors.red, mark: "lock" };
/**
 * The Playhouse is set after the spread, or levels(6) would put it back to 6.
 */
const six = { buildings: { ...levels(6), keep: 8 } };

// The poor rows show what outranks missing resources: at level 25 the building is maxed, and with
// a job of its own it is already growing, so both are gold and have no lock.
test.each<Case>([
  ["can grow", "mill", six, rich, ready],
  ["lacks resources", "mill", six, poor, locked],
  ["waits for builders alone", "mill", { ...six, buildQueue: job("quarry") }, rich, waits],
  ["waits for its own little twin", "mill", { ...six, buildQueue: job("mill", 0) }, rich, waits],
  ["trains babies", "barracks", { ...six, trainQueue: {} as TrainJob }, rich, waits],
  [
    "is as high as it gets",
    "mill",
    { buildings: levels(25) },
    poor,
    { ...waits, badgeColor: colors.gold },
  ],
  [
    "grows",
    "mill",
    { ...six, buildQueue: job("mill") },
    poor,
    { badgeColor: colors.gold, mark: null, timeLeft: "1m 05s" },
  ],
])("a building that %s", (_, type, owner, have, status) => {
  // The defaults fit a built, idle building, and the spread case overrides them. At 35,000 ms a
  // job has 65,000 ms to go, hence "1m 05s"; a case that names timeLeft must also be in work.
  expect(buildingStatus(type, examplePlayer(owner), have, 35_000)).toEqual({
    level: owner!.buildings![type],
    inWork: "timeLeft" in status,
    timeLeft: null,
    sign: null,
    ...status,
  });
});

// A ruin is drawn at 1.125 and a building site at 0.8. The Playhouse gets 0.8 even without a job,
// because it has no ruin picture to fall back on.
test.each<[BuildingType, number, BuildJob | null, string, number]>([
  ["mill", 0, null, "Snack Farm: Playhouse Lv 1", 1.125],
  ["hospital", 3, null, "Baby Hospital: Playhouse Lv 4", 1.125],
  ["mill", 1, null, "Repair Snack Farm", 1.125],
  ["mill", 1, job("mill"), "Building Snack Farm", 0.8],
  ["keep", 0, null, "Repair Playhouse", 0.8],
])(
  "a %s that was never built, under a Playhouse of level %i",
  (type, keep, buildQueue, sign, scale) => {
    const me = examplePlayer({ buildings: { keep, [type]: 0 }, buildQueue });
    expect(buildingStatus(type, me, rich, 0).sign).toBe(sign);
    // Any queue counts as work here, which holds because the only job in the table belongs to the
    // building under test.
    expect(buildingLook(type, 0, buildQueue !== null).scale).toBe(scale);
  },
);

// The rows follow the order of checks in wallSign: Playhouse too small, then already standing,
// then in work or not. A defence of 1250 is cut to 1.2k, not rounded up.
test.each<[object, string]>([
  [{ buildings: { keep: 1 } }, "🔒 Cookie Wall · Playhouse 2"],
  [{ buildings: { keep: 2 } }, "Build Cookie Wall"],
  [{ buildings: { keep: 2 }, buildQueue: job("wall") }, "Building Cookie Wall"],
  [{ buildings: { keep: 2, wall: 1 } }, "🛡️ 1.2k"],
])("the wall of %j", (owner, sign) => {
  expect(wallSign(examplePlayer(owner), 1250)).toBe(sign);
});
