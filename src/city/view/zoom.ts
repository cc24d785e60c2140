/** How much larger a building is while the player deals with it. */
export const ZOOM = 1.6;

export type Point = { x: number; y: number };
export type Size = { width: number; height: number };

/** Where the content of a view stands while the player has scrolled down by `top`. */
function corner(view: Size, content: Size, top: number): Point {
  // content smaller than the view stands in its middle and on its lower edge
  return {
    x: Math.max(0, (view.width - content.width) / 2),
    y: Math.max(0, view.height - content.height) - top,
  };
}

/** How far content can be scrolled down, for a point at 55 % of the view's height. */
export function offsetFor(y: number, view: Size, content: Size): number {
  return Math.max(0, Math.min(content.height - view.height, y - 0.55 * view.height));
}

/**
 * Brings a point of the content before the player's eyes: how far the enlarged view moves for that, without
 * leaving an edge bare, and where the point then stands on screen.
 */
export function zoomOn(target: Point, view: Size, content: Size, top: number) {
  const { x, y } = corner(view, content, top);
  const from = { x: target.x + x, y: target.y + y };
  const move = (side: number, wanted: number) => Math.min(0, Math.max(side - ZOOM * side, wanted));
  const shift = {
    x: move(view.width, 0.5 * view.width - ZOOM * from.x),
    y: move(view.height, 0.6 * view.height - ZOOM * from.y),
  };
  return { shift, point: { x: ZOOM * from.x + shift.x, y: ZOOM * from.y + shift.y } };
}
