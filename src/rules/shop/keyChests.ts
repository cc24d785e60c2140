import { productionPerHour } from "../buildings/production";
import { dayNumber, notesOf } from "../events/gameDay";
import type { Reward } from "../events/questRewards";
import type { ItemCounts, ItemType } from "../items";
import { between, type Odds, type Rng } from "../random";
import type { LootableResource } from "../resources";
import { addPicks, boxes } from "./chestRolls";

export const KEY_CHEST_THEMES = ["troops", "research", "buildings", "monsters"] as const;
export type KeyChestTheme = (typeof KEY_CHEST_THEMES)[number];

export const KEY_CHEST_SIZES = ["small", "medium", "big"] as const;
export type KeyChestSize = (typeof KEY_CHEST_SIZES)[number];

type BySize<Value> = Record<KeyChestSize, Value>;

/** Quest Keys for one opening. */
export const KEY_CHEST_COST: BySize<number> = { small: 5, medium: 15, big: 30 };

/** How much a size holds. */
export const KEY_CHEST_MULT: BySize<number> = { small: 1, medium: 3.5, big: 8 };

export const KEY_CHEST_SIZE_WORDS: BySize<string> = {
  small: "Little",
  medium: "Big",
  big: "Giant",
};

export interface KeyChestThemeInfo {
  name: string;
  short: string;
  emoji: string;
  /** What it holds, each an emoji, a blank and words. */
  holds: string[];
}

export const KEY_CHEST_THEME_INFO: Record<KeyChestTheme, KeyChestThemeInfo> = {
  troops: {
    name: "Daycare Chest",
    short: "Troops",
    emoji: "⚔️",
    holds: ["🍪 snack boxes", "⚔️ training speedups", "🩹 healing speedups"],
  },
  research: {
    name: "Lesson Chest",
    short: "Research",
    emoji: "📚",
    holds: ["🍬 candy boxes", "📚 research speedups"],
  },
  buildings: {
    name: "Builder Chest",
    short: "Building",
    emoji: "🔨",
    holds: ["🧱 block boxes", "🔨 building speedups"],
  },
  monsters: {
    name: "Tickler Chest",
    short: "Monsters",
    emoji: "👾",
    holds: ["🍼 milk bottles", "🎂 hero cakes"],
  },
};

/** Season tokens while a season runs. */
export const KEY_CHEST_SEASON_TOKENS: BySize<readonly [lo: number, hi: number]> = {
  small: [10, 100],
  medium: [300, 600],
  big: [900, 1200],
};

/** Quest Keys that an event's star 1, 2 and 3 give. */
export const EVENT_STAR_KEYS = [3, 7, 11];

/** The day's first chest bought with keys holds half as much again. */
export const KEY_CHEST_BOOST = 1.5;

/** Treats in a small chest at level 1. */
export const KEY_CHEST_BOX_BASE: Record<LootableResource, number> = {
  food: 3000,
  gold: 400,
  ore: 3000,
};

/** Of the 5-minute, 1-hour, 8-hour and 24-hour speed-ups. */
export const KEY_SPEED_WEIGHTS: BySize<readonly [number, number, number, number]> = {
  small: [60, 35, 5, 0],
  medium: [30, 45, 20, 5],
  big: [10, 40, 35, 15],
};

export const KEY_MILK_ROLLS: Odds<ItemType> = [
  [55, "brew50"],
  [35, "brew200"],
  [10, "brew500"],
];
export const KEY_CAKE_ROLLS: Odds<ItemType> = [
  [70, "heroFeast"],
  [25, "heroFeastBig"],
  [5, "heroFeastMega"],
];

export type SpeedFamily = "Train" | "Heal" | "Research" | "Build";

export function keySpeedOdds(family: SpeedFamily, size: KeyChestSize): Odds<ItemType> {
  const [min5, hour1, hour8, hour24] = KEY_SPEED_WEIGHTS[size];
  return [
    [min5, `speed${family}5m`],
    [hour1, `speed${family}1h`],
    [hour8, `speed${family}8h`],
    [hour24, `speed${family}24h`],
  ];
}

/** The themes of the small, medium and big chest: every triple without a repeated theme. */
export const KEY_CHEST_TRIPLES = KEY_CHEST_THEMES.flatMap((small) =>
  KEY_CHEST_THEMES.flatMap((medium) =>
    KEY_CHEST_THEMES.map((big) => [small, medium, big] as const),
  ),
).filter((triple) => new Set(triple).size === 3);

/** The themes that a game day offers; each triple comes once in 24 days. */
export function keyChestsForDay(dayKey: string): BySize<KeyChestTheme> {
  const count = KEY_CHEST_TRIPLES.length;
  const turn = (dayNumber(dayKey) * 7) % count;
  const [small, medium, big] = KEY_CHEST_TRIPLES[(turn + count) % count];
  return { small, medium, big };
}

export function keyChestName(theme: KeyChestTheme, size: KeyChestSize): string {
  return `${KEY_CHEST_SIZE_WORDS[size]} ${KEY_CHEST_THEME_INFO[theme].name}`;
}

export interface KeyChestNotes {
  day: string;
  /** The free one was taken. */
  keyFree?: boolean;
  /** The boost was used. */
  keyBoost?: boolean;
}

/** Whether the day's free key chest is still to be taken. */
export function keyChestFreeToday(
  notes: KeyChestNotes | null | undefined,
  dayKey: string,
): boolean {
  return !notesOf(notes, dayKey)?.keyFree;
}

/** Whether the day's boost is still to come. */
export function keyChestBoostToday(
  notes: KeyChestNotes | null | undefined,
  dayKey: string,
): boolean {
  return !notesOf(notes, dayKey)?.keyBoost;
}

/** The reward with its Sparkles and items multiplied and rounded up. */
export function boostReward(reward: Reward, factor: number): Reward {
  const boosted = { ...reward };
  if (reward.gems) boosted.gems = Math.ceil(reward.gems * factor);
  if (reward.items) {
    boosted.items = Object.fromEntries(
      Object.entries(reward.items).map(([item, count]) => [item, Math.ceil((count ?? 0) * factor)]),
    );
  }
  return boosted;
}

export function rollKeyChest(
  theme: KeyChestTheme,
  size: KeyChestSize,
  level: number,
  rng: Rng = Math.random,
): { items: ItemCounts } {
  const items: ItemCounts = {};
  const mult = KEY_CHEST_MULT[size];
  const addTreats = (treat: LootableResource) => {
    const ratio = productionPerHour(Math.max(1, level)) / productionPerHour(1);
    boxes(items, treat, KEY_CHEST_BOX_BASE[treat] * ratio * mult * (0.8 + 0.4 * rng()));
  };
  const addSpeedups = (family: SpeedFamily, times: number) =>
    addPicks(items, rng, keySpeedOdds(family, size), times);

  if (theme === "troops") {
    addTreats("food");
    addSpeedups("Train", Math.round(2 * mult));
    addSpeedups("Heal", Math.round(2 * mult));
  } else if (theme === "research") {
    addTreats("gold");
    addSpeedups("Research", Math.round(3 * mult));
  } else if (theme === "buildings") {
    addTreats("ore");
    addSpeedups("Build", Math.round(3 * mult));
  } else if (theme === "monsters") {
    addPicks(items, rng, KEY_MILK_ROLLS, Math.round(2 * mult));
    addPicks(items, rng, KEY_CAKE_ROLLS, Math.round(2 * mult));
  }
  return { items };
}

export function rollKeyChestTokens(size: KeyChestSize, rng: Rng = Math.random): number {
  return between(rng, ...KEY_CHEST_SEASON_TOKENS[size]);
}
