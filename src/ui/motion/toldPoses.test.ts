/*
 * Checks both sides of the bargain: few poses are told, yet the straight way between them stays
 * close to the true motion at 30 moments of the lap.
 */
import type { Pose } from "./pose";
import { toldPoses } from "./toldPoses";

const still: Pose = { x: 0, y: 0, tilt: 0, wide: 1, tall: 1, opacity: 1 };

// The sudden turn needs four: both ends, and the steps at 500 and 533 ms on either side of 510.
test.each<[string, number, (ms: number) => Partial<Pose>]>([
  ["rests", 2, () => ({})],
  ["walks straight on", 2, (ms) => ({ x: ms / 10 })],
  ["turns round at once", 4, (ms) => ({ wide: ms < 510 ? 1 : -1 })],
  ["hops softly", 16, (ms) => ({ y: 6 * Math.sin(ms / 160) })],
])("a browser that is told a few poses of one who %s comes by the others", (_, most, move) => {
  const poseAt = (ms: number) => ({ ...still, ...move(ms) });
  const told = toldPoses(poseAt, 0, 1000);
  expect(told.length).toBeLessThanOrEqual(most);
  for (let step = 0; step < 30; step++) {
    // Half a step ahead, so that a pose told for this very moment counts as `from` despite
    // rounding.
    const next = told.findIndex(({ at }) => at > (step + 0.5) / 30);
    const [from, to] = [told[next - 1], told[next]];
    const share = (step / 30 - from.at) / (to.at - from.at);
    const pose = poseAt((step / 30) * 1000);
    for (const key of ["x", "y", "wide"] as const) {
      const met = from.pose[key] + share * (to.pose[key] - from.pose[key]);
      expect(Math.abs(met - pose[key])).toBeLessThan(0.34);
    }
  }
});
