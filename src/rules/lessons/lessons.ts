import { TROOPS, type TroopType } from "../babies/troops";
import { groupDigits } from "../numbers";
import { BIOMES, type Biome } from "../world/biomes";
import {
  RESEARCH,
  RESEARCH_CATEGORIES,
  type LessonDef,
  type LessonRequirement,
} from "./lessonTable";

/** A player's lesson levels by lesson key; a missing lesson is at level 0. */
export type LessonLevels = Readonly<Record<string, number>>;

export const VISIBLE_RESEARCH_CATEGORIES = RESEARCH_CATEGORIES.filter(({ hidden }) => !hidden);

/** The faces that mastering a biome gives. */
export const BIOME_MASTERY_AVATARS: Readonly<Record<Biome, string>> = {
  grass: "grassMaster",
  mud: "mudMaster",
  swamp: "swampMaster",
};

/** The lessons that raise each limit on what a player may tickle or gather, in order. */
export const LEVEL_LESSONS = {
  huntLevel: ["hunt1", "hunt2", "hunt3"],
  titanLevel: ["titan1", "titan2", "titan3"],
  gatherLevel: ["gather1", "gather2", "gather3"],
  gemLevel: ["sparkle1", "sparkle2", "sparkle3"],
} as const;

export function researchCategoryHidden(category: string): boolean {
  return !VISIBLE_RESEARCH_CATEGORIES.some(({ key }) => key === category);
}

/** The lessons that must have reached a level before this one can be studied. */
export function requirementsOf({ requires = [] }: LessonDef): readonly LessonRequirement[] {
  return "research" in requires ? [requires] : requires;
}

export function masteryKey(biome: Biome): string {
  return `${biome}Mastery`;
}

export function biomeMasteries(research: LessonLevels): Biome[] {
  return BIOMES.filter((biome) => research[masteryKey(biome)] >= 1);
}

/** The lesson that unlocks a kind of baby, if it takes one. */
export function troopResearch(kind: TroopType): string | undefined {
  return Object.keys(RESEARCH).find((id) => RESEARCH[id].unlocksTroops?.includes(kind));
}

export function troopUnlocked(
  kind: TroopType,
  barracksLevel: number,
  research: LessonLevels,
): boolean {
  if (TROOPS[kind].barracksLevel > barracksLevel) return false;
  const lesson = troopResearch(kind);
  return !lesson || research[lesson] >= 1;
}

/** The lesson to study next for a higher limit, or null when nothing raises it further. */
export function nextLevelLesson(
  kind: keyof typeof LEVEL_LESSONS,
  research: LessonLevels = {},
): string | null {
  return LEVEL_LESSONS[kind].find((id) => (research[id] ?? 0) < RESEARCH[id].maxLevel) ?? null;
}

/** The Research Lab level that a lesson's level needs. */
export function researchUniversityLevel(id: string, level: number): number {
  const [start, step] = RESEARCH[id].university;
  return Math.floor(start + step * (level - 1));
}

/** How far up the shared curves of time and power a lesson's level stands; may exceed 25. */
export function researchDepth(id: string, level: number): number {
  const [start, step] = RESEARCH[id].university;
  return Math.ceil(start + Math.min(1, 4 * step) * (level - 1));
}

/** How much a lesson gives in all at a level, and of what: its text for one level, multiplied. */
export function researchGain(id: string, level: number): { value: string; label: string } {
  const { perLevel } = RESEARCH[id];
  const match = /^\+(\d+(?:\.\d+)?)(%?) (.*)$/.exec(perLevel);
  if (!match) return { value: "", label: perLevel };
  const [, amount, percent, label] = match;
  const total = Math.round(Number(amount) * level * 100) / 100;
  return { value: `+${groupDigits(total)}${percent}`, label };
}

/** The same as one text. */
export function researchBonus(id: string, level: number): string {
  const { value, label } = researchGain(id, level);
  return value ? `${value} ${label}` : label;
}

/** Why a lesson's next level cannot be studied, or null when the lesson tree allows it. */
export function researchBlocker(
  id: string,
  research: LessonLevels,
  labLevel: number,
): string | null {
  const lesson = RESEARCH[id];
  const next = (research[id] ?? 0) + 1;
  if (next > lesson.maxLevel) return "Fully researched";
  if (lesson.comingSoon || researchCategoryHidden(lesson.category)) return "Coming soon";
  const lab = researchUniversityLevel(id, next);
  if (labLevel < lab) return `Requires Research Lab level ${lab}`;
  const missing = requirementsOf(lesson).find(
    ({ research: needed, level }) => (research[needed] ?? 0) < level,
  );
  return missing ? `Requires ${RESEARCH[missing.research].name} Lv ${missing.level}` : null;
}
