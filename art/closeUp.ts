/*
 * Renders drawings straight from their source for viewing, without the exported files. `shot`
 * turns a source into pixels at a wanted size; `closeUp` sets a large one beside bands of small
 * ones, one band for each ground, and `underGrid` shows a single one with its grid.
 */
import sharp, { type OverlayOptions } from "sharp";

import { svg } from "./blocks/figure";
import type { Picture } from "./catalog";
import { FONT, image, rasterize } from "./files";
import { drawnHeights, GROUNDS, type Ground } from "./sheets";
import type { Source } from "./sources";

const LARGE = 900;
const GAP = 20;

/** The picture in so many pixels, on the longer side. */
function shot(path: string, picture: Picture, source: Source, longer: number, grid = false) {
  const { width, height } = picture;
  const scale = longer / Math.max(width, height);
  const pixels = [Math.round(width * scale), Math.round(height * scale)] as const;
  return rasterize(svg({ width, height, pixels }, path, source, grid), [FONT]);
}

/**
 * Later shots cover earlier ones, and each brings its own position.
 */
const onGround = (width: number, height: number, ground: Ground, shots: OverlayOptions[]) =>
  sharp({ create: { width, height, channels: 3, background: GROUNDS[ground] } })
    .composite(shots)
    .png()
    .toBuffer();

/** One picture large, and beside it at the sizes the game draws, on each ground. */
export async function closeUp(path: string, picture: Picture, source: Source): Promise<Buffer> {
  const large = shot(path, picture, source, LARGE);
  // the large one shows how the biggest look
  const heights = drawnHeights(path, picture).filter((points, i) => !i || points <= 160);
  // The first height stays whatever its size; later ones stay up to 160.
  const small = await Promise.all(
    heights.map(async (points) => {
      // Heights are in points, at two pixels each, but `shot` wants the longer side. A canvas of
      // 1000 × 500 drawn 40 points high needs 160 pixels across, which gives the 80 in height.
      const longer = (Math.max(picture.width, picture.height) / picture.height) * points * 2;
      const pixels = shot(path, picture, source, longer);
      return { pixels, input: await image(pixels).png().toBuffer() };
    }),
  );
  // Starts at one gap, so there is one before the first picture and one after each.
  const rowWidth = small.reduce((sum, { pixels }) => sum + pixels.width + GAP, GAP);
  const rowHeight = Math.max(...small.map(({ pixels }) => pixels.height)) + 2 * GAP;
  const row = (ground: Ground) => {
    // Moves on with each picture, so they must be placed in order. All stand on a common line, one
    // gap above the lower edge.
    let left = GAP;
    const shots = small.map(({ pixels, input }) => {
      const placed = { input, left, top: rowHeight - GAP - pixels.height };
      left += pixels.width + GAP;
      return placed;
    });
    return onGround(rowWidth, rowHeight, ground, shots);
  };
  const grounds = Object.keys(GROUNDS) as Ground[];
  const rows = await Promise.all(grounds.map(row));
  const left = large.width + 2 * GAP;
  // Whichever is higher decides: the large picture with its margins or the stacked bands.
  const height = Math.max(large.height + 2 * GAP, rows.length * rowHeight);
  return onGround(left + rowWidth, height, "grass", [
    { input: await image(large).png().toBuffer(), left: GAP, top: GAP },
    ...rows.map((input, i) => ({ input, left, top: i * rowHeight })),
  ]);
}

/** One picture under a grid of its canvas's units, each part with its name. */
export function underGrid(path: string, picture: Picture, source: Source): Promise<Buffer> {
  const pixels = shot(path, picture, source, 1500, true);
  // Flattening puts parchment behind the transparent parts, so the grid and names stay on an even
  // ground.
  return image(pixels).flatten({ background: GROUNDS.parchment }).png().toBuffer();
}
