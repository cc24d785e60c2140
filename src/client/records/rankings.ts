export type LordRow = {
  playerId: number;
  rank: number;
  username: string;
  avatar: string;
  score: number;
};

export type ClanRow = {
  clanId: number;
  rank: number;
  tag: string;
  name: string;
  members: number;
  score: number;
};

/** A highscore: its leading rows, the player's or their clan's own place, and how many are ranked. */
export type Ranking<Row> = { ranking: Row[]; myRank?: number | null; total: number };
