import { CATALOG } from "./catalog";

const key = (name: string) => (/^\w+$/.test(name) ? name : `"${name}"`);

/** The table from which the app takes its pictures. */
export function pictureTable(): string {
  const folders = Object.entries(CATALOG).map(([folder, pictures]) => {
    const rows = Object.entries(pictures).map(
      ([name, { width, height }]) =>
        `    ${key(name)}: sprite(${width}, ${height}, require("../../assets/game/${folder}/${name}.webp")),`,
    );
    return `  ${key(folder)}: {\n${rows.join("\n")}\n  },`;
  });
  return `import type { ImageRequireSource } from "react-native";

/** A picture and its width divided by its height. */
export type Sprite = { source: ImageRequireSource; aspect: number };

const sprite = (width: number, height: number, source: ImageRequireSource): Sprite => ({
  source,
  aspect: width / height,
});

/** Every picture of the game by folder and name. Written by \`npm run art\`. */
export const PICTURES = {
${folders.join("\n")}
};
`;
}
