import { hero } from "../../blocks/baby";
import { dot, shine, spot, stroke } from "../../blocks/details";
import { figure, looks, type Part, pair, part } from "../../blocks/figure";
import { hair } from "../../blocks/headwear";
import { moon } from "../../blocks/marks";
import { limb, oval, roundRect } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";

const { chocolate, gold, sky } = tones;

const X = 101;

const fin = part("fin", "M46 240C74 252 88 284 88 324Q66 314 44 314Z", "red", { shift: [-5, -5] });

/** A bottle of strawberry milk with fins; its teat is the nose. */
const rocket: Part[] = [
  ...[-50, 50].map((dx) =>
    part(
      "flame",
      `M${X + dx - 18} 320C${X + dx - 22} 340 ${X + dx - 8} 350 ${X + dx} 368C${X + dx + 8} 350 ${X + dx + 22} 340 ${X + dx + 18} 320Z`,
      "orange",
      { shift: [-2, -2], inside: spot(X + dx, 324, 9, 22, gold.light) },
    ),
  ),
  part(
    "teat",
    `M${X - 26} 46C${X - 26} 30 ${X - 11} 32 ${X - 10} 20C${X - 8} 8 ${X + 8} 8 ${X + 10} 20C${X + 11} 32 ${X + 26} 30 ${X + 26} 46Z`,
    "gold",
    { shift: [-4, -3] },
  ),
  ...pair([fin], X),
  part("bottle", roundRect(X - 68, 170, 136, 158, 40), "pink", {
    shift: [-9, -4],
    over:
      stroke(`M${X + 62} 222h-12M${X + 62} 244h-8M${X + 62} 266h-12`, "#ffffff", 5) +
      shine(`M${X - 56} 214v50`, 7),
  }),
];

/** Cosmo the Moon Baby; the moon tastes of biscuit. */
export function astronaut(): string {
  const x = X;
  const moonBiscuit = part("moon", moon(x + 2, 264, 38, 8), "biscuit", {
    over: (
      [
        [-24, -8],
        [-20, 14],
        [-2, 26],
        [-6, -26],
      ] as const
    )
      .map(([dx, dy]) => dot(x + dx, 264 + dy, 4, chocolate.base))
      .join(""),
  });
  return figure(
    hero({
      x,
      skin: "skinD",
      suit: "white",
      booties: "sky",
      mood: "open",
      hat: hair.curls("chocolate"),
      behind: rocket,
      behindHead: [part("glass", oval(0, -7, 118, 118), "sky", { flat: "light" })],
      clothes: [part("belt", limb(x - 44, 300, x + 44, 300, 9), "sky", { shift: [-3, -4] })],
      farHand: [64, 262],
      nearHand: [136, 282],
      front: [
        moonBiscuit,
        part("hand", oval(66, 264, 15), "skinD", { shift: [-4, -4] }),
        part("hand", oval(136, 282, 15), "skinD", { shift: [-4, -4] }),
        part("collar", limb(x - 44, 196, x + 44, 196, 12), "orange", { shift: [-3, -5] }),
        part("rim", oval(x, 113, 0.1), "sky", {
          inlaid: true,
          weight: 0.01,
          over:
            stroke(oval(x, 113, 84), sky.base, 6) +
            shine("M36 92q10 -38 44 -48M162 142q-6 18 -20 30", 9, 0.9),
        }),
      ],
    }),
    looks.baby,
  );
}
