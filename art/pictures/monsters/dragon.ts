import { shine, spot, stroke } from "../../blocks/details";
import { type Part, pair, part, place } from "../../blocks/figure";
import { monsterHead } from "../../blocks/monster";
import { oval } from "../../blocks/outlines";
import { tones } from "../../blocks/tones";

const { gold, green } = tones;

/** A soft spike standing on (x, y). */
const spike = (x: number, y: number, size: number, turn: number): Part[] =>
  place([part("spike", "M-22 8Q-16 -22 0 -36Q16 -22 22 8Z", "orange", { shift: [-4, -4] })], {
    x,
    y,
    scale: size,
    turn,
  });

const wings = pair([
  part(
    "wing",
    "M16 -250C26 -340 68 -404 116 -420C128 -422 132 -412 126 -402C110 -380 120 -352 130 -340C110 -336 104 -312 110 -296C90 -298 76 -282 74 -260Q42 -236 16 -250Z",
    "gold",
    { inside: stroke("M38 -262Q64 -346 114 -404M48 -262Q76 -312 118 -338", gold.shade, 8) },
  ),
]);

const muzzle =
  `<path d="M-44 54C-50 32 -28 22 0 22C28 22 50 32 44 54C40 76 -40 76 -44 54Z" fill="${green.light}" stroke="${green.line}" stroke-width="5.5"/>` +
  spot(-15, 39, 6, 5, green.line) +
  spot(15, 39, 6, 5, green.line) +
  stroke("M-18 56Q0 66 18 56", green.line, 6);

const scales = [
  [-88, -210, 9, 13],
  [-104, -168, 7, 10],
  [92, -214, 7, 11],
  [106, -172, 8, 12],
].map(([x, y, rx, ry]) => spot(x, y, rx, ry, green.light));

/** The real one: curled up like a cat, snoring. */
export const sleepyDragon = (): Part[] => [
  ...wings,
  part(
    "back",
    "M-116 -30C-140 -170 -88 -302 0 -302C88 -302 140 -170 116 -30Q0 6 -116 -30Z",
    "green",
    {
      shift: [-18, -14],
      inside: scales.join(""),
    },
  ),
  ...spike(-58, -276, 0.95, -28),
  ...spike(58, -276, 0.95, 28),
  ...spike(0, -300, 1.2, 0),
  ...pair([
    part("horn", "M36 -236C40 -268 58 -286 78 -286C88 -268 82 -236 68 -220Z", "cream", {
      shift: [-4, -4],
    }),
  ]),
  ...monsterHead({ y: -158, scale: 1.02 }, "green", {
    lids: "shut",
    muzzle: "none",
    eyes: 50,
    over: muzzle,
  }),
  part(
    "tail",
    "M134 -88C146 -20 70 4 0 4C-60 4 -118 -6 -128 -52L-98 -66C-88 -42 -40 -40 0 -40C48 -40 86 -54 94 -92Q112 -118 134 -88Z",
    "green",
    {
      shift: [-6, -7],
      inside: stroke(
        "M-56 -46L-66 6M-16 -44L-20 10M24 -44L26 10M62 -56L74 2M92 -74L118 -30",
        green.light,
        11,
      ),
    },
  ),
  part("tip", "M-98 -48C-126 -44 -146 -60 -144 -96C-116 -96 -94 -82 -88 -58Z", "orange", {
    shift: [-4, -4],
  }),
  part("bubble", oval(40, -96, 22), "sky", {
    shift: [-5, -5],
    over: shine("M28 -99q2 -9 11 -12", 6),
  }),
];
