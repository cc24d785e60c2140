import type { ScreenPoint, Size } from "./geometry";

/** Room for the HUD between the pointer and the view's edges. */
const HOME_EDGE = { left: 34, right: 34, top: 150, bottom: 130 };
/** Room for half of the pointer under the HUD's bubbles. */
const BELOW_BUBBLES = 30;
const BESIDE_BUBBLES = 112;
/** In less height the pointer hardly shows a direction. */
const LEAST_HEIGHT = 80;

/** The pointer runs below the bubbles in the upper left corner; in a short view beside them. */
function edgesOf(height: number, bubblesEnd: number) {
  "worklet";
  const top = Math.max(HOME_EDGE.top, bubblesEnd + BELOW_BUBBLES);
  return height - HOME_EDGE.bottom - top < LEAST_HEIGHT
    ? { ...HOME_EDGE, left: BESIDE_BUBBLES }
    : { ...HOME_EDGE, top };
}

export function isInView({ x, y }: ScreenPoint, { width, height }: Size): boolean {
  "worklet";
  return x >= 0 && x <= width && y >= 0 && y <= height;
}

/** Where the ray from the middle of the free part of the view towards home leaves that part. */
export function pointerTo(home: ScreenPoint, { width, height }: Size, bubblesEnd: number) {
  "worklet";
  const { left, right, top, bottom } = edgesOf(height, bubblesEnd);
  const middle = { x: (left + width - right) / 2, y: (top + height - bottom) / 2 };
  const [dx, dy] = [home.x - middle.x, home.y - middle.y];
  const reach = Math.min(
    1,
    Math.abs((middle.x - left) / dx) || Infinity,
    Math.abs((middle.y - top) / dy) || Infinity,
  );
  return { x: middle.x + dx * reach, y: middle.y + dy * reach, angle: Math.atan2(dy, dx) };
}
