import { balance } from "../balance";
import { ITEMS, TOKENS, type ItemCounts, type ItemType } from "../items";
import type { Rng } from "../random";
import type { LootableResource, ResourceType } from "../resources";
import { nodeAmount } from "./gathering";

/** Levels of monsters and tiles as the chances count them. */
const clampLevel = (level: number) => Math.min(10, Math.max(1, level));

export function gemDropChance(_level: number): number {
  return balance().drops.sparkleChance;
}

export function maxGemDrop(_level: number): number {
  return balance().drops.sparkles;
}

export function rollGems(level: number, rng: Rng = Math.random): number {
  return rng() < gemDropChance(level) ? maxGemDrop(level) : 0;
}

/** Speed-ups and boxes grow rarer as the realm grows older: the factor in force at a time. */
export function dropEase(now: number = Date.now()): number {
  let ease = 1;
  for (const [from, factor] of balance().drops.easing) {
    if (Date.parse(from) <= now) ease = factor;
  }
  return ease;
}

function itemWeights(): [ItemType, number][] {
  return Object.entries(balance().drops.itemWeights) as [ItemType, number][];
}

const sum = (weights: [ItemType, number][]) => weights.reduce((all, [, weight]) => all + weight, 0);

const isSpeedUp = (item: ItemType) => ITEMS[item]?.speed !== undefined;

/** Chance of an item before speed-ups grow rarer. */
function itemRollChance(level: number): number {
  const { itemChanceBase, itemChancePerLevel } = balance().drops;
  return itemChanceBase + itemChancePerLevel * clampLevel(level);
}

/** Chance that a tickle brings an item home. */
export function itemDropChance(level: number, now: number = Date.now()): number {
  const weights = itemWeights();
  const speedShare = sum(weights.filter(([item]) => isSpeedUp(item))) / sum(weights);
  return itemRollChance(level) * (1 - speedShare * (1 - dropEase(now)));
}

export function rollItemDrop(
  level: number,
  rng: Rng = Math.random,
  now: number = Date.now(),
): ItemType | null {
  if (rng() >= itemRollChance(level)) return null;
  const weights = itemWeights();
  let left = rng() * sum(weights);
  const item = weights.find(([, weight]) => (left -= weight) < 0)?.[0];
  if (!item) return "shield4h";
  if (isSpeedUp(item) && rng() >= dropEase(now)) return null;
  return item;
}

/** Chance that a tickle brings a box home. */
export function huntTokenChance(now: number = Date.now()): number {
  return balance().drops.tokenChance * dropEase(now);
}

/** A box of a resource; higher levels hold bigger ones more often. */
export function rollToken(
  resource: LootableResource,
  level: number,
  rng: Rng = Math.random,
): ItemType {
  const above = clampLevel(level) - 1;
  const draw = rng();
  const tier = draw < 0.01 + 0.02 * above ? 2 : draw < 0.15 + 0.05 * above ? 1 : 0;
  return TOKENS[resource][tier];
}

export function rollHuntToken(
  level: number,
  rng: Rng = Math.random,
  now: number = Date.now(),
): ItemType | null {
  if (rng() >= huntTokenChance(now)) return null;
  const draw = rng();
  const resource = draw < 0.4 ? "food" : draw < 0.75 ? "ore" : "gold";
  return rollToken(resource, level, rng);
}

/** Birthday Cakes in one drop. */
export function feastAmount(level: number): number {
  return 1 + Math.floor(level / 4);
}

export function rollHuntFeast(level: number, rng: Rng = Math.random): number {
  return rng() < balance().drops.feastChance ? feastAmount(level) : 0;
}

export function rollGatherFeast(level: number, rng: Rng = Math.random): number {
  return rng() < balance().drops.gatherFeastChance ? feastAmount(level) : 0;
}

/** Lucky Rattles in one drop. */
export function relicAmount(level: number): number {
  return 1 + Math.floor(level / 5);
}

export function rollHuntRelics(level: number, rng: Rng = Math.random): number {
  return rng() < balance().drops.relicChance ? relicAmount(level) : 0;
}

export function rollGatherRelics(level: number, rng: Rng = Math.random): number {
  return rng() < balance().drops.gatherRelicChance ? relicAmount(level) : 0;
}

/** A milk carton; tickles and gathering trips have chances of their own. */
export function rollBrewToken(chance: number, rng: Rng = Math.random): ItemType | null {
  return rng() < chance ? "brew50" : null;
}

/** What a trip finds that takes the last of a resource tile. */
export function fullGatherReward(
  resource: ResourceType,
  level: number,
  rng: Rng = Math.random,
): ItemCounts {
  if (resource === "gems") return {};
  const third = nodeAmount(resource, level) / 3;
  const boxes = TOKENS[resource];
  const fits = boxes.filter((box) => ITEMS[box].resource!.amount <= third);
  const reward: ItemCounts = { [fits.at(-1) ?? boxes[0]]: 1 };
  if (rng() < balance().drops.emptyTileFeastChance) reward.heroFeast = feastAmount(level);
  if (level >= 5 && rng() < 0.3) reward.heroFeastBig = 1;
  return reward;
}
