import type { PlayerState } from "@/client/records/player";
import {
  healCostAfterFree,
  healPick,
  healTimeSec,
  hospitalCapacity,
  maxHealable,
  troopTotal,
  type Effects,
  type Resources,
} from "@/rules";
import { firstShort } from "@/ui/popups/needs";

type Patient = Pick<PlayerState, "buildings" | "injured" | "freeHeal" | "gameSpeed">;

/** What the Baby Hospital can do for the hurt babies, `picked` being how many the player wants healed. */
export function healPlan(
  { buildings, injured, freeHeal, gameSpeed }: Patient,
  have: Resources,
  { healSpeed }: Pick<Effects, "healSpeed">,
  picked: number,
  now: number,
) {
  const level = buildings.hospital ?? 0;
  const capacity = hospitalCapacity(level);
  const { left, resetsAt } = freeHeal;
  const free = resetsAt && resetsAt <= now ? capacity : left;
  const most = maxHealable(injured, have, free);
  const count = Math.min(picked, most);
  // with nobody picked, the price of one baby
  const priced = Math.max(count, 1);
  const cost = healCostAfterFree(injured, priced, free);
  return {
    hurt: troopTotal(injured),
    capacity,
    free,
    /** When the free heals come back. */
    freeInMs: Math.max(0, resetsAt - now),
    most,
    count,
    cost,
    timeSec: healTimeSec(healPick(injured, priced), level, gameSpeed, healSpeed),
    short: most === 0 ? firstShort(cost, have) : null,
  };
}
