/*
 * Checks with worked numbers where scrolling and enlarging put a point of the City, both in the
 * open and where an edge holds it back.
 */
import { offsetFor, zoomOn } from "./zoom";

const view = { width: 400, height: 800 };
const city = { width: 400, height: 2000 };

test.each([
  ["the top", 100, 0],
  ["the middle", 1000, 560],
  ["the bottom", 1900, 1200],
])("%s of the City comes into view as far as there is City", (_, y, top) => {
  // For the bottom, 1900 - 440 = 1460 is held at 2000 - 800 = 1200.
  expect(offsetFor(y, view, city)).toBeCloseTo(top);
});

test.each([
  ["to the middle and a little below", { x: 200, y: 700 }, 300, { x: 200, y: 480 }],
  ["no further than the left and lower edges", { x: 100, y: 700 }, 0, { x: 160, y: 640 }],
  ["no further than the right and upper edges", { x: 390, y: 50 }, 0, { x: 384, y: 80 }],
])("a tapped building is brought %s", (_, target, top, point) => {
  // In the second row 480 - 1.6 * 700 = -640 is held at 800 - 1.6 * 800 = -480, so y ends at 1120
  // - 480 = 640.
  const zoomed = zoomOn(target, view, city, top);
  expect(zoomed.point.x).toBeCloseTo(point.x);
  expect(zoomed.point.y).toBeCloseTo(point.y);
});

test("a City smaller than the screen stands in the middle of its lower edge", () => {
  const { point, shift } = zoomOn({ x: 0, y: 0 }, view, { width: 300, height: 600 }, 0);
  expect(shift).toEqual({ x: 0, y: 0 });
  // The corner lies 50 across and 200 down, and both are enlarged 1.6 times.
  expect(point).toEqual({ x: 80, y: 320 });
});
