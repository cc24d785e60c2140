/*
 * Checks which dashes of a trip's way a window shows, which trips it shows at all, and where
 * babies stand whose stay has no end. The trips run along a row of tiles from x = 100 unless a
 * test moves them.
 */
import { trip } from "../testing";
import { aimedAt } from "../world/camera";
import { standOn, windowFor } from "../world/geometry";
import { endOf, marchSpot, tripsIn } from "./legs";
import { pathIn } from "./paths";

const size = { width: 360, height: 590 };
const around = (x: number, y: number) => windowFor(aimedAt(standOn({ x, y }), 1, size), size);

const far = trip({ ex: 800 });

test("the own way is dashed from end to end, of others' only what leaves and arrives", () => {
  const [home, halfway, goal] = [around(100, 100), around(450, 100), around(800, 100)];
  const dashes = (win: typeof home, mine: boolean) => pathIn(win, far, mine)!.dashes.length;
  expect(dashes(halfway, true)).toBeGreaterThan(30);
  expect([dashes(home, false), dashes(halfway, false), dashes(goal, false)]).toEqual([5, 0, 5]);
  // On a way of 4 tiles the two stubs of 2.5 meet, so another player's line is as full as one's
  // own.
  expect(pathIn(home, trip({ ex: 104 }), false)).toEqual(pathIn(home, trip({ ex: 104 }), true));
});

test("dashes stay where they are while the view moves along", () => {
  const places = (x: number) => pathIn(around(x, 100), far, true)!.dashes.map((dash) => dash.x);
  // Dashes begin at multiples of 24 from the start of the way, not from the window's edge, so both
  // views share the same places.
  const [one, next] = [places(300), places(302)];
  expect(one.filter((x) => next.includes(x)).length).toBeGreaterThan(one.length - 10);
});

test.each([
  ["resting trips", trip({ phase: "gathering" })],
  ["trips that go nowhere", trip({ ex: 100 })],
  ["ways beside the view", trip({ sy: 300, ey: 300 })],
])("%s have none", (_, march) => {
  expect(pathIn(around(100, 100), march, true)).toBeNull();
});

test("a fight shows where it takes place, also when the way home lies elsewhere", () => {
  const back = trip({ phase: "returning", sx: 400, ex: 500, targetX: 100 });
  const fought = { ...back, battle: { at: 0, won: true, lost: 0 } };
  expect(tripsIn(around(100, 100), [back, fought])).toEqual([fought]);
});

test("babies whose stay has no end stand where they stay", () => {
  // `legOf` turns the missing end into 0, and the share of the way is then clamped to 1, its far
  // end.
  const guards = trip({ phase: "stationed", phaseEndsAt: undefined });
  expect(marchSpot(guards, Date.now())).toEqual(endOf(guards));
});
