/*
 * Samples the crib's light poses at chosen moments of their rounds.
 */
import { beamAt, rippleAt, snoreAt, starAt } from "./cribMotion";

test.each([
  ["a star is brightest after a quarter", starAt(3.25), { opacity: 1, wide: 1.2, tilt: 22.5 }],
  ["a star rests in its second half", starAt(0.6), { opacity: 0 }],
  ["a ripple begins small and clear", rippleAt(2, 0), { opacity: 0.9, wide: 0.35 }],
  ["ripples slow down on their way", rippleAt(0.5, 0), { opacity: 0.225, tall: 0.8375 }],
  ["the next ripple is a third ahead", rippleAt(0, 1 / 3), { opacity: 0.6 }],
  ["the beam is widest in the middle of its breath", beamAt(0.5), { opacity: 1, wide: 1.05 }],
  ["a snore is clear soon after it began", snoreAt(0.12, 100), { opacity: 1, y: -6 }],
])("%s", (_, pose, expected) => {
  // Fields that a row leaves out go unchecked.
  for (const [key, value] of Object.entries(expected))
    expect(pose[key as keyof typeof pose]).toBeCloseTo(value);
});
