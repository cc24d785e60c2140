/*
 * Builds the table of all items and derives the item type, the list order and the typed lookup
 * from it. Small functions further down make the rows that differ only in size, biome or hero;
 * they are hoisted, so the table can call them before they appear, but the constants they read
 * must already be set. What an item does lies partly in its row (shield hours, box contents,
 * minutes, milk) and partly in the maps at the end, which give cakes their XP and tie cakes and
 * rattles to a biome. Hero rules read those maps, not the descriptions.
 */
import { groupDigits } from "./numbers";
import { RESOURCE_INFO, type LootableResource } from "./resources";
import { BIOME_INFO, type Biome } from "./world/biomes";

/**
 * `what` completes the sentence "Cuts 5 min off …" in sugarRush, so it has to read well after
 * "off". The `hero` queue has no speed-ups of its own; those of kind `any` name it in their text.
 */
export const SPEED_INFO = {
  build: { name: "Building", emoji: "🔨", what: "a building upgrade" },
  research: { name: "Research", emoji: "📚", what: "research" },
  train: { name: "Training", emoji: "⚔️", what: "baby training" },
  heal: { name: "Healing", emoji: "🩹", what: "healing in the Baby Hospital" },
  hero: { name: "Hero", emoji: "🌱", what: "a hero growing into the next tier" },
  any: {
    name: "General",
    emoji: "⏩",
    what: "any timer: building, research, training, healing or a hero growing",
  },
};
/** The job queues, and `any` for the speed-ups that serve them all. */
export type SpeedKind = keyof typeof SPEED_INFO;

/**
 * The optional fields hold effects as numbers. Rows without them, such as cakes, rattles, stickers
 * and coins, carry text only, and other tables say what they do.
 */
export interface ItemDef {
  name: string;
  emoji: string;
  description: string;
  /**
   * Always in hours, also for shields named in days: 3 days are stored as 72.
   */
  shieldHours?: number;
  /** What a box adds to the Playhouse. */
  resource?: { type: LootableResource; amount: number };
  /**
   * Leaving out `hero` makes a row with that kind a compile error.
   */
  speed?: { kind: Exclude<SpeedKind, "hero">; minutes: number };
  /** Milk in a carton. */
  brew?: number;
}

/**
 * Has to stand above `rows`: birthdayCake reads it while the table is being built, and a `const`
 * read before its line throws. It feeds both the biome cakes' text and CAKE_XP, but the plain
 * Birthday Cake spells out its 100 XP by hand.
 */
export const HERO_FEAST_XP = 100;

/**
 * `satisfies` checks each row against ItemDef yet keeps the exact keys. An annotation as
 * Record<string, ItemDef> would turn ItemType into plain string. The order of the rows is also the
 * order of ITEM_TYPES, so moving a row moves the item in lists.
 */
const rows = {
  teleport: {
    name: "Magic Balloon",
    emoji: "🔮",
    description:
      "A giant balloon floats your Playhouse to any empty tile outside the Lava Core. All your babies must be home from their trips, and your shield pops.",
  },
  shield4h: shield(4, "Hour"),
  shield8h: shield(8, "Hour"),
  shield12h: shield(12, "Hour"),
  shield24h: shield(24, "Hour"),
  shield3d: shield(3, "Day"),
  shield7d: shield(7, "Day"),
  food1k: box("food", "1K", 1000),
  food5k: box("food", "5K", 5000),
  food10k: box("food", "10K", 10000),
  food100k: box("food", "100K", 100000),
  food500k: box("food", "500K", 500000),
  food1m: box("food", "1M", 1000000),
  ore1k: box("ore", "1K", 1000),
  ore5k: box("ore", "5K", 5000),
  ore10k: box("ore", "10K", 10000),
  ore100k: box("ore", "100K", 100000),
  ore500k: box("ore", "500K", 500000),
  ore1m: box("ore", "1M", 1000000),
  gold100: box("gold", "100", 100),
  gold1k: box("gold", "1K", 1000),
  gold5k: box("gold", "5K", 5000),
  gold10k: box("gold", "10K", 10000),
  gold100k: box("gold", "100K", 100000),
  gold500k: box("gold", "500K", 500000),
  gold1m: box("gold", "1M", 1000000),
  heroFeast: {
    name: "Birthday Cake",
    emoji: "🎂",
    description:
      "A little cake for one hero: 100 XP of frosting. Monster tickles and gathering on the map sometimes bring some home, and emptying a resource tile often does.",
  },
  heroFeastBig: {
    name: "Party Cake",
    emoji: "🧁",
    description:
      "Three layers of party for one hero: 500 XP. Giants, big resource tiles, Birthday Boxes and Royal Chests sometimes hold one.",
  },
  heroFeastMega: {
    name: "Mega Cake",
    emoji: "🍰",
    description:
      "The biggest cake in the land: 2,000 XP for one hero. Giants and Royal Chests now and then hold one.",
  },
  heroFeastDream: {
    name: "Dream Cake",
    emoji: "🌟",
    description:
      "A golden cake from a Sleepy Dragon's hoard: 10,000 XP for one hero. Only the Treasure Trail quest has them.",
  },
  heroFeastGrass: birthdayCake("Meadow", "grass"),
  heroFeastMud: birthdayCake("Mud Pie", "mud"),
  heroFeastSwamp: birthdayCake("Lily", "swamp"),
  heroFeastBigGrass: partyCake("Meadow", "grass"),
  heroFeastBigMud: partyCake("Mud Pie", "mud"),
  heroFeastBigSwamp: partyCake("Lily", "swamp"),
  heroRelic: {
    name: "Lucky Rattle",
    emoji: "🪇",
    description:
      "A rattle any hero can wear. Clip rattles onto a hero's slots (one opens every 2 levels), then grow the hero into the next tier. Monster tickles and gathering trips sometimes bring some home.",
  },
  heroRelicGrass: rattle("Grassy", "🌿", "grass"),
  heroRelicMud: rattle("Muddy", "🟤", "mud"),
  heroRelicSwamp: rattle("Lily", "🪷", "swamp"),
  brew50: milkCarton(50),
  brew200: milkCarton(200),
  brew500: milkCarton(500),
  shardWayfarer: sticker("Revura"),
  shardRanger: sticker("Rowan"),
  shardMudfoot: sticker("Brunhild"),
  shardBogWitch: sticker("Morwen"),
  shardCatFighter: sticker("Mittens"),
  shardPirate: sticker("Bubbles"),
  shardPumpkin: sticker("Pip"),
  shardBee: sticker("Bea"),
  shardChef: sticker("Dumpling"),
  shardDino: sticker("Rex"),
  shardNinja: sticker("Snooze"),
  shardRobot: sticker("Bolt"),
  shardAstronaut: sticker("Cosmo"),
  shardUnicorn: sticker("Sparkle"),
  heroCoinCommon: heroCoin("Common"),
  heroCoinUncommon: heroCoin("Uncommon"),
  heroCoinRare: heroCoin("Rare"),
  speedBuild5m: sugarRush("build", "5 Min", 5),
  speedBuild1h: sugarRush("build", "1 Hour", 60),
  speedBuild8h: sugarRush("build", "8 Hour", 480),
  speedBuild24h: sugarRush("build", "24 Hour", 1440),
  speedBuild3d: sugarRush("build", "3 Day", 4320),
  speedResearch5m: sugarRush("research", "5 Min", 5),
  speedResearch1h: sugarRush("research", "1 Hour", 60),
  speedResearch8h: sugarRush("research", "8 Hour", 480),
  speedResearch24h: sugarRush("research", "24 Hour", 1440),
  speedResearch3d: sugarRush("research", "3 Day", 4320),
  speedTrain5m: sugarRush("train", "5 Min", 5),
  speedTrain1h: sugarRush("train", "1 Hour", 60),
  speedTrain8h: sugarRush("train", "8 Hour", 480),
  speedTrain24h: sugarRush("train", "24 Hour", 1440),
  speedTrain3d: sugarRush("train", "3 Day", 4320),
  speedAny5m: sugarRush("any", "5 Min", 5),
  speedAny1h: sugarRush("any", "1 Hour", 60),
  speedAny8h: sugarRush("any", "8 Hour", 480),
  speedAny24h: sugarRush("any", "24 Hour", 1440),
  speedAny3d: sugarRush("any", "3 Day", 4320),
  speedHeal5m: sugarRush("heal", "5 Min", 5),
  speedHeal1h: sugarRush("heal", "1 Hour", 60),
  speedHeal8h: sugarRush("heal", "8 Hour", 480),
  speedHeal24h: sugarRush("heal", "24 Hour", 1440),
  speedHeal3d: sugarRush("heal", "3 Day", 4320),
  eventKey: {
    name: "Quest Key",
    emoji: "🔑",
    description:
      "Opens the key chests in the shop, out during seasonal events. While one runs, stars on the daily quest and the season quests give keys: 3, 7 and 11.",
  },
} satisfies Record<string, ItemDef>;
/**
 * Follows the table's keys: a new row extends the type, and removing one breaks each typed use of
 * its name at compile time.
 */
export type ItemType = keyof typeof rows;

/**
 * The same object under a wider type, so that optional fields like `speed` can be read from any
 * item, whether its row has them or not.
 */
export const ITEMS: Record<ItemType, ItemDef> = rows;

/** The order of every list of items. */
export const ITEM_TYPES = Object.keys(rows) as readonly ItemType[];

/** Amounts by item: a bag, a reward, prices. */
export type ItemCounts = Partial<Record<ItemType, number>>;

/**
 * shield(3, "Day") gives "3 Day Bubble Shield", the words "3 days" in the text and 72 hours.
 */
function shield(count: number, unit: "Hour" | "Day"): ItemDef {
  return {
    name: `${count} ${unit} Bubble Shield`,
    emoji: "🛡️",
    description: `A big bubble: nobody can start a pillow fight with your Playhouse for ${count} ${unit.toLowerCase()}s. A pillow fight with another Playhouse, a peek at one, or a balloon trip pops your shield, and after a pillow fight no shield can go up for 10-18 min.`,
    shieldHours: unit === "Day" ? count * 24 : count,
  };
}

/**
 * `size` is only the label, `amount` is what the box holds, and nothing checks one against the
 * other: "5K" goes with 5000 by hand.
 */
function box(type: LootableResource, size: string, amount: number): ItemDef {
  const { name, emoji } = RESOURCE_INFO[type];
  return {
    name: `${size} ${name} Box`,
    emoji,
    description: `Adds ${groupDigits(amount)} ${name.toLowerCase()} to your Playhouse. Boxes can't be snatched.`,
    resource: { type, amount },
  };
}

/**
 * Takes its XP from the constant that CAKE_XP uses too, so text and effect change together.
 */
function birthdayCake(prefix: string, biome: Biome): ItemDef {
  return biomeCake(`${prefix} Birthday Cake`, "🎂", HERO_FEAST_XP, biome);
}

/**
 * The 500 here reaches only the description. The XP that heroes get stands in CAKE_XP, so a new
 * value belongs in both places.
 */
function partyCake(prefix: string, biome: Biome): ItemDef {
  return biomeCake(`${prefix} Party Cake`, "🧁", 500, biome);
}

/**
 * `xp` and `biome` shape the text and are not stored in the row. A new biome cake therefore also
 * needs CAKES, CAKE_XP, without which feastXp counts it as 0, and HERO_ITEM_BIOME, without which
 * any hero could eat it.
 */
function biomeCake(name: string, emoji: string, xp: number, biome: Biome): ItemDef {
  const land = BIOME_INFO[biome].name;
  return {
    name,
    emoji,
    description: `${xp} XP for a ${land} hero (Little Revura eats any cake). ${land} monsters and treat tiles drop them.`,
  };
}

/**
 * The limit to one biome comes from HERO_ITEM_BIOME, and heroes find their rattles through RELICS.
 * The row's key matters as well: biomeHeroItem joins "heroRelic" and "Grass" to find the variant,
 * so a key in another pattern would never drop that way.
 */
function rattle(prefix: string, emoji: string, biome: Biome): ItemDef {
  const land = BIOME_INFO[biome].name;
  return {
    name: `${prefix} Rattle`,
    emoji,
    description: `A rattle for ${land} heroes only (Little Revura wears any). ${land} monsters and treat tiles drop them.`,
  };
}

/**
 * One number fills the name, the text and the `brew` field, so they cannot drift apart.
 */
function milkCarton(brew: number): ItemDef {
  return {
    name: `${brew} Milk Carton`,
    emoji: "🍼",
    description: `Pours ${brew} milk into your bottle for monster tickles. Milk from cartons can go over the bottle's cap.`,
    brew,
  };
}

/**
 * `hero` is a short name for the text. The link to the hero itself is `shard` in its template,
 * where shardHero looks for the item.
 */
function sticker(hero: string): ItemDef {
  return {
    name: `${hero} Sticker`,
    emoji: "🔷",
    description: `A shiny ${hero} sticker. Collect them to unlock ${hero} and raise their rank.`,
  };
}

/**
 * `rarity` is wording only; HERO_COINS decides which heroes the coin serves.
 */
function heroCoin(rarity: string): ItemDef {
  return {
    name: `${rarity} Hero Coin`,
    emoji: "🪙",
    description: `Buys stickers of ${rarity.toLowerCase()} heroes in the Shop's hero tab.`,
  };
}

/**
 * `label` and `minutes` must agree by hand, as "8 Hour" does with 480. sugarRush("build", "5 Min",
 * 5) gives "5 Min Building Sugar Rush" and "Cuts 5 min off a building upgrade."
 */
function sugarRush(kind: Exclude<SpeedKind, "hero">, label: string, minutes: number): ItemDef {
  const { name, emoji, what } = SPEED_INFO[kind];
  return {
    name: `${label} ${name} Sugar Rush`,
    emoji,
    description: `Cuts ${label.toLowerCase()} off ${what}.`,
    speed: { kind, minutes },
  };
}

/** The boxes that drop, by tier. */
export const TOKENS: Record<LootableResource, readonly [ItemType, ItemType, ItemType]> = {
  food: ["food1k", "food10k", "food100k"],
  ore: ["ore1k", "ore10k", "ore100k"],
  gold: ["gold100", "gold1k", "gold10k"],
};

/** The boxes that players can buy. */
export const SHOP_TOKENS: Record<LootableResource, readonly ItemType[]> = {
  food: ["food1k", "food5k", "food10k", "food100k", "food500k", "food1m"],
  ore: ["ore1k", "ore5k", "ore10k", "ore100k", "ore500k", "ore1m"],
  gold: ["gold1k", "gold5k", "gold10k", "gold100k", "gold500k", "gold1m"],
};

/** All cakes, smallest first. */
export const CAKES: readonly ItemType[] = [
  "heroFeast",
  "heroFeastGrass",
  "heroFeastMud",
  "heroFeastSwamp",
  "heroFeastBig",
  "heroFeastBigGrass",
  "heroFeastBigMud",
  "heroFeastBigSwamp",
  "heroFeastMega",
  "heroFeastDream",
];

/**
 * The XP before the Hero House bonus: with a bonus of 0.2, a Party Cake gives 600. The type is
 * partial, so the compiler does not notice a cake that is in CAKES but not here.
 */
export const CAKE_XP: ItemCounts = {
  heroFeast: HERO_FEAST_XP,
  heroFeastGrass: HERO_FEAST_XP,
  heroFeastMud: HERO_FEAST_XP,
  heroFeastSwamp: HERO_FEAST_XP,
  heroFeastBig: 500,
  heroFeastBigGrass: 500,
  heroFeastBigMud: 500,
  heroFeastBigSwamp: 500,
  heroFeastMega: 2000,
  heroFeastDream: 10000,
};

/** All rattles. */
export const RELICS: readonly ItemType[] = [
  "heroRelic",
  "heroRelicGrass",
  "heroRelicMud",
  "heroRelicSwamp",
];

/** Cakes and rattles that serve the heroes of one biome only. */
export const HERO_ITEM_BIOME: Partial<Record<ItemType, Biome>> = {
  heroFeastGrass: "grass",
  heroFeastBigGrass: "grass",
  heroRelicGrass: "grass",
  heroFeastMud: "mud",
  heroFeastBigMud: "mud",
  heroRelicMud: "mud",
  heroFeastSwamp: "swamp",
  heroFeastBigSwamp: "swamp",
  heroRelicSwamp: "swamp",
};

/**
 * Ten stickers are exactly what unlocks the starter hero. A slot in tier 1 costs one rattle, so
 * three rattles fill the slots that open at levels 2, 4 and 6.
 */
export const STARTING_ITEMS: ItemCounts = {
  teleport: 1,
  shield8h: 1,
  shardWayfarer: 10,
  heroRelic: 3,
};
