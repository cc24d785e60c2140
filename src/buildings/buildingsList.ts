/*
 * Builds the rows of the buildings list from the player's levels, build queue and resources. Each
 * built type gets its level, its state and one line of text, and the rows are then sorted by
 * state.
 */
import type { PlayerState } from "@/client/records/player";
import { BUILDING_TYPES, upgradeBlocker, type BuildingType, type Resources } from "@/rules";
import { levelOf, ownJob } from "./bigBuilding";

export type BuildingEntry = {
  type: BuildingType;
  level: number;
  /** Under construction. */
  busy: boolean;
  /** Can grow at once. */
  ready: boolean;
  note: string;
};

/** Every built building: those that can grow first, then the one that grows. */
export function buildingsList(
  me: Pick<PlayerState, "buildings" | "buildQueue">,
  have: Resources,
): BuildingEntry[] {
  const entries = BUILDING_TYPES.filter((type) => levelOf(type, me) > 0).map((type) => {
    const level = levelOf(type, me);
    const busy = ownJob(type, me) !== null;
    const blocker = upgradeBlocker(type, me, have);
    const note = busy ? `Upgrading to Lv ${level + 1}` : (blocker ?? `Ready for Lv ${level + 1}`);
    return { type, level, busy, ready: !busy && !blocker, note };
  });
  const rank = ({ ready, busy }: BuildingEntry) => (ready ? 0 : busy ? 1 : 2);
  // The sort is stable, so rows of equal rank stay in the order of BUILDING_TYPES. It works in
  // place on the fresh array made above.
  return entries.sort((a, b) => rank(a) - rank(b));
}
