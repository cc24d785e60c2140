/*
 * Checks the rules that decide whether a target may be visited and which reason a player reads
 * when it may not. The blockers return one text or null, so where several reasons hold at once the
 * expected text also pins the order of the checks. Times are plain numbers passed in as `now`, so
 * no clock needs faking.
 */
import { researchEffects } from "../lessons/effects";
import { nextLevelLesson } from "../lessons/lessons";
import {
  fightBlocker,
  floatBlocker,
  guardBlocker,
  lessonLock,
  missesRally,
  supplyBlocker,
  targetLimit,
} from "./tripTargets";

const me = { id: 1, clan: { id: 7 } };
const BUBBLE = "This Playhouse is in a bubble";
const OWN = "That's your own Playhouse";
const MATE = "That's a clan mate";
const STRANGER = "You can only do this for clan mates";

test.each([
  ["one's own", { ownerId: 1, clanId: 7 }, me, OWN, STRANGER, STRANGER],
  ["a clan mate's", { ownerId: 2, clanId: 7 }, me, MATE, null, null],
  [
    "a clan mate's in a bubble",
    { ownerId: 2, clanId: 7, shieldUntil: 101 },
    me,
    MATE,
    null,
    BUBBLE,
  ],
  ["a stranger's", { ownerId: 2, clanId: 8 }, me, null, STRANGER, STRANGER],
  ["a stranger's in a bubble", { ownerId: 2, shieldUntil: 101 }, me, BUBBLE, STRANGER, STRANGER],
  [
    "a stranger's whose bubble pops now",
    { ownerId: 2, shieldUntil: 100 },
    me,
    null,
    STRANGER,
    STRANGER,
  ],
  [
    "without any clan",
    { ownerId: 2, clanId: null },
    { id: 1, clan: null },
    null,
    STRANGER,
    STRANGER,
  ],
])("a Playhouse, %s: fight, treats and guards", (_, castle, lord, fight, supply, guard) => {
  // With `now` at 100, a bubble until 101 still holds and one until 100 has popped. Relation is
  // checked before the bubble, so a shielded clan mate still reads as a clan mate here. Two
  // players without a clan stay strangers, though both clans are null.
  expect(fightBlocker(castle, lord, 100)).toBe(fight);
  expect(supplyBlocker(castle, lord)).toBe(supply);
  expect(guardBlocker(castle, lord, 100)).toBe(guard);
});

test("what keeps a balloon on the ground, most lasting reason first", () => {
  // Each call clears the obstacle that the one before it reported and leaves the later ones
  // standing, so swapping two checks in `floatBlocker` would change the texts.
  const reasons = [
    floatBlocker("lava", { items: {}, marches: [], teleport: {} }),
    floatBlocker("mud", { items: {}, marches: [], teleport: {} }),
    floatBlocker("mud", { items: { teleport: 1 }, marches: [{}], teleport: {} }),
    floatBlocker("mud", { items: { teleport: 1 }, marches: [{}], teleport: null }),
    floatBlocker("mud", { items: { teleport: 1 }, marches: [], teleport: null }),
  ];
  expect(reasons).toEqual([
    expect.stringContaining("Lava Core"),
    expect.stringContaining("need a Magic Balloon"),
    expect.stringContaining("already floating"),
    expect.stringContaining("babies home"),
    null,
  ]);
});

test.each([
  ["monster", "goblins", "hunt1", "Monster Picture Books"],
  ["monster", "titan:goblins", "titan1", "Giant Tickling"],
  ["monster", "titan:bunnies", "hunt1", "Monster Picture Books"],
  ["node", "food", "gather1", "Treasure Maps"],
  ["node", "gems", "sparkle1", "Sparkle Hunting"],
])("a %s of kind %s takes the lesson %s", (kind, subtype, lesson, name) => {
  const target = { kind, subtype, level: 2 };
  // Without learned lessons this gives the first lesson that raises the limit. Visitors such as
  // the bunnies carry a titan's subtype but count against the hunting limit.
  expect(nextLevelLesson(targetLimit(target))).toBe(lesson);
  const lock = `Learn ${name} in the Research Lab for level 2`;
  expect(lessonLock(target, researchEffects(), {})).toBe(lock);
});

test("learned lessons open a level, treasure needs none, and some levels stay out of reach", () => {
  const research = { hunt1: 99, hunt2: 99, hunt3: 99 };
  const goblins = (level: number) => ({ kind: "monster", subtype: "goblins", level });
  expect(lessonLock(goblins(2), researchEffects({ hunt1: 1 }), { hunt1: 1 })).toBeNull();
  expect(
    lessonLock({ ...goblins(9), kind: "node", subtype: "toys" }, researchEffects(), {}),
  ).toBeNull();
  // The effects here are those of no research, so level 99 is locked; with the hunting lessons at
  // 99 no next lesson is found, and the text can't name one.
  expect(lessonLock(goblins(99), researchEffects(), research)).toBe("Level 99 is out of reach");
});

test("babies must reach a rally before it sets off, unless it waits in the crib", () => {
  const rally = { inCrib: false, launchAt: 60_000 };
  // 10,000 ms plus 50 s is exactly 60,000: arriving at the very moment of launch still counts, and
  // one millisecond later doesn't.
  expect(missesRally(rally, 50, 10_000)).toBe(false);
  expect(missesRally(rally, 50, 10_001)).toBe(true);
  expect(missesRally({ ...rally, inCrib: true }, 50, 10_001)).toBe(false);
});
