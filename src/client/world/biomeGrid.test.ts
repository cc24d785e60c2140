/*
 * Checks the biome grid against the real rules, wrapped in a mock that counts how often a biome is
 * worked out.
 */
import * as rules from "@/rules";
import { biomeOf, buildBiomeGrid } from "./biomeGrid";

jest.mock("@/rules", () => {
  const actual = jest.requireActual<typeof import("@/rules")>("@/rules");
  return { ...actual, biomeAt: jest.fn(actual.biomeAt) };
});

test("each tile's biome is worked out once, and beyond the rim there is grass", () => {
  const grid = buildBiomeGrid(7);
  const tiles = [
    [450, 450],
    [0, 0],
    [899, 12],
    [300, 620],
  ];
  const expected = tiles.map(([x, y]) => rules.biomeAt(x, y, 7));
  expect(expected[0]).toBe("lava");
  const { calls } = jest.mocked(rules.biomeAt).mock;
  // Emptied in place, since the expected values came through the same mock; two rounds over four
  // tiles must then add four calls, not eight.
  calls.length = 0;
  for (let round = 0; round < 2; round++) {
    expect(tiles.map(([x, y]) => biomeOf(grid, x, y))).toEqual(expected);
  }
  expect(calls).toHaveLength(tiles.length);
  for (const [x, y] of [
    [-1, 450],
    [900, 450],
    [450, 900],
  ])
    expect(biomeOf(grid, x, y)).toBe("grass");
  expect(biomeOf(null, 450, 450)).toBe("grass");
});
