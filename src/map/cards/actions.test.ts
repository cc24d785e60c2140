/*
 * Checks which buttons the cards of a Playhouse and of the crib offer, in what order, with which
 * badge, and which of them are off. One player, three variants of that player and one rally are
 * fed to castleActions and cribActions, and shown folds the result into short strings, so that a
 * table row reads like the card itself. Times are offsets from a fixed NOW that the tests hand in,
 * so the outcome doesn't hang on the clock. Two further tests cover the crib's countdown and whom
 * a joining trip is sent to.
 */
import type { CribHold } from "@/client/records/crib";
import type { PlayerState } from "@/client/records/player";
import type { Rally } from "@/client/records/trips";
import { thing, trip } from "../testing";
import { targetOf, titleOf } from "../tileTarget";
import { castleActions, type CardAction } from "./castleActions";
import { cribActions, cribLine } from "./cribActions";

const NOW = 1_000_000;

const me = {
  id: 1,
  castleX: 100,
  castleY: 100,
  clan: { id: 3, tag: "NAP", name: "Nappers" },
  research: {},
  marches: [],
  gameSpeed: 1,
} as unknown as PlayerState;
/**
 * Nine trips must be enough to fill the slots of a player without research; if the rules ever
 * granted more, the NO SLOT rows would fail.
 */
const busy = { ...me, marches: Array.from({ length: 9 }, (_, id) => trip({ id })) } as PlayerState;
const floating = { ...me, teleport: trip({ kind: "teleport" }) } as PlayerState;
const alone = { ...me, clan: null } as unknown as PlayerState;

/**
 * Joinable only while launchAt lies after NOW, and matched to a castle by its owner: leaderId 7
 * has to equal the ownerId that thing() fills in.
 */
const rally = {
  id: 5,
  leaderId: 7,
  leaderName: "Lulla",
  castleId: 44,
  castleX: 8,
  castleY: 9,
  launchAt: NOW + 90_000,
  inCrib: false,
  babies: 10,
  cap: 500,
} as Rally;

/** What the buttons say; those that are off in brackets. */
const shown = (actions: CardAction[]) =>
  actions.map(({ label, badge, disabled }) => {
    // A badge of undefined drops the colon too, so "RALLY" and "RALLY: CLOSED" tell the two cases
    // apart.
    const text = badge ? `${label}: ${badge}` : label;
    return disabled ? `(${text})` : text;
  });

const mate = thing({ clanId: 3 });
const stranger = thing({ x: 100, y: 130 });
/**
 * One millisecond past NOW is the shortest shield that still counts.
 */
const shield = { shieldUntil: NOW + 1 };

// Columns: case, castle, player, rallies, expected buttons. The row with launchAt equal to NOW has
// no JOIN RALLY at all, because openRally wants a launch strictly later than now. Peek times are
// matched by pattern, since they come from the scouting rules.
test.each<[string, ReturnType<typeof thing>, PlayerState, Rally[], string[]]>([
  [
    "the own one",
    thing({ ownerId: 1 }),
    { ...me, guests: [{}, {}] } as PlayerState,
    [],
    ["SHIELD", "HELPERS: 2", "ENTER", "BAG"],
  ],
  [
    "a clan mate's who calls a rally",
    mate,
    me,
    [rally],
    ["SEND SNACKS", "LETTER", "HELP GUARD", "JOIN RALLY: 1m 30s"],
  ],
  [
    "a shielded clan mate's whose rally is full",
    thing({ clanId: 3, ...shield }),
    me,
    [{ ...rally, babies: 500 }],
    ["SEND SNACKS", "LETTER", "(HELP GUARD: SHIELDED)", "(JOIN RALLY: 1m 30s)"],
  ],
  [
    "a clan mate's while all trips are out",
    mate,
    busy,
    [{ ...rally, launchAt: NOW }],
    ["(SEND SNACKS: NO SLOT)", "LETTER", "(HELP GUARD: NO SLOT)"],
  ],
  [
    "a stranger's",
    stranger,
    me,
    [],
    [expect.stringMatching(/^PEEK: \d+s$/), "LETTER", "RALLY", "PILLOW FIGHT!"],
  ],
  [
    "a stranger's while all trips are out",
    stranger,
    busy,
    [],
    ["(PEEK: NO SLOT)", "LETTER", "(RALLY)", "PILLOW FIGHT!"],
  ],
  [
    "a shielded stranger's, for who has no clan",
    thing({ ...stranger, ...shield }),
    alone,
    [],
    [expect.stringMatching(/^\(PEEK/), "LETTER", "(PILLOW FIGHT!)"],
  ],
])("what can be done with a Playhouse: %s", (_, castle, player, rallies, texts) => {
  expect(shown(castleActions(castle, player, rallies, NOW))).toEqual(texts);
});

const others = { clanTag: "ZZZ", leader: "Lulla", babies: 1234, since: NOW, mine: false };
/**
 * needMs is two hours. Changes are spread last, so a row can also take the objectId away by
 * passing undefined.
 */
const hold = (changes: CribHold = {}): CribHold => ({ objectId: 5, needMs: 7_200_000, ...changes });
const inCrib = { ...rally, inCrib: true };

// Columns: case, hold, whether the crib is open, player, rallies, expected buttons. Text in
// brackets without a badge means that something other than a badge turned the button off: the
// teleport or the missing objectId.
test.each<[string, CribHold | null, boolean, PlayerState, Rally[], string[]]>([
  ["closed", hold(), false, me, [], ["(RALLY: CLOSED)", "(JOIN RALLY: CLOSED)", "(PEEK: EMPTY)"]],
  ["empty", hold(), true, me, [], ["RALLY", "(JOIN RALLY: NO RALLY)", "(PEEK: EMPTY)"]],
  [
    "held by others",
    hold({ holder: others }),
    true,
    me,
    [],
    ["PUSH THEM OUT", "(JOIN RALLY: NO RALLY)", "PEEK"],
  ],
  [
    "held by others, for who has no clan",
    hold({ holder: others }),
    true,
    alone,
    [],
    ["(PUSH THEM OUT: NO CLAN)", "(JOIN RALLY: NO CLAN)", "PEEK"],
  ],
  [
    "held by the own clan",
    hold({ holder: { ...others, mine: true } }),
    true,
    me,
    [inCrib],
    ["(RALLY: YOUR CLAN)", "JOIN RALLY", "(PEEK: YOUR CLAN)"],
  ],
  [
    "held, while the own Playhouse floats",
    hold({ holder: others }),
    true,
    floating,
    [inCrib],
    ["(PUSH THEM OUT)", "(JOIN RALLY)", "(PEEK)"],
  ],
  [
    "held, but without a number to send a peeker to",
    hold({ holder: others, objectId: undefined }),
    true,
    me,
    [],
    ["PUSH THEM OUT", "(JOIN RALLY: NO RALLY)", "(PEEK)"],
  ],
])("what can be done at the crib: %s", (_, state, open, player, rallies, texts) => {
  expect(shown(cribActions(state, open, player, rallies))).toEqual(texts);
});

test("the crib's card counts down to the victory of those who are in it", () => {
  // Held since NOW with 7,200,000 ms needed, so one hour later 3,600,000 ms are left, shown as 1h
  // 00m.
  expect(cribLine(hold({ holder: others }), true, NOW + 3_600_000)).toBe(
    "[ZZZ] Lulla's rally is in with 1,234 babies. Wins in 1h 00m.",
  );
});

test("who joins a rally in the crib sends babies to its leader, under the crib's name", () => {
  const crib = thing({ id: 5, kind: "crib", x: 450, y: 450, ownerId: undefined });
  expect(titleOf(crib)).toBe("Royal Crib");
  const there = { id: 44, x: 8, y: 9, kind: "castle", ownerId: 7, ownerName: "Lulla" };
  // The babies travel to the leader's castle at 8, 9, not to the crib at 450, 450.
  expect(targetOf(crib, "rallyJoin", rally)).toMatchObject(there);
  expect(targetOf(crib, "rally")).toBe(crib);
});
