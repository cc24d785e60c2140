import type { ItemCounts, ItemType } from "../items";
import type { Biome } from "../world/biomes";
import type { DailyTask } from "./gameDay";

/** What a star, a prize, a chest or a task gives. */
export interface Reward {
  /** Sparkles */
  gems?: number;
  items?: ItemCounts;
  avatar?: string;
  avatars?: string[];
}

/** Ranking places, both ends included. */
export interface PlaceBand {
  from: number;
  to: number;
}

/** Sparkles, how many of the hourly kind's small, middle and big loot item, and further items. */
export interface HourlyRewardRow {
  gems?: number;
  small?: number;
  mid?: number;
  big?: number;
  items?: ItemCounts;
}

/** The tables behind every event reward. A list that the server leaves out is empty. */
export interface QuestRewards {
  /** Lists of stars begin with star 1. */
  dailyStars?: Reward[];
  dailyStarCoins?: ItemCounts[];
  dailyRanks?: (PlaceBand & { reward: Reward })[];
  /** By star number. */
  seasonStarCoins?: Record<number, ItemCounts>;
  seasonRankCoins?: (PlaceBand & { items: ItemCounts })[];
  hourlyStars?: HourlyRewardRow[];
  hourlyRanks?: (PlaceBand & HourlyRewardRow)[];
  /** Small, middle and big loot item by hourly kind, in place of the kind's own. */
  hourlyLoot?: Record<string, ItemType[]>;
}

export const DEFAULT_QUEST_REWARDS: QuestRewards = {
  dailyStars: [
    { items: { heroFeast: 5, brew50: 1 } },
    { gems: 20, items: { heroFeast: 10, brew200: 1 } },
    { gems: 100, items: { heroFeastBig: 5, speedAny8h: 1, brew500: 1 } },
  ],
  dailyStarCoins: [
    { heroCoinCommon: 50, heroCoinUncommon: 40 },
    { heroCoinCommon: 50, heroCoinUncommon: 40 },
    { heroCoinCommon: 100, heroCoinUncommon: 80 },
  ],
  dailyRanks: [
    { from: 1, to: 1, reward: { items: { heroFeast: 20 } } },
    { from: 2, to: 3, reward: { items: { heroFeast: 12 } } },
    { from: 4, to: 10, reward: { items: { heroFeast: 6 } } },
    { from: 11, to: 30, reward: { items: { heroFeast: 2 } } },
  ],
  seasonStarCoins: {
    3: { heroCoinRare: 100 },
    6: { heroCoinRare: 200 },
    9: { heroCoinRare: 400 },
  },
  seasonRankCoins: [
    { from: 1, to: 1, items: { heroCoinRare: 1000 } },
    { from: 2, to: 2, items: { heroCoinRare: 800 } },
    { from: 3, to: 3, items: { heroCoinRare: 650 } },
    { from: 4, to: 10, items: { heroCoinRare: 400 } },
    { from: 11, to: 50, items: { heroCoinRare: 200 } },
    { from: 51, to: 200, items: { heroCoinRare: 100 } },
  ],
  hourlyStars: [
    { gems: 5, small: 5, items: { brew50: 1 } },
    { gems: 8, small: 10, items: { brew50: 2 } },
    { gems: 12, mid: 5, items: { brew200: 2 } },
  ],
  hourlyRanks: [
    {
      from: 1,
      to: 1,
      items: { speedAny24h: 3, food500k: 2, heroCoinCommon: 70, heroCoinUncommon: 58 },
    },
    {
      from: 2,
      to: 2,
      items: { speedAny8h: 5, food100k: 4, heroCoinCommon: 50, heroCoinUncommon: 38 },
    },
    {
      from: 3,
      to: 3,
      items: { speedAny8h: 2, food100k: 2, heroCoinCommon: 30, heroCoinUncommon: 24 },
    },
    { from: 4, to: 10, items: { speedAny1h: 6, food5k: 2 } },
  ],
};

let installed = DEFAULT_QUEST_REWARDS;

/** Installs a whole set of tables, or the defaults; nothing is merged. */
export function setQuestRewards(rewards?: QuestRewards | null): void {
  installed = rewards ?? DEFAULT_QUEST_REWARDS;
}

export function questRewards(): QuestRewards {
  return installed;
}

export function addItem(items: ItemCounts, item: ItemType, count = 1): void {
  items[item] = (items[item] ?? 0) + count;
}

/** The first band that holds the place. */
export function bandAt<B extends PlaceBand>(bands: B[] | undefined, place: number): B | undefined {
  return bands?.find(({ from, to }) => from <= place && place <= to);
}

/** The last place that any band holds, 0 without bands. */
export function lastPlace(bands: PlaceBand[] | undefined): number {
  return Math.max(0, ...(bands ?? []).map(({ to }) => to));
}

/** The avatar that the third star of a day's task adds. */
export const BIOME_AVATARS: Record<Biome, string> = {
  grass: "ranger",
  mud: "mudfoot",
  swamp: "bogWitch",
};

/** The reward of a star of the daily task, counted from 1. */
export function starReward(task: DailyTask, star: number): Reward {
  const row = installed.dailyStars?.[star - 1] ?? {};
  return star < 3 ? row : { ...row, avatar: BIOME_AVATARS[task.biome] };
}

export function rankReward(place: number): Reward | null {
  return bandAt(installed.dailyRanks, place)?.reward ?? null;
}

/** A reward in one line. */
export function rewardText(reward: Reward, itemName: (key: string) => string): string {
  const avatars = (reward.avatar ? 1 : 0) + (reward.avatars?.length ?? 0);
  return [
    ...(reward.gems ? [`${reward.gems} 💎`] : []),
    ...Object.entries(reward.items ?? {}).map(([key, count]) => `${count}× ${itemName(key)}`),
    ...(avatars === 1 ? ["a new avatar"] : avatars > 1 ? [`${avatars} new avatars`] : []),
  ].join(", ");
}
