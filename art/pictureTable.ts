/*
 * Writes the source text of the module from which the app takes its pictures, one entry for each
 * picture under its folder in the catalog. Names and sizes come from the catalog, but what a
 * building fills is measured in its finished file, so those files must be there before this runs.
 * The small sprite function within the text later turns the measured units into shares of the
 * canvas.
 */
import { join } from "node:path";
import sharp from "sharp";

import { CATALOG, type Picture } from "./catalog";
import { bounds } from "./checks";

/**
 * A dash or the like cannot stand in a bare key, so such a name goes in quotes.
 */
const key = (name: string) => (/^\w+$/.test(name) ? name : `"${name}"`);

/** What a building fills of its canvas, most of which is air for the City's sake. */
async function solidBox(file: string, picture: Picture): Promise<string> {
  const { data, info } = await sharp(file)
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  const box = bounds({ data, width: info.width, height: info.height }, picture);
  // Without bounds the fourth argument is left out, and the sprite gets no solid box.
  if (!box) return "";
  const { left, top, right, bottom } = box;
  // Rounded outwards, so that no edge of the building is cut off: 10.4 to 89.2 becomes 10 to 90.
  const units = [Math.floor(left), Math.floor(top), Math.ceil(right), Math.ceil(bottom)];
  return `, [${units.join(", ")}]`;
}

/** The table from which the app takes its pictures, as they lie in the folder of assets. */
export async function pictureTable(assets: string): Promise<string> {
  const folders = Object.entries(CATALOG).map(async ([folder, pictures]) => {
    const rows = Object.entries(pictures).map(async ([name, picture]) => {
      const { width, height } = picture;
      const file = `game/${folder}/${name}.webp`;
      const solid = folder === "buildings" ? await solidBox(join(assets, file), picture) : "";
      return `    ${key(name)}: sprite(${width}, ${height}, require("../../../assets/${file}")${solid}),`;
    });
    // The rows keep the catalog's order, whichever file is read first, so the text is the same on
    // each run.
    return `  ${key(folder)}: {\n${(await Promise.all(rows)).join("\n")}\n  },`;
  });
  return `import type { ImageRequireSource } from "react-native";

export type Sprite = {
  source: ImageRequireSource;
  /** Width divided by height. */
  aspect: number;
  /** What the subject fills, as shares of width and height, where the rest is air. */
  solid?: { left: number; top: number; width: number; height: number };
};

function sprite(
  width: number,
  height: number,
  source: ImageRequireSource,
  solid?: [left: number, top: number, right: number, bottom: number],
): Sprite {
  if (!solid) return { source, aspect: width / height };
  const [left, top, right, bottom] = solid;
  return {
    source,
    aspect: width / height,
    solid: {
      left: left / width,
      top: top / height,
      width: (right - left) / width,
      height: (bottom - top) / height,
    },
  };
}

/** Every picture of the game by folder and name. Written by \`npm run art\`. */
export const PICTURES = {
${(await Promise.all(folders)).join("\n")}
};
`;
}
