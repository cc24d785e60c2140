import type { WorldObject } from "@/client/records/world";
import { type TroopType, distance, isTreasurePile } from "@/rules";
import { countUp } from "../city/wealth";
import type { Game, Player } from "../game";
import { between, pick } from "../random";
import { send } from "../trips/trips";
import { neighbours } from "./neighbours";

/** So many of the nearest lords run errands, and so far they go for them. */
const RUNNERS = 6;
const FARTHEST_TILES = 14;
/** What stands so near to a player's Playhouse is left to the player. */
const FRONT_YARD_TILES = 9;

export const heroAtHome = ({ heroes }: Player) => heroes.find(({ marchId }) => marchId == null);

/** Sends a lord's babies out by the rules for players, except that there are always enough at home. */
export function sendBabies(
  game: Game,
  lord: Player,
  targetId: number,
  kind: TroopType,
  count: number,
) {
  const hero = heroAtHome(lord);
  countUp(game, lord);
  lord.troops[kind] = Math.max(lord.troops[kind], count);
  send(game, lord, { targetId, troops: { [kind]: count }, heroIds: hero ? [hero.id] : [] });
}

/** A lord near the player sets out for a patch, a monster or another lord's Playhouse. */
export const errand =
  (to: WorldObject["kind"], fewest: number, most: number) => (game: Game, player: Player) => {
    const { random } = game;
    const lord = pick(random, neighbours(game, player).slice(0, RUNNERS));
    const players = [...game.players.values()].filter(({ backstage }) => !backstage.bot);
    const targets = [...game.objects.values()].filter(
      ({ kind, subtype, level, x, y }) =>
        kind === to &&
        (kind === "castle" || level === 1) &&
        !isTreasurePile(subtype) &&
        distance(player.castleX, player.castleY, x, y) < FARTHEST_TILES &&
        players.every((one) => distance(one.castleX, one.castleY, x, y) > FRONT_YARD_TILES),
    );
    if (!targets.length) return;
    sendBabies(game, lord, pick(random, targets).id, "recruit", between(random, fewest, most));
  };
