/*
 * Checks the timer rows and the idle count as plain data: a player goes in and labels, right-hand
 * texts, progress and places come out. The time is passed in as `NOW`, so no fake clock is needed.
 */
import { exampleHero, examplePlayer } from "@/client/examplePlayer";
import type { PlayerState } from "@/client/records/player";
import { emptyTroops } from "@/rules";
import { idleQueues, timerRows } from "./timerRows";

const NOW = 1_000_000_000;
const MINUTE = 60_000;
const rich = { food: 1e9, ore: 1e9, gold: 1e9, gems: 0 };

/**
 * Nobody is hurt and no free heals are left, so no heal row appears unless a test asks for one.
 * Changes replace whole fields: passing `buildings` drops the keep and university given here.
 */
const player = (changes: Partial<PlayerState> = {}) =>
  examplePlayer({
    buildings: { keep: 5, university: 2 },
    injured: emptyTroops(),
    freeHeal: { left: 0, resetsAt: 0 },
    ...changes,
  });
const rows = (changes: Partial<PlayerState>, resources = rich) =>
  timerRows(player(changes), resources, NOW);
/**
 * Gives undefined when the row is absent.
 */
const row = (key: string, changes: Partial<PlayerState>) =>
  rows(changes).find((found) => found.key === key);

test("an idle Playhouse invites to start", () => {
  expect(rows({}).map(({ label, right, action }) => [label, right, action])).toEqual([
    ["Builders are idle", "IDLE", "start"],
    ["Teachers are idle", "IDLE", "start"],
    ["Training Camp is idle", "IDLE", "start"],
  ]);
  expect(idleQueues(player())).toBe(3);

  const noLab = { buildings: { keep: 5 } };
  expect(row("research", noLab)).toMatchObject({
    label: "No Research Lab yet",
    right: "🔒",
    place: { building: "university" },
  });
  expect(idleQueues(player(noLab))).toBe(2);
});

test("idle builders go to the lowest building that can grow, else to the Playhouse", () => {
  // Mill and quarry tie at level 3, and the stable sort leaves the mill first. The other buildings
  // are listed because a missing one would count as level 0 and could win.
  const buildings = {
    keep: 5,
    mill: 3,
    quarry: 3,
    barracks: 4,
    wall: 5,
    heroHouse: 5,
    university: 5,
    hospital: 5,
    clanHall: 5,
    buddyHall: 5,
  };
  expect(rows({ buildings })[0].place).toEqual({ building: "mill" });
  const poor = { food: 0, ore: 0, gold: 0, gems: 0 };
  expect(rows({ buildings }, poor)[0].place).toEqual({ building: "keep" });
});

test("running jobs", () => {
  // 1 of 4 minutes has passed, hence 0.25 below.
  const job = { startedAt: NOW - MINUTE, completesAt: NOW + 3 * MINUTE };
  // Ended 1 ms ago but still in its queue: progress is held at 1 and the time left reads 0s.
  const over = { startedAt: NOW - MINUTE, completesAt: NOW - 1 };
  // Two heroes are growing. The ranger is listed first and gets the row, although the other one
  // ends sooner.
  const jobs = rows({
    buildQueue: { ...job, building: "mill", little: 0, toLevel: 2 },
    researchQueue: { ...over, research: "freeSpeed1", toLevel: 3 },
    trainQueue: { ...job, troop: "eliteHunter", count: 12 },
    healQueue: { ...job, troops: { ...emptyTroops(), recruit: 7 } },
    heroes: [
      exampleHero,
      { ...exampleHero, template: "ranger", evolveUntil: NOW + 45 * MINUTE },
      { ...exampleHero, evolveUntil: NOW + MINUTE },
    ],
    shieldLockUntil: NOW + MINUTE,
  });
  expect(jobs.map(({ label, right, progress }) => [label, right, progress])).toEqual([
    ["Cookie Stand → Lv 2", "3m 00s", 0.25],
    ["Quick Nap → Lv 3", "0s", 1],
    ["Upgrading 12 Big Kid Bug Catcher", "3m 00s", 0.25],
    ["Healing 7 babies", "3m 00s", 0.25],
    ["Rowan the Explorer → Tier 2", "45m 00s", 0.25],
    ["No bubbles after your pillow fight", "1m 00s", null],
  ]);
  expect(jobs[0].place).toEqual({ building: "mill" });
  expect(jobs[4]).toMatchObject({
    place: "heroes",
    params: { template: "ranger", section: "relics" },
  });
});

// Free heals count only with a hospital. A reset time equal to `NOW` already renews them, while
// one a millisecond later does not.
test.each([
  ["no hospital", {}, { left: 5, resetsAt: 0 }, "IDLE"],
  ["free heals left", { hospital: 1 }, { left: 5, resetsAt: 0 }, "🎁 FREE"],
  ["free heals used up", { hospital: 1 }, { left: 0, resetsAt: NOW + 1 }, "IDLE"],
  ["free heals renewed", { hospital: 1 }, { left: 0, resetsAt: NOW }, "🎁 FREE"],
])("hurt babies, %s", (_, buildings, freeHeal, right) => {
  const injured = { ...emptyTroops(), recruit: 12 };
  expect(row("heal", { buildings, freeHeal, injured })).toMatchObject({
    label: "12 babies hurt in the Baby Hospital",
    right,
  });
});
