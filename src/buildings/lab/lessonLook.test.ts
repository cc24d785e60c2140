/*
 * Runs lessons through their states and compares the colors, sign and text that come out. A table
 * covers lessons read straight from the rules, and a second test covers one marked as still to
 * come by changing the rules for a moment.
 */
import { RESEARCH } from "@/rules";
import { lessonLook } from "./lessonLook";

const GOLD = "#ffd84a";
const RED = "#e8524a";

test.each<[string, string, number, string | null, boolean, object]>([
  ["open", "t1Strength", 3, null, false, { text: "3/10", sign: null, ring: "#e8b64c" }],
  ["a milestone", "marchCap1", 0, null, false, { text: "0/5", locked: false, ring: "#5fb4f0" }],
  ["a finished milestone", "marchCap1", 5, "Fully researched", false, { text: "MAX", ring: GOLD }],
  ["a blocked milestone", "marchCap1", 4, "Lab", false, { sign: "🔒", locked: false, ring: RED }],
  ["never begun", "t1Strength", 0, "Lab", false, { sign: "🔒", locked: true, pill: "#c0392b" }],
  ["in study", "t1Strength", 3, null, true, { text: "📚", pill: "#9b6be0" }],
  ["in study and blocked", "t1Strength", 3, "Lab", true, { pill: "#9b6be0", ring: RED }],
])("a lesson that is %s", (_state, id, level, blocker, queued, looks) => {
  // Paints shrink to their background colors, so a row names just the looks that matter to its
  // state.
  const { ring, pill, ...look } = lessonLook(id, level, blocker, queued);
  const shown = { ...look, ring: ring.backgroundColor, pill: pill.backgroundColor };
  expect(shown).toMatchObject(looks);
});

test("a lesson that is still to come is locked, not blocked", () => {
  const lesson = RESEARCH.t1Strength;
  lesson.comingSoon = true;
  const look = lessonLook("t1Strength", 0, "Coming soon", false);
  // RESEARCH is shared, so the flag goes before the expectations, which would skip this line if
  // they failed.
  delete lesson.comingSoon;
  expect(look).toMatchObject({ text: "SOON", sign: "🚧", locked: true });
  expect(look.ring.backgroundColor).toBe("#e8b64c");
});
