import type { PlayerState } from "@/client/records/player";
import { ownRow } from "@/rules";
import { HERO_SPRITES, type Sprite } from "@/ui/pictures/sprites";

/** The pictures of the heroes on the wall. Whoever is away, or new to this app, is not seen there. */
export function sentries({
  buildings,
  wallHeroes,
  heroes,
}: Pick<PlayerState, "buildings" | "wallHeroes" | "heroes">): Sprite[] {
  if (!buildings.wall) return [];
  return wallHeroes.flatMap((id) => {
    const hero = heroes.find((owned) => owned.id === id && owned.marchId == null);
    return (hero && ownRow<Sprite>(HERO_SPRITES, hero.template)) ?? [];
  });
}
