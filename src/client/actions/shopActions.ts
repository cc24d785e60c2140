/*
 * Spends the player's sparkles, keys and free openings in the shop. Plain purchases go through
 * `act` and yield whether they worked. Chests go through `ask`, since their reply also holds the
 * loot: the new state goes to the store first, then the loot to the caller.
 */
import {
  type ChestKey,
  type KeyChestSize,
  type KeyChestTheme,
  type Reward,
  SHOP_PRICES,
  ownRow,
} from "@/rules";
import type { PlayerState } from "../records/player";
import { act, ask } from "../server/calls";
import { findInBag, paid, spent } from "../server/lostAnswers";
import { setMe } from "../snapshot";

export function buy(item: string, count: number): Promise<boolean> {
  // Only for tracking: an item without a price in the table counts as 0.
  const sparkles = (ownRow(SHOP_PRICES, item) ?? 0) * count;
  return act("/shop/buy", {
    body: { item, count },
    tracks: ["shop_bought", { item, count, sparkles }],
    grows: [({ items }) => items[item] ?? 0, paid],
    touches: item,
  });
}

export function buyHeroStickers(hero: string): Promise<boolean> {
  return act("/shop/hero-stickers", {
    body: { hero },
    grows: ({ heroShop }) => heroShop[hero] ?? 0,
  });
}

/** What it holds waits in the Clan House. */
export function buyClanPack(pack: string): Promise<boolean> {
  const grows = ({ clanPacksToday }: PlayerState) => clanPacksToday.includes(pack);
  return act("/shop/clan-pack", { body: { pack }, grows });
}

/** Yields null also for a chest that was opened, but whose answer got lost. */
export function openChest(chest: ChestKey): Promise<Reward | null> {
  const take = ({ state, reward }: { state: PlayerState; reward: Reward }) => {
    setMe(state);
    return reward;
  };
  return ask("POST", "/shop/chest", { chest }, take, {
    tracks: ["chest_opened", { chest }],
    // A chest missing from the counts has been opened 0 times, so its first opening still raises
    // the number.
    grows: ({ chestOpens }) => chestOpens[chest] ?? 0,
    whenDone: findInBag,
  });
}

export type KeyChestLoot = { reward: Reward; seasonTokens: { season: string; tokens: number }[] };

export function openKeyChest(
  size: KeyChestSize,
  theme: KeyChestTheme,
): Promise<KeyChestLoot | null> {
  // Loot missing from the reply becomes empty, so a caller who gets an object can read both
  // fields, and null keeps its own meaning.
  const take = (reply: { state: PlayerState } & Partial<KeyChestLoot>) => {
    setMe(reply.state);
    return { reward: reply.reward ?? {}, seasonTokens: reply.seasonTokens ?? [] };
  };
  // `theme` goes to the tracked event alone; the body names just the size. In `grows` a waiting
  // free chest counts as minus 1, so using it up lifts the value by 1 even though no key is spent.
  return ask("POST", "/shop/key-chest", { size }, take, {
    tracks: ["key_chest_opened", { size, theme }],
    // paid with keys, or with the day's free one
    grows: (me) => spent("eventKey")(me) - Number(me.keyChestFree),
    touches: "eventKey",
    whenDone: findInBag,
  });
}
