/*
 * Turns buildings, lessons and babies into the single power number that playerPower returns. For
 * buildings and lessons, sumLevels walks from level 1 up to the current one and adds what each
 * level is worth, so level 0 or a missing entry adds nothing. Babies add their count times the
 * power in their row. The curve, shares and unlock amounts are read through balance() during the
 * call, so a result follows the tuning in force and can change without a level changing.
 */
import { balance } from "../balance";
import { BUILDING_TYPES, type BuildingType } from "../buildings/buildings";
import { researchDepth } from "../lessons/lessons";
import { RESEARCH } from "../lessons/lessonTable";
import { ownRow } from "../lookup";
import { TROOP_TYPES, TROOPS, type Troops } from "./troops";

/** The share of the power curve that a level of each building is worth. */
export const BUILDING_POWER_SHARE: Record<BuildingType, number> = {
  keep: 1,
  barracks: 0.5,
  university: 0.5,
  wall: 0.4,
  heroHouse: 0.3,
  hospital: 0.3,
  clanHall: 0.2,
  buddyHall: 0.2,
  mill: 0.2,
  quarry: 0.2,
};

function powerCurve(level: number): number {
  const [first, last] = balance().power.playhouse;
  // Grows by the same factor per level: the exponent is 0 at level 1, which gives first, and 1 at
  // level 25, which gives last. Higher levels stay at last.
  return first * (last / first) ** ((Math.min(level, 25) - 1) / 24);
}

/** Rounded to two digits, as players read it. */
function twoDigits(value: number): number {
  if (value < 100) return Math.round(value);
  // Two leading digits are left over: for 1234 the log floors to 3, the unit is 100 and the result
  // is 12 * 100 = 1200.
  const unit = 10 ** (Math.floor(Math.log10(value)) - 1);
  return Math.round(value / unit) * unit;
}

export function playhouseLevelPower(level: number): number {
  return twoDigits(powerCurve(Math.max(1, level)));
}

/** The power that one level of a building adds. */
export function buildingLevelPower(type: BuildingType, level: number): number {
  if (level < 1) return 0;
  const share = balance().power.buildingShare[type] ?? BUILDING_POWER_SHARE[type];
  return twoDigits(share * powerCurve(level));
}

export function buildingPower(type: BuildingType, level: number): number {
  return sumLevels(level, (l) => buildingLevelPower(type, l));
}

/** The power that one level of a lesson adds. */
export function researchLevelPower(
  id: string,
  level: number,
  share = balance().power.lessonShare,
): number {
  const lesson = ownRow(RESEARCH, id);
  if (!lesson) return 0;
  const { unlocks } = balance().power;
  const tiers = (lesson.unlocksTroops ?? []).map((kind) => TROOPS[kind].tier);
  const unlockPower = Math.max(0, ...tiers.map((tier) => unlocks[tier] ?? 0));
  // A lesson that unlocks babies is worth its best tier's flat amount; share, milestone and depth
  // count only when there is none.
  if (unlockPower > 0) return unlockPower;
  return twoDigits(share * (lesson.milestone ? 3 : 1) * powerCurve(researchDepth(id, level)));
}

export function researchPower(levels: Readonly<Record<string, number>> = {}): number {
  return Object.entries(levels).reduce(
    (power, [id, level]) => power + sumLevels(level, (l) => researchLevelPower(id, l)),
    0,
  );
}

/** The power of babies as players see it, without any bonus. */
export function troopPower(troops: Partial<Troops>): number {
  return TROOP_TYPES.reduce((sum, kind) => sum + (troops[kind] ?? 0) * TROOPS[kind].power, 0);
}

export function playerPower(
  buildings: Partial<Record<BuildingType, number>>,
  troops: Partial<Troops>,
  research: Readonly<Record<string, number>> = {},
): number {
  let power = researchPower(research) + troopPower(troops);
  for (const type of BUILDING_TYPES) power += buildingPower(type, buildings[type] ?? 0);
  return Math.round(power);
}

function sumLevels(top: number, levelPower: (level: number) => number): number {
  let power = 0;
  for (let level = 1; level <= top; level++) power += levelPower(level);
  return power;
}
