import type { Pose } from "@/ui/motion/pose";
import type { Drawing } from "@/ui/pictures/Drawn";

// A burning Playhouse as plain data and functions of time, for views and the map's canvas alike.

/** Places in shares of the sides of the Playhouse's picture, sizes in shares of its width. */
type Fiery = { x: number; y: number; width: number; delayMs: number };

/** Puffs of smoke, which rise from their middle behind the flames. */
export const SMOKE: Fiery[] = [
  { x: 0.48, y: 0.12, width: 0.16, delayMs: 0 },
  { x: 0.3, y: 0.32, width: 0.16, delayMs: 900 },
  { x: 0.72, y: 0.3, width: 0.16, delayMs: 1700 },
];
export const SMOKE_COLOR = "#4a4a52";
export const SMOKE_MS = 2600;

/** Flames, which stand on their place. */
export const FLAMES: Fiery[] = [
  { x: 0.5, y: 0.22, width: 0.1955, delayMs: 0 },
  { x: 0.27, y: 0.42, width: 0.153, delayMs: 140 },
  { x: 0.74, y: 0.4, width: 0.17, delayMs: 260 },
  { x: 0.4, y: 0.62, width: 0.136, delayMs: 380 },
  { x: 0.64, y: 0.66, width: 0.1445, delayMs: 90 },
];
export const FLAME_MS = 520;

export const FLAME: Drawing = {
  width: 20,
  height: 30,
  shapes: [
    {
      d: "M10 0C13 7 20 12 20 21A10 9 0 0 1 0 21C0 13 5 10 7 4C8 8 9 9 10 0Z",
      fill: {
        top: 0,
        bottom: 30,
        stops: [
          [0, "#ff5a1f", 1],
          [1, "#d4210f", 1],
        ],
      },
      stroke: "#7a1a0c",
      strokeWidth: 1.2,
    },
    {
      d: "M10 10C12 14 15 17 15 22A5 5 0 0 1 5 22C5 18 8 15 10 10Z",
      fill: {
        top: 10,
        bottom: 27,
        stops: [
          [0, "#ffe066", 1],
          [1, "#ffab2e", 1],
        ],
      },
    },
  ],
};

/** How far a loop has come that first waits, from 0 to 1. */
function phase(ms: number, delayMs: number, loopMs: number): number {
  "worklet";
  return (Math.max(0, ms - delayMs) / loopMs) % 1;
}

/** A puff at a moment of a fire on a Playhouse of that width. */
export function smokeAt(ms: number, { delayMs }: Fiery, size: number): Pose {
  "worklet";
  const t = phase(ms, delayMs, SMOKE_MS);
  const scale = 0.6 + 0.9 * t;
  const opacity = 0.55 * (1 - t) * Math.min(1, 5 * t);
  return { x: 0.08 * size * t, y: -0.45 * size * t, tilt: 0, wide: scale, tall: scale, opacity };
}

/** A flame leans, stretches and squats on its foot. Each has a pace of its own. */
export function flameAt(ms: number, { delayMs }: Fiery): Pose {
  "worklet";
  const wave = Math.sin(2 * Math.PI * phase(ms, delayMs, FLAME_MS + delayMs));
  return {
    x: 0,
    y: 0,
    tilt: -6 * wave,
    wide: 1 - 0.08 * wave,
    tall: 0.975 + 0.125 * wave,
    opacity: 1,
  };
}
