import type { BuildingType, TroopType } from "@/rules";
import { doneAllTheSame, watchGrowth } from "../lostAnswers";
import { registerForPush } from "../phone/push";
import type { GuardianWin, PlayerState } from "../records/player";
import { act, ask } from "../server/calls";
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
  const event = { building, to_level: toLevel };
  return thenAskForPush(act("/build", { building }, "building_upgrade_started", event));
}

/** Starts or grows the little building on a plot; without a type, the one that stands there. */
export function buildLittle(spot: number, type?: BuildingType): Promise<boolean> {
  return thenAskForPush(act("/little", { spot, type }));
}

/** Trains babies, or promotes them from another kind. */
export function train(troop: TroopType, count: number, from?: TroopType): Promise<boolean> {
  const action = act("/train", { troop, count, from }, "training_started", { troop, count });
  return thenAskForPush(action);
}

export function research(lesson: string): Promise<boolean> {
  const toLevel = (store.getState().me?.research[lesson] ?? 0) + 1;
  const event = { research: lesson, to_level: toLevel };
  return thenAskForPush(act("/research", { research: lesson }, "research_started", event));
}

export function heal(count: number): Promise<boolean> {
  return act("/heal", { count });
}

export type JobQueue = "build" | "research" | "train" | "heal";

export function finishFree(queue: JobQueue): Promise<boolean> {
  return act("/speedup/free", { queue }, "speedup_free_used", { queue });
}

export type ItemUse = { count?: number; queue?: JobQueue | "hero"; x?: number; y?: number };

export async function useItem(item: string, options: ItemUse = {}): Promise<boolean> {
  const hasFewer = watchGrowth(({ items }) => -(items?.[item] ?? 0));
  const event = { item, count: options.count ?? 1 };
  const used = await act("/items/use", { item, ...options }, "item_used", event);
  return used || doneAllTheSame(hasFewer, "It worked all the same");
}

export function setWallHeroes(heroIds: number[]): Promise<boolean> {
  return act("/wall/heroes", { heroIds }, "wall_heroes_set", { heroes: heroIds.length });
}

/** Yields null also for a plot that was cleared, but whose answer got lost. */
export async function tickleGuardian(spot: number): Promise<GuardianWin | null> {
  const isCleared = watchGrowth(({ guardians }) => guardians?.includes(spot) ?? false);
  const take = ({ state, result }: { state: PlayerState; result: GuardianWin }) => {
    setMe(state);
    return result;
  };
  const win = await ask("POST", `/guardians/${spot}`, undefined, take);
  if (!win)
    doneAllTheSame(isCleared, "Fast asleep! The plot is yours, and all that was left on it");
  return win;
}

/** The guest group is named by its trip. */
export function sendGuestHome(marchId: number): Promise<boolean> {
  return act(`/guests/${marchId}/send-home`, {});
}
