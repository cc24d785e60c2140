import type { March } from "@/client/records/trips";
import { HEROES, TROOP_TYPES, type HeroKey, type Troops, type TroopType } from "@/rules";
import { HERO_SPRITES } from "@/ui/pictures/sprites";

/** The three kinds of baby that stand for a group: its most numerous ones. None for an empty group. */
export function squadOf(troops: Partial<Troops>): TroopType[] {
  const [first, second = first, third = first] = TROOP_TYPES.filter(
    (kind) => (troops[kind] ?? 0) > 0,
  ).sort((a, b) => (troops[b] ?? 0) - (troops[a] ?? 0));
  return first ? [first, second, third] : [];
}

const KEYS = Object.keys(HEROES) as HeroKey[];

/** The heroes of a trip. The server tells their names and emoji. */
export function marchHeroes({ heroes = [] }: Pick<March, "heroes">): HeroKey[] {
  return heroes.flatMap(({ name, emoji }) => {
    const known = KEYS.find((key) => HEROES[key].name === name || HEROES[key].emoji === emoji);
    return known && Object.hasOwn(HERO_SPRITES, known) ? [known] : [];
  });
}
