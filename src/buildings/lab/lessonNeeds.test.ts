/*
 * Covers what a lesson takes, whether it can start and how its bonus reads. Most cases use
 * t2Unlock, because it has required lessons, a troop and three prices at once. The helpers build a
 * player and shorten the needs to label and state, so a failure shows plain rows.
 */
import { examplePlayer } from "@/client/examplePlayer";
import { bonusLabel, bonusValue, lessonNeeds, lessonStart } from "./lessonNeeds";

const rich = { food: 1e7, ore: 1e7, gold: 1e7, gems: 0 };
/**
 * The changes are spread last, so they can add a research queue or replace the buildings given
 * here.
 */
const student = (research = {}, changes = {}) =>
  examplePlayer({ buildings: { university: 7, barracks: 14 }, research, ...changes });
const job = (research: string) => ({ research, toLevel: 1, startedAt: 0, completesAt: 1 });
const rows = (...needs: Parameters<typeof lessonNeeds>) =>
  lessonNeeds(...needs).map(({ label, ok }) => [label, ok]);

test("the needs of a lesson in their order", () => {
  const me = student({ marchCap2: 10 }, { researchQueue: job("bubbleBath") });
  // The 3,999.9 ore must neither read as 4,000 nor count as enough.
  expect(rows("t2Unlock", me, { ...rich, ore: 3999.9 })).toEqual([
    ["Research Lab Lv 4", true],
    ["Trip Size Lv 10", true],
    ["Peeking Lv 1", false],
    ["Toddlers also need Training Camp Lv 15", false],
    ["Teachers busy: bubbleBath", false],
    ["10M / 7,500", true],
    ["3,999 / 4,000", false],
    ["10M / 750", true],
  ]);
});

test("lessons of a hidden branch are still to come", () => {
  const needs = lessonNeeds("heroTraining", student(), rich);
  expect(needs[1].label).toBe("Coming soon: this part of the game is still being built");
  expect(lessonStart(needs)).toEqual({ can: false, short: null });
});

/**
 * Exactly the two lessons that t2Unlock requires, so that only resources or teachers can still be
 * missing.
 */
const ready = { marchCap2: 10, scouting: 1 };

test.each([
  ["with all there is", ready, {}, {}, true, null],
  ["with too little of two resources", ready, { food: 0, gold: 0 }, {}, false, "food"],
  ["with a lesson missing as well", { marchCap2: 10 }, { food: 0 }, {}, false, null],
  ["with busy teachers", ready, {}, { researchQueue: job("marchCap1") }, false, null],
])("a lesson %s", (_case, research, less, changes, can, short) => {
  // Amounts in "less" override the rich ones; with food and gold both at 0, food is named because
  // its row comes first.
  const needs = lessonNeeds("t2Unlock", student(research, changes), { ...rich, ...less });
  expect(lessonStart(needs)).toEqual({ can, short });
});

test.each([
  ["t1Strength", 4, "+12%", "Crawler strength"],
  ["sleepover", 20, "+20,000", "Clan mates' babies your Playhouse can hold"],
  ["grassBuddyGifts", 3, "+0.75%", "Strength & toughness you give your owner in Grassland"],
])("the bonus of %s at level %i", (id, level, value, label) => {
  expect([bonusValue(id, level), bonusLabel(id)]).toEqual([value, label]);
});
