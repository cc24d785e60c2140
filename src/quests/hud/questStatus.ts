import type { EventView } from "@/client/records/events";
import type { PlayerState, WaitingReward } from "@/client/records/player";
import { eventFullStars, eventInfo } from "@/rules";
import { rewardsToCollect } from "../eventView";

/** How many stars an event has; seasons that are not known yet are taken for usual ones. */
export const starCount = (quest: EventView) => (eventInfo(quest.id) ? eventFullStars(quest) : 3);

/** What a screen reader says for the banner. */
export function questLabel(quest: EventView, now: number): string {
  const parts = [`Quest: ${quest.stars} of ${starCount(quest)} stars`];
  if (quest.rank != null) parts.push(`rank ${quest.rank}`);
  if (rewardsToCollect(quest, now) > 0) parts.push("reward waiting");
  return parts.join(", ");
}

/** The reward that the banner offers to collect: one of the current event before all others. */
export function nextWaiting({
  quest,
  starsWaiting,
}: Pick<PlayerState, "quest" | "starsWaiting">): WaitingReward | undefined {
  return starsWaiting.find(({ event }) => event === quest?.id) ?? starsWaiting[0];
}
