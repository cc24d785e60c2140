import type { Resources, Troops } from "@/rules";

/** One thing on the world map. It covers its own tile and the next one on both axes. */
export type WorldObject = {
  id: number;
  x: number;
  y: number;
  kind: "castle" | "monster" | "node" | "crib";
  /** The monster kind (giants begin with "titan:"), or the resource or treasure pile of a node. */
  subtype: string;
  level: number;
  /** What a node held when its gathering began; how awake a monster is, in percent. */
  amount: number;
  ownerId?: number | null;
  ownerName?: string | null;
  avatar?: string | null;
  power?: number | null;
  clanId?: number | null;
  clanTag?: string | null;
  /** The trip that gathers here. */
  occupiedBy?: number | null;
  shieldUntil?: number | null;
  burningUntil?: number | null;
  ruler?: boolean;
};

export type MarchKind =
  | "gather"
  | "monster"
  | "castle"
  | "teleport"
  | "scout"
  | "supply"
  | "reinforce"
  | "rally"
  | "rallyJoin";

export type MarchPhase =
  "outbound" | "returning" | "gathering" | "stationed" | "waiting" | "rallying";

export type MarchBattle = {
  at: number;
  won?: boolean;
  slain?: boolean;
  /** Percent of the monster's health. */
  damage?: number;
  /** Babies who cried home, and babies toppled. */
  lost?: number;
  killed?: number;
};

/** One trip over the world map. */
export type March = {
  id: number;
  playerId: number;
  playerName: string;
  clanId?: number | null;
  kind: MarchKind;
  phase: MarchPhase;
  phaseStartedAt: number;
  phaseEndsAt: number;
  /** The current leg, from tile (sx, sy) to tile (ex, ey). */
  sx: number;
  sy: number;
  ex: number;
  ey: number;
  homeX: number;
  homeY: number;
  targetId: number;
  targetX: number;
  targetY: number;
  troops: Troops;
  heroes?: { name: string; emoji: string }[];
  load?: Partial<Resources>;
  /** Units per second while it gathers. */
  gatherRate: number;
  battle?: MarchBattle | null;
};

/** An open clan rally. */
export type Rally = {
  id: number;
  leaderId: number;
  leaderName: string;
  castleId: number;
  castleX: number;
  castleY: number;
  launchAt: number;
  inCrib: boolean;
  /** How many babies it takes, and how many have joined. */
  cap: number;
  babies: number;
  targetName: string;
};

export type TargetStat = {
  icon: string;
  value: string | number;
  caption: string;
  short?: boolean;
};

export type LootItem = {
  icon: string;
  image?: string;
  value: string | number;
  caption: string;
  tint?: string;
};

export type LootGroup = { title: string; items: LootItem[] };

/** What the server tells about a monster, node or treasure pile when its sheet opens. */
export type TargetCard = {
  stats?: TargetStat[];
  loot?: LootGroup[];
  hint?: string;
  /** Why the player's lessons don't reach this target yet. */
  lock?: string | null;
  /** Milk that one tickle drinks. */
  milk?: number;
  /** The node's amount when full. */
  full?: number;
};
