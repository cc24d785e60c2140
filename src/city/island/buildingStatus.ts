import { levelOf, ownJob } from "@/buildings/bigBuilding";
import type { PlayerState } from "@/client/records/player";
import { BUILDINGS, upgradeBlocker, type BuildingType, type Resources } from "@/rules";
import { BUILDING_SPRITES, buildingSprite, RUIN_SPRITES, type Sprite } from "@/ui/pictures/sprites";
import { formatCompact, formatTimeLeft } from "@/ui/text/format";
import { colors } from "@/ui/theme";

type Owner = Pick<PlayerState, "buildings" | "buildQueue" | "trainQueue">;

/** What a building tells at a glance, in plain values: it is drawn anew only when one of them changes. */
export type BuildingStatus = {
  level: number;
  badgeColor: string;
  /** It can grow now, or something else than busy builders keeps it from that. */
  mark: "arrow" | "lock" | null;
  /** Builders work on it. */
  inWork: boolean;
  /** So long they still need. */
  timeLeft: string | null;
  /** Until it is built: its name, and what it waits for. */
  sign: string | null;
};

export function buildingStatus(
  type: BuildingType,
  me: Owner,
  have: Resources,
  now: number,
): BuildingStatus {
  const { buildings, trainQueue } = me;
  const level = levelOf(type, me);
  const job = ownJob(type, me);
  const training = type === "barracks" && trainQueue;
  const maxed = level >= BUILDINGS[type].maxLevel;
  const withFreeBuilders = upgradeBlocker(type, { buildings, buildQueue: null }, have);
  const lockedOut = !job && !maxed && withFreeBuilders !== null;
  const canGrow = !job && !training && upgradeBlocker(type, me, have) === null;
  return {
    level,
    badgeColor: job || maxed ? colors.gold : lockedOut ? colors.red : colors.green,
    mark: lockedOut ? "lock" : canGrow ? "arrow" : null,
    inWork: job !== null,
    timeLeft: job && formatTimeLeft((job.completesAt - now) / 1000, true),
    sign: level > 0 ? null : signOf(type, me, job !== null),
  };
}

/** Whether the Playhouse is too small for a building. */
export const isLocked = (type: BuildingType, { buildings }: Pick<PlayerState, "buildings">) =>
  (buildings.keep ?? 0) < BUILDINGS[type].unlockKeep;

function signOf(type: BuildingType, me: Owner, inWork: boolean): string {
  const { name, unlockKeep } = BUILDINGS[type];
  if (inWork) return `Building ${name}`;
  return isLocked(type, me) ? `${name}: Playhouse Lv ${unlockKeep}` : `Repair ${name}`;
}

/** The wall always has a sign; once it stands, that tells what it and those behind it hold out against. */
export function wallSign(me: Owner, defence: number): string {
  const { name, unlockKeep } = BUILDINGS.wall;
  if (isLocked("wall", me)) return `🔒 ${name} · Playhouse ${unlockKeep}`;
  if (levelOf("wall", me) > 0) return `🛡️ ${formatCompact(defence)}`;
  return ownJob("wall", me) ? `Building ${name}` : `Build ${name}`;
}

/** The picture of a building, and its width beside that of a built one. */
export function buildingLook(
  type: BuildingType,
  level: number,
  inWork: boolean,
): { sprite: Sprite; scale: number } {
  if (level > 0) return { sprite: buildingSprite(type, level), scale: 1 };
  const ruin = inWork ? undefined : RUIN_SPRITES[type];
  return ruin
    ? { sprite: ruin, scale: 1.125 }
    : { sprite: BUILDING_SPRITES.construction, scale: 0.8 };
}
