/*
 * Four island themes for beach, autumn, blossom and snow, each a record of colours, parts and
 * small drawing functions. The parts are made once at load time and can be reused, while scatter
 * and folk return fresh strings on each call. Figures are sunk into or set before their props
 * purely by the order in which the strings are joined.
 */
import { trooper } from "../../../blocks/baby";
import { dot, fill, spot, stroke } from "../../../blocks/details";
import { type Part, part, place } from "../../../blocks/figure";
import { hair } from "../../../blocks/hair";
import { hats } from "../../../blocks/headwear";
import { star } from "../../../blocks/marks";
import { limb, oval, roundRect } from "../../../blocks/outlines";
import { daisy, lily, MEADOW } from "../../../blocks/scenery";
import { dome } from "../../../blocks/solids";
import { PAVING, tones } from "../../../blocks/tones";
import { bucket, duck, fish, paperBoat } from "../../../blocks/toys";
import { flowers, rocks, toadstools } from "../../decor/ground";
import { autumnTree, broad, redTree, slim } from "../../decor/trees";
import { sitting } from "../folk";
import { palm, snowballs, snowFir } from "../growth";
import { drawn, type Theme } from "./theme";

/**
 * Defines its soil in full, where autumn and blossom start from MEADOW and change only some
 * colours.
 */
export const beach: Theme = {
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
  // The index picks the ornament, so the kinds alternate along the list of places instead of being
  // random, and the same picture comes out each time.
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
    // The stripes are handed over as raw path markup because they need a stroke and no fill, with
    // both curves in one element.
    const parasol = dome("parasol", [34, -78, 58, 40], "red", {
      inside: `<path d="M34 -130C10 -110 4 -80 4 -50M34 -130C60 -110 64 -80 64 -50" stroke="#fffaf0" stroke-width="15" fill="none"/>`,
    });
    // The pole stands at x 34, the same x as the parasol's first number and the start of its
    // stripes. All three have to change together.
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
 * Spreading MEADOW first and naming colours after it makes the named ones win.
 */
export const autumn: Theme = {
  soil: { ...MEADOW, top: "#e2cb58", rim: "#f9ea9f", lip: "#a58328", shadow: "#7a5412" },
  plot: PAVING,
  trees: [redTree(), slim("gold"), autumnTree()],
  low: toadstools(true),
  // Joining the three ovals into one path gives a single element and one colour per place.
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
    // The spots alternate in height by index and in colour by the list, so neighbours differ in
    // both.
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
    // The drop of 6 for the leaves and the lift of 10 for the baby work together: the pile,
    // painted last, covers the figure's lower end.
    return spot(6, 20, 72, 18, "#6b4a14", 0.25) + sitting(baby, 0, -10) + drawn([pile], 0, 6);
  },
  afloat: paperBoat("orange"),
};

export const blossom: Theme = {
  soil: { ...MEADOW, top: "#93d67c", rim: "#cff3b4", lip: "#4f9a55" },
  plot: PAVING,
  trees: [broad("pink"), slim("white"), broad("pink")],
  low: flowers(true),
  // An odd index gives a single white daisy, an even one three fallen petals in one path.
  scatter: (x, y, i) =>
    i % 2
      ? daisy(x, y, "#fff")
      : fill(oval(x, y, 7, 4) + oval(x + 18, y + 9, 6, 4) + oval(x - 15, y + 8, 6, 4), "#ffc9de"),
  folk: () => {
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
    // The cup comes last and off to the right, at x 38, so that it stands in front of the blanket
    // and beside the baby.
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
 * A function and not a finished list. It is first called when folk runs, by which time the whole
 * module has loaded.
 */
const cup = (): Part[] => [
  part("handle", oval(17, -12, 9), "pink"),
  part("cup", "M-16 -24H16Q16 0 0 0Q-16 0 -16 -24Z", "pink", { shift: [-5, -3] }),
];

/**
 * Sets each soil colour itself, since nothing of the meadow is spread in.
 */
export const snow: Theme = {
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
  // The dots are offset by 20 and 6, so a pair lies on a slant.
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
    // The runner's upper bar is at y 4 and the seat ends at -1, which leaves a narrow gap between
    // the two.
    const sledge = [
      part("runner", "M-62 2C-70 -14 -54 -22 -50 -12L-40 4H56V13H-46Q-58 13 -62 2Z", "gold", {
        shift: [-2, -3],
      }),
      part("seat", roundRect(-46, -14, 100, 13, 6), "blue", { shift: [-2, -4] }),
    ];
    // The shadow lies lowest, and the sledge, painted last, passes in front of the baby.
    return spot(4, 14, 70, 13, "#8fa9c4", 0.5) + sitting(baby, 8, -4) + drawn(sledge);
  },
  afloat: fish("blue"),
};
