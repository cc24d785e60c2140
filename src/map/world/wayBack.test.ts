import { aimedAt, MAX_SCALE, MIN_SCALE } from "./camera";
import { standOn } from "./geometry";
import { isLost } from "./wayBack";

const size = { width: 360, height: 590 };
const boxAt = (tile: { x: number; y: number }) => {
  const { x, y } = standOn(tile);
  return { left: x - 40, top: y - 60, width: 80, height: 80 };
};

test.each([
  ["a little beside the middle", 100, 100, false],
  ["under the pointer that leads home", 140, 0, true],
  ["under the trips", -140, 200, true],
  ["far away", 9000, 0, true],
])("what the guide points at %s", (_, right, down, lost) => {
  const tile = { x: 300, y: 420 };
  const { x, y, scale } = aimedAt(standOn(tile), 1, size);
  expect(isLost(boxAt(tile), { x: x + right, y: y + down, scale }, size)).toBe(lost);
});

test("once the map looks there it is found, also at the world's ends and on low phones", () => {
  for (const tile of [0, 899].flatMap((x) => [0, 899].map((y) => ({ x, y }))))
    for (const scale of [MIN_SCALE, MAX_SCALE])
      for (const seen of [size, { width: 320, height: 300 }])
        expect(isLost(boxAt(tile), aimedAt(standOn(tile), scale, seen), seen)).toBe(false);
});
