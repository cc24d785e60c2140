import { hero } from "../../blocks/baby";
import { dot, fill, spot } from "../../blocks/details";
import { figure, looks, type Part, pair, part, place } from "../../blocks/figure";
import { hats } from "../../blocks/headwear";
import { moon, star } from "../../blocks/marks";
import { oval } from "../../blocks/outlines";
import { EYE, tones } from "../../blocks/tones";
import { cushion } from "../../blocks/treats";

const { gold, pink, sky } = tones;

const mask: Part[] = [
  part(
    "mask",
    "M-97 34C-60 50 50 50 99 30C98 52 82 70 54 79C34 88 -30 90 -56 81C-84 72 -96 52 -98 24Z",
    "night",
    { shift: [-10, -8] },
  ),
  ...hats.hood("night"),
  part("bobble", oval(4, -124, 22), "white", { shift: [-5, -5] }),
  part("band-end", "M92 -58C124 -84 142 -62 174 -82L168 -54C146 -42 128 -50 96 -34Z", "red", {
    shift: [-4, -5],
  }),
  part("band-end", "M92 -46C120 -44 132 -18 160 -26L150 0C128 4 112 -12 92 -24Z", "red", {
    shift: [-4, -5],
  }),
  part("band", "M-108 -40C-60 -84 60 -84 108 -40L106 -12C60 -58 -60 -58 -106 -12Z", "red", {
    shift: [0, -7],
  }),
];

/** The left slipper. */
const bunny: Part[] = [
  part("ear", oval(-38, 330, 6.5, 15), "pink", { shift: [-2, -2] }),
  part("ear", oval(-18, 330, 6.5, 15), "pink", { shift: [-2, -2] }),
  part("slipper", "M-56 374C-60 350 -44 340 -28 340C-12 340 4 350 0 374Z", "pink", {
    shift: [-5, -6],
    over: dot(-37, 356, 3.4, EYE) + dot(-19, 356, 3.4, EYE) + spot(-28, 362, 4.5, 3.4, pink.line),
  }),
];

/** Snooze the Pajama Ninja, on bunny slippers that nobody hears. */
export function ninja(): string {
  const x = 142;
  const pillow = part("pillow", cushion(112, 88), "white", {
    inside: fill(star(-18, -6, 14), sky.base) + fill(moon(20, 2, 15), sky.base),
  });
  return figure(
    hero({
      x,
      skin: "skinB",
      suit: "night",
      mood: "none",
      eyes: "sleepy",
      tilt: 5,
      noEar: true,
      hat: mask,
      onSuit: [
        [118, 216],
        [164, 226],
        [128, 262],
        [166, 276],
        [110, 296],
      ]
        .map(([sx, sy], i) => fill((i % 2 ? moon : star)(sx, sy, 9), gold.base))
        .join(""),
      farHand: [78, 254],
      farHeld: place([pillow], { x: 74, y: 286, turn: -12 }),
      nearHand: [212, 250],
      front: pair(bunny, x),
    }),
    looks.baby,
  );
}
