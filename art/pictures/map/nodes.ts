/*
 * Draws four places for gathering: a cookie patch, a block pile, a candy tree and a heap of
 * crystals. `sunflower` and `crystal` build the repeated plants and stones from a few numbers,
 * while the other two mostly arrange shapes from elsewhere. Layering differs with the ground: soil
 * and hill come first and carry what grows on them, but the crystals' bed comes last and hides
 * their feet.
 */
import { fill, shine, stroke } from "../../blocks/details";
import { type Part, pair, part, place } from "../../blocks/figure";
import { limb, oval, polygon, softPolygon } from "../../blocks/outlines";
import type { Point } from "../../blocks/path";
import { grid } from "../../blocks/solids";
import { tones } from "../../blocks/tones";
import { candy, cookie, lollipop } from "../../blocks/treats";
import { hill } from "../buildings/quarry";

/** Where trips gather: each stands on 0, 0, its ground as wide as the whole. */

const { chocolate, pink, red, white } = tones;

/** A sunflower with a cookie for its heart, growing from (foot, -50). */
function sunflower(x: number, y: number, r: number, foot: number): Part[] {
  // Petal middles lie at 0.92 of `r` and reach out to 1.32, about 63 for an `r` of 48. Inwards
  // they reach 0.52, well under the cookie of 0.82, so no gap shows. They are joined into one
  // outline and so form a single part.
  const petals = Array.from({ length: 9 }, (_, i) => {
    // Petals are 40 degrees apart and the quarter step starts them at 10, which makes the third
    // point straight down, at 90.
    const angle = (2 * Math.PI * (i + 0.25)) / 9;
    return oval(x + r * 0.92 * Math.cos(angle), y + r * 0.92 * Math.sin(angle), r * 0.4);
  });
  // Drawn once, to the right of 0, 0; `pair` sets it on both sides of the stem.
  const leaf = part("leaf", "M0 4C10 -22 40 -34 66 -24C58 2 26 16 0 4Z", "green", {
    shift: [-4, -4],
  });
  // The stem runs right to the flower's middle, so petals and cookie have to follow to cover its
  // end. With `foot` nearer the centre than `x`, as in -82 and -92, the flower leans outwards.
  return [
    part("stem", limb(foot, -46, x, y, 8), "green", { shift: [-3, -1] }),
    part("petals", petals.join(""), "gold", { shift: [-5, -5] }),
    cookie(x, y, r * 0.82),
    ...pair([leaf], foot, -62),
  ];
}

/** The Cookie Patch. */
export const cookiePatch = (): Part[] => [
  part(
    "soil",
    "M-150 -36C-154 -70 -80 -84 0 -84C80 -84 154 -70 150 -36C146 -10 80 0 0 0C-80 0 -146 -10 -150 -36Z",
    "chocolate",
    {
      shift: [-3, -11],
      inside: stroke(
        "M-116 -36q26 14 56 12M-20 -14q40 4 70 -4M66 -40q30 2 50 -10",
        chocolate.light,
        8,
      ),
    },
  ),
  ...sunflower(-92, -128, 40, -82),
  ...sunflower(92, -120, 38, 84),
  ...sunflower(0, -164, 48, 0),
];

/** The Block Pile. */
export const blockPile = (): Part[] =>
  hill(grid(0, -276, 46), [
    [3, 2, 1],
    [2, 2, 1],
    [1, 1, 1],
  ]);

/** The Candy Tree, its leaves in wrappers. */
export const candyTree = (): Part[] => [
  part("hill", oval(0, -32, 118, 32), "mint", { shift: [-4, -9] }),
  part(
    "trunk",
    "M-18 -190C-14 -110 -16 -70 -44 -38Q-48 -26 -34 -24Q0 -14 34 -24Q48 -26 44 -38C16 -70 14 -110 18 -190Z",
    "white",
    {
      shift: [-12, 0],
      inside: stroke(
        "M-60 -30L60 -70M-60 -76L60 -116M-60 -122L60 -162M-60 -168L60 -208",
        red.base,
        17,
      ),
    },
  ),
  ...lollipop(-78, -166, 18, 38, "purple"),
  ...lollipop(78, -168, 18, 38, "sky"),
  ...candy(-66, -256, 30, "gold", -24),
  ...candy(68, -260, 30, "green", 24),
  ...lollipop(0, -200, 100, 46, "pink"),
  ...candy(0, -194, 36, "red", -12),
  ...candy(-58, -138, 25, "orange", 20),
  ...candy(60, -142, 25, "blue", -20),
];

/** A crystal standing on (x, y), leaning by degrees. */
function crystal(x: number, y: number, half: number, height: number, turn: number): Part[] {
  // The widest point is at 70% of the height: a crystal of 212 has its tip at y -212 and its
  // shoulders at -148.4. From there it narrows to 0.8 of its width at the foot.
  const [top, shoulder] = [-height, -height * 0.7];
  const corners: Point[] = [
    [0, top],
    [half, shoulder],
    [half * 0.8, 0],
    [-half * 0.8, 0],
    [-half, shoulder],
  ];
  // Half the width of the front face, which keeps the plain pink: for a `half` of 46 it runs from
  // -13.8 to 13.8. The light face lies to its left and the dark one to its right; the white facet
  // is painted last, over the top of the light one.
  const edge = half * 0.3;
  // The crystal is drawn upright with the middle of its foot on 0, 0, so that `turn` tips it over
  // while the foot stays on (x, y).
  return place(
    [
      part("crystal", softPolygon(corners, 11), "pink", {
        flat: "base",
        inside:
          fill(
            polygon([0, top], [-half, shoulder], [-half * 0.8, 0], [-edge, 0], [-edge, shoulder]),
            pink.light,
          ) +
          fill(
            polygon([0, top], [half, shoulder], [half * 0.8, 0], [edge, 0], [edge, shoulder]),
            pink.shade,
          ) +
          fill(polygon([0, top], [-edge, shoulder], [-half, shoulder]), white.base),
      }),
    ],
    { x, y, turn },
  );
}

/** The Sparkle Pile. */
export const sparklePile = (): Part[] => [
  ...crystal(-44, -44, 36, 150, -16),
  ...crystal(54, -44, 34, 136, 20),
  ...crystal(4, -36, 46, 212, 2),
  ...crystal(-100, -34, 28, 90, -34),
  ...crystal(104, -34, 28, 88, 36),
  ...crystal(-56, -34, 23, 74, -8),
  ...crystal(66, -34, 22, 70, 8),
  part(
    "bed",
    "M-150 -30C-150 -58 -116 -62 -96 -52C-80 -72 -48 -70 -36 -56C-16 -72 20 -72 34 -56C52 -70 84 -70 96 -52C120 -62 150 -56 150 -30C146 -8 80 0 0 0C-80 0 -146 -8 -150 -30Z",
    "purple",
    {
      shift: [-5, -8],
      inside: shine("M-120 -36q8 -8 20 -8M-14 -50q12 -6 24 -2", 7, 0.6),
    },
  ),
];
