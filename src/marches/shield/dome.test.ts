/*
 * Pins the dome geometry to known boxes, so a change to the fit table, an aspect or a formula
 * shows up here.
 */
import { castleFrame, shieldFrame, spawnShieldFrame } from "./dome";

const rounded = (frame: object) =>
  Object.fromEntries(Object.entries(frame).map(([side, value]) => [side, Math.round(value)]));

// The last box by hand: 1.5 * 60 = 90 wide, so left is (60 - 90) / 2 = -15.
test("a dome stands around what it protects", () => {
  expect(rounded(castleFrame(5, 164))).toEqual({ left: 18, top: 55, width: 131, height: 96 });
  expect(rounded(shieldFrame(5, 126))).toEqual({ left: -17, top: -53, width: 159, height: 158 });
  expect(rounded(spawnShieldFrame(60, 60))).toEqual({ left: -15, top: -16, width: 90, height: 89 });
});

// With a height of 100 the tops read as percentages; smaller is higher, and the steps come at 10
// and 20.
test("a bigger Playhouse reaches higher into its dome", () => {
  const tops = [9, 10, 19, 20].map((level) => castleFrame(level, 100).top);
  expect(tops).toEqual([33.52, 18.38, 18.38, 13.84].map((top) => expect.closeTo(top)));
});
