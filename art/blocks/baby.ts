import { type Part, part, place } from "./figure";
import { type HeadLook, head } from "./head";
import { ANKLE, arm, type Foot, type Hand, hand, leg, shoe, type Sleeve } from "./limbs";
import { moved, type Placing, type Point } from "./path";
import type { Skin, ToneName } from "./tones";

/** What stands on the ground stands here; the contour lies below it. */
const GROUND = 374;

interface Build {
  headY: number;
  headScale: number;
  /** Outline of the body round x 0. */
  body: string;
  shoulders: Point;
  sleeve: Sleeve["sleeve"];
  /** Beside x 0. */
  hips: readonly [far: number, near: number, y: number];
  feet: readonly [far: number, near: number];
  leg: number;
}

const BUILDS = {
  /** Two heads tall. */
  trooper: {
    headY: 166,
    headScale: 0.84,
    body: "M-36 238C-52 270 -58 312 -44 334C-28 348 24 348 40 334C54 312 50 270 34 238Z",
    shoulders: [-32, 30],
    sleeve: [17, 14],
    hips: [-22, 20, 324],
    feet: [-22, 24],
    leg: 18,
  },
  /** A trooper grown up: smaller head, longer legs. */
  bigKid: {
    headY: 150,
    headScale: 0.74,
    body: "M-34 210C-48 240 -56 284 -44 308C-28 322 28 322 44 308C56 284 50 240 34 210Z",
    shoulders: [-26, 32],
    sleeve: [16, 13],
    hips: [-22, 22, 298],
    feet: [-24, 28],
    leg: 19,
  },
  /** 2.6 heads tall: face and hat fit a disc over the upper half of the picture. */
  hero: {
    headY: 118,
    headScale: 0.72,
    body: "M-22 176C-42 183 -50 212 -56 246C-61 278 -52 298 -36 303C-14 310 14 310 36 303C52 298 61 278 56 246C50 212 42 183 22 176Z",
    shoulders: [-28, 32],
    sleeve: [15, 12],
    hips: [-24, 24, 288],
    feet: [-26, 28],
    leg: 19,
  },
} satisfies Record<string, Build>;

/** How a baby stands and what it wears. Everything but `hat` is in units of the canvas. */
export interface Pose extends HeadLook {
  /** The middle of the body. */
  x: number;
  suit: ToneName;
  /** Degrees by which the head leans, clockwise. */
  tilt?: number;
  /** Degrees by which the body swings round the neck, clockwise: hips to the left. */
  lean?: number;
  /** Another outline of the body round x 0: a skirt, a pumpkin. */
  body?: string;
  cuffs?: ToneName;
  /** Bare hands if not given. */
  gloves?: ToneName;
  /** Defaults to the suit. */
  legs?: ToneName | Skin;
  booties?: ToneName;
  /** The ankles; on the ground beside each other if not given. */
  farFoot?: Foot;
  nearFoot?: Foot;
  /** Something stands before the legs. */
  noLegs?: boolean;
  /** Details on the suit, cut off at its outline; and lying on it. */
  onSuit?: string;
  overSuit?: string;
  /** The left hand in the picture. Without it the arm is hidden. */
  farHand?: Hand;
  nearHand?: Hand;
  /** Capes, wings, tails, and what sticks out behind. */
  behind?: readonly Part[];
  /** Belts, bibs and collars: over the body, under the head. They lean with it. */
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

/** The lines round the head are a little finer than round the body. */
const HEAD_WEIGHT = 0.84;

/** A turn round a point that stays, for single points and for parts. */
function swing([x, y]: Point, turn: number) {
  const angle = (turn * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  const point = ([px, py]: Point): Point => [
    x + (px - x) * cos - (py - y) * sin,
    y + (px - x) * sin + (py - y) * cos,
  ];
  const [originX, originY] = point([0, 0]);
  return { point, placing: { x: originX, y: originY, turn } satisfies Placing };
}

function baby(build: Build, pose: Pose): Part[] {
  const { x, skin, suit, cuffs, gloves = skin, lean = 0, legs = suit, booties = "white" } = pose;
  const shoulderY = build.headY + build.headScale * 116.7;
  const headAt = { x, y: build.headY, scale: build.headScale, turn: pose.tilt };
  const leaning = swing([x, shoulderY - 22], lean);
  const sleeve = { suit, cuffs, sleeve: build.sleeve };
  const shoulder = (side: 0 | 1) => leaning.point([x + build.shoulders[side], shoulderY]);
  const hip = (side: 0 | 1) => leaning.point([x + build.hips[side], build.hips[2]]);
  const {
    farHand,
    nearHand,
    farFoot = [x + build.feet[0], GROUND - ANKLE],
    nearFoot = [x + build.feet[1], GROUND - ANKLE],
  } = pose;
  const body = part("body", moved(pose.body ?? build.body, { x }), suit, {
    inside: pose.onSuit,
    over: pose.overSuit,
  });

  return [
    ...(pose.behind ?? []),
    ...(farHand ? arm(-1, shoulder(0), farHand, sleeve) : []),
    ...(pose.noLegs
      ? []
      : [
          leg(hip(0), farFoot, legs, build.leg),
          ...shoe(farFoot, booties),
          leg(hip(1), nearFoot, legs, build.leg),
          ...shoe(nearFoot, booties),
        ]),
    ...place([body, ...(pose.clothes ?? [])], leaning.placing),
    ...(nearHand ? arm(1, shoulder(1), nearHand, { ...sleeve, open: !pose.wrapped }) : []),
    ...place(pose.collar ?? [], leaning.placing),
    ...place(pose.behindHead ?? [], headAt),
    ...head(headAt, { weight: HEAD_WEIGHT, ...pose }),
    ...place([...(pose.hair ?? []), ...(pose.hat ?? [])], headAt),
    ...(pose.farHeld ?? []),
    ...(farHand ? hand(-1, farHand, gloves) : []),
    ...(pose.nearHeld ?? []),
    ...(nearHand ? hand(1, nearHand, gloves) : []),
    ...(pose.front ?? []),
  ];
}

/** A trooper: big head, short legs; canvas 384 high. */
export const trooper = (pose: Pose) => baby(BUILDS.trooper, pose);

/** One of the elite troopers, a head taller than their little friends. */
export const bigKid = (pose: Pose) => baby(BUILDS.bigKid, pose);

/** A hero: face centre at 31 % of the 384 high canvas. `x` is the canvas's middle. */
export const hero = (pose: Pose) => baby(BUILDS.hero, pose);
