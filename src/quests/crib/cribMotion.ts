import type { Pose } from "@/ui/motion/pose";

// The lights of the Royal Crib as functions of time. `turns` counts the rounds of a light; copies of it
// run apart by a share of a round.

/** How long a round takes. */
export const RAYS_MS = 40_000;
export const ROYAL_RAYS_MS = 24_000;
export const RIVER_MS = 70_000;
export const BEAM_MS = 4400;
export const RIPPLE_MS = 3000;
export const TWINKLE_MS = 2600;
export const SNORE_MS = 4200;

/** Three ripples, and three letters of a snore, share a round. */
export const THIRDS = [0, 1 / 3, 2 / 3];

/** Stars around a won crib: the middle in shares of its picture's sides, the size in shares of its width. */
export const STARS = [
  { x: 0.06, y: 0.62, size: 0.07 },
  { x: 0.94, y: 0.55, size: 0.08 },
  { x: 0.2, y: 0.08, size: 0.06 },
  { x: 0.8, y: 0.06, size: 0.07 },
  { x: 0.5, y: -0.04, size: 0.09 },
  { x: 0.02, y: 0.3, size: 0.05 },
  { x: 0.98, y: 0.25, size: 0.05 },
  { x: 0.3, y: 0.92, size: 0.05 },
  { x: 0.72, y: 0.94, size: 0.06 },
];

/** Where a snore begins, in shares of the picture's sides, and its letters' size in shares of the width. */
export const SNORE = { x: 0.44, y: 0.42, size: 0.11 };

export function beamAt(turns: number): Pose {
  "worklet";
  const breath = 0.5 - 0.5 * Math.cos(2 * Math.PI * turns);
  return { x: 0, y: 0, tilt: 0, wide: 0.9 + 0.15 * breath, tall: 1, opacity: 0.55 + 0.45 * breath };
}

/** A ring on the ground that spreads and fades. */
export function rippleAt(turns: number, offset: number): Pose {
  "worklet";
  const rest = 1 - (turns % 1);
  const t = (1 - rest * rest + offset) % 1;
  const size = 0.35 + 0.65 * t;
  return { x: 0, y: 0, tilt: 0, wide: size, tall: size, opacity: 0.9 * (1 - t) };
}

/** A star swells and fades in the first half of its round, and is unseen in the second. */
export function starAt(turns: number): Pose {
  "worklet";
  const t = turns % 1;
  const light = t < 0.5 ? Math.sin(2 * Math.PI * t) : 0;
  const size = 0.3 + 0.9 * light;
  return { x: 0, y: 0, tilt: 90 * t, wide: size, tall: size, opacity: light };
}

/** A "Z" that drifts up from a crib of that width. */
export function snoreAt(turns: number, width: number): Pose {
  "worklet";
  const t = turns % 1;
  const size = 0.5 + 0.8 * t;
  return {
    x: width * (0.22 * t + 0.02 * Math.sin(9 * t)),
    y: -0.5 * width * t,
    tilt: 20 * t - 12,
    wide: size,
    tall: size,
    opacity: t < 0.12 ? t / 0.12 : 1 - (t - 0.12) / 0.88,
  };
}
