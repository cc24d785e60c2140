/*
 * Checks, without any gesture, where the yard stands during a drag and which page it rests on.
 */
import { draggedTo, restingPage } from "./yardMotion";

const WIDTH = 300;
const LAST = 7;

// The last page stands at -7 * 300 = -2100; 100 beyond an edge count as 35.
test.each([
  ["inside", -600, 80, -520],
  ["beyond the first page", 0, 100, 35],
  ["across the first page's edge", -60, 160, 35],
  ["beyond the last page", -2100, -100, -2135],
])("the yard follows a finger %s", (_where, x, moved, at) => {
  expect(draggedTo(x, moved, WIDTH, LAST)).toBeCloseTo(at);
});

// `at` is in pages. A fling must exceed 500, and a long drag ignores it.
test.each([
  ["less than a fifth of a page", 2.19, 0, 2],
  ["a third of a page", 2.33, 0, 3],
  ["one page and a half", 3.6, 0, 4],
  ["back by more than a page", 0.4, 0, 0],
  ["a short fling to the left", 2.05, -600, 3],
  ["a short fling to the right", 2.05, 600, 1],
  ["a slow short drag", 2.05, -500, 2],
  ["a long drag with a fling", 2.4, -900, 3],
  ["a pull past the last page", 7.1, -900, 7, 7],
])("the yard rests after %s", (_drag, at, velocity, next, page = 2) => {
  expect(restingPage(-at * WIDTH, velocity, page, WIDTH, LAST)).toBe(next);
});
