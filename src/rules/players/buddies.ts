import { balance } from "../balance";
import type { LessonLevels } from "../lessons/lessons";
import { BIOMES, type Biome } from "../world/biomes";

/** Strength and toughness by biome: 0.005 is half a percent. */
export type BuddyHelp = Record<Biome, number>;

/** The key under which buddy help travels among the hero effects. */
export function buddyFxKey(biome: Biome): string {
  return `buddy:${biome}`;
}

export const BUDDY_FX_BIOME: Readonly<Record<string, Biome>> = Object.fromEntries(
  BIOMES.map((biome) => [buddyFxKey(biome), biome]),
);

const perBiome = (value: (biome: Biome) => number) =>
  Object.fromEntries(BIOMES.map((biome) => [biome, value(biome)])) as BuddyHelp;

/** What a player gives the owner who adopted them. */
export function buddyGift(research: LessonLevels, affinities: readonly string[] = []): BuddyHelp {
  const { baseGift, giftPerLevel, heroGift } = balance().buddies;
  return perBiome((biome) => {
    const heroes = affinities.filter((affinity) => affinity === biome || affinity === "all").length;
    return baseGift + giftPerLevel * (research[`${biome}BuddyGifts`] ?? 0) + heroGift * heroes;
  });
}

/** The most help per biome that counts. */
export function buddyCap(hallLevel: number): number {
  return balance().buddies.capPerLevel * hallLevel;
}

export function buddyHallSlots(hallLevel: number): number {
  const { hallSlots, hallSlotsPerLevel } = balance().buddies;
  return hallLevel < 1 ? 0 : hallSlots + hallSlotsPerLevel * (hallLevel - 1);
}

/** One more slot every few levels at first, later one with each level. */
export function buddyBenchSlots(benchLevel: number): number {
  const { benchSlots, benchEvery, benchEveryFrom } = balance().buddies;
  if (benchLevel < 1) return 0;
  if (benchLevel < benchEveryFrom) return benchSlots + Math.floor(benchLevel / benchEvery);
  const before = Math.floor((benchEveryFrom - 1) / benchEvery);
  return benchSlots + before + (benchLevel - benchEveryFrom + 1);
}

/** The help that all buddies together give their owner. */
export function buddyHelp(
  gifts: readonly BuddyHelp[],
  research: LessonLevels,
  hallLevel: number,
): BuddyHelp {
  const cap = buddyCap(hallLevel);
  const { hugsPerLevel } = balance().buddies;
  return perBiome((biome) => {
    const given = gifts.reduce((sum, gift) => sum + gift[biome], 0);
    return Math.min(given * (1 + hugsPerLevel * (research[`${biome}BuddyHugs`] ?? 0)), cap);
  });
}

/** Buddy help as entries of the hero effects. */
export function buddyFx(help: BuddyHelp): Record<string, number> {
  const helped = BIOMES.filter((biome) => help[biome] > 0);
  return Object.fromEntries(
    helped.map((biome) => [buddyFxKey(biome), Math.round(help[biome] * 1_000_000) / 1_000_000]),
  );
}

/** The Candy that adopting a player costs the first time. */
export function buddyStartPrice(power: number): number {
  const { minPrice, pricePerPower } = balance().buddies;
  return Math.max(minPrice, Math.round(power * pricePerPower));
}

/** Who gets what of an adoption's price, and what the next adoption costs. */
export function buddyAdoption(price: number, paid: number, owned: boolean) {
  const { ownerProfit, buddyCut, priceGrowth } = balance().buddies;
  const gain = owned ? Math.max(0, price - paid) : price;
  return {
    refund: owned ? Math.round(paid) : 0,
    profit: owned ? Math.floor(gain * ownerProfit) : 0,
    cut: Math.floor(gain * buddyCut),
    next: Math.ceil(price * priceGrowth),
  };
}
