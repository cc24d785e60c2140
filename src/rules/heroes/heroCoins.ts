import { balance } from "../balance";
import { notesOf } from "../events/gameDay";
import { bandAt, questRewards } from "../events/questRewards";
import type { ItemCounts, ItemType } from "../items";
import { ownRow } from "../lookup";
import { HEROES, type HeroRarity } from "./heroTemplates";

/** The coin that buys stickers of a rarity's heroes. */
export const HERO_COINS: Partial<Record<HeroRarity, ItemType>> = {
  common: "heroCoinCommon",
  uncommon: "heroCoinUncommon",
  rare: "heroCoinRare",
};

export function heroCoinFor(hero: string): ItemType | null {
  const template = ownRow(HEROES, hero);
  return (template && HERO_COINS[template.rarity]) ?? null;
}

/** What a hero's next stickers cost after n purchases today; the last step repeats. */
export function heroShopOffer(n: number): { price: number; stickers: number } {
  const ladder = balance().heroes.shopLadder;
  return ladder[Math.min(n, ladder.length - 1)];
}

export interface HeroShopNotes {
  day: string;
  /** Purchases by hero. */
  bought?: Record<string, number>;
}

export function heroShopToday(
  notes: HeroShopNotes | null | undefined,
  day: string,
): Record<string, number> {
  return notesOf(notes, day)?.bought ?? {};
}

/** Coins of a star of the daily quest. */
export function dailyStarCoins(star: number): ItemCounts {
  return questRewards().dailyStarCoins?.[star - 1] ?? {};
}

/** Coins of a star of a season event. */
export function seasonStarCoins(star: number): ItemCounts {
  return questRewards().seasonStarCoins?.[star] ?? {};
}

/** Coins of a place in a season's ranking. */
export function seasonRankCoins(place: number): ItemCounts {
  return bandAt(questRewards().seasonRankCoins, place)?.items ?? {};
}
