/*
 * Puts the whole main island together as one SVG string: reusable stamps, then sea, land, plants
 * and people. The flat ground is handed to `land` as a finished string, while all that stands
 * upright is painted after it. Plants, toys and babies share one set of island units, so their
 * places depend on each other.
 */
import { looks } from "../../blocks/figure";
import { blob } from "../../blocks/outlines";
import type { Point } from "../../blocks/path";
import { grassShadow, land, put, stamps, steppingStone, wave } from "../../blocks/scenery";
import { SEA } from "../../blocks/tones";
import { bucket, duck, teddy } from "../../blocks/toys";
import { berryBush } from "../decor/ground";
import { broad, cone, slim } from "../decor/trees";
import { islanders } from "./islanders";
import { ground } from "./lawns";
import { harbour, sailor } from "./seaside";

/**
 * Runs clockwise from the top; `blob` gets the points in this order, so a new one belongs between
 * its neighbours.
 */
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

/**
 * These names are also the keys of the stamps in `mainLand`; a new kind needs an entry in both.
 */
type Plant = "lime" | "green" | "broad" | "fir" | "blossom" | "bush";

/** Tall things stand only where no building can cover them. */
const PLANTS: [kind: Plant, x: number, y: number, scale: number][] = [
  ["fir", 44, 690, 0.42],
  ["broad", 110, 672, 0.4],
  ["lime", 66, 730, 0.32],
  ["bush", 288, 760, 0.2],
  ["broad", 930, 738, 0.44],
  ["lime", 874, 726, 0.32],
  ["bush", 944, 878, 0.26],
  ["blossom", 70, 1318, 0.4],
  ["green", 40, 1440, 0.42],
  ["lime", 136, 1436, 0.4],
  ["bush", 56, 1564, 0.22],
  ["fir", 948, 1400, 0.42],
  ["lime", 900, 1424, 0.34],
  ["blossom", 928, 1540, 0.44],
  ["bush", 440, 500, 0.2],
  ["bush", 478, 512, 0.15],
];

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
  // Handed to the ground and not drawn with the plants, so they end at the shore. They grow with
  // the plant: a scale of 0.4 gives 48.
  const shadows = PLANTS.map(([, x, y, scale]) => grassShadow(x, y, 120 * scale)).join("");
  // The stamps come first, as `put` refers to them by name, here and in `islanders`. After that
  // the order is depth.
  return [
    stamps(
      {
        lime: slim("lime"),
        green: slim("green"),
        broad: broad("green"),
        fir: cone(),
        blossom: broad("pink"),
        bush: berryBush(),
      },
      looks.green,
    ),
    stamps({ duck: duck(), bucket: bucket(), teddy: teddy() }),
    `<path d="M0 0H1000V2040H0Z" fill="${SEA}"/>`,
    ...waves.map(([x, y]) => wave(x, y)),
    steppingStone(742, 60, 30),
    steppingStone(800, 140, 36),
    steppingStone(852, 236, 30),
    land(blob(SHORE), { cliff: 72, lip: 17, ground: ground(shadows) }),
    ...PLANTS.map(([kind, x, y, scale]) => put(kind, { x, y, scale })),
    sailor(),
    harbour(),
    islanders(),
  ].join("\n");
}
