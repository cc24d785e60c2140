/*
 * Gives a player a castle object and keeps its id and place on the player too.
 */
import type { Game, Player } from "./game";
import { newId } from "./game";

/** Puts a new player's Playhouse on the map. */
export function settleNewPlayer(game: Game, player: Player) {
  // Set first, because it is both the key and the object's own id.
  player.castleId = newId(game);
  player.castleX = 120;
  player.castleY = 140;
  game.objects.set(player.castleId, {
    id: player.castleId,
    x: player.castleX,
    y: player.castleY,
    kind: "castle",
    subtype: "",
    level: 1,
    amount: 0,
    ownerId: player.id,
    ownerName: player.username,
    avatar: player.avatar,
    power: 0,
  });
}
