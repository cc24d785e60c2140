/*
 * Draws a little prince in crown and cape, one foot up on a toy block and a sword with a plaster
 * on its blade in his fist. As with the explorer, his looks are a separate exported object,
 * `revura`, which `wayfarer` spreads into `hero` before adding the pose. Cape and belt are built
 * first as single parts, measured from the middle line `x`, and then handed to the slots behind
 * and over the body.
 */
import { hero } from "../../blocks/baby";
import { dot, fill, outlined, spot, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { hair } from "../../blocks/hair";
import { hats } from "../../blocks/headwear";
import { star } from "../../blocks/marks";
import { limb, roundRect } from "../../blocks/outlines";
import { INK, tones } from "../../blocks/tones";
import { block, plaster } from "../../blocks/treats";

const { biscuit, gold, purple, red } = tones;

/**
 * Only what belongs to the character is here; clothes and pose are left to the picture that
 * spreads it.
 */
export const revura = {
  skin: "skinA",
  iris: "blue",
  hair: hair.tousled(),
  hat: place(hats.crown(), { x: -8, y: 4, turn: -7, scale: 0.92 }),
} as const;

/** Standing on its grip's end, 134 long. */
const sword: Part[] = [
  part("blade", "M-14 -50L-14 -120Q-11 -134 0 -145Q11 -134 14 -120L14 -50Z", "biscuit", {
    shift: [-5, 0],
    over: stroke("M0 -58V-120", biscuit.shade, 5),
  }),
  plaster(0, -88, 0.36, -24),
  part("grip", limb(0, -2, 0, -46, 6), "wood", { shift: [-2, 0] }),
  part("guard", limb(-24, -46, 24, -46, 8), "gold", { shift: [-2, -3] }),
  part("pommel", limb(0, 2, 0, 2.1, 9), "gold", { shift: [-3, -3] }),
];

/** Little Revura: a prince whose sword has been mended. */
export function wayfarer(): string {
  const x = 98.5;
  // The gold hem follows the cape's lower edge 6 to 8 units higher up and runs past both sides, so
  // reshaping that edge means reshaping the hem with it.
  const cape = part(
    "cape",
    `M${x - 34} 190C${x - 50} 250 ${x - 40} 300 ${x - 30} 330C${x + 14} 350 ${x + 52} 348 ${x + 82} 326C${x + 92} 314 ${x + 80} 300 ${x + 84} 276C${x + 84} 240 ${x + 66} 204 ${x + 40} 188Z`,
    "red",
    {
      shift: [-10, -6],
      inside:
        stroke(
          `M${x - 40} 324C${x + 14} 344 ${x + 50} 340 ${x + 80} 318L${x + 96} 304`,
          gold.base,
          11,
        ) + stroke(`M${x + 62} 240Q${x + 70} 276 ${x + 62} 324`, red.shade, 6),
    },
  );
  // The buckle runs from x - 20 to x + 10 and from 260 to 287, so its middle is x - 5, 273.5; the
  // star is set there. Both sit left of the belt's own middle.
  const belt = part(
    "belt",
    `M${x - 62} 254Q${x} 274 ${x + 62} 254V272Q${x} 294 ${x - 62} 272Z`,
    "chocolate",
    {
      inlaid: true,
      shift: [-2, -4],
      over:
        outlined(roundRect(x - 20, 260, 30, 27, 6), gold.base, gold.line) +
        fill(star(x - 5, 274, 8), gold.line),
    },
  );
  return figure(
    hero({
      ...revura,
      x,
      tilt: 5,
      lean: -5,
      suit: "purple",
      legs: "white",
      booties: "chocolate",
      cuffs: "gold",
      mood: "grin",
      brow: 3,
      behind: [cape, ...block(x - 55, 350, 46, "gold", "star", -4)],
      onSuit: stroke(`M${x - 60} 292Q${x} 316 ${x + 60} 292`, gold.base, 9),
      overSuit: stroke(`M${x - 6} 214V246`, purple.light, 6, { dashes: "0.1 15" }),
      clothes: [belt],
      collar: [
        part(
          "ruff",
          `M${x - 42} 180C${x - 26} 204 ${x + 26} 204 ${x + 42} 180C${x + 54} 192 ${x + 38} 216 ${x} 216C${x - 38} 216 ${x - 54} 192 ${x - 42} 180Z`,
          "white",
          {
            shift: [-4, -5],
            over: [
              [-30, 200],
              [-10, 208],
              [14, 207],
              [32, 199],
            ]
              .map(([dx, y]) => spot(x + dx, y, 2.4, 4, INK, 0.7))
              .join(""),
          },
        ),
        part("brooch", star(x + 2, 212, 13), "gold", {
          shift: [-2, -2],
          over: dot(x + 2, 212, 3.6, red.base),
        }),
      ],
      farFoot: [x - 48, 305, { bow: -6 }],
      farHand: [x - 66, 250, { shape: "fist", turn: -8, bow: 4 }],
      farHeld: place(sword, { x: x - 63, y: 268, turn: -4, scale: 0.76 }),
      nearHand: [x + 46, 264, { bow: 20, turn: 40 }],
    }),
    looks.baby,
  );
}
