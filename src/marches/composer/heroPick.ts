import type { Hero } from "@/client/records/player";
import { heroBonus, heroStrength, heroTripGather, type TileBiome } from "@/rules";

export const isHome = ({ marchId }: Hero) => marchId == null;

/** Where a trip goes, as far as its heroes care. */
export type HeroTask = { gathering: boolean; biome: TileBiome; leadership: number };

/** What a hero adds to a trip, as a fraction. */
export const heroWorth = (hero: Hero, { gathering, biome, leadership }: HeroTask) =>
  gathering ? heroTripGather(hero) : heroBonus(hero.template, hero, biome, leadership);

const strength = (hero: Hero) => heroStrength(hero.template, hero);

/** The heroes that help most. Of equals the stronger one fights, and the weaker one gathers. */
export function bestHeroes(home: Hero[], slots: number, task: HeroTask): Hero[] {
  const first = task.gathering ? -1 : 1;
  return [...home]
    .sort((a, b) => heroWorth(b, task) - heroWorth(a, task) || first * (strength(b) - strength(a)))
    .slice(0, slots);
}

/** A tap on a hero: out, or in, if need be in place of the last one. */
export const toggledHero = (chosen: number[], id: number, slots: number) =>
  chosen.includes(id)
    ? chosen.filter((other) => other !== id)
    : [...chosen.slice(0, slots - 1), id];
