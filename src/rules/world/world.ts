/** Side of the square world in tiles. */
export const WORLD_SIZE = 900;
/** Side in tiles of the areas in which the map is loaded. */
export const AREA_SIZE = 50;
export const MAX_VIEW_AREAS = 48;
/** Scale of the waves along which two biomes meet. */
export const WORLD_SCALE = 3;

/** Tiles around the Playhouse in which the map search looks. */
export const SEARCH_RADIUS = 60;
export const SEARCH_RESULTS = 10;
export const MAX_PINS = 50;

export const TARGET_NODES = 18000;
/** Side in tiles of the blocks by which the server counts monsters. */
export const MONSTER_BLOCK = 10;
export const MONSTERS_PER_BLOCK = 3;
export const VISITORS_PER_BLOCK = 2;
/** Tiles left free around Playhouses, and around all else that appears on the map. */
export const CASTLE_GAP = 2;
export const SPAWN_GAP = 1;
export const IDLE_PLAYHOUSE_DAYS = 14;

export const REALM_BOARDS = ["power", "pvp", "pvm", "loot"] as const;
export type RealmBoard = (typeof REALM_BOARDS)[number];
