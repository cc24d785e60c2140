import sharp from "sharp";

import { svg } from "./blocks/figure";
import { CATALOG, type Picture } from "./catalog";
import { flatWebp, image, type Pixels, rasterize } from "./files";
import { pack } from "./packing";
import { sourcesOf, standIn } from "./sources";

/** The world map draws its pictures from these sheets in one canvas. */

const SIZE = 2048;
/** Keeps neighbours out of a picture's smoothed edges. */
const GAP = 2;
/** Pixels a point on a sharp phone at the map's largest zoom. */
const DENSITY = 3 * 1.4;

const TILE = 84;
const CAMP = 0.95 * TILE;

/** How wide the map draws a picture at zoom 1, in points, at the most. */
const WIDTHS: Record<string, (name: string, aspect: number) => number> = {
  map: (name) => {
    if (name.startsWith("castle")) return 1.5 * TILE;
    if (name.startsWith("node")) return 0.85 * TILE;
    if (name === "camp-ground") return 0.92 * CAMP;
    // shields, glows and the Royal Crib are wider than their sheet has room for
    return Infinity;
  },
  "map/decor": (_, aspect) => 1.2 * TILE * (aspect < 0.9 ? 0.25 : 0.34),
  monsters: (name) => (name.startsWith("titan_") ? 0.9 * TILE : 0.4 * CAMP),
  lairs: (name, aspect) => {
    const beside = ["logs", "cross", "lantern", "obelisk"].includes(name);
    if (beside) return CAMP * (aspect > 1 ? 0.38 : 0.2);
    return CAMP * (aspect > 1 ? 0.8 : 0.55);
  },
  troops: (_, aspect) => 26 * aspect,
};

/** Soft and very large pictures may be stretched a little: their widths in pixels. */
const STRETCHED: Record<string, number> = {
  "map/shield-back": 480,
  "map/shield-front": 480,
  "map/crib": 786,
  "map/crib-won": 786,
  "map/crib-plaza": 1250,
  "map/crib-island": 1250,
};

export const ATLAS_FOLDERS = Object.keys(WIDTHS);

/** The first sheet holds what stands on the map, the second what lies on the ground, shields and the Royal Crib. */
const sheetOf = (path: string, picture: Picture) =>
  picture.soft || path.startsWith("map/crib") || path === "map/camp-ground" ? 1 : 0;

interface Entry {
  path: string;
  sheet: number;
  pixels: Pixels;
}

async function entries(): Promise<Entry[]> {
  const folders = ATLAS_FOLDERS.map(async (folder) => {
    const sources = await sourcesOf(folder);
    return Object.entries(CATALOG[folder]).map(([name, picture]): Entry => {
      const path = `${folder}/${name}`;
      const aspect = picture.width / picture.height;
      const sharp = Math.round(WIDTHS[folder](name, aspect) * DENSITY);
      const width = Math.min(picture.pixels[0], STRETCHED[path] ?? sharp);
      const canvas = { ...picture, pixels: [width, Math.round(width / aspect)] as const };
      const source = sources[name] ?? (() => standIn(folder, picture));
      return { path, sheet: sheetOf(path, picture), pixels: rasterize(svg(canvas, path, source)) };
    });
  });
  return (await Promise.all(folders)).flat();
}

interface Placed extends Entry {
  x: number;
  y: number;
}

async function draw(pictures: readonly Placed[], flat: boolean): Promise<Buffer> {
  const height = Math.max(...pictures.map(({ y, pixels }) => y + pixels.height));
  const shots = pictures.map(async ({ x, y, pixels }) => ({
    input: await image(pixels).png().toBuffer(),
    left: x,
    top: y,
  }));
  const sheet = sharp({ create: { width: SIZE, height, channels: 4, background: "#00000000" } });
  const { data, info } = await sheet
    .composite(await Promise.all(shots))
    .raw()
    .toBuffer({ resolveWithObject: true });
  const pixels = { data, width: info.width, height: info.height };
  if (flat) return flatWebp(pixels);
  return image(pixels).webp({ lossless: true, effort: 6 }).toBuffer();
}

/** The sheets as files, and the source of the table that tells where each picture lies. */
export async function atlas(): Promise<{ sheets: Buffer[]; table: string }> {
  const all = await entries();
  const sheets = [0, 1].map((sheet): Placed[] => {
    const own = all.filter((entry) => entry.sheet === sheet);
    const places = pack(
      own.map(({ pixels }) => pixels),
      SIZE,
      GAP,
    );
    return own.map((entry, i) => ({ ...entry, ...places[i] }));
  });
  const rows = sheets
    .flat()
    .map(
      ({ path, sheet, x, y, pixels }) =>
        `  "${path}": [${sheet}, ${x}, ${y}, ${pixels.width}, ${pixels.height}],`,
    );
  return {
    sheets: await Promise.all(sheets.map((pictures, i) => draw(pictures, i === 0))),
    table: `/**
 * Where the world map's pictures lie in its sheets, \`assets/game/atlas/map-1.webp\` and \`map-2.webp\`:
 * sheet (0 or 1), left, top, width and height in pixels. Written by \`npm run art\`.
 */
export const MAP_ATLAS = {
${rows.join("\n")}
} as const;
`,
  };
}
