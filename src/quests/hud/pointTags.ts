import type { PlayerState } from "@/client/records/player";
import { eventInfo, type EventRef } from "@/rules";

const MERGE_MS = 700;
const MOST = 3;

/** The events that score all the time, with the player's points in them. */
export type Score = { event: EventRef; points: number }[];

export function scoreOf({ daily, hourly }: Pick<PlayerState, "daily" | "hourly">): Score {
  const score: Score = [];
  if (daily) score.push({ event: { id: `day:${daily.day}`, kind: "daily" }, points: daily.points });
  if (hourly) {
    const kind = eventInfo(hourly.id)?.kind ?? "";
    score.push({ event: { id: hourly.id, kind }, points: hourly.points });
  }
  return score;
}

/** What was scored between two looks. An event that took another's place begins anew. */
export function gains(before: Score, after: Score): Score {
  return after.flatMap(({ event, points }) => {
    const last = before.find((other) => other.event.id === event.id);
    const gained = last && event.kind ? points - last.points : 0;
    return gained > 0 ? [{ event, points: gained }] : [];
  });
}

/** A label that floats over the screen for a while. */
export type Tag = Score[number] & { key: number; at: number };

/** Adds a gain to the newest tag if that is fresh and of the same event, or as a new tag below it. */
export function withGain(tags: Tag[], gain: Score[number], key: number, now: number): Tag[] {
  const last = tags.at(-1);
  if (last && last.event.id === gain.event.id && now - last.at < MERGE_MS) {
    return [...tags.slice(0, -1), { ...last, points: last.points + gain.points }];
  }
  return [...tags, { ...gain, key, at: now }].slice(-MOST);
}
