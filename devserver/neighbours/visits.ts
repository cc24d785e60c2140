import { distance, emptyTroops, maxMarchSize, simulateBattle, troopTotal } from "@/rules";
import { effects } from "../city/wealth";
import { type Game, HOUR_MS, type Player, now } from "../game";
import { pick } from "../random";
import { say } from "../social/chatLines";
import { guardSquads, raiderSquads } from "../trips/pillowFights";
import { attacksOn } from "../trips/tripLists";
import { heroAtHome, sendBabies } from "./errands";
import { soon, strangers } from "./neighbours";
import { KNOCKS, THANKS } from "./words";

/** Visitors come from so far away that there is time to get ready for them. */
const NEAREST_TILES = 30;
const VISITORS = 5;
/** Whoever had a pillow fight at home is left in peace for so long. */
const PEACE_MS = 2 * HOUR_MS;
const FEWEST_BABIES = 50;
/** Toddlers: of Crawlers, the warning would call a wall safe that falls to them. */
const VISITOR_KIND = "soldier";
/** How long they catch their breath after it before they talk. */
const BREATHER_MS = 10_000;
/** How big a visit is, beside one that a wall without heroes can't stop. */
const SIZES = [0.6, 0.8, 1];

/** A pillow fight is fun with a wall to hide behind, babies to fight and beds for the hurt. */
function isReady(game: Game, player: Player): boolean {
  const { tutorial, buildings, troops, backstage } = player;
  const peaceful = backstage.reports.every(
    ({ body, createdAt }) =>
      body.type !== "battle" || body.role !== "defender" || createdAt < now(game) - PEACE_MS,
  );
  return (
    peaceful &&
    !tutorial &&
    buildings.wall > 0 &&
    buildings.hospital > 0 &&
    troopTotal(troops) >= FEWEST_BABIES &&
    !attacksOn(game, player).length
  );
}

/** The fewest babies that win against those at home, as long as no hero is on the wall. */
function fewestToWin(game: Game, visitor: Player, player: Player) {
  const castle = game.objects.get(player.castleId)!;
  const guards = guardSquads(game, { ...player, wallHeroes: [] }, player.troops);
  const heroes = [heroAtHome(visitor)!];
  const most = maxMarchSize(effects(game, visitor));
  for (let count = 1; count < most; count++) {
    const troops = { ...emptyTroops(), [VISITOR_KIND]: count };
    const raiders = raiderSquads(game, visitor, heroes, troops, castle);
    if (simulateBattle(raiders, guards).winner === "attacker") return count;
  }
  return most;
}

/** A lord from farther away comes for a small pillow fight, which heroes on the Cookie Wall win. */
export function visit(game: Game, player: Player) {
  if (!isReady(game, player)) return;
  const far = strangers(game, player).filter(
    (lord) =>
      heroAtHome(lord) &&
      distance(lord.castleX, lord.castleY, player.castleX, player.castleY) >= NEAREST_TILES,
  );
  if (!far.length) return;
  const visitor = pick(game.random, far.slice(0, VISITORS));
  const babies = Math.round(fewestToWin(game, visitor, player) * pick(game.random, SIZES));
  sendBabies(game, visitor, player.castleId, VISITOR_KIND, babies);
  const [trip] = attacksOn(game, player);
  const call = (words: typeof KNOCKS) =>
    say(game, visitor, pick(game.random, words)(player.username), "realm");
  call(KNOCKS);
  soon(game, trip.backstage.wayMs + BREATHER_MS, () => {
    if (trip.battle) call(trip.battle.won ? THANKS.won : THANKS.lost);
  });
}
