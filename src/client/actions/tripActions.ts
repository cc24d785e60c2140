import type { Resources, Troops } from "@/rules";
import { watchGrowth } from "../lostAnswers";
import type { NewPin } from "../records/player";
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

/** Whether babies have set out. Where only the answer got lost, the player's trips tell: nobody is sent twice. */
async function setOut(targetId: number, sending: () => Promise<boolean>): Promise<boolean> {
  const hasNewTrip = watchGrowth(({ marches = [] }) =>
    Math.max(0, ...marches.filter((trip) => trip.targetId === targetId).map(({ id }) => id)),
  );
  return (await sending()) || hasNewTrip();
}

export async function sendMarch(
  targetId: number,
  troops: Partial<Troops>,
  heroIds: number[] = [],
  options: TripOptions = {},
): Promise<boolean> {
  const { purpose } = options;
  const target = store.getState().objects[targetId];
  const done = await setOut(targetId, () =>
    act("/marches", { targetId, troops, heroIds, ...options }, "trip_sent", {
      kind: purpose ?? (target?.kind === "node" ? "gather" : (target?.kind ?? "unknown")),
      target_level: target?.level ?? null,
      babies: Object.values(troops).reduce((sum, count) => sum + (count ?? 0), 0),
      heroes: heroIds.length,
    }),
  );
  if (done && (purpose === "rally" || purpose === "rallyJoin")) loadRallies();
  return done;
}

export function recall(marchId: number): Promise<boolean> {
  return act(`/marches/${marchId}/recall`, undefined, "trip_recalled");
}

export function boostMarch(marchId: number): Promise<boolean> {
  return act(`/marches/${marchId}/boost`, undefined, "trip_boosted");
}

export function scout(targetId: number): Promise<boolean> {
  return setOut(targetId, () => act("/scout", { targetId }, "peek_sent"));
}

export function addPin(pin: NewPin): Promise<boolean> {
  return act("/pins", pin);
}

export function removePin(at: number): Promise<boolean> {
  return act("/pins/remove", { at });
}
