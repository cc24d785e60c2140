/*
 * Checks the quick ground painter against a slow, direct rendering of the same rules. plainGround
 * asks the biome lookup again for each question, traces every region on its own through
 * plainTrace, cut and plainRegionPath, and collects decor tile by tile. The drawing steps must
 * equal those of paintGround in order, path text and numbers, so a changed threshold, factor or
 * draw number has to change on both sides. Further tests pin a few results by hand.
 */
import type { TileBiome } from "./biomes";
import { GROUND_RINGS, paintGround, regionPath, ringOps } from "./ground";
import { GROUND_COLORS, GROUND_PALETTES, type GroundPalette, type MapTheme } from "./groundColors";
import { type GroundOp } from "./groundDecor";

// The rules of the ground one by one, without anything shared or left out. The fast way has to give
// the same, number for number.

type Point = [x: number, y: number];
type Lookup = (x: number, y: number) => TileBiome;

/**
 * Indexed by a cell's corner code; each pair of letters is one line between two sides. Codes 5 and
 * 10, with corners set only diagonally, hold two lines. The letter order matters, as the first
 * letter of an outline's first cell is where its path starts.
 */
const CASES = [
  "",
  "LB",
  "BR",
  "LR",
  "TR",
  "TRLB",
  "TB",
  "TL",
  "TL",
  "TB",
  "TLBR",
  "TR",
  "LR",
  "BR",
  "LB",
  "",
];

function plainTrace(
  pred: (x: number, y: number) => boolean,
  x0: number,
  y0: number,
  x1: number,
  y1: number,
) {
  // Tiles beyond the rectangle count as outside without asking `pred`, so outlines close along its
  // border.
  const inside = (x: number, y: number) =>
    x >= x0 && x < x1 && y >= y0 && y < y1 && pred(x, y) ? 1 : 0;
  // Points by their "x,y" text. Neighbouring cells share the middle of a side, so each point ends
  // up with two neighbours.
  const links = new Map<string, { at: Point; next: string[] }>();
  const link = (from: Point, to: Point) => {
    const key = from.join();
    if (!links.has(key)) links.set(key, { at: from, next: [] });
    links.get(key)!.next.push(to.join());
  };
  // Starts one tile early because a cell is named by its top left tile: tile (5, 5) alone is the
  // bottom right corner of cell (4, 4), which gives code 2 and a line from (5, 5.5) to (5.5, 5).
  for (let y = y0 - 1; y < y1; y++) {
    for (let x = x0 - 1; x < x1; x++) {
      const code =
        8 * inside(x, y) + 4 * inside(x + 1, y) + 2 * inside(x + 1, y + 1) + inside(x, y + 1);
      const mid: Record<string, Point> = {
        T: [x + 1, y + 0.5],
        R: [x + 1.5, y + 1],
        B: [x + 1, y + 1.5],
        L: [x + 0.5, y + 1],
      };
      for (let i = 0; i < CASES[code].length; i += 2) {
        const [a, b] = [mid[CASES[code][i]], mid[CASES[code][i + 1]]];
        link(a, b);
        link(b, a);
      }
    }
  }
  const used = new Set<string>();
  const outlines: Point[][] = [];
  // A Map keeps insertion order, so outlines come in the order in which the row scan meets them.
  // The first neighbour stored sets the direction of the walk.
  for (const start of links.keys()) {
    const outline: Point[] = [];
    let left = "";
    let at: string | undefined = used.has(start) ? undefined : start;
    while (at !== undefined) {
      used.add(at);
      const { at: point, next }: { at: Point; next: string[] } = links.get(at)!;
      outline.push(point);
      const from = left;
      left = at;
      // Once both neighbours are used the walk has come round. The closing edge isn't stored;
      // `cut` supplies it by wrapping its index.
      at = next.find((key) => key !== from && !used.has(key));
    }
    // A start that was already walked leaves an empty outline, which is dropped here.
    if (outline.length > 2) outlines.push(outline);
  }
  return outlines;
}

/**
 * Replaces each edge by its points at one and three quarters, which doubles the count: a lone
 * tile's 4 points become 8, then 16.
 */
function cut(outline: Point[]): Point[] {
  return outline.flatMap(([ax, ay], i): Point[] => {
    const [bx, by] = outline[(i + 1) % outline.length];
    return [
      [0.75 * ax + 0.25 * bx, 0.75 * ay + 0.25 * by],
      [0.25 * ax + 0.75 * bx, 0.25 * ay + 0.75 * by],
    ];
  });
}

function plainRegionPath(
  pred: (x: number, y: number) => boolean,
  x0: number,
  y0: number,
  x1: number,
  y1: number,
  scale: number,
) {
  return plainTrace(pred, x0, y0, x1, y1)
    .map((outline) => {
      const points = cut(cut(outline)).map(
        ([x, y]) => `${((x - x0) * scale).toFixed(1)},${((y - y0) * scale).toFixed(1)}`,
      );
      return `M${points.join("L")}Z`;
    })
    .join("");
}

function hash(x: number, y: number, c: number): number {
  // The sum stays far below 2^53 for the coordinates used here, so it is exact and `>>> 0` gives
  // the same 32 bits as wrapping multiplication, for negative x too.
  let h = (x * 374761393 + y * 668265263 + c * 1442695041) >>> 0;
  h ^= h >>> 13;
  h = Math.imul(h, 1274126177);
  h ^= h >>> 16;
  return (h >>> 0) / 4294967296;
}

function decor(
  C: GroundPalette,
  biome: TileBiome,
  surrounded: boolean,
  x: number,
  y: number,
  x0: number,
  y0: number,
  s: number,
): GroundOp[] {
  // One draw picks both the kind and the size: mud with r = 0.05 gets a patch of rx = s × (0.7 +
  // 0.3) = s.
  const r = hash(x, y, 11);
  // The centre keeps 0.2 tile away from the tile's edges. Hashing world coordinates keeps the
  // decor the same whichever rectangle is painted.
  const cx = (x + 0.2 + 0.6 * hash(x, y, 12) - x0) * s;
  const cy = (y + 0.2 + 0.6 * hash(x, y, 13) - y0) * s;
  const circle = (dx: number, dy: number, radius: number, fill: string): GroundOp => ({
    k: "oval",
    cx: cx + dx,
    cy: cy + dy,
    rx: radius,
    ry: radius,
    fill,
  });
  if (biome === "mud") {
    if (r < 0.07)
      return [
        {
          k: "oval",
          cx,
          cy,
          rx: s * (0.7 + 6 * r),
          ry: s * (0.5 + 4 * r),
          fill: C.mudDust,
          o: 0.55,
        },
      ];
    // A mud tile with r = 0.09 beside another biome falls through to the pebbles below.
    if (r < 0.11 && surrounded) {
      let d = `M${cx.toFixed(1)},${cy.toFixed(1)}`;
      let [px, py] = [cx, cy];
      for (let i = 0; i < 4; i++) {
        // Each step goes right by 0.15 to 0.35 tile, and up or down by at most a quarter.
        px += s * (0.15 + 0.2 * hash(x, y, 20 + i));
        py += s * (hash(x, y, 30 + i) - 0.5) * 0.5;
        d += `L${px.toFixed(1)},${py.toFixed(1)}`;
      }
      return [{ k: "path", d, stroke: C.crack, sw: 0.05 * s, round: true, o: 0.7 }];
    }
    if (r < 0.16)
      return [circle(0, 0, 0.09 * s, C.pebble), circle(0.16 * s, 0.08 * s, 0.06 * s, C.pebble)];
    if (r < 0.19)
      return [{ k: "oval", cx, cy, rx: 0.6 * s, ry: 0.45 * s, fill: C.mudDark, o: 0.35 }];
  }
  if (biome === "swamp" && surrounded) {
    if (r < 0.05)
      return [
        { k: "oval", cx, cy, rx: 0.45 * s, ry: 0.3 * s, stroke: C.ripple, sw: 0.04 * s, o: 0.8 },
      ];
    if (r < 0.09)
      return [circle(0, 0, 0.17 * s, C.lily), circle(0.26 * s, 0.12 * s, 0.11 * s, C.lily)];
  }
  if (biome === "lava" && r < 0.12) {
    return [
      {
        k: "oval",
        cx,
        cy,
        rx: s * (0.3 + 3 * r),
        ry: s * (0.25 + 2 * r),
        fill: r < 0.06 ? C.lavaCrust : C.lavaGlow,
        o: 0.7,
      },
    ];
  }
  if (biome === "grass") {
    if (r < 0.08)
      return [
        {
          k: "oval",
          cx,
          cy,
          rx: s * (0.6 + 8 * r),
          ry: s * (0.5 + 5 * r),
          fill: r < 0.04 ? C.grassLight : C.grassDark,
          o: 0.6,
        },
      ];
    if (r < 0.14 && surrounded) {
      const a = 0.12 * s;
      // These numbers go into the text unrounded, so even the order of the multiplications shows
      // in the comparison.
      const d = `M${cx - a},${cy}l${0.5 * a},${-1.6 * a}M${cx},${cy}l0,${-2 * a}M${cx + a},${cy}l${-0.5 * a},${-1.6 * a}`;
      return [{ k: "path", d, stroke: C.grassDark, sw: 0.05 * s, round: true }];
    }
    if (r < 0.16 && surrounded)
      return [
        circle(0, 0, 0.06 * s, C.flower),
        circle(0.18 * s, -0.1 * s, 0.06 * s, C.flowerHeart),
      ];
  }
  return [];
}

function plainGround(
  biome: Lookup,
  x0: number,
  y0: number,
  x1: number,
  y1: number,
  s: number,
  theme: MapTheme = "normal",
): GroundOp[] {
  const C = GROUND_PALETTES[theme];
  // Looks past the rectangle's border, unlike the outlines, so a swamp tile at the border can
  // still be deep.
  const surrounded = (x: number, y: number) =>
    [-1, 0, 1].every((dy) => [-1, 0, 1].every((dx) => biome(x + dx, y + dy) === biome(x, y)));
  const region = (pred: (x: number, y: number) => boolean) =>
    plainRegionPath(pred, x0, y0, x1, y1, s);
  const shallows = region((x, y) => biome(x, y) === "swamp");
  const deep = region((x, y) => biome(x, y) === "swamp" && surrounded(x, y));
  const grass = region((x, y) => biome(x, y) === "grass");
  const lava = region((x, y) => biome(x, y) === "lava");
  const lists: Record<TileBiome, GroundOp[]> = { mud: [], swamp: [], lava: [], grass: [] };
  for (let y = y0; y < y1; y++) {
    for (let x = x0; x < x1; x++) {
      lists[biome(x, y)].push(...decor(C, biome(x, y), surrounded(x, y), x, y, x0, y0, s));
    }
  }
  // Later steps cover earlier ones, so this order is part of the result.
  const ops: GroundOp[] = [
    { k: "rect", x: 0, y: 0, w: (x1 - x0) * s, h: (y1 - y0) * s, fill: C.mud },
    ...lists.mud,
  ];
  if (shallows)
    ops.push({
      k: "path",
      d: shallows,
      fill: C.shallows,
      evenodd: true,
      stroke: C.foam,
      sw: 0.08 * s,
      so: 0.55,
    });
  if (deep) ops.push({ k: "path", d: deep, fill: C.deep, evenodd: true });
  ops.push(...lists.swamp);
  if (grass) {
    // The shifted lip has to precede the grass, which leaves just its lower right rim showing.
    ops.push({ k: "path", d: grass, fill: C.grassLip, evenodd: true, dx: 0.16 * s });
    ops.push({
      k: "path",
      d: grass,
      fill: C.grass,
      evenodd: true,
      stroke: C.grassEdge,
      sw: 0.06 * s,
    });
    // Light and dark patches reach up to 1.24 tiles from their centre, so they are clipped to the
    // grass.
    if (lists.grass.length) ops.push({ k: "clip", d: grass, ops: lists.grass });
  }
  if (lava) {
    ops.push({
      k: "path",
      d: lava,
      fill: C.lava,
      evenodd: true,
      stroke: C.lavaGlow,
      sw: 0.15 * s,
      so: 0.8,
    });
    if (lists.lava.length) ops.push({ k: "clip", d: lava, ops: lists.lava });
  }
  return ops;
}

/** Patches of all biomes with ragged edges, and tiles that meet only at their corners. */
function patchy(x: number, y: number): TileBiome {
  if (hash(x, y, 5) < 0.06) return "lava";
  const patch = hash(Math.floor((x + 2 * hash(x, y, 1)) / 7), Math.floor(y / 6), 2);
  return (["grass", "mud", "swamp", "lava"] as const)[Math.floor(patch * 4)];
}

// Covers negative coordinates, a fractional tile size, the winter palette and a rectangle of a
// single tile.
test.each([
  [0, 0, 40, 30, 32, "normal"],
  [-7, 871, 33, 904, 24.3, "winter"],
  [412, 433, 449, 460, 17, "normal"],
  [5, 5, 6, 6, 10, "normal"],
] as const)("the ground from (%d, %d) to (%d, %d) at %d pixels", (x0, y0, x1, y1, s, theme) => {
  expect(paintGround(patchy, x0, y0, x1, y1, s, theme)).toEqual(
    plainGround(patchy, x0, y0, x1, y1, s, theme),
  );
});

test("a lone tile gets a smooth outline, and tiles that touch at a corner get two", () => {
  const path = regionPath((x, y) => x === 5 && y === 5, 0, 0, 10, 10, 10);
  expect(path).toMatch(/^M51\.9,53\.1L/);
  expect(path.split("L")).toHaveLength(16);
  // Tiles (0, 0) and (1, 1) give code 10 in the cell between them, whose two lines keep the
  // outlines apart.
  const corners = regionPath((x, y) => x === y, 0, 0, 2, 2, 10);
  expect(corners.match(/M/g)).toHaveLength(2);
  expect(regionPath(() => false, 0, 0, 10, 10, 10)).toBe("");
});

test("mud has its own decor and nothing over it", () => {
  const ops = paintGround(() => "mud", 0, 0, 20, 1, 32);
  expect(ops[0]).toEqual({ k: "rect", x: 0, y: 0, w: 640, h: 32, fill: GROUND_COLORS.mud });
  // A dust patch on tile 19 with r ≈ 0.0305: 32 × (0.7 + 6 × 0.0305) ≈ 28.26.
  expect(ops.at(-1)).toEqual({
    k: "oval",
    cx: expect.closeTo(625.766712, 5),
    cy: expect.closeTo(14.789183, 5),
    rx: expect.closeTo(28.260021, 5),
    ry: expect.closeTo(19.906681, 5),
    fill: GROUND_COLORS.mudDust,
    o: 0.55,
  });
  expect(ops.some(({ k }) => k === "clip")).toBe(false);
});

test("rings around the middle of the world", () => {
  const rings = ringOps(GROUND_RINGS, 400, 440, 2);
  expect(rings).toHaveLength(9);
  // The centre is at 450 on both axes: (450 − 400) × 2 = 100 and (450 − 440) × 2 = 20.
  expect(rings[0]).toMatchObject({ cx: 100, cy: 20, rx: expect.closeTo(809.1, 9), sw: 4 });
  expect(ringOps(undefined, 0, 0, 1)).toEqual([]);
});
