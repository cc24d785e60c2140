/*
 * Pins down the words and pictures a trip is shown with: its emoji, long and short label, company,
 * cargo, target, and the card that follows it. A shared factory builds the trips, so a table row
 * states just what differs from a monster march that is outbound from 10 s to 20 s. The current
 * time is handed in as plain milliseconds, so no clock has to be faked.
 */
import type { March } from "@/client/records/trips";
import type { WorldObject } from "@/client/records/world";
import { emptyTroops } from "@/rules";
import { followTexts } from "./followTexts";
import {
  shortTripLabel,
  targetLabel,
  tripCompany,
  tripEmoji,
  tripLabel,
  tripLoad,
} from "./tripTexts";

/**
 * The cast hides the fields left out here, the target's coordinates among them: a test that
 * depends on one has to pass it in, or the code reads undefined.
 */
const march = (changes: Partial<March> = {}) =>
  ({
    id: 1,
    kind: "monster",
    phase: "outbound",
    phaseStartedAt: 10_000,
    phaseEndsAt: 20_000,
    troops: emptyTroops(),
    ...changes,
  }) as March;

/**
 * A rallyJoin stationed here holds the crib, while one stationed elsewhere waits for the rally.
 */
const IN_CRIB = { targetX: 450, targetY: 450 };

test.each<[March["kind"], March["phase"], string, string, string, Partial<March>?]>([
  ["monster", "outbound", "⚔️", "Tickling", "Tickling"],
  ["monster", "returning", "↩️", "Returning home", "Coming home"],
  ["gather", "gathering", "🛒", "Gathering", "Gathering"],
  ["reinforce", "stationed", "🛡️", "Guarding a clan mate", "Guarding"],
  ["rallyJoin", "stationed", "🤝", "Waiting for the rally", "Waiting for rally"],
  ["rally", "stationed", "📯", "Holding the Royal Crib", "Holding the Royal Crib", IN_CRIB],
  ["rallyJoin", "stationed", "🤝", "Holding the Royal Crib", "Holding the Royal Crib", IN_CRIB],
  ["rally", "waiting", "📯", "Rally gathers", "Rally gathers"],
  ["rallyJoin", "rallying", "🤝", "Rallying", "Joining a rally at"],
])("a trip of kind %s that is %s", (kind, phase, emoji, label, short, place = {}) => {
  const trip = march({ kind, phase, ...place });
  expect([tripEmoji(trip), tripLabel(trip), shortTripLabel(trip)]).toEqual([emoji, label, short]);
});

// The cast stands for a kind the client's types don't know. It has to end in the plain flag, not
// in undefined or a throw.
test("trips of a later server have a picture too", () => {
  const parade = "parade" as March["kind"];
  expect(tripEmoji({ kind: parade, phase: "outbound" })).toBe("🚩");
});

// A hero shows by emoji even with an empty name, troop kinds without a head are left out, and so
// is a load of 0: the gems vanish while 12,345 food shortens to 12.3k.
test("a trip's card names who and what is on it", () => {
  const troops = { ...emptyTroops(), soldier: 1200, hunter: 3 };
  const heroes = [{ name: "", emoji: "🐝" }];
  expect(tripCompany(march({ troops, heroes }))).toBe("🐝 🛡️1200  🏹3");
  expect(tripLoad(march({ troops }))).toEqual([]);
  expect(tripLoad(march({ load: { food: 12_345, gems: 0, gold: 7 } }))).toEqual(["🍖12.3k", "🪙7"]);
});

const target = { id: 9, x: 1, y: 1, subtype: "skeletons", level: 2, amount: 1 };

// A null row passes no object, so the place alone has to name the target. The subtype "toString"
// guards the lookup: every plain object inherits that key, and a bare table access would find a
// function instead of nothing.
test.each<[Partial<WorldObject> | null, { targetX: number; targetY: number }, string | null]>([
  [{ kind: "monster" }, { targetX: 1, targetY: 1 }, "Level 2 Mud Muckers"],
  [{ kind: "node", subtype: "food" }, { targetX: 1, targetY: 1 }, "Level 2 Cookie Patch"],
  [{ kind: "node", subtype: "toys" }, { targetX: 1, targetY: 1 }, "Level 2 Lost Toy Pile"],
  [{ kind: "node", subtype: "toString" }, { targetX: 1, targetY: 1 }, null],
  [{ kind: "castle", ownerName: "Lulla" }, { targetX: 1, targetY: 1 }, "Lulla"],
  [{ kind: "castle" }, { targetX: 1, targetY: 1 }, "Playhouse"],
  [{ kind: "crib" }, { targetX: 450, targetY: 450 }, "the Royal Crib"],
  [null, { targetX: 450, targetY: 450 }, "the Royal Crib"],
  [null, { targetX: 1, targetY: 1 }, null],
])("a trip to %j at %j goes to %s", (object, place, label) => {
  expect(targetLabel(place, object ? ({ ...target, ...object } as WorldObject) : undefined)).toBe(
    label,
  );
});

/**
 * The fight begins as the way home does, at 10 s. The rows below expect it to last until 12.5 s:
 * 1.5 s are left at 11 s, and 0.5 s at 12 s.
 */
const home = { phase: "returning", battle: { at: 10_000 } } as const;

// At 15 s the outbound trip is (15 - 10) / (20 - 10) = 0.5 of the way. The last row sits exactly
// on the fight's end, where the card must already have switched to the way home, with progress
// back at 0.
test.each<[Partial<March>, number, ReturnType<typeof followTexts>]>([
  [{}, 15_000, { verb: "Marching to", event: "Arrives in", seconds: 5, progress: 0.5 }],
  [
    { phase: "rallying" },
    20_000,
    { verb: "Rallying to", event: "Arrives in", seconds: 0, progress: 1 },
  ],
  [home, 11_000, { verb: "Tickling at", event: "Fight ends in", seconds: 1.5, progress: 1 }],
  [
    { ...home, kind: "castle" },
    12_000,
    { verb: "Pillow fight at", event: "Fight ends in", seconds: 0.5, progress: 1 },
  ],
  [home, 12_500, { verb: "Coming home from", event: "Home in", seconds: 7.5, progress: 0 }],
])("the card that follows %j at %i", (changes, now, texts) => {
  expect(followTexts(march(changes), now)).toEqual(texts);
});
