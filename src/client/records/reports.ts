/*
 * Describes what a report holds, for four kinds of happening. The `type` in the body tells them
 * apart, so code has to narrow on it before it reads the rest: a plain info text has no tile,
 * while the other three carry x and y at the top of the body. A report then wraps one body with
 * its id, time and read mark.
 */
import type { Resources, Troops } from "@/rules";
import type { Tile } from "./world";

export type ReportHero = {
  template?: string;
  name: string;
  emoji: string;
  /** Strength bonus, a fraction. */
  bonus: number;
  level?: number;
  tier?: number;
  rank?: number;
  /** Home-defence bonus of a wall guard, a fraction. */
  home?: number;
};

/**
 * `heroes` and `hero` are independent of each other, so a side may come with either, both or
 * neither.
 */
export type BattleSide = {
  name: string;
  /** Missing for a tickled monster. */
  troops?: Partial<Troops>;
  power?: number;
  heroes?: ReportHero[];
  hero?: ReportHero;
  losses?: Partial<Troops>;
  injured?: Partial<Troops>;
  hidden?: number;
  minions?: { kind: string; name: string; count: number }[];
  boosts?: { label: string; value: number }[];
};

export type InfoBody = { type: "info"; text: string };

export type ScoutIntel = {
  resources: Partial<Resources>;
  lootable: Partial<Resources>;
  troops: Partial<Troops>;
  keep: number;
  wall: number;
  power: number;
  heroes: { emoji: string; name: string; level: number; away: boolean; wall: boolean }[];
  defense?: {
    strength: number;
    helpers: number;
    hideout: number;
    wall: number;
    heroes: number;
    hospitalRoom: number;
  };
  /** Set when the babies were seen in the Royal Crib. */
  crib?: { hurt: number; lullaby: number; since: number; vampireAt?: number };
};

export type Peeker = { name: string; avatar: string; level: number };

export type ScoutBody = Tile & {
  type: "scout";
  role: "scout" | "target";
  success: boolean;
  scout: Peeker;
  target: Peeker;
  /**
   * The type doesn't tie this to `success`, so it needs its own check before use.
   */
  intel?: ScoutIntel;
};

export type GatherBody = Tile & {
  type: "gather";
  load: Partial<Resources>;
  pile?: string;
  token?: string;
  items?: Record<string, number>;
  taskPoints?: number;
  heroXp?: number;
  text?: string;
};

/** A fight; with a `monster` that carries `damage` it was a tickle, else a pillow fight. */
export type BattleBody = Tile & {
  type: "battle";
  role?: "attacker" | "defender";
  victory: boolean;
  crib?: boolean;
  /**
   * The record is always there, but any resource in it may be missing.
   */
  loot: Partial<Resources>;
  attacker: BattleSide;
  defender: BattleSide;
  monster?: { kind: string; level: number; damage?: number; health?: number; slain?: boolean };
  item?: string;
  token?: string;
  brewToken?: string;
  feast?: number;
  relics?: number;
  clanChest?: boolean;
  taskPoints?: number;
  heroXp?: number;
  brew?: number;
  titan?: { kind: string; level: number };
  gemPiles?: number;
};

/**
 * A further kind needs a `type` text of its own, or narrowing can't single it out.
 */
export type ReportBody = InfoBody | ScoutBody | GatherBody | BattleBody;

export type Report = {
  id: number;
  title: string;
  createdAt: number;
  read: boolean;
  body: ReportBody;
};

/**
 * The owner stands beside the report, not in it, and comes without a player id.
 */
export type SharedReport = { report: Report; owner: { username: string; avatar: string } };
