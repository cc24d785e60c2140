/*
 * Draws heads, feet, nappies and arms of monsters as lists of parts for a figure. The face is one
 * string laid over the head: cheeks, then eyes, then mouth, and later shapes cover earlier ones,
 * so the order matters. Lids are filled with the head's own tone and hide the upper eyeball like
 * skin. The arm borrows the right hand from the limbs and scales it with its own thickness.
 */
import { dot, fill, outlined, spot, stroke } from "./details";
import { type Part, part, place } from "./figure";
import { hand } from "./limbs";
import { bent, oval } from "./outlines";
import { type Placing, type Point, round } from "./path";
import {
  CHEEK,
  EYE,
  type Iris,
  irises,
  MOUTH,
  TONGUE,
  type Tone,
  type ToneName,
  tones,
} from "./tones";

/** Monsters look straight at the viewer. Heads and faces are drawn in head units: 0, 0 is the middle of a head 200 wide. */

const HEAD =
  "M-98 24C-108 -44 -62 -90 0 -90C62 -90 108 -44 98 24C94 62 56 82 0 82C-56 82 -94 62 -98 24Z";

export type Lids = "grumpy" | "bored" | "sleepy" | "shut";
export type Muzzle = "pout" | "sulk" | "fangs" | "yawn" | "oh" | "none";

const EYE_X = 42;

/** How far a lid hangs over an open eye: at the nose, over the middle, at the temple. */
const LIDS = { grumpy: [-2, -13, -19], bored: [2, -2, 0], sleepy: [8, -10, 12] } as const;

/** An eye and its lid; `side` is -1 on the left. */
function eye(side: -1 | 1, lids: Lids, tone: Tone, iris: Iris, apart: number): string {
  const x = side * apart;
  // A closed eye is a single curve. Returning here also rules out `shut` for the lookup in LIDS,
  // which has no entry for it.
  if (lids === "shut") return stroke(`M${x - 21} 14q21 20 42 0`, EYE, 9);
  const [color, light] = irises[iris];
  // Painted from the back: dark ball, iris, lighter patch, pupil, then two gleams. The gleams
  // ignore `side`, so they sit alike in both eyes instead of mirrored.
  const ball =
    spot(x, 13, 25, 33, EYE) +
    spot(x, 23, 21.5, 21, color) +
    spot(x, 33, 15, 9.5, light) +
    spot(x, 17, 10, 13, EYE) +
    dot(x - 7.5, lids === "grumpy" ? 4 : 9, 10, "#fff") +
    dot(x + 9, 29, 4.6, "#fff");
  // Swapped by `side` so that one row of LIDS serves both eyes: at x = -42 the nose end is -14 and
  // the temple end -70.
  const [nose, temple] = [x - side * 28, x + side * 28];
  const [from, over, to] = LIDS[lids];
  // The middle number is a handle, not a point on the edge: the grumpy lid crosses the eye's
  // middle at (-2 - 2 * 13 - 19) / 4 = -11.75.
  const edge = `M${nose} ${from}Q${x} ${over} ${temple} ${to}`;
  // Reaches up to -24, past the ball's top at 13 - 33 = -20, so that no dark rim shows above the
  // lid.
  const lid = fill(`${edge}V-24H${nose}Z`, tone.base);
  return ball + lid + (lids === "sleepy" ? stroke(edge, EYE, 8) : stroke(edge, tone.line, 10));
}

function mouth(muzzle: Muzzle, { line }: Tone): string {
  switch (muzzle) {
    case "pout":
      // The teeth come before the mouth line so that it covers their roots; their tips point up,
      // to 60 - 13 = 47.
      return (
        outlined("M-20 60l4 -13l8 10ZM20 60l-4 -13l-8 10Z", "#fff", line, 4) +
        stroke("M-28 64Q0 50 28 64", line, 7)
      );
    case "sulk":
      return stroke("M-20 62Q0 44 20 62", line, 7.5) + stroke("M-7 72h14", line, 6);
    case "fangs":
      return (
        outlined("M-20 52l6 13l7 -10ZM20 52l-6 13l-7 -10Z", "#fff", line, 4) +
        stroke("M-26 50Q0 62 26 50", line, 7)
      );
    case "yawn":
      return outlined(oval(0, 57, 19, 20), MOUTH, line, 5) + spot(0, 68, 12, 7, TONGUE);
    case "oh":
      return spot(0, 56, 9, 8, MOUTH);
    case "none":
      return "";
  }
}

export interface MonsterFace {
  lids?: Lids;
  muzzle?: Muzzle;
  iris?: Iris;
  /** Half the distance between the eyes. */
  eyes?: number;
}

export const monsterFace = (
  tone: Tone,
  { lids = "grumpy", muzzle = "pout", iris = "violet", eyes = EYE_X }: MonsterFace = {},
): string =>
  spot(-72, 46, 17, 11, CHEEK, 0.75) +
  spot(72, 46, 17, 11, CHEEK, 0.75) +
  eye(-1, lids, tone, iris, eyes) +
  eye(1, lids, tone, iris, eyes) +
  mouth(muzzle, tone);

/**
 * One tone name colours both the head and the lids, so they match. `over` follows the face and can
 * cover it.
 */
export const monsterHead = (
  placing: Placing,
  tone: ToneName,
  face: MonsterFace & { inside?: string; over?: string } = {},
): Part[] =>
  place(
    [
      part("head", HEAD, tone, {
        shift: [-12, -10],
        inside: face.inside,
        over: monsterFace(tones[tone], face) + (face.over ?? ""),
      }),
    ],
    placing,
  );

/** Two feet on the ground, `apart` from the middle. */
export const feet = (apart: number, tone: ToneName, size = 1): Part[] =>
  [-1, 1].map((side) =>
    part(
      "foot",
      `M${round(side * apart - 27 * size)} 0C${round(side * apart - 30 * size)} ${round(-34 * size)} ${round(side * apart + 30 * size)} ${round(-34 * size)} ${round(side * apart + 27 * size)} 0Z`,
      tone,
      { shift: [-4, -6] },
    ),
  );

/** A nappy round a belly that is `half` wide at y. */
export function nappy(y: number, half: number, height: number, inside = ""): Part[] {
  // Centred below the waist, which sags only to height * 0.17 in the middle, half as far as its
  // handle.
  const pin = (x: number) =>
    outlined(oval(x, y + height * 0.34, 7.5), tones.gold.base, tones.gold.line, 3.5);
  return [
    part(
      "nappy",
      `M${-half} ${y}Q0 ${y + height * 0.34} ${half} ${y}C${half + 2} ${y + height * 0.7} ${round(half * 0.6)} ${y + height} 0 ${y + height}C${round(-half * 0.6)} ${y + height} ${-half - 2} ${y + height * 0.7} ${-half} ${y}Z`,
      "white",
      { shift: [-7, -6], inside, over: pin(-half * 0.72) + pin(half * 0.72) },
    ),
  ];
}

/** The right arm with its hand. */
export const arm = (
  shoulder: Point,
  elbow: Point,
  [x, y]: Point,
  r: number,
  tone: ToneName,
  glove = tone,
): Part[] => [
  part("arm", bent(shoulder, elbow, [x, y], [r, r * 0.86]).outline, tone, { shift: [-5, -5] }),
  ...place(hand(1, [0, 0], glove), { x, y, scale: r / 14 }),
];
