/*
 * A fixed table of heroes, with the limits that their growth runs into. The functions in heroes.ts
 * take a hero's key as a plain string, look up its row here and combine it with stored XP, rank
 * and tier. The biome in a row decides where the hero's bonus counts and which cakes and rattles
 * fit, while the sticker item leads back from the bag to the hero. The numbers after the table
 * depend on each other, so levels, tiers and rattle slots have to change together.
 */
import type { ItemType } from "../items";
import type { Biome } from "../world/biomes";

/**
 * `as const` keeps the literal names, so the type below follows this list. A new rarity fails to
 * compile until RARITY_INFO has a row for it; HERO_COINS is partial, and there a rarity without a
 * coin makes heroCoinFor return null.
 */
export const HERO_RARITIES = ["common", "uncommon", "rare", "epic", "legendary", "mythic"] as const;
export type HeroRarity = (typeof HERO_RARITIES)[number];

export const RARITY_INFO: Record<HeroRarity, { name: string; color: string }> = {
  common: { name: "Common", color: "#8d98aa" },
  uncommon: { name: "Uncommon", color: "#2fa848" },
  rare: { name: "Rare", color: "#1f86e8" },
  epic: { name: "Epic", color: "#8240e0" },
  legendary: { name: "Legendary", color: "#f08a00" },
  mythic: { name: "Mythic", color: "#e0244f" },
};

export interface HeroTemplate {
  name: string;
  emoji: string;
  /** The biome where the hero's bonus counts. */
  affinity: Biome | "all";
  /**
   * Picks the coin that buys the hero's stickers; heroStrength does not look at it.
   */
  rarity: HeroRarity;
  /** The hero's sticker. */
  shard: ItemType;
  /** How much faster a trip with this hero is. */
  marchSpeed?: number;
  description: string;
}

/**
 * A share added to the trip's marchSpeed effect. heroMarchSpeed takes the highest value among the
 * heroes, so two of them with 0.3 still add 0.3, not 0.6.
 */
export const HERO_ZOOMIES = 0.3;

/**
 * Spelled out so that the Record below demands exactly one row for each key.
 */
export type HeroKey =
  | "wayfarer"
  | "ranger"
  | "mudfoot"
  | "bogWitch"
  | "catFighter"
  | "pirate"
  | "pumpkin"
  | "bee"
  | "chef"
  | "dino"
  | "ninja"
  | "robot"
  | "astronaut"
  | "unicorn";

/** Marches carry a hero's name and emoji only, so both are unique. */
export const HEROES: Record<HeroKey, HeroTemplate> = {
  wayfarer: {
    name: "Little Revura",
    emoji: "🤴",
    affinity: "all",
    rarity: "common",
    shard: "shardWayfarer",
    description:
      "Your first champion. Has crawled into every corner of the Rizidevizur and plays well in any land.",
  },
  ranger: {
    name: "Rowan the Explorer",
    emoji: "🧝",
    affinity: "grass",
    rarity: "uncommon",
    shard: "shardRanger",
    description: "Master of the open grasslands.",
  },
  mudfoot: {
    name: "Brunhild Puddle-Jumper",
    emoji: "🧔‍♀️",
    affinity: "mud",
    rarity: "uncommon",
    shard: "shardMudfoot",
    description: "Never met a puddle she didn't jump in.",
  },
  bogWitch: {
    name: "Morwen the Frog Fairy",
    emoji: "🧙‍♀️",
    affinity: "swamp",
    rarity: "uncommon",
    shard: "shardBogWitch",
    description: "Every frog in the swamp does what she says.",
  },
  catFighter: {
    name: "Mittens the Kitty Boxer",
    emoji: "🐱",
    affinity: "mud",
    rarity: "uncommon",
    shard: "shardCatFighter",
    marchSpeed: HERO_ZOOMIES,
    description:
      "Lands on her feet, every time. Her fluffy boxing mittens bop monsters straight to sleep.",
  },
  pirate: {
    name: "Captain Bubbles",
    emoji: "🏴‍☠️",
    affinity: "swamp",
    rarity: "uncommon",
    shard: "shardPirate",
    marchSpeed: HERO_ZOOMIES,
    description:
      "Sails the swamp in a bathtub with Quackers, his rubber-duck first mate. Arr, splish-splash!",
  },
  pumpkin: {
    name: "Pip the Pumpkin Baby",
    emoji: "🎃",
    affinity: "grass",
    rarity: "common",
    shard: "shardPumpkin",
    marchSpeed: HERO_ZOOMIES,
    description:
      "Grew in a sunny pumpkin patch out on the grass and never left his pumpkin suit. Carries a bucket of sweets for everyone.",
  },
  bee: {
    name: "Buzzy Bea",
    emoji: "🐝",
    affinity: "grass",
    rarity: "common",
    shard: "shardBee",
    description:
      "Zooms from flower to flower with a honey pot. Her buzz tickles worse than a feather.",
  },
  chef: {
    name: "Chef Dumpling",
    emoji: "👨‍🍳",
    affinity: "grass",
    rarity: "common",
    shard: "shardChef",
    description:
      "Stirs up mushy peas so yummy that monsters stop to lick the spoon. Wears a hat taller than himself.",
  },
  dino: {
    name: "Rex the Roar-Baby",
    emoji: "🦖",
    affinity: "mud",
    rarity: "uncommon",
    shard: "shardDino",
    description:
      "Stomps through every mud pit in his dinosaur onesie with real squishy spikes. His ROAR is mostly a giggle.",
  },
  ninja: {
    name: "Snooze the Pajama Ninja",
    emoji: "🥷",
    affinity: "swamp",
    rarity: "uncommon",
    shard: "shardNinja",
    description:
      "Sneaks through the swamp so quietly that even the frogs don't wake up. Fights with a fluffy pillow.",
  },
  robot: {
    name: "Beep-Boop Bolt",
    emoji: "🤖",
    affinity: "mud",
    rarity: "uncommon",
    shard: "shardRobot",
    description:
      "A cardboard-box robot with a blinking antenna. Beeps when happy, boops when tickling.",
  },
  astronaut: {
    name: "Cosmo the Moon Baby",
    emoji: "🚀",
    affinity: "swamp",
    rarity: "rare",
    shard: "shardAstronaut",
    description:
      "Crawled all the way to the moon and back in a bottle rocket. Floats into any land with a smile.",
  },
  unicorn: {
    name: "Princess Sparkle-Hoof",
    emoji: "🦄",
    affinity: "grass",
    rarity: "rare",
    shard: "shardUnicorn",
    description: "Her rainbow horn sparkles so bright that every monster in the Rizidevizur yawns.",
  },
};

/**
 * Its row also stands in for unknown keys in heroTemplate. With the affinity "all", such a hero
 * gets a bonus in every biome and can use every rattle.
 */
export const STARTER_HERO = "wayfarer";

/**
 * Equals 10 tiers of 10 levels. heroLevelCap takes the lower of this and tier × 10, so tier 3 ends
 * at level 30, and a tier past 10 would bring no more levels.
 */
export const HERO_MAX_LEVEL = 100;
export const HERO_LEVELS_PER_TIER = 10;
/**
 * Nine steps lead from tier 1 to 10, one for each entry of HERO_EVOLVE_HOURS.
 */
export const HERO_MAX_TIER = 10;
/**
 * heroNeed stops asking for a rank here, however many stickers are left.
 */
export const HERO_MAX_RANK = 30;
export const HERO_UNLOCK_SHARDS = 10;
/** Rattle slots of a tier, and the hero levels from one slot to the next. */
export const HERO_RELIC_SLOTS = 5;
/**
 * Five slots of 2 levels span the 10 levels of a tier: in tier 2 they open at 12, 14, 16, 18 and
 * 20, the last one right at the cap.
 */
export const HERO_LEVELS_PER_RELIC = 2;
/** Hours of growing out of tier 1, 2, … */
export const HERO_EVOLVE_HOURS: readonly number[] = [1, 2, 4, 6, 8, 12, 18, 24, 36];
/** Extra XP from cakes for each level of the Hero House. */
export const HERO_HOUSE_XP_BONUS = 0.05;
/** Hero House levels that each add a hero to every trip. */
export const HERO_MARCH_SLOT_LEVELS: readonly number[] = [10, 25];
/** Cookie Wall levels that each open a place for a hero. */
export const WALL_HERO_SLOT_LEVELS: readonly number[] = [1, 10];
/** Extra defence of a wall hero in its own biome. */
export const WALL_HOME_DEFENSE = 0.15;
