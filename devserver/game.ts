import type { PlayerState } from "@/client/records/player";
import type { BuddyLogEntry } from "@/client/records/buddies";
import type { ChatMessage, Letter } from "@/client/records/talk";
import type { ClanChest } from "@/client/records/clans";
import type { Pushes } from "@/client/records/pushes";
import type { Report } from "@/client/records/reports";
import type { March } from "@/client/records/trips";
import type { WorldObject } from "@/client/records/world";
import {
  type BalanceOverride,
  type ClanRank,
  type EventId,
  type Troops,
  generateBiomeSeed,
} from "@/rules";
import type { Fault } from "./link/faults";
import { type Crib, newCrib } from "./quests/cribState";
import { type Random, seededRandom } from "./random";
import { type Clock, clockMs, newClock } from "./time/clock";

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
> &
  Required<Pick<PlayerState, "research" | "little" | "guardians" | "blocked">> & {
    buildings: Required<PlayerState["buildings"]>;
    burningUntil: number;
    shieldUntil: number;
    shieldLockUntil: number;
    mutedUntil: number;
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

/** What a player did in one timed event. */
export type Score = {
  points: number;
  /** Taken when the first point is scored: growing later moves no target. */
  tier: number;
  level: number;
  claimed: number[];
  prizeClaimed: boolean;
};

/** What starts over with each game day. */
export type Day = {
  day: string;
  opens: Record<string, number>;
  /** When the next free chest is ready. */
  freeAt: number;
  keyFree: boolean;
  keyBoost: boolean;
  packs: string[];
  /** Sticker purchases by hero. */
  bought: Record<string, number>;
};

export type Player = Kept & {
  /** What the app never sees. */
  backstage: {
    /** Lives on the server only and never signs in. */
    bot: boolean;
    joinedAt: number;
    login: Login;
    clanId: number | null;
    clanRank: ClanRank;
    chests: ClanChest[];
    reports: Report[];
    /** The last letter read of each other player. */
    lettersRead: Record<number, number>;
    /** Letters from players who were blocked as they wrote. */
    refusedLetters: Set<number>;
    freeHeals: { used: number; since: number };
    day: Day;
    scores: Map<EventId, Score>;
    /** The realm's highscore boards beside power. */
    feats: { pvp: number; pvm: number; loot: number };
    buddy: {
      /** The players adopted by this one. */
      owned: number[];
      ownerId: number | null;
      paid: number;
      /** Null until somebody has paid one. */
      price: number | null;
      lockedUntil: number;
      candy: number;
      log: BuddyLogEntry[];
    };
  };
};

export type Trip = March & {
  troops: Troops;
  backstage: {
    heroIds: number[];
    /** What comes home beside the load. */
    items: Record<string, number>;
    /** How long the whole way takes. */
    wayMs: number;
    /** How much a gatherer will carry off. */
    wanted: number;
    /** The rally that this trip leads or has joined, by its leader's trip. */
    rallyId: number | null;
  };
};

export type Clan = {
  id: number;
  version: number;
  name: string;
  tag: string;
  description: string;
  public: boolean;
  requests: Set<number>;
  hive: { x: number; y: number } | null;
};

/** An app that listens to the realtime channel. */
export type Connection = {
  token: string;
  /** The world areas it holds, as "3,12". */
  view: Set<string>;
  send<Event extends keyof Pushes>(event: Event, data: Pushes[Event]): void;
  drop(): void;
};

/** One sign-in. Its renewed tokens share it. */
export type Session = { playerId: number; pushTokens: Set<string> };

/** What has changed since the last push. */
export type Changes = {
  players: Set<number>;
  /** As they were noted: a Playhouse that moved is here with both its places. */
  objects: Set<WorldObject>;
  trips: Set<Trip>;
};

/** Something that happens by itself at its moment. */
export type Due = { at: number; run: () => void };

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
  biomeSeed: number;
  /** The world grows where somebody looks: the areas that stand, as "3,12". */
  areas: Set<string>;
  objects: Map<number, WorldObject>;
  /** What stands on a tile, by `tileKey`. */
  tiles: Map<number, number>;
  trips: Map<number, Trip>;
  clans: Map<number, Clan>;
  chat: ChatMessage[];
  letters: Letter[];
  crib: Crib;
  /** What this realm changes about the game's balance. */
  balance: BalanceOverride | undefined;
  /** Where new players settle, among neighbours. */
  village: { x: number; y: number };
  /** Single happenings to come, such as a monster's return. */
  agenda: Due[];
  /** Neighbours answer nothing, and do nothing by themselves. */
  quiet: boolean;
  /** Says null wherever it has nothing to say, as other servers may. */
  terse: boolean;
  /** The last minute in which they had ideas. */
  minute: number;
  /** The last hour whose turn was pushed. */
  hour: number;
  /** Whoever signed in as a guest last: the development calls act on them. */
  lastGuestId: number | null;
  /** Waiting for the next calls. */
  faults: Fault[];
  connections: Set<Connection>;
  changes: Changes;
};

export const MINUTE_MS = 60_000;
export const HOUR_MS = 60 * MINUTE_MS;

export const noChanges = (): Changes => ({
  players: new Set(),
  objects: new Set(),
  trips: new Set(),
});

/** Connections outlive a game: an app stays on the line when the server starts over. */
export function newGame(seed: number, at: number, connections = new Set<Connection>()): Game {
  const random = seededRandom(seed);
  const clock = newClock(at);
  return {
    seed,
    random,
    clock,
    speed: 1,
    lastId: 0,
    players: new Map(),
    sessions: new Map(),
    deviceKeys: new Map(),
    biomeSeed: generateBiomeSeed(random),
    areas: new Set(),
    objects: new Map(),
    tiles: new Map(),
    trips: new Map(),
    clans: new Map(),
    chat: [],
    letters: [],
    crib: newCrib(),
    balance: undefined,
    village: { x: 0, y: 0 },
    agenda: [],
    quiet: true,
    terse: false,
    minute: Math.floor(at / MINUTE_MS),
    hour: Math.floor(at / HOUR_MS),
    lastGuestId: null,
    faults: [],
    connections,
    changes: noChanges(),
  };
}

export const now = (game: Game) => clockMs(game.clock);

export const newId = (game: Game) => ++game.lastId;

/** Does something later, on the game's clock. */
export const later = (game: Game, ms: number, run: () => void) =>
  game.agenda.push({ at: now(game) + ms, run });
