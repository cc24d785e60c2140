/*
 * Lists the faces a player can wear, by key, with what decides who may have them. The table is
 * left open to change because faces can join and leave it while the game runs, so a key that was
 * found once may later be gone. Two constants beside it name keys of the table: the face to start
 * from and those set apart for the future.
 */
import type { HeroRarity } from "../heroes/heroTemplates";

/**
 * One face. The key in AVATARS identifies it and the name is only shown: the key knight reads "Tin
 * Hat". Other tables point at these keys, as BIOME_MASTERY_AVATARS does at grassMaster, so a key
 * has to be renamed in both places.
 */
export interface AvatarDef {
  name: string;
  /** Every player may pick it; the others must be owned. */
  free: boolean;
  rarity: HeroRarity;
  /**
   * Left out for faces that belong to no season.
   */
  season?: string;
  /** A picture from the server, for faces that came with a season's art. */
  image?: string;
}

/** Season art adds faces of its own and takes them away again. */
export const AVATARS: Record<string, AvatarDef> = {
  wayfarer: { name: "Revura", free: true, rarity: "common" },
  knight: { name: "Tin Hat", free: true, rarity: "common" },
  lady: { name: "Lady", free: true, rarity: "common" },
  archer: { name: "Archer", free: true, rarity: "common" },
  friar: { name: "Friar", free: true, rarity: "common" },
  ranger: { name: "Rowan", free: false, rarity: "rare" },
  mudfoot: { name: "Brunhild", free: false, rarity: "rare" },
  bogWitch: { name: "Morwen", free: false, rarity: "rare" },
  chickenKnight: { name: "Sir Cluckington", free: false, rarity: "epic" },
  goblinGoof: { name: "Goblin Goof", free: false, rarity: "epic" },
  potHead: { name: "Sir Potsalot", free: false, rarity: "epic" },
  grumpyViking: { name: "Grumpy Viking", free: false, rarity: "epic" },
  wizard: { name: "Party Wizard", free: false, rarity: "epic" },
  jester: { name: "Jester", free: false, rarity: "epic" },
  king: { name: "Crown Baby", free: false, rarity: "legendary" },
  skeletonKing: { name: "Spooky Crown", free: false, rarity: "legendary" },
  wraith: { name: "Bog Ghost", free: false, rarity: "legendary" },
  pumpkinSprout: { name: "Pumpkin Sprout", free: false, rarity: "rare", season: "halloween-2026" },
  candyGhost: { name: "Candy Ghost", free: false, rarity: "epic", season: "halloween-2026" },
  batBaby: { name: "Count Batbottle", free: false, rarity: "epic", season: "halloween-2026" },
  witchBaby: { name: "Cauldron Witch", free: false, rarity: "legendary", season: "halloween-2026" },
  pumpkinKing: {
    name: "The Pumpkin King",
    free: false,
    rarity: "mythic",
    season: "halloween-2026",
  },
  grassMaster: { name: "Meadow Monarch", free: false, rarity: "legendary" },
  mudMaster: { name: "Mud Pie Monarch", free: false, rarity: "legendary" },
  swampMaster: { name: "Bog Frog Sage", free: false, rarity: "legendary" },
  queen: { name: "Tiara Baby", free: false, rarity: "legendary" },
  dragon: { name: "Bedtime Vampire", free: false, rarity: "legendary" },
  babyKing: { name: "Baby Boss", free: false, rarity: "legendary" },
};

/**
 * Has to stay a free face of the table, so that a player who owns none may wear it.
 */
export const DEFAULT_AVATAR = "wayfarer";

/**
 * These keys have full rows in AVATARS as well, so going through that table meets them too;
 * whoever wants them left out has to check this list. Its type is plain strings, so a misspelt key
 * is not caught.
 */
export const FUTURE_AVATARS: readonly string[] = ["queen", "dragon", "babyKing"];
