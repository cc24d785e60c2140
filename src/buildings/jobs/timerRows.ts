/*
 * Turns the player's state into rows that tell what is running and what stands idle. `timerRows`
 * asks one builder per queue. Each builder spreads either `running` or `idle` into its row and
 * adds its own icon, label and place, except the shield lock, which has no queue and fills in its
 * fields itself. Nothing here reads a clock or the store: `now` and the resources are passed in,
 * so the same input gives the same rows.
 */
import type { PlayerState } from "@/client/records/player";
import {
  BUILDING_TYPES,
  formatDuration,
  heroTemplate,
  troopTotal,
  upgradeBlocker,
  type BuildingType,
  type GuidePlace,
  type Resources,
} from "@/rules";
import { formatNumber } from "@/ui/text/format";
import type { PlaceParams } from "@/ui/ways/places";
import { growthTimes, runningJob, trainLabel, type SpeedupQueue } from "./speedupRules";

export type TimerRow = {
  key: SpeedupQueue | "shieldLock";
  icon: string;
  label: string;
  /** A fraction; null draws an empty track. */
  progress: number | null;
  /**
   * The text at the row's end: time left, IDLE, a lock or a free offer.
   */
  right: string;
  /** A job can be viewed, an idle queue started. */
  action: "view" | "start";
  /**
   * Set by `running` alone, so idle rows and the shield lock have none.
   */
  speedup?: SpeedupQueue;
  /** Where its button leads, and what to show there. */
  place: GuidePlace;
  params?: PlaceParams;
};

type Times = { startedAt: number; completesAt: number };

/** Everything that runs in the Playhouse or could. `resources` are the live ones. */
export function timerRows(me: PlayerState, resources: Resources | null, now: number): TimerRow[] {
  // This order is the order on screen. Build, research and train give a row in any state, while
  // the other three return null when they have nothing to tell.
  const rows = [
    buildRow(me, resources, now),
    researchRow(me, now),
    trainRow(me, now),
    healRow(me, now),
    heroRow(me, now),
    shieldLockRow(me, now),
  ];
  return rows.filter((row) => row !== null);
}

const timeLeft = (end: number, now: number) => formatDuration((end - now) / 1000);

/** What all rows with a running job have in common. */
function running(queue: SpeedupQueue, { startedAt, completesAt }: Times, now: number) {
  // A job from minute 0 to 4 stands at 0.25 after one minute. The divisor is at least 1 ms, and
  // the clamp below keeps the result between 0 and 1 when a finished job is still in its queue or
  // `now` lies before the start.
  const done = (now - startedAt) / Math.max(1, completesAt - startedAt);
  return {
    key: queue,
    progress: Math.min(1, Math.max(0, done)),
    right: timeLeft(completesAt, now),
    action: "view",
    speedup: queue,
  } as const;
}

/**
 * Has no `key`, so each row must add one. Spread it first, so that a row can override `right`.
 */
const idle = { progress: null, right: "IDLE", action: "start" } as const;

function buildRow(me: PlayerState, resources: Resources | null, now: number): TimerRow {
  const icon = "🔨";
  const job = runningJob("build", me);
  // The second check is for the type: `job` being set does not tell TypeScript that `buildQueue`
  // is.
  if (job && me.buildQueue) {
    const place = { building: me.buildQueue.building };
    return { ...running("build", job, now), icon, label: job.label, place };
  }
  const place = { building: nextToBuild(me, resources) };
  return { ...idle, key: "build", icon, label: "Builders are idle", place };
}

/** The lowest building that can grow right now. */
function nextToBuild(me: PlayerState, resources: Resources | null): BuildingType {
  // A building that was never built counts as level 0 and so comes first if it can grow.
  const level = (type: BuildingType) => me.buildings[type] ?? 0;
  // While the resources are still null nothing is ready, and the result falls back to the keep.
  const ready = BUILDING_TYPES.filter((type) => resources && !upgradeBlocker(type, me, resources));
  // `filter` made a new array, so sorting in place leaves `BUILDING_TYPES` alone. Equal levels
  // keep that list's order.
  return ready.sort((a, b) => level(a) - level(b))[0] ?? "keep";
}

function researchRow(me: PlayerState, now: number): TimerRow {
  const icon = "📚";
  const lab = (me.buildings.university ?? 0) > 0;
  // With a lab the row leads into it. Without one it leads to the building that has to come first.
  const place: GuidePlace = lab ? "university" : { building: "university" };
  const job = runningJob("research", me);
  if (job) return { ...running("research", job, now), icon, label: job.label, place };
  if (lab) return { ...idle, key: "research", icon, label: "Teachers are idle", place };
  return { ...idle, key: "research", icon, label: "No Research Lab yet", right: "🔒", place };
}

function trainRow({ trainQueue }: PlayerState, now: number): TimerRow {
  const icon = "⚔️";
  const place = "training";
  // Reads the queue directly rather than through `runningJob`, because the label here takes its
  // own verb, "Upgrading".
  if (!trainQueue) return { ...idle, key: "train", icon, label: "Training Camp is idle", place };
  const label = trainLabel(trainQueue, "Upgrading");
  return { ...running("train", trainQueue, now), icon, label, place };
}

function healRow(me: PlayerState, now: number): TimerRow | null {
  const icon = "🩹";
  const place: GuidePlace = { building: "hospital" };
  const job = runningJob("heal", me);
  if (job) return { ...running("heal", job, now), icon, label: job.label, place };

  const hurt = troopTotal(me.injured);
  if (hurt === 0) return null;
  const { left, resetsAt } = me.freeHeal;
  // Free heals come back once the reset time is reached, even if `left` still says 0. A `resetsAt`
  // of 0 means no reset is pending and must not count as one in the past.
  const renewed = resetsAt > 0 && resetsAt <= now;
  const free = (me.buildings.hospital ?? 0) > 0 && (left > 0 || renewed);
  return {
    ...idle,
    key: "heal",
    icon,
    label: `${formatNumber(hurt)} babies hurt in the Baby Hospital`,
    right: free ? "🎁 FREE" : "IDLE",
    place,
  };
}

function heroRow({ heroes, gameSpeed }: PlayerState, now: number): TimerRow | null {
  // Takes the first growing hero in list order, not the one that ends soonest. Others growing at
  // the same time get no row.
  const hero = heroes.find(({ evolveUntil }) => (evolveUntil ?? 0) > now);
  if (!hero) return null;
  return {
    ...running("hero", growthTimes(hero, gameSpeed), now),
    icon: "🌱",
    label: `${heroTemplate(hero.template).name} → Tier ${hero.tier + 1}`,
    place: "heroes",
    params: { template: hero.template, section: "relics" },
  };
}

function shieldLockRow({ shieldLockUntil }: PlayerState, now: number): TimerRow | null {
  // No lock, or one ending exactly now, gives no row.
  if (!shieldLockUntil || shieldLockUntil <= now) return null;
  return {
    key: "shieldLock",
    icon: "⛔",
    label: "No bubbles after your pillow fight",
    progress: null,
    right: timeLeft(shieldLockUntil, now),
    action: "view",
    place: "items",
  };
}

type Queues = Pick<PlayerState, "buildings" | "buildQueue" | "researchQueue" | "trainQueue">;

/** How many of builders, teachers and Training Camp wait for work. */
export function idleQueues({ buildings, buildQueue, researchQueue, trainQueue }: Queues): number {
  // Without a lab there are no teachers to wait: a player with three empty queues gives 3 with a
  // university and 2 without. A finished job still in its queue counts as busy, since no time is
  // compared.
  const teachers = (buildings.university ?? 0) > 0;
  return [!buildQueue, !trainQueue, teachers && !researchQueue].filter(Boolean).length;
}
