/*
 * Judges a rendered picture by its pixels and returns complaints, with an empty list for a picture
 * that passes. `problems` picks the rules by the path: strips are tested for sea at their seams,
 * backdrops stop there, and the rest is measured by the box that `bounds` finds. Positions are
 * turned into canvas units first, so the limits hold at whatever resolution the picture is
 * exported.
 */
import type { Picture } from "./catalog";
import { SEA } from "./blocks/tones";
import type { Pixels } from "./files";

/**
 * In canvas units with y growing downwards; `right` and `bottom` are the far edges of the last
 * pixels, not their indices.
 */
interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** The smallest box around everything that shows, in canvas units; of a part of the canvas if one is given. */
export function bounds(pixels: Pixels, picture: Picture, within?: Partial<Box>): Box | null {
  // Taken from the width and used for both axes, so it presumes that the pixels keep the canvas's
  // proportions.
  const scale = pixels.width / picture.width;
  // Rounding up here and down below admits only pixels that lie wholly inside the part. A missing
  // side falls back to the canvas edge.
  const from = {
    x: Math.ceil((within?.left ?? 0) * scale),
    y: Math.ceil((within?.top ?? 0) * scale),
  };
  const to = {
    x: Math.min(pixels.width, Math.floor((within?.right ?? Infinity) * scale)),
    y: Math.min(pixels.height, Math.floor((within?.bottom ?? Infinity) * scale)),
  };
  let [left, top, right, bottom] = [Infinity, Infinity, -1, -1];
  for (let y = from.y; y < to.y; y++) {
    for (let x = from.x; x < to.x; x++) {
      // The fourth byte of a pixel is its alpha; below 8 of 255 it counts as nothing, so a faint
      // haze doesn't widen the box.
      if (pixels.data[(y * pixels.width + x) * 4 + 3] < 8) continue;
      if (x < left) left = x;
      if (x > right) right = x;
      if (y < top) top = y;
      // Rows are read from top to bottom, so the latest hit is the lowest.
      bottom = y;
    }
  }
  if (right < 0) return null;
  // The added 1 turns an index into an edge: at scale 1, a last pixel of 127 gives 128.
  return {
    left: left / scale,
    top: top / scale,
    right: (right + 1) / scale,
    bottom: (bottom + 1) / scale,
  };
}

const isBackdrop = (path: string) => /^city\/(iso-|clouds|forest|strip|bottom)/.test(path);
const standsOnEdge = (path: string) => /^(troops|heroes|monsters|icons\/mystery)/.test(path);

/** What is wrong with a rendered picture, in words for its artist. */
export function problems(path: string, picture: Picture, pixels: Pixels): string[] {
  const found: string[] = [];
  const [width, height] = picture.pixels;
  // A wrong size doesn't end the checks, so the artist hears of everything at once.
  if (pixels.width !== width || pixels.height !== height)
    found.push(`is ${pixels.width} × ${pixels.height} pixels, not ${width} × ${height}`);
  if (path.startsWith("city/iso-strip")) found.push(...strayFromSea(picture, pixels));
  if (isBackdrop(path)) return found;

  const box = bounds(pixels, picture);
  if (!box) return [...found, "is empty"];
  const edges: string[] = [];
  // Canvas units per pixel. Half of it absorbs rounding, so an edge counts as cut when its
  // outermost row or column of pixels shows something.
  const pixel = picture.width / pixels.width;
  if (box.left < pixel / 2) edges.push("left");
  if (box.top < pixel / 2) edges.push("upper");
  if (box.right > picture.width - pixel / 2) edges.push("right");
  if (box.bottom > picture.height - pixel / 2 && !path.startsWith("avatars/")) edges.push("lower");
  if (edges.length) found.push(`is cut off at the ${edges.join(" and ")} edge`);
  if (standsOnEdge(path) && box.bottom < picture.height * 0.99)
    found.push(`floats ${Math.round(picture.height - box.bottom)} units above the lower edge`);
  if (path.startsWith("buildings/")) found.push(...outOfPlot(path, picture, pixels, box));
  return found;
}

/** Strips lie over and under each other in any order, so their seams are water. */
function strayFromSea(picture: Picture, pixels: Pixels): string[] {
  // Reads red, green and blue from the hex digits after the first character of SEA.
  const sea = [1, 3, 5].map((at) => parseInt(SEA.slice(at, at + 2), 16));
  const scale = pixels.height / picture.height;
  // Scans whole rows between two heights, four bytes a pixel. A channel may be off by 1 from the
  // sea; the first pixel further off settles it. In a strip of 625 rows for 500 units, the upper
  // 45 units are rows 0 to 55.
  const stray = (from: number, to: number) => {
    const end = Math.floor(to * scale) * pixels.width * 4;
    for (let i = Math.ceil(from * scale) * pixels.width * 4; i < end; i += 4)
      if (sea.some((value, k) => Math.abs(pixels.data[i + k] - value) > 1)) return true;
    return false;
  };
  const found: string[] = [];
  if (stray(0, 45)) found.push("has more than plain sea in its upper 45 units");
  if (stray(picture.height - 30, picture.height))
    found.push("has more than plain sea in its lower 30 units");
  return found;
}

/** Neighbours in the City must not touch, and the game's badges lie in front of what stands behind. */
function outOfPlot(path: string, picture: Picture, pixels: Pixels, box: Box): string[] {
  const little = path.startsWith("buildings/little-");
  // The sides bind only above `level`; below it a house may spread wider. The outline may pass
  // each limit by 8 units, so a large house may start at x 105 and is measured down to y 242.
  const [left, right, level] = little ? [174, 338, 307] : [113, 399, 250];
  const contour = 8;
  const found: string[] = [];
  const above = bounds(pixels, picture, { bottom: level - contour });
  if (above && (above.left < left - contour || above.right > right + contour))
    found.push(
      `spans x ${Math.round(above.left)} to ${Math.round(above.right)} above y ${level}; solid parts belong between ${left} and ${right}`,
    );
  if (box.bottom > 415 + contour)
    found.push(`reaches down to y ${Math.round(box.bottom)}, not 415`);
  // nothing tops the Playhouse
  const top = path === "buildings/keep-t3" ? 20 : path.startsWith("buildings/keep") ? 30 : 50;
  // A smaller y is higher up. With the 8 units for the outline, an ordinary house may rise to y
  // 42, and the test's house at 30 fails.
  if (box.top < top - contour) found.push(`rises to y ${Math.round(box.top)}, above ${top}`);
  return found;
}
