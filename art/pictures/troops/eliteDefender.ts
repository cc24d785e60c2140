import { bigKid } from "../../blocks/baby";
import { finger } from "../../blocks/limbs";
import { dot, fill, outlined, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { hair } from "../../blocks/headwear";
import { oval, roundRect } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";
import { cushion } from "../../blocks/treats";

const { gold, purple, sky, white } = tones;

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
  return figure(
    bigKid({
      x: 110,
      skin: "skinD",
      suit: "purple",
      booties: "gold",
      mood: "none",
      brow: 4,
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
        x: 110,
        y: 264,
      }),
      farHand: [40, 290],
      nearHand: [160, 280],
      front: [
        part(
          "scarf",
          "M52 176C84 196 136 196 168 176C182 182 182 206 168 212C136 228 84 228 52 212C38 206 38 182 52 176Z",
          "pink",
          { inside: stroke("M60 168v60M92 168v60M124 168v60M156 168v60", white.base, 8) },
        ),
        ...place(mattress, { x: 164, y: 284, turn: 3, scale: 0.86 }),
        ...[272, 290, 308].map((y) => finger(126 - (y - 272) * 0.06, y, "skinD", 12, 9.5)),
      ],
    }),
    looks.baby,
  );
}
