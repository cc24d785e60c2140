/*
 * Derives plain display data from a hero, the player's items and the device's badge settings. The
 * exported functions hold no state and don't depend on each other, so they can be called in any
 * order. A badge setting that is off only zeroes `alert`; the value, the caption and the fill stay
 * as they are. Limits and costs come from the rules module.
 */
import type { DeviceSettings } from "@/client/phone/deviceSettings";
import type { Hero, PlayerState } from "@/client/records/player";
import {
  feastsUntilFull,
  HERO_MAX_LEVEL,
  HERO_MAX_RANK,
  HERO_MAX_TIER,
  HERO_RELIC_SLOTS,
  heroLevelCap,
  heroRankCost,
  heroTemplate,
  heroXpForLevel,
  relicSlotLevel,
} from "@/rules";
import { formatCompact, unbroken } from "@/ui/text/format";
import { heroProgress } from "@/ui/text/heroTexts";
import { cakesFor } from "../feeding/cakes";
import { otherGrower, rattleSlots } from "../growth/rattles";

type Player = Pick<PlayerState, "items" | "heroes">;
type Badges = Pick<DeviceSettings, "badgeRank" | "badgeTier" | "badgeLevel">;

// The three ways in which a hero grows: where it stands, how far the next step is, and in `alert` how much
// of it can be done now.

export function rankTrack(hero: Hero, { items }: Player, { badgeRank }: Badges) {
  const { template, rank } = hero;
  const value = `Rank ${rank}`;
  // Leaves before a cost is asked for a rank beyond the last one.
  if (rank >= HERO_MAX_RANK) return { value, caption: "Max rank", alert: 0, progress: 1 };
  const stickers = items[heroTemplate(template).shard] ?? 0;
  const cost = heroRankCost(rank);
  // With 25 stickers and a cost of 10, `alert` is 2 and `progress` is 2.5, so `progress` can go
  // beyond 1.
  return {
    value,
    caption: `Stickers: ${stickers}/${cost}`,
    alert: badgeRank ? Math.floor(stickers / cost) : 0,
    progress: stickers / cost,
  };
}

export function rattleTrack(hero: Hero, { items, heroes }: Player, { badgeTier }: Badges) {
  const { tier, relics, evolveUntil } = hero;
  const max = tier >= HERO_MAX_TIER;
  const canClip = rattleSlots(hero, items, !!evolveUntil).some(({ state }) => state === "ready");
  // Full slots alone don't do: a running growth of this hero, or another hero found by
  // `otherGrower`, holds it back.
  const canGrow = !max && relics >= HERO_RELIC_SLOTS && !evolveUntil && !otherGrower(heroes, hero);
  return {
    value: `Tier ${tier}`,
    caption: rattleCaption(hero),
    alert: badgeTier && (canClip || canGrow) ? 1 : 0,
    filled: max ? HERO_RELIC_SLOTS : relics,
    canClip,
  };
}

function rattleCaption({ tier, relics, evolveUntil }: Hero): string {
  if (tier >= HERO_MAX_TIER) return "Max tier";
  // Tested before the full slots, or a growing hero whose slots are still full would read as
  // ready.
  if (evolveUntil) return "🌱 Growing…";
  if (relics >= HERO_RELIC_SLOTS) return "Ready to tier up!";
  const next = relicSlotLevel(tier, relics);
  return `Rattles ${unbroken(`${relics}/${HERO_RELIC_SLOTS} · next Lv ${next}`)}`;
}

export function feedTrack(
  hero: Hero,
  { items }: Player,
  { badgeLevel }: Badges,
  cakeBonus: number,
) {
  const { template, level, tier, xp } = hero;
  const hungry = feastsUntilFull(xp, tier, cakeBonus) > 0;
  // Adds up the counts of all cakes that suit this hero; a cake without an entry counts as 0.
  const cakes = cakesFor(template, items).reduce((sum, cake) => sum + (items[cake] ?? 0), 0);
  const nextAt = heroXpForLevel(level + 1);
  return {
    value: `Level ${level}/${heroLevelCap(tier)}`,
    caption:
      level >= HERO_MAX_LEVEL ? "Max level" : `XP: ${formatCompact(xp)}/${formatCompact(nextAt)}`,
    alert: badgeLevel && hungry ? cakes : 0,
    progress: heroProgress(hero).fraction ?? 1,
  };
}
