import { type Due, type Game, MINUTE_MS, type Player } from "../game";
import { between, pick } from "../random";
import { presentMs } from "../time/clock";
import { errand } from "./errands";
import { soon } from "./neighbours";
import { talk } from "./talks";
import { visit } from "./visits";

/** What neighbours may do in any minute near a player who is there, and how likely it is. */
const IDEAS: readonly [chance: number, idea: (game: Game, player: Player) => void][] = [
  [0.7, talk],
  [0.9, errand("node", 2, 10)],
  [0.9, errand("monster", 200, 300)],
  [0.3, errand("castle", 50, 250)],
  [0.15, visit],
];

function playersThere({ connections, sessions, players }: Game): Player[] {
  const ids = [...connections].map(({ token }) => sessions.get(token)?.playerId ?? NaN);
  return [...new Set(ids)].flatMap((id) => players.get(id) ?? []);
}

function haveIdeas(game: Game) {
  const { random } = game;
  const there = playersThere(game);
  if (game.quiet || !there.length) return;
  for (const [chance, idea] of IDEAS) {
    if (random() > chance) continue;
    const player = pick(random, there);
    soon(game, between(random, 0, MINUTE_MS), () => idea(game, player));
  }
}

/** The neighbours' ideas of each minute. However far the clock jumps, they live through one minute of it. */
export function* ideasDue(game: Game): Iterable<Due> {
  const run = () => {
    game.minute = Math.floor(presentMs(game.clock) / MINUTE_MS);
    haveIdeas(game);
  };
  yield { at: (game.minute + 1) * MINUTE_MS, run };
}
