/*
 * Renders the pictures of one catalog folder into PNG contact sheets, at the sizes the game draws
 * them and on several background colours. Each picture becomes a cell with one shot per drawn
 * height; the cells are laid out in rows and pages, then composited over a labelled SVG
 * background. Cells are rendered once and shared by all grounds, while the layout is computed
 * again for each. The pictures are read as webp files from the game folder under `assets`, so
 * these must exist beforehand.
 */
import { mkdir, readdir, rm, writeFile } from "node:fs/promises";
import { join } from "node:path";
import sharp, { type OverlayOptions } from "sharp";

import { CATALOG, type Picture } from "./catalog";
import { tones } from "./blocks/tones";
import { FONT, rasterize } from "./files";

export const GROUNDS = { grass: tones.grass.base, parchment: "#fbe9c0", night: "#1a1030" };
export type Ground = keyof typeof GROUNDS;

/** Fits the window of a picture viewer, pixel for pixel. */
const PAGE = { width: 1200, height: 1000 };
const GAP = 14;
const LABEL = 22;

/** Heights in points at which the game draws a picture, from its smallest place to a large one. */
export function drawnHeights(path: string, { width, height }: Picture): number[] {
  // Some places fix the width instead, so it is turned into a height: 200 points wide, a 400 by
  // 300 picture is 150 high.
  const wide = (points: number) => Math.round((points * height) / width);
  if (path.startsWith("icons/mystery")) return [56, 160];
  if (path.startsWith("monsters/titan_")) return [60, 160];
  if (path.startsWith("buildings/")) return [path.includes("/little-") ? 163 : 217];
  if (path.startsWith("city/wall-")) return [wide(255), wide(380)];
  if (path.startsWith("city/iso-")) return [wide(200)];
  // Must stay ahead of the plain `map/` test, which matches these paths too.
  if (path.startsWith("map/decor/")) return [40, 80];
  if (path.startsWith("map/")) return [wide(70), wide(130)];
  const folder = path.split("/")[0];
  const heights: Record<string, number[]> = {
    city: [60, 120],
    troops: [20, 48, 160],
    heroes: [44, 110, 300],
    monsters: [30, 84, 160],
    lairs: [56, 110],
    magic: [74, 160],
    events: [40, 120],
    decor: [60, 120],
    avatars: [30, 46, 100],
    icons: [18, 32, 64],
  };
  // A new folder needs a rule above or a row in the table: `cell` spreads this list and takes its
  // maximum.
  return heights[folder];
}

/**
 * Width and height cover the whole cell, with its gaps and label, so that the layout can put cells
 * edge to edge.
 */
interface Cell {
  name: string;
  width: number;
  height: number;
  shots: { input: Buffer; width: number; height: number }[];
}

async function cell(assets: string, folder: string, name: string): Promise<Cell> {
  const path = `${folder}/${name}`;
  const heights = drawnHeights(path, CATALOG[folder][name]);
  // Two pixels a point, unless the tallest shot would pass 330 pixels. One factor serves all
  // heights and keeps their proportions: 44, 110 and 300 points get 1.1 and become 48, 121 and 330
  // pixels.
  const pixelsPerPoint = Math.min(2, 330 / Math.max(...heights));
  const shots = await Promise.all(
    heights.map(async (points) => {
      const height = Math.round(points * pixelsPerPoint);
      const shot = sharp(join(assets, "game", `${path}.webp`)).resize({ height });
      const { data, info } = await (
        folder === "avatars" ? portrait(await shot.toBuffer(), height) : shot
      )
        .png()
        .toBuffer({ resolveWithObject: true });
      return { input: data, width: info.width, height: info.height };
    }),
  );
  return {
    name,
    shots,
    width: shots.reduce((sum, shot) => sum + shot.width + GAP, GAP),
    height: Math.max(...shots.map((shot) => shot.height)) + LABEL + GAP,
  };
}

/** An avatar as the game shows it: cut to a circle before a piece of sky. */
function portrait(face: Buffer, size: number) {
  // The face goes on the sky first; "dest-in" then keeps only what lies under the second disc,
  // whose opacity counts and not its colour. sharp refuses an overlay larger than its base, so a
  // face may not be wider than it is high.
  const disc = (color: string) =>
    Buffer.from(
      `<svg width="${size}" height="${size}"><circle cx="50%" cy="50%" r="50%" fill="${color}"/></svg>`,
    );
  return sharp(disc("#8fd8f6")).composite([
    { input: face },
    { input: disc("#000"), blend: "dest-in" },
  ]);
}

/** Cells in rows, rows on pages. */
function pages(cells: readonly Cell[]): { cell: Cell; x: number; y: number }[][] {
  const result: { cell: Cell; x: number; y: number }[][] = [[]];
  let [x, y, rowHeight] = [0, 0, 0];
  for (const next of cells) {
    if (x + next.width > PAGE.width) {
      [x, y, rowHeight] = [0, y + rowHeight, 0];
    }
    // Asked for every cell, as a later one may be taller than those that opened the row. Without
    // `y > 0`, a cell higher than a page would leave an empty page before it.
    if (y + next.height > PAGE.height && y > 0) {
      result.push([]);
      [x, y, rowHeight] = [0, 0, 0];
    }
    result[result.length - 1].push({ cell: next, x, y });
    x += next.width;
    rowHeight = Math.max(rowHeight, next.height);
  }
  return result;
}

/** All pictures of a folder side by side at the sizes the game draws, on each ground. */
export async function contactSheets(assets: string, build: string, folder: string): Promise<void> {
  const cells = await Promise.all(
    Object.keys(CATALOG[folder]).map((name) => cell(assets, folder, name)),
  );
  const title = folder.replace("/", "-");
  await mkdir(build, { recursive: true });
  // Removes sheets of earlier runs, which may have had more pages. `\w` matches no hyphen, so
  // clearing "map" spares "map-decor-grass-1.png".
  const old = (await readdir(build)).filter((file) =>
    new RegExp(`^${title}-\\w+-\\d+\\.png$`).test(file),
  );
  await Promise.all(old.map((file) => rm(join(build, file))));
  for (const [ground, color] of Object.entries(GROUNDS)) {
    for (const [number, page] of pages(cells).entries()) {
      const height = Math.max(...page.map(({ cell, y }) => y + cell.height));
      const labels = page.map(
        ({ cell, x, y }) =>
          `<text x="${x + GAP}" y="${y + cell.height - GAP / 2}">${cell.name}</text>`,
      );
      const background = rasterize(
        `<svg xmlns="http://www.w3.org/2000/svg" width="${PAGE.width}" height="${height}"><rect width="100%" height="100%" fill="${color}"/><g font-family="Lilita One" font-size="15" fill="#808080">${labels.join("")}</g></svg>`,
        [FONT],
      );
      const shots = page.flatMap(({ cell, x, y }): OverlayOptions[] => {
        let left = x + GAP;
        return cell.shots.map(({ input, width, height }) => {
          // Shots of a cell stand on one line above the label. With a tallest shot of 160 the cell
          // is 196 high: that shot starts 14 below the cell's top, one of 64 starts 110 below.
          const place = { input, left, top: y + cell.height - LABEL - height };
          left += width + GAP;
          return place;
        });
      });
      const sheet = await sharp(background.data, {
        raw: { width: background.width, height: background.height, channels: 4 },
      })
        .composite(shots)
        .png()
        .toBuffer();
      await writeFile(join(build, `${title}-${ground}-${number + 1}.png`), sheet);
    }
  }
}
