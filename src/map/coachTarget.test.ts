/*
 * Runs coachTarget over one mixed list in which nearer but unsuitable things stand before the
 * right one, so both the filter and the distance are tested.
 */
import { coachTarget } from "./coachTarget";
import { thing } from "./testing";

const home = { x: 100, y: 100 };
const monster = { kind: "monster", subtype: "goblins" } as const;
const node = { kind: "node", subtype: "food" } as const;

test("the guide points at the nearest thing that the player can take on", () => {
  const objects = [
    thing({ ...monster, id: 1, x: 101, level: 2 }),
    thing({ ...monster, id: 2, x: 102, subtype: "titan:goblins" }),
    thing({ ...monster, id: 3, x: 108 }),
    thing({ ...monster, id: 4, x: 105 }),
    thing({ ...node, id: 5, x: 103, occupiedBy: 9 }),
    thing({ ...node, id: 6, x: 104, subtype: "gems" }),
    thing({ ...node, id: 7, x: 105, level: 3 }),
    thing({ ...node, id: 8, x: 109, level: 2 }),
  ];
  // Ids 1 and 2 are nearer but fail on level and titan; 4 at 105 beats 3 at 108.
  expect(coachTarget(objects, "monster", home, 1)?.id).toBe(4);
  expect(coachTarget(objects, "node", home, 2)?.id).toBe(8);
  // Id 8 has level 2, above a reach of 1, so nothing is left.
  expect(coachTarget(objects, "node", home, 1)).toBeNull();
});
