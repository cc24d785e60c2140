import type { Biome } from "@/rules";

/** A fraction for each biome; a missing biome counts as 0. */
export type BiomeShares = Partial<Record<Biome, number>>;

export type BuddyCard = {
  id: number;
  name: string;
  avatar: string;
  clanTag?: string | null;
  ownerId?: number | null;
  ownerName?: string | null;
  gifts: BiomeShares;
  /** Candy. */
  price: number;
  lockedUntil?: number | null;
};

export type BuddyLogEntry = {
  id: number;
  kind: "adopted" | "lost" | "adoptedMe" | "dropped";
  at: number;
  buddyName?: string;
  otherName?: string | null;
  refund?: number;
  profit?: number;
};

export type BuddyView = {
  me: BuddyCard;
  log: BuddyLogEntry[];
  /** Earned and not yet collected. */
  candy: number;
  buddies: BuddyCard[];
  slots: number;
  cap: number;
  help: BiomeShares;
};

/** What a player card shows of that player's buddies. */
export type BuddySummary = { buddies: number; value: number; card: BuddyCard };
