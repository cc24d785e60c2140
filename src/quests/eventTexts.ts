import type { EventView } from "@/client/records/events";
import {
  BIOME_INFO,
  eventInfo,
  eventTask,
  HOURLY_EVENTS,
  loopQuest,
  ownRow,
  seasonDef,
  toTenth,
} from "@/rules";
import { formatTimeLeft } from "@/ui/text/format";
import { textEmoji } from "@/ui/text/icons";

type Named = Pick<EventView, "id" | "kind">;

const DAY_MS = 86_400_000;
const WEEKDAYS = ["Sun", "Mon", "Tue", "Wed", "Thu", "Fri", "Sat"];
const twoDigits = (n: number) => String(n).padStart(2, "0");

/** A time of the day on the player's own clock: "09:05". */
export function clockTime(time: number): string {
  const date = new Date(time);
  return `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;
}

export const weekday = (time: number) => WEEKDAYS[new Date(time).getDay()];

/** When something begins, seen from now: "18:00", "Tmrw 00:15", "Sat 09:00". */
export function startTime(time: number, now: number): string {
  const day = new Date(time).toDateString();
  if (day === new Date(now).toDateString()) return clockTime(time);
  const tomorrow = day === new Date(now + DAY_MS).toDateString();
  return `${tomorrow ? "Tmrw" : weekday(time)} ${clockTime(time)}`;
}

/** A countdown that fits a small clock: "00:42:07", from a day on "2d 5h". */
export function clockLeft(ms: number): string {
  if (ms >= DAY_MS) return formatTimeLeft(ms / 1000, true);
  const seconds = Math.max(0, Math.floor(ms / 1000));
  return [seconds / 3600, (seconds / 60) % 60, seconds % 60]
    .map((part) => twoDigits(Math.floor(part)))
    .join(":");
}

/** Points of a star, season tokens: to the nearest tenth of a thousand, "999", "1.5k". */
export const shortAmount = (n: number) => (n < 1000 ? String(n) : `${toTenth(n / 1000)}k`);

/** What an event's score counts: a season's its tokens, all others points. */
export const scoreUnit = ({ id, kind }: Named) =>
  (kind === "season" && textEmoji(seasonDef(id)?.token?.emoji)) || "PTS";

/** What to do to score, in one line. */
export function eventHowTo({ id, kind }: Named): string {
  if (kind === "season") return firstSentence(seasonDef(id)?.about);
  if (kind === "loop") return (loopQuest(id)?.quest.about ?? "").replace(/[.!]$/, "");
  const task = eventTask(eventInfo(id));
  if (task) return `Tickle monsters and gather in the ${BIOME_INFO[task.biome].name}`;
  return firstSentence(ownRow(HOURLY_EVENTS, kind)?.about);
}

const firstSentence = (text = "") => text.split(". ")[0].replace(/\.$/, "");

/** What sort of event it is, and how long it lasts. */
export function kindLabel(event: EventView, now: number): string {
  const { id, kind, startsAt, endsAt } = event;
  if (now >= endsAt) return "ENDED";
  if (now < startsAt) return `⏰ STARTS ${startTime(startsAt, now).toUpperCase()}`;
  const left = (short: boolean) => formatTimeLeft((endsAt - now) / 1000, short).toUpperCase();
  if (kind === "loop") {
    return `${textEmoji(loopQuest(id)?.quest.emoji) || "🎉"} SEASON QUEST · ${left(true)} LEFT`;
  }
  if (kind === "season") {
    return `${textEmoji(seasonDef(id)?.theme.emoji) || "🎉"} SEASON · ${left(false)} LEFT`;
  }
  const task = eventTask(eventInfo(id));
  if (task) return `${BIOME_INFO[task.biome].emoji} TODAY'S BIOME QUEST`;
  return `${ownRow(HOURLY_EVENTS, kind)?.emoji ?? "⏰"} THIS HOUR`;
}
