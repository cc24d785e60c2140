import { type ChestKey, type KeyChestSize, type Reward, SHOP_PRICES, ownRow } from "@/rules";
import type { PlayerState } from "../records/player";
import { act, ask } from "../server/calls";
import { setMe } from "../snapshot";

export function buy(item: string, count: number): Promise<boolean> {
  const sparkles = (ownRow(SHOP_PRICES, item) ?? 0) * count;
  return act("/shop/buy", { item, count }, "shop_bought", { item, count, sparkles });
}

export function buyHeroStickers(hero: string): Promise<boolean> {
  return act("/shop/hero-stickers", { hero });
}

export function buyClanPack(pack: string): Promise<boolean> {
  return act("/shop/clan-pack", { pack });
}

export function openChest(chest: ChestKey): Promise<Reward | null> {
  return ask(
    "POST",
    "/shop/chest",
    { chest },
    ({ state, reward }: { state: PlayerState; reward: Reward }) => {
      setMe(state);
      return reward;
    },
  );
}

export type KeyChestLoot = { reward: Reward; seasonTokens: { season: string; tokens: number }[] };

export function openKeyChest(size: KeyChestSize): Promise<KeyChestLoot | null> {
  return ask(
    "POST",
    "/shop/key-chest",
    { size },
    ({ state, reward, seasonTokens }: { state: PlayerState } & Partial<KeyChestLoot>) => {
      setMe(state);
      return { reward: reward ?? {}, seasonTokens: seasonTokens ?? [] };
    },
  );
}
