/*
 * Pins the motion functions to worked numbers at chosen times, as they depend on nothing but their
 * arguments.
 */
import { dustAt, hopAt, paceAt, scatter, sentryAt } from "./motion";

test("the scatter is the same on every phone", () => {
  expect(scatter(0, 0, 1)).toBeCloseTo(0.0513085, 6);
  expect(scatter(7, 40, 9)).toBeCloseTo(0.5902152, 6);
  expect(scatter(8, 40, 9)).toBeCloseTo(0.2653944, 6);
});

const quarter = 6500 / 4;
// At a quarter round the sine is 1, so a plain guardian is 0.16 of 60, or 9.6, from the middle; a
// giant gets there at 9000 / 4 = 2250 ms with 0.1 of 60. The hero's wait is 1200 times the scatter
// of 0.5902152 above, about 708.26 ms.
test.each([
  [
    "a guardian that never walked stands in the middle",
    paceAt(0, 4, false, 60, 70),
    { x: 0, wide: 1 },
  ],
  ["it turns at the end of its way", paceAt(quarter, 0, false, 60, 70), { x: 9.6, y: 0, tall: 1 }],
  ["and comes back the other way round", paceAt(2 * quarter, 0, false, 60, 70), { x: 0, wide: -1 }],
  ["a giant needs longer for less", paceAt(2250, 0, true, 60, 70), { x: 6 }],
  ["an arrow hops at once", hopAt(4220), { y: -6 }],
  ["twice", hopAt(660), { y: -6 }],
  ["and then rests", hopAt(880), { y: 0 }],
  ["a hero waits before the first breath", sentryAt(700, 7, 100), { y: 0, tilt: -3, tall: 1 }],
  ["and is largest after it", sentryAt(708.26 + 1800, 7, 100), { y: -2.5, tall: 0.988 }],
  ["dust moves in steps", dustAt(79, 0, 200), dustAt(0, 0, 200)],
  ["dust fades in over its first steps", dustAt(80, 0, 200), { opacity: 0.3238 }],
])("%s", (_, pose, expected) => {
  // Compares just the keys that a row names, so the rest of the pose is left open.
  for (const [key, value] of Object.entries(expected))
    expect(pose[key as keyof typeof pose]).toBeCloseTo(value, 3);
});
