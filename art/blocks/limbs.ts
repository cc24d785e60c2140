import { shine, stroke } from "./details";
import { type Part, part, place } from "./figure";
import { bent, limb } from "./outlines";
import type { Point } from "./path";
import { type ToneName, tones } from "./tones";

/** `up` waves with its fingers, `fist` closes round a stick. */
export type HandShape = "mitten" | "fist" | "up";

/** Where a hand is; `bow` tells how far its elbow hangs, `turn` leans it clockwise. */
export type Hand = readonly [
  x: number,
  y: number,
  how?: { shape?: HandShape; turn?: number; bow?: number },
];

/** The left hand round 0, 0. */
const HANDS: Record<HandShape, readonly [outline: string, lines: string]> = {
  mitten: [
    "M15 -10C15 -19 5 -19 3 -13C-8 -17 -16 -9 -16 1C-16 11 -8 16 0 16C10 16 16 8 15 -10Z",
    "M6 -13q-5 4 -3 11",
  ],
  fist: [
    "M-9 -16C-1 -19 9 -18 14 -13C19 -7 18 6 14 12C8 18 -6 18 -12 13C-18 7 -18 -12 -9 -16Z",
    "M-14 -5q8 -2 13 0M-15 5q8 -2 13 0M3 -14q8 6 1 15",
  ],
  up: [
    "M-12 8C-21 2 -25 -6 -21 -11C-17 -14 -13 -10 -11 -7C-14 -16 -13 -25 -7 -26C-2 -26 0 -19 0 -14C2 -21 6 -27 11 -25C17 -22 13 -14 11 -7C15 -10 20 -11 21 -6C22 0 15 6 12 11C8 17 -5 17 -12 8Z",
    "M-4 2q5 4 9 0",
  ],
};

export function hand(
  side: -1 | 1,
  [x, y, { shape = "mitten", turn = 0 } = {}]: Hand,
  skin: ToneName,
): Part[] {
  const [outline, lines] = HANDS[shape];
  const over = stroke(lines, tones[skin].line, 3.2);
  const own = part("hand", outline, skin, { shift: [-4, -4], over });
  return place([own], { x, y, turn, mirror: side > 0 });
}

/** Between two ends, as far off the straight way as told: downwards for an arm that hangs. */
function elbow([x1, y1]: Point, [x2, y2]: Point, bow: number): Point {
  const length = Math.hypot(x2 - x1, y2 - y1) || 1;
  return [
    (x1 + x2) / 2 + ((y1 - y2) / length) * bow * 2,
    (y1 + y2) / 2 + ((x2 - x1) / length) * bow * 2,
  ];
}

export interface Sleeve {
  suit: ToneName;
  /** Thickness at the shoulder and at the wrist. */
  sleeve: readonly [shoulder: number, wrist: number];
  cuffs?: ToneName;
  /** The shoulder has no line: it belongs to the body before which it lies. */
  open?: boolean;
}

/** A sleeve from the shoulder into the hand. */
export function arm(
  side: -1 | 1,
  shoulder: Point,
  [x, y, { bow = 0 } = {}]: Hand,
  { suit, sleeve, cuffs, open }: Sleeve,
): Part[] {
  const joint = elbow(shoulder, [x, y], -side * bow);
  const reach = Math.hypot(x - joint[0], y - joint[1]) || 1;
  // the sleeve ends inside the hand
  const back = Math.min(0.9, 11 / reach);
  const wrist: Point = [x + (joint[0] - x) * back, y + (joint[1] - y) * back];
  const whole = bent(shoulder, joint, wrist, sleeve);
  const parts = [
    part(
      "sleeve",
      whole.outline,
      suit,
      open
        ? {
            open,
            over: stroke(
              bent(shoulder, joint, wrist, sleeve, 0.25).sides(1.7),
              tones[suit].line,
              3.5,
            ),
          }
        : {},
    ),
  ];
  if (!cuffs) return parts;
  const [nx, ny] = [(joint[1] - y) / reach, (x - joint[0]) / reach];
  const half = sleeve[1] - 1;
  return [
    ...parts,
    part(
      "cuff",
      limb(
        wrist[0] - nx * half,
        wrist[1] - ny * half,
        wrist[0] + nx * half,
        wrist[1] + ny * half,
        6,
      ),
      cuffs,
      { shift: [-2, -3] },
    ),
  ];
}

/** Where an ankle is: `turn` lifts the toes, `bow` bends the knee. */
export type Foot = readonly [x: number, y: number, how?: { turn?: number; bow?: number }];

/** The height of an ankle over the ground. */
export const ANKLE = 25;

const SHOE =
  "M-17 -13C-17 -4 -20 1 -27 5C-36 10 -38 25 -30 25H15C21 25 22 12 18 -13C10 -18 -8 -18 -17 -13Z";

export function leg(hip: Point, [x, y, { bow = 0 } = {}]: Foot, tone: ToneName, r = 19): Part {
  const end: Point = [x, y];
  return part("leg", bent(hip, elbow(hip, end, bow), end, [r, r * 0.86]).outline, tone);
}

/** A shoe, its toes to the left. */
export const shoe = ([x, y, { turn = 0 } = {}]: Foot, tone: ToneName): Part[] =>
  place(
    [
      part("shoe", SHOE, tone, {
        shift: [-5, -7],
        inside: stroke("M-40 21H24", tones[tone].line, 4, { opacity: 0.55 }),
        over: shine("M-24 11q4 -4 9 -6", 5, 0.7),
      }),
    ],
    { x, y, turn },
  );
