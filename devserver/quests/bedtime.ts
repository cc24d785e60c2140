/*
 * Runs the Great Bedtime through its phases as the calendar moves on. The due entry calls
 * turnBedtime at crib.turnsAt, and each turn works out the current phase anew and sets the next
 * moment. A new event id resets the scores and sets out the guards, and phases after 0 also need a
 * Vampire on the map. When no bedtime is running, the monsters are removed and prizes are paid
 * from the points kept in game.crib.
 */
import {
  CRIB_GUARD,
  CRIB_VAMPIRE,
  CRIB_X,
  CRIB_Y,
  balance,
  bedtimeAt,
  bedtimePhase,
  isCribMonster,
  nextBedtime,
} from "@/rules";
import { type Due, type Game, now } from "../game";
import { addMonster } from "../map/growth";
import { freePlaceNear, removeObject } from "../map/tiles";
import { between } from "../random";
import { givePresent } from "../social/presents";
import { addPacifiers } from "./cribFight";

/** How far from the crib its guards stand. */
const RING_TILES = 8;

/** Brings the crib to what the calendar of the Great Bedtime says, until its next phase. */
export function turnBedtime(game: Game) {
  const { crib } = game;
  const event = bedtimeAt(now(game));
  if (!event) {
    sendMonstersOff(game);
    if (crib.eventId) payPrizes(game);
    // With no further bedtime in the calendar, the next turn lies at Infinity and so never comes
    // due.
    crib.turnsAt = nextBedtime(now(game))?.startsAt ?? Infinity;
    return;
  }
  const { phase, phaseEndsAt } = bedtimePhase(event, now(game));
  crib.turnsAt = phaseEndsAt;
  // This must come before the Vampire is added, because beginBedtime removes all crib monsters.
  if (crib.eventId !== event.id) beginBedtime(game, event.id);
  if (phase === 0) return;
  if (phase === 1) tickleAlong(game);
  // Later phases find the Vampire still standing and add no second one. If it is gone, the next
  // turn brings it back.
  const stands = [...game.objects.values()].some(({ subtype }) => subtype === CRIB_VAMPIRE);
  if (!stands) addCribMonster(game, CRIB_VAMPIRE, 1, 0);
}

export function* bedtimeDue(game: Game): Iterable<Due> {
  yield { at: game.crib.turnsAt, run: () => turnBedtime(game) };
}

/** A new bedtime starts with no pacifiers, and with guards around an empty crib. */
function beginBedtime(game: Game, eventId: string) {
  const fresh = { points: new Map(), claimed: new Map(), holder: null, winner: null };
  Object.assign(game.crib, { eventId, ...fresh });
  sendMonstersOff(game);
  const { guardCount, guardLevels } = balance().crib;
  // Guards are spread evenly and the levels repeat in order. With 8 guards and 3 levels, guard 3
  // has the first level again, and guard 2 stands a quarter of the way round, at CRIB_X and CRIB_Y
  // + 8.
  for (let i = 0; i < guardCount; i++) {
    addCribMonster(game, CRIB_GUARD, guardLevels[i % guardLevels.length], i / guardCount);
  }
}

/** Places a monster on the ring around the crib, so far along it. */
function addCribMonster(game: Game, kind: string, level: number, share: number) {
  const angle = 2 * Math.PI * share;
  const x = Math.round(CRIB_X + RING_TILES * Math.cos(angle));
  const y = Math.round(CRIB_Y + RING_TILES * Math.sin(angle));
  // The point on the ring is only where the search for a place starts, and the monster stands on
  // the place that comes back.
  const place = freePlaceNear(game, x, y, 0);
  addMonster(game, place.x, place.y, level).subtype = kind;
}

function sendMonstersOff(game: Game) {
  for (const object of [...game.objects.values()]) {
    if (isCribMonster(object.subtype)) removeObject(game, object);
  }
}

/** The server's lords have tickled guards too. */
function tickleAlong(game: Game) {
  for (const lord of game.players.values()) {
    const { bot, clanId } = lord.backstage;
    // Only bots in a clan score here, between 50 and 500 each, and once for each turn that finds
    // phase 1.
    if (bot && clanId != null) addPacifiers(game, lord, between(game.random, 50, 500));
  }
}

function payPrizes(game: Game) {
  const { playerPrizes, takingPartGems } = balance().crib;
  // Equal scores keep the order in which the players first scored, and still get different places.
  const places = [...game.crib.points].sort(([, a], [, b]) => b - a);
  places.forEach(([id], index) => {
    const place = index + 1;
    const prize = playerPrizes.find(({ from, to }) => from <= place && place <= to);
    // Everyone with points gets the gems for taking part. If those were 10 and the prize for place
    // 1 were 100, the first would get 110, and a player outside all prize ranges 10.
    const gems = takingPartGems + (prize?.gems ?? 0);
    const player = game.players.get(id)!;
    givePresent(game, player, { gems }, `You came in #${place} in the Great Bedtime!`);
  });
}
