import { BIOMES, type TileBiome, WORLD_SIZE, biomeAt } from "@/rules";

const TILE_BIOMES: readonly TileBiome[] = [...BIOMES, "lava"];
const UNKNOWN = 255;

/** The biome of every tile asked for so far; working one out is too slow for each frame. */
export type BiomeGrid = { seed: number; cells: Uint8Array };

export function buildBiomeGrid(seed: number): BiomeGrid {
  return { seed, cells: new Uint8Array(WORLD_SIZE * WORLD_SIZE).fill(UNKNOWN) };
}

/** The biome of a whole tile; grass while there is no grid and beyond the world's rim. */
export function biomeOf(grid: BiomeGrid | null, x: number, y: number): TileBiome {
  if (!grid || x < 0 || y < 0 || x >= WORLD_SIZE || y >= WORLD_SIZE) return "grass";
  const cell = y * WORLD_SIZE + x;
  if (grid.cells[cell] === UNKNOWN) {
    grid.cells[cell] = TILE_BIOMES.indexOf(biomeAt(x, y, grid.seed));
  }
  return TILE_BIOMES[grid.cells[cell]];
}
