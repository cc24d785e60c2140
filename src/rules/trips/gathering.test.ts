/*
 * Checks the arithmetic of gathering trips, from what a group carries and a tile holds to how long
 * it stays. Rates multiply up from level, group and bonus, and `gatherStay` turns them into an
 * amount and a time. The balance is shared state, so it is reset after each test.
 */
import { setBalance } from "../balance";
import { researchEffects } from "../lessons/effects";
import {
  carryCapacity,
  gatherBonus,
  gatherRatePerSec,
  gatherStay,
  liveNodeAmount,
  loadWeight,
  nodeAmount,
  treasureGatherSec,
} from "./gathering";

afterEach(() => setBalance());

test("babies carry by weight, and sparkles weigh nothing", () => {
  expect(loadWeight({ food: 100, ore: 100, gold: 100, gems: 1000 })).toBe(1300);
  const fx = { ...researchEffects(), carry: 0.5, hunterCarry: 0.5 };
  // Carry bonuses add up before they multiply: a recruit's 50 becomes 75, and a hunter's 160
  // becomes 320, not 160 × 1.5 × 1.5 = 360.
  expect(carryCapacity({ recruit: 2, hunter: 1 }, fx)).toBe(2 * 75 + 320);
});

test("tiles hold more with their level", () => {
  // Level 3 is 11902.5 on paper, but the floating-point product lands just below the half and
  // rounds down.
  expect([1, 2, 3].map((level) => nodeAmount("ore", level))).toEqual([3000, 6900, 11902]);
  setBalance({ economy: { tileSize: 2 } });
  expect(nodeAmount("food", 1)).toBe(6000);
});

test("Bug Catchers gather faster", () => {
  expect(gatherRatePerSec("food", 1, 1)).toBeCloseTo(0.6);
  expect(gatherRatePerSec("food", 5, 1, { recruit: 5 })).toBeCloseTo(1.2);
  expect(gatherRatePerSec("food", 5, 1, { hunter: 5 })).toBeCloseTo(1.8);
  expect(treasureGatherSec(1, { eliteHunter: 1 })).toBe(40);
  expect(treasureGatherSec(1, {})).toBe(60);
});

test("treasure piles take the best of the resources' bonuses", () => {
  const fx = {
    ...researchEffects(),
    gatherSpeed: 0.1,
    hunterGather: 0.4,
    resourceGather: { food: 0.2, ore: 0.3, gold: 0, gems: 0.9 },
  };
  expect(gatherBonus(fx, "food")).toBeCloseTo(0.3);
  expect(gatherBonus(fx, "gems", { hunter: 1, recruit: 1 })).toBeCloseTo(1.2);
  // Toys have no row of their own, so the best of food, ore and gold counts: 0.1 + 0.3. The 0.9 of
  // gems stays out.
  expect(gatherBonus(fx, "toys", {})).toBeCloseTo(0.4);
});

// Only whole units are taken: 30.5 ore gives 30, which takes 50 seconds at 0.6 a second.
test.each([
  ["full pockets", { subtype: "food", level: 1, amount: 3000.5 }, { recruit: 6 }, 300, 500],
  ["an emptied tile", { subtype: "ore", level: 1, amount: 30.5 }, { recruit: 6 }, 30, 50],
  [
    "sparkles, which weigh nothing",
    { subtype: "gems", level: 1, amount: 9 },
    { recruit: 1 },
    9,
    60,
  ],
  ["crumbs", { subtype: "food", level: 1, amount: 0.5 }, { recruit: 6 }, 0, 0],
  ["a treasure pile", { subtype: "cakes", level: 1, amount: 5 }, { hunter: 1 }, 5, 40],
  ["a node of a later server", { subtype: "moonrocks", level: 1, amount: 9 }, { recruit: 6 }, 0, 0],
  ["nobody there", { subtype: "gems", level: 1, amount: 9 }, {}, 0, 0],
])("gathering: %s", (_, node, troops, amount, seconds) => {
  const stay = gatherStay(node, troops, 0, 1, researchEffects());
  expect(stay.amount).toBe(amount);
  expect(stay.seconds).toBeCloseTo(seconds);
});

test("a node empties while babies gather there", () => {
  const node = { id: 7, amount: 1000 };
  const trip = {
    phase: "gathering",
    targetId: 7,
    phaseStartedAt: 0,
    phaseEndsAt: 700_000,
    gatherRate: 2,
  };
  const left = [100, 600, 900].map((sec) => liveNodeAmount(node, trip, sec * 1000));
  expect(left).toEqual([800, 0, 0]);
  expect(liveNodeAmount(node, { ...trip, phase: "returning" }, 100_000)).toBe(1000);
  expect(liveNodeAmount(node, { ...trip, targetId: 8 }, 100_000)).toBe(1000);
  // Gathering stops when the phase ends, so only 50 of the 100 seconds count.
  expect(liveNodeAmount(node, { ...trip, phaseEndsAt: 50_000 }, 100_000)).toBe(900);
});
