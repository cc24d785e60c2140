/*
 * Checks who may act on whom in a clan and what its chests hold. Chest rolls get their random
 * numbers from the test, so each result is exact.
 */
import { draws } from "../testing";
import * as clans from "./clans";

test("members kick only those below them, moderators and up", () => {
  const pairs = [
    [3, 2],
    [4, 3],
    [3, 3],
    [2, 1],
  ];
  expect(pairs.map(([mine, theirs]) => clans.canKick(mine, theirs))).toEqual([
    true,
    true,
    false,
    false,
  ]);
});

// Nobody changes an equal or higher rank, not even a leader another leader's; moderators promote
// to 2 at most.
test.each([
  [4, 3, 4, true],
  [4, 4, 3, false],
  [4, 2, 0, false],
  [4, 2, 5, false],
  [3, 1, 2, true],
  [3, 2, 3, false],
  [3, 1, 1, false],
  [2, 1, 2, false],
])("rank %d gives a rank %d the rank %d: %s", (mine, theirs, to, may) => {
  expect(clans.canSetRank(mine, theirs, to)).toBe(may);
});

test("the Clan House holds clan chests", () => {
  expect([-3, 0, 1, 10].map(clans.clanChestCap)).toEqual([5, 5, 7, 25]);
});

test("clan chests grow with the level, from 1 to 10", () => {
  // Draws of 0 give the least amount, 300 × 0.75 = 225, but also the sparkles, which come below
  // 0.5.
  const least = { items: { speedAny5m: 1 }, resources: { food: 225 }, gems: 25 };
  expect(clans.rollClanChest(0, () => 0)).toEqual(least);
  expect(clans.rollClanChest(15, () => 0)).toEqual({ ...least, resources: { food: 2250 } });
  // the number of speed-ups is drawn only for the short ones
  const long = draws(0.75, 0.99, 0.99, 0.99);
  expect(clans.rollClanChest(1, long)).toEqual({
    items: { speedAny1h: 1 },
    resources: { gold: 37 },
    gems: 0,
  });
  // Nothing left over means that exactly four numbers were drawn.
  expect(long.left).toEqual([]);
});
