import { hero } from "../../blocks/baby";
import { dot, fill, shine, spot, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place, plug } from "../../blocks/figure";
import { limb, oval } from "../../blocks/outlines";
import { EYE, tones } from "../../blocks/tones";
import { duck } from "../../blocks/toys";

const { gold, night, orange, red, white } = tones;

/** Folded from dark paper; the captain's sign is a duck over crossed spoons. */
const hat: Part[] = [
  part(
    "hat",
    "M-118 -34C-92 -52 -84 -72 -72 -92C-48 -110 -24 -128 0 -152C24 -128 48 -110 72 -92C84 -72 92 -52 118 -34C60 -62 -60 -62 -118 -34Z",
    "night",
    {
      shift: [-8, -8],
      inside: fill("M0 -170L18 -20H140V-170Z", night.shade),
      over:
        stroke("M-106 -46C-60 -70 60 -70 106 -46", white.base, 8) +
        stroke("M-30 -118L30 -80M30 -118L-30 -80", white.base, 7) +
        [-30, 30].map((x) => spot(x, -118, 8, 7, white.base)).join("") +
        spot(0, -100, 19, 17, gold.base) +
        fill("M-14 -100l-18 5l16 7Z", orange.base) +
        dot(-5, -105, 4, EYE),
    },
  ),
];

const tub: Part[] = [
  ...[54, 186].map((x) => part("claw", oval(x, 360, 18, 14), "gold", { shift: [-3, -4] })),
  part("tub", "M20 284H220C220 330 204 360 168 362H72C36 360 20 330 20 284Z", "blue", {
    shift: [-12, -8],
    over: shine("M42 308q4 22 18 34", 8),
  }),
  part("tub-rim", limb(22, 284, 218, 284, 10), "white", { shift: [-2, -4] }),
];

const foam = (
  [
    [46, 268, 16],
    [72, 260, 20],
    [100, 268, 15],
    [142, 270, 13],
  ] as const
).map(([x, y, r]) => part("foam", oval(x, y, r), "white", { shift: [-4, -4] }));

/** Quackers, the first mate. */
const firstMate = place(
  [
    ...duck(),
    part("eyepatch", oval(16, -35, 8), "night", {
      inlaid: true,
      over: stroke("M24 -40L31 -46M8 -32L-13 -24", night.line, 4),
    }),
  ],
  { x: 186, y: 270, scale: 0.85, mirror: true },
);

const brush: Part[] = [
  part("handle", limb(48, 246, 38, 160, 6), "wood", { shift: [-2, 0] }),
  part("bristles", "M30 104L14 106Q10 132 16 160L34 158Z", "white", {
    shift: [-2, -3],
    over: stroke("M14 118h14M13 132h14M14 146h14", white.shade, 4),
  }),
  part("brush", limb(31, 106, 36, 160, 9), "wood", { shift: [-2, -2] }),
];

/** Captain Bubbles: a back brush for a sabre. */
export function pirate(): string {
  const x = 120.5;
  return figure(
    hero({
      x,
      tilt: 3,
      skin: "skinD",
      suit: "white",
      noLegs: true,
      mood: "grin",
      brow: 3,
      hat,
      onSuit: stroke([196, 222, 248, 274].map((y) => `M40 ${y}H200`).join(""), red.base, 12),
      behind: [plug(46, 93, 5), plug(62, 233, 3)],
      farHand: [44, 218],
      farHeld: brush,
      nearHand: [176, 252],
      front: [...foam, ...firstMate, ...tub],
    }),
    looks.baby,
  );
}
