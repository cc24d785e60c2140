/*
 * Checks the chances and amounts of drops from hunting and gathering, before and after the easing
 * that lowers some chances in November 2026. Fixed draws sit close to either side of a threshold,
 * and fixed times choose the easing factor.
 */
import { setBalance } from "../balance";
import { draws } from "../testing";
import * as drops from "./drops";

/**
 * Months count from 0, so 10 is November: this is the day before easing starts, and AFTER falls
 * where the factor is 0.75.
 */
const BEFORE = Date.UTC(2026, 10, 1);
const AFTER = Date.UTC(2026, 10, 12);

afterEach(() => setBalance());

test("easing starts on the second", () => {
  const starts = ["2026-11-01T23:59:59Z", "2026-11-02T00:00:00Z", "2026-11-08T21:00:00Z"];
  expect(starts.map((at) => drops.dropEase(Date.parse(at)))).toEqual([1, 0.9, 0.8]);
  expect(drops.dropEase(AFTER)).toBe(0.75);
});

// The chance is 0.08 at level 1 and stops growing at level 10 with 0.26. A draw equal to the
// chance misses.
test.each([
  ["misses", 1, [0.08], BEFORE, null],
  ["level counts", 10, [0.25, 0.999], BEFORE, "shield7d"],
  ["level counts to 10 only", 50, [0.27], BEFORE, null],
  ["a speed-up draws once more", 1, [0.079, 0, 0.99], BEFORE, "speedAny5m"],
  ["a speed-up lost to easing", 1, [0.079, 0, 0.75], AFTER, null],
  ["others do not draw again", 1, [0.079, 30.5 / 255.5], AFTER, "brew200"],
])("item roll: %s", (_, level, numbers, now, item) => {
  const rng = draws(...numbers);
  expect(drops.rollItemDrop(level, rng, now)).toBe(item);
  expect(rng.left).toEqual([]);
});

test("the stated chance of an item is that of the roll", () => {
  expect(drops.itemDropChance(0, BEFORE)).toBeCloseTo(0.08, 12);
  // Only speed-ups are eased: they hold 76.5 of the 255.5 weight, and a quarter of that share is
  // lost.
  expect(drops.itemDropChance(11, AFTER)).toBeCloseTo(0.26 * (1 - (76.5 / 255.5) * 0.25), 12);
});

test("boxes: tier by level, resource by its own draw", () => {
  const tiers = [0.005, 0.1, 0.5].map((draw) => drops.rollToken("gold", 1, () => draw));
  expect(tiers).toEqual(["gold10k", "gold1k", "gold100"]);
  expect(drops.rollToken("ore", 10, () => 0.18)).toBe("ore100k");
  expect(drops.rollHuntToken(1, draws(0.29, 0.74, 0.5), BEFORE)).toBe("ore1k");
  // The same 0.29 that hits before easing misses here, and no further draw is made.
  expect(drops.rollHuntToken(1, draws(0.29), AFTER)).toBeNull();
});

test("sparkles, cakes, rattles and milk", () => {
  expect([0.3333, 0.34].map((draw) => drops.rollGems(1, () => draw))).toEqual([25, 0]);
  expect([0, 3, 4, 8].map(drops.feastAmount)).toEqual([1, 1, 2, 3]);
  expect([4, 5, 10].map(drops.relicAmount)).toEqual([1, 2, 3]);
  const at = (draw: number) => [
    drops.rollHuntFeast(4, () => draw),
    drops.rollGatherFeast(4, () => draw),
    drops.rollHuntRelics(5, () => draw),
    drops.rollGatherRelics(5, () => draw),
    drops.rollBrewToken(0.13, () => draw),
  ];
  // One row per draw and one column per function; a value turning to 0 or null shows that the draw
  // has reached that function's chance.
  expect([0.1, 0.13, 0.18, 0.22, 0.25].map(at)).toEqual([
    [2, 2, 2, 2, "brew50"],
    [2, 2, 2, 0, null],
    [2, 2, 0, 0, null],
    [2, 0, 0, 0, null],
    [0, 0, 0, 0, null],
  ]);
});

// Below level 5 one draw is enough, from level 5 the cake takes a second, and gems use none.
test.each([
  ["food", 1, [0.5], { food1k: 1 }],
  ["food", 7, [0.49, 0.3], { food10k: 1, heroFeast: 2 }],
  ["gold", 1, [0.9], { gold1k: 1 }],
  ["ore", 5, [0.9, 0.29], { ore1k: 1, heroFeastBig: 1 }],
  ["ore", 4, [0], { ore1k: 1, heroFeast: 2 }],
  ["gems", 9, [], {}],
] as const)("the last of a level %s tile, %d", (resource, level, numbers, reward) => {
  const rng = draws(...numbers);
  expect(drops.fullGatherReward(resource, level, rng)).toEqual(reward);
  expect(rng.left).toEqual([]);
});

test("a tile too poor for any box still gives the smallest", () => {
  setBalance({ economy: { tileSize: 0.1 } });
  expect(drops.fullGatherReward("food", 1, () => 0.9)).toEqual({ food1k: 1 });
});
