import { type ChestKey, type KeyChestSize, type Reward, SHOP_PRICES, ownRow } from "@/rules";
import type { PlayerState } from "../records/player";
import { act, ask } from "../server/calls";
import { setMe } from "../snapshot";

export function buy(item: string, count: number): Promise<boolean> {
  const sparkles = (ownRow(SHOP_PRICES, item) ?? 0) * count;
  return act("/shop/buy", { item, count }, "shop_bought", { item, count, sparkles });
}

const underWay = new Map<string, Promise<unknown>>();

/**
 * Whoever closes a dialog on a slow line, opens it again and taps once more gets what was paid for first:
 * a second time would cost more than the button says.
 */
function joined<Result>(what: string, pay: () => Promise<Result>): Promise<Result> {
  const first = underWay.get(what) as Promise<Result> | undefined;
  if (first) return first;
  const paid = pay().finally(() => underWay.delete(what));
  underWay.set(what, paid);
  return paid;
}

export function buyHeroStickers(hero: string): Promise<boolean> {
  return joined(`stickers ${hero}`, () => act("/shop/hero-stickers", { hero }));
}

export function buyClanPack(pack: string): Promise<boolean> {
  return joined(`pack ${pack}`, () => act("/shop/clan-pack", { pack }));
}

export function openChest(chest: ChestKey): Promise<Reward | null> {
  const take = ({ state, reward }: { state: PlayerState; reward: Reward }) => {
    setMe(state);
    return reward;
  };
  return joined(`chest ${chest}`, () => ask("POST", "/shop/chest", { chest }, take));
}

export type KeyChestLoot = { reward: Reward; seasonTokens: { season: string; tokens: number }[] };

export function openKeyChest(size: KeyChestSize): Promise<KeyChestLoot | null> {
  const take = (reply: { state: PlayerState } & Partial<KeyChestLoot>) => {
    setMe(reply.state);
    return { reward: reply.reward ?? {}, seasonTokens: reply.seasonTokens ?? [] };
  };
  return joined(`key chest ${size}`, () => ask("POST", "/shop/key-chest", { size }, take));
}
