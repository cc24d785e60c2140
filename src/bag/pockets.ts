/*
 * Sorts the items into the bag's pockets and answers what each pocket lists and counts. `pocketOf`
 * is the one place that decides where an item belongs; the list and the badge both filter
 * `ITEM_TYPES` through it, so they keep that order and agree with each other.
 */
import { ITEM_TYPES, ITEMS, type ItemType } from "@/rules";
import { priceOf } from "@/ui/popups/amounts";
import { tokenInfo } from "@/ui/popups/tokens";
import type { IconName } from "@/ui/text/icons";

export type Pocket = "resources" | "speedups" | "shields" | "heroes";

/**
 * The order here is the order of the tabs.
 */
export const BAG_POCKETS: readonly { key: Pocket; label: string; icon: IconName }[] = [
  { key: "resources", label: "Boxes", icon: "gold" },
  { key: "speedups", label: "Speed", icon: "timers" },
  { key: "shields", label: "Shields", icon: "shield" },
  { key: "heroes", label: "Heroes", icon: "crown" },
];

export const POCKET_EMPTY_TEXTS: Record<Pocket, string> = {
  resources:
    "No boxes yet. Monster tickles and emptied treasure patches bring them home, and the Shop sells them.",
  speedups: "No speedups yet. They drop from monsters and come from daily tasks.",
  shields:
    "No shields or balloons yet. They come from daily tasks and the day ranking, and the Shop sells them.",
  heroes:
    "No hero items yet. Monster tickles and gathering trips bring cakes, rattles and stickers home.",
};

/**
 * The first match wins, so each item lies in exactly one pocket. Whatever is neither token,
 * speedup, shield nor teleport ends up with the heroes, and so would a new kind without a check of
 * its own.
 */
export function pocketOf(item: ItemType): Pocket {
  if (tokenInfo(item)) return "resources";
  const { speed, shieldHours } = ITEMS[item];
  if (speed) return "speedups";
  return shieldHours || item === "teleport" ? "shields" : "heroes";
}

/**
 * A kind the player never had may be absent. It then reads as undefined, and `undefined > 0` is
 * false, so it counts as none.
 */
type Items = Readonly<Record<string, number>>;

/** What a pocket shows: what the player has, and what can be bought there. */
export const pocketItems = (pocket: Pocket, items: Items): ItemType[] =>
  ITEM_TYPES.filter((item) => pocketOf(item) === pocket && (items[item] > 0 || priceOf(item) > 0));

/** How many kinds of items the player has in a pocket. */
export const kindsIn = (pocket: Pocket, items: Items): number =>
  ITEM_TYPES.filter((item) => pocketOf(item) === pocket && items[item] > 0).length;
