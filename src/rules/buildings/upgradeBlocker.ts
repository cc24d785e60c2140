import type { Resources } from "../resources";
import { BUILDING_TYPES, BUILDINGS, type BuildingType } from "./buildings";
import { needsFreePlot } from "./cityPlots";
import { buildCost, canAfford, keepBlockers } from "./costs";

interface Builder {
  buildings: Partial<Record<BuildingType, number>>;
  /** The running build job. */
  buildQueue?: unknown;
}

/** A building that the server leaves out holds the Playhouse up like any other ruin. */
const NOTHING_BUILT = Object.fromEntries(BUILDING_TYPES.map((type) => [type, 0]));

/** Why a building's next level cannot be started now; null when it can. */
export function upgradeBlocker(
  type: BuildingType,
  me: Builder,
  resources: Resources,
): string | null {
  const { comingSoon, maxLevel, unlockKeep } = BUILDINGS[type];
  const next = (me.buildings[type] ?? 0) + 1;
  const keep = me.buildings.keep ?? 0;
  if (comingSoon) return "Coming soon";
  if (next > maxLevel) return "Max level reached";
  if (keep < unlockKeep) return `Requires Playhouse level ${unlockKeep}`;
  if (type !== "keep" && next > keep) return "Upgrade your Playhouse first";
  if (type === "keep" && keepBlockers({ ...NOTHING_BUILT, ...me.buildings }).length > 0) {
    return `Every building must be Lv ${keep}`;
  }
  if (needsFreePlot(type, me)) return "No free plot: tickle a guardian off one first";
  if (me.buildQueue) return "Builders are busy";
  if (!canAfford(resources, buildCost(type, next))) return "Not enough resources";
  return null;
}
