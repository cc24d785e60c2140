/*
 * Checks the arithmetic of shade and the mark and colour that an event gets from its season or
 * kind.
 */
import { setSeasons } from "@/rules";
import { season } from "@/rules/testing";
import { cardLook, kindColor, shade } from "./cardLook";

// For the third row, red 4a is 74, and 74 + 181 × 0.16 rounds to 103, which is 67. The last row
// keeps a leading zero.
test.each([
  ["#000000", 0.5, "#808080"],
  ["#ffffff", -0.5, "#808080"],
  ["#4a6fe0", 0.16, "#6786e5"],
  ["#0a0000", 0, "#0a0000"],
])("%s shaded by %d is %s", (color, amount, shaded) => expect(shade(color, amount)).toBe(shaded));

test.each([
  ["day:2026-05-11", "daily", "🥧", "#45b86b"],
  ["hour:5", "power", "💪", "#4a9df0"],
  ["hour:5", "juggling", "⏰", "#4a9df0"],
  ["season:spooky", "season", "🎃", "#000000"],
  ["loop:spooky:2", "loop", "🎃", "#000000"],
  ["loop:gone:2", "loop", "⏰", "#4a9df0"],
])("%s of kind %s is marked by %s", (id, kind, mark, color) => {
  setSeasons([season()]);
  expect(cardLook({ id, kind }).mark).toBe(mark);
  expect(kindColor({ id, kind })).toBe(color);
});
