/*
 * Checks what treasure piles hold and which reports are listed.
 */
import { isTreasurePile, reportListed, treasureAmount, TREASURE_PILES } from "./treasure";

test("what treasure piles hold", () => {
  expect(TREASURE_PILES.map((kind) => treasureAmount(kind, 3))).toEqual([1, 5, 10, 6000]);
  // "toString" is inherited by every plain object, so a careless key lookup would accept it.
  expect(["toys", "food", "toString"].map(isTreasurePile)).toEqual([true, false, false]);
});

test.each([
  [{ type: "battle" }, true],
  [{ type: "scout" }, true],
  [{ type: "info", pile: "toys" }, false],
  [{ type: "gather" }, false],
  [{ type: "gather", load: { food: 10_000, gems: 0 } }, false],
  [{ type: "gather", load: { gems: 1 } }, true],
  [{ type: "gather", pile: "toys", load: null }, true],
])("the report %o is listed: %s", (body, listed) => {
  // A gather report needs a pile or at least one gem.
  expect(reportListed(body)).toBe(listed);
});
