/*
 * Draws one 1000 by 500 strip of sea with a small island on it, as an SVG string. The row number
 * picks the theme, the side on which the island lies and a small shift of the stepping stones.
 * Fixed offsets pass through two mappings, one for the island and one for the water, so both
 * mirror together. Flat things are gathered as the ground of the land, and upright ones are put on
 * top afterwards.
 */
import { fill, spot } from "../../blocks/details";
import { looks, set } from "../../blocks/figure";
import { blob } from "../../blocks/outlines";
import type { Point } from "../../blocks/path";
import { grassShadow, land, put, stamps, steppingStone, wave } from "../../blocks/scenery";
import { SEA } from "../../blocks/tones";
import { THEMES } from "./themes";
import type { Theme } from "./themes/theme";

/** Offsets from the island's centre on even rows; odd rows are mirrored. */
const SHORE: Point[] = [
  [-322, 38],
  [-318, -30],
  [-214, -118],
  [-70, -168],
  [90, -150],
  [232, -96],
  [322, -20],
  [332, 56],
  [238, 112],
  [60, 122],
  [-130, 124],
  [-268, 96],
];
const PLOTS: Point[] = [
  [-187, 47],
  [-87, -57],
  [187, 33],
];
/** Behind the plots, where no building covers their crowns. */
const TREES: [x: number, y: number, scale: number][] = [
  [-40, -100, 0.3],
  [45, -78, 0.36],
  [284, -6, 0.46],
];
/** Low things may also stand beside them. */
const LOW: [x: number, y: number, scale: number][] = [
  [-290, 26, 0.17],
  [124, -92, 0.15],
  [92, 106, 0.13],
];
const CLEARING: Point = [0, 78];
/**
 * A place's index is handed to the theme, which chooses the ornament by it, so reordering this
 * list changes what lies where.
 */
const SCATTER: Point[] = [
  [-222, -70],
  [64, -22],
  [-76, 100],
  [190, -60],
  [-150, 104],
  [0, -136],
  [236, 92],
];

/**
 * Painted from the bottom up. The edge is 2 larger than the base and 6 lower, so it shows as a rim
 * along the front, 8 deep at the middle.
 */
function plot([x, y]: Point, { plot: { base, edge, stone }, soil }: Theme): string {
  return (
    spot(x + 7, y + 12, 106, 51, soil.shadow, 0.25) +
    spot(x, y + 6, 104, 50, edge) +
    spot(x, y, 102, 48, base) +
    spot(x - 4, y - 4, 84, 37, stone)
  );
}

/** One row of plots: three on an island, with free water beside it. */
export function strip(row: number): string {
  // The row has to be an index of THEMES, 0 to 7; beyond that there is no theme to read and the
  // function throws.
  const theme = THEMES[row];
  const side = row % 2 ? -1 : 1;
  // The island's centre lands at x 380 on even rows and 620 on odd ones, which is a mirror image
  // about x 500. Only positions are mirrored, the drawings themselves are not flipped.
  const on = ([x, y]: Point): Point => [500 + side * (x - 120), 240 + y];
  /** In the water of an even row; mirrored like the island. */
  const off = (x: number, y: number): Point => [side > 0 ? x : 1000 - x, y];
  // Gives -12, 0, 12, -6, 6 for rows 0 to 4 and then repeats. The middle stone takes the opposite
  // sign, so the path bends differently from row to row.
  const stray = ((row * 7) % 5) * 6 - 12;
  const waves: Point[] = [
    [706, 84],
    [900, 66],
    [900, 424],
    [60, 436],
    [716, 446],
  ];
  const steps: [x: number, y: number, r: number][] = [
    [792 + stray, 304, 33],
    [868 - stray, 204, 30],
    [790 + stray, 104, 26],
  ];
  // TREES must stay first in this list, since the index both tells trees from low things and names
  // the stamp.
  const growth = [...TREES, ...LOW].map(([x, y, scale], i) => ({
    at: on([x, y]),
    scale,
    stamp: i < TREES.length ? `tree-${i}` : "low",
  }));
  // The carpet leads because it would cover whatever was painted before it.
  const ground = [
    theme.carpet?.(on([0, 0])) ?? "",
    ...SCATTER.map((place, i) => theme.scatter(...on(place), i)),
    ...PLOTS.map((place) => plot(on(place), theme)),
    ...growth.map(({ at, scale }) => grassShadow(...at, 120 * scale, theme.soil.shadow)),
  ];
  const [floatX, floatY] = off(904, 344);
  const [clearX, clearY] = on(CLEARING);
  // The sea fills the whole strip, so it has to precede everything that should be seen. Growth and
  // folk follow the land because they stand on it.
  return [
    stamps(
      {
        "tree-0": theme.trees[0],
        "tree-1": theme.trees[1],
        "tree-2": theme.trees[2],
        low: theme.low,
      },
      looks.green,
    ),
    stamps({ afloat: theme.afloat }),
    fill("M0 0H1000V500H0Z", SEA),
    ...waves.map(([x, y]) => wave(...off(x, y))),
    ...steps.map(([x, y, r]) => steppingStone(...off(x, y), r, theme.soil)),
    spot(floatX, floatY + 8, 42, 12, "#4fb4da", 0.6),
    put("afloat", { x: floatX, y: floatY, scale: 0.8 }),
    land(blob(SHORE.map(on)), { cliff: 46, lip: 13, ground: ground.join(""), soil: theme.soil }),
    ...growth.map(({ at: [x, y], scale, stamp }) => put(stamp, { x, y, scale })),
    set(theme.folk(), { x: clearX, y: clearY }),
  ].join("\n");
}
