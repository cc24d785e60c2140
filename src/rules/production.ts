import { balance } from "./balance";
import { BUILDING_TYPES, BUILDINGS, FIXED_BUILDINGS, type BuildingType } from "./buildings";
import { emptyResources } from "./costs";
import type { Effects } from "./effects";
import { PRODUCED_RESOURCES, type ResourceType, type Resources } from "./resources";
import type { Troops, TroopType } from "./troops";

type BuildingLevels = Partial<Record<BuildingType, number>>;

const HOUR_MS = 3600000;

/** The big building on each city plot: first in the stored order, then in the catalog's. */
export function cityPlots(
  order: readonly string[],
  buildings: BuildingLevels,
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

export function productionPerHour(level: number, rate = 1): number {
  if (level <= 0) return 0;
  const { productionGrowth, production: factor } = balance().economy;
  return Math.round(225 * rate * level * productionGrowth ** (level - 1) * factor);
}

/** What all buildings make in an hour. */
export function production(buildings: BuildingLevels, fx?: Partial<Effects>) {
  const perHour = emptyResources();
  for (const type of BUILDING_TYPES) {
    const { produces, productionRate } = BUILDINGS[type];
    if (produces) perHour[produces] += productionPerHour(buildings[type] ?? 0, productionRate);
  }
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
  const hours = (Math.max(0, now - resourcesAt) / HOUR_MS) * gameSpeed;
  const current = { ...resources };
  for (const type of PRODUCED_RESOURCES) current[type] += perHour[type] * hours;
  return current;
}

/** What a pillow fight cannot take of each lootable resource. */
export function protectedAmount(keepLevel: number, _resource: ResourceType, bonus = 0): number {
  return Math.round(3000 * 1.4 ** (Math.max(1, keepLevel) - 1) * (1 + bonus));
}

export function wallDefenseMultiplier(wallLevel: number): number {
  return 1 + 0.06 * wallLevel;
}

/** Babies that the Blanket Fort keeps from being lost. */
export function hideoutCapacity(wallLevel: number, bonus = 0): number {
  if (wallLevel <= 0) return 0;
  const share = (Math.min(wallLevel, 25) / 25) ** 2.5;
  return Math.round((300000 * share * (1 + bonus)) / 10) * 10;
}

/**
 * The Blanket Fort saves babies from a lost fight until as many as it holds have come through,
 * the ones that were never lost included.
 */
export function hideFromLosses(
  troops: Partial<Troops>,
  losses: Partial<Troops>,
  capacity: number,
): { losses: Partial<Troops>; hidden: number } {
  const total = sum(troops);
  const lost = sum(losses);
  const hidden = Math.min(lost, Math.max(0, Math.min(capacity, total) - (total - lost)));
  if (hidden === 0) return { losses, hidden: 0 };

  const kinds = Object.entries(losses).map(([kind, count]) => {
    const saved = Math.floor((count * hidden) / lost);
    return { kind: kind as TroopType, count, saved };
  });
  let left = kinds.reduce((rest, { saved }) => rest - saved, hidden);
  for (const row of [...kinds].sort((a, b) => b.count - a.count)) {
    if (left > 0 && row.count > row.saved) {
      row.saved += 1;
      left -= 1;
    }
  }
  return {
    losses: Object.fromEntries(kinds.map(({ kind, count, saved }) => [kind, count - saved])),
    hidden: hidden - left,
  };
}

const sum = (troops: Partial<Troops>) =>
  Object.values(troops).reduce((total, count) => total + count, 0);

export function brewCap(fx?: Partial<Effects>): number {
  return balance().milk.cap + (fx?.brewCap ?? 0);
}

export function brewPerHour(fx?: Partial<Effects>): number {
  return balance().milk.perHour * (1 + (fx?.brewRate ?? 0));
}

/** The milk in the bottle at a moment after `brewAt`. Cartons may have filled it above its cap. */
export function currentBrew(
  brew: number,
  brewAt: number,
  now: number,
  cap: number,
  perHour: number,
  gameSpeed: number,
): number {
  if (brew >= cap) return brew;
  return Math.min(cap, brew + (perHour * gameSpeed * Math.max(0, now - brewAt)) / HOUR_MS);
}

/** Milk that one tickle drinks. */
export function brewCost(strength: number, fx?: Partial<Effects>): number {
  const { tickleMilk, tickleMilkPerLevel } = balance().monsters;
  const milk = tickleMilk + tickleMilkPerLevel * (Math.max(1, strength) - 1);
  return Math.max(1, Math.round(milk * (1 - (fx?.brewEfficiency ?? 0))));
}
