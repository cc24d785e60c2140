/*
 * Dresses a bigKid in quilted cushions and puts a mattress in front of him. Quilting and mattress
 * are made once, around 0, 0, when the module loads, and the function then places them. The hat
 * cushion is placed in head units, the chest and the mattress in those of the whole picture.
 */
import { bigKid } from "../../blocks/baby";
import { hand } from "../../blocks/limbs";
import { dot, fill, outlined, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { hair } from "../../blocks/hair";
import { oval, roundRect } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";
import { cushion } from "../../blocks/treats";

const { gold, purple, sky, white } = tones;

/**
 * Seven pairs of diagonals, 40 apart, make the diamonds. For x = 0 they run from -60, -60 to 60,
 * 60 and from 60, -60 to -60, 60, crossing at 0, 0, where the hat cushion has its gold button. The
 * lines end 60 above and below the middle, enough for cushions 112 and 108 high; one taller than
 * 120 would keep bare edges.
 */
const quilting = stroke(
  [-120, -80, -40, 0, 40, 80, 120]
    .map((x) => `M${x - 60} -60l120 120M${x + 60} -60l-120 120`)
    .join(""),
  purple.shade,
  5,
);

/** Thick and springy, its seams piped in gold. */
const mattress: Part[] = [
  part("side", roundRect(-30, -92, 84, 184, 20), "sky", {
    inside: stroke("M30 -100V100", sky.line, 4),
  }),
  part("mattress", roundRect(-50, -92, 88, 184, 20), "white", {
    inside: fill("M-36 -96h12v192h-12ZM-12 -96h12v192h-12ZM12 -96h12v192h-12Z", sky.base),
    over:
      `<path d="${roundRect(-44, -86, 76, 172, 15)}" fill="none" stroke="${gold.base}" stroke-width="7"/>` +
      [-46, 0, 46]
        .map(
          (y) =>
            outlined(oval(-18, y, 6), gold.base, gold.line, 3) +
            outlined(oval(6, y, 6), gold.base, gold.line, 3),
        )
        .join(""),
  }),
];

/** The Big Kid Blanket Hugger: cushions for armour, a mattress for a shield. */
export function eliteDefender(): string {
  const x = 110;
  // The mattress lands at 166, 282, and scale 0.84 shrinks its height of 184 to about 155, so it
  // reaches from roughly 205 to 359. The hand follows it in front so that the fist lies on the
  // mattress, and its skinD has to match the skin given to bigKid.
  return figure(
    bigKid({
      x,
      tilt: 3,
      lean: -4,
      skin: "skinD",
      iris: "plum",
      suit: "purple",
      booties: "gold",
      cuffs: "gold",
      mood: "none",
      eyes: "keen",
      brow: 5,
      hat: [
        ...hair.curls("chocolate"),
        ...place(
          [
            part("cushion", cushion(180, 112), "pink", {
              inside: quilting,
              over: dot(0, 0, 9, gold.base),
            }),
          ],
          { y: -110, turn: -4 },
        ),
      ],
      clothes: place([part("chest", cushion(112, 108), "purple", { inside: quilting })], {
        x,
        y: 264,
      }),
      collar: [
        part(
          "scarf",
          `M${x - 58} 176C${x - 26} 196 ${x + 26} 196 ${x + 58} 176C${x + 72} 182 ${x + 72} 206 ${x + 58} 212C${x + 26} 228 ${x - 26} 228 ${x - 58} 212C${x - 72} 206 ${x - 72} 182 ${x - 58} 176Z`,
          "pink",
          {
            inside: stroke(
              [-50, -18, 14, 46].map((dx) => `M${x + dx} 168v60`).join(""),
              white.base,
              8,
            ),
          },
        ),
      ],
      farFoot: [x - 42, 349],
      nearFoot: [x + 44, 349, { bow: -6 }],
      farHand: [x - 72, 268, { shape: "fist", bow: 14, turn: -30 }],
      front: [
        ...place(mattress, { x: x + 56, y: 282, turn: 3, scale: 0.84 }),
        ...hand(1, [x + 18, 288, { shape: "fist", turn: -8 }], "skinD"),
      ],
    }),
    looks.baby,
  );
}
