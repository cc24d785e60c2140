import type { BuildingType } from "@/rules";

/** Places in thousandths of the City's width. */
export type Place = { x: number; y: number };

export const MAIN_LAND = { width: 1000, height: 2040 };
export const STRIP = { width: 1000, height: 500 };

/** Where the buildings stand on the main island; the back ones first, as they are drawn. */
export const BUILDING_PLACES: Record<Exclude<BuildingType, "wall">, Place> = {
  university: { x: 520, y: 330 },
  mill: { x: 200, y: 490 },
  quarry: { x: 820, y: 540 },
  keep: { x: 500, y: 870 },
  barracks: { x: 170, y: 1070 },
  heroHouse: { x: 830, y: 1190 },
  buddyHall: { x: 530, y: 1230 },
  clanHall: { x: 300, y: 1490 },
  hospital: { x: 700, y: 1550 },
};

/** The wall's foot line. */
export const WALL = { x: 500, y: 1830, width: 620 };

/** The plots of the first island behind the main one. */
export const PLOT_PLACES: Place[] = [
  { x: 193, y: 287 },
  { x: 293, y: 183 },
  { x: 567, y: 273 },
];

/** Where a building's picture touches the ground, as shares of its width and height. */
export const FOOT = { x: 0.5, y: 329 / 512 };
