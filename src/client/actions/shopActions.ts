import {
  type ChestKey,
  type KeyChestSize,
  type KeyChestTheme,
  type Reward,
  SHOP_PRICES,
  ownRow,
} from "@/rules";
import { track } from "../phone/analytics";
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
  const take = ({ state, reward }: { state: PlayerState; reward: Reward }) => {
    setMe(state);
    track("chest_opened", { chest });
    return reward;
  };
  return ask("POST", "/shop/chest", { chest }, take);
}

export type KeyChestLoot = { reward: Reward; seasonTokens: { season: string; tokens: number }[] };

export function openKeyChest(
  size: KeyChestSize,
  theme: KeyChestTheme,
): Promise<KeyChestLoot | null> {
  const take = (reply: { state: PlayerState } & Partial<KeyChestLoot>) => {
    setMe(reply.state);
    track("key_chest_opened", { size, theme });
    return { reward: reply.reward ?? {}, seasonTokens: reply.seasonTokens ?? [] };
  };
  return ask("POST", "/shop/key-chest", { size }, take);
}
