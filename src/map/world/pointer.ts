import { clamp, overlap, widened, type ScreenPoint, type Size, type Window } from "./geometry";

/** Room for the HUD between the pointer and the view's edges. */
const HOME_EDGE = { left: 34, right: 34, top: 150, bottom: 130 };
/** Half of the pointer. */
const REACH = 29;
/** Half of the view's middle, where the map shows what players look for. */
const MIDDLE = 60;

/** The pointer goes round the view's middle on a frame, of which some stretches are free. */
export type Way = { frame: Window; free: Window[] };

/** What a box leaves of a line that runs along it or across it. */
const outside = (line: Window, box: Window): Window[] =>
  overlap(line, box)
    ? [
        { ...line, right: box.left },
        { ...line, left: box.right },
        { ...line, bottom: box.top },
        { ...line, top: box.bottom },
      ].filter(({ left, top, right, bottom }) => left <= right && top <= bottom)
    : [line];

function frameIn({ width, height }: Size): Window {
  const { left, right, top, bottom } = HOME_EDGE;
  return {
    left,
    right: width - right,
    top: Math.min(top, height / 2 - MIDDLE - REACH),
    bottom: Math.max(height - bottom, height / 2 + MIDDLE + REACH),
  };
}

/** The part of the view that the pointer goes round: over it stands nothing that can be pressed. */
export const clearPart = (size: Size) => widened(frameIn(size), -REACH);

export function wayAround(size: Size, taken: Window[]): Way {
  const frame = frameIn(size);
  const sides = [
    { ...frame, bottom: frame.top },
    { ...frame, top: frame.bottom },
    { ...frame, right: frame.left },
    { ...frame, left: frame.right },
  ];
  const boxes = taken.filter((box) => box.left < box.right && box.top < box.bottom);
  const free = boxes.reduce(
    (lines, box) => lines.flatMap((line) => outside(line, widened(box, REACH))),
    sides,
  );
  return { frame, free };
}

export function isInView({ x, y }: ScreenPoint, { width, height }: Size): boolean {
  "worklet";
  return x >= 0 && x <= width && y >= 0 && y <= height;
}

/**
 * Where the ray from the frame's middle towards home meets the frame. Where that is taken, the free place that
 * lies most nearly in the same direction.
 */
export function pointerTo(home: ScreenPoint, { frame, free }: Way) {
  "worklet";
  const { left, top, right, bottom } = frame;
  const middle = { x: (left + right) / 2, y: (top + bottom) / 2 };
  const [dx, dy] = [home.x - middle.x, home.y - middle.y];
  const reach = Math.min(
    Math.abs((middle.x - left) / dx) || Infinity,
    Math.abs((middle.y - top) / dy) || Infinity,
  );
  const aim = { x: middle.x + dx * reach, y: middle.y + dy * reach };
  let place = aim;
  let closest = -Infinity;
  for (const line of free) {
    const met = {
      x: clamp(aim.x, line.left, line.right),
      y: clamp(aim.y, line.top, line.bottom),
    };
    for (const { x, y } of [
      met,
      { x: line.left, y: line.top },
      { x: line.right, y: line.bottom },
    ]) {
      const [px, py] = [x - middle.x, y - middle.y];
      const close = (px * dx + py * dy) / Math.hypot(px, py);
      if (close > closest) [place, closest] = [{ x, y }, close];
    }
  }
  return { ...place, angle: Math.atan2(home.y - place.y, home.x - place.x) };
}
