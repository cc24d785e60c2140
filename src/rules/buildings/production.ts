/*
 * Turns building levels into hourly output, and hourly output into live amounts. A snapshot of the
 * resources and its time are enough: production() gives the rates, and currentResources() adds
 * them for the time since, on a copy. The tuning is read from balance() at each call, so a changed
 * balance counts from the next call on.
 */
import { balance } from "../balance";
import type { Effects } from "../lessons/effects";
import { PRODUCED_RESOURCES, type Resources } from "../resources";
import { BUILDING_TYPES, BUILDINGS, type BuildingType } from "./buildings";
import { emptyResources } from "./costs";

const HOUR_MS = 3600000;

export function productionPerHour(level: number, rate = 1): number {
  if (level <= 0) return 0;
  const { productionGrowth, production: factor } = balance().economy;
  return Math.round(225 * rate * level * productionGrowth ** (level - 1) * factor);
}

/** What all buildings make in an hour. */
export function production(
  buildings: Partial<Record<BuildingType, number>>,
  fx?: Partial<Effects>,
) {
  const perHour = emptyResources();
  for (const type of BUILDING_TYPES) {
    const { produces, productionRate } = BUILDINGS[type];
    if (produces) perHour[produces] += productionPerHour(buildings[type] ?? 0, productionRate);
  }
  // Bonuses come after each building's rounding, so rates may be fractions: 225 food at +50 % is
  // 337.5.
  perHour.food *= 1 + (fx?.foodProduction ?? 0);
  perHour.ore *= 1 + (fx?.oreProduction ?? 0);
  return { perHour };
}

/** The player's amounts at a moment after `resourcesAt`. */
export function currentResources(
  resources: Resources,
  resourcesAt: number,
  { perHour }: { perHour: Resources },
  now: number,
  gameSpeed: number,
): Resources {
  // A clock behind the snapshot counts as no time passed, so it takes nothing away.
  const hours = (Math.max(0, now - resourcesAt) / HOUR_MS) * gameSpeed;
  const current = { ...resources };
  for (const type of PRODUCED_RESOURCES) current[type] += perHour[type] * hours;
  return current;
}
