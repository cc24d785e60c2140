/*
 * Checks that `moved` and `transform` agree: each outline is drawn once inside a transformed path
 * and once with its points already moved, and the two pictures are compared pixel by pixel.
 */
import { rasterize } from "../files";
import { moved, type Placing, transform } from "./path";

const drawn = (path: string) =>
  rasterize(
    `<svg xmlns="http://www.w3.org/2000/svg" width="120" height="120" viewBox="0 0 120 120">${path}</svg>`,
  ).data;

/** Pixels that differ by more than an edge's softness. */
function differing(a: Buffer, b: Buffer): number {
  let count = 0;
  // Looks at the fourth byte of each pixel, its opacity. The tolerance of 64 allows for `moved`
  // rounding points to tenths, which shifts edges slightly.
  for (let i = 3; i < a.length; i += 4) if (Math.abs(a[i] - b[i]) > 64) count++;
  return count;
}

const OUTLINES = {
  "lines, relative and absolute": "M-20 -20h30v10l10 10H-10V20Z",
  "curves with mirrored handles": "M-30 0c5 -30 25 -30 30 0s25 20 30 -5T-10 20t-20 -20Z",
  "a large and a small arc": "M-20 0a20 12 0 1 0 40 0A20 30 25 0 1 -20 0Z",
  "an arc wider than its radii": "M-30 0A10 5 0 0 1 30 0L0 30Z",
};
const PLACINGS: Placing[] = [
  { x: 60, y: 55 },
  { x: 50, y: 60, scale: 1.5, turn: 35 },
  { x: 60, y: 60, scale: 0.8, turn: -120, mirror: true },
  { x: 60, y: 60, turn: 30, squash: 0.6 },
  { x: 60, y: 60, lean: 0.5, mirror: true },
];

test.each(Object.entries(OUTLINES))("an outline of %s moves as its group would", (_, outline) => {
  for (const placing of PLACINGS) {
    const byGroup = drawn(`<path d="${outline}" transform="${transform(placing)}"/>`);
    const byPoints = drawn(`<path d="${moved(outline, placing)}"/>`);
    // Two blank pictures would also be equal, so something must have been drawn.
    expect(byGroup.some((value) => value > 0)).toBe(true);
    expect(differing(byGroup, byPoints)).toBe(0);
  }
});
