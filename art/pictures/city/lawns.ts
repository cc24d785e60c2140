/*
 * Paints the flat surface of the main island as one string of SVG, layer upon layer. Curves are
 * kept as path strings, and `along` turns them into evenly spread points that cobbles, fences and
 * flower beds are set on. The two higher lawns are made by painting the same grass and rings again
 * inside a clip, on top of a bank that is the same area moved down. `ground` fixes the order of
 * all layers and gets the shadows of standing things from its caller.
 */
import { fill, spot, stroke } from "../../blocks/details";
import { oval, roundRect } from "../../blocks/outlines";
import { type Point, round } from "../../blocks/path";
import { daisy, stone, tuft, ways } from "../../blocks/scenery";
import { PAVING, tones } from "../../blocks/tones";

/** What lies flat on the main island, in its units: lawns, banks, ways and flowers. */

const LAWN = { mown: "#8ed04f", bank: "#55962c", edge: "#a9e56c", shadow: "#2c5a18" };

/** Edges of the higher lawns, from the left shore to the right one. */
const BANKS = [
  "M-30 584C60 604 130 600 230 602C330 604 380 566 500 566C620 566 640 640 760 650C860 658 940 640 1030 620",
  "M-30 1176C70 1196 200 1186 290 1200C380 1214 400 1326 540 1334C680 1342 760 1300 860 1300C930 1300 980 1290 1030 1280",
];
/**
 * How far a lawn's area is moved down to show as the face of its bank; the shadow reaches 12
 * further.
 */
const BANK_HEIGHT = 30;

/** From every building to the plaza, and on to the wall. Each way starts with M and runs in cubic curves. */
const WAYS = [
  "M500 960C480 1010 420 1060 400 1120C380 1200 440 1290 500 1370C560 1450 520 1560 500 1690V1840",
  "M500 900C380 850 300 760 216 540",
  "M500 900C620 850 740 760 815 610",
  "M480 960C420 1010 330 1080 200 1096",
  "M540 980C620 1040 700 1160 810 1214",
  "M520 400C540 520 600 600 560 760",
  "M505 1650C440 1620 360 1600 305 1560",
  "M505 1670C580 1650 650 1640 700 1620",
];

/** Where a way climbs a bank. */
const STEPS: Point[] = [
  [228, 600],
  [571, 572],
  [794, 652],
  [472, 1318],
];

/** Foot points of the buildings around the plaza. */
const HOUSES: Point[] = [
  [520, 330],
  [200, 490],
  [820, 540],
  [170, 1070],
  [830, 1190],
  [530, 1230],
  [300, 1490],
  [700, 1550],
];

/** Points along a way, with the direction across it. */
function along(way: string, step: number): { at: Point; across: Point }[] {
  // Letters are dropped and just the numbers kept, so the path must use absolute coordinates, with
  // M first and C curves after it.
  const v = (way.match(/-?[\d.]+/g) ?? []).map(Number);
  const found: { at: Point; across: Point }[] = [];
  // A curve needs eight numbers and its last point starts the next one, hence steps of six. The
  // single number of a closing V makes no curve, so that straight end gets no points.
  for (let from = 0; from + 7 < v.length; from += 6) {
    const mix = (t: number, axis: 0 | 1) => {
      const [u, i] = [1 - t, from + axis];
      return (
        u ** 3 * v[i] + 3 * u * u * t * v[i + 2] + 3 * u * t * t * v[i + 4] + t ** 3 * v[i + 6]
      );
    };
    const point = (t: number): Point => [mix(t, 0), mix(t, 1)];
    // The straight distance plus 5 % stands in for the curve's length. From (500, 960) to (400,
    // 1120) that is about 198, which at a step of 25 gives 8 points.
    const length = Math.hypot(v[from + 6] - v[from], v[from + 7] - v[from + 1]) * 1.05;
    const count = Math.max(1, Math.round(length / step));
    for (let i = 0; i < count; i++) {
      // Taking the middle of each share keeps points off the joints, where two curves would
      // otherwise both place one.
      const t = (i + 0.5) / count;
      // Two near points give the direction. They must not coincide, as their distance is the
      // divisor below.
      const [a, b] = [point(t - 0.02), point(t + 0.02)];
      const span = Math.hypot(b[0] - a[0], b[1] - a[1]);
      // The direction turned by a right angle and brought to length 1: a way running right gets
      // (0, 1), down the picture.
      found.push({ at: point(t), across: [(a[1] - b[1]) / span, (b[0] - a[0]) / span] });
    }
  }
  return found;
}

/**
 * Slightly wider than the paving, 232 by 122 against 224 by 113, so that no cobble pokes out from
 * under its rim.
 */
const onPlaza = ([x, y]: Point) => ((x - 500) / 232) ** 2 + ((y - 890) / 122) ** 2 <= 1;

/** Cobbles in two staggered rows. */
function cobbles(): string {
  const stones: string[] = [];
  for (const way of WAYS) {
    along(way, 25).forEach(({ at: [x, y], across: [nx, ny] }, i) => {
      // One stone for each point, left and right in turn. `i` also counts the points skipped on
      // the plaza, so the pattern does not depend on them.
      const side = i % 2 ? 1 : -1;
      // The offset is squeezed in y because the ground is seen at a slant.
      const on = (d: number): Point => [x + nx * d, y + ny * d * 0.8];
      if (onPlaza([x, y])) return;
      stones.push(oval(...on(side * 11), i % 3 ? 12 : 14, i % 3 ? 6 : 7));
    });
  }
  return fill(stones.join(""), PAVING.stone);
}

/** Broad steps of stone up a bank. */
const steps = ([x, y]: Point) =>
  [0, 1, 2, 3]
    .map((i) => {
      // Each step is 15 high but only 10 below the last, so it covers that one's lower 5. Half
      // widths grow from 27 to 33 towards the viewer.
      const [half, top] = [27 + i * 2, y + i * 10];
      return (
        fill(roundRect(x - half, top, 2 * half, 15, 5), "#a97c45") +
        fill(roundRect(x - half, top, 2 * half, 8, 4), PAVING.stone)
      );
    })
    .join("");

/** A low white fence along a stretch of a bank's edge. */
function fence(edge: string, from: number, to: number): string {
  // Points are spread over the whole edge first and then cut by x, so the pickets follow the bank
  // exactly.
  const posts = along(edge, 17)
    .map(({ at }) => at)
    .filter(([x]) => x > from && x < to);
  const pickets = posts.map(([x, y]) => `M${round(x)} ${round(y + 2)}v-24`).join("");
  const rail = `M${posts.map(([x, y]) => `${round(x)} ${round(y - 9)}`).join("L")}`;
  // The wide dark stroke under both leaves an outline of 3 round the pickets and 4 round the rail.
  return (
    stroke(pickets + rail, "#4d7a45", 13) +
    stroke(rail, tones.white.shade, 5) +
    stroke(pickets, tones.white.base, 7)
  );
}

/** A bed of flowers along a curve. */
function bed(curve: string, colors: readonly string[]): string {
  // Flowers stand 7 to either side of the curve in turn, and 3 higher, so they rise from the bed.
  const rows = along(curve, 11).map(({ at: [x, y], across: [nx, ny] }, i): [number, number] => {
    const side = i % 2 ? 7 : -7;
    return [x + nx * side, y + ny * side - 3];
  });
  return (
    `<g transform="translate(3 6)">${stroke(curve, LAWN.shadow, 32, { opacity: 0.25 })}</g>` +
    stroke(curve, "#4a8f34", 30) +
    colors
      .map((color, k) => {
        // Colours take turns along the curve: with three of them the first gets flowers 0, 3, 6
        // and so on, all in one path.
        const own = rows.filter((_, i) => i % colors.length === k);
        return (
          fill(own.map(([x, y]) => oval(x, y, 8, 7)).join(""), color) +
          fill(own.map(([x, y]) => oval(x - 1, y - 2, 3, 2.6)).join(""), "#fff6c8")
        );
      })
      .join("")
  );
}

/** A lawn higher than the one in front of it: its bank, and the bank's shadow. */
function bank(edge: string): string {
  // Closes the edge into everything above it. This fits since the edges run from x -30 to 1030,
  // past both shores.
  const upper = `${edge}V-40H-30Z`;
  const down = (y: number, color: string, opacity?: number) =>
    `<g transform="translate(0 ${y})">${fill(upper, color, opacity)}</g>`;
  // Farthest first: shadow at 42, dark face at 30, lighter strip at 13.5. The lawn itself is
  // missing here and has to be painted over it by `ground`.
  return (
    down(BANK_HEIGHT + 12, LAWN.shadow, 0.2) +
    down(BANK_HEIGHT, LAWN.bank) +
    down(BANK_HEIGHT * 0.45, "#69ad35")
  );
}

/** Mown rings lead to the Playhouse. */
const rings = [350, 510, 670, 830, 990]
  .map(
    (r) =>
      `<ellipse cx="500" cy="890" rx="${r}" ry="${round(r * 0.86)}" fill="none" stroke="${LAWN.mown}" stroke-width="78"/>`,
  )
  .join("");

const TUFTS: Point[] = [
  [410, 452],
  [640, 470],
  [352, 690],
  [668, 748],
  [52, 960],
  [948, 960],
  [348, 1180],
  [700, 1040],
  [590, 1392],
  [420, 1656],
  [600, 1716],
  [250, 1690],
  [800, 1700],
  [170, 1250],
];

/**
 * Without a third entry the colour is left to `daisy`.
 */
const DAISIES: [x: number, y: number, color?: string][] = [
  [372, 640],
  [392, 652, "#ffb3d1"],
  [664, 700, "#ffb3d1"],
  [340, 1020],
  [356, 1034, "#ffb3d1"],
  [668, 1000],
  [610, 1420, "#ffb3d1"],
  [628, 1408],
  [380, 1690],
  [396, 1702, "#ffb3d1"],
  [650, 1700],
  [140, 1600, "#ffb3d1"],
  [300, 250],
  [700, 270, "#ffb3d1"],
];

/** `shadows` of what stands on the lawns end at the shore with them. */
export function ground(shadows: string): string {
  const [first, second] = BANKS;
  const clip = (id: string, edge: string) =>
    `<clipPath id="${id}"><path d="${edge}V-40H-30Z"/></clipPath>`;
  // Grass and rings are painted in full and clipped to the lawn, so the rings run on unbroken from
  // one level to the next.
  const upper = (id: string, edge: string) =>
    `<g clip-path="url(#${id})">${fill("M-30 -40H1030V2040H-30Z", tones.grass.base)}${rings}</g>` +
    stroke(edge, LAWN.edge, 7);
  // The top layer goes on after the ways and covers their ends. It lies 7 higher and is narrower
  // than the edge below it, which leaves a 12 wide kerb in front.
  const band =
    stroke("M205 1848H795", PAVING.edge, 72) +
    ways(WAYS.join("")) +
    stroke("M205 1841H795", PAVING.base, 62);
  const plaza =
    spot(508, 908, 226, 114, LAWN.shadow, 0.22) +
    spot(500, 897, 224, 113, PAVING.edge) +
    spot(500, 887, 222, 111, PAVING.base) +
    `<ellipse cx="500" cy="885" rx="203" ry="99" fill="none" stroke="${PAVING.stone}" stroke-width="15" stroke-dasharray="38 9"/>` +
    `<ellipse cx="500" cy="885" rx="180" ry="86" fill="none" stroke="${PAVING.stone}" stroke-width="11" stroke-dasharray="30 9"/>`;
  const alongWall = Array.from({ length: 17 }, (_, i) =>
    stone(216 + i * 35.5, i % 2 ? 1856 : 1830, 16, 8),
  );
  const houses = HOUSES.map(([x, y]) => spot(x + 22, y + 16, 166, 86, LAWN.shadow, 0.2));
  // The middle lawn comes before the upper bank, whose shadow falls on it. The plaza follows the
  // ways to hide where they meet, and steps come after the banks they climb. Shadows are last, to
  // darken everything flat.
  return [
    rings,
    clip("middle-lawn", second),
    clip("upper-lawn", first),
    bank(second),
    upper("middle-lawn", second),
    bank(first),
    upper("upper-lawn", first),
    band,
    cobbles(),
    plaza,
    ...alongWall,
    ...STEPS.map(steps),
    bed("M262 822C236 864 236 920 268 962", ["#ff7fae", "#fffaf0", "#ffc83d"]),
    bed("M738 822C764 864 764 920 732 962", ["#ffc83d", "#9b6be0", "#fffaf0"]),
    fence(second, 10, 150),
    fence(second, 862, 990),
    ...TUFTS.map(([x, y]) => tuft(x, y, 1.1)),
    ...DAISIES.map((flower) => daisy(...flower)),
    ...houses,
    shadows,
  ].join("");
}
