import type { PlayerState } from "@/client/records/player";
import { CLAN_PACKS, KEY_CHEST_SIZES } from "@/rules";

/** The offers that the player has looked at on one game day. */
export type SeenOffers = { day: string; ids: string[] };

type Chests = Pick<PlayerState, "chestOpens" | "keyChestsOpen">;

/** What each tab has on offer today: chests that were not opened yet, key chests and clan packs. */
export function shopOffers(me: Chests | null) {
  const unopened = (chests: string[]) => (me ? chests.filter((key) => !me.chestOpens[key]) : []);
  const keyChests = me?.keyChestsOpen ? KEY_CHEST_SIZES.map((size) => `key:${size}`) : [];
  return {
    hero: unopened(["heroCoins"]),
    limited: [...unopened(["toyBox", "birthdayBox", "royalChest"]), ...keyChests],
    resources: unopened(["swapGold", "swapFood", "swapOre"]),
    clan: CLAN_PACKS.map(({ id }) => id),
  };
}

export type ShopTab = keyof ReturnType<typeof shopOffers>;

/** How many of these offers are new. Until the device has said what was seen, none is. */
export function newOffers(ids: string[], seen: SeenOffers | null, today: string): number {
  if (!seen) return 0;
  return ids.filter((id) => seen.day !== today || !seen.ids.includes(id)).length;
}

/** The record with more offers in it; the same record if they all are. A new day starts a new one. */
export function withSeen(seen: SeenOffers, ids: string[], day: string): SeenOffers {
  const kept = seen.day === day ? seen.ids : [];
  const added = ids.filter((id) => !kept.includes(id));
  return added.length === 0 && seen.day === day ? seen : { day, ids: [...kept, ...added] };
}

/** The stored record; an empty one for a text that is none. */
export function readSeen(text: string | null): SeenOffers {
  try {
    const { day, ids } = JSON.parse(text ?? "");
    if (typeof day === "string" && ids.every((id: unknown) => typeof id === "string")) {
      return { day, ids };
    }
  } catch {
    // nothing was stored, or nothing of use
  }
  return { day: "", ids: [] };
}
