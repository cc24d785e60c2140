import { hero } from "../../blocks/baby";
import { fill, stroke } from "../../blocks/details";
import { figure, looks, type Part, pair, part, place } from "../../blocks/figure";
import { hats } from "../../blocks/headwear";
import { heart, spark } from "../../blocks/marks";
import type { Point } from "../../blocks/path";
import { tones } from "../../blocks/tones";

const { gold, mint, orange, pink, purple, red, sky, white } = tones;
const RAINBOW = [red, orange, gold, mint, sky, purple].map((tone) => tone.base);

/** Stripes side by side along a path, each so many units from the last. */
const rainbow = (path: string, [dx, dy]: Point, width: number) =>
  RAINBOW.map(
    (color, i) => `<g transform="translate(${i * dx} ${i * dy})">${stroke(path, color, width)}</g>`,
  ).join("");

const mane = part(
  "mane",
  "M-12 -122C54 -144 126 -106 132 -48C168 -38 176 4 150 22C168 44 150 82 120 74C98 68 98 42 106 26C90 18 96 -4 92 -20C82 -60 40 -86 -8 -86Z",
  "purple",
  {
    shift: [0, 0],
    inside:
      rainbow(
        "M-24 -124C70 -150 128 -100 134 -40C176 -20 170 10 152 20C176 50 140 90 118 80",
        [-8, 7],
        11,
      ) + stroke("M128 -34Q140 -20 136 2M140 30Q146 48 128 58", white.base, 5, { opacity: 0.7 }),
  },
);

const horn = part("horn", "M-26 -78L-2 -150Q2 -154 6 -150L26 -78Q0 -68 -26 -78Z", "gold", {
  inside: stroke("M-32 -84L34 -98M-26 -104L30 -116M-20 -122L24 -132", gold.shade, 6),
});

const ear = part("ear", "M-74 -80C-96 -110 -92 -136 -80 -144C-56 -136 -42 -118 -42 -96Z", "white", {
  over: fill("M-70 -94C-82 -112 -80 -126 -76 -130C-62 -124 -54 -112 -52 -102Z", pink.base),
});

const tail = (x: number) =>
  part(
    "tail",
    `M${x + 20} 262C${x + 70} 238 ${x + 122} 250 ${x + 126} 288C${x + 150} 300 ${x + 146} 336 ${x + 120} 340C${x + 96} 342 ${x + 94} 322 ${x + 96} 312C${x + 92} 296 ${x + 60} 292 ${x + 34} 306Z`,
    "purple",
    {
      shift: [0, 0],
      inside: rainbow(
        `M${x + 14} 258C${x + 80} 232 ${x + 124} 256 ${x + 130} 290C${x + 152} 310 ${x + 140} 340 ${x + 116} 346`,
        [-5, 8],
        10,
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
  const x = 155;
  const frill = (y: number, half: number, drop: number) => {
    const step = (2 * half) / 6;
    const scallops = Array.from({ length: 6 }, () => `q${-step / 2} ${drop} ${-step} 0`).join("");
    return `M${x - half + 12} ${y - 26}Q${x} ${y - 12} ${x + half - 12} ${y - 26}L${x + half} ${y}${scallops}Z`;
  };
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
      onSuit: fill(heart(x - 6, 236, 26), pink.light),
      clothes: [
        part("frill", frill(300, 84, 22), "pink", { shift: [-4, -6] }),
        part("frill", frill(284, 74, 20), "pink", { flat: "light" }),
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
      hat: place([...pair([ear]), ...hats.hood("white"), mane, horn], { scale: 0.98, y: 2 }),
      farFoot: [x - 66, 318, { turn: 18, bow: -8 }],
      nearFoot: [x + 8, 349],
      farHand: [x - 104, 196, { bow: -14 }],
      nearHand: [x - 68, 244, { bow: -10 }],
      front: [
        ...hoof(x - 106, 196, 50),
        ...hoof(x - 72, 246, 62),
        part("glitter", spark(x - 128, 152, 13), "gold", { shift: [-2, -2] }),
        part("glitter", spark(x - 126, 250, 10), "gold", { shift: [-1, -1] }),
      ],
    }),
    looks.baby,
  );
}
