/*
 * Defines eight island themes as records of colours, ready-made parts and drawing functions.
 * Trees, low things and floating things are built once, when the module loads, while scatter, folk
 * and carpet run only when a picture asks for them. The folk functions all work alike: they build
 * a figure and its props round 0, 0 and join the strings from back to front. That order decides
 * what hides the lower end of a figure without legs. THEMES fixes the sequence in which the
 * islands are looked up.
 */
import { trooper } from "../../blocks/baby";
import { dot, fill, spot, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { hair } from "../../blocks/hair";
import { hats } from "../../blocks/headwear";
import { star } from "../../blocks/marks";
import { limb, oval, roundRect } from "../../blocks/outlines";
import type { Point } from "../../blocks/path";
import { daisy, lily, MEADOW, type Soil, tuft } from "../../blocks/scenery";
import { dome } from "../../blocks/solids";
import { PAVING, tones } from "../../blocks/tones";
import { bucket, duck, fish, frog, paperBoat } from "../../blocks/toys";
import { cookie, lollipop } from "../../blocks/treats";
import { berryBush, flowers, rocks, toadstools } from "../decor/ground";
import { autumnTree, broad, redTree, slim } from "../decor/trees";
import { sitting, standing } from "./folk";
import {
  blocks,
  candyCane,
  gumdrops,
  lollipopTree,
  palm,
  reeds,
  ringTower,
  snail,
  snowballs,
  snowFir,
} from "./growth";

/** What tells one small island from the next. Their outline and their plots are the same. */
export interface Theme {
  /**
   * Also supplies the shadow colour under the plots and the growth, not just the colours of the
   * land itself.
   */
  soil: Soil;
  /**
   * Painted as stacked ellipses: edge lowest, base over it, and stone as the smaller patch on top.
   */
  plot: { base: string; edge: string; stone: string };
  /** 300 high; behind the first two plots, between them, and at the far end. */
  trees: [Part[], Part[], Part[]];
  /** Laid over the whole ground, round the island's centre. */
  carpet?: (centre: Point) => string;
  /** 300 wide; low things at the island's edges. */
  low: Part[];
  /** Flat on the ground at each of some places. */
  scatter: (x: number, y: number, i: number) => string;
  /** Who lives here, standing round 0, 0 in the clearing at the front. */
  folk: () => string;
  /** In the free water. */
  afloat: Part[];
}

/**
 * Places the parts and turns them into a finished string, so the result can be joined with fills
 * and spots by a plain plus. Without further arguments the parts stay where they were drawn.
 */
const drawn = (parts: readonly Part[], x = 0, y = 0, scale = 1, turn = 0) =>
  figure(place(parts, { x, y, scale, turn }), looks.plant);

/**
 * The three trees are matched by index to three fixed places of different scale, so their order
 * matters.
 */
const beach: Theme = {
  soil: {
    top: "#ffe0a0",
    rim: "#fff3cf",
    lip: "#dfae62",
    cliff: ["#c48a50", "#dcae6c", "#f0cb8e"],
    shadow: "#a06c2c",
  },
  plot: { base: "#efc07c", edge: "#c98f4c", stone: "#f8d79d" },
  trees: [palm(), slim("lime"), palm()],
  low: rocks(true),
  // Three ornaments take turns by index. With seven places, 0, 3 and 6 get a star, 1 and 4 a pink
  // fan, 2 and 5 a ripple. The ripple starts 24 to the left and is 48 long, which centres it on x.
  scatter: (x, y, i) =>
    i % 3 === 0
      ? fill(star(x, y, 13, 20), "#ff8f6b")
      : i % 3 === 1
        ? fill(`M${x - 10} ${y + 4}A10 9 0 0 1 ${x + 10} ${y + 4}L${x} ${y + 9}Z`, "#ffb3d1")
        : stroke(`M${x - 24} ${y}q12 -7 24 0t24 0`, "#f3c77c", 5),
  folk: () => {
    const baby = trooper({
      x: 0,
      skin: "skinC",
      suit: "sky",
      mood: "grin",
      eyes: "happy",
      noLegs: true,
      hat: hair.curls("chocolate"),
      farHand: [-56, 290],
      nearHand: [58, 296],
    });
    // Two stripes leave one point above the pole at x 34 and end 30 to either side of it. They are
    // open curves, so without the empty fill their insides would be painted as well.
    const parasol = dome("parasol", [34, -78, 58, 40], "red", {
      inside: `<path d="M34 -130C10 -110 4 -80 4 -50M34 -130C60 -110 64 -80 64 -50" stroke="#fffaf0" stroke-width="15" fill="none"/>`,
    });
    // Cloth first, then pole and parasol, then the baby in front of them, and the bucket nearest.
    // The parasol follows the pole in its list and so covers the pole's upper end.
    return (
      fill("M-44 6L16 -16L56 2L-6 26Z", tones.blue.light) +
      fill("M-34 2L26 -20L34 -16L-24 7Z", "#fff") +
      drawn([part("pole", limb(34, -4, 34, -82, 3.5), "white", { shift: [-1, 0] }), parasol]) +
      sitting(baby, 4, 6) +
      drawn(bucket(), -44, 18, 0.8)
    );
  },
  afloat: duck(),
};

/**
 * The overrides must follow the spread, or MEADOW's own colours would win. Whatever is not named
 * here keeps the meadow's value.
 */
const autumn: Theme = {
  soil: { ...MEADOW, top: "#e2cb58", rim: "#f9ea9f", lip: "#a58328", shadow: "#7a5412" },
  plot: PAVING,
  trees: [redTree(), slim("gold"), autumnTree()],
  low: toadstools(true),
  // Three leaves form a single path and therefore share one colour, picked by the index modulo 3.
  scatter: (x, y, i) =>
    fill(
      oval(x, y, 8, 5) + oval(x + 20, y + 8, 7, 4.5) + oval(x - 14, y + 12, 7, 4.5),
      ["#ef5a3c", "#ff9a3c", "#b86a2a"][i % 3],
    ),
  folk: () => {
    const baby = trooper({
      x: 0,
      skin: "skinA",
      iris: "green",
      suit: "red",
      mood: "shout",
      noLegs: true,
      hat: hats.hood("orange"),
      noEar: true,
      farHand: [-88, 170, { shape: "up", turn: -14 }],
      nearHand: [88, 170, { shape: "up", turn: 14 }],
    });
    // The five spots stand at x -44, -22, 0, 22 and 44, and alternate between 6 above and 6 below
    // the middle line.
    const pile = part(
      "leaves",
      "M-64 14C-72 -8 -52 -16 -46 -16C-38 -34 -18 -28 -12 -24C0 -38 22 -32 26 -22C42 -32 56 -18 54 -10C72 -6 70 14 58 18Q0 30 -64 14Z",
      "orange",
      {
        inside: ["#ef5a3c", "#ffc83d", "#ef5a3c", "#ffc83d", "#ef5a3c"]
          .map((color, i) => spot(-44 + i * 22, i % 2 ? 6 : -6, 10, 6, color))
          .join(""),
      },
    );
    // The pile is painted over the baby, who is set higher, so the figure seems to sit deep in the
    // leaves.
    return spot(6, 20, 72, 18, "#6b4a14", 0.25) + sitting(baby, 0, -10) + drawn([pile], 0, 6);
  },
  afloat: paperBoat("orange"),
};

const blossom: Theme = {
  soil: { ...MEADOW, top: "#93d67c", rim: "#cff3b4", lip: "#4f9a55" },
  plot: PAVING,
  trees: [broad("pink"), slim("white"), broad("pink")],
  low: flowers(true),
  // The four even places get loose petals and the three odd ones a daisy.
  scatter: (x, y, i) =>
    i % 2
      ? daisy(x, y, "#fff")
      : fill(oval(x, y, 7, 4) + oval(x + 18, y + 9, 6, 4) + oval(x - 15, y + 8, 6, 4), "#ffc9de"),
  folk: () => {
    // Hair and flowers are two part lists merged into one; the flowers come second so that they
    // lie on the hair.
    const baby = trooper({
      x: 0,
      skin: "skinB",
      suit: "white",
      mood: "smile",
      eyes: "happy",
      noLegs: true,
      hat: [...hair.parted("chocolate"), ...hats.flowers()],
      farHand: [-50, 280],
      nearHand: [52, 292],
    });
    // The second path holds two bands across the purple blanket, and its opacity of 0.7 lets some
    // of the purple through.
    return (
      fill("M-60 4L0 -24L62 4L0 32Z", tones.purple.light) +
      fill("M-60 4L-40 -5L20 23L0 32ZM0 -24L62 4L42 13L-18 -16Z", "#fff", 0.7) +
      sitting(baby, -8, 8) +
      drawn(cup(), 38, 10)
    );
  },
  afloat: place(lily(), { scale: 0.7, y: 8 }),
};

/**
 * The handle is a ring round x 17 that reaches inward to x 8. The cup's side is at 16 and is
 * painted later, so it hides the inner part. Being called only from folk, this may stand below the
 * theme that uses it.
 */
const cup = (): Part[] => [
  part("handle", oval(17, -12, 9), "pink"),
  part("cup", "M-16 -24H16Q16 0 0 0Q-16 0 -16 -24Z", "pink", { shift: [-5, -3] }),
];

const snow: Theme = {
  soil: {
    top: "#eef5fc",
    rim: "#ffffff",
    lip: "#bdd4e8",
    cliff: ["#7f9cbb", "#a9c3db", "#cfe0ef"],
    shadow: "#5c80a6",
  },
  plot: { base: "#cddcea", edge: "#94afc8", stone: "#e0eaf4" },
  trees: [snowFir(), snowFir(), snowFir()],
  low: snowballs(),
  // Odd places get one flat patch, even ones a pair of small dots.
  scatter: (x, y, i) =>
    i % 2
      ? spot(x, y, 34, 11, "#dbe8f4")
      : dot(x, y, 6, "#cfe0ef") + dot(x + 20, y + 6, 5, "#cfe0ef"),
  folk: () => {
    const baby = trooper({
      x: 0,
      skin: "skinD",
      iris: "amber",
      suit: "red",
      mood: "shout",
      noLegs: true,
      hat: hats.hood("red"),
      noEar: true,
      farHand: [-84, 180, { shape: "up", turn: -14 }],
      nearHand: [62, 290],
    });
    // The seat follows the runner so that it lies on top of it.
    const sledge = [
      part("runner", "M-62 2C-70 -14 -54 -22 -50 -12L-40 4H56V13H-46Q-58 13 -62 2Z", "gold", {
        shift: [-2, -3],
      }),
      part("seat", roundRect(-46, -14, 100, 13, 6), "blue", { shift: [-2, -4] }),
    ];
    // The sledge is painted after the baby, which puts its near side in front of the figure.
    return spot(4, 14, 70, 13, "#8fa9c4", 0.5) + sitting(baby, 8, -4) + drawn(sledge);
  },
  afloat: fish("blue"),
};

const sweets: Theme = {
  soil: {
    top: "#ffc4da",
    rim: "#ffe6f0",
    lip: "#f07fa8",
    cliff: ["#6f4328", "#fff0d2", "#a86a3c"],
    shadow: "#a03c68",
  },
  plot: { base: tones.biscuit.base, edge: tones.biscuit.shade, stone: tones.biscuit.light },
  trees: [lollipopTree("purple"), candyCane(), lollipopTree("blue")],
  low: gumdrops(),
  // The second colour list is the first one rotated by a step, so the two strokes at one place
  // never match: place 0 gets white and blue, place 1 yellow and white, place 2 blue and yellow.
  scatter: (x, y, i) =>
    stroke(`M${x - 7} ${y + 3}l14 -6`, ["#fff", "#ffc83d", "#8fdcf6"][i % 3], 7) +
    stroke(`M${x + 16} ${y + 10}l10 8`, ["#8fdcf6", "#fff", "#ffc83d"][i % 3], 7),
  folk: () => {
    // The lollipop is placed at the same x as the far hand, -78. Moving the hand means moving the
    // sweet as well.
    const baby = trooper({
      x: 0,
      skin: "skinA",
      suit: "mint",
      mood: "tongue",
      eyes: "happy",
      noLegs: true,
      hat: hair.bun("gold"),
      farHand: [-78, 250, { shape: "fist" }],
      farHeld: place(lollipop(0, 0, 130, 50, "red"), { x: -78, y: 300 }),
      nearHand: [56, 290],
    });
    // Here the seat goes before the baby, unlike the leaves or the sledge, because the figure sits
    // on top of it and not inside.
    return spot(6, 14, 56, 20, "#8e2f5a", 0.3) + drawn([cookieSeat()]) + sitting(baby, 0, 2);
  },
  afloat: [
    part("ring", `${oval(0, -10, 46, 24)}`, "biscuit", { shift: [-4, -6] }),
    part("icing", oval(0, -14, 40, 18), "pink", {
      shift: [-4, -4],
      inside:
        stroke("M-26 -16l8 -5M6 -26l9 2M20 -10l8 -4M-12 -4l8 3", "#fff", 5) +
        spot(0, -12, 14, 6, "#3a9cc6"),
    }),
  ],
};

/**
 * Flattens a round cookie so that it lies on the ground. place returns a list, and the index takes
 * out its single part, which folk wraps in a list again.
 */
const cookieSeat = () => place([cookie(0, 0, 52)], { y: 6, squash: 0.46 })[0];

const mushrooms: Theme = {
  soil: { ...MEADOW, top: "#6fb878", rim: "#a6e0a0", lip: "#2f6e4a" },
  plot: PAVING,
  trees: [toadstools(true), slim("pine"), toadstools(true)],
  low: rocks(true),
  // Even places get two small mushrooms 18 apart. Each cap is 20 wide, so the second overlaps the
  // first by 2 and stands in front of it.
  scatter: (x, y, i) =>
    i % 2
      ? tuft(x, y, 1.1, "#3f8a56")
      : [0, 18]
          .map(
            (dx) =>
              stroke(`M${x + dx} ${y + 8}v-8`, "#fff3d8", 6) +
              fill(`M${x + dx - 10} ${y}a10 9 0 0 1 20 0Z`, "#ff9a3c"),
          )
          .join(""),
  folk: () => {
    // This figure keeps its legs and wears booties, which is why it is set down with standing and
    // not with sitting.
    const gnome = trooper({
      x: 0,
      skin: "skinB",
      iris: "teal",
      suit: "blue",
      mood: "smile",
      booties: "wood",
      hat: hats.wizard("red"),
      farHand: [-58, 296],
      nearHand: [88, 190, { shape: "up", turn: 18 }],
    });
    return (
      standing(gnome, -18, 14) + spot(44, 18, 30, 8, "#1c4a30", 0.35) + drawn(snail(), 42, 18, 0.5)
    );
  },
  afloat: paperBoat("green"),
};

const pond: Theme = {
  soil: MEADOW,
  plot: PAVING,
  trees: [slim("lime"), reeds(), broad("green")],
  low: berryBush(),
  // An even index gives a tuft of grass, an odd one a yellowish daisy.
  scatter: (x, y, i) => (i % 2 ? daisy(x, y, "#ffe27a") : tuft(x, y, 1.1)),
  folk: () => {
    // The rod is a tapering limb in the figure's own coordinates, so it moves along with the
    // angler.
    const angler = trooper({
      x: 0,
      skin: "skinD",
      iris: "brown",
      suit: "gold",
      mood: "open",
      noLegs: true,
      hat: hats.hood("gold"),
      noEar: true,
      farHand: [-66, 240, { shape: "fist" }],
      farHeld: [part("rod", limb(-40, 270, -190, 90, 6, 3), "wood", { shift: [-2, -1] })],
      nearHand: [56, 290],
    });
    // The pool is three ellipses: a sandy rim, dark water, and lighter water that is smaller and 4
    // lower. The dark one therefore shows 9 deep at the far side but only 1 at the near side. Line
    // and float at x -11 are set by hand, not derived from the rod, and must be moved together
    // with it.
    return (
      spot(-6, 14, 92, 35, "#f2dcab") +
      spot(-6, 14, 82, 28, "#3b9fd6") +
      spot(-6, 18, 78, 23, "#6ccaf0") +
      spot(22, 24, 16, 7, tones.pine.base) +
      drawn(frog(), 22, 24, 0.5) +
      stroke("M-11 -50V12", "#fff", 2.5) +
      dot(-11, 12, 5, tones.red.base) +
      sitting(angler, 56, -2)
    );
  },
  afloat: duck(),
};

/** A quilt laid over the whole island, in the squares of the ground. */
const quilt = ([x, y]: Point) => {
  // A colour belongs to the group of squares with the same index, so both lists need the same
  // length.
  const colors = ["#ffd9e6", "#d7f2c4", "#fff0c2"];
  const squares: string[][] = [[], [], []];
  for (let i = -6; i <= 6; i++)
    for (let k = -6; k <= 6; k++) {
      // Skips half of the grid, which leaves gaps where the ground shows through. A negative odd
      // sum gives -1, which also counts as true.
      if ((i + k) % 2) continue;
      // Turns grid steps into slanting ones. For i = 1, k = 1 the centre moves 42 down, for i = 1,
      // k = -1 it moves 84 to the right.
      const [cx, cy] = [x + (i - k) * 42, y + (i + k) * 21];
      // The squared terms keep the index from going negative. The pair 1, 1 gives 3 % 3 = 0, the
      // pair 2, 0 gives 4 % 3 = 1, and 0, 2 gives 8 % 3 = 2.
      squares[(i * i + 2 * k * k) % 3].push(
        `M${cx} ${cy - 21}L${cx + 42} ${cy}L${cx} ${cy + 21}L${cx - 42} ${cy}Z`,
      );
    }
  return squares.map((own, i) => fill(own.join(""), colors[i])).join("");
};

/**
 * The carpet is read while this record is being built, so quilt has to be defined above it.
 */
const toys: Theme = {
  soil: {
    top: "#bfe6f7",
    rim: "#e9f8ff",
    lip: "#5aa7cf",
    cliff: ["#b94a3a", "#ffc83d", "#62c346"],
    shadow: "#3a7698",
  },
  plot: PAVING,
  trees: [ringTower(), slim("lime"), ringTower()],
  low: blocks(),
  carpet: quilt,
  // The ground is left to the quilt; the function exists because a theme must have one.
  scatter: () => "",
  folk: () => {
    const rider = trooper({
      x: 0,
      skin: "skinA",
      iris: "blue",
      suit: "purple",
      mood: "shout",
      noLegs: true,
      hat: hats.paper("red"),
      farHand: [-62, 268],
      nearHand: [64, 240],
    });
    // Legs and tail come before the body, which covers their upper ends and hides the joints.
    const horse = [
      part("rocker", "M-62 2Q0 30 62 2L66 10Q0 46 -66 10Z", "red", { shift: [-2, -4] }),
      part("leg", limb(-28, -16, -36, 10, 7), "white", { shift: [-3, 0] }),
      part("leg", limb(26, -16, 34, 10, 7), "white", { shift: [-3, 0] }),
      part("tail", limb(38, -32, 58, -8, 7, 5), "gold", { shift: [-2, -2] }),
      part(
        "horse",
        "M-36 -58C-44 -74 -60 -66 -74 -50C-80 -40 -66 -34 -58 -38L-46 -30C-46 -4 40 -4 42 -28C40 -44 0 -42 -12 -42C-20 -50 -26 -64 -36 -58Z",
        "white",
        {
          over: dot(-54, -52, 3.6, "#2b1b33") + stroke("M-34 -62q14 10 12 24", tones.gold.base, 9),
        },
      ),
    ];
    // Rider before horse: the body of the horse then covers the place where the rider has no legs.
    return spot(4, 22, 66, 12, "#2c6f92", 0.35) + sitting(rider, 4, -24) + drawn(horse);
  },
  afloat: paperBoat("blue"),
};

/**
 * The position in this list is the row number that strip looks up, so reordering it moves whole
 * islands, and the even or odd position decides which way an island is mirrored.
 */
export const THEMES = [beach, autumn, blossom, snow, sweets, mushrooms, pond, toys];
