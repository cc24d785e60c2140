import { CATALOG } from "./catalog";

/** The table from which the app's sprites read their shapes. */
export function pictureSizes(): string {
  const rows = Object.entries(CATALOG).flatMap(([folder, pictures]) =>
    Object.entries(pictures).map(
      ([name, { width, height }]) => `  "${folder}/${name}": [${width}, ${height}],`,
    ),
  );
  return `/** Width and height of each picture's canvas. Written by \`npm run art\`. */
export const PICTURE_SIZES = {
${rows.join("\n")}
} as const;
`;
}
