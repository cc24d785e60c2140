/*
 * Samples the poses of smoke and flames at chosen moments and compares them with values worked out
 * by hand.
 */
import { FLAMES, flameAt, SMOKE, smokeAt } from "./fireMotion";

const [atOnce, , late] = SMOKE;
/**
 * Delays of 0 and 140 ms, so the second flame's loop lasts 520 + 140 = 660 ms, and 495 ms is three
 * quarters of it.
 */
const [quick, slower] = FLAMES;

test.each([
  ["a puff begins unseen", smokeAt(0, atOnce, 200), { opacity: 0, wide: 0.6 }],
  ["a puff is thickest early", smokeAt(520, atOnce, 200), { opacity: 0.44, y: -18, x: 3.2 }],
  ["a late puff still waits", smokeAt(1700, late, 200), { opacity: 0 }],
  ["a late puff follows", smokeAt(1700 + 1300, late, 200), { opacity: 0.275, tall: 1.05 }],
  ["a flame is tall and thin after a quarter", flameAt(130, quick), { tall: 1.1, wide: 0.92 }],
  ["a flame with a delay burns slower", flameAt(140 + 495, slower), { tall: 0.85, tilt: 6 }],
  ["flames wait at half height", flameAt(100, slower), { tall: 0.975, tilt: 0, opacity: 1 }],
])("%s", (_, pose, expected) => {
  // Compares just the listed parts of a pose, with room for rounding.
  for (const [key, value] of Object.entries(expected))
    expect(pose[key as keyof typeof pose]).toBeCloseTo(value);
});
