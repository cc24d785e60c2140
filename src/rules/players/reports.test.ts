/*
 * Runs the listing rule over bodies of four types; a pile or gems matter for gathering alone, as
 * the "info" row shows.
 */
import { reportListed } from "./reports";

test.each([
  [{ type: "battle" }, true],
  [{ type: "scout" }, true],
  [{ type: "info", pile: "toys" }, false],
  [{ type: "gather" }, false],
  [{ type: "gather", load: { food: 10_000, gems: 0 } }, false],
  [{ type: "gather", load: { gems: 1 } }, true],
  [{ type: "gather", pile: "toys", load: null }, true],
])("the report %o is listed: %s", (body, listed) => {
  expect(reportListed(body)).toBe(listed);
});
