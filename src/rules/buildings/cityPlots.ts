import type { Effects } from "../lessons/effects";
import { ownRow } from "../lookup";
import { buddyBenchSlots } from "../players/buddies";
import type { Resources } from "../resources";
import { BUILDING_TYPES, BUILDINGS, FIXED_BUILDINGS, type BuildingType } from "./buildings";
import { buildCost, buildTimeSec, scaleCost } from "./costs";
import { guardianNextRow, guardianRows } from "./guardians";
import {
  CITY_ROW,
  LITTLE_BUILDINGS,
  LITTLE_COST_SHARE,
  LITTLE_MAX_LEVEL,
  LITTLE_TIME_SHARE,
} from "./littleBuildings";

/** A little building's cost: a share of the big one's, after its own rounding. */
export function littleCost(type: BuildingType, level: number): Resources {
  return scaleCost(buildCost(type, level), LITTLE_COST_SHARE);
}

export function littleTimeSec(
  type: BuildingType,
  level: number,
  gameSpeed: number,
  fx?: Partial<Effects>,
): number {
  return Math.max(1, Math.round(buildTimeSec(type, level, gameSpeed, fx) * LITTLE_TIME_SHARE));
}

/** What a little building gives in all at a level. */
export function littleBonus(type: BuildingType, level: number): string {
  const { effect, perLevel, label } = LITTLE_BUILDINGS[type];
  if (effect === "buddySlots") return `+${buddyBenchSlots(level)} ${label}`;
  return `+${Math.round(perLevel * level * 1000) / 10}% ${label}`;
}

/** Why a little building's next level cannot be built, costs and builders aside. */
export function littleBlocker(
  type: BuildingType,
  level: number,
  buildings: Partial<Record<BuildingType, number>>,
): string | null {
  const { name, comingSoon } = BUILDINGS[type];
  const next = level + 1;
  if (comingSoon) return "Coming soon";
  if (next > LITTLE_MAX_LEVEL) return "Fully grown";
  if ((buildings[type] ?? 0) < next) return `Needs ${name} Lv ${next}`;
  return null;
}

/** The big building on each city plot: first in the stored order, then in the catalog's. */
export function cityPlots(
  order: readonly string[],
  buildings: Partial<Record<BuildingType, number>>,
  adding?: BuildingType | null,
): BuildingType[] {
  const movable = BUILDING_TYPES.filter((type) => !FIXED_BUILDINGS.includes(type));
  const placed = order.filter((type): type is BuildingType =>
    (movable as readonly string[]).includes(type),
  );
  const others = movable.filter(
    (type) => !placed.includes(type) && ((buildings[type] ?? 0) > 0 || type === adding),
  );
  return [...placed, ...others];
}

/** The city's plots: how many show, what stands on them and which are free. */
export function cityPlotMap<Little extends { spot: number; type: BuildingType }>(
  cleared: readonly number[] | null | undefined,
  _city: unknown,
  little: readonly Little[] | null | undefined,
  keep: number,
) {
  const built = little ?? [];
  const placed = built.length;
  const rows = guardianRows(cleared, placed, keep);
  const spots = Math.max(rows * CITY_ROW, ...built.map(({ spot }) => spot + 1));
  const at = new Map(built.map((entry) => [entry.spot, { type: entry.type, little: entry }]));
  const free = Array.from({ length: spots }, (_, spot) => spot).filter(
    (spot) => cleared?.includes(spot) && !at.has(spot),
  );
  return { spots, placed, next: guardianNextRow(cleared, placed, keep), at, free };
}

/** Big buildings have places of their own, so none of them ever waits for a plot. */
export function needsFreePlot(_type: BuildingType, _me: unknown): boolean {
  return false;
}

/** The name of what a build job raises. */
export function buildJobName(job: { building: BuildingType; little?: number | null }): string {
  // plot 0 is a plot like any other
  const table = job.little != null ? LITTLE_BUILDINGS : BUILDINGS;
  return ownRow<{ name: string }>(table, job.building)?.name ?? "Something new";
}
