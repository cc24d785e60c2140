/*
 * Checks when each tutorial step counts as done, how step numbers map to rows, and how long jobs
 * take while a step runs.
 */
import { TUTORIAL_STEPS, tutorialJobSec, tutorialOver, tutorialStep } from "./tutorial";

const fresh = { buildings: { keep: 1 }, buildQueue: null, marks: [] };
/**
 * The building is queued but has no level yet, which must already count as started.
 */
const building = (type: "mill" | "barracks") => ({
  ...fresh,
  buildQueue: { building: type, toLevel: 1 },
});

test.each([
  ["nothing done", fresh, []],
  ["a plot monster asleep", { ...fresh, marks: ["guardian"] }, ["guardian"]],
  ["a giant asleep", { ...fresh, marks: ["titan"] }, ["guardian"]],
  ["the Snack Farm on its way", building("mill"), ["kitchen"]],
  ["the Snack Farm standing", { buildings: { mill: 1 }, marks: [] }, ["kitchen", "speedup"]],
  ["a speed-up used", { ...fresh, marks: ["speedup"] }, ["speedup"]],
  ["the Training Camp on its way", building("barracks"), ["daycare"]],
  ["trained and tickled", { ...fresh, marks: ["train", "hunt"] }, ["train", "hunt"]],
])("steps done: %s", (_, progress, done) => {
  // Each step is judged by itself, not in sequence, so a standing Snack Farm completes both
  // `kitchen` and `speedup`.
  expect(TUTORIAL_STEPS.filter((step) => step.done(progress)).map(({ key }) => key)).toEqual(done);
});

test("steps run from 1 to 6", () => {
  const keys = [0, 1, 6, 7, 1000].map((step) => tutorialStep({ step })?.key);
  expect(keys).toEqual([undefined, "guardian", "hunt", undefined, undefined]);
  expect([0, 6, 7, 1000].map(tutorialOver)).toEqual([false, false, true, true]);
});

test("jobs are short in the tutorial, but for the build that a speed-up finishes", () => {
  // Step 2 is the Snack Farm and keeps its 300 seconds; steps 1 and 4 are cut to 8.
  const times = [undefined, 0, 1, 2, 4, 7].map((step) => tutorialJobSec(300, step));
  expect(times).toEqual([300, 300, 8, 300, 8, 300]);
  // The limit only shortens: a 5 second job stays at 5.
  expect(tutorialJobSec(5, 4)).toBe(5);
});
