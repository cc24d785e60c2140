import type { HostInstance } from "react-native";

/** A view's place in the window, in layout units. */
export type WindowRect = { x: number; y: number; width: number; height: number };

/** Where a view stands in the window; null for a view that is missing or not laid out. */
export function measureInWindow(view: HostInstance | null | undefined): Promise<WindowRect | null> {
  return new Promise((resolve) => {
    if (!view) return resolve(null);
    view.measureInWindow((x, y, width, height) =>
      resolve(width || height ? { x, y, width, height } : null),
    );
  });
}

const EDGE = 24;

/**
 * The scroll offset that centres a spot in its list, or begins with one that is taller; null when the spot is well
 * inside already.
 */
export function revealOffset(offset: number, list: WindowRect, spot: WindowRect): number | null {
  const top = spot.y - list.y;
  if (top >= EDGE && top + spot.height <= list.height - EDGE) return null;
  const room = list.height - spot.height;
  return Math.max(0, offset + top - (room > 0 ? room / 2 : EDGE));
}
