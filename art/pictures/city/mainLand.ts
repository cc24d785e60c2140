import { trooper } from "../../blocks/baby";
import { fill, spot, stroke } from "../../blocks/details";
import { figure, looks, type Part, part, place } from "../../blocks/figure";
import { hair, hats } from "../../blocks/headwear";
import { head } from "../../blocks/head";
import { blob, oval } from "../../blocks/outlines";
import { type Placing, type Point } from "../../blocks/path";
import {
  bush,
  daisy,
  grassShadow,
  land,
  patch,
  put,
  stamps,
  steppingStone,
  stone,
  tree,
  tuft,
  wave,
  ways,
} from "../../blocks/scenery";
import { PAVING, SEA, tones } from "../../blocks/tones";
import { ball, bucket, duck } from "../../blocks/toys";

const SHORE: Point[] = [
  [510, 180],
  [690, 206],
  [850, 296],
  [955, 430],
  [986, 620],
  [987, 830],
  [987, 1050],
  [986, 1300],
  [968, 1560],
  [922, 1750],
  [815, 1878],
  [660, 1904],
  [500, 1897],
  [340, 1906],
  [185, 1878],
  [78, 1750],
  [32, 1560],
  [14, 1300],
  [13, 1050],
  [13, 830],
  [14, 620],
  [45, 440],
  [150, 306],
  [335, 208],
];

/** From every building to the plaza, and on to the wall. Each way starts with M and runs in cubic curves. */
const WAYS = [
  "M500 960C480 1010 420 1060 400 1120C380 1200 440 1290 500 1370C560 1450 520 1560 500 1690V1840",
  "M500 900C380 850 300 760 210 560",
  "M500 900C620 850 740 760 815 610",
  "M480 960C400 1020 300 1100 180 1130",
  "M540 980C640 1060 740 1200 830 1250",
  "M520 400C540 520 600 600 560 760",
  "M505 1650C440 1620 360 1600 305 1560",
  "M505 1670C580 1650 650 1640 700 1620",
];

/** Flat stones at even steps along a way, a little to its left and right in turn. */
function stonesAlong(way: string): Point[] {
  const v = (way.match(/-?[\d.]+/g) ?? []).map(Number);
  const stones: Point[] = [];
  for (let curve = 0; 6 * curve + 7 < v.length; curve++) {
    const at = 6 * curve;
    [0.3, 0.62, 0.94].forEach((t, step) => {
      const u = 1 - t;
      const mix = (axis: 0 | 1) =>
        Math.round(
          u ** 3 * v[at + axis] +
            3 * u * u * t * v[at + 2 + axis] +
            3 * u * t * t * v[at + 4 + axis] +
            t ** 3 * v[at + 6 + axis],
        );
      stones.push([mix(0) + ((curve + step) % 2 ? 9 : -8), mix(1)]);
    });
  }
  return stones;
}

const onPlaza = ([x, y]: Point) => ((x - 500) / 225) ** 2 + ((y - 890) / 118) ** 2 <= 1;

function ground(): string {
  const patches: [x: number, y: number, rx: number, ry: number, dark?: boolean][] = [
    [240, 360, 110, 40],
    [700, 420, 120, 44],
    [120, 900, 100, 50],
    [880, 930, 90, 50],
    [640, 1080, 130, 46],
    [120, 1330, 70, 60],
    [880, 1450, 80, 70],
    [430, 1700, 180, 50],
    [700, 1380, 80, 36],
    [330, 640, 70, 26, true],
    [640, 680, 90, 30, true],
    [320, 1250, 80, 36, true],
    [560, 1760, 120, 30, true],
  ];
  const tufts: Point[] = [
    [60, 640],
    [100, 1240],
    [930, 1370],
    [70, 1610],
    [900, 690],
    [440, 470],
    [640, 520],
    [350, 1150],
    [560, 1400],
    [330, 300],
    [640, 262],
    [60, 980],
    [850, 1860],
    [150, 1860],
  ];
  const daisies: Point[] = [
    [90, 760],
    [740, 700],
    [80, 1500],
    [920, 1500],
    [600, 480],
    [160, 1700],
    [430, 232],
  ];
  const pinkDaisies: Point[] = [
    [300, 775],
    [950, 860],
    [420, 520],
    [380, 1060],
    [840, 1690],
  ];
  const band =
    stroke("M205 1848H795", PAVING.edge, 72) +
    ways(WAYS.join("")) +
    stroke("M205 1841H795", PAVING.base, 62);
  const plaza =
    spot(500, 894, 222, 112, PAVING.edge) +
    spot(500, 887, 220, 110, PAVING.base) +
    `<ellipse cx="500" cy="885" rx="190" ry="92" fill="none" stroke="${PAVING.stone}" stroke-width="16" stroke-dasharray="46 12"/>`;
  const alongWall = [240, 330, 420, 510, 600, 690, 770].map((x, i) =>
    stone(x, 1832 + (i % 2) * 20, 26, 11),
  );
  const mown = [330, 450, 570, 690, 810, 930, 1050]
    .map(
      (r) =>
        `<ellipse cx="500" cy="890" rx="${r}" ry="${r * 0.86}" fill="none" stroke="#86cf48" stroke-width="58" opacity=".55"/>`,
    )
    .join("");
  return [
    mown,
    ...patches.map(([x, y, rx, ry, dark]) => patch(x, y, rx, ry, dark ? "#6db434" : undefined)),
    band,
    plaza,
    ...WAYS.flatMap(stonesAlong)
      .filter((at) => !onPlaza(at))
      .map(([x, y]) => stone(x, y)),
    ...alongWall,
    ...tufts.map(([x, y]) => tuft(x, y, 1.2)),
    ...daisies.map(([x, y]) => daisy(x, y)),
    ...pinkDaisies.map(([x, y]) => daisy(x, y, "#ffb3d1")),
  ].join("");
}

const pond =
  spot(845, 801, 98, 48, PAVING.edge) +
  spot(845, 796, 95, 45, PAVING.stone) +
  spot(845, 797, 82, 36, "#2f8fd0") +
  spot(845, 804, 78, 29, "#6ccaf0") +
  stroke("M790 800q9 -7 18 0t18 0M840 818q9 -7 18 0t18 0", "#d8f6ff", 5) +
  put("duck", { x: 872, y: 796, scale: 0.5 });

const sandbox =
  spot(160, 742, 84, 42, tones.wood.shade) +
  spot(160, 734, 84, 42, tones.wood.light) +
  spot(160, 735, 70, 33, "#ffe9a8") +
  spot(150, 738, 44, 17, "#f5d283") +
  put("bucket", { x: 112, y: 744, scale: 0.85 }) +
  put("ball", { x: 214, y: 744, scale: 0.8 });

/** Tall things stand only where no building can cover them. */
const PLANTS: [
  kind: "tree-round" | "tree-cone" | "tree-pink" | "bush",
  x: number,
  y: number,
  scale: number,
][] = [
  ["tree-round", 930, 722, 0.9],
  ["bush", 768, 880, 0.65],
  ["bush", 932, 884, 0.75],
  ["tree-cone", 56, 700, 0.85],
  ["tree-round", 118, 676, 0.6],
  ["bush", 284, 756, 0.6],
  ["tree-pink", 62, 1330, 0.8],
  ["tree-cone", 84, 1440, 0.75],
  ["tree-round", 70, 1690, 0.85],
  ["tree-cone", 932, 1420, 0.85],
  ["tree-pink", 922, 1560, 0.85],
  ["bush", 904, 1640, 0.75],
  ["bush", 470, 500, 0.55],
  ["bush", 640, 540, 0.5],
];

/** Children of the island, at play where no building hides them. */
const small = (parts: readonly Part[], x: number, y: number, scale: number, mirror = false) =>
  figure(place(parts, { x, y, scale, mirror }), looks.plant);

const ring = (x: number, y: number) =>
  spot(x, y + 7, 46, 19, "#2f8fd0", 0.6) +
  figure(
    [
      part("ring", oval(x, y, 42, 19), "red", {
        inside: `<path d="M${x - 30} ${y - 20}l14 40M${x + 6} ${y - 20}l0 44M${x + 40} ${y - 22}l-12 40" stroke="#fffaf0" stroke-width="13"/>`,
      }),
    ],
    looks.plant,
  );

function children(): string {
  const digger = trooper({
    x: 0,
    skin: "skinC",
    suit: "gold",
    mood: "open",
    noLegs: true,
    hat: hair.curls("chocolate"),
    farHand: [-62, 300],
    nearHand: [60, 290],
  });
  const swimmer = trooper({
    x: 0,
    skin: "skinA",
    suit: "skinA",
    mood: "grin",
    eyes: "happy",
    noLegs: true,
    hat: hair.tuft("orange"),
    farHand: [-66, 268],
    nearHand: [66, 262],
  });
  const runner = trooper({
    x: 0,
    skin: "skinD",
    suit: "pink",
    mood: "shout",
    booties: "white",
    tilt: -6,
    hat: hair.puffs("chocolate", "gold"),
    farHand: [-70, 250],
    nearHand: [70, 240],
  });
  const gardener = trooper({
    x: 0,
    skin: "skinB",
    suit: "blue",
    mood: "smile",
    booties: "red",
    tilt: 5,
    hat: hats.hood("gold"),
    noEar: true,
    farHand: [-50, 300],
    nearHand: [56, 296],
  });
  const blanket =
    `<g transform="translate(96 1512)"><ellipse cx="6" cy="10" rx="66" ry="31" fill="#2c5a18" opacity=".3"/>` +
    fill("M-64 0L0 -30L66 2L0 34Z", "#fffaf0") +
    fill("M-64 0L-32 -15L34 18L0 34ZM0 -30L66 2L50 10L-16 -22Z", "#ef5a3c", 0.85) +
    `</g>`;
  const sleeper = head({ x: 0, y: 0, scale: 1 }, { skin: "skinB", mood: "sleep" });
  const quilt = part(
    "quilt",
    "M-20 -14C10 -34 70 -30 84 -6C92 14 60 26 20 24C-10 22 -34 4 -20 -14Z",
    "sky",
    {
      inside: `<path d="M10 -30l10 60M44 -34l8 60" stroke="#fffaf0" stroke-width="7"/>`,
    },
  );
  return [
    small(digger, 164, 664, 0.25),
    spot(166, 752, 30, 12, "#ffe9a8") + spot(160, 749, 18, 7, "#f5d283"),
    small(swimmer, 806, 716, 0.24),
    ring(806, 794),
    blanket,
    small(place(sleeper, { turn: -14 }), 74, 1500, 0.3),
    figure(place([quilt], { x: 100, y: 1512, scale: 0.62 }), looks.plant),
    small(runner, 128, 1738, 0.25),
    spot(208, 1828, 14, 5, "#2c5a18", 0.3),
    small(gardener, 884, 1700, 0.25, true),
  ].join("");
}

/** The main island. 1000 units are the width of the City; the buildings stand at their own places on it. */
export function mainLand(): string {
  const waves: Point[] = [
    [60, 70],
    [300, 120],
    [920, 130],
    [50, 240],
    [120, 2012],
    [820, 2006],
  ];
  const plants = PLANTS.map(([kind, x, y, scale]) => {
    const placing: Placing = { x, y, scale };
    return grassShadow(x, y, (kind === "bush" ? 44 : 42) * scale) + put(kind, placing);
  });
  return [
    stamps({
      "tree-round": tree("round"),
      "tree-cone": tree("cone"),
      "tree-pink": tree("round", "pink"),
      bush: bush(),
      duck: duck(),
      ball: ball(),
      bucket: bucket(),
    }),
    `<path d="M0 0H1000V2040H0Z" fill="${SEA}"/>`,
    ...waves.map(([x, y]) => wave(x, y)),
    steppingStone(742, 60, 30),
    steppingStone(800, 140, 36),
    steppingStone(852, 236, 30),
    land(blob(SHORE), { cliff: 72, lip: 17, ground: ground() }),
    pond,
    sandbox,
    ...plants,
    children(),
  ].join("\n");
}
