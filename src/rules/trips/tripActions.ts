import { BATTLE_MS, marchBoostCost, type MarchKind, type MarchPhase } from "./trips";

/** A trip as far as its way goes. */
export interface TripLeg {
  kind: MarchKind;
  phase: MarchPhase;
  phaseStartedAt: number;
  phaseEndsAt: number;
  battle?: { at: number } | null;
}

const isRallyUnderWay = ({ kind, phase }: TripLeg) =>
  phase === "rallying" || (kind === "rally" && phase === "outbound");

/** When the babies begin to move on this leg: after a fight they stay for its show. */
export function legStartsAt({ phase, phaseStartedAt, battle }: TripLeg): number {
  if (phase !== "returning" || !battle) return phaseStartedAt;
  return Math.max(phaseStartedAt, battle.at + BATTLE_MS);
}

/** Sparkles for doubling a trip's speed; null when it can't go faster. */
export function tripBoostCost(trip: TripLeg, now: number): number | null {
  const moves = trip.phase === "outbound" || trip.phase === "returning";
  if (!moves || isRallyUnderWay(trip) || trip.phaseEndsAt <= now) return null;
  return marchBoostCost(trip.phaseEndsAt - Math.max(now, legStartsAt(trip)));
}

export function canRecallTrip(trip: TripLeg): boolean {
  return trip.phase !== "returning" && !isRallyUnderWay(trip);
}

/** Calling everybody home leaves out rallies that still gather, and the balloon. */
export function canRecallInBulk(trip: TripLeg): boolean {
  return canRecallTrip(trip) && trip.phase !== "waiting" && trip.kind !== "teleport";
}
