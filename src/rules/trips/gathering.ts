import {
  HUNTER_GATHER_BONUS,
  TROOP_TYPES,
  TROOPS,
  type Troops,
  type TroopType,
} from "../babies/troops";
import { balance } from "../balance";
import type { Effects } from "../lessons/effects";
import { ownRow } from "../lookup";
import { RESOURCE_INFO, RESOURCE_TYPES, type ResourceType, type Resources } from "../resources";
import { NODE_TYPES } from "../world/nodes";
import { TREASURE_GATHER_SEC, isTreasurePile } from "../world/treasure";

/** Weight that one baby carries. */
export function troopCarry(kind: TroopType, fx?: Partial<Effects>): number {
  const { load, tier, specialty } = TROOPS[kind];
  const hunter = specialty === "hunter" ? (fx?.hunterCarry ?? 0) : 0;
  return load * (1 + (fx?.carry ?? 0) + (fx?.tierCarry?.[tier] ?? 0) + hunter);
}

export function carryCapacity(troops: Partial<Troops>, fx?: Partial<Effects>): number {
  return TROOP_TYPES.reduce((sum, kind) => sum + (troops[kind] ?? 0) * troopCarry(kind, fx), 0);
}

export function loadWeight(load: Partial<Resources>): number {
  return RESOURCE_TYPES.reduce(
    (sum, type) => sum + (load[type] ?? 0) * RESOURCE_INFO[type].weight,
    0,
  );
}

/** How much faster a group gathers. Treasure piles, which are no resource, take the best of all. */
export function gatherBonus(fx: Effects, resource: string, troops?: Partial<Troops>): number {
  const { food, ore, gold } = fx.resourceGather;
  const own = ownRow(fx.resourceGather, resource) ?? Math.max(food, ore, gold);
  return fx.gatherSpeed + own + fx.hunterGather * hunterShare(troops);
}

/** What a resource tile holds; the same for every resource. */
export function nodeAmount(_type: ResourceType, level: number): number {
  return Math.round(3000 * level * 1.15 ** (level - 1) * balance().economy.tileSize);
}

export function gatherRatePerSec(
  nodeType: ResourceType,
  level: number,
  gameSpeed: number,
  troops?: Partial<Troops>,
  bonus = 0,
): number {
  return (
    NODE_TYPES[nodeType].ratePerSec *
    balance().economy.gatherSpeed *
    (1 + 0.25 * (level - 1)) *
    gameSpeed *
    gatherSpeedMultiplier(troops) *
    (1 + bonus)
  );
}

/** Seconds to empty a treasure pile. */
export function treasureGatherSec(gameSpeed: number, troops?: Partial<Troops>, bonus = 0): number {
  return TREASURE_GATHER_SEC / (gameSpeed * gatherSpeedMultiplier(troops) * (1 + bonus));
}

/** What a group takes from a node or treasure pile, and how long that takes it. */
export function gatherStay(
  node: { subtype: string; level: number; amount: number },
  troops: Partial<Troops>,
  bonus: number,
  gameSpeed: number,
  fx: Partial<Effects>,
): { amount: number; ratePerSec: number; seconds: number } {
  const { subtype, level, amount: left } = node;
  const none = { amount: 0, ratePerSec: 0, seconds: 0 };
  if (!TROOP_TYPES.some((kind) => troops[kind])) return none;
  if (isTreasurePile(subtype)) {
    const seconds = treasureGatherSec(gameSpeed, troops, bonus);
    return { amount: left, ratePerSec: left / seconds, seconds };
  }
  // a server newer than this app may have other nodes
  if (!Object.hasOwn(NODE_TYPES, subtype)) return none;
  const resource = subtype as ResourceType;
  const room = carryCapacity(troops, fx) / RESOURCE_INFO[resource].weight;
  const amount = Math.floor(Math.min(room, left));
  const ratePerSec = gatherRatePerSec(resource, level, gameSpeed, troops, bonus);
  return { amount, ratePerSec, seconds: amount > 0 ? Math.max(1, amount / ratePerSec) : 0 };
}

interface GatheringTrip {
  phase: string;
  targetId: number;
  phaseStartedAt: number;
  phaseEndsAt: number;
  /** Units per second. */
  gatherRate: number;
}

/** What is left on a node while a trip gathers there. */
export function liveNodeAmount(
  node: { id: number; amount: number },
  trip: GatheringTrip | null | undefined,
  now: number,
): number {
  if (trip?.phase !== "gathering" || trip.targetId !== node.id) return node.amount;
  const seconds = (Math.min(now, trip.phaseEndsAt) - trip.phaseStartedAt) / 1000;
  return Math.max(0, node.amount - trip.gatherRate * seconds);
}

/** Bug Catchers know where to look: the more of them in a group, the faster it gathers. */
export function gatherSpeedMultiplier(troops?: Partial<Troops>): number {
  return 1 + HUNTER_GATHER_BONUS * hunterShare(troops);
}

function hunterShare(troops: Partial<Troops> = {}): number {
  let all = 0;
  let hunters = 0;
  for (const kind of TROOP_TYPES) {
    const count = troops[kind] ?? 0;
    all += count;
    if (TROOPS[kind].specialty === "hunter") hunters += count;
  }
  return all > 0 ? hunters / all : 0;
}
