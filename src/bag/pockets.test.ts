/*
 * Checks which pocket an item lies in, what a pocket lists and what its badge counts, all on plain
 * item counts without rendering.
 */
import { ITEM_TYPES } from "@/rules";
import { BAG_POCKETS, kindsIn, pocketItems, pocketOf } from "./pockets";

test.each([
  ["food1k", "resources"],
  ["brew50", "resources"],
  ["speedAny3d", "speedups"],
  ["shield8h", "shields"],
  ["teleport", "shields"],
  ["heroFeastDream", "heroes"],
  ["heroCoinRare", "heroes"],
  ["eventKey", "heroes"],
] as const)("%s lies in the pocket %s", (item, pocket) => {
  expect(pocketOf(item)).toBe(pocket);
});

test("a pocket shows what the player has or can buy", () => {
  // With nothing owned, what remains are the hero items that have a price.
  expect(pocketItems("heroes", {})).toEqual([
    "heroFeast",
    "heroFeastBig",
    "heroFeastMega",
    "heroRelic",
  ]);
  // The key has no price, so it shows up only once owned.
  expect(pocketItems("heroes", { eventKey: 2 }).at(-1)).toBe("eventKey");
  expect(pocketItems("resources", {})).not.toContain("gold100");
  expect(pocketItems("resources", { gold100: 1 })).toContain("gold100");
});

test("badges count kinds, not pieces, and every kind once", () => {
  // Three pieces of each kind: a badge that counted pieces would show 66 for the first pocket and
  // not 22.
  const all = Object.fromEntries(ITEM_TYPES.map((item) => [item, 3]));
  const counts = BAG_POCKETS.map(({ key }) => kindsIn(key, all));
  expect(counts).toEqual([22, 25, 7, 32]);
  // The shield belongs to another pocket and a count of 0 is not owned, which leaves one kind.
  expect(kindsIn("resources", { food1k: 3, shield4h: 1, gold1k: 0 })).toBe(1);
});
