/*
 * Pins the City's geometry to worked numbers for a width of 375, where one row rises by 187.5
 * points, and checks how it shifts when rows are added.
 */
import { cityLayout, type CityLayout } from "./cityLayout";

const two = cityLayout(375, 2);

test("a City of two rows", () => {
  // The origin is 0.74 * 375 + 187.5 = 465. The Playhouse then stands at 465 + 1.08 * 375 = 870,
  // and the height is 465 + 2.25 * 375 = 1308.75.
  expect(two).toMatchObject({
    height: 1308.75,
    keepBase: 870,
    wallBase: 1230,
    wallTop: 1123.05,
    wallLeft: 71.25,
    wallW: 232.5,
    cloudsTop: -24.375,
  });
  const tops = two.tiles.map(({ key, top, height }) => [key, top, height]);
  // Two rows of plots need three strips, the last reaching past the upper edge. Each is one point
  // higher than the rise, so neighbours overlap.
  expect(tops).toEqual([
    ["main", 543.75, 765],
    ["row0", 356.25, 188.5],
    ["row1", 168.75, 188.5],
    ["row2", -18.75, 188.5],
  ]);
  expect(two.plot(0).x).toBeCloseTo(72.4875);
  expect(two.plot(0).base).toBeCloseTo(463.7625);
  expect(two.plot(4).x).toBeCloseTo(265.0125);
  expect(two.plot(4).base).toBeCloseTo(237.4875);
  expect(two.big("hospital")).toEqual({ x: 262.5, base: 1125 });
});

test("a new row pushes all but the top down by half a width", () => {
  const three = cityLayout(375, 3);
  const places = ({ height, keepBase, plot }: CityLayout) => [height, keepBase, plot(1).base];
  expect(places(three)).toEqual(places(two).map((y) => expect.closeTo(y + 187.5)));
  expect(three.cloudsTop).toBeCloseTo(two.cloudsTop);
  expect(three.plot(6).base).toBeCloseTo(0.7 * 375 + 0.0367 * 375);
});

test("past the eighth row the later pictures repeat", () => {
  const pictures = cityLayout(375, 14).tiles.slice(1);
  const twin = pictures.map(({ source }) => pictures.findIndex((tile) => tile.source === source));
  // Eight pictures exist, and rows from 8 on cycle through 2 to 7: row 14 gives 2 + (12 % 6) = 2.
  expect(twin).toEqual([0, 1, 2, 3, 4, 5, 6, 7, 2, 3, 4, 5, 6, 7, 2]);
});
