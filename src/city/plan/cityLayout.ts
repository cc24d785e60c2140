import type { ImageRequireSource } from "react-native";
import { CITY_ROW, type BuildingType } from "@/rules";
import { CITY_SPRITES } from "@/ui/pictures/sprites";

type Pair = readonly [x: number, y: number];

/** The eight buildings with a place of their own on the main island. */
export type BigBuilding = Exclude<BuildingType, "keep" | "wall">;

/** The City's geometry, in shares of its width. What lies on the main island counts from one origin. */
export const CITY_ISLANDS = {
  sea: "#6fd0ee",
  mainTop: 0.21,
  mainHeight: 2.25,
  keep: [0.5, 1.08] as Pair,
  mainPlots: {
    mill: [0.2, 0.7],
    university: [0.52, 0.54],
    quarry: [0.82, 0.75],
    barracks: [0.17, 1.28],
    heroHouse: [0.83, 1.4],
    clanHall: [0.3, 1.7],
    hospital: [0.7, 1.76],
    buddyHall: [0.53, 1.44],
  } as Record<BigBuilding, Pair>,
  wallBase: 2.04,
  wallWidth: 0.62,
  wallAspect: 1 / 0.46,
  /** The islands of even and odd rows: the first one's height, and the rise from row to row. */
  isle: { x: [0.38, 0.62], y: -0.04, step: 0.5 },
  /** The plots of even and odd rows, from the middle of their island. */
  rowPlots: [
    [
      [-0.1867, 0.0367],
      [-0.0867, -0.0667],
      [0.1867, 0.0233],
    ],
    [
      [-0.1867, 0.0233],
      [0.0867, -0.0667],
      [0.1867, 0.0367],
    ],
  ] as Pair[][],
  /** On which side of each plot no neighbour stands: 1 is right. */
  freeSide: [
    [-1, 1, 1],
    [1, -1, 1],
  ],
  /** Past the last picture of a row, this one and those after it repeat. */
  stripsRepeatFrom: 2,
  /** Sea and clouds above the highest row. */
  headroom: 0.45,
  sprite: 0.44,
  keepScale: 1.3,
  /** The point of a building's picture that stands on its foot point. */
  anchor: [0.5, 0.6429] as Pair,
};

export const freeSide = (spot: number) =>
  CITY_ISLANDS.freeSide[Math.floor(spot / CITY_ROW) % 2][spot % CITY_ROW];

/** Where a picture stands: its middle, and the line that its feet are on. */
export type Foot = { x: number; base: number };

type Tile = { key: string; source: ImageRequireSource; top: number; height: number };

export type CityLayout = ReturnType<typeof cityLayout>;

/** The City's places in points, from its upper left corner. `rows` counts the rows of plots. */
export function cityLayout(W: number, rows: number) {
  const islands = CITY_ISLANDS;
  const { isle } = islands;
  const rise = isle.step * W;
  const topRow = Math.max(1, rows) - 1;
  const origin = (islands.headroom + isle.step / 2 - isle.y) * W + topRow * rise;
  const rowLine = (row: number) => origin + isle.y * W - row * rise;

  const { mainLand, strips, clouds } = CITY_SPRITES;
  const repeating = strips.length - islands.stripsRepeatFrom;
  const stripOf = (row: number) =>
    row < strips.length
      ? strips[row]
      : strips[islands.stripsRepeatFrom + ((row - islands.stripsRepeatFrom) % repeating)];
  const mainTop = origin + islands.mainTop * W;
  const height = origin + islands.mainHeight * W;
  const tiles: Tile[] = [{ key: "main", source: mainLand, top: mainTop, height: height - mainTop }];
  for (let row = 0; row <= rows; row++) {
    // a point more, or the sea would shine through between two pictures
    const strip = { top: rowLine(row) - rise / 2, height: rise + 1 };
    tiles.push({ key: `row${row}`, source: stripOf(row), ...strip });
  }

  const wallW = islands.wallWidth * W;
  const wallH = wallW / islands.wallAspect;
  const wallBase = origin + islands.wallBase * W;
  return {
    W,
    rows,
    height,
    tiles,
    cloudsTop: rowLine(topRow) - 0.24 * W - (0.7 * W) / clouds.aspect,
    wallW,
    wallH,
    wallLeft: (W - wallW) / 2,
    wallTop: wallBase - wallH,
    wallBase,
    keepX: islands.keep[0] * W,
    keepBase: origin + islands.keep[1] * W,
    sprite: islands.sprite * W,
    plot(spot: number): Foot {
      const row = Math.floor(spot / CITY_ROW);
      const [dx, dy] = islands.rowPlots[row % 2][spot % CITY_ROW];
      return { x: (isle.x[row % 2] + dx) * W, base: rowLine(row) + dy * W };
    },
    big(type: BigBuilding): Foot {
      const [x, y] = islands.mainPlots[type];
      return { x: x * W, base: origin + y * W };
    },
  };
}
