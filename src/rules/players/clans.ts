import type { ItemCounts } from "../items";
import type { Rng } from "../random";
import type { Resources } from "../resources";

export const CLAN_MAX_MEMBERS = 50;
export const CLAN_NAME_MIN = 3;
export const CLAN_NAME_MAX = 20;
export const CLAN_TAG_MIN = 2;
/** Tags are upper-case letters and digits. */
export const CLAN_TAG_MAX = 4;
export const CLAN_DESCRIPTION_MAX = 200;
export const CLAN_CHEST_CHANCE = 0.2;

/** Lowest first. */
export const CLAN_RANKS = [1, 2, 3, 4] as const;
export type ClanRank = (typeof CLAN_RANKS)[number];

export const CLAN_RANK_INFO: Record<ClanRank, { name: string; emoji: string; can: string }> = {
  1: { name: "Newbie", emoji: "🍼", can: "Sees the hive" },
  2: { name: "Member", emoji: "🧸", can: "Sees everyone's Playhouse" },
  3: { name: "Moderator", emoji: "⭐", can: "Lets lords in, kicks, moves the hive" },
  4: { name: "Leader", emoji: "👑", can: "Everything, and renames the clan" },
};

/** What a member may do, by the member's own rank. */
export const clanCan = {
  seeMembers: (rank: number) => rank >= 2,
  manage: (rank: number) => rank >= 3,
  lead: (rank: number) => rank >= 3,
  settings: (rank: number) => rank >= 4,
};

export function canKick(myRank: number, theirRank: number): boolean {
  return clanCan.manage(myRank) && theirRank < myRank;
}

/** Whether a member of myRank may give a member of theirRank the rank `to`. */
export function canSetRank(myRank: number, theirRank: number, to: number): boolean {
  if (to === theirRank || to < 1 || theirRank >= myRank) return false;
  if (myRank === 4) return to <= 4;
  return myRank === 3 && to <= 2;
}

/** How many unopened clan chests a clan keeps at this Clan House level. */
export function clanChestCap(level: number): number {
  return 5 + 2 * Math.max(0, level);
}

export interface ClanChestContents {
  items: ItemCounts;
  resources: Partial<Resources>;
  gems: number;
}

export function rollClanChest(level: number, rng: Rng = Math.random): ClanChestContents {
  const size = Math.min(10, Math.max(1, level));
  const items: ItemCounts =
    rng() < 0.75 ? { speedAny5m: 1 + Math.floor(rng() * 3) } : { speedAny1h: 1 };
  const treat = (["food", "ore", "gold"] as const)[Math.floor(rng() * 3)];
  const amount = Math.round((treat === "gold" ? 30 : 300) * size * (0.75 + rng() * 0.5));
  return { items, resources: { [treat]: amount }, gems: rng() < 0.5 ? 25 : 0 };
}
