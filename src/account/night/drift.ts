import { Easing } from "react-native-reanimated";
import type { Leg } from "@/ui/motion/motion";

const GONE_RIGHT = 1.1;
const GONE_LEFT = -0.4;

/**
 * How a cloud drifts out of the screen on the right and comes back from the left. Places count in
 * screen widths, each of which takes `crossMs`.
 */
export function drift(from: number, crossMs: number): { first: Leg[]; lap: Leg[] } {
  const cross = (start: number) => ({
    to: GONE_RIGHT,
    ms: crossMs * (GONE_RIGHT - start),
    easing: Easing.linear,
  });
  return { first: [cross(from)], lap: [{ to: GONE_LEFT, ms: 0 }, cross(GONE_LEFT)] };
}
