/*
 * Follows a hunt from the monster's name to the loot. A kind and level give a strength, the
 * strength sets the needed power and the loot, and the ratio of a group's power to that need sets
 * the damage. Tests that change the shared balance depend on the reset after each test, as later
 * ones count on the default numbers.
 */
import { setBalance } from "../balance";
import { researchEffects } from "../lessons/effects";
import * as hunting from "./hunting";

const { huntDamage, huntPower, huntPowerFor, monsterLoot, monsterStrength } = hunting;

afterEach(() => setBalance());

test.each([
  ["goblins", "Grumpy Goblins", "titan:goblins"],
  ["titan:wolves", "Giant Mud Mucker", "titan:skeletons"],
  ["trolls", "Sheet Ghosts", "titan:wraiths"],
  ["toString", "Grumpy Goblins", "titan:goblins"],
  ["titan:nobody", "Giant Grumpy Goblin", "titan:goblins"],
])("%s is called %s", (kind, name, giant) => {
  expect(hunting.monsterName(kind)).toBe(name);
  expect(hunting.titanKind(kind)).toBe(giant);
});

test("plain monsters, visitors and what scores", () => {
  expect(["grass", "mud", "swamp", "lava", "sea"].map(hunting.monsterKindForBiome)).toEqual([
    "goblins",
    "skeletons",
    "wraiths",
    "dragon",
    "goblins",
  ]);
  const scoring = ["titan:skeletons", "bunnies", "sleepyDragon"].map(hunting.scoresDailyQuest);
  expect(scoring).toEqual([true, false, false]);
  expect(["bunnies", "titan:bunnies", "titan:goblins"].map(hunting.isGiantVisitor)).toEqual([
    false,
    true,
    false,
  ]);
  expect([5, 6, 8, 9].map(hunting.titanLevelFor)).toEqual([1, 2, 2, 3]);
});

// Giants look their strength up in a table of three levels, so level 0 reads the first entry and
// level 5 the last. Giant visitors keep their plain level.
test.each([
  ["goblins", 7, 7],
  ["titan:goblins", 0, 5.5],
  ["titan:goblins", 2, 7.5],
  ["titan:goblins", 5, 9.5],
  ["titan:sleepyDragon", 1, 5],
  ["titan:cribVampire", 5, 9],
  ["titan:pumpkins", 3, 3],
  ["cribGuard", 6, 6],
])("%s of level %d has strength %d", (kind, level, strength) => {
  expect(monsterStrength(kind, level)).toBe(strength);
});

test("needed power: the table where it has both neighbours, else the formula", () => {
  const needs = [1, 2, 3, 4, 6, 7.5, 10].map(hunting.monsterRequiredPower);
  expect(needs).toEqual([
    200,
    460,
    1058,
    2433,
    16791,
    Math.round(Math.sqrt(50373 * 151119)),
    1360071,
  ]);
  // Level 6 has a table entry but level 5 has none, so the formula steps in for 5.5.
  expect(hunting.monsterRequiredPower(5.5)).toBe(Math.round(200 * 2.3 ** 4.5));
  // JSON keys are texts
  setBalance(JSON.parse('{"monsters":{"power":{"1":50}}}'));
  expect(hunting.monsterRequiredPower(1)).toBe(50);
});

test("hunters' lessons and bonuses add up to a group's power", () => {
  expect(huntPower({ recruit: 10, hunter: 10 })).toBe(100);
  // The bonus of 1 doubles 152.1 to 304.2, and rounding comes only at the end.
  const fx = researchEffects({ t3Strength: 10, t3Ability: 10 });
  // 10 × 6 × 1.5 × 1.3 × 1.3
  expect(huntPower({ hunter: 10 }, 1, fx)).toBe(304);
});

test("damage grows from just enough power to the top", () => {
  // Damage climbs from 10 at the needed 200 to 25 at 2.5 times that. 300 is a third of the way,
  // hence 15.
  expect([199, 200, 300, 500, 9999].map((power) => huntDamage(power, 1))).toEqual([
    0, 10, 15, 25, 25,
  ]);
  expect(huntDamage(500, 1, false, 2)).toBe(27);
  expect(huntDamage(hunting.monsterRequiredPower(7.5), 7.5, true)).toBe(1);
  // The inverse of the damage curve: 17.5 is halfway, so 200 × 1.75 = 350. Damages outside the
  // range are held to its ends.
  expect([10, 25, 17.5, 30, 1].map((damage) => huntPowerFor(1, damage))).toEqual([
    200, 500, 350, 500, 200,
  ]);
  // With least and top damage equal the share would be 0 / 0, so the needed power alone must come
  // back.
  setBalance({ monsters: { minDamage: 25 } });
  expect(huntPowerFor(1, 25)).toBe(200);
});

test("the top damage can grow", () => {
  const fx = { ...researchEffects(), maxDamage: 1, hunterMaxDamage: 2, hunterTitanDamage: 0.5 };
  const withHunters = { hunter: 1 };
  expect(hunting.huntMaxBonus(fx, withHunters, false)).toBe(3);
  expect(hunting.huntMaxBonus(fx, { recruit: 1, hunter: 0 }, false)).toBe(1);
  expect(hunting.huntMaxBonus(fx, {}, true, "titan:sleepyDragon")).toBe(3);
  // Against giants the general `maxDamage` and `hunterMaxDamage` don't count.
  expect(hunting.huntMaxBonus(fx, withHunters, true, "titan:goblins")).toBe(0.5);
});

test.each([
  ["goblins", 1, 1500, 1500],
  ["titan:goblins", 2, 62778, 62778],
  ["pumpkins", 1, 1500, 3000],
  ["titan:pumpkins", 1, 4500, 9000],
])("%s of level %d leaves %d treats and %d candy", (kind, level, treats, gold) => {
  expect(monsterLoot(kind, level)).toEqual({ food: treats, ore: treats, gold, gems: 0 });
});

test("sparkles of giants and visitors", () => {
  expect([0, 2, 7].map((level) => hunting.titanKillGems(level))).toEqual([1000, 2000, 3000]);
  // A giant visitor gives 200 × 4, while a plain one reads the giants' table, where level 4 is
  // held to the third entry.
  expect(["titan:snowmen", "snowmen"].map((kind) => hunting.titanKillGems(4, kind))).toEqual([
    800, 3000,
  ]);
  expect(hunting.titanPileGems(3)).toBe(2000);
  // 10 × 4 × 0.3 = 12, plus 5 × 4 for falling asleep; the giant below gets 10 × 4 × 3 and no
  // extra.
  expect(hunting.visitorGems("bunnies", 4, 10, true)).toBe(32);
  expect(hunting.visitorGems("titan:bunnies", 4, 10, true)).toBe(120);
  expect(hunting.monsterRewards(5.5).gold).toBe(9300);
});
