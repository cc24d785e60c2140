import type { March } from "@/client/records/trips";
import type { ContentPoint, Window } from "../world/geometry";
import { endOf, isMoving, startOf } from "./legs";

/** Length of a dash, and of the gap after it. */
export const DASH = 12;
/** Of other players' ways, so many tiles show at each end. */
const STUB = 2.5;

export type Path = {
  /** Where dashes begin. */
  dashes: ContentPoint[];
  /** The direction of all of them. */
  cos: number;
  sin: number;
};

/** The part of a line that crosses a window, in shares of the line; null beside it. */
function crossing(from: ContentPoint, to: ContentPoint, win: Window): [number, number] | null {
  let [first, last] = [0, 1];
  for (const [start, way, least, most] of [
    [from.x, to.x - from.x, win.left, win.right],
    [from.y, to.y - from.y, win.top, win.bottom],
  ]) {
    if (way === 0) {
      if (start < least || start > most) return null;
      continue;
    }
    const ends = [(least - start) / way, (most - start) / way];
    first = Math.max(first, Math.min(...ends));
    last = Math.min(last, Math.max(...ends));
  }
  return first < last ? [first, last] : null;
}

/** The dashed line of a trip on its way, as far as a window shows it. */
export function pathIn(win: Window, march: March, mine: boolean): Path | null {
  const [from, to] = [startOf(march), endOf(march)];
  const length = Math.hypot(to.x - from.x, to.y - from.y);
  const part = isMoving(march) && length > 0 ? crossing(from, to, win) : null;
  if (!part) return null;
  const tiles = Math.hypot(march.ex - march.sx, march.ey - march.sy);
  const stub = mine ? 0.5 : Math.min(0.5, STUB / tiles);
  const [cos, sin] = [(to.x - from.x) / length, (to.y - from.y) / length];
  const dashes: ContentPoint[] = [];
  const step = 2 * DASH;
  const first = Math.max(0, Math.floor((part[0] * length) / step) * step);
  for (let way = first; way < part[1] * length; way += step) {
    const share = way / length;
    if (share <= stub || share >= 1 - stub) {
      dashes.push({ x: from.x + way * cos, y: from.y + way * sin });
    }
  }
  return { dashes, cos, sin };
}
