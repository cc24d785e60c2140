/*
 * Checks that the files and the table in the app agree with the catalog, and that drawing depends
 * on its input alone. The first two tests read what lies on the disk, so they fail after a change
 * to the catalog until the art is written again. The last two draw afresh and touch no files.
 */
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import sharp from "sharp";

import { figure, looks, part, svg } from "./blocks/figure";
import { CATALOG } from "./catalog";
import { flatWebp, rasterize } from "./files";
import { pictureTable } from "./pictureTable";
import { soldier } from "./pictures/troops/soldier";

const GAME = join(__dirname, "../assets/game");

test("every picture of the catalog lies in the app at its size, and nothing else does", async () => {
  const wanted = Object.entries(CATALOG).flatMap(([folder, pictures]) =>
    Object.entries(pictures).map(
      ([name, { pixels }]) => `${folder}/${name}.webp ${pixels.join("×")}`,
    ),
  );
  // The recursive listing also names the folders, which have no ending and drop out here.
  const files = readdirSync(GAME, { recursive: true, encoding: "utf8" }).filter(
    (name) => /\.\w+$/.test(name) && !name.startsWith("atlas"),
  );
  const found = await Promise.all(
    files.map(async (file) => {
      const { width, height } = await sharp(join(GAME, file)).metadata();
      return `${file} ${width}×${height}`;
    }),
  );
  // The folder and the catalog have orders of their own, so both lists are sorted first.
  expect(found.sort()).toEqual(wanted.sort());
});

test("the app's table of pictures is that of the catalog and its buildings", async () => {
  const table = readFileSync(join(__dirname, "../src/ui/pictures/pictures.ts"), "utf8");
  expect(table).toBe(await pictureTable(join(GAME, "..")));
});

test("the same source gives the same file, whatever was drawn before", async () => {
  const draw = () => svg(CATALOG.troops.soldier, "soldier", soldier);
  const first = draw();
  // Anything the drawing kept from one call to the next would show in the second text.
  svg(CATALOG.icons.bell, "other", () => figure([part("head", "M9 9H99V99Z", "red")], looks.icon));
  expect(draw()).toBe(first);
  const [one, two] = await Promise.all([flatWebp(rasterize(first)), flatWebp(rasterize(first))]);
  expect(one.equals(two)).toBe(true);
});

test("two parts of one name keep their own shapes", () => {
  const document = svg(CATALOG.icons.bell, "pair", () =>
    figure(
      [part("eye", "M10 10H40V40H10Z", "red"), part("eye", "M80 80H110V110H80Z", "blue")],
      looks.icon,
    ),
  );
  const { data, width } = rasterize(document);
  const at = (x: number, y: number) => {
    // From the 128 units of an icon to the first byte of a pixel. At a width of 256, the point 20,
    // 20 is column 40 of row 40, which gives (40 * 256 + 40) * 4 = 41120.
    const pixel = (Math.round((y * width) / 128) * width + Math.round((x * width) / 128)) * 4;
    return data.subarray(pixel, pixel + 3).toString("hex");
  };
  // Each point lies well within one of the squares; a shape shared by both would leave one of them
  // without its colour.
  expect([at(20, 20), at(90, 90)]).toEqual(["ef5a3c", "3fa7ea"]);
});
