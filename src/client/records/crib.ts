import type { Reward } from "@/rules";

export type Bedtime = {
  id?: string;
  startsAt?: number;
  endsAt: number;
  phaseHours: number[];
  holdHours?: number;
};

export type CribHold = {
  /** The map object that a peek at the holders goes to. */
  objectId?: number;
  /** How long a holder must stay to win. */
  needMs?: number;
  winner?: { clanTag: string; clanName: string; leader: string } | null;
  holder?: {
    mine: boolean;
    clanTag: string;
    leader: string;
    babies: number;
    since: number;
  } | null;
};

export type CribRuler = {
  eventId: string;
  username: string;
  avatar: string;
  clanTag: string;
  clanName?: string;
  endsAt: number;
  /** Empty until the ruler has chosen. */
  decree?: string | null;
};

export type CribTeam = {
  name?: string | null;
  goals: { pacifiers: number; reward: Reward }[];
  points: number;
  stars: number;
  claimed: number[];
  claimUntil: number;
};

export type CribScore = { tag: string; name: string; points: number };

/** The Royal Crib as the player sees it. */
export type CribState = {
  running?: Bedtime | null;
  next?: Bedtime | null;
  hold?: CribHold | null;
  ruler?: CribRuler | null;
  isRuler: boolean;
  hall: { eventId: string; username: string; avatar: string; clanTag: string; startedAt: number }[];
  team?: CribTeam | null;
  my?: { points: number; rank?: number | null } | null;
  clans: CribScore[];
  players: CribScore[];
};
