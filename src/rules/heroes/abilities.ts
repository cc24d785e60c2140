/*
 * Works out the bonuses that heroes give from their template, rank and tier. `heroAbilities`
 * multiplies each ability's share per step by the hero's number of steps, and the other two
 * calculations build on it: one sums a whole team by effect, the other picks out gathering for a
 * single trip. Nothing is stored between calls.
 */
import type { Effects } from "../lessons/effects";
import { ownRow } from "../lookup";
import type { HeroKey } from "./heroTemplates";

/** Effects that heroes raise, with the words that screens use for them. */
export const HERO_ABILITY_INFO = {
  buildSpeed: { name: "Speedy Builder", label: "Building speed", emoji: "🔨" },
  researchSpeed: { name: "Story Lover", label: "Lesson speed", emoji: "📚" },
  trainSpeed: { name: "Playpen Coach", label: "Training speed", emoji: "🧸" },
  gatherSpeed: { name: "Busy Basket", label: "Gathering speed", emoji: "🧺" },
  marchSpeed: { name: "Zoomy Feet", label: "Trip speed", emoji: "👟" },
  foodProduction: { name: "Cookie Baker", label: "Snack baking", emoji: "🍪" },
  oreProduction: { name: "Block Digger", label: "Block digging", emoji: "🧱" },
  brewRate: { name: "Milk Maker", label: "Milk brewing", emoji: "🍼" },
  heroXp: { name: "Nap Teacher", label: "Hero XP", emoji: "💤" },
  monsterLoot: { name: "Treat Finder", label: "Treats from monsters", emoji: "🎁" },
  carry: { name: "Big Backpack", label: "Carrying", emoji: "🎒" },
  hideout: { name: "Fort Builder", label: "Blanket Fort space", emoji: "🏕️" },
} as const satisfies Partial<Record<keyof Effects, { name: string; label: string; emoji: string }>>;
/**
 * Taken from the keys of the table above, so an ability can't be used in `HERO_ABILITIES` without
 * having its words there.
 */
export type HeroAbility = keyof typeof HERO_ABILITY_INFO;

/** Each hero's abilities and what one step adds to them. */
export const HERO_ABILITIES: Record<HeroKey, readonly (readonly [HeroAbility, number])[]> = {
  wayfarer: [
    ["buildSpeed", 0.004],
    ["gatherSpeed", 0.004],
  ],
  ranger: [
    ["gatherSpeed", 0.006],
    ["marchSpeed", 0.003],
  ],
  mudfoot: [
    ["oreProduction", 0.008],
    ["carry", 0.005],
  ],
  bogWitch: [
    ["brewRate", 0.008],
    ["heroXp", 0.006],
  ],
  catFighter: [
    ["marchSpeed", 0.004],
    ["monsterLoot", 0.006],
  ],
  pirate: [
    ["carry", 0.006],
    ["monsterLoot", 0.006],
  ],
  pumpkin: [
    ["foodProduction", 0.008],
    ["buildSpeed", 0.003],
  ],
  bee: [
    ["foodProduction", 0.006],
    ["gatherSpeed", 0.004],
  ],
  chef: [
    ["foodProduction", 0.008],
    ["trainSpeed", 0.004],
  ],
  dino: [
    ["trainSpeed", 0.006],
    ["hideout", 0.01],
  ],
  ninja: [
    ["marchSpeed", 0.004],
    ["researchSpeed", 0.004],
  ],
  robot: [
    ["researchSpeed", 0.006],
    ["buildSpeed", 0.004],
  ],
  astronaut: [
    ["marchSpeed", 0.005],
    ["researchSpeed", 0.005],
    ["gatherSpeed", 0.005],
  ],
  unicorn: [
    ["buildSpeed", 0.005],
    ["trainSpeed", 0.005],
    ["heroXp", 0.008],
  ],
};

/** Turns the gathering ability into a hero's bonus on a gathering trip. */
export const HERO_TRIP_GATHER = 20;

interface RankedHero {
  template: string;
  rank: number;
  tier: number;
}

export function heroAbilitySteps(rank: number, tier: number): number {
  // A tier is worth three ranks. Subtracting 1 makes rank 1 at tier 1 a single step, so a new hero
  // already gets the values of the table once.
  return rank + 3 * (tier - 1);
}

export function heroAbilities(
  template: string,
  rank: number,
  tier: number,
): { effect: HeroAbility; value: number }[] {
  const steps = heroAbilitySteps(rank, tier);
  // An unknown template yields an empty list instead of an error, and so adds nothing to a team or
  // a trip.
  const abilities = ownRow(HERO_ABILITIES, template) ?? [];
  return abilities.map(([effect, perStep]) => ({ effect, value: perStep * steps }));
}

/** The abilities of several heroes, summed by effect. */
export function heroTeamEffects(
  heroes: readonly RankedHero[],
): Partial<Record<HeroAbility, number>> {
  const team: Partial<Record<HeroAbility, number>> = {};
  for (const { template, rank, tier } of heroes) {
    for (const { effect, value } of heroAbilities(template, rank, tier)) {
      // The first hero with an effect starts it from 0. Effects that no hero has stay out of the
      // result, so an empty team gives `{}` and readers must allow for missing keys.
      team[effect] = (team[effect] ?? 0) + value;
    }
  }
  return team;
}

/** What a hero adds to a gathering trip, in place of its biome bonus. */
export function heroTripGather({ template, rank, tier }: RankedHero): number {
  const abilities = heroAbilities(template, rank, tier);
  const gather = abilities.find(({ effect }) => effect === "gatherSpeed");
  // A hero without the gathering ability gives 0. One step of `wayfarer` gives 20 × 0.004 = 0.08.
  return HERO_TRIP_GATHER * (gather?.value ?? 0);
}
