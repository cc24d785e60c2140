import type { Resources, Troops } from "@/rules";
import { watchGrowth } from "../lostAnswers";
import type { NewPin } from "../records/player";
import type { March } from "../records/trips";
import { act } from "../server/calls";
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

/** Where only the answer got lost, the player's trips tell whether babies have set out: nobody is sent twice. */
const watchTrips = (isTheirs: (trip: March) => boolean) =>
  watchGrowth(({ marches = [] }) => Math.max(0, ...marches.filter(isTheirs).map(({ id }) => id)));

export async function sendMarch(
  targetId: number,
  troops: Partial<Troops>,
  heroIds: number[] = [],
  options: TripOptions = {},
): Promise<boolean> {
  const { purpose } = options;
  const target = store.getState().objects[targetId];
  // a rally in the Royal Crib is joined there, not at its leader's Playhouse
  const hasLeft = watchTrips((trip) =>
    purpose === "rallyJoin" ? trip.kind === "rallyJoin" : trip.targetId === targetId,
  );
  const event = {
    kind: purpose ?? (target?.kind === "node" ? "gather" : (target?.kind ?? "unknown")),
    target_level: target?.level ?? null,
    babies: Object.values(troops).reduce((sum, count) => sum + (count ?? 0), 0),
    heroes: heroIds.length,
  };
  const body = { targetId, troops, heroIds, ...options };
  const done = (await act("/marches", body, "trip_sent", event)) || hasLeft();
  if (done && (purpose === "rally" || purpose === "rallyJoin")) loadRallies();
  return done;
}

export function recall(marchId: number): Promise<boolean> {
  return act(`/marches/${marchId}/recall`, undefined, "trip_recalled");
}

export function boostMarch(marchId: number): Promise<boolean> {
  return act(`/marches/${marchId}/boost`, undefined, "trip_boosted");
}

export async function scout(targetId: number): Promise<boolean> {
  const hasLeft = watchTrips((trip) => trip.targetId === targetId);
  return (await act("/scout", { targetId }, "peek_sent")) || hasLeft();
}

export function addPin(pin: NewPin): Promise<boolean> {
  return act("/pins", pin);
}

export function removePin(at: number): Promise<boolean> {
  return act("/pins/remove", { at });
}
