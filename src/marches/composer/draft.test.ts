/*
 * Runs draftTrip on made-up players and targets, then hands the drafts to blockersOf, footerLines
 * and tripLine to check who goes and what the footer says. The rules from @/rules are not mocked,
 * so the expected counts, times and strengths depend on their numbers and move when those do. The
 * small builders start from a default and take only what a test changes.
 */
import { exampleHero, examplePlayer } from "@/client/examplePlayer";
import type { Hero } from "@/client/records/player";
import type { March, Rally } from "@/client/records/trips";
import type { WorldObject } from "@/client/records/world";
import { emptyTroops, researchEffects } from "@/rules";
import { draftTrip, type Choice, type Errand } from "./draft";
import { canSend, blockersOf, footerLines, tripLine, type Moment } from "./footerLines";
import { toggledHero } from "./heroPick";

const AUTO: Choice = { babies: "auto", heroes: "best" };

const hero = (id: number, changes: Partial<Hero> = {}): Hero => ({
  ...exampleHero,
  id,
  ...changes,
});

/**
 * The castle stands ten away from the default target, and the trip times expected below rest on
 * that. `changes` replaces whole fields: a test that passes heroes drops hero 1.
 */
const me = (changes = {}) =>
  examplePlayer({
    castleX: 100,
    castleY: 100,
    buildings: { keep: 10, heroHouse: 10 },
    troops: { ...emptyTroops(), recruit: 100, hunter: 50, eliteAttacker: 20 },
    heroes: [hero(1)],
    ...changes,
  });

const target = (changes: Partial<WorldObject>): WorldObject => ({
  id: 9,
  x: 100,
  y: 110,
  kind: "monster",
  subtype: "goblins",
  level: 1,
  amount: 100,
  ...changes,
});

/**
 * 580 of 600 places are taken, so 20 are left for whoever joins. It sets off at 100,000 ms, on the
 * clock that a moment's `now` counts in.
 */
const rally: Rally = {
  id: 4,
  leaderId: 2,
  leaderName: "Lulla",
  castleId: 9,
  castleX: 100,
  castleY: 110,
  launchAt: 100_000,
  inCrib: false,
  cap: 600,
  babies: 580,
  targetName: "Grumpf",
};

const errand = (changes: Partial<Errand> & { at?: Partial<WorldObject> } = {}): Errand => ({
  target: target(changes.at ?? {}),
  biome: "grass",
  ...changes,
});

const castle = { kind: "castle", subtype: "", level: 12 } as const;
const fx = researchEffects();
const draft = (to: Errand, choice = AUTO, player = me()) => draftTrip(to, choice, player, fx);

const moment = (changes: Partial<Moment> = {}): Moment => ({
  now: 0,
  milk: { brew: 300, cap: 300 },
  shielded: false,
  heroesHome: true,
  ...changes,
});

const texts = (to: Errand, drafted = draft(to), at = moment()) =>
  footerLines(to, drafted, at).map(({ text }) => text);

describe("who goes", () => {
  test("fighters lead a pillow fight, catchers a gathering trip; rallies take what still fits", () => {
    expect(draft(errand({ at: castle })).babies).toMatchObject({ eliteAttacker: 20, recruit: 100 });
    const patch = errand({ at: { kind: "node", subtype: "food", amount: 320 } });
    expect(draft(patch).babies).toEqual({ ...emptyTroops(), hunter: 2 });
    const joined = draft(errand({ at: castle, purpose: "rallyJoin", rally }));
    // Room is 600 - 580 = 20. Whoever joins brings no hero, and such a trip counts no shield lock,
    // though its target is a castle.
    expect(joined).toMatchObject({ room: 20, total: 20, heroes: [], lockMinutes: 0 });
  });

  test("the best heroes fight, and of equal gatherers the weakest goes", () => {
    // Hero 4 has the highest level but also a marchId, so it counts as away and must not be
    // picked.
    const heroes = [
      hero(1, { level: 3 }),
      hero(2, { level: 9 }),
      hero(3, { level: 1 }),
      hero(4, { level: 40, marchId: 7 }),
    ];
    const picked = (at: Partial<WorldObject>) =>
      draft(errand({ at }), AUTO, me({ heroes })).heroes.map(({ id }) => id);
    expect(picked(castle)).toEqual([2, 1]);
    // All three are worth the same to a gathering trip, so the tie goes by strength upwards: level
    // 1 before level 3, and level 9 finds no place.
    expect(picked({ kind: "node", subtype: "toys" })).toEqual([3, 1]);
  });

  test("of those chosen, who has left keeps no place", () => {
    const heroes = [hero(1, { marchId: 7 }), hero(2)];
    const babies = { ...emptyTroops(), recruit: 120, hunter: 5 };
    const chosen = draft(errand(), { babies, heroes: [1, 2] }, me({ heroes }));
    expect(chosen.heroes.map(({ id }) => id)).toEqual([2]);
    // 120 recruits were chosen but 100 are home, so they drop to 100, while 5 hunters are within
    // the 50 and stay.
    expect(chosen.babies).toEqual({ ...babies, recruit: 100 });
    const join = errand({ at: castle, purpose: "rallyJoin", rally });
    // The 105 that remain exceed the rally's 20 places, so the choice is cut a second time.
    expect(draft(join, { babies, heroes: [] }).total).toBe(20);
  });

  test.each([
    [[], 1, 2, [1]],
    [[1], 1, 2, []],
    [[1, 2], 3, 2, [1, 3]],
  ])("of %j a tap on hero %i with %i places makes %j", (chosen, id, slots, next) => {
    expect(toggledHero(chosen, id, slots)).toEqual(next);
  });
});

describe("what keeps a trip at home, in words", () => {
  const none: Choice = { babies: emptyTroops(), heroes: "best" };
  const weak: Choice = { babies: { ...emptyTroops(), recruit: 3 }, heroes: "best" };
  const goblins = errand();

  test("nothing does", () => {
    expect(texts(goblins)).toEqual([]);
    expect(canSend(blockersOf(goblins, draft(goblins), moment()))).toBe(true);
  });

  // The milk case has 24.9 against a cost of 25: still too little, and shown rounded down as 24.
  test.each<[string, Errand, ReturnType<typeof draft>, Partial<Moment>]>([
    ["Pick some babies to send", goblins, draft(goblins, none), {}],
    [
      "💪 Too weak: Grumpy Goblins needs 200 Baby Strength, you have 4. Add more babies",
      goblins,
      draft(goblins, weak),
      {},
    ],
    [
      "Not enough milk (24/25). Tap for milk cartons 🍼",
      goblins,
      draft(goblins),
      { milk: { brew: 24.9, cap: 300 } },
    ],
    [
      "🦸 Every trip needs a hero to lead it: tap to pick one",
      goblins,
      draft(goblins, { ...AUTO, heroes: [] }),
      {},
    ],
    [
      "🦸 Every trip needs a hero, and all of yours are out on trips",
      goblins,
      draft(goblins, AUTO, me({ heroes: [hero(1, { marchId: 3 })] })),
      { heroesHome: false },
    ],
    [
      "All trip slots are in use. Learn Trips at Once for more.",
      goblins,
      draft(goblins, AUTO, me({ marches: [{}, {}] as March[] })),
      {},
    ],
  ])("%s", (text, to, drafted, changes) => {
    const at = moment(changes);
    expect(texts(to, drafted, at)).toEqual([text]);
    expect(canSend(blockersOf(to, drafted, at))).toBe(false);
  });

  test("babies must reach a rally before it sets off, but for the one in the crib", () => {
    const join = errand({ at: castle, purpose: "rallyJoin", rally });
    const late = moment({ now: 99_000 });
    expect(texts(join)).toEqual(["🤝 580 / 600 babies in Lulla's rally on Grumpf"]);
    expect(texts(join, draft(join), late)).toEqual([
      "⏰ The rally sets off in 1s: these babies wouldn't make it in time",
    ]);
    const crib = errand({ at: castle, purpose: "rallyJoin", rally: { ...rally, inCrib: true } });
    expect(canSend(blockersOf(crib, draft(crib), late))).toBe(true);
    // A crib rally is measured to the crib's coordinates, not to the target, hence the far longer
    // way; yet even one second before the start it does not count as late.
    expect(draft(crib).travelSec).toBeGreaterThan(10 * draft(join).travelSec);
  });
});

// Milk shows only for the monster, the one kind with a cost; the shield is mentioned only for a
// castle, and only while it is up.
test.each([
  [errand(), {}, "Trip Time 🚩 33s  ·  🍼 300/300"],
  [errand({ at: castle }), { shielded: true }, "Trip Time 🚩 40s  ·  🛡️ drops your shield!"],
  [
    errand({ at: { kind: "node", subtype: "toys", amount: 1 } }),
    {},
    "Trip Time 🚩 30s  ·  ⛏️ Gathering 35s",
  ],
])("the trip's line", (to, changes, line) => {
  expect(tripLine(to, draft(to), moment(changes))).toBe(line);
});
