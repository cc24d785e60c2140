import type {
  Biome,
  BuildingType,
  ClanRank,
  EventId,
  Resources,
  Reward,
  TroopType,
  Troops,
} from "@/rules";
import type { EventView } from "./events";
import type { March } from "./trips";

export type Account = {
  /** No sign-in method is linked: the account lives on this device's key alone. */
  guest: boolean;
  email?: string | null;
  google?: boolean;
  apple?: boolean;
  hasPassword?: boolean;
  /** Push switches by notification kind; a missing kind is on. */
  notify?: Record<string, boolean>;
  freeRename?: boolean;
};

export type Hero = {
  id: number;
  template: string;
  name: string;
  emoji: string;
  level: number;
  /** All XP ever earned. */
  xp: number;
  rank: number;
  tier: number;
  /** Rattles clipped on in this tier. */
  relics: number;
  /** End of the growth into the next tier. */
  evolveUntil?: number | null;
  /** The trip it is on. */
  marchId?: number | null;
};

type Job = { startedAt: number; completesAt: number };

export type BuildJob = Job & {
  building: BuildingType;
  /** The plot's number when the job builds that type's little building. */
  little?: number | null;
  toLevel: number;
};
export type ResearchJob = Job & { research: string; toLevel: number };
export type TrainJob = Job & { troop: TroopType; count: number; from?: TroopType | null };
export type HealJob = Job & { troops: Partial<Troops> };

export type LittleBuilding = { spot: number; type: BuildingType; level: number };

/** A clan mate's babies that sleep over, or are on their way (then with `arrivesAt`). */
export type Guest = {
  marchId: number;
  username: string;
  avatar: string;
  troops: Partial<Troops>;
  arrivesAt?: number | null;
};

export type PinKind = "castle" | "titan" | "monster" | "node" | "tile";
export type NewPin = { x: number; y: number; kind: PinKind; label: string };
export type Pin = NewPin & { at: number };

type Progress = { points: number; stars: number; claimed: number[]; tier: number };

export type WaitingReward = {
  event: EventId;
  /** Absent for a rank prize, which has a `rank`. */
  star?: number | null;
  rank?: number | null;
  title: string;
  reward: Reward;
};

export type ClanSummary = {
  id: number;
  /** Changes whenever the clan changes. */
  version: number;
  /** How many clan chests and join requests wait. */
  chests: number;
  requests: number;
  rank: ClanRank;
  tag: string;
  name: string;
};

/** What a cleared plot guardian leaves behind. */
export type GuardianWin = {
  spot: number;
  name: string;
  titan: boolean;
  loot: Partial<Resources>;
  items: Record<string, number>;
  hero?: string;
  xp: number;
};

/** The signed-in player as the server last sent it. All times are ms on the server's clock. */
export type PlayerState = {
  id: number;
  serverTime: number;
  username: string;
  avatar: string;
  /** Avatars owned beyond the free ones, oldest first. */
  avatars: string[];
  power: number;
  account: Account;

  castleX: number;
  castleY: number;
  castleId: number;
  homeBiome: Biome;
  mapTheme?: string;
  buildings: Partial<Record<BuildingType, number>>;
  research: Record<string, number>;
  little: LittleBuilding[];
  /** City plots whose guardian has been cleared. */
  guardians: number[];
  city: string[];
  burningUntil?: number | null;
  heroFx: Record<string, number>;

  troops: Troops;
  injured: Troops;
  freeHeal: { left: number; resetsAt: number };
  heroes: Hero[];
  /** Hero ids in slot order. */
  wallHeroes: number[];
  helperRoom: number;
  guests: Guest[];

  resources: Resources;
  resourcesAt: number;
  brew: number;
  brewAt: number;
  brewCap: number;
  brewPerHour: number;
  gameSpeed: number;
  items: Record<string, number>;

  buildQueue?: BuildJob | null;
  researchQueue?: ResearchJob | null;
  trainQueue?: TrainJob | null;
  healQueue?: HealJob | null;

  marches: March[];
  /** Other players' trips that head for this Playhouse. */
  incoming: March[];
  teleport?: March | null;
  shieldUntil?: number | null;
  shieldLockUntil?: number | null;
  pins: Pin[];

  quest?: EventView | null;
  daily?: (Progress & { day: string }) | null;
  hourly?: (Progress & { id: EventId }) | null;
  starsWaiting: WaitingReward[];
  questRewards: number;
  /** Missing once the tutorial is over. */
  tutorial?: { step: number; marks: string[] } | null;
  /** Guide tasks done; while missing, none is offered. */
  tips?: string[];
  marks: string[];

  chestOpens: Record<string, number>;
  freeChestAt?: number | null;
  keyChestsOpen: boolean;
  keyChestFree: boolean;
  keyChestBoost: boolean;
  heroShop: Record<string, number>;
  clanPacksToday: string[];
  /** How often the player has had each offer. */
  packs: Record<string, number>;

  clan?: ClanSummary | null;
  blocked: number[];
  mutedUntil?: number | null;
  unreadLetters: number;
  unreadReports: number;
};

/** The lists and records in which there may be nothing. */
type Collections = {
  [
    Key in keyof PlayerState as undefined extends PlayerState[Key]
      ? never
      : [] extends PlayerState[Key]
        ? Key
        : Record<string, never> extends PlayerState[Key]
          ? Key
          : never
  ]: PlayerState[Key];
};

export const NOTHING_YET: Collections = {
  avatars: [],
  buildings: {},
  research: {},
  little: [],
  guardians: [],
  city: [],
  heroFx: {},
  heroes: [],
  wallHeroes: [],
  guests: [],
  items: {},
  marches: [],
  incoming: [],
  pins: [],
  starsWaiting: [],
  marks: [],
  chestOpens: {},
  heroShop: {},
  clanPacksToday: [],
  packs: {},
  blocked: [],
};

/** The same as the server sends it: what is empty may be missing. */
export type SentState = Omit<PlayerState, keyof Collections> & Partial<Collections>;
