/*
 * Draws a sleepy baby ninja standing on one leg with a pillow in hand, and returns the picture as
 * a string. The mask, hood and headband form one list made on loading in head numbers, while
 * ninja() lays out the suit, belt and limbs from x. Two Foot values fix the stance and are used
 * twice, once as the feet given to hero and once for the slippers in front. The slipper reads just
 * position and turn from them.
 */
import { hero } from "../../blocks/baby";
import { dot, fill, spot, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { hats } from "../../blocks/headwear";
import type { Foot } from "../../blocks/limbs";
import { moon, star } from "../../blocks/marks";
import { oval } from "../../blocks/outlines";
import { EYE, tones } from "../../blocks/tones";
import { cushion } from "../../blocks/treats";

/**
 * Must precede mask, which takes shades of red, night and gold from here on loading.
 */
const { gold, night, pink, red, sky } = tones;

/**
 * The order of this list does the covering. The two loose band ends come first, the face cloth and
 * hood follow, and the headband goes over the hood. The knot comes last, at (98, -34), because the
 * ends begin near 90 and the band stops at 108: it hides the place where they meet.
 */
const mask: Part[] = [
  part(
    "band-end",
    "M88 -52C120 -82 140 -56 168 -76C168 -60 164 -50 154 -45C138 -36 120 -46 94 -30Z",
    "red",
    {
      shift: [-4, -5],
      inside: stroke("M110 -54Q132 -56 154 -62", red.shade, 5),
    },
  ),
  part(
    "band-end",
    "M90 -44C120 -36 128 -2 162 -6C158 10 148 18 136 16C116 14 106 -10 88 -20Z",
    "red",
    {
      shift: [-4, -5],
    },
  ),
  part(
    "mask",
    "M-96 42C-60 60 50 60 98 38C97 54 82 70 54 79C34 88 -30 90 -56 81C-84 72 -95 56 -96 42Z",
    "night",
    { shift: [-10, -8], inside: stroke("M-60 72Q-10 80 40 70", night.light, 5) },
  ),
  ...hats.hood("night"),
  part("bobble", oval(4, -122, 21), "white", { shift: [-5, -5] }),
  part("band", "M-108 -40C-60 -84 60 -84 108 -40L106 -12C60 -58 -60 -58 -106 -12Z", "red", {
    shift: [0, -7],
    over: fill(star(-16, -58, 14, -6), gold.base),
  }),
  part("knot", oval(98, -34, 13, 15), "red", { shift: [-3, -3] }),
];

/** A slipper that nobody hears. */
const bunny = ([x, y, { turn = 0 } = {}]: Foot): Part[] =>
  place(
    [
      part("ear", oval(-22, -18, 7, 17), "pink", {
        shift: [-2, -2],
        over: spot(-22, -18, 2.5, 9, pink.light),
      }),
      part("ear", oval(-4, -20, 7, 17), "pink", {
        shift: [-2, -2],
        over: spot(-4, -20, 2.5, 9, pink.light),
      }),
      part("slipper", "M-40 25C-46 4 -30 -8 -12 -8C8 -8 24 2 20 25Z", "pink", {
        shift: [-5, -6],
        over: dot(-25, 5, 3.6, EYE) + dot(-7, 5, 3.6, EYE) + spot(-17, 12, 4.5, 3.4, pink.line),
      }),
    ],
    { x, y, turn },
  );

/** Snooze the Pajama Ninja: the crane that dozes off. */
export function ninja(): string {
  // The middle line of suit and belt. The standing foot is just 4 units left of it, so the weight
  // appears to rest on that leg.
  const x = 142;
  // Without a third entry, so the slipper gets a turn of 0 from its defaults.
  const standing: Foot = [x - 4, 349];
  // Raised 53 units above the standing foot. The turn of 24 tips foot and slipper alike, while bow
  // means nothing to the slipper.
  const lifted: Foot = [x + 56, 296, { turn: 24, bow: -12 }];
  // One part around its own 0, 0, with star and moon set to either side of the middle; it is
  // wrapped in a list for place. It is put at x + 80, 32 below the fist, so that it hangs from the
  // hand, and must be moved along with it.
  const pillow = part("pillow", cushion(118, 92), "white", {
    inside: fill(star(-20, -6, 15), sky.base) + fill(moon(22, 2, 16), sky.base),
  });
  // The suit's pattern alternates by index: even rows give stars and odd rows moons, so five rows
  // make three stars and two moons. The second row, for example, gives a moon of size 9 at (176,
  // 228). Both shapes are called with the same three arguments, so the size in a row works for
  // either, and adding a row in the middle swaps every shape after it.
  return figure(
    hero({
      x,
      tilt: 9,
      lean: -4,
      skin: "skinB",
      iris: "violet",
      suit: "night",
      cuffs: "red",
      booties: "pink",
      mood: "none",
      eyes: "sleepy",
      noEar: true,
      hat: mask,
      onSuit: [
        [-30, 222, 10],
        [34, 228, 9],
        [-8, 246, 9],
        [-34, 282, 9],
        [22, 292, 10],
      ]
        .map(([dx, sy, r], i) => fill((i % 2 ? moon : star)(x + dx, sy, r), gold.base))
        .join(""),
      clothes: [
        part("belt", `M${x - 60} 256Q${x} 276 ${x + 60} 256V270Q${x} 292 ${x - 60} 270Z`, "red", {
          inlaid: true,
          shift: [-2, -3],
        }),
        part("belt-end", `M${x - 26} 272l-18 34l16 2l10 -30Z`, "red", { shift: [-2, -3] }),
        part("belt-end", `M${x - 18} 272l6 38l15 -4l-8 -34Z`, "red", { shift: [-2, -3] }),
      ],
      farFoot: standing,
      nearFoot: lifted,
      farHand: [x - 94, 206, { shape: "up", turn: -58, bow: 6 }],
      nearHand: [x + 80, 202, { shape: "fist", turn: 30, bow: 10 }],
      nearHeld: place([pillow], { x: x + 80, y: 234, turn: 16, scale: 0.76 }),
      front: [...bunny(standing), ...bunny(lifted)],
    }),
    looks.baby,
  );
}
