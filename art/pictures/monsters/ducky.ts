/*
 * Draws a big golden duck sitting in foam as a single list of parts from back to front. Tuft and
 * wings come first, then body, head and the two halves of the bill, and at the end the foam and
 * bubbles, which hide the flat bottom of the body at y -20. The glints hang on the upper bill
 * although they lie on the head and flanks: by then those are painted, and the over layer may
 * reach beyond the bill's outline.
 */
import { dot, fill, shine, spot, stroke } from "../../blocks/details";
import { type Part, pair, part } from "../../blocks/figure";
import { spark } from "../../blocks/marks";
import { monsterFace } from "../../blocks/monster";
import { oval } from "../../blocks/outlines";
import { TONGUE, tones } from "../../blocks/tones";

/**
 * monsterFace takes the tone itself, whereas part takes its name.
 */
const { gold, orange } = tones;

/**
 * The ovals are joined into one path, so the foam is a single part with one shading. The last
 * three are smaller and sit lower: the puff at x -8 ends at y -8, and the one at x -4 brings the
 * edge down to 2, level with its neighbours.
 */
const foam = [
  [-132, -30, 30],
  [-92, -48, 34],
  [-52, -30, 34],
  [-8, -44, 36],
  [40, -28, 32],
  [82, -46, 36],
  [128, -30, 32],
  [-96, -22, 24],
  [-4, -22, 24],
  [88, -22, 24],
]
  .map(([x, y, r]) => oval(x, y, r))
  .join("");

/**
 * The highlight keeps its place at the upper left for any radius: with r 20 it is 7 left, 7 up and
 * 5.2 in radius, well inside the rim.
 */
const bubble = (x: number, y: number, r: number): Part =>
  part("bubble", oval(x, y, r), "sky", {
    shift: [-3, -3],
    over: dot(x - r * 0.35, y - r * 0.35, r * 0.26, "#ffffff"),
  });

/** Glints on polished gold. */
const glints = fill(spark(78, -330, 26) + spark(-126, -128, 20) + spark(108, -112, 17), "#ffffff");

/** The golden giant of the bathtub, polished until it shines. */
export const goldenDucky = (): Part[] => [
  part(
    "tuft",
    "M-14 -356C-36 -382 -22 -410 4 -406C-2 -394 6 -386 24 -392C36 -374 28 -358 14 -352Z",
    "gold",
  ),
  ...pair([
    part(
      "wing",
      "M92 -150C130 -176 164 -166 166 -140C168 -110 150 -96 158 -80C140 -54 100 -50 84 -70Z",
      "gold",
    ),
  ]),
  part("body", "M-96 -180C-146 -150 -158 -70 -120 -20H120C158 -70 146 -150 96 -180Z", "gold", {
    shift: [-18, -12],
    inside: stroke("M-92 -70Q-104 -130 -72 -168", gold.light, 26),
  }),
  part(
    "head",
    "M-114 -250C-118 -326 -66 -366 0 -366C66 -366 118 -326 114 -250C110 -190 62 -162 0 -162C-62 -162 -110 -190 -114 -250Z",
    "gold",
    {
      shift: [-16, -13],
      inside:
        stroke("M-92 -316C-82 -334 -60 -346 -34 -349", gold.light, 26) +
        shine("M-88 -316C-78 -336 -62 -346 -42 -352", 11, 1),
      over: `<g transform="translate(0 -282)">${monsterFace(gold, { lids: "sleepy", muzzle: "none", iris: "blue", eyes: 54 })}</g>`,
    },
  ),
  part(
    "lower-bill",
    "M-40 -222Q0 -204 40 -222C38 -190 22 -176 0 -174C-22 -176 -38 -190 -40 -222Z",
    "orange",
    {
      flat: "shade",
      over: spot(0, -192, 13, 7, TONGUE),
    },
  ),
  part(
    "bill",
    "M0 -206C-16 -210 -34 -206 -50 -212C-66 -220 -62 -244 -44 -248C-28 -254 -12 -252 0 -242C12 -252 28 -254 44 -248C62 -244 66 -220 50 -212C34 -206 16 -210 0 -206Z",
    "orange",
    {
      shift: [-5, -8],
      inside: stroke("M-46 -236Q-34 -244 -18 -240M18 -240Q30 -244 40 -238", orange.light, 8),
      over: dot(-10, -226, 3.6, orange.line) + dot(10, -226, 3.6, orange.line) + glints,
    },
  ),
  part("foam", foam, "white", { shift: [-6, -8] }),
  bubble(-140, -82, 17),
  bubble(146, -84, 13),
  bubble(20, -62, 15),
];
