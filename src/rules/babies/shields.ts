import { ITEMS, type ItemType } from "../items";

/** How long a Playhouse burns after a lost pillow fight. */
export const CASTLE_BURN_MS = 300000;

const MINUTE_MS = 60000;

export function shieldDurationMs(item: ItemType): number {
  return (ITEMS[item].shieldHours ?? 0) * 60 * MINUTE_MS;
}

/** Shields do not add up; a new one never shortens a longer one. */
export function shieldEndsAt(item: ItemType, shieldUntil: number, now: number): number {
  return Math.max(shieldUntil, now + shieldDurationMs(item));
}

/** Whether the shield that is up holds so long that this one would add less than a minute. */
export function longerShieldOn(item: ItemType, shieldUntil: number, now: number): boolean {
  return shieldEndsAt(item, shieldUntil, now) - shieldUntil < MINUTE_MS;
}

/** How long no shield can go up after a pillow fight; longer the smaller the Playhouse picked on. */
export function shieldLockMs(myKeep: number, targetLevel: number): number {
  const above = myKeep - targetLevel;
  if (above <= 0) return 10 * MINUTE_MS;
  return (above <= 2 ? 15 : 18) * MINUTE_MS;
}
