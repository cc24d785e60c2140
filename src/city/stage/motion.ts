import { swing, type Pose } from "@/ui/motion/pose";

// How the City's living things move, as plain functions of time.

const TURN = 2 * Math.PI;

/** A number from 0 to 1 that looks random, and is the same for the same three. */
export function scatter(x: number, y: number, c: number): number {
  "worklet";
  const s = (x * 374761393 + y * 668265263 + c * 1442695041) | 0;
  const m = Math.imul(s ^ (s >>> 13), 1274126177);
  return ((m ^ (m >>> 16)) >>> 0) / 4294967296;
}

/** Side of a puff's picture in points, before it grows. */
export const PUFF = 32;
export const PUFFS = [0, 1, 2, 3, 4];
const STEP_MS = 80;
const PUFF_MS = 1400;
/** Longer than anybody remembers where a puff has been. */
export const DUST_MS = 5 * PUFF_MS;

/**
 * The middle of a puff of dust over a building site of that width: in each round at another place, in steps
 * like a cartoon's.
 */
export function dustAt(ms: number, puff: number, width: number): Pose {
  "worklet";
  const time = Math.floor(ms / STEP_MS) * STEP_MS + (PUFF_MS / PUFFS.length) * puff;
  const round = Math.floor(time / PUFF_MS);
  const age = (time % PUFF_MS) / PUFF_MS;
  const angle = TURN * scatter(puff, round, 1);
  const side = width * (0.13 + 0.09 * scatter(puff, round, 2)) * (0.5 + 0.9 * age);
  return {
    x: width * (0.5 + 0.28 * Math.cos(angle)),
    y: width * (0.6029 + 0.11 * Math.sin(angle) - 0.14 * age),
    tilt: 0,
    wide: side / PUFF,
    tall: side / PUFF,
    opacity: 0.85 * (age < 0.15 ? age / 0.15 : (1 - age) ** 1.3),
  };
}

const HOP_MS = 440;
export const HOP_EVERY_MS = 4000;

/** The arrow over a building that can grow hops twice, and then rests. */
export function hopAt(ms: number): Pose {
  "worklet";
  const time = ms % HOP_EVERY_MS;
  const height = time < 2 * HOP_MS ? 6 * swing(time, HOP_MS / 2) : 0;
  return { x: 0, y: -height, tilt: 0, wide: 1, tall: 1, opacity: 1 };
}

const BREATH_MS = 1800;
const SWAY_MS = 2600;
/** When a hero breathes and sways in step again. */
export const SENTRY_MS = 26 * BREATH_MS;

/** A hero on the wall breathes, and sways from one foot to the other. */
export function sentryAt(ms: number, seed: number, height: number): Pose {
  "worklet";
  const time = Math.max(0, ms - 1200 * scatter(seed, 40, 9));
  const breath = swing(time, BREATH_MS);
  return {
    x: 0,
    y: -0.025 * height * breath,
    tilt: 6 * swing(time, SWAY_MS) - 3,
    wide: 1,
    tall: 1 - 0.012 * breath,
    opacity: 1,
  };
}

/** How a guardian walks: the time of a round, its reach, its steps, and how much it bounces and rocks. */
const GAITS = {
  giant: { ms: 9000, reach: 0.1, steps: 5, lift: 0.03, tilt: 4 },
  plain: { ms: 6500, reach: 0.16, steps: 8, lift: 0.06, tilt: 3 },
};

const gaitOf = (giant: boolean) => {
  "worklet";
  return giant ? GAITS.giant : GAITS.plain;
};

/** How long a guardian needs to and fro. */
export const paceMs = (giant: boolean) => gaitOf(giant).ms;

/** A guardian paces to and fro on its plot; the next one in `order` is further on its way. */
export function paceAt(
  ms: number,
  order: number,
  giant: boolean,
  width: number,
  height: number,
): Pose {
  "worklet";
  const gait = gaitOf(giant);
  // one that has never walked stands in the middle
  const a = ms > 0 ? TURN * (ms / gait.ms + 0.37 * order) : 0;
  const moving = Math.abs(Math.cos(a));
  const step = Math.abs(Math.sin(gait.steps * a)) * moving;
  const side = Math.cos(a) >= 0 ? 1 : -1;
  return {
    x: gait.reach * width * Math.sin(a),
    y: -gait.lift * height * step,
    tilt: gait.tilt * Math.sin(gait.steps * a) * moving,
    wide: side * (1 + 0.03 * step),
    tall: 1 - 0.04 * step,
    opacity: 1,
  };
}
