/*
 * Turns a hero's numbers into short lines for display: the way to the next level, and the bonus
 * with the lands where it counts. Both take their figures from the shared rules.
 */
import type { Hero } from "@/client/records/player";
import {
  BIOME_INFO,
  HERO_MAX_LEVEL,
  heroLevelCap,
  heroStrength,
  heroTemplate,
  heroXpForLevel,
} from "@/rules";
import { formatNumber } from "./format";

/** A hero's way to the next level; without a fraction at the highest one. */
export function heroProgress({ level, xp, tier }: Hero): { fraction?: number; text: string } {
  // Comes first, so that no XP is asked for a level beyond the highest.
  if (level >= HERO_MAX_LEVEL) return { text: "Max level" };
  const base = heroXpForLevel(level);
  // XP counts from the hero's start: with 1000 at level 5, whose base is 919, the text shows 81 of
  // 394.
  const needed = heroXpForLevel(level + 1) - base;
  const fraction = (xp - base) / Math.max(1, needed);
  const text =
    level >= heroLevelCap(tier)
      ? `Lv ${level} is the top of Tier ${tier}: clip on rattles to tier up`
      : `${formatNumber(xp - base)} / ${formatNumber(needed)} XP to Lv ${level + 1}`;
  return { fraction, text };
}

export function heroBonusText(hero: Hero, leadership: number): string {
  const percent = Math.round(100 * heroStrength(hero.template, hero, leadership));
  const { affinity } = heroTemplate(hero.template);
  const land =
    affinity === "all"
      ? "every land"
      : `${BIOME_INFO[affinity].emoji} ${BIOME_INFO[affinity].name}`;
  return `+${percent}% strength & toughness in ${land}`;
}
