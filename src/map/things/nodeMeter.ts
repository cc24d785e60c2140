import type { March } from "@/client/records/trips";
import type { WorldObject } from "@/client/records/world";
import { isTreasurePile, nodeAmount, titanPileGems, type ResourceType } from "@/rules";

/** How much is left on a node, from 0 to 1: the share at the start of its gathering, and at its end. */
export type Meter = { from: number; to: number; startsAt: number; endsAt: number };

const still = (share: number): Meter => ({ from: share, to: share, startsAt: 0, endsAt: 0 });

/** `march` is the trip that has taken the node. */
export function nodeMeter({ subtype, level, amount }: WorldObject, march?: March): Meter {
  const gathering = march?.phase === "gathering" ? march : null;
  const { phaseStartedAt: startsAt = 0, phaseEndsAt: endsAt = 0 } = gathering ?? {};
  // a pile gives nothing until it gives all
  if (isTreasurePile(subtype)) return gathering ? { from: 1, to: 0, startsAt, endsAt } : still(1);

  const full =
    subtype === "gems" ? titanPileGems(level) : nodeAmount(subtype as ResourceType, level);
  const most = Math.max(amount, full);
  if (!gathering) return still(amount / most);
  const taken = (gathering.gatherRate * (endsAt - startsAt)) / 1000;
  return { from: amount / most, to: (amount - taken) / most, startsAt, endsAt };
}

export function meterAt({ from, to, startsAt, endsAt }: Meter, now: number): number {
  "worklet";
  const way = Math.min(1, Math.max(0, (now - startsAt) / Math.max(1, endsAt - startsAt)));
  return Math.min(1, Math.max(0, from + (to - from) * way));
}
