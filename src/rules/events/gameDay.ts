import type { Resources } from "../resources";
import { BIOMES, BIOME_INFO, type Biome, type TileBiome } from "../world/biomes";
import type { MonsterKind } from "../world/monsters";

const HOUR_MS = 3_600_000;
const DAY_MS = 24 * HOUR_MS;

/** Game days turn at 21:00 UTC. */
export const GAME_TIME_OFFSET = 3 * HOUR_MS;

/** The offset is the same all year; callers pass the time so that this may change. */
export function gameTimeOffset(_t: number): number {
  return GAME_TIME_OFFSET;
}

/** The game day that holds t, as YYYY-MM-DD. */
export function dayKey(t: number): string {
  return new Date(t + gameTimeOffset(t)).toISOString().slice(0, 10);
}

/** When the game day that holds t ends: the next 21:00 UTC. */
export function dayEndsAt(t: number): number {
  const offset = gameTimeOffset(t);
  return (Math.floor((t + offset) / DAY_MS) + 1) * DAY_MS - offset;
}

/** When the game day that holds t began. */
export function dayStartsAt(t: number): number {
  return dayEndsAt(t) - DAY_MS;
}

/** Whole days from 1970-01-01 to a day key's date; the day's rotations count with it. */
export function dayNumber(key: string): number {
  return Math.floor(Date.parse(`${key}T00:00:00Z`) / DAY_MS);
}

/** Whether a text is the key of a real date: "2026-02-30" is none. */
export function isDayKey(text: string): boolean {
  const day = dayNumber(text);
  return !Number.isNaN(day) && new Date(day * DAY_MS).toISOString().slice(0, 10) === text;
}

/** The biome task of one game day. */
export interface DailyTask {
  biome: Biome;
  title: string;
  monster: MonsterKind;
  name: string;
  emoji: string;
  description: string;
}

const BIOME_DAYS: Record<Biome, { title: string; monster: MonsterKind }> = {
  grass: { title: "Grassy Giggle-Fest", monster: "goblins" },
  mud: { title: "Mud Pie Mayhem", monster: "skeletons" },
  swamp: { title: "Splish Splash Bash", monster: "wraiths" },
};

/** The biomes take turns by day; a text that is no date gets the first. */
export function taskForDay(key: string): DailyTask {
  const biome = BIOMES[dayNumber(key) % BIOMES.length] ?? BIOMES[0];
  const { name, emoji } = BIOME_INFO[biome];
  return {
    biome,
    ...BIOME_DAYS[biome],
    name: `${name} Day`,
    emoji,
    description: `Tickle monsters and gather from tiles in the ${name.toLowerCase()}. Every hit scores, the final tickle scores big, and every resource gathered there is a point.`,
  };
}

/** Task points for stars 1, 2 and 3, before the player's tier scales them. */
export const STAR_POINTS = [5000, 20000, 50000];
export const HUNT_POINTS_PER_DAMAGE = 30;
export const KILL_POINTS_PER_LEVEL = 1000;
export const TITAN_POINTS_PER_DAMAGE = 3000;
export const TITAN_KILL_POINTS_PER_LEVEL = 50000;
export const VISITOR_QUEST_POINTS = 3;

/** How many daily stars the points reach. */
export function starsFor(points: number): number {
  return STAR_POINTS.filter((target) => points >= target).length;
}

/** Points for one hit on a monster; percent is the share of its health that the hit took. */
export function huntTaskPoints(percent: number, level: number, final: boolean): number {
  return Math.round(
    percent * level * HUNT_POINTS_PER_DAMAGE + (final ? KILL_POINTS_PER_LEVEL * level : 0),
  );
}

/** Points for one hit on a giant. */
export function titanTaskPoints(percent: number, level: number, final: boolean): number {
  return Math.round(
    percent * level * TITAN_POINTS_PER_DAMAGE + (final ? TITAN_KILL_POINTS_PER_LEVEL * level : 0),
  );
}

/** One point for each treat, whatever its kind; Sparkles don't count. */
export function gatherTaskPoints(load: Partial<Resources>): number {
  return Math.round((load.food ?? 0) + (load.ore ?? 0) + (load.gold ?? 0));
}

export function taskCounts(task: DailyTask, biome: TileBiome): boolean {
  return task.biome === biome;
}

/** The server's notes on a player for one game day; those of another day count as empty. */
export function notesOf<Notes extends { day: string }>(
  notes: Notes | null | undefined,
  day: string,
): Notes | undefined {
  return notes?.day === day ? notes : undefined;
}
