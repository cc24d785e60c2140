import { trooper } from "../../blocks/baby";
import { fill } from "../../blocks/details";
import { hats } from "../../blocks/headwear";
import { oval, polygon, roundRect } from "../../blocks/outlines";
import type { Point } from "../../blocks/path";
import { sitting } from "./folk";

/** A cover of cloud from the upper edge down to its puffs, of which none hangs below `low`. */
function cover(color: string, low: number, r: number, step: number, from: number): string {
  const puffs = Array.from({ length: 15 }, (_, i) => ({
    x: from + (i - 1) * step,
    low: low - (i % 2 ? 0 : 20) - (i % 3 ? 0 : 10),
    r: r + (i % 2 ? 10 : -6),
  }));
  const middles = puffs.map(({ x, low, r }): Point => [x, low - r]);
  const balls = puffs.map(({ x, low, r }) => oval(x, low - r, r));
  // run the way the balls do, or they would be holes in it
  return fill(polygon([1040, 0], ...middles.reverse(), [-40, 0]) + balls.join(""), color);
}

/** The heaps of a cloud: from its middle, up from its foot, radius, in hundredths of half its width. */
const HEAPS = [
  [-66, 30, 30],
  [-34, 52, 40],
  [8, 66, 50],
  [48, 44, 40],
  [76, 26, 26],
] as const;

/** A cloud that floats by itself: round heaps on a flat foot, lit from the upper left. */
function cloud(x: number, foot: number, half: number, side: 1 | -1 = 1): string {
  const s = half / 100;
  const shape = (dx: number, dy: number) =>
    HEAPS.map(([at, up, r]) => oval(x + (side * at + dx) * s, foot + (dy - up) * s, r * s)).join(
      "",
    ) + roundRect(x + dx * s - half, foot + (dy - 44) * s, 2 * half, 44 * s, 22 * s);
  const id = `cloud-${x}`;
  return `<clipPath id="${id}"><path d="${shape(0, 0)}"/></clipPath>
${fill(shape(8, 9), "#8fcdea", 0.35)}
<g clip-path="url(#${id})">${fill(shape(0, 0), "#c4e4f5")}${fill(shape(-8, -10), "#ffffff")}</g>`;
}

const down = (dy: number) => oval(836, 404 + dy, 36, 19) + oval(892, 406 + dy, 40, 21);

/** Who naps on the highest cloud of all, tucked up in it. */
const napper = () =>
  sitting(
    trooper({
      x: 0,
      skin: "skinC",
      suit: "sky",
      mood: "sleep",
      noLegs: true,
      tilt: 9,
      hat: hats.nightcap("purple"),
      farHand: [-30, 282, { shape: "fist" }],
      nearHand: [34, 284],
    }),
    866,
    396,
  ) +
  fill(down(-4), "#c4e4f5") +
  fill(down(0), "#ffffff");

/** Clouds over the top of the City: white sky above, open towards the furthest plots. */
export const clouds = (): string =>
  [
    cover("#c3e7f7", 478, 74, 84, 10),
    cover("#def2fc", 356, 76, 92, 40),
    cover("#ffffff", 250, 74, 88, -20),
    cloud(338, 404, 112),
    cloud(660, 398, 92, -1),
    cloud(842, 446, 146, -1),
    napper(),
    cloud(496, 466, 124),
    cloud(92, 536, 180),
    cloud(968, 572, 124),
  ].join("\n");
