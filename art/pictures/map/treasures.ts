/*
 * Builds four heaps of treasure, each as a flat list of parts running from back to front, so a
 * later part lies over an earlier one: the basket follows the keys and hides their lower ends, and
 * the front cake comes last. Heights are negative upwards from a foot near y 0. The engine and the
 * keys are drawn around their own origin and then moved, turned and scaled with place, while a
 * cake works out its pieces directly from the spot and radius it is given.
 */
import { dot, fill, spot, stroke } from "../../blocks/details";
import { type Part, part, place } from "../../blocks/figure";
import { heart, star } from "../../blocks/marks";
import { hole, limb, oval, roundRect } from "../../blocks/outlines";
import { icing, tower } from "../../blocks/solids";
import { ball, teddy } from "../../blocks/toys";
import { type Tone, tones } from "../../blocks/tones";
import { balloon, block, candy, lollipop } from "../../blocks/treats";

/** Piles of treasure, each on 0, 0. */

const { gold, sky, white } = tones;

/** A wooden engine rolling to the left, 130 wide. */
const engine = (): Part[] => {
  // The centre lies one radius above y 0, so a wheel of any size touches the ground: wheel(2, 20)
  // is centred at (2, -20) and spans y -40 to 0, with a hub of radius 7.2.
  const wheel = (x: number, r: number) =>
    part("wheel", oval(x, -r, r), "gold", {
      shift: [-3, -3],
      over: dot(x, -r, r * 0.36, gold.line),
    });
  // The order hides the joints. The chimney's foot at y -66 sinks behind the boiler, whose top is
  // at -74, the roof overlaps the top of the cab, and the wheels come last to cover the lower
  // edges of both bodies.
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
  ...balloon(26, -96, 34, 36, "pink"),
  ...place(teddy(), { x: -32, y: -40, scale: 1.28 }),
  ...place(engine(), { x: 88, y: -30, scale: 0.9 }),
  ...place(ball(), { x: -84, y: -16, scale: 1.3 }),
];

/** A golden cake under white icing, a star on top. */
function dreamCake(x: number, y: number, r: number): Part[] {
  // The cake's height follows from its radius, and icing and star are stacked on that. With y -42
  // and r 58, h is 41.76, the icing sits at -83.76 and the star's centre at about -119.7. The
  // drops are sized for a radius of 50 and grow with r, so 12 becomes 13.92.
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

/** A key around 0, 0, its bow upwards, 150 long. */
const key = (tone: Tone): Part =>
  part(
    "key",
    heart(0, -50, 38) +
      hole(heart(0, -52, 16)) +
      limb(0, -18, 0, 66, 11) +
      roundRect(0, 20, 34, 17, 5) +
      roundRect(0, 46, 28, 17, 5),
    tone,
    { shift: [-7, -7] },
  );

/** Worn pale. */
const paleGold: Tone = { ...gold, base: gold.light, shade: gold.base };

/** A basket of keys for which nobody finds the locks. */
export const lostKeys = (): Part[] => [
  part("inside", oval(0, -112, 122, 34), "wood", { flat: "line" }),
  ...place([key(paleGold)], { x: -70, y: -172, turn: -20, scale: 1.42 }),
  ...place([key(paleGold)], { x: 70, y: -166, turn: 20, scale: 1.42, mirror: true }),
  ...place([key(gold)], { x: -2, y: -190, scale: 1.78 }),
  part("basket", "M-128 -112Q0 -50 128 -112L110 -22Q0 22 -110 -22Z", "wood", {
    shift: [-16, -6],
    inside:
      stroke("M-124 -76Q0 -14 124 -76M-118 -44Q0 18 118 -44", tones.wood.shade, 9) +
      stroke("M-72 -100L-62 20M-24 -86L-20 20M24 -86L20 20M72 -100L62 20", tones.wood.shade, 7),
  }),
  part(
    "brim",
    "M-138 -122Q0 -58 138 -122Q146 -104 134 -96Q0 -36 -134 -96Q-146 -104 -138 -122Z",
    "biscuit",
    { shift: [-5, -6] },
  ),
];

/**
 * Rows hold x, y, tone and turn. A white candy gets its red star straight after it, at the same
 * spot and turn, so a candy in a later row can cover both. Without "as const" the rows would widen
 * to mixed arrays, and the tones would no longer be exact names.
 */
const HEAP = [
  [-54, -148, "red", 20],
  [56, -146, "blue", -24],
  [-94, -62, "white", 10],
  [96, -60, "white", -16],
  [0, -72, "red", 34],
  [-48, -38, "blue", -30],
  [50, -38, "red", 8],
] as const;

/** The Candy Heap in red, white and blue. */
export const candyHeap = (): Part[] => [
  ...lollipop(0, -150, 104, 56, "blue"),
  ...HEAP.flatMap(([x, y, tone, turn]) => [
    ...candy(x, y, 50, tone, turn),
    ...(tone === "white"
      ? [part("star", star(x, y, 31, turn), "red", { inlaid: true, shift: [-3, -3] })]
      : []),
  ]),
];
