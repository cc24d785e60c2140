import {
  SPECIALTY_BONUS,
  TROOP_TYPES,
  TROOPS,
  type Specialty,
  type Troops,
  type TroopType,
} from "../babies/troops";
import { balance } from "../balance";
import { emptyTroops } from "../buildings/costs";
import type { Effects } from "../lessons/effects";
import { ownRow } from "../lookup";
import { RESOURCE_INFO } from "../resources";
import { isTreasurePile } from "../world/treasure";
import { troopCarry } from "./gathering";
import { huntMaxBonus, huntPower, huntPowerFor, isTitan, monsterStrength } from "./hunting";

/** The babies that count half again as much against each kind of target. */
export const TARGET_SPECIALTY: Readonly<Record<string, Specialty>> = {
  monster: "hunter",
  castle: "attacker",
  node: "hunter",
  crib: "hunter",
};

const specialtyFactor = (kind: TroopType, targetKind: string) => {
  const { specialty } = TROOPS[kind];
  return specialty && specialty === ownRow(TARGET_SPECIALTY, targetKind) ? SPECIALTY_BONUS : 1;
};

/** What one baby is worth against a kind of target. */
export function troopScore(kind: TroopType, targetKind: string): number {
  return TROOPS[kind].power * specialtyFactor(kind, targetKind);
}

/** The kinds of baby, best first. Other Playhouses are won by attack, all else by power. */
export function strongestFirst(targetKind: string): TroopType[] {
  const worth = (kind: TroopType) =>
    targetKind === "castle"
      ? TROOPS[kind].attack * specialtyFactor(kind, targetKind)
      : troopScore(kind, targetKind);
  return [...TROOP_TYPES].sort((a, b) => worth(b) - worth(a));
}

/** Takes one kind after the other until no more babies fit. */
export function fillMarch(
  have: Partial<Troops>,
  limit: number,
  kinds: readonly TroopType[],
): Troops {
  const march = emptyTroops();
  let room = limit;
  for (const kind of kinds) {
    march[kind] = Math.min(have[kind] ?? 0, room);
    room -= march[kind];
  }
  return march;
}

/** The strongest group that fits on a trip. */
export function strongestMarch(have: Partial<Troops>, limit: number, targetKind: string): Troops {
  return fillMarch(have, limit, strongestFirst(targetKind));
}

/** The smallest group that tickles a monster as hard as it can be tickled, or the strongest. */
export function huntMarch(
  have: Partial<Troops>,
  limit: number,
  monster: { subtype: string; level: number; amount: number },
  bonus: number,
  fx: Effects,
): Troops {
  const { subtype, level, amount } = monster;
  const strongest = strongestMarch(have, limit, "monster");
  const giant = isTitan(subtype);
  const extraMax = huntMaxBonus(fx, strongest, giant, subtype);
  const { minDamage, maxDamage } = giant ? balance().giants : balance().monsters;
  const damage = Math.min(amount, maxDamage + extraMax);
  const needed = huntPowerFor(monsterStrength(subtype, level), damage, giant, extraMax);
  if (huntPower(strongest, bonus, fx) <= needed) return strongest;

  const march = emptyTroops();
  const kinds = strongestFirst("monster").filter((kind) => strongest[kind] > 0);
  let missing = needed;
  for (const kind of kinds) {
    if (missing <= 0) break;
    // power is rounded for a whole group
    const each = huntPower({ [kind]: 1000 }, bonus, fx) / 1000;
    march[kind] = Math.min(strongest[kind], Math.ceil(missing / each));
    missing -= march[kind] * each;
  }
  // the highest damage counted on a Bug Catcher
  if (damage > minDamage && huntMaxBonus(fx, march, giant, subtype) < extraMax) {
    march[kinds.find((kind) => TROOPS[kind].specialty === "hunter")!]++;
  }
  while (huntPower(march, bonus, fx) < needed) {
    march[kinds.find((kind) => march[kind] < strongest[kind])!]++;
  }
  return march;
}

/** The kinds of baby that carry most, first; of equals, those who gather faster. */
export function carriersFirst(): TroopType[] {
  const hunts = (kind: TroopType) => Number(TROOPS[kind].specialty === "hunter");
  return [...TROOP_TYPES].sort((a, b) => TROOPS[b].load - TROOPS[a].load || hunts(b) - hunts(a));
}

/** Just enough carriers to empty a node; one baby where there is nothing to carry. */
export function gatherMarch(
  have: Partial<Troops>,
  limit: number,
  node: { subtype: string; amount: number },
  fx: Effects,
): Troops {
  const weight = ownRow(RESOURCE_INFO, node.subtype)?.weight ?? 1;
  let load = isTreasurePile(node.subtype) ? 0 : Math.max(0, Math.ceil(node.amount)) * weight;
  let room = limit;
  const march = emptyTroops();
  for (const kind of carriersFirst()) {
    if (load <= 0 && room < limit) break;
    const carry = troopCarry(kind, fx);
    const wanted = Math.max(1, Math.ceil(load / carry));
    march[kind] = Math.min(have[kind] ?? 0, room, wanted);
    room -= march[kind];
    load -= march[kind] * carry;
  }
  return march;
}
