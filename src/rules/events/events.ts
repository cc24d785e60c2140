import { ownRow } from "../lookup";
import {
  dayEndsAt,
  dayKey,
  dayNumber,
  dayStartsAt,
  isDayKey,
  taskForDay,
  type DailyTask,
} from "./gameDay";
import { EVENT_ACTIVITIES, HOURLY_EVENTS, type EventActivity } from "./hourlyEvents";
import { allSeasons, seasonDef, type LoopQuest, type SeasonDef } from "./seasons";

const HOUR_MS = 3_600_000;
const DAY_MS = 24 * HOUR_MS;

/** How long after its end an event can still be claimed. */
export const CLAIM_WINDOW_MS = DAY_MS;

/** "hour:491136", "day:2026-05-10", "season:spooky" or "loop:spooky:3". */
export type EventId = string;
export type EventKind = EventActivity | "daily" | "season" | "loop";

/** An event runs while startsAt ≤ t < endsAt and can be claimed while t < claimUntil. */
export interface TimedEvent {
  id: EventId;
  kind: EventKind;
  startsAt: number;
  endsAt: number;
  claimUntil: number;
}

/** What names an event. Newer servers may send kinds that this app doesn't know. */
export interface EventRef {
  id: EventId;
  kind: string;
}

function isOpen({ startsAt, claimUntil }: TimedEvent, now: number): boolean {
  return startsAt <= now && now < claimUntil;
}

/** Each UTC day begins one kind later than the day before. */
export function hourlyActivity(hour: number): EventActivity {
  return EVENT_ACTIVITIES[(hour + Math.floor(hour / 24)) % EVENT_ACTIVITIES.length];
}

/** The event of the n-th hour since 1970. */
export function hourlyEvent(hour: number): TimedEvent {
  const startsAt = hour * HOUR_MS;
  const endsAt = startsAt + HOUR_MS;
  return {
    id: `hour:${hour}`,
    kind: hourlyActivity(hour),
    startsAt,
    endsAt,
    claimUntil: endsAt + CLAIM_WINDOW_MS,
  };
}

export function hourlyEventAt(t: number): TimedEvent {
  return hourlyEvent(Math.floor(t / HOUR_MS));
}

export function upcomingHourlyEvents(now: number, count: number): TimedEvent[] {
  const hour = Math.floor(now / HOUR_MS);
  return Array.from({ length: count }, (_, i) => hourlyEvent(hour + 1 + i));
}

/** The later of a full claim window and the end of the game day in which it begins. */
function claimEnd(endsAt: number): number {
  return Math.max(endsAt + CLAIM_WINDOW_MS, dayEndsAt(endsAt));
}

export function dailyEvent(key: string): TimedEvent {
  const noon = dayNumber(key) * DAY_MS + DAY_MS / 2;
  const endsAt = dayEndsAt(noon);
  return {
    id: `day:${key}`,
    kind: "daily",
    startsAt: dayStartsAt(noon),
    endsAt,
    claimUntil: claimEnd(endsAt),
  };
}

export function dailyEventAt(t: number): TimedEvent {
  return dailyEvent(dayKey(t));
}

export function seasonEvent({ id, startsAt, endsAt }: SeasonDef): TimedEvent {
  return {
    id: `season:${id}`,
    kind: "season",
    startsAt,
    endsAt,
    claimUntil: endsAt + CLAIM_WINDOW_MS,
  };
}

export function claimableSeasons(now: number): TimedEvent[] {
  return allSeasons()
    .map(seasonEvent)
    .filter((event) => isOpen(event, now));
}

export function upcomingSeasons(now: number, within: number): TimedEvent[] {
  return allSeasons()
    .map(seasonEvent)
    .filter(({ startsAt }) => startsAt > now && startsAt - now <= within);
}

/** Game days since the season's first one. */
export function loopSlotAt(season: SeasonDef, t: number): number {
  return Math.round((dayStartsAt(t) - dayStartsAt(season.startsAt)) / DAY_MS);
}

/** One slot for every game day that the season touches. */
function loopSlots(season: SeasonDef): number {
  return season.loop.length === 0 ? 0 : loopSlotAt(season, season.endsAt - 1) + 1;
}

function questOfSlot({ loop }: SeasonDef, slot: number): LoopQuest {
  return loop[slot % loop.length];
}

/** The first and last slot are cut to the season's own start and end. */
export function loopEvent(season: SeasonDef, slot: number): TimedEvent {
  const dayStart = dayStartsAt(season.startsAt) + slot * DAY_MS;
  const endsAt = Math.min(dayStart + DAY_MS, season.endsAt);
  return {
    id: `loop:${season.id}:${slot}`,
    kind: "loop",
    startsAt: Math.max(dayStart, season.startsAt),
    endsAt,
    claimUntil: claimEnd(endsAt),
  };
}

/** The season and quest behind the id of a loop event. */
export function loopQuest(
  id: EventId,
): { season: SeasonDef; quest: LoopQuest; slot: number } | null {
  const [, seasonId, digits] = /^loop:([a-z0-9-]+):(\d{1,4})$/.exec(id) ?? [];
  const season = seasonId ? seasonDef(seasonId) : null;
  const slot = Number(digits);
  if (!season || slot >= loopSlots(season)) return null;
  return { season, quest: questOfSlot(season, slot), slot };
}

/** The quests of the next game days, today's first, of the seasons that run then. */
export function loopQuestsAhead(
  t: number,
  days: number,
): { at: number; season: SeasonDef; quest: LoopQuest }[] {
  return Array.from({ length: days }, (_, i) => t + i * DAY_MS).flatMap((at) =>
    allSeasons()
      .filter(({ loop, startsAt, endsAt }) => loop.length > 0 && startsAt <= at && at < endsAt)
      .map((season) => ({ at, season, quest: questOfSlot(season, loopSlotAt(season, at)) })),
  );
}

/** Newest first within each season. */
export function claimableLoopEvents(now: number): TimedEvent[] {
  return allSeasons().flatMap((season) => {
    const open: TimedEvent[] = [];
    for (let slot = Math.min(loopSlotAt(season, now), loopSlots(season) - 1); slot >= 0; slot--) {
      const event = loopEvent(season, slot);
      if (event.claimUntil <= now) break;
      if (event.startsAt <= now) open.push(event);
    }
    return open;
  });
}

/** Up to `count` loop events of each season, from the one after the current one. */
export function upcomingLoopEvents(now: number, count: number): TimedEvent[] {
  return allSeasons().flatMap((season) => {
    const first = now < season.startsAt ? 0 : loopSlotAt(season, now) + 1;
    const last = Math.min(first + count, loopSlots(season));
    return Array.from({ length: Math.max(0, last - first) }, (_, i) =>
      loopEvent(season, first + i),
    );
  });
}

/** The window of an event, null when the calendar cannot place the id. */
export function eventInfo(id: EventId): TimedEvent | null {
  if (id.startsWith("loop:")) {
    const found = loopQuest(id);
    return found && loopEvent(found.season, found.slot);
  }
  if (id.startsWith("season:")) {
    const season = seasonDef(id);
    return season && seasonEvent(season);
  }
  const day = dayOf(id);
  if (day) return dailyEvent(day);
  const hour = /^hour:(\d{1,7})$/.exec(id);
  return hour && hourlyEvent(Number(hour[1]));
}

/** The day key in the id of a daily event. */
function dayOf(id: EventId): string | null {
  const key = id.replace(/^day:/, "");
  return key !== id && isDayKey(key) ? key : null;
}

/** Every event whose claim window is open, latest end first. */
export function claimableEvents(now: number): TimedEvent[] {
  const today = dailyEventAt(now);
  const hour = Math.floor(now / HOUR_MS);
  return [
    ...claimableSeasons(now),
    ...claimableLoopEvents(now),
    today,
    dailyEventAt(today.startsAt - 1),
    ...Array.from({ length: 25 }, (_, i) => hourlyEvent(hour - i)),
  ]
    .filter(({ claimUntil }) => claimUntil > now)
    .sort((a, b) => b.endsAt - a.endsAt);
}

/** The season behind a season event or one of its daily quests. */
export function eventSeason(event: EventRef | null): SeasonDef | null {
  if (event?.kind === "season") return seasonDef(event.id);
  if (event?.kind === "loop") return loopQuest(event.id)?.season ?? null;
  return null;
}

export function eventTitle(event: EventRef | null): string {
  if (!event) return "";
  if (event.kind === "season") return seasonDef(event.id)?.title ?? "Season";
  if (event.kind === "loop") return loopQuest(event.id)?.quest.title ?? "Season quest";
  if (event.kind === "daily") return eventTask(event)?.title ?? "";
  return ownRow(HOURLY_EVENTS, event.kind)?.title ?? "";
}

/** The biome task of a daily event. */
export function eventTask(event: EventRef | null): DailyTask | null {
  const day = event?.kind === "daily" ? dayOf(event.id) : null;
  return day ? taskForDay(day) : null;
}
