/*
 * Four island themes of a more playful kind: sweets, mushrooms, a pond and toys. Each supplies
 * colours, parts that are built at load time, and functions that return SVG text when called. The
 * toys island alone adds a carpet, computed from a grid round the island's centre. In the folk
 * scenes the order of the joined strings stands in for depth.
 */
import { trooper } from "../../../blocks/baby";
import { dot, fill, spot, stroke } from "../../../blocks/details";
import { part, place } from "../../../blocks/figure";
import { hair } from "../../../blocks/hair";
import { hats } from "../../../blocks/headwear";
import { limb, oval } from "../../../blocks/outlines";
import type { Point } from "../../../blocks/path";
import { daisy, MEADOW, tuft } from "../../../blocks/scenery";
import { PAVING, tones } from "../../../blocks/tones";
import { duck, frog, paperBoat } from "../../../blocks/toys";
import { cookie, lollipop } from "../../../blocks/treats";
import { berryBush, rocks, toadstools } from "../../decor/ground";
import { broad, slim } from "../../decor/trees";
import { sitting, standing } from "../folk";
import { blocks, candyCane, gumdrops, lollipopTree, reeds, ringTower, snail } from "../growth";
import { drawn, type Theme } from "./theme";

/**
 * The plot takes its three colours from the biscuit tone, so a change of that tone reaches this
 * island too.
 */
export const sweets: Theme = {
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
  // Both strokes cycle through the same three colours, one step apart, which keeps the pair at a
  // place in two different colours.
  scatter: (x, y, i) =>
    stroke(`M${x - 7} ${y + 3}l14 -6`, ["#fff", "#ffc83d", "#8fdcf6"][i % 3], 7) +
    stroke(`M${x + 16} ${y + 10}l10 8`, ["#8fdcf6", "#fff", "#ffc83d"][i % 3], 7),
  folk: () => {
    // The hand makes a fist at x -78 and the lollipop is placed at that x, so the two numbers
    // belong together.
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
    // The baby is painted over the cookie and therefore sits on it.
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
 * Returns a bare part, not a list, so the caller has to wrap it before passing it to drawn.
 */
const cookieSeat = () => place([cookie(0, 0, 52)], { y: 6, squash: 0.46 })[0];

export const mushrooms: Theme = {
  soil: { ...MEADOW, top: "#6fb878", rim: "#a6e0a0", lip: "#2f6e4a" },
  plot: PAVING,
  trees: [toadstools(true), slim("pine"), toadstools(true)],
  low: rocks(true),
  // For even places the stem is a stroke from 8 below the point up to it, and the cap is painted
  // after it, with its flat side at the same height as the stem's top.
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
    // The snail gets its own shadow, painted between the gnome and the snail. It is set by hand at
    // x 44, near the snail's 42.
    return (
      standing(gnome, -18, 14) + spot(44, 18, 30, 8, "#1c4a30", 0.35) + drawn(snail(), 42, 18, 0.5)
    );
  },
  afloat: paperBoat("green"),
};

export const pond: Theme = {
  soil: MEADOW,
  plot: PAVING,
  trees: [slim("lime"), reeds(), broad("green")],
  low: berryBush(),
  scatter: (x, y, i) => (i % 2 ? daisy(x, y, "#ffe27a") : tuft(x, y, 1.1)),
  folk: () => {
    // The rod starts 6 thick at the hand and thins to 3 at its tip, up and to the left of the
    // figure.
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
    // Water first, then leaf and frog at the same point, then line and float, and the angler
    // nearest. The end of the line and the float share the point -11, 12.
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
  const colors = ["#ffd9e6", "#d7f2c4", "#fff0c2"];
  // One group for each colour. Collecting the outlines first lets 85 squares end up in just three
  // paths.
  const squares: string[][] = [[], [], []];
  // Thirteen steps each way reach 504 to the left and right of the centre, which is wider than the
  // island.
  for (let i = -6; i <= 6; i++)
    for (let k = -6; k <= 6; k++) {
      // Keeps only the pairs with an even sum, so the kept squares touch at their corners and
      // leave equal ones free between them.
      if ((i + k) % 2) continue;
      const [cx, cy] = [x + (i - k) * 42, y + (i + k) * 21];
      // A square of a number leaves 0 or 1 when divided by 3, so the colour depends only on
      // whether i and k are multiples of 3: both or neither gives 0, only k gives 1, only i gives
      // 2.
      squares[(i * i + 2 * k * k) % 3].push(
        `M${cx} ${cy - 21}L${cx + 42} ${cy}L${cx} ${cy + 21}L${cx - 42} ${cy}Z`,
      );
    }
  return squares.map((own, i) => fill(own.join(""), colors[i])).join("");
};

/**
 * Must stay below quilt, which is read as soon as this record is built.
 */
export const toys: Theme = {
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
    // The body is last in the list and so overlaps the legs at y -16 and the root of the tail.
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
    // The rider is raised by 24 and painted before the horse, so the seat is hidden behind its
    // back.
    return spot(4, 22, 66, 12, "#2c6f92", 0.35) + sitting(rider, 4, -24) + drawn(horse);
  },
  afloat: paperBoat("blue"),
};
