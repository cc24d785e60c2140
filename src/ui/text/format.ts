import { formatCompact, formatDuration, formatShort, groupDigits } from "@/rules";

export { formatCompact, formatDuration };

/** In full below 10,000, then shortened. */
export function formatNumber(n: number): string {
  return formatShort(n, 10_000);
}

export function formatExact(n: number): string {
  return groupDigits(Math.floor(n));
}

/** A bonus as a whole percentage, and with decimals. */
export const wholePercent = (fraction: number) => `+${Math.round(100 * fraction)}%`;
export const finePercent = (fraction: number, decimals = 1) =>
  `+${(100 * fraction).toFixed(decimals)}%`;

/** Keeps a short text, such as "1h 05m", on one line of the text around it. */
export const unbroken = (text: string) => text.replaceAll(" ", "\u00a0");

const DAY_SEC = 86_400;

/** The time until something ends, from one day on without minutes: "2 days 1 hour", short "2d 1h". */
export function formatTimeLeft(seconds: number, short = false): string {
  const left = Math.max(0, Math.ceil(seconds));
  if (left < DAY_SEC) return formatDuration(left);
  const days = Math.floor(left / DAY_SEC);
  const hours = Math.floor((left % DAY_SEC) / 3600);
  if (short) return `${days}d ${hours}h`;
  return `${days} ${days === 1 ? "day" : "days"} ${hours} ${hours === 1 ? "hour" : "hours"}`;
}

export function timeAgo(then: number, now: number): string {
  const age = Math.floor((now - then) / 1000);
  if (age < 60) return "just now";
  if (age < 3600) return `${Math.floor(age / 60)}m ago`;
  if (age < DAY_SEC) return `${Math.floor(age / 3600)}h ago`;
  return `${Math.floor(age / DAY_SEC)}d ago`;
}
