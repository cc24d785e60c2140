/*
 * Builds the scene from the exported pictures in three layers: ground, standing things, clouds.
 * Lengths are shares of W, even the vertical ones. `put` queues the standing things with the
 * height of their feet, so that they can be sorted from back to front whatever the order of the
 * calls. The ground is laid in its own fixed order beneath them, and the clouds cover the finished
 * scene.
 */
import { join } from "node:path";
import sharp, { type OverlayOptions } from "sharp";

import { SEA } from "./blocks/tones";
import { CATALOG } from "./catalog";

/** Width of the City in pixels; the game's own measures are shares of it. */
const W = 600;
/**
 * Rows of plots above the main island. The strips run to one more, which starts at y -30 and fills
 * the top of the scene.
 */
const ROWS = 3;

/** Foot points on the main island, as shares of the City's width. */
const PLACES: Record<string, [x: number, y: number]> = {
  university: [0.52, 0.33],
  mill: [0.2, 0.49],
  quarry: [0.82, 0.54],
  keep: [0.5, 0.87],
  barracks: [0.17, 1.07],
  heroHouse: [0.83, 1.19],
  buddyHall: [0.53, 1.23],
  clanHall: [0.3, 1.49],
  hospital: [0.7, 1.55],
};
/**
 * Two patterns that alternate from row to row; y counts from the top of the row's strip.
 */
const PLOTS: [x: number, y: number][][] = [
  [
    [0.193, 0.287],
    [0.293, 0.183],
    [0.567, 0.273],
  ],
  [
    [0.433, 0.273],
    [0.707, 0.183],
    [0.807, 0.287],
  ],
];

const LOOKS = {
  1: { suffix: "", wall: "wall-t1" },
  2: { suffix: "-t2", wall: "wall-t2" },
  3: { suffix: "-t3", wall: "wall-t3" },
};

/** The City as the game puts it together, with all buildings at one of their three looks. */
export async function city(assets: string, look: keyof typeof LOOKS): Promise<Buffer> {
  // With three rows the main island starts at 1170, the strips at 870, 570, 270 and -30, and the
  // scene is 2394 high.
  const mainTop = (0.45 + 0.5 * ROWS) * W;
  const top = (row: number) => mainTop - (row + 1) * 0.5 * W;
  const height = mainTop + 2.04 * W;
  const layers: { foot: number; layer: Promise<OverlayOptions> }[] = [];

  /** A picture with the point (x, y) of the City under the given share of it. */
  const put = (
    path: string,
    width: number,
    at: [x: number, y: number],
    under: [number, number],
  ) => {
    // The offset uses the size after resizing, because the height follows from the picture's
    // proportions and isn't known before.
    const layer = sharp(join(assets, "game", `${path}.webp`))
      .resize({ width: Math.round(width) })
      .png()
      .toBuffer({ resolveWithObject: true })
      .then(({ data, info }) => ({
        input: data,
        left: Math.round(at[0] - under[0] * info.width),
        top: Math.round(at[1] - under[1] * info.height),
      }));
    layers.push({ foot: at[1], layer });
  };
  // Takes x as a share of W but y in pixels, already moved to its row or island.
  const building = (name: string, share: number, [x, y]: [number, number]) =>
    put(`buildings/${name}`, share * W, [x * W, y], [0.5, 0.6429]);

  const { suffix, wall } = LOOKS[look];
  for (const [type, [x, y]] of Object.entries(PLACES))
    building(type + suffix, type === "keep" ? 0.572 : 0.528, [x, mainTop + y * W]);
  // `construction` lacks the prefix and stays out. Each row takes the next three names, and the
  // remainder starts the list again if more rows outrun it.
  const little = Object.keys(CATALOG.buildings).filter((name) => name.startsWith("little-"));
  for (let row = 0; row < ROWS; row++) {
    PLOTS[row % 2].forEach(([x, y], plot) => {
      const foot = top(row) + y * W;
      // The sign takes the middle plot of the row nearest the main island, and the little house
      // due there is skipped.
      if (row === 0 && plot === 1) put("city/sign", 0.097 * W, [x * W, foot], [0.5, 0.95]);
      else building(little[(3 * row + plot) % little.length], 0.396, [x, foot]);
    });
  }
  const wallFoot = mainTop + 1.83 * W;
  put(`city/${wall}`, 0.62 * W, [0.5 * W, wallFoot], [0.5, 1]);
  // Their feet are 17.4 pixels below the wall's, which puts them after it in the sort and so in
  // front of it.
  for (const [hero, x] of [
    ["wayfarer", 0.4],
    ["ranger", 0.6],
  ] as const)
    put(`heroes/${hero}`, 0.075 * W, [x * W, wallFoot + 0.029 * W], [0.5, 1]);
  // Lower feet are nearer to the viewer and must be painted later.
  layers.sort((a, b) => a.foot - b.foot);

  const ground: OverlayOptions[] = [];
  // `fill` stretches to the exact size. Each call must be awaited before the next, because the
  // picture joins `ground` after its resizing and the order there is the stacking order.
  const lay = async (name: string, y: number, h: number) => {
    const input = await sharp(join(assets, "game/city", `${name}.webp`))
      .resize({ width: W, height: Math.round(h), fit: "fill" })
      .png()
      .toBuffer();
    ground.push({ input, left: 0, top: Math.round(y) });
  };
  await lay("iso-main", mainTop, 2.04 * W);
  // The extra pixel makes each strip overlap its neighbour below, so rounding leaves no gap.
  for (let row = 0; row <= ROWS; row++) await lay(`iso-strip-${row}`, top(row), 0.5 * W + 1);
  const things = await Promise.all(layers.map(({ layer }) => layer));
  const scene = await sharp({
    create: { width: W, height: Math.round(height), channels: 3, background: SEA },
  })
    .composite([...ground, ...things])
    .png()
    .toBuffer();
  const clouds = await sharp(join(assets, "game/city/clouds.webp"))
    .resize({ width: W })
    .png()
    .toBuffer();
  return sharp(scene)
    .composite([{ input: clouds, left: 0, top: Math.round(-0.065 * W) }])
    .png()
    .toBuffer();
}
