import type { PlayerState } from "@/client/records/player";
import {
  eventFullStars,
  eventInfo,
  eventStarReward,
  eventStarTokens,
  type EventId,
  type ItemCounts,
  type Reward,
  type SeasonTokenGrant,
} from "@/rules";

type Events = Pick<PlayerState, "quest" | "daily" | "hourly">;
export type StarProgress = { id: EventId; stars: number; claimed: number[]; tier: number };

/** The player's progress in the events of the moment: the current one, the daily and the hourly one. */
export function progressNow({ quest, daily, hourly }: Events): StarProgress[] {
  const day = daily && { ...daily, id: `day:${daily.day}` };
  return [quest, day, hourly].filter((progress) => progress != null);
}

/** The highest number of stars seen in each event. */
export type SeenStars = Map<EventId, number>;

/** Remembers the stars of all events, and lists those events with a new one that can be collected. */
export function newStars(seen: SeenStars, progress: StarProgress[]): EventId[] {
  return progress.flatMap(({ id, stars, claimed }) => {
    const before = seen.get(id) ?? 0;
    seen.set(id, Math.max(before, stars));
    return stars > before && stars > claimed.length ? [id] : [];
  });
}

/** One reward out of several; of their faces the first. */
export function addRewards(rewards: Reward[]): Reward {
  const items: ItemCounts = {};
  for (const reward of rewards) {
    for (const [item, count = 0] of Object.entries(reward.items ?? {})) {
      const key = item as keyof ItemCounts;
      items[key] = (items[key] ?? 0) + count;
    }
  }
  const gems = rewards.reduce((sum, reward) => sum + (reward.gems ?? 0), 0);
  const avatar = rewards.find((reward) => reward.avatar)?.avatar;
  return { ...(gems > 0 && { gems }), items, ...(avatar && { avatar }) };
}

export type Haul = { stars: number[]; reward: Reward; tokens: SeasonTokenGrant[] };

/** All that an event's reached stars have in store; null when nothing can be collected. */
export function waitingStars(progress: StarProgress | undefined, now: number): Haul | null {
  const info = progress && eventInfo(progress.id);
  if (!info) return null;
  const event = { ...info, tier: progress.tier };
  const stars = Array.from({ length: eventFullStars(event) }, (_, i) => i + 1).filter(
    (star) => star <= progress.stars && !progress.claimed.includes(star),
  );
  if (stars.length === 0) return null;
  const reward = addRewards(stars.map((star) => eventStarReward(event, star)));
  const moment = Math.min(now, event.endsAt - 1);
  return {
    stars,
    reward,
    tokens: sum(stars.flatMap((star) => eventStarTokens(event, star, moment))),
  };
}

function sum(grants: SeasonTokenGrant[]): SeasonTokenGrant[] {
  const bySeason = new Map<string, SeasonTokenGrant>();
  for (const { season, tokens } of grants) {
    const before = bySeason.get(season.id)?.tokens ?? 0;
    bySeason.set(season.id, { season, tokens: before + tokens });
  }
  return [...bySeason.values()];
}
