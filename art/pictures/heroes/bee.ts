/*
 * Draws a baby dressed as a bee and returns the picture as a string. The feelers, wings, pot and
 * dipper are built around an origin of their own; bee() then moves the wings, pot and dipper into
 * the scene with place and hands the feelers to pair. Everything meets in one options object for
 * hero, whose result goes to figure together with looks.baby. Two number systems run side by side:
 * body details are offsets from x, while face and hat details are fixed numbers around zero that
 * must not have x added.
 */
import { hero } from "../../blocks/baby";
import { dot, fill, shine, spot, stroke } from "../../blocks/details";
import { figure, looks, type Part, pair, part, place } from "../../blocks/figure";
import { hats } from "../../blocks/headwear";
import { limb, oval, roundRect } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";

/**
 * A part names its tone by a string such as "gold", but stroke, fill and spot want a finished
 * colour such as gold.base. So these are the tones whose colours are used directly; "orange",
 * "wood" and "white" appear below by name alone.
 */
const { chocolate, gold, night, sky } = tones;

/**
 * Drawn for the left side alone, which is why it goes through pair and not straight into the hat.
 * The knob, radius 13 around (-66, -129), takes in both corners of the stem's blunt end at (-62,
 * -126) and (-60, -136), so moving one means moving the other.
 */
const feeler: Part[] = [
  part(
    "feeler",
    "M-34 -100C-36 -118 -46 -126 -62 -126L-60 -136C-38 -138 -24 -124 -22 -102Z",
    "night",
  ),
  part("knob", oval(-66, -129, 13), "gold", { shift: [-3, -3] }),
];

/** Spread to the right from 0, 0. */
const wing = (turn: number, length: number): Part[] =>
  place(
    [
      part(
        "wing",
        `M0 0C${length * 0.2} -52 ${length} -62 ${length} -12C${length} 30 ${length * 0.3} 28 0 0Z`,
        "sky",
        {
          over:
            stroke(
              `M${length * 0.24} -6Q${length * 0.6} -18 ${length * 0.82} -10M${length * 0.5} -14l${length * 0.16} -16`,
              sky.shade,
              4,
            ) + shine(`M${length * 0.36} -32Q${length * 0.56} -42 ${length * 0.74} -34`, 7),
        },
      ),
    ],
    { turn },
  );

/** Its bottom at 0, 0. */
const pot: Part[] = [
  part("pot", "M-30 -76C-52 -60 -52 -16 -30 0H30C52 -16 52 -60 30 -76Z", "orange", {
    shift: [-9, -4],
    inside: fill(
      "M-60 -90H60V-62Q52 -56 46 -42Q38 -30 32 -46Q24 -56 16 -46Q12 -14 2 -14Q-8 -16 -8 -42Q-14 -54 -22 -44Q-32 -36 -38 -48Q-46 -58 -60 -62Z",
      gold.base,
    ),
    over: shine("M-34 -28q2 12 8 18", 6),
  }),
  part("pot-rim", roundRect(-37, -92, 74, 20, 10), "wood", { shift: [-4, -4] }),
];

/** A spoon for honey, held at 0, 0. */
const dipper: Part[] = [
  part("handle", limb(0, 20, 0, -44, 5), "wood", { shift: [-1, 0] }),
  part(
    "honey",
    "M-20 -64C-20 -88 20 -88 20 -64C22 -50 14 -44 12 -30Q9 -20 5 -30Q3 -42 -4 -42C-16 -44 -20 -54 -20 -64Z",
    "gold",
    {
      shift: [-4, -4],
      inside: stroke("M-24 -70H24M-24 -58H24", gold.shade, 4),
      over: shine("M-12 -70q2 -6 8 -8", 4.5),
    },
  ),
];

/** Buzzy Bea, who has been told to taste only once. */
export function bee(): string {
  // The body's middle line. With 120 the stripes run from 50 to 190 and the wings grow from 146
  // and 94. Heights are written out in full, so changing x moves the costume sideways and never up
  // or down.
  const x = 120;
  // Held things do not follow the hands by themselves: farHeld and nearHeld repeat the position by
  // hand, so shift both together. The pot stands on its bottom at y 324; its rim reaches 92 up, or
  // about 79 at scale 0.86, which brings it to about y 245, level with the far hand at 248. The
  // left wings are drawn to the right like the others and flipped by mirror.
  return figure(
    hero({
      x,
      tilt: 5,
      lean: -5,
      skin: "skinC",
      iris: "amber",
      suit: "gold",
      legs: "night",
      booties: "gold",
      cuffs: "night",
      mood: "laugh",
      lashes: true,
      noEar: true,
      onFace:
        stroke("M-36 -54q4 22 -18 26M-6 -58q2 20 -16 26M26 -56q6 18 -8 26", chocolate.base, 10) +
        spot(-48, 58, 8, 5, gold.base) +
        dot(-50, 56, 2, "#fff"),
      behind: [
        ...place([...wing(-30, 94), ...wing(14, 78)], { x: x + 26, y: 222 }),
        ...place([...wing(-34, 94), ...wing(6, 80)], { x: x - 26, y: 222, mirror: true }),
        part(
          "sting",
          `M${x + 50} 262Q${x + 82} 266 ${x + 88} 282Q${x + 76} 294 ${x + 50} 292Z`,
          "night",
        ),
      ],
      onSuit: [222, 262, 302]
        .map((y) => stroke(`M${x - 70} ${y}Q${x} ${y + 20} ${x + 70} ${y}`, night.shade, 20))
        .join(""),
      hat: [
        ...pair(feeler),
        ...hats.hood(
          "gold",
          stroke("M-130 -40Q0 -150 130 -40", night.shade, 22) +
            stroke("M-130 24L-70 10M130 24L70 10", night.shade, 20),
        ),
      ],
      collar: [
        part(
          "fluff",
          `M${x - 44} 184Q${x - 58} 200 ${x - 40} 206Q${x - 34} 222 ${x - 18} 212Q${x} 228 ${x + 16} 212Q${x + 34} 222 ${x + 40} 206Q${x + 58} 200 ${x + 44} 184Q${x} 204 ${x - 44} 184Z`,
          "white",
          { shift: [-4, -5] },
        ),
      ],
      farFoot: [x - 18, 349],
      nearFoot: [x + 52, 334, { turn: -28, bow: -6 }],
      farHand: [x - 68, 248, { bow: 8, turn: -10 }],
      farHeld: place(pot, { x: x - 62, y: 324, turn: -6, scale: 0.86 }),
      nearHand: [x + 80, 216, { shape: "fist", turn: 12, bow: 10 }],
      nearHeld: place(dipper, { x: x + 80, y: 218, turn: 8, scale: 0.86 }),
    }),
    looks.baby,
  );
}
