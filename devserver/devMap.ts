/*
 * Stages scenes on the world map: neighbours on their errands, cleared ground for a castle, and
 * each stage of the fight for the crib. The scenes go through the same trip and quest functions
 * that are imported here, then shift times or skip the way, so that a trip looks half done or a
 * rally has arrived at once. stageCrib runs its steps in a fixed order, because later ones build
 * on what earlier ones have set up.
 */
import type { WorldObject } from "@/client/records/world";
import { CASTLE_GAP, type MarchKind, balance, distance, emptyTroops, setBalance } from "@/rules";
import { addTroops } from "./city/wealth";
import { type Game, HOUR_MS, type Player, now } from "./game";
import { type Body, refuse } from "./link/http";
import { whole } from "./link/input";
import { removeObject } from "./map/tiles";
import { neighbours } from "./neighbours/neighbours";
import { turnBedtime } from "./quests/bedtime";
import { proclaim } from "./quests/crib";
import { addPacifiers, crown, holders, reachCrib, startReign } from "./quests/cribFight";
import { startGathering } from "./trips/gathering";
import { headHome, noteTrip, setOut } from "./trips/journeys";

const FAR_AWAY = "2999-01-01T00:00:00Z";
const WAY_SECONDS = 240;

/** What neighbours are up to, in turn, and how far each of them has come. */
const ERRANDS: { kind: MarchKind; to: WorldObject["kind"]; state?: "there" | "back" }[] = [
  { kind: "monster", to: "monster" },
  { kind: "gather", to: "node", state: "there" },
  { kind: "scout", to: "castle" },
  { kind: "monster", to: "monster", state: "back" },
  { kind: "gather", to: "node" },
  { kind: "castle", to: "castle" },
  { kind: "supply", to: "castle" },
  { kind: "castle", to: "castle", state: "back" },
];

/** Neighbours are out and about near the player, each part of the way along. */
export function sendNeighbours(game: Game, player: Player, count: number) {
  const away = ({ x, y }: WorldObject) => distance(player.castleX, player.castleY, x, y);
  // Nearest first, so the search below finds the closest fitting target. The player's own castle
  // is left out, and so nobody marches on it.
  const targets = [...game.objects.values()]
    .filter(({ occupiedBy, ownerId }) => !occupiedBy && ownerId !== player.id)
    .sort((a, b) => away(a) - away(b));
  const lords = neighbours(game, player).slice(0, count);
  lords.forEach((lord, index) => {
    // The errands repeat after the eighth neighbour: index 8 hunts a monster again, like index 0.
    const { kind, to, state } = ERRANDS[index % ERRANDS.length];
    const found = targets.findIndex((target) => target.kind === to && target.ownerId !== lord.id);
    // Without a fitting target this neighbour stays at home, and the next one still gets the
    // errand of their own index.
    if (found < 0) return;
    // Taking the target out of the list keeps two neighbours from heading for the same one.
    const [target] = targets.splice(found, 1);
    const troops = { ...emptyTroops(), recruit: 20 + 60 * index };
    addTroops(lord.troops, troops);
    const heroIds = lord.heroes.filter(({ marchId }) => marchId == null).map(({ id }) => id);
    const trip = setOut(game, lord, {
      kind,
      target,
      troops: kind === "scout" ? undefined : troops,
      heroIds: heroIds.slice(0, index % 3),
      seconds: WAY_SECONDS,
    });
    if (state === "there") return startGathering(game, trip);
    // Between 20% and 80% of the way: index 0 has walked 48 of the 240 seconds, index 6 has walked
    // 192, and index 7 starts again at 48. Nobody has arrived yet.
    const walked = Math.round(WAY_SECONDS * 1000 * (0.2 + 0.1 * (index % 7)));
    // Start and end move back together, so the trip keeps its length and only its progress
    // changes. This comes before headHome, which turns round a trip that is already under way.
    trip.phaseStartedAt -= walked;
    trip.phaseEndsAt -= walked;
    if (state === "back") headHome(game, trip);
    else noteTrip(game, trip);
  });
}

/** Monsters and nodes make room for a Playhouse. */
export function clearPlace(game: Game, x: number, y: number) {
  for (const object of [...game.objects.values()]) {
    // The larger of the two offsets counts, so the cleared ground is a square: a node 3 across and
    // 1 down is 3 away.
    const away = Math.max(Math.abs(object.x - x), Math.abs(object.y - y));
    if (away <= CASTLE_GAP + 1 && object.kind !== "castle") removeObject(game, object);
  }
}

/** Moves the calendar so that the last night of a bedtime runs now. */
function openCrib(game: Game, player: Player) {
  // Two phases of 24 hours are over after 48, so 49 hours puts the game one hour into the third,
  // with 23 left.
  const startsAt = new Date(now(game) - 49 * HOUR_MS).toISOString();
  game.balance = {
    crib: {
      notBefore: startsAt,
      extraDates: [startsAt],
      extraPhaseHours: [24, 24, 24],
      schedule: { ...balance().crib.schedule!, from: FAR_AWAY },
    },
  };
  setBalance(game.balance);
  // an earlier one of today is over
  game.crib.eventId = null;
  turnBedtime(game);
  addPacifiers(game, player, 3200);
  // The twelve get 4000, 3700, 3400, 3100 and so on down to 700, so the player's 3200 falls
  // between the third and the fourth.
  neighbours(game, player)
    .slice(0, 12)
    .forEach((lord, index) => addPacifiers(game, lord, 4000 - 300 * index));
}

/** A clan's rally is in the crib at once: the player's own clan or another. */
function holdCrib(game: Game, player: Player, own: boolean) {
  const { clanId } = player.backstage;
  const leader =
    neighbours(game, player).find(
      ({ backstage }) => backstage.clanId != null && own === (backstage.clanId === clanId),
    ) ?? refuse("There is no such clan");
  const troops = { ...emptyTroops(), recruit: 400 };
  addTroops(leader.troops, troops);
  const target = game.objects.get(game.crib.objectId)!;
  // Whoever holds the crib goes home before the new rally arrives. That rally is passed to
  // reachCrib as soon as it sets out, so its 60 seconds are not waited for.
  for (const trip of holders(game)) headHome(game, trip);
  reachCrib(game, [setOut(game, leader, { kind: "rally", target, troops, seconds: 60 })]);
}

export function stageCrib(
  game: Game,
  player: Player,
  { fight, pacifiers, holder, won, reign, decree }: Body,
) {
  // The bedtime opens first, so one call can open it, fill the crib and crown the winner.
  // Pacifiers asked for here come on top of the 3200 from openCrib.
  if (fight) openCrib(game, player);
  if (pacifiers) addPacifiers(game, player, whole(pacifiers));
  // Any other value than "own" picks a clan that is not the player's.
  if (holder) holdCrib(game, player, holder === "own");
  if (won && !holders(game).length) refuse("Nobody is in the crib");
  if (won) crown(game);
  if (reign) startReign(game, player);
  // A decree needs a ruler, so it comes after the steps that may bring one.
  if (decree) proclaim(game, game.crib.ruler ?? refuse("Nobody rules the realm"), decree);
}
