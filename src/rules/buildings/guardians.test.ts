/*
 * Follows the guardians from their place on the plots to the prizes they leave. Plot numbers drive
 * everything: three plots make a row, and the row decides strength, giants, loot and the Playhouse
 * level that wakes it. The middle tests cover which rows are open for a list of cleared plots, and
 * the later ones cover the player's side, where heroes and babies are picked, added up and
 * compared with a guardian's power.
 */
import { HEROES } from "../heroes/heroTemplates";
import { researchEffects } from "../lessons/effects";
import {
  guardianAt,
  guardianBlocker,
  guardianBring,
  guardianFightPower,
  guardianHeroes,
  guardianHeroXp,
  guardianItems,
  guardianLoot,
  guardianMarch,
  guardianName,
  guardianNextRow,
  guardianRowIsTitan,
  guardianRowKeep,
  guardianRows,
  guardiansLeft,
  legacyCleared,
  titanHero,
} from "./guardians";

/**
 * Plot numbers from 0 to count - 1, which also serves as a list of cleared plots.
 */
const upTo = (count: number) => Array.from({ length: count }, (_, spot) => spot);

test("guardians of the first rows", () => {
  // Plot 7 is row 2, column 1: its row level is 4, so its power is 300 × 1.3² × 1.1 = 557.7,
  // rounded to 558. Adding the row to the plot number shifts the kinds, so each row starts with a
  // different one.
  const rows = upTo(9).map((spot) => {
    const { row, kind, titan, heroOnly, power } = guardianAt(spot);
    return [row, kind, titan, heroOnly, power];
  });
  expect(rows).toEqual([
    [0, "goblins", false, true, 80],
    [0, "skeletons", false, true, 90],
    [0, "wraiths", false, true, 100],
    [1, "titan:skeletons", true, false, 300],
    [1, "titan:wraiths", true, false, 330],
    [1, "titan:goblins", true, false, 360],
    [2, "wraiths", false, false, 507],
    [2, "goblins", false, false, 558],
    [2, "skeletons", false, false, 608],
  ]);
  expect(upTo(14).filter(guardianRowIsTitan)).toEqual([1, 4, 7, 10, 13]);
  // Row 13 would need level 26 but is capped at 25, the highest Playhouse level, so that later
  // rows can still wake.
  expect([0, 1, 2, 12, 13, 40].map(guardianRowKeep)).toEqual([1, 2, 4, 24, 25, 25]);
  expect(guardianName(guardianAt(4))).toBe("Giant Sheet Ghost");
});

test.each([
  [0, { food: 1500, ore: 1500, gold: 1500, gems: 0 }, { speedBuild5m: 1 }, 60],
  [
    3,
    { food: 6750, ore: 6750, gold: 6750, gems: 100 },
    { heroFeast: 2, heroFeastBig: 1, speedBuild5m: 2 },
    240,
  ],
  [6, { food: 3375, ore: 3375, gold: 3375, gems: 0 }, { speedBuild5m: 1, heroFeast: 1 }, 180],
])("the prize of plot %i", (spot, loot, items, xp) => {
  const guardian = guardianAt(spot);
  expect(guardianLoot(guardian)).toEqual(loot);
  // Comparing the entries makes the order of the items count, which comparing the objects would
  // ignore.
  expect(Object.entries(guardianItems(guardian))).toEqual(Object.entries(items));
  expect(guardianHeroXp(guardian)).toBe(xp);
});

test("later giants bring a Mega Cake", () => {
  // Plot 21 lies in row 7 and plot 12 in row 4; both rows hold giants, but the cake starts from
  // row 6.
  expect(guardianItems(guardianAt(21))).toHaveProperty("heroFeastMega", 1);
  expect(guardianItems(guardianAt(12))).not.toHaveProperty("heroFeastMega");
});

test.each([
  ["nothing cleared", null, 1, 1, [0, 1, 2], null],
  ["a Playhouse too small for the next row", upTo(3), 1, 1, [], { row: 1, keep: 2 }],
  ["the next row awake", upTo(3), 2, 2, [3, 4, 5], null],
  ["two rows cleared", upTo(6), 3, 2, [], { row: 2, keep: 4 }],
  ["a gap", [0, 2, 3, 4, 5], 25, 1, [1], null],
  ["the biggest Playhouse", upTo(42), 25, 15, [42, 43, 44], null],
])("open rows with %s", (_case, cleared, keep, rows, left, next) => {
  // Rows open strictly in turn: with plot 1 still occupied, the fully cleared row 1 does not count
  // and no next row is announced.
  expect(guardianRows(cleared, 0, keep)).toBe(rows);
  expect(guardiansLeft(cleared, 0, keep)).toEqual(left);
  expect(guardianNextRow(cleared, 0, keep)).toEqual(next);
});

test("cities older than the guardians keep their plots", () => {
  const cleared = [
    [0, 1],
    [0, 2],
    [0, 4],
    [7, 4],
    [0, 25],
    [0, 99],
  ].map(([plots, keep]) => legacyCleared(plots, keep).length);
  // Whole rows are granted: 7 plots round up to 3 rows, so 9. Without plots, level 25 needs 13
  // rows because row 12 wakes at 24, and level 99 is treated as 25.
  expect(cleared).toEqual([0, 3, 6, 9, 39, 39]);
});

const hero = (template: string, level: number) => ({
  template,
  growth: { level, rank: 1, tier: 1 },
});
const team = [hero("wayfarer", 1), hero("bee", 6), hero("ranger", 6), hero("dino", 1)];

test("the strongest heroes fight, equals in their order", () => {
  const templates = guardianHeroes(team, 0, 3).map(({ template }) => template);
  expect(templates).toEqual(["bee", "ranger", "dino"]);
  // Without a count the very same array comes back, neither sorted nor copied.
  expect(guardianHeroes(team)).toBe(team);
});

test("the best ticklers take a trip's places first", () => {
  const troops = { recruit: 500, eliteDefender: 100, eliteHunter: 50, hunter: 100 };
  // The trip holds 300: the three better kinds take 250 places, and recruits get the 50 that
  // remain.
  expect(guardianMarch(troops)).toMatchObject({
    eliteHunter: 50,
    eliteDefender: 100,
    hunter: 100,
    recruit: 50,
    soldier: 0,
  });
  const roomier = researchEffects({ marchCap1: 1 });
  expect(guardianMarch(troops, roomier).recruit).toBe(150);
});

test("fight power adds babies to heroes, except where heroes stand alone", () => {
  const troops = { recruit: 100 };
  expect(guardianFightPower(guardianAt(0), team, troops, undefined, 2)).toBe(600);
  expect(guardianFightPower(guardianAt(0), [], troops)).toBe(0);
  // two heroes of 0.3 raise 100 Crawlers by 60 %
  expect(guardianFightPower(guardianAt(3), team, troops, undefined, 2)).toBe(760);
  const fx = researchEffects({ leadership: 10 });
  // Leadership raises the hero's strength from 0.3 to 0.4, which counts twice: 400 alone, and 100
  // babies raised by 40 %.
  expect(guardianFightPower(guardianAt(3), team, troops, fx, 1)).toBe(400 + 140);
});

test.each([
  ["just strong enough", 3, 182, 9, null],
  ["hardly too weak", 3, 181, 9, "Not strong enough yet"],
  ["with a second hero from the Hero House", 3, 181, 10, null],
  ["cleared before", 2, 182, 9, "Nobody is left on this plot"],
  ["asleep", 9, 182, 9, "Wakes at Playhouse Lv 6"],
  ["asleep in an old city that had cleared it", 12, 182, 9, "Wakes at Playhouse Lv 8"],
])("the guardian of a plot, %s", (_, spot, recruit, heroHouse, blocker) => {
  const wayfarer = { template: "wayfarer", level: 1, rank: 1, tier: 1 };
  // The bee is away on a trip, so only the two wayfarers count as at home, one without a marchId
  // and one with null.
  const me = {
    heroes: [
      { ...wayfarer, template: "bee", marchId: 5 },
      wayfarer,
      { ...wayfarer, marchId: null },
    ],
    troops: { recruit },
    buildings: { keep: 2, heroHouse },
    guardians: [...upTo(3), 12, 13, 14],
  };
  // At strength 0.1 one wayfarer brings 100, and 182 recruits raised by 10 % bring about 200, just
  // reaching 300. Plot 12 is in the cleared list, yet it is reported as asleep because that check
  // comes first.
  expect(guardianBlocker(spot, me, researchEffects())).toBe(blocker);
});

test("babies alone tickle nobody", () => {
  const me = {
    heroes: [],
    troops: { eliteHunter: 300 },
    buildings: { keep: 2 },
    guardians: upTo(3),
  };
  const fx = researchEffects();
  // The babies' power alone would be enough, so the refusal comes from the separate demand for a
  // hero at home.
  expect(guardianBring(guardianAt(3), me, fx)).toBeGreaterThan(guardianAt(3).power);
  expect(guardianBlocker(3, me, fx)).toBe("Not strong enough yet");
});

test("a giant frees a hero of its biome, else one at home everywhere, else any", () => {
  const all = Object.keys(HEROES);
  // Owns every hero but the named ones, which stay locked; the hero table's order, not the order
  // of the names, settles which comes first.
  const without = (...missing: string[]) => all.filter((key) => !missing.includes(key));
  expect(titanHero([], "mud")).toBe("mudfoot");
  expect(titanHero(without("bee", "wayfarer"), "mud")).toBe("wayfarer");
  expect(titanHero(without("unicorn", "bee"), "mud")).toBe("bee");
  expect(titanHero(all, "mud")).toBeUndefined();
});
