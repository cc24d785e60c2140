import { TROOP_TYPES, TROOPS, type Troops, type TroopType } from "../babies/troops";
import { balance } from "../balance";
import { heroesPerMarch, heroStrength, type HeroGrowth } from "../heroes/heroes";
import { HEROES, type HeroKey } from "../heroes/heroTemplates";
import type { ItemCounts } from "../items";
import type { Effects } from "../lessons/effects";
import type { Resources } from "../resources";
import { huntPower, monsterDef, monsterName, monsterRewards, TITAN_PREFIX } from "../trips/hunting";
import { fillMarch } from "../trips/tripAutoFill";
import { maxMarchSize } from "../trips/trips";
import type { TileBiome } from "../world/biomes";
import { BUILDING_TYPES, BUILDINGS, FIXED_BUILDINGS } from "./buildings";
import { CITY_ROW } from "./littleBuildings";

/** A monster that camps on a plot of the city until it is tickled away. */
export interface Guardian {
  spot: number;
  row: number;
  kind: string;
  titan: boolean;
  /** Babies cannot help against it. */
  heroOnly: boolean;
  /** The power that tickles it away. */
  power: number;
}

/** A hero in a guardian fight. */
export interface GuardianHero {
  template: string;
  growth: HeroGrowth;
}

/** The player's side, as their snapshot has it. */
interface Lord {
  heroes: readonly (HeroGrowth & { template: string; marchId?: number | null })[];
  troops: Partial<Troops>;
  buildings: { keep?: number; heroHouse?: number };
  guardians?: readonly number[] | null;
}

/** How many kinds of building stand on plots. */
export const PLOT_BUILDINGS = BUILDING_TYPES.length - FIXED_BUILDINGS.length;

const FIRST_ROW_POWER = [80, 90, 100];
const KINDS = ["goblins", "skeletons", "wraiths"];

// Rows

export function guardianRowLevel(row: number): number {
  return row < 2 ? row + 1 : 2 * row;
}

/** The Playhouse level that wakes a row. */
export function guardianRowKeep(row: number): number {
  return Math.min(BUILDINGS.keep.maxLevel, guardianRowLevel(row));
}

/** Rows of giants: the second one, then every third. */
export function guardianRowIsTitan(row: number): boolean {
  return row % 3 === 1;
}

export function guardianHeroOnly(row: number): boolean {
  return row === 0;
}

const rowCleared = (cleared: ReadonlySet<number>, row: number) => {
  const first = row * CITY_ROW;
  return cleared.has(first) && cleared.has(first + 1) && cleared.has(first + 2);
};

/** How many rows are awake: each wakes once the rows before it are clear and the Playhouse is big enough. */
export function guardianRows(
  cleared: readonly number[] | null | undefined,
  _placed: number,
  keep: number,
): number {
  const clear = new Set(cleared);
  let rows = 1;
  while (rowCleared(clear, rows - 1) && keep >= guardianRowKeep(rows)) rows++;
  return rows;
}

/** The row that waits only for the Playhouse. */
export function guardianNextRow(
  cleared: readonly number[] | null | undefined,
  placed: number,
  keep: number,
): { row: number; keep: number } | null {
  const row = guardianRows(cleared, placed, keep);
  return rowCleared(new Set(cleared), row - 1) ? { row, keep: guardianRowKeep(row) } : null;
}

/** The plots whose guardians are awake. */
export function guardiansLeft(
  cleared: readonly number[] | null | undefined,
  placed: number,
  keep: number,
): number[] {
  const spots = Array.from({ length: CITY_ROW * guardianRows(cleared, placed, keep) }, (_, i) => i);
  return spots.filter((spot) => !cleared?.includes(spot));
}

/** What counts as cleared for a city that is older than the guardians. */
export function legacyCleared(plots: number, keep: number): number[] {
  const level = Math.min(keep, BUILDINGS.keep.maxLevel);
  let rows = Math.ceil(plots / CITY_ROW);
  while (guardianRowKeep(rows) < level) rows++;
  return Array.from({ length: CITY_ROW * rows }, (_, spot) => spot);
}

// Guardians

export function guardianPower(spot: number): number {
  const row = Math.floor(spot / CITY_ROW);
  const column = spot % CITY_ROW;
  if (row === 0) return FIRST_ROW_POWER[column];
  return Math.round(300 * 1.3 ** (guardianRowLevel(row) - 2) * (1 + 0.1 * column));
}

export function guardianAt(spot: number): Guardian {
  const row = Math.floor(spot / CITY_ROW);
  const titan = guardianRowIsTitan(row);
  return {
    spot,
    row,
    kind: (titan ? TITAN_PREFIX : "") + KINDS[(spot + row) % KINDS.length],
    titan,
    heroOnly: guardianHeroOnly(row),
    power: guardianPower(spot),
  };
}

export function guardianName(guardian: Guardian): string {
  return monsterName(guardian.kind);
}

export function guardianBiome(guardian: Guardian): TileBiome {
  return monsterDef(guardian.kind).biome;
}

// The player's side

export function heroSoloPower(template: string, hero: HeroGrowth, extra = 0): number {
  return Math.round(1000 * heroStrength(template, hero, extra));
}

/** The strongest heroes, or all of them as they stand when no count is given. */
export function guardianHeroes<Hero extends GuardianHero>(
  heroes: readonly Hero[],
  extra = 0,
  count?: number,
): readonly Hero[] {
  if (count == null) return heroes;
  const strength = ({ template, growth }: Hero) => heroStrength(template, growth, extra);
  return [...heroes].sort((a, b) => strength(b) - strength(a)).slice(0, count);
}

/** The babies that go with the heroes: the best ticklers, as many as a trip holds. */
export function guardianMarch(troops: Partial<Troops>, fx?: Effects): Troops {
  const rank = (kind: TroopType) => huntPower({ [kind]: 1 }, 0, fx) || TROOPS[kind].power;
  const limit = fx ? maxMarchSize(fx) : balance().troops.tripSize;
  const bestFirst = [...TROOP_TYPES].sort((a, b) => rank(b) - rank(a));
  return fillMarch(troops, limit, bestFirst);
}

const heroesAtHome = <Hero extends Lord["heroes"][number]>(heroes: readonly Hero[]) =>
  heroes
    .filter(({ marchId }) => marchId == null)
    .map((growth) => ({ template: growth.template, growth }));

/** The heroes who tickle together: the strongest at home, as many as a trip may have. */
export function guardianTeam<Hero extends Lord["heroes"][number]>(
  { heroes, buildings }: Pick<Lord, "buildings"> & { heroes: readonly Hero[] },
  fx: Effects,
): Hero[] {
  const count = heroesPerMarch(buildings.heroHouse);
  return guardianHeroes(heroesAtHome(heroes), fx.leadership, count).map(({ growth }) => growth);
}

/** The power that everybody at home brings against a guardian. */
export function guardianBring(guardian: Guardian, me: Lord, fx: Effects): number {
  const count = heroesPerMarch(me.buildings.heroHouse);
  return guardianFightPower(guardian, heroesAtHome(me.heroes), me.troops, fx, count);
}

/** Why the guardian on a plot can't be tickled now, or null. */
export function guardianBlocker(spot: number, me: Lord, fx: Effects): string | null {
  const guardian = guardianAt(spot);
  // old cities have plots that were cleared before their row is awake
  if (guardian.row >= guardianRows(me.guardians, 0, me.buildings.keep ?? 0)) {
    return `Wakes at Playhouse Lv ${guardianRowKeep(guardian.row)}`;
  }
  if (me.guardians?.includes(spot)) return "Nobody is left on this plot";
  const strong = guardianBring(guardian, me, fx) >= guardian.power;
  return strong && heroesAtHome(me.heroes).length > 0 ? null : "Not strong enough yet";
}

/** The power of heroes and babies against a guardian. */
export function guardianFightPower(
  guardian: Guardian,
  heroes: readonly GuardianHero[],
  troops: Partial<Troops>,
  fx?: Effects,
  heroCount?: number,
): number {
  const leadership = fx?.leadership ?? 0;
  let heroPower = 0;
  let strength = 0;
  for (const { template, growth } of guardianHeroes(heroes, leadership, heroCount)) {
    heroPower += heroSoloPower(template, growth, leadership);
    strength += heroStrength(template, growth, leadership);
  }
  if (guardian.heroOnly) return heroPower;
  return heroPower + huntPower(guardianMarch(troops, fx), strength, fx);
}

// Prizes

export function guardianLoot({ row, titan }: Guardian): Resources {
  const { food, ore, gold } = monsterRewards(row + 1);
  const factor = titan ? 3 : 1;
  return {
    food: food * factor,
    ore: ore * factor,
    gold: gold * factor,
    gems: titan ? 100 * row : 0,
  };
}

export function guardianItems({ row, titan }: Guardian): ItemCounts {
  const n = 1 + Math.floor(row / 3);
  if (!titan) return row > 0 ? { speedBuild5m: n, heroFeast: 1 } : { speedBuild5m: n };
  return {
    heroFeast: 2 * n,
    heroFeastBig: n,
    ...(row >= 6 && { heroFeastMega: 1 }),
    speedBuild5m: 2 * n,
  };
}

/** The XP of every hero in the fight. */
export function guardianHeroXp({ row, titan }: Guardian): number {
  return 60 * (row + 1) * (titan ? 2 : 1);
}

/** The hero that a giant guardian sets free: one of its biome first, then one at home everywhere. */
export function titanHero(
  ownedTemplates: readonly string[],
  biome: TileBiome,
): HeroKey | undefined {
  const locked = (Object.keys(HEROES) as HeroKey[]).filter((key) => !ownedTemplates.includes(key));
  return (
    locked.find((key) => HEROES[key].affinity === biome) ??
    locked.find((key) => HEROES[key].affinity === "all") ??
    locked[0]
  );
}
