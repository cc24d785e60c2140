import { figure, looks, type Part, place } from "../../blocks/figure";
import { bounds } from "../../blocks/path";

const CANVAS = 128;
/** From the canvas's edge to the contour. */
const MARGIN = 6;

/** The drawing, in any place and of about the right size, turned and then fitted into the canvas. */
export function icon(drawing: readonly Part[], turn = 0): string {
  const parts = turn ? place(drawing, { turn }) : drawing;
  const box = bounds(parts.filter((part) => !part.inlaid).map((part) => part.outline));
  const [width, height] = [box.right - box.left, box.bottom - box.top];
  const room = CANVAS - 2 * (MARGIN + looks.icon.contour);
  const scale = room / Math.max(width, height);
  const middle = [(box.left + box.right) / 2, (box.top + box.bottom) / 2];
  return figure(
    place(parts, {
      x: CANVAS / 2 - middle[0] * scale,
      y: CANVAS / 2 - middle[1] * scale,
      scale,
    }),
    looks.icon,
  );
}
