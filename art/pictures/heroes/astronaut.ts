/*
 * Draws a baby astronaut lifting off with a milk bottle as a rocket, and returns the picture as a
 * string. `hero` receives the figure's settings along with lists of parts for the layers around
 * it, such as smoke and rocket behind the body or the glass behind the head. The helpers for those
 * layers take the figure's x, while the helmet is drawn around the head's own centre.
 */
import { hero } from "../../blocks/baby";
import { dot, fill, outlined, shine, stroke } from "../../blocks/details";
import { figure, looks, type Part, pair, part, place } from "../../blocks/figure";
import { hair } from "../../blocks/hair";
import { moon, star } from "../../blocks/marks";
import { hole, limb, oval, roundRect } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";

const { chocolate, gold, sky } = tones;

/** The helmet's edge, in head units; its glass lies behind the head. */
const helmet = part("helmet", oval(0, -7, 119) + hole(oval(0, -7, 112)), "sky", {
  shift: [-3, -3],
  over: shine("M-92 -36q14 -52 62 -68M86 34q-8 26 -28 42", 12, 0.9),
});

/**
 * Only the right-hand fin and flame are drawn, around x 0; `pair` supplies both sides. The flames
 * start at y 306 and the bottle ends at 314, so the bottle has to come later to hide their upper
 * edge.
 */
const jet: Part[] = [
  part("fin", "M50 232C72 246 88 276 88 322Q68 310 46 308Z", "red", { shift: [-5, -5] }),
  part("flame", "M28 306C22 336 32 350 48 366C64 350 74 336 68 306Z", "orange", {
    shift: [-3, -3],
    inside: fill("M38 304C34 326 40 336 48 346C56 336 62 326 58 304Z", gold.light),
  }),
];

/** A bottle of strawberry milk on his back: two flames, two fins. */
const rocket = (x: number): Part[] => [
  ...pair(jet, x),
  part(
    "teat",
    `M${x - 26} 44C${x - 26} 28 ${x - 11} 30 ${x - 10} 20C${x - 8} 9 ${x + 8} 9 ${x + 10} 20C${x + 11} 30 ${x + 26} 28 ${x + 26} 44Z`,
    "gold",
    { shift: [-4, -3] },
  ),
  part("bottle", roundRect(x - 72, 176, 144, 138, 36), "pink", {
    shift: [-9, -4],
    over:
      stroke(`M${x + 66} 226h-12M${x + 66} 248h-8M${x + 66} 270h-12`, "#ffffff", 5) +
      shine(`M${x - 60} 214v50`, 6),
  }),
];

/** Smoke rolling over the ground. */
const smoke = (x: number) =>
  (
    [
      [-72, 13],
      [72, 13],
      [-50, 20],
      [52, 21],
      [-20, 25],
      [16, 27],
    ] as const
  ).map(([dx, r]) =>
    part("smoke", oval(x + dx, 374 - r, r * 1.2, r), "white", { shift: [-5, -6] }),
  );

/** Cosmo the Moon Baby takes off; the moon tastes of biscuit. */
export function astronaut(): string {
  // Smoke, rocket, suit marks, collar, hands and feet all add this x themselves. The body outline,
  // hair, helmet and glass are drawn around 0 and must stay free of it.
  const x = 101;
  // Drawn around 0, 0 so that it can be scaled and then placed at x + 40, 250, close to the near
  // hand at x + 34, 248. If the hand moves, the biscuit has to be moved as well.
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
  // The feet are set at y 320 and 316, well above the 374 on which every puff of smoke rests, and
  // this makes him float. The glass has a radius of 118 and the helmet's ring runs from 112 to
  // 119, so the ring overlaps the glass edge and leaves no gap. The helmet follows the curls in
  // the list so that its rim passes in front of them.
  return figure(
    hero({
      x,
      tilt: 6,
      lean: -5,
      body: "M-22 176C-38 184 -44 212 -48 246C-52 278 -46 298 -32 303C-12 310 12 310 32 303C46 298 52 278 48 246C44 212 38 184 22 176Z",
      skin: "skinD",
      iris: "blue",
      suit: "white",
      gloves: "orange",
      booties: "sky",
      cuffs: "sky",
      mood: "open",
      brow: -4,
      hat: [...hair.curls("chocolate"), helmet],
      behind: [...smoke(x), ...rocket(x)],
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
      farFoot: [x - 18, 320, { turn: -20 }],
      nearFoot: [x + 26, 316, { turn: -32 }],
      farHand: [x - 68, 212, { shape: "up", turn: -16, bow: 8 }],
      nearHand: [x + 34, 248, { bow: 20, turn: -20 }],
      nearHeld: place([moonBiscuit], { x: x + 40, y: 250, scale: 0.92 }),
    }),
    looks.baby,
  );
}
