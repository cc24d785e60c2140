const BEYOND_EDGE = 0.35;
const TURNS_AT = 0.2;
const FLING = 500;

/** Where the yard stands during a drag: beyond its first and last page it follows only a little. */
export function draggedTo(x: number, moved: number, width: number, last: number): number {
  "worklet";
  const at = x + moved;
  const inside = Math.min(0, Math.max(-last * width, at));
  return inside + BEYOND_EDGE * (at - inside);
}

/** The page that the yard comes to rest on when a finger lets go of it at `x`. */
export function restingPage(
  x: number,
  velocity: number,
  page: number,
  width: number,
  last: number,
): number {
  "worklet";
  const moved = -x / width - page;
  let next = page;
  if (Math.abs(moved) > TURNS_AT) {
    next += Math.sign(moved) * Math.max(1, Math.round(Math.abs(moved)));
  } else if (Math.abs(velocity) > FLING) {
    next -= Math.sign(velocity);
  }
  return Math.min(last, Math.max(0, next));
}
