/*
 * Tells whether a player's lessons allow a target of this level, and if not, which lesson to learn
 * next.
 */
import type { WorldObject } from "@/client/records/world";
import {
  type Effects,
  LEVEL_LESSONS,
  RESEARCH,
  isTitan,
  isTreasurePile,
  isVisitor,
  nextLevelLesson,
} from "@/rules";

function limitOn({ kind, subtype }: WorldObject): keyof typeof LEVEL_LESSONS {
  if (kind === "monster") {
    // A titan that is a visitor goes by the limit for hunting, like a common monster.
    return isTitan(subtype) && !isVisitor(subtype) ? "titanLevel" : "huntLevel";
  }
  return subtype === "gems" ? "gemLevel" : "gatherLevel";
}

/** Why the player's lessons don't reach a target yet, or null when they do. */
export function lessonLock(
  target: WorldObject,
  fx: Effects,
  research: Record<string, number>,
): string | null {
  const limit = limitOn(target);
  // Treasure piles are open at any level. A limit of 5 includes level 5 and locks level 6.
  if (isTreasurePile(target.subtype) || target.level <= fx[limit]) return null;
  const lesson = nextLevelLesson(limit, research);
  return lesson
    ? `Learn ${RESEARCH[lesson].name} in the Research Lab for level ${target.level}`
    : `Level ${target.level} is out of reach`;
}
