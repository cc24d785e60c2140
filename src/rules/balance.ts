import { TROOP_TYPES, TROOPS } from "./babies/troops";
import { BUILDING_TYPES, BUILDINGS } from "./buildings/buildings";
import { DEFAULT_BALANCE, type Balance } from "./defaultBalance";
import type { Decree, DecreeFactor } from "./events/decrees";
import { SHOP_PRICES } from "./shop/shopPrices";

/** What the server sends: any part of the table. */
export type BalanceOverride = {
  [Section in keyof Balance]?: Partial<Balance[Section]> | null;
};

type Section = Record<string, unknown>;

/** Records that an override changes key by key; it replaces all others whole. */
const MERGED_BY_KEY: { [section: string]: string[] } = {
  monsters: ["power"],
  drops: ["itemWeights"],
  research: ["unlockSec"],
  power: ["unlocks", "buildingShare"],
  shop: ["chestPrices"],
} satisfies { [S in keyof Balance]?: (keyof Balance[S])[] };

const builtIn = {
  troops: copyRows(TROOPS),
  buildings: copyRows(BUILDINGS),
  prices: { ...SHOP_PRICES },
};

let merged: Balance = DEFAULT_BALANCE;
let decreeId: string | null = null;
let effective: Balance = DEFAULT_BALANCE;

/** The tuning in force. It changes while the app runs: read it at every use, keep nothing of it. */
export function balance(): Balance {
  return effective;
}

/** Puts the server's changes over the built-in table, in place of the ones before. */
export function setBalance(override?: BalanceOverride | null): void {
  // all of it is built before any of it is written, so that a broken override changes nothing
  const nextMerged = merge(override ?? {});
  const next = withDecree(nextMerged);
  const troops = overlay(TROOP_TYPES, builtIn.troops, next.troops.each);
  const buildings = overlay(BUILDING_TYPES, builtIn.buildings, next.buildings.each);

  merged = nextMerged;
  effective = next;
  for (const kind of TROOP_TYPES) Object.assign(TROOPS[kind], troops[kind]);
  for (const type of BUILDING_TYPES) Object.assign(BUILDINGS[type], buildings[type]);
  Object.assign(SHOP_PRICES, builtIn.prices, next.shop.prices);
}

/** Null ends the decree. The one in force changes nothing. */
export function setRealmDecree(id: string | null = null): void {
  if (id === decreeId) return;
  decreeId = id;
  effective = withDecree(merged);
}

export function realmDecree(): Decree | null {
  return activeDecree(merged);
}

function activeDecree(table: Balance): Decree | null {
  if (decreeId === null) return null;
  return table.crib.decrees.find(({ id }) => id === decreeId) ?? null;
}

/** The table as the active decree scales it. */
export function withDecree(table: Balance): Balance {
  const decree = activeDecree(table);
  if (!decree) return table;
  const { economy, troops, milk, monsters, heroes, research, giants, drops, hospital } = table;
  const factor = (name: DecreeFactor) => decree[name] ?? 1;
  const sparkles = (amount: number) => Math.round(amount * factor("giantSparkles"));
  return {
    ...table,
    economy: {
      ...economy,
      gatherSpeed: economy.gatherSpeed * factor("gatherSpeed"),
      production: economy.production * factor("production"),
    },
    troops: { ...troops, trainTime: troops.trainTime * factor("trainTime") },
    milk: { ...milk, perHour: milk.perHour * factor("milkPerHour") },
    monsters: { ...monsters, lootBase: monsters.lootBase * factor("monsterLoot") },
    heroes: {
      ...heroes,
      huntXp: heroes.huntXp * factor("heroXp"),
      gatherXp: heroes.gatherXp * factor("heroXp"),
    },
    research: { ...research, cost: research.cost * factor("researchCost") },
    giants: {
      ...giants,
      killSparkles: giants.killSparkles.map(sparkles),
      pileSparkles: giants.pileSparkles.map(sparkles),
    },
    drops: {
      ...drops,
      itemChanceBase: drops.itemChanceBase * factor("itemDrops"),
      itemChancePerLevel: drops.itemChancePerLevel * factor("itemDrops"),
    },
    hospital: { ...hospital, healShare: Math.min(1, hospital.healShare * factor("healing")) },
  };
}

function merge(override: BalanceOverride): Balance {
  const table: Record<string, Section> = {};
  for (const [name, base] of Object.entries<Section>(DEFAULT_BALANCE)) {
    const changes = (override as Record<string, Section | null | undefined>)[name];
    const section = { ...base, ...changes };
    for (const key of MERGED_BY_KEY[name] ?? []) {
      section[key] = { ...(base[key] as Section), ...(changes?.[key] as Section | undefined) };
    }
    table[name] = section;
  }
  return table as Balance;
}

function copyRows<Row extends object>(rows: Record<string, Row>): Record<string, Row> {
  return Object.fromEntries(Object.entries(rows).map(([key, row]) => [key, { ...row }]));
}

function overlay<Key extends string, Row>(
  keys: readonly Key[],
  rows: Record<string, Row>,
  changes: Partial<Record<Key, Partial<Row>>>,
): Record<string, Row> {
  return Object.fromEntries(keys.map((key) => [key, { ...rows[key], ...changes?.[key] }]));
}
