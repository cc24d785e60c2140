/*
 * Translates item keys into what the interface shows: names, sizes, short labels and medal looks.
 * Every lookup goes through itemDef, and tokenInfo reduces resource boxes and milk cartons to one
 * common shape, so the other functions can treat them alike. Unknown keys don't throw; they end up
 * with their own key as name, the smallest size, no label and a present as picture.
 */
import {
  formatCompact,
  HERO_COINS,
  HERO_RARITIES,
  ITEMS,
  LOOTABLE_RESOURCES,
  ownRow,
  RELICS,
  RESOURCE_INFO,
  shardHero,
  type HeroKey,
  type HeroRarity,
  type ItemDef,
} from "@/rules";
import { formatExact } from "../text/format";
import type { IconName } from "../text/icons";

/** Milk cartons, smallest first. */
export const BREW_TOKENS = ["brew50", "brew200", "brew500"];

/**
 * Gives nothing for a key that isn't an item, so callers put an empty object or another fallback
 * behind it.
 */
export const itemDef = (item: string) => ownRow<ItemDef>(ITEMS, item);

export type TokenInfo = { icon: IconName; amount: number; unit: string };

/** What a resource box or a milk carton holds; null for any other item. */
export function tokenInfo(item: string): TokenInfo | null {
  const { resource, brew } = itemDef(item) ?? {};
  if (resource) {
    const { type, amount } = resource;
    return { icon: type, amount, unit: RESOURCE_INFO[type].name };
  }
  return brew ? { icon: "brew", amount: brew, unit: "Milk" } : null;
}

/**
 * Boxes and cartons are named by their content, even where the rules give them a name of their
 * own: food1k becomes "1,000 Snacks box".
 */
export function tokenName(item: string): string {
  const token = tokenInfo(item);
  if (!token) return itemDef(item)?.name ?? item;
  const holder = token.icon === "brew" ? "carton" : "box";
  return `${formatExact(token.amount)} ${token.unit} ${holder}`;
}

/** The size of a box or carton: 0 small, 1 middle, 2 big. */
export function tokenTier(item: string): number {
  const amount = itemDef(item)?.resource?.amount;
  // Cartons are ranked by position, so brew200 gives 1. Any other item without a resource amount
  // isn't found, and its -1 is lifted to 0.
  if (!amount) return Math.max(0, BREW_TOKENS.indexOf(item));
  return amount < 5_000 ? 0 : amount < 100_000 ? 1 : 2;
}

/** Whether boxes can hold the resource. */
export const isTokenResource = (resource: string) =>
  (LOOTABLE_RESOURCES as readonly string[]).includes(resource);

/** Top and bottom colours of a medal's face. */
export const FACES = {
  build: ["#ffd98a", "#e0a23a"],
  research: ["#d9c2ff", "#9b6be0"],
  heal: ["#ffd0d6", "#e06b7d"],
  train: ["#ffb3a3", "#e0573f"],
  any: ["#b9f0ff", "#3fb4d9"],
  shield: ["#bfe3ff", "#3f8fd9"],
  teleport: ["#e3c9ff", "#8a4fd6"],
  hero: ["#fff0b3", "#e3b03a"],
  gems: ["#ffd3ec", "#d9579f"],
} as const;
export type FaceName = keyof typeof FACES;
/**
 * At least two colours, as a gradient needs a start and an end.
 */
export type FaceColors = readonly [string, string, ...string[]];

/**
 * Indexed by tokenTier, so it needs one entry for each size it can return.
 */
const TIER_FACES: FaceColors[] = [
  ["#f1c48a", "#c98a4a"],
  ["#8ee6a8", "#2fa866"],
  ["#9fdcff", "#3b95d6"],
];

const SPEED_ICONS = {
  build: "build",
  research: "research",
  train: "sword",
  heal: "timers",
  any: "timers",
} as const satisfies Record<string, IconName>;

/** How an item's medal looks. */
export type MedalLook =
  | { kind: "coin"; rarity: HeroRarity }
  | { kind: "sticker"; hero: HeroKey }
  | { kind: "icon"; face: FaceName | FaceColors; icon: IconName }
  | { kind: "emoji"; emoji: string };

/**
 * The order decides: coins and tokens are recognised first, and the emoji is used when nothing
 * more specific fits. An item with both a speed and an emoji therefore shows the speed icon.
 */
export function medalLook(item: string): MedalLook {
  const rarity = HERO_RARITIES.find((key) => HERO_COINS[key] === item);
  if (rarity) return { kind: "coin", rarity };
  const token = tokenInfo(item);
  if (token) return { kind: "icon", face: TIER_FACES[tokenTier(item)], icon: token.icon };
  const { speed, shieldHours, emoji = "🎁" } = itemDef(item) ?? {};
  if (speed) return { kind: "icon", face: speed.kind, icon: SPEED_ICONS[speed.kind] };
  if (shieldHours) return { kind: "icon", face: "shield", icon: "shield" };
  if (item === "teleport") return { kind: "icon", face: "teleport", icon: "teleport" };
  if ((RELICS as readonly string[]).includes(item)) {
    return { kind: "icon", face: "hero", icon: "rattle" };
  }
  const hero = shardHero(item);
  return hero ? { kind: "sticker", hero } : { kind: "emoji", emoji };
}

/** The short amount on a medal's tab ("10k", "8h"); none for items without one. */
export function medalLabel(item: string): string | undefined {
  const token = tokenInfo(item);
  if (token) return formatCompact(token.amount);
  const { speed, shieldHours } = itemDef(item) ?? {};
  // Speed-ups are counted in minutes and shields in hours, so shields are converted first. An item
  // with neither comes to 0 and gets no label.
  const minutes = speed?.minutes ?? (shieldHours ?? 0) * 60;
  if (!minutes) return undefined;
  // Days start at 48 hours: 1440 minutes read "24h", 2880 read "2d" and 10,080 read "7d".
  if (minutes >= 2880) return `${minutes / 1440}d`;
  return minutes >= 60 ? `${minutes / 60}h` : `${minutes}m`;
}
