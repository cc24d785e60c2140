import type { PlayerState } from "@/client/records/player";
import { CLAN_PACKS, KEY_CHEST_SIZES } from "@/rules";

/** The shop's tabs, each with something for every one of its offers. */
type ByTab<Value> = { hero: Value; limited: Value; resources: Value; clan: Value };

/** The offers that the player has looked at on one game day. */
export type SeenOffers = { day: string; ids: string[] };

type Chests = Pick<PlayerState, "chestOpens" | "keyChestsOpen">;

/** What each tab has on offer today: chests that were not opened yet, key chests and clan packs. */
export function shopOffers(me: Chests | null): ByTab<string[]> {
  const unopened = (chests: string[]) => (me ? chests.filter((key) => !me.chestOpens?.[key]) : []);
  const keyChests = me?.keyChestsOpen ? KEY_CHEST_SIZES.map((size) => `key:${size}`) : [];
  return {
    hero: unopened(["heroCoins"]),
    limited: [...unopened(["toyBox", "birthdayBox", "royalChest"]), ...keyChests],
    resources: unopened(["swapGold", "swapFood", "swapOre"]),
    clan: CLAN_PACKS.map(({ id }) => id),
  };
}

/** How many offers of each tab are new. Until the device has said what was seen, none is. */
export function newOffers(
  offers: ByTab<string[]>,
  seen: SeenOffers | null,
  today: string,
): ByTab<number> {
  const known = seen?.day === today ? seen.ids : [];
  const count = (ids: string[]) => (seen ? ids.filter((id) => !known.includes(id)).length : 0);
  return {
    hero: count(offers.hero),
    limited: count(offers.limited),
    resources: count(offers.resources),
    clan: count(offers.clan),
  };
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
