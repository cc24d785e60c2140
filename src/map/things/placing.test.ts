/*
 * Checks how map objects become placements: a box, the parts to draw, the signs and the areas that
 * answer a tap. The first tests place single objects through `place` at the fixed time `NOW`, so
 * that a shield or fire can end on a chosen millisecond. Later ones give `placeAll` a small world
 * and the windows that look at it, and read the keys and depths that come back. In those keys "o"
 * stands before an object's id and "d" before the tile of some decor.
 */
import { WORLD_SIZE } from "@/rules";
import { thing } from "../testing";
import { aimedAt } from "../world/camera";
import { standOn, windowFor } from "../world/geometry";
import { decorAt } from "./decor";
import { movesAfter } from "./moves";
import { placeAll, type World } from "./placeAll";
import type { Part, Tag } from "./placement";
import { placeObject } from "./placeObject";

const NOW = 1_000_000;

/**
 * Without a relation the thing counts as foreign, so a Playhouse here is a stranger's unless the
 * test says otherwise.
 */
const place = (...[changes, relation = "foreign", play, rally]: PlaceArgs) =>
  placeObject(thing(changes), relation, NOW, play, rally);
type PlaceArgs = [
  Parameters<typeof thing>[0],
  Parameters<typeof placeObject>[1]?,
  number?,
  boolean?,
];

const partsOf = (parts: Part[]) =>
  parts.map((part) => ("picture" in part ? part.picture : "light" in part ? part.light : "fire"));

/**
 * A null label gives an empty list, just as a label without tags would. A tag with none of the
 * keys asked for below reads as a dome.
 */
const saidBy = (label: Tag[] | null) =>
  (label ?? []).map((tag) => {
    if ("plate" in tag) return tag.text;
    if ("badge" in tag) return tag.badge;
    if ("picture" in tag) return tag.picture;
    return "bar" in tag ? "bar" : "dome";
  });

// An end time is exclusive: burning until `NOW + 1` still shows fire, burning until `NOW` shows
// none. The order of the parts counts too, as the bubble's back must come before the Playhouse and
// its front after it. Where the parts are null, the row tests the width alone.
test.each([
  ["a young Playhouse", { level: 9 }, 126, ["map/castle-t1"]],
  ["a big one on fire", { level: 20, burningUntil: NOW + 1 }, 126, ["map/castle-t3", "fire"]],
  [
    "one in its bubble",
    { level: 10, shieldUntil: NOW + 1, burningUntil: NOW },
    126,
    ["map/shield-back", "map/castle-t2", "map/shield-front"],
  ],
  ["a patch", { kind: "node", subtype: "food" }, 71.4, ["map/node-food"]],
  ["a small giant", { kind: "monster", subtype: "titan:goblins" }, 58.8, null],
  ["a larger one", { kind: "monster", subtype: "titan:goblins", level: 3 }, 75.6, null],
  ["the crib by day", { kind: "crib", amount: 0 }, 218.4, ["map/crib"]],
  ["the crib at bedtime", { kind: "crib", amount: 0, level: 2 }, 218.4, ["rays", "map/crib"]],
  [
    "the won crib",
    { kind: "crib", amount: 1 },
    218.4,
    ["beam", "ripples", "royalRays", "map/crib-won", "won"],
  ],
] as const)("%s is as wide as it should be, and drawn of its parts", (_, changes, width, parts) => {
  const { box, node } = place(changes);
  expect(box.width).toBeCloseTo(width);
  if (parts) expect(partsOf(node)).toEqual(parts);
});

test.each([
  [4, 2],
  [5, 3],
])("a camp of level %i has %i monsters", (level, monsters) => {
  const { node } = place({ kind: "monster", subtype: "goblins", level });
  // The camp's ground and glow are in the same list but have no `hop`, so this counts the monsters
  // alone.
  expect(node.filter((part) => "hop" in part)).toHaveLength(monsters);
});

test("signs tell whose a thing is, who is there and what to do", () => {
  const lord = { clanTag: "YUM", ownerName: "Lulla" };
  expect(saidBy(place({ ...lord, ruler: true }, "clanMate", undefined, true).label)).toEqual([
    "1",
    "icons/crown",
    "📯 RALLY! SEND BABIES",
    "[YUM] Lulla",
  ]);
  expect(saidBy(place({ kind: "node", subtype: "food", occupiedBy: 3 }).label)).toEqual([
    "1",
    "icons/march",
    "bar",
  ]);
  // A shield that ended long before `NOW` still gives a dome, because `tagsOf` hands the end time
  // on without comparing it with the clock.
  const fresh = { kind: "monster", subtype: "titan:goblins", shieldUntil: 5 } as const;
  expect(saidBy(place(fresh).label)).toEqual(["dome", "1", "bar", expect.stringMatching(/^GIANT/)]);
  expect(saidBy(place({ kind: "crib", ownerName: "SLEEPING" }).label)).toEqual([
    "👑 ROYAL CRIB",
    "SLEEPING",
  ]);
});

test("a name is touched as wide as it is written; an arriving Playhouse has neither name nor badge", () => {
  // "[YUM] Lull" has 10 characters, so its area is 18 + 8 * 10 = 98 wide, well below the cap of
  // 126 + 80 = 206.
  const [badge, name] = place({ clanTag: "YUM", ownerName: "Lull" }).labelHits;
  expect([badge.width, name.width]).toEqual([32, 98]);
  expect(place({}).labelHits).toHaveLength(1);
  expect(place({ ownerName: "Lulla" }, "own", 1)).toMatchObject({ label: null, labelHits: [] });
});

test("a thing is placed again only when something about it has changed", () => {
  const castle = thing({ shieldUntil: NOW + 30_000 });
  const first = placeObject(castle, "foreign", NOW);
  // `toBe` asks for the very same object, not an equal one. The shield still holds at 29,999 ms
  // and is over at 30,000, so the second call has to place the castle anew.
  expect(placeObject(castle, "foreign", NOW + 29_999)).toBe(first);
  expect(placeObject(castle, "foreign", NOW + 30_000)).not.toBe(first);
  expect(placeObject(castle, "clanMate", NOW)).not.toBe(first);
});

test.each([
  [840, 840, "map/decor/tree"],
  [840, 841, "map/decor/tree-oak"],
  [840, 849, "map/decor/tree-fat"],
  [840, 852, "map/decor/rock"],
  [842, 853, "map/decor/flowers"],
  [840, 842, null],
  [453, 447, null],
])("tile %i, %i bears the same on every phone", (x, y, picture) => {
  const decor = decorAt(null, x, y);
  // A bare tile gives null on both sides. The next check wants the same object back when the tile
  // is asked for again.
  expect(decor && partsOf(decor.node)).toEqual(picture && [picture]);
  expect(decorAt(null, x, y)).toBe(decor);
});

const size = { width: 360, height: 590 };
const around = (x: number, y: number) => windowFor(aimedAt(standOn({ x, y }), 1, size), size);

const world = (changes: Partial<World> = {}): World => ({
  objects: [],
  biomes: null,
  me: { id: 7 },
  rallies: [],
  moves: [],
  now: NOW,
  ...changes,
});

// The two windows overlap, so a thing seen through both must not come twice. Object 4 lies outside
// both and falls away.
test("things stand back to front, each once, and nothing grows where one stands", () => {
  const objects = [
    thing({ id: 1, x: 846, y: 846 }),
    thing({ id: 2, x: 840, y: 840 }),
    thing({ id: 3, x: 841, y: 839 }),
    thing({ id: 4, x: 300, y: 300 }),
  ];
  const things = placeAll(world({ objects }), [around(842, 842), around(844, 846)]);
  const keys = things.map(({ key }) => key);
  expect(new Set(keys).size).toBe(keys.length);
  expect(keys.filter((key) => key.startsWith("o"))).toEqual(["o2", "o3", "o1"]);
  const depths = things.map(({ depth }) => depth);
  // The copy matters: `sort` works in place, so without it the depths would be compared with
  // themselves.
  expect(depths).toEqual([...depths].sort((a, b) => a - b));
  // Tile 840, 841 bears an oak in the table above, but here the Playhouse on 840, 840 keeps it
  // bare. Two tiles further on, decor still grows.
  expect(keys).not.toContain("d840,841");
  expect(keys).toContain("d840,843");
});

test("an open rally flies its flag until it sets off", () => {
  const objects = [thing({ x: 840, y: 840, clanId: 3 })];
  const flag = (launchAt: number) => {
    const me = { id: 1, clan: { id: 3 } };
    const [castle] = placeAll(world({ objects, me, rallies: [{ leaderId: 7, launchAt }] }), [
      around(840, 840),
    ]).filter(({ key }) => key === "o1");
    return saidBy(castle.label).includes("📯 RALLY! SEND BABIES");
  };
  // A rally whose launch time equals `now` has already set off.
  expect([flag(NOW + 1), flag(NOW)]).toEqual([true, false]);
});

test("the crib shows as far as its plaza and its column of light reach", () => {
  const crib = thing({ id: -1, kind: "crib", x: 450, y: 450 });
  const seen = (x: number, y: number) =>
    placeAll(world({ objects: [crib] }), [around(x, y)]).some(({ key }) => key === "o-1");
  expect([seen(430, 430), seen(443, 457), seen(400, 400), seen(WORLD_SIZE, 0)]).toEqual([
    true,
    true,
    false,
    false,
  ]);
});

test("a Playhouse moves when it stands on another tile than before, not when it comes into sight", () => {
  const castles = [thing({ id: 1 }), thing({ id: 2, x: 9 })];
  // Playhouse 1 changes its tile, 2 stays and 3 is new, so there is one move. It starts from the
  // old tile but carries the new level.
  const floated = [thing({ id: 1, x: 50, level: 4 }), thing({ id: 2, x: 9 }), thing({ id: 3 })];
  const [move, ...others] = movesAfter([], castles, floated, NOW);
  expect(move).toEqual({ id: 1, from: { x: 100, y: 100 }, level: 4, play: 1, at: NOW });
  expect(others).toEqual([]);
  // The earlier move is handed in, and `play` counts on from 1 to 2. Playhouse 3 vanishes here,
  // which is no move either.
  const again = movesAfter([move], floated, castles, NOW + 1);
  expect(again).toEqual([{ id: 1, from: { x: 50, y: 100 }, level: 1, play: 2, at: NOW + 1 }]);
});
