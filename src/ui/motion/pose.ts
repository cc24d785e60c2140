/**
 * How a figure stands at a moment, beside how it rests: moved, turned by `tilt` degrees, stretched.
 * Motions are plain functions of time that give it, so that views and the map's canvas share them.
 */
export type Pose = {
  x: number;
  y: number;
  tilt: number;
  wide: number;
  tall: number;
  opacity: number;
};

export type Motion = {
  /** A worklet: the pose after so many milliseconds. */
  pose: (ms: number) => Pose;
  /** After this time the motion repeats, or ends if it only runs `once`. Only browsers need to know. */
  lapMs: number;
  once?: boolean;
};

/** Swings softly between 0 and 1, `ms` each way. */
export function swing(time: number, ms: number): number {
  "worklet";
  return 0.5 - 0.5 * Math.cos((Math.PI * time) / ms);
}
