/*
 * Draws a baby pirate sailing in a bathtub with a toy duck on the look-out, and returns the
 * picture as a string. Hat, brush and duck are lists made on loading around their own origins, and
 * place sets them in position; the tub is a function instead, because its outline is written
 * directly from x. pirate() puts foam, tub and duck in front of the body, in that order, and sends
 * everything through hero to figure.
 */
import { hero } from "../../blocks/baby";
import { dot, fill, outlined, shine, spot, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { bent, limb, oval } from "../../blocks/outlines";
import { EYE, tones } from "../../blocks/tones";
import { duck } from "../../blocks/toys";

/**
 * Read by hat and brush during loading, so it stays above them. In the hat, the dark half handed
 * over as inside runs far past the paper's edge, up to -170 where the hat ends at -150, while the
 * emblem given as over fits within it.
 */
const { gold, mint, night, orange, red, white } = tones;

/** Folded from dark paper; the captain's sign is a duck over crossed spoons. */
const hat: Part[] = [
  part(
    "hat",
    "M-124 -34C-98 -50 -88 -72 -76 -92C-50 -108 -26 -126 0 -150C26 -126 50 -108 76 -92C88 -72 98 -50 124 -34C62 -62 -62 -62 -124 -34Z",
    "night",
    {
      shift: [-8, -8],
      inside: fill("M0 -170L18 -20H140V-170Z", night.shade),
      over:
        stroke("M-110 -46C-62 -70 62 -70 110 -46", gold.base, 8) +
        stroke("M-32 -118L32 -78M32 -118L-32 -78", white.base, 8) +
        [-32, 32].map((x) => spot(x, -118, 9, 8, white.base)).join("") +
        spot(0, -99, 21, 19, gold.base) +
        fill("M-14 -100l-20 6l18 7Z", orange.base) +
        dot(-6, -105, 4.5, EYE),
    },
  ),
];

/** A bath whose stern is higher than its bow. */
const tub = (x: number): Part[] => [
  ...[x - 52, x + 56].map((at) => part("claw", oval(at, 361, 17, 13), "gold", { shift: [-3, -4] })),
  part(
    "tub",
    `M${x - 98} 290C${x - 96} 340 ${x - 74} 362 ${x - 42} 363H${x + 44}C${x + 80} 362 ${x + 96} 322 ${x + 100} 264Q${x + 50} 302 ${x - 98} 290Z`,
    "blue",
    {
      shift: [-12, -8],
      inside: stroke(`M${x - 110} 330Q${x} 346 ${x + 110} 318`, white.base, 9),
      over: shine(`M${x - 80} 308q4 20 15 32`, 8),
    },
  ),
  part("tub-rim", bent([x - 98, 289], [x + 52, 304], [x + 98, 262], [10, 10]).outline, "white", {
    shift: [-2, -4],
  }),
];

/** Quackers, the first mate, keeps a look-out. */
const firstMate: Part[] = [
  ...duck(),
  part("eyepatch", oval(16, -35, 8), "night", {
    inlaid: true,
    over: stroke("M24 -40L31 -46M8 -32L-13 -24", night.line, 4),
  }),
];

/** A back brush for a sabre, held at 0, 0. */
const brush: Part[] = [
  part("handle", limb(0, 18, 0, -62, 6.5), "wood", { shift: [-2, 0] }),
  part("bristles", "M-10 -120L-27 -117Q-32 -92 -27 -66L-10 -62Z", "white", {
    shift: [-2, -3],
    over: stroke("M-27 -106h13M-29 -92h14M-27 -78h13", white.shade, 4),
  }),
  part("brush", limb(0, -118, 0, -62, 11), "wood", { shift: [-3, -2] }),
];

/** Captain Bubbles gives the sign to board. */
export function pirate(): string {
  // The middle line for body and tub alike, since the same value is passed to tub(x). The tub then
  // reaches from 22.5 at the low bow to 220.5 at the high stern.
  const x = 120.5;
  // Each row is an offset from x, a height and a radius. The heights follow the slope of the tub:
  // towards the stern the rim climbs to 262, and the last bubble sits at 268. The first bubble
  // reaches down to 299, below the rim beside it, and so relies on the tub being listed later to
  // hide its lower part. The "as const" keeps each row a fixed set of three numbers for the
  // unpacking.
  const foam = (
    [
      [-34, 280, 19],
      [-6, 288, 15],
      [20, 284, 18],
      [46, 276, 21],
      [70, 268, 15],
    ] as const
  ).map(([dx, y, r]) => part("foam", oval(x + dx, y, r), "white", { shift: [-4, -4] }));
  // The legs are left out and the tub stands where they would be, so it cannot be removed without
  // giving him legs. The earring is one oval drawn twice, first 9 wide in the dark line colour and
  // then 4.5 wide in gold, which leaves a rim of 2.25 on either side. The shirt's five stripes, 24
  // apart from 200 to 296, are joined into a single path. The brush is placed within one unit of
  // the far fist and has to move with it.
  return figure(
    hero({
      x,
      tilt: 5,
      lean: -6,
      skin: "skinD",
      iris: "teal",
      suit: "white",
      noLegs: true,
      mood: "laugh",
      eyes: "keen",
      brow: 4,
      onFace:
        outlined(oval(95, 54, 9, 11), "none", gold.line, 9) +
        outlined(oval(95, 54, 9, 11), "none", gold.base, 4.5),
      hat: place(hat, { turn: 3 }),
      onSuit: stroke(
        [200, 224, 248, 272, 296]
          .map((y) => `M${x - 80} ${y}Q${x} ${y + 14} ${x + 80} ${y}`)
          .join(""),
        red.base,
        11,
      ),
      behind: [
        part(
          "towel",
          `M${x - 20} 188C${x + 20} 230 ${x + 44} 280 ${x + 92} 262C${x + 106} 250 ${x + 94} 238 ${x + 98} 224C${x + 92} 206 ${x + 66} 196 ${x + 36} 184Z`,
          "mint",
          { inside: stroke(`M${x + 82} 204Q${x + 76} 240 ${x + 82} 280`, mint.light, 9) },
        ),
      ],
      collar: [
        part(
          "knot",
          `M${x - 40} 182Q${x} 206 ${x + 40} 182L${x + 44} 196Q${x} 224 ${x - 44} 196Z`,
          "mint",
          { shift: [-2, -4] },
        ),
      ],
      farHand: [x - 82, 238, { shape: "fist", turn: -4, bow: 10 }],
      farHeld: place(brush, { x: x - 83, y: 238, turn: -4, scale: 0.8 }),
      nearHand: [x + 52, 252, { bow: 24, turn: 40 }],
      front: [
        ...foam,
        ...tub(x),
        ...place(firstMate, { x: x - 70, y: 274, scale: 0.7, mirror: true }),
      ],
    }),
    looks.baby,
  );
}
