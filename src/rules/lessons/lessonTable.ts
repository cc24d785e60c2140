/*
 * Defines the lessons a player can learn: text, price, lab level, the lessons that must come first
 * and the place in the branch's picture. A table row gives only what is peculiar to a lesson; a
 * builder derives lab levels, price and growth from the row number and the top level. The biome
 * branches share one template whose keys get the biome in front. When the module loads, all tables
 * are spread into one flat record, RESEARCH. The rates behind the texts are in lessonEffects,
 * which reads the same keys by name, so both places must change together.
 */
import { TROOPS, type TroopType } from "../babies/troops";
import { BUDDIES_SOON } from "../buildings/buildings";
import type { Resources } from "../resources";
import { BIOME_INFO, type Biome } from "../world/biomes";

/**
 * A lesson key and the level it must have reached. The key is a plain string, so the compiler does
 * not notice a misspelt one. It has to match a key of RESEARCH, with the biome in front for biome
 * lessons: grassTactics, not Tactics.
 */
export interface LessonRequirement {
  research: string;
  /**
   * Often the top level of the lesson before: marchCap2 asks for level 10 of the three t1 lessons,
   * whose maxLevel is 10. Lowering a maxLevel below the level asked for would close off what lies
   * behind it.
   */
  level: number;
}

/**
 * One lesson as screens and prices need it. The perLevel text is more than decoration: the effects
 * test reads the amount out of it and expects level 1 to raise one bonus by just that much. It
 * also expects lessons with the same words after the amount to raise the same bonus, so "+100
 * babies per trip" and "+60 babies per trip" both have to feed marchSize. Changing a rate means
 * changing the text here and the factor in lessonEffects.
 */
export interface LessonDef {
  category: string;
  name: string;
  emoji: string;
  /** "+", a number, perhaps "%", a blank and what it is. */
  perLevel: string;
  /**
   * Also sets the cost growth in branch, so a change moves more than the length: going from 15 to
   * 20 levels lowers costGrowth from 1.25 to 1.18.
   */
  maxLevel: number;
  /** Research Lab level needed for level 1, and how much each further level adds to it. */
  university: readonly [start: number, step: number];
  /**
   * Comes in three shapes that a reader must handle: a list from branch, which is empty for the
   * first lesson of a branch; a single object, as in leadership; or nothing at all, as in
   * heroTraining. Where a list has several entries, they keep the order written in the table row.
   */
  requires?: readonly LessonRequirement[] | LessonRequirement;
  baseCost: Partial<Resources>;
  /**
   * Filled in by branch; heroTraining and leadership leave it out, so a reader needs a value of
   * its own for them.
   */
  costGrowth?: number;
  /** Row and column in the branch's picture. */
  grid?: readonly [row: number, col: number];
  milestone?: boolean;
  /**
   * Set on the seven lessons whose keys end in Unlock. lessonEffects does not read those keys, so
   * learning one changes no number in the bonus record.
   */
  unlocksTroops?: readonly TroopType[];
  comingSoon?: boolean;
}

export interface LessonCategoryDef {
  key: string;
  name: string;
  emoji: string;
  tagline: string;
  /**
   * Only the heroes branch sets this. Its two lessons are still part of RESEARCH, and
   * lessonEffects still counts their levels, so the flag takes away no bonus.
   */
  hidden?: boolean;
}

/**
 * Keys share one flat namespace once the tables are spread into RESEARCH. A key used in two tables
 * would raise no error: the later lesson would silently replace the earlier one, in the earlier
 * one's position. That is why repeated lessons carry a number, such as food1, food2 and food3.
 */
type LessonTable = Record<string, LessonDef>;
/**
 * What a table row may add beyond the fixed arguments. Of the values that branch computes, only
 * baseCost can be replaced this way; lab levels, growth and grid always follow from row, column
 * and maxLevel.
 */
type LessonOptions = Pick<LessonDef, "milestone" | "unlocksTroops" | "comingSoon"> & {
  baseCost?: Partial<Resources>;
};

/**
 * Each key here has to equal the category of its lessons. The biome entries take their emoji from
 * BIOME_INFO but write out their own name, while the lesson texts use the name from BIOME_INFO, so
 * renaming a biome there leaves these titles as they are.
 */
export const RESEARCH_CATEGORIES: readonly LessonCategoryDef[] = [
  {
    key: "army",
    name: "Baby Power",
    emoji: "⚔️",
    tagline: "Fluffier pillows, longer conga lines, sneakier peekaboo.",
  },
  {
    key: "resources",
    name: "Treasure Collecting",
    emoji: "⛏️",
    tagline: "Pocket every last crumb, block and sweetie.",
  },
  {
    key: "city",
    name: "Playhouse Growth",
    emoji: "🏗️",
    tagline: "Bake more, build faster, nap through the waits.",
  },
  {
    key: "hunting",
    name: "Monster Tickling",
    emoji: "🐉",
    tagline: "Grab your pillows and wiggle your tickle fingers!",
  },
  {
    key: "grass",
    name: "Grassland Grit",
    emoji: BIOME_INFO.grass.emoji,
    tagline: "Roll and romp where the grass grows tall.",
  },
  {
    key: "mud",
    name: "Mud Pie Masters",
    emoji: BIOME_INFO.mud.emoji,
    tagline: "Knee-deep in mud and loving it.",
  },
  {
    key: "swamp",
    name: "Swamp Splashing",
    emoji: BIOME_INFO.swamp.emoji,
    tagline: "Bog, fog and froggy cunning.",
  },
  {
    key: "heroes",
    name: "Heroes",
    emoji: "🤴",
    tagline: "Turn your little champions into big legends.",
    hidden: true,
  },
];

/** Clan mates' babies that each level of the sleepover lesson makes room for. */
export const SLEEPOVER_PER_LEVEL = 1000;

/**
 * A builder for the lessons of one branch. `labLevels` holds the Research Lab level that opens
 * each row of the branch; `prefix` begins the keys of the lessons it requires.
 */
function branch(category: string, labLevels: readonly number[], prefix = "") {
  // The row does more than place the lesson in the picture: it also picks the lab level and the
  // price, so moving a lesson changes all three. Example: swiftScouts, in row 3 with 20 levels,
  // costs 150 + 110 × 3 = 480 gold with growth 1.18. marchCap2, a milestone in row 2, costs 1500 ×
  // 3 = 4500 food, 2400 ore and 450 gold. The options are spread last, so a baseCost among them
  // wins over the computed one.
  return (
    row: number,
    col: number,
    name: string,
    emoji: string,
    perLevel: string,
    maxLevel: number,
    requires: Readonly<Record<string, number>>,
    options: LessonOptions = {},
  ): LessonDef => {
    // Each row a branch uses needs an entry, or start is undefined and the step of a longer lesson
    // becomes NaN. The step is at most 0.25, and smaller if the last level would otherwise ask for
    // more than 25. Example: marchCap5 starts at 18 and has 20 levels; 7 / 19 is about 0.37, so
    // 0.25 wins and level 20 asks for 18 + 19 × 0.25 = 22.75. With 20 levels, the limit takes over
    // for a start above 20.25. One-level lessons get step 0, which also avoids dividing by 0.
    const start = labLevels[row];
    return {
      category,
      name,
      emoji,
      perLevel,
      maxLevel,
      university: [start, maxLevel > 1 ? Math.min(0.25, (25 - start) / (maxLevel - 1)) : 0],
      requires: Object.entries(requires).map(([key, level]) => ({ research: prefix + key, level })),
      baseCost: options.milestone
        ? { food: 1500 * (row + 1), ore: 800 * (row + 1), gold: 150 * (row + 1) }
        : { gold: 150 + 110 * row },
      costGrowth: maxLevel >= 20 ? 1.18 : maxLevel >= 15 ? 1.25 : 1.55,
      grid: [row, col],
      ...options,
    };
  };
}

/**
 * Fifteen numbers for rows 0 to 14. The branch narrows again and again to a trip size lesson: the
 * three t1 lessons at level 10 open marchCap2, which at level 10, together with scouting, opens
 * t2Unlock. Table order is not learning order: defenderCap1 is listed before marchCap2, in the
 * same row, yet requires it.
 */
const army = branch("army", [1, 1, 2, 3, 4, 5, 6, 8, 10, 11, 12, 14, 15, 16, 18]);
/**
 * Twelve numbers for rows 0 to 11. The sleepover lesson of this branch builds its text from
 * SLEEPOVER_PER_LEVEL, the constant that lessonEffects multiplies by, so promise and bonus change
 * together: 20 levels make room for 20 × 1000 = 20000 babies.
 */
const city = branch("city", [1, 1, 2, 3, 4, 5, 6, 8, 10, 12, 14, 16]);
/**
 * Eleven numbers for rows 0 to 10. sparkle1, sparkle2 and sparkle3 have one level each, and each
 * later one requires the one before, so gemLevel climbs from 0 to 3 in that order.
 */
const resources = branch("resources", [1, 1, 2, 3, 4, 5, 7, 9, 11, 13, 15]);
/**
 * The same numbers as for resources, but a list of its own, so either branch can change without
 * moving the other.
 */
const hunting = branch("hunting", [1, 1, 2, 3, 4, 5, 7, 9, 11, 13, 15]);

const MILESTONE: LessonOptions = { milestone: true };
/**
 * Worked out once, when the module loads. The buddy lessons raise no number in lessonEffects, and
 * the effects test lists them among its exceptions.
 */
const BUDDY_LESSON: LessonOptions = { comingSoon: Boolean(BUDDIES_SOON) };
/**
 * The fixed price takes the place of the row formula, which in row 7 would give 12000 food, 6400
 * ore and 1200 gold. The options are copied only one level deep, so the Mastery lessons of the
 * three biomes hold this same baseCost object: writing to one would change the others.
 */
const MASTERY: LessonOptions = {
  milestone: true,
  baseCost: { food: 400_000, ore: 300_000, gold: 60_000 },
};
/**
 * Being milestones, unlock lessons are priced by row: t2Unlock in row 4 costs 7500 food, 4000 ore
 * and 750 gold. A table row names the troop twice, for its emoji and in this call, and the two
 * have to agree.
 */
const unlocks = (kind: TroopType): LessonOptions => ({ milestone: true, unlocksTroops: [kind] });

// prettier-ignore
const ARMY: LessonTable = {
  marchCap1: army(0, 1, "Trip Size", "🚩", "+100 babies per trip", 5, {}, MILESTONE),
  t1Toughness: army(1, 0, "Crawler Toughness Bonus", "❤️", "+3% Crawler defense & HP", 10, { marchCap1: 5 }),
  t1Training: army(1, 1, "Crawler Training Speed Boost", "⏳", "+5% Crawler training speed", 10, { marchCap1: 5 }),
  t1Strength: army(1, 2, "Crawler Strength Bonus", "⚔️", "+3% Crawler strength", 10, { marchCap1: 5 }),
  defenderCap1: army(2, 0, "Playhouse Guard Group Size", "🛡️", "+300 babies helping defend an ally", 10, { marchCap2: 1 }),
  marchCap2: army(2, 1, "Trip Size", "🚩", "+150 babies per trip", 10, { t1Toughness: 10, t1Training: 10, t1Strength: 10 }, MILESTONE),
  rallyCap1: army(2, 2, "Rally Group Size", "📯", "+300 babies in a rally", 10, { marchCap2: 1 }),
  swiftScouts: army(3, 0, "Peeker Speed Boost", "🐎", "+10% peeker speed", 20, { scouting: 1 }),
  scouting: army(3, 1, "Peeking", "🔭", "+1 peek level", 10, { marchCap2: 1 }, MILESTONE),
  commandTents: army(3, 2, "Trips at Once", "⛺", "+1 trip at a time", 4, { scouting: 1 }),
  t2Unlock: army(4, 1, "Toddler Unlock", TROOPS.soldier.emoji, "+1 kind of baby to train", 1, { marchCap2: 10, scouting: 1 }, unlocks("soldier")),
  t2Toughness: army(5, 0, "Toddler Toughness Boost", "❤️", "+3% Toddler defense & HP", 10, { t2Unlock: 1 }),
  t2Training: army(5, 1, "Toddler Training Speed Boost", "⏳", "+5% Toddler training speed", 10, { t2Unlock: 1 }),
  t2Strength: army(5, 2, "Toddler Strength Boost", "⚔️", "+3% Toddler strength", 10, { t2Unlock: 1 }),
  defenderCap2: army(6, 0, "Playhouse Guard Group Size", "🛡️", "+500 babies helping defend an ally", 15, { marchCap3: 1 }),
  marchCap3: army(6, 1, "Trip Size", "🚩", "+200 babies per trip", 15, { t2Toughness: 10, t2Training: 10, t2Strength: 10 }, MILESTONE),
  rallyCap2: army(6, 2, "Rally Group Size", "📯", "+500 babies in a rally", 15, { marchCap3: 1 }),
  hunterUnlock: army(7, 0, "Bug Catcher Tier 3", TROOPS.hunter.emoji, "+1 kind of baby to train", 1, { marchCap3: 15 }, unlocks("hunter")),
  defenderUnlock: army(7, 1, "Blanket Hugger Tier 3", TROOPS.defender.emoji, "+1 kind of baby to train", 1, { marchCap3: 15 }, unlocks("defender")),
  attackerUnlock: army(7, 2, "Pillow Fighter Tier 3", TROOPS.attacker.emoji, "+1 kind of baby to train", 1, { marchCap3: 15 }, unlocks("attacker")),
  t3Toughness: army(8, 0, "Tier 3 Toughness Bonus", "❤️", "+3% Tier 3 defense & HP", 15, { hunterUnlock: 1 }),
  t3Training: army(8, 1, "Tier 3 Training Boost", "⏳", "+5% Tier 3 training speed", 15, { defenderUnlock: 1 }),
  t3Strength: army(8, 2, "Tier 3 Strength Bonus", "⚔️", "+3% Tier 3 strength", 15, { attackerUnlock: 1 }),
  t3MarchSpeed: army(9, 0, "Tier 3 Trip Speed", "👢", "+3% Tier 3 trip speed", 15, { t3Toughness: 15 }),
  t3Healing: army(9, 1, "Tier 3 Band-Aid Boost", "🩹", "+5% Tier 3 healing speed", 15, { t3Training: 15 }),
  t3Ability: army(9, 2, "Tier 3 Talent Boost", "✨", "+3% Tier 3 talent power", 15, { t3Strength: 15 }),
  marchSpeed: army(10, 0, "Trip Speed Boost", "👢", "+2% trip speed", 20, { marchCap4: 1 }),
  marchCap4: army(10, 1, "Trip Size", "🚩", "+250 babies per trip", 20, { t3MarchSpeed: 15, t3Healing: 15, t3Ability: 15 }, MILESTONE),
  rallyCap3: army(10, 2, "Rally Group Size", "📯", "+700 babies in a rally", 20, { marchCap4: 1 }),
  eliteHunterUnlock: army(11, 0, "Big Kid Bug Catcher Tier 4", TROOPS.eliteHunter.emoji, "+1 kind of baby to train", 1, { marchCap4: 20 }, unlocks("eliteHunter")),
  eliteDefenderUnlock: army(11, 1, "Big Kid Blanket Hugger Tier 4", TROOPS.eliteDefender.emoji, "+1 kind of baby to train", 1, { marchCap4: 20 }, unlocks("eliteDefender")),
  eliteAttackerUnlock: army(11, 2, "Big Kid Pillow Fighter Tier 4", TROOPS.eliteAttacker.emoji, "+1 kind of baby to train", 1, { marchCap4: 20 }, unlocks("eliteAttacker")),
  t4Toughness: army(12, 0, "Tier 4 Toughness Bonus", "❤️", "+3% Tier 4 defense & HP", 20, { eliteHunterUnlock: 1 }),
  t4Training: army(12, 1, "Tier 4 Training Boost", "⏳", "+5% Tier 4 training speed", 20, { eliteDefenderUnlock: 1 }),
  t4Strength: army(12, 2, "Tier 4 Strength Bonus", "⚔️", "+3% Tier 4 strength", 20, { eliteAttackerUnlock: 1 }),
  t4MarchSpeed: army(13, 0, "Tier 4 Trip Speed", "👢", "+3% Tier 4 trip speed", 20, { t4Toughness: 20 }),
  t4Healing: army(13, 1, "Tier 4 Band-Aid Boost", "🩹", "+5% Tier 4 healing speed", 20, { t4Training: 20 }),
  t4Ability: army(13, 2, "Tier 4 Talent Boost", "✨", "+3% Tier 4 talent power", 20, { t4Strength: 20 }),
  defenderCap3: army(14, 0, "Playhouse Guard Group Size", "🛡️", "+800 babies helping defend an ally", 20, { marchCap5: 1 }),
  marchCap5: army(14, 1, "Trip Size", "🚩", "+300 babies per trip", 20, { t4MarchSpeed: 20, t4Healing: 20, t4Ability: 20 }, MILESTONE),
  rallyCap4: army(14, 2, "Rally Group Size", "📯", "+900 babies in a rally", 20, { marchCap5: 1 }),
};

// prettier-ignore
const RESOURCES: LessonTable = {
  gather1: resources(0, 1, "Treasure Maps", "🗺️", "+1 resource tile level you can gather", 3, {}, MILESTONE),
  snackGrab1: resources(1, 0, "Snack Grabbing", "🍪", "+5% snack gathering speed", 10, { gather1: 1 }),
  pockets1: resources(1, 1, "Big Pockets", "🎒", "+5% baby pocket space", 10, { gather1: 1 }),
  blockGrab1: resources(1, 2, "Block Grabbing", "🧱", "+5% block gathering speed", 10, { gather1: 1 }),
  candyGrab1: resources(2, 0, "Candy Grabbing", "🍭", "+5% candy gathering speed", 10, { gatherMarch1: 1 }),
  gatherMarch1: resources(2, 1, "Picnic Party", "🚩", "+60 babies per trip", 5, { snackGrab1: 10, pockets1: 10, blockGrab1: 10 }, MILESTONE),
  grabby1: resources(2, 2, "Grabby Hands", "🧤", "+5% gathering speed", 10, { gatherMarch1: 1 }),
  sparkle1: resources(3, 0, "Sparkle Hunting", "💎", "+1 giant sparkle pile level you can gather", 1, { gather2: 1 }),
  gather2: resources(3, 1, "Treasure Maps", "🗺️", "+1 resource tile level you can gather", 3, { gatherMarch1: 1 }, MILESTONE),
  crawlerPockets: resources(3, 2, "Crawler Pockets", "👶", "+5% Crawler carrying capacity", 10, { grabby1: 1 }),
  snackGrab2: resources(4, 0, "Snack Grabbing", "🍪", "+3% snack gathering speed", 15, { gather2: 1 }),
  pockets2: resources(4, 1, "Big Pockets", "🎒", "+3% baby pocket space", 15, { gather2: 1 }),
  blockGrab2: resources(4, 2, "Block Grabbing", "🧱", "+3% block gathering speed", 15, { gather2: 1 }),
  candyGrab2: resources(5, 0, "Candy Grabbing", "🍭", "+3% candy gathering speed", 15, { gatherMarch2: 1 }),
  gatherMarch2: resources(5, 1, "Picnic Party", "🚩", "+80 babies per trip", 10, { snackGrab2: 15, pockets2: 15, blockGrab2: 15 }, MILESTONE),
  grabby2: resources(5, 2, "Grabby Hands", "🧤", "+3% gathering speed", 15, { gatherMarch2: 1 }),
  hunterGather: resources(6, 0, "Bug Catcher Gathering", "🦋", "+3% gathering speed with Bug Catchers", 15, { gatherMarch2: 1 }),
  hunterPockets: resources(6, 1, "Bug Catcher Pockets", "🦋", "+5% Bug Catcher carrying capacity", 15, { gatherMarch2: 1 }),
  sparkle2: resources(6, 2, "Sparkle Hunting", "💎", "+1 giant sparkle pile level you can gather", 1, { gatherMarch2: 1, sparkle1: 1 }),
  snackGrab3: resources(7, 0, "Snack Grabbing", "🍪", "+3% snack gathering speed", 20, { hunterGather: 1 }),
  pockets3: resources(7, 1, "Big Pockets", "🎒", "+3% baby pocket space", 20, { hunterPockets: 1 }),
  blockGrab3: resources(7, 2, "Block Grabbing", "🧱", "+3% block gathering speed", 20, { sparkle2: 1 }),
  candyGrab3: resources(8, 0, "Candy Grabbing", "🍭", "+3% candy gathering speed", 20, { gatherMarch3: 1 }),
  gatherMarch3: resources(8, 1, "Picnic Party", "🚩", "+100 babies per trip", 15, { snackGrab3: 20, pockets3: 20, blockGrab3: 20 }, MILESTONE),
  sparkle3: resources(8, 2, "Sparkle Hunting", "💎", "+1 giant sparkle pile level you can gather", 1, { gatherMarch3: 1, sparkle2: 1 }),
  t3Pockets: resources(9, 0, "Tier 3 Pockets", "🧺", "+3% Tier 3 carrying capacity", 20, { gatherMarch3: 1 }),
  gather3: resources(9, 1, "Advanced Treasure Maps", "🗺️", "+1 resource tile level you can gather", 3, { gatherMarch3: 1 }, MILESTONE),
  sparkleGrab: resources(9, 2, "Sparkle Grabbing", "✨", "+5% sparkle gathering speed", 20, { sparkle3: 1 }),
  goldenPockets: resources(10, 1, "Picnic Baskets", "🧺", "+3% baby pocket space", 20, { gather3: 1 }),
};

// prettier-ignore
const CITY: LessonTable = {
  freeSpeed1: city(0, 1, "Quick Nap", "⏩", "+1 min free speedup", 5, {}, MILESTONE),
  food1: city(1, 0, "Cookie Baking", "🍪", "+2% snack production", 10, { freeSpeed1: 1 }),
  ore1: city(1, 2, "Block Stacking", "🧱", "+2% block production", 10, { freeSpeed1: 1 }),
  train1: city(2, 0, "Picture Books", "📖", "+2% training speed", 10, { food1: 1 }),
  build1: city(2, 2, "Toy Hammers", "🔨", "+2% building speed", 10, { ore1: 1 }),
  cityMarch1: city(3, 1, "Bigger Strollers", "🚩", "+60 babies per trip", 5, { train1: 10, build1: 10 }, MILESTONE),
  sleepover: city(4, 0, "Sleepover Rooms", "🛏️", `+${SLEEPOVER_PER_LEVEL} clan mates' babies your Playhouse can hold`, 20, { cityMarch1: 1 }),
  freeSpeed2: city(4, 1, "Quick Nap", "⏩", "+1 min free speedup", 5, { cityMarch1: 1 }, MILESTONE),
  food2: city(5, 0, "Cookie Baking", "🍪", "+2% snack production", 15, { freeSpeed2: 1 }),
  study1: city(5, 1, "Story Time", "📚", "+2% research speed", 15, { freeSpeed2: 1 }),
  ore2: city(5, 2, "Block Stacking", "🧱", "+2% block production", 15, { freeSpeed2: 1 }),
  train2: city(6, 0, "Picture Books", "📖", "+2% training speed", 15, { food2: 1 }),
  blanketForts: city(6, 1, "Blanket Forts", "🏕️", "+5% babies hidden in the Blanket Fort", 10, { study1: 1 }),
  build2: city(6, 2, "Toy Hammers", "🔨", "+2% building speed", 15, { ore2: 1 }),
  cityDefender: city(7, 0, "Playhouse Guard Group Size", "🛡️", "+400 babies helping defend an ally", 15, { cityMarch2: 1 }),
  cityMarch2: city(7, 1, "Bigger Strollers", "🚩", "+80 babies per trip", 15, { train2: 15, build2: 15 }, MILESTONE),
  cityRally: city(7, 2, "Rally Group Size", "📯", "+400 babies in a rally", 15, { cityMarch2: 1 }),
  strollerSpeed: city(8, 0, "Stroller Speed", "👢", "+1% trip speed", 15, { freeSpeed3: 1 }),
  freeSpeed3: city(8, 1, "Quick Nap", "⏩", "+1 min free speedup", 20, { cityMarch2: 1 }, MILESTONE),
  balloonSpeed: city(8, 2, "Balloon Speed", "🎈", "+5% balloon speed", 20, { freeSpeed3: 1 }),
  food3: city(9, 0, "Cookie Baking", "🍪", "+2% snack production", 20, { freeSpeed3: 1 }),
  cookieJars: city(9, 1, "Cookie Jar Hiding", "🔐", "+5% treats hidden from snack snatchers", 20, { freeSpeed3: 1 }),
  ore3: city(9, 2, "Block Stacking", "🧱", "+2% block production", 20, { freeSpeed3: 1 }),
  train3: city(10, 0, "Picture Books", "📖", "+2% training speed", 20, { food3: 1 }),
  blanketForts2: city(10, 1, "Blanket Forts", "🏕️", "+5% babies hidden in the Blanket Fort", 10, { cookieJars: 1 }),
  build3: city(10, 2, "Toy Hammers", "🔨", "+2% building speed", 20, { ore3: 1 }),
  study2: city(11, 0, "Story Time", "📚", "+2% research speed", 20, { cityMarch3: 1 }),
  cityMarch3: city(11, 1, "Bigger Strollers", "🚩", "+100 babies per trip", 20, { train3: 20, build3: 20 }, MILESTONE),
  cookieJars2: city(11, 2, "Cookie Jar Hiding", "🔐", "+5% treats hidden from snack snatchers", 20, { cityMarch3: 1 }),
};

// prettier-ignore
const HUNTING: LessonTable = {
  hunt1: hunting(0, 1, "Monster Picture Books", "📕", "+1 monster level you can tickle", 3, {}, MILESTONE),
  milkMaker: hunting(1, 0, "Milk Maker", "🍼", "+10% milk made per hour", 10, { hunt1: 1 }),
  biggerBottles: hunting(1, 1, "Bigger Bottles", "🛢️", "+100 milk bottle cap", 10, { hunt1: 1 }),
  milkSipper: hunting(1, 2, "Milk Sipper", "🥛", "+1% less milk drunk per tickle", 10, { hunt1: 1 }),
  maxDamage1: hunting(2, 0, "Big Tickles", "🎯", "+1% max monster damage per hit", 10, { huntMarch1: 1 }),
  huntMarch1: hunting(2, 1, "Tickle Squad", "🚩", "+60 babies per trip", 5, { milkMaker: 10, biggerBottles: 10, milkSipper: 10 }, MILESTONE),
  titan1: hunting(2, 2, "Giant Tickling", "🗿", "+1 giant level you can tickle", 1, { huntMarch1: 1 }),
  monsterSlayer: hunting(3, 0, "Tickle Champion", "⚔️", "+3% strength & toughness against monsters", 10, { hunt2: 1 }),
  hunt2: hunting(3, 1, "Monster Picture Books", "📕", "+1 monster level you can tickle", 3, { huntMarch1: 1 }, MILESTONE),
  titanBonus1: hunting(3, 2, "Giant Bonus", "🔥", "+3% power against giants", 10, { titan1: 1 }),
  milkMaker2: hunting(4, 0, "Milk Maker", "🍼", "+5% milk made per hour", 15, { hunt2: 1 }),
  biggerBottles2: hunting(4, 1, "Bigger Bottles", "🛢️", "+50 milk bottle cap", 15, { hunt2: 1 }),
  milkSipper2: hunting(4, 2, "Milk Sipper", "🥛", "+1% less milk drunk per tickle", 15, { hunt2: 1 }),
  maxDamage2: hunting(5, 0, "Big Tickles", "🎯", "+1% max monster damage per hit", 15, { huntMarch2: 1 }),
  huntMarch2: hunting(5, 1, "Tickle Squad", "🚩", "+80 babies per trip", 10, { milkMaker2: 15, biggerBottles2: 15, milkSipper2: 15 }, MILESTONE),
  titan2: hunting(5, 2, "Giant Tickling", "🗿", "+1 giant level you can tickle", 1, { huntMarch2: 1, titan1: 1 }),
  hunterDamage: hunting(6, 0, "Bug Catcher Monster Damage", "🦋", "+1% max monster damage with Bug Catchers", 15, { huntMarch2: 1 }),
  hunterTitanDamage: hunting(6, 1, "Bug Catcher Giant Damage", "🦋", "+0.1% max giant damage with Bug Catchers", 15, { huntMarch2: 1 }),
  titanBonus2: hunting(6, 2, "Giant Bonus", "🔥", "+3% power against giants", 15, { titan2: 1 }),
  milkMaker3: hunting(7, 0, "Milk Maker", "🍼", "+5% milk made per hour", 20, { hunterDamage: 1 }),
  biggerBottles3: hunting(7, 1, "Bigger Bottles", "🛢️", "+50 milk bottle cap", 20, { hunterTitanDamage: 1 }),
  milkSipper3: hunting(7, 2, "Milk Sipper", "🥛", "+1% less milk drunk per tickle", 20, { titanBonus2: 1 }),
  maxDamage3: hunting(8, 0, "Big Tickles", "🎯", "+1% max monster damage per hit", 20, { huntMarch3: 1 }),
  huntMarch3: hunting(8, 1, "Tickle Squad", "🚩", "+100 babies per trip", 15, { milkMaker3: 20, biggerBottles3: 20, milkSipper3: 20 }, MILESTONE),
  titan3: hunting(8, 2, "Giant Tickling", "🗿", "+1 giant level you can tickle", 1, { huntMarch3: 1, titan2: 1 }),
  hunterSpeed: hunting(9, 0, "Bug Catcher Trip Speed", "🦋", "+2% Bug Catcher trip speed", 20, { huntMarch3: 1 }),
  hunt3: hunting(9, 1, "Advanced Picture Books", "📕", "+1 monster level you can tickle", 3, { huntMarch3: 1 }, MILESTONE),
  titanBonus3: hunting(9, 2, "Giant Bonus", "🔥", "+3% power against giants", 20, { titan3: 1 }),
  treasureHunter: hunting(10, 1, "Goodie Bags", "💰", "+5% treats from monsters", 20, { hunt3: 1 }),
};

/** The same sixteen lessons for each biome; every key begins with the biome's. */
function biomeTree(biome: Biome): LessonTable {
  // The name appears in the texts of bonuses that count only in this biome. It also keeps them
  // apart for the effects test: without it, the Foraging lessons of grass and mud would have the
  // same words but raise different fields. March, Guards, Pockets, Speed and Rally texts leave it
  // out because they add to totals shared by all biomes.
  const { name } = BIOME_INFO[biome];
  // The biome goes in twice: first as the category, then as the prefix for required keys, so that
  // Tactics in a row below becomes grassTactics. Rows can therefore require only lessons of their
  // own biome. The eight numbers serve rows 0 to 7.
  const lesson = branch(biome, [2, 3, 4, 6, 8, 10, 12, 14], biome);
  // prettier-ignore
  const rows: LessonTable = {
    Tactics: lesson(0, 1, `${name} Games`, "🗺️", `+1% baby strength & toughness in ${name}`, 20, {}),
    Foraging: lesson(1, 0, `${name} Picnics`, "🧺", `+2% gathering speed in ${name}`, 20, { Tactics: 1 }),
    Monsters: lesson(1, 2, `${name} Monster Games`, "🐾", `+2% power against monsters in ${name}`, 20, { Tactics: 1 }),
    BuddyGifts: lesson(2, 0, `${name} Buddy Gifts`, "💝", `+0.25% strength & toughness you give your owner in ${name}`, 20, { Foraging: 5 }, BUDDY_LESSON),
    BuddyHugs: lesson(2, 2, `${name} Buddy Hugs`, "🤗", `+2% help from your buddies in ${name}`, 20, { Monsters: 5 }, BUDDY_LESSON),
    March1: lesson(2, 1, "Conga Line", "🚩", "+50 babies per trip", 10, { Foraging: 10, Monsters: 10 }, MILESTONE),
    Guards: lesson(3, 0, "Sleepover Helpers", "🛌", "+100 babies guarding a clan mate", 20, { March1: 1 }),
    Loot: lesson(3, 1, `${name} Goodie Bags`, "🍬", `+2% treats from monsters in ${name}`, 20, { March1: 1 }),
    Attack: lesson(3, 2, `${name} Pillow Raids`, "🪶", `+1% strength attacking a Playhouse in ${name}`, 20, { March1: 1 }),
    Defense: lesson(4, 0, `${name} Blanket Walls`, "🧱", `+1% toughness defending a Playhouse in ${name}`, 20, { Guards: 1 }),
    Pockets: lesson(4, 1, "Deep Pockets", "👝", "+2% carrying", 20, { Loot: 1 }),
    Speed: lesson(4, 2, "Stroller Sprint", "🛒", "+1% trip speed", 20, { Attack: 1 }),
    March2: lesson(5, 1, "Mega Conga Line", "🚩", "+75 babies per trip", 10, { Defense: 10, Pockets: 10, Speed: 10 }, MILESTONE),
    Rally: lesson(6, 0, "Big Parade", "🎺", "+150 babies in a rally", 20, { March2: 1 }),
    Power2: lesson(6, 2, `${name} Champions`, "🏆", `+1% baby strength & toughness in ${name}`, 20, { March2: 1 }),
    Mastery: lesson(7, 1, `${name} Mastery`, "👑", "+1 master portrait", 1, { March2: 10, Rally: 10, Power2: 10 }, MASTERY),
  };
  // Puts the same prefix on the rows' own keys that branch has put on the required ones; if the
  // two differed, the requirements would point to no lesson. March1 becomes grassMarch1, the very
  // name lessonEffects reads, which is why the row keys begin with a capital. The order of the
  // rows is kept.
  return Object.fromEntries(Object.entries(rows).map(([key, row]) => [biome + key, row]));
}

/** Every lesson, in the order in which screens walk a branch. */
export const RESEARCH: Readonly<LessonTable> = {
  ...ARMY,
  ...RESOURCES,
  ...CITY,
  ...HUNTING,
  ...biomeTree("grass"),
  ...biomeTree("mud"),
  ...biomeTree("swamp"),
  heroTraining: {
    category: "heroes",
    name: "Extra Frosting",
    emoji: "🎓",
    perLevel: "+10% XP from every Birthday Cake",
    maxLevel: 10,
    university: [1, 0.5],
    baseCost: { gold: 380 },
  },
  leadership: {
    category: "heroes",
    name: "Line Leader",
    emoji: "👑",
    perLevel: "+1% hero bonus wherever the hero helps",
    maxLevel: 10,
    university: [2, 0.5],
    requires: { research: "heroTraining", level: 2 },
    baseCost: { gold: 560 },
  },
};
