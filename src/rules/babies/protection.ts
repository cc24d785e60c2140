import type { ResourceType } from "../resources";
import type { Troops, TroopType } from "./troops";

/** What a pillow fight cannot take of each lootable resource. */
export function protectedAmount(keepLevel: number, _resource: ResourceType, bonus = 0): number {
  return Math.round(3000 * 1.4 ** (Math.max(1, keepLevel) - 1) * (1 + bonus));
}

export function wallDefenseMultiplier(wallLevel: number): number {
  return 1 + 0.06 * wallLevel;
}

/** Babies that the Blanket Fort keeps from being lost. */
export function hideoutCapacity(wallLevel: number, bonus = 0): number {
  if (wallLevel <= 0) return 0;
  const share = (Math.min(wallLevel, 25) / 25) ** 2.5;
  return Math.round((300000 * share * (1 + bonus)) / 10) * 10;
}

/**
 * The Blanket Fort saves babies from a lost fight until as many as it holds have come through,
 * the ones that were never lost included.
 */
export function hideFromLosses(
  troops: Partial<Troops>,
  losses: Partial<Troops>,
  capacity: number,
): { losses: Partial<Troops>; hidden: number } {
  const total = sum(troops);
  const lost = sum(losses);
  const hidden = Math.min(lost, Math.max(0, Math.min(capacity, total) - (total - lost)));
  if (hidden === 0) return { losses, hidden: 0 };

  const kinds = Object.entries(losses).map(([kind, count]) => {
    const saved = Math.floor((count * hidden) / lost);
    return { kind: kind as TroopType, count, saved };
  });
  let left = kinds.reduce((rest, { saved }) => rest - saved, hidden);
  for (const row of [...kinds].sort((a, b) => b.count - a.count)) {
    if (left > 0 && row.count > row.saved) {
      row.saved += 1;
      left -= 1;
    }
  }
  return {
    losses: Object.fromEntries(kinds.map(({ kind, count, saved }) => [kind, count - saved])),
    hidden: hidden - left,
  };
}

const sum = (troops: Partial<Troops>) =>
  Object.values(troops).reduce((total, count) => total + count, 0);
