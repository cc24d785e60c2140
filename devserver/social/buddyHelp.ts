/*
 * Works out the gift a player brings as a buddy, and the help an owner draws from the gifts of all
 * owned buddies.
 */
import { buddyGift, buddyHelp, heroTemplate } from "@/rules";
import type { Game, Player } from "../game";

export const giftsOf = (player: Player) =>
  buddyGift(
    player.research,
    player.heroes.map(({ template }) => heroTemplate(template).affinity),
  );

/**
 * Each owned id must belong to an existing player.
 */
export const buddiesOf = (game: Game, player: Player) =>
  player.backstage.buddy.owned.map((id) => game.players.get(id)!);

export const buddyHelpOf = (game: Game, player: Player) =>
  buddyHelp(buddiesOf(game, player).map(giftsOf), player.research, player.buildings.buddyHall);
