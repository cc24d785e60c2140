import type { PlayerState } from "@/client/records/player";
import {
  BUILDING_TYPES,
  BUILDINGS,
  buildCost,
  buildJobName,
  buildTimeSec,
  effectsOf,
  needsFreePlot,
  RESOURCE_INFO,
  RESOURCE_TYPES,
  tutorialJobSec,
  type BuildingType,
  type Resources,
  type ResourceType,
} from "@/rules";
import { formatCompact } from "@/ui/text/format";
import { levelOf } from "../bigBuilding";
import { upgradeGains, type Gain } from "../upgradeRules";

type City = Pick<PlayerState, "buildings" | "buildQueue">;
type Owner = Pick<PlayerState, "research" | "little" | "heroFx" | "gameSpeed">;

/** How long the next level takes; the tutorial's builders hurry. */
export function nextLevelSec(
  type: BuildingType,
  me: Owner & Pick<PlayerState, "buildings" | "tutorial">,
): number {
  const effects = effectsOf(me);
  const seconds = buildTimeSec(type, levelOf(type, me) + 1, me.gameSpeed, effects);
  return tutorialJobSec(seconds, me.tutorial?.step);
}

export type Requirement = {
  key: string;
  icon: string;
  label: string;
  ok: boolean;
  /** Where the player can do something about it. */
  leadsTo?: BuildingType | "city";
};

/** What must hold before the next level can start, its cost aside. */
export function requirements(type: BuildingType, me: City): Requirement[] {
  const rows = type === "keep" ? laggards(me) : [playhouse(type, me)];
  if (needsFreePlot(type, me)) {
    rows.push({ key: "plot", icon: "👹", label: "A free plot", ok: false, leadsTo: "city" });
  }
  return [...rows, builders(me)];
}

function playhouse(type: BuildingType, me: City): Requirement {
  const level = levelOf(type, me);
  return reached("keep", level > 0 ? level + 1 : BUILDINGS[type].unlockKeep, me);
}

/** The Playhouse grows once every building has caught up with it. */
function laggards(me: City): Requirement[] {
  const keep = levelOf("keep", me);
  return BUILDING_TYPES.filter((type) => {
    const { optional, unlockKeep } = BUILDINGS[type];
    return type !== "keep" && !optional && unlockKeep <= keep;
  }).map((type) => reached(type, keep, me));
}

function reached(type: BuildingType, level: number, me: City): Requirement {
  const label = `Lv ${level} ${BUILDINGS[type].name}`;
  return { key: type, icon: "🔨", label, ok: levelOf(type, me) >= level, leadsTo: type };
}

function builders({ buildQueue }: City): Requirement {
  const row = { key: "builders", icon: "👷" };
  if (!buildQueue) return { ...row, label: "Builders free", ok: true };
  const { building, little } = buildQueue;
  const label = `Builders busy: ${buildJobName(buildQueue)}`;
  // the sheet of the big building has nothing to show about its little twin
  return { ...row, label, ok: false, leadsTo: little == null ? building : undefined };
}

export type Price = {
  resource: ResourceType;
  label: string;
  /** How much the player lacks, in words. */
  missing: string | null;
};

export function prices(cost: Resources, have: Resources): Price[] {
  return RESOURCE_TYPES.filter((resource) => cost[resource] > 0).map((resource) => {
    // a last grain of what is still being made would read as 0
    const lacking = Math.ceil(cost[resource] - have[resource]);
    const label = `${formatCompact(cost[resource])} ${RESOURCE_INFO[resource].name}`;
    return { resource, label, missing: lacking > 0 ? formatCompact(lacking) : null };
  });
}

/** What one level of a building brings and takes. */
export type Level = { level: number; gains: Gain[]; cost: Resources; timeSec: number };

export function allLevels(type: BuildingType, me: Owner): Level[] {
  const effects = effectsOf(me);
  return Array.from({ length: BUILDINGS[type].maxLevel }, (_, below) => ({
    level: below + 1,
    gains: upgradeGains(type, below, me),
    cost: buildCost(type, below + 1),
    timeSec: buildTimeSec(type, below + 1, me.gameSpeed, effects),
  }));
}
