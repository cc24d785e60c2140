/*
 * Draws six small places, among them a sand pit, a playpen and a reading rug, each as one picture
 * string from littleBuilding. Every function is complete in itself and shares no state with the
 * others. The lists run from back to front, and much of the effect rests on that: lower ends are
 * hidden by what comes after them. Things that turn are drawn round 0, 0 first, so that they turn
 * about their own middle.
 */
import { littleBuilding, valance } from "../../blocks/architecture";
import { fill, shine, spot, stroke } from "../../blocks/details";
import { part, place } from "../../blocks/figure";
import { star } from "../../blocks/marks";
import { limb, oval, softPolygon } from "../../blocks/outlines";
import { bell, grid, type Round, softBox } from "../../blocks/solids";
import { type ToneName, tones } from "../../blocks/tones";
import { duck, teddy } from "../../blocks/toys";
import { cushion } from "../../blocks/treats";
import { cube } from "./quarry";
import { bookTower, bookworm } from "./university";

const { gold, white } = tones;

/** A sand pit with a big bucket full of blocks, and a spade. */
export function blockBucket(): string {
  // The 27 stands here and in each cube's grid; the two belong together and should change
  // together.
  const small = { unit: 27 };
  // The cubes come before the bucket, whose front hides their lower parts, so they seem to stick
  // out of it. Each has a grid of its own, which lets it be moved alone.
  return littleBuilding([
    part("pit", oval(256, 350, 118, 52), "wood", { shift: [0, -6] }),
    part("sand", oval(256, 346, 102, 42), "biscuit", { flat: "light" }),
    part("spade-handle", limb(304, 330, 318, 232, 6.5), "red", { shift: [-3, 0] }),
    part("spade-grip", limb(308, 230, 328, 234, 7), "red", { shift: [-2, -2] }),
    cube(grid(226, 216, 27), [0, 0, 0], "red", "star", small),
    cube(grid(272, 212, 27), [0, 0, 0], "gold", "heart", small),
    cube(grid(248, 232, 27), [0, 0, 0], "green", "moon", small),
    part("bucket", "M184 262H310L296 356Q246 376 198 356Z", "blue", {
      shift: [-16, -3],
      over: fill(star(244, 318, 24), white.base),
    }),
    part("bucket-rim", "M178 254Q247 296 316 254V268Q247 312 178 268Z", "blue", { flat: "light" }),
    part(
      "heap",
      "M288 372C292 350 308 344 320 346C336 350 344 364 346 374Q316 386 288 372Z",
      "biscuit",
      {
        shift: [-5, -4],
      },
    ),
  ]);
}

/** A ring of wooden bars with a teddy in it. */
export function playpen(): string {
  const [x, y, r, height] = [256, 338, 76, 78];
  const colors: ToneName[] = ["red", "gold", "green", "blue"];
  const bars = (side: -1 | 1, count: number) =>
    Array.from({ length: count }, (_, i) => {
      // The half step keeps bars away from both ends of the half ring, where front and back would
      // meet. With 6 bars the angles are 15, 45, 75 degrees and so on; the first bar then stands
      // at about x 182.6, y 347.8.
      const angle = (Math.PI * (i + 0.5)) / count;
      // The ring is half as deep as it is wide. A side of -1 gives the far half, with smaller y,
      // and 1 the near half.
      const [px, py] = [x - r * Math.cos(angle), y + ((side * r) / 2) * Math.sin(angle)];
      return part("bar", limb(px, py, px, py - height, 6.5), colors[i % 4], { shift: [-3, 0] });
    });
  const rail = (side: -1 | 1) => {
    // The band runs from y 266 up to 252, so it covers the bar tops, which lie on a ring round 338
    // - 78 = 260.
    const [out, low] = [r + 6, y - height + 6];
    // Leaves the string open after the end's x; the caller adds the y.
    const arc = (sweep: boolean, end: number) => `A${out} ${out / 2} 0 0 ${sweep ? 1 : 0} ${end} `;
    // Goes out along the lower arc, up 14 and back along the upper one. The way back runs from
    // right to left, so its sweep flag must be the opposite one for both arcs to bulge to the same
    // side.
    const outline = `M${x - out} ${low}${arc(side < 0, x + out)}${low}v-14${arc(side > 0, x - out)}${low - 14}Z`;
    return part("rail", outline, "wood", { shift: [-3, -5] });
  };
  // The far rail and bars, then mat and teddy, then the near bars and rail: this order puts the
  // teddy inside the ring.
  return littleBuilding([
    rail(-1),
    ...bars(-1, 7),
    part("mat", oval(x, y, r - 4, r / 2 - 4), "pink", { flat: "light" }),
    ...place(teddy("biscuit", "blue"), { x, y: y + 18, scale: 1.2 }),
    ...bars(1, 6),
    rail(1),
  ]);
}

/** Seven pillows in a heap. */
export function pillowPile(): string {
  // Listed from the ground up, so that each layer lies on the one before.
  const pillows: [x: number, y: number, turn: number, tone: ToneName][] = [
    [196, 360, -4, "blue"],
    [316, 360, 5, "mint"],
    [256, 376, 0, "purple"],
    [221, 312, 5, "pink"],
    [291, 312, -6, "gold"],
    [254, 268, 4, "white"],
    [262, 222, -9, "red"],
  ];
  return littleBuilding([
    ...pillows.flatMap(([x, y, turn, tone]) =>
      place(
        [
          part("pillow", cushion(98, 62), tone, {
            shift: [-6, -9],
            inside: stroke("M-34 -14q34 14 66 0", tones[tone].shade, 5),
          }),
        ],
        { x, y, turn },
      ),
    ),
    ...place(duck(), { x: 258, y: 192, scale: 0.85 }),
  ]);
}

/** A small bed under a canopy. */
export function napNook(): string {
  const at = grid(246, 298, 36);
  const post = (px: number, py: number) => {
    const [[x1, y1], [x2, y2]] = [at(px, py), at(px, py, 2.6)];
    return part("post", limb(x1, y1, x2, y2, 6), "wood", { shift: [-3, 0] });
  };
  // The middle of the bed, 2.3 / 2 and 1.8 / 2, at a height of 2.75. That is 0.15 above the post
  // tops at 2.6.
  const [x, y] = at(1.15, 0.9, 2.75);
  const [pillowX, pillowY] = at(0.45, 0.9, 1);
  const canopy: Round = [x, y, 80, 84];
  const stars =
    star(x - 44, y + 8, 11) +
    star(x + 2, y + 22, 12) +
    star(x + 44, y + 4, 11) +
    star(x - 10, y - 26, 9);
  // Only the far corner post comes before the bed; the other three follow it. The quilt starts
  // 0.06 outside the bed and is 0.12 deeper, so it hangs over equally on both long sides.
  return littleBuilding([
    post(0, 0),
    softBox("bed", at, [0, 0, 0.2], [2.3, 1.8, 0.6], "white"),
    ...place([part("pillow", cushion(60, 44), "sky")], { x: pillowX, y: pillowY }),
    softBox("quilt", at, [0.95, -0.06, 0.25], [1.4, 1.92, 0.68], "pink"),
    post(2.3, 0),
    post(0, 1.8),
    post(2.3, 1.8),
    valance(x, y, 80, 16, "white"),
    bell("canopy", canopy, "purple", { inside: fill(stars, gold.base) }),
    part("knob", oval(x, y - 86, 11), "gold", { shift: [-3, -3] }),
  ]);
}

/** A rug with a pile of picture books. */
export function storyCorner(): string {
  // A flat disc, not a real ring. The discs are joined from the largest to the smallest, and each
  // leaves just the rim of the one before in view; in another order the large ones would hide the
  // rest.
  const ring = (r: number, color: string) => spot(256, 350, r, r * 0.34, color);
  return littleBuilding(
    [
      ...place(bookworm(), { x: 224, y: 196, turn: -6 }),
      ...bookTower(236, 356, 104, 6, 0),
      ...place(teddy("biscuit", "red"), { x: 324, y: 394, scale: 0.72 }),
    ],
    ring(118, tones.red.base) +
      ring(98, white.base) +
      ring(78, tones.sky.base) +
      ring(54, white.base),
  );
}

/** A bench with a heart for its back and a cushion for each. */
export function buddyBench(): string {
  // The seat comes after cushions and legs, so it covers their ends. It widens from 168 at the
  // back to 188 in front, and its edge starts at 350, 2 above the seat's end at 352, to leave no
  // gap.
  return littleBuilding([
    part(
      "back",
      "M256 330C190 296 174 262 178 234C184 196 236 194 256 230C276 194 328 196 334 234C338 262 322 296 256 330Z",
      "pink",
      {
        shift: [-9, -8],
        inside: shine("M196 236q4 -16 20 -18", 8),
      },
    ),
    ...place([part("cushion", cushion(74, 58), "blue")], { x: 216, y: 306, turn: -5 }),
    ...place([part("cushion", cushion(74, 58), "gold")], { x: 296, y: 306, turn: 5 }),
    part("leg", limb(186, 350, 186, 384, 8), "wood", { shift: [-4, 0] }),
    part("leg", limb(326, 350, 326, 384, 8), "wood", { shift: [-4, 0] }),
    part(
      "seat",
      softPolygon(
        [
          [172, 328],
          [340, 328],
          [350, 352],
          [162, 352],
        ],
        8,
      ),
      "wood",
      { flat: "light" },
    ),
    part(
      "seat-edge",
      softPolygon(
        [
          [160, 350],
          [352, 350],
          [352, 368],
          [160, 368],
        ],
        7,
      ),
      "wood",
      { shift: [-3, -4] },
    ),
  ]);
}
