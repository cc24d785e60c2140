/*
 * Builds small toys, each as a new list of parts around 0, 0, where y is negative above the
 * ground. The order of a list is from back to front, so moving an entry changes what covers what.
 * A tone goes to the parts by name, while details drawn on them take plain colours looked up from
 * that tone.
 */
import { dot, fill, shine, spot, stroke } from "./details";
import { type Part, part } from "./figure";
import { limb, oval } from "./outlines";
import { CHEEK, EYE, type ToneName, tones } from "./tones";

/** Toys lying about, each standing or swimming on 0, 0; `place` them. */

const soft = { shift: [-4, -4] } as const;

/** A teddy's head, its middle at 0, -78 as on the whole teddy. */
export function teddyHead(tone: ToneName = "biscuit"): Part[] {
  const { light, line, shade } = tones[tone];
  const ear = (x: number) =>
    part("ear", oval(x, -98, 12), tone, { ...soft, inside: spot(x, -96, 6, 6, shade) });
  // The light muzzle comes first, as nose and mouth are painted on top of it.
  const nose =
    spot(0, -68, 14, 11, light) +
    spot(0, -74, 5.5, 4, EYE) +
    stroke("M0 -70v4M-5 -64q5 5 10 0", line, 2.6);
  // At x 25 the edge of the head lies near y -98, the middle of the ears. Coming after them, it
  // hides about their lower halves.
  return [
    ear(-25),
    ear(25),
    part("head", oval(0, -78, 34, 29), tone, {
      over:
        dot(-14, -82, 4, EYE) +
        dot(14, -82, 4, EYE) +
        dot(-15.3, -83.5, 1.4, "#fff") +
        dot(12.7, -83.5, 1.4, "#fff") +
        nose,
    }),
  ];
}

/** A teddy sitting, 110 high, with a ribbon. */
export function teddy(tone: ToneName = "biscuit", ribbon: ToneName = "red"): Part[] {
  const { light } = tones[tone];
  const paw = (x: number) =>
    part("paw", oval(x, -8, 15, 14), tone, { ...soft, over: spot(x, -8, 7.5, 7, light) });
  // The arms begin inside the oval of the tummy, which follows them and hides their upper ends.
  // The bow is last, since it lies across the chin and the tummy.
  return [
    part("arm", limb(-22, -42, -36, -26, 10, 9), tone, soft),
    part("arm", limb(22, -42, 36, -26, 10, 9), tone, soft),
    part("tummy", oval(0, -28, 27, 29), tone, { inside: spot(0, -22, 16, 18, light, 0.7) }),
    paw(-24),
    paw(24),
    ...teddyHead(tone),
    part("bow", "M-3 -49L-20 -58Q-25 -49 -20 -38L-3 -46H3L20 -38Q25 -49 20 -58L3 -49Z", ribbon, {
      shift: [-2, -3],
      over: dot(0, -48, 4.5, tones[ribbon].shade),
    }),
  ];
}

/** A rubber duck swimming to the right, 90 wide. */
export const duck = (): Part[] => [
  part(
    "duck",
    "M-40 0C-46 -22 -20 -26 -10 -20C-14 -50 30 -56 32 -26C33 -12 26 -4 34 2C24 22 -30 22 -40 0Z",
    "gold",
    {
      shift: [-6, -6],
    },
  ),
  part("beak", "M30 -34l20 6l-18 8Z", "orange", { shift: [0, -3], over: spot(16, -34, 5, 5, EYE) }),
];

/**
 * The white band runs from x -20 to 20 and so past the radius of 18, which leaves no gap at the
 * edge.
 */
export const ball = (tone: ToneName = "red"): Part[] => [
  part("ball", oval(0, -18, 18), tone, {
    shift: [-4, -4],
    inside: fill("M-20 -26Q0 -14 20 -28V-18Q0 -4 -20 -16Z", tones.white.base),
  }),
];

/**
 * The rim repeats the half width 16 and the height -30 of the body's upper corners; change them
 * together.
 */
export const bucket = (tone: ToneName = "blue"): Part[] => [
  part("bucket", "M-16 -30H16L12 0Q0 6 -12 0Z", tone, { shift: [-5, -2] }),
  part("bucket-rim", oval(0, -30, 16, 6), tone, { flat: "light" }),
];

/** A boat folded from paper, 90 wide. */
export const paperBoat = (stripe: ToneName = "red"): Part[] => [
  part("sail", "M0 -48L26 -10H-26Z", "white", {
    shift: [-8, 0],
    inside: fill("M0 -50L28 -8H2Z", tones.white.shade),
  }),
  part("hull", "M-46 -16L-22 -10H22L46 -16L28 14Q0 20 -28 14Z", "white", {
    shift: [-5, -5],
    inside: fill("M-50 2H50V8H-50Z", tones[stripe].base),
  }),
];

/** A fish leaping to the left, 70 wide. */
export const fish = (tone: ToneName = "orange"): Part[] => [
  part("tail", "M18 -20L44 -34Q40 -16 46 -2L18 -10Z", tone, { shift: [-3, -3] }),
  part("fish", "M-36 -12C-26 -40 14 -38 28 -16C14 8 -24 10 -36 -12Z", tone, {
    shift: [-5, -6],
    over: spot(-18, -18, 4.5, 4.5, EYE) + shine("M-8 -28q8 -3 14 0", 4.5),
  }),
];

/** A frog sitting, 70 wide and 62 high, looking at the viewer. */
export const frog = (tone: ToneName = "green"): Part[] => {
  const { light, line } = tones[tone];
  const foot = (x: number) => part("foot", oval(x, -6, 13, 6), tone, { shift: [-2, -3] });
  // The glint sits up and to the left on both eyes, so it is shifted and not mirrored.
  const eye = (x: number) =>
    part("eye", oval(x, -50, 12), tone, {
      shift: [-3, -3],
      over: dot(x, -50, 7, EYE) + dot(x - 2.5, -53, 2.6, "#fff"),
    });
  // The eyes follow the body because they sit on its upper edge: a middle at -50 and a radius of
  // 12 give the full height of 62.
  return [
    part("frog", "M-32 -10C-40 -34 -24 -50 0 -50C24 -50 40 -34 32 -10C24 0 -24 0 -32 -10Z", tone, {
      inside: spot(0, -8, 20, 13, light),
      over:
        stroke("M-20 -28Q0 -14 20 -28", line, 4) +
        spot(-25, -27, 5, 3.5, CHEEK, 0.7) +
        spot(25, -27, 5, 3.5, CHEEK, 0.7),
    }),
    eye(-17),
    eye(17),
    foot(-20),
    foot(20),
  ];
};
