/*
 * Holds the fast `biomeAt` against a slow second version of the same rule, which works out each
 * tile from scratch with no patches, cells or worlds kept between calls. Both must agree on a tile
 * exactly, so a change to a constant, a seed offset or the order of operations in one has to be
 * made in the other. Further tests cover a whole world, switching between seeds and the range of
 * seeds.
 */
import { biomeAt, generateBiomeSeed } from "./biomeMap";
import { BIOMES } from "./biomes";
import { WORLD_SIZE } from "./world";

// The rule tile by tile, as the server has it, without anything remembered or left out.

function unit(a: number, b: number, seed: number): number {
  // BigInt keeps the sum exact, and `asUintN` wraps negative cell numbers to 32 bits just as `| 0`
  // and `>>> 0` do in `hash`.
  const sum = BigInt(a) * 374761393n + BigInt(b) * 668265263n + BigInt(seed) * 2147483647n;
  let h = BigInt.asUintN(32, sum);
  h ^= h >> 13n;
  h = BigInt.asUintN(32, h * 1274126177n);
  h ^= h >> 16n;
  return Number(h) / 4294967296;
}

function smoothNoise(x: number, y: number, scale: number, seed: number): number {
  const ix = Math.floor(x / scale);
  const iy = Math.floor(y / scale);
  const tx = x / scale - ix;
  const ty = y / scale - iy;
  const sx = tx * tx * (3 - 2 * tx);
  const sy = ty * ty * (3 - 2 * ty);
  const top = unit(ix, iy, seed) * (1 - sx) + unit(ix + 1, iy, seed) * sx;
  const bottom = unit(ix, iy + 1, seed) * (1 - sx) + unit(ix + 1, iy + 1, seed) * sx;
  return top * (1 - sy) + bottom * sy - 0.5;
}

function rowOffset(row: number, seed: number): number {
  let offset = Math.floor(unit(0, 0, seed) * 3);
  // The step is 1 or 2 and never 0, so neighbouring rows of cells always differ in their shift.
  for (let k = 1; k <= row; k++) offset = (offset + (unit(1, k, seed) < 0.5 ? 1 : 2)) % 3;
  return offset;
}

function plainBiomeAt(x: number, y: number, seed: number): string {
  if ((Math.hypot(x - 449.5, y - 449.5) / 449.5) * 10 < 1) return "lava";
  const px = x + smoothNoise(x, y, 6, seed + 1) * 9 + (unit(x, y, seed + 5) - 0.5) * 2;
  const py = y + smoothNoise(x, y, 6, seed + 2) * 9 + (unit(x, y, seed + 6) - 0.5) * 2;
  const home = { i: Math.floor(px / 30), j: Math.floor(py / 30) };
  let best = { i: 0, j: 0, away: Infinity };
  // Nine cells are enough: a centre keeps 0.2 to 0.8 of the way into its cell, so the home centre
  // is at most 0.8 * 30 * √2 ≈ 33.9 tiles away, while a cell two steps off is at least 36.
  for (let i = home.i - 1; i <= home.i + 1; i++) {
    for (let j = home.j - 1; j <= home.j + 1; j++) {
      const cx = (i + 0.2 + 0.6 * unit(i, j, seed + 3)) * 30;
      const cy = (j + 0.2 + 0.6 * unit(i, j, seed + 4)) * 30;
      const away = (cx - px) * (cx - px) + (cy - py) * (cy - py);
      if (away < best.away) best = { i, j, away };
    }
  }
  // Row -2 lies beyond the list of shifts and shares the first one with row -1.
  const offset = rowOffset(Math.min(32, Math.max(0, best.j + 1)), seed);
  return BIOMES[(best.i + offset + 3) % 3];
}

const SIDE = 40;
const FAR = WORLD_SIZE - SIDE;

test.each([
  [1, 0, 0],
  [1_000_000, FAR, 0],
  [4242, 0, FAR],
  [77, FAR, FAR],
  [999_999, 395, 395],
  [31_337, 470, 470],
  [123_456, 181, 640],
  [500_001, 703, 222],
])("every tile of a view in world %i at (%i, %i) is the server's", (seed, x0, y0) => {
  const wrong: string[] = [];
  for (let y = y0; y < y0 + SIDE; y++) {
    for (let x = x0; x < x0 + SIDE; x++) {
      if (biomeAt(x, y, seed) !== plainBiomeAt(x, y, seed)) wrong.push(`${x},${y}`);
    }
  }
  // Collecting the tiles first makes a failure list where the two differ.
  expect(wrong).toEqual([]);
});

test("a world has its Lava Core, and stays as it is while others are looked at", () => {
  const count = { grass: 0, mud: 0, swamp: 0, lava: 0 };
  for (let y = 0; y < WORLD_SIZE; y++) {
    for (let x = 0; x < WORLD_SIZE; x++) count[biomeAt(x, y, 7)]++;
  }
  expect(count.lava).toBe(6352);
  for (const biome of BIOMES) expect(count[biome]).toBeGreaterThan(200_000);

  const column = (seed: number) => Array.from({ length: 300 }, (_, y) => biomeAt(40, y * 3, seed));
  const before = column(7);
  expect(column(8)).not.toEqual(before);
  // World 8 was looked at in between, so this fails if patches or cells of one seed leak into
  // another.
  expect(column(7)).toEqual(before);
});

test("seeds run from 1 to a million", () => {
  expect([0, 0.9999999].map((draw) => generateBiomeSeed(() => draw))).toEqual([1, 1_000_000]);
});
