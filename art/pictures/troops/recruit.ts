/*
 * Assembles the crawling baby part by part instead of going through trooper, so the order of the
 * list settles what covers what, from the feet at the back to the near hand in front. Positions
 * are offsets from one centre x.
 */
import { dot, fill, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { head } from "../../blocks/head";
import { hats } from "../../blocks/headwear";
import { arm, hand } from "../../blocks/limbs";
import { star } from "../../blocks/marks";
import { limb, oval } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";
import { plaster } from "../../blocks/treats";

const { chocolate, gold, skinB, white } = tones;

/** Held at 0, 0. */
const rattle: Part[] = [
  part("rattle-stick", limb(0, 20, 0, -30, 6), "white", { shift: [-2, -2] }),
  part("rattle", oval(0, -46, 24), "red", {
    inside: fill("M-30 -56Q0 -40 30 -56V-42Q0 -26 -30 -42Z", white.base),
    over: fill(star(0, -43, 12), gold.base) + dot(-9, -61, 4, "#ffffff"),
  }),
];

/** The Crawler, up on his knees: the march can begin. */
export function recruit(): string {
  const x = 107;
  // Shared by head and saucepan, so the pan keeps its seat when the head moves or turns.
  const headAt = { x, y: 188, scale: 0.85, turn: -4 };
  // The sleeves take the skin's colour, which makes the arms look bare. Without as const, the suit
  // would widen to string and the sleeve to number[] instead of a fixed pair.
  const bare = { suit: "skinB", sleeve: [16, 13] } as const;
  // dx counts from the centre: -42 and 42 put the knees at 65 and 149, and the plaster at x + 42
  // lands on the second.
  const knee = (dx: number) => part("knee", oval(x + dx, 351, 25, 23), "skinB");
  const toes = (dx: number) =>
    part("foot", oval(x + dx, 360, 17, 14), "skinB", { shift: [-4, -4] });
  // The far arm comes before the tummy, but its fist waits until after the rattle so that it
  // closes over the stick. The nappy follows the tummy to cover its lower edge, and the knees
  // follow the nappy.
  return figure(
    [
      toes(-70),
      toes(72),
      ...arm(-1, [x - 30, 276], [x - 72, 280, { bow: 8 }], bare),
      part(
        "tummy",
        `M${x - 37} 250C${x - 58} 280 ${x - 62} 318 ${x - 52} 342C${x - 31} 356 ${x + 31} 356 ${x + 52} 342C${x + 62} 318 ${x + 58} 280 ${x + 37} 250Z`,
        "skinB",
        { over: stroke(`M${x - 8} 296q5 6 10 0`, skinB.line, 4.5) },
      ),
      part(
        "nappy",
        `M${x - 61} 308C${x - 25} 324 ${x + 25} 324 ${x + 61} 308C${x + 69} 336 ${x + 59} 360 ${x + 39} 371H${x - 39}C${x - 59} 360 ${x - 69} 336 ${x - 61} 308Z`,
        "white",
        { over: dot(x - 44, 322, 6, gold.base) + dot(x + 44, 322, 6, gold.base) },
      ),
      knee(-42),
      knee(42),
      plaster(x + 42, 349, 0.3, -25),
      ...head(headAt, {
        skin: "skinB",
        iris: "brown",
        mood: "dummy",
        brow: 3,
        onFace: stroke("M-22 -62q-4 18 10 22q10 0 8 -8", chocolate.base, 7),
      }),
      ...place(hats.saucepan(96, -190), headAt),
      ...place(rattle, { x: x - 73, y: 278, turn: -4, scale: 0.84 }),
      ...hand(-1, [x - 73, 280, { shape: "fist", turn: -10 }], "skinB"),
      ...arm(1, [x + 34, 276], [x + 76, 306, { bow: 8 }], bare),
      ...hand(1, [x + 76, 306], "skinB"),
    ],
    looks.baby,
  );
}
