/*
 * Lays out a grid of filled squares, adds the marks and draws the dashed seams last, over both. It
 * needs at least one row, and rows as long as the first, which sets the seams.
 */
import { fill, stroke } from "./details";
import { heart, moon, star } from "./marks";
import { type ToneName, tones } from "./tones";

/** Squares sewn together, every other one with a star, heart or moon; for the `inside` of a quilt. */
export function patchwork(x: number, y: number, size: number, rows: ToneName[][]): string {
  const patches = rows.flatMap((row, j) =>
    row.map((tone, i) => {
      const [left, top] = [x + i * size, y + j * size];
      const patch = fill(`M${left} ${top}h${size}v${size}h${-size}Z`, tones[tone].base);
      if ((i + j) % 2 === 0) return patch;
      // Shifts by two per row: row 0 has a heart at column 1, row 1 a moon at column 0.
      const mark = [star, heart, moon][(i + 2 * j) % 3];
      return patch + fill(mark(left + size / 2, top + size / 2, size * 0.26), tones[tone].light);
    }),
  );
  const seams =
    rows.map((_, j) => `M${x} ${y + j * size}h${size * rows[0].length}`).join("") +
    rows[0].map((_, i) => `M${x + i * size} ${y}v${size * rows.length}`).join("");
  return patches.join("") + stroke(seams, tones.white.base, 3.5, { dashes: "7 8" });
}
