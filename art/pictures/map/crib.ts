/*
 * Draws the royal bed in two states: empty with a teddy, and won with a sleeping ruler. Both layer
 * the same canopy, body, pillow, blanket and rim, and differ in what is embroidered on the lining,
 * who lies on the pillow and what decorates the front. `BODY` sets the cylinder; from it come the
 * rim's height and, through `onFront`, the places of bars, emblems and garland knots. The shared
 * parts are built once, when the module loads.
 */
import { dot, fill, stroke } from "../../blocks/details";
import { figure, looks, type Part, pair, part, place } from "../../blocks/figure";
import { head } from "../../blocks/head";
import { hair } from "../../blocks/hair";
import { hats } from "../../blocks/headwear";
import { heart, moon, star } from "../../blocks/marks";
import { oval } from "../../blocks/outlines";
import { round } from "../../blocks/path";
import { drum, type Round, tower } from "../../blocks/solids";
import { type ToneName, tones } from "../../blocks/tones";
import { teddy } from "../../blocks/toys";
import { cushion } from "../../blocks/treats";

const { gold, purple, red, sky, white } = tones;

/** The Royal Crib stands round x 320; its middle on the ground is at y 597 of 708. */
const MIDDLE = 320;
/**
 * x, the y of the foot's middle, the radius and the height.
 */
const BODY: Round = [MIDDLE, 572, 172, 168];
/**
 * 572 - 168 = 404, the middle of the upper ring. Rim, hollow and the tops of the bars all depend
 * on it.
 */
const RIM = BODY[1] - BODY[3];

/** Where a point of the body's front lies, 0 at its left and 1 at its right edge. */
const onFront = (t: number, up: number, r = BODY[2]) => {
  // Walks the near half of an ellipse half as high as it is wide. At the foot, t = 0 gives (148,
  // 572) and t = 0.5 gives (320, 658), the point nearest the viewer; `up` then lifts the result
  // straight up.
  const angle = Math.PI * t;
  return [MIDDLE - r * Math.cos(angle), BODY[1] - up + (r / 2) * Math.sin(angle)] as const;
};

const stars = (...places: readonly (readonly [x: number, y: number, r: number])[]) =>
  places.map((place) => fill(star(...place), gold.base)).join("");

/** The canopy; `night` is embroidered on its lining. */
const canopy = (night: string): Part[] => [
  part("lining", "M296 120C240 190 168 270 150 410H490C472 270 400 190 344 120Z", "purple", {
    flat: "line",
    inside: night,
  }),
  ...pair(
    [
      part(
        "curtain",
        "M14 112C122 150 196 262 212 420C214 448 198 458 184 448C170 460 152 454 146 438C158 402 158 372 146 334C124 264 60 204 -6 138Z",
        "purple",
        {
          shift: [-14, -8],
          inside:
            stroke(
              "M60 150C130 206 174 300 190 440M40 158C110 216 154 290 168 440",
              purple.shade,
              7,
            ) + stroke("M-6 138C60 204 124 264 146 334C158 372 158 402 146 438", gold.base, 16),
        },
      ),
      part("tie", "M140 322Q176 322 198 300L206 322Q182 346 146 348Z", "gold", { shift: [-4, -5] }),
    ],
    MIDDLE,
  ),
  ...place(
    [
      part(
        "crown",
        "M-72 0L-88 -72Q-88 -82 -78 -76L-44 -50L-8 -92Q0 -100 8 -92L44 -50L78 -76Q88 -82 88 -72L72 0Q0 22 -72 0Z",
        "gold",
        {
          shift: [-14, -8],
          over:
            dot(0, -26, 13, red.base) +
            dot(-4, -30, 4, "#ffffff") +
            dot(-42, -20, 9, sky.base) +
            dot(42, -20, 9, sky.base),
        },
      ),
    ],
    { x: MIDDLE, y: 136 },
  ),
];

/** Gold bars with an emblem between every two, round the front. */
const panels = [heart, moon, star, moon, heart].map((mark, i) => {
  // The half step centres each emblem between two bars: the first lies at t = 0.1, about (156,
  // 507), and the first bar at 0.2.
  const [x, y] = onFront((i + 0.5) / 5, 92);
  // Narrows the emblems towards the sides, where the round wall turns away: about 0.31, 0.81, 1,
  // 0.81 and 0.31 of full width. The height stays as it is.
  const squeeze = Math.sin((Math.PI * (i + 0.5)) / 5);
  return `<g transform="translate(${round(x)} ${round(y)}) scale(${round(squeeze)} 1)">${fill(mark(0, 0, 32), gold.base)}</g>`;
});
const bars = [1, 2, 3, 4].map((i) => {
  // Each bar starts on the curved foot and runs straight up to the rim's middle, so its upper end
  // is covered by the rim drawn later.
  const [x, y] = onFront(i / 5, 0);
  return `M${round(x)} ${round(y)}V${RIM}`;
});

/** The near half of a ring of so much height. */
const nearHalf = (y: number, rx: number, ry: number, height: number) =>
  `M${MIDDLE - rx} ${y}A${rx} ${ry} 0 0 0 ${MIDDLE + rx} ${y}V${y + height}A${rx} ${ry} 0 0 1 ${MIDDLE - rx} ${y + height}Z`;

/**
 * Without `emblems` the front shows plain bars, as the won crib needs for its garlands. The whole
 * rim comes before the smaller hollow, which leaves a gold ring 28 wide at the sides.
 */
const body = (emblems = ""): Part[] => [
  ...drum("plinth", [MIDDLE, 597, 200, 24], "gold"),
  tower("body", BODY, "purple", {
    inside: stroke(bars.join(""), gold.shade, 20) + stroke(bars.join(""), gold.base, 13) + emblems,
  }),
  part("rim", oval(MIDDLE, RIM, 188, 94), "gold", { flat: "light" }),
  part("hollow", oval(MIDDLE, RIM, 160, 76), "purple", { flat: "line" }),
];

/**
 * Hangs below the flat rim and gives it thickness. Both arcs bulge downwards; in the middle the
 * band runs from 404 + 94 = 498 to 522.
 */
const rim = part("rim", nearHalf(RIM, 188, 94, 24), "gold", {
  shift: [-8, -6],
});

const pillow = place(
  [
    part("pillow", cushion(190, 128), "white", {
      inside: stroke("M-60 -30q50 16 110 0", white.shade, 8),
    }),
  ],
  {
    x: 262,
    y: 376,
    turn: -8,
  },
);

/**
 * The lowest point, (320, 480), just meets the lower edge of the hollow at 404 + 76. Any lower and
 * the blanket would spill onto the gold rim.
 */
const blanket = part(
  "blanket",
  "M196 432C240 396 300 420 350 388C400 356 470 366 478 404C476 452 400 480 320 480C264 480 214 462 196 432Z",
  "pink",
  {
    shift: [-12, -12],
    inside: [
      [300, 440],
      [372, 410],
      [430, 430],
      [360, 462],
    ]
      .map(([x, y]) => fill(star(x, y, 14), white.base))
      .join(""),
  },
);

/** Waiting for a ruler; a teddy keeps the pillow warm. */
export const crib = (): string =>
  figure(
    [
      ...canopy(stars([262, 262, 13], [384, 250, 11], [318, 206, 12], [428, 318, 13])),
      ...body(panels.join("")),
      ...pillow,
      ...place(teddy(), { x: 274, y: 428, scale: 1.3 }),
      blanket,
      rim,
    ],
    looks.crib,
  );

/** Garlands with a gold star where they are tied. */
const knots = [0, 1, 2, 3, 4].map((i) => onFront(0.08 + i * 0.21, 150, 190));
/**
 * One flower per tone, at shares 0.17, 0.39, 0.61 and 0.83 of the way, evenly placed about the
 * middle. A fifth would land at 1.05, past the next knot.
 */
const flowers: ToneName[] = ["pink", "white", "white", "pink"];
/**
 * Flowers come first so that the stars cover the places where two garlands meet.
 */
const garlands: Part[] = [
  ...knots.slice(1).flatMap(([toX, toY], i) => {
    // `slice(1)` shifts the index by one, so `knots[i]` is the knot before the one at hand.
    const [x, y] = knots[i];
    return flowers.map((tone, k) => {
      const t = 0.17 + k * 0.22;
      // The last term lets the garland sag. It is 0 at both knots and would be 37.5 halfway; the
      // flowers hang about 21 and 36 below the straight line.
      const [cx, cy] = [x + (toX - x) * t, y + (toY - y) * t + 150 * t * (1 - t)];
      return part("flower", oval(cx, cy, 15), tone, {
        shift: [-3, -3],
        over: tone === "white" ? dot(cx, cy, 5.5, gold.base) : "",
      });
    });
  }),
  ...knots.map(([x, y]) => part("star", star(x, y, 26), "gold", { shift: [-4, -4] })),
];

/** Snores rise from the pillow, each bigger than the one before. */
const snores = (
  [
    [358, 290, 12],
    [386, 250, 16],
    [348, 202, 21],
  ] as const
)
  .map(([x, y, r]) =>
    stroke(`M${x - r} ${y - r}h${2 * r}l${-2 * r} ${2 * r}h${2 * r}`, white.base, r * 0.55),
  )
  .join("");

/** The ruler sleeps in it. Slightly smaller, so that both cribs are drawn equally wide. */
export function cribWon(): string {
  // Shared by the head and by the hair with the crown, so that they tilt and move as one.
  const sleeper = { x: 268, y: 362, scale: 0.66, turn: -10 };
  // The garlands have to come after the rim, because their knots lie on its front.
  const parts = [
    ...canopy(snores + stars([250, 282, 12], [292, 216, 12])),
    ...body(),
    ...pillow,
    ...head(sleeper, { skin: "skinB", mood: "sleep" }),
    ...place([...hair.curls("chocolate"), ...hats.crown()], sleeper),
    blanket,
    rim,
    ...garlands,
  ];
  // Fits a drawing 640 wide into 610. The shift then brings the old lower edge, 708, to y 660, so
  // the crib stays on the bottom of its canvas.
  const scale = 610 / 640;
  return figure(place(parts, { scale, y: 660 - 708 * scale }), looks.crib);
}
