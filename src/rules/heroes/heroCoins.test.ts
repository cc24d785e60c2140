/*
 * Checks which coin belongs to a hero, what the sticker shop asks, and which coins stars and
 * places earn.
 */
import { setBalance } from "../balance";
import { setQuestRewards } from "../events/questRewards";
import * as coins from "./heroCoins";

afterEach(() => {
  // Called without arguments after each test, so that values set in one don't carry over to the
  // next.
  setBalance();
  setQuestRewards();
});

test("each hero's stickers have the coin of their rarity", () => {
  const heroes = ["wayfarer", "ranger", "astronaut", "nobody", "toString"];
  expect(heroes.map(coins.heroCoinFor)).toEqual([
    "heroCoinCommon",
    "heroCoinUncommon",
    "heroCoinRare",
    null,
    null,
  ]);
});

test("stickers get dearer with each purchase of the day", () => {
  expect([0, 3, 9].map(coins.heroShopOffer)).toEqual([
    { price: 100, stickers: 20 },
    { price: 1000, stickers: 500 },
    { price: 1000, stickers: 500 },
  ]);
  // With a single rung, the third purchase still finds a price: counts past the end of the ladder
  // use its last rung.
  setBalance({ heroes: { shopLadder: [{ price: 7, stickers: 1 }] } });
  expect(coins.heroShopOffer(2).price).toBe(7);
});

test("coins of stars and places", () => {
  expect([1, 3, 4].map(coins.dailyStarCoins)).toEqual([
    { heroCoinCommon: 50, heroCoinUncommon: 40 },
    { heroCoinCommon: 100, heroCoinUncommon: 80 },
    {},
  ]);
  expect([3, 4].map(coins.seasonStarCoins)).toEqual([{ heroCoinRare: 100 }, {}]);
  // Place 200 is the last that earns coins.
  expect([200, 201].map(coins.seasonRankCoins)).toEqual([{ heroCoinRare: 100 }, {}]);
  // Without any reward table, the results must be empty objects, not errors.
  setQuestRewards({});
  expect([coins.dailyStarCoins(1), coins.seasonStarCoins(3), coins.seasonRankCoins(1)]).toEqual([
    {},
    {},
    {},
  ]);
});
