/*
 * Checks the hero rules with worked numbers: levels and tiers, strength, cakes, XP, drops, trip
 * speed and badges. The expected values rest on the default balance, which the functions read from
 * shared module state. Two tests change that state, one by a decree and one by new balance values,
 * and set it back at their end so that later tests see the defaults.
 */
import { setBalance, setRealmDecree } from "../balance";
import { researchEffects } from "../lessons/effects";
import {
  atTierCap,
  biomeHeroItem,
  feastsUntilFull,
  feastXp,
  gatherHeroXp,
  heroBonus,
  heroCanUse,
  heroesPerMarch,
  heroesTogether,
  heroEvolveGems,
  heroEvolveMs,
  heroHouseXpBonus,
  heroLevel,
  heroNeed,
  heroRelicsFor,
  heroStrength,
  heroTemplate,
  heroXpForLevel,
  heroXpLimit,
  huntHeroXp,
  marchEffects,
  relicSlotLevel,
  shardHero,
  wallHeroBonus,
  wallHeroSlots,
} from "./heroes";
import { HEROES } from "./heroTemplates";

const HOUR = 3_600_000;
/**
 * At level, rank and tier 1 all growth terms are zero, which leaves the base bonus alone: 0.25 in
 * one biome, 0.1 for a hero of all biomes.
 */
const fresh = { level: 1, rank: 1, tier: 1 };
const grown = { level: 100, rank: 30, tier: 10, relics: 5 };

// Level 2 begins at 100 XP and level 3 at 100 × 2^1.6, rounded to 303. A million XP still stops at
// the tier's cap, and tier 0 counts as tier 1.
test.each([
  [0, 1, 1],
  [99, 1, 1],
  [100, 1, 2],
  [302, 1, 2],
  [303, 1, 3],
  [1_000_000, 1, 10],
  [1_000_000, 0, 10],
  [1_000_000, 10, 100],
])("%i XP in tier %i make level %i", (xp, tier, level) => {
  expect(heroLevel(xp, tier)).toBe(level);
});

test("a tier ends at its level cap", () => {
  expect(heroXpLimit(1)).toBe(heroXpForLevel(10));
  expect(atTierCap(heroXpLimit(2) - 1, 2)).toBe(false);
  expect(atTierCap(heroXpLimit(2), 2)).toBe(true);
  // Tier 2 starts after level 10, so slot 0 opens at 10 + 2 and slot 4 at 10 + 10.
  expect([0, 4].map((slot) => relicSlotLevel(2, slot))).toEqual([12, 20]);
  expect(relicSlotLevel(0, 0)).toBe(2);
});

test("growing into the next tier takes hours, or Sparkles", () => {
  // Tiers outside the table take its nearest end. The arrow function matters: passed straight to
  // map, heroEvolveMs would take the index as its game speed.
  expect([0, 1, 9, 12].map((tier) => heroEvolveMs(tier) / HOUR)).toEqual([1, 1, 36, 36]);
  expect(heroEvolveMs(9, 2)).toBe(18 * HOUR);
  // 180,000 ms are 3 minutes; one millisecond more starts a second Sparkle, and no time left still
  // costs one.
  expect([0, 180_000, 180_001, 36 * HOUR].map(heroEvolveGems)).toEqual([1, 1, 2, 720]);
});

test("a hero's bonus counts in its own biome", () => {
  expect(heroStrength("ranger", grown)).toBeCloseTo(2.465, 10);
  expect(heroBonus("mudfoot", fresh, "mud", 0.05)).toBeCloseTo(0.3, 10);
  expect(heroBonus("mudfoot", fresh, "grass", 0.05)).toBe(0);
  expect(heroBonus("wayfarer", fresh, "lava")).toBe(0.1);
  // 1.25 × 1.1 − 1 = 0.375, more than the plain sum of 0.35.
  expect(heroesTogether([0.25, 0.1])).toBeCloseTo(0.375, 10);
  expect(heroesTogether([])).toBe(0);
});

test("only a hero at home in the Playhouse's biome brings extra defence", () => {
  expect(wallHeroBonus("mudfoot", fresh, "mud")).toEqual({ bonus: 0.25, home: 0.15 });
  expect(wallHeroBonus("mudfoot", fresh, "grass")).toEqual({ bonus: 0, home: 0 });
  expect(wallHeroBonus("wayfarer", fresh, "mud")).toEqual({ bonus: 0.1, home: 0 });
});

test("heroes that this version does not know read as the starter hero", () => {
  // "toString" exists on every plain object through its prototype, so this key shows that the
  // lookup accepts own keys only.
  for (const key of ["duckling", "toString"]) {
    expect(heroTemplate(key)).toBe(HEROES.wayfarer);
    expect(heroRelicsFor(key)).toHaveLength(4);
    expect(marchEffects(researchEffects(), [key]).marchSpeed).toBe(0);
  }
});

test("cakes and rattles of a biome fit its heroes", () => {
  expect(heroRelicsFor("ranger")).toEqual(["heroRelic", "heroRelicGrass"]);
  expect(heroCanUse("ranger", "heroFeastMud")).toBe(false);
  expect(heroCanUse("wayfarer", "heroFeastMud")).toBe(true);
  expect(shardHero("shardBee")).toBe("bee");
  expect(shardHero("heroRelic")).toBeUndefined();
});

test("cakes until a hero is full", () => {
  expect(feastXp(0.5)).toBe(150);
  // Level 10 begins at 3,363 XP, so cakes of 150 XP make 23.
  expect(feastsUntilFull(0, 1, 0.5)).toBe(Math.ceil(heroXpForLevel(10) / 150));
  expect(feastsUntilFull(0, 1, 0, "heroFeastDream")).toBe(1);
  expect(feastsUntilFull(99_999, 1)).toBe(0);
});

test("tickling and gathering teach heroes, twice as much under the heroes' decree", () => {
  expect(huntHeroXp(3, 10, false)).toBe(45);
  // 3 × (5 + 10) × 1.5 = 67.5, rounded up.
  expect(huntHeroXp(3, 10, true)).toBe(68);
  expect(huntHeroXp(3, 0, true)).toBe(0);
  expect(gatherHeroXp("food", 2, 3450)).toBe(40);
  expect(gatherHeroXp("gems", 2, 99_999)).toBe(160);
  expect(gatherHeroXp("food", 1, 1)).toBe(1);
  expect(gatherHeroXp("food", 1, 0)).toBe(0);
  // The decree reaches gatherHeroXp through shared state, not an argument, so it must be cleared
  // below.
  setRealmDecree("heroes");
  expect(gatherHeroXp("food", 2, 3450)).toBe(80);
  setRealmDecree(null);
});

// The draw has to be below 0.7 to change the item. Lava returns before drawing, and Mega Cakes
// have no biome kinds.
test.each([
  ["heroFeast", "mud", 0.69, "heroFeastMud"],
  ["heroFeast", "mud", 0.7, "heroFeast"],
  ["heroRelic", "lava", 0, "heroRelic"],
  ["heroFeastMega", "grass", 0, "heroFeastMega"],
] as const)("%s dropped in %s (draw %d) is %s", (item, biome, draw, dropped) => {
  expect(biomeHeroItem(item, biome, () => draw)).toBe(dropped);
});

test("buildings that are missing count as level 0", () => {
  expect([undefined, 9, 10, 24, 25].map((level) => heroesPerMarch(level))).toEqual([1, 1, 2, 2, 3]);
  expect([undefined, 0, 1, 9, 10].map((level) => wallHeroSlots(level))).toEqual([0, 0, 1, 1, 2]);
  expect([undefined, 4].map((level) => heroHouseXpBonus(level))).toEqual([0, 0.2]);
});

test("a trip goes with its fastest hero, and the player's own effects stay as they are", () => {
  const fx = researchEffects({ marchSpeed: 5 });
  expect(marchEffects(fx, ["pirate", "bee", "pumpkin"]).marchSpeed).toBeCloseTo(0.4, 10);
  expect(fx.marchSpeed).toBeCloseTo(0.1, 10);
  // With no speed to add, the very same object comes back, not a copy.
  expect(marchEffects(fx, ["bee"])).toBe(fx);
});

const hero = { xp: 0, rank: 1, tier: 1 };
const full = { ...hero, xp: heroXpLimit(1) };

// The bee belongs to the grass, so a mud rattle does not count for it. 100 XP make level 2, which
// opens the first slot of tier 1.
test.each([
  ["too few stickers to unlock", null, { shardBee: 9 }, null],
  ["enough stickers to unlock", null, { shardBee: 10 }, "unlock"],
  ["enough stickers for a rank", hero, { shardBee: 10 }, "rank"],
  ["nothing at hand", hero, { shardBee: 9 }, null],
  ["a rattle, its slot still shut", hero, { heroRelic: 1 }, null],
  ["a rattle for an open slot", { ...hero, xp: 100 }, { heroRelicGrass: 1 }, "tier"],
  ["another biome's rattle", { ...hero, xp: 100 }, { heroRelicMud: 1 }, null],
  ["rattles of two kinds", { ...full, tier: 2 }, { heroRelic: 1, heroRelicGrass: 1 }, null],
  ["the end of its tier", full, {}, "capped"],
  ["all slots filled", { ...full, relics: 5 }, {}, "tier"],
  ["growing", { ...full, rank: 30, relics: 5, evolveUntil: 1 }, { shardBee: 1000 }, null],
  ["the last tier", { ...hero, xp: heroXpLimit(10), tier: 10, relics: 5 }, {}, null],
])("a hero's badge with %s", (_case, owned, items: Record<string, number>, need) => {
  expect(heroNeed("bee", owned, items)).toBe(need);
});

test("strength follows the server's balance at once", () => {
  // Only one field is replaced; the others must stay, since a missing one times 0 would turn the
  // sum into NaN.
  setBalance({ heroes: { biomeBonus: 0.5 } });
  expect(heroStrength("bee", fresh)).toBe(0.5);
  setBalance();
  expect(heroStrength("bee", fresh)).toBe(0.25);
});
