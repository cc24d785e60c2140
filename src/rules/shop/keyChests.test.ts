/*
 * Checks the daily theme rotation, names, boost rounding and rolls of the key chests, using
 * constant or scripted draws so that each reward can be worked out by hand.
 */
import { draws } from "../testing";
import * as keys from "./keyChests";

test("each day offers three themes, and all triples come in 24 days", () => {
  const day = (n: number) => new Date(Date.UTC(1970, 0, 1 + n)).toISOString().slice(0, 10);
  expect(keys.keyChestsForDay(day(0))).toEqual({
    small: "troops",
    medium: "research",
    big: "buildings",
  });
  // Day 1 moves 7 places through the triples, and 7 shares no factor with 24, so no triple returns
  // before all have come.
  expect(keys.keyChestsForDay(day(1))).toEqual({
    small: "research",
    medium: "troops",
    big: "monsters",
  });
  const offers = Array.from({ length: 24 }, (_, n) => keys.keyChestsForDay(day(100 + n)));
  expect(new Set(offers.map((offer) => Object.values(offer).join())).size).toBe(24);
});

test("names of sizes and themes", () => {
  expect(keys.keyChestName("research", "big")).toBe("Giant Lesson Chest");
});

test("a boosted reward is rounded up", () => {
  const reward = { gems: 5, items: { speedTrain5m: 3 }, avatar: "king" };
  expect(keys.boostReward(reward, 1.5)).toEqual({
    gems: 8,
    items: { speedTrain5m: 5 },
    avatar: "king",
  });
  // The strict comparison also rejects an items key set to undefined.
  expect(keys.boostReward({ gems: 0 }, 1.5)).toStrictEqual({ gems: 0 });
});

test.each([
  ["research", "small", 1, 0, { gold100: 3, speedResearch5m: 3 }],
  ["troops", "medium", 1, 0.5, { food10k: 1, speedTrain1h: 7, speedHeal1h: 7 }],
  ["buildings", "medium", -3, 0.999, { ore10k: 1, ore1k: 2, speedBuild24h: 11 }],
  ["monsters", "big", 9, 0, { brew50: 16, heroFeast: 16 }],
  ["research", "small", 2, 0, { gold100: 7, speedResearch5m: 3 }],
] as const)("a %s chest, %s, level %d, all draws %d", (theme, size, level, draw, items) => {
  // For the first row, 400 × 0.8 = 320 gold makes three gold100. A level of -3 counts as 1, and 3
  // × 3.5 = 10.5 speed-ups round to 11.
  expect(keys.rollKeyChest(theme, size, level, () => draw)).toEqual({ items });
});

test("small chests never hold a 24-hour speed-up", () => {
  // The first draw sets the treats; the others land at the top of the weights, where the 24-hour
  // entry weighs 0.
  const rng = draws(0, 0.999999, 0.999999, 0.999999);
  expect(keys.rollKeyChest("research", "small", 1, rng).items).toMatchObject({
    speedResearch8h: 3,
  });
});

test("season tokens stay within the size's range", () => {
  const ends = [0, 0.9999].map((draw) => keys.rollKeyChestTokens("big", () => draw));
  expect(ends).toEqual([900, 1200]);
});
