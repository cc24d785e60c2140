import { maxHelpersHeld, tripSlotsFull } from "@/rules";
import { effects } from "../city/wealth";
import type { Game, Player, Trip } from "../game";
import { refuse } from "../link/http";

const tripsWhere = (game: Game, holds: (trip: Trip) => boolean) =>
  [...game.trips.values()].filter(holds);

export const tripsOf = (game: Game, player: Player) =>
  tripsWhere(game, ({ playerId }) => playerId === player.id);

/** Clan mates' trips that guard this Playhouse, or are on their way to. */
export const guestsOf = (game: Game, player: Player) =>
  tripsWhere(
    game,
    ({ kind, phase, targetId }) =>
      kind === "reinforce" && phase !== "returning" && targetId === player.castleId,
  );

export const guardsAt = (game: Game, player: Player) =>
  guestsOf(game, player).filter(({ phase }) => phase === "stationed");

export const bedsIn = (game: Game, player: Player) =>
  maxHelpersHeld(effects(game, player), player.buildings.keep);

/** Other players' trips that come for a pillow fight at this Playhouse; of a rally, everybody's. */
export const attacksOn = (game: Game, player: Player) =>
  tripsWhere(
    game,
    ({ kind, phase, targetId }) =>
      targetId === player.castleId &&
      (phase === "rallying" || (kind === "castle" && phase === "outbound")),
  );

/** Refuses another trip when all are in use, or while the Playhouse floats. */
export function freeSlot(game: Game, player: Player) {
  const trips = tripsOf(game, player);
  if (trips.some(({ kind }) => kind === "teleport")) refuse("Your Playhouse is floating", 409);
  if (tripSlotsFull(trips, effects(game, player))) refuse("All trip slots are in use", 409);
}
