/*
 * Turns a player's lesson levels, little buildings and hero bonuses into one record of numbers
 * that can be read without knowing where a bonus came from. The lessons come first and build a
 * fresh, complete record, with 0 or a starting level wherever nothing was learned. Little
 * buildings and hero bonuses are then added into that same record in place, so a number must
 * already exist before the later steps reach it. Each source adds; none replaces or multiplies
 * what another gave.
 */
import { LITTLE_BUILDINGS } from "../buildings/littleBuildings";
import { ownRow } from "../lookup";
import { BUDDY_FX_BIOME, buddyBenchSlots } from "../players/buddies";
import type { ResourceType } from "../resources";
import type { TileBiome } from "../world/biomes";
import type { LessonLevels } from "./lessons";
import { SLEEPOVER_PER_LEVEL } from "./lessonTable";

export interface TierEffects {
  attack: number;
  toughness: number;
  trainSpeed: number;
  marchSpeed: number;
  ability: number;
}

/**
 * Bonuses that count in one biome. A biome's march, guard, rally, pocket and speed lessons are not
 * here: they feed the plain totals, such as marchSize and carry, which know no biome.
 */
export interface BiomeEffects {
  power: number;
  gather: number;
  monster: number;
  loot: number;
  attack: number;
  defense: number;
}

/**
 * Every lasting bonus of a player in one record. Plain bonuses are fractions (0.05 is +5 %);
 * sizes, levels, slots, minutes and damage points are counts.
 */
export interface Effects {
  /**
   * No lesson raises attack, defense, hp, trainBatch or buddySlots. They still have to start as
   * the number 0, since raise skips a field that holds no number and += on undefined gives NaN.
   */
  attack: number;
  defense: number;
  hp: number;
  trainSpeed: number;
  /** By troop tier, 1 to 4. */
  tier: Record<number, TierEffects>;
  marchSpeed: number;
  trainBatch: number;
  marchSize: number;
  marches: number;
  buddySlots: number;
  carry: number;
  scoutLevel: number;
  scoutSpeed: number;
  gatherLevel: number;
  gatherSpeed: number;
  resourceGather: Record<ResourceType, number>;
  hunterGather: number;
  tierCarry: Record<number, number>;
  hunterCarry: number;
  buildSpeed: number;
  researchSpeed: number;
  protection: number;
  hideout: number;
  sleepover: number;
  guardSize: number;
  rallySize: number;
  healSpeed: Record<number, number>;
  huntLevel: number;
  titanLevel: number;
  gemLevel: number;
  monsterPower: number;
  monsterLoot: number;
  brewRate: number;
  brewCap: number;
  brewEfficiency: number;
  maxDamage: number;
  hunterMaxDamage: number;
  /**
   * Percent points, not a fraction: level 15 gives 0.1 × 15 = 1.5 points.
   */
  hunterTitanDamage: number;
  titanPower: number;
  hunterMarchSpeed: number;
  freeSpeedMinutes: number;
  foodProduction: number;
  oreProduction: number;
  teleportSpeed: number;
  heroXp: number;
  leadership: number;
  /**
   * Lava has no lessons, so lessonEffects gives it zeros; its entry is there so that a lookup by
   * any tile biome finds numbers.
   */
  biome: Record<TileBiome, BiomeEffects>;
}

// Screens build the record over and over, so each lesson is read by its own name: keys put together
// from parts, and a call for every level, take three times as long. Missing levels arrive as
// undefined, which the defaults turn into 0.

const levels = (a = 0, b = 0, c = 0) => a + b + c;

/**
 * Levels go by position, so the order must match the calls in lessonEffects; two swapped ones
 * would still compile, as all are numbers. Tiers 1 and 2 pass only three, which leaves marchSpeed
 * and ability at 0.
 */
const tierEffects = (
  strength = 0,
  toughness = 0,
  training = 0,
  marchSpeed = 0,
  ability = 0,
): TierEffects => ({
  attack: 0.03 * strength,
  toughness: 0.03 * toughness,
  trainSpeed: 0.05 * training,
  marchSpeed: 0.03 * marchSpeed,
  ability: 0.03 * ability,
});

/**
 * Both power lessons share one rate: tactics 20 and power2 20 give 0.01 × 40 = 0.4.
 */
const biomeEffects = (
  tactics = 0,
  power2 = 0,
  foraging = 0,
  monsters = 0,
  loot = 0,
  attack = 0,
  defense = 0,
): BiomeEffects => ({
  power: 0.01 * (tactics + power2),
  gather: 0.02 * foraging,
  monster: 0.02 * monsters,
  loot: 0.02 * loot,
  attack: 0.01 * attack,
  defense: 0.01 * defense,
});

/** The effects of lesson levels alone. */
export function lessonEffects(r: LessonLevels): Effects {
  // Levels are taken as they come, without a check against maxLevel. With every trip size lesson
  // at its top, marchSize is 16000 from the five marchCap lessons, 8700 from the gather, city and
  // hunt ones and 3750 from the biomes, 28450 in all. gatherLevel and huntLevel start at 1 and
  // reach 1 + 3 + 3 + 3 = 10.
  return {
    attack: 0,
    defense: 0,
    hp: 0,
    trainSpeed: 0.02 * levels(r.train1, r.train2, r.train3),
    tier: {
      1: tierEffects(r.t1Strength, r.t1Toughness, r.t1Training),
      2: tierEffects(r.t2Strength, r.t2Toughness, r.t2Training),
      3: tierEffects(r.t3Strength, r.t3Toughness, r.t3Training, r.t3MarchSpeed, r.t3Ability),
      4: tierEffects(r.t4Strength, r.t4Toughness, r.t4Training, r.t4MarchSpeed, r.t4Ability),
    },
    marchSpeed:
      0.02 * (r.marchSpeed ?? 0) +
      0.01 * (r.strollerSpeed ?? 0) +
      0.01 * levels(r.grassSpeed, r.mudSpeed, r.swampSpeed),
    trainBatch: 0,
    marchSize:
      100 * (r.marchCap1 ?? 0) +
      150 * (r.marchCap2 ?? 0) +
      200 * (r.marchCap3 ?? 0) +
      250 * (r.marchCap4 ?? 0) +
      300 * (r.marchCap5 ?? 0) +
      60 * levels(r.gatherMarch1, r.cityMarch1, r.huntMarch1) +
      80 * levels(r.gatherMarch2, r.cityMarch2, r.huntMarch2) +
      100 * levels(r.gatherMarch3, r.cityMarch3, r.huntMarch3) +
      50 * levels(r.grassMarch1, r.mudMarch1, r.swampMarch1) +
      75 * levels(r.grassMarch2, r.mudMarch2, r.swampMarch2),
    marches: r.commandTents ?? 0,
    buddySlots: 0,
    carry:
      0.05 * (r.pockets1 ?? 0) +
      0.03 * levels(r.pockets2, r.pockets3, r.goldenPockets) +
      0.02 * levels(r.grassPockets, r.mudPockets, r.swampPockets),
    scoutLevel: r.scouting ?? 0,
    scoutSpeed: 0.1 * (r.swiftScouts ?? 0),
    gatherLevel: 1 + levels(r.gather1, r.gather2, r.gather3),
    gatherSpeed: 0.05 * (r.grabby1 ?? 0) + 0.03 * (r.grabby2 ?? 0),
    resourceGather: {
      food: 0.05 * (r.snackGrab1 ?? 0) + 0.03 * levels(r.snackGrab2, r.snackGrab3),
      ore: 0.05 * (r.blockGrab1 ?? 0) + 0.03 * levels(r.blockGrab2, r.blockGrab3),
      gold: 0.05 * (r.candyGrab1 ?? 0) + 0.03 * levels(r.candyGrab2, r.candyGrab3),
      gems: 0.05 * (r.sparkleGrab ?? 0),
    },
    hunterGather: 0.03 * (r.hunterGather ?? 0),
    tierCarry: { 1: 0.05 * (r.crawlerPockets ?? 0), 2: 0, 3: 0.03 * (r.t3Pockets ?? 0), 4: 0 },
    hunterCarry: 0.05 * (r.hunterPockets ?? 0),
    buildSpeed: 0.02 * levels(r.build1, r.build2, r.build3),
    researchSpeed: 0.02 * levels(r.study1, r.study2),
    protection: 0.05 * levels(r.cookieJars, r.cookieJars2),
    hideout: 0.05 * levels(r.blanketForts, r.blanketForts2),
    sleepover: SLEEPOVER_PER_LEVEL * (r.sleepover ?? 0),
    guardSize:
      300 * (r.defenderCap1 ?? 0) +
      500 * (r.defenderCap2 ?? 0) +
      800 * (r.defenderCap3 ?? 0) +
      400 * (r.cityDefender ?? 0) +
      100 * levels(r.grassGuards, r.mudGuards, r.swampGuards),
    rallySize:
      300 * (r.rallyCap1 ?? 0) +
      500 * (r.rallyCap2 ?? 0) +
      700 * (r.rallyCap3 ?? 0) +
      900 * (r.rallyCap4 ?? 0) +
      400 * (r.cityRally ?? 0) +
      150 * levels(r.grassRally, r.mudRally, r.swampRally),
    healSpeed: { 1: 0, 2: 0, 3: 0.05 * (r.t3Healing ?? 0), 4: 0.05 * (r.t4Healing ?? 0) },
    huntLevel: 1 + levels(r.hunt1, r.hunt2, r.hunt3),
    titanLevel: levels(r.titan1, r.titan2, r.titan3),
    gemLevel: levels(r.sparkle1, r.sparkle2, r.sparkle3),
    monsterPower: 0.03 * (r.monsterSlayer ?? 0),
    monsterLoot: 0.05 * (r.treasureHunter ?? 0),
    brewRate: 0.1 * (r.milkMaker ?? 0) + 0.05 * levels(r.milkMaker2, r.milkMaker3),
    brewCap: 100 * (r.biggerBottles ?? 0) + 50 * levels(r.biggerBottles2, r.biggerBottles3),
    brewEfficiency: 0.01 * levels(r.milkSipper, r.milkSipper2, r.milkSipper3),
    maxDamage: levels(r.maxDamage1, r.maxDamage2, r.maxDamage3),
    hunterMaxDamage: r.hunterDamage ?? 0,
    hunterTitanDamage: 0.1 * (r.hunterTitanDamage ?? 0),
    titanPower: 0.03 * levels(r.titanBonus1, r.titanBonus2, r.titanBonus3),
    hunterMarchSpeed: 0.02 * (r.hunterSpeed ?? 0),
    freeSpeedMinutes: levels(r.freeSpeed1, r.freeSpeed2, r.freeSpeed3),
    foodProduction: 0.02 * levels(r.food1, r.food2, r.food3),
    oreProduction: 0.02 * levels(r.ore1, r.ore2, r.ore3),
    teleportSpeed: 0.05 * (r.balloonSpeed ?? 0),
    heroXp: 0.1 * (r.heroTraining ?? 0),
    leadership: 0.01 * (r.leadership ?? 0),
    biome: {
      grass: biomeEffects(
        r.grassTactics,
        r.grassPower2,
        r.grassForaging,
        r.grassMonsters,
        r.grassLoot,
        r.grassAttack,
        r.grassDefense,
      ),
      mud: biomeEffects(
        r.mudTactics,
        r.mudPower2,
        r.mudForaging,
        r.mudMonsters,
        r.mudLoot,
        r.mudAttack,
        r.mudDefense,
      ),
      swamp: biomeEffects(
        r.swampTactics,
        r.swampPower2,
        r.swampForaging,
        r.swampMonsters,
        r.swampLoot,
        r.swampAttack,
        r.swampDefense,
      ),
      lava: biomeEffects(),
    },
  };
}

/**
 * The parts of a player's record that carry bonuses. Each may be left out or null, and both count
 * as nothing.
 */
type Sources = {
  research?: LessonLevels | null;
  little?: readonly { type: string; level: number }[] | null;
  heroFx?: Readonly<Record<string, unknown>> | null;
};

/** A player's effects: lessons, little buildings, and what heroes and buddies add. */
export function researchEffects(
  research?: Sources["research"],
  little?: Sources["little"],
  heroFx?: Sources["heroFx"],
): Effects {
  const fx = lessonEffects(research ?? {});
  for (const { type, level } of little ?? []) {
    // An unknown type, or an inherited name like "toString", has no row of its own and is passed
    // over.
    const row = ownRow(LITTLE_BUILDINGS, type);
    if (!row) continue;
    const { effect, perLevel } = row;
    // Repeated buildings add up: mills of level 2 and 3 at 0.02 per level give 0.04 + 0.06. Buddy
    // slots come from buddyBenchSlots instead of a rate per level.
    fx[effect] += effect === "buddySlots" ? buddyBenchSlots(level) : perLevel * level;
  }
  for (const [key, value] of Object.entries(heroFx ?? {})) {
    // A string such as "0.5" must not get through: + would join it to the number as text.
    if (typeof value !== "number") continue;
    // Buddy keys stand for a biome, not a field: "buddy:mud" goes to biome.mud.power, a nested
    // number that raise cannot reach.
    const biome = ownRow(BUDDY_FX_BIOME, key);
    if (biome) fx.biome[biome].power += value;
    else raise(fx, key, value);
  }
  return fx;
}

/** The effects of a player's record. */
export const effectsOf = ({ research, little, heroFx }: Sources) =>
  researchEffects(research, little, heroFx);

/** Adds to a plain number of the record; other names, which newer servers may send, do nothing. */
function raise(fx: Effects, field: string, value: number) {
  const numbers = fx as unknown as Record<string, unknown>;
  // Nested parts such as tier are objects, and inherited names such as toString are functions, so
  // the type check drops both. An unknown name reads as undefined, and no new field is created for
  // it.
  const before = numbers[field];
  if (typeof before === "number") numbers[field] = before + value;
}
