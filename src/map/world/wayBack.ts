import { toScreen, type Box, type Size, type View } from "./geometry";
import { clearPart } from "./pointer";

type Look = {
  view: View;
  size: Size;
  /** The player's finger lies on the map, or they look at something else. */
  busy: boolean;
};

/** Whether the map goes back to a thing by itself. `before` is how it looked a moment ago. */
export const leadsBack = (thing: Box, { view, size, busy }: Look, before: View) =>
  !busy && isStill(before, view) && isLost(thing, view, size);

const isStill = (before: View, now: View) =>
  Math.hypot(now.x - before.x, now.y - before.y) < 1 && now.scale === before.scale;

/** Out of sight, or so near the view's edge that a button may lie over it. */
function isLost({ left, top, width, height }: Box, view: View, size: Size): boolean {
  const { x, y } = toScreen({ x: left + width / 2, y: top + height / 2 }, view);
  const clear = clearPart(size);
  return x < clear.left || x > clear.right || y < clear.top || y > clear.bottom;
}
