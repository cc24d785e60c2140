import type { March } from "@/client/records/trips";
import { legStartsAt } from "@/rules";
import {
  clamp,
  overlap,
  standOn,
  TW,
  widened,
  type ContentPoint,
  type Window,
} from "../world/geometry";

const RESTING = ["gathering", "stationed", "waiting"];

export const isMoving = ({ phase }: March) => !RESTING.includes(phase);

export const startOf = ({ sx, sy }: March) => standOn({ x: sx, y: sy });
export const endOf = ({ ex, ey }: March) => standOn({ x: ex, y: ey });
export const targetOf = ({ targetX, targetY }: March) => standOn({ x: targetX, y: targetY });

/** The way of a trip over the content plane. */
export type Leg = { from: ContentPoint; to: ContentPoint; startsAt: number; endsAt: number };

export const legOf = (march: March): Leg => ({
  from: startOf(march),
  to: endOf(march),
  startsAt: legStartsAt(march),
  // who stays until called home has no end
  endsAt: march.phaseEndsAt ?? 0,
});

/** How much of its way somebody has gone. */
export function shareOf({ startsAt, endsAt }: Leg, now: number): number {
  "worklet";
  return clamp((now - startsAt) / Math.max(1, endsAt - startsAt), 0, 1);
}

export function pointOn(leg: Leg, now: number): ContentPoint {
  "worklet";
  const share = shareOf(leg, now);
  const { from, to } = leg;
  return { x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share };
}

/** Where a trip's feet stand. */
export const marchSpot = (march: March, now: number) => pointOn(legOf(march), now);

/** The trips that a window shows something of: their way, or a fight at their target. */
export function tripsIn(win: Window, marches: readonly March[]): March[] {
  const wide = widened(win, TW);
  const spanned = (a: ContentPoint, b: ContentPoint): Window => ({
    left: Math.min(a.x, b.x),
    top: Math.min(a.y, b.y),
    right: Math.max(a.x, b.x),
    bottom: Math.max(a.y, b.y),
  });
  return marches.filter((march) => {
    if (overlap(spanned(startOf(march), endOf(march)), wide)) return true;
    const target = targetOf(march);
    return march.phase === "returning" && !!march.battle && overlap(spanned(target, target), wide);
  });
}

const REACH = 34;
/** The middle of a figure over its feet. */
const CHEST = 14;
/** Nearer to an end of its way, in tiles, a tap means what stands there. */
const CLEAR_OF_ENDS = 0.8;

/** The trip on its way that a tap means. */
export function tappedTrip(at: ContentPoint, marches: readonly March[], now: number): March | null {
  let nearest = REACH;
  let found: March | null = null;
  for (const march of marches) {
    const leg = legOf(march);
    if (march.kind === "teleport" || !isMoving(march) || now < leg.startsAt) continue;
    const tiles = Math.hypot(march.ex - march.sx, march.ey - march.sy);
    const share = shareOf(leg, now);
    if (Math.min(share, 1 - share) * tiles < CLEAR_OF_ENDS) continue;
    const { x, y } = pointOn(leg, now);
    const away = Math.hypot(at.x - x, at.y - (y - CHEST));
    if (away < nearest) [nearest, found] = [away, march];
  }
  return found;
}
