/*
 * Gives the game's pictures names to be asked by, and most of them their shape. The tables are
 * built once, while the module loads: each `sprite` call looks up a size and adds its source to
 * one shared list, so that list has to exist before the first table and is complete only after the
 * last. Callers read exported tables directly, or use functions that choose by level or kind.
 * Avatars and the City's ground pieces are bare `require` results, so they have no aspect and
 * don't enter the list.
 */
import type { ImageRequireSource } from "react-native";
import {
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
import { PICTURE_SIZES } from "./pictureSizes";

export { ICONS } from "./icons";

/** A picture and its width divided by its height. */
export type Sprite = { source: ImageRequireSource; aspect: number };

/** The pictures of all sprites, for loading them ahead. */
export const ALL_SPRITE_SOURCES: ImageRequireSource[] = [];

/**
 * Builds a table entry and registers its picture for loading ahead. `name` and `source` must point
 * to the same file: nothing here compares them, and a mismatch would give the picture another
 * one's shape. The path is written out in each call because Metro only bundles a `require` whose
 * path is a literal string, so it can't be put together from `name`.
 */
function sprite(name: keyof typeof PICTURE_SIZES, source: ImageRequireSource): Sprite {
  // `name` is limited to the keys of the size table, so a misspelt name or a picture without a
  // recorded size fails to compile.
  const [width, height] = PICTURE_SIZES[name];
  // Nothing removes repeats: the dragon's picture enters twice, for `dragon` and for `cribGuard`.
  // Calling `sprite` while rendering would make the list grow with each render, so it belongs at
  // module level.
  ALL_SPRITE_SOURCES.push(source);
  // A picture of 300 by 200 would get the aspect 1.5, so a caller that draws it 90 wide makes it
  // 90 / 1.5 = 60 high.
  return { source, aspect: width / height };
}

// Buildings and the City

export const BUILDING_SPRITES: Record<BuildingType | "construction", Sprite> = {
  keep: sprite("buildings/keep", require("../../assets/game/buildings/keep.webp")),
  mill: sprite("buildings/mill", require("../../assets/game/buildings/mill.webp")),
  quarry: sprite("buildings/quarry", require("../../assets/game/buildings/quarry.webp")),
  barracks: sprite("buildings/barracks", require("../../assets/game/buildings/barracks.webp")),
  wall: sprite("buildings/wall", require("../../assets/game/buildings/wall.webp")),
  heroHouse: sprite("buildings/heroHouse", require("../../assets/game/buildings/heroHouse.webp")),
  university: sprite(
    "buildings/university",
    require("../../assets/game/buildings/university.webp"),
  ),
  hospital: sprite("buildings/hospital", require("../../assets/game/buildings/hospital.webp")),
  clanHall: sprite("buildings/clanHall", require("../../assets/game/buildings/clanHall.webp")),
  buddyHall: sprite("buildings/buddyHall", require("../../assets/game/buildings/buddyHall.webp")),
  construction: sprite(
    "buildings/construction",
    require("../../assets/game/buildings/construction.webp"),
  ),
};

/**
 * Building art for levels 10 to 19, reached through `buildingSprite`. There is no `construction`
 * row as in the first table, because that picture doesn't depend on a level. A new building type
 * needs a row here and in the tables for the other levels before the code compiles.
 */
const GROWN_BUILDINGS: Record<BuildingType, Sprite> = {
  keep: sprite("buildings/keep-t2", require("../../assets/game/buildings/keep-t2.webp")),
  mill: sprite("buildings/mill-t2", require("../../assets/game/buildings/mill-t2.webp")),
  quarry: sprite("buildings/quarry-t2", require("../../assets/game/buildings/quarry-t2.webp")),
  barracks: sprite(
    "buildings/barracks-t2",
    require("../../assets/game/buildings/barracks-t2.webp"),
  ),
  wall: sprite("buildings/wall-t2", require("../../assets/game/buildings/wall-t2.webp")),
  heroHouse: sprite(
    "buildings/heroHouse-t2",
    require("../../assets/game/buildings/heroHouse-t2.webp"),
  ),
  university: sprite(
    "buildings/university-t2",
    require("../../assets/game/buildings/university-t2.webp"),
  ),
  hospital: sprite(
    "buildings/hospital-t2",
    require("../../assets/game/buildings/hospital-t2.webp"),
  ),
  clanHall: sprite(
    "buildings/clanHall-t2",
    require("../../assets/game/buildings/clanHall-t2.webp"),
  ),
  buddyHall: sprite(
    "buildings/buddyHall-t2",
    require("../../assets/game/buildings/buddyHall-t2.webp"),
  ),
};

/**
 * Building art from level 20 on. No further step follows, so level 40 still shows these pictures.
 */
const GRAND_BUILDINGS: Record<BuildingType, Sprite> = {
  keep: sprite("buildings/keep-t3", require("../../assets/game/buildings/keep-t3.webp")),
  mill: sprite("buildings/mill-t3", require("../../assets/game/buildings/mill-t3.webp")),
  quarry: sprite("buildings/quarry-t3", require("../../assets/game/buildings/quarry-t3.webp")),
  barracks: sprite(
    "buildings/barracks-t3",
    require("../../assets/game/buildings/barracks-t3.webp"),
  ),
  wall: sprite("buildings/wall-t3", require("../../assets/game/buildings/wall-t3.webp")),
  heroHouse: sprite(
    "buildings/heroHouse-t3",
    require("../../assets/game/buildings/heroHouse-t3.webp"),
  ),
  university: sprite(
    "buildings/university-t3",
    require("../../assets/game/buildings/university-t3.webp"),
  ),
  hospital: sprite(
    "buildings/hospital-t3",
    require("../../assets/game/buildings/hospital-t3.webp"),
  ),
  clanHall: sprite(
    "buildings/clanHall-t3",
    require("../../assets/game/buildings/clanHall-t3.webp"),
  ),
  buddyHall: sprite(
    "buildings/buddyHall-t3",
    require("../../assets/game/buildings/buddyHall-t3.webp"),
  ),
};

/** What stands on a plot before its building is first built; the Playhouse and the wall were never ruins. */
export const RUIN_SPRITES: Partial<Record<BuildingType, Sprite>> = {
  mill: sprite("buildings/mill-ruin", require("../../assets/game/buildings/mill-ruin.webp")),
  quarry: sprite("buildings/quarry-ruin", require("../../assets/game/buildings/quarry-ruin.webp")),
  barracks: sprite(
    "buildings/barracks-ruin",
    require("../../assets/game/buildings/barracks-ruin.webp"),
  ),
  heroHouse: sprite(
    "buildings/heroHouse-ruin",
    require("../../assets/game/buildings/heroHouse-ruin.webp"),
  ),
  university: sprite(
    "buildings/university-ruin",
    require("../../assets/game/buildings/university-ruin.webp"),
  ),
  hospital: sprite(
    "buildings/hospital-ruin",
    require("../../assets/game/buildings/hospital-ruin.webp"),
  ),
  clanHall: sprite(
    "buildings/clanHall-ruin",
    require("../../assets/game/buildings/clanHall-ruin.webp"),
  ),
  buddyHall: sprite(
    "buildings/buddyHall-ruin",
    require("../../assets/game/buildings/buddyHall-ruin.webp"),
  ),
};

/** Little buildings, by the big one that each belongs to. */
export const LITTLE_SPRITES: Record<BuildingType, Sprite> = {
  keep: sprite("buildings/little-keep", require("../../assets/game/buildings/little-keep.webp")),
  mill: sprite("buildings/little-mill", require("../../assets/game/buildings/little-mill.webp")),
  quarry: sprite(
    "buildings/little-quarry",
    require("../../assets/game/buildings/little-quarry.webp"),
  ),
  barracks: sprite(
    "buildings/little-barracks",
    require("../../assets/game/buildings/little-barracks.webp"),
  ),
  wall: sprite("buildings/little-wall", require("../../assets/game/buildings/little-wall.webp")),
  heroHouse: sprite(
    "buildings/little-heroHouse",
    require("../../assets/game/buildings/little-heroHouse.webp"),
  ),
  university: sprite(
    "buildings/little-university",
    require("../../assets/game/buildings/little-university.webp"),
  ),
  hospital: sprite(
    "buildings/little-hospital",
    require("../../assets/game/buildings/little-hospital.webp"),
  ),
  clanHall: sprite(
    "buildings/little-clanHall",
    require("../../assets/game/buildings/little-clanHall.webp"),
  ),
  buddyHall: sprite(
    "buildings/little-buddyHall",
    require("../../assets/game/buildings/little-buddyHall.webp"),
  ),
};

/**
 * Stands outside the City's table, but goes through `sprite` like the others and so is loaded
 * ahead with them.
 */
export const DUST_SPRITE = sprite("city/dust", require("../../assets/game/city/dust.webp"));

/**
 * The order matters: `castleTier` gives the index. File names count from 1 and tiers from 0, so
 * tier 0 is `castle-t1`. `castleSprite` has no fallback and relies on there being an entry for
 * each of the three tiers.
 */
const CASTLES = [
  sprite("map/castle-t1", require("../../assets/game/map/castle-t1.webp")),
  sprite("map/castle-t2", require("../../assets/game/map/castle-t2.webp")),
  sprite("map/castle-t3", require("../../assets/game/map/castle-t3.webp")),
];

/**
 * Both layers have a shape of their own, taken from their own file. The shares in `SHIELD_FIT`
 * turn into a castle's box by multiplying with the shield's size: in a shield 200 wide, a castle
 * of tier 0 uses row 1 and reaches from 21.48 to 180.06, about 158.6 wide. The bottom share is the
 * same in all three rows, so higher tiers only rise further, from a top of 0.3352 to 0.1384.
 */
export const SHIELD_SPRITES = {
  back: sprite("map/shield-back", require("../../assets/game/map/shield-back.webp")),
  front: sprite("map/shield-front", require("../../assets/game/map/shield-front.webp")),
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
  wallWood: sprite("city/wall-wood", require("../../assets/game/city/wall-wood.webp")),
  wallStages: [
    sprite("city/wall-t1", require("../../assets/game/city/wall-t1.webp")),
    sprite("city/wall-t2", require("../../assets/game/city/wall-t2.webp")),
    sprite("city/wall-t3", require("../../assets/game/city/wall-t3.webp")),
  ],
  sign: sprite("city/sign", require("../../assets/game/city/sign.webp")),
  treePine: sprite("city/tree-pine", require("../../assets/game/city/tree-pine.webp")),
  clouds: sprite("city/clouds", require("../../assets/game/city/clouds.webp")),
  mainLand: require("../../assets/game/city/iso-main.webp") as ImageRequireSource,
  strips: [
    require("../../assets/game/city/iso-strip-0.webp"),
    require("../../assets/game/city/iso-strip-1.webp"),
    require("../../assets/game/city/iso-strip-2.webp"),
    require("../../assets/game/city/iso-strip-3.webp"),
    require("../../assets/game/city/iso-strip-4.webp"),
    require("../../assets/game/city/iso-strip-5.webp"),
    require("../../assets/game/city/iso-strip-6.webp"),
    require("../../assets/game/city/iso-strip-7.webp"),
  ] as ImageRequireSource[],
  groundForest: require("../../assets/game/city/forest.webp") as ImageRequireSource,
  groundStrip: require("../../assets/game/city/strip.webp") as ImageRequireSource,
  groundBottom: require("../../assets/game/city/bottom.webp") as ImageRequireSource,
};

/** Building art changes at levels 10 and 20. */
export function castleTier(level: number): 0 | 1 | 2 {
  // The higher limit is tested first, because a level of 20 or more would also pass the test for
  // 10.
  if (level >= 20) return 2;
  // Level 9 gives 0, while 10 and 19 give 1. Level 0, a building not yet built, also gives 0 and
  // so shares the first art.
  return level >= 10 ? 1 : 0;
}

/**
 * The level chooses the table and the type chooses the row. Level 0 gives the finished building of
 * the first tier, not its ruin: a caller that wants the ruin has to read `RUIN_SPRITES` itself and
 * handle the types that have none, `keep` and `wall`.
 */
export function buildingSprite(type: BuildingType, level: number): Sprite {
  // The tables must stand in the order of the tiers. For a mill at level 10 the tier is 1, which
  // leads to `mill-t2`. The array is new on each call, but the sprites in it are the shared ones,
  // so equal arguments give the same object and don't upset comparisons by identity.
  return [BUILDING_SPRITES, GROWN_BUILDINGS, GRAND_BUILDINGS][castleTier(level)][type];
}

/** A Playhouse as the world map shows it. */
export function castleSprite(level: number): Sprite {
  // Uses the same limits as the buildings, so a castle on the map changes its look at the same
  // levels as the `keep` in the City.
  return CASTLES[castleTier(level)];
}

// The world map

/** What lies on the ground under the map's things. */
export const MAP_GROUND = {
  shadow: sprite("map/shadow", require("../../assets/game/map/shadow.webp")),
  titanGlow: sprite("map/titan-glow", require("../../assets/game/map/titan-glow.webp")),
  monsterGlow: sprite("map/glow-monster", require("../../assets/game/map/glow-monster.webp")),
  nodeGlow: sprite("map/glow-node", require("../../assets/game/map/glow-node.webp")),
  camp: sprite("map/camp-ground", require("../../assets/game/map/camp-ground.webp")),
};

/**
 * The `food` row has a second duty as the picture for subtypes that `nodeSprite` doesn't know, so
 * it can't be dropped or changed without changing those as well.
 */
export const NODE_SPRITES: Record<ResourceType, Sprite> = {
  food: sprite("map/node-food", require("../../assets/game/map/node-food.webp")),
  ore: sprite("map/node-ore", require("../../assets/game/map/node-ore.webp")),
  gold: sprite("map/node-gold", require("../../assets/game/map/node-gold.webp")),
  gems: sprite("map/node-gems", require("../../assets/game/map/node-gems.webp")),
};

/**
 * Looked up after the resource nodes, so a name present in both tables would show the resource.
 * The keys aren't tied to a type from the rules: a new kind of treasure without a row here still
 * compiles, and shows the food node.
 */
export const TREASURE_SPRITES = {
  toys: sprite("map/node-toys", require("../../assets/game/map/node-toys.webp")),
  cakes: sprite("map/node-cakes", require("../../assets/game/map/node-cakes.webp")),
  keys: sprite("map/node-keys", require("../../assets/game/map/node-keys.webp")),
  candies: sprite("map/node-candies", require("../../assets/game/map/node-candies.webp")),
};

/** What a season's quests are about, by the way they score. */
export const QUEST_ART = {
  power: sprite("events/growth", require("../../assets/game/events/growth.webp")),
  trail: sprite(
    "monsters/titan_sleepyDragon",
    require("../../assets/game/monsters/titan_sleepyDragon.webp"),
  ),
};

/**
 * The crib's pictures are separate constants because nothing in this module chooses between them.
 * That choice is left to the caller.
 */
export const CRIB_PLAZA_SPRITE = sprite(
  "map/crib-plaza",
  require("../../assets/game/map/crib-plaza.webp"),
);
export const CRIB_ISLAND_SPRITE = sprite(
  "map/crib-island",
  require("../../assets/game/map/crib-island.webp"),
);
export const CRIB_SPRITE = sprite("map/crib", require("../../assets/game/map/crib.webp"));
/**
 * Has its own aspect, which needn't equal that of `CRIB_SPRITE`. Code that swaps one for the other
 * should take the whole sprite and not just its source, or the picture may be stretched.
 */
export const CRIB_WON_SPRITE = sprite(
  "map/crib-won",
  require("../../assets/game/map/crib-won.webp"),
);

/** The picture of a resource node or a treasure pile. */
export function nodeSprite(subtype: string): Sprite {
  // `keys` misses the first table and is found in the second; an unknown name misses both and
  // becomes food. `ownRow` is used instead of plain indexing because a subtype can be any string,
  // and a name such as `toString` would otherwise find the function that objects inherit.
  return ownRow(NODE_SPRITES, subtype) ?? ownRow(TREASURE_SPRITES, subtype) ?? NODE_SPRITES.food;
}

/**
 * Ordinary monsters by their plain kind. The keys are plain strings, so the compiler doesn't
 * notice a kind without a row: `golden` has none and shows goblins. The `goblins` row must stay,
 * since `monsterSprite` falls back on it for giants too. `cribGuard` has its own row with the
 * dragon's picture, which keeps it from that fallback.
 */
const MONSTERS: Record<string, Sprite> = {
  goblins: sprite("monsters/goblins", require("../../assets/game/monsters/goblins.webp")),
  skeletons: sprite("monsters/skeletons", require("../../assets/game/monsters/skeletons.webp")),
  wraiths: sprite("monsters/wraiths", require("../../assets/game/monsters/wraiths.webp")),
  dragon: sprite("monsters/dragon", require("../../assets/game/monsters/dragon.webp")),
  cribGuard: sprite("monsters/dragon", require("../../assets/game/monsters/dragon.webp")),
  pumpkins: sprite("monsters/pumpkins", require("../../assets/game/monsters/pumpkins.webp")),
  socks: sprite("monsters/socks", require("../../assets/game/monsters/socks.webp")),
  snowmen: sprite("monsters/snowmen", require("../../assets/game/monsters/snowmen.webp")),
  bunnies: sprite("monsters/bunnies", require("../../assets/game/monsters/bunnies.webp")),
  crabs: sprite("monsters/crabs", require("../../assets/game/monsters/crabs.webp")),
};

/**
 * Giants by the same plain kinds, without the `titan:` in front. The two tables don't cover the
 * same kinds: `golden`, `sleepyDragon` and `cribVampire` have a picture only here, while the
 * seasonal kinds such as `pumpkins` and `crabs` have one only among the ordinary monsters.
 * `cribVampire` borrows the giant dragon's picture.
 */
const GIANTS: Record<string, Sprite> = {
  sleepyDragon: sprite(
    "monsters/titan_sleepyDragon",
    require("../../assets/game/monsters/titan_sleepyDragon.webp"),
  ),
  goblins: sprite(
    "monsters/titan_goblins",
    require("../../assets/game/monsters/titan_goblins.webp"),
  ),
  skeletons: sprite(
    "monsters/titan_skeletons",
    require("../../assets/game/monsters/titan_skeletons.webp"),
  ),
  wraiths: sprite(
    "monsters/titan_wraiths",
    require("../../assets/game/monsters/titan_wraiths.webp"),
  ),
  dragon: sprite("monsters/titan_dragon", require("../../assets/game/monsters/titan_dragon.webp")),
  cribVampire: sprite(
    "monsters/titan_dragon",
    require("../../assets/game/monsters/titan_dragon.webp"),
  ),
  golden: sprite("monsters/titan_golden", require("../../assets/game/monsters/titan_golden.webp")),
};

/**
 * Both pictures are required, so code that has found a lair can draw the two without checking
 * each.
 */
export type Lair = { back: Sprite; side: Sprite };

/**
 * Only four kinds have a lair of their own. Others are sent to one of these by `LODGERS`, and a
 * kind found in neither table, such as `sleepyDragon`, has no lair.
 */
const LAIRS: Record<string, Lair> = {
  goblins: {
    back: sprite("lairs/tent", require("../../assets/game/lairs/tent.webp")),
    side: sprite("lairs/logs", require("../../assets/game/lairs/logs.webp")),
  },
  skeletons: {
    back: sprite("lairs/grave", require("../../assets/game/lairs/grave.webp")),
    side: sprite("lairs/cross", require("../../assets/game/lairs/cross.webp")),
  },
  wraiths: {
    back: sprite("lairs/dead-pine", require("../../assets/game/lairs/dead-pine.webp")),
    side: sprite("lairs/lantern", require("../../assets/game/lairs/lantern.webp")),
  },
  dragon: {
    back: sprite("lairs/crypt", require("../../assets/game/lairs/crypt.webp")),
    side: sprite("lairs/obelisk", require("../../assets/game/lairs/obelisk.webp")),
  },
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
  // The table is chosen from the full kind, because `monsterKind` drops the part that marks a
  // giant. For `titan:cribVampire` this picks the giants, and the plain `cribVampire` then finds
  // the giant dragon.
  const pictures = isTitan(kind) ? GIANTS : MONSTERS;
  // `monsterKind` also translates some names: `wolves` has no row in either table, yet ends at the
  // skeletons. A giant without a picture falls back on the ordinary goblins, so it appears as a
  // small monster.
  return pictures[monsterKind(kind)] ?? MONSTERS.goblins;
}

/** What stands behind and beside the monsters of a camp. */
export function monsterLair(kind: string): Lair | undefined {
  // Giants aren't told apart here, so `titan:goblins` camps at the same tent as `goblins`.
  const plain = monsterKind(kind);
  // A lodger's host comes first, and a kind that isn't a lodger is looked up by its own name.
  // `cribGuard` leads to `dragon` and so to the crypt. Only one step is taken, so each host in
  // `LODGERS` must itself have a row in `LAIRS`. For a kind listed as a lodger, a lair of its own
  // would be ignored. The result can be undefined, and callers have to draw the camp without a
  // lair then.
  return LAIRS[LODGERS[plain] ?? plain];
}

// Babies

/** A hero under a blanket, by rarity. */
export const MYSTERY_SPRITES: Record<HeroRarity, Sprite> = {
  common: sprite("icons/mysteryCommon", require("../../assets/game/icons/mysteryCommon.webp")),
  uncommon: sprite(
    "icons/mysteryUncommon",
    require("../../assets/game/icons/mysteryUncommon.webp"),
  ),
  rare: sprite("icons/mysteryRare", require("../../assets/game/icons/mysteryRare.webp")),
  epic: sprite("icons/mysteryEpic", require("../../assets/game/icons/mysteryEpic.webp")),
  legendary: sprite(
    "icons/mysteryLegendary",
    require("../../assets/game/icons/mysteryLegendary.webp"),
  ),
  mythic: sprite("icons/mysteryMythic", require("../../assets/game/icons/mysteryMythic.webp")),
};

/**
 * Tied to `HeroKey`, so a new hero doesn't compile without a picture. Some of these names,
 * `ranger` for one, also occur among the avatars, but there they lead to another file. The avatars
 * are keyed by any string, so looking up an unknown one gives undefined, which the type doesn't
 * show.
 */
export const HERO_SPRITES: Record<HeroKey, Sprite> = {
  wayfarer: sprite("heroes/wayfarer", require("../../assets/game/heroes/wayfarer.webp")),
  ranger: sprite("heroes/ranger", require("../../assets/game/heroes/ranger.webp")),
  mudfoot: sprite("heroes/mudfoot", require("../../assets/game/heroes/mudfoot.webp")),
  bogWitch: sprite("heroes/bogWitch", require("../../assets/game/heroes/bogWitch.webp")),
  catFighter: sprite("heroes/catFighter", require("../../assets/game/heroes/catFighter.webp")),
  pirate: sprite("heroes/pirate", require("../../assets/game/heroes/pirate.webp")),
  pumpkin: sprite("heroes/pumpkin", require("../../assets/game/heroes/pumpkin.webp")),
  bee: sprite("heroes/bee", require("../../assets/game/heroes/bee.webp")),
  chef: sprite("heroes/chef", require("../../assets/game/heroes/chef.webp")),
  dino: sprite("heroes/dino", require("../../assets/game/heroes/dino.webp")),
  ninja: sprite("heroes/ninja", require("../../assets/game/heroes/ninja.webp")),
  robot: sprite("heroes/robot", require("../../assets/game/heroes/robot.webp")),
  astronaut: sprite("heroes/astronaut", require("../../assets/game/heroes/astronaut.webp")),
  unicorn: sprite("heroes/unicorn", require("../../assets/game/heroes/unicorn.webp")),
};

/** Square portraits, drawn to fill a circle. */
export const AVATAR_SPRITES: Record<string, ImageRequireSource> = {
  wayfarer: require("../../assets/game/avatars/wayfarer.webp"),
  knight: require("../../assets/game/avatars/knight.webp"),
  lady: require("../../assets/game/avatars/lady.webp"),
  archer: require("../../assets/game/avatars/archer.webp"),
  friar: require("../../assets/game/avatars/friar.webp"),
  ranger: require("../../assets/game/avatars/ranger.webp"),
  mudfoot: require("../../assets/game/avatars/mudfoot.webp"),
  bogWitch: require("../../assets/game/avatars/bogWitch.webp"),
  king: require("../../assets/game/avatars/king.webp"),
  queen: require("../../assets/game/avatars/queen.webp"),
  wizard: require("../../assets/game/avatars/wizard.webp"),
  dragon: require("../../assets/game/avatars/dragon.webp"),
  potHead: require("../../assets/game/avatars/potHead.webp"),
  babyKing: require("../../assets/game/avatars/babyKing.webp"),
  goblinGoof: require("../../assets/game/avatars/goblinGoof.webp"),
  chickenKnight: require("../../assets/game/avatars/chickenKnight.webp"),
  grumpyViking: require("../../assets/game/avatars/grumpyViking.webp"),
  skeletonKing: require("../../assets/game/avatars/skeletonKing.webp"),
  pumpkinSprout: require("../../assets/game/avatars/pumpkinSprout.webp"),
  candyGhost: require("../../assets/game/avatars/candyGhost.webp"),
  batBaby: require("../../assets/game/avatars/batBaby.webp"),
  witchBaby: require("../../assets/game/avatars/witchBaby.webp"),
  pumpkinKing: require("../../assets/game/avatars/pumpkinKing.webp"),
  grassMaster: require("../../assets/game/avatars/grassMaster.webp"),
  mudMaster: require("../../assets/game/avatars/mudMaster.webp"),
  swampMaster: require("../../assets/game/avatars/swampMaster.webp"),
  wraith: require("../../assets/game/avatars/wraith.webp"),
  jester: require("../../assets/game/avatars/jester.webp"),
};

/**
 * The keys are inferred from the rows, so asking for any other name is a compile error and no
 * fallback is needed.
 */
export const MAGIC_SPRITES = {
  wizard: sprite("magic/wizard", require("../../assets/game/magic/wizard.webp")),
  scout: sprite("magic/scout", require("../../assets/game/magic/scout.webp")),
};

/**
 * Troops are read straight from the table without a fallback. The closed `TroopType` allows that:
 * unlike monster kinds, which arrive as plain strings, a troop type without a row is caught when
 * compiling.
 */
export const TROOP_SPRITES: Record<TroopType, Sprite> = {
  recruit: sprite("troops/recruit", require("../../assets/game/troops/recruit.webp")),
  soldier: sprite("troops/soldier", require("../../assets/game/troops/soldier.webp")),
  hunter: sprite("troops/hunter", require("../../assets/game/troops/hunter.webp")),
  attacker: sprite("troops/attacker", require("../../assets/game/troops/attacker.webp")),
  defender: sprite("troops/defender", require("../../assets/game/troops/defender.webp")),
  eliteHunter: sprite("troops/eliteHunter", require("../../assets/game/troops/eliteHunter.webp")),
  eliteAttacker: sprite(
    "troops/eliteAttacker",
    require("../../assets/game/troops/eliteAttacker.webp"),
  ),
  eliteDefender: sprite(
    "troops/eliteDefender",
    require("../../assets/game/troops/eliteDefender.webp"),
  ),
};

// Scenery

export const DECOR = {
  tree: sprite("decor/tree", require("../../assets/game/decor/tree.webp")),
  treeOak: sprite("decor/tree-oak", require("../../assets/game/decor/tree-oak.webp")),
  treeCone: sprite("decor/tree-cone", require("../../assets/game/decor/tree-cone.webp")),
  treeFat: sprite("decor/tree-fat", require("../../assets/game/decor/tree-fat.webp")),
  treeDark: sprite("decor/tree-dark", require("../../assets/game/decor/tree-dark.webp")),
  treeConeDark: sprite(
    "decor/tree-cone-dark",
    require("../../assets/game/decor/tree-cone-dark.webp"),
  ),
  treeFall: sprite("decor/tree-fall", require("../../assets/game/decor/tree-fall.webp")),
  treeFatFall: sprite("decor/tree-fat-fall", require("../../assets/game/decor/tree-fat-fall.webp")),
  rock: sprite("decor/rock", require("../../assets/game/decor/rock.webp")),
  rockTall: sprite("decor/rock-tall", require("../../assets/game/decor/rock-tall.webp")),
  mushrooms: sprite("decor/mushrooms", require("../../assets/game/decor/mushrooms.webp")),
  bush: sprite("decor/bush", require("../../assets/game/decor/bush.webp")),
  stump: sprite("decor/stump", require("../../assets/game/decor/stump.webp")),
  flowers: sprite("decor/flowers", require("../../assets/game/decor/flowers.webp")),
};

/** The map's own, simpler scenery. */
const MAP_DECOR = {
  tree: sprite("map/decor/tree", require("../../assets/game/map/decor/tree.webp")),
  treeOak: sprite("map/decor/tree-oak", require("../../assets/game/map/decor/tree-oak.webp")),
  treeCone: sprite("map/decor/tree-cone", require("../../assets/game/map/decor/tree-cone.webp")),
  treeFat: sprite("map/decor/tree-fat", require("../../assets/game/map/decor/tree-fat.webp")),
  treeDark: sprite("map/decor/tree-dark", require("../../assets/game/map/decor/tree-dark.webp")),
  treeConeDark: sprite(
    "map/decor/tree-cone-dark",
    require("../../assets/game/map/decor/tree-cone-dark.webp"),
  ),
  treeFall: sprite("map/decor/tree-fall", require("../../assets/game/map/decor/tree-fall.webp")),
  treeFatFall: sprite(
    "map/decor/tree-fat-fall",
    require("../../assets/game/map/decor/tree-fat-fall.webp"),
  ),
  rock: sprite("map/decor/rock", require("../../assets/game/map/decor/rock.webp")),
  rockTall: sprite("map/decor/rock-tall", require("../../assets/game/map/decor/rock-tall.webp")),
  mushrooms: sprite("map/decor/mushrooms", require("../../assets/game/map/decor/mushrooms.webp")),
  bush: sprite("map/decor/bush", require("../../assets/game/map/decor/bush.webp")),
  stump: sprite("map/decor/stump", require("../../assets/game/map/decor/stump.webp")),
  flowers: sprite("map/decor/flowers", require("../../assets/game/map/decor/flowers.webp")),
};

/**
 * What grows in one biome of the map, and how thickly. The lists hold sprites shared with other
 * biomes, so changing a sprite object in place would change it everywhere it is used.
 */
type BiomeDecor = {
  /**
   * May be empty, as it is for lava. Code that picks a tree by an index within the length has to
   * skip an empty list, or it gets undefined.
   */
  trees: Sprite[];
  /**
   * May repeat a picture from `trees`: in the swamp the stump is in both lists, so it can turn up
   * as either.
   */
  extras: Sprite[];
  /** How dense the woods are, up to 1. */
  forest: number;
};

/**
 * Rows point to sprites already made in `MAP_DECOR` and don't call `sprite` again, so a rock
 * shared by three biomes is still in the loading list only once. It also means that `MAP_DECOR`
 * has to be defined above. The density falls from 1 on grass through 0.8 and 0.3 to 0 on lava,
 * where the empty list of trees goes with it: raising that 0 would also call for trees to plant.
 */
export const BIOME_DECOR: Record<TileBiome, BiomeDecor> = {
  grass: {
    trees: [MAP_DECOR.tree, MAP_DECOR.treeOak, MAP_DECOR.treeCone, MAP_DECOR.treeFat],
    extras: [MAP_DECOR.flowers, MAP_DECOR.rock],
    forest: 1,
  },
  mud: {
    trees: [MAP_DECOR.treeFall, MAP_DECOR.treeFatFall, MAP_DECOR.treeCone],
    extras: [MAP_DECOR.rockTall, MAP_DECOR.rock],
    forest: 0.8,
  },
  swamp: {
    trees: [MAP_DECOR.treeDark, MAP_DECOR.treeConeDark, MAP_DECOR.stump],
    extras: [MAP_DECOR.mushrooms, MAP_DECOR.stump],
    forest: 0.3,
  },
  lava: { trees: [], extras: [MAP_DECOR.rockTall, MAP_DECOR.rock], forest: 0 },
};
