/*
 * Checks healPlan against a level 1 hospital: who gets the free heals, what is shown when nothing
 * is affordable, and when the free heals return. Time is passed in as a number, so no clock is
 * faked.
 */
import { examplePlayer } from "@/client/examplePlayer";
import { emptyTroops, researchEffects } from "@/rules";
import { healPlan } from "./healing";

const NOW = 1_000_000;
const effects = researchEffects({});
const nothing = { food: 0, ore: 0, gold: 0, gems: 0 };

/**
 * By default there are no free heals, and a resetsAt of 0 means that none are due back.
 */
const hospital = (hurt: object, freeHeal = { left: 0, resetsAt: 0 }) =>
  examplePlayer({
    buildings: { hospital: 1 },
    injured: { ...emptyTroops(), ...hurt },
    freeHeal,
  });

test("free heals go to the dearest babies, and only the others cost anything", () => {
  const me = hospital({ recruit: 50, soldier: 20 }, { left: 20, resetsAt: NOW + 60_000 });
  const free = healPlan(me, nothing, effects, 70, NOW);
  expect(free).toMatchObject({ most: 20, count: 20, cost: nothing, free: 20, freeInMs: 60_000 });

  const rich = healPlan(me, { ...nothing, food: 1e6 }, effects, 70, NOW);
  expect(rich).toMatchObject({ hurt: 70, capacity: 2000, most: 70, count: 70, short: null });
  // The 20 free heals use up the soldiers, so healing all 70 must cost the same as 50 recruits
  // with no free heals.
  const crawlers = healPlan(hospital({ recruit: 50 }), { ...nothing, food: 1e6 }, effects, 50, NOW);
  expect(rich.cost).toEqual(crawlers.cost);
});

test("without enough for one baby, its price is shown and what is short of it", () => {
  const plan = healPlan(hospital({ recruit: 50 }), nothing, effects, 50, NOW);
  expect(plan).toMatchObject({ most: 0, count: 0, short: "food" });
  expect(plan.cost.food).toBeGreaterThan(0);

  // Picking nobody still gives the price of one baby, but with enough food nothing is short.
  const none = healPlan(hospital({ recruit: 50 }), { ...nothing, food: 1e6 }, effects, 0, NOW);
  expect(none).toMatchObject({ most: 50, count: 0, cost: plan.cost, short: null });
});

test("free heals are back on time, before the server says so", () => {
  const me = hospital({ recruit: 50 }, { left: 3, resetsAt: NOW });
  expect(healPlan(me, nothing, effects, 50, NOW - 1000)).toMatchObject({ free: 3, freeInMs: 1000 });
  // The moment of the reset already counts, so free jumps from the stored 3 to the full capacity
  // of 2000.
  expect(healPlan(me, nothing, effects, 50, NOW)).toMatchObject({ free: 2000, freeInMs: 0 });
});
