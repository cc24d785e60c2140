/** The biomes in which Playhouses stand. The biome map and its grid store indices into this list. */
export const BIOMES = ["grass", "mud", "swamp"] as const;
export type Biome = (typeof BIOMES)[number];
/** Every biome of a tile: the Lava Core lies in the middle of the world. */
export type TileBiome = Biome | "lava";

export const BIOME_INFO: Record<TileBiome, { name: string; emoji: string }> = {
  grass: { name: "Grassland", emoji: "🌿" },
  mud: { name: "Mudlands", emoji: "🟫" },
  swamp: { name: "Swamp", emoji: "🪷" },
  lava: { name: "Lava Core", emoji: "🌋" },
};

/** Side in tiles of the cells of the biome map. */
export const BIOME_CELL = 30;
