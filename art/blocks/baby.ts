import { stroke } from "./details";
import { type Part, part, place } from "./figure";
import { type HeadLook, head } from "./head";
import { limb, oval } from "./outlines";
import { moved, type Point, round } from "./path";
import { type Skin, type ToneName, tones } from "./tones";

interface Build {
  headY: number;
  headScale: number;
  /** Outline of the body round x 0. */
  body: string;
  shoulders: Point;
  sleeve: readonly [shoulder: number, wrist: number];
  hips: Point;
  knee: Point;
  /** Each bootie beside x 0. */
  booties: readonly [far: string, near: string];
  /** The bootie's top, where the leg ends. */
  ankle: number;
}

const BUILDS = {
  /** Two heads tall. */
  trooper: {
    headY: 166,
    headScale: 0.84,
    body: "M-38 240C-54 272 -56 314 -42 338C-26 352 22 352 38 338C52 314 50 272 34 240Z",
    shoulders: [-32, 30],
    sleeve: [17, 14],
    hips: [-22, 18],
    knee: [-24, 19],
    booties: [
      "M-54 374C-58 352 -40 344 -24 348C-8 352 -6 368 -10 374Z",
      "M-3 374C-5 352 12 344 28 348C44 352 48 368 44 374Z",
    ],
    ankle: 358,
  },
  /** A trooper grown up: smaller head, longer legs. */
  bigKid: {
    headY: 150,
    headScale: 0.74,
    body: "M-36 212C-52 246 -54 292 -42 316C-26 330 26 330 42 316C54 292 52 246 36 212Z",
    shoulders: [-26, 32],
    sleeve: [16, 13],
    hips: [-18, 18],
    knee: [-22, 22],
    booties: [
      "M-48 374C-52 348 -34 340 -18 343C-2 346 0 362 -4 374Z",
      "M3 374C1 348 18 340 34 343C50 346 54 362 50 374Z",
    ],
    ankle: 354,
  },
  /** 2.6 heads tall: face and hat fit a disc over the upper half of the picture. */
  hero: {
    headY: 118,
    headScale: 0.72,
    body: "M-22 178C-42 184 -50 214 -56 254C-62 292 -54 308 -40 314C-20 322 20 322 40 314C54 308 62 292 56 254C50 214 42 184 22 178Z",
    shoulders: [-26, 32],
    sleeve: [15, 12],
    hips: [-20, 20],
    knee: [-24, 24],
    booties: [
      "M-50 374C-54 346 -36 336 -20 340C-2 344 0 362 -4 374Z",
      "M3 374C1 346 18 338 34 340C52 344 56 362 52 374Z",
    ],
    ankle: 352,
  },
} satisfies Record<string, Build>;

/** How a baby stands and what it wears. Everything but `hat` is in units of the canvas. */
export interface Pose extends HeadLook {
  /** The middle of the body. */
  x: number;
  suit: ToneName;
  /** Degrees by which the head leans, clockwise. */
  tilt?: number;
  /** Another outline of the body round x 0: a skirt, a pumpkin. */
  body?: string;
  /** Defaults to the suit. */
  legs?: ToneName | Skin;
  booties?: ToneName;
  /** Something stands before the legs. */
  noLegs?: boolean;
  /** Details on the suit, cut off at its outline; and lying on it. */
  onSuit?: string;
  overSuit?: string;
  /** The left hand in the picture. Without it the arm is hidden. */
  farHand?: Point;
  nearHand?: Point;
  /** Capes, wings, tails, and what sticks out behind. */
  behind?: readonly Part[];
  /** Belts, bibs and collars: over the body, under the head. */
  clothes?: readonly Part[];
  /** Ruffs and scarves: over the near shoulder, too. */
  collar?: readonly Part[];
  /** Something else than the suit covers the near shoulder: a box, a pumpkin. */
  wrapped?: boolean;
  /** Plaits and long hair, in head units: before the body, behind the head. */
  behindHead?: readonly Part[];
  /** In head units, the hat over the hair. */
  hair?: readonly Part[];
  hat?: readonly Part[];
  /** What a hand closes round. */
  farHeld?: readonly Part[];
  nearHeld?: readonly Part[];
  /** What hides the hands and all else. */
  front?: readonly Part[];
}

/** A mitten with its thumb up, round 0, 0; the near hand is its mirror image. */
const HAND = "M15 -10C15 -19 5 -19 3 -13C-8 -17 -16 -9 -16 1C-16 11 -8 16 0 16C10 16 16 8 15 -10Z";

/** The long sides of an arm, open at the shoulder. */
function seams([x1, y1]: Point, [x2, y2]: Point, [r1, r2]: readonly [number, number]): string {
  const length = Math.hypot(x2 - x1, y2 - y1) || 1;
  const [nx, ny] = [(y1 - y2) / length, (x2 - x1) / length];
  const at = (t: number, side: 1 | -1) => {
    const r = side * (r1 + (r2 - r1) * t + 1.7);
    return `${round(x1 + (x2 - x1) * t + nx * r)} ${round(y1 + (y2 - y1) * t + ny * r)}`;
  };
  return `M${at(0.22, 1)}L${at(1, 1)}M${at(0.05, -1)}L${at(1, -1)}`;
}

/** The lines round the head are a little finer than round the body. */
const HEAD_WEIGHT = 0.84;

function baby(build: Build, pose: Pose): Part[] {
  const { x, skin, suit, legs = suit, booties = "white" } = pose;
  const shoulderY = build.headY + build.headScale * 116.7;
  const headAt = { x, y: build.headY, scale: build.headScale, turn: pose.tilt };

  const arm = (side: 0 | 1, [handX, handY]: Point): Part => {
    const from: Point = [x + build.shoulders[side], shoulderY];
    // the sleeve ends inside the hand
    const [toX, toY] = [from[0] + (handX - from[0]) * 0.74, from[1] + (handY - from[1]) * 0.76];
    const sleeve = limb(...from, toX, toY, ...build.sleeve);
    if (side === 0 || pose.wrapped) return part("sleeve", sleeve, suit);
    const over = stroke(seams(from, [toX, toY], build.sleeve), tones[suit].line, 3.5);
    return part("sleeve", sleeve, suit, { open: true, over });
  };
  const hand = (side: 0 | 1, [x, y]: Point) => {
    const over = stroke("M6 -13q-5 4 -3 11", tones[skin].line, 3.2);
    return place([part("hand", HAND, skin, { shift: [-4, -4], over })], {
      x,
      y,
      mirror: side === 1,
    });
  };
  const leg = (side: 0 | 1) =>
    part(
      "leg",
      limb(x + build.hips[side], build.ankle - 28, x + build.knee[side], build.ankle, 19, 17),
      legs,
    );
  const bootie = (side: 0 | 1) =>
    part("bootie", moved(build.booties[side], { x }), booties, { shift: [-4, -8] });
  const { farHand, nearHand } = pose;

  return [
    ...(pose.behind ?? []),
    ...(farHand ? [arm(0, farHand)] : []),
    ...(pose.noLegs ? [] : [leg(0), leg(1), bootie(0), bootie(1)]),
    part("body", moved(pose.body ?? build.body, { x }), suit, {
      inside: pose.onSuit,
      over: pose.overSuit,
    }),
    ...(pose.clothes ?? []),
    ...(nearHand ? [arm(1, nearHand)] : []),
    ...(pose.collar ?? []),
    ...place(pose.behindHead ?? [], headAt),
    ...head(headAt, { weight: HEAD_WEIGHT, ...pose }),
    ...place([...(pose.hair ?? []), ...(pose.hat ?? [])], headAt),
    ...(pose.farHeld ?? []),
    ...(farHand ? hand(0, farHand) : []),
    ...(pose.nearHeld ?? []),
    ...(nearHand ? hand(1, nearHand) : []),
    ...(pose.front ?? []),
  ];
}

/** A finger closing round an edge in front of a hidden hand. */
export const finger = (x: number, y: number, skin: Skin, rx = 9, ry = 11) =>
  part("finger", oval(x, y, rx, ry), skin, { shift: [-3, -3] });

/** A trooper: big head, short legs; canvas 384 high. */
export const trooper = (pose: Pose) => baby(BUILDS.trooper, pose);

/** One of the elite troopers, a head taller than their little friends. */
export const bigKid = (pose: Pose) => baby(BUILDS.bigKid, pose);

/** A hero: face centre at 31 % of the 384 high canvas. `x` is the canvas's middle. */
export const hero = (pose: Pose) => baby(BUILDS.hero, pose);
