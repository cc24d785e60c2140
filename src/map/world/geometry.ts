import { WORLD_SIZE } from "@/rules";

type In<Space extends string> = { x: number; y: number; space?: Space };
/** A place in the world: tile (x, y) reaches from there to (x + 1, y + 1). */
export type TilePoint = In<"tiles">;
/** A place on the plane on which everything of the map is laid out, seen aslant from above. */
export type ContentPoint = In<"content">;
export type ScreenPoint = In<"screen">;

export type Box = { left: number; top: number; width: number; height: number };
/** A part of the content plane. */
export type Window = { left: number; top: number; right: number; bottom: number };
/** Whole tiles; x1 and y1 no longer belong to it. May reach beyond the world. */
export type TileBox = { x0: number; x1: number; y0: number; y1: number };
export type Size = { width: number; height: number };
/** Where the content plane's corner lies on the screen, and how large the plane shows. */
export type View = ScreenPoint & { scale: number };

/** Width and height of a tile's diamond. */
export const TW = 84;
export const TH = 42;
/** Free space above the world's north corner. */
const TOP = 160;
export const CONTENT_W = WORLD_SIZE * TW;
export const CONTENT_H = WORLD_SIZE * TH + TOP + 80;
/** Side of a tile in the ground frame: the world as an upright square, before it is turned and squashed. */
export const GROUND_TILE = TW / Math.SQRT2;

/** By how much the drawn window is larger than what is in view, and how near the view may come to its edge. */
const WIN_PAD = 252;
const WIN_EDGE = 42;

export function clamp(value: number, min: number, max: number): number {
  "worklet";
  return Math.min(max, Math.max(min, value));
}

export function iso(wx: number, wy: number): ContentPoint {
  "worklet";
  return { x: ((wx - wy) * TW) / 2 + CONTENT_W / 2, y: ((wx + wy) * TH) / 2 + TOP };
}

/** The middle of a tile, on which its things stand. */
export function standOn({ x, y }: TilePoint): ContentPoint {
  "worklet";
  return iso(x + 0.5, y + 0.5);
}

export function unIso(cx: number, cy: number): TilePoint {
  "worklet";
  const a = (cx - CONTENT_W / 2) / (TW / 2);
  const b = (cy - TOP) / (TH / 2);
  return { x: (a + b) / 2, y: (b - a) / 2 };
}

export function tileAt({ x, y }: ContentPoint): TilePoint {
  "worklet";
  const point = unIso(x, y);
  return { x: Math.floor(point.x), y: Math.floor(point.y) };
}

export function toScreen(point: ContentPoint, { x, y, scale }: View): ScreenPoint {
  "worklet";
  return { x: point.x * scale + x, y: point.y * scale + y };
}

export function toContent(point: ScreenPoint, { x, y, scale }: View): ContentPoint {
  "worklet";
  return { x: (point.x - x) / scale, y: (point.y - y) / scale };
}

function inView(view: View, { width, height }: Size): Window {
  "worklet";
  const corner = toContent({ x: 0, y: 0 }, view);
  const end = toContent({ x: width, y: height }, view);
  return { left: corner.x, top: corner.y, right: end.x, bottom: end.y };
}

export function widened(win: Window, by: number): Window {
  "worklet";
  return {
    left: win.left - by,
    top: win.top - by,
    right: win.right + by,
    bottom: win.bottom + by,
  };
}

/** The part of the plane that is drawn for a view, so that the camera can move a while without anything new. */
export function windowFor(view: View, size: Size): Window {
  "worklet";
  return widened(inView(view, size), WIN_PAD);
}

/** Whether the view has come near the edge of what is drawn, or shows much less than that. */
export function needsRedraw(win: Window, view: View, size: Size): boolean {
  "worklet";
  const seen = inView(view, size);
  return (
    win.right - win.left > seen.right - seen.left + 4 * WIN_PAD ||
    win.bottom - win.top > seen.bottom - seen.top + 4 * WIN_PAD ||
    seen.left < win.left + WIN_EDGE ||
    seen.top < win.top + WIN_EDGE ||
    seen.right > win.right - WIN_EDGE ||
    seen.bottom > win.bottom - WIN_EDGE
  );
}

export function middleOf(view: View, { width, height }: Size): ContentPoint {
  "worklet";
  return toContent({ x: width / 2, y: height / 2 }, view);
}

export function centreOf(view: View, size: Size): TilePoint {
  "worklet";
  return tileAt(middleOf(view, size));
}

/** Pictures stand up from their tiles, so tiles below the window reach into it. */
const reach = ({ left, top, right, bottom }: Window): Window => ({
  left: left - TW,
  top: top - 42,
  right: right + TW,
  bottom: bottom + 168,
});

/** Whether what stands on a tile belongs to a window. */
export function drawn(win: Window, tile: TilePoint): boolean {
  const { x, y } = standOn(tile);
  const { left, top, right, bottom } = reach(win);
  return x >= left && x <= right && y >= top && y <= bottom;
}

export function tilesOf(win: Window): TileBox {
  const { left, top, right, bottom } = reach(win);
  const corners = [unIso(left, top), unIso(right, top), unIso(left, bottom), unIso(right, bottom)];
  const xs = corners.map(({ x }) => x);
  const ys = corners.map(({ y }) => y);
  return {
    x0: Math.floor(Math.min(...xs)),
    x1: Math.ceil(Math.max(...xs)),
    y0: Math.floor(Math.min(...ys)),
    y1: Math.ceil(Math.max(...ys)),
  };
}

export function overlap(a: Window, b: Window): boolean {
  return a.left <= b.right && b.left <= a.right && a.top <= b.bottom && b.top <= a.bottom;
}
