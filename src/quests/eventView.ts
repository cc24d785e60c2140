import type { EventView, UpcomingEvent } from "@/client/records/events";
import type { PlayerState } from "@/client/records/player";
import { eventInfo, eventRankReward, type EventId } from "@/rules";

type Progress = Pick<PlayerState, "daily" | "hourly" | "quest">;
type Score = Pick<EventView, "points" | "stars" | "claimed">;

const scoreOf = ({ points, stars, claimed }: Score) => ({ points, stars, claimed });

/** An event with what the player's snapshot knows of it, which is newer than any list. */
export function liveView(view: EventView, { daily, hourly, quest }: Progress): EventView {
  if (daily && view.kind === "daily" && view.id === `day:${daily.day}`) {
    return { ...view, ...scoreOf(daily) };
  }
  if (hourly && view.id === hourly.id) return { ...view, ...scoreOf(hourly) };
  if (quest && view.id === quest.id) {
    return { ...view, ...quest, season: view.season ?? quest.season };
  }
  return view;
}

/** An event still to come, with nothing scored in it. */
export function blankView(event: UpcomingEvent): EventView {
  return {
    ...event,
    claimUntil: eventInfo(event.id)?.claimUntil ?? event.endsAt,
    points: 0,
    stars: 0,
    claimed: [],
    rank: null,
    ranked: 0,
    prizeClaimed: false,
    tier: event.tier ?? 1,
  };
}

/** A star that the player has collected, by its number, or the prize of the event's ladder. */
export type Claim = { event: EventId; what: number | "prize" };

/** Lays what was collected lately over an event: loaded lists hear of it late, if their event has ended. */
export function withClaims(view: EventView, claims: readonly Claim[]): EventView {
  const own = claims.filter(({ event }) => event === view.id).map(({ what }) => what);
  if (own.length === 0) return view;
  const stars = own.filter((what) => what !== "prize");
  return {
    ...view,
    claimed: [...new Set([...view.claimed, ...stars])],
    prizeClaimed: view.prizeClaimed || own.includes("prize"),
  };
}

type EventPhase = "upcoming" | "active" | "ended";

export function eventPhase(
  { startsAt, endsAt }: Pick<EventView, "startsAt" | "endsAt">,
  now: number,
): EventPhase {
  if (now < startsAt) return "upcoming";
  return now < endsAt ? "active" : "ended";
}

export type BoardTab = "upcoming" | "daily" | "event" | "ended";

export const isSeasonal = ({ kind }: Pick<EventView, "kind">) =>
  kind === "season" || kind === "loop";

/** The tab of the quest board on which an event stands. */
export function boardTabOf(
  event: Pick<EventView, "kind" | "startsAt" | "endsAt">,
  now: number,
): BoardTab {
  const phase = eventPhase(event, now);
  if (phase !== "active") return phase;
  return isSeasonal(event) ? "event" : "daily";
}

type Collected = Omit<EventView, "points" | "ranked">;

export function starsToCollect(event: Collected, now: number): number {
  if (eventPhase(event, now) === "upcoming" || now >= event.claimUntil) return 0;
  return Math.max(0, event.stars - event.claimed.length);
}

export function prizeToCollect(event: Collected, now: number): boolean {
  const { rank, prizeClaimed, claimUntil } = event;
  if (!rank || prizeClaimed || now >= claimUntil) return false;
  return eventPhase(event, now) === "ended" && eventRankReward(event, rank) !== null;
}

export const rewardsToCollect = (event: Collected, now: number) =>
  starsToCollect(event, now) + (prizeToCollect(event, now) ? 1 : 0);
