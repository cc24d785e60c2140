import { balance } from "../balance";
import type { Effects } from "../lessons/effects";

const HOUR_MS = 3600000;

export function brewCap(fx?: Partial<Effects>): number {
  return balance().milk.cap + (fx?.brewCap ?? 0);
}

export function brewPerHour(fx?: Partial<Effects>): number {
  return balance().milk.perHour * (1 + (fx?.brewRate ?? 0));
}

/** The milk in the bottle at a moment after `brewAt`. Cartons may have filled it above its cap. */
export function currentBrew(
  brew: number,
  brewAt: number,
  now: number,
  cap: number,
  perHour: number,
  gameSpeed: number,
): number {
  if (brew >= cap) return brew;
  return Math.min(cap, brew + (perHour * gameSpeed * Math.max(0, now - brewAt)) / HOUR_MS);
}

/** Milk that one tickle drinks. */
export function brewCost(strength: number, fx?: Partial<Effects>): number {
  const { tickleMilk, tickleMilkPerLevel } = balance().monsters;
  const milk = tickleMilk + tickleMilkPerLevel * (Math.max(1, strength) - 1);
  return Math.max(1, Math.round(milk * (1 - (fx?.brewEfficiency ?? 0))));
}
