/*
 * Checks the texts that a hero's level, tier and XP lead to, and the bonus line for one land or
 * for all of them.
 */
import { exampleHero } from "../../client/examplePlayer";
import { heroBonusText, heroProgress } from "./heroTexts";

test.each([
  { level: 5, tier: 1, xp: 1000, text: "81 / 394 XP to Lv 6" },
  {
    level: 20,
    tier: 2,
    xp: 12_000,
    text: "Lv 20 is the top of Tier 2: clip on rattles to tier up",
  },
  { level: 100, tier: 10, xp: 999_999, text: "Max level" },
])("a hero of level $level: $text", ({ text, ...growth }) => {
  const progress = heroProgress({ ...exampleHero, ...growth });
  expect(progress.text).toBe(text);
  // The fraction is absent at level 100 alone; a hero held at the top of a tier still has one.
  expect(progress.fraction === undefined).toBe(growth.level === 100);
});

test("a hero's bonus names its land", () => {
  const ranger = { ...exampleHero, template: "ranger" };
  expect(heroBonusText(ranger, 0)).toMatch(/^\+\d+% strength & toughness in 🌿 Grassland$/);
  expect(heroBonusText(exampleHero, 0)).toMatch(/in every land$/);
  // `parseInt` takes the plus sign and stops at the percent sign.
  const percent = (leadership: number) => parseInt(heroBonusText(exampleHero, leadership));
  expect(percent(0.1) - percent(0)).toBe(10);
});
