/*
 * Draws a sleeping dragon from groups of parts laid back to front: cushions, spiked back, wing,
 * head, tail and finally the bubble at its nose. The groups are built once when the module loads,
 * and sleepyDragon spreads them into a new list on each call, so the part objects are shared
 * between calls and must not be changed in place. Back, wing and tail are drawn directly in the
 * picture's coordinates, while cushions and head are drawn around their own origin and then
 * placed.
 */
import { fill, shine, spot, stroke } from "../../blocks/details";
import { type Part, pair, part, place } from "../../blocks/figure";
import { limb, oval } from "../../blocks/outlines";
import { CHEEK, EYE, tones } from "../../blocks/tones";
import { cushion } from "../../blocks/treats";

/**
 * These are for loose strokes and fills, which take a colour value; part is given its tone by name
 * instead.
 */
const { gold, green } = tones;

/** A soft spike standing on (x, y). */
const spike = (x: number, y: number, size: number, turn: number): Part[] =>
  place([part("spike", "M-24 8Q-16 -24 0 -38Q16 -24 24 8Z", "orange", { shift: [-4, -4] })], {
    x,
    y,
    scale: size,
    turn,
  });

/** One wing is enough to cover the back. */
const wing: Part[] = [
  part("claw", "M118 -304Q122 -332 144 -344Q152 -320 140 -298Z", "cream", { shift: [-2, -2] }),
  part(
    "wing",
    "M22 -206C34 -270 88 -314 138 -306C148 -302 146 -292 142 -286C164 -258 176 -216 172 -166C158 -182 142 -184 132 -172C124 -188 106 -190 94 -176C84 -188 40 -186 22 -206Z",
    "gold",
    {
      shift: [-7, -7],
      inside: stroke(
        "M30 -204Q80 -268 138 -300M94 -170Q104 -240 138 -300M132 -166Q144 -230 138 -300",
        gold.shade,
        8,
      ),
    },
  ),
];

/**
 * The spikes come before the body so that it covers their feet, which reach about 9 units below
 * the given point at scale 1.1. Their turns go from -30 on the left to 60 on the right flank, so
 * that they fan out along the curve of the back.
 */
const back: Part[] = [
  ...(
    [
      [-34, -270, -30],
      [18, -292, -12],
      [72, -290, 12],
      [150, -206, 60],
    ] as const
  ).flatMap(([x, y, turn]) => spike(x, y, 1.1, turn)),
  part(
    "back",
    "M-128 -100C-146 -200 -70 -290 34 -288C124 -284 172 -214 164 -130C158 -92 130 -80 96 -78H-92C-112 -78 -124 -86 -128 -100Z",
    "green",
    { shift: [-20, -16] },
  ),
];

/** His bed, and most of his hoard: a tower of cushions. */
const bed = (
  [
    [372, 116, 4, 144, "gold", 0],
    [344, 116, 10, 64, "pink", 3],
    [364, 116, 4, -18, "purple", -2],
  ] as const
).flatMap(([width, height, x, y, tone, turn]) =>
  place(
    [
      part("cushion", cushion(width, height), tone, {
        shift: [-14, -10],
        inside: stroke(`M${-width / 2} -8Q0 22 ${width / 2} -8`, tones[tone].light, 8),
      }),
    ],
    { x, y, turn },
  ),
);

/**
 * Drawn around 0, 0, then shrunk, tilted and moved as a whole. The chin at y 84 ends near -158 +
 * 82 = -76, low enough for the tail, listed later, to cross it. Horns and fins come first so that
 * the skull hides their roots. The loop draws a closed eye, a cheek and a nostril per side: for
 * side 1 the lid runs from x 18 to 60 and sags 10 units, half the depth of its control point.
 */
const head = place(
  [
    ...pair([
      part("horn", limb(36, -72, 58, -112, 15, 7), "cream", { shift: [-4, -4] }),
      part("fin", "M62 -44Q92 -78 116 -72Q104 -54 116 -38Q100 -30 108 -6Q84 -4 64 -16Z", "gold"),
    ]),
    part(
      "head",
      "M-74 -26C-76 -70 -44 -92 0 -92C44 -92 76 -70 74 -26C78 -10 104 2 104 36C104 72 58 84 0 84C-58 84 -104 72 -104 36C-104 2 -78 -10 -74 -26Z",
      "green",
      {
        shift: [-12, -9],
        inside: fill("M-110 40Q0 74 110 40V100H-110Z", green.light),
        over:
          [-1, 1]
            .map(
              (side) =>
                stroke(`M${side * 18} -22q${side * 21} 20 ${side * 42} 0`, EYE, 9) +
                spot(side * 78, 22, 17, 11, CHEEK, 0.75) +
                spot(side * 24, 14, 7, 5.5, green.line),
            )
            .join("") + stroke("M-84 42Q0 72 84 42", green.line, 7),
      },
    ),
    part("tooth", "M-54 54L-46 72L-36 58Z", "white", { inlaid: true, shift: [-2, -2] }),
    part("tooth", "M54 54L46 72L36 58Z", "white", { inlaid: true, shift: [-2, -2] }),
    part("crest", "M-18 -74Q-12 -104 0 -114Q12 -104 18 -74Z", "orange", { shift: [-4, -4] }),
  ],
  { x: -58, y: -158, scale: 0.98, turn: -3 },
);

/**
 * The tip comes first so that the tail covers its root. The stripes run past the tail's edges, for
 * instance down to y -44 where the lower edge is at -52, so they belong in the inside layer, which
 * is cut to the outline.
 */
const tail: Part[] = [
  part("tip", "M-128 -84C-154 -84 -176 -102 -180 -134C-152 -136 -128 -122 -118 -96Z", "orange", {
    shift: [-4, -4],
  }),
  part(
    "tail",
    "M172 -150C196 -84 130 -52 30 -52C-40 -52 -120 -52 -140 -80C-142 -100 -124 -106 -112 -96C-90 -84 -40 -84 20 -86C70 -88 116 -96 126 -140C134 -164 160 -170 172 -150Z",
    "green",
    {
      shift: [-6, -7],
      inside: stroke(
        "M-76 -92L-82 -44M-32 -90L-34 -44M12 -92L12 -44M56 -94L64 -44M98 -104L118 -56M124 -130L164 -96",
        green.light,
        10,
      ),
    },
  ),
];

/** The real one: curled up like a cat, chin on its tail, snoring. */
export const sleepyDragon = (): Part[] => [
  ...bed,
  ...back,
  ...wing,
  ...head,
  ...tail,
  part("bubble", oval(-20, -128, 23), "sky", {
    shift: [-5, -5],
    over: shine("M-32 -130q2 -10 11 -13", 6),
  }),
];
