import { type Due, type Game, HOUR_MS } from "../game";
import { playerChanged } from "../link/changes";
import { Refusal } from "../link/http";

/** Single happenings that something has announced. */
export function* agendaDue(game: Game): Iterable<Due> {
  for (const entry of game.agenda) {
    const run = () => {
      game.agenda = game.agenda.filter((other) => other !== entry);
      try {
        entry.run();
      } catch (error) {
        // what the server's own lords try is refused like anybody's call
        if (!(error instanceof Refusal)) throw error;
      }
    };
    yield { at: entry.at, run };
  }
}

/** Each hour ends an hourly event, and one of them the game day: every app must hear of it. */
export function* hourDue(game: Game): Iterable<Due> {
  const run = () => {
    game.hour += 1;
    for (const player of game.players.values()) playerChanged(game, player);
  };
  yield { at: (game.hour + 1) * HOUR_MS, run };
}
