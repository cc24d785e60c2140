import { hero } from "../../blocks/baby";
import { dot, spot, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { hats } from "../../blocks/headwear";
import { EYE, tones } from "../../blocks/tones";
import { block } from "../../blocks/treats";

const { cream, green, white } = tones;

/** A soft spike standing on (x, y). */
const spike = (x: number, y: number, turn: number, size = 1): Part[] =>
  place([part("spike", "M-20 6Q-14 -20 0 -34Q14 -20 20 6Z", "orange", { shift: [-4, -3] })], {
    x,
    y,
    turn,
    scale: size,
  });

/** The hood is the dinosaur's upper jaw. */
const hood: Part[] = [
  ...spike(-58, -100, -32, 1.05),
  ...spike(58, -100, 32, 1.05),
  ...spike(0, -112, 0, 1.08),
  ...hats.hood(
    "green",
    [-52, 52]
      .map(
        (x) =>
          spot(x, -74, 15, 13, white.base) +
          spot(x - 2, -72, 8, 9, EYE) +
          dot(x - 5, -76, 3, "#ffffff") +
          stroke(`M${x - 19} ${x < 0 ? -92 : -84}L${x + 19} ${x < 0 ? -84 : -92}`, green.line, 7),
      )
      .join("") + stroke("M-10 -88v5M10 -88v5", green.line, 6),
  ),
  ...(
    [
      [-74, -14, 24],
      [-44, -40, 14],
      [0, -50, 0],
      [44, -40, -14],
      [74, -14, -24],
    ] as const
  ).flatMap(([x, y, turn]) =>
    place(
      [
        part("tooth", "M-13 -8Q0 -14 13 -8Q8 12 0 14Q-8 12 -13 -8Z", "white", {
          inlaid: true,
          shift: [-2, -2],
        }),
      ],
      { x, y, turn },
    ),
  ),
];

const tail: Part[] = [
  ...spike(204, 292, 30, 0.9),
  ...spike(240, 272, 14, 0.85),
  ...spike(272, 238, -20, 0.7),
  part(
    "tail",
    "M150 268C196 300 250 296 270 246C278 222 296 214 302 226C312 276 262 352 170 342Z",
    "green",
    { shift: [-6, -8] },
  ),
];

/** Rex the Roar-Baby among the ruins of a block tower. */
export function dino(): string {
  const x = 159;
  return figure(
    hero({
      x,
      tilt: -3,
      skin: "skinD",
      suit: "green",
      booties: "green",
      mood: "shout",
      brow: 5,
      noEar: true,
      behind: [
        ...tail,
        ...block(48, 349, 46, "red", "heart"),
        ...block(54, 303, 46, "sky", "star", -4),
        ...block(38, 252, 42, "gold", "moon", -22),
      ],
      onSuit:
        spot(x, 262, 34, 52, cream.base) +
        stroke(
          `M${x - 40} 236q40 12 80 0M${x - 40} 260q40 12 80 0M${x - 40} 284q40 12 80 0`,
          cream.shade,
          5,
        ),
      hat: hood,
      farHand: [76, 214],
      nearHand: [238, 210],
    }),
    looks.baby,
  );
}
