import type { EventView } from "@/client/records/events";
import type { LordRow, Ranking } from "@/client/records/rankings";
import { useAnswer } from "@/client/useAnswer";
import { eventFullStars } from "@/rules";
import { scoreUnit } from "../eventTexts";

const NOBODY: LordRow[] = [];

/** Who has all of an event's stars, best first; while it is shown, asked for again whenever the player scores. */
export function useEventRanking(event: EventView, shown: boolean) {
  const { id, points } = event;
  const path = shown ? `/events/${id}/ranking` : null;
  const { reply, error } = useAnswer<Pick<Ranking<LordRow>, "ranking">>(path, points);
  const unit = scoreUnit(event);
  if (!shown) return { rows: NOBODY, unit };
  const count = eventFullStars(event);
  const nobody = `Nobody has all ${count === 3 ? "three" : count} stars yet. Be the first!`;
  return { rows: reply?.ranking ?? NOBODY, unit, empty: reply || error ? nobody : "Loading…" };
}
