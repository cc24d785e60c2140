/*
 * Covers little buildings: which one a plot shows, why it cannot grow, what its levels cost and
 * bring, and how its bonus reads. The cases lean on the order of precedence, as several reasons or
 * buildings often apply at once and only one may win.
 */
import { examplePlayer } from "@/client/examplePlayer";
import type { BuildJob } from "@/client/records/player";
import { BUILDING_TYPES } from "@/rules";
import { littleLevels, littleReason, littleStats, plotState } from "./littleBuilding";

/**
 * Has no "little" plot, so it stands for a job on a big building.
 */
const job: BuildJob = { building: "barracks", toLevel: 2, startedAt: 0, completesAt: 1 };
const rich = { food: 1e9, ore: 1e9, gold: 1e9, gems: 0 };
const poor = { food: 0, ore: 0, gold: 0, gems: 0 };

test("a plot's own building comes before the one that was picked; plot 0 is a plot", () => {
  const little = [{ spot: 0, type: "mill" as const, level: 3 }];
  // Plot 0 would be lost to a check for truthiness, both when finding the building and when
  // matching the job.
  const own = { ...job, building: "mill" as const, little: 0 };
  expect(plotState({ little, buildQueue: own }, 0, "keep")).toEqual({
    kind: "mill",
    standing: true,
    level: 3,
    job: own,
  });
  const empty = { kind: "keep", standing: false, level: 0, job: null };
  expect(plotState({ little, buildQueue: own }, 1, "keep")).toEqual(empty);
  expect(plotState({ little, buildQueue: job }, 1, "keep")).toEqual(empty);
  expect(plotState({ little }, 1)).toBeNull();
});

test("the big building comes first, then the builders, then the treats", () => {
  const small = { buildings: { barracks: 2 } };
  const big = { buildings: { barracks: 25 } };
  // Starts from no treats, so every reason that is tested before the price has to win over an
  // empty purse.
  const reason = (level: number, me: object, have = poor) =>
    littleReason("barracks", level, me as never, have);
  // Growing from level 2 takes a camp of level 3; the camp has 2, and the busy builders stay
  // unmentioned.
  expect(reason(2, { ...small, buildQueue: job })).toEqual({
    reason: "Needs Training Camp Lv 3",
    short: null,
  });
  expect(reason(2, { ...big, buildQueue: job }).reason).toBe("Builders are busy");
  expect(reason(2, big)).toEqual({ reason: "Not enough treats", short: "ore" });
  expect(reason(2, big, rich)).toEqual({ reason: null, short: null });
  expect(reason(10, big, rich).reason).toBe("Fully grown");
});

test("the Playpen's and the Buddy Bench's levels", () => {
  // All buildings stand at level 25.
  const me = examplePlayer({ buildings: Object.fromEntries(BUILDING_TYPES.map((t) => [t, 25])) });
  const playpen = littleLevels("barracks", me);
  expect(playpen).toHaveLength(10);
  expect(playpen[0]).toMatchObject({ cost: { food: 0, ore: 84, gold: 0 }, timeSec: 4 });
  expect(playpen[9].timeSec).toBe(648);
  expect(new Set(playpen.map(({ gains }) => gains[0].value))).toEqual(new Set(["+1%"]));
  // Each entry is the difference in slots from the level below, so many are +0 and the ten add up
  // to 5.
  const benches = littleLevels("buddyHall", me).map(({ gains }) => gains[0].value);
  expect(benches.join(" ")).toBe("+2 +0 +1 +0 +0 +1 +0 +0 +1 +0");
});

test("bonuses now and next", () => {
  const stats = (level: number, standing: boolean) =>
    littleStats({ kind: "barracks", level, standing, job: null }).map(
      ({ label, value }) => `${label}: ${value}`,
    );
  // An empty plot has no level in its label, whereas one standing at level 0 does.
  expect(stats(0, false)).toEqual(["Now: Nothing yet", "Lv 1: +1% training speed"]);
  expect(stats(0, true)[0]).toBe("Now · Lv 0: Nothing yet");
  expect(stats(10, true)).toEqual(["Now · Lv 10: +10% training speed"]);
});
