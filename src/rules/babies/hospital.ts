import { balance } from "../balance";
import { canAfford, emptyResources, emptyTroops } from "../buildings/costs";
import { RESOURCE_TYPES, type Resources } from "../resources";
import { troopCount } from "../trips/trips";
import { TROOP_TYPES, TROOPS, type Troops } from "./troops";

/** Shares of a side's babies that a pillow fight hurts or loses. */
export const PVP_CASUALTIES = {
  attackerWon: { injured: 0, dead: 0 },
  attackerLost: { injured: 0.6, dead: 0.1 },
  defenderWon: { injured: 0.4, dead: 0 },
  defenderLost: { injured: 0.7, dead: 0.1 },
};
export type PvpOutcome = keyof typeof PVP_CASUALTIES;

/** The most hurt babies of a side, and the most lost ones. */
export const PVP_LOSS_CAP = 30_000;
export const FREE_HEAL_EVERY_MS = 4 * 3_600_000;

type SomeTroops = Partial<Troops>;

/** The babies left when some are taken away. */
function without(troops: SomeTroops, taken: Troops): Troops {
  const left = emptyTroops();
  for (const kind of TROOP_TYPES) left[kind] = Math.max(0, (troops[kind] ?? 0) - taken[kind]);
  return left;
}

export function troopTotal(troops: SomeTroops): number {
  return troopCount(troops);
}

/** Some of the babies, taken fairly from every kind. */
export function spreadTroops(troops: SomeTroops, n: number): Troops {
  const total = troopTotal(troops);
  const wanted = Math.max(0, Math.min(Math.round(n), total));
  const spread = emptyTroops();
  if (wanted === 0) return spread;

  const count = (kind: keyof Troops) => troops[kind] ?? 0;
  for (const kind of TROOP_TYPES) spread[kind] = Math.floor((count(kind) * wanted) / total);
  let missing = wanted - troopTotal(spread);
  const largestFirst = [...TROOP_TYPES].sort((a, b) => count(b) - count(a));
  for (const kind of largestFirst) {
    if (missing === 0) break;
    if (spread[kind] >= count(kind)) continue;
    spread[kind]++;
    missing--;
  }
  return spread;
}

/**
 * What a pillow fight does to one side's babies. The Blanket Fort keeps some from being lost, though
 * not from being hurt; hurt babies without a hospital bed are lost after all.
 */
export function pvpCasualties(
  troops: SomeTroops,
  outcome: PvpOutcome,
  hospitalRoom: number,
  protectedCount = 0,
): { injured: Troops; dead: Troops; hidden: number } {
  const total = troopTotal(troops);
  const rates = PVP_CASUALTIES[outcome];

  const inFort = Math.min(Math.max(0, Math.floor(protectedCount)), total);
  const exposed = without(troops, spreadTroops(troops, inFort));
  const doomed = Math.min(Math.round(total * rates.dead), PVP_LOSS_CAP);
  const lost = Math.min(doomed, total - inFort);
  const dead = spreadTroops(exposed, lost);

  const remaining = without(troops, dead);
  const hurt = Math.min(Math.round(total * rates.injured), PVP_LOSS_CAP, total - lost);
  const inBed = Math.min(hurt, Math.max(0, hospitalRoom));
  const injured = spreadTroops(remaining, inBed);

  const overflow = Math.min(hurt - inBed, PVP_LOSS_CAP - lost);
  const alsoDead = spreadTroops(without(remaining, injured), overflow);
  for (const kind of TROOP_TYPES) dead[kind] += alsoDead[kind];
  return { injured, dead, hidden: doomed - lost };
}

/** Hurt babies that the Baby Hospital holds. */
export function hospitalCapacity(level: number): number {
  return level > 0 ? Math.round((2000 * 1.2 ** (level - 1)) / 100) * 100 : 0;
}

/** The hurt babies that a heal takes: the highest tiers first. */
export function healPick(injured: SomeTroops, count: number): Troops {
  const pick = emptyTroops();
  let left = Math.max(0, Math.floor(count));
  for (const kind of [...TROOP_TYPES].sort((a, b) => TROOPS[b].tier - TROOPS[a].tier)) {
    pick[kind] = Math.min(left, injured[kind] ?? 0);
    left -= pick[kind];
  }
  return pick;
}

export function healCost(troops: SomeTroops): Resources {
  const { healShare } = balance().hospital;
  const total = emptyResources();
  for (const kind of TROOP_TYPES) {
    for (const type of RESOURCE_TYPES) {
      total[type] += Math.ceil((TROOPS[kind].cost[type] ?? 0) * (troops[kind] ?? 0) * healShare);
    }
  }
  return total;
}

/** The cost of a heal whose first babies are free: the dearest ones. */
export function healCostAfterFree(injured: SomeTroops, count: number, freeLeft: number): Resources {
  return healCost(without(healPick(injured, count), healPick(injured, Math.min(freeLeft, count))));
}

/** `healSpeedByTier` is the player's effect of that name. */
export function healTimeSec(
  troops: SomeTroops,
  hospitalLevel: number,
  speed: number,
  healSpeedByTier?: Readonly<Record<number, number>>,
): number {
  const training = TROOP_TYPES.reduce((sum, kind) => {
    const { trainTimeSec, tier } = TROOPS[kind];
    return sum + (trainTimeSec * (troops[kind] ?? 0)) / (1 + (healSpeedByTier?.[tier] ?? 0));
  }, 0);
  const base = training * balance().hospital.healShare;
  return Math.max(1, Math.round(base / (1 + 0.05 * Math.max(0, hospitalLevel - 1)) / speed));
}

/** The most hurt babies that the player can pay for. */
export function maxHealable(injured: SomeTroops, resources: Resources, freeLeft = 0): number {
  let least = 0;
  let most = troopTotal(injured);
  while (least < most) {
    const middle = Math.ceil((least + most) / 2);
    if (canAfford(resources, healCostAfterFree(injured, middle, freeLeft))) least = middle;
    else most = middle - 1;
  }
  return least;
}

/** The free heals after some are used; `resetsAt` is 0 once their time is over. */
export function freeHealLeft(
  left: number,
  windowStart: number,
  used: number,
  now: number,
): { left: number; resetsAt: number } {
  const resetsAt = windowStart + FREE_HEAL_EVERY_MS;
  if (now >= resetsAt) return { left, resetsAt: 0 };
  return { left: Math.max(0, left - used), resetsAt };
}
