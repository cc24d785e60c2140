import { Skia, type SkCanvas } from "@shopify/react-native-skia";
import { rise } from "../../balloon/flight";
import { pointOn, shareOf, type Leg } from "../../trips/legs";
import { beatOf, stepAt, type Steps } from "./steps";

/** Somebody on the way. */
export type Traveller = {
  leg: Leg;
  steps: Steps;
  /** Equal companies do not march in step. */
  delay?: number;
  /** How high it flies in the middle of its way. */
  lift?: number;
  /** For steps that follow the way instead of the time: how often they repeat on it. */
  rounds?: number;
  /** Unseen before it sets out, and after `until`. */
  appears?: boolean;
  until?: number;
};

const APPEARS_MS = 200;

export function drawTravellers(canvas: SkCanvas, travellers: Traveller[], now: number) {
  "worklet";
  for (const { leg, steps, delay = 0, lift = 0, rounds, appears, until } of travellers) {
    if ((appears && now < leg.startsAt) || (until && now >= until)) continue;
    const { x, y } = pointOn(leg, now);
    const share = shareOf(leg, now);
    const picture = rounds
      ? stepAt(steps, rounds === 1 ? share : (rounds * share) % 1)
      : beatOf(steps, now + delay);
    const seen = appears ? Math.min(1, (now - leg.startsAt) / APPEARS_MS) : 1;
    canvas.save();
    canvas.translate(x, y - rise(lift, share));
    if (seen < 1) {
      const paint = Skia.Paint();
      paint.setAlphaf(seen);
      canvas.saveLayer(paint);
      canvas.drawPicture(picture);
      canvas.restore();
    } else {
      canvas.drawPicture(picture);
    }
    canvas.restore();
  }
}
