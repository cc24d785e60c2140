import type { BuildJob, PlayerState } from "@/client/records/player";
import {
  buddyBenchSlots,
  canAfford,
  effectsOf,
  LITTLE_BUILDINGS,
  LITTLE_MAX_LEVEL,
  littleBlocker,
  littleBonus,
  littleCost,
  littleTimeSec,
  type BuildingType,
  type Resources,
} from "@/rules";
import { firstShort, type NeedKey } from "@/ui/popups/needs";
import type { Level } from "./sheet/nextLevel";

type Owner = Pick<PlayerState, "research" | "little" | "heroFx" | "gameSpeed">;

/** A plot with a little building on it, or one that may get it. */
export type Plot = {
  kind: BuildingType;
  standing: boolean;
  level: number;
  job: BuildJob | null;
};

/** `type` is what the player wants on an empty plot; with neither there is nothing to tell. */
export function plotState(
  { little, buildQueue }: Pick<PlayerState, "little" | "buildQueue">,
  spot: number,
  type?: BuildingType,
): Plot | null {
  const standing = little.find((entry) => entry.spot === spot);
  const kind = standing?.type ?? type;
  if (!kind) return null;
  const job = buildQueue?.little === spot ? buildQueue : null;
  return { kind, standing: !!standing, level: standing?.level ?? 0, job };
}

/** Why a little building cannot grow now, and the missing treats when those are the reason. */
export function littleReason(
  kind: BuildingType,
  level: number,
  me: Pick<PlayerState, "buildings" | "buildQueue">,
  have: Resources,
): { reason: string | null; short: NeedKey | null } {
  const reason =
    littleBlocker(kind, level, me.buildings) ?? (me.buildQueue ? "Builders are busy" : null);
  const cost = littleCost(kind, level + 1);
  if (reason || canAfford(have, cost)) return { reason, short: null };
  return { reason: "Not enough treats", short: firstShort(cost, have) };
}

export function littleLevels(kind: BuildingType, me: Owner): Level[] {
  const { emoji, label } = LITTLE_BUILDINGS[kind];
  const effects = effectsOf(me);
  return Array.from({ length: LITTLE_MAX_LEVEL }, (_, below) => ({
    level: below + 1,
    gains: [{ key: "bonus", icon: emoji, label, value: levelGain(kind, below + 1) }],
    cost: littleCost(kind, below + 1),
    timeSec: littleTimeSec(kind, below + 1, me.gameSpeed, effects),
  }));
}

/** What one level adds by itself. */
function levelGain(kind: BuildingType, level: number): string {
  const { effect, perLevel } = LITTLE_BUILDINGS[kind];
  if (effect === "buddySlots") return `+${buddyBenchSlots(level) - buddyBenchSlots(level - 1)}`;
  return `+${Math.round(perLevel * 1000) / 10}%`;
}

export type LittleStat = { label: string; value: string; good: boolean };

/** The bonus now and after the next level, each under its label. */
export function littleStats({ kind, level, standing }: Plot): LittleStat[] {
  const now = {
    label: standing ? `Now · Lv ${level}` : "Now",
    value: level > 0 ? littleBonus(kind, level) : "Nothing yet",
    good: false,
  };
  if (level >= LITTLE_MAX_LEVEL) return [now];
  return [now, { label: `Lv ${level + 1}`, value: littleBonus(kind, level + 1), good: true }];
}
