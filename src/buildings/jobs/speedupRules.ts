import type { JobQueue } from "@/client/actions/cityActions";
import type { Hero, PlayerState, TrainJob } from "@/client/records/player";
import {
  buildJobName,
  heroEvolveMs,
  heroTemplate,
  ITEM_TYPES,
  ITEMS,
  ownRow,
  RESEARCH,
  speedupFits,
  TROOPS,
  troopTotal,
  type ItemType,
  type TroopDef,
} from "@/rules";
import { formatNumber } from "@/ui/text/format";

/** What can be sped up: the job queues, and a hero that grows into the next tier. */
export type SpeedupQueue = JobQueue | "hero";

export type RunningJob = { label: string; startedAt: number; completesAt: number };

type Jobs = Pick<
  PlayerState,
  "buildQueue" | "researchQueue" | "trainQueue" | "healQueue" | "heroes" | "gameSpeed"
>;

/** What a queue works on, in words and with its times. */
export function runningJob(queue: SpeedupQueue, me: Jobs): RunningJob | null {
  const { buildQueue, researchQueue, trainQueue, healQueue, heroes, gameSpeed } = me;
  if (queue === "build" && buildQueue) {
    return { ...buildQueue, label: `${buildJobName(buildQueue)} → Lv ${buildQueue.toLevel}` };
  }
  if (queue === "research" && researchQueue) {
    const { research, toLevel } = researchQueue;
    return { ...researchQueue, label: `${lessonName(research)} → Lv ${toLevel}` };
  }
  if (queue === "train" && trainQueue) {
    return { ...trainQueue, label: trainLabel(trainQueue, "Promoting") };
  }
  if (queue === "heal" && healQueue) {
    return { ...healQueue, label: `Healing ${formatNumber(troopTotal(healQueue.troops))} babies` };
  }
  const hero = queue === "hero" && heroes.find(({ evolveUntil }) => evolveUntil);
  if (!hero) return null;
  const label = `${heroTemplate(hero.template).name} growing to Tier ${hero.tier + 1}`;
  return { ...growthTimes(hero, gameSpeed), label };
}

// a server newer than this app may know more lessons and babies
const lessonName = (id: string) => ownRow(RESEARCH, id)?.name ?? id;

/** `growing` is the word for babies that become Big Kids. */
export function trainLabel({ troop, count }: TrainJob, growing: string): string {
  const kind = ownRow<TroopDef>(TROOPS, troop);
  return `${kind?.upgradeFrom ? growing : "Training"} ${formatNumber(count)} ${kind?.name ?? troop}`;
}

/** Of a hero's growth only the end is stored. */
export function growthTimes({ evolveUntil, tier }: Hero, gameSpeed: number) {
  const completesAt = evolveUntil ?? 0;
  return { startedAt: completesAt - heroEvolveMs(tier, gameSpeed), completesAt };
}

export type OwnedSpeedup = {
  item: ItemType;
  name: string;
  emoji: string;
  /** Serves every queue. */
  general: boolean;
  minutes: number;
  count: number;
};

/** The player's speedups for a queue: the ones made for it first, small before big. */
export function ownedSpeedups(
  queue: SpeedupQueue,
  items: Readonly<Record<string, number>>,
): OwnedSpeedup[] {
  return ITEM_TYPES.flatMap((item) => {
    const { name, emoji, speed } = ITEMS[item];
    const count = items[item] ?? 0;
    if (!speed || count < 1 || !speedupFits(item, queue)) return [];
    return [{ item, name, emoji, general: speed.kind === "any", minutes: speed.minutes, count }];
  }).sort((a, b) => Number(a.general) - Number(b.general) || a.minutes - b.minutes);
}

/** How many of an item a job can take without wasting any of their time. */
export function mostAtOnce({ minutes, count }: OwnedSpeedup, msLeft: number): number {
  return Math.min(count, Math.floor(msLeft / (minutes * 60_000)));
}

/** The time that a speedup cuts, in whole hours from one hour on. */
export const cutText = (minutes: number) => (minutes < 60 ? `−${minutes}m` : `−${minutes / 60}h`);
