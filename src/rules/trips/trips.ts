import { TROOP_TYPES, TROOPS, type Troops } from "../babies/troops";
import { balance } from "../balance";
import type { Effects } from "../lessons/effects";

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

/** Clan mates' babies that a Playhouse can hold, and how many more with each of its levels. */
export const HELPER_BEDS_BASE = 2000;
export const HELPER_BEDS_PER_KEEP = 1000;
/** The shortest and the longest wait of a rally. */
export const RALLY_WAIT_MINUTES: readonly [first: number, last: number] = [1, 10];
/** How long a battle at a trip's target lasts before the babies set out for home. */
export const BATTLE_MS = 2500;

export const TELEPORT_MIN_SEC = 6;
export const TELEPORT_SEC_PER_TILE = 0.3;
export const TELEPORT_MAX_SEC = 45;
export const MARCH_BOOST_GEMS_PER_MIN = 5;
export const MARCH_BOOST_MIN_GEMS = 5;
export const SCOUT_SEC_PER_TILE = 0.5;
export const SUPPLY_SEC_PER_TILE = 2;

/** Trips at once. */
export function maxMarches(fx: Effects): number {
  return 2 + fx.marches;
}

export function tripSlotsFull(trips: readonly unknown[], fx: Effects): boolean {
  return trips.length >= maxMarches(fx);
}

/** Babies on one trip. */
export function maxMarchSize(fx: Effects): number {
  return balance().troops.tripSize + fx.marchSize;
}

/** Babies in a group that guards a clan mate. */
export function maxGuardSize(fx: Effects): number {
  return maxMarchSize(fx) + fx.guardSize;
}

export function maxHelpersHeld(fx: Effects, keepLevel: number): number {
  return HELPER_BEDS_BASE + HELPER_BEDS_PER_KEEP * keepLevel + fx.sleepover;
}

export function maxRallySize(fx: Effects): number {
  return maxMarchSize(fx) * 2 + fx.rallySize;
}

export function distance(x1: number, y1: number, x2: number, y2: number): number {
  return Math.sqrt((x1 - x2) ** 2 + (y1 - y2) ** 2);
}

export function troopCount(troops: Partial<Troops>): number {
  return TROOP_TYPES.reduce((count, kind) => count + (troops[kind] ?? 0), 0);
}

/** The head start of young Playhouses: twice the speed at level 1, nothing from level 10. */
export function newbieMarchSpeed(keepLevel = 99): number {
  return Math.max(0, (10 - keepLevel) / 9);
}

/** A trip goes at the pace of its slowest babies. */
export function marchDurationSec(
  troops: Partial<Troops>,
  tiles: number,
  gameSpeed: number,
  fx?: Partial<Effects>,
  keepLevel?: number,
): number {
  const newbie = newbieMarchSpeed(keepLevel);
  let slowest = 0;
  for (const kind of TROOP_TYPES) {
    if (!((troops[kind] ?? 0) > 0)) continue;
    const { tier, specialty, secPerTile } = TROOPS[kind];
    const speed =
      1 +
      (fx?.marchSpeed ?? 0) +
      (fx?.tier?.[tier]?.marchSpeed ?? 0) +
      (specialty === "hunter" ? (fx?.hunterMarchSpeed ?? 0) : 0) +
      newbie;
    slowest = Math.max(slowest, secPerTile / speed);
  }
  return Math.max(1, Math.round((slowest * Math.max(tiles, 1)) / gameSpeed));
}

/** How long babies take from their Playhouse to a tile. Heroes come in with `marchEffects`. */
export function tripTimeSec(
  me: {
    castleX: number;
    castleY: number;
    gameSpeed: number;
    buildings: { keep?: number };
  },
  to: { x: number; y: number },
  troops: Partial<Troops>,
  fx: Effects,
): number {
  const tiles = distance(me.castleX, me.castleY, to.x, to.y);
  return marchDurationSec(troops, tiles, me.gameSpeed, fx, me.buildings.keep);
}

/** A balloon flight. */
export function teleportDurationSec(
  tiles: number,
  gameSpeed: number,
  fx?: Partial<Effects>,
): number {
  const base = Math.min(TELEPORT_MAX_SEC, TELEPORT_MIN_SEC + tiles * TELEPORT_SEC_PER_TILE);
  return Math.max(2, Math.round(base / (1 + (fx?.teleportSpeed ?? 0)) / gameSpeed));
}

/** Sparkles for doubling the speed of a trip's leg, by the minutes that this saves. */
export function marchBoostCost(remainingMs: number): number {
  const minutes = Math.ceil(remainingMs / 2 / 60000);
  return Math.max(MARCH_BOOST_MIN_GEMS, minutes * MARCH_BOOST_GEMS_PER_MIN);
}

export function scoutDurationSec(tiles: number, gameSpeed: number, fx?: Partial<Effects>): number {
  const base = SCOUT_SEC_PER_TILE * Math.max(tiles, 1);
  return Math.max(1, Math.round(base / (1 + (fx?.scoutSpeed ?? 0)) / gameSpeed));
}

export function supplyDurationSec(tiles: number, gameSpeed: number): number {
  return Math.max(1, Math.round((SUPPLY_SEC_PER_TILE * Math.max(tiles, 1)) / gameSpeed));
}

/** The most resources on one supply trip, in whole thousands. */
export function supplyLimit(keepLevel: number): number {
  const share = (Math.max(1, keepLevel) / 25) ** 2;
  return Math.max(5000, Math.round((1000000 * share) / 1000) * 1000);
}
