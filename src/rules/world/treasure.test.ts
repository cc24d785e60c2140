/*
 * Checks each pile's amount at level 3, where only candies grow with it: 2000 * 3 = 6000.
 */
import { isTreasurePile, treasureAmount, TREASURE_PILES } from "./treasure";

test("what treasure piles hold", () => {
  expect(TREASURE_PILES.map((kind) => treasureAmount(kind, 3))).toEqual([1, 5, 10, 6000]);
  expect(["toys", "food", "toString"].map(isTreasurePile)).toEqual([true, false, false]);
});
