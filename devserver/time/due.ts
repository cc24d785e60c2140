import { type Due, type Game, now } from "../game";
import { atMoment } from "./clock";

/** Lists what will happen by itself. Doing a thing must take it off the list. */
export type DueSource = (game: Game) => Iterable<Due>;

/** Does everything that has fallen due, in order and each at its own moment. Yields the next moment. */
export function settle(game: Game, sources: DueSource[]): number {
  const until = now(game);
  for (;;) {
    const next = earliest(game, sources);
    if (!next || next.at > until) return next?.at ?? Infinity;
    atMoment(game.clock, next.at, next.run);
  }
}

function earliest(game: Game, sources: DueSource[]): Due | null {
  let first: Due | null = null;
  for (const source of sources) {
    for (const due of source(game)) if (!first || due.at < first.at) first = due;
  }
  return first;
}
