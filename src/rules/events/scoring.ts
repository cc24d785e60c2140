import { playhouseLevelPower } from "../babies/power";
import { balance } from "../balance";
import { dailyStarCoins, seasonRankCoins, seasonStarCoins } from "../heroes/heroCoins";
import type { ItemCounts, ItemType } from "../items";
import { ownRow } from "../lookup";
import { boostReward, EVENT_STAR_KEYS } from "../shop/keyChests";
import type { Biome } from "../world/biomes";
import { eventInfo, eventTask, loopQuest, type EventRef } from "./events";
import { STAR_POINTS } from "./gameDay";
import { HOURLY_EVENTS } from "./hourlyEvents";
import {
  addItem,
  bandAt,
  lastPlace,
  questRewards,
  rankReward,
  starReward,
  type HourlyRewardRow,
  type PlaceBand,
  type Reward,
} from "./questRewards";
import {
  seasonDef,
  seasonRankTokenPlaces,
  seasonRankTokensAt,
  seasonRunningAt,
  seasonTokensAt,
  type LoopScoring,
  type SeasonTokenGrant,
  type SeasonTokenSource,
} from "./seasons";

export interface EventTier {
  tier: number;
  /** Playhouse levels. */
  from: number;
  to: number;
  /** Factors on the star targets of daily and hourly events, on those of season quests, and on rewards. */
  points: number;
  loopPoints: number;
  rewards: number;
}

export const EVENT_TIERS: readonly EventTier[] = [
  { tier: 1, from: 1, to: 9, points: 0.15, loopPoints: 1, rewards: 1 },
  { tier: 2, from: 10, to: 17, points: 0.6, loopPoints: 3, rewards: 1.5 },
  { tier: 3, from: 18, to: 24, points: 1.6, loopPoints: 8, rewards: 2 },
  { tier: 4, from: 25, to: 25, points: 3, loopPoints: 15, rewards: 3 },
];

/** Prized places with the built-in quest rewards; `eventPrizePlaces` gives those in force. */
export const PRIZE_PLACES = { daily: 30, hourly: 10 };

/** The face of the winner of a biome's day. */
export const DAILY_WINNER_AVATARS: Record<Biome, string> = {
  grass: "king",
  mud: "skeletonKing",
  swamp: "wraith",
};

/** The one season that gives no hero coins. */
const SEASON_WITHOUT_COINS = "season:halloween-2026";

/** An event with the player's tier and Playhouse level in it. */
export interface ScoredEvent extends EventRef {
  tier?: number | null;
  level?: number | null;
}

/** The tier of a Playhouse level. */
export function eventTierFor(level: number): number {
  return EVENT_TIERS.filter(({ from }) => from <= level).pop()?.tier ?? 1;
}

/** The tier that scores an event. Seasons are the same for all. */
export function eventTier(event: ScoredEvent): number {
  return event.kind === "season" ? 1 : Math.min(4, Math.max(1, event.tier ?? 1));
}

function tierRow(tier: number): EventTier | undefined {
  return EVENT_TIERS.find((row) => row.tier === tier);
}

export function tierReward(reward: Reward, tier: number): Reward {
  const factor = tierRow(tier)?.rewards ?? 1;
  return factor === 1 ? reward : boostReward(reward, factor);
}

/** Stars and prizes of a season event or a season's daily quest. */
interface OwnTables {
  stars: { points: number; reward: Reward; tokens?: number }[];
  prizes: (PlaceBand & { reward: Reward; tokens?: number })[];
  scoring?: LoopScoring;
}

/** Null for daily and hourly events, whose tables are common to all, and for unknown seasons. */
function ownTables(event: EventRef): OwnTables | null {
  if (event.kind === "season") return seasonDef(event.id);
  return event.kind === "loop" ? (loopQuest(event.id)?.quest ?? null) : null;
}

function hasOwnTables(event: EventRef): boolean {
  return event.kind === "season" || event.kind === "loop";
}

/** For events that count power: each star's share of the Playhouse's own power. */
function powerShares(event: EventRef): number[] | undefined {
  const { hour, day } = balance().power.questStars;
  if (!hasOwnTables(event)) return ownRow(hour, event.kind);
  return ownRow(day, ownTables(event)?.scoring ?? "");
}

function baseTargets(event: EventRef): number[] {
  if (hasOwnTables(event)) return ownTables(event)?.stars.map(({ points }) => points) ?? [];
  return event.kind === "daily" ? STAR_POINTS : (ownRow(HOURLY_EVENTS, event.kind)?.stars ?? []);
}

/** The points that each star needs. */
export function eventStarPoints(event: ScoredEvent): number[] {
  const tier = tierRow(eventTier(event)) ?? EVENT_TIERS[0];
  const shares = powerShares(event);
  if (shares) {
    const power = playhouseLevelPower(event.level ?? tier.from);
    return shares.map((share) => Math.round(share * power));
  }
  const own = hasOwnTables(event) ? tier.loopPoints : tier.points;
  const factor = ownTables(event)?.scoring === "babysit" ? tier.rewards : own;
  return baseTargets(event).map((target) => Math.round(target * factor));
}

export function eventFullStars(event: ScoredEvent): number {
  return eventStarPoints(event).length;
}

/** How many stars the points reach. */
export function eventStars(event: ScoredEvent, points: number): number {
  return eventStarPoints(event).filter((target) => target <= points).length;
}

/** The last place that wins a prize, 0 when none does. */
export function eventPrizePlaces(event: EventRef): number {
  if (hasOwnTables(event)) return lastPlace(ownTables(event)?.prizes);
  const { dailyRanks, hourlyRanks } = questRewards();
  return lastPlace(event.kind === "daily" ? dailyRanks : hourlyRanks);
}

/** A row of the hourly tables with the kind's own loot in it. */
function hourlyReward(kind: string, row: HourlyRewardRow): Reward {
  const loot = ownRow(questRewards().hourlyLoot, kind) ?? ownRow(HOURLY_EVENTS, kind)?.loot;
  const items = { ...row.items };
  [row.small, row.mid, row.big].forEach((count, size) => {
    const item = loot?.[size];
    if (item && count) addItem(items, item, count);
  });
  return row.gems ? { gems: row.gems, items } : { items };
}

function withItems(reward: Reward, extra: ItemCounts): Reward {
  const added = Object.entries(extra) as [ItemType, number][];
  if (added.length === 0) return reward;
  const items = { ...reward.items };
  for (const [item, count] of added) addItem(items, item, count);
  return { ...reward, items };
}

function baseStarReward(event: EventRef, star: number): Reward {
  if (hasOwnTables(event)) return ownTables(event)?.stars[star - 1]?.reward ?? {};
  if (event.kind !== "daily") {
    return hourlyReward(event.kind, questRewards().hourlyStars?.[star - 1] ?? {});
  }
  const task = eventTask(event);
  return task ? starReward(task, star) : {};
}

/** Daily quests give Quest Keys only if a season was running when their day began. */
function givesKeys(event: EventRef): boolean {
  if (event.kind === "loop") return true;
  const day = event.kind === "daily" ? eventInfo(event.id) : null;
  return day !== null && seasonRunningAt(day.startsAt);
}

function starCoins(event: EventRef, star: number): ItemCounts {
  if (event.kind === "daily") return dailyStarCoins(star);
  return event.kind === "season" && event.id !== SEASON_WITHOUT_COINS ? seasonStarCoins(star) : {};
}

/** What a star gives, counted from 1. Coins and keys are the same in every tier. */
export function eventStarReward(event: ScoredEvent, star: number): Reward {
  const reward = tierReward(baseStarReward(event, star), eventTier(event));
  const keys = EVENT_STAR_KEYS[Math.min(star, EVENT_STAR_KEYS.length) - 1];
  return withItems(
    withItems(reward, starCoins(event, star)),
    givesKeys(event) ? { eventKey: keys } : {},
  );
}

function baseRankReward(event: EventRef, place: number): Reward | null {
  if (hasOwnTables(event)) return bandAt(ownTables(event)?.prizes, place)?.reward ?? null;
  let reward: Reward | null;
  let winner: string | undefined;
  if (event.kind === "daily") {
    const task = eventTask(event);
    reward = rankReward(place);
    winner = task ? DAILY_WINNER_AVATARS[task.biome] : undefined;
  } else {
    const band = bandAt(questRewards().hourlyRanks, place);
    reward = band ? hourlyReward(event.kind, band) : null;
    winner = ownRow(HOURLY_EVENTS, event.kind)?.avatar;
  }
  return reward && place === 1 && winner ? { ...reward, avatar: winner } : reward;
}

/** What a ranking place gives. */
export function eventRankReward(event: ScoredEvent, place: number): Reward | null {
  const base = place < 1 ? null : baseRankReward(event, place);
  if (!base) return null;
  const coins = event.kind === "season" && event.id !== SEASON_WITHOUT_COINS;
  return withItems(tierReward(base, eventTier(event)), coins ? seasonRankCoins(place) : {});
}

function loopGrant(event: EventRef, tokens: number | undefined): SeasonTokenGrant[] {
  const season = loopQuest(event.id)?.season;
  return season && tokens ? [{ season, tokens }] : [];
}

function tokenSource(event: EventRef): SeasonTokenSource {
  return event.kind === "daily" ? "daily" : "hourly";
}

/** The season tokens that a star adds at an instant of the event. */
export function eventStarTokens(event: EventRef, star: number, t: number): SeasonTokenGrant[] {
  if (event.kind === "season") return [];
  if (event.kind === "loop") return loopGrant(event, ownTables(event)?.stars[star - 1]?.tokens);
  return seasonTokensAt(tokenSource(event), star, t);
}

/** The season tokens that a ranking place adds at an instant of the event. */
export function eventRankTokens(event: EventRef, place: number, t: number): SeasonTokenGrant[] {
  if (event.kind === "season") return [];
  if (event.kind === "loop") {
    return loopGrant(event, bandAt(ownTables(event)?.prizes, place)?.tokens);
  }
  return seasonRankTokensAt(tokenSource(event), place, t);
}

/** The last place that adds season tokens, 0 when none does. */
export function eventRankTokenPlaces(event: EventRef, t: number): number {
  if (event.kind === "season") return 0;
  return event.kind === "loop"
    ? eventPrizePlaces(event)
    : seasonRankTokenPlaces(tokenSource(event), t);
}
