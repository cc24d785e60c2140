import type { Letter } from "@/client/records/talk";
import { cleanText } from "@/rules";
import { type Game, type Player, newId, now } from "../game";
import { playerChanged, pushTo } from "../link/changes";
import { refuse } from "../link/http";

export const otherSide = (player: Player, { fromId, toId }: Letter) =>
  fromId === player.id ? toId : fromId;

/** All that the player has written or been given. */
export const lettersOf = (game: Game, { id: playerId, backstage }: Player) =>
  game.letters.filter(
    ({ id, fromId, toId }) =>
      fromId === playerId || (toId === playerId && !backstage.refusedLetters.has(id)),
  );

/** Letters to the player that were not opened yet, from one other player or from all. */
export const unreadFrom = (game: Game, player: Player, otherId?: number) =>
  lettersOf(game, player).filter(
    ({ id, fromId, toId }) =>
      toId === player.id &&
      (otherId == null || fromId === otherId) &&
      id > (player.backstage.lettersRead[fromId] ?? 0),
  );

/** Brings a letter to the other player; both sides' apps hear of it. Whoever is blocked is not told, nor heard. */
export function post(game: Game, from: Player, to: Player, words: string) {
  if (from.blocked.includes(to.id)) refuse("You have blocked this player", 403);
  const letter = {
    id: newId(game),
    fromId: from.id,
    toId: to.id,
    text: cleanText(words),
    createdAt: now(game),
  };
  game.letters.push(letter);
  const unheard = to.blocked.includes(from.id);
  if (unheard) to.backstage.refusedLetters.add(letter.id);
  for (const side of unheard ? [from] : [from, to]) {
    pushTo(game, side.id, "letter", letter);
    playerChanged(game, side);
  }
  return letter;
}
