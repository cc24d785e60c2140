/*
 * Checks the map's arithmetic with plain numbers: the worklets are called as ordinary functions,
 * with no canvas or gesture. Most cases let aimedAt make a view of a 360 by 590 screen, then
 * measure what another function makes of it.
 */
import { trip } from "../testing";
import { legOf } from "../trips/legs";
import { aimedAt, flownTo, followed, keepIn, MAX_SCALE, pinched } from "./camera";
import {
  drawn,
  iso,
  needsRedraw,
  standOn,
  tileAt,
  tilesOf,
  toContent,
  toScreen,
  windowFor,
} from "./geometry";

const size = { width: 360, height: 590 };

test("the world's corners lie at the four tips of the plane, and every point leads back to its tile", () => {
  expect([iso(0, 0), iso(0, 900), iso(900, 0), iso(900, 900)]).toEqual([
    { x: 37_800, y: 160 },
    { x: 0, y: 19_060 },
    { x: 75_600, y: 19_060 },
    { x: 37_800, y: 37_960 },
  ]);
  // The tile at -3 lies outside the world: its middle is at -2.5, which must be rounded down, not
  // towards zero.
  for (const tile of [
    { x: 0, y: 0 },
    { x: 17, y: 899 },
    { x: -3, y: 5 },
  ]) {
    expect(tileAt(standOn(tile))).toEqual(tile);
  }
});

test("a window holds all tiles whose things it draws, and lasts until the view comes near its edge", () => {
  const view = aimedAt(standOn({ x: 300, y: 420 }), 1, size);
  const win = windowFor(view, size);
  const { x0, x1, y0, y1 } = tilesOf(win);
  let seen = 0;
  for (let x = 270; x < 330; x++) {
    for (let y = 390; y < 450; y++) {
      if (!drawn(win, { x, y })) continue;
      seen++;
      expect(x >= x0 && x < x1 && y >= y0 && y < y1).toBe(true);
    }
  }
  // Without this count the loop would also pass if nothing were drawn.
  expect(seen).toBeGreaterThan(300);

  // The window reaches 252 points past the view and is renewed within 42 of its edge, which leaves
  // 210 to move.
  expect(needsRedraw(win, { ...view, x: view.x + 209 }, size)).toBe(false);
  expect(needsRedraw(win, { ...view, x: view.x + 211 }, size)).toBe(true);
  // At half scale the view is 1180 high, more than the window's 1094.
  expect(needsRedraw(win, { ...view, scale: 0.5 }, size)).toBe(true);
});

test("no edge of the world can be pulled further than 120 points into the view", () => {
  expect(keepIn({ x: 500, y: 500, scale: 1 }, size)).toEqual({ x: 120, y: 120, scale: 1 });
  const { x, y } = keepIn({ x: -1e6, y: -1e6, scale: 1 }, size);
  expect([x, y]).toEqual([360 - 75_600 - 120, 590 - 38_040 - 120]);
});

test("what lies between two fingers stays between them", () => {
  const view = aimedAt(standOn({ x: 300, y: 420 }), 0.8, size);
  const between = { x: 70, y: 400 };
  const before = toContent(between, view);
  const after = toContent(between, pinched(view, MAX_SCALE, between));
  expect([after.x, after.y]).toEqual([expect.closeTo(before.x), expect.closeTo(before.y)]);
});

test("a flight begins and ends at rest", () => {
  const [from, to] = [
    { x: 0, y: 0 },
    { x: 100, y: -200 },
  ];
  // A quarter of the way through the 400 ms, 2 · 0.25² gives an eighth of the distance. Times past
  // the end stay at the goal.
  const at = [0, 100, 200, 300, 400, 5000].map((ms) => flownTo(from, to, ms).x);
  expect(at).toEqual([0, 12.5, 50, 87.5, 100, 100]);
});

test("a followed trip walks at its height of the view", () => {
  const leg = legOf(trip());
  let view = aimedAt(leg.from, 1, size);
  // The time stands still, so the aim does too. Each frame closes 15% of the gap, and after 200
  // frames nothing measurable is left.
  for (let frame = 0; frame < 200; frame++) view = followed(view, leg, 50_000, size, 425);
  const spot = toScreen(standOn({ x: 105, y: 100 }), view);
  expect([spot.x, Math.round(spot.y)]).toEqual([expect.closeTo(180), 425]);
});
