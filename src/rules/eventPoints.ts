import { promoteCost } from "./costs";
import { loadWeight } from "./gathering";
import type { Resources } from "./resources";
import { TROOPS, type TroopType } from "./troops";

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
