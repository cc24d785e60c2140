/*
 * Turns entries of the buddy log into words: how long ago, about whom, and what happened.
 */
import { serverNow } from "@/client/game";
import type { BuddyLogEntry } from "@/client/records/buddies";

const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;
const DAY_MS = 24 * HOUR_MS;

/** How long ago something happened, rounded to the nearest whole. */
export function agoText(at: number, now = serverNow()): string {
  // A time ahead of `now` counts as age 0, and the minutes start at 1, so the text is never
  // negative or "0 min ago". An age of 90 minutes is 1.5 hours and reads "2 h ago".
  const age = Math.max(0, now - at);
  if (age < HOUR_MS) return `${Math.max(1, Math.round(age / MINUTE_MS))} min ago`;
  if (age < DAY_MS) return `${Math.round(age / HOUR_MS)} h ago`;
  return `${Math.round(age / DAY_MS)} days ago`;
}

/** Whom an entry is about, and what happened to them. */
export function entryTexts(entry: BuddyLogEntry): { who: string; what: string } {
  const { kind, buddyName = "", otherName } = entry;
  // `||` also replaces an empty or null name, which a default in the destructuring would let
  // through.
  const other = otherName || "?";
  switch (kind) {
    case "adopted":
      return { who: buddyName, what: `You adopted: ${buddyName}` };
    case "lost":
      return { who: buddyName, what: `Adopted away by: ${other}` };
    case "adoptedMe":
      return { who: otherName || "", what: `Adopted you: ${other}` };
    case "dropped":
      return { who: buddyName, what: "You let go of: back home" };
    default:
      return { who: buddyName || otherName || "", what: "" };
  }
}
