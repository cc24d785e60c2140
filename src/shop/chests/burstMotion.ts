/** When the wobble ends and when the chest bursts, as shares of the whole. */
const WOBBLE = 0.6;
export const BURST = 0.78;

/** How the chest stands at `t`, from 0 to 1: it shakes, hops, and swells until it is gone. */
export function chestPose(t: number) {
  "worklet";
  if (t < WOBBLE) {
    const p = t / WOBBLE;
    const size = 1 + 0.12 * p;
    return { opacity: 1, tilt: 12 * p * Math.sin(34 * p), up: 0, wide: size, tall: size };
  }
  if (t < BURST) {
    const hop = Math.sin((Math.PI * (t - WOBBLE)) / (BURST - WOBBLE));
    const squash = 1 - hop;
    const [wide, tall] = [1.12 + 0.12 * squash, 1.12 - 0.18 * squash];
    return { opacity: 1, tilt: 0, up: 34 * hop, wide, tall };
  }
  const p = Math.min(1, (t - BURST) / (1 - BURST));
  const size = 1.12 + 0.9 * p;
  return { opacity: 1 - p, tilt: 0, up: 0, wide: size, tall: size };
}
