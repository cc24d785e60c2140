import type { SkPicture } from "@shopify/react-native-skia";
import { makeMutable, type SharedValue } from "react-native-reanimated";
import type { Motion, Piece } from "@/marches/figures/piece";
import { BEAT_MS } from "../../world/useBeat";
import { stampPieces, type Looks } from "../sheets/looks";
import { still, type Stamp } from "../sheets/stamps";

/**
 * A recorded movement: a picture for each step, its feet on (0, 0). As a shared value it crosses to the UI
 * thread once, and not with all who make it.
 */
export type Steps = SharedValue<SkPicture[]>;

export function recordSteps(frames: Stamp[][]): Steps {
  const known = new Map<string, SkPicture>();
  const steps = frames.map((stamps) => {
    const key = stamps
      .map(({ look, x, y, width, tilt, wide, tall, opacity }) =>
        [look.x, look.y, look.width, x, y, width, tilt, wide, tall, opacity].join(),
      )
      .join(" ");
    const picture = known.get(key) ?? still(stamps);
    known.set(key, picture);
    return picture;
  });
  return makeMutable(steps);
}

/**
 * Records a figure that moves. Phones pay for every call from a script to the drawing library: so a whole
 * company of babies takes one of them in a beat, where its pieces would take dozens.
 */
export function recordMotion(
  looks: Looks,
  { ms, at }: Motion,
  count = Math.max(1, Math.round(ms / BEAT_MS)),
): Steps {
  const frames = Array.from({ length: count }, (_, step) => at((step * ms) / count));
  const stamps = stampPieces(looks, frames.flat());
  return recordSteps(frames.map((pieces) => stamps.splice(0, pieces.length)));
}

/**
 * Motions of one figure as a single one that repeats. It takes as long as the longest; the others change
 * their pace a little, so that all end together.
 */
export function together(motions: Motion[]): Motion {
  const ms = Math.max(...motions.map((motion) => motion.ms));
  const paces = motions.map((motion) => (Math.round(ms / motion.ms) * motion.ms) / ms);
  const at = (time: number): Piece[] => motions.flatMap((motion, i) => motion.at(time * paces[i]));
  return { ms, at };
}

/** The step at a share of the way. */
export function stepAt(steps: Steps, share: number): SkPicture {
  "worklet";
  const pictures = steps.value;
  return pictures[Math.min(pictures.length - 1, Math.max(0, Math.floor(share * pictures.length)))];
}

/** The step of a movement that repeats. */
export function beatOf(steps: Steps, now: number): SkPicture {
  "worklet";
  const pictures = steps.value;
  return pictures[Math.floor(now / BEAT_MS) % pictures.length];
}
