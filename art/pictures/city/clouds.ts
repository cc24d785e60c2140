import { fill, stroke } from "../../blocks/details";
import { oval, polygon } from "../../blocks/outlines";
import type { Point } from "../../blocks/path";

/** Where a puff hangs: its middle, its lowest point, its radius. */
type Puff = readonly [x: number, low: number, r: number];

interface Bank {
  color: string;
  opacity?: number;
  /** From left to right; in the middle none hangs below 480, where the furthest plots begin. */
  puffs: readonly Puff[];
}

/** From back to front. */
const BANKS: Bank[] = [
  {
    color: "#ffffff",
    opacity: 0.55,
    puffs: [
      [4, 588, 126],
      [170, 474, 64],
      [300, 480, 110],
      [470, 478, 70],
      [640, 480, 120],
      [800, 476, 66],
      [990, 588, 134],
    ],
  },
  {
    color: "#cdedfa",
    puffs: [
      [-16, 520, 104],
      [110, 474, 88],
      [226, 458, 70],
      [392, 474, 128],
      [494, 462, 52],
      [566, 470, 70],
      [632, 462, 44],
      [700, 470, 100],
      [788, 466, 52],
      [872, 474, 104],
      [1012, 534, 92],
    ],
  },
  {
    color: "#e7f7fe",
    puffs: [
      [36, 456, 120],
      [196, 376, 70],
      [322, 398, 104],
      [500, 366, 82],
      [640, 398, 116],
      [800, 382, 72],
      [956, 470, 122],
    ],
  },
  {
    color: "#ffffff",
    puffs: [
      [-10, 392, 100],
      [126, 330, 74],
      [262, 328, 112],
      [420, 290, 70],
      [560, 332, 124],
      [738, 296, 78],
      [866, 352, 104],
      [1012, 398, 84],
    ],
  },
];

function bank({ color, opacity, puffs }: Bank): string {
  const balls = puffs.map(([x, low, r]) => oval(x, low - r, r));
  const middles = puffs.map(([x, low, r]): Point => [x, low - r]);
  // run the way the balls do, or they would be holes in it
  const body = polygon([1040, 0], ...middles.reverse(), [-40, 0]);
  return fill(body + balls.join(""), color, opacity);
}

/** Soft folds in the nearest bank. */
const folds = stroke("M206 284q36 26 90 6M506 284q40 28 96 6M822 306q32 24 80 6", "#e3f4fc", 9);

/** Clouds over the top of the City: white sky above, open towards the furthest plots. */
export const clouds = (): string =>
  [...BANKS.map(bank), fill("M0 0H1000V180H0Z", "#ffffff"), folds].join("\n");
