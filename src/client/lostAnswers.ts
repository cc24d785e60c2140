import type { PlayerState } from "./records/player";
import { store } from "./state";

/**
 * For what may be done although its answer got lost: call it before asking the server. What it yields tells,
 * once the action has ended, whether there is now more of what `count` counts.
 */
export function watchGrowth(count: (me: PlayerState) => number): () => boolean {
  const amount = () => {
    const { me } = store.getState();
    return me ? count(me) : 0;
  };
  const before = amount();
  return () => amount() > before;
}
