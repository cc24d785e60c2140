/*
 * Checks which trips can be sped up or called home, and at what price. Kind and phase together
 * decide both, so the table pairs them, and recall in bulk is stricter than recall of one trip.
 * Prices go by the time left to travel.
 */
import { canRecallInBulk, canRecallTrip, tripBoostCost } from "./tripActions";
import type { MarchKind, MarchPhase } from "./trips";

const MINUTE = 60_000;

const trip = (kind: MarchKind, phase: MarchPhase, minutes = 10) => ({
  kind,
  phase,
  phaseStartedAt: 0,
  phaseEndsAt: minutes * MINUTE,
});

test.each<[MarchKind, MarchPhase, number | null, boolean, boolean]>([
  ["monster", "outbound", 25, true, true],
  ["monster", "returning", 25, false, false],
  ["gather", "gathering", null, true, true],
  ["reinforce", "stationed", null, true, true],
  ["teleport", "outbound", 25, true, false],
  ["rally", "waiting", null, true, false],
  ["rally", "outbound", null, false, false],
  ["rally", "rallying", null, false, false],
  ["rallyJoin", "outbound", 25, true, true],
  ["rallyJoin", "rallying", null, false, false],
])("%s, %s: boost %p, recall %p, with all others %p", (kind, phase, cost, alone, inBulk) => {
  const march = trip(kind, phase);
  expect(tripBoostCost(march, 0)).toBe(cost);
  expect(canRecallTrip(march)).toBe(alone);
  expect(canRecallInBulk(march)).toBe(inBulk);
});

test("a boost costs by the way that is left, and the show of a fight is no part of it", () => {
  const home = { ...trip("monster", "returning", 4), battle: { at: 0 } };
  // The babies stand still for the first 2500 ms, so the price holds until then; at four minutes
  // the leg is over and nothing can be bought.
  const costs = [0, 2500, 2501, 2 * MINUTE, 4 * MINUTE].map((now) => tripBoostCost(home, now));
  expect(costs).toEqual([10, 10, 10, 5, null]);
  // exactly two minutes of way after the show
  const near = { ...home, phaseEndsAt: 2 * MINUTE + 2500 };
  // Counting the show as way would make the first price cover more than two minutes.
  expect([0, 2500].map((now) => tripBoostCost(near, now))).toEqual([5, 5]);
});
