import { hero } from "../../blocks/baby";
import { dot, fill, outlined, shine, stroke } from "../../blocks/details";
import { figure, looks, type Part, pair, part, place } from "../../blocks/figure";
import { hair } from "../../blocks/headwear";
import { moon, star } from "../../blocks/marks";
import { hole, limb, oval, roundRect } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";

const { chocolate, gold, pink, sky } = tones;

const fin = part("fin", "M34 -70C66 -58 80 -26 76 16Q58 0 34 0Z", "red", { shift: [-5, -5] });

/** The helmet's edge, in head units; its glass lies behind the head. */
const helmet = part("helmet", oval(0, -7, 119) + hole(oval(0, -7, 112)), "sky", {
  shift: [-3, -3],
  over: shine("M-92 -36q14 -52 62 -68M86 34q-8 26 -28 42", 12, 0.9),
});

/** A bottle of strawberry milk with fins, its flame starting at 0, 0; the teat is the nose. */
const rocket: Part[] = [
  part("flame", "M-28 -4C-34 30 -20 50 0 78C20 50 34 30 28 -4Z", "orange", {
    shift: [-3, -3],
    inside: fill("M-15 -6C-18 20 -10 34 0 50C10 34 18 20 15 -6Z", gold.light),
  }),
  ...pair([fin]),
  part("bottle", roundRect(-42, -150, 84, 154, 26), "pink", {
    shift: [-9, -4],
    inside: fill("M-60 -150H60V-122Q30 -112 0 -122T-60 -122Z", pink.light),
    over: stroke("M38 -96h-14M38 -74h-9M38 -52h-14", "#ffffff", 5) + shine("M-30 -112v54", 7),
  }),
  part("bottle-ring", roundRect(-46, -168, 92, 24, 10), "sky", { shift: [-5, -4] }),
  part(
    "teat",
    "M-26 -166C-26 -184 -11 -182 -10 -194C-8 -206 8 -206 10 -194C11 -182 26 -184 26 -166Z",
    "gold",
    {
      shift: [-4, -3],
    },
  ),
];

/** Smoke rolling over the ground. */
const smoke = (x: number) =>
  (
    [
      [-96, 14],
      [130, 13],
      [-66, 21],
      [102, 22],
      [-28, 27],
      [62, 30],
      [18, 25],
    ] as const
  ).map(([dx, r]) =>
    part("smoke", oval(x + dx, 374 - r, r * 1.2, r), "white", { shift: [-5, -6] }),
  );

/** Cosmo the Moon Baby takes off; the moon tastes of biscuit. */
export function astronaut(): string {
  const x = 165;
  const moonBiscuit = part("moon", moon(0, 0, 34, 8), "biscuit", {
    over: (
      [
        [-22, -8],
        [-18, 13],
        [-2, 24],
        [-6, -24],
      ] as const
    )
      .map(([dx, dy]) => dot(dx, dy, 3.6, chocolate.base))
      .join(""),
  });
  return figure(
    hero({
      x,
      tilt: 6,
      lean: -13,
      skin: "skinD",
      iris: "blue",
      suit: "white",
      gloves: "orange",
      booties: "sky",
      cuffs: "sky",
      mood: "open",
      brow: -4,
      hat: [...hair.curls("chocolate"), helmet],
      behind: [...smoke(x), ...place(rocket, { x: x + 84, y: 292, turn: 10, scale: 0.84 })],
      behindHead: [part("glass", oval(0, -7, 118, 118), "sky", { flat: "light" })],
      onSuit:
        stroke(`M${x - 70} 274Q${x} 294 ${x + 70} 274`, sky.base, 12) +
        stroke(`M${x + 30} 200V268`, tones.white.shade, 5),
      overSuit:
        outlined(roundRect(x - 30, 222, 40, 30, 7), sky.light, tones.white.line, 3.5) +
        fill(star(x - 10, 237, 10), gold.base) +
        dot(x + 24, 230, 5, tones.red.base) +
        dot(x + 24, 245, 5, tones.green.base),
      collar: [part("collar", limb(x - 42, 192, x + 42, 192, 12), "orange", { shift: [-3, -5] })],
      farFoot: [x + 6, 318, { turn: -24 }],
      nearFoot: [x + 58, 312, { turn: -38 }],
      farHand: [x - 104, 170, { shape: "up", turn: -30, bow: 4 }],
      nearHand: [x + 52, 244, { bow: 24, turn: -20 }],
      nearHeld: place([moonBiscuit], { x: x + 60, y: 246 }),
    }),
    looks.baby,
  );
}
