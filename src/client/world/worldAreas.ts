import { AREA_SIZE, MAX_VIEW_AREAS, WORLD_SIZE } from "@/rules";
import { duringPushes, type WasPushed } from "../pushedRecords";
import type { March } from "../records/trips";
import type { WorldObject } from "../records/world";
import { newRetry } from "../retry";
import { expectList } from "../server/api";
import { callServer } from "../server/callServer";
import { tellServer } from "../server/channel";
import { currentSession } from "../server/sessionNumber";
import { type GameData, type Point, store } from "../state";

/** The map is loaded in squares, AREA_SIZE tiles wide. `cx` and `cy` count squares, not tiles. */
type Chunk = { cx: number; cy: number };
type ChunkContent = { key: string; objects: WorldObject[]; marches?: March[] };

/**
 * The chunks loaded or on their way, least recently wanted first, each with the load that asked
 * for it: an answer counts only while its load still owns the chunk.
 */
const chunks = new Map<string, symbol>();
let wanted: [number, number, number, number] | null = null;
/** Records from before the last `dropAreas`. They are shown until the first areas are back. */
let outdated = new Set<WorldObject>();
const retry = newRetry(() => {
  if (store.getState().token) loadWantedArea();
});

const LAST_CHUNK = Math.floor((WORLD_SIZE - 1) / AREA_SIZE);

function chunkOf(tile: number): number {
  return Math.max(0, Math.floor(tile / AREA_SIZE));
}

function keyOf({ cx, cy }: Chunk): string {
  return `${cx},${cy}`;
}

function keyAt({ x, y }: Point): string {
  return keyOf({ cx: chunkOf(x), cy: chunkOf(y) });
}

function chunksBetween(x0: number, y0: number, x1: number, y1: number): Chunk[] {
  const found: Chunk[] = [];
  for (let cx = chunkOf(x0); cx <= Math.min(LAST_CHUNK, chunkOf(x1)); cx++) {
    for (let cy = chunkOf(y0); cy <= Math.min(LAST_CHUNK, chunkOf(y1)); cy++) {
      found.push({ cx, cy });
    }
  }
  return found;
}

/** Loads what the map shows, and lets go of what it has not shown for longest. */
export async function loadArea(x0: number, y0: number, x1: number, y1: number): Promise<void> {
  wanted = [x0, y0, x1, y1];
  const load = Symbol();
  const view = chunksBetween(x0, y0, x1, y1);
  const missing = view.filter((chunk) => !chunks.has(keyOf(chunk)));
  for (const key of view.map(keyOf)) {
    const owner = chunks.get(key) ?? load;
    chunks.delete(key);
    chunks.set(key, owner);
  }
  const evicted = evict(new Set(view.map(keyOf)));
  if (missing.length === 0 && !evicted) return;

  store.setState(({ areaLoading }) => ({ areaLoading: areaLoading + 1 }));
  await duringPushes(async (pushed) => {
    const loaded = await fetchChunks(missing, load);
    store.setState((state) => ({
      ...merge(state, loaded, pushed),
      areaLoading: state.areaLoading - 1,
    }));
  });
}

export async function loadWantedArea(): Promise<void> {
  if (wanted) await loadArea(...wanted);
}

/** The chunks that are still wanted when their answers are there; all or none of one load. */
async function fetchChunks(missing: Chunk[], load: symbol): Promise<ChunkContent[]> {
  const { token } = store.getState();
  const session = currentSession();
  const owned = (key: string) => chunks.get(key) === load;
  try {
    await listenToChunks();
    const asked = session === currentSession() ? missing : [];
    const loaded = await Promise.all(asked.map((chunk) => fetchChunk(chunk, token)));
    const answered = loaded.filter((content) => content !== null);
    if (answered.length === missing.length) {
      retry.succeeded();
      return answered.filter(({ key }) => owned(key));
    }
  } catch (error) {
    retry.failed(error, token);
  }
  for (const key of missing.map(keyOf)) if (owned(key)) chunks.delete(key);
  return [];
}

async function fetchChunk(chunk: Chunk, token: string | null): Promise<ChunkContent | null> {
  const { cx, cy } = chunk;
  const size = AREA_SIZE - 1;
  const path = `/world?x=${cx * AREA_SIZE}&y=${cy * AREA_SIZE}&w=${size}&h=${size}`;
  const answered = await callServer<Omit<ChunkContent, "key">>("GET", path, undefined, token);
  if (!answered) return null;
  expectList(answered.reply.objects);
  expectList(answered.reply.marches ?? []);
  return { ...answered.reply, key: keyOf(chunk) };
}

/** What is in a chunk is what its answer lists, apart from what was pushed meanwhile. */
function merge(state: GameData, loaded: ChunkContent[], pushed: WasPushed): Partial<GameData> {
  if (loaded.length === 0) return {};
  const answered = new Set(loaded.map(({ key }) => key));
  const listsTrips = new Set(loaded.filter(({ marches }) => marches).map(({ key }) => key));
  const objects = keep(state.objects, (object) => {
    const key = keyAt(object);
    return (
      pushed("object", object.id) ||
      (!answered.has(key) && (!outdated.has(object) || chunks.has(key)))
    );
  });
  outdated.clear();
  const ends = ({ sx, sy, ex, ey }: March) => [keyAt({ x: sx, y: sy }), keyAt({ x: ex, y: ey })];
  const marches = keep(
    state.marches,
    (march) =>
      march.playerId === state.me?.id ||
      pushed("march", march.id) ||
      !ends(march).some((key) => listsTrips.has(key)),
  );
  for (const chunk of loaded) {
    for (const object of chunk.objects) {
      if (!pushed("object", object.id)) objects[object.id] = object;
    }
    for (const march of chunk.marches ?? []) {
      if (!pushed("march", march.id)) marches[march.id] = march;
    }
  }
  return { objects, marches };
}

function keep<Item extends { id: number }>(
  items: Record<number, Item>,
  test: (item: Item) => boolean,
): Record<number, Item> {
  return byId(Object.values(items).filter(test));
}

export function byId<Item extends { id: number }>(items: Item[]): Record<number, Item> {
  return Object.fromEntries(items.map((item) => [item.id, item]));
}

function evict(view: Set<string>): boolean {
  const evicted = new Set<string>();
  for (const key of chunks.keys()) {
    if (chunks.size <= MAX_VIEW_AREAS) break;
    if (view.has(key)) continue;
    chunks.delete(key);
    evicted.add(key);
  }
  if (evicted.size === 0) return false;
  store.setState(({ me, objects, marches }) => ({
    objects: keep(objects, (object) => !evicted.has(keyAt(object))),
    marches: keep(marches, (march) => march.playerId === me?.id || marchInLoadedChunks(march)),
  }));
  return true;
}

/** Puts back what a search has found, where that part of the map is no longer loaded. */
export function recallObject(object: WorldObject): void {
  if (chunks.has(keyAt(object))) return;
  store.setState(({ objects }) => ({ objects: { [object.id]: object, ...objects } }));
}

/** Whether a trip's way may touch a loaded part of the map. */
export function marchInLoadedChunks(march: March): boolean {
  const xs = [march.homeX, march.targetX, march.sx, march.ex];
  const ys = [march.homeY, march.targetY, march.sy, march.ey];
  const box = chunksBetween(Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys));
  return box.some((chunk) => chunks.has(keyOf(chunk)));
}

/** Tells the server for which chunks it should push changes. */
export async function listenToChunks(): Promise<void> {
  await tellServer(
    "view",
    [...chunks.keys()].map((key) => key.split(",").map(Number)),
  );
}

/** The next look at any area loads it afresh; what is shown stays until then. */
export function dropAreas(): void {
  chunks.clear();
  outdated = new Set(Object.values(store.getState().objects));
}

export function forgetAreas(): void {
  chunks.clear();
  wanted = null;
  retry.forget();
}
