import type { Pushes } from "@/client/records/pushes";
import type { WorldObject } from "@/client/records/world";
import type { Game, Player, Trip } from "../game";

/** Notes that a player's snapshot has changed; it is pushed when the current work is done. */
export const playerChanged = (game: Game, player: Player) => game.changes.players.add(player.id);

export const objectChanged = (game: Game, object: WorldObject) => game.changes.objects.add(object);

export const tripChanged = (game: Game, trip: Trip) => game.changes.trips.add(trip);

export function* connectionsOf(game: Game, playerId: number) {
  for (const connection of game.connections) {
    if (game.sessions.get(connection.token)?.playerId === playerId) yield connection;
  }
}

/** Sends an event at once to every app of one player. */
export function pushTo<Event extends keyof Pushes>(
  game: Game,
  playerId: number,
  event: Event,
  data: Pushes[Event],
) {
  for (const connection of connectionsOf(game, playerId)) connection.send(event, data);
}
