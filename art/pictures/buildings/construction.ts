/*
 * Draws a building site: a round wall half done, a scaffold in front of it and tools on the top
 * plank. The wall comes first in the list, then braces, poles and plank, and last the things that
 * rest on them. Bucket, mallet and duck are drawn around 0, 0 and set down near y = 169, the
 * plank's upper edge, so they have to move with the plank.
 */
import { building } from "../../blocks/architecture";
import { fill, spot, stroke } from "../../blocks/details";
import { type Part, part, place } from "../../blocks/figure";
import { limb, oval, roundRect } from "../../blocks/outlines";
import { round } from "../../blocks/path";
import { grid, type Round, softBox, tower } from "../../blocks/solids";
import { tones } from "../../blocks/tones";
import { duck } from "../../blocks/toys";

const { cream, white, wood } = tones;

const plank = (x1: number, x2: number, y: number): Part =>
  part("plank", roundRect(x1, y - 7, x2 - x1, 15, 5), "wood", {
    shift: [-2, -6],
    over: [x1 + 14, x2 - 14].map((x) => spot(x, y, 3.5, 3.5, wood.line)).join(""),
  });

const pole = (x: number, foot: number, top: number): Part =>
  part("pole", limb(x, foot, x, top, 7), "gold", { shift: [-4, 0] });

/** A mallet leaning on 0, 0. */
const mallet = (): Part[] => [
  part("handle", limb(0, -6, 0, -56, 6), "wood", { shift: [-3, 0] }),
  part("mallet", roundRect(-32, -88, 64, 34, 11), "red", { shift: [-6, -6] }),
];

/** The duck in charge, in a red helmet. */
const foreman = (): Part[] => [
  ...duck(),
  part("helmet", "M-12 -47C-12 -71 34 -73 36 -47L44 -42Q12 -38 -15 -43Z", "red", {
    shift: [-4, -4],
  }),
];

/** A round wall, half its height done, a few bricks waiting on its rim. */
function halfBuilt([x, y, r, h]: Round): Part[] {
  // Each course is a quarter of the wall's height, drawn as the lower half of an ellipse because
  // only the front is seen.
  const courses = [1, 2, 3].map(
    (row) => `M${x - r} ${y - (row * h) / 4}a${r} ${r / 2} 0 0 0 ${2 * r} 0`,
  );
  const joints = [-0.8, -0.45, -0.05, 0.35, 0.72].map((dx, i) => {
    // Finds the front of the wall's foot at this share of the radius, then goes up `i % 4`
    // courses. For -0.8 on a radius of 90 that is 336 + 45 * 0.6 = 363. Shares beyond 1 or -1
    // would give NaN.
    const low = y + (r / 2) * Math.sqrt(1 - dx * dx) - ((i % 4) * h) / 4;
    // Draws a joint one course high, skips a course while stepping 16 aside, and draws another, so
    // that the joints do not line up.
    return `M${round(x + dx * r)} ${round(low)}v${-h / 4}m${i % 2 ? -16 : 16} ${-h / 4}v${-h / 4}`;
  });
  const brick = (bx: number, by: number) =>
    softBox("brick", grid(bx, by, 14), [0, 0, 0], [1.7, 1, 0.8], "cream");
  // The dark opening is smaller than the rim by 17 at the sides and 10 at front and back, so the
  // radius must stay above 20.
  return [
    tower("wall", [x, y, r, h], "cream", {
      inside: stroke(courses.concat(joints).join(""), cream.shade, 4),
    }),
    part("rim", oval(x, y - h, r, r / 2), "cream", {
      flat: "light",
      inside: spot(x, y - h + 2, r - 17, r / 2 - 10, cream.line),
    }),
    brick(x - r + 12, y - h - 6),
    brick(x + r * 0.42, y - h + r * 0.3),
  ];
}

/** A house that is being built: scaffold, bucket, hammer and a warning pennant. */
export function construction(): string {
  const bucket = [
    part("bucket", "M-22 -40H22L17 0Q0 8 -17 0Z", "blue", { shift: [-6, -2] }),
    part("icing", oval(0, -40, 22, 8), "white", { flat: "light" }),
  ];
  // The right pole is taller to carry the pennant. The pennant's white stripes are drawn higher
  // than the cloth, so they cross it from edge to edge.
  return building([
    ...halfBuilt([256, 336, 90, 70]),
    part("brace", limb(136, 344, 196, 190, 5), "gold", { shift: [-2, -2] }),
    part("brace", limb(374, 344, 314, 190, 5), "gold", { shift: [-2, -2] }),
    pole(134, 362, 136),
    pole(376, 362, 66),
    plank(118, 394, 176),
    ...place(bucket, { x: 168, y: 168 }),
    ...place(mallet(), { x: 214, y: 174, turn: -16 }),
    ...place(foreman(), { x: 296, y: 162, mirror: true }),
    part("pennant", "M371 66V116L312 91Z", "red", {
      shift: [0, 0],
      inside: fill("M358 50H344V130H358ZM330 50H320V130H330Z", white.base),
    }),
  ]);
}
