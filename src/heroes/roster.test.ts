/*
 * Checks the order of the roster, the step from one hero to the next, the choice of the opening
 * hero and the sorts of the collection. The expected names come from the real catalog, so a change
 * to its order or its values can change them.
 */
import { exampleHero } from "@/client/examplePlayer";
import { sortedHeroes } from "./collection/heroSorts";
import { heroBeside, openingHero, ownedFirst } from "./roster";

/**
 * `growth` is spread last and so overrides the example's level or rank.
 */
const own = (template: string, growth = {}) => ({ ...exampleHero, template, ...growth });
// as the server keeps them: in the order in which they joined
const heroes = [own("unicorn", { rank: 3 }), own("wayfarer"), own("bee", { level: 9 })];

test("the player's own heroes come first, and the last is followed by the first", () => {
  expect(ownedFirst(heroes).slice(0, 4)).toEqual(["wayfarer", "bee", "unicorn", "ranger"]);
  expect(heroBeside(heroes, "wayfarer", -1)).toBe("astronaut");
  expect(heroBeside(heroes, "astronaut", 1)).toBe("wayfarer");
});

// An asked hero needs to be in the catalog, not owned, as "ninja" shows. "constructor" is a name
// that plain objects inherit, so it must not pass for a hero. The unknown "duckling" is skipped,
// and an empty roster leads to the starter.
test.each([
  ["bee", heroes, "bee"],
  ["ninja", heroes, "ninja"],
  ["constructor", heroes, "unicorn"],
  [undefined, heroes, "unicorn"],
  [undefined, [own("duckling"), own("bee")], "bee"],
  [undefined, [], "wayfarer"],
])("asked for %s, the screen opens with the right hero", (asked, owned, template) => {
  expect(openingHero(asked, owned)).toBe(template);
});

const sorted = (sort: Parameters<typeof sortedHeroes>[1], owned = heroes) =>
  sortedHeroes(owned, sort, 0.05);

test("heroes sort five ways", () => {
  expect(sorted("biome").slice(0, 3)).toEqual(["wayfarer", "bee", "unicorn"]);
  expect(sorted("level")[0]).toBe("bee");
  expect(sorted("rank")[0]).toBe("unicorn");
  expect(sorted("strength").at(-1)).toBe("astronaut");
  expect(sorted("rarity", [own("wayfarer")]).slice(0, 4)).toEqual([
    "wayfarer",
    "astronaut",
    "unicorn",
    "ranger",
  ]);
});

test("heroes who are equally strong stay in the catalog's order", () => {
  // ten levels are worth as much as four ranks, but for the last digit of the sum
  const equal = [own("bee", { level: 15, rank: 2 }), own("ranger", { level: 5, rank: 6 })];
  // Bee is passed in first and must still come second, so neither the order of the input nor a
  // rounding difference may decide.
  expect(sorted("strength", equal).slice(0, 2)).toEqual(["ranger", "bee"]);
});
