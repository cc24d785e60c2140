import { CATALOG, type Picture } from "../catalog";
import type { Sources } from "../sources";
import { figure, type Look, type Part, place } from "./figure";
import { bounds } from "./path";

/** The parts, drawn in any size, filling the canvas: in its middle, on its lower edge. */
function standing(parts: readonly Part[], canvas: Picture, look: Look): Part[] {
  const box = bounds(parts.filter((part) => !part.inlaid).map((part) => part.outline));
  const edge = look.contour + 2.5;
  const scale = Math.min(
    (canvas.width - 2 * edge) / (box.right - box.left),
    (canvas.height - 2 * edge) / (box.bottom - box.top),
  );
  return place(parts, {
    x: canvas.width / 2 - ((box.left + box.right) / 2) * scale,
    y: canvas.height - edge - box.bottom * scale,
    scale,
  });
}

/** Sources of a folder's pictures from drawings of any size. */
export const fitted = (
  folder: string,
  look: Look,
  drawings: Record<string, () => Part[]>,
): Sources =>
  Object.fromEntries(
    Object.entries(drawings).map(([name, draw]) => [
      name,
      () => figure(standing(draw(), CATALOG[folder][name], look), look),
    ]),
  );
