import type { Pose } from "@/ui/motion/pose";
import type { Drawing } from "@/ui/pictures/Drawn";
import { castleSprite, castleTier, SHIELD_FIT, SHIELD_SPRITES } from "@/ui/pictures/sprites";

// The shield over a Playhouse, or over anything else on the map: one picture behind it and one in front,
// which breathe, and stars that twinkle on the front one.

/** A box in another one. */
export type Frame = { left: number; top: number; width: number; height: number };

const { aspect } = SHIELD_SPRITES.front;

/** The dome's box around a Playhouse's picture of that width. */
export function shieldFrame(keepLevel: number, castleWidth: number): Frame {
  const [left, top, right] = SHIELD_FIT[castleTier(keepLevel) + 1];
  const width = castleWidth / (right - left);
  const height = width / aspect;
  return { left: -left * width, top: -top * height, width, height };
}

/** The box of a Playhouse's picture inside a dome of that height. */
export function castleFrame(keepLevel: number, domeHeight: number): Frame {
  const [left, top, right] = SHIELD_FIT[castleTier(keepLevel) + 1];
  const domeWidth = domeHeight * aspect;
  const width = (right - left) * domeWidth;
  const height = width / castleSprite(keepLevel).aspect;
  return { left: left * domeWidth, top: top * domeHeight, width, height };
}

export const domeWidth = (height: number) => height * aspect;

/** The dome's box around any other thing of that size; it reaches a little into the ground. */
export function spawnShieldFrame(thingWidth: number, thingHeight: number): Frame {
  const width = 1.5 * thingWidth;
  const height = width / aspect;
  return { left: (thingWidth - width) / 2, top: thingHeight - 0.85 * height, width, height };
}

export const DOME_MS = 2400;
export const SPARKLE_MS = 1800;

/** How far in its breath a dome is, from 0 to 1 and back, at a part of its round. A still dome rests at 0.5. */
export const breathAt = (turn: number) => 0.5 - 0.5 * Math.cos(2 * Math.PI * turn);

// These turn and grow about the middle of their own box

export function domeBack(breath: number): Pose {
  "worklet";
  return { x: 0, y: 0, tilt: 0, wide: 1, tall: 1, opacity: 0.8 + 0.2 * breath };
}

export function domeFront(breath: number): Pose {
  "worklet";
  const size = 1 + 0.012 * breath;
  return { x: 0, y: 0, tilt: 0, wide: size, tall: size, opacity: 0.88 + 0.12 * breath };
}

export function sparkle(breath: number): Pose {
  "worklet";
  const size = 0.3 + 0.7 * breath;
  return { x: 0, y: 0, tilt: 45 * breath, wide: size, tall: size, opacity: breath };
}

/** The upper left corners in shares of the dome's sides, the size in shares of its width. */
export const SPARKLES = [
  { x: 0.14, y: 0.28, size: 0.11, delay: 0 },
  { x: 0.78, y: 0.16, size: 0.09, delay: 700 },
  { x: 0.86, y: 0.56, size: 0.1, delay: 1400 },
  { x: 0.44, y: 0.06, size: 0.08, delay: 2000 },
];

export const SPARKLE: Drawing = {
  width: 22,
  height: 22,
  shapes: [
    {
      d: "M11 1Q12.5 9.5 21 11Q12.5 12.5 11 21Q9.5 12.5 1 11Q9.5 9.5 11 1Z",
      fill: "#ffffff",
      stroke: "#ff8fd0",
      strokeWidth: 1,
    },
  ],
};
