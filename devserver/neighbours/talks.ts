import type { Game, Player } from "../game";
import { between, pick } from "../random";
import { say } from "../social/chatLines";
import { neighbours, soon } from "./neighbours";
import { TALKS } from "./words";

/** How long it takes to type an answer. */
const TYPING_MS = 7000;
/** So many of the nearest lords like to chat. */
const TALKERS = 12;

/** One of these lines, but none that was heard lately: the half that is silent the longest has a turn. */
export function unheard({ random }: Game, lines: readonly string[], heard: readonly string[]) {
  const byAge = [...lines].sort((a, b) => heard.lastIndexOf(a) - heard.lastIndexOf(b));
  return pick(random, byAge.slice(0, Math.ceil(lines.length / 2)));
}

export const heardInChat = ({ chat }: Game) => chat.map(({ text }) => text);

/** Two lords who live near the player talk in the realm's room, in turns. */
export function talk(game: Game, player: Player) {
  const { random } = game;
  const openings = TALKS.map(([line]) => line);
  const opening = unheard(game, openings, heardInChat(game));
  const lords = neighbours(game, player).slice(0, TALKERS);
  const first = between(random, 0, lords.length - 1);
  const second = first + between(random, 1, lords.length - 1);
  const pair = [lords[first], lords[second % lords.length]];
  TALKS[openings.indexOf(opening)].forEach((line, turn) => {
    soon(game, turn * TYPING_MS, () => say(game, pair[turn % 2], line, "realm"));
  });
}
