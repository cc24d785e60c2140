import { WORLD_SIZE } from "@/rules";
import { tileAt, type Box, type ContentPoint, type TilePoint } from "../world/geometry";
import type { Placement } from "./placement";

export const inBox = ({ left, top, width, height }: Box, { x, y }: ContentPoint) =>
  x >= left && x <= left + width && y >= top && y <= top + height;

const isScenery = ({ key }: Placement) => key.startsWith("d");

/** The tile that a tap on the map means; null on the sea. */
export function tappedTile(at: ContentPoint, things: readonly Placement[]): TilePoint | null {
  // names and badges first, the foremost of them
  const named = things.findLast(({ labelHits }) => labelHits.some((box) => inBox(box, at)));
  if (named) return named.tile;

  const away = ({ box }: Placement) =>
    Math.hypot(at.x - box.left - box.width / 2, at.y - box.top - 0.6 * box.height);
  const [nearest] = things
    .filter((thing) => !isScenery(thing) && inBox(thing.box, at))
    .sort((a, b) => away(a) - away(b));
  if (nearest) return nearest.tile;

  const tile = tileAt(at);
  const inWorld = [tile.x, tile.y].every((side) => side >= 0 && side < WORLD_SIZE);
  return inWorld ? tile : null;
}
