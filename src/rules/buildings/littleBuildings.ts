/*
 * Holds the data for the little buildings that accompany the big ones, with the constants for
 * their price and for the city's plots. The table is keyed by the big building's type, so a new
 * type does not compile until it has an entry here. The row length is shared with the guardians'
 * rules, which turn plot 7 into row 2, column 1; they also name three plots and three first-row
 * powers directly, so a different length means changing those too.
 */
import type { BuildingType } from "./buildings";

/** The lasting bonuses that little buildings raise. */
export type LittleEffect =
  | "buildSpeed"
  | "foodProduction"
  | "oreProduction"
  | "trainSpeed"
  | "hideout"
  | "heroXp"
  | "researchSpeed"
  | "brewRate"
  | "marchSpeed"
  | "buddySlots";

export interface LittleBuildingDef {
  name: string;
  emoji: string;
  /**
   * Each entry in the table raises a different effect, so no two little buildings add to the same
   * bonus.
   */
  effect: LittleEffect;
  /**
   * A fraction for nearly all effects, so 0.02 is 2 %, but buddySlots has a whole 1; code that
   * shows the gain must tell the two apart.
   */
  perLevel: number;
  /** The gain's words in its bonus text. */
  label: string;
  description: string;
}

/** One little building for each big one, by the big one's type. */
export const LITTLE_BUILDINGS: Record<BuildingType, LittleBuildingDef> = {
  keep: {
    name: "Toy Workshop",
    emoji: "🔨",
    effect: "buildSpeed",
    perLevel: 0.01,
    label: "building speed",
    description: "A tiny shed full of toy hammers: the builders work faster.",
  },
  mill: {
    name: "Cookie Stand",
    emoji: "🍪",
    effect: "foodProduction",
    perLevel: 0.02,
    label: "snack baking",
    description: "A little stall that bakes extra cookies all day.",
  },
  quarry: {
    name: "Block Bucket",
    emoji: "🪣",
    effect: "oreProduction",
    perLevel: 0.02,
    label: "block digging",
    description: "A sandbox with a bucket and spade: more blocks dug up.",
  },
  barracks: {
    name: "Playpen",
    emoji: "🧸",
    effect: "trainSpeed",
    perLevel: 0.01,
    label: "training speed",
    description: "A cosy playpen where babies practise crawling: training goes faster.",
  },
  wall: {
    name: "Pillow Pile",
    emoji: "🛏️",
    effect: "hideout",
    perLevel: 0.02,
    label: "Blanket Fort space",
    description: "A heap of spare pillows: the Blanket Fort hides more babies.",
  },
  heroHouse: {
    name: "Nap Nook",
    emoji: "💤",
    effect: "heroXp",
    perLevel: 0.02,
    label: "hero XP",
    description: "A snug little bed: heroes wake up wiser from every nap.",
  },
  university: {
    name: "Story Corner",
    emoji: "📚",
    effect: "researchSpeed",
    perLevel: 0.01,
    label: "lesson speed",
    description: "A rug and a pile of picture books: lessons finish sooner.",
  },
  hospital: {
    name: "Juice Corner",
    emoji: "🧃",
    effect: "brewRate",
    perLevel: 0.02,
    label: "milk brewing",
    description: "Nurses hand out juice boxes, and the bottle fills up faster.",
  },
  clanHall: {
    name: "Lemonade Stand",
    emoji: "🍋",
    effect: "marchSpeed",
    perLevel: 0.01,
    label: "trip speed",
    description: "Cold lemonade for babies heading out: every trip goes a little faster.",
  },
  buddyHall: {
    name: "Buddy Bench",
    emoji: "🪑",
    effect: "buddySlots",
    perLevel: 1,
    label: "buddy slots",
    description:
      "A little bench with room for more best buddies: two at first, one more every 3 levels, and one every level from level 20.",
  },
};

export const LITTLE_MAX_LEVEL = 10;
/** Shares of the big building's cost and time at the same level. */
export const LITTLE_COST_SHARE = 0.3;
/**
 * With these shares, a big level of 1000 blocks and 100 s corresponds to 300 blocks and 40 s.
 */
export const LITTLE_TIME_SHARE = 0.4;

/** Plots in a row of the city. */
export const CITY_ROW = 3;
/**
 * The same as one row at present, but a number of its own: changing CITY_ROW does not move it.
 */
export const CITY_FREE_PLOTS = 3;
