/*
 * Builds trees as lists of parts, from the trunk up, with later parts covering earlier ones. Most
 * share `trunk`, whose flat top has to disappear under the foliage; the swamp tree brings its own
 * crooked one. `slim`, `fir` and `broad` are shapes that take a tone, and thin wrappers turn them
 * into particular trees. Heights are negative, since y grows downwards.
 */
import { dot, fill, spot, stroke } from "../../blocks/details";
import { type Part, part } from "../../blocks/figure";
import { leaves } from "../../blocks/foliage";
import { oval } from "../../blocks/outlines";
import { EYE, swamp, type Tone, type ToneName, tones } from "../../blocks/tones";

/** Trees stand on 0, 0 and are about 300 high. `simple` ones are drawn very small. */

const { wood } = tones;

/** A trunk running out into roots. */
function trunk(top: number, half: number, tone: ToneName = "wood"): Part {
  // The roots spread 18 beyond the trunk on each side, however thick it is: a half-width of 40
  // gives a foot of 58, one of 15 gives 33.
  const foot = half + 18;
  return part(
    "trunk",
    `M${-half} ${top}C${-half + 2} ${top * 0.4} ${-half} -24 ${-foot} -8Q${-foot - 2} 3 ${-foot + 10} 3Q${-half * 0.6} -3 0 4Q${half * 0.6} -3 ${foot - 10} 3Q${foot + 2} 3 ${foot} -8C${half} -24 ${half - 2} ${top * 0.4} ${half} ${top}Z`,
    tone,
    {
      shift: [-half * 0.6, 0],
      inside: stroke(`M${-half * 0.35} -42v20M${half * 0.15} -62v18`, tones[tone].shade, 5),
    },
  );
}

/**
 * The last clump has an entry at 4, -120, right where the trunk ends, so it hides the cut top.
 * Raising the trunk means moving the leaves too.
 */
export function slim(tone: ToneName): Part[] {
  return [
    trunk(-120, 15),
    leaves(tone, 0, [44, -150, 36], [34, -206, 44]),
    leaves(tone, 1, [-10, -238, 60], [-28, -176, 50], [12, -190, 52]),
    leaves(tone, 1, [-26, -130, 34], [4, -120, 30], [-4, -140, 30]),
  ];
}
export const tree = () => slim("lime");

/** An owl napping in a knothole. */
const owl: Part[] = [
  part("hole", oval(0, -80, 26, 31), "chocolate", { flat: "line", inlaid: true }),
  part(
    "owl",
    "M-20 -66C-22 -88 -23 -96 -20 -107Q-12 -102 0 -102Q12 -102 20 -107C23 -96 22 -88 20 -66Q0 -42 -20 -66Z",
    "cream",
    {
      shift: [-4, -4],
      inlaid: true,
      over:
        stroke("M-14 -86q5 7 10 0M4 -86q5 7 10 0", EYE, 4.5) +
        fill("M-5 -79h10l-5 8Z", tones.orange.base),
    },
  ),
];

/**
 * The owl goes between trunk and leaves. Its hole is 26 wide to each side and so fits the trunk's
 * 40; a much thinner trunk would let it stick out. The simple tree keeps a plain trunk without the
 * hole.
 */
export function oak(simple = false): Part[] {
  return [
    trunk(-190, 40),
    ...(simple ? [] : owl),
    leaves("green", 1, [-74, -212, 54], [-32, -178, 40]),
    leaves("green", 1, [74, -204, 54], [30, -172, 38]),
    leaves(
      "green",
      1,
      [-24, -262, 58],
      [32, -276, 56],
      [-34, -222, 38],
      [36, -224, 40],
      [0, -222, 32],
    ),
  ];
}

/** A fir's tier from its tip down to its scalloped hem; the tier above shades it from `shadow` on. */
function tier(tone: Tone, top: number, low: number, half: number, shadow?: number): Part {
  // One description serves both halves: `s` flips only the sideways distance, and heights count
  // from the hem at `low`. For half 74 and low -46 the right corner is 74, -58 and the left one
  // -74, -58. The outline runs down the right side, along the hem and back up the left, which is
  // why the left points are used in reverse.
  const side = (s: 1 | -1) => {
    const at = (dx: number, dy: number) => `${s * dx} ${low + dy}`;
    return { at, points: [at(half * 0.56, -2), at(half, -12)] };
  };
  const [right, left] = [side(1), side(-1)];
  return part(
    "tier",
    `M0 ${top}C10 ${top + 24} ${right.at(half * 0.62, -40)} ${right.points[1]}C${right.at(half + 8, 0)} ${right.at(half * 0.78, 8)} ${right.points[0]}` +
      `C${right.at(half * 0.4, 14)} ${right.at(half * 0.08, 14)} 0 ${low + 2}C${left.at(half * 0.08, 14)} ${left.at(half * 0.4, 14)} ${left.points[0]}` +
      `C${left.at(half * 0.78, 8)} ${left.at(half + 8, 0)} ${left.points[1]}C${left.at(half * 0.62, -40)} -10 ${top + 24} 0 ${top}Z`,
    tone,
    {
      shift: [-half * 0.26, -5],
      inside:
        (shadow ? spot(0, shadow, half * 0.86, 24, tone.line, 0.28) : "") +
        stroke(`M${-half * 0.3} ${low - 46}q${-half * 0.16} 12 ${-half * 0.34} 22`, tone.light, 10),
    },
  );
}

/**
 * Tiers go from the bottom up, so each covers the tip of the one below. A shadow sits 8 below the
 * hem of the tier above: -114 under -122, and -186 under -194. Shift a hem and its shadow must
 * follow. The top tier has nothing above it and gets none.
 */
export const fir = (tone: Tone): Part[] => [
  trunk(-60, 15),
  tier(tone, -200, -46, 74, -114),
  tier(tone, -258, -122, 60, -186),
  tier(tone, -304, -194, 46),
];
export const cone = () => fir(tones.pine);
export const darkCone = () => fir(swamp.needles);

/**
 * The stalk starts 13 above the centre, just within the radius of 15, so it meets the apple
 * without a gap.
 */
const apple = ([x, y]: readonly [number, number]): Part =>
  part("apple", oval(x, y, 15), "red", {
    shift: [-4, -4],
    inlaid: true,
    over: dot(x - 5, y - 5, 4.5, "#fff") + stroke(`M${x + 1} ${y - 13}q1 -6 6 -9`, wood.line, 4.5),
  });

/** A broad ball of leaves on a short trunk. */
export const broad = (tone: ToneName): Part[] => [
  trunk(-130, 24),
  leaves(tone, 1, [-88, -152, 52], [-48, -108, 42], [-40, -150, 50]),
  leaves(tone, 0, [90, -150, 52], [46, -106, 42], [40, -150, 50]),
  leaves(tone, 2, [-42, -224, 60], [26, -244, 66], [76, -204, 48], [0, -170, 66]),
];

/**
 * `as const` keeps each pair a fixed tuple, as `apple` demands; a plain nested array would be
 * typed as lists of any length.
 */
export const appleTree = (simple = false): Part[] => [
  ...broad("green"),
  ...(simple
    ? []
    : (
        [
          [-94, -144],
          [-26, -168],
          [56, -198],
          [90, -134],
          [6, -120],
        ] as const
      ).map(apple)),
];
export const redTree = () => broad("red");

export function autumnTree(): Part[] {
  return [
    trunk(-130, 18),
    leaves("gold", 0, [72, -150, 46], [30, -130, 34]),
    leaves("orange", 1, [-70, -156, 48], [-34, -132, 36], [-10, -150, 40]),
    leaves("orange", 2, [-30, -216, 58], [34, -232, 58], [72, -192, 40], [0, -180, 50]),
  ];
}

/** Moss hanging from a branch. */
const moss = (x: number, y: number, long: number) =>
  part(
    "moss",
    `M${x - 11} ${y}C${x - 13} ${y + long * 0.6} ${x - 6} ${y + long} ${x} ${y + long}C${x + 6} ${y + long} ${x + 12} ${y + long * 0.6} ${x + 11} ${y}Z`,
    swamp.leaves,
    { shift: [-4, -2] },
  );

/**
 * The moss comes before the leaves so that they cover its upper ends. A strand at y -178 with
 * length 56 hangs down to -122, so strands must start within the foliage and end below it.
 */
export function swampTree(): Part[] {
  return [
    part(
      "trunk",
      "M-40 -200C-58 -140 8 -122 -12 -66C-20 -40 -44 -22 -62 -9Q-66 4 -52 4Q-22 -8 -2 6Q16 -6 48 4Q62 4 58 -9C34 -22 24 -42 30 -68C60 -84 92 -112 96 -166L70 -170C66 -136 54 -122 36 -114C30 -140 2 -150 4 -200Z",
      "chocolate",
      {
        shift: [-12, -2],
        inside: stroke("M4 -88q8 14 0 36M-18 -150q4 14 14 22", tones.chocolate.light, 6),
      },
    ),
    moss(-94, -178, 56),
    moss(-48, -166, 36),
    moss(52, -158, 34),
    moss(100, -170, 62),
    leaves(swamp.leaves, 1, [82, -202, 48], [112, -180, 28], [48, -182, 30]),
    leaves(
      swamp.leaves,
      2,
      [-82, -208, 50],
      [-24, -250, 60],
      [34, -228, 44],
      [-26, -194, 42],
      [-112, -186, 28],
    ),
  ];
}
