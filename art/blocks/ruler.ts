/*
 * Draws measuring aids as SVG text: a blue grid with numbers along the top and left edges, and a
 * name centred in the bounds of an outline. Both share one style of text, and both return bare
 * elements that need an svg around them.
 */
import { bounds, round } from "./path";

/** What an artist measures a drawing by; no finished picture has it. */

const label = (x: number, y: number, text: string, size: number) =>
  `<text x="${round(x)}" y="${round(y)}" font-family="Lilita One" font-size="${size}" text-anchor="middle" fill="#fff" stroke="#000" stroke-width="${size / 4}" paint-order="stroke">${text}</text>`;

/** Lines each 10 units, numbers each 50. */
export function grid(width: number, height: number): string {
  const size = Math.max(width, height) / 60;
  const line = (path: string, at: number) =>
    `<path d="${path}" stroke="#00f" stroke-width="${size / 8}" opacity="${at % 50 ? 0.18 : 0.6}"/>`;
  // Starts at 10, since 0 is the edge itself, and a fraction of a step is dropped: 135 gives 13
  // lines, from 10 to 130.
  const steps = (length: number) => Array.from({ length: length / 10 }, (_, i) => (i + 1) * 10);
  const numbered = (at: number) => at % 50 === 0;
  return [
    ...steps(width).map((x) => line(`M${x} 0V${height}`, x)),
    ...steps(height).map((y) => line(`M0 ${y}H${width}`, y)),
    ...steps(width)
      .filter(numbered)
      .map((x) => label(x, size, String(x), size)),
    ...steps(height)
      .filter(numbered)
      .map((y) => label(size, y + size / 3, String(y), size)),
  ].join("\n");
}

export function nameTag({ id, outline }: { id: string; outline: string }): string {
  const { left, top, right, bottom } = bounds([outline]);
  return label((left + right) / 2, (top + bottom) / 2, id, 6);
}
