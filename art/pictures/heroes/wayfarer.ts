import { hero } from "../../blocks/baby";
import { fill, outlined, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { hair, hats } from "../../blocks/headwear";
import { limb } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";
import { plaster } from "../../blocks/treats";

const { gold, purple, red, wood } = tones;

export const revura = {
  skin: "skinA",
  hair: hair.parted(),
  hat: place(hats.crown(), { x: -3, y: 8, turn: -5 }),
} as const;

const sword: Part[] = [
  part("grip", limb(37, 300, 30, 204, 5.5), "wood", { shift: [-2, 0] }),
  part("blade", limb(29, 192, 26, 124, 14, 12), "wood", {
    shift: [-5, 0],
    over: stroke("M25 186L23 136", wood.light, 5),
  }),
  plaster(28, 156, 0.34, -20),
  part("guard", limb(18, 206, 46, 203, 7.5), "gold", { shift: [-2, -3] }),
];

/** Little Revura: a prince whose sword has been mended. */
export function wayfarer(): string {
  return figure(
    hero({
      ...revura,
      x: 98.5,
      tilt: 5,
      suit: "purple",
      legs: "white",
      booties: "chocolate",
      mood: "smile",
      behind: [
        part(
          "cape",
          "M60 186C30 240 16 310 18 350C50 370 146 370 178 350C180 300 164 236 136 186Z",
          "red",
          {
            shift: [-12, -4],
            inside:
              stroke("M10 340C60 362 140 362 186 340", gold.base, 11) +
              stroke("M150 250Q158 290 160 330", red.shade, 6),
          },
        ),
      ],
      onSuit:
        fill("M40 262H156V281H40Z", gold.line) +
        outlined("M84 256h28v31h-28Z", gold.base, gold.line),
      overSuit: stroke("M98 208V244", purple.light, 6, { dashes: "0.1 15" }),
      collar: [
        part(
          "ruff",
          "M58 180C74 202 122 202 138 180C148 192 134 214 98 214C62 214 48 192 58 180Z",
          "white",
          { shift: [-4, -5] },
        ),
      ],
      farHand: [35, 256],
      farHeld: sword,
      nearHand: [162, 252],
    }),
    looks.baby,
  );
}
