import { createStore, type StoreApi } from "zustand/vanilla";
import type { March } from "@/client/records/trips";
import { MOVE_MS, movesAfter, type Move } from "../things/moves";
import { placeAll, type World } from "../things/placeAll";
import type { Placement } from "../things/placement";
import { tripsIn } from "../trips/legs";
import { showTrip, type ShownTrip } from "../trips/shownTrips";
import type { Window } from "./geometry";

export type WorldNow = Omit<World, "moves"> & { marches: readonly March[] };

/** What the map shows at the moment. React has no part in it: the canvas draws it, and taps ask it. */
export type Scene = {
  world: WorldNow;
  /** What is drawn; during a flight also where it began. */
  windows: Window[];
  /** All that stands there, back to front. */
  things: Placement[];
  trips: ShownTrip[];
  moves: Move[];
};

export type SceneStore = StoreApi<Scene>;

export const makeScene = (world: WorldNow): SceneStore =>
  createStore(() => ({ world, windows: [], things: [], trips: [], moves: [] }));

function tripsOf({ marches, me, objects }: WorldNow, windows: Window[]): ShownTrip[] {
  const seen = new Set(windows.flatMap((win) => tripsIn(win, marches)));
  return [...seen].map((march) => showTrip(march, me, objects));
}

/** The camera has moved on. */
export function lookAt(scene: SceneStore, windows: Window[]) {
  const { world, moves } = scene.getState();
  const things = placeAll({ ...world, moves }, windows);
  scene.setState({ windows, things, trips: tripsOf(world, windows) });
}

/** The world has changed, or a minute has passed. */
export function showWorld(scene: SceneStore, world: WorldNow, now: number) {
  const { world: before, windows, moves: running, trips } = scene.getState();
  const lasting = running.filter(({ at }) => now - at < MOVE_MS);
  const moves =
    before.objects === world.objects
      ? lasting
      : movesAfter(lasting, before.objects, world.objects, now);
  const sameTrips = before.marches === world.marches && before.me === world.me;
  const things = placeAll({ ...world, moves }, windows);
  scene.setState({
    world,
    moves,
    things,
    trips: sameTrips ? trips : tripsOf(world, windows),
  });
}
