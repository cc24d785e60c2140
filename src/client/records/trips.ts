import type { MarchKind, MarchPhase, Resources, Troops } from "@/rules";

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
  troops: Partial<Troops>;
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
