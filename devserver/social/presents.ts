import {
  ITEMS,
  type ItemType,
  RESOURCE_INFO,
  RESOURCE_TYPES,
  type Resources,
  type Reward,
  groupDigits,
} from "@/rules";
import { addItems, addResources } from "../city/wealth";
import type { Game, Player } from "../game";
import { playerChanged } from "../link/changes";
import { neighbours } from "../neighbours/neighbours";
import { post } from "./letterBox";

type Present = Partial<Resources> & Pick<Reward, "items">;

const contents = ({ items = {}, ...resources }: Present) =>
  [
    ...RESOURCE_TYPES.filter((key) => resources[key]).map(
      (key) => `${groupDigits(resources[key]!)} ${RESOURCE_INFO[key].name}`,
    ),
    ...Object.entries(items).map(([key, count]) => `${ITEMS[key as ItemType].name} × ${count}`),
  ].join(", ");

/**
 * Gives a player what comes by itself. The app tells nobody of it, so the lord next door writes:
 * the nearest whom the player has not blocked.
 */
export function givePresent(game: Game, player: Player, present: Present, occasion: string) {
  addResources(player, present);
  addItems(player.items, present.items);
  playerChanged(game, player);
  const [lord] = neighbours(game, player);
  if (player.backstage.bot || !lord) return;
  post(game, lord, player, `${occasion} I put this by your door: ${contents(present)} 🎁`);
}
