/*
 * Checks the price, limit, swap rotation and daily-notes rules of the shop's chests, then what
 * opening a chest yields. Price tests replace the balance table through setBalance, which is
 * shared state, so it is reset after each test. Roll tests pass a scripted list of draws in place
 * of a random source: the list throws when a roll asks for more, and an empty left array shows
 * that nothing remained. Together these pin both the rewards and the number of draws, so adding,
 * dropping or reordering a draw in a roll can break the expectations here.
 */
import { setBalance } from "../balance";
import { heroShopToday } from "../heroes/heroCoins";
import type { ItemCounts } from "../items";
import type { LootableResource } from "../resources";
import { draws } from "../testing";
import { boxes, rollChest, TREAT_VALUE } from "./chestRolls";
import * as chests from "./chests";
import { clanPacksToday } from "./clanPacks";
import { keyChestBoostToday, keyChestFreeToday } from "./keyChests";

// Later tests count on the stock prices, so the overrides made inside a test must not outlive it.
afterEach(() => setBalance());

test("prices climb with the openings of the day", () => {
  const prices = (chest: chests.ChestKey) =>
    [0, 1, 2, 3, 4].map((n) => chests.chestPrice(chest, n));
  // Five openings against four listed steps: the index is capped at the last one, so the fifth
  // opening costs 1000 again.
  expect(prices("birthdayBox")).toEqual([100, 200, 500, 1000, 1000]);
  expect(prices("royalChest")).toEqual([1000, 2000, 5000, 5000, 5000]);
  expect(prices("toyBox")).toEqual([0, 0, 0, 0, 0]);
  // A swap chest has no price list, so its fixed price comes back whatever the openings or the
  // level.
  expect(chests.chestPrice("swapOre", 0, 12)).toBe(1_000_000);
  // Power is price over base price: 300 / 300 for the first opening and 1000 / 300 for the third.
  expect([0, 2].map((n) => chests.chestPower("heroGems", n))).toEqual([1, 1000 / 300]);
  // The royal chest has a base of 200 and a first price of 1000, so even its first opening has
  // power 5.
  expect(chests.chestPower("royalChest", 0)).toBe(5);
  expect(chests.chestPower("swapGold", 0)).toBe(1);

  // A one-step list replaces the whole default list, so that step repeats for every opening.
  setBalance({ shop: { chestPrices: { birthdayBox: [150] } } });
  expect(prices("birthdayBox")).toEqual([150, 150, 150, 150, 150]);
  expect(prices("royalChest")[0]).toBe(1000);
});

test("only swap chests and the coin chest open once a day", () => {
  // Neither a price list nor the Toy Box's timer applies to these four; filtering keeps the order
  // of CHEST_KEYS.
  const once = chests.CHEST_KEYS.filter((chest) => chests.chestLimit(chest) === 1);
  expect(once).toEqual(["swapGold", "swapFood", "swapOre", "heroCoins"]);
  expect(chests.chestLimit("toyBox")).toBe(Infinity);
});

test("swap chests take turns with the treat that they cost", () => {
  const days = ["1970-01-01", "1970-01-02", "1970-01-03", "1970-01-04"];
  const pays = (chest: chests.ChestKey) => days.map((day) => chests.swapPays(chest, day));
  // For slot 0 on day 0 the turn is (0 - 0 - 1) % 3 = -1, which adding 3 lifts to index 2, gold.
  // Each later day steps one back through food, ore, gold.
  expect(pays("swapGold")).toEqual(["gold", "ore", "food", "gold"]);
  expect(pays("swapFood")).toEqual(["food", "gold", "ore", "food"]);
  expect(pays("swapOre")).toEqual(["ore", "food", "gold", "ore"]);
  expect(pays("toyBox")).toEqual([undefined, undefined, undefined, undefined]);
  // On day 1 this chest costs ore, so the name is built from its size and the word for ore, not
  // from its fixed name.
  expect(chests.chestName("swapGold", days[1])).toBe("Small Block Swap");
  expect(chests.chestName("royalChest", days[1])).toBe("Royal Crib Chest");
});

test("notes of another day count as empty", () => {
  // Every field differs from its empty value, so a reader that ignored the day would be noticed.
  const notes = {
    day: "2026-05-09",
    opens: { toyBox: 2 },
    freeAt: 5,
    keyFree: true,
    keyBoost: true,
    packs: ["milk_party"],
    bought: { ranger: 1 },
  };
  const read = (day: string, from?: typeof notes) => [
    chests.chestOpensToday(from, day),
    chests.freeChestReadyAt(from, day),
    keyChestFreeToday(from, day),
    keyChestBoostToday(from, day),
    clanPacksToday(from, day),
    heroShopToday(from, day),
  ];
  const fresh = [{}, 0, true, true, [], {}];
  expect(read("2026-05-09", notes)).toEqual([
    { toyBox: 2 },
    5,
    false,
    false,
    ["milk_party"],
    { ranger: 1 },
  ]);
  expect(read("2026-05-10", notes)).toEqual(fresh);
  expect(read("2026-05-10")).toEqual(fresh);
  // Notes of the right day may lack every field; each reader then falls back to the same values as
  // without notes.
  expect(read("2026-05-09", { day: "2026-05-09" } as typeof notes)).toEqual(fresh);
});

// Larger boxes are filled first. The 500 ore left over from 1500 is dropped, yet 50 gold, less
// than the smallest box, still gives one.
test.each<[LootableResource, number, ItemCounts]>([
  ["gold", 25000, { gold10k: 2, gold1k: 5 }],
  ["ore", 1500, { ore1k: 1 }],
  ["gold", 50, { gold100: 1 }],
])("%s worth %d in boxes", (treat, amount, packed) => {
  const items: ItemCounts = {};
  boxes(items, treat, amount);
  expect(items).toEqual(packed);
});

test("chests give what the draws say, in their order", () => {
  // the range of sparkles first, the sparkles last
  const toyBox = draws(0.96, 0.5, 0.85, 0.9, 0.25);
  expect(rollChest("toyBox", 1, toyBox)).toEqual({
    gems: 150,
    items: { speedAny5m: 1, gold1k: 1 },
  });
  const birthday = draws(0, 0, 0.99, 0.59, 0, 0.6, 0, 0.24, 1 / 9);
  expect(rollChest("birthdayBox", 1, birthday)).toEqual({
    gems: 4,
    items: { speedAny1h: 1, speedAny24h: 1, food10k: 1, food1k: 1, heroFeast: 1, heroFeastBig: 1 },
  });
  const coins = draws(0.5, 1);
  expect(rollChest("heroGems", 1, coins, 2)).toEqual({ items: { heroCoinUncommon: 83 } });
  // draws only throws when it runs out, so unused numbers have to be checked separately.
  expect([toyBox, birthday, coins].flatMap(({ left }) => left)).toEqual([]);
  expect(rollChest("heroCoins", 1, () => 0)).toEqual({ items: { heroCoinCommon: 10 } });
});

test("the Royal Crib Chest gives the medium box below 0.3, else the big one", () => {
  // Each box takes two draws. Exactly 0.3 already counts as the big box, so these 14 pairs make
  // the 14 food100k, and the single 0.29 makes the food10k.
  const bigBoxes = Array.from({ length: 14 }, () => [0.3, 0]).flat();
  const speedups = Array.from({ length: 15 }, () => 0);
  // both cake draws are made each time
  const cakes = [0.1, 0.34, 0.09, 0.35, 0.5, 0.5, 0.5, 0.5, 0.5, 0.5];
  const rng = draws(0, ...speedups, 0.29, 0, ...bigBoxes, ...cakes, 0);
  expect(rollChest("royalChest", 1, rng)).toEqual({
    gems: 30,
    items: {
      speedBuild8h: 15,
      food10k: 1,
      food100k: 14,
      heroFeast: 10,
      heroFeastBig: 5,
      heroFeastMega: 1,
      heroRelic: 1,
    },
  });
  expect(rng.left).toEqual([]);
});

test("a price between two steps still gives whole things", () => {
  // With a base price of 100 this gives a power of 1.5, which would leave fractions in the counts
  // without rounding.
  setBalance({ shop: { chestPrices: { birthdayBox: [150] } } });
  const { gems, items } = rollChest("birthdayBox", 1, () => 0);
  expect(gems).toBe(5);
  expect(items).toEqual({ speedAny1h: 3, food10k: 3, heroFeast: 2, heroFeastBig: 2 });
});

test("a swap chest gives boxes of the other two treats by what was paid", () => {
  // The payment is worth 25,000 × 0.04 = 1000. The boxes hold 250,000 food and 150,000 ore, worth
  // 750 each by TREAT_VALUE.
  expect(rollChest("swapGold", 1, () => 0.5)).toEqual({
    items: { food100k: 2, food10k: 5, ore100k: 1, ore10k: 5, speedResearch1h: 2 },
  });
  // paid with snacks, it is worth far less
  const cheap = draws(0, 0, 0.4, 0, 0.99, 0);
  // On day 2 this chest costs food. The price stays 25,000, now worth only 25,000 × 0.003 = 75,
  // and gold takes the place of food among the boxes.
  expect(rollChest("swapGold", 1, cheap, 0, "1970-01-03")).toEqual({
    items: { gold100: 6, ore10k: 1, ore1k: 2, speedAny5m: 2, teleport: 1 },
  });
  expect(cheap.left).toEqual([]);
});

test("a sale in the shop does not change what treats are worth in a swap", () => {
  setBalance({ shop: { prices: { food1k: 1 } } });
  // A value taken from the sale price would be 1 / 1000 = 0.001 for food.
  expect(TREAT_VALUE).toEqual({ food: 0.003, ore: 0.005, gold: 0.04 });
});
