/*
 * Keeps track of which tiles are taken and finds room for new things. Each thing covers two by two
 * tiles, counted from its x and y, and game.tiles maps those tiles to its id beside the list in
 * game.objects. Adding and removing update both before the change is announced. Neither checks for
 * room, so callers look for a free place first.
 */
import type { WorldObject } from "@/client/records/world";
import { CRIB_CLEARING, CRIB_X, CRIB_Y, WORLD_SIZE } from "@/rules";
import type { Game } from "../game";
import { objectChanged } from "../link/changes";

/**
 * One number for each tile, unique as long as y stays from 0 to WORLD_SIZE - 1. In a world 100
 * wide, (3, 7) becomes 307.
 */
const tileKey = (x: number, y: number) => x * WORLD_SIZE + y;

/** The four tiles that a thing on the map covers. */
const footprint = ({ x, y }: { x: number; y: number }) => [
  tileKey(x, y),
  tileKey(x + 1, y),
  tileKey(x, y + 1),
  tileKey(x + 1, y + 1),
];

/** Whether a thing can stand at a tile with so many free tiles around it. */
export function isFree({ tiles }: Game, x: number, y: number, gap: number): boolean {
  // The last start is WORLD_SIZE - 2, because the thing also covers the next tile.
  if (x < 0 || y < 0 || x > WORLD_SIZE - 2 || y > WORLD_SIZE - 2) return false;
  // The extra 1 makes up for things being two tiles wide: at least CRIB_CLEARING free tiles remain
  // between the crib and its neighbour on either side.
  if (Math.max(Math.abs(x - CRIB_X), Math.abs(y - CRIB_Y)) <= CRIB_CLEARING + 1) return false;
  for (let tx = x - gap; tx <= x + 1 + gap; tx++) {
    for (let ty = y - gap; ty <= y + 1 + gap; ty++) if (tiles.has(tileKey(tx, ty))) return false;
  }
  return true;
}

export function addObject(game: Game, object: WorldObject) {
  game.objects.set(object.id, object);
  for (const key of footprint(object)) game.tiles.set(key, object.id);
  objectChanged(game, object);
  return object;
}

/**
 * The object must still have the x and y it was added with, or other tiles would be freed.
 */
export function removeObject(game: Game, object: WorldObject) {
  game.objects.delete(object.id);
  for (const key of footprint(object)) game.tiles.delete(key);
  objectChanged(game, object);
}

/** The free place nearest to a tile. */
export function freePlaceNear(game: Game, x: number, y: number, gap: number) {
  for (let away = 0; away < WORLD_SIZE; away++) {
    for (let dx = -away; dx <= away; dx++) {
      // Rings are square. The left and right columns are walked tile by tile, the columns between
      // them just at top and bottom. At distance 0 the single column counts as an edge, which
      // keeps the step from being 0 and the loop from running forever.
      const edge = Math.abs(dx) === away;
      for (let dy = -away; dy <= away; dy += edge ? 1 : 2 * away) {
        if (isFree(game, x + dx, y + dy, gap)) return { x: x + dx, y: y + dy };
      }
    }
  }
  throw new Error("The world is full");
}
