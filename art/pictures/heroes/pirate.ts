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
    "M-116 -40C-104 -70 -84 -80 -70 -84C-62 -124 -34 -146 0 -146C34 -146 62 -124 70 -84C84 -80 104 -70 116 -40C60 -62 -60 -62 -116 -40Z",
    "night",
    {
      shift: [-10, -8],
      over:
        stroke("M-108 -48C-60 -72 60 -72 108 -48", white.base, 8) +
        stroke("M-30 -122L30 -84M30 -122L-30 -84", white.base, 7) +
        [-30, 30].map((x) => spot(x, -122, 8, 7, white.base)).join("") +
        spot(0, -104, 19, 17, gold.base) +
        fill("M-14 -104l-18 5l16 7Z", orange.base) +
        dot(-5, -109, 4, EYE),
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
