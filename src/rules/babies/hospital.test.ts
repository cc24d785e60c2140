/*
 * Checks who gets hurt, lost, hidden and healed, with figures small enough to follow by hand. The
 * tests share two groups of babies, `both` and `injured`, and read costs from the live balance,
 * which the decree test changes for a while and then sets back.
 */
import { setRealmDecree } from "../balance";
import {
  freeHealLeft,
  healCost,
  healCostAfterFree,
  healPick,
  healTimeSec,
  hospitalCapacity,
  maxHealable,
  pvpCasualties,
  spreadTroops,
  troopTotal,
} from "./hospital";
import type { Troops } from "./troops";

/** Only the kinds that are there. */
const some = (troops: Troops) =>
  Object.fromEntries(Object.entries(troops).filter(([, count]) => count !== 0));

// For 200 of 1500 the floors are 133 and 66, and the missing baby comes from the larger kind. In a
// tie the order of `TROOP_TYPES` decides, so recruit and soldier go before hunter.
test.each([
  [{ recruit: 1000, soldier: 500 }, 200, { recruit: 134, soldier: 66 }],
  [{ soldier: 1, hunter: 1, recruit: 1 }, 2, { recruit: 1, soldier: 1 }],
  [{ recruit: 1, soldier: 2 }, 99, { recruit: 1, soldier: 2 }],
  [{ recruit: 10 }, 0.4, {}],
  [{}, 5, {}],
])("%o spread over %d babies", (troops, n, spread) => {
  expect(some(spreadTroops(troops, n))).toEqual(spread);
});

const both = { recruit: 1000, soldier: 500 };

// In the first row 150 of 1500 are lost and 1050 hurt; 600 find beds, and the other 450 raise the
// lost to 600. In the second the fort leaves 100 exposed, so 50 are hidden. In the fifth the lost
// already reach the cap of 30,000, and the hurt without beds add none.
test.each([
  [both, "defenderLost", 600, 200, [400, 200], [400, 200], 0],
  [both, "defenderLost", 600, 1400, [401, 199], [366, 184], 50],
  [{ recruit: 100_000 }, "defenderLost", 1e6, 0, [30_000, 0], [10_000, 0], 0],
  [{ recruit: 100_000 }, "attackerLost", 20_000, 0, [20_000, 0], [20_000, 0], 0],
  [{ recruit: 600_000 }, "attackerLost", 0, 0, [0, 0], [30_000, 0], 0],
  [{ recruit: 100_000 }, "attackerWon", 0, 0, [0, 0], [0, 0], 0],
] as const)(
  "%o that %s, with %d beds and %d in the Blanket Fort",
  (troops, outcome, beds, fort, hurt, lost, hidden) => {
    const result = pvpCasualties(troops, outcome, beds, fort);
    expect([result.injured.recruit, result.injured.soldier]).toEqual(hurt);
    expect([result.dead.recruit, result.dead.soldier]).toEqual(lost);
    expect(result.hidden).toBe(hidden);
  },
);

// Rounded to hundreds: level 4 gives 2000 × 1.2³ = 3456, hence 3500.
test("beds of the Baby Hospital", () => {
  expect([0, 1, 2, 3, 4].map(hospitalCapacity)).toEqual([0, 2000, 2400, 2900, 3500]);
});

const injured = { recruit: 100, soldier: 50, eliteAttacker: 10 };

test("a heal takes the highest tiers first, and free heals cover the dearest babies", () => {
  expect(some(healPick(injured, 30.9))).toEqual({ eliteAttacker: 10, soldier: 20 });
  expect(healCost({ eliteAttacker: 1, recruit: 1 }).food).toBe(395 + 40);
  // The 30 are 10 elite attackers and 20 soldiers. Twelve free heals cover all the elite and two
  // soldiers, which leaves 18 to pay.
  expect(healCostAfterFree(injured, 30, 12).food).toBe(18 * 120);
  expect(healCostAfterFree(injured, 30, 99).food).toBe(0);
});

test("healing costs and takes half of training, and more under the cuddle decree", () => {
  // 500 seconds shared by 1.2 for level 5 and by speed 2 make 208. Under the decree the base is
  // 750, hence 313.
  expect(healTimeSec({ recruit: 100 }, 5, 2)).toBe(208);
  expect(healTimeSec({ recruit: 100, hunter: 10 }, 1, 1, { 3: 0.5 })).toBe(800);
  expect(healTimeSec({}, 1, 1)).toBe(1);
  setRealmDecree("cuddle");
  expect(healCost({ recruit: 1 }).food).toBe(60);
  expect(healTimeSec({ recruit: 100 }, 5, 2)).toBe(313);
  // The decree holds for the whole module, so it would raise the costs in the tests below.
  setRealmDecree(null);
});

// Treats for ten elite attackers and three soldiers heal 13; one treat less heals 12. With 160
// free heals nothing has to be paid.
test("the most babies that the player can heal", () => {
  const treats = (food: number) => ({ food, ore: 0, gold: 0, gems: 0 });
  expect(maxHealable(injured, treats(0))).toBe(0);
  expect(maxHealable(injured, treats(395 * 10 + 120 * 3))).toBe(13);
  expect(maxHealable(injured, treats(395 * 10 + 120 * 3 - 1))).toBe(12);
  expect(maxHealable(injured, treats(0), 160)).toBe(troopTotal(injured));
  expect(maxHealable({}, treats(99))).toBe(0);
});

// The moment `resetsAt` itself already belongs to the new time. More used than allowed gives 0,
// not a negative number.
test("free heals come back after four hours", () => {
  const start = 1_000_000;
  const resetsAt = start + 14_400_000;
  expect(freeHealLeft(10, start, 3, resetsAt - 1)).toEqual({ left: 7, resetsAt });
  expect(freeHealLeft(2, start, 3, start)).toEqual({ left: 0, resetsAt });
  expect(freeHealLeft(10, start, 3, resetsAt)).toEqual({ left: 10, resetsAt: 0 });
});
