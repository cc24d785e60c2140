/*
 * Puts a thing at a known distance from the middle of the view and asks whether the map should go
 * back to it. The table varies distance, gliding and a busy player one by one; the second test
 * tries the world's corners.
 */
import { aimedAt, MAX_SCALE, MIN_SCALE } from "./camera";
import { standOn } from "./geometry";
import { leadsBack } from "./wayBack";

const size = { width: 360, height: 590 };
/**
 * Its middle lies 20 above the point it stands on: 60 up to the top, then 40 down.
 */
const boxAt = (tile: { x: number; y: number }) => {
  const { x, y } = standOn(tile);
  return { left: x - 40, top: y - 60, width: 80, height: 80 };
};

test.each([
  ["a little beside the middle", 100, 100, 0, false, false],
  ["under the pointer that leads home", 140, 0, 0, false, true],
  ["under the trips", -140, 200, 0, false, true],
  ["far away", 9000, 0, 0, false, true],
  ["far away, and the map still glides", 9000, 0, 2, false, false],
  ["far away, and the player reads a card", 9000, 0, 0, true, false],
])("what the guide points at is %s", (_, right, down, glides, busy, back) => {
  const tile = { x: 300, y: 420 };
  const { x, y, scale } = aimedAt(standOn(tile), 1, size);
  const view = { x: x + right, y: y + down, scale };
  // A shift of 2 is over the limit of 1 for a still map.
  const before = { ...view, x: view.x - glides };
  expect(leadsBack(boxAt(tile), { view, size, busy }, before)).toBe(back);
});

test("one way back is enough, also at the world's ends and on low phones", () => {
  for (const tile of [0, 899].flatMap((x) => [0, 899].map((y) => ({ x, y }))))
    for (const scale of [MIN_SCALE, MAX_SCALE])
      for (const seen of [size, { width: 320, height: 300 }]) {
        // The same view serves as now and before, so stillness is given and just the place of the
        // thing decides.
        const view = aimedAt(standOn(tile), scale, seen);
        expect(leadsBack(boxAt(tile), { view, size: seen, busy: false }, view)).toBe(false);
      }
});
