/*
 * Checks the order and notes of the buildings list, the action that a building offers, and where a
 * bubble is placed near the screen's sides. The fixtures are rich enough that resources hold
 * nothing back, so the notes come from levels and the build queue alone.
 */
import { exampleHero } from "@/client/examplePlayer";
import type { BuildJob } from "@/client/records/player";
import { bubblePlace } from "./bubblePlace";
import { buildingAction } from "./buildingAction";
import { buildingsList } from "./buildingsList";

const rich = { food: 1e9, ore: 1e9, gold: 1e9, gems: 0 };
const buildings = { keep: 5, mill: 5, quarry: 3, barracks: 2, wall: 25 };
const job: BuildJob = { building: "barracks", toLevel: 3, startedAt: 0, completesAt: 1 };

const lines = (buildQueue?: BuildJob) =>
  buildingsList({ buildings, buildQueue }, rich).map(
    ({ type, ready, busy, note }) => `${type}: ${ready ? "ready" : busy ? "busy" : "-"}: ${note}`,
  );

test("buildings that can grow come first", () => {
  expect(lines()).toEqual([
    "quarry: ready: Ready for Lv 4",
    "barracks: ready: Ready for Lv 3",
    "keep: -: Every building must be Lv 5",
    "mill: -: Upgrade your Playhouse first",
    "wall: -: Max level reached",
  ]);
});

test("the one that grows comes before the others", () => {
  expect(lines(job).slice(0, 2)).toEqual([
    "barracks: busy: Upgrading to Lv 3",
    "keep: -: Every building must be Lv 5",
  ]);
  // A job with little set belongs to the twin, even at index 0. So barracks is not busy, yet the
  // taken queue blocks it, and with nothing ready it keeps its usual fourth place.
  expect(lines({ ...job, little: 0 })[3]).toBe("barracks: -: Builders are busy");
});

test("what buildings offer besides growing", () => {
  const action = (type: "heroHouse" | "hospital" | "mill", level: number, heroes = [exampleHero]) =>
    buildingAction(type, { buildings: { [type]: level }, heroes })?.label;
  expect(action("hospital", 1)).toBe("Heal");
  expect(action("hospital", 0)).toBeUndefined();
  expect(action("heroHouse", 1)).toBe("Heroes");
  expect(action("heroHouse", 1, [])).toBeUndefined();
  expect(action("mill", 9)).toBeUndefined();
});

// For x 350 on a width of 360, left is capped at 360 - 196 - 8 = 156, and the tail's 194 at 172.
test.each([
  [
    { x: 180, y: 400 },
    { left: 82, height: 400, tail: 98 },
  ],
  [
    { x: 20, y: 400 },
    { left: 8, height: 400, tail: 24 },
  ],
  [
    { x: 350, y: 100 },
    { left: 156, height: 170, tail: 172 },
  ],
])("a bubble for %j stays on the screen", (at, place) => {
  expect(bubblePlace(at, 360)).toMatchObject(place);
});
