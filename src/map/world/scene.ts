import { createStore, type StoreApi } from "zustand/vanilla";
import type { March } from "@/client/records/trips";
import { MOVE_MS, movesAfter, type Move } from "../things/moves";
import { placeAll, type World } from "../things/placeAll";
import type { Placement } from "../things/placement";
import { tripsIn } from "../trips/legs";
import { showTrip, type ShownTrip } from "../trips/shownTrips";
import type { TilePoint, Window } from "./geometry";

export type WorldNow = Omit<World, "moves"> & { marches: readonly March[] };

/** What the map shows at the moment. React has no part in it: the canvas draws it, and taps ask it. */
export type Scene = {
  world: WorldNow;
  /** What is drawn; during a flight also where it began. */
  windows: Window[];
  /** All that stands there, back to front. */
  things: Placement[];
  trips: ShownTrip[];
  moves: readonly Move[];
  /** The tile that the guide points at. */
  ringed: TilePoint | null;
};

export type SceneStore = StoreApi<Scene>;

export const makeScene = (world: WorldNow): SceneStore =>
  createStore(() => ({ world, windows: [], things: [], trips: [], moves: [], ringed: null }));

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

/** The last list, where the next one holds the very same. */
const kept = <Item>(last: readonly Item[], next: readonly Item[]): readonly Item[] =>
  next.length === last.length && next.every((item, i) => item === last[i]) ? last : next;

/** All that the map shows of rallies; their babies change far more often. */
const flagsOf = ({ rallies }: WorldNow) =>
  rallies.map(({ leaderId, launchAt }) => `${leaderId}:${launchAt}`).join();

/** The world has changed, or a minute has passed. What that does not touch stays as it is drawn. */
export function showWorld(scene: SceneStore, next: WorldNow, now: number) {
  const { world: last, windows, things, trips, moves: lastMoves } = scene.getState();
  const sameMe = next.me.id === last.me.id && next.me.clan?.id === last.me.clan?.id;
  const world = {
    ...next,
    objects: kept(last.objects, next.objects),
    marches: kept(last.marches, next.marches),
    rallies: flagsOf(next) === flagsOf(last) ? last.rallies : next.rallies,
    me: sameMe ? last.me : next.me,
  };
  const same = (...keys: (keyof WorldNow)[]) => keys.every((key) => world[key] === last[key]);
  const running = lastMoves.filter(({ at }) => now - at < MOVE_MS);
  const moves = kept(lastMoves, movesAfter(running, last.objects, world.objects, now));
  const stands = moves === lastMoves && same("objects", "biomes", "me", "rallies", "now");
  scene.setState({
    world,
    moves,
    things: stands ? things : placeAll({ ...world, moves }, windows),
    trips: same("marches", "me", "objects") ? trips : tripsOf(world, windows),
  });
}
