/*
 * Draws the wizard in his balloon by layering two fixed lists, balloon and basket, with parts made
 * on each call. The robe and head go between them, so that he sits inside the basket. Beard and
 * hat wait until the basket is done, which lets the beard hang over the rim.
 */
import { fill, shine, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { head } from "../../blocks/head";
import { beard } from "../../blocks/hair";
import { hats } from "../../blocks/headwear";
import { hand } from "../../blocks/limbs";
import { moon, star } from "../../blocks/marks";
import { limb, roundRect } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";

const { gold, purple, wood } = tones;

/**
 * Each entry is spread straight into `star`, so its order has to match that function's parameters.
 */
const STARS: [x: number, y: number, r: number, turn: number][] = [
  [76, 66, 17, -10],
  [136, 36, 12, 8],
  [170, 76, 15, 12],
  [118, 96, 13, 0],
];

/**
 * The ropes come first so that the balloon covers their upper ends at y 100. Their lower ends at
 * 250 vanish behind the basket's rim, which spans 243 to 261.
 */
const balloon: Part[] = [
  part("rope", limb(60, 100, 54, 250, 3.5), "wood", { flat: "base" }),
  part("rope", limb(178, 100, 184, 250, 3.5), "wood", { flat: "base" }),
  part(
    "balloon",
    "M119 10C178 10 208 42 204 78C200 108 172 126 156 134H82C66 126 38 108 34 78C30 42 60 10 119 10Z",
    "purple",
    {
      shift: [-14, -9],
      inside:
        stroke("M92 6C66 50 76 100 98 140M146 6C172 50 162 100 140 140", purple.shade, 5, {
          opacity: 0.5,
        }) + STARS.map((mark) => fill(star(...mark), gold.base)).join(""),
      over: shine("M54 66q4 -24 28 -34", 9),
    },
  ),
];

const basket: Part[] = [
  part("basket", "M48 252H190L178 302Q176 312 164 312H74Q62 312 60 302Z", "wood", {
    shift: [-10, -4],
    inside: stroke("M40 274H196M44 294H190M82 252V316M119 252V316M156 252V316", wood.light, 5),
    over: fill(moon(121, 285, 17), gold.base),
  }),
  part("rim", roundRect(40, 243, 158, 18, 9), "wood", { shift: [-3, -5] }),
];

/** Wizard Rodivaru, the oldest baby, in the basket of his balloon. */
export function wizard(): string {
  // Used twice, for the head and for the beard with the hat, because the basket is drawn between
  // them. One shared position keeps them together.
  const headAt = { x: 122, y: 196, scale: 0.6, turn: 3 };
  const parts = [
    ...balloon,
    part("robe", "M66 268C66 238 88 226 120 226C152 226 174 238 174 268Z", "purple"),
    ...head(headAt, {
      skin: "skinB",
      iris: "blue",
      mood: "none",
      bushy: "white",
      brow: -3,
      weight: 0.84,
    }),
    ...basket,
    ...place([beard(), ...hats.wizard("purple", moon)], headAt),
    part("wand", limb(40, 254, 24, 196, 4.5), "wood", { shift: [-1, -1] }),
    part("wand-star", star(22, 182, 25, -14), "gold", { shift: [-3, -3] }),
    ...hand(-1, [42, 244, { shape: "fist", turn: -14 }], "skinB"),
    ...hand(1, [196, 248], "skinB"),
  ];
  // The wand's star may reach to x -3; scaled and shifted by 16 it starts near 13, inside the
  // canvas.
  return figure(place(parts, { x: 16, y: 8, scale: 0.966 }), looks.node);
}
