import { TROOPS, type TroopType } from "../babies/troops";
import { promoteCost } from "../buildings/costs";
import type { Resources } from "../resources";
import { loadWeight } from "../trips/gathering";

export const BABYSIT_MAX_HOURS = 12;
export const HERO_POINTS_PER_SHARD = 50;
export const HERO_POINTS_PER_RATTLE = 300;

/** Points for babies trained, or promoted from another kind. */
export function trainingEventPoints(troop: TroopType, count: number, from?: TroopType): number {
  const cost = from ? promoteCost(from, troop, 1) : TROOPS[troop].cost;
  return Math.round((loadWeight(cost) * count) / 10);
}

export function gatheringEventPoints(load: Partial<Resources>): number {
  return Math.round(loadWeight(load));
}

export function powerEventPoints(power: number): number {
  return Math.round(power);
}

/** One point for each treat brought home, whatever its kind. */
export function haulEventPoints(load: Partial<Resources>): number {
  return Math.round((load.food ?? 0) + (load.ore ?? 0) + (load.gold ?? 0));
}

/** The power that babies gain over the kind they grew out of. */
export function trainingPower(
  troop: TroopType,
  count: number,
  from = TROOPS[troop].upgradeFrom,
): number {
  return (TROOPS[troop].power - (from ? TROOPS[from].power : 0)) * count;
}

/** Points for treats sent to clan mates. */
export function supplyEventPoints(load: Partial<Resources>): number {
  return Math.round(((load.food ?? 0) + 2 * (load.ore ?? 0) + 10 * (load.gold ?? 0)) / 10);
}

/** Points for babies of this power that guard a clan mate. */
export function babysitEventPoints(power: number, hours: number): number {
  return Math.round((power * Math.min(BABYSIT_MAX_HOURS, Math.max(0, hours))) / 10);
}

/** Points for a hero's XP, the stickers that ranked it up and the rattles clipped on. */
export function heroEventPoints(gain: { xp?: number; shards?: number; rattles?: number }): number {
  return (
    Math.round((gain.xp ?? 0) / 10) +
    (gain.shards ?? 0) * HERO_POINTS_PER_SHARD +
    (gain.rattles ?? 0) * HERO_POINTS_PER_RATTLE
  );
}
