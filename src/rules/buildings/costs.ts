import { TROOP_TYPES, TROOPS, type Troops, type TroopType } from "../babies/troops";
import { balance } from "../balance";
import type { TimeCurve } from "../defaultBalance";
import { ITEMS, type ItemType, type SpeedKind } from "../items";
import type { Effects } from "../lessons/effects";
import { researchDepth } from "../lessons/lessons";
import { RESEARCH } from "../lessons/lessonTable";
import { RESOURCE_TYPES, type Resources } from "../resources";
import { BUILDING_TYPES, BUILDINGS, type BuildingType } from "./buildings";

export function emptyResources(): Resources {
  return { food: 0, ore: 0, gold: 0, gems: 0 };
}

export function emptyTroops(): Troops {
  return Object.fromEntries(TROOP_TYPES.map((kind) => [kind, 0])) as Troops;
}

/** Every resource times the factor, rounded. */
export function scaleCost(cost: Partial<Resources>, factor: number): Resources {
  const scaled = emptyResources();
  for (const type of RESOURCE_TYPES) scaled[type] = Math.round((cost[type] ?? 0) * factor);
  return scaled;
}

export function canAfford(have: Resources, cost: Partial<Resources>): boolean {
  // live amounts are extrapolated and may miss a whole number by a hair
  return RESOURCE_TYPES.every((type) => have[type] + 0.000001 >= (cost[type] ?? 0));
}

/** Cost of raising a building to a level. */
export function buildCost(type: BuildingType, level: number): Resources {
  return scaleCost(BUILDINGS[type].baseCost, balance().buildings.costGrowth ** (level - 1));
}

/** The buildings that must catch up before the Playhouse may grow, and the level they need. */
export function keepBlockers(
  buildings: Partial<Record<BuildingType, number>>,
): { building: BuildingType; need: number }[] {
  const keep = buildings.keep ?? 0;
  return BUILDING_TYPES.filter((type) => {
    const { optional, unlockKeep } = BUILDINGS[type];
    const level = buildings[type];
    return type !== "keep" && !optional && unlockKeep <= keep && level != null && level < keep;
  }).map((building) => ({ building, need: keep }));
}

/** Seconds at a level on a time curve, geometric between its points; not rounded. */
export function buildCurveSec(
  level: number,
  curve: TimeCurve = balance().buildings.timeCurve,
): number {
  const at = Math.min(25, Math.max(1, level));
  const next = curve.findIndex(([pointLevel], i) => i > 0 && pointLevel >= at);
  if (next < 0) return curve[curve.length - 1][1];
  const [fromLevel, fromSec] = curve[next - 1];
  const [toLevel, toSec] = curve[next];
  return fromSec * (toSec / fromSec) ** ((at - fromLevel) / (toLevel - fromLevel));
}

export function buildTimeSec(
  type: BuildingType,
  level: number,
  gameSpeed: number,
  fx?: Partial<Effects>,
): number {
  const base = buildCurveSec(level) * BUILDINGS[type].timeFactor;
  return wholeSec(base / gameSpeed / (1 + (fx?.buildSpeed ?? 0)));
}

/** Cost of a lesson's level. */
export function researchCost(id: string, level: number): Resources {
  const { baseCost, costGrowth = 1.55 } = RESEARCH[id];
  return scaleCost(baseCost, costGrowth ** (level - 1) * balance().research.cost);
}

export function researchTimeSec(
  id: string,
  level: number,
  gameSpeed: number,
  fx?: Partial<Effects>,
): number {
  const base = lessonBaseSec(id, level) * balance().research.time;
  return wholeSec(base / gameSpeed / (1 + (fx?.researchSpeed ?? 0)));
}

function lessonBaseSec(id: string, level: number): number {
  const { firstSec, unlockSec, timeCurve } = balance().research;
  const unlocks = RESEARCH[id].unlocksTroops?.[0];
  if (unlocks) return unlockSec[TROOPS[unlocks].tier] ?? firstSec;
  if (level <= 1) return firstSec;
  return 1.5 * buildCurveSec(researchDepth(id, level) + 2, timeCurve);
}

/** Babies in one training batch at most. */
export function maxTrainBatch(barracksLevel: number, fx?: Partial<Effects>): number {
  return Math.round(barracksLevel * 60 * (1 + (fx?.trainBatch ?? 0)));
}

/** The tiers of which a Training Camp trains some kind. */
export function unlockedTiers(barracksLevel: number): number[] {
  return [1, 2, 3, 4].filter((tier) =>
    TROOP_TYPES.some(
      (kind) => TROOPS[kind].tier === tier && TROOPS[kind].barracksLevel <= barracksLevel,
    ),
  );
}

export function trainTimeSec(
  kind: TroopType,
  count: number,
  barracksLevel: number,
  gameSpeed: number,
  fx?: Partial<Effects>,
): number {
  const base = TROOPS[kind].trainTimeSec * count * balance().troops.trainTime;
  return wholeSec(base / trainSpeed(kind, barracksLevel, fx) / gameSpeed);
}

function trainSpeed(kind: TroopType, barracksLevel: number, fx?: Partial<Effects>): number {
  const camp = 1 + 0.05 * (barracksLevel - 1);
  const lessons = 1 + (fx?.trainSpeed ?? 0) + (fx?.tier?.[TROOPS[kind].tier]?.trainSpeed ?? 0);
  return camp * lessons;
}

/** May babies of one kind grow into another? Big Kids take their own kind or the two lowest tiers. */
export function canPromote(from: TroopType, to: TroopType): boolean {
  const { tier } = TROOPS[from];
  const { tier: toTier, upgradeFrom } = TROOPS[to];
  return toTier > tier && (!upgradeFrom || tier <= 2 || upgradeFrom === from);
}

export function promoteSources(to: TroopType): TroopType[] {
  return TROOP_TYPES.filter((from) => canPromote(from, to));
}

export function promoteCost(from: TroopType, to: TroopType, count: number): Resources {
  const [paid, full] = [fullCost(from), fullCost(to)];
  const cost = emptyResources();
  for (const type of RESOURCE_TYPES) cost[type] = Math.max(0, full[type] - paid[type]) * count;
  return cost;
}

/** Growing babies takes its own time: what speeds up all training in the realm leaves it alone. */
export function promoteTimeSec(
  from: TroopType,
  to: TroopType,
  count: number,
  barracksLevel: number,
  gameSpeed: number,
  fx?: Partial<Effects>,
): number {
  const base = Math.max(0, fullTrainSec(to) - fullTrainSec(from)) * count;
  return wholeSec(base / trainSpeed(to, barracksLevel, fx) / gameSpeed);
}

/** Cost of a baby from nothing, the kind it grew from included. */
function fullCost(kind: TroopType): Resources {
  const { cost, upgradeFrom } = TROOPS[kind];
  const full = scaleCost(cost, 1);
  if (!upgradeFrom) return full;
  const before = fullCost(upgradeFrom);
  for (const type of RESOURCE_TYPES) full[type] += before[type];
  return full;
}

function fullTrainSec(kind: TroopType): number {
  const { trainTimeSec: own, upgradeFrom } = TROOPS[kind];
  return upgradeFrom ? own + fullTrainSec(upgradeFrom) : own;
}

/** The queues whose jobs end for free when little time is left. */
export const FREE_SPEEDUP_QUEUES: readonly SpeedKind[] = ["build", "research"];

export function canFinishFree(
  queue: SpeedKind,
  remainingMs: number,
  fx: Pick<Effects, "freeSpeedMinutes">,
): boolean {
  const freeMs = fx.freeSpeedMinutes * 60000;
  return FREE_SPEEDUP_QUEUES.includes(queue) && freeMs > 0 && remainingMs <= freeMs;
}

export function speedupFits(item: ItemType, queue: SpeedKind): boolean {
  const kind = ITEMS[item].speed?.kind;
  return kind === "any" || kind === queue;
}

const wholeSec = (seconds: number) => Math.max(1, Math.round(seconds));
