/*
 * Checks what the guide says for a given player, the spots in sight and the open windows, and what
 * it wants to find on the map. Two builders make players, one in the middle of a lesson and one
 * past the lessons with a certain task next, and short texts stand for spots. The outcome is
 * squeezed into one string, so that a table row can name just its beginning.
 */
import { exampleHero, examplePlayer } from "@/client/examplePlayer";
import type { PlayerState } from "@/client/records/player";
import type { March } from "@/client/records/trips";
import { emptyTroops, GUIDE_TASKS } from "@/rules";
import type { CoachSpotRecord } from "@/ui/coach";
import { isUnderWay } from "./beats";
import { decideGuide, mapWant, type GuideInputs } from "./decideGuide";

/**
 * A step's place here becomes the player's step number, so the order must match the lessons in the
 * rules: "kitchen" is 2.
 */
const STEPS = ["story", "guardian", "kitchen", "speedup", "daycare", "train", "hunt"];
const job = { building: "quarry", toLevel: 1, startedAt: 0, completesAt: 60_000 } as const;

/**
 * The changes are spread last and replace whole fields: a row that passes buildings must name the
 * keep again.
 */
const pupil = (step: string, changes: Partial<PlayerState> = {}, marks: string[] = []) =>
  examplePlayer({
    tutorial: { step: STEPS.indexOf(step), marks },
    buildings: { keep: 1 },
    buildQueue: null,
    items: {},
    heroes: [exampleHero],
    troops: { ...emptyTroops(), recruit: 50 },
    marches: [],
    ...changes,
  });

/** A player whose next guide task is this one. */
const helper = (task: string, changes: Partial<PlayerState> = {}) => {
  // Marks all tasks before this one as done, which makes it the next. A key that is not found
  // gives -1, and the slice then takes all but the last task instead of failing.
  const tips = GUIDE_TASKS.slice(
    0,
    GUIDE_TASKS.findIndex(({ key }) => key === task),
  ).map(({ key }) => key);
  return examplePlayer({
    tutorial: null,
    tips,
    marks: [],
    items: {},
    buildQueue: null,
    ...changes,
  });
};

/** "city:mill" on a tab, "sheet:upgrade@host1" in a window, "profile:name!" on a screen above the tabs, "…?" short. */
function spot(text: string): CoachSpotRecord {
  const [, id, screen, short, host] = /^([^@!?]+)(!?)(\??)(?:@(.+))?$/.exec(text)!;
  return {
    id,
    host: host ?? "root",
    screen: screen ? "stack" : "tabs",
    short: !!short,
    ref: { current: null },
  };
}

function decide(me: PlayerState, spots: string[] = [], more: Partial<GuideInputs> = {}) {
  // Windows are taken from the spots themselves, so a window is open only if some spot names it.
  const windows = spots.flatMap((text) => text.split("@").slice(1));
  // The root comes first and the windows after it, each once, because the last host counts as the
  // top one. Seen is 6, the last step's number, so no lesson waits for its book unless a test says
  // so. Anything in more replaces these values.
  const mode = decideGuide({
    me,
    spots: spots.map(spot),
    hosts: ["root", ...new Set(windows)],
    path: "/",
    seen: 6,
    cheer: null,
    farewell: false,
    hold: false,
    pointing: null,
    ...more,
  });
  // Collect, cheer, farewell and none are told by their kind alone; the other kinds also carry
  // their words or what is awaited.
  if (mode.kind === "tap") return `${mode.spot.id}: ${mode.say}`;
  if (mode.kind === "hint") return `hint: ${mode.say}`;
  return mode.kind === "wait" ? `wait: ${mode.what}` : mode.kind;
}

/**
 * The city with no window open. It has no "tab:city", so the guide cannot send the player home
 * from here.
 */
const CITY = ["city:keep", "city:guardian", "city:mill", "city:barracks", "tab:map"];
/**
 * Holds just what the guide looks at in a gathering trip; the cast hides the missing fields.
 */
const gathering = { kind: "gather", troops: {} } as March;
const speedup = { items: { speedBuild5m: 1 } };

// Each row has a name, the player, the spots in sight and the beginning of the expected answer.
test.each<[string, PlayerState, string[], string]>([
  ["the story comes first", pupil("story"), CITY, "none"],
  ["what the step is about", pupil("guardian"), CITY, "city:guardian: Grumpy monsters"],
  [
    "the furthest tap in the top window",
    pupil("kitchen"),
    [...CITY, "close@host1", "sheet:upgrade@host1"],
    "sheet:upgrade: Tap BUILD",
  ],
  [
    "another window is closed first",
    pupil("kitchen"),
    [...CITY, "close@host1"],
    "close: Let’s close",
  ],
  [
    "without treats it talks, and leaves the way to them open",
    pupil("kitchen"),
    [...CITY, "close@host1", "sheet:upgrade?@host1"],
    "hint: Tap BUILD",
  ],
  ["home from the Map", pupil("kitchen"), ["tab:city"], "tab:city: Let’s go back home"],
  ["nothing in sight", pupil("kitchen"), [], "hint: These are the leftovers"],
  ["a present waits", pupil("kitchen", { buildings: { keep: 1, mill: 1 } }), CITY, "collect"],
  ["busy builders", pupil("daycare", { buildQueue: job }), CITY, "wait: builders"],
  [
    "busy builders who can be hurried",
    pupil("daycare", { buildQueue: job, ...speedup }),
    ["city:quarry"],
    "city:quarry: The builders are still busy with the Block Mine.",
  ],
  [
    "builders of a little building, whom nobody can hurry there",
    pupil("daycare", { buildQueue: { ...job, little: 0 }, ...speedup }),
    CITY,
    "wait: builders",
  ],
  [
    "training where the builders are still at work",
    pupil("train", { buildQueue: { ...job, building: "barracks" }, ...speedup }),
    [...CITY, "close@host1", "sheet:speedup@host1"],
    "sheet:speedup: Tap SPEED UP.",
  ],
  ["a hunt with babies and hero", pupil("hunt"), CITY, "tab:map: Time for an adventure!"],
  ["a hunt without babies", pupil("hunt", { troops: emptyTroops() }), CITY, "wait: babies"],
  [
    "a hunt without a hero",
    pupil("hunt", { heroes: [{ ...exampleHero, marchId: 3 }] }),
    CITY,
    "wait: babies",
  ],
  [
    "a hunt under way",
    pupil("hunt", { marches: [{ kind: "monster", phase: "outbound" } as March] }),
    CITY,
    "wait: babies",
  ],
])("the lessons: %s", (_, me, spots, says) => {
  // Cuts the answer to the expected length, so the rest of a sentence may change without breaking
  // a row.
  expect(decide(me, spots).slice(0, says.length)).toBe(says);
});

test("a lesson waits for its book, and everything for a fight", () => {
  const me = pupil("kitchen");
  expect(decide(me, CITY, { seen: null })).toBe("none");
  // The kitchen is step 2, so having seen only book 1 is not enough.
  expect(decide(me, CITY, { seen: 1 })).toBe("none");
  expect(decide(me, CITY, { cheer: "Yay" })).toBe("cheer");
  // A hold comes before the cheer, which is not lost but has to wait.
  expect(decide(me, CITY, { cheer: "Yay", hold: true })).toBe("none");
  expect(decide(me, CITY, { farewell: true })).toBe("farewell");
});

// The first entry is the task that SHOW ME points at, the second the player. In the last row they
// differ: the toy box is pointed at while feeding the hero comes next, so the guide says nothing.
test.each<[string, PlayerState, string[], string]>([
  [
    "grow2",
    helper("grow2", { buildings: { keep: 1 } }),
    ["city:keep"],
    "city:keep: This is your PLAYHOUSE.",
  ],
  [
    "blockMine",
    helper("blockMine", { buildings: { keep: 2 } }),
    ["city:quarry"],
    "city:quarry: These are the leftovers of your BLOCK MINE. Tap them! It digs",
  ],
  ["blockMine", helper("blockMine", { buildQueue: job }), ["city:quarry"], "none"],
  [
    "grow3",
    helper("grow3", { buildings: { keep: 2, mill: 1 }, buildQueue: null }),
    ["sheet:need@host1"],
    "sheet:need: First your SNACK FARM has to catch up",
  ],
  [
    "grow3",
    helper("grow3", { buildings: { keep: 2, mill: 2, wall: 1 }, buildQueue: null }),
    CITY,
    "city:keep: This is your PLAYHOUSE.",
  ],
  [
    "grow3",
    helper("grow3", { buildings: { keep: 2, mill: 2, wall: 1 }, buildQueue: null }),
    ["close@host1", "sheet:keep@host1"],
    "sheet:keep: Tap 👁 to go back",
  ],
  [
    "grow3",
    helper("grow3", { buildings: { keep: 2, mill: 2 }, buildQueue: null }),
    ["close@host1", "sheet:keep@host1"],
    "sheet:keep: Tap 👁 to go back",
  ],
  ["grow3", helper("grow3", { buildQueue: job }), ["sheet:keep@host1"], "none"],
  ["patch", helper("patch"), ["tab:map"], "tab:map: Treat patches grow"],
  ["patch", helper("patch", { marches: [gathering] }), ["tab:map"], "none"],
  ["feedHero", helper("feedHero"), ["hero:feedTile!"], "none"],
  ["lesson", helper("lesson"), ["close@host1", "research:start?@host1"], "hint: Tap here to start"],
  ["toyBox", helper("feedHero"), ["shop:toyBox"], "none"],
])("SHOW ME for %s", (pointing, me, spots, says) => {
  expect(decide(me, spots, { pointing }).slice(0, says.length)).toBe(says);
});

// Under way means that there is nothing to tap for now. Busy builders count as that for the lab,
// but not once a speedup is at hand, unless they work on a little building, where it does not
// help.
test.each<[string, Partial<PlayerState>, boolean]>([
  ["patch", {}, false],
  ["patch", { marches: [gathering] }, true],
  ["lab", { buildQueue: job }, true],
  ["lab", { buildQueue: job, ...speedup }, false],
  ["blockMine", { buildQueue: { ...job, little: 0 }, ...speedup }, true],
  // its building's sheet shows what the builders are at
  ["grow3", { buildQueue: job }, false],
  ["joinClan", {}, false],
])("%s with %j is under way: %s", (task, changes, waits) => {
  // The same key picks the task and builds the player for whom it comes next.
  expect(isUnderWay(task, helper(task, changes))).toBe(waits);
});

test("whoever strays into the shop is sent back, but not who needs treats or milk", () => {
  // The shop is not one of the tab paths, so only spots on a stacked screen count there; the "!"
  // puts the close button on one.
  const shop = (step: string, changes: Partial<PlayerState> = {}) =>
    decide(pupil(step, changes), ["close!"], { path: "/shop" });
  expect(shop("kitchen")).toMatch(/^close: Let’s close/);
  expect(shop("hunt")).toMatch(/^close: Let’s close/);
  // Closing the shop would take away the way to more treats, so the guide keeps still.
  expect(shop("kitchen", { resources: { food: 0, ore: 0, gold: 0, gems: 0 } })).toBe("none");
  expect(shop("hunt", { brew: 0 })).toBe("none");
});

test("while a button's answer is awaited, the guide keeps quiet", () => {
  const spots = ["close@host1", "guardian:tickle@host1"].map(spot);
  const hosts = ["root", "host1"];
  // The spots are handed over as records instead of texts, so the hosts have to be given too.
  const tickle = () => decide(pupil("guardian"), [], { spots, hosts });
  expect(tickle()).toMatch(/^guardian:tickle/);
  // Changes the very record that the next call reads. The busy spot ends the search, so the guide
  // does not turn to the close button instead.
  spots[1].busy = true;
  expect(tickle()).toBe("none");
});

test("a spot counts only on the screen in front", () => {
  const feeding = { pointing: "feedHero", path: "/hero" };
  // On the hero's screen only the first of these counts, as the second lies on the tabs beneath.
  const spots = ["hero:feedTile!", "hero:plus"];
  expect(decide(helper("feedHero"), spots, feeding)).toMatch(/^hero:feedTile/);

  // This spot belongs to one tab's path instead of all tabs, so on the map it is out of sight and
  // the tab that leads home takes its place.
  const city = [{ ...spot("city:mill"), screen: "/" }, spot("tab:city")];
  const kitchen = (path: string) => decide(pupil("kitchen"), [], { spots: city, path });
  expect(kitchen("/")).toMatch(/^city:mill/);
  expect(kitchen("/map")).toMatch(/^tab:city/);
});

// During the lessons only an unfinished hunt wants something on the map, whatever is pointed at.
// Afterwards only "patch" and "pin" do, and no longer once a gathering trip is under way.
test.each<["monster" | "node" | null, PlayerState, string | null]>([
  ["monster", pupil("hunt"), null],
  [null, pupil("hunt", {}, ["hunt"]), null],
  [null, pupil("train"), "patch"],
  ["node", helper("camp"), "pin"],
  ["node", helper("camp"), "patch"],
  [null, helper("camp", { marches: [gathering] }), "patch"],
  [null, helper("camp"), "toyBox"],
])("the map shows %s", (want, me, pointing) => {
  expect(mapWant(me, pointing)).toBe(want);
});
