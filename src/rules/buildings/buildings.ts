/*
 * Holds the catalog of big buildings: their keys, their order and one row of texts, costs and
 * limits for each. The key list is the source of the type, and the type in turn demands a row for
 * every key. Other modules look rows up by key, while setBalance writes the server's values into
 * these same objects, so a copied row or field goes stale.
 */
import type { ResourceType, Resources } from "../resources";

/**
 * The order carries meaning. cityPlots lists buildings in it when the stored order does not name
 * them, and LEGACY_BUILDING_TYPES cuts the list by position, so a new type belongs at the end.
 */
export const BUILDING_TYPES = [
  "keep",
  "mill",
  "quarry",
  "barracks",
  "wall",
  "heroHouse",
  "university",
  "hospital",
  "clanHall",
  "buddyHall",
] as const;
export type BuildingType = (typeof BUILDING_TYPES)[number];

/**
 * An override replaces a field whole: a new baseCost has to name every resource the building
 * costs, since those it leaves out are not filled in from the built-in row.
 */
export interface BuildingDef {
  name: string;
  emoji: string;
  /**
   * Numbers in these texts are typed by hand. The Training Camp's 15, 20 and 24 repeat
   * barracksLevel from the troops' rows and do not follow a change there.
   */
  description: string;
  /** Cost of level 1. */
  baseCost: Partial<Resources>;
  timeFactor: number;
  /**
   * The power curve and the Blanket Fort's size stop growing at 25 by themselves, so raising this
   * alone does not extend them.
   */
  maxLevel: number;
  /** Playhouse level from which it can be built. */
  unlockKeep: number;
  produces?: ResourceType;
  productionRate?: number;
  /** Never keeps the Playhouse from growing. */
  optional?: boolean;
  /** Why it cannot be built yet. */
  comingSoon?: string;
}

/** A text here closes everything about buddies, with this text as the reason. */
export const BUDDIES_SOON: string = "";

/** The balance table rewrites these rows in place: read them at the time of use. */
export const BUILDINGS: Record<BuildingType, BuildingDef> = {
  keep: {
    name: "Playhouse",
    emoji: "🏰",
    description:
      "Heart of your playground. Its level caps every other building, and it only grows once every building has caught up to it. Hides your treats from snack raiders.",
    baseCost: { ore: 550 },
    timeFactor: 1,
    maxLevel: 25,
    unlockKeep: 0,
  },
  mill: {
    name: "Snack Farm",
    emoji: "🌾",
    description: "Bakes cookies and snacks to feed your babies and train new ones.",
    baseCost: { ore: 110 },
    timeFactor: 0.6,
    maxLevel: 25,
    unlockKeep: 1,
    produces: "food",
    productionRate: 1,
  },
  quarry: {
    name: "Block Mine",
    emoji: "⛏️",
    description: "Digs up toy blocks for bigger and better buildings.",
    baseCost: { ore: 80 },
    timeFactor: 0.6,
    maxLevel: 25,
    unlockKeep: 1,
    produces: "ore",
    productionRate: 0.6,
  },
  barracks: {
    name: "Training Camp",
    emoji: "⚔️",
    description:
      "Trains babies. Toddlers unlock at Lv 15, Bug Catchers/Pillow Fighters/Blanket Huggers at Lv 20, and Lv 24 grows them into Big Kids.",
    baseCost: { ore: 280 },
    timeFactor: 0.9,
    maxLevel: 25,
    unlockKeep: 1,
  },
  wall: {
    name: "Cookie Wall",
    emoji: "🧱",
    description:
      "A big sweet wall of iced cookies and macaron towers: babies guarding your Playhouse behind it are much harder to topple, and its Blanket Fort hides babies so a pillow fight can never nap them all.",
    baseCost: { ore: 380 },
    timeFactor: 0.7,
    maxLevel: 25,
    unlockKeep: 2,
  },
  heroHouse: {
    name: "Hero House",
    emoji: "🏠",
    description:
      "Where your heroes nap. Every level makes Birthday Cakes more filling, and a bigger house sends more heroes on each trip.",
    baseCost: { ore: 620 },
    timeFactor: 0.8,
    maxLevel: 25,
    unlockKeep: 2,
  },
  university: {
    name: "Research Lab",
    emoji: "🏛️",
    description:
      "Teachers run the lesson tree: baby power, treasure, playhouse growth, monster tickling, biomes and heroes. Higher levels unlock trickier lessons.",
    baseCost: { ore: 800 },
    timeFactor: 0.9,
    maxLevel: 25,
    unlockKeep: 2,
  },
  hospital: {
    name: "Baby Hospital",
    emoji: "🩹",
    description:
      "Nurses with plasters and teddy cuddles look after babies who get bonked in pillow fights against other lords. Babies who don't fit are lost.",
    baseCost: { ore: 700 },
    timeFactor: 0.8,
    maxLevel: 25,
    unlockKeep: 4,
  },
  clanHall: {
    name: "Clan House",
    emoji: "🛖",
    description:
      "Your clan's treehouse, with a toy box for the clan chests tickled monsters drop. Every level holds 2 more chests.",
    baseCost: { ore: 600 },
    timeFactor: 0.7,
    maxLevel: 25,
    unlockKeep: 2,
    optional: true,
  },
  buddyHall: {
    name: "Buddy Clubhouse",
    emoji: "💞",
    description:
      "Where best buddies hang out. Adopt other lords as your buddies with candy: each one makes your babies stronger in the biomes they know best. Every level lets more of their help count.",
    baseCost: { ore: 650 },
    timeFactor: 0.7,
    maxLevel: 25,
    unlockKeep: 6,
    optional: true,
  },
};

// Runs while the module loads, before the balance module copies the rows as its built-in values,
// so the reason survives each later setBalance. It also makes littleBlocker answer "Coming soon"
// for the little building of this type.
if (BUDDIES_SOON) BUILDINGS.buddyHall.comingSoon = BUDDIES_SOON;

/** These stand on places of their own; every other building takes a plot of the city. */
export const FIXED_BUILDINGS: readonly BuildingType[] = ["keep", "wall"];

/**
 * The first nine types, which is all but buddyHall. Inserting a type among them would push
 * clanHall out.
 */
export const LEGACY_BUILDING_TYPES: readonly BuildingType[] = BUILDING_TYPES.slice(0, 9);
