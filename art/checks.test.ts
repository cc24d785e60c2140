/*
 * Draws simple rectangles as SVG, rasterizes them and compares what `problems` says with a
 * fragment of the expected complaint. The path in each case matters as much as the drawing,
 * because it selects the rules that apply.
 */
import type { Picture } from "./catalog";
import { problems } from "./checks";
import { SEA } from "./blocks/tones";
import { rasterize } from "./files";

/**
 * One pixel to a unit, so the coordinates in the cases are also the pixels that the checks read.
 */
const canvas = (width: number, height: number): Picture => ({
  width,
  height,
  pixels: [width, height],
});

/**
 * No complaints join to an empty string, which is what the faultless cases expect.
 */
function complaints(path: string, { width, height }: Picture, drawing: string): string {
  const document = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${drawing}</svg>`;
  return problems(path, canvas(width, height), rasterize(document)).join("; ");
}

const rect = (x: number, y: number, width: number, height: number, color = "red") =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${color}"/>`;

const icon = canvas(128, 128);
const baby = canvas(200, 384);
const house = canvas(512, 512);
const strip = canvas(1000, 500);
/**
 * Goes first in a drawing, since SVG paints later shapes over earlier ones.
 */
const sea = rect(0, 0, 1000, 500, SEA);

// The numbers sit near the limits. The baby ends at 382 of 384, within the allowed 1 %, or at 370,
// which leaves 14 units of air. The island from 60 to 460 clears the upper 45 and the lower 30
// units of its strip.
test.each([
  ["an icon inside its canvas", "icons/bell", icon, rect(2, 2, 124, 124), ""],
  ["an icon cut off", "icons/bell", icon, rect(0, 10, 128, 100), "left and right edge"],
  ["nothing drawn", "icons/bell", icon, "", "empty"],
  ["an avatar running off below", "avatars/king", icon, rect(10, 10, 100, 118), ""],
  ["a baby on the ground", "troops/soldier", baby, rect(20, 20, 100, 362), ""],
  ["a baby in the air", "troops/soldier", baby, rect(20, 20, 100, 350), "floats 14 units"],
  ["a house on its plot", "buildings/mill", house, rect(113, 100, 286, 300), ""],
  [
    "a house that leans on its neighbour",
    "buildings/mill",
    house,
    rect(60, 100, 300, 300),
    "spans x 60",
  ],
  [
    "a house above the Playhouse",
    "buildings/mill",
    house,
    rect(113, 30, 286, 370),
    "rises to y 30",
  ],
  [
    "a little house behind badges",
    "buildings/little-mill",
    house,
    rect(113, 250, 286, 140),
    "spans x 113",
  ],
  ["an island in the sea", "city/iso-strip-0", strip, sea + rect(0, 60, 900, 400), ""],
  ["an island across the seam", "city/iso-strip-0", strip, sea + rect(0, 30, 900, 400), "upper 45"],
])("%s", (_, path, picture, drawing, complaint) => {
  const found = complaints(path, picture, drawing);
  // A fragment may stand among other complaints, but a faultless case must have none at all.
  if (complaint) expect(found).toContain(complaint);
  else expect(found).toBe("");
});
