/*
 * Removes a player and then every trace that other records keep of them. The first half needs the
 * player still in the game, as clan, trips and castle are wound up through it; the second half
 * sweeps the lists that hold the id.
 */
import type { Game, Player } from "../game";
import { playerChanged } from "../link/changes";
import { removeObject } from "../map/tiles";
import { endReign } from "../quests/cribFight";
import { linesOf, unsay } from "../social/chatLines";
import { forgetRequests } from "../social/clanMembers";
import { leaveClan } from "../social/clans";
import { stopGathering } from "../trips/gathering";
import { endTrip, headHome } from "../trips/journeys";
import { guestsOf, tripsOf } from "../trips/tripLists";

const without = (list: number[], id: number) => list.filter((other) => other !== id);

/** The Playhouse leaves the map, and nothing of the player is left with the others. */
export function deletePlayer(game: Game, player: Player) {
  const { id } = player;
  leaveClan(game, player);
  forgetRequests(game, player);
  // A gathering trip is stopped at its node before it is ended like the others.
  for (const trip of tripsOf(game, player)) {
    if (trip.phase === "gathering") stopGathering(game, trip);
    endTrip(game, trip);
  }
  // Guests are sent off while the castle that they visit still stands.
  for (const guest of guestsOf(game, player)) headHome(game, guest);
  removeObject(game, game.objects.get(player.castleId)!);
  game.players.delete(id);

  for (const [key, owner] of game.deviceKeys) if (owner === id) game.deviceKeys.delete(key);
  unsay(game, linesOf(game, player));
  game.letters = game.letters.filter(({ fromId, toId }) => fromId !== id && toId !== id);
  game.crib.hall = game.crib.hall.filter(({ playerId }) => playerId !== id);
  if (game.crib.ruler?.playerId === id) endReign(game);
  game.crib.points.delete(id);
  // The player is out of the map of players by now, so this loop meets only the others. Each is
  // reported as changed, even if none of their lists held the id.
  for (const other of game.players.values()) {
    const { buddy } = other.backstage;
    other.blocked = without(other.blocked, id);
    buddy.owned = without(buddy.owned, id);
    if (buddy.ownerId === id) buddy.ownerId = null;
    playerChanged(game, other);
  }
}
