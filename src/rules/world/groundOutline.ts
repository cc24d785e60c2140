// Outlines of tile regions by marching squares. A cell has the centres of four neighbouring tiles
// as its corners; a region's line crosses the cell's sides in their middles.

const TOP = 0;
const RIGHT = 1;
const BOTTOM = 2;
const LEFT = 3;

/**
 * The lines through a cell by its code: 8, 4, 2 and 1 for the corners inside the region, clockwise
 * from the top left. Two corners that touch only across the cell are cut off apart.
 */
const CONTOUR_CASES: readonly (readonly [from: number, to: number])[][] = [
  [],
  [[LEFT, BOTTOM]],
  [[BOTTOM, RIGHT]],
  [[LEFT, RIGHT]],
  [[TOP, RIGHT]],
  // prettier-ignore
  [[TOP, RIGHT], [LEFT, BOTTOM]],
  [[TOP, BOTTOM]],
  [[TOP, LEFT]],
  [[TOP, LEFT]],
  [[TOP, BOTTOM]],
  // prettier-ignore
  [[TOP, LEFT], [BOTTOM, RIGHT]],
  [[TOP, RIGHT]],
  [[LEFT, RIGHT]],
  [[BOTTOM, RIGHT]],
  [[LEFT, BOTTOM]],
  [],
];

/** At 4 × code + side: the side at which a line leaves that came in there … */
const EXIT = new Uint8Array(64);
/** … and the code of the line that then remains in the cell. */
const REST = new Uint8Array(64);
CONTOUR_CASES.forEach((lines, code) => {
  lines.forEach(([from, to], i) => {
    const other = String(lines[1 - i]);
    const rest = lines.length > 1 ? CONTOUR_CASES.findIndex((only) => String(only) === other) : 0;
    EXIT[4 * code + from] = to;
    EXIT[4 * code + to] = from;
    REST[4 * code + from] = REST[4 * code + to] = rest;
  });
});

interface Cells {
  /** Codes of the regions, four bits each, at the cell's top left tile. */
  codes: Uint16Array;
  stride: number;
  /** The cells with lines in them, row by row. */
  crossed: number[];
}

/**
 * Reads the cells of up to four regions at once: bit 4 × r of a tile says that region r holds it.
 * `stride` is the length of a row of tiles. The outermost tiles must be empty.
 */
export function findCells(tiles: Uint16Array, stride: number): Cells {
  const codes = new Uint16Array(tiles.length);
  const crossed: number[] = [];
  for (let at = 0; at < tiles.length - stride - 1; at++) {
    const topLeft = tiles[at];
    const below = at + stride;
    const code = 8 * topLeft + 4 * tiles[at + 1] + 2 * tiles[below + 1] + tiles[below];
    if (code === 15 * topLeft) continue;
    codes[at] = code;
    crossed.push(at);
  }
  return { codes, stride, crossed };
}

/** Texts of a position in pixels, by the position in 1/32 tile. */
interface PixelTexts {
  x: (position: number) => string;
  y: (position: number) => string;
}

/** Outlines use few different positions, many times. */
export function pixelTexts(scale: number): PixelTexts {
  const cached = (before: string) => {
    const texts: string[] = [];
    return (position: number) =>
      (texts[position] ??= before + ((position / 32) * scale).toFixed(1));
  };
  return { x: cached("L"), y: cached(",") };
}

/** The smoothed outlines of a region as path data. It uses up the region's codes. */
export function outlinePath(cells: Cells, region: number, texts: PixelTexts): string {
  const { codes, crossed } = cells;
  let path = "";
  for (let i = 0; i < crossed.length; i++) {
    for (;;) {
      const code = (codes[crossed[i]] >> (4 * region)) & 15;
      if (code === 0 || code === 15) break;
      path += smooth(follow(cells, region, crossed[i], CONTOUR_CASES[code][0][0]), texts);
    }
  }
  return path;
}

/** Points in half tiles, x and y in turn, with the first two again at the end. */
function follow({ codes, stride }: Cells, region: number, start: number, from: number): number[] {
  const shift = 4 * region;
  const points: number[] = [];
  let cell = start;
  let side = from;
  let x = 2 * (start % stride);
  let y = 2 * Math.floor(start / stride);
  do {
    points.push(
      side === LEFT ? x - 1 : side === RIGHT ? x + 1 : x,
      side === TOP ? y - 1 : side === BOTTOM ? y + 1 : y,
    );
    const code = (codes[cell] >> shift) & 15;
    const exit = EXIT[4 * code + side];
    codes[cell] += (REST[4 * code + side] - code) << shift;
    if (exit === TOP) {
      cell -= stride;
      y -= 2;
    } else if (exit === RIGHT) {
      cell++;
      x += 2;
    } else if (exit === BOTTOM) {
      cell += stride;
      y += 2;
    } else {
      cell--;
      x -= 2;
    }
    side = (exit + 2) % 4;
  } while (cell !== start || side !== from);
  points.push(points[0], points[1], points[2], points[3]);
  return points;
}

/** Cuts the corners twice: each point gives four new ones on its way to the next two. */
function smooth(points: number[], { x, y }: PixelTexts): string {
  let path = "";
  for (let i = 0; i < points.length - 4; i += 2) {
    const ax = points[i];
    const ay = points[i + 1];
    const bx = points[i + 2];
    const by = points[i + 3];
    const cx = points[i + 4];
    const cy = points[i + 5];
    path +=
      x(10 * ax + 6 * bx) +
      y(10 * ay + 6 * by) +
      x(6 * ax + 10 * bx) +
      y(6 * ay + 10 * by) +
      x(3 * ax + 12 * bx + cx) +
      y(3 * ay + 12 * by + cy) +
      x(ax + 12 * bx + 3 * cx) +
      y(ay + 12 * by + 3 * cy);
  }
  return `M${path.slice(1)}Z`;
}
