import type { Sprite } from "@/ui/pictures/sprites";
import { CITY_ISLANDS, type Foot } from "../plan/cityLayout";

/** A rectangle of the scene, in points from its upper left corner. */
export type Box = { left: number; top: number; width: number; height: number };

/** Where a building's picture lies when it stands on its foot point. */
export function standing({ x, base }: Foot, width: number, { aspect }: Sprite): Box {
  const [across, down] = CITY_ISLANDS.anchor;
  const height = width / aspect;
  return { left: x - across * width, top: base - down * height, width, height };
}

/**
 * The part of a building's picture that takes its taps: pictures are nearly twice as wide as what is drawn on
 * them. `rise` tells how high the building stands over its foot line, in shares of the picture.
 */
export function touchable({ left, top, width, height }: Box, rise: number): Box {
  const [, down] = CITY_ISLANDS.anchor;
  return {
    left: left + 0.22 * width,
    top: top + (down - rise) * height,
    width: 0.56 * width,
    height: (rise + 0.08) * height,
  };
}

/** A building that stands, and a ruin or building site. */
export const RISE = { built: 0.42, low: 0.24 };

/** The line on which a building's sign stands, on the middle of its front. */
export const signLine = ({ top, height }: Box) => top + 0.86 * height;
