import type { Stop } from "./StarTrack";

/**
 * How far along a star path a score reaches, from 0 to 1. Either the stars stand where their points are, or
 * evenly, and the way between two of them grows with the points between.
 */
export function pathPosition(points: number, targets: readonly number[], even: boolean): number {
  const next = targets.findIndex((target) => target > points);
  if (next < 0) return 1;
  if (!even) return points / targets[targets.length - 1];
  const before = targets[next - 1] ?? 0;
  return (next + (points - before) / (targets[next] - before)) / targets.length;
}

export function pathStops(
  targets: readonly number[],
  { stars, claimed }: { stars: number; claimed: readonly number[] },
  even: boolean,
): Stop[] {
  return targets.map((target, index) => {
    const reached = stars > index;
    return {
      at: pathPosition(target, targets, even),
      reached,
      waits: reached && !claimed.includes(index + 1),
    };
  });
}
