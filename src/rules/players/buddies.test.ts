/*
 * Checks the buddy rules with the numbers of the default balance, so a changed default shows up
 * here too. Gifts of single buddies are summed, raised by the owner's lessons, capped by the
 * Clubhouse and turned into hero effects; slots and prices are separate sums.
 */
import { setBalance } from "../balance";
import {
  buddyAdoption,
  buddyBenchSlots,
  buddyCap,
  buddyFx,
  buddyGift,
  buddyHallSlots,
  buddyHelp,
  buddyStartPrice,
} from "./buddies";

test("a buddy's gift grows with lessons and heroes of the biome", () => {
  expect(buddyGift({})).toEqual({ grass: 0.005, mud: 0.005, swamp: 0.005 });
  const gift = buddyGift({ grassBuddyGifts: 20 }, ["grass", "all", "mud"]);
  // 0.005 to begin with, 20 levels of 0.0025, and 0.002 for each of two heroes, as "all" counts
  // for every biome.
  expect(gift.grass).toBeCloseTo(0.059, 10);
  expect(gift.mud).toBeCloseTo(0.009, 10);
  expect(gift.swamp).toBeCloseTo(0.007, 10);
});

test("the Buddy Clubhouse caps the help of all buddies together", () => {
  const gifts = Array.from({ length: 10 }, () => ({ grass: 0.005, mud: 0, swamp: 0.002 }));
  const research = { grassBuddyHugs: 5 };
  // Grass: 10 × 0.005, raised by a tenth for five lesson levels, stays under the cap of 0.06. Mud
  // gets no entry because its help is 0.
  expect(buddyFx(buddyHelp(gifts, research, 3))).toEqual({
    "buddy:grass": 0.055,
    "buddy:swamp": 0.02,
  });
  expect(buddyHelp(gifts, research, 2).grass).toBe(0.04);
  expect(buddyHelp([], research, 3)).toEqual({ grass: 0, mud: 0, swamp: 0 });
  expect([0, 25].map(buddyCap)).toEqual([0, 0.5]);
});

test("slots of the Clubhouse and of the Buddy Bench", () => {
  expect([0, 1, 25].map(buddyHallSlots)).toEqual([0, 10, 34]);
  // One slot for every third level up to 19, then one for each level.
  const levels = [0, 1, 2, 3, 6, 10, 19, 20, 25];
  expect(levels.map(buddyBenchSlots)).toEqual([0, 2, 2, 3, 4, 5, 8, 9, 14]);
});

test.each([
  [1000, 0, false, { refund: 0, profit: 0, cut: 250, next: 1100 }],
  [1000, 500, false, { refund: 0, profit: 0, cut: 250, next: 1100 }],
  [1500, 1000, true, { refund: 1000, profit: 250, cut: 125, next: 1651 }],
  [900, 1000, true, { refund: 1000, profit: 0, cut: 0, next: 991 }],
])("adopting for %i what cost %i (owned: %s)", (price, paid, owned, split) => {
  expect(buddyAdoption(price, paid, owned)).toEqual(split);
});

test("the first adoption costs the same for everybody, unless the server prices power", () => {
  expect([0, 5_000_000].map(buddyStartPrice)).toEqual([1000, 1000]);
  // Only this one value is replaced: the minimum of 1000 still holds for a player without power.
  setBalance({ buddies: { pricePerPower: 0.01 } });
  expect([0, 5_000_000].map(buddyStartPrice)).toEqual([1000, 50_000]);
  setBalance();
});
