import { duringPushes } from "../pushedRecords";
import type { March, Rally } from "../records/trips";
import type { WorldObject } from "../records/world";
import { newRetry } from "../retry";
import { expectList, strangeAnswer } from "../server/api";
import { ask } from "../server/calls";
import { callServer } from "../server/callServer";
import { reconnections } from "../server/channel";
import { currentSession } from "../server/sessionNumber";
import { store } from "../state";
import { buildBiomeGrid } from "./biomeGrid";
import { byId, dropAreas, forgetAreas, loadArea, loadWantedArea } from "./worldAreas";

/** How far around the Playhouse the map is loaded before it first shows. */
const PRELOAD_TILES = 40;

let running: { session: number; done: Promise<void> } | null = null;
const retry = newRetry(() => {
  const { token, worldLoaded } = store.getState();
  if (token && !worldLoaded) loadWorld();
});

/** Loads the trips and the biomes, then what the map last showed. All who ask share one load. */
export function loadWorld(): Promise<void> {
  const session = currentSession();
  if (running?.session !== session) {
    const run = { session, done: loadUntilCurrent(session) };
    running = run;
    run.done.finally(() => {
      if (running === run) running = null;
    });
  }
  return running!.done;
}

/** A connection that came back during the load may have missed something: then it starts over. */
async function loadUntilCurrent(session: number): Promise<void> {
  let connection: number;
  do {
    connection = reconnections();
    await loadTrips(session, connection);
  } while (session === currentSession() && connection !== reconnections());
}

async function loadTrips(session: number, connection: number): Promise<void> {
  const { token, biomes } = store.getState();
  try {
    const taken = await duringPushes(async (pushed) => {
      const [trips, meta] = await Promise.all([
        callServer<March[]>("GET", "/marches"),
        biomes ? null : callServer<{ biomeSeed: number }>("GET", "/world/meta"),
      ]);
      if (!trips || session !== currentSession() || connection !== reconnections()) return false;
      const listed = expectList(trips.reply).filter(({ id }) => !pushed("march", id));
      const grid = biomes ?? newGrid(meta?.reply.biomeSeed);
      dropAreas();
      store.setState(({ me, marches, rallies, areaLoading }) => ({
        marches: byId([
          ...listed,
          ...Object.values(marches).filter(({ id }) => pushed("march", id)),
        ]),
        // nobody asks for those of a player without a clan
        rallies: me?.clan ? rallies : [],
        biomes: grid,
        worldLoaded: true,
        // nobody may take the map for ready before its areas are back
        areaLoading: areaLoading + 1,
      }));
      return true;
    });
    if (!taken) return;
    retry.succeeded();
    await loadWantedArea();
    store.setState(({ areaLoading }) => ({ areaLoading: areaLoading - 1 }));
  } catch (error) {
    if (session === currentSession()) retry.failed(error, token);
  }
}

function newGrid(seed: number | undefined) {
  if (typeof seed !== "number") throw strangeAnswer();
  return buildBiomeGrid(seed);
}

/** Gets the map around the Playhouse ready. It ends in any case. */
export async function preloadWorld(): Promise<void> {
  if (!store.getState().worldLoaded) await loadWorld();
  const { me } = store.getState();
  if (!me) return;
  const { castleX: x, castleY: y } = me;
  await loadArea(x - PRELOAD_TILES, y - PRELOAD_TILES, x + PRELOAD_TILES, y + PRELOAD_TILES);
}

/** Looks for monsters ("monster") or nodes near the Playhouse; null after a failure. */
export function searchWorld(
  target: string,
  level: number,
  biome?: string,
): Promise<WorldObject[] | null> {
  const place = biome ? `&biome=${biome}` : "";
  const path = `/world/search?target=${target}&level=${level}${place}`;
  return duringPushes((pushed) =>
    ask<WorldObject[], WorldObject[]>("GET", path, undefined, (found) => {
      const listed = byId(expectList(found).filter(({ id }) => !pushed("object", id)));
      store.setState(({ objects }) => ({ objects: { ...objects, ...listed } }));
      return found;
    }),
  );
}

/** Loads the clan's open rallies; a failure leaves the last list. */
export async function loadRallies(): Promise<void> {
  try {
    const answered = await callServer<Rally[]>("GET", "/rallies");
    if (answered) store.setState({ rallies: expectList(answered.reply) });
  } catch {
    // the map asks again soon
  }
}

export function forgetWorld(): void {
  forgetAreas();
  retry.forget();
}
