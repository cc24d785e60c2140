import { hero } from "../../blocks/baby";
import { dot, fill, outlined, shine, spot, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { bent, limb, oval } from "../../blocks/outlines";
import { EYE, tones } from "../../blocks/tones";
import { duck } from "../../blocks/toys";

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
  ...[x - 58, x + 68].map((at) => part("claw", oval(at, 360, 18, 14), "gold", { shift: [-3, -4] })),
  part(
    "tub",
    `M${x - 108} 288C${x - 106} 340 ${x - 80} 362 ${x - 44} 363H${x + 50}C${x + 92} 362 ${x + 116} 322 ${x + 122} 256Q${x + 60} 300 ${x - 108} 288Z`,
    "blue",
    {
      shift: [-12, -8],
      inside: stroke(`M${x - 120} 330Q${x} 346 ${x + 130} 318`, white.base, 9),
      over: shine(`M${x - 88} 308q4 20 16 32`, 8),
    },
  ),
  part("tub-rim", bent([x - 110, 287], [x + 62, 304], [x + 124, 254], [10, 10]).outline, "white", {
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
  const x = 160;
  const foam = (
    [
      [-66, 282, 18],
      [-40, 276, 23],
      [-8, 286, 17],
      [22, 284, 18],
      [50, 276, 22],
      [80, 268, 16],
      [96, 252, 11],
    ] as const
  ).map(([dx, y, r]) => part("foam", oval(x + dx, y, r), "white", { shift: [-4, -4] }));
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
          `M${x - 20} 188C${x + 20} 230 ${x + 50} 280 ${x + 118} 262C${x + 136} 250 ${x + 118} 238 ${x + 126} 222C${x + 122} 204 ${x + 80} 196 ${x + 36} 184Z`,
          "mint",
          { inside: stroke(`M${x + 108} 200Q${x + 98} 240 ${x + 106} 280`, mint.light, 9) },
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
      farHand: [x - 100, 196, { shape: "fist", turn: -12, bow: 8 }],
      farHeld: place(brush, { x: x - 99, y: 198, turn: -12 }),
      nearHand: [x + 52, 252, { bow: 24, turn: 40 }],
      front: [
        ...foam,
        ...tub(x),
        ...place(firstMate, { x: x - 100, y: 268, scale: 0.84, mirror: true }),
      ],
    }),
    looks.baby,
  );
}
