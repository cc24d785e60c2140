import type { PlayerState } from "@/client/player";
import type { March, WorldObject } from "@/client/world";
import { type Clock, clockMs, newClock } from "./clock";
import { type Random, seededRandom } from "./random";

/** The parts of the snapshot that are kept as they are; the rest is worked out when it is sent. */
type Kept = Pick<
  PlayerState,
  | "id"
  | "username"
  | "avatar"
  | "avatars"
  | "castleX"
  | "castleY"
  | "castleId"
  | "troops"
  | "injured"
  | "freeHeal"
  | "heroes"
  | "wallHeroes"
  | "resources"
  | "resourcesAt"
  | "brew"
  | "brewAt"
  | "items"
  | "buildQueue"
  | "researchQueue"
  | "trainQueue"
  | "healQueue"
  | "pins"
  | "tutorial"
  | "tips"
  | "marks"
  | "mutedUntil"
> &
  Required<Pick<PlayerState, "buildings" | "research" | "little" | "guardians" | "blocked">> & {
    burningUntil: number;
    shieldUntil: number;
    shieldLockUntil: number;
  };

/** How a player signs in. */
export type Login = {
  email?: string;
  password?: string;
  google?: string;
  apple?: string;
  notify: Record<string, boolean>;
  freeRename: boolean;
};

export type Player = Kept & {
  /** What the app never sees. */
  backstage: {
    /** Lives on the server only and never signs in. */
    bot: boolean;
    joinedAt: number;
    login: Login;
    pushTokens: Set<string>;
  };
};

/** An app that listens to the realtime channel. */
export type Connection = {
  token: string;
  /** The world areas it holds, as "3,12". */
  view: Set<string>;
  send(event: string, data: unknown): void;
  drop(): void;
};

export type Session = { playerId: number };

/** What has changed since the last push, in the words of the channel. */
export type Changes = {
  players: Set<number>;
  objects: Map<number, WorldObject>;
  trips: Map<number, March>;
};

/** Everything the server knows. */
export type Game = {
  seed: number;
  random: Random;
  clock: Clock;
  /** Speeds up production, brewing, jobs and trips. */
  speed: number;
  lastId: number;
  players: Map<number, Player>;
  /** Sessions by their bearer token, players by their device's key. */
  sessions: Map<string, Session>;
  deviceKeys: Map<string, number>;
  objects: Map<number, WorldObject>;
  trips: Map<number, March>;
  connections: Set<Connection>;
  changes: Changes;
};

export const noChanges = (): Changes => ({
  players: new Set(),
  objects: new Map(),
  trips: new Map(),
});

export function newGame(seed: number): Game {
  return {
    seed,
    random: seededRandom(seed),
    clock: newClock(),
    speed: 1,
    lastId: 0,
    players: new Map(),
    sessions: new Map(),
    deviceKeys: new Map(),
    objects: new Map(),
    trips: new Map(),
    connections: new Set(),
    changes: noChanges(),
  };
}

export const now = (game: Game) => clockMs(game.clock);

export const newId = (game: Game) => ++game.lastId;
