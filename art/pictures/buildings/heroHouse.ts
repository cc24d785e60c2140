/*
 * Draws four looks of one house as picture strings. The helpers return lists of parts, mostly in
 * house coordinates that a grid function projects onto the canvas, and the exported functions join
 * these lists and hand them to building or ruin. Parts are listed from back to front, so a place
 * in the list matters as much as the coordinates. cottage supplies the walls and calls quilt for
 * the roof, and three looks add to it; the ruin is built from its own pieces.
 */
import { building, door, flag, porthole, turret, window } from "../../blocks/architecture";
import { fill, stroke } from "../../blocks/details";
import { type Part, part, place } from "../../blocks/figure";
import { head } from "../../blocks/head";
import { heart, moon, star } from "../../blocks/marks";
import { limb, oval, softPolygon } from "../../blocks/outlines";
import type { Point } from "../../blocks/path";
import { ruin } from "../../blocks/ruins";
import { type Grid, grid, type Round, softBox } from "../../blocks/solids";
import { type ToneName, tones } from "../../blocks/tones";
import { pillow } from "../../blocks/treats";

const { gold, red, white } = tones;

interface House {
  /**
   * Projects x along the gable, y from the back wall and a height onto the canvas. The gable
   * stands at y = depth, not at y = 0.
   */
  at: Grid;
  /** Along the gable, and back from it. */
  width: number;
  depth: number;
  /** Height of the walls, and of the ridge. */
  eaves: number;
  ridge: number;
}

const PATCHES: ToneName[] = ["sky", "gold", "pink", "mint", "red"];
const MARKS = [star, heart, moon];

/**
 * The point at share t of a straight line: from [0, 10] to [20, 30], a t of 0.25 gives [5, 15].
 */
const between = ([x1, y1]: Point, [x2, y2]: Point, t: number): Point => [
  x1 + (x2 - x1) * t,
  y1 + (y2 - y1) * t,
];

/** A patchwork quilt for a roof: stuffed patches on the slope that faces the viewer, and its thick edge over the gable. */
function quilt({ at, width, depth, eaves, ridge }: House): Part[] {
  const over = 0.26;
  // Drop per unit of x: width 2.9, eaves 1.5 and ridge 3.6 give 2.1 / 1.45, about 1.45. The slope
  // goes on past the walls, so the overhang ends lower than the eaves.
  const fall = (ridge - eaves) / (width / 2);
  const corner = (x: number, y: number) => at(x, y, ridge - Math.abs(x - width / 2) * fall);
  const [front, back] = [depth + over, -over];
  // s runs from the front edge (0) to the back (1), t from the ridge (0) down the right slope to
  // the end of the overhang (1).
  const on = (s: number, t: number) => {
    const x = width / 2 + t * (width / 2 + over);
    return between(corner(x, front), corner(x, back), s);
  };
  const [columns, rows] = [4, 3];
  const patches: Part[] = [];
  // Columns go from back to front, so where stuffed patches overlap, the nearer one comes later.
  for (let k = 0; k < rows; k++)
    for (let i = columns - 1; i >= 0; i--) {
      const [s1, s2] = [i / columns, (i + 1) / columns];
      const [t1, t2] = [k / rows, (k + 1) / rows];
      // Steps of 2 along a row and 3 between rows, modulo 5 tones, keep patches that share a side
      // from having the same tone. The top row gives sky, pink, red, gold for i = 0 to 3. Another
      // number of tones can break this.
      const tone = PATCHES[(i * 2 + k * 3) % PATCHES.length];
      const [x, y] = on((s1 + s2) / 2, (t1 + t2) / 2);
      // Patches with an odd i + k stay plain. A sum of 0 gives a star, 2 a moon, and 4, which is 1
      // after the modulo, a heart.
      const mark = (i + k) % 2 ? "" : fill(MARKS[(i + k) % 3](x, y, 11, -26), white.base, 0.9);
      patches.push(
        part("patch", softPolygon([on(s1, t1), on(s2, t1), on(s2, t2), on(s1, t2)], 9), tone, {
          shift: [-5, -4],
          over: mark,
        }),
      );
    }
  // The left edge stops at 0.4 of the overhang, while the right one runs the full way, to where
  // the patches end.
  const [left, top, right] = [
    corner(-over * 0.4, front),
    corner(width / 2, front),
    corner(width + over, front),
  ];
  // The white base reaches t = 1.02, a little further than the patches, and so leaves a narrow rim
  // below the last row. The edge limbs come last, to cover the front ends of the patches.
  return [
    part("quilt", softPolygon([on(0, 0), on(1, 0), on(1, 1.02), on(0, 1.02)], 8), "white", {
      flat: "shade",
    }),
    ...patches,
    part("edge", limb(...left, ...top, 9), "white", { shift: [-3, -4] }),
    part("edge", limb(...top, ...right, 9), "white", { shift: [-3, -4] }),
  ];
}

/** A round window with a crescent moon in it. */
const moonWindow = (r: number): Part[] => [
  part("window-frame", oval(0, 0, r), "white", { shift: [-4, -3] }),
  part("moon-window", oval(0, 0, r * 0.78), "night", {
    shift: [3, 3],
    inside: fill(moon(0, 0, r * 0.52, 18), gold.base),
  }),
];

/** Two feet in striped socks that stick out from under the quilt. */
const feet = (): Part[] =>
  [0, 34].flatMap((x) =>
    place(
      [
        part("sock", "M-12 -8V10C-12 18 -22 18 -22 28Q-20 38 -6 37C8 36 14 28 14 14V-8Z", "white", {
          shift: [-3, -3],
          inside: stroke("M-20 4H20M-30 18L20 16M-30 32L20 28", red.base, 6),
        }),
      ],
      { x, y: x * -0.5, scale: 0.92 },
    ),
  );

/** Walls under a quilt, the gable looking to the lower left. */
function cottage(house: House, withFeet = true): Part[] {
  const { at, width: w, depth: d, eaves: h, ridge } = house;
  const wall = (name: string, points: Point[], face: "base" | "shade") =>
    part(name, softPolygon(points, 5), "purple", { flat: face });
  // The pillow comes first, behind the ridge, and the quilt last, over the wall tops. The side
  // wall is drawn 0.4 higher than the eaves so that no gap opens under the roof.
  return [
    ...lay(at(w / 2, 0.3, ridge + 0.12), [pillow(0, 0, 0.86, -14)]),
    wall("side", [at(w, 0), at(w, d), at(w, d, h + 0.4), at(w, 0, h + 0.4)], "shade"),
    wall("gable", [at(0, d), at(w, d), at(w, d, h), at(w / 2, d, ridge), at(0, d, h)], "base"),
    ...(withFeet ? lay(at(w, d * 0.42, h - 0.72), feet()) : []),
    ...lay(at(w * 0.47, d, ridge - 1.66), moonWindow(23), 0.5),
    ...quilt(house),
  ];
}

/**
 * Moves parts drawn round 0, 0 to a projected point. A lean of 0.5 fits the gable and -0.5 the
 * side wall. cottage may use this constant from further up, because it runs only when a picture is
 * drawn, after the module has loaded.
 */
const lay = ([x, y]: Point, parts: Part[], lean = 0) => place(parts, { x, y, lean });
const smallDoor = () => door(0, 0, { half: 21, rise: 40 });
const litWindow = () => [window(0, 0, 11, 18)];

/** The Nap House, first look: a cottage under a patchwork quilt. */
export function heroHouse(): string {
  const at = grid(256, 267, 41);
  // The door's y repeats the depth of 2.9. If only one of them changes, the door leaves the gable.
  return building([
    ...cottage({ at, width: 2.9, depth: 2.9, eaves: 1.5, ridge: 3.6 }),
    ...lay(at(1.2, 2.9), smallDoor(), 0.5),
  ]);
}

/** A balcony on the wall at x = `w`, a baby napping in a cot on it. */
function balcony(at: Grid, w: number): Part[] {
  const [from, to, floor, out] = [0.55, 2.35, 0.95, 0.62];
  const rail = floor + 0.62;
  const bars = [0, 0.25, 0.5, 0.75, 1].map((t) => {
    const y = from + (to - from) * t;
    return part(
      "bar",
      limb(...at(w + out, y, floor + 0.1), ...at(w + out, y, rail), 3.4),
      "white",
      {
        shift: [-1, 0],
      },
    );
  });
  const [headX, headY] = at(w + out * 0.45, to - 0.5, floor + 0.72);
  const sleeper = place(
    head({ x: 0, y: 0, scale: 0.2 }, { skin: "skinB", mood: "sleep", noEar: true }),
    {
      x: headX,
      y: headY,
    },
  );
  // The deck's top, 0.95 - 0.12 + 0.16 = 0.99, is just where the cot begins. The head goes between
  // cot and cover, and the cover ends at y 1.65, short of the head at 1.85. Bars and rail follow,
  // as they stand in front.
  return [
    softBox("deck", at, [w, from, floor - 0.12], [out, to - from, 0.16], "wood"),
    softBox(
      "cot",
      at,
      [w + 0.06, from + 0.12, floor + 0.04],
      [out - 0.14, to - from - 0.24, 0.3],
      "white",
    ),
    ...sleeper,
    softBox("cover", at, [w + 0.04, from + 0.1, floor + 0.2], [out - 0.1, 1, 0.24], "sky"),
    ...bars,
    part("rail", limb(...at(w + out, from, rail), ...at(w + out, to, rail), 5), "white", {
      shift: [-2, -2],
    }),
  ];
}

/** Second look: another storey, with a balcony. */
export function heroHouseStoreys(): string {
  const at = grid(254, 266, 40);
  // The feet are left out: they would come out at height 1.78, right above the balcony rail at
  // 1.57. The balcony's 2.9 has to match the cottage's width.
  return building([
    ...cottage({ at, width: 2.9, depth: 2.9, eaves: 2.5, ridge: 4.1 }, false),
    ...lay(at(1.2, 2.9), smallDoor(), 0.5),
    ...balcony(at, 2.9),
    ...flag(...at(1.45, 3, 4.1), 40, "red"),
  ]);
}

/** A slim tower under a piece of night sky, a star on its tip. */
function starTower(solid: Round): Part[] {
  const [x, y, r, h] = solid;
  const [eaves, rise] = [y - h, r * 1.9];
  const [tower, ring, roof] = turret(solid, { wall: "purple", roof: "night", rim: "gold", rise });
  const sky = [
    [x - r * 0.6, eaves + 4, 7],
    [x + r * 0.34, eaves - 2, 8],
    [x - r * 0.12, eaves - rise * 0.42, 6],
  ] as const;
  // The roof is copied with the stars as its inside, replacing what turret may have put there. In
  // the manor the eaves lie at 330 - 176 = 154 and the rise is 68.4, so the middle of the star is
  // at y 81.6.
  return [
    tower,
    ring,
    { ...roof, inside: fill(sky.map(([sx, sy, size]) => star(sx, sy, size)).join(""), gold.base) },
    part("star", star(x, eaves - rise - 4, 23), "gold", { shift: [-4, -4] }),
  ];
}

/** Third look: a manor with a tower for the stars. */
export function heroHouseManor(): string {
  const at = grid(276, 264, 40);
  // The tower follows the cottage and so stands in front of its left part. Its porthole and door
  // are set in canvas coordinates, not through the grid.
  return building([
    ...cottage({ at, width: 2.5, depth: 2.6, eaves: 2.5, ridge: 4 }),
    ...lay(at(2.5, 1.95, 0.9), litWindow(), -0.5),
    ...flag(...at(1.25, 1.6, 4.1), 40, "red"),
    ...starTower([159, 330, 36, 176]),
    porthole(159, 224, 14),
    ...lay([160, 348], smallDoor(), 0.02),
  ]);
}

/** A feather lying on 0, 0. */
const feather = (): Part[] => [
  part("feather", "M-18 6C-14 -8 4 -14 18 -8C14 4 -2 10 -18 6Z", "white", {
    shift: [-2, -2],
    over: stroke("M-16 5L8 -4", white.line, 2.4),
  }),
];

/** A bed frame, a scrap of quilt and many feathers. */
export function heroHouseRuin(): string {
  const at = grid(250, 288, 40);
  // Returns the post first and its knob second. The last post below is sliced to one entry, which
  // leaves it without a knob.
  const post = (x: number, y: number, height: number) => {
    const [[x1, y1], [x2, y2]] = [at(x, y), at(x, y, height)];
    return [
      part("post", limb(x1, y1, x2, y2, 8), "wood", { shift: [-4, 0] }),
      part("knob", oval(x2, y2 - 8, 11), "gold", { shift: [-3, -3] }),
    ];
  };
  const board = (x: number, low: number, high: number) =>
    part(
      "board",
      softPolygon([at(x, 0, low), at(x, 2.2, low), at(x, 2.2, high), at(x, 0, high)], 6),
      "wood",
      {
        flat: "base",
      },
    );
  const scrap: [number, number, ToneName][] = [
    [0, 0, "gold"],
    [1, 0, "pink"],
    [0, 1, "mint"],
    [1, 1, "sky"],
    [0, 2, "red"],
  ];
  return ruin(
    [
      ...post(0, 0, 1.1),
      board(0, 0.3, 0.95),
      ...post(0, 2.2, 1.2),
      softBox("mattress", at, [0.1, 0.1, 0.2], [2.6, 2, 0.45], "white"),
      ...scrap.map(([i, k, tone]) => {
        // The patches lie at height 0.72, just over the mattress top at 0.2 + 0.45 = 0.65. The row
        // k = 2 ends at y 2.2, so it hangs 0.1 past the mattress.
        const [x, y] = [1.3 + i * 0.6, 0.4 + k * 0.6];
        const corners = [
          at(x, y, 0.72),
          at(x + 0.6, y, 0.72),
          at(x + 0.6, y + 0.6, 0.72),
          at(x, y + 0.6, 0.72),
        ];
        return part("patch", softPolygon(corners, 6), tone, { shift: [-3, -2] });
      }),
      ...post(2.8, 0, 0.8),
      ...post(2.8, 2.2, 0.5).slice(0, 1),
      pillow(196, 276, 0.62, -20),
      ...[
        [152, 366, 10],
        [336, 382, -20],
        [186, 394, 30],
        [364, 300, 50],
        [226, 238, -30],
      ].flatMap(([x, y, turn]) => place(feather(), { x, y, turn })),
    ],
    [
      [126, 336],
      [388, 346],
    ],
  );
}
