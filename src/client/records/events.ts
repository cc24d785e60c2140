import type { EventId, SeasonDef } from "@/rules";

export type EventView = {
  id: EventId;
  kind: string;
  startsAt: number;
  endsAt: number;
  claimUntil: number;
  points: number;
  stars: number;
  /** Star numbers, from 1. */
  claimed: number[];
  /** The player's place on the ladder. */
  rank?: number | null;
  /** How many players stand on the ladder. */
  ranked: number;
  prizeClaimed: boolean;
  tier: number;
  level?: number;
  season?: SeasonDef;
};

/** An event that nobody can have scored in yet. */
export type UpcomingEvent = Pick<EventView, "id" | "kind" | "startsAt" | "endsAt" | "season"> &
  Partial<Pick<EventView, "tier" | "level">>;

/** The quest board as the server sends it. */
export type EventLists = { active: EventView[]; ended: EventView[]; upcoming: UpcomingEvent[] };

/** While no star has been collected, the server may say nothing of it. */
export const withClaimed = <Scored extends { claimed: number[] } | null | undefined>(
  event: Scored,
): Scored => event && { ...event, claimed: event.claimed ?? [] };
