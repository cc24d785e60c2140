/*
 * Checks how places are named as pins and how coordinates are found in chat texts. Pins are built
 * from a sample object or a bare tile, links are read back from `findCoords`.
 */
import type { WorldObject } from "@/client/records/world";
import { coordsMessage, findCoords } from "./coords";
import { pinFor } from "./pins";

const object = (changes: Partial<WorldObject>): WorldObject => ({
  id: 1,
  x: 12,
  y: 345,
  kind: "node",
  subtype: "food",
  level: 3,
  amount: 10,
  ...changes,
});

test.each<[Partial<WorldObject> | null, string, string]>([
  [{}, "node", "Cookie Patch Lv 3"],
  [{ subtype: "toys", level: 2 }, "node", "Treats Lv 2"],
  [{ kind: "monster", subtype: "skeletons" }, "monster", "Mud Muckers Lv 3"],
  [{ kind: "monster", subtype: "titan:skeletons", level: 1 }, "titan", "Giant Mud Mucker Lv 1"],
  [{ kind: "castle", ownerName: "Lulla" }, "castle", "Lulla"],
  [{ kind: "castle" }, "castle", "A Playhouse"],
  [{ kind: "crib" }, "tile", "Swamp"],
  [null, "tile", "Swamp"],
])("%j is pinned as a %s: %s", (changes, kind, label) => {
  // `null` passes through the `&&` unchanged, which gives the case of a tile with nothing on it.
  const pin = pinFor(changes && object(changes), { x: 12, y: 345 }, "swamp");
  expect(pin).toEqual({ x: 12, y: 345, kind, label });
});

test("a bare tile of unknown land is a spot", () => {
  expect(pinFor(undefined, { x: 5, y: 6 }).label).toBe("A spot");
});

const links = (text: string) =>
  findCoords(text).flatMap((piece) => (typeof piece === "string" ? [] : [[piece.x, piece.y]]));

// A number has at most four digits and must be below the world's size. "Y: 12345" is therefore
// read as 1234 and turned down for its size, while "X12345" never matches, as a digit stands where
// the y should follow. The x that ends "box" does count.
test.each([
  [coordsMessage("Swamp", 12, 345), [[12, 345]]],
  [
    "x12y34 and X: 5, Y: 6",
    [
      [12, 34],
      [5, 6],
    ],
  ],
  ["X:\n12\nY:\n34", [[12, 34]]],
  ["box 12 y 7", [[12, 7]]],
  ["X: 0012 Y: 0005", [[12, 5]]],
  ["X: 900 Y: 0, X: 899 Y: 0", [[899, 0]]],
  ["X: 5 Y: 12345", []],
  ["X12345 Y5", []],
  ["Y: 5 X: 3", []],
  ["X: 5; Y: 6", []],
])("%j leads to %j", (text, tiles) => {
  expect(links(text)).toEqual(tiles);
});

// Joined again, the pieces must give the text that went in, with the link spelled as it was
// written.
test("a text keeps all its letters", () => {
  expect(findCoords("Meet at x12 Y34!")).toEqual([
    "Meet at ",
    { text: "x12 Y34", x: 12, y: 34 },
    "!",
  ]);
});
