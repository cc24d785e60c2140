import { hero } from "../../blocks/baby";
import { stroke } from "../../blocks/details";
import { figure, looks, type Part, pair, part, place } from "../../blocks/figure";
import { hats } from "../../blocks/headwear";
import { lily } from "../../blocks/scenery";
import { tones } from "../../blocks/tones";
import { frog } from "../../blocks/toys";

const { green, mint, purple } = tones;

/** Morwen's face, hair and lily hat in head units. */
export const morwen = {
  skin: "skinC",
  lashes: true,
  behindHead: [
    part(
      "long-hair",
      "M-90 -20C-120 30 -124 90 -104 140C-80 150 -60 130 -50 110H50C60 130 80 150 104 140C124 90 120 30 90 -20Z",
      "purple",
      {
        shift: [-8, -4],
        inside: stroke("M-98 40q-6 50 6 84M100 40q6 50 -6 84", purple.shade, 7),
      },
    ),
  ],
  hair: [
    part(
      "fringe",
      "M-96 14C-108 -40 -80 -74 0 -76C80 -74 108 -40 97 14C86 14 84 -8 70 -26C40 -30 20 -30 0 -46C-20 -30 -50 -28 -68 -24C-80 -8 -84 14 -96 14Z",
      "purple",
      { shift: [-8, -6] },
    ),
  ],
  hat: [
    part(
      "pad",
      "M-124 -50C-128 -76 -66 -100 0 -100C66 -100 128 -76 124 -50C118 -28 60 -40 0 -42C-60 -40 -118 -28 -124 -50Z",
      "green",
      {
        shift: [-4, -8],
        over: stroke("M-80 -62L-30 -78M80 -62L30 -78", green.light, 6),
      },
    ),
    ...place(lily(), { y: -82 }),
  ],
} as const;

const wing = (turn: number, length: number): Part[] =>
  place(
    [
      part(
        "wing",
        `M0 0C${length * 0.3} -34 ${length} -34 ${length} 0C${length} 26 ${length * 0.3} 22 0 0Z`,
        "sky",
        {
          shift: [-5, -5],
          over: stroke(`M${length * 0.3} -6Q${length * 0.6} -18 ${length * 0.84} -8`, "#ffffff", 7),
        },
      ),
    ],
    { x: 20, y: 232, turn },
  );

/** Morwen the Frog Fairy: her frog has a crown of his own. */
export function bogWitch(): string {
  const x = 146.5;
  const wings = [...wing(-26, 122), ...wing(16, 104)];
  return figure(
    hero({
      ...morwen,
      x,
      tilt: -4,
      suit: "mint",
      legs: "skinC",
      booties: "green",
      mood: "smile",
      behind: pair(wings, x),
      body: "M-34 184C-46 220 -58 262 -70 296Q-58 318 -46 304Q-34 324 -18 308Q0 326 18 308Q34 324 46 304Q58 318 70 296C58 262 46 220 34 184Z",
      overSuit: stroke(
        `M${x - 22} 250L${x - 34} 296M${x} 250V300M${x + 22} 250L${x + 34} 296`,
        mint.shade,
        6,
      ),
      clothes: [
        part(
          "sash",
          `M${x - 46} 232Q${x} 250 ${x + 46} 232L${x + 50} 248Q${x} 268 ${x - 50} 248Z`,
          "pink",
          { shift: [-2, -4] },
        ),
      ],
      farHand: [64, 250],
      nearHand: [x + 70, 262],
      front: [
        ...place(frog(), { x: 56, y: 242, scale: 0.95 }),
        ...place(hats.crown(), { x: 56, y: 207, scale: 0.25 }),
      ],
    }),
    looks.baby,
  );
}
