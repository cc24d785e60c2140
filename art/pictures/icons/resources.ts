/*
 * Draws a cookie, a pile of toy blocks, a peppermint, a crystal and a baby's bottle, and hands the
 * parts of each to `icon`. Shapes that occur more than once, such as the chips, the blocks and the
 * wrapper ends, are drawn around 0, 0 and then moved or turned into place. In a list of parts the
 * later ones lie over the earlier.
 */
import { crescent, fill, shine, spot, stroke } from "../../blocks/details";
import { type Part, part, place } from "../../blocks/figure";
import { spark } from "../../blocks/marks";
import { oval, polygon, roundRect, softPolygon } from "../../blocks/outlines";
import { type Point, round } from "../../blocks/path";
import { type ToneName, tones } from "../../blocks/tones";
import { type BlockMark, blockMark } from "../../blocks/treats";
import { icon } from "./icon";

const { biscuit, chocolate, pink, red, white } = tones;

/** A cookie with a bite out of it. */
export function food(): string {
  const chips: [x: number, y: number, turn: number][] = [
    [44, 34, -20],
    [66, 58, 30],
    [32, 66, 60],
    [56, 92, -10],
    [90, 82, 40],
  ];
  // Written as a move and then a turn, the transform spins a chip about its own middle; the other
  // way round it would swing about 0, 0 of the picture.
  const chip = ([x, y, turn]: (typeof chips)[number]) =>
    `<g transform="translate(${x} ${y}) rotate(${turn})">${spot(0, 0, 10, 8.5, chocolate.base)}${spot(-2.5, -3, 4, 2.4, chocolate.light)}</g>`;
  return icon([
    part(
      "cookie",
      "M116.5 56.6A53 53 0 1 1 77.7 12.8A13 13 0 0 0 80 35A13 13 0 0 0 97 51A13 13 0 0 0 116.5 56.6Z",
      "biscuit",
      {
        shift: [-7, -7],
        inside: stroke("M20 62A45 45 0 0 1 40 27", biscuit.light, 6) + chips.map(chip).join(""),
      },
    ),
  ]);
}

/** A toy block whose sign can still be told on a price tag. */
function toyBlock(x: number, y: number, tone: ToneName, mark: BlockMark, turn = 0): Part[] {
  const face = roundRect(-27, -27, 54, 54, 10);
  return place(
    [
      part("block", face, tone, {
        inside: stroke("M-19 12V-12Q-19 -19 -12 -19H12", tones[tone].light, 4),
        over: blockMark(mark, 0, 0, 17),
      }),
    ],
    { x, y, turn },
  );
}

/**
 * Three blocks in a pile. The faces are 54 wide, so middles 56 apart, at 36 and 92, leave a gap of
 * 2.
 */
export const ore = () =>
  icon([
    ...toyBlock(36, 91, "blue", "moon"),
    ...toyBlock(92, 91, "red", "heart"),
    ...toyBlock(63, 35, "gold", "star", -7),
  ]);

/** A wrapped peppermint. */
export function gold(): string {
  const ball = oval(0, 0, 46);
  // Gives a point on a circle as path text. Degrees run clockwise from the right, since y points
  // down.
  const at = (degrees: number, r: number) => {
    const angle = (degrees * Math.PI) / 180;
    return `${round(r * Math.cos(angle))} ${round(r * Math.sin(angle))}`;
  };
  // Three white blades of 60 degrees leave three red ones of the same width. Both edges of a blade
  // bend alike, with a control point 42 degrees behind their outer end: -42 for the edge at 0, 18
  // for the edge at 60. Radius 47 overruns the ball's 46, so no red sliver stays at the edge.
  const blades = [0, 120, 240].map(
    (turn) =>
      `M0 0Q${at(turn - 42, 29)} ${at(turn, 47)}A47 47 0 0 1 ${at(turn + 60, 47)}Q${at(turn + 18, 29)} 0 0Z`,
  );
  const fan = "M30 -12L66 -32Q78 -30 74 -17Q82 -8 76 0Q82 10 74 18Q76 30 66 32L30 12Z";
  const folds = stroke("M46 -6L64 -14M46 6L64 14", red.shade, 4);
  const wrapper = part("wrapper", fan, "red", { inside: folds });
  // One wrapper end serves twice, as -38 and 142 lie half a turn apart. Both come before the
  // candy, which hides their inner ends at x 30.
  return icon([
    ...place([wrapper], { turn: -38 }),
    ...place([wrapper], { turn: 142 }),
    part("candy", ball, "red", {
      inside:
        fill(blades.join(""), white.base) +
        crescent(ball, [-7, -7], red.line) +
        shine("M-32 -12Q-29 -20 -23 -25", 8, 1),
    }),
  ]);
}

/** A cut crystal with a spark. */
export function gems(): string {
  const [topLeft, topRight, right, foot, left]: Point[] = [
    [34, 16],
    [94, 16],
    [122, 50],
    [64, 118],
    [6, 50],
  ];
  const [tableLeft, tableRight]: Point[] = [
    [42, 50],
    [86, 50],
  ];
  const facet = (color: string, ...corners: Point[]) => fill(polygon(...corners), color);
  // The six facets share corners and so tile the whole pentagon; move a corner in the lists above
  // and its neighbours follow.
  return icon([
    part("crystal", softPolygon([topLeft, topRight, right, foot, left], 6), "pink", {
      flat: "base",
      inside:
        facet("#ffe3ee", topLeft, topRight, tableRight, tableLeft) +
        facet(pink.light, topLeft, tableLeft, left) +
        facet(pink.base, topRight, right, tableRight) +
        facet("#ffb3d1", left, tableLeft, foot) +
        facet("#ff7db0", tableLeft, tableRight, foot) +
        facet(pink.shade, tableRight, right, foot),
      over: fill(spark(38, 42, 20), "#ffffff"),
    }),
  ]);
}

/**
 * A baby's bottle. The white of the bottle is the milk itself, and the sky fill paints the empty
 * space above its wavy level at y -32.
 */
export const brew = () =>
  icon(
    [
      part("bottle", roundRect(-40, -62, 80, 72, 25), "white", {
        shift: [-8, -4],
        inside: fill("M-44 -60H44V-32Q22 -23 0 -32T-44 -32Z", tones.sky.light),
        over: stroke("M14 -20h11M14 -5h11", white.line, 5),
      }),
      part("ring", roundRect(-44, -80, 88, 26, 12), "blue"),
      part(
        "teat",
        "M-25 -78C-25 -94 -11 -92 -10 -102C-9 -114 9 -114 10 -102C11 -92 25 -94 25 -78Z",
        "gold",
      ),
    ],
    14,
  );
