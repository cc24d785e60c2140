import type { PlayerState } from "./records/player";
import { showToast } from "./screenRequests";
import { store } from "./state";

/**
 * For what may be done although its answer got lost: call it before asking the server. What it yields tells,
 * once the action has ended, whether there is now more of what `count` counts, or what it looks for is there.
 */
export function watchGrowth(count: (me: PlayerState) => number | boolean): () => boolean {
  const { me: before } = store.getState();
  return () => {
    const { me } = store.getState();
    return !!before && me?.id === before.id && Number(count(me)) > Number(count(before));
  };
}

/** Where an action failed: tells the player if only its answer got lost, and yields whether it is done. */
export function doneAllTheSame(isDone: () => boolean, news: string): boolean {
  if (isDone()) showToast(news, "info");
  return isDone();
}
