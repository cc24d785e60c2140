/*
 * Checks where a score stands on a star path, with stars placed by points or evenly, and which
 * stops have a reward waiting.
 */
import { pathPosition, pathStops } from "./pathStops";

const FEW = [1000, 5000, 15_000];
const MANY = [500, 1500, 3000, 5000, 9000];

// On the even path 2250 is halfway from 1500 to 3000 with two stars behind it: (2 + 0.5) / 5 =
// 0.5.
test.each<[string, number, number[], boolean, number]>([
  ["a score among few stars", 3000, FEW, false, 0.2],
  ["more than all of them", 20_000, FEW, false, 1],
  ["halfway between the second star and the third", 2250, MANY, true, 0.5],
  ["exactly on the second", 1500, MANY, true, 0.4],
  ["on the way to the first", 250, MANY, true, 0.1],
  ["exactly on the last", 9000, MANY, true, 1],
])("%s fills its share of the path", (_, points, targets, even, position) => {
  expect(pathPosition(points, targets, even)).toBeCloseTo(position);
});

test("only reached stars have a reward waiting, whatever was claimed", () => {
  // Star 3 is claimed but not reached, so it must not wait.
  const stops = pathStops(FEW, { stars: 2, claimed: [1, 3] }, false);
  expect(stops.map(({ reached }) => reached)).toEqual([true, true, false]);
  expect(stops.map(({ waits }) => waits)).toEqual([false, true, false]);
  expect(stops.map(({ at }) => at)).toEqual([1000 / 15_000, 5000 / 15_000, 1]);
});
