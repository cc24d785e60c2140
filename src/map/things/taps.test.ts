/*
 * Checks what a tap on the map means, and how full a node's bar is. `tappedTile` looks through
 * placements for a name, a picture or the bare ground, while `tappedTrip` looks for babies on
 * their way at a given time. The last table reads `nodeMeter` at two moments, with and without a
 * trip at the node.
 */
import { PICTURES } from "@/ui/pictures/pictures";
import { thing, trip } from "../testing";
import { tappedTrip } from "../trips/legs";
import { standOn } from "../world/geometry";
import { placeDecor } from "./decor";
import { meterAt, nodeMeter } from "./nodeMeter";
import { placeObject } from "./placeObject";
import { tappedTile } from "./taps";

const monster = (id: number, x: number, y: number) =>
  placeObject(thing({ id, kind: "monster", subtype: "goblins", x, y }), "foreign", 0);

test("a tap means a name first, then the nearest picture, then the ground under it", () => {
  const castle = placeObject(thing({ ownerName: "Lulla", x: 100, y: 100 }), "foreign", 0);
  const camp = monster(2, 102, 101);
  const tree = placeDecor(104, 100, PICTURES["map/decor"].tree, 0.4);
  const things = [castle, camp, tree];
  const [, name] = castle.labelHits;

  const on = (x: number, y: number) => tappedTile({ x, y }, things);
  expect(on(name.left + 2, name.top + 20)).toEqual({ x: 100, y: 100 });
  const { left, top, width, height } = camp.box;
  expect(on(left + width / 2, top + height / 2)).toEqual({ x: 102, y: 101 });
  // The tree is in the list, but scenery is passed over, so its tile is found from the ground
  // under the tap.
  const trunk = standOn({ x: 104, y: 100 });
  expect(on(trunk.x, trunk.y)).toEqual({ x: 104, y: 100 });
  expect(on(0, 0)).toBeNull();
});

const middle = standOn({ x: 105, y: 100 });

test.each([
  ["the babies", trip(), 50_000, { x: 0, y: -14 }, true],
  ["a little beside them", trip(), 50_000, { x: 33, y: -14 }, true],
  ["too far beside them", trip(), 50_000, { x: 34, y: -14 }, false],
  ["babies who rest", trip({ phase: "gathering" }), 50_000, { x: 0, y: -14 }, false],
  ["a balloon", trip({ kind: "teleport" }), 50_000, { x: 0, y: -14 }, false],
  ["babies who are hardly out of the door", trip({ ex: 105.7 }), 93_000, { x: 0, y: 0 }, false],
])("a tap on %s", (_, march, now, { x, y }, found) => {
  const at = { x: middle.x + x, y: middle.y + y };
  expect(tappedTrip(at, [march], now)).toBe(found ? march : null);
});

test("babies who still fight can't be tapped on their way home", () => {
  const home = trip({ phase: "returning", battle: { at: 0, won: true, lost: 0 } });
  const at = (now: number) => {
    const { x, y } = standOn({ x: 101, y: 100 });
    return tappedTrip({ x, y: y - 14 }, [home], now);
  };
  // The leg home starts after the fight, and until then `tappedTrip` skips the trip.
  expect([at(2499), at(12_250)]).toEqual([null, home]);
});

test("of two trips the nearer one is meant", () => {
  const [early, late] = [trip({ id: 1 }), trip({ id: 2, phaseStartedAt: 5000 })];
  const at = { x: middle.x, y: middle.y - 14 };
  // The later trip comes first in the list, so the right answer can't come from the order.
  expect(tappedTrip(at, [late, early], 50_000)).toBe(early);
});

const patch = thing({ kind: "node", subtype: "food", amount: 300, level: 1 });
const gathering = trip({ phase: "gathering", gatherRate: 1 });

// Gathering 1e6 a second takes 5e7 of 1e9 in 50 seconds, which leaves 0.95. The 0.9 at 200 seconds
// is what 100 seconds of gathering leave, so the bar has stopped falling by then.
test.each([
  ["a patch with more than its level holds", { amount: 1e9 }, undefined, [1, 1]],
  ["one at which babies gather", { amount: 1e9 }, { gatherRate: 1e6 }, [0.95, 0.9]],
  ["one that they empty early", { amount: 1e9 }, { gatherRate: 2e7 }, [0, 0]],
  ["a treasure pile", { subtype: "keys" }, undefined, [1, 1]],
  ["a pile that is carried off", { subtype: "keys" }, {}, [0.5, 0]],
  ["a pile to which babies still walk", { subtype: "keys" }, { phase: "outbound" }, [1, 1]],
] as const)("the bar of %s", (_, node, march, shares) => {
  const meter = nodeMeter({ ...patch, ...node }, march && { ...gathering, ...march });
  expect([50_000, 200_000].map((now) => meterAt(meter, now))).toEqual(shares);
});
