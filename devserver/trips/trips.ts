/*
 * Checks what a player asks of trips and hands accepted requests to the code for journeys,
 * rallies, clan help and scouting. A new trip passes from send, which finds the target and wants a
 * free slot, to sendFor, which branches on the purpose; groupTo then turns the request into
 * babies, heroes and travel seconds, except for supplies. A failed check throws through refuse, so
 * the order of the steps decides what a refused request has already cost. Recall and boost start
 * from ownTrip instead.
 */
import type { WorldObject } from "@/client/records/world";
import {
  LOOTABLE_RESOURCES,
  type Troops,
  brewCost,
  canRecallTrip,
  fightBlocker,
  guardBlocker,
  heroesPerMarch,
  lessonLock,
  marchEffects,
  maxGuardSize,
  maxMarchSize,
  monsterStrength,
  tripBoostCost,
  tripTimeSec,
  troopTotal,
} from "@/rules";
import { atHome, drinkMilk, effects, pay } from "../city/wealth";
import { type Game, type Player, type Trip, now } from "../game";
import { type Body, type Call, type Routes, refuse, refuseFor } from "../link/http";
import { ids, loadOf, troopsOf, whole } from "../link/input";
import { isCribOpen } from "../quests/cribFight";
import { snapshot } from "../snapshot";
import { needsBeds, sendGuestHome, sendSupply } from "./clanHelp";
import { stopGathering } from "./gathering";
import { hurryUp, setOut } from "./journeys";
import { type Group, callHome, callRally, joinRally, openRallies } from "./rallies";
import { sendPeeker } from "./scouting";
import { freeSlot } from "./tripLists";

function targetOf(game: Game, id: unknown): WorldObject {
  return game.objects.get(whole(id)) ?? refuse("There is nothing there any more");
}

/** The babies and heroes of a request, with the time they take to a tile. */
function groupTo(
  game: Game,
  player: Player,
  target: WorldObject,
  { troops: wanted, heroIds: chosen }: Body,
  size: "trip" | "guard" = "trip",
): Group {
  const troops: Troops = troopsOf(wanted);
  const heroIds = ids(chosen ?? []);
  const fx = effects(game, player);
  // Guards have a size limit of their own; the check below and its message both use whichever
  // limit applies.
  const most = size === "guard" ? maxGuardSize(fx) : maxMarchSize(fx);
  if (!troopTotal(troops)) refuse("Pick some babies to send");
  if (!atHome(player, troops)) refuse("Those babies are not at home");
  if (troopTotal(troops) > most) refuse(`At most ${most} babies fit on one trip`);
  if (heroIds.length > heroesPerMarch(player.buildings.heroHouse)) refuse("Too many heroes");
  const heroes = player.heroes.filter(({ id }) => heroIds.includes(id));
  // An id that matches no hero leaves the filtered list shorter than the request: ids 3 and 9 with
  // only hero 3 owned give 1 < 2. An id that stands twice in heroIds is refused the same way.
  if (heroes.length < heroIds.length) refuse("That hero is not yours");
  // Both null and undefined mean that the hero is at home; a marchId of 0 would count as being
  // out.
  if (heroes.some(({ marchId }) => marchId != null)) refuse("That hero is out on a trip", 409);
  const templates = heroes.map(({ template }) => template);
  // The travel time depends on the game's speed, which the player record gets only in this copy.
  const me = { ...player, gameSpeed: game.speed };
  return { troops, heroIds, seconds: tripTimeSec(me, target, troops, marchEffects(fx, templates)) };
}

function needsHero({ heroIds }: Group) {
  if (!heroIds.length) refuse("Every trip needs a hero to lead it");
}

function sendOut(game: Game, player: Player, target: WorldObject, body: Body) {
  const group = groupTo(game, player, target, body);
  needsHero(group);
  const fx = effects(game, player);
  switch (target.kind) {
    case "monster": {
      refuseFor(lessonLock(target, fx, player.research));
      // Milk is drunk only after the group, its hero and the lesson have passed, so a trip refused
      // by them costs none.
      drinkMilk(player, brewCost(monsterStrength(target.subtype, target.level), fx));
      return setOut(game, player, { kind: "monster", target, ...group });
    }
    case "node":
      refuseFor(lessonLock(target, fx, player.research));
      if (target.occupiedBy) refuse("Somebody gathers here already", 409);
      return setOut(game, player, { kind: "gather", target, ...group });
    case "castle":
      refuseFor(fightBlocker(target, snapshot(game, player), now(game)));
      return setOut(game, player, { kind: "castle", target, ...group });
    case "crib":
      return refuse("Only clan rallies can climb into the crib");
  }
}

export function send(game: Game, player: Player, body: Body) {
  const target = targetOf(game, body.targetId);
  freeSlot(game, player);
  // Must come before the shield is cleared: a refusal throws out of here, and the player then
  // keeps the shield.
  sendFor(game, player, target, body);
  // whoever meddles with other Playhouses stands without a bubble
  if (target.kind === "castle" && body.purpose !== "supply") player.shieldUntil = 0;
}

function sendFor(game: Game, player: Player, target: WorldObject, body: Body) {
  const me = snapshot(game, player);
  switch (body.purpose) {
    case undefined:
      return sendOut(game, player, target, body);
    case "supply":
      return sendSupply(game, player, target, loadOf(body.load, LOOTABLE_RESOURCES));
    case "reinforce": {
      refuseFor(guardBlocker(target, me, now(game)));
      const group = groupTo(game, player, target, body, "guard");
      // Counts the beds of the Playhouse's owner, not of the sender. The assertions count on a
      // target whose owner is in game.players. Unlike a rally, a guard is not put through
      // needsHero, so babies may go alone.
      needsBeds(game, game.players.get(target.ownerId!)!, group.troops);
      return setOut(game, player, { kind: "reinforce", target, ...group });
    }
    case "rally": {
      const group = groupTo(game, player, target, body);
      needsHero(group);
      if (target.kind === "castle") refuseFor(fightBlocker(target, me, now(game)));
      else if (target.kind !== "crib") refuse("Rallies go to Playhouses and the Royal Crib");
      else if (!isCribOpen(game)) refuse("The Royal Crib is closed until the last lullaby");
      return callRally(game, player, target, group, whole(body.waitMin, 1));
    }
    case "rallyJoin":
      // The group is built in a callback because its travel time runs to the meeting place, which
      // joinRally supplies, and not to the target found by send.
      return joinRally(game, player, whole(body.rallyId), (meeting) =>
        groupTo(game, player, meeting, body),
      );
    // The purpose comes from the request, so an unknown word has to end here.
    default:
      return refuse("There is no such trip");
  }
}

const ownTrip = ({ game, player, part }: Call): Trip => {
  const trip = game.trips.get(whole(part.id));
  // A trip that is gone and one of another player get the same answer.
  return trip?.playerId === player.id ? trip : refuse("This trip is over", 409);
};

function recall(game: Game, trip: Trip) {
  if (!canRecallTrip(trip)) refuse("These babies can't be called back now", 409);
  if (trip.phase === "gathering") return stopGathering(game, trip);
  callHome(game, trip);
}

function boost(game: Game, player: Player, trip: Trip) {
  // Only a missing price refuses; a price of 0 passes and boosts for nothing. Paying comes before
  // hurryUp, so if pay throws, the trip keeps its pace.
  const gems = tripBoostCost(trip, now(game)) ?? refuse("This trip can't go faster now", 409);
  pay(player, { gems });
  hurryUp(game, trip);
}

/**
 * Recall and boost go through ownTrip, which ties the id in the path to the caller. A guest's trip
 * belongs to a clan mate, so ownTrip would refuse it; sendGuestHome therefore gets the player and
 * the bare id.
 */
export const tripActions: Routes = {
  "POST /marches": ({ game, player, body }) => send(game, player, body),
  "POST /marches/:id/recall": (call) => recall(call.game, ownTrip(call)),
  "POST /marches/:id/boost": (call) => boost(call.game, call.player, ownTrip(call)),
  "POST /scout": ({ game, player, body }) => sendPeeker(game, player, whole(body.targetId)),
  "POST /guests/:id/send-home": ({ game, player, part }) =>
    sendGuestHome(game, player, whole(part.id)),
};

export const tripReads: Routes = {
  "GET /rallies": ({ game, player }) => openRallies(game, player),
};
