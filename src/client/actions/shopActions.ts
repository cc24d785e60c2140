import {
  type ChestKey,
  type KeyChestSize,
  type KeyChestTheme,
  type Reward,
  SHOP_PRICES,
  ownRow,
} from "@/rules";
import { doneAllTheSame, watchGrowth } from "../lostAnswers";
import { track } from "../phone/analytics";
import type { PlayerState } from "../records/player";
import { act, ask } from "../server/calls";
import { setMe } from "../snapshot";

const foundInBag = (isPaid: () => boolean) => doneAllTheSame(isPaid, "It's in your bag");

export async function buy(item: string, count: number): Promise<boolean> {
  const hasMore = watchGrowth(({ items }) => items?.[item] ?? 0);
  const sparkles = (ownRow(SHOP_PRICES, item) ?? 0) * count;
  const event = { item, count, sparkles };
  return (await act("/shop/buy", { item, count }, "shop_bought", event)) || foundInBag(hasMore);
}

export async function buyHeroStickers(hero: string): Promise<boolean> {
  const hasBought = watchGrowth(({ heroShop }) => heroShop?.[hero] ?? 0);
  return (await act("/shop/hero-stickers", { hero })) || foundInBag(hasBought);
}

/** What it holds waits in the Clan House. */
export async function buyClanPack(pack: string): Promise<boolean> {
  const isGiven = watchGrowth(({ clanPacksToday }) => clanPacksToday?.includes(pack) ?? false);
  return (await act("/shop/clan-pack", { pack })) || isGiven();
}

/** Yields null also for a chest that was opened, but whose answer got lost. */
export async function openChest(chest: ChestKey): Promise<Reward | null> {
  const isOpen = watchGrowth(({ chestOpens }) => chestOpens?.[chest] ?? 0);
  const take = ({ state, reward }: { state: PlayerState; reward: Reward }) => {
    setMe(state);
    track("chest_opened", { chest });
    return reward;
  };
  const reward = await ask("POST", "/shop/chest", { chest }, take);
  if (!reward) foundInBag(isOpen);
  return reward;
}

export type KeyChestLoot = { reward: Reward; seasonTokens: { season: string; tokens: number }[] };

export async function openKeyChest(
  size: KeyChestSize,
  theme: KeyChestTheme,
): Promise<KeyChestLoot | null> {
  // paid with keys, or with the day's free one
  const isPaid = watchGrowth((me) => -(me.items?.eventKey ?? 0) - Number(me.keyChestFree ?? false));
  const take = (reply: { state: PlayerState } & Partial<KeyChestLoot>) => {
    setMe(reply.state);
    track("key_chest_opened", { size, theme });
    return { reward: reply.reward ?? {}, seasonTokens: reply.seasonTokens ?? [] };
  };
  const loot = await ask("POST", "/shop/key-chest", { size }, take);
  if (!loot) foundInBag(isPaid);
  return loot;
}
