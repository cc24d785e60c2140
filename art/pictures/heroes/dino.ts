/*
 * Draws a baby in a dinosaur suit among toy blocks and returns the picture as a string. One spike
 * shape, standing on a given point, serves both the hood and the tail, with size and turn changed
 * for each place. The hood, with its eyes and teeth, is made once on loading in head numbers;
 * tail, blocks, belly and claws are laid out from x inside dino(). Everything goes through hero
 * and then figure.
 */
import { hero } from "../../blocks/baby";
import { dot, spot, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { hats } from "../../blocks/headwear";
import { EYE, tones } from "../../blocks/tones";
import { block } from "../../blocks/treats";

/**
 * The hood reads these tones on loading, so they come first. Its heavy lids are drawn in
 * green.line and slope down towards the middle: the left one goes from (-73, -94) to (-31, -84),
 * the right one from (31, -84) to (73, -94).
 */
const { cream, grass, green, white } = tones;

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
  ...spike(98, -52, 62, 0.95),
  ...hats.hood(
    "green",
    [-52, 52]
      .map(
        (x) =>
          spot(x, -74, 17, 15, white.base) +
          spot(x - 2, -72, 9, 10, EYE) +
          dot(x - 5, -77, 3.6, "#ffffff") +
          stroke(`M${x - 21} ${x < 0 ? -94 : -84}L${x + 21} ${x < 0 ? -84 : -94}`, green.line, 8),
      )
      .join("") +
      stroke("M-10 -88v5M10 -88v5", green.line, 6) +
      dot(-100, -30, 8, grass.light) +
      dot(-106, -6, 5, grass.light) +
      dot(100, -24, 8, grass.light),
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

/** A paw with three soft claws over the hand at (x, y). */
const claws = (x: number, y: number, turn: number): Part[] =>
  place(
    [
      ...[-13, 0, 13].map((dx) =>
        part("claw", `M${dx - 8} -8Q${dx - 8} -25 ${dx} -27Q${dx + 8} -25 ${dx + 8} -8Z`, "cream", {
          shift: [-2, -2],
        }),
      ),
      part("paw", "M-23 -2C-25 -18 25 -18 23 -2C26 14 14 23 0 23C-14 23 -26 14 -23 -2Z", "green", {
        shift: [-4, -5],
      }),
    ],
    { x, y, turn },
  );

/** Rex the Roar-Baby, and what was a tower a moment ago. */
export function dino(): string {
  // The middle line, with much on both sides of it: the tail reaches x + 142, which is 301, and
  // the farthest block is placed at x - 123, which is 36.
  const x = 159;
  // The spikes come before the tail in the list, so the tail covers their feet, which reach 6
  // units below the point they stand on before scaling. They shrink from 0.9 to 0.7 towards the
  // tip, and their turns follow its curve.
  const tail = [
    ...spike(x + 58, 296, 30, 0.9),
    ...spike(x + 90, 278, 14, 0.85),
    ...spike(x + 114, 246, -20, 0.7),
    part(
      "tail",
      `M${x + 6} 266C${x + 44} 304 ${x + 94} 298 ${x + 112} 252C${x + 120} 228 ${x + 136} 222 ${x + 142} 234C${x + 150} 284 ${x + 104} 348 ${x + 20} 326Z`,
      "green",
      { shift: [-6, -8] },
    ),
  ];
  // Claws are placed apart from the hands, 2 units further out and 3 higher: the near hand is at
  // (x + 96, 186), its claws at (x + 98, 183). The far foot, at 307, is 42 above the near one and
  // goes with the red block below it. The belly lines run from x - 32 to x + 25, so their middle
  // nearly matches the pale patch centred on x - 4.
  return figure(
    hero({
      x,
      tilt: 6,
      lean: -8,
      skin: "skinD",
      iris: "green",
      suit: "green",
      booties: "green",
      mood: "laugh",
      eyes: "keen",
      brow: 5,
      noEar: true,
      behind: [
        ...tail,
        ...block(x - 76, 352, 42, "red", "heart", 4),
        ...block(x - 123, 351, 40, "gold", "moon", -12),
        ...block(x - 112, 303, 36, "sky", "star", 24),
      ],
      onSuit:
        spot(x - 4, 256, 34, 56, cream.base) +
        stroke(
          [218, 238, 258, 278, 298].map((y) => `M${x - 32} ${y}q28 10 57 0`).join(""),
          cream.shade,
          5,
        ),
      hat: hood,
      farFoot: [x - 66, 307, { turn: 12, bow: -8 }],
      nearFoot: [x + 34, 349],
      farHand: [x - 92, 190, { bow: 14 }],
      nearHand: [x + 96, 186, { bow: 14 }],
      front: [...claws(x - 94, 187, -20), ...claws(x + 98, 183, 20)],
    }),
    looks.baby,
  );
}
