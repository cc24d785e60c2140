/*
 * Collects what has changed in the game and sends it to the connected apps. Changes are noted in
 * game.changes, and pushChanges later empties those notes in one go. Objects and trips go to the
 * connections whose view touches them, and trips also to the players they concern. Whole snapshots
 * go only to the player they belong to.
 */
import type { March, WorldObject } from "@/client/world";
import { AREA_SIZE } from "@/rules";
import { type Connection, type Game, type Player, noChanges } from "./game";
import { snapshot } from "./snapshot";

/** Notes that a player's snapshot has changed; it is pushed when the current work is done. */
export const playerChanged = (game: Game, player: Player) => game.changes.players.add(player.id);

/**
 * The map is keyed by id, so several changes to one object before a push leave only the last,
 * which is sent once.
 */
export const objectChanged = (game: Game, object: WorldObject) =>
  game.changes.objects.set(object.id, object);

export const tripChanged = (game: Game, trip: March) => game.changes.trips.set(trip.id, trip);

/** Sends an event to every app of one player. */
export function pushTo(game: Game, playerId: number, event: string, data: unknown) {
  for (const connection of connectionsOf(game, playerId)) connection.send(event, data);
}

/**
 * A connection knows only its token, and the session behind the token names the player. A player
 * with several apps open yields several connections.
 */
export function* connectionsOf(game: Game, playerId: number) {
  for (const connection of game.connections) {
    if (game.sessions.get(connection.token)?.playerId === playerId) yield connection;
  }
}

/**
 * Pushes what has changed since the last time. The caller of an action has its new snapshot from
 * the answer, so the app that holds `answeredToken` gets no "state".
 */
export function pushChanges(game: Game, answeredToken?: string) {
  // The notes are taken and replaced before anything is sent, so a change noted during the push
  // waits for the next one instead of being lost.
  const { players, objects, trips } = game.changes;
  game.changes = noChanges();

  for (const connection of game.connections) {
    for (const object of objects.values()) {
      // An object reaches from its tile to the next one. If areas were 10 tiles wide, an object at
      // x 9 would span 9 to 10 and be seen from areas 0 and 1.
      if (!seesBox(connection, [object.x, object.x + 1], [object.y, object.y + 1])) continue;
      // The note still holds an object that has left the map, so its last position decides who is
      // told of the removal.
      if (game.objects.has(object.id)) connection.send("object", object);
      else connection.send("objectRemoved", object.id);
    }
    const playerId = game.sessions.get(connection.token)?.playerId;
    for (const trip of trips.values()) {
      const target = game.objects.get(trip.targetId);
      // NaN equals nothing. Without it, a connection with no session would match a target with no
      // owner, as both would be undefined.
      const concerned = playerId === trip.playerId || playerId === (target?.ownerId ?? NaN);
      if (!concerned && !seesTrip(connection, trip)) continue;
      if (game.trips.has(trip.id)) connection.send("march", trip);
      else connection.send("marchEnded", trip.id);
    }
  }
  // Players who are gone by now are skipped. With no answeredToken, each of the player's
  // connections gets the state.
  for (const playerId of players) {
    const player = game.players.get(playerId);
    if (!player) continue;
    for (const connection of connectionsOf(game, playerId)) {
      if (connection.token !== answeredToken) connection.send("state", snapshot(game, player));
    }
  }
}

const seesTrip = (connection: Connection, trip: March) =>
  seesBox(
    connection,
    [trip.homeX, trip.targetX, trip.sx, trip.ex],
    [trip.homeY, trip.targetY, trip.sy, trip.ey],
  );

/**
 * Tests all areas in the rectangle around the given points, not just those on the straight line of
 * a trip. An empty view sees nothing.
 */
function seesBox({ view }: Connection, xs: number[], ys: number[]) {
  if (!view.size) return false;
  const area = (tile: number) => Math.floor(tile / AREA_SIZE);
  for (let ax = area(Math.min(...xs)); ax <= area(Math.max(...xs)); ax++) {
    for (let ay = area(Math.min(...ys)); ay <= area(Math.max(...ys)); ay++) {
      if (view.has(`${ax},${ay}`)) return true;
    }
  }
  return false;
}
