import { SHOP_MAX_BATCH, SHOP_PRICES } from "@/rules";
import { formatDuration, formatExact } from "../text/format";
import { itemDef, tokenInfo } from "./tokens";

export type AmountMode = "use" | "buy";

/** Sparkles for one; 0 for an item that the shop doesn't sell. */
export const priceOf = (item: string) =>
  (SHOP_PRICES as Record<string, number | undefined>)[item] ?? 0;

/** How many of an item can be used or paid for at once. */
export function mostOf(item: string, mode: AmountMode, owned: number, gems: number): number {
  if (mode === "use") return owned;
  const price = priceOf(item);
  return price ? Math.min(SHOP_MAX_BATCH, Math.floor(gems / price)) : 0;
}

/** The count that a dialog opens with: enough to cover what is missing. */
export function openingCount(item: string, most: number, want = 0): number {
  const token = tokenInfo(item);
  const wanted = token && want ? Math.ceil(want / token.amount) : 1;
  return Math.min(most, Math.max(1, wanted));
}

const TIMERS = {
  any: "any timer",
  build: "building",
  research: "research",
  train: "training",
  heal: "healing",
};

/** What a count of an item comes to: "5,000 Snacks", "2h 00m off any timer". */
export function amountNote(item: string, count: number): string | null {
  const token = tokenInfo(item);
  if (token) return `${formatExact(count * token.amount)} ${token.unit}`;
  const { speed, shieldHours } = itemDef(item) ?? {};
  if (speed) {
    return `${formatDuration(count * speed.minutes * 60)} off ${TIMERS[speed.kind]}`;
  }
  if (!shieldHours) return null;
  const length = shieldHours >= 72 ? `${shieldHours / 24}-day` : `${shieldHours}-hour`;
  return `${count} × ${length} shield`;
}
