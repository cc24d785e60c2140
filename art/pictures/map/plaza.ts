import { fill, spot, stroke } from "../../blocks/details";
import { moon, star } from "../../blocks/marks";
import { polygon } from "../../blocks/outlines";
import { type Point, round } from "../../blocks/path";
import { PAVING, tones } from "../../blocks/tones";

/**
 * The place of the Royal Crib. The game lays both pictures on each other and lets a river glint
 * between them, so distances are shares of their common width, in hundredths.
 */

const { gold, purple, red, stone, wood } = tones;

const HUNDREDTH = 6.4;

/** Drawing on the ground, seen from above by 30°, around the middle of a canvas so high. */
function ground(height: number) {
  const middle = height / 2;
  return {
    disc: (r: number, color: string, lower = 0) =>
      spot(320, middle + lower, r * HUNDREDTH, (r * HUNDREDTH) / 2, color),
    /** A ring of slabs or a plain one; `slab` and `gap` in degrees. */
    ring: (
      r: number,
      width: number,
      color: string,
      slab?: readonly [slab: number, gap: number],
      turn = 0,
    ) => {
      const length = (2 * Math.PI * r * HUNDREDTH) / 360;
      const dashes = slab
        ? ` stroke-dasharray="${slab.map((part) => round(part * length)).join(" ")}"`
        : "";
      return `<circle r="${round(r * HUNDREDTH)}" transform="translate(320 ${middle}) scale(1 .5) rotate(${turn})" fill="none" stroke="${color}" stroke-width="${round(width * HUNDREDTH)}"${dashes}/>`;
    },
    at: (r: number, degrees: number, side = 0, up = 0): Point => {
      const angle = (degrees * Math.PI) / 180;
      const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
      return [
        320 + (r * cos - side * sin) * HUNDREDTH,
        middle + ((r * sin + side * cos) * HUNDREDTH) / 2 - up,
      ];
    },
  };
}

/** The paved ring with its empty river bed. */
export function plaza(): string {
  const { disc, ring, at } = ground(335);
  const marks = Array.from({ length: 8 }, (_, i) => {
    const [x, y] = at(44.2, i * 45 + 22.5);
    const mark = i % 2 ? star(0, 0, 17) : moon(2, 0, 15);
    return `<g transform="translate(${round(x)} ${round(y)}) scale(1 .5)">${spot(0, 0, 25, 25, gold.shade)}${spot(0, -4, 25, 25, gold.base)}${fill(mark, "#ffffff")}</g>`;
  });
  return [
    disc(49, stone.line, 10),
    disc(49, stone.shade, 5),
    disc(49, stone.base),
    ring(46.7, 3.4, stone.light, [13.2, 1.8]),
    ring(42.3, 4, stone.light, [16.2, 1.8], 8),
    ring(42.3, 4, "#cbc6bc", [16.2, 19.8], 26),
    ...marks,
    disc(39.5, purple.line),
    `<clipPath id="bed"><ellipse cx="320" cy="167.5" rx="${39.5 * HUNDREDTH}" ry="${(39.5 * HUNDREDTH) / 2}"/></clipPath>`,
    `<g clip-path="url(#bed)">${disc(39.5, "#5b3aa6", 8)}${disc(38, "#6b46b8", 9)}${disc(36.4, "#7d54c6", 9)}</g>`,
  ].join("");
}

/** The round terrace of the crib with its carpet and four bridges. */
export function island(): string {
  const { disc, ring, at } = ground(333);
  const bridge = (degrees: number) => {
    const [from, to, half] = [28, 41, 3.4];
    const line = (points: readonly Point[]) =>
      points.map((point) => point.map(round).join(" ")).join("L");
    // the arch stands on both banks, `lift` above its planks or below
    const edge = (side: number, lift = 0) =>
      Array.from({ length: 9 }, (_, i) => {
        const rise = Math.sin((Math.PI * i) / 8);
        return at(from + ((to - from) * i) / 8, degrees, side, 10 * rise + lift * Math.sqrt(rise));
      });
    const [one, other] = [edge(half), edge(-half)];
    const [left, right] = [edge(half * 0.8), edge(-half * 0.8)];
    const planks = left.slice(1, -1).map((point, i) => `M${line([point, right[i + 1]])}`);
    const rails = [half, -half].map((side) => `M${line(edge(side, 4))}`).join("");
    const knobs = [one[0], one[8], other[0], other[8]].map(
      ([x, y]) => spot(x, y - 3, 8, 8, gold.shade) + spot(x - 1, y - 5, 6, 6, gold.base),
    );
    return (
      fill(polygon(...edge(half, -9), ...edge(-half, -9).reverse()), wood.line) +
      fill(polygon(...one, ...other.reverse()), wood.light) +
      stroke(planks.join(""), wood.base, 4) +
      stroke(rails, wood.line, 10) +
      stroke(rails, gold.base, 5.5) +
      knobs.join("")
    );
  };
  return [
    disc(29.4, stone.line, 15),
    disc(29.6, stone.shade, 12),
    disc(29.6, stone.shade, 6),
    disc(29.6, PAVING.edge),
    disc(28.8, PAVING.base),
    ring(26.6, 2.4, PAVING.stone, [13, 2]),
    ring(21.4, 6.4, gold.base),
    ring(21.4, 5.2, red.base),
    ring(21.4, 0.8, gold.light, [2, 4]),
    disc(17, PAVING.stone),
    ...[225, 315, 135, 45].map(bridge),
  ].join("");
}
