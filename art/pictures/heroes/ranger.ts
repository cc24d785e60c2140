import { hero } from "../../blocks/baby";
import { dot, fill, spot, stroke } from "../../blocks/details";
import { figure, looks, type Part, part } from "../../blocks/figure";
import { freckles } from "../../blocks/head";
import { star } from "../../blocks/marks";
import { limb, oval, roundRect } from "../../blocks/outlines";
import { EYE, tones } from "../../blocks/tones";

const { cream, gold, red, wood } = tones;

/** Rowan's face, hair and cap in head units. */
export const rowan = {
  skin: "skinB",
  onFace: freckles(tones.skinB),
  hair: [
    part(
      "hair",
      "M-97 10C-106 -30 -94 -60 -60 -70H70C98 -56 108 -24 99 6C92 14 84 6 84 -8C80 -20 72 -30 62 -36L30 -44Q14 -30 -6 -30L-2 -44L-66 -36C-80 -28 -82 -10 -84 4C-88 16 -95 18 -97 10Z",
      "biscuit",
      { shift: [-6, -4] },
    ),
  ],
  hat: [
    part(
      "cap",
      "M-100 -46C-92 -104 -50 -140 6 -138C62 -134 94 -100 98 -50C40 -78 -40 -78 -100 -46Z",
      "grass",
      { shift: [-12, -9] },
    ),
    part("feather", "M26 -70C14 -108 36 -140 64 -147C84 -120 76 -86 48 -68Z", "red", {
      shift: [-5, -5],
      over: stroke("M40 -74Q42 -106 58 -126", red.line, 5),
    }),
    part(
      "brim",
      "M-124 -34C-116 -58 -70 -82 0 -84C60 -84 98 -68 106 -48C108 -34 98 -28 86 -34C40 -56 -30 -52 -92 -22C-110 -14 -126 -20 -124 -34Z",
      "green",
      { shift: [-4, -6] },
    ),
  ],
} as const;

const bow: Part[] = [
  part(
    "bow",
    "M84 178C48 194 34 218 34 248C34 278 48 302 84 318C92 320 94 310 88 304C62 290 52 274 52 248C52 222 62 206 88 192C94 186 92 176 84 178Z",
    "wood",
    { shift: [-3, -3] },
  ),
  part("string", "M87 184L132 247L87 313L84 310L125 247L84 187Z", "white", {
    flat: "base",
    weight: 0.5,
  }),
  part("arrow", limb(132, 247, 30, 247, 4), "cream", { flat: "base" }),
  part("sucker", "M32 240C20 240 16 234 12 230Q8 247 12 264C16 260 20 254 32 254Z", "red", {
    shift: [-2, -3],
  }),
];

/** He has moved into the satchel. */
const foxCub: Part[] = [
  part("ear", "M172 246L170 226L186 236Z", "orange", { shift: [-2, -2] }),
  part("ear", "M208 246L212 226L194 236Z", "orange", { shift: [-2, -2] }),
  part("fox-cub", oval(191, 252, 24, 21), "orange", {
    over:
      spot(188, 260, 12, 9, cream.base) +
      dot(180, 249, 3.6, EYE) +
      dot(198, 249, 3.6, EYE) +
      spot(188, 256, 4, 3, EYE),
  }),
];

/** Rowan the Explorer. */
export function ranger(): string {
  return figure(
    hero({
      ...rowan,
      x: 127.5,
      suit: "grass",
      legs: "biscuit",
      booties: "chocolate",
      mood: "smile",
      brow: 4,
      onSuit: fill("M70 270H190V286H70Z", wood.shade),
      clothes: [part("strap", "M92 188L106 184L176 272L164 282Z", "wood", { shift: [-2, -2] })],
      farHand: [43, 247],
      farHeld: bow,
      nearHand: [131, 247],
      front: [
        ...foxCub,
        part("satchel", roundRect(158, 266, 64, 56, 14), "wood", {
          over: fill(star(190, 304, 9), gold.base),
        }),
        part(
          "flap",
          "M156 272Q158 262 168 262H212Q222 262 224 272V284Q190 304 156 284Z",
          "biscuit",
          { shift: [-3, -4] },
        ),
      ],
    }),
    looks.baby,
  );
}
