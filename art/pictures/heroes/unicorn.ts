/*
 * Draws a rearing baby in a unicorn suit with a striped mane and tail. `rainbow` paints the same
 * path six times, shifted a little each time, and serves both mane and tail. Mane, horn and ear
 * are fixed shapes in head units, gathered into the hat; tail, hooves and frills are functions
 * because they are worked out from a position on the page. `unicorn` fixes the middle line, builds
 * the frills and fills the slots of `hero`.
 */
import { hero } from "../../blocks/baby";
import { fill, stroke } from "../../blocks/details";
import { figure, looks, type Part, pair, part, place } from "../../blocks/figure";
import { hats } from "../../blocks/headwear";
import { heart, spark } from "../../blocks/marks";
import type { Point } from "../../blocks/path";
import { tones } from "../../blocks/tones";

const { gold, mint, orange, pink, purple, red, sky, white } = tones;
/**
 * The order here is the order across the stripes: red stays on the given path, and purple is
 * shifted furthest, by five steps.
 */
const RAINBOW = [red, orange, gold, mint, sky, purple].map((tone) => tone.base);

/** Stripes side by side along a path, each so many units from the last. */
const rainbow = (path: string, [dx, dy]: Point, width: number) =>
  RAINBOW.map(
    (color, i) => `<g transform="translate(${i * dx} ${i * dy})">${stroke(path, color, width)}</g>`,
  ).join("");

/**
 * Each stripe moves 7 left and 7 down, a distance of about 9.9, and is 10.5 wide, so neighbours
 * overlap slightly and leave no gap. A larger step needs a larger width.
 */
const mane = part(
  "mane",
  "M-12 -122C54 -144 114 -106 120 -48C142 -34 142 0 126 18C138 42 126 74 106 68C92 62 92 40 98 26C86 18 90 -4 86 -20C78 -60 40 -86 -8 -86Z",
  "purple",
  {
    shift: [0, 0],
    inside:
      rainbow(
        "M-24 -124C66 -150 116 -100 122 -40C150 -20 144 8 130 20C146 46 126 80 104 76",
        [-7, 7],
        10.5,
      ) + stroke("M118 -34Q128 -20 124 2M120 30Q126 46 112 56", white.base, 5, { opacity: 0.7 }),
  },
);

/**
 * The slanting bands start and end outside the horn's sides, so that they wrap from edge to edge.
 */
const horn = part("horn", "M-26 -78L-2 -150Q2 -154 6 -150L26 -78Q0 -68 -26 -78Z", "gold", {
  inside: stroke("M-32 -84L34 -98M-26 -104L30 -116M-20 -122L24 -132", gold.shade, 6),
});

/**
 * Only the left ear is drawn; `pair` is given it when the hat is put together.
 */
const ear = part("ear", "M-74 -80C-96 -110 -92 -136 -80 -144C-56 -136 -42 -118 -42 -96Z", "white", {
  over: fill("M-70 -94C-82 -112 -80 -126 -76 -130C-62 -124 -54 -112 -52 -102Z", pink.base),
});

/**
 * Unlike the mane this is in page coordinates, so it needs the figure's middle line. Its stripes
 * step by about 8.6 and are 9 wide, which again closes the gaps.
 */
const tail = (x: number) =>
  part(
    "tail",
    `M${x + 20} 262C${x + 56} 240 ${x + 92} 252 ${x + 92} 288C${x + 106} 302 ${x + 100} 336 ${x + 80} 340C${x + 62} 342 ${x + 62} 324 ${x + 66} 312C${x + 64} 296 ${x + 50} 294 ${x + 30} 306Z`,
    "purple",
    {
      shift: [0, 0],
      inside: rainbow(
        `M${x + 14} 258C${x + 62} 234 ${x + 94} 256 ${x + 96} 290C${x + 112} 310 ${x + 100} 340 ${x + 78} 346`,
        [-5, 7],
        9,
      ),
    },
  );

/** A hoof over the hand at (x, y), under a tuft of wool. */
const hoof = (x: number, y: number, turn: number): Part[] =>
  place(
    [
      part("hoof", "M-15 -8C-16 2 -21 12 -20 19Q0 28 20 19C21 12 16 2 15 -8Z", "pink", {
        shift: [-5, -5],
      }),
      part(
        "wool",
        "M-18 -4Q-26 -14 -16 -20Q-10 -28 0 -22Q10 -28 16 -20Q26 -14 18 -4Q10 2 0 -3Q-10 2 -18 -4Z",
        "white",
        { shift: [-3, -4] },
      ),
    ],
    { x, y, turn },
  );

/** Princess Sparkle-Hoof, rearing as ponies do. */
export function unicorn(): string {
  const x = 113;
  // Outlines one tier of skirt: `y` is the height of its hem, `half` half the hem's width and
  // `drop` how far the control point of each scallop hangs.
  const frill = (y: number, half: number, drop: number) => {
    // Six scallops share the full hem. A half width of 76 gives 152 / 6, about 25.3 each.
    const step = (2 * half) / 6;
    // Relative curves, each running leftwards from where the last one ended. A quadratic curve
    // dips half as far as its control point, so a drop of 20 hangs 10 below the hem.
    const scallops = Array.from({ length: 6 }, () => `q${-step / 2} ${drop} ${-step} 0`).join("");
    // The top edge runs left to right and the scallops come back right to left. Together they
    // cover exactly `2 * half`, so the path is at x - half when it closes.
    return `M${x - half + 12} ${y - 26}Q${x} ${y - 12} ${x + half - 12} ${y - 26}L${x + half} ${y}${scallops}Z`;
  };
  // The lower, wider frill comes first, so the one above overlaps it. In the hat, the hood covers
  // the roots of the ears, and the horn is last because the mane crosses its foot. The hooves sit
  // in `front`, within two units of the hands at x - 74, 208 and x + 62, 262; a hand that moves
  // must take its hoof along.
  return figure(
    hero({
      x,
      tilt: 7,
      lean: 7,
      skin: "skinC",
      iris: "violet",
      suit: "white",
      booties: "pink",
      mood: "open",
      lashes: true,
      noEar: true,
      behind: [tail(x)],
      onSuit: fill(heart(x - 8, 232, 17), pink.base),
      clothes: [
        part("frill", frill(300, 76, 20), "pink", { shift: [-4, -6] }),
        part("frill", frill(284, 68, 18), "pink", { flat: "light" }),
        part(
          "sash",
          `M${x - 56} 250Q${x} 270 ${x + 56} 250L${x + 60} 262Q${x} 284 ${x - 60} 262Z`,
          "purple",
          { shift: [-2, -3] },
        ),
      ],
      collar: [
        part(
          "ribbon",
          `M${x - 40} 182Q${x} 204 ${x + 40} 182L${x + 42} 194Q${x} 218 ${x - 42} 194Z`,
          "purple",
          { shift: [-2, -3] },
        ),
        part("bell", spark(x - 4, 212, 17), "gold", { shift: [-2, -2] }),
      ],
      hat: place([...pair([ear]), ...hats.hood("white"), mane, horn], { scale: 0.97, y: 2 }),
      farFoot: [x - 52, 320, { turn: 18, bow: -8 }],
      nearFoot: [x + 8, 349],
      farHand: [x - 74, 208, { bow: -8 }],
      nearHand: [x + 62, 262, { bow: 14 }],
      front: [
        ...hoof(x - 76, 208, 44),
        ...hoof(x + 63, 264, -24),
        part("glitter", spark(x - 88, 168, 11), "gold", { shift: [-2, -2] }),
      ],
    }),
    looks.baby,
  );
}
