export type ChatMessage = {
  /** Only ever compared: to some servers it is a text. So is a letter's. */
  id: number;
  playerId: number;
  username: string;
  avatar: string;
  clanTag?: string | null;
  /** Only on lines of the clan room. */
  clanId?: number | null;
  ruler?: boolean;
  text: string;
  reportId?: number | null;
  createdAt: number;
};

export type Letter = {
  id: number;
  fromId: number;
  toId: number;
  text: string;
  createdAt: number;
};

export type LetterThread = {
  /** The other player. */
  playerId: number;
  username: string;
  avatar: string;
  unread: number;
  lastAt: number;
  lastText: string;
  lastFromMe: boolean;
};

/** The other player of a letter thread. */
export type LetterLord = { username: string; avatar: string; rank: number };
