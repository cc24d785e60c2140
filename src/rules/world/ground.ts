import { ownRow } from "../lookup";
import type { TileBiome } from "./biomes";
import { GROUND_COLORS, GROUND_PALETTES, type GroundPalette } from "./groundColors";
import { DECOR, DECOR_LIMIT, scatter, type GroundOp, type GroundOval } from "./groundDecor";
import { findCells, outlinePath, pixelTexts } from "./groundOutline";
import { areaRadius, MAX_AREA_LEVEL } from "./rings";
import { WORLD_SIZE } from "./world";

/** World tiles along the side of one ground image of the server, and its sizes of a tile in pixels. */
export const GROUND_TILE_SPAN = 8;
export const GROUND_TILE_PX = [32, 72];
/** Part of the names of the server's ground images. */
export const GROUND_TILES_VERSION = 1;

/** Outer radii of the area levels from 2 on. */
export const GROUND_RINGS = Array.from({ length: MAX_AREA_LEVEL - 1 }, (_, i) => areaRadius(i + 2));

/** Path data around the tiles where `inside` holds, in pixels from (x0, y0). */
export function regionPath(
  inside: (x: number, y: number) => boolean,
  x0: number,
  y0: number,
  x1: number,
  y1: number,
  scale: number,
): string {
  const stride = x1 - x0 + 2;
  const tiles = new Uint16Array(stride * (y1 - y0 + 2));
  for (let y = y0; y < y1; y++) {
    const row = (y - y0 + 1) * stride + 1 - x0;
    for (let x = x0; x < x1; x++) if (inside(x, y)) tiles[row + x] = 1;
  }
  return outlinePath(findCells(tiles, stride), 0, pixelTexts(scale));
}

// one bit in each of the outlines' regions 0 to 3
const SWAMP = 1;
const GRASS = 1 << 4;
const LAVA = 1 << 8;
const DEEP = 1 << 12;
const TILE_BITS: Record<TileBiome, number> = { mud: 0, swamp: SWAMP, grass: GRASS, lava: LAVA };

/**
 * The drawing steps of the tiles x0 ≤ x < x1, y0 ≤ y < y1 at s pixels a tile. `biome` is also asked
 * for the tiles around them.
 */
export function paintGround(
  biome: (x: number, y: number) => TileBiome,
  x0: number,
  y0: number,
  x1: number,
  y1: number,
  s: number,
  theme = "normal",
): GroundOp[] {
  const colors = ownRow(GROUND_PALETTES, theme) ?? GROUND_COLORS;
  const stride = x1 - x0 + 2;
  const tiles = new Uint16Array(stride * (y1 - y0 + 2));
  let at = 0;
  for (let y = y0 - 1; y <= y1; y++) {
    for (let x = x0 - 1; x <= x1; x++) tiles[at++] = TILE_BITS[biome(x, y)];
  }

  const decor: Record<TileBiome, GroundOp[]> = { mud: [], swamp: [], grass: [], lava: [] };
  const deep: number[] = [];
  for (let y = y0; y < y1; y++) {
    const rowHash = Math.imul(y, 668265263);
    let tile = (y - y0 + 1) * stride;
    for (let x = x0; x < x1; x++) {
      tile++;
      if (tiles[tile] === SWAMP && isSurrounded(tiles, tile, stride)) deep.push(tile);
      const tileHash = rowHash + Math.imul(x, 374761393);
      const r = scatter(tileHash, 11);
      if (r >= DECOR_LIMIT) continue;
      const cx = (x + 0.2 + 0.6 * scatter(tileHash, 12) - x0) * s;
      const cy = (y + 0.2 + 0.6 * scatter(tileHash, 13) - y0) * s;
      const surrounded = isSurrounded(tiles, tile, stride);
      const kind = biome(x, y);
      decor[kind].push(...DECOR[kind]({ r, cx, cy, tileHash, surrounded }, colors, s));
    }
  }

  for (const tile of deep) tiles[tile] |= DEEP;
  clearMargin(tiles, stride);
  const cells = findCells(tiles, stride);
  const texts = pixelTexts(s);
  const outlines = [0, 1, 2, 3].map((region) => outlinePath(cells, region, texts));
  return [
    { k: "rect", x: 0, y: 0, w: (x1 - x0) * s, h: (y1 - y0) * s, fill: colors.mud },
    ...decor.mud,
    ...layers(outlines, decor, colors, s),
  ];
}

function isSurrounded(tiles: Uint16Array, tile: number, stride: number): boolean {
  const own = tiles[tile];
  return (
    tiles[tile - 1] === own &&
    tiles[tile + 1] === own &&
    tiles[tile - stride - 1] === own &&
    tiles[tile - stride] === own &&
    tiles[tile - stride + 1] === own &&
    tiles[tile + stride - 1] === own &&
    tiles[tile + stride] === own &&
    tiles[tile + stride + 1] === own
  );
}

/** Outlines close at the rectangle's border, whatever lies beyond. */
function clearMargin(tiles: Uint16Array, stride: number): void {
  tiles.fill(0, 0, stride);
  tiles.fill(0, tiles.length - stride);
  for (let row = 0; row < tiles.length; row += stride) tiles[row] = tiles[row + stride - 1] = 0;
}

/** Water, grass and lava over the mud, each with its decor. */
function layers(
  [shallows, grass, lava, deep]: string[],
  decor: Record<TileBiome, GroundOp[]>,
  colors: GroundPalette,
  s: number,
): GroundOp[] {
  const ops: GroundOp[] = [];
  const fill = (
    d: string,
    color: string,
    more: { stroke?: string; sw?: number; so?: number; dx?: number } = {},
  ) => {
    if (d) ops.push({ k: "path", d, fill: color, evenodd: true, ...more });
  };
  const clipped = (d: string, inside: GroundOp[]) => {
    if (d && inside.length > 0) ops.push({ k: "clip", d, ops: inside });
  };
  fill(shallows, colors.shallows, { stroke: colors.foam, sw: 0.08 * s, so: 0.55 });
  fill(deep, colors.deep);
  ops.push(...decor.swamp);
  fill(grass, colors.grassLip, { dx: 0.16 * s });
  fill(grass, colors.grass, { stroke: colors.grassEdge, sw: 0.06 * s });
  clipped(grass, decor.grass);
  fill(lava, colors.lava, { stroke: colors.lavaGlow, sw: 0.15 * s, so: 0.8 });
  clipped(lava, decor.lava);
  return ops;
}

/** The dashed borders of the area levels. */
export function ringOps(
  radii: number[] | null | undefined,
  x0: number,
  y0: number,
  scale: number,
): GroundOval[] {
  const centre = WORLD_SIZE / 2;
  return (radii ?? []).map((radius) => ({
    k: "oval",
    cx: (centre - x0) * scale,
    cy: (centre - y0) * scale,
    rx: radius * scale,
    ry: radius * scale,
    fill: "rgba(40, 20, 60, 0.05)",
    stroke: "rgba(21, 26, 38, 0.35)",
    sw: 4,
    dash: [12, 8],
  }));
}
