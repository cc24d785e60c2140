import type { ClanRank, Resources } from "@/rules";

export type ClanMember = {
  id: number;
  username: string;
  avatar: string;
  rank: ClanRank;
  power: number;
  online: boolean;
  /** Null where the server keeps the Playhouse's tile to itself. */
  x?: number | null;
  y?: number | null;
  keepLevel: number;
};

export type ClanJoinRequest = { id: number; username: string; avatar: string; power: number };

export type ClanChest = {
  id: number;
  level: number;
  /** Only on a gift that a clan mate's clan pack sent. */
  pack?: string;
  from: string;
  monster?: string;
};

/** A clan as a search row, as another clan's card, or (with `myRank`) as the player's own clan. */
export type ClanView = {
  id: number;
  tag: string;
  name: string;
  description?: string | null;
  public: boolean;
  leader: string;
  members: number;
  power: number;
  rank?: number | null;
  memberList?: ClanMember[];
  requested?: boolean;
  /** Only the player's own clan has it. */
  myRank?: ClanRank;
  requests?: ClanJoinRequest[];
  chests?: ClanChest[];
  chestCap?: number;
  hiveX?: number | null;
  hiveY?: number | null;
};

export type ClanForm = { name: string; tag: string; description: string; public: boolean };

export type OpenedClanChest = {
  id: number;
  reward: { items?: Record<string, number>; resources?: Partial<Resources>; gems?: number };
};
