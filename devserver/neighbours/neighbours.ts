import { distance } from "@/rules";
import { type Game, type Player, later } from "../game";

/** Lords who live on the server and whom the player has not blocked, the nearest first. */
export function neighbours(game: Game, { castleX, castleY, blocked }: Player): Player[] {
  const away = (lord: Player) => distance(castleX, castleY, lord.castleX, lord.castleY);
  return [...game.players.values()]
    .filter(({ id, backstage }) => backstage.bot && !blocked.includes(id))
    .sort((a, b) => away(a) - away(b));
}

/** Lets neighbours do something in a while, unless they have been told to be quiet by then. */
export const soon = (game: Game, ms: number, act: () => void) =>
  later(game, ms, () => {
    if (!game.quiet) act();
  });

/** Neighbours who are no clan mates. */
export const strangers = (game: Game, player: Player): Player[] =>
  neighbours(game, player).filter(
    ({ backstage: { clanId } }) => clanId == null || clanId !== player.backstage.clanId,
  );
