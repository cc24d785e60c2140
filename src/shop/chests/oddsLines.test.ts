/*
 * Checks how a line of odds is split into glyph, heading and groups of chances.
 */
import { oddsLine } from "./oddsLines";

/**
 * Reduces the chances to pairs, so that `toEqual` compares the groups exactly.
 */
const groups = (text: string) =>
  oddsLine(text).groups.map((group) => group.map(({ text, percent }) => [text, percent]));

// The semicolon starts a new group, while a comma or "·" parts chances within one. The comma
// inside 1,150 must not split the number.
test("a roll's odds come in groups, and numbers stay whole", () => {
  const text = "📦 Each of 3 treat boxes: medium 30%, big 70%; snacks 45% · 600–1,150 blocks 35%";
  expect(oddsLine(text)).toMatchObject({ glyph: "📦", heading: "Each of 3 treat boxes" });
  expect(groups(text)).toEqual([
    [
      ["medium", "30%"],
      ["big", "70%"],
    ],
    [
      ["snacks", "45%"],
      ["600–1,150 blocks", "35%"],
    ],
  ]);
});

// Without a colon the whole text is the heading and there are no groups. A chance without a
// percentage gets null.
test.each([
  ["🎂 One Birthday Cake always", "🎂", "One Birthday Cake always", []],
  ["Always", null, "Always", []],
  ["💎 Sparkles: up to 300", "💎", "Sparkles", [[["up to 300", null]]]],
])("%s", (text, glyph, heading, rows) => {
  expect(oddsLine(text)).toMatchObject({ glyph, heading });
  expect(groups(text)).toEqual(rows);
});
