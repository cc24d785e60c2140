import { WORLD_SIZE } from "./world";

/** The middle ring, the Lava Core. */
export const MAX_AREA_LEVEL = 10;
export const MAX_SPAWN_AREA = 2;

const CENTRE = (WORLD_SIZE - 1) / 2;

/** The ring of a tile: 1 at the rim, 10 in the middle. */
export function areaLevel(x: number, y: number): number {
  const away = Math.sqrt((x - CENTRE) ** 2 + (y - CENTRE) ** 2) / CENTRE;
  return Math.min(MAX_AREA_LEVEL, Math.max(1, MAX_AREA_LEVEL - Math.floor(10 * away)));
}

/** Outer radius of a ring in tiles. */
export function areaRadius(level: number): number {
  return ((11 - level) / 10) * CENTRE;
}
