/*
 * Draws the six mystery pictures, one for each rarity: somebody hidden under a blanket, with eyes
 * peeping out. Each is a table of points and markup given to sleeper, which mirrors the left side,
 * closes the outline and adds shoes, folds and eyes. Unlike the other icons these skip icon and go
 * straight to figure with the baby look, so nothing is fitted: width, height and the points must
 * agree by hand. In the tables x is measured from the middle and y from the top; sleeper moves the
 * whole by half the width at the end.
 */
import { dot, fill, outlined, spot, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { ANKLE, shoe } from "../../blocks/limbs";
import { heart, star } from "../../blocks/marks";
import { blob, limb, oval, polygon } from "../../blocks/outlines";
import { type Point, round } from "../../blocks/path";
import {
  EYE,
  type Iris,
  irises,
  rarities,
  type Tone,
  type ToneName,
  tones,
} from "../../blocks/tones";
import type { Sources } from "../../sources";

const { cream, gold, mint, sky } = tones;
/**
 * One tone for each rarity; its light, shade and line also colour the patterns, so the details
 * follow the blanket.
 */
const { common, uncommon, rare, epic, legendary, mythic } = rarities;

/**
 * What tells one hidden hero from another. Coordinates here are taken before the move to the
 * middle of the picture.
 */
interface Sleeper {
  /**
   * Only half of it is used, to move the drawing right: 313 gives 156.5. It does not stretch the
   * blanket.
   */
  width: number;
  /**
   * Sets how low the shoes stand. The hem has its own y, so a change here must be matched there.
   */
  height: number;
  tone: Tone;
  /** The blanket's left side from the top down, measured from the middle: what it hides shows here. */
  side: readonly Point[];
  /** The left corner of the hem. */
  hem: Point;
  booties: ToneName;
  /** Creases on the left; the right has the same. */
  folds: string;
  /**
   * Markup painted on the blanket beneath the folds and the border. It may run past the outline,
   * as the lattice of mysteryEpic does.
   */
  pattern?: string;
  /** A border along the hem. */
  border?: string;
  /**
   * Parts laid over the blanket but under the eyes, such as a fringe or a circlet.
   */
  front?: Part[];
  /** Between the eyes. */
  peep: Point;
  iris: Iris;
}

/**
 * Reverses as well as flips, so the points carry on where the left side ended: -10,0 then -20,5
 * becomes 20,5 then 10,0. Without the reversal the outline would cross itself.
 */
const mirrored = (points: readonly Point[]) => points.map(([x, y]): Point => [-x, y]).reverse();

/** The waves of a hem from its left corner to its middle. */
const waves = ([x, y]: Point): Point[] => [
  [x, y - 12],
  [x * 0.92, y + 7],
  [x * 0.72, y - 5],
  [x * 0.5, y + 8],
  [x * 0.25, y - 5],
  [0, y + 8],
];

/** A soft line past the points. */
const soft = (points: readonly Point[]) =>
  points.reduce((line, [x, y], i) => {
    // The first point only starts the path; without points the result is an empty string.
    if (i === 0) return `M${round(x)} ${round(y)}`;
    // The last point has no successor and stands in for it, so the line ends exactly there.
    const [nextX, nextY] = points[i + 1] ?? [x, y];
    // Each point bends the curve, which ends halfway to the next one. From 0,0, 10,0 and 20,10
    // come the curves Q10 0 15 5 and Q20 10 20 10: the line passes near 10,0 but not through it.
    return `${line}Q${round(x)} ${round(y)} ${round((x + nextX) / 2)} ${round((y + nextY) / 2)}`;
  }, "");

/** Two eyes in the dark under a fold. */
function peeping([x, y]: Point, iris: Iris, tone: Tone): Part {
  const [color, light] = irises[iris];
  // Paints from the largest spot to the smallest, glints last. Only the widths follow r; heights
  // are fixed, so the eye with 16 is wider than the one with 14 but just as tall. The glints keep
  // the same offsets in both eyes, as if lit from one side.
  const eye = (ex: number, r: number) =>
    spot(ex, 2, r, 21, color) +
    spot(ex, 11, r * 0.66, 8, light) +
    spot(ex, 0, r * 0.5, 12, EYE) +
    dot(ex - 5, -8, 7, "#ffffff") +
    dot(ex + 6, 10, 3.2, "#ffffff");
  const fold = "M-58 -10C-50 -38 50 -40 62 -12C68 12 52 32 0 32C-50 32 -66 14 -58 -10Z";
  // A copy with the blanket's own line colour, which leaves the shared night tone untouched.
  const dark = { ...tones.night, line: tone.line };
  // One part goes in and place gives back a list, hence the index. The eyes sit at -27 and 25, so
  // 0,0 falls between them and lands on the peep point.
  return place(
    [part("fold", fold, dark, { flat: "shade", inlaid: true, inside: eye(-27, 14) + eye(25, 16) })],
    { x, y },
  )[0];
}

/** A hero under a blanket, by no means asleep. */
function sleeper(look: Sleeper): string {
  // Border has no default, and its absence means that no band is drawn.
  const { width, height, tone, booties, pattern = "", border, front = [] } = look;
  // For a corner at -118,346 the waves start at -118,334 and end in the middle at 0,354.
  const hem = waves(look.hem);
  const left = [...look.side, ...hem];
  // The first and last points lie on x = 0 and belong to both halves, so the mirrored half leaves
  // them out. With the 11 side points of mysteryCommon and 6 of the hem, 17 on the left and 15 on
  // the right make 32. A side must therefore start at x = 0, or the top turns lopsided.
  const outline = blob([...left, ...mirrored(left.slice(1, -1))]);
  // Counted up from the bottom edge: a height of 384 gives 374 less ANKLE.
  const ankle = height - 10 - ANKLE;
  const folds = stroke(look.folds, tone.shade, 8);
  // The hem from side to side without its two corners, raised by 9. A band 13 wide then lies from
  // 2.5 to 15.5 above the hem's points, clear of the edge.
  const edge = [...hem.slice(1), ...mirrored(hem.slice(1, -1))].map(([x, y]): Point => [x, y - 9]);
  // Later strings paint over earlier ones, so the folds crease the pattern and the border covers
  // both. The flip by scale(-1 1) works because x is still measured from the middle.
  const inside = [
    pattern,
    folds,
    `<g transform="scale(-1 1)">${folds}</g>`,
    border ? stroke(soft(edge), border, 13) : "",
  ].join("");
  // The blanket comes after the shoes and hides their tops; the eyes come last so that neither
  // blanket nor front part covers them. The right shoe is 5 higher and turned by 14, which breaks
  // the symmetry.
  return figure(
    place(
      [
        ...shoe([-28, ankle], booties),
        ...shoe([38, ankle - 5, { turn: 14 }], booties),
        part("blanket", outline, tone, { shift: [-16, -10], inside }),
        ...front,
        peeping(look.peep, look.iris, tone),
      ],
      { x: width / 2 },
    ),
    looks.baby,
  );
}

/**
 * Repeats a mark at the given places. The index lets a caller alternate: mysteryRare switches
 * between stars of 13 and 17, mysteryMythic goes round three tones.
 */
const at = (places: readonly Point[], mark: (x: number, y: number, i: number) => string) =>
  places.map(([x, y], i) => mark(x, y, i)).join("");

/** A nightcap with a bobble; the plain blanket has been mended. */
const mysteryCommon = () =>
  sleeper({
    width: 313,
    height: 384,
    tone: common,
    peep: [-6, 112],
    iris: "blue",
    side: [
      [0, 11],
      [-21, 19],
      [-22, 42],
      [-58, 58],
      [-82, 98],
      [-78, 146],
      [-106, 160],
      [-142, 176],
      [-143, 208],
      [-112, 224],
      [-106, 280],
    ],
    hem: [-118, 346],
    booties: "red",
    folds:
      "M-74 156Q-60 168 -40 172M-92 188Q-82 210 -70 214M-80 264Q-82 300 -90 326M-34 280Q-34 310 -38 334",
    pattern:
      stroke("M-58 96q6 -24 26 -30", common.light, 10) +
      outlined("M18 222l46 -8l8 44l-46 8Z", common.light, common.line) +
      stroke("M12 230l10 -2M16 256l10 -2M62 222l10 -2M66 248l10 -2", common.line, 4) +
      fill(heart(45, 240, 13), tones.red.base),
  });

/** A cat's ears, hands on hips. */
const mysteryUncommon = () =>
  sleeper({
    width: 313,
    height: 384,
    tone: uncommon,
    peep: [-4, 98],
    iris: "amber",
    side: [
      [0, 44],
      [-32, 40],
      [-60, 12],
      [-78, 36],
      [-90, 94],
      [-80, 146],
      [-112, 172],
      [-143, 212],
      [-120, 246],
      [-106, 272],
    ],
    hem: [-120, 346],
    booties: "white",
    folds:
      "M-76 156Q-60 168 -40 172M-98 204Q-92 224 -80 234M-76 280Q-78 306 -86 328M-34 290Q-34 312 -38 334",
    pattern: at(
      [
        [-56, 80],
        [0, 72],
        [56, 88],
        [-28, 118],
        [32, 126],
        [-62, 192],
        [2, 188],
        [68, 196],
        [-114, 212],
        [114, 214],
        [-32, 236],
        [36, 240],
        [-78, 262],
        [2, 284],
        [78, 270],
      ],
      (x, y) => dot(x, y, 11, uncommon.light),
    ),
  });

/** A pointed hat. */
const mysteryRare = () =>
  sleeper({
    width: 263,
    height: 384,
    tone: rare,
    peep: [-4, 142],
    iris: "violet",
    side: [
      [0, 11],
      [-18, 32],
      [-36, 66],
      [-74, 90],
      [-88, 136],
      [-80, 178],
      [-98, 214],
      [-104, 270],
    ],
    hem: [-118, 346],
    booties: "chocolate",
    folds: "M-76 184Q-60 194 -40 196M-66 262Q-68 300 -82 328M-24 286Q-24 312 -28 334",
    pattern:
      stroke("M-64 126q4 -20 20 -28", rare.light, 10) +
      at(
        [
          [-30, 148],
          [14, 90],
          [52, 134],
          [0, 226],
          [-62, 228],
          [64, 212],
          [-8, 42],
          [50, 286],
          [-44, 306],
        ],
        (x, y, i) => fill(star(x, y, i % 2 ? 17 : 13), gold.light),
      ),
  });

/** A crown, and wings. */
const mysteryEpic = () =>
  sleeper({
    width: 340,
    height: 390,
    tone: epic,
    peep: [-4, 112],
    iris: "plum",
    side: [
      [0, 11],
      [-22, 40],
      [-50, 17],
      [-68, 56],
      [-90, 104],
      [-84, 146],
      [-118, 132],
      [-152, 122],
      [-158, 166],
      [-138, 214],
      [-112, 242],
      [-114, 292],
    ],
    hem: [-130, 352],
    booties: "gold",
    folds: "M-96 176Q-96 206 -84 226",
    border: epic.light,
    pattern:
      stroke(
        [-4, -3, -2, -1, 0, 1, 2, 3, 4]
          .map((i) => `M${i * 64 - 200} 0l400 400M${i * 64 + 200} 0l-400 400`)
          .join(""),
        epic.shade,
        5,
      ) +
      at(
        [
          [0, 104],
          [-64, 104],
          [64, 104],
          [-32, 136],
          [32, 136],
          [0, 168],
          [-64, 168],
          [64, 168],
          [-128, 168],
          [128, 168],
          [-32, 200],
          [32, 200],
          [0, 232],
          [-64, 232],
          [64, 232],
          [-32, 264],
          [32, 264],
          [0, 296],
          [-64, 296],
          [64, 296],
        ],
        (x, y) => dot(x, y, 7, gold.base),
      ),
  });

/** A cook's hat under a festive throw. */
const mysteryLegendary = () =>
  sleeper({
    width: 240,
    height: 335,
    tone: legendary,
    peep: [-4, 126],
    iris: "green",
    side: [
      [0, 10],
      [-26, 18],
      [-56, 12],
      [-88, 30],
      [-88, 60],
      [-66, 84],
      [-84, 118],
      [-82, 156],
      [-94, 186],
    ],
    hem: [-102, 284],
    booties: "red",
    folds: "M-64 78Q-40 92 -10 94M-70 162Q-56 172 -38 174M-26 20Q-36 34 -34 52",
    pattern:
      stroke("M-72 48q2 -16 16 -18", legendary.light, 10) +
      stroke("M-130 190Q0 224 130 190M-130 250Q0 284 130 250", cream.base, 9) +
      [-80, -48, -16, 16, 48, 80]
        .map((x) => outlined(star(x, 236 - x * x * 0.0016, 15), gold.light, legendary.line, 3.5))
        .join(""),
    front: [-88, -66, -44, -22, 0, 22, 44, 66, 88].map((x) =>
      part("fringe", limb(x, 284, x, 299, 6, 8), "gold", { shift: [-2, -2] }),
    ),
  });

/** A great crown, arms spread for applause. */
const mysteryMythic = () =>
  sleeper({
    width: 366,
    height: 476,
    tone: mythic,
    peep: [-4, 162],
    iris: "teal",
    side: [
      [0, 11],
      [-28, 62],
      [-64, 20],
      [-84, 76],
      [-108, 136],
      [-98, 188],
      [-132, 202],
      [-166, 222],
      [-166, 262],
      [-132, 280],
      [-128, 344],
    ],
    hem: [-146, 434],
    booties: "white",
    folds:
      "M-94 196Q-76 212 -52 216M-112 240Q-104 264 -88 270M-96 340Q-98 376 -108 402M-40 356Q-40 386 -44 408",
    border: gold.base,
    pattern: at(
      [
        [-56, 250],
        [56, 250],
        [0, 296],
        [-78, 320],
        [78, 320],
        [0, 372],
        [-140, 240],
        [140, 240],
        [-50, 164],
        [50, 164],
      ],
      (x, y, i) =>
        outlined(
          polygon([x, y - 16], [x + 12, y], [x, y + 16], [x - 12, y]),
          [sky, gold, mint][i % 3].base,
          mythic.line,
        ),
    ),
    front: [
      part("circlet", "M-96 92C-50 118 50 118 96 92L102 114C50 142 -50 142 -102 114Z", "gold", {
        shift: [-4, -6],
      }),
      part("jewel", oval(0, 122, 17, 19), "sky", {
        shift: [-4, -4],
        over: dot(-6, 115, 4, "#ffffff"),
      }),
    ],
  });

/**
 * The keys become the picture names, as index spreads this record into its own.
 */
export const mystery: Sources = {
  mysteryCommon,
  mysteryUncommon,
  mysteryRare,
  mysteryEpic,
  mysteryLegendary,
  mysteryMythic,
};
