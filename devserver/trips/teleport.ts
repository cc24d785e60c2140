/*
 * Moves a Playhouse by balloon. floatAway checks the tile, takes the payment and sets out a trip;
 * land checks again on arrival and swaps the old castle object for a new one. The old one stays on
 * the map during the flight, so a failed landing has nothing to put back.
 */
import { CASTLE_GAP, biomeAt, distance, floatBlocker, teleportDurationSec } from "@/rules";
import { effects, takeItems } from "../city/wealth";
import type { Game, Player, Trip } from "../game";
import { refuse, refuseFor } from "../link/http";
import { isFree, removeObject } from "../map/tiles";
import { buildCastle } from "../players";
import { snapshot } from "../snapshot";
import { endTrip, leaderOf, setOut } from "./journeys";

/** The Playhouse leaves for another tile. */
export function floatAway(game: Game, player: Player, x: number, y: number) {
  refuseFor(floatBlocker(biomeAt(x, y, game.biomeSeed), snapshot(game, player)));
  // Every refusal must come before the item is taken and the bubble drops.
  if (!isFree(game, x, y, CASTLE_GAP)) refuse("There is no room for a Playhouse");
  takeItems(player, "teleport", 1);
  player.shieldUntil = 0;
  const way = distance(player.castleX, player.castleY, x, y);
  setOut(game, player, {
    kind: "teleport",
    target: { id: player.castleId, x, y },
    seconds: teleportDurationSec(way, game.speed, effects(game, player)),
  });
}

/** The balloon lands, or carries the Playhouse back when somebody else was faster. */
export function land(game: Game, trip: Trip) {
  const player = leaderOf(game, trip);
  // Less strict than at the start: the gap is now 0 instead of CASTLE_GAP.
  if (isFree(game, trip.targetX, trip.targetY, 0)) {
    // The old object goes first, while castleId still leads to it.
    removeObject(game, game.objects.get(player.castleId)!);
    buildCastle(game, player, trip.targetX, trip.targetY);
  }
  // The trip ends here in both cases, with no walk home.
  endTrip(game, trip);
}
