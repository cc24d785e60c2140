/*
 * Moves trips from one phase to the next. tripsDue yields an entry for each trip that ends its
 * phase by itself; running that entry picks the handler by phase, and for an outbound trip by its
 * kind. The phase and phaseEndsAt on the trip steer all of this. finishTrip takes the same steps
 * in a loop, without waiting for the clock.
 */
import type { MarchKind } from "@/rules";
import { type Due, type Game, type Trip, now } from "../game";
import { handOver, moveIn } from "./clanHelp";
import { startGathering, stopGathering } from "./gathering";
import { comeHome } from "./journeys";
import { attack } from "./pillowFights";
import { callHome, launchRally, reachRallyTarget, waitForRally } from "./rallies";
import { peek } from "./scouting";
import { land } from "./teleport";
import { tickle } from "./tickling";

/**
 * The Record type demands an entry for every MarchKind, so a new kind doesn't compile until its
 * arrival is settled here.
 */
const arrivals: Record<MarchKind, (game: Game, trip: Trip) => void> = {
  gather: startGathering,
  monster: tickle,
  castle: (game, trip) => attack(game, [trip]),
  teleport: land,
  scout: peek,
  supply: handOver,
  reinforce: moveIn,
  rally: reachRallyTarget,
  rallyJoin: waitForRally,
};

function nextPhase(game: Game, trip: Trip) {
  switch (trip.phase) {
    case "outbound":
      return arrivals[trip.kind](game, trip);
    case "gathering":
      return stopGathering(game, trip);
    case "waiting":
      return launchRally(game, trip);
    case "rallying":
      return reachRallyTarget(game, trip);
    case "returning":
      return comeHome(game, trip);
  }
}

/** Whoever is stationed stays until called; joiners arrive with their rally's leader. */
const waitsForOthers = ({ kind, phase }: Trip) =>
  phase === "stationed" || (phase === "rallying" && kind === "rallyJoin");

export function* tripsDue(game: Game): Iterable<Due> {
  for (const trip of game.trips.values()) {
    // nextPhase has no case for a stationed trip, and a joiner's own arrival does nothing, so
    // neither may come due.
    if (waitsForOthers(trip)) continue;
    // The phase is read when run is called, not when the entry is yielded.
    yield { at: trip.phaseEndsAt, run: () => nextPhase(game, trip) };
  }
}

/** Lets a trip do all that it set out for, at once. */
export function finishTrip(game: Game, trip: Trip) {
  while (game.trips.has(trip.id)) {
    // A stationed trip would keep this loop turning forever, as nextPhase does nothing for it.
    if (waitsForOthers(trip)) callHome(game, trip);
    trip.phaseEndsAt = now(game);
    nextPhase(game, trip);
  }
}
