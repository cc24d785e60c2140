import { serverNow } from "@/client/game";
import type { BuddyCard, BuddyView } from "@/client/records/buddies";

/** Asks for players of a name, or without one for those that the candy pays for. */
export function searchQuery(text: string, candy: number): string {
  const name = text.trim();
  return name ? `name=${encodeURIComponent(name)}` : `min=0&max=${Math.floor(candy)}`;
}

/** Whether a player was adopted only just now. */
export const isResting = ({ lockedUntil }: BuddyCard) => (lockedUntil ?? 0) > serverNow();

/** What stands in the way of an adoption, if anything does. */
export function adoptLabel(buddy: BuddyCard, { buddies, slots }: BuddyView, candy: number) {
  if (buddies.length >= slots) return "NO SLOT";
  if (isResting(buddy)) return "RESTING";
  return buddy.price > candy ? "TOO DEAR" : "ADOPT";
}
