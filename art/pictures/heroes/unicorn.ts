import { hero } from "../../blocks/baby";
import { fill, spot, stroke } from "../../blocks/details";
import { figure, looks, type Part, pair, part } from "../../blocks/figure";
import { hats } from "../../blocks/headwear";
import { limb } from "../../blocks/outlines";
import type { Point } from "../../blocks/path";
import { tones } from "../../blocks/tones";

const { gold, mint, orange, pink, purple, red, sky } = tones;
const RAINBOW = [red, orange, gold, mint, sky, purple].map((tone) => tone.base);

/** Stripes side by side along a path, each so many units from the last. */
const rainbow = (path: string, [dx, dy]: Point, width: number) =>
  RAINBOW.map(
    (color, i) => `<g transform="translate(${i * dx} ${i * dy})">${stroke(path, color, width)}</g>`,
  ).join("");

const mane = part(
  "mane",
  "M-10 -122C60 -140 124 -96 124 -30C132 0 116 12 124 40C122 60 104 66 92 54C96 30 76 20 80 -8C78 -50 40 -84 -6 -86Z",
  "purple",
  {
    shift: [0, 0],
    inside: rainbow("M-20 -122C70 -138 122 -92 122 -20C130 10 112 20 122 70", [-8.5, 7], 11),
  },
);

const horn = part("horn", "M-26 -76L-2 -150L24 -76Q0 -66 -26 -76Z", "gold", {
  shift: [0, 0],
  inside: (["pink", "gold", "mint", "sky", "purple"] as const)
    .map((tone, i) =>
      fill(
        `M-30 ${-66 - i * 18}L30 ${-76 - i * 18}V${-96 - i * 18}L-30 ${-86 - i * 18}Z`,
        tones[tone].base,
      ),
    )
    .join(""),
});

const ear = part("ear", "M-70 -84C-92 -112 -88 -138 -76 -146C-54 -138 -40 -120 -40 -98Z", "white", {
  over: fill("M-68 -96C-80 -112 -78 -126 -73 -130C-60 -124 -52 -112 -50 -102Z", pink.base),
});

const tail = part(
  "tail",
  "M140 278C176 276 206 296 206 326C212 344 204 354 190 350C160 346 140 330 136 310Z",
  "purple",
  {
    shift: [0, 0],
    inside: rainbow("M130 282C180 274 200 300 212 350", [-6, 7], 9),
  },
);

const carrot: Part[] = [
  part("leaf", limb(36, 214, 26, 192, 5), "green"),
  part("leaf", limb(38, 214, 42, 190, 5), "green"),
  part("carrot", limb(38, 226, 42, 290, 14, 6), "orange", {
    over: stroke("M30 234h9M40 252h8", orange.shade, 5),
  }),
];

/** Princess Sparkle-Hoof. */
export function unicorn(): string {
  const x = 113;
  return figure(
    hero({
      x,
      tilt: 4,
      skin: "skinC",
      suit: "white",
      booties: "pink",
      mood: "smile",
      lashes: true,
      noEar: true,
      behind: [tail],
      onSuit: spot(x, 266, 32, 44, pink.light),
      hat: [...pair([ear]), ...hats.hood("white"), mane, horn],
      farHand: [40, 252],
      farHeld: carrot,
      nearHand: [180, 250],
    }),
    looks.baby,
  );
}
