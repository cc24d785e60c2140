import type { PlayerState } from "@/client/records/player";
import type { Tile, WorldObject } from "@/client/records/world";
import {
  BIOME_INFO,
  monsterKindForBiome,
  monsterName,
  SEARCH_RADIUS,
  type TileBiome,
} from "@/rules";

export type SearchArea = "all" | TileBiome;
type SearchTarget = "monster" | "food" | "ore" | "gold";

/** What the player looks for, and where. */
export type Wish = { target: SearchTarget; area: SearchArea; level: number };

export const RESOURCES = { food: "Cookies", ore: "Blocks", gold: "Candy" } as const;

type Search = Wish & {
  found: WorldObject[];
  /** Which of them was shown last. */
  shown: number;
  /** Who searched, from which Playhouse: for others the results lie elsewhere. */
  player: number;
  home: Tile;
};

/** Outlives the map: who opens the search again goes on to the next result. */
let last: Search | null = null;

export const lastWish = (): Wish | null => last;

/** The place among the results that the same search shows next; null where the server must be asked. */
export function nextResult(wish: Wish, me: PlayerState): number | null {
  if (!last || last.found.length < 2) return null;
  const sameWish =
    last.target === wish.target && last.area === wish.area && last.level === wish.level;
  const samePlace =
    last.player === me.id && last.home.x === me.castleX && last.home.y === me.castleY;
  return sameWish && samePlace ? (last.shown + 1) % last.found.length : null;
}

export const resultCount = () => last?.found.length ?? 0;

export function showResult(index: number): WorldObject {
  last!.shown = index;
  return last!.found[index];
}

/** Keeps an answer; the first result is the nearest. An empty one is forgotten with all before. */
export function keepResults(wish: Wish, found: WorldObject[], me: PlayerState): Tile | null {
  const home = { x: me.castleX, y: me.castleY };
  last = found.length > 0 ? { ...wish, found, shown: 0, player: me.id, home } : null;
  return found[0] ?? null;
}

/** Tells that there is nothing of that kind near the player. */
export function nothingFound({ target, area, level }: Wish): string {
  const monsters = area === "all" ? "monsters" : monsterName(monsterKindForBiome(area));
  const what = target === "monster" ? monsters : RESOURCES[target].toLowerCase();
  const place = area === "all" ? "" : ` in the ${BIOME_INFO[area].name}`;
  return `No Lv ${level} ${what}${place} within ${SEARCH_RADIUS} tiles of your Playhouse`;
}
