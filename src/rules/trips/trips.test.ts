/*
 * Pins the limits, travel times and prices of trips to worked numbers, with the edges where a
 * minimum, a cap or a rounding takes over.
 */
import { setBalance } from "../balance";
import { researchEffects } from "../lessons/effects";
import * as trips from "./trips";

afterEach(() => setBalance());

const none = researchEffects();

test("trips, guards, rallies and helpers have their limits", () => {
  const fx = { ...none, marches: 1, marchSize: 50, guardSize: 100, rallySize: 7, sleepover: 1000 };
  // A trip holds 300 + 50 babies; guards add 100 to that, and rallies double it before adding 7.
  expect(trips.maxMarches(fx)).toBe(3);
  expect(trips.maxMarchSize(fx)).toBe(350);
  expect(trips.maxGuardSize(fx)).toBe(450);
  expect(trips.maxRallySize(fx)).toBe(707);
  expect(trips.maxHelpersHeld(fx, 10)).toBe(13000);
});

test.each([
  ["an old Playhouse", { recruit: 100 }, 10, 10, 40],
  ["a new one", { recruit: 100 }, 10, 1, 20],
  ["a young one", { recruit: 100 }, 10, 5, 26],
  ["the slowest babies set the pace", { recruit: 1, hunter: 50 }, 10, 10, 40],
  ["babies who stay at home do not", { recruit: 0, hunter: 50 }, 10, 10, 30],
  ["next door", { recruit: 1 }, 0.5, 10, 4],
  ["nobody", {}, 100, 10, 1],
])("trip time: %s", (_, troops, tiles, keep, sec) => {
  // Recruits need 4 seconds a tile and hunters 3. At level 5 the head start is 5/9, so 40 / 1.56
  // rounds to 26. Distances below one tile count as one.
  expect(trips.marchDurationSec(troops, tiles, 1, undefined, keep)).toBe(sec);
});

test("zoomier babies take less time", () => {
  const fx = { ...none, marchSpeed: 0.25, hunterMarchSpeed: 0.25 };
  expect(trips.marchDurationSec({ hunter: 1 }, 100, 1, fx)).toBe(200);
  expect(trips.marchDurationSec({ recruit: 1 }, 100, 2, fx)).toBe(160);
});

test("balloons, peekers and supplies", () => {
  // 200 tiles would take 66 seconds but stop at 45; at tenfold speed 0.6 is lifted to 2.
  const flights = [100, 200, 0].map((tiles) => trips.teleportDurationSec(tiles, 1));
  expect([...flights, trips.teleportDurationSec(0, 10)]).toEqual([36, 45, 6, 2]);
  expect(trips.scoutDurationSec(100, 1)).toBe(50);
  expect(trips.scoutDurationSec(100, 1, { scoutSpeed: 0.5 })).toBe(33);
  expect(trips.supplyDurationSec(100, 1)).toBe(200);
  expect([0, 1, 2, 5, 10, 25].map(trips.supplyLimit)).toEqual([
    5000, 5000, 6000, 40000, 160000, 1000000,
  ]);
});

test("speeding a trip up costs by the minutes saved", () => {
  // Half the remaining time is saved, and begun minutes count in full: 2.001 minutes save just
  // over one, so two are paid.
  const minutes = [-3, 0, 1, 2, 2.001, 10, 10 + 1 / 6];
  expect(minutes.map((min) => trips.marchBoostCost(min * 60000))).toEqual([5, 5, 5, 5, 10, 25, 30]);
});
