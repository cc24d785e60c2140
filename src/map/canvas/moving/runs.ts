import type { SkCanvas, SkPicture } from "@shopify/react-native-skia";
import { meterAt, type Meter } from "../../things/nodeMeter";
import { BEAT_MS } from "../../world/useBeat";
import { still, type Stamp } from "../sheets/stamps";
import { beatOf, stepAt, type Steps } from "./steps";

/** Plays once, and stands as in its last step from then on. */
export type Show = { kind: "show"; steps: Steps; since: number };

/** Something that moves in its place. */
type Act =
  /** `delay` lets equal things move at different times. */
  | { kind: "loop"; steps: Steps; delay: number; until?: number }
  | Show
  /** Turns round its middle; what lies on the ground looks half as high. */
  | { kind: "turn"; picture: SkPicture; ms: number; flat: boolean }
  | { kind: "meter"; steps: Steps; meter: Meter };

/** Still things and the living one right in front of them, all drawn from its place. */
export type Run = { x: number; y: number; still: SkPicture; act: Act | null };

/** Gathers what lies or stands on a layer, back to front. */
export function runList() {
  const runs: Run[] = [];
  let waiting: Stamp[] = [];
  const act = (x: number, y: number, living: Act | null) => {
    const near = waiting.map((stamp) => ({ ...stamp, x: stamp.x - x, y: stamp.y - y }));
    runs.push({ x, y, still: still(near), act: living });
    waiting = [];
  };
  return {
    put: (stamps: Stamp[]) => void waiting.push(...stamps),
    act,
    done(): Run[] {
      if (waiting.length > 0) act(waiting[0].x, waiting[0].y, null);
      return runs;
    },
  };
}

export type RunList = ReturnType<typeof runList>;

function drawAct(canvas: SkCanvas, act: Act, now: number) {
  "worklet";
  switch (act.kind) {
    case "loop":
      if (!act.until || now < act.until) canvas.drawPicture(beatOf(act.steps, now + act.delay));
      break;
    case "show": {
      const last = act.steps.value.length - 1;
      const step = Math.min(last, Math.floor((now - act.since) / BEAT_MS));
      if (step >= 0) canvas.drawPicture(act.steps.value[step]);
      break;
    }
    case "meter":
      canvas.drawPicture(stepAt(act.steps, meterAt(act.meter, now)));
      break;
    case "turn":
      canvas.save();
      if (act.flat) canvas.scale(1, 0.5);
      canvas.rotate(360 * ((now / act.ms) % 1), 0, 0);
      canvas.drawPicture(act.picture);
      canvas.restore();
  }
}

export function drawRuns(canvas: SkCanvas, runs: Run[], now: number) {
  "worklet";
  let [x, y] = [0, 0];
  canvas.save();
  for (const run of runs) {
    canvas.translate(run.x - x, run.y - y);
    [x, y] = [run.x, run.y];
    canvas.drawPicture(run.still);
    if (run.act) drawAct(canvas, run.act, now);
  }
  canvas.restore();
}
