/*
 * Collects the placements for the given windows and sorts them for painting. Objects go first and
 * claim tiles, then scenery fills the free ones, so the two loops can't be swapped. Moves and
 * rallies are looked up by id and passed on to placeObject.
 */
import type { Rally } from "@/client/records/trips";
import type { WorldObject } from "@/client/records/world";
import type { BiomeGrid } from "@/client/world/biomeGrid";
import { castleRelation, WORLD_SIZE } from "@/rules";
import { drawn, overlap, tilesOf, type Window } from "../world/geometry";
import { cribReach } from "./bodies";
import { decorAt } from "./decor";
import type { Move } from "./moves";
import type { Placement } from "./placement";
import { placeObject } from "./placeObject";

export type World = {
  objects: readonly WorldObject[];
  biomes: BiomeGrid | null;
  me: { id: number; clan?: { id: number } | null };
  rallies: readonly Pick<Rally, "leaderId" | "launchAt">[];
  moves: readonly Move[];
  /** Server time; a minute old at the most. */
  now: number;
};

/** All that stands in some windows, back to front, each thing once. */
export function placeAll(world: World, windows: readonly Window[]): Placement[] {
  const { objects, biomes, me, moves, now } = world;
  // A rally counts until its launch; at that very moment it no longer does.
  const leaders = new Set(
    world.rallies.filter(({ launchAt }) => launchAt > now).map(({ leaderId }) => leaderId),
  );
  const plays = new Map(moves.map(({ id, play }) => [id, play]));
  const taken = new Set<number>();
  const placements: Placement[] = [];

  for (const object of objects) {
    if (!windows.some((win) => reaches(object, win))) continue;
    const { x, y, id, ownerId } = object;
    // Besides its own tile, an object clears the three towards higher x and y. Scenery there would
    // have a greater depth and be painted over it.
    for (const tile of [keyOf(x, y), keyOf(x + 1, y), keyOf(x, y + 1), keyOf(x + 1, y + 1)]) {
      taken.add(tile);
    }
    const relation = castleRelation(object, me);
    const rally = relation !== "foreign" && ownerId != null && leaders.has(ownerId);
    placements.push(placeObject(object, relation, now, plays.get(id), rally));
  }
  for (const win of windows) {
    const { x0, x1, y0, y1 } = tilesOf(win);
    for (let x = Math.max(0, x0); x < Math.min(WORLD_SIZE, x1); x++) {
      for (let y = Math.max(0, y0); y < Math.min(WORLD_SIZE, y1); y++) {
        const decor = !taken.has(keyOf(x, y)) && drawn(win, { x, y }) && decorAt(biomes, x, y);
        if (!decor) continue;
        // Windows may overlap, and this claim keeps the second from adding the same scenery again.
        taken.add(keyOf(x, y));
        placements.push(decor);
      }
    }
  }
  return placements.sort((a, b) => a.depth - b.depth);
}

/**
 * A crib's light reaches far beyond its tile, so the crib stays while any of that area is in view.
 */
const reaches = (object: WorldObject, win: Window) =>
  object.kind === "crib" ? overlap(cribReach(object), win) : drawn(win, object);

const keyOf = (x: number, y: number) => x * WORLD_SIZE + y;
