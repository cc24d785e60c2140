/*
 * Checks how heroes, lessons and land add to a trip, then how that bonus turns into strength,
 * assault options and tickle damage. `fx` overrides a few fields of the plain effects with numbers
 * that all differ, so an expected sum shows which fields went into it.
 */
import { researchEffects } from "../lessons/effects";
import { tickleDamage } from "./hunting";
import { assaultOptions, babyStrength, bonusTogether, tripBonus } from "./tripStrength";

const plain = researchEffects();
const fx = {
  ...plain,
  attack: 0.1,
  defense: 0.2,
  monsterPower: 0.03,
  titanPower: 0.05,
  gatherSpeed: 0.3,
  leadership: 0.01,
  biome: { ...plain.biome, mud: { ...plain.biome.mud, power: 0.02, gather: 0.04 } },
};
/** At home in the mud, and no gatherer. */
const mudfoot = { template: "mudfoot", level: 1, rank: 1, tier: 1 };
/** At home in the grass, and one. */
const ranger = { template: "ranger", level: 1, rank: 1, tier: 1 };

test.each([
  ["castle", "", 0.26, 0.1, 0.02],
  ["monster", "goblins", 0.26, 0.13, 0.02],
  ["monster", "titan:goblins", 0.26, 0.18, 0.02],
  ["node", "food", 0.12, 0.3, 0.04],
])("what helps at a %s %s in the mud", (kind, subtype, heroes, lessons, land) => {
  const bonus = tripBonus({ kind, subtype }, "mud", [mudfoot, ranger], {}, fx);
  expect(bonus.heroes).toBeCloseTo(heroes);
  expect(bonus.lessons).toBeCloseTo(lessons);
  expect(bonus.land).toBeCloseTo(land);
});

test("heroes raise what lessons and land add up to", () => {
  const bonus = { heroes: 0.5, lessons: 0.1, land: 0.1 };
  expect(bonusTogether(bonus)).toBeCloseTo(0.8);
  const strength = (kind: string) =>
    babyStrength({ kind, subtype: "goblins" }, { attacker: 10, hunter: 10 }, bonus, plain);
  // At a castle the attackers count half again, at a crib the hunters; either way the score is
  // 150, and 150 * 1.8 = 270.
  expect(["monster", "castle", "crib"].map(strength)).toEqual([270, 270, 270]);
  const { attackBonus, defenseBonus } = assaultOptions(bonus, fx);
  // In floating point 0.2 + 0.1 lands a hair above 0.3, so an exact comparison would fail.
  expect([attackBonus, defenseBonus]).toEqual([0.2, expect.closeTo(0.3)]);
});

test("a tickle takes no more than the monster has left", () => {
  const goblins = { subtype: "goblins", level: 1, amount: 12.5 };
  // The last power would tickle for more than 12.5, so the monster's remaining amount caps it.
  const damage = [199, 200, 9999].map((power) => tickleDamage(goblins, {}, power, plain));
  expect(damage).toEqual([0, 10, 12.5]);
});
