import { oval, type Drawing, type Fade, type FadeStop, type Shape } from "@/ui/pictures/Drawn";

const CREAM = "#fff3b0";
const GOLD = "#ffe27a";
const PINK = "#ff6b81";

const RAYS = Array.from({ length: 12 }, (_, ray) => ray);
const everySecond = (first: number) => RAYS.filter((ray) => ray % 2 === first);
/** Half of a ray's width, in degrees. */
const HALF_RAY = 15 / 1.6;

function raysOf(rays: number[]): string {
  const rim = (degrees: number) => {
    const angle = (degrees * Math.PI) / 180;
    return `${(50 + 50 * Math.cos(angle)).toFixed(2)} ${(50 + 50 * Math.sin(angle)).toFixed(2)}`;
  };
  return rays
    .map((ray) => `M50 50L${rim(30 * ray - HALF_RAY)}L${rim(30 * ray + HALF_RAY)}Z`)
    .join("");
}

const square = (shapes: Drawing["shapes"]): Drawing => ({ width: 100, height: 100, shapes });

function halo(centre: number, middle: string, strength: number): Drawing {
  const fill: Fade = {
    x: 50,
    y: 50,
    r: 50,
    stops: [
      [0, CREAM, centre],
      [0.55, middle, strength],
      [1, "#ffb300", 0],
    ],
  };
  return square([{ d: oval(50, 50, 50), fill }]);
}

/** Rays of light, which end softly. */
function rays(numbers: number[], color: string, strength: number): Shape {
  const stops: FadeStop[] = [
    [0, color, strength],
    [0.6, color, strength],
    [1, color, 0],
  ];
  return { d: raysOf(numbers), fill: { x: 50, y: 50, r: 50, stops } };
}

/** The soft disc behind the rays, and the rays themselves, which turn. */
export const PLAIN_RAYS = {
  halo: halo(0.5, "#ffd24a", 0.2),
  wheel: square([rays(RAYS, GOLD, 0.16)]),
};
export const ROYAL_RAYS = {
  halo: halo(0.8, "#ff7a8a", 0.35),
  wheel: square([rays(everySecond(0), GOLD, 0.3), rays(everySecond(1), PINK, 0.3)]),
};

/** Each layer of a beam is narrower than the one below: so its sides fade out. */
const LAYERS = Array.from({ length: 14 }, (_, i) => 1 - 0.032 * i);

/** All layers together have the stop's full strength. */
const layerStop = ([at, color, strength]: FadeStop): FadeStop => [
  at,
  color,
  1 - (1 - strength) ** (1 / LAYERS.length),
];

/** A column of light with a round top. */
export function beamDrawing(width: number, height: number): Drawing {
  const column = (wide: number, ...stops: FadeStop[]) =>
    LAYERS.map((share): Shape => {
      const r = (share * wide) / 2;
      const d = `M${width / 2 - r} ${height}V${r}a${r} ${r} 0 0 1 ${2 * r} 0V${height}Z`;
      return { d, fill: { top: 0, bottom: height, stops: stops.map(layerStop) } };
    });
  return {
    width,
    height,
    shapes: [
      ...column(width, [0, CREAM, 0], [0.45, GOLD, 0.55], [0.75, PINK, 0.35], [1, CREAM, 0.85]),
      ...column(0.24 * width, [0, "#ffffff", 0], [1, "#ffffff", 0.7]),
    ],
  };
}

export const RIPPLE: Drawing = {
  width: 100,
  height: 50,
  shapes: [
    { d: oval(50, 25, 48, 23), stroke: GOLD, strokeWidth: 2.2 },
    { d: oval(50, 25, 45, 21.5), stroke: PINK, strokeWidth: 1, opacity: 0.8 },
  ],
};

export const STAR: Drawing = {
  width: 20,
  height: 20,
  shapes: [
    {
      d: "M10 0Q11.4 8.6 20 10Q11.4 11.4 10 20Q8.6 11.4 0 10Q8.6 8.6 10 0Z",
      fill: CREAM,
      stroke: "#e8a317",
      strokeWidth: 1,
    },
  ],
};

/** Glints that run round the crib's island, seen from above: the second ring against the first. */
export const RIVER = [
  square([
    {
      d: oval(50, 50, 32),
      stroke: GOLD,
      strokeWidth: 2.2,
      opacity: 0.55,
      dash: [5, 9, 2, 14, 8, 11, 3, 17],
    },
  ]),
  square([
    {
      d: oval(50, 50, 34.4),
      stroke: CREAM,
      strokeWidth: 1.3,
      opacity: 0.4,
      dash: [3, 19, 7, 23, 2, 13],
    },
  ]),
];

export const SNORE_COLORS = { letter: CREAM, shadow: "#5a2a8a" };
