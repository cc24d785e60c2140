import { dot, fill, spot, stroke } from "../../blocks/details";
import { type Part, part, place } from "../../blocks/figure";
import { heart, star } from "../../blocks/marks";
import { hole, limb, oval, roundRect } from "../../blocks/outlines";
import { icing, tower } from "../../blocks/solids";
import { ball, teddy } from "../../blocks/toys";
import { tones } from "../../blocks/tones";
import { block, candy, lollipop } from "../../blocks/treats";

/** Piles of treasure, each on 0, 0. */

const { gold, sky, white } = tones;

/** A wooden engine rolling to the left, 130 wide. */
const engine = (): Part[] => {
  const wheel = (x: number, r: number) =>
    part("wheel", oval(x, -r, r), "gold", {
      shift: [-3, -3],
      over: dot(x, -r, r * 0.36, gold.line),
    });
  return [
    part("chimney", "M-46 -66L-52 -104H-20L-26 -66Z", "night", { shift: [-5, 0] }),
    part("cab", roundRect(10, -112, 54, 92, 10), "blue", {
      over: fill(roundRect(22, -92, 30, 28, 7), sky.light),
    }),
    part("roof", roundRect(2, -124, 70, 20, 10), "red", { shift: [-3, -5] }),
    part("boiler", roundRect(-64, -74, 82, 52, 20), "red", {
      inside: stroke("M-10 -80V-16", gold.base, 9),
    }),
    wheel(-42, 20),
    wheel(2, 20),
    wheel(44, 20),
  ];
};

/** The Lost Toy Pile. */
export const lostToys = (): Part[] => [
  part("rug", oval(0, -44, 150, 44), "sky", {
    shift: [-3, -7],
    inside: `<ellipse cx="0" cy="-48" rx="124" ry="33" fill="none" stroke="${white.base}" stroke-width="9"/>`,
  }),
  ...block(-108, -84, 54, "green", "moon", -8),
  ...block(-96, -134, 46, "gold", "star", 10),
  ...place(teddy(), { x: -32, y: -48, scale: 1.42 }),
  ...place(engine(), { x: 88, y: -30, scale: 0.9 }),
  ...place(ball(), { x: -84, y: -16, scale: 1.3 }),
];

/** A golden cake under white icing, a star on top. */
function dreamCake(x: number, y: number, r: number): Part[] {
  const h = r * 0.72;
  return [
    tower("cake", [x, y, r, h], "gold", {
      inside: stroke(`M${x - r} ${y - h * 0.2}q${r} ${r * 0.9} ${2 * r} 0`, gold.light, r * 0.14),
    }),
    icing(
      "icing",
      [x, y - h, r * 1.04, r * 0.62],
      "white",
      [12, 22, 14, 26, 12].map((drop) => (drop * r) / 50),
    ),
    part("star", star(x, y - h - r * 0.62, r * 0.48), "gold", { shift: [-4, -4] }),
  ];
}

/** The Dream Cake Pile. */
export const dreamCakes = (): Part[] => [
  part("plate", oval(0, -46, 150, 46), "pink", {
    shift: [-4, -9],
    inside: spot(0, -56, 124, 32, tones.pink.light),
  }),
  ...dreamCake(-76, -86, 54),
  ...dreamCake(76, -86, 54),
  ...dreamCake(0, -172, 64),
  ...dreamCake(0, -42, 58),
];

/** A key around 0, 0, its bow upwards, 130 long. */
const key = part(
  "key",
  heart(0, -48, 33) +
    hole(heart(0, -49, 15)) +
    limb(0, -22, 0, 58, 9) +
    roundRect(0, 22, 29, 14, 4) +
    roundRect(0, 44, 24, 14, 4),
  "gold",
);

const KEYS = [
  [4, -206, 5, 1.5],
  [-34, -134, -74, 1.05],
  [46, -126, 106, 1.05],
  [-76, -86, 62, 1.05],
  [84, -84, -58, 1.05],
  [2, -90, 82, 1.05],
  [-88, -38, -98, 1.05],
  [90, -36, 80, 1.05],
  [2, -38, -84, 1.1],
] as const;

/** A heap of keys for which nobody finds the locks. */
export const lostKeys = (): Part[] => [
  part(
    "heap",
    "M-140 -30C-140 -70 -104 -120 -60 -146C-30 -160 30 -160 60 -146C104 -120 140 -70 140 -30C130 -10 70 -4 0 -4C-70 -4 -130 -10 -140 -30Z",
    "purple",
    {
      flat: "shade",
    },
  ),
  ...KEYS.flatMap(([x, y, turn, scale]) => place([key], { x, y, turn, scale })),
];

const HEAP = [
  [-38, -166, "red", 20],
  [38, -168, "white", -30],
  [-78, -114, "blue", -50],
  [0, -120, "red", 60],
  [80, -112, "blue", 24],
  [-104, -52, "white", 10],
  [-34, -64, "blue", -36],
  [40, -62, "white", 40],
  [108, -50, "red", -16],
  [-68, -34, "red", 30],
  [2, -34, "white", -12],
  [70, -34, "blue", 0],
] as const;

/** The Candy Heap in red, white and blue. */
export const candyHeap = (): Part[] => [
  ...lollipop(-44, -170, 84, 42, "blue"),
  ...lollipop(48, -170, 68, 40, "red"),
  ...HEAP.flatMap(([x, y, tone, turn]) => [
    ...candy(x, y, 37, tone, turn),
    ...(tone === "white"
      ? [part("star", star(x, y, 23, turn), "red", { inlaid: true, shift: [-3, -3] })]
      : []),
  ]),
];
