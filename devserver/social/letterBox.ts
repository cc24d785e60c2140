import type { Letter } from "@/client/records/talk";
import { cleanText } from "@/rules";
import { type Game, type Player, newId, now } from "../game";
import { playerChanged, pushTo } from "../link/changes";
import { refuse } from "../link/http";

export const otherSide = (player: Player, { fromId, toId }: Letter) =>
  fromId === player.id ? toId : fromId;

export const lettersOf = (game: Game, player: Player) =>
  game.letters.filter(({ fromId, toId }) => fromId === player.id || toId === player.id);

/** Letters to the player that were not opened yet, from one other player or from all. */
export const unreadFrom = (game: Game, player: Player, otherId?: number) =>
  game.letters.filter(
    ({ id, fromId, toId }) =>
      toId === player.id &&
      (otherId == null || fromId === otherId) &&
      id > (player.backstage.lettersRead[fromId] ?? 0),
  );

/** Brings a letter to the other player; both sides' apps hear of it. */
export function post(game: Game, from: Player, to: Player, words: string) {
  if (to.blocked.includes(from.id)) refuse("This player doesn't want your letters", 403);
  if (from.blocked.includes(to.id)) refuse("You have blocked this player", 403);
  const letter = {
    id: newId(game),
    fromId: from.id,
    toId: to.id,
    text: cleanText(words),
    createdAt: now(game),
  };
  game.letters.push(letter);
  for (const side of [from, to]) {
    pushTo(game, side.id, "letter", letter);
    playerChanged(game, side);
  }
  return letter;
}
