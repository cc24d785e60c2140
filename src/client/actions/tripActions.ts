/*
 * Sends the player's troops and scouts out on the map, calls them back or speeds them up, and
 * keeps the map pins. Each action gives `act` a `grows` that finds its effect in the player's
 * state. New trips share one such test, built around the trip's goal, so a march and a scout to
 * the same target also share the same `touches`.
 */
import type { Resources, Troops } from "@/rules";
import type { NewPin, PlayerState } from "../records/player";
import type { March } from "../records/trips";
import { act } from "../server/calls";
import { paid } from "../server/lostAnswers";
import { store } from "../state";
import { loadRallies } from "../world/worldLoading";

export type TripOptions = {
  purpose?: "rally" | "rallyJoin" | "reinforce" | "supply";
  /** Minutes that a rally waits for clan mates. */
  waitMin?: number;
  /** The rally joined. */
  rallyId?: number;
  /** What a supply trip carries. */
  load?: Partial<Resources>;
};

/** A rally in the Royal Crib is joined there, not at its leader's Playhouse. */
const goalOf = ({ kind, targetId }: March) => (kind === "rallyJoin" ? kind : targetId);

/** What tells of a new trip. Once everybody is home again, nothing does any more. */
const tripTo = (goal: ReturnType<typeof goalOf>) => ({
  // The highest trip id towards this goal: with trips 12 and 15 it is 15, and a new trip 18 raises
  // it. The 0 stands in when there are none, where `Math.max` would otherwise give minus infinity.
  grows: ({ marches }: PlayerState) =>
    Math.max(0, ...marches.filter((trip) => goalOf(trip) === goal).map(({ id }) => id)),
  fleeting: true,
  touches: `trips to ${goal}`,
});

export async function sendMarch(
  targetId: number,
  troops: Partial<Troops>,
  heroIds: number[] = [],
  options: TripOptions = {},
): Promise<boolean> {
  const { purpose } = options;
  // The target may not be among the loaded objects; the event then says "unknown", unless a
  // purpose is given, and has no level.
  const target = store.getState().objects[targetId];
  const event = {
    kind: purpose ?? (target?.kind === "node" ? "gather" : (target?.kind ?? "unknown")),
    target_level: target?.level ?? null,
    babies: Object.values(troops).reduce((sum, count) => sum + (count ?? 0), 0),
    heroes: heroIds.length,
  };
  const body = { targetId, troops, heroIds, ...options };
  const done = await act("/marches", {
    body,
    tracks: ["trip_sent", event],
    ...tripTo(purpose === "rallyJoin" ? purpose : targetId),
  });
  // Starts only after success and isn't waited for, so the caller gets the result without the
  // rallies being loaded yet.
  if (done && (purpose === "rally" || purpose === "rallyJoin")) loadRallies();
  return done;
}

/**
 * The teleport is kept apart from the marches and may be missing, hence the `?.` on each entry.
 */
const tripOf = ({ marches, teleport }: PlayerState, id: number) =>
  [...marches, teleport].find((trip) => trip?.id === id);

export function recall(marchId: number): Promise<boolean> {
  return act(`/marches/${marchId}/recall`, {
    tracks: ["trip_recalled"],
    // whoever had hardly left may be home already
    grows: (me) => (tripOf(me, marchId)?.phase ?? "returning") === "returning",
  });
}

export function boostMarch(marchId: number): Promise<boolean> {
  // When the boosted leg ends, or ended. If the trip has meanwhile entered another phase, that
  // phase's start is the moment the leg was over. The value is negated below, so an earlier end
  // counts as growth: from 5000 to 3000 is from -5000 to -3000. A trip that is gone gives 0, above
  // any negated time.
  const endOfLeg = (me: PlayerState, start: PlayerState) => {
    const trip = tripOf(me, marchId);
    if (!trip) return 0;
    return trip.phase === tripOf(start, marchId)?.phase ? trip.phaseEndsAt : trip.phaseStartedAt;
  };
  return act(`/marches/${marchId}/boost`, {
    tracks: ["trip_boosted"],
    grows: [(me, start) => -endOfLeg(me, start), paid],
  });
}

export function scout(targetId: number): Promise<boolean> {
  return act("/scout", { body: { targetId }, tracks: ["peek_sent"], ...tripTo(targetId) });
}

export function addPin(pin: NewPin): Promise<boolean> {
  const grows = ({ pins }: PlayerState) => pins.some(({ x, y }) => x === pin.x && y === pin.y);
  return act("/pins", { body: pin, grows });
}

export function removePin(at: number): Promise<boolean> {
  const grows = ({ pins }: PlayerState) => !pins.some((pin) => pin.at === at);
  return act("/pins/remove", { body: { at }, grows });
}
