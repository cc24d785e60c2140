import { bigKid, finger } from "../../blocks/baby";
import { dot, fill, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { hair } from "../../blocks/headwear";
import { roundRect } from "../../blocks/outlines";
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

const mattress: Part[] = [
  part("mattress", roundRect(-42, -86, 84, 172, 18), "white", {
    inside: fill("M-30 -90h14v180h-14ZM-2 -90h14v180h-14ZM26 -90h14v180h-14Z", sky.base),
    over: [-56, 0, 56].map((y) => dot(-9, y, 6, gold.base) + dot(19, y, 6, gold.base)).join(""),
  }),
  part("trim", roundRect(-46, -92, 92, 16, 8), "gold"),
  part("trim", roundRect(-46, 76, 92, 16, 8), "gold"),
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
        ...place(mattress, { x: 166, y: 284, turn: 4, scale: 0.92 }),
        ...[272, 290, 308].map((y) => finger(129 - (y - 272) * 0.06, y, "skinD", 12, 9.5)),
      ],
    }),
    looks.baby,
  );
}
