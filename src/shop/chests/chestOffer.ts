import type { PlayerState } from "@/client/records/player";
import {
  chestLimit,
  chestName,
  chestPrice,
  RESOURCE_INFO,
  swapPays,
  type ChestKey,
  type LootableResource,
} from "@/rules";
import { formatCompact, formatDuration, formatNumber } from "@/ui/text/format";

/** What a chest costs and how often it can be opened, for its next opening. */
export type ChestOffer = {
  name: string;
  amount: number;
  /** What a swap takes today; the other chests take Sparkles. */
  pays?: LootableResource;
  opened: number;
  limit: number;
  left: number;
  /** Until the free chest is ready. */
  waitMs: number;
};

type Opener = Pick<PlayerState, "chestOpens" | "freeChestAt">;

export function chestOffer(chest: ChestKey, me: Opener, today: string, now: number): ChestOffer {
  const opened = me.chestOpens[chest] ?? 0;
  const limit = chestLimit(chest);
  const free = chest === "toyBox";
  const waitMs = free ? Math.max(0, (me.freeChestAt ?? 0) - now) : 0;
  return {
    name: chestName(chest, today),
    amount: chestPrice(chest, opened),
    pays: swapPays(chest, today),
    opened,
    limit,
    left: free ? Number(waitMs === 0) : limit - opened,
    waitMs,
  };
}

const MINUTE_MS = 60_000;
const wholeMinutes = (ms: number) => formatDuration(Math.ceil(ms / MINUTE_MS) * 60);

/** The tag on the chest's card. */
export function leftTag(chest: ChestKey, { limit, left, waitMs }: ChestOffer): string {
  if (waitMs > 0) return `⏳ ${wholeMinutes(waitMs)}`;
  if (chest === "toyBox") return "READY";
  return Number.isFinite(limit) ? `${left}/${limit}` : "NO LIMIT";
}

function priceText({ amount, pays }: ChestOffer): string {
  if (amount === 0) return "FREE";
  if (!pays) return `${formatNumber(amount)} sparkles`;
  return `${formatCompact(amount)} ${RESOURCE_INFO[pays].name.toLowerCase()}`;
}

/** The title of the button that opens it; `again` once it has been opened in this dialog. */
export function openTitle(chest: ChestKey, offer: ChestOffer, again: boolean): string {
  const { left, limit, waitMs } = offer;
  if (waitMs > 0) return `Free again in ${wholeMinutes(waitMs)}`;
  if (left <= 0) return "Empty until the daily reset";
  const counted = chest !== "toyBox" && Number.isFinite(limit);
  return `${again ? "Open another" : "Open"} · ${priceText(offer)}${counted ? ` (${left} left)` : ""}`;
}
