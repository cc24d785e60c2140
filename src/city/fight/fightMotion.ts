import type { Pose } from "@/ui/motion/pose";

// A tickle fight as functions of its own time in milliseconds: heroes and babies run out, wrestle the
// guardians in a cloud of feathers, and cheer when those have fallen asleep.

const RUN_MS = 1000;
const FIGHT_END = 2700;
const FALL_MS = 900;
const CHEER_MS = 700;
export const TOTAL_MS = FIGHT_END + FALL_MS + CHEER_MS;

/** When players feel the fight: two bumps, and the fall. */
export const BEATS = { bumps: [RUN_MS, 1850], fall: FIGHT_END };

/** How much of a stretch of time has passed, from 0 to 1. */
function span(ms: number, from: number, to: number): number {
  "worklet";
  return Math.min(1, Math.max(0, (ms - from) / (to - from)));
}

const wrestling = (ms: number) => {
  "worklet";
  return ms > RUN_MS && ms < FIGHT_END;
};

type Point = { x: number; y: number };

/** One who runs to a fight. Feet count from the scene's corner. */
export type Run = {
  from: Point;
  to: Point;
  /** Where it fights: −1 left of the guardians, 1 right of them. */
  side: number;
  /** Keeps fighters out of step. */
  seed: number;
  height: number;
};

export function fighterAt(ms: number, { from, to, side, seed, height }: Run): Pose {
  "worklet";
  const run = span(ms, 60 * seed, RUN_MS);
  const way = 1 - (1 - run) ** 2;
  let x = from.x + (to.x - from.x) * way;
  let y = from.y + (to.y - from.y) * way;
  if (run < 1) y -= 0.14 * height * Math.abs(Math.sin(7 * Math.PI * run));
  if (wrestling(ms)) {
    const lunge = Math.max(0, Math.sin((ms - RUN_MS) / 140 + 1.7 * seed));
    x -= 0.35 * height * side * lunge;
    y -= 0.08 * height * lunge;
  }
  const cheer = span(ms, FIGHT_END + 0.4 * FALL_MS, TOTAL_MS);
  y -= 0.3 * height * Math.abs(Math.sin(3 * Math.PI * cheer));
  // pictures look to the left
  const looksRight = run < 1 ? to.x > from.x : side < 0;
  return {
    x,
    y,
    tilt: 0,
    wide: looksRight ? -1 : 1,
    tall: 1,
    opacity: ms > 0 ? 1 - span(ms, TOTAL_MS - 250, TOTAL_MS) : 0,
  };
}

/** A guardian that is tickled until it falls asleep. `order` counts those of a group. */
export function tickledAt(
  ms: number,
  order: number,
  giant: boolean,
  width: number,
  height: number,
): Pose {
  "worklet";
  const time = wrestling(ms) ? ms - RUN_MS : 0;
  const wriggle = Math.sin(giant ? time / 110 : time / 38 + 2.1 * order);
  const jump = Math.abs(Math.sin(giant ? time / 55 : time / 70 + 1.3 * order));
  const move = time > 0 ? 1 : 0;
  const start = FIGHT_END + (giant ? 0 : 160 * order);
  const fall = span(ms, start, start + (giant ? 1 : 0.55) * FALL_MS);
  const down = fall * fall;
  const size = 1 - (giant ? 0.15 : 0.3) * down;
  return {
    x: move * wriggle * width * (giant ? 0.03 : 0.08),
    y: height * (down * (giant ? 0.12 : 0.2) - move * jump * (giant ? 0.015 : 0.22)),
    tilt: move * wriggle * (giant ? 6 : 14) + down * (giant ? 84 : 90),
    wide: size,
    tall: size,
    opacity: fall < 0.6 ? 1 : (1 - fall) / 0.4,
  };
}

/** The bubble in which a guardian giggles. */
export function giggleAt(ms: number): Pose {
  "worklet";
  const size = 0.85 + 0.2 * Math.abs(Math.sin(ms / 90));
  const opacity = ms > RUN_MS + 200 && ms < FIGHT_END ? 1 : 0;
  return { x: 0, y: 0, tilt: 8 * Math.sin(ms / 120), wide: size, tall: size, opacity };
}

/** The "Zzz" over a guardian of that height. */
export function snoreAt(ms: number, height: number): Pose {
  "worklet";
  const t = span(ms, FIGHT_END + 150, TOTAL_MS);
  const size = 0.8 + 0.6 * t;
  const opacity = t > 0 ? Math.min(1, 3 * (1 - t)) : 0;
  return { x: 0, y: -0.6 * height * t, tilt: 0, wide: size, tall: size, opacity };
}

/** What flies out of the tickle cloud. */
export const BITS = ["💨", "🪶", "✨", "💫", "🪶", "✨", "💨", "💫"];

export function bitAt(ms: number, i: number, width: number, height: number): Pose {
  "worklet";
  const angle = (2 * Math.PI * i) / BITS.length;
  const t = ((ms - RUN_MS) / 520 + 0.13 * i) % 1;
  const reach = 0.25 + 0.4 * t;
  const size = 0.6 + 0.7 * t;
  return {
    x: width * reach * Math.cos(angle),
    y: height * (0.6 * reach * Math.sin(angle) - 0.1 * t),
    tilt: (i % 2 ? 120 : -120) * t,
    wide: size,
    tall: size,
    opacity: wrestling(ms) ? 1 - t : 0,
  };
}

/** A treat springs out and falls `aside`, after it has been `high` up. */
export function treatAt(ms: number, aside: number, high: number): Pose {
  "worklet";
  const t = span(ms, FIGHT_END + 200, TOTAL_MS);
  const size = 0.4 + 0.8 * Math.min(1, 3 * t);
  return {
    x: aside * Math.min(1, 4 * t),
    y: -high * Math.sin(0.6 * Math.PI * t),
    tilt: 0,
    wide: size,
    tall: size,
    opacity: t === 0 ? 0 : t < 0.8 ? 1 : (1 - t) / 0.2,
  };
}
