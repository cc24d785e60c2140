import type { Hero } from "@/client/records/player";
import { HERO_RARITIES, HEROES, type HeroKey } from "@/rules";
import { ownedFirst, ownedHero, strengthOf } from "../roster";

export const HERO_SORTS = [
  { key: "strength", label: "⚔️ Strength" },
  { key: "biome", label: "🌍 Land" },
  { key: "level", label: "🎂 Level" },
  { key: "rank", label: "🔷 Rank" },
  { key: "rarity", label: "✨ Rarity" },
] as const;

export type HeroSort = (typeof HERO_SORTS)[number]["key"];

const LAND_ORDER = ["all", "grass", "mud", "swamp"];

/** The smaller comes first. */
function sortValue(sort: HeroSort, template: HeroKey, hero: Hero | undefined, leadership: number) {
  const { affinity, rarity } = HEROES[template];
  switch (sort) {
    case "strength":
      // sums that are equal on paper differ in their last digit
      return -Math.round(1e6 * strengthOf(template, hero, leadership));
    case "biome":
      return LAND_ORDER.indexOf(affinity);
    case "level":
      return -(hero?.level ?? 0);
    case "rank":
      return -(hero?.rank ?? 0);
    case "rarity":
      return -HERO_RARITIES.indexOf(rarity);
  }
}

/** All heroes in the order that the player has picked; those still to be won follow the others. */
export function sortedHeroes(heroes: readonly Hero[], sort: HeroSort, leadership: number) {
  const value = (template: HeroKey) =>
    sortValue(sort, template, ownedHero(heroes, template), leadership);
  const missing = (template: HeroKey) => Number(!ownedHero(heroes, template));
  return ownedFirst(heroes).sort((a, b) => missing(a) - missing(b) || value(a) - value(b));
}
