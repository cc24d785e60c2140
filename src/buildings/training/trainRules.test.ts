/*
 * Checks the training rules on small example players: what locks a kind, which sources it can grow
 * from, how many are picked at first and what a plan costs. The helpers set only the camp level,
 * the troops and the tutorial, and `examplePlayer` fills in the rest. Costs and times are written
 * out as numbers, so a change of balance in the game's rules shows up here too.
 */
import { examplePlayer } from "@/client/examplePlayer";
import type { PlayerState } from "@/client/records/player";
import {
  emptyTroops,
  researchEffects,
  STARTING_TROOPS,
  TUTORIAL_STEPS,
  type Resources,
  type TroopType,
} from "@/rules";
import {
  sourceInEffect,
  sourcesOf,
  startAmount,
  trainLock,
  trainPlan,
  type Source,
} from "./trainRules";

/**
 * Effects without any research, so the expected numbers are the plain ones.
 */
const fx = researchEffects({}, [], {});
const food = (amount: number): Resources => ({ food: amount, ore: 0, gold: 0, gems: 0 });
/**
 * Kinds that aren't named count as zero, not as missing.
 */
const home = (troops: Partial<PlayerState["troops"]>) => ({
  troops: { ...emptyTroops(), ...troops },
});
/**
 * `changes` come last and therefore win over the camp level and troops given before them.
 */
const trainer = (barracks: number, troops = {}, changes: Partial<PlayerState> = {}) =>
  examplePlayer({ buildings: { barracks }, ...home(troops), ...changes });

// The camp level is checked before the lesson: a soldier at level 14 is told about the camp even
// with `t2Unlock` learned. Only the lock that a lesson can open carries a `lesson`.
test.each<[TroopType, number, Record<string, number>, string | undefined, string | undefined]>([
  ["recruit", 1, {}, undefined, undefined],
  ["recruit", 0, {}, "🔒 Unlocks at Training Camp Lv 1", undefined],
  ["soldier", 14, { t2Unlock: 1 }, "🔒 Unlocks at Training Camp Lv 15", undefined],
  ["soldier", 15, {}, "🔒 Learn Toddler Unlock in the Research Lab to train them", "t2Unlock"],
  ["soldier", 15, { t2Unlock: 1 }, undefined, undefined],
  [
    "eliteHunter",
    23,
    {},
    "🔒 Unlocks at Training Camp Lv 24, promoted from Bug Catchers",
    undefined,
  ],
])("the lock of %s at camp level %i with %j", (kind, barracks, research, text, lesson) => {
  const lock = trainLock(kind, { buildings: { barracks }, research });
  expect([lock?.text, lock?.lesson]).toEqual([text, lesson]);
});

// Hunters are offered to `eliteHunter` though none are at home, because they are its
// `upgradeFrom`. Recruits appear because five are there, and the defenders are no source for
// either higher kind.
test("babies grow from the kinds at home; Big Kids never start anew", () => {
  const babies = home({ recruit: 5, defender: 3 });
  expect(sourcesOf("recruit", babies)).toEqual([null]);
  expect(sourcesOf("hunter", babies)).toEqual([null, "recruit"]);
  expect(sourcesOf("eliteHunter", babies)).toEqual(["recruit", "hunter"]);
});

// `undefined` means that nothing was chosen, while `null` is a real choice of new babies. A choice
// that doesn't fit falls back to `upgradeFrom`, or to `null` for kinds without one.
test.each<[string, TroopType, Source | undefined, Source]>([
  ["nothing chosen", "hunter", undefined, null],
  ["nothing chosen for a Big Kid", "eliteHunter", undefined, "hunter"],
  ["a kind at home", "hunter", "recruit", "recruit"],
  ["a kind with none at home", "hunter", "soldier", null],
  ["new babies", "soldier", null, null],
  ["new babies for a Big Kid", "eliteHunter", null, "hunter"],
])("with %s the source of %s is the right one", (_case, kind, chosen, source) => {
  expect(sourceInEffect(kind, home({ recruit: 5 }), chosen)).toBe(source);
});

// A recruit costs 80 snacks: 799 pay for 9, none still gives 1, and 100,000 would pay for 1,250
// but the camp takes 60 at once.
test("at first as many are picked as can be paid for, in the tutorial at most ten", () => {
  const start = (snacks: number, me = trainer(1)) =>
    startAmount("recruit", null, me, food(snacks), fx);
  expect([start(0), start(799), start(100_000)]).toEqual([1, 9, 60]);
  // Steps count from 1, hence the added one.
  const step = TUTORIAL_STEPS.findIndex(({ key }) => key === "train") + 1;
  const pupil = trainer(1, {}, { tutorial: { step, marks: [] } });
  expect([start(799, pupil), start(100_000, pupil)]).toEqual([9, 10]);
});

// Asking for 99 is cut to the 60 of a level 1 camp. Promoting ten recruits straight to
// `eliteHunter` costs 11,600 and not the 7,500 that hunters need, and takes longer.
test.each<[TroopType, Source, number, number, number, number, number]>([
  ["recruit", null, 60, 1, 60, 4800, 600],
  ["recruit", null, 99, 1, 60, 4800, 600],
  ["eliteHunter", "hunter", 10, 24, 10, 7500, 837],
  ["eliteHunter", "recruit", 10, 24, 10, 11_600, 1209],
])(
  "%s from %s, %i wanted at camp level %i",
  (kind, from, wanted, camp, amount, snacks, seconds) => {
    // Forty of both sources are plenty for ten, so the supply at home limits no row.
    const me = trainer(camp, { hunter: 40, recruit: 40 });
    const plan = trainPlan(kind, from, wanted, me, food(5000), fx);
    expect(plan).toMatchObject({ amount, seconds, needs: food(snacks), note: "" });
    expect(plan.short).toBe(snacks > 5000 ? "food" : null);
  },
);

// The eight wanted shrink to 0, but cost is counted for at least one baby, which gives 750.
test("with nobody to promote the price of one shows beside a note", () => {
  const plan = trainPlan("eliteHunter", "hunter", 8, trainer(24, STARTING_TROOPS), food(0), fx);
  expect(plan).toMatchObject({ amount: 0, max: 0, needs: food(750) });
  expect(plan.note).toBe("No Bug Catchers at home to grow up");
});

// Sixty recruits take 600 seconds in the table above; in this tutorial step ten are done in 8.
test("a tutorial's training takes eight seconds at most", () => {
  const me = trainer(1, {}, { tutorial: { step: 5, marks: [] } });
  expect(trainPlan("recruit", null, 10, me, food(5000), fx).seconds).toBe(8);
});
