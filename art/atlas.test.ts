/*
 * Checks the finished atlas sheets and their generated table against the catalog, and the packer
 * on its own with tiny boxes. It reads the files on disk, so they must be written anew when the
 * catalog or the atlas rules change.
 */
import { join } from "node:path";
import sharp from "sharp";

import { MAP_ATLAS } from "../src/ui/pictures/mapAtlas";
import { ATLAS_FOLDERS, hasTwin, namesFor } from "./atlas";
import { CATALOG } from "./catalog";
import { pack } from "./packing";

test("every picture of the map lies whole in its sheet, at its own shape and on no other", async () => {
  const sizes = await Promise.all(
    [1, 2, 3].map((sheet) =>
      sharp(join(__dirname, `../assets/game/atlas/map-${sheet}.webp`)).metadata(),
    ),
  );
  for (const { width, height } of sizes)
    expect(Math.max(width!, height!)).toBeLessThanOrEqual(2048);

  const places = Object.entries(MAP_ATLAS);
  const drawn = ATLAS_FOLDERS.flatMap((folder) =>
    namesFor(folder).map((name) => `${folder}/${name}`),
  );
  const wanted = [...drawn, ...drawn.filter(hasTwin).map((path) => `-${path}`)];
  expect(places.map(([path]) => path).sort()).toEqual(wanted.sort());

  const wrong = places.filter(([path, [sheet, x, y, width, height]], i) => {
    // Cuts at the last slash because a folder may hold one itself: map/decor/name belongs to
    // map/decor. The minus sign of a twin is dropped, as both share one catalog entry.
    const cut = path.lastIndexOf("/");
    const canvas = CATALOG[path.slice(0, cut).replace("-", "")][path.slice(cut + 1)];
    const outside = x + width > sizes[sheet].width! || y + height > sizes[sheet].height!;
    const misshapen = Math.abs((width * canvas.height) / canvas.width - height) > 1;
    // Looks only at later entries, so each pair is compared once. Strict comparisons let pictures
    // touch.
    const covered = places
      .slice(i + 1)
      .some(
        ([, [other, left, top, w, h]]) =>
          other === sheet && x < left + w && left < x + width && y < top + h && top < y + height,
      );
    return outside || misshapen || covered;
  });
  expect(wrong).toEqual([]);
});

test("pictures that do not fit into a sheet are an error", () => {
  // 60 + 2 + 38 fills the 100 exactly; one pixel more must throw.
  expect(
    pack(
      [
        { width: 60, height: 100 },
        { width: 38, height: 100 },
      ],
      100,
      2,
    ),
  ).toEqual([
    { x: 0, y: 0 },
    { x: 62, y: 0 },
  ]);
  expect(() =>
    pack(
      [
        { width: 60, height: 100 },
        { width: 39, height: 100 },
      ],
      100,
      2,
    ),
  ).toThrow("No room");
});
