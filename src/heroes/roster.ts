import type { Hero } from "@/client/records/player";
import { HEROES, heroStrength, ownRow, STARTER_HERO, type HeroKey } from "@/rules";

const HERO_KEYS = Object.keys(HEROES) as HeroKey[];

const known = (template?: string): template is HeroKey =>
  template !== undefined && !!ownRow(HEROES, template);

export const ownedHero = (heroes: readonly Hero[], template: string) =>
  heroes.find((hero) => hero.template === template);

const NEW = { level: 1, rank: 1, tier: 1 };

/** A hero's strength, or what it would start with. `leadership` is the player's. */
export const strengthOf = (template: string, hero: Hero | undefined, leadership: number) =>
  heroStrength(template, hero ?? NEW, leadership);

/** All heroes of the game: the player's own come first, each group in the catalog's order. */
export function ownedFirst(heroes: readonly Hero[]): HeroKey[] {
  const missing = (key: HeroKey) => Number(!ownedHero(heroes, key));
  return [...HERO_KEYS].sort((a, b) => missing(a) - missing(b));
}

/** The hero before or after another one; behind the last one stands the first. */
export function heroBeside(heroes: readonly Hero[], template: HeroKey, step: 1 | -1): HeroKey {
  const order = ownedFirst(heroes);
  return order[(order.indexOf(template) + step + order.length) % order.length];
}

/** The hero that the screen opens with. */
export function openingHero(asked: string | undefined, heroes: readonly Hero[]): HeroKey {
  if (known(asked)) return asked;
  return heroes.map(({ template }) => template).find(known) ?? STARTER_HERO;
}
