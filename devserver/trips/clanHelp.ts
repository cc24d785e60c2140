/*
 * Lets players help each other: supply trips carry resources to another castle, and reinforcements
 * sleep there as guests. A supply is checked and paid for at home, then handed over at the target,
 * while guests stay until they are sent back or the guarding is given up. When the target has no
 * owner any more, the trip turns round with all it carries.
 */
import type { WorldObject } from "@/client/records/world";
import {
  LOOTABLE_RESOURCES,
  type Resources,
  type Troops,
  distance,
  supplyBlocker,
  supplyDurationSec,
  supplyEventPoints,
  supplyLimit,
  troopTotal,
} from "@/rules";
import { pay } from "../city/wealth";
import type { Game, Player, Trip } from "../game";
import { playerChanged } from "../link/changes";
import { refuse, refuseFor } from "../link/http";
import { score } from "../quests/scoring";
import { snapshot } from "../snapshot";
import { givePresent } from "../social/presents";
import { headHome, leaderOf, setOut, stay } from "./journeys";
import { bedsIn, guestsOf, tripsOf } from "./tripLists";

export function sendSupply(
  game: Game,
  player: Player,
  target: WorldObject,
  load: Partial<Resources>,
) {
  refuseFor(supplyBlocker(target, snapshot(game, player)));
  // Kinds that are not packed count as 0, so 300 of one and 200 of another make 500, and an empty
  // load is refused.
  const total = LOOTABLE_RESOURCES.reduce((sum, key) => sum + (load[key] ?? 0), 0);
  if (!total) refuse("Pack something first");
  if (total > supplyLimit(player.buildings.keep)) refuse("That's too much for one trip");
  pay(player, load);
  const way = distance(player.castleX, player.castleY, target.x, target.y);
  const seconds = supplyDurationSec(way, game.speed);
  // setOut starts every trip with an empty load, so it is filled in afterwards. It was paid above
  // and now exists only on the trip.
  setOut(game, player, { kind: "supply", target, seconds }).load = load;
}

export function handOver(game: Game, trip: Trip) {
  const player = leaderOf(game, trip);
  // NaN is the key of no player, so a vanished target or one without an owner simply finds nobody.
  const mate = game.players.get(game.objects.get(trip.targetId)?.ownerId ?? NaN);
  if (mate) {
    givePresent(game, mate, trip.load!, `${player.username} has sent you treats.`);
    score(game, player, {}, { supply: supplyEventPoints(trip.load!) });
    // Emptied once it is given away, or comeHome would add the same resources to the sender's
    // stock.
    trip.load = {};
  }
  headHome(game, trip);
}

/** Refuses helpers for whom there is no bed beside those who sleep there and those on their way. */
export function needsBeds(game: Game, mate: Player, troops: Troops) {
  const taken = guestsOf(game, mate).reduce((sum, guest) => sum + troopTotal(guest.troops), 0);
  // With 500 beds and 350 guests, 150 are free and 151 helpers are refused. Math.max gives 0 when
  // there are more guests than beds.
  const free = Math.max(0, bedsIn(game, mate) - taken);
  if (troopTotal(troops) > free) refuse(`Only ${free.toLocaleString("en-US")} beds are free there`);
}

export function moveIn(game: Game, trip: Trip) {
  const mate = game.players.get(game.objects.get(trip.targetId)?.ownerId ?? NaN);
  if (!mate) return headHome(game, trip);
  trip.phase = "stationed";
  stay(game, trip, { x: trip.targetX, y: trip.targetY }, 0);
  playerChanged(game, mate);
}

export function sendGuestHome(game: Game, player: Player, tripId: number) {
  const guest = guestsOf(game, player).find(({ id }) => id === tripId);
  if (!guest) return refuse("They have gone home already", 409);
  headHome(game, guest);
}

/** Whoever leaves the clan guards nobody there any more, and sleeps without guests. */
export function quitGuarding(game: Game, player: Player) {
  const guarding = tripsOf(game, player).filter(
    ({ kind, phase }) => kind === "reinforce" && phase !== "returning",
  );
  // Both lists are collected before the first trip is turned, so changing a trip's phase cannot
  // disturb the walk through them.
  for (const trip of [...guarding, ...guestsOf(game, player)]) headHome(game, trip);
}
