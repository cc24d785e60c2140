import { pointOn, type Leg } from "../trips/legs";
import {
  clamp,
  CONTENT_H,
  CONTENT_W,
  type ContentPoint,
  type ScreenPoint,
  type Size,
  type View,
} from "./geometry";

/** By how much an edge of the plane may be pulled into the view. */
const PAD = 120;
export const MIN_SCALE = 0.65;
export const MAX_SCALE = 1.4;
/** How much nearer the camera comes to it in each frame. */
const FOLLOW_PACE = 0.15;
export const FLIGHT_MS = 400;

type Range = [least: number, most: number];

function rangeOf(view: number, content: number): Range {
  "worklet";
  return [view - content - PAD, PAD];
}

/** How far the plane may be moved. */
export function bounds(scale: number, { width, height }: Size): { x: Range; y: Range } {
  "worklet";
  return { x: rangeOf(width, CONTENT_W * scale), y: rangeOf(height, CONTENT_H * scale) };
}

export function keepIn({ x, y, scale }: View, size: Size): View {
  "worklet";
  const range = bounds(scale, size);
  return { x: clamp(x, ...range.x), y: clamp(y, ...range.y), scale };
}

/** Two fingers: what lies between them stays there. */
export function pinched({ x, y, scale }: View, next: number, between: ScreenPoint): View {
  "worklet";
  const k = next / scale;
  return { x: between.x - (between.x - x) * k, y: between.y - (between.y - y) * k, scale: next };
}

/** The camera that has a point in the middle of its view, or as near as the plane's edges allow. */
export function aimedAt(point: ContentPoint, scale: number, size: Size, down = 0.5): View {
  "worklet";
  const x = size.width / 2 - point.x * scale;
  const y = size.height * down - point.y * scale;
  return keepIn({ x, y, scale }, size);
}

/** A flight on its way: slow at both ends. */
export function flownTo(from: ContentPoint, to: ContentPoint, ms: number): ContentPoint {
  "worklet";
  const t = clamp(ms / FLIGHT_MS, 0, 1);
  const way = t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) * (1 - t);
  return { x: from.x + (to.x - from.x) * way, y: from.y + (to.y - from.y) * way };
}

/** One frame nearer to a trip on its way, whose feet come to stand at this height of the view. */
export function followed(view: View, leg: Leg, now: number, size: Size, feet: number): View {
  "worklet";
  const aim = aimedAt(pointOn(leg, now), view.scale, size, feet / size.height);
  return {
    x: view.x + (aim.x - view.x) * FOLLOW_PACE,
    y: view.y + (aim.y - view.y) * FOLLOW_PACE,
    scale: view.scale,
  };
}
