import { toScreen, type Box, type Size, type View } from "./geometry";
import { clearPart } from "./pointer";

/** Whether a thing is out of sight, or so near the view's edge that a button may lie over it. */
export function isLost({ left, top, width, height }: Box, view: View, size: Size): boolean {
  const { x, y } = toScreen({ x: left + width / 2, y: top + height / 2 }, view);
  const clear = clearPart(size);
  return x < clear.left || x > clear.right || y < clear.top || y > clear.bottom;
}

/** Whether the camera has hardly moved. */
export const isStill = (before: View, now: View) =>
  Math.hypot(now.x - before.x, now.y - before.y) < 1 && now.scale === before.scale;
