import type { Tile } from "@/client/records/world";
import { biomeOf, type BiomeGrid } from "@/client/world/biomeGrid";
import { regionPath, WORLD_SIZE, type TileBiome } from "@/rules";
import { BIOME_DECOR, type Sprite } from "@/ui/pictures/sprites";
import type { Size } from "../world/geometry";

// The chart shows the whole world as a diamond. Its points count from the corner of a square that the
// diamond touches with its tips.

/** How much larger than its area the chart is at zoom 1. */
const CHART_SPAN = 2.2;
export const MAX_ZOOM = 1.8;
const MARGIN = 12;
const CENTRE = WORLD_SIZE / 2;

type Point = { x: number; y: number };

/** The chart in an area of that size. */
export function planFor({ width, height }: Size) {
  const side = CHART_SPAN * height;
  const unit = side / (WORLD_SIZE * Math.SQRT2);
  const half = side / 2;
  return {
    width,
    height,
    side,
    half,
    /** Points for the edge of a tile. */
    unit,
    /** The zoom at which the whole world is in sight. */
    fit: (Math.min(width, height) - 2 * MARGIN) / side,
  };
}

export type Plan = ReturnType<typeof planFor>;

export const toChart = ({ half, unit }: Plan, { x, y }: Point): Point => ({
  x: half + ((x - y) / Math.SQRT2) * unit,
  y: half + ((x + y - 2 * CENTRE) / Math.SQRT2) * unit,
});

export function fromChart({ half, unit }: Plan, { x, y }: Point): Point {
  const u = ((x - half) / unit) * Math.SQRT2;
  const v = ((y - half) / unit) * Math.SQRT2;
  return { x: (u + v) / 2 + CENTRE, y: (v - u) / 2 + CENTRE };
}

/** Where the chart's middle lies beside that of its area, and how large the chart shows. */
export type ChartView = Point & { scale: number };

/** Keeps the chart's edges at those of its area, or the whole chart in the middle. */
export function keepChart({ side, width, height }: Plan, { x, y, scale }: ChartView): ChartView {
  "worklet";
  const mostX = Math.max(0, (side * scale - width) / 2 + MARGIN);
  const mostY = Math.max(0, (side * scale - height) / 2 + MARGIN);
  return {
    x: Math.min(mostX, Math.max(-mostX, x)),
    y: Math.min(mostY, Math.max(-mostY, y)),
    scale,
  };
}

/** The view with a tile in its middle. */
export function centredOn(plan: Plan, { x, y }: Tile, scale: number): ChartView {
  const point = toChart(plan, { x: x + 0.5, y: y + 0.5 });
  const view = { x: (plan.half - point.x) * scale, y: (plan.half - point.y) * scale, scale };
  return keepChart(plan, view);
}

/** A point of the chart as its area shows it. */
export const onArea = ({ half, width, height }: Plan, { x, y }: Point, view: ChartView): Point => ({
  x: (x - half) * view.scale + width / 2 + view.x,
  y: (y - half) * view.scale + height / 2 + view.y,
});

/** The tile under a point of the area; null beside the world. */
export function tileUnder(plan: Plan, { x, y }: Point, view: ChartView): Tile | null {
  const tile = fromChart(plan, {
    x: (x - plan.width / 2 - view.x) / view.scale + plan.half,
    y: (y - plan.height / 2 - view.y) / view.scale + plan.half,
  });
  const inside = [tile.x, tile.y].every((side) => side >= 0 && side < WORLD_SIZE);
  return inside ? { x: Math.floor(tile.x), y: Math.floor(tile.y) } : null;
}

// Both are worked out once for a world

/** Side in tiles of the cells in which the lands are traced. */
const REGION_STEP = 6;
type Regions = Record<Exclude<TileBiome, "mud">, string>;

let regions: { seed: number; paths: Regions } | null = null;

/** The outlines of the lands, in tiles. Mud is the ground under them. */
export function regionsOf(biomes: BiomeGrid): Regions {
  if (regions?.seed === biomes.seed) return regions.paths;
  const cells = Math.ceil(WORLD_SIZE / REGION_STEP);
  const middle = (cell: number) => Math.min(WORLD_SIZE - 1, REGION_STEP * (cell + 0.5));
  const trace = (land: TileBiome) =>
    regionPath(
      (i, j) => biomeOf(biomes, middle(i), middle(j)) === land,
      0,
      0,
      cells,
      cells,
      REGION_STEP,
    );
  const paths = { grass: trace("grass"), swamp: trace("swamp"), lava: trace("lava") };
  regions = { seed: biomes.seed, paths };
  return paths;
}

/** Side in tiles of the cells that hold one piece of scenery at the most. */
const DECOR_STEP = 38;

export type Scenery = Point & { sprite: Sprite; height: number };

let scenery: { seed: number; pieces: Scenery[] } | null = null;

/** Mixes two numbers into a share from 0 to 1. */
function mix(a: number, b: number): number {
  const value = Math.sin(a * 127.1 + b * 311.7) * 43758.5453;
  return value - Math.floor(value);
}

export function sceneryOf(biomes: BiomeGrid): Scenery[] {
  if (scenery?.seed === biomes.seed) return scenery.pieces;
  const pieces: Scenery[] = [];
  for (let i = 0; i < WORLD_SIZE / DECOR_STEP; i++) {
    for (let j = 0; j < WORLD_SIZE / DECOR_STEP; j++) {
      if (mix(i, j) < 0.45) continue;
      const x = Math.min(WORLD_SIZE - 4, (i + mix(j, i)) * DECOR_STEP);
      const y = Math.min(WORLD_SIZE - 4, (j + mix(i + 7, j + 3)) * DECOR_STEP);
      const { trees, extras } = BIOME_DECOR[biomeOf(biomes, Math.floor(x), Math.floor(y))];
      const kinds = trees.length > 0 && mix(i + 1, j + 1) < 0.7 ? trees : extras;
      const sprite = kinds[Math.floor(mix(i + 2, j + 5) * kinds.length)];
      pieces.push({ x, y, sprite, height: 16 + mix(i + 3, j + 9) * 8 });
    }
  }
  scenery = { seed: biomes.seed, pieces };
  return pieces;
}
