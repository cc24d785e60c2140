import { BIOME_CELL, BIOMES, type Biome, type TileBiome } from "./biomes";
import { areaLevel, areaRadius, MAX_AREA_LEVEL } from "./rings";
import { WORLD_SCALE, WORLD_SIZE } from "./world";

// The server and the app each find a tile's biome from the world's seed, and must agree on every
// tile: each operation and its order count.
//
// The world is cut into cells of one biome. Noise and a little jitter move a tile to another place,
// and the cell whose centre is nearest to that place gives the biome. The noise is smooth over
// patches of tiles, so a patch knows which cells its tiles can end up in: often a single biome's.

/** Side of a patch in tiles. */
const PATCH = 2 * WORLD_SCALE;
const PATCHES = WORLD_SIZE / PATCH;
/** Rows of patches in memory: more than a view is high, and far fewer than the world has. */
const KEPT_ROWS = 32;
/** Cells along a side of the world, with the two beyond each edge that drifting tiles can find. */
const CELLS = WORLD_SIZE / BIOME_CELL + 4;
/** Tiles by which noise and jitter move a place, from one extreme to the other. */
const NOISE = 3 * WORLD_SCALE;
const JITTER = 2;

interface Cell {
  x: number;
  y: number;
  biome: Biome;
}

/** How a patch's tiles move along one axis: the noise at its corners, and where they can land. */
interface Drift {
  topLeft: number;
  topRight: number;
  bottomLeft: number;
  bottomRight: number;
  middle: number;
  reach: number;
}

interface Patch {
  row: number;
  /** Set when all its tiles lie in one biome. */
  biome: Biome | null;
  cells: Cell[];
  x: Drift;
  y: Drift;
}

interface World {
  seed: number;
  /** By how many places each row of cells is shifted in the round of biomes. */
  shifts: number[];
  cells: Cell[];
  patches: Patch[];
}

const worlds = new Map<number, World>();
let world: World | undefined;

/** How far a tile's column or row has blended from one edge of its patch to the other. */
const BLEND = Array.from({ length: WORLD_SIZE }, (_, tile) => {
  const t = tile / PATCH - Math.floor(tile / PATCH);
  return t * t * (3 - 2 * t);
});

const CENTRE = (WORLD_SIZE - 1) / 2;
const LAVA_RADIUS = areaRadius(MAX_AREA_LEVEL);

export function generateBiomeSeed(rng = Math.random): number {
  return 1 + Math.floor(rng() * 1_000_000);
}

export function biomeAt(x: number, y: number, seed: number): TileBiome {
  if (
    Math.abs(x - CENTRE) < LAVA_RADIUS &&
    Math.abs(y - CENTRE) < LAVA_RADIUS &&
    areaLevel(x, y) >= MAX_AREA_LEVEL
  ) {
    return "lava";
  }
  if (world?.seed !== seed) world = worldOf(seed);
  const col = (x / PATCH) | 0;
  const row = (y / PATCH) | 0;
  const slot = (row % KEPT_ROWS) * PATCHES + col;
  let patch = world.patches[slot];
  if (patch?.row !== row) patch = world.patches[slot] = patchOf(world, col, row);
  if (patch.biome) return patch.biome;
  return nearestCell(
    patch.cells,
    x + noise(patch.x, BLEND[x], BLEND[y]) * NOISE + (hash(x, y, seed + 5) - 0.5) * JITTER,
    y + noise(patch.y, BLEND[x], BLEND[y]) * NOISE + (hash(x, y, seed + 6) - 0.5) * JITTER,
  ).biome;
}

/** A number in [0, 1) that looks random; the sum is exact, its low 32 bits count. */
function hash(a: number, b: number, seed: number): number {
  let h = (a * 374761393 + b * 668265263 + seed * 2147483647) | 0;
  h = Math.imul(h ^ (h >>> 13), 1274126177);
  return ((h ^ (h >>> 16)) >>> 0) / 4294967296;
}

function noise(drift: Drift, across: number, down: number): number {
  const top = drift.topLeft * (1 - across) + drift.topRight * across;
  const bottom = drift.bottomLeft * (1 - across) + drift.bottomRight * across;
  return top * (1 - down) + bottom * down - 0.5;
}

/** Of equally near cells the first one wins. */
function nearestCell(cells: readonly Cell[], x: number, y: number): Cell {
  let nearest = cells[0];
  let least = Infinity;
  for (let i = 0; i < cells.length; i++) {
    const cell = cells[i];
    const dx = cell.x - x;
    const dy = cell.y - y;
    const away = dx * dx + dy * dy;
    if (away < least) {
      least = away;
      nearest = cell;
    }
  }
  return nearest;
}

function worldOf(seed: number): World {
  const known = worlds.get(seed);
  if (known) return known;
  const shifts = [Math.floor(hash(0, 0, seed) * 3)];
  const rows = Math.ceil(WORLD_SIZE / BIOME_CELL) + 3;
  for (let row = 1; row < rows; row++) {
    shifts.push((shifts[row - 1] + (hash(1, row, seed) < 0.5 ? 1 : 2)) % 3);
  }
  const made = { seed, shifts, cells: [], patches: new Array<Patch>(KEPT_ROWS * PATCHES) };
  worlds.set(seed, made);
  return made;
}

function cellOf(world: World, i: number, j: number): Cell {
  const { seed, shifts, cells } = world;
  return (cells[(j + 2) * CELLS + i + 2] ??= {
    x: (i + 0.2 + 0.6 * hash(i, j, seed + 3)) * BIOME_CELL,
    y: (j + 0.2 + 0.6 * hash(i, j, seed + 4)) * BIOME_CELL,
    biome: BIOMES[(i + 3 + shifts[Math.min(shifts.length - 1, Math.max(0, j + 1))]) % 3],
  });
}

function driftOf(start: number, col: number, row: number, seed: number): Drift {
  const topLeft = hash(col, row, seed);
  const topRight = hash(col + 1, row, seed);
  const bottomLeft = hash(col, row + 1, seed);
  const bottomRight = hash(col + 1, row + 1, seed);
  const least = Math.min(topLeft, topRight, bottomLeft, bottomRight);
  const most = Math.max(topLeft, topRight, bottomLeft, bottomRight);
  const middle = start + (PATCH - 1) / 2 + ((least + most) / 2 - 0.5) * NOISE;
  const reach = (PATCH - 1) / 2 + ((most - least) / 2) * NOISE + JITTER / 2;
  return { topLeft, topRight, bottomLeft, bottomRight, middle, reach };
}

function patchOf(world: World, col: number, row: number): Patch {
  const x = driftOf(col * PATCH, col, row, world.seed + 1);
  const y = driftOf(row * PATCH, col, row, world.seed + 2);
  const home = cellOf(world, Math.floor(x.middle / BIOME_CELL), Math.floor(y.middle / BIOME_CELL));
  const toHome = (home.x - x.middle) ** 2 + (home.y - y.middle) ** 2;

  const cells: Cell[] = [];
  let biome: Biome | null = home.biome;
  const lastI = Math.floor((x.middle + x.reach) / BIOME_CELL) + 1;
  const firstJ = Math.floor((y.middle - y.reach) / BIOME_CELL) - 1;
  const lastJ = Math.floor((y.middle + y.reach) / BIOME_CELL) + 1;
  for (let i = Math.floor((x.middle - x.reach) / BIOME_CELL) - 1; i <= lastI; i++) {
    for (let j = firstJ; j <= lastJ; j++) {
      const cell = cellOf(world, i, j);
      const further = (cell.x - x.middle) ** 2 + (cell.y - y.middle) ** 2 - toHome;
      // what the best placed tile gains on it; a hair more, for rounding
      const gain = Math.abs(cell.x - home.x) * x.reach + Math.abs(cell.y - home.y) * y.reach;
      if (further > 2 * gain + 0.001) continue;
      cells.push(cell);
      if (cell.biome !== biome) biome = null;
    }
  }
  return { row, biome, cells, x, y };
}
