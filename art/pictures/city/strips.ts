import { fill, spot } from "../../blocks/details";
import type { Part } from "../../blocks/figure";
import { blob } from "../../blocks/outlines";
import type { Point } from "../../blocks/path";
import {
  bush,
  daisy,
  grassShadow,
  land,
  mushrooms,
  patch,
  put,
  stamps,
  steppingStone,
  stone,
  tree,
  tuft,
  wave,
} from "../../blocks/scenery";
import { PAVING, SEA, type ToneName } from "../../blocks/tones";
import { ball, bucket, duck, fish, paperBoat, teddy } from "../../blocks/toys";

/** Offsets from the island's centre on even rows; odd rows are mirrored. */
const SHORE: Point[] = [
  [-322, 38],
  [-318, -30],
  [-214, -118],
  [-70, -168],
  [90, -150],
  [232, -96],
  [322, -20],
  [332, 56],
  [238, 112],
  [60, 122],
  [-130, 124],
  [-268, 96],
];
const PLOTS: Point[] = [
  [-187, 47],
  [-87, -57],
  [187, 33],
];
/** Behind the plots, where no building covers their crowns. */
const TREES: [x: number, y: number, scale: number][] = [
  [-40, -100, 0.5],
  [45, -78, 0.6],
  [284, -6, 0.6],
];

/** A plant or toy on the grass between the plots, and one in the free water. */
interface Row {
  trees: [kind: "round" | "cone", tone?: ToneName][];
  flowers: string;
  ground: [name: string, parts: Part[], scale: number];
  afloat?: [name: string, parts: Part[], scale: number];
  /** How far the stepping stones stray from their usual places. */
  stray: number;
}

const ROWS: Row[] = [
  {
    trees: [["round"], ["cone"], ["round"]],
    flowers: "#ffb3d1",
    ground: ["bush", bush(), 0.7],
    afloat: ["boat", paperBoat(), 0.8],
    stray: 0,
  },
  {
    trees: [["cone"], ["round"], ["round"]],
    flowers: "#ffe27a",
    ground: ["ball", ball(), 1],
    afloat: ["duck", duck(), 0.75],
    stray: 10,
  },
  {
    trees: [["round", "pink"], ["round"], ["cone"]],
    flowers: "#ffb3d1",
    ground: ["mushrooms", mushrooms("red"), 0.7],
    stray: -8,
  },
  {
    trees: [["cone"], ["cone"], ["round"]],
    flowers: "#c9a6ff",
    ground: ["bucket", bucket(), 1],
    afloat: ["fish", fish(), 0.85],
    stray: 4,
  },
  {
    trees: [["cone"], ["round", "orange"], ["round"]],
    flowers: "#ffe27a",
    ground: ["bush", bush(), 0.75],
    stray: 12,
  },
  {
    trees: [["round"], ["cone"], ["round", "pink"]],
    flowers: "#ffb3d1",
    ground: ["teddy", teddy(), 0.5],
    afloat: ["boat", paperBoat("blue"), 0.8],
    stray: -4,
  },
  {
    trees: [["round"], ["round"], ["cone"]],
    flowers: "#c9a6ff",
    ground: ["ball", ball("blue"), 1],
    afloat: ["duck", duck(), 0.75],
    stray: 6,
  },
  {
    trees: [["cone"], ["round", "gold"], ["cone"]],
    flowers: "#ffe27a",
    ground: ["mushrooms", mushrooms("purple"), 0.7],
    stray: -10,
  },
];

const plot = ([x, y]: Point) =>
  spot(x, y + 6, 104, 50, PAVING.edge, 0.8) +
  spot(x, y, 102, 48, PAVING.base) +
  spot(x - 4, y - 4, 84, 37, "#eed09a");

/** One row of plots: three on an island, with free water beside it. */
export function strip(row: number): string {
  const { trees, flowers, ground, afloat, stray } = ROWS[row];
  const side = row % 2 ? -1 : 1;
  const on = ([x, y]: Point): Point => [500 + side * (x - 120), 240 + y];
  /** In the water of an even row; mirrored like the island. */
  const off = (x: number, y: number): Point => [side > 0 ? x : 1000 - x, y];
  const at = (scale: number, [x, y]: Point) => ({ x, y, scale });

  const tufts: Point[] = [
    [-20, 22],
    [60, -52],
    [236, 96],
    [-292, 6],
    [30, 108],
  ];
  const daisies: Point[] = [
    [-52, 88],
    [66, 84],
    [216, -66],
    [110, -96],
    [-150, -108],
  ];
  const grass = [
    patch(...on([-60, -50]), 120, 36),
    patch(...on([150, 70]), 110, 30),
    patch(...on([-140, 90]), 80, 24, "#6db434"),
    ...PLOTS.map((place) => plot(on(place))),
    ...(
      [
        [-18, 96],
        [44, 30],
      ] as Point[]
    ).map((place) => stone(...on(place), 14)),
    ...tufts.map((place) => tuft(...on(place), 1.1)),
    ...daisies.map((place, i) => daisy(...on(place), i % 2 ? "#fff6c8" : flowers)),
  ];
  const waves: Point[] = [
    [706, 84],
    [900, 66],
    [900, 424],
    [60, 436],
    [716, 446],
  ];
  const steps: [x: number, y: number, r: number][] = [
    [792 + stray, 304, 33],
    [868 - stray, 204, 30],
    [790 + stray, 104, 26],
  ];
  const crowns = trees.map(([kind, tone], i) => {
    const [x, y, scale] = TREES[i];
    const place = on([x, y]);
    return (
      grassShadow(...place, 40 * scale) +
      put(`tree-${i}-${kind}-${tone ?? "green"}`, at(scale, place))
    );
  });
  const [toy, , toyScale] = ground;
  const toyPlace = on([8, 74]);
  return [
    stamps({
      ...Object.fromEntries(
        trees.map(([kind, tone], i) => [`tree-${i}-${kind}-${tone ?? "green"}`, tree(kind, tone)]),
      ),
      [toy]: ground[1],
      ...(afloat && { [afloat[0]]: afloat[1] }),
    }),
    fill("M0 0H1000V500H0Z", SEA),
    ...waves.map(([x, y]) => wave(...off(x, y))),
    ...steps.map(([x, y, r]) => steppingStone(...off(x, y), r)),
    afloat
      ? spot(...off(904, 352), 42, 12, "#4fb4da", 0.6) +
        put(afloat[0], at(afloat[2], off(904, 344)))
      : "",
    land(blob(SHORE.map(on)), { cliff: 46, lip: 13, ground: grass.join("") }),
    ...crowns,
    grassShadow(...toyPlace, 34 * toyScale) + put(toy, at(toyScale, toyPlace)),
  ].join("\n");
}
