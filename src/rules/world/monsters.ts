/*
 * Lists the monsters of the map by kind, each with its name, emoji, home biome and the name of its
 * giant. The union of kinds and the record type hold each other in step, so a kind without a row
 * does not compile. Two optional flags set seasonal and event monsters apart from the plain ones,
 * and the order of rows counts where a biome has several. A second table turns retired kinds into
 * present ones, so stored names still find a row.
 */
import type { TileBiome } from "./biomes";

/**
 * Both flags are optional, and a row with neither is a plain monster, such as goblins on grass or
 * skeletons on mud.
 */
export interface MonsterDef {
  name: string;
  emoji: string;
  biome: TileBiome;
  /** Name of the giant form. */
  titanName: string;
  /** Comes with a season. */
  visitor?: boolean;
  /** Belongs to an event of its own. */
  special?: boolean;
}

/**
 * Kinds are keys, not display names: "skeletons" shows as Mud Muckers. Renaming one breaks stored
 * data that names it, unless the old key joins OLD_MONSTER_KINDS.
 */
export type MonsterKind =
  | "goblins"
  | "skeletons"
  | "wraiths"
  | "dragon"
  | "pumpkins"
  | "socks"
  | "snowmen"
  | "bunnies"
  | "crabs"
  | "sleepyDragon"
  | "cribGuard"
  | "cribVampire"
  | "golden";

/** The first row of a biome that is neither visitor nor special is its plain monster. */
export const MONSTERS: Record<MonsterKind, MonsterDef> = {
  goblins: {
    name: "Grumpy Goblins",
    emoji: "👺",
    biome: "grass",
    titanName: "Giant Grumpy Goblin",
  },
  skeletons: { name: "Mud Muckers", emoji: "🐷", biome: "mud", titanName: "Giant Mud Mucker" },
  wraiths: { name: "Sheet Ghosts", emoji: "👻", biome: "swamp", titanName: "Giant Sheet Ghost" },
  dragon: {
    name: "Bedtime Vampire",
    emoji: "🧛",
    biome: "lava",
    titanName: "Giant Bedtime Vampire",
  },
  pumpkins: {
    name: "Pumpkin Imps",
    emoji: "🎃",
    biome: "grass",
    titanName: "Giant Pumpkin Imp",
    visitor: true,
  },
  socks: {
    name: "Lost Socks",
    emoji: "🧦",
    biome: "swamp",
    titanName: "Giant Lost Sock",
    visitor: true,
  },
  snowmen: {
    name: "Snow Babies",
    emoji: "⛄",
    biome: "swamp",
    titanName: "Giant Snow Baby",
    visitor: true,
  },
  bunnies: {
    name: "Egg Bunnies",
    emoji: "🐰",
    biome: "grass",
    titanName: "Giant Egg Bunny",
    visitor: true,
  },
  crabs: {
    name: "Beach Crabs",
    emoji: "🦀",
    biome: "mud",
    titanName: "Giant Beach Crab",
    visitor: true,
  },
  sleepyDragon: {
    name: "Sleepy Dragon",
    emoji: "🐲",
    biome: "grass",
    titanName: "Sleepy Dragon",
    special: true,
  },
  cribGuard: {
    name: "Crib Guards",
    emoji: "🧛",
    biome: "lava",
    titanName: "Crib Guard",
    special: true,
  },
  cribVampire: {
    name: "Bedtime Vampire",
    emoji: "🧛",
    biome: "lava",
    titanName: "The Bedtime Vampire",
    special: true,
  },
  golden: {
    name: "Golden Ducky",
    emoji: "🐤",
    biome: "grass",
    titanName: "Golden Giant Ducky",
    visitor: true,
  },
};

/** Retired kinds that old map objects and reports still name. */
export const OLD_MONSTER_KINDS: Record<string, MonsterKind> = {
  wolves: "skeletons",
  trolls: "wraiths",
};
