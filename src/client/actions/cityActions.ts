import { type BuildingType, type TroopType, troopTotal } from "@/rules";
import { registerForPush } from "../phone/push";
import type { GuardianWin, PlayerState } from "../records/player";
import { showToast } from "../screenRequests";
import { act, ask } from "../server/calls";
import { spent } from "../server/lostAnswers";
import { setMe } from "../snapshot";
import { store } from "../state";

/** Who has just started a long job has a reason to want notifications. */
async function thenAskForPush(action: Promise<boolean>): Promise<boolean> {
  const done = await action;
  const { token } = store.getState();
  if (done && token) registerForPush(token, "once");
  return done;
}

export function build(building: BuildingType): Promise<boolean> {
  const toLevel = (store.getState().me?.buildings[building] ?? 0) + 1;
  const action = act("/build", {
    body: { building },
    tracks: ["building_upgrade_started", { building, to_level: toLevel }],
    // a short job may be over by the time that the player's state is known
    grows: ({ buildings, buildQueue: job }) =>
      job?.building === building && job.little == null ? job.toLevel : (buildings[building] ?? 0),
  });
  return thenAskForPush(action);
}

/** Starts or grows the little building on a plot; without a type, the one that stands there. */
export function buildLittle(spot: number, type?: BuildingType): Promise<boolean> {
  const grows = ({ little, buildQueue: job }: PlayerState) =>
    job?.little === spot ? job.toLevel : (little.find((one) => one.spot === spot)?.level ?? 0);
  return thenAskForPush(act("/little", { body: { spot, type }, grows }));
}

type Job = { startedAt: number } | null | undefined;
const isNew = (job: Job, before: Job) => !!job && job.startedAt > (before?.startedAt ?? 0);

/** Babies of a kind, wherever they are: at home, hurt, on trips, or still in the Training Camp. */
const babiesOf =
  (kind: TroopType) =>
  ({ troops, injured, healQueue, marches, trainQueue: job }: PlayerState) =>
    [troops, injured, healQueue?.troops, ...marches.map((trip) => trip.troops)].reduce(
      (sum, group) => sum + (group?.[kind] ?? 0),
      job?.troop === kind ? job.count : 0,
    );

/** Trains babies, or promotes them from another kind. */
export function train(troop: TroopType, count: number, from?: TroopType): Promise<boolean> {
  const action = act("/train", {
    body: { troop, count, from },
    tracks: ["training_started", { troop, count }],
    grows: (me, start) => {
      const { trainQueue: job } = me;
      const begun = isNew(job, start.trainQueue) && job?.troop === troop && job.count === count;
      const more = babiesOf(troop)(me) - babiesOf(troop)(start);
      // any other number tells that some were lost meanwhile
      return begun || more >= count ? 1 : -Math.abs(more);
    },
    touches: troop,
  });
  return thenAskForPush(action);
}

export function research(lesson: string): Promise<boolean> {
  const toLevel = (store.getState().me?.research[lesson] ?? 0) + 1;
  const action = act("/research", {
    body: { research: lesson },
    tracks: ["research_started", { research: lesson, to_level: toLevel }],
    grows: ({ research: levels, researchQueue: job }) =>
      job?.research === lesson ? job.toLevel : (levels[lesson] ?? 0),
  });
  return thenAskForPush(action);
}

export function heal(count: number): Promise<boolean> {
  const grows = ({ healQueue: job, freeHeal, injured }: PlayerState, start: PlayerState) => {
    const begun = isNew(job, start.healQueue) && troopTotal(job?.troops ?? {}) === count;
    // others may have been hurt meanwhile
    return begun || freeHeal.left < start.freeHeal.left ? Infinity : -troopTotal(injured);
  };
  return act("/heal", { body: { count }, grows, touches: "hurt" });
}

export type JobQueue = "build" | "research" | "train" | "heal";

export function finishFree(queue: JobQueue): Promise<boolean> {
  const startOf = (me: PlayerState) => me[`${queue}Queue`]?.startedAt;
  return act("/speedup/free", {
    body: { queue },
    tracks: ["speedup_free_used", { queue }],
    // it may also have ended by itself, or another one has begun
    grows: (me, start) => startOf(me) !== startOf(start),
  });
}

export type ItemUse = { count?: number; queue?: JobQueue | "hero"; x?: number; y?: number };

export function useItem(item: string, options: ItemUse = {}): Promise<boolean> {
  return act("/items/use", {
    body: { item, ...options },
    tracks: ["item_used", { item, count: options.count ?? 1 }],
    grows: spent(item),
    touches: item,
  });
}

export function setWallHeroes(heroIds: number[]): Promise<boolean> {
  return act("/wall/heroes", {
    body: { heroIds },
    tracks: ["wall_heroes_set", { heroes: heroIds.length }],
    grows: ({ wallHeroes }) => wallHeroes.join() === heroIds.join(),
  });
}

/** Yields null also for a plot that was cleared, but whose answer got lost. */
export function tickleGuardian(spot: number): Promise<GuardianWin | null> {
  const take = ({ state, result }: { state: PlayerState; result: GuardianWin }) => {
    setMe(state);
    return result;
  };
  return ask("POST", `/guardians/${spot}`, undefined, take, {
    grows: ({ guardians }) => guardians.includes(spot),
    whenDone: () =>
      showToast("Fast asleep! The plot is yours, and all that was left on it", "info"),
  });
}

/** The guest group is named by its trip. */
export function sendGuestHome(marchId: number): Promise<boolean> {
  const grows = ({ guests }: PlayerState) => !guests.some((one) => one.marchId === marchId);
  return act(`/guests/${marchId}/send-home`, { body: {}, grows });
}
