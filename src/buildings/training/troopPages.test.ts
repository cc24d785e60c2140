/*
 * Checks how the training window orders its pages, where it opens, what a kind can grow into, and
 * the counts and stats it shows. Most cases build a small `school` of camp level and lessons, and
 * the order from `troopOrder` feeds the page and promotion tests.
 */
import { examplePlayer } from "@/client/examplePlayer";
import { researchEffects, TROOP_TYPES, TROOPS, type TroopType } from "@/rules";
import { openingPage, promotionTarget, trainedCount, troopOrder, troopStats } from "./troopPages";

/**
 * Leaves out `eliteDefender`, which `grown` adds by itself.
 */
const UNLOCKS = ["t2", "hunter", "attacker", "defender", "eliteHunter", "eliteAttacker"];
/**
 * Turns "t2" into `{ t2Unlock: 1 }`.
 */
const lessons = (...kinds: string[]) =>
  Object.fromEntries(kinds.map((kind) => [`${kind}Unlock`, 1]));
const school = (barracks: number, ...kinds: string[]) => ({
  buildings: { barracks },
  research: lessons(...kinds),
});
const grown = school(25, ...UNLOCKS, "eliteDefender");

test("the best babies come first and the locked ones last", () => {
  expect(troopOrder(grown)).toEqual([
    "eliteHunter",
    "eliteAttacker",
    "eliteDefender",
    "hunter",
    "attacker",
    "defender",
    "soldier",
    "recruit",
  ]);
  // Only recruits are open at level 1, and they lead `TROOP_TYPES` anyway.
  expect(troopOrder(school(1))).toEqual(TROOP_TYPES);
  // Without `t2Unlock` soldiers stay locked even at level 25, so they come after the open
  // recruits.
  expect(troopOrder(school(25, "defender")).slice(0, 4)).toEqual([
    "defender",
    "recruit",
    "soldier",
    "hunter",
  ]);
});

test("the window opens on what is asked for, else on the babies in training, else on the best", () => {
  const order = troopOrder(grown);
  const trainQueue = { troop: "soldier" as const, count: 1, startedAt: 0, completesAt: 1 };
  expect(openingPage(order, "recruit", { trainQueue })).toBe(7);
  expect(openingPage(order, undefined, { trainQueue })).toBe(6);
  expect(openingPage(order, undefined, { trainQueue: null })).toBe(0);
  // An unknown kind has index -1, which is raised to the first page.
  expect(openingPage(order, "royal" as TroopType, {})).toBe(0);
});

// At level 19 the lessons for hunters don't help yet, so recruits stop at soldiers. Hunters find
// no target when the only open elite kind is of another line.
test.each<[TroopType, ReturnType<typeof school>, TroopType | undefined]>([
  ["recruit", grown, "eliteHunter"],
  ["attacker", grown, "eliteAttacker"],
  ["eliteAttacker", grown, undefined],
  ["soldier", school(25, "t2", "defender"), "defender"],
  ["recruit", school(19, ...UNLOCKS), "soldier"],
  ["hunter", school(25, "hunter", "eliteDefender"), undefined],
])("%s grows into the best kind that it can become", (kind, me, target) => {
  expect(promotionTarget(kind, troopOrder(me), me)).toBe(target);
});

// 12 at home and twice 30 away make 72; the trip without soldiers adds nothing.
test("babies on trips count as trained", () => {
  const away = { troops: { soldier: 30 } };
  const { troops } = examplePlayer();
  const me = { troops: { ...troops, soldier: 12 }, marches: [away, away, { troops: {} }] };
  expect(trainedCount("soldier", me as never)).toBe(72);
});

// Toughness raises defense and health together. Carry has no bonus and is never marked as raised.
test("lessons raise what babies can do, and only the raised values are green", () => {
  const fx = researchEffects({ t3Toughness: 2, t3MarchSpeed: 10 }, [], {});
  const stats = troopStats("hunter", fx).map(({ label, value, up }) => [label, value, up]);
  expect(stats).toEqual([
    ["Attack", 32, false],
    ["Defense", 27.6, true],
    ["Health", 159, true],
    ["Carry", TROOPS.hunter.load, false],
    ["Speed", 26, true],
  ]);
});
