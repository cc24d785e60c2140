/*
 * Builds closed path outlines for small ornaments, as strings for a caller to fill. Star and gleam
 * are computed from their middle and `r`, while heart and moon are fixed drawings of about 100
 * units to each side that `moved` scales by r / 100, turns and shifts.
 */
import { moved, type Point, round } from "./path";

/** A five-pointed star with soft tips; `r` reaches to the tips. */
export function star(x: number, y: number, r: number, turn = 0): string {
  const points: Point[] = Array.from({ length: 10 }, (_, i) => {
    // Steps of 36 degrees from straight up, as y grows downwards: even points are tips, odd ones
    // notches, so r = 10 gives 10 and 5.
    const angle = ((i * 36 - 90 + turn) * Math.PI) / 180;
    const reach = i % 2 ? r * 0.5 : r;
    return [x + reach * Math.cos(angle), y + reach * Math.sin(angle)];
  });
  return (
    points.reduce((outline, tip, i) => {
      if (i % 2) return `${outline}L${round(tip[0])} ${round(tip[1])}`;
      // Cuts a tip 16% along each edge; the tip stays only as the curve's handle, so the line ends
      // a little inside `r`.
      const near = (other: Point) =>
        `${round(tip[0] + (other[0] - tip[0]) * 0.16)} ${round(tip[1] + (other[1] - tip[1]) * 0.16)}`;
      const [before, after] = [points[(i + 9) % 10], points[(i + 1) % 10]];
      return `${outline}${i ? "L" : "M"}${near(before)}Q${round(tip[0])} ${round(tip[1])} ${near(after)}`;
    }, "") + "Z"
  );
}

/** A heart 2 r wide, its middle at (x, y). */
export function heart(x: number, y: number, r: number, turn = 0): string {
  const outline =
    "M0 92C-66 48 -100 12 -98 -30C-94 -82 -30 -96 0 -44C30 -96 94 -82 98 -30C100 12 66 48 0 92Z";
  return moved(outline, { x, y, scale: r / 100, turn });
}

/** A crescent that opens to the right. */
export function moon(x: number, y: number, r: number, turn = 0): string {
  const outline =
    "M38 -92C-26 -108 -96 -60 -96 4C-96 66 -40 108 24 98C50 94 70 82 84 66C30 70 -16 40 -16 -8C-16 -46 4 -74 38 -92Z";
  return moved(outline, { x, y, scale: r / 100, turn });
}

/** A gleam with four points. */
export const spark = (x: number, y: number, r: number) =>
  `M${x} ${y - r}Q${x + r * 0.2} ${y - r * 0.2} ${x + r} ${y}Q${x + r * 0.2} ${y + r * 0.2} ${x} ${y + r}Q${x - r * 0.2} ${y + r * 0.2} ${x - r} ${y}Q${x - r * 0.2} ${y - r * 0.2} ${x} ${y - r}Z`;
