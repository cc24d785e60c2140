import type { ImageRequireSource } from "react-native";
import {
  BUILDING_TYPES,
  isTitan,
  monsterKind,
  ownRow,
  type BuildingType,
  type HeroKey,
  type HeroRarity,
  type ResourceType,
  type TileBiome,
  type TroopType,
} from "@/rules";
import { PICTURES, type Sprite } from "./pictures";

export type { Sprite };

const { avatars, buildings, city, decor, events, icons, lairs, magic, map, monsters } = PICTURES;

// Buildings and the City

/** One look of every type of building. */
const looks = (nameOf: (type: BuildingType) => keyof typeof buildings) =>
  Object.fromEntries(BUILDING_TYPES.map((type) => [type, buildings[nameOf(type)]])) as Record<
    BuildingType,
    Sprite
  >;

export const BUILDING_SPRITES: Record<BuildingType | "construction", Sprite> = {
  ...looks((type) => type),
  construction: buildings.construction,
};
const GROWN_BUILDINGS = looks((type) => `${type}-t2`);
const GRAND_BUILDINGS = looks((type) => `${type}-t3`);

/** What stands on a plot before its building is first built; the Playhouse and the wall were never ruins. */
export const RUIN_SPRITES: Partial<Record<BuildingType, Sprite>> = {
  mill: buildings["mill-ruin"],
  quarry: buildings["quarry-ruin"],
  barracks: buildings["barracks-ruin"],
  heroHouse: buildings["heroHouse-ruin"],
  university: buildings["university-ruin"],
  hospital: buildings["hospital-ruin"],
  clanHall: buildings["clanHall-ruin"],
  buddyHall: buildings["buddyHall-ruin"],
};

/** Little buildings, by the big one that each belongs to. */
export const LITTLE_SPRITES = looks((type) => `little-${type}`);

export const DUST_SPRITE = city.dust;

const CASTLES = [map["castle-t1"], map["castle-t2"], map["castle-t3"]];

export const SHIELD_SPRITES = {
  back: map["shield-back"],
  front: map["shield-front"],
};

/**
 * Where a castle fits into its shield, by castle tier + 1: left, top, right and bottom
 * as shares of the shield's width and height.
 */
export const SHIELD_FIT: Record<number, [x0: number, y0: number, x1: number, y1: number]> = {
  1: [0.1074, 0.3352, 0.9003, 0.9195],
  2: [0.1074, 0.1838, 0.9003, 0.9195],
  3: [0.1074, 0.1384, 0.9003, 0.9195],
};

/** The wall and the scenery of the City; its ground pieces are bare pictures. */
export const CITY_SPRITES = {
  wallWood: city["wall-wood"],
  wallStages: [city["wall-t1"], city["wall-t2"], city["wall-t3"]],
  sign: city.sign,
  treePine: city["tree-pine"],
  clouds: city.clouds,
  mainLand: city["iso-main"].source,
  strips: [
    city["iso-strip-0"].source,
    city["iso-strip-1"].source,
    city["iso-strip-2"].source,
    city["iso-strip-3"].source,
    city["iso-strip-4"].source,
    city["iso-strip-5"].source,
    city["iso-strip-6"].source,
    city["iso-strip-7"].source,
  ],
  groundForest: city.forest.source,
  groundStrip: city.strip.source,
  groundBottom: city.bottom.source,
};

/** Building art changes at levels 10 and 20. */
export function castleTier(level: number): 0 | 1 | 2 {
  if (level >= 20) return 2;
  return level >= 10 ? 1 : 0;
}

export function buildingSprite(type: BuildingType, level: number): Sprite {
  return [BUILDING_SPRITES, GROWN_BUILDINGS, GRAND_BUILDINGS][castleTier(level)][type];
}

/** A Playhouse as the world map shows it. */
export function castleSprite(level: number): Sprite {
  return CASTLES[castleTier(level)];
}

// The world map

/** What lies on the ground under the map's things. */
export const MAP_GROUND = {
  shadow: map.shadow,
  titanGlow: map["titan-glow"],
  monsterGlow: map["glow-monster"],
  nodeGlow: map["glow-node"],
  camp: map["camp-ground"],
};

export const NODE_SPRITES: Record<ResourceType, Sprite> = {
  food: map["node-food"],
  ore: map["node-ore"],
  gold: map["node-gold"],
  gems: map["node-gems"],
};

export const TREASURE_SPRITES = {
  toys: map["node-toys"],
  cakes: map["node-cakes"],
  keys: map["node-keys"],
  candies: map["node-candies"],
};

/** What a season's quests are about, by the way they score. */
export const QUEST_ART = {
  power: events.growth,
  trail: monsters.titan_sleepyDragon,
};

export const CRIB_PLAZA_SPRITE = map["crib-plaza"];
export const CRIB_ISLAND_SPRITE = map["crib-island"];
export const CRIB_SPRITE = map.crib;
export const CRIB_WON_SPRITE = map["crib-won"];

/** The picture of a resource node or a treasure pile. */
export function nodeSprite(subtype: string): Sprite {
  return ownRow(NODE_SPRITES, subtype) ?? ownRow(TREASURE_SPRITES, subtype) ?? NODE_SPRITES.food;
}

const MONSTERS: Record<string, Sprite> = {
  goblins: monsters.goblins,
  skeletons: monsters.skeletons,
  wraiths: monsters.wraiths,
  dragon: monsters.dragon,
  cribGuard: monsters.dragon,
  pumpkins: monsters.pumpkins,
  socks: monsters.socks,
  snowmen: monsters.snowmen,
  bunnies: monsters.bunnies,
  crabs: monsters.crabs,
};

const GIANTS: Record<string, Sprite> = {
  sleepyDragon: monsters.titan_sleepyDragon,
  goblins: monsters.titan_goblins,
  skeletons: monsters.titan_skeletons,
  wraiths: monsters.titan_wraiths,
  dragon: monsters.titan_dragon,
  cribVampire: monsters.titan_dragon,
  golden: monsters.titan_golden,
};

export type Lair = { back: Sprite; side: Sprite };

const LAIRS: Record<string, Lair> = {
  goblins: { back: lairs.tent, side: lairs.logs },
  skeletons: { back: lairs.grave, side: lairs.cross },
  wraiths: { back: lairs["dead-pine"], side: lairs.lantern },
  dragon: { back: lairs.crypt, side: lairs.obelisk },
};

/** Monsters that camp at another kind's lair. */
const LODGERS: Record<string, string> = {
  cribGuard: "dragon",
  cribVampire: "dragon",
  pumpkins: "wraiths",
  socks: "goblins",
  golden: "goblins",
  snowmen: "wraiths",
  bunnies: "goblins",
  crabs: "skeletons",
};

/** The picture of a monster or giant; kinds without one of their own look like goblins. */
export function monsterSprite(kind: string): Sprite {
  const pictures = isTitan(kind) ? GIANTS : MONSTERS;
  return pictures[monsterKind(kind)] ?? MONSTERS.goblins;
}

/** What stands behind and beside the monsters of a camp. */
export function monsterLair(kind: string): Lair | undefined {
  const plain = monsterKind(kind);
  return LAIRS[LODGERS[plain] ?? plain];
}

// Babies

/** A hero under a blanket, by rarity. */
export const MYSTERY_SPRITES: Record<HeroRarity, Sprite> = {
  common: icons.mysteryCommon,
  uncommon: icons.mysteryUncommon,
  rare: icons.mysteryRare,
  epic: icons.mysteryEpic,
  legendary: icons.mysteryLegendary,
  mythic: icons.mysteryMythic,
};

export const HERO_SPRITES: Record<HeroKey, Sprite> = PICTURES.heroes;

/** Square portraits, drawn to fill a circle. */
export const AVATAR_SPRITES: Record<string, ImageRequireSource> = Object.fromEntries(
  Object.entries(avatars).map(([name, { source }]) => [name, source]),
);

export const MAGIC_SPRITES = magic;

export const TROOP_SPRITES: Record<TroopType, Sprite> = PICTURES.troops;

// Scenery

export const DECOR = {
  tree: decor.tree,
  treeOak: decor["tree-oak"],
  treeCone: decor["tree-cone"],
  treeFat: decor["tree-fat"],
  treeDark: decor["tree-dark"],
  treeConeDark: decor["tree-cone-dark"],
  treeFall: decor["tree-fall"],
  treeFatFall: decor["tree-fat-fall"],
  rock: decor.rock,
  rockTall: decor["rock-tall"],
  mushrooms: decor.mushrooms,
  bush: decor.bush,
  stump: decor.stump,
  flowers: decor.flowers,
};

/** The map's own, simpler scenery. */
const mapDecor = PICTURES["map/decor"];

type BiomeDecor = {
  trees: Sprite[];
  extras: Sprite[];
  /** How dense the woods are, up to 1. */
  forest: number;
};

export const BIOME_DECOR: Record<TileBiome, BiomeDecor> = {
  grass: {
    trees: [mapDecor.tree, mapDecor["tree-oak"], mapDecor["tree-cone"], mapDecor["tree-fat"]],
    extras: [mapDecor.flowers, mapDecor.rock],
    forest: 1,
  },
  mud: {
    trees: [mapDecor["tree-fall"], mapDecor["tree-fat-fall"], mapDecor["tree-cone"]],
    extras: [mapDecor["rock-tall"], mapDecor.rock],
    forest: 0.8,
  },
  swamp: {
    trees: [mapDecor["tree-dark"], mapDecor["tree-cone-dark"], mapDecor.stump],
    extras: [mapDecor.mushrooms, mapDecor.stump],
    forest: 0.3,
  },
  lava: { trees: [], extras: [mapDecor["rock-tall"], mapDecor.rock], forest: 0 },
};

/** The sprites of a table, however deep; bare pictures are none. */
function spritesIn(table: unknown): Sprite[] {
  if (typeof table !== "object" || table === null) return [];
  return "aspect" in table ? [table as Sprite] : Object.values(table).flatMap(spritesIn);
}

/** The pictures of all sprites, for loading them ahead; one that serves two sprites stands twice. */
export const ALL_SPRITE_SOURCES = spritesIn([
  BUILDING_SPRITES,
  GROWN_BUILDINGS,
  GRAND_BUILDINGS,
  RUIN_SPRITES,
  LITTLE_SPRITES,
  DUST_SPRITE,
  CASTLES,
  SHIELD_SPRITES,
  CITY_SPRITES,
  MAP_GROUND,
  NODE_SPRITES,
  TREASURE_SPRITES,
  QUEST_ART,
  CRIB_PLAZA_SPRITE,
  CRIB_ISLAND_SPRITE,
  CRIB_SPRITE,
  CRIB_WON_SPRITE,
  MONSTERS,
  GIANTS,
  LAIRS,
  MYSTERY_SPRITES,
  HERO_SPRITES,
  MAGIC_SPRITES,
  TROOP_SPRITES,
  DECOR,
  mapDecor,
]).map(({ source }) => source);
