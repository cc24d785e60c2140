import { balance } from "../balance";
import { CAKE_XP, HERO_ITEM_BIOME, RELICS, type ItemType } from "../items";
import type { Effects } from "../lessons/effects";
import { ownRow } from "../lookup";
import type { ResourceType } from "../resources";
import { nodeAmount } from "../trips/gathering";
import type { TileBiome } from "../world/biomes";
import {
  HERO_EVOLVE_HOURS,
  HERO_HOUSE_XP_BONUS,
  HERO_LEVELS_PER_RELIC,
  HERO_LEVELS_PER_TIER,
  HERO_MARCH_SLOT_LEVELS,
  HERO_MAX_LEVEL,
  HERO_MAX_RANK,
  HERO_MAX_TIER,
  HERO_RELIC_SLOTS,
  HERO_UNLOCK_SHARDS,
  HEROES,
  STARTER_HERO,
  WALL_HERO_SLOT_LEVELS,
  WALL_HOME_DEFENSE,
  type HeroKey,
  type HeroTemplate,
} from "./heroTemplates";

/** What a hero has grown to. */
export interface HeroGrowth {
  level: number;
  rank: number;
  tier: number;
  /** Rattles clipped on in this tier. */
  relics?: number | null;
}

/** A hero's row; heroes that this version does not know yet read as the starter hero. */
export function heroTemplate(template: string): HeroTemplate {
  return ownRow(HEROES, template) ?? HEROES[STARTER_HERO];
}

/** The hero whose sticker an item is. */
export function shardHero(item: string): HeroKey | undefined {
  return (Object.keys(HEROES) as HeroKey[]).find((key) => HEROES[key].shard === item);
}

// Levels and tiers

/** All the XP that a hero has when a level begins. */
export function heroXpForLevel(level: number): number {
  return Math.round(100 * (level - 1) ** 1.6);
}

export function heroLevelCap(tier: number): number {
  return Math.min(HERO_MAX_LEVEL, Math.max(1, tier) * HERO_LEVELS_PER_TIER);
}

export function heroXpLimit(tier: number): number {
  return heroXpForLevel(heroLevelCap(tier));
}

/** A full hero learns nothing more before it grows into the next tier. */
export function heroCanLearn({ xp, tier }: { xp: number; tier: number }): boolean {
  return xp < heroXpLimit(tier);
}

export function heroLevel(xp: number, tier: number): number {
  const cap = heroLevelCap(tier);
  let level = 1;
  while (level < cap && xp >= heroXpForLevel(level + 1)) level++;
  return level;
}

export function atTierCap(xp: number, tier: number): boolean {
  return heroLevel(xp, tier) >= heroLevelCap(tier);
}

/** How long growing out of a tier takes. */
export function heroEvolveMs(tier: number, gameSpeed = 1): number {
  const step = Math.min(HERO_EVOLVE_HOURS.length - 1, Math.max(0, tier - 1));
  return (HERO_EVOLVE_HOURS[step] * 3_600_000) / gameSpeed;
}

/** One Sparkle for every 3 minutes begun. */
export function heroEvolveGems(ms: number): number {
  return Math.max(1, Math.ceil(ms / 180_000));
}

// Stickers and rattles

/** Stickers for the step from this rank to the next. */
export function heroRankCost(rank: number): number {
  return 10 * rank;
}

/** Rattles of one kind that fill a slot in this tier. */
export function heroRelicCost(tier: number): number {
  return tier;
}

/** The hero level that opens a rattle slot, counted from 0. */
export function relicSlotLevel(tier: number, slot: number): number {
  return (Math.max(1, tier) - 1) * HERO_LEVELS_PER_TIER + HERO_LEVELS_PER_RELIC * (slot + 1);
}

/** Whether a hero eats this cake or wears this rattle. */
export function heroCanUse(template: string, item: string): boolean {
  const { affinity } = heroTemplate(template);
  const biome = ownRow(HERO_ITEM_BIOME, item);
  return affinity === "all" || !biome || biome === affinity;
}

export function heroRelicsFor(template: string): ItemType[] {
  return RELICS.filter((item) => heroCanUse(template, item));
}

// Strength

/** `extra` is the player's leadership. */
export function heroStrength(template: string, hero: HeroGrowth, extra = 0): number {
  const b = balance().heroes;
  return (
    (heroTemplate(template).affinity === "all" ? b.allBiomeBonus : b.biomeBonus) +
    b.perLevel * (hero.level - 1) +
    b.perRank * (hero.rank - 1) +
    b.perTier * (hero.tier - 1) +
    b.perRelic * (hero.relics ?? 0) +
    extra
  );
}

/** What a hero adds to a trip in a biome: nothing outside its own. */
export function heroBonus(template: string, hero: HeroGrowth, biome: TileBiome, extra = 0): number {
  const { affinity } = heroTemplate(template);
  return affinity === "all" || affinity === biome ? heroStrength(template, hero, extra) : 0;
}

/** What a hero on the Cookie Wall adds, and its extra defence when the Playhouse stands in its own biome. */
export function wallHeroBonus(
  template: string,
  hero: HeroGrowth,
  homeBiome: TileBiome,
  extra = 0,
): { bonus: number; home: number } {
  return {
    bonus: heroBonus(template, hero, homeBiome, extra),
    home: heroTemplate(template).affinity === homeBiome ? WALL_HOME_DEFENSE : 0,
  };
}

/** The bonus of heroes who share a trip: each strengthens what the others bring. */
export function heroesTogether(bonuses: readonly number[]): number {
  return bonuses.reduce((product, bonus) => product * (1 + bonus), 1) - 1;
}

// Cakes and XP

export function heroHouseXpBonus(level?: number | null): number {
  return HERO_HOUSE_XP_BONUS * Math.max(0, level ?? 0);
}

/** The XP of one cake. */
export function feastXp(bonus = 0, cake: ItemType = "heroFeast"): number {
  return Math.round((CAKE_XP[cake] ?? 0) * (1 + bonus));
}

/** Cakes of a kind until the hero must grow into the next tier. */
export function feastsUntilFull(
  xp: number,
  tier: number,
  bonus = 0,
  cake: ItemType = "heroFeast",
): number {
  return Math.max(0, Math.ceil((heroXpLimit(tier) - xp) / feastXp(bonus, cake)));
}

/** XP for each hero who took part in a tickle. */
export function huntHeroXp(level: number, damage: number, finalTickle: boolean): number {
  if (damage <= 0) return 0;
  return Math.round(level * (balance().heroes.huntXp + damage) * (finalTickle ? 1.5 : 1));
}

/** XP for each hero who came along gathering. */
export function gatherHeroXp(resource: ResourceType, level: number, gathered: number): number {
  if (gathered <= 0) return 0;
  const share = Math.min(1, gathered / nodeAmount(resource, level));
  const xp = balance().heroes.gatherXp * level * share * (resource === "gems" ? 2 : 1);
  return Math.max(1, Math.round(xp));
}

/** A dropped cake or rattle often turns into the kind of the biome where it dropped. */
export function biomeHeroItem(item: ItemType, biome: TileBiome, rng = Math.random): ItemType {
  if (biome === "lava" || rng() >= balance().heroes.biomeDropChance) return item;
  const variant = item + biome[0].toUpperCase() + biome.slice(1);
  return ownRow(HERO_ITEM_BIOME, variant) ? (variant as ItemType) : item;
}

// Trips and the wall

const reached = (levels: readonly number[], level?: number | null) =>
  levels.filter((needed) => (level ?? 0) >= needed).length;

export function heroesPerMarch(heroHouseLevel?: number | null): number {
  return 1 + reached(HERO_MARCH_SLOT_LEVELS, heroHouseLevel);
}

export function wallHeroSlots(wallLevel?: number | null): number {
  return reached(WALL_HERO_SLOT_LEVELS, wallLevel);
}

/** The trip goes with its fastest hero; speeds do not add up. */
export function heroMarchSpeed(templates: readonly string[]): number {
  return Math.max(0, ...templates.map((template) => ownRow(HEROES, template)?.marchSpeed ?? 0));
}

/** The player's effects on a trip that these heroes join. */
export function marchEffects(fx: Effects, templates: readonly string[]): Effects {
  const speed = heroMarchSpeed(templates);
  return speed ? { ...fx, marchSpeed: fx.marchSpeed + speed } : fx;
}

// Badge

export type HeroNeed = "unlock" | "rank" | "tier" | "capped";

/** What a hero's badge calls for; `hero` is missing while the player does not own it. */
export function heroNeed(
  template: string,
  hero:
    (Omit<HeroGrowth, "level"> & { xp: number; evolveUntil?: number | null }) | null | undefined,
  items: Readonly<Record<string, number>>,
): HeroNeed | null {
  const stickers = items[heroTemplate(template).shard] ?? 0;
  if (!hero) return stickers >= HERO_UNLOCK_SHARDS ? "unlock" : null;
  const { xp, rank, tier, evolveUntil } = hero;
  const relics = hero.relics ?? 0;
  if (rank < HERO_MAX_RANK && stickers >= heroRankCost(rank)) return "rank";
  if (evolveUntil || tier >= HERO_MAX_TIER) return null;
  if (relics >= HERO_RELIC_SLOTS) return "tier";
  const slotOpen = relicSlotLevel(tier, relics) <= heroLevel(xp, tier);
  const rattles = Math.max(...heroRelicsFor(template).map((item) => items[item] ?? 0));
  if (slotOpen && rattles >= heroRelicCost(tier)) return "tier";
  return atTierCap(xp, tier) ? "capped" : null;
}
