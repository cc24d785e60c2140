import type { March } from "@/client/records/trips";
import type { Placement } from "../things/placement";
import { inBox, tappedTile } from "../things/taps";
import { tappedTrip } from "../trips/legs";
import type { Box, ContentPoint, TilePoint } from "./geometry";
import type { Scene } from "./scene";

/** By how much the guide's ring is larger than what it stands around, however near the camera. */
const RING = 8;

/** What stands on a tile, apart from scenery. */
export const thingOn = (things: readonly Placement[], { x, y }: TilePoint) =>
  things.find(({ tile, key }) => key.startsWith("o") && tile.x === x && tile.y === y);

const inRing = ({ left, top, width, height }: Box, at: ContentPoint) =>
  inBox(
    { left: left - RING, top: top - RING, width: width + 2 * RING, height: height + 2 * RING },
    at,
  );

/** What a tap on the map means: what the guide has ringed, then a trip on its way, then a tile. */
export function tapped(
  at: ContentPoint,
  { things, trips, ringed }: Pick<Scene, "things" | "trips" | "ringed">,
  now: number,
): { trip?: March; tile?: TilePoint } {
  const pointedAt = ringed && thingOn(things, ringed);
  if (pointedAt && inRing(pointedAt.box, at)) return { tile: pointedAt.tile };
  const marches = trips.map(({ march }) => march);
  const trip = tappedTrip(at, marches, now);
  return trip ? { trip } : { tile: tappedTile(at, things) ?? undefined };
}
