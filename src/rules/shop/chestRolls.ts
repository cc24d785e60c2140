/*
 * Rolls what one opening of a chest gives, from tables of weighted rows. `rollChest` sends a swap
 * chest to its own roll and the others to a roll by key, most of them scaled by a power that
 * follows the opening of the day. The rolls fill a fresh item map through shared helpers and draw
 * from the `rng` they are given, so a replayed `rng` gives the same reward only while the order of
 * draws stays the same. The tables are exported because the chest texts print their odds from
 * them.
 */
import { addItem, type Reward } from "../events/questRewards";
import { TOKENS, type ItemCounts, type ItemType } from "../items";
import { between, weighted, type Odds, type Rng } from "../random";
import type { LootableResource } from "../resources";
import { chestPower, swapPays, swapPrice, type ChestKey } from "./chests";
import { SHOP_PRICES } from "./shopPrices";

/**
 * Both ends can come up, since `between` rounds to the nearest whole number.
 */
export type Range = readonly [lo: number, hi: number];

/** Sparkles that one unit of a treat is worth, by the catalog's prices: a sale in the shop changes nothing. */
export const TREAT_VALUE: Record<LootableResource, number> = {
  food: (SHOP_PRICES.food1k ?? 0) / 1000,
  ore: (SHOP_PRICES.ore1k ?? 0) / 1000,
  gold: 0.04,
};

/** What the boxes in `TOKENS` hold. */
export const BOX_SIZES: Record<LootableResource, readonly [number, number, number]> = {
  food: [1_000, 10_000, 100_000],
  ore: [1_000, 10_000, 100_000],
  gold: [100, 1_000, 10_000],
};

/**
 * Weights count relative to the table's sum, here 100. One draw picks the range and a later one
 * the amount within it.
 */
export const TOY_SPARKLES: Odds<Range> = [
  [70, [5, 20]],
  [25, [20, 60]],
  [5, [100, 300]],
];
export const TOY_SPEEDUPS: Odds<ItemType> = [
  [55, "speedAny5m"],
  [30, "speedAny1h"],
  [12, "speedBuild8h"],
  [3, "speedAny8h"],
];
export const BIRTHDAY_SPARKLES: Odds<Range> = [
  [50, [3, 12]],
  [35, [12, 28]],
  [13, [28, 70]],
  [2, [120, 230]],
];
export const BIRTHDAY_SPEEDUPS: Odds<ItemType> = [
  [35, "speedAny1h"],
  [25, "speedBuild8h"],
  [20, "speedResearch8h"],
  [12, "speedAny8h"],
  [8, "speedAny24h"],
];
export const ROYAL_SPARKLES: Odds<Range> = [
  [50, [6, 22]],
  [34, [22, 54]],
  [14, [54, 130]],
  [2, [215, 540]],
];
export const ROYAL_SPEEDUPS: Odds<ItemType> = [
  [35, "speedBuild8h"],
  [25, "speedResearch8h"],
  [20, "speedAny8h"],
  [12, "speedBuild24h"],
  [8, "speedAny24h"],
];

export interface CoinRoll {
  coin: ItemType;
  range: Range;
}
export const HERO_COIN_ROLLS: Odds<CoinRoll> = [
  [65, { coin: "heroCoinCommon", range: [10, 20] }],
  [28, { coin: "heroCoinUncommon", range: [5, 10] }],
  [7, { coin: "heroCoinRare", range: [3, 5] }],
];
export const GOLDEN_COIN_ROLLS: Odds<CoinRoll> = [
  [50, { coin: "heroCoinCommon", range: [30, 50] }],
  [35, { coin: "heroCoinUncommon", range: [15, 25] }],
  [15, { coin: "heroCoinRare", range: [6, 10] }],
];

export const SWAP_SURPRISES: Odds<ItemType> = [
  [25, "speedAny5m"],
  [15, "speedBuild1h"],
  [15, "speedResearch1h"],
  [12, "speedTrain1h"],
  [15, "brew50"],
  [10, "heroFeast"],
  [5, "shield4h"],
  [3, "teleport"],
];

/** The kind of treat in a box. */
export const TREAT_BOXES: Odds<LootableResource> = [
  [45, "food"],
  [35, "ore"],
  [20, "gold"],
];

/** Adds picks, each a draw of its own. */
export function addPicks(items: ItemCounts, rng: Rng, odds: Odds<ItemType>, times: number): void {
  // A fractional `times` rounds up: 20.25 makes 21 picks, because i = 20 is still below it.
  for (let i = 0; i < times; i++) addItem(items, weighted(rng, odds));
}

/** Packs an amount of a treat into its boxes, biggest first, and at least into one small box. */
export function boxes(items: ItemCounts, treat: LootableResource, amount: number): void {
  // The tiers index both `BOX_SIZES` and `TOKENS`, so the two must list their boxes from small to
  // big.
  for (const tier of [2, 1, 0]) {
    // 12,500 food becomes one box of 10,000 and two of 1,000; the last 500 fit no box and are
    // dropped.
    const count = Math.floor(amount / BOX_SIZES[treat][tier]);
    if (count > 0) addItem(items, TOKENS[treat][tier], count);
    amount -= count * BOX_SIZES[treat][tier];
  }
  // Looks at the whole map, so a box of this treat that was there before the call also counts. An
  // amount such as 99 gold ends up here and still gives one small box.
  if (!TOKENS[treat].some((box) => items[box])) addItem(items, TOKENS[treat][0]);
}

/** Adds boxes of random treats; a draw decides the tier of each. */
function addTreatBoxes(
  items: ItemCounts,
  rng: Rng,
  times: number,
  tierOf: (draw: number) => number,
) {
  for (let i = 0; i < times; i++) {
    // The tier is drawn before the treat; swapping the two changes what a replayed `rng` gives.
    const tier = tierOf(rng());
    addItem(items, TOKENS[weighted(rng, TREAT_BOXES)][tier]);
  }
}

function rollToyBox(rng: Rng): Reward {
  const items: ItemCounts = {};
  const sparkles = weighted(rng, TOY_SPARKLES);
  addPicks(items, rng, TOY_SPEEDUPS, 1);
  // The 0.85 is written again in `chestOdds`, so the two have to change together.
  addTreatBoxes(items, rng, 1, (draw) => (draw < 0.85 ? 0 : 1));
  return { gems: between(rng, ...sparkles), items };
}

function rollBirthdayBox(rng: Rng, power: number): Reward {
  const items: ItemCounts = {};
  const sparkles = weighted(rng, BIRTHDAY_SPARKLES);
  addPicks(items, rng, BIRTHDAY_SPEEDUPS, 2 * power);
  // A draw below 0.6 gives the middle box, which leaves 40% small ones: the 0.4 that `chestOdds`
  // passes to `treatOdds`.
  addTreatBoxes(items, rng, 2 * power, (draw) => (draw < 0.6 ? 1 : 0));
  addItem(items, "heroFeast", Math.ceil(power));
  // One try for each cake added above: a power of 10.125 gives 11 cakes and 11 tries.
  for (let i = 0; i < power; i++) {
    if (rng() < 0.25) addItem(items, "heroFeastBig");
  }
  // The draw is scaled after it was rounded, so the product needs rounding again: 13 at a power of
  // 10.125 is 131.625, given as 132.
  return { gems: Math.round(between(rng, ...sparkles) * power), items };
}

function rollRoyalChest(rng: Rng, power: number): Reward {
  const items: ItemCounts = {};
  const sparkles = weighted(rng, ROYAL_SPARKLES);
  addPicks(items, rng, ROYAL_SPEEDUPS, 3 * power);
  // Tiers 1 and 2 only, so this chest holds no small boxes.
  addTreatBoxes(items, rng, 3 * power, (draw) => (draw < 0.3 ? 1 : 2));
  addItem(items, "heroFeast", Math.ceil(2 * power));
  addItem(items, "heroFeastBig", Math.ceil(power));
  for (let i = 0; i < power; i++) {
    if (rng() < 0.1) addItem(items, "heroFeastMega");
    if (rng() < 0.35) addItem(items, "heroRelic");
  }
  return { gems: Math.round(between(rng, ...sparkles) * power), items };
}

function rollCoins(rng: Rng, odds: Odds<CoinRoll>, power: number): Reward {
  const { coin, range } = weighted(rng, odds);
  // The ends are rounded before the draw, just as `coins` in the texts does it, so the result
  // stays within the range shown: [30, 50] at a power of 10/3 is 100 to 167.
  const [lo, hi] = range.map((end) => Math.round(end * power));
  return { items: { [coin]: between(rng, lo, hi) } };
}

const SWAP_LEAST_SURPRISES: Partial<Record<ChestKey, number>> = {
  swapGold: 2,
  swapFood: 3,
  swapOre: 4,
};

function rollSwap(rng: Rng, chest: ChestKey, pays: LootableResource): Reward {
  const items: ItemCounts = {};
  // The price turned into sparkles, times a factor from 1.2 to just under 1.8.
  const worth = swapPrice(chest) * TREAT_VALUE[pays] * (1.2 + 0.6 * rng());
  // Taking out the treat that was paid leaves exactly two, in this fixed order.
  const [a, b] = (["gold", "food", "ore"] as const).filter((treat) => treat !== pays);
  // The first treat gets 30% to 70% of the worth and the second the rest.
  const share = 0.3 + 0.4 * rng();
  // Dividing turns sparkles back into units: 40 sparkles of gold at 0.04 are 1,000 units, one
  // middle box.
  boxes(items, a, (worth * share) / TREAT_VALUE[a]);
  boxes(items, b, (worth * (1 - share)) / TREAT_VALUE[b]);
  // The least number for the chest, and one more half of the time: `swapGold` gives 2 or 3.
  const surprises = (SWAP_LEAST_SURPRISES[chest] ?? 0) + (rng() < 0.5 ? 1 : 0);
  addPicks(items, rng, SWAP_SURPRISES, surprises);
  return { items };
}

/** What one opening gives. Dearer openings hold more, in whole things. */
export function rollChest(
  chest: ChestKey,
  _keepLevel?: number,
  rng: Rng = Math.random,
  opensToday = 0,
  dayKey = "1970-01-01",
): Reward {
  // Comes first because a swap chest is known by having a treat to pay with, not by its key.
  const pays = swapPays(chest, dayKey);
  if (pays) return rollSwap(rng, chest, pays);
  const power = chestPower(chest, opensToday);
  if (chest === "birthdayBox") return rollBirthdayBox(rng, power);
  if (chest === "royalChest") return rollRoyalChest(rng, power);
  if (chest === "heroCoins") return rollCoins(rng, HERO_COIN_ROLLS, power);
  if (chest === "heroGems") return rollCoins(rng, GOLDEN_COIN_ROLLS, power);
  // The fallback for the keys not named above; it takes no power, so its contents do not grow.
  return rollToyBox(rng);
}
