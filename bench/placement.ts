/*
 * Times how the map's things are placed for one phone-sized window. The world and the window are
 * built once, outside the measured work, so each round places the same 1024 objects.
 */
import type { WorldObject } from "../src/client/records/world";
import { buildBiomeGrid } from "../src/client/world/biomeGrid";
import { placeAll } from "../src/map/things/placeAll";
import { aimedAt } from "../src/map/world/camera";
import { standOn, windowFor } from "../src/map/world/geometry";
import { measure } from "./reference";

const KINDS = [
  { kind: "castle", subtype: "", ownerName: "Lulla" },
  { kind: "node", subtype: "food" },
  { kind: "monster", subtype: "goblins" },
] as const;

/** One thing for each 16 tiles, as in the game's world. */
const objects = Array.from({ length: 32 * 32 }, (_, id): WorldObject => {
  // A grid with 4 tiles between neighbours around the camera's (600, 300): id 33 lands on (540,
  // 240), the last on (660, 360).
  const [x, y] = [536 + 4 * (id % 32), 236 + 4 * Math.floor(id / 32)];
  // Kinds take turns by id.
  return { id, x, y, level: 1 + (id % 9), amount: 100, ownerId: id, ...KINDS[id % KINDS.length] };
});
const world = { objects, biomes: buildBiomeGrid(1), me: { id: 1 }, rallies: [], moves: [], now: 0 };

// as much as a large phone ever shows
const size = { width: 412, height: 665 };
const win = windowFor(aimedAt(standOn({ x: 600, y: 300 }), 0.65, size), size);

measure("what stands on 58 × 58 tiles seen before", 1.2, () => placeAll(world, [win]));
