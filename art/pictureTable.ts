import { svg } from "./blocks/figure";
import { CATALOG, type Picture } from "./catalog";
import { bounds } from "./checks";
import { rasterize } from "./files";
import { sourcesOf } from "./sources";

const key = (name: string) => (/^\w+$/.test(name) ? name : `"${name}"`);

/** What a building fills of its canvas, most of which is air for the City's sake. */
async function solidBox(name: string, picture: Picture): Promise<string> {
  const source = (await sourcesOf("buildings"))[name];
  if (!source) return "";
  const small: Picture = { ...picture, pixels: [picture.width / 2, picture.height / 2] };
  const box = bounds(rasterize(svg(small, name, source)), small);
  return box ? `, [${box.left}, ${box.top}, ${box.right}, ${box.bottom}]` : "";
}

/** The table from which the app takes its pictures. */
export async function pictureTable(): Promise<string> {
  const folders = Object.entries(CATALOG).map(async ([folder, pictures]) => {
    const rows = Object.entries(pictures).map(async ([name, picture]) => {
      const { width, height } = picture;
      const solid = folder === "buildings" ? await solidBox(name, picture) : "";
      return `    ${key(name)}: sprite(${width}, ${height}, require("../../assets/game/${folder}/${name}.webp")${solid}),`;
    });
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
