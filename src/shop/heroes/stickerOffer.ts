import type { PlayerState } from "@/client/records/player";
import {
  HERO_COINS,
  HERO_UNLOCK_SHARDS,
  HEROES,
  heroShopOffer,
  type HeroKey,
  type HeroRarity,
} from "@/rules";

type Buyer = Pick<PlayerState, "items" | "heroShop">;

/** What a hero's stickers cost at the next buy of the day. */
export function stickerOffer(hero: HeroKey, { items, heroShop }: Buyer) {
  const coin = HERO_COINS[HEROES[hero].rarity]!;
  const coins = items[coin] ?? 0;
  const bought = heroShop[hero] ?? 0;
  const { price, stickers } = heroShopOffer(bought);
  return { coin, coins, bought, price, stickers, missing: Math.max(0, price - coins) };
}

/** Where the coins of a rarity come from. */
export const coinNote = (rarity: HeroRarity) =>
  ["common", "uncommon"].includes(rarity)
    ? "Biome quest stars give these coins."
    : "Season event stars 3, 6 and 9 and its highscore give these coins.";

/** What the new stickers are good for. */
export function stickerNote(
  hero: HeroKey,
  { heroes, items }: Pick<PlayerState, "heroes" | "items">,
) {
  const { name, shard } = HEROES[hero];
  if (heroes.some(({ template }) => template === hero)) return `${name} loves them`;
  const held = items[shard] ?? 0;
  if (held >= HERO_UNLOCK_SHARDS) return `Enough to wake ${name} up!`;
  return `${held}/${HERO_UNLOCK_SHARDS} to wake ${name} up`;
}
