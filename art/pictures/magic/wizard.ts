import { fill, shine, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { head } from "../../blocks/head";
import { beard, hats } from "../../blocks/headwear";
import { moon, star } from "../../blocks/marks";
import { limb, oval, roundRect } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";

const { gold, purple, wood } = tones;

const STARS: [x: number, y: number, r: number, turn: number][] = [
  [76, 66, 17, -10],
  [136, 36, 12, 8],
  [170, 76, 15, 12],
  [118, 96, 13, 0],
];

const balloon: Part[] = [
  part("rope", limb(72, 108, 66, 250, 3.5), "wood", { flat: "base" }),
  part("rope", limb(166, 108, 172, 250, 3.5), "wood", { flat: "base" }),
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
  part("basket", "M56 250H182L170 302Q168 312 156 312H82Q70 312 68 302Z", "wood", {
    shift: [-10, -4],
    inside: stroke("M50 272H190M54 292H186M86 250V316M119 250V316M152 250V316", wood.light, 5),
    over: fill(moon(121, 284, 17), gold.base),
  }),
  part("rim", roundRect(48, 242, 142, 18, 9), "wood", { shift: [-3, -5] }),
];

/** Wizard Rodivaru, the oldest baby, in the basket of his balloon. */
export function wizard(): string {
  const headAt = { x: 120, y: 202, scale: 0.5 };
  const parts = [
    ...balloon,
    part("robe", "M76 268C76 236 92 226 120 226C148 226 164 236 164 268Z", "purple"),
    ...head(headAt, { skin: "skinB", mood: "none", weight: 0.84 }),
    ...place(hats.wizard(), headAt),
    ...basket,
    ...place([beard()], headAt),
    part("wand", limb(52, 252, 30, 204, 4), "wood", { shift: [-1, -1] }),
    part("wand-star", star(28, 192, 22, -18), "gold", { shift: [-3, -3] }),
    part("hand", oval(52, 248, 13), "skinB", { shift: [-4, -4] }),
    part("hand", oval(182, 246, 13), "skinB", { shift: [-4, -4] }),
  ];
  return figure(place(parts, { x: 14, y: 2.5, scale: 0.985 }), looks.node);
}
