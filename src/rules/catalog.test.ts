/*
 * Pins the game's data tables by their counts, key order, column sums and a few full texts, so
 * that a slip in one row shows up without a copy of the whole table. A deliberate change to a
 * price, a cost or the number of rows has to be carried over to the numbers here.
 */
import { TROOP_TYPES, TROOPS } from "./babies/troops";
import { BUILDING_TYPES, BUILDINGS } from "./buildings/buildings";
import { HEROES } from "./heroes/heroTemplates";
import { ITEM_TYPES, ITEMS, type ItemType } from "./items";
import { AVATARS } from "./players/avatars";
import { SHOP_PRICES } from "./shop/shopPrices";
import { MONSTERS } from "./world/monsters";
import { NODE_TYPES } from "./world/nodes";

const sum = (numbers: number[]) => numbers.reduce((total, n) => total + n, 0);

test("the tables are complete and in their order", () => {
  // Arrays are compared in order, so the table's rows must be written in the same order as the
  // list of types.
  expect(Object.keys(BUILDINGS)).toEqual(BUILDING_TYPES);
  expect(Object.keys(TROOPS)).toEqual(TROOP_TYPES);
  // The length and three positions stand in for the full list: an item inserted before index 19
  // moves both "gold100" and "eventKey".
  expect([ITEM_TYPES.length, ITEM_TYPES[0], ITEM_TYPES[19], ITEM_TYPES[85]]).toEqual([
    86,
    "teleport",
    "gold100",
    "eventKey",
  ]);
  expect([Object.keys(HEROES).length, Object.keys(AVATARS).length]).toEqual([14, 28]);
  // A building without an ore cost counts as 0.
  expect(sum(BUILDING_TYPES.map((type) => BUILDINGS[type].baseCost.ore ?? 0))).toBe(4770);
  expect(sum(TROOP_TYPES.map((kind) => TROOPS[kind].cost.food ?? 0))).toBe(4200);
  expect([Object.keys(SHOP_PRICES).length, sum(Object.values(SHOP_PRICES))]).toEqual([51, 62078]);
});

test("glyphs keep their invisible characters", () => {
  // The escapes spell out the zero-width joiner (U+200D) and the emoji selector (U+FE0F), which
  // nobody would miss in an editor. Without the joiner a glyph falls apart into two.
  expect([HEROES.mudfoot, HEROES.bogWitch, HEROES.pirate, HEROES.chef].map((h) => h.emoji)).toEqual(
    [
      "\u{1F9D4}\u200D\u2640\uFE0F",
      "\u{1F9D9}\u200D\u2640\uFE0F",
      "\u{1F3F4}\u200D\u2620\uFE0F",
      "\u{1F468}\u200D\u{1F373}",
    ],
  );
  const withSelector = [BUILDINGS.barracks, BUILDINGS.university, TROOPS.soldier, ITEMS.shield4h];
  // The selector has to come last, where it asks for the colored form of the sign before it.
  for (const { emoji } of [...withSelector, NODE_TYPES.ore]) expect(emoji).toMatch(/\uFE0F$/);
});

test("trips find a hero by name or emoji, so both are unique", () => {
  const heroes = Object.values(HEROES);
  // 14 heroes with a name and an emoji each make 28 values; any duplicate would shrink the set.
  expect(new Set(heroes.flatMap(({ name, emoji }) => [name, emoji])).size).toBe(28);
  for (const { shard } of heroes) expect(ITEMS[shard].name).toMatch(/ Sticker$/);
});

test.each<[ItemType, string, string]>([
  ["gold100", "100 Candy Box", "Adds 100 candy to your Playhouse. Boxes can't be snatched."],
  ["ore1m", "1M Blocks Box", "Adds 1,000,000 blocks to your Playhouse. Boxes can't be snatched."],
  [
    "speedAny3d",
    "3 Day General Sugar Rush",
    "Cuts 3 day off any timer: building, research, training, healing or a hero growing.",
  ],
  [
    "heroFeastBigMud",
    "Mud Pie Party Cake",
    "500 XP for a Mudlands hero (Little Revura eats any cake). Mudlands monsters and treat tiles drop them.",
  ],
  [
    "shield3d",
    "3 Day Bubble Shield",
    "A big bubble: nobody can start a pillow fight with your Playhouse for 3 days. A pillow fight with another Playhouse, a peek at one, or a balloon trip pops your shield, and after a pillow fight no shield can go up for 10-18 min.",
  ],
])("texts of %s", (item, name, description) => {
  expect(ITEMS[item]).toMatchObject({ name, description });
});

test("every biome has one plain monster", () => {
  const plain = Object.values(MONSTERS).filter(({ visitor, special }) => !visitor && !special);
  // The order counts too: it follows the rows of MONSTERS.
  expect(plain.map(({ biome }) => biome)).toEqual(["grass", "mud", "swamp", "lava"]);
});
