import { figure, looks, type Part, place } from "../../blocks/figure";
import { grassShadow } from "../../blocks/scenery";

/** Babies of the islands are 100 units high. */
const SIZE = 0.28;

const small = (parts: readonly Part[], x: number, y: number, mirror: boolean) =>
  figure(place(parts, { x, y, scale: SIZE, mirror }), looks.plant);

/** A trooper drawn round x 0, its feet at (x, y). */
export const standing = (parts: readonly Part[], x: number, y: number, mirror = false) =>
  grassShadow(x, y, 22) + small(parts, x, y - 374 * SIZE, mirror);

/** One without legs, its seat at (x, y). */
export const sitting = (parts: readonly Part[], x: number, y: number, mirror = false) =>
  small(parts, x, y - 346 * SIZE, mirror);
