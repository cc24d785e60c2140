import { coordinateText, typedTile } from "./tileText";

test.each([
  ["1234", "123"],
  ["4a5", "45"],
  ["-7", "7"],
])("of the typed %j a coordinate keeps %j", (typed, kept) => {
  expect(coordinateText(typed)).toBe(kept);
});

test.each([
  { x: "0", y: "899", tile: { x: 0, y: 899 } },
  { x: "007", y: "12", tile: { x: 7, y: 12 } },
  { x: "900", y: "12", tile: null },
  { x: "12", y: "", tile: null },
  // a view panned past the world's edge fills the fields with what it shows
  { x: "-3", y: "12", tile: null },
])("X $x, Y $y", ({ x, y, tile }) => {
  expect(typedTile({ x, y })).toEqual(tile);
});
