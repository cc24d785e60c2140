import type { WindowRect } from "@/ui/measure";

export type Size = { width: number; height: number };

const MARGIN = 8;
/** An arrow needs so much room above the hole. */
const ROOM_ABOVE = 90;

/** The hole over a spot; null while no part of the spot is on the layer. */
export function holeAround(spot: WindowRect | null, layer: Size): WindowRect | null {
  if (!spot || !layer.width || !spot.width || !spot.height) return null;
  const { x, y, width, height } = spot;
  const inSight = y + height > 0 && y < layer.height && x + width > 0 && x < layer.width;
  if (!inSight) return null;
  return {
    x: Math.max(0, x - MARGIN),
    y: Math.max(0, y - MARGIN),
    width: Math.min(layer.width, width + 2 * MARGIN),
    height: Math.min(layer.height, height + 2 * MARGIN),
  };
}

/** The arrow stands above the hole and points down, or below it with `up`. */
export function arrowPlace({ x, y, width, height }: WindowRect) {
  const up = y <= ROOM_ABOVE;
  return { up, top: up ? y + height + 6 : y - 58, left: x + width / 2 - 22 };
}

/** The bubble stands on the hole's emptier side, clear of the arrow. */
export function bubblePlace(hole: WindowRect, layer: Size): { top: number } | { bottom: number } {
  const { up } = arrowPlace(hole);
  const { y, height } = hole;
  if (y + height / 2 > layer.height / 2) return { bottom: layer.height - y + (up ? 8 : 62) };
  return { top: y + height + (up ? 62 : 8) };
}
