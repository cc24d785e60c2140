/*
 * Draws a biscuit wall with a chocolate gate at three stages of growth, each returned as a single
 * string. Wall pieces, gates and towers are built from a few measures into lists of parts, which
 * the exported functions join from back to front. The feet of wall and gate are fixed near the
 * same level, so only their upper edges vary. Towers placed before the wall rise from behind it,
 * and those placed after it cover its ends.
 */
import { building } from "../../blocks/architecture";
import { dot, shine, stroke } from "../../blocks/details";
import { type Part, part, place } from "../../blocks/figure";
import { star } from "../../blocks/marks";
import { oval, roundRect } from "../../blocks/outlines";
import { round } from "../../blocks/path";
import { dome, grid, softBox, tower } from "../../blocks/solids";
import { EYE, type ToneName, tones } from "../../blocks/tones";
import { cherry, drips, lollipop } from "../../blocks/treats";

const { biscuit, chocolate, gold, purple } = tones;

/**
 * Left must be smaller than right; the foot is fixed, so a smaller top gives a taller wall.
 */
interface Piece {
  left: number;
  right: number;
  /** Height of the walk. */
  top: number;
  /** Somebody has taken a bite out of the corner. */
  bitten?: boolean;
}

/** A biscuit wall, its walk iced, with sugar cubes for teeth. */
function wallPiece({ left, right, top, bitten }: Piece): Part[] {
  const foot = 372;
  const holes: string[] = [];
  // Holes every 29 across and 32 down, starting 50 below the walk to stay clear of the icing.
  for (let x = left + 20; x < right - 8; x += 29)
    for (let y = top + 50; y < foot; y += 32) holes.push(dot(x, y, 4.5, biscuit.shade));
  // Three arcs step down from 70 before the corner to 74 below it. With right 386 and top 206 they
  // run from 316, 206 to 386, 280.
  const corner = bitten
    ? `H${right - 70}A19 19 0 0 0 ${right - 48} ${top + 26}A19 19 0 0 0 ${right - 24} ${top + 50}A17 17 0 0 0 ${right} ${top + 74}`
    : `H${right}`;
  // Walk, icing and sugar stop where the bite begins, or they would hang in the air.
  const end = bitten ? right - 68 : right;
  // Rounding to whole cubes and then dividing the length again spaces them evenly: 318 - 126 = 192
  // gives 4 cubes, 48 apart. A length under 25 gives none.
  const count = Math.round((end - left) / 50);
  const step = (end - left) / count;
  return [
    part("walk", roundRect(left - 3, top - 24, end - left + 6, 44, 12), "white", { flat: "light" }),
    part(
      "front",
      `M${left} ${top}${corner}V${foot}Q${(left + right) / 2} ${foot + 14} ${left} ${foot}Z`,
      "biscuit",
      { shift: [-7, -5], inside: holes.join("") },
    ),
    part("icing", drips(left - 3, end + 3, top + 8, 10, 22), "white", { shift: [0, -5] }),
    ...Array.from({ length: count }, (_, i) => {
      const at = grid(left + (i + 0.5) * step, top - 17, 15);
      return softBox("sugar", at, [0, 0, 0], [1, 1, 1.5], i % 2 ? "white" : "pink");
    }),
  ];
}

/** A double door of chocolate; wide enough to be seen on both sides of anything before it. */
function gate(x: number, half: number, rise: number): Part[] {
  const foot = 376;
  // Straight sides of height up, closed by half an ellipse 0.9 w high. With w = 58 and up = 90 the
  // top is at 376 - 90 - 52 = 234.
  const arch = (w: number, up: number) =>
    `M${x - w} ${foot}V${foot - up}A${w} ${round(w * 0.9)} 0 0 1 ${x + w} ${foot - up}V${foot}Q${x} ${foot + 8} ${x - w} ${foot}Z`;
  // The seams run from 0 to 400, far past the door, and count on its outline to cut them. They
  // divide it into four planks.
  const seams = `M${x} 0V400M${x - half * 0.5} 0V400M${x + half * 0.5} 0V400`;
  // The frame is 12 wider on each side and comes first, so it shows only as a border around the
  // door.
  return [
    part("gate-frame", arch(half + 12, rise), "pink", { shift: [-5, -4] }),
    part("gate", arch(half, rise - 2), "chocolate", {
      shift: [-7, -4],
      inside: `<path d="${seams}" stroke="${chocolate.shade}" stroke-width="5"/>`,
      over:
        dot(x - 12, foot - rise * 0.5, 6, gold.base) + dot(x + 12, foot - rise * 0.5, 6, gold.base),
    }),
  ];
}

/** A round tower of macarons with cream between them. */
function macarons(x: number, y: number, r: number, count: number, first: ToneName): Part[] {
  const [shell, cream] = [r * 0.62, r * 0.24];
  // Shells alternate between first and a partner: pink is paired with mint, any other tone with
  // pink.
  const tone = (i: number): ToneName => (i % 2 === 0 ? first : first === "pink" ? "mint" : "pink");
  // Built from the bottom up, each storey rising 0.86 r. With r = 36 that is about 31, so the
  // sixth shell stands at 356 - 155 = 201.
  return Array.from({ length: count }, (_, i) => {
    const low = y - i * (shell + cream);
    const top = low - shell;
    return [
      tower("macaron", [x, low, r, shell], tone(i)),
      i < count - 1
        ? tower("cream", [x, top + 2, r * 0.9, cream], "white")
        : dome("macaron-top", [x, top, r, r * 0.7], tone(i), {
            inside: shine(
              `M${x - r * 0.66} ${top - r * 0.14}q4 ${-r * 0.3} ${r * 0.42} ${-r * 0.36}`,
              7,
            ),
          }),
    ];
  }).flat();
}

/** The snail that eats the wall. */
const snail = (): Part[] => [
  part(
    "snail",
    "M-24 6C-28 -10 -20 -16 -16 -24Q-8 -26 -8 -14Q-8 -4 6 -4H22Q30 4 20 8H-18Z",
    "mint",
    { shift: [-3, -3], over: dot(-17, -17, 2.8, EYE) },
  ),
  part("shell", oval(6, -12, 15), "purple", {
    shift: [-4, -4],
    inside: stroke("M6 -12q5 -5 7 1t-8 7t-11 -9t12 -10", purple.light, 4),
  }),
];

/** The Cookie Wall, first look: a gate in one big biscuit. */
export function wall(): string {
  // The snail sits at the lower end of the bite, near 386, 280, so it has to move if right or top
  // changes.
  return building([
    ...wallPiece({ left: 126, right: 386, top: 206, bitten: true }),
    ...gate(250, 58, 74),
    ...place(snail(), { x: 374, y: 270, scale: 0.95 }),
  ]);
}

/** Second look: towers of macarons on both sides. */
export function wallMacarons(): string {
  // The towers stand on the wall's two ends, 150 and 362, and follow it to hide its cut edges.
  return building([
    ...wallPiece({ left: 150, right: 362, top: 186 }),
    ...gate(256, 58, 92),
    ...macarons(150, 356, 36, 6, "pink"),
    ...macarons(362, 356, 36, 6, "pink"),
  ]);
}

/** Third look: four towers with sweets on top. */
export function wallSweets(): string {
  // The slim towers come before the wall, which hides their feet at 290. The star follows the gate
  // and covers the peak of its frame at about 221.
  return building([
    ...lollipop(202, 118, 38, 24, "purple"),
    ...lollipop(310, 118, 38, 24, "purple"),
    ...macarons(202, 290, 28, 7, "mint"),
    ...macarons(310, 290, 28, 7, "mint"),
    ...wallPiece({ left: 150, right: 362, top: 196 }),
    ...gate(256, 58, 92),
    part("star", star(256, 206, 22), "gold", { shift: [-4, -4] }),
    ...macarons(148, 356, 35, 6, "pink"),
    ...macarons(364, 356, 35, 6, "pink"),
    ...cherry(148, 150, 17),
    ...cherry(364, 150, 17),
  ]);
}
