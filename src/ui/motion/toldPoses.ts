import type { Pose } from "./pose";

const STEP_MS = 1000 / 30;
const MOST_STEPS = 150;

/** `at` is a share of the lap. */
export type Told = { at: number; pose: Pose };

/** The poses of a lap that a browser must be told: it goes straight from one to the next. */
export function toldPoses(poseAt: (ms: number) => Pose, from: number, lapMs: number): Told[] {
  const steps = Math.min(MOST_STEPS, Math.ceil(lapMs / STEP_MS));
  const poses = Array.from({ length: steps + 1 }, (_, i) => poseAt(from + (i / steps) * lapMs));
  return [0, ...bends(poses, 0, steps), steps].map((i) => ({ at: i / steps, pose: poses[i] }));
}

/** Nobody sees a third of a point, of a degree or of a percent. */
const UNSEEN = 0.33;

/** Where a motion leaves the straight way between two of its poses. */
function bends(poses: Pose[], first: number, last: number): number[] {
  let furthest = 0;
  let most = UNSEEN;
  for (let i = first + 1; i < last; i++) {
    const off = distance(poses[i], poses[first], poses[last], (i - first) / (last - first));
    if (off > most) [furthest, most] = [i, off];
  }
  if (!furthest) return [];
  return [...bends(poses, first, furthest), furthest, ...bends(poses, furthest, last)];
}

/** How far a pose is from the one that lies at a share of the way between two others. */
function distance(pose: Pose, from: Pose, to: Pose, share: number): number {
  const off = (key: keyof Pose) => Math.abs(pose[key] - from[key] - share * (to[key] - from[key]));
  const points = Math.max(off("x"), off("y"), off("tilt"));
  return Math.max(points, 100 * off("wide"), 100 * off("tall"), 100 * off("opacity"));
}
