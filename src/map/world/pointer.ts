import type { ScreenPoint, Size } from "./geometry";

/** Room for the HUD between the pointer and the view's edges. */
const HOME_EDGE = { left: 34, right: 34, top: 150, bottom: 130 };

export function isInView({ x, y }: ScreenPoint, { width, height }: Size): boolean {
  "worklet";
  return x >= 0 && x <= width && y >= 0 && y <= height;
}

/** Where the ray from the middle of the free part of the view towards home leaves that part. */
export function pointerTo(home: ScreenPoint, { width, height }: Size) {
  "worklet";
  const { left, top } = HOME_EDGE;
  const middle = {
    x: (left + width - HOME_EDGE.right) / 2,
    y: (top + height - HOME_EDGE.bottom) / 2,
  };
  const [dx, dy] = [home.x - middle.x, home.y - middle.y];
  const reach = Math.min(
    1,
    Math.abs((middle.x - left) / dx) || Infinity,
    Math.abs((middle.y - top) / dy) || Infinity,
  );
  return { x: middle.x + dx * reach, y: middle.y + dy * reach, angle: Math.atan2(dy, dx) };
}
