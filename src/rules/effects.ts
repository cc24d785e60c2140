/*
 * Gathers a player's lasting bonuses into one record, so that its readers need not know where a
 * bonus comes from. lessonEffects builds a fresh record from lesson levels, and researchEffects
 * then adds little buildings and the values of heroes and buddies to it in place, mostly through
 * raise. Bonuses from different sources add up and do not multiply: 0.02 from a lesson and 0.05
 * from a hero make 0.07.
 */
import type { TileBiome } from "./biomes";
import { BUDDY_FX_BIOME, buddyBenchSlots } from "./buddies";
import { SLEEPOVER_PER_LEVEL } from "./lessonTable";
import type { LessonLevels } from "./lessons";
import { LITTLE_BUILDINGS } from "./littleBuildings";
import { ownRow } from "./lookup";
import type { ResourceType } from "./resources";

/**
 * Bonuses of one troop tier, all fractions. They come from lessons alone, because raise cannot
 * reach into nested records.
 */
export interface TierEffects {
  attack: number;
  toughness: number;
  trainSpeed: number;
  marchSpeed: number;
  ability: number;
}

/**
 * Bonuses that hold in one biome, all fractions. Heroes and buddies can add to `power` here; the
 * other fields come from lessons alone.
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
  /**
   * Starts at 1 without any lesson, as huntLevel does, while scoutLevel, titanLevel and gemLevel
   * start at 0.
   */
  gatherLevel: number;
  gatherSpeed: number;
  resourceGather: Record<ResourceType, number>;
  hunterGather: number;
  /**
   * By troop tier, like healSpeed. A tier without a lesson of its own holds 0, so a lookup by tier
   * 1 to 4 finds a number.
   */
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
  hunterTitanDamage: number;
  titanPower: number;
  hunterMarchSpeed: number;
  /**
   * One minute for each level of the three lessons.
   */
  freeSpeedMinutes: number;
  foodProduction: number;
  oreProduction: number;
  teleportSpeed: number;
  heroXp: number;
  leadership: number;
  biome: Record<TileBiome, BiomeEffects>;
}

/** The effects of lesson levels alone. */
export function lessonEffects(research: LessonLevels): Effects {
  // A lesson not yet learned has no entry and counts as level 0, so its term drops out. An id is a
  // plain string here, and one that matches no lesson would also give 0 without an error, so a
  // renamed lesson has to be renamed in this function too.
  const level = (lesson: string) => research[lesson] ?? 0;
  // Adds up the levels of one lesson in grass, mud and swamp, but not in lava. With grassMarch1 at
  // 2 and mudMarch1 at 1, inBiomes("March1") is 3, which adds 150 to marchSize.
  const inBiomes = (lesson: string) =>
    level(`grass${lesson}`) + level(`mud${lesson}`) + level(`swamp${lesson}`);

  // Builds the ids from the tier's number: tier(3) reads t3Strength, and level 4 of it gives an
  // attack of 0.12.
  const tier = (t: number): TierEffects => ({
    attack: 0.03 * level(`t${t}Strength`),
    toughness: 0.03 * level(`t${t}Toughness`),
    trainSpeed: 0.05 * level(`t${t}Training`),
    marchSpeed: 0.03 * level(`t${t}MarchSpeed`),
    ability: 0.03 * level(`t${t}Ability`),
  });

  // Two lessons feed `power`: grassTactics at 5 and grassPower2 at 3 make 0.08.
  const biome = (b: TileBiome): BiomeEffects => ({
    power: 0.01 * (level(`${b}Tactics`) + level(`${b}Power2`)),
    gather: 0.02 * level(`${b}Foraging`),
    monster: 0.02 * level(`${b}Monsters`),
    loot: 0.02 * level(`${b}Loot`),
    attack: 0.01 * level(`${b}Attack`),
    defense: 0.01 * level(`${b}Defense`),
  });

  // Each plain field needs a number here, even those that no lesson raises, such as attack, hp,
  // trainBatch and buddySlots. raise skips a field that holds no number, so leaving one out would
  // lose what heroes and little buildings add to it.
  return {
    attack: 0,
    defense: 0,
    hp: 0,
    trainSpeed: 0.02 * (level("train1") + level("train2") + level("train3")),
    tier: { 1: tier(1), 2: tier(2), 3: tier(3), 4: tier(4) },
    marchSpeed:
      0.02 * level("marchSpeed") + 0.01 * level("strollerSpeed") + 0.01 * inBiomes("Speed"),
    trainBatch: 0,
    marchSize:
      100 * level("marchCap1") +
      150 * level("marchCap2") +
      200 * level("marchCap3") +
      250 * level("marchCap4") +
      300 * level("marchCap5") +
      60 * (level("gatherMarch1") + level("cityMarch1") + level("huntMarch1")) +
      80 * (level("gatherMarch2") + level("cityMarch2") + level("huntMarch2")) +
      100 * (level("gatherMarch3") + level("cityMarch3") + level("huntMarch3")) +
      50 * inBiomes("March1") +
      75 * inBiomes("March2"),
    marches: level("commandTents"),
    buddySlots: 0,
    carry:
      0.05 * level("pockets1") +
      0.03 * (level("pockets2") + level("pockets3") + level("goldenPockets")) +
      0.02 * inBiomes("Pockets"),
    scoutLevel: level("scouting"),
    scoutSpeed: 0.1 * level("swiftScouts"),
    gatherLevel: 1 + level("gather1") + level("gather2") + level("gather3"),
    gatherSpeed: 0.05 * level("grabby1") + 0.03 * level("grabby2"),
    resourceGather: {
      food: 0.05 * level("snackGrab1") + 0.03 * (level("snackGrab2") + level("snackGrab3")),
      ore: 0.05 * level("blockGrab1") + 0.03 * (level("blockGrab2") + level("blockGrab3")),
      gold: 0.05 * level("candyGrab1") + 0.03 * (level("candyGrab2") + level("candyGrab3")),
      gems: 0.05 * level("sparkleGrab"),
    },
    hunterGather: 0.03 * level("hunterGather"),
    tierCarry: { 1: 0.05 * level("crawlerPockets"), 2: 0, 3: 0.03 * level("t3Pockets"), 4: 0 },
    hunterCarry: 0.05 * level("hunterPockets"),
    buildSpeed: 0.02 * (level("build1") + level("build2") + level("build3")),
    researchSpeed: 0.02 * (level("study1") + level("study2")),
    protection: 0.05 * (level("cookieJars") + level("cookieJars2")),
    hideout: 0.05 * (level("blanketForts") + level("blanketForts2")),
    sleepover: SLEEPOVER_PER_LEVEL * level("sleepover"),
    guardSize:
      300 * level("defenderCap1") +
      500 * level("defenderCap2") +
      800 * level("defenderCap3") +
      400 * level("cityDefender") +
      100 * inBiomes("Guards"),
    rallySize:
      300 * level("rallyCap1") +
      500 * level("rallyCap2") +
      700 * level("rallyCap3") +
      900 * level("rallyCap4") +
      400 * level("cityRally") +
      150 * inBiomes("Rally"),
    healSpeed: { 1: 0, 2: 0, 3: 0.05 * level("t3Healing"), 4: 0.05 * level("t4Healing") },
    huntLevel: 1 + level("hunt1") + level("hunt2") + level("hunt3"),
    titanLevel: level("titan1") + level("titan2") + level("titan3"),
    gemLevel: level("sparkle1") + level("sparkle2") + level("sparkle3"),
    monsterPower: 0.03 * level("monsterSlayer"),
    monsterLoot: 0.05 * level("treasureHunter"),
    brewRate: 0.1 * level("milkMaker") + 0.05 * (level("milkMaker2") + level("milkMaker3")),
    brewCap:
      100 * level("biggerBottles") + 50 * (level("biggerBottles2") + level("biggerBottles3")),
    brewEfficiency: 0.01 * (level("milkSipper") + level("milkSipper2") + level("milkSipper3")),
    maxDamage: level("maxDamage1") + level("maxDamage2") + level("maxDamage3"),
    hunterMaxDamage: level("hunterDamage"),
    hunterTitanDamage: 0.1 * level("hunterTitanDamage"),
    titanPower: 0.03 * (level("titanBonus1") + level("titanBonus2") + level("titanBonus3")),
    hunterMarchSpeed: 0.02 * level("hunterSpeed"),
    freeSpeedMinutes: level("freeSpeed1") + level("freeSpeed2") + level("freeSpeed3"),
    foodProduction: 0.02 * (level("food1") + level("food2") + level("food3")),
    oreProduction: 0.02 * (level("ore1") + level("ore2") + level("ore3")),
    teleportSpeed: 0.05 * level("balloonSpeed"),
    heroXp: 0.1 * level("heroTraining"),
    leadership: 0.01 * level("leadership"),
    biome: { grass: biome("grass"), mud: biome("mud"), swamp: biome("swamp"), lava: biome("lava") },
  };
}

/** A player's effects: lessons, little buildings, and what heroes and buddies add. */
export function researchEffects(
  research?: LessonLevels | null,
  little?: readonly { type: string; level: number }[] | null,
  heroFx?: Readonly<Record<string, unknown>> | null,
): Effects {
  // The record is new on each call, so the additions below leave the caller's objects as they are.
  const fx = lessonEffects(research ?? {});
  // Each little building counts by itself, so two of one type add twice. A type without a row in
  // the table is passed over.
  for (const { type, level } of little ?? []) {
    const row = ownRow(LITTLE_BUILDINGS, type);
    if (row)
      raise(
        fx,
        row.effect,
        row.effect === "buddySlots" ? buddyBenchSlots(level) : row.perLevel * level,
      );
  }
  for (const [key, value] of Object.entries(heroFx ?? {})) {
    // The values are of unknown type, so texts, nulls and nested records are skipped before they
    // can reach a sum.
    if (typeof value !== "number") continue;
    // Some keys stand for the power in a biome. They are looked up first because that number lies
    // inside `biome`, where raise would not find it.
    const biome = ownRow(BUDDY_FX_BIOME, key);
    if (biome) fx.biome[biome].power += value;
    else raise(fx, key, value);
  }
  return fx;
}

/** Adds to a plain number of the record; other names, which newer servers may send, do nothing. */
function raise(fx: Effects, field: string, value: number) {
  // The cast allows a lookup by any name, and the type check below keeps nested records such as
  // `tier` from being overwritten. With { attack: 0.05, other: 1 }, attack goes from 0 to 0.05 and
  // no field `other` appears.
  const numbers = fx as unknown as Record<string, unknown>;
  const before = numbers[field];
  if (typeof before === "number") numbers[field] = before + value;
}
