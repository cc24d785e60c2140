import type { Effects } from "../lessons/effects";
import { LEVEL_LESSONS, nextLevelLesson, type LessonLevels } from "../lessons/lessons";
import { RESEARCH } from "../lessons/lessonTable";
import type { TileBiome } from "../world/biomes";
import { isTreasurePile } from "../world/treasure";
import { isTitan, isVisitor } from "./hunting";

/** A Playhouse as it stands on the map. */
interface Castle {
  ownerId?: number | null;
  clanId?: number | null;
  shieldUntil?: number | null;
}

interface Lord {
  id: number;
  clan?: { id: number } | null;
}

export type CastleRelation = "own" | "clanMate" | "foreign";

export function castleRelation({ ownerId, clanId }: Castle, me: Lord): CastleRelation {
  if (ownerId === me.id) return "own";
  return me.clan && clanId === me.clan.id ? "clanMate" : "foreign";
}

export function isShielded({ shieldUntil }: Pick<Castle, "shieldUntil">, now: number): boolean {
  return (shieldUntil ?? 0) > now;
}

const bubbleBlocker = (castle: Castle, now: number) =>
  isShielded(castle, now) ? "This Playhouse is in a bubble" : null;

/** Why nobody can be sent to fight, rally against or peek at a Playhouse, or null. */
export function fightBlocker(castle: Castle, me: Lord, now: number): string | null {
  const relation = castleRelation(castle, me);
  if (relation === "own") return "That's your own Playhouse";
  if (relation === "clanMate") return "That's a clan mate";
  return bubbleBlocker(castle, now);
}

/** Why no treats can be sent to a Playhouse, or null. */
export function supplyBlocker(castle: Castle, me: Lord): string | null {
  return castleRelation(castle, me) === "clanMate" ? null : "You can only do this for clan mates";
}

/** Why no babies can be sent to guard a Playhouse, or null. */
export function guardBlocker(castle: Castle, me: Lord, now: number): string | null {
  return supplyBlocker(castle, me) ?? bubbleBlocker(castle, now);
}

/** Why the Playhouse can't float to a tile, or null when the balloon may lift off. */
export function floatBlocker(
  biome: TileBiome,
  me: {
    items: Readonly<Record<string, number>>;
    marches: readonly unknown[];
    teleport?: unknown;
  },
): string | null {
  if (biome === "lava") return "Nobody can live in the Lava Core: only the grumpiest monsters.";
  if (!me.items.teleport) {
    return "You need a Magic Balloon. They drop from monsters and come from daily quests.";
  }
  if (me.teleport) return "Your Playhouse is already floating away.";
  if (me.marches.length) return "Call all your babies home before the balloon can lift off.";
  return null;
}

interface WildTarget {
  kind: string;
  subtype: string;
  level: number;
}

/** The limit that lessons must raise for a monster or node; `nextLevelLesson` knows the lesson. */
export function targetLimit({ kind, subtype }: WildTarget): keyof typeof LEVEL_LESSONS {
  const giant = isTitan(subtype) && !isVisitor(subtype);
  if (kind === "monster") return giant ? "titanLevel" : "huntLevel";
  return subtype === "gems" ? "gemLevel" : "gatherLevel";
}

/** Why the player's lessons don't reach a monster or node yet, or null when they do. */
export function lessonLock(target: WildTarget, fx: Effects, research: LessonLevels): string | null {
  const limit = targetLimit(target);
  if (isTreasurePile(target.subtype) || target.level <= fx[limit]) return null;
  const lesson = nextLevelLesson(limit, research);
  return lesson
    ? `Learn ${RESEARCH[lesson].name} in the Research Lab for level ${target.level}`
    : `Level ${target.level} is out of reach`;
}

/** Whether babies would reach a rally's meeting place too late. The crib's rallies wait inside it. */
export function missesRally(
  rally: { inCrib: boolean; launchAt: number },
  tripSec: number,
  now: number,
): boolean {
  return !rally.inCrib && now + tripSec * 1000 > rally.launchAt;
}
