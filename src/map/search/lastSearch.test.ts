/*
 * Checks how the last search is remembered, continued and forgotten. The memory is one variable of
 * the module that all tests share, so it is filled anew before each of them.
 */
import type { PlayerState } from "@/client/records/player";
import { thing } from "../testing";
import {
  keepResults,
  lastWish,
  nextResult,
  nothingFound,
  showResult,
  type Wish,
} from "./lastSearch";

const wish: Wish = { target: "monster", area: "all", level: 3 };
/**
 * The cast is enough because the memory reads just these three fields of a player.
 */
const me = { id: 1, castleX: 5, castleY: 5 } as PlayerState;
const found = [thing({ id: 1, x: 1 }), thing({ id: 2, x: 2 }), thing({ id: 3, x: 3 })];

beforeEach(() => keepResults(wish, found, me));

test("the same search leads on to the next nearest, and round again", () => {
  // The zeros merely make three rounds. Each showResult moves the memory, so the indexes run 1, 2,
  // 0.
  const seen = [0, 0, 0].map(() => showResult(nextResult(wish, me)!).x);
  expect(seen).toEqual([2, 3, 1]);
});

test.each<[string, Wish, PlayerState]>([
  ["for another level", { ...wish, level: 4 }, me],
  ["for another player", wish, { ...me, id: 2 }],
  ["from another Playhouse", wish, { ...me, castleX: 6 }],
])("a search %s asks the server", (_, next, player) => {
  expect(nextResult(next, player)).toBeNull();
  // Asking with another wish or player must leave the memory untouched.
  expect(lastWish()).toMatchObject(wish);
});

test("one result has no next, and none is no search", () => {
  expect(keepResults(wish, found.slice(1, 2), me)).toBe(found[1]);
  expect(nextResult(wish, me)).toBeNull();
  expect(keepResults(wish, [], me)).toBeNull();
  expect(lastWish()).toBeNull();
});

test.each<[Wish, string]>([
  [wish, "No Lv 3 monsters within"],
  [{ ...wish, area: "mud" }, "No Lv 3 Mud Muckers in the Mudlands within"],
  [{ target: "gold", area: "swamp", level: 1 }, "No Lv 1 candy in the Swamp within"],
])("%j finds nothing", (nothing, text) => {
  expect(nothingFound(nothing)).toContain(text);
});
