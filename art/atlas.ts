import sharp from "sharp";

import { svg } from "./blocks/figure";
import { CATALOG, type Picture } from "./catalog";
import { flatWebp, image, type Pixels, rasterize } from "./files";
import { pack } from "./packing";
import { sourcesOf, standIn } from "./sources";

/** The world map draws its pictures from these sheets in one canvas. */

/** The sides of the sheets. */
const SIZES = [2048, 2048, 1152];
/** Keeps neighbours out of a picture that is drawn at an eighth of its size. */
const GAP = 8;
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
  heroes: (_, aspect) => 66 * aspect,
  magic: (name, aspect) => (name === "wizard" ? 74 : 52) * aspect,
  icons: () => 26,
};

/** The icons of trips and tags; all others are drawn by views. */
const ICONS =
  "basket cart crown fire food gems gold hands horn key march ore reward shield sword telescope teleport volcano".split(
    " ",
  );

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

/** The names of a folder's pictures that the map draws. */
export const namesFor = (folder: string) =>
  folder === "icons" ? ICONS : Object.keys(CATALOG[folder]);

/** Small monsters look about: a turned twin of each, its name after a minus sign, lies on the sheet too. */
export const hasTwin = (path: string) => /^monsters\/(?!titan_)/.test(path);

/**
 * The first sheet holds what stands on the map, the second what lies on the ground, shields and the Royal
 * Crib, the third what trips are made of.
 */
function sheetOf(path: string, picture: Picture) {
  if (/^(troops|heroes|magic|icons)\//.test(path)) return 2;
  return picture.soft || path.startsWith("map/crib") || path === "map/camp-ground" ? 1 : 0;
}

interface Entry {
  path: string;
  sheet: number;
  pixels: Pixels;
}

async function entries(): Promise<Entry[]> {
  const folders = ATLAS_FOLDERS.map(async (folder) => {
    const sources = await sourcesOf(folder);
    return namesFor(folder).map((name): Entry => {
      const picture = CATALOG[folder][name];
      const path = `${folder}/${name}`;
      const aspect = picture.width / picture.height;
      const sharp = Math.round(WIDTHS[folder](name, aspect) * DENSITY);
      const width = Math.min(picture.pixels[0], STRETCHED[path] ?? sharp);
      const canvas = { ...picture, pixels: [width, Math.round(width / aspect)] as const };
      const source = sources[name] ?? (() => standIn(folder, picture));
      return { path, sheet: sheetOf(path, picture), pixels: rasterize(svg(canvas, path, source)) };
    });
  });
  const all = (await Promise.all(folders)).flat();
  const twins = all.filter(({ path }) => hasTwin(path)).map(turned);
  return [...all, ...(await Promise.all(twins))];
}

async function turned({ path, sheet, pixels }: Entry): Promise<Entry> {
  const data = await image(pixels).flop().raw().toBuffer();
  return { path: `-${path}`, sheet, pixels: { ...pixels, data } };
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
  const width = Math.max(...pictures.map(({ x, pixels }) => x + pixels.width));
  const sheet = sharp({ create: { width, height, channels: 4, background: "#00000000" } });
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
  const sheets = SIZES.map((_, sheet): Placed[] => {
    const own = all.filter((entry) => entry.sheet === sheet);
    const places = pack(
      own.map(({ pixels }) => pixels),
      SIZES[sheet],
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
    sheets: await Promise.all(sheets.map((pictures, i) => draw(pictures, i !== 1))),
    table: `/**
 * Where the world map's pictures lie in its sheets, \`assets/game/atlas/map-1.webp\` to \`map-3.webp\`:
 * sheet (0 to 2), left, top, width and height in pixels. Written by \`npm run art\`.
 */
export const MAP_ATLAS = {
${rows.join("\n")}
} as const;
`,
  };
}
