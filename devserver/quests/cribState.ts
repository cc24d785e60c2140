/** What the Royal Crib remembers beyond its calendar. */
export type Crib = {
  objectId: number;
  /** When the bedtimes' calendar brings something new. */
  turnsAt: number;
  /** Pacifiers by player in the bedtime of this id. */
  eventId: string | null;
  points: Map<number, number>;
  /** Stars collected, by player. */
  claimed: Map<number, number[]>;
  /** The rally that is in the crib, by its leader's trip. */
  holder: { tripId: number; since: number; winsAt: number; vampireAt: number } | null;
  winner: { clanTag: string; clanName: string; leader: string } | null;
  ruler: Reign | null;
  hall: Reign[];
};

export type Reign = {
  eventId: string;
  playerId: number;
  startedAt: number;
  endsAt: number;
  decree: string | null;
};

export const newCrib = (): Crib => ({
  objectId: 0,
  turnsAt: Infinity,
  eventId: null,
  points: new Map(),
  claimed: new Map(),
  holder: null,
  winner: null,
  ruler: null,
  hall: [],
});
