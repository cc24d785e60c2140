import { useGame } from "@/client/game";
import { useResearch } from "@/client/live";
import type { Hero, PlayerState } from "@/client/records/player";
import {
  CAKES,
  feastsUntilFull,
  feastXp,
  heroCanUse,
  heroHouseXpBonus,
  heroLevel,
  heroXpLimit,
  ITEMS,
  type ItemType,
} from "@/rules";
import { feedCheer, type Cheer } from "../stage/cheer";

type Items = PlayerState["items"];

/** How many cakes of each kind to feed. */
export type Choice = Partial<Record<ItemType, number>>;

/** How much more XP cakes give, by lessons, heroes and the Hero House. */
export function useCakeBonus(): number {
  const house = useGame(({ me }) => me?.buildings.heroHouse);
  return useResearch().heroXp + heroHouseXpBonus(house);
}

/** The cakes that the player has and the hero eats, the biggest first. */
export const cakesFor = (template: string, items: Items): ItemType[] =>
  CAKES.filter((cake) => (items[cake] ?? 0) > 0 && heroCanUse(template, cake)).reverse();

/** No more cakes than the player has, and no more than fill the hero. */
const mostCakes = (cake: ItemType, { xp, tier }: Hero, items: Items, bonus: number) =>
  Math.min(items[cake] ?? 0, feastsUntilFull(xp, tier, bonus, cake));

export type CakeOffer = {
  cake: ItemType;
  held: number;
  most: number;
  count: number;
  /** Of a single cake. */
  xp: number;
  /** What the hero takes of the chosen ones: bigger cakes are eaten before, and the tier has an end. */
  gain: number;
};

export function cakeOffers(hero: Hero, items: Items, bonus: number, chosen: Choice): CakeOffer[] {
  let room = Math.max(0, heroXpLimit(hero.tier) - hero.xp);
  return cakesFor(hero.template, items).map((cake) => {
    const most = mostCakes(cake, hero, items, bonus);
    const count = Math.min(chosen[cake] ?? 0, most);
    const xp = feastXp(bonus, cake);
    const gain = Math.min(count * xp, room);
    room -= gain;
    return { cake, held: items[cake] ?? 0, most, count, xp, gain };
  });
}

/** Where the chosen cakes would bring the hero: no further than its tier reaches. */
export function afterCakes({ xp, tier }: Hero, offers: CakeOffer[]) {
  const reached = offers.reduce((sum, { gain }) => sum + gain, xp);
  return { xp: reached, level: heroLevel(reached, tier) };
}

/** The hero and the bag as the last answer left them; null after a sign-out. */
function latest(shown: Hero) {
  const { me } = useGame.getState();
  return me && { items: me.items, hero: me.heroes.find(({ id }) => id === shown.id) ?? shown };
}

/** Of each kind fly at most so many cakes. */
const MOST_FLYING = 3;

/**
 * Feeds the hero one kind after the other, the biggest first. Each kind is a request of its own, and
 * what no longer fits after it stays in the bag. Tells what there is to celebrate.
 */
export async function feedChosen(
  shown: Hero,
  chosen: Choice,
  bonus: number,
): Promise<Cheer | null> {
  const xpBefore = latest(shown)?.hero.xp ?? 0;
  const eaten: string[] = [];
  for (const cake of [...CAKES].reverse()) {
    const now = latest(shown);
    if (!now) return null;
    const count = Math.min(chosen[cake] ?? 0, mostCakes(cake, now.hero, now.items, bonus));
    if (count < 1) continue;
    if (!(await useGame.getState().feedHero(shown.id, count, cake))) break;
    eaten.push(...Array(Math.min(count, MOST_FLYING)).fill(ITEMS[cake].emoji));
  }
  const now = latest(shown);
  return now && eaten.length > 0 ? feedCheer(eaten, now.hero.xp - xpBefore) : null;
}
