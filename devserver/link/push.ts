/*
 * Collects what was noted on `game.changes` and sends it out in one round: objects and trips to
 * the connections they concern, then snapshots to the changed players. What a connection gets
 * depends on its view, and for trips also on the player behind its token.
 */
import type { March } from "@/client/records/trips";
import type { WorldObject } from "@/client/records/world";
import { AREA_SIZE } from "@/rules";
import { type Connection, type Game, noChanges } from "../game";
import { refreshCastle } from "../players";
import { snapshot } from "../snapshot";
import { shownTrip } from "../trips/shownTrip";
import { connectionsOf } from "./changes";

/**
 * Pushes what has changed since the last time. The app that holds `answeredToken` has just got its
 * new snapshot in an answer.
 */
export function pushChanges(game: Game, answeredToken: string | null) {
  // Castles are refreshed before the changes are taken, so whatever that notes still goes out in
  // this round.
  for (const id of game.changes.players) {
    const player = game.players.get(id);
    if (player) refreshCastle(game, player);
  }
  const { players, objects, trips } = game.changes;
  // From here on, new changes land in fresh sets and wait for the next call.
  game.changes = noChanges();

  for (const connection of game.connections) {
    pushObjects(game, connection, objects);
    const playerId = game.sessions.get(connection.token)?.playerId;
    for (const trip of trips) {
      const target = game.objects.get(trip.targetId);
      // The sender of a trip and the owner of its target hear of it wherever their view is.
      const concerned = playerId != null && [trip.playerId, target?.ownerId].includes(playerId);
      if (!concerned && !seesTrip(connection, trip)) continue;
      if (game.trips.has(trip.id)) connection.send("march", shownTrip(trip));
      else connection.send("marchEnded", trip.id);
    }
  }
  for (const playerId of players) {
    const player = game.players.get(playerId);
    if (!player) continue;
    for (const connection of connectionsOf(game, playerId)) {
      if (connection.token !== answeredToken) connection.send("state", snapshot(game, player));
    }
  }
}

function pushObjects(game: Game, connection: Connection, noted: Set<WorldObject>) {
  // Keyed by id, as several noted records may share one. An object that still exists and is in
  // view wins; null means the app must forget it, because it is gone or has moved from a seen
  // place to an unseen one.
  const seen = new Map<number, WorldObject | null>();
  for (const object of noted) {
    const current = game.objects.get(object.id);
    if (current && seesObject(connection, current)) seen.set(object.id, current);
    else if (!seen.has(object.id) && seesObject(connection, object)) seen.set(object.id, null);
  }
  for (const [id, object] of seen) {
    if (object) connection.send("object", object);
    else connection.send("objectRemoved", id);
  }
}

/**
 * The box reaches one tile further, so an object on the last tile of an area also counts for the
 * next area.
 */
const seesObject = (connection: Connection, { x, y }: WorldObject) =>
  seesBox(connection, [x, x + 1], [y, y + 1]);

const seesTrip = (connection: Connection, trip: March) =>
  seesBox(
    connection,
    [trip.homeX, trip.targetX, trip.sx, trip.ex],
    [trip.homeY, trip.targetY, trip.sy, trip.ey],
  );

function seesBox({ view }: Connection, xs: number[], ys: number[]) {
  if (!view.size) return false;
  // With an `AREA_SIZE` of 10, tiles 8 to 23 would touch areas 0, 1 and 2. For a trip this is the
  // box around all its points, so it can count as seen in areas that its path never crosses.
  const area = (tile: number) => Math.floor(tile / AREA_SIZE);
  for (let ax = area(Math.min(...xs)); ax <= area(Math.max(...xs)); ax++) {
    for (let ay = area(Math.min(...ys)); ay <= area(Math.max(...ys)); ay++) {
      if (view.has(`${ax},${ay}`)) return true;
    }
  }
  return false;
}
