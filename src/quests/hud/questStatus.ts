import type { PlayerState, WaitingReward } from "@/client/records/player";
import type { EventView } from "@/client/records/events";
import { eventFullStars, eventInfo, eventRankReward } from "@/rules";

type Quest = Pick<
  EventView,
  "id" | "kind" | "endsAt" | "claimUntil" | "stars" | "claimed" | "rank" | "prizeClaimed" | "tier"
>;

/** What of an event the player can collect now. */
export function questWaiting(quest: Quest, now: number): "stars" | "prize" | null {
  const { stars, claimed, rank, prizeClaimed, endsAt, claimUntil } = quest;
  if (now >= claimUntil) return null;
  if (stars > claimed.length) return "stars";
  const won = now >= endsAt && rank && !prizeClaimed && eventRankReward(quest, rank);
  return won ? "prize" : null;
}

/** How many stars an event has; seasons that are not known yet are taken for usual ones. */
export const starCount = (quest: Quest) => (eventInfo(quest.id) ? eventFullStars(quest) : 3);

/** What a screen reader says for the banner. */
export function questLabel(quest: Quest, now: number): string {
  const parts = [`Quest: ${quest.stars} of ${starCount(quest)} stars`];
  if (quest.rank != null) parts.push(`rank ${quest.rank}`);
  if (questWaiting(quest, now)) parts.push("reward waiting");
  return parts.join(", ");
}

/** The reward that the banner offers to collect: one of the current event before all others. */
export function nextWaiting({
  quest,
  starsWaiting,
}: Pick<PlayerState, "quest" | "starsWaiting">): WaitingReward | undefined {
  return starsWaiting?.find(({ event }) => event === quest?.id) ?? starsWaiting?.[0];
}
