import { balance } from "../balance";
import { WORLD_SIZE } from "../world/world";

/** The Royal Crib's tile. */
export const CRIB_X = WORLD_SIZE / 2;
export const CRIB_Y = WORLD_SIZE / 2;
/** Tiles around the crib without trees and stones. */
export const CRIB_CLEARING = 3;
export const CRIB_GUARD = "cribGuard";
export const CRIB_VAMPIRE = "titan:cribVampire";
export const RULER_AVATAR = "cribRuler";

export const BEDTIME_PHASES: readonly { name: string; blurb: string }[] = [
  {
    name: "Wake the Crib",
    blurb:
      "Crib Guards surround the Royal Crib. Tickle them for pacifiers: every pacifier your clan earns makes it stronger in the fight for the crib.",
  },
  {
    name: "The Bedtime Vampire",
    blurb:
      "The Vampire climbs out! Every clan hits it at once, for 10 times the pacifiers. It gets back up as soon as it falls asleep.",
  },
  {
    name: "The Last Lullaby",
    blurb:
      "Rally your clan into the Royal Crib and hold on to win it. Other clans can push you out, and the Vampire attacks it every half hour. The longer you stay, the more pacifiers you earn.",
  },
];
/** The last phase, in which clans hold the crib. */
export const HOLD_PHASE = 2;

const HOUR_MS = 3_600_000;
const DAY_MS = 24 * HOUR_MS;

/** One bedtime of the realm: a clan event in phases. */
export interface Bedtime {
  id: string;
  startsAt: number;
  endsAt: number;
  /** Without them the phases are equally long. */
  phaseHours?: readonly number[];
  holdHours?: number;
}

export function isCribMonster(kind: string): boolean {
  return kind === CRIB_GUARD || kind === CRIB_VAMPIRE;
}

/** The bedtimes around a moment, in order. Where two begin together, the later rule wins. */
function calendar(now: number): Bedtime[] {
  const { notBefore, extraDates, hoursPerPhase, extraPhaseHours, schedule } = balance().crib;
  const events = new Map<number, Bedtime>();
  const add = (startsAt: number, phaseHours: readonly number[], holdHours?: number) => {
    const hours = phaseHours.reduce((sum, length) => sum + length, 0);
    const id = `bedtime-${new Date(startsAt).toISOString().slice(0, 10)}`;
    const event: Bedtime = { id, startsAt, endsAt: startsAt + hours * HOUR_MS, phaseHours };
    if (holdHours != null) event.holdHours = holdHours;
    events.set(startsAt, event);
  };

  const monthly = [hoursPerPhase, hoursPerPhase, hoursPerPhase];
  const regularFrom = schedule ? Date.parse(schedule.from) : Infinity;
  for (let month = -1; month < 13; month++) {
    const startsAt = firstFriday(now, month);
    if (startsAt < regularFrom) add(startsAt, monthly);
  }
  for (const date of extraDates) add(Date.parse(date), extraPhaseHours ?? monthly);
  if (schedule) {
    const period = schedule.everyDays * DAY_MS;
    const first = Math.max(0, Math.floor((now - 40 * DAY_MS - regularFrom) / period));
    for (let k = first; k < first + 30; k++) {
      add(regularFrom + k * period, schedule.phaseHours, schedule.holdHours);
    }
  }

  const earliest = Date.parse(notBefore);
  return [...events.values()]
    .filter(({ startsAt }) => startsAt >= earliest)
    .sort((a, b) => a.startsAt - b.startsAt);
}

/** 18:00 UTC on the first Friday of a month, counted from the current one. */
function firstFriday(now: number, month: number): number {
  const date = new Date(now);
  const first = new Date(Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + month, 1, 18));
  return first.getTime() + ((5 - first.getUTCDay() + 7) % 7) * DAY_MS;
}

/** The bedtime that is running. */
export function bedtimeAt(now = Date.now()): Bedtime | null {
  return calendar(now).find(({ startsAt, endsAt }) => startsAt <= now && now < endsAt) ?? null;
}

export function nextBedtime(now = Date.now()): Bedtime | undefined {
  return calendar(now).find(({ startsAt }) => startsAt > now);
}

export function lastBedtime(now = Date.now()): Bedtime | null {
  return calendar(now).findLast(({ endsAt }) => endsAt <= now) ?? null;
}

/** The phase of a moment, and when it ends; after the event its last one. */
export function bedtimePhase(
  event: Pick<Bedtime, "startsAt" | "endsAt" | "phaseHours">,
  now = Date.now(),
): { phase: number; phaseEndsAt: number } {
  const third = (event.endsAt - event.startsAt) / HOUR_MS / 3;
  const phaseHours = event.phaseHours ?? [third, third, third];
  if (phaseHours.length === 0) return { phase: 0, phaseEndsAt: event.endsAt };
  let phase = 0;
  let phaseEndsAt = event.startsAt + phaseHours[0] * HOUR_MS;
  while (phaseEndsAt <= now && phase < phaseHours.length - 1) {
    phase++;
    phaseEndsAt += phaseHours[phase] * HOUR_MS;
  }
  return { phase, phaseEndsAt };
}

/** The days of each phase: "Day 1", "Days 2-3". */
export function bedtimeDayLabels(phaseHours: readonly number[] = [24, 24, 24]): string[] {
  let hours = 0;
  return phaseHours.map((length) => {
    const start = Math.floor(hours / 24) + 1;
    hours += length;
    const end = Math.max(start, Math.round(hours / 24));
    return start === end ? `Day ${start}` : `Days ${start}-${end}`;
  });
}

/** How long a clan must hold the crib to win it. */
export function cribHoldMs(event: Pick<Bedtime, "holdHours">): number {
  return (event.holdHours ?? balance().crib.hold.hours) * HOUR_MS;
}

/** Pacifiers for one hit. */
export function cribPoints(kind: string, damage: number, level: number, phase: number): number {
  const { vampirePoints, guardPoints, lastDayFactor } = balance().crib;
  return Math.round(
    damage *
      level *
      (kind === CRIB_VAMPIRE ? vampirePoints : guardPoints) *
      (phase === HOLD_PHASE ? lastDayFactor : 1),
  );
}

/** The best player of the best clan; among equals the first one. */
export function pickRuler<Entry extends { clan_id?: string | number | null; points: number }>(
  entries: readonly Entry[],
): Entry | null {
  const clans = new Map<string | number, { points: number; best: Entry }>();
  for (const entry of entries) {
    if (!entry.clan_id) continue;
    const clan = clans.get(entry.clan_id) ?? { points: 0, best: entry };
    clan.points += entry.points;
    if (entry.points > clan.best.points) clan.best = entry;
    clans.set(entry.clan_id, clan);
  }
  const [first, ...rest] = clans.values();
  if (!first) return null;
  return rest.reduce((top, clan) => (clan.points > top.points ? clan : top), first).best;
}

/** What a clan's pacifiers add to its strength in the crib. */
export function cribLullaby(pacifiers: number): number {
  const { lullabyMax, lullabyPer1000 } = balance().crib.hold;
  return Math.min(lullabyMax, (Math.max(0, pacifiers) / 1000) * lullabyPer1000);
}

export function cribStars(pacifiers: number): number {
  return balance().crib.stars.filter((star) => star.pacifiers <= pacifiers).length;
}

/** The bedtime whose stars can be claimed: while it runs and some days after. */
export function cribStarEvent(now = Date.now()): (Bedtime & { claimUntil: number }) | null {
  const event = bedtimeAt(now) ?? lastBedtime(now);
  if (!event) return null;
  const claimUntil = event.endsAt + balance().crib.starClaimDays * DAY_MS;
  return now < claimUntil ? { ...event, claimUntil } : null;
}
