/*
 * Runs the game's actions against a faked phone and server, and checks what is sent, what the
 * action resolves to, and what becomes of the player's state, the toast and analytics. A test
 * starts an action without awaiting it, then answers its request by name or breaks it off, and
 * only then awaits the outcome; awaiting first would wait for an answer that nobody gives. Much of
 * it is about lost answers, where a later `GET /me` or a pushed state has to tell whether the deed
 * was done. The rest covers requests made twice, waits that end with their session, and data that
 * arrives late or out of order.
 */
import type { Troops } from "@/rules";
import { exampleHero } from "../examplePlayer";
import { channel, pass, phone, player, server, settle, signIn, startApp } from "../fakes";
import type { GameState } from "../game";
import type { ClanSummary, Guest, Hero, Pin, PlayerState } from "../records/player";
import type { March } from "../records/trips";
import type { WorldObject } from "../records/world";

/**
 * A getter, because a state once read stays as it was. Call it again after each answer; tests that
 * keep an old result, such as `before` or `held`, do so to compare.
 */
type Game = () => GameState;

/**
 * Signs in a player whose levels the tables below count on: a mill at 3 makes the next one 4, and
 * `build2`, which is not among the lessons, starts at 1. The list of tracked events is emptied at
 * the end, so that exact comparisons see only what the test itself causes.
 */
async function start(): Promise<Game> {
  const game = startApp();
  await signIn(game, player(1, { buildings: { keep: 2, mill: 3 }, research: { build1: 1 } }));
  phone.tracked.length = 0;
  return game;
}

/** What is sent, and what analytics hears of it. An undefined body is none at all. */
test.each<[string, (game: Game) => Promise<unknown>, string, unknown, [string, object] | null]>([
  [
    "an upgrade names the level that it leads to",
    (game) => game().build("mill"),
    "POST /build",
    { building: "mill" },
    ["building_upgrade_started", { building: "mill", to_level: 4 }],
  ],
  [
    "a first lesson",
    (game) => game().research("build2"),
    "POST /research",
    { research: "build2" },
    ["research_started", { research: "build2", to_level: 1 }],
  ],
  [
    "a little building that stands",
    (game) => game().buildLittle(4),
    "POST /little",
    { spot: 4 },
    null,
  ],
  [
    "training",
    (game) => game().train("recruit", 10),
    "POST /train",
    { troop: "recruit", count: 10 },
    ["training_started", { troop: "recruit", count: 10 }],
  ],
  [
    "a promotion",
    (game) => game().train("soldier", 5, "recruit"),
    "POST /train",
    { troop: "soldier", count: 5, from: "recruit" },
    ["training_started", { troop: "soldier", count: 5 }],
  ],
  [
    "a balloon",
    (game) => game().useItem("teleport", { x: 10, y: 20 }),
    "POST /items/use",
    { item: "teleport", x: 10, y: 20 },
    ["item_used", { item: "teleport", count: 1 }],
  ],
  ["a guest sent home", (game) => game().sendGuestHome(7), "POST /guests/7/send-home", {}, null],
  [
    "a trip to something not loaded",
    (game) => game().sendMarch(9, { recruit: 5, hunter: 2 }, [3]),
    "POST /marches",
    { targetId: 9, troops: { recruit: 5, hunter: 2 }, heroIds: [3] },
    ["trip_sent", { kind: "unknown", target_level: null, babies: 7, heroes: 1 }],
  ],
  [
    "a trip to a node",
    (game) => game().sendMarch(8, {}),
    "POST /marches",
    { targetId: 8, troops: {}, heroIds: [] },
    ["trip_sent", { kind: "gather", target_level: 6, babies: 0, heroes: 0 }],
  ],
  [
    "a rally",
    (game) => game().sendMarch(8, {}, [], { purpose: "rally", waitMin: 5 }),
    "POST /marches",
    { targetId: 8, troops: {}, heroIds: [], purpose: "rally", waitMin: 5 },
    ["trip_sent", { kind: "rally", target_level: 6, babies: 0, heroes: 0 }],
  ],
  [
    "a rattle of any kind",
    (game) => game().addHeroRelic(2),
    "POST /heroes/2/relic",
    undefined,
    ["hero_rattle_added", { hero: 2 }],
  ],
  [
    "the shop's price in Sparkles",
    (game) => game().buy("teleport", 2),
    "POST /shop/buy",
    { item: "teleport", count: 2 },
    ["shop_bought", { item: "teleport", count: 2, sparkles: 1000 }],
  ],
  [
    "the opening story",
    (game) => game().claimTutorial(0),
    "POST /tutorial/claim",
    { step: 0 },
    ["tutorial_step_done", { step: 0, key: "story" }],
  ],
  [
    "a tutorial step that this app does not know",
    (game) => game().claimTutorial(99),
    "POST /tutorial/claim",
    { step: 99 },
    ["tutorial_step_done", { step: 99, key: "?" }],
  ],
  [
    "a skipped tutorial",
    (game) => game().skipTutorial(),
    "POST /tutorial/skip",
    {},
    ["tutorial_skipped", { step: 0 }],
  ],
  [
    "a new face",
    (game) => game().updateProfile({ avatar: "wizard" }),
    "POST /profile",
    { avatar: "wizard" },
    ["profile_changed", { name: false, avatar: true }],
  ],
  [
    "an unblocked player",
    (game) => game().unblockPlayer(5),
    "DELETE /players/5/block",
    undefined,
    ["player_unblocked", {}],
  ],
])("%s", async (_name, action, call, body, event) => {
  const game = await start();
  // Rows that go to target 8 find this node and report its level 6. Target 9 is never loaded, so
  // its trip is tracked as "unknown" with a null level.
  const node = { id: 8, x: 0, y: 0, kind: "node", level: 6 } as WorldObject;
  // The search is what makes the node known to the app, so it has to be answered before the action
  // starts.
  const search = game().searchWorld("food", 6);
  await server.answer("GET /world/search?target=food&level=6", [node]);
  await search;

  // The refusal comes first, and the same action is then repeated at once: a refused request must
  // neither be tracked nor stand in the way of the next try. A 400 is a clear answer, so the
  // player's state is not asked for.
  const refused = action(game);
  await server.answer(call, { error: "Not now" }, 400);
  expect(await refused).toBe(false);
  expect(game().toast?.text).toBe("Not now");
  expect(phone.tracked).toEqual([]);

  const done = action(game);
  const sent = await server.answer(call, player(1, { power: 77 }));
  expect(await done).toBe(true);
  expect(sent).toMatchObject({ token: "token-1" });
  // `toEqual` treats a key whose value is undefined as absent, so a row need not name the
  // parameters it leaves out.
  expect(sent.body).toEqual(body);
  // The power comes only from this answer, which shows that the state in it was taken over.
  expect(game().me?.power).toBe(77);
  // The list is compared as a whole: one event for the deed that was done, and still none for the
  // refused one.
  expect(phone.tracked).toEqual(event ? [event] : []);
  expect(phone.reports).toEqual([]);
});

test("the answer to a rally does not wait for the list of rallies", async () => {
  const game = await start();
  const sent = game().sendMarch(8, {}, [], { purpose: "rallyJoin", rallyId: 3 });
  await server.answer("POST /marches", player(1));
  // This await stands before the answer to `GET /rallies` on purpose. If the action waited for the
  // list, the test would hang here.
  expect(await sent).toBe(true);
  await server.answer("GET /rallies", [{ id: 3 }]);
  expect(game().rallies).toEqual([{ id: 3 }]);
});

test("a push switch moves at once and stays after a refusal", async () => {
  const game = await start();
  const before = game().me;
  // Nothing has been answered yet at the next line, so the switch can only have moved on the
  // phone's own account.
  const done = game().setNotify({ attacks: false });
  expect(game().me?.account.notify).toEqual({ attacks: false });
  // The state held from before is untouched: the change makes a new object, which is what lets a
  // comparison by identity notice it.
  expect(before?.account.notify).toBeUndefined();
  await settle();
  await server.answer("POST /settings/notify", {}, 400);
  // The action reports the refusal, yet the switch is not put back.
  expect(await done).toBe(false);
  expect(game().me?.account.notify).toEqual({ attacks: false });
});

/**
 * Builds a trip from just the fields that a row is about. The cast hides that the others are
 * absent, so code that reads more of a trip needs them added here.
 */
const trip = (id: number, more: Partial<March>) => ({ id, phase: "outbound", ...more }) as March;
/**
 * The end lies far beyond any clock, so the job cannot finish during a test. The start matters
 * too: healing is already under way from 5 in `before`, and a job that starts at 6 is therefore a
 * new one.
 */
const job = { startedAt: 5, completesAt: 9e15, toLevel: 4 };
/**
 * Rank, relics and tier all stand at 1, so a 2 in any of them shows that the deed was done.
 */
const mine = { ...exampleHero, id: 2, rank: 1, relics: 1, tier: 1 };
const woken = { ...exampleHero, id: 3, template: "bee" };
/**
 * Gives the whole list of heroes. Spread over `before` it replaces the list there, so the one hero
 * is repeated with his changes.
 */
const grown = (more: Partial<Hero>) => ({ heroes: [{ ...mine, ...more }] });
const babies = (counts: Partial<Troops>) => counts as Troops;

/** How the player stands before all of them. */
const before: Partial<PlayerState> = {
  username: "Baby1",
  avatar: "knight",
  buildings: { keep: 2, mill: 3 },
  resources: { food: 0, ore: 0, gold: 0, gems: 500 },
  items: { teleport: 2, eventKey: 10, heroFeast: 8 },
  heroes: [mine],
  troops: babies({ recruit: 50 }),
  injured: babies({ recruit: 9 }),
  freeHeal: { left: 3, resetsAt: 0 },
  marches: [trip(5, { targetId: 8, phaseEndsAt: 9000 }), trip(6, { kind: "rallyJoin" })],
  guests: [{ marchId: 7 } as Guest],
  pins: [{ x: 1, y: 2, at: 3 } as Pin],
  healQueue: { ...job, troops: babies({ recruit: 1 }) },
  tutorial: { step: 2, marks: [] },
  starsWaiting: [{ event: "day:1", star: 1, title: "", reward: {} }],
  clan: { id: 3, chests: 2 } as ClanSummary,
  blocked: [4],
  unreadReports: 2,
};
/**
 * 400 gems less than in `before`. The spread replaces all resources at once, hence the zeros. Rows
 * combine it with the change that was paid for.
 */
const cheaper = { resources: { food: 0, ore: 0, gold: 0, gems: 100 } };
/**
 * For chests, whose contents were in the lost answer: the state shows that one was opened, but not
 * what came out of it.
 */
const inBag = "It's in your bag";
/**
 * For cases where the state proves neither that the deed was done nor that it was not. Telling the
 * player to try again could make them pay twice.
 */
const lookFirst = "That may have worked. Have a look before you try again";

type Deed = (game: GameState) => Promise<unknown>;

/** What was done, and what tells afterwards that it was; `news` where only the answer had more to show. */
test.each<[string, Deed, Partial<PlayerState>, news?: string]>([
  ["POST /build", (game) => game.build("mill"), { buildQueue: { ...job, building: "mill" } }],
  [
    "POST /little",
    (game) => game.buildLittle(4, "mill"),
    { little: [{ spot: 4, type: "mill", level: 1 }] },
  ],
  [
    "POST /research",
    (game) => game.research("build2"),
    { researchQueue: { ...job, research: "build2" } },
  ],
  [
    "POST /train",
    (game) => game.train("recruit", 75),
    { trainQueue: { ...job, troop: "recruit", count: 75 } },
  ],
  // the new ones are home, and some of them out again or hurt
  [
    "POST /train",
    (game) => game.train("recruit", 75),
    {
      troops: babies({ recruit: 95 }),
      marches: [trip(71, { troops: babies({ recruit: 20 }) })],
      injured: babies({ recruit: 19 }),
    },
  ],
  [
    "POST /train",
    (game) => game.train("soldier", 10, "recruit"),
    { troops: babies({ recruit: 40, soldier: 10 }) },
  ],
  [
    "POST /heal",
    (game) => game.heal(5),
    { healQueue: { ...job, startedAt: 6, troops: babies({ recruit: 5 }) } },
  ],
  [
    "POST /heal",
    (game) => game.heal(5),
    { healQueue: null, injured: babies({ recruit: 4 }), troops: babies({ recruit: 56 }) },
  ],
  // others have been hurt meanwhile
  [
    "POST /heal",
    (game) => game.heal(5),
    { healQueue: null, injured: babies({ recruit: 30 }), freeHeal: { left: 0, resetsAt: 9e15 } },
  ],
  ["POST /speedup/free", (game) => game.finishFree("heal"), { healQueue: null }],
  ["POST /items/use", (game) => game.useItem("teleport"), { items: { teleport: 1 } }],
  ["POST /wall/heroes", (game) => game.setWallHeroes([2]), { wallHeroes: [2] }],
  ["POST /guests/7/send-home", (game) => game.sendGuestHome(7), { guests: [] }],
  [
    "POST /guardians/4",
    (game) => game.tickleGuardian(4),
    { guardians: [4] },
    "Fast asleep! The plot is yours, and all that was left on it",
  ],
  [
    "POST /marches",
    (game) => game.sendMarch(9, { recruit: 5 }),
    { marches: [trip(70, { targetId: 9 })] },
  ],
  [
    "POST /marches",
    (game) => game.sendMarch(9, {}, [], { purpose: "rallyJoin", rallyId: 3 }),
    { marches: [trip(70, { targetId: 450, kind: "rallyJoin" })] },
  ],
  ["POST /scout", (game) => game.scout(8), { marches: [trip(70, { targetId: 8 })] }],
  [
    "POST /marches/5/recall",
    (game) => game.recall(5),
    { marches: [trip(5, { phase: "returning" })] },
  ],
  [
    "POST /marches/5/boost",
    (game) => game.boostMarch(5),
    { marches: [trip(5, { phaseEndsAt: 5000 })], ...cheaper },
  ],
  // on the way back, and home again
  [
    "POST /marches/5/boost",
    (game) => game.boostMarch(5),
    {
      marches: [trip(5, { phase: "returning", phaseStartedAt: 5000, phaseEndsAt: 15_000 })],
      ...cheaper,
    },
  ],
  ["POST /marches/5/boost", (game) => game.boostMarch(5), { marches: [], ...cheaper }],
  [
    "POST /pins",
    (game) => game.addPin({ x: 4, y: 4, kind: "tile", label: "" }),
    { pins: [{ x: 4, y: 4, at: 5 } as Pin] },
  ],
  ["POST /pins/remove", (game) => game.removePin(3), { pins: [] }],
  ["POST /heroes/unlock", (game) => game.unlockHero("bee"), { heroes: [mine, woken] }],
  [
    "POST /heroes/2/feed",
    (game) => game.feedHero(2, 3),
    { items: { heroFeast: 5 }, ...grown({ xp: mine.xp + 300 }) },
  ],
  ["POST /heroes/2/rank", (game) => game.rankUpHero(2), grown({ rank: 2 })],
  ["POST /heroes/2/relic", (game) => game.addHeroRelic(2), grown({ relics: 2 })],
  ["POST /heroes/2/evolve", (game) => game.startHeroEvolve(2), grown({ evolveUntil: 9e15 })],
  ["POST /heroes/2/evolve", (game) => game.startHeroEvolve(2), grown({ tier: 2 })],
  [
    "POST /heroes/2/evolve-now",
    (game) => game.evolveHeroNow(2),
    { ...grown({ tier: 2 }), ...cheaper },
  ],
  ["POST /shop/buy", (game) => game.buy("teleport", 1), { items: { teleport: 3 }, ...cheaper }],
  ["POST /shop/hero-stickers", (game) => game.buyHeroStickers("bee"), { heroShop: { bee: 1 } }],
  ["POST /shop/clan-pack", (game) => game.buyClanPack("party"), { clanPacksToday: ["party"] }],
  ["POST /shop/chest", (game) => game.openChest("toyBox"), { chestOpens: { toyBox: 1 } }, inBag],
  [
    "POST /shop/key-chest",
    (game) => game.openKeyChest("small", "troops"),
    { items: { eventKey: 5 } },
    inBag,
  ],
  ["POST /tutorial/claim", (game) => game.claimTutorial(2), { tutorial: { step: 3, marks: [] } }],
  ["POST /tutorial/skip", (game) => game.skipTutorial(), { tutorial: null }],
  ["POST /guide/claim", (game) => game.claimGuideTask("chat"), { tips: ["chat"] }],
  ["POST /events/claim", (game) => game.claimStar("day:1", 1), { starsWaiting: [] }],
  ["POST /profile", (game) => game.updateProfile({ username: "Bo" }), { username: "Bo" }],
  ["POST /players/5/block", (game) => game.blockPlayer(5), { blocked: [5] }],
  ["DELETE /players/4/block", (game) => game.unblockPlayer(4), { blocked: [] }],
  ["POST /clan/leave", (game) => game.leaveClan(), { clan: null }],
  [
    "POST /clan/chests/open",
    (game) => game.openClanChests("all"),
    { clan: { id: 3, chests: 0 } as ClanSummary },
    inBag,
  ],
])("%s is a success when only its answer got lost, and else a failure", async (...row) => {
  // Each row goes through three rounds: the answer is lost and nothing was done, the server
  // refuses, and the answer is lost though the deed was done. The training row with babies in
  // three places counts them all: 95 at home, 20 on a trip and 10 newly hurt make 125, which is 75
  // more than the 50 from before.
  const [call, deed, after, news] = row;
  const game = await start();
  const become = (me: Partial<PlayerState>) => channel.push("state", player(1, me));
  // Where `news` is given, the action hands on something that only the lost answer held, so it
  // resolves to null whether or not the deed was done. Only the toast tells the two apart.
  const [done, failed] = news ? [null, null] : [true, false];
  become(before);
  phone.tracked.length = 0;

  const lost = deed(game());
  await server.loseConnection(call);
  // This state is the same as before the deed, and that is what makes it a failure.
  await server.answer("GET /me", player(1, before));
  expect(await lost).toBe(failed);
  // A trip may have set out and come home again before the state is read. Its absence proves
  // nothing, so these two calls must not invite another try.
  const comesHome = ["POST /marches", "POST /scout"].includes(call);
  expect(game().toast?.text).toMatch(comesHome ? lookFirst : "Cannot reach");

  const refused = deed(game());
  // The state now looks as if the deed were done, while its request is still under way. The
  // refusal that follows must win: the state is a witness only where the answer is missing.
  become({ ...before, ...after });
  await server.answer(call, { error: "Not now" }, 400);
  expect(await refused).toBe(failed);
  expect(game().toast?.text).toBe("Not now");
  expect(phone.tracked).toEqual([]);

  // Back to the start for the third round. Rows without `news` expect no toast at its end, so the
  // "Not now" of the second round has to be gone by then.
  become(before);
  await pass(5000);
  const carriedOut = deed(game());
  await server.loseConnection(call);
  await server.answer("GET /me", player(1, { ...before, ...after }));
  expect(await carriedOut).toBe(done);
  // Undefined in rows without `news`: when the player was never told of trouble, a success that is
  // found out later stays silent.
  expect(game().toast?.text).toBe(news);
  // Some deeds track nothing, so none is allowed, but finding out by the state must not count a
  // deed twice.
  expect(phone.tracked.length).toBeLessThanOrEqual(1);
});

test.each<[string, string, Deed, Partial<PlayerState>]>([
  [
    "babies were lost in a fight",
    "POST /train",
    (game) => game.train("recruit", 75),
    { troops: babies({ recruit: 100 }) },
  ],
  [
    "others were hurt",
    "POST /heal",
    (game) => game.heal(5),
    { healQueue: null, injured: babies({ recruit: 30 }) },
  ],
  [
    "more of them were found",
    "POST /items/use",
    (game) => game.useItem("teleport"),
    { items: { teleport: 4 } },
  ],
])("where %s meanwhile, nobody is told to try %s again", async (_, call, deed, after) => {
  // In these rows something else moved the same numbers. 75 recruits were ordered, but home holds
  // only 50 more than before, and nobody new is hurt or away. Of the balloons there are 4 instead
  // of 2, which could hide one that was used. The hurt rose from 9 to 30 with no sign that free
  // healing was spent.
  const game = await start();
  channel.push("state", player(1, before));
  phone.tracked.length = 0;
  const lost = deed(game());
  await server.loseConnection(call);
  await server.answer("GET /me", player(1, { ...before, ...after }));
  // What cannot be proved is reported as not done, with a toast that asks for a look instead of
  // another try, and analytics hears nothing.
  expect(await lost).toBe(false);
  expect(game().toast?.text).toBe(lookFirst);
  expect(phone.tracked).toEqual([]);
});

test.each<[string, Deed, string, object, object]>([
  [
    "POST /buddies/adopt",
    (game) => game.adoptBuddy(5),
    "GET /buddies",
    { buddies: [] },
    { buddies: [{ id: 5 }] },
  ],
  [
    "POST /crib/decree",
    (game) => game.pickDecree("drill"),
    "GET /crib",
    {},
    { ruler: { decree: "drill" } },
  ],
  [
    "POST /clan/rank",
    (game) => game.clanAction("rank", { playerId: 5, rank: 2 }),
    "GET /clan",
    { id: 3, memberList: [{ id: 5, rank: 1 }] },
    { id: 3, memberList: [{ id: 5, rank: 2 }] },
  ],
  [
    "POST /clans/3/join",
    (game) => game.joinClan(3),
    "GET /clans/3",
    { id: 3 },
    { id: 3, requested: true },
  ],
])("%s is looked for where it shows, when its answer got lost", async (...row) => {
  const [call, deed, list, undone, done] = row;
  const game = await start();
  // One full round with a lost answer. The player's own state has no trace of these deeds, so
  // after `GET /me` the app asks for the list where they show, and the answers have to be given in
  // that order.
  const outcome = async (view: object) => {
    const action = deed(game());
    await server.loseConnection(call);
    await server.answer("GET /me", player(1));
    await server.answer(list, view);
    return action;
  };
  // Falsy and not false, since some of these actions resolve to null when they fail.
  expect(await outcome(undone)).toBeFalsy();
  expect(game().toast?.text).toMatch("Cannot reach");
  // Time passes between the rounds; the toast of the failure must be gone for the check that the
  // success shows none.
  await pass(5000);
  expect(await outcome(done)).toBeTruthy();
  expect(game().toast).toBeNull();

  const unseen = deed(game());
  await server.loseConnection(call);
  await server.answer("GET /me", player(1));
  // With the list lost as well nobody knows the outcome, so the toast changes from "Cannot reach"
  // to the advice to look first.
  await server.loseConnection(list);
  expect(await unseen).toBeFalsy();
  expect(game().toast?.text).toBe(lookFirst);
});

test("while an answer is missing, players read why nothing happens, and at last that it worked", async () => {
  const game = await start();
  channel.push("state", player(1, { items: { brew50: 5 } }));
  const used = game().useItem("brew50");
  await server.loseConnection("POST /items/use");
  await server.loseConnection("GET /me");
  // A short break is not mentioned. Only when the state has stayed away for a while, here 1.5
  // seconds, does the player read about it.
  expect(game().toast).toBeNull();
  await pass(1500);
  expect(game().toast?.text).toMatch("Cannot reach");
  game().showToast("Something else");
  // The same item is used again while the first use is in doubt. No second `POST` goes out; the
  // player just gets the explanation again, although another toast had replaced it.
  const again = game().useItem("brew50");
  expect(game().toast?.text).toMatch("Cannot reach");
  // whatever brings the player's state ends the wait
  channel.push("state", player(1, { items: { brew50: 4 } }));
  // Both calls succeed although the count fell only from 5 to 4: the second shares the request and
  // the outcome of the first.
  expect(await Promise.all([used, again])).toEqual([true, true]);
  // Said only because the player has read of a failure in the meantime. Without that a late
  // success is silent.
  expect(game().toast).toMatchObject({ kind: "info", text: "It worked all the same" });
  await pass(60_000);
  // Nothing is left asking once the state has come, even a minute later.
  expect(server.names()).toEqual([]);
});

test("who has read of a dead line reads when to try again what it kept from the server", async () => {
  const game = await start();
  const built = game().build("mill");
  await server.loseConnection("POST /build");
  await server.loseConnection("GET /me");
  await pass(1500);
  game().showToast("Something else");
  // The server hands back the state that the app already has, so the mill was not begun.
  await server.answer("GET /me", game().me);
  expect(await built).toBe(false);
  // The player has read of the dead line, and another toast has covered that since. The end of the
  // wait is still announced, with what to do now.
  expect(game().toast?.text).toBe("The server is back. Please try that again");
});

test("only what was asked for after an answer got lost shows that nothing was done", async () => {
  const game = await start();
  const items = { brew50: 5 };
  channel.push("state", player(1, { items }));
  game().loadClan();
  // This loss makes the app ask for the player's state before the item is used, and that question
  // is left open on purpose.
  await server.loseConnection("GET /clan");
  await pass(5000);
  const used = game().useItem("brew50");
  await server.loseConnection("POST /items/use");
  // The pushed state still has 5, and so has the first `GET /me`. Neither was asked for after the
  // use got lost, so both may be older than the use and must not count as proof that it failed.
  channel.push("state", player(1, { items }));
  await server.answer("GET /me", player(1, { items }));
  // Only this one was asked for after the loss. It has 4, one less than 5, so the use is a
  // success.
  await server.answer("GET /me", player(1, { items: { brew50: 4 } }));
  expect(await used).toBe(true);
  expect(game().toast).toBeNull();
});

test("a dead line is asked once for all who wait, and at once when another answer gets lost", async () => {
  const game = await start();
  const asked = () => server.heard.filter((name) => name === "GET /me").length;
  const before = asked();
  const { build, heal, research, useItem, scout, loadClan } = game();
  // Six actions of different kinds are begun and left unawaited, so that all of them wait for the
  // same dead line.
  void [build("mill"), heal(5), research("build2"), useItem("brew50"), scout(8), loadClan()];
  // For a minute every open request breaks off once a second. Requests that are begun meanwhile
  // are caught in the next round.
  for (let second = 0; second < 60; second++) {
    for (const name of server.names()) await server.loseConnection(name);
    await pass(1000);
  }
  // Six waiting actions that each asked every second would make hundreds of requests. Eight at
  // most in 60 seconds means that they share one question, and that the pauses between tries grow
  // well past a second.
  expect(asked() - before).toBeLessThanOrEqual(8);

  const late = game().addPin({ x: 4, y: 4, kind: "tile", label: "" });
  // No time passes between this loss and the next `GET /me`: a new loss must not sit out the long
  // pause that the earlier failures have led to.
  await server.loseConnection("POST /pins");
  await server.answer("GET /me", player(1, { pins: [{ x: 4, y: 4, at: 5 } as Pin] }));
  expect(await late).toBe(true);
});

test.each([
  ["one was", 4, false],
  ["both were", 1, true],
])("of two uses of an item, the one without an answer is told apart: %s done", async (...row) => {
  const [, left, done] = row;
  const game = await start();
  channel.push("state", player(1, { items: { speedup60: 5 } }));
  const first = game().useItem("speedup60", { count: 1, queue: "build" });
  const second = game().useItem("speedup60", { count: 3, queue: "build" });
  // Both uses are on their way at once, as they differ in count. The first one taken is the use of
  // 1, the second the use of 3.
  const [answered, lost] = [server.take("POST /items/use"), server.take("POST /items/use")];
  // The first use brings the count from 5 to 4. From here on the second has to be measured against
  // 4: measured against the 5 at its start, 4 would look like a fall of its own.
  answered.end(200, player(1, { items: { speedup60: 4 } }));
  await settle();
  expect(await first).toBe(true);
  lost.breakOff();
  await settle();
  // With 4 left only the first use took place. With 1 left the other did too, since 4 - 3 = 1.
  await server.answer("GET /me", player(1, { items: { speedup60: left } }));
  expect(await second).toBe(done);
});

test("cakes that another hero ate feed nobody else", async () => {
  const game = await start();
  channel.push("state", player(1, before));
  const fed = game().feedHero(2, 3);
  await server.loseConnection("POST /heroes/2/feed");
  // One cake of 8 is gone instead of 3, and hero 2 has gained nothing. A smaller number of cakes
  // alone is no proof.
  await server.answer("GET /me", player(1, { ...before, items: { heroFeast: 7 } }));
  expect(await fed).toBe(false);
});

test("a hero who may have woken up is not waited for long, and is there once the server can be reached", async () => {
  const game = await start();
  const unlocked = game().unlockHero("bee");
  await server.loseConnection("POST /heroes/unlock");
  // `GET /me` stays open meanwhile. Other deeds go on waiting for it, but this one gives up after
  // 1.5 seconds and reports a failure.
  await pass(1500);
  expect(await unlocked).toBe(false);
  expect(game().toast?.text).toMatch("Cannot reach");
  // The state is still taken over when it comes, so the hero appears. The action has ended by
  // then, and the toast is left as it was.
  await server.answer("GET /me", player(1, { heroes: [woken] }));
  expect(game().me?.heroes).toEqual([woken]);
  expect(game().toast?.text).toMatch("Cannot reach");
});

test("answers that carry more than the player's state hand it on", async () => {
  const game = await start();
  const state = player(1, { power: 5 });
  const win = game().tickleGuardian(4);
  // Here the player's state is only one part of the answer. It goes into the store, and the action
  // resolves to the other part.
  await server.answer("POST /guardians/4", { state, result: { spot: 4 } });
  expect(await win).toEqual({ spot: 4 });
  expect(game().me?.power).toBe(5);

  const loot = game().openKeyChest("medium", "troops");
  await server.answer("POST /shop/key-chest", { state, reward: { gems: 3 } });
  // The answer has no season tokens, and the action fills in an empty list, so a caller can go
  // through it without a check.
  expect(await loot).toEqual({ reward: { gems: 3 }, seasonTokens: [] });
});

describe("on a slow line", () => {
  test.each<[string, (game: GameState) => Promise<unknown>]>([
    ["POST /shop/buy", (game) => game.buy("teleport", 1)],
    ["POST /shop/chest", (game) => game.openChest("birthdayBox")],
    ["POST /shop/key-chest", (game) => game.openKeyChest("medium", "troops")],
    ["POST /shop/hero-stickers", (game) => game.buyHeroStickers("bee")],
    ["POST /shop/clan-pack", (game) => game.buyClanPack("party")],
    ["POST /items/use", (game) => game.useItem("speedup60", { count: 1, queue: "build" })],
    ["POST /speedup/free", (game) => game.finishFree("build")],
    ["POST /build", (game) => game.build("mill")],
    ["POST /little", (game) => game.buildLittle(4, "mill")],
    ["POST /research", (game) => game.research("build2")],
    ["POST /train", (game) => game.train("recruit", 75)],
    ["POST /heal", (game) => game.heal(5)],
    ["POST /marches", (game) => game.sendMarch(9, { recruit: 5 })],
    ["POST /marches/5/boost", (game) => game.boostMarch(5)],
    ["POST /scout", (game) => game.scout(9)],
    ["POST /heroes/unlock", (game) => game.unlockHero("bee")],
    ["POST /heroes/2/feed", (game) => game.feedHero(2, 1)],
    ["POST /heroes/2/relic", (game) => game.addHeroRelic(2)],
    ["POST /heroes/2/evolve-now", (game) => game.evolveHeroNow(2)],
    ["POST /buddies/adopt", (game) => game.adoptBuddy(5)],
    ["POST /profile", (game) => game.updateProfile({ username: "Bo" })],
    [
      "POST /clans",
      (game) => game.createClan({ name: "N", tag: "T", description: "", public: true }),
    ],
  ])("%s, asked for again after the dialog was closed, is paid once", async (call, pay) => {
    const game = await start();
    const first = pay(game());
    // Five seconds without an answer, as when a player closes the dialog and tries again. The
    // second call must join the open request instead of making another, which would be paid for
    // again.
    await pass(5000);
    const second = pay(game());
    expect(server.names()).toEqual([call]);

    const state = player(1);
    // One answer that suits all rows: some actions read the player's state at the top level,
    // others under `state`, next to a reward or the buddies.
    await server.answer(call, { ...state, state, reward: { gems: 3 }, buddies: {} });
    expect(await first).toBeTruthy();
    // `toBe` asks for the very same result, not an equal one: both callers hang on one request.
    expect(await second).toBe(await first);
    expect(phone.tracked.length).toBeLessThanOrEqual(1);
    // Once the request has ended, the same deed is a new one and goes out again. Buying a thing
    // twice on purpose has to stay possible.
    pay(game());
    expect(server.names()).toEqual([call]);
  });

  test("each is paid once, whatever else is paid in between", async () => {
    const game = await start();
    // The third box equals the first, which is still open though another was sent after it.
    // Comparing with the latest request alone would let three go out.
    for (const chest of ["birthdayBox", "toyBox", "birthdayBox"] as const) game().openChest(chest);
    expect(server.names()).toEqual(["POST /shop/chest", "POST /shop/chest"]);
  });

  test("each press of a switch counts, once the last one has ended, and falls with its session", async () => {
    const game = await start();
    const call = "POST /settings/notify";
    // Four presses in a row with only one request under way at a time. Unlike purchases, equal
    // presses are not merged, because the order decides where the switch ends up.
    for (const attacks of [false, true, false, true]) game().setNotify({ attacks });
    await settle();
    expect(server.names()).toEqual([call]);
    expect((await server.answer(call, player(1))).body).toEqual({ attacks: false });
    const lost = server.take(call);
    expect(lost.body).toEqual({ attacks: true });
    // The second press breaks off, and the third still goes out: a lost answer must not block
    // those that wait behind it.
    lost.breakOff();
    await settle();
    expect(server.take(call).body).toEqual({ attacks: false });

    // The third press is unanswered and the fourth still waits its turn when the player leaves.
    const left = game().logout();
    await settle();
    await server.answer("POST /account/signout");
    await left;
    await signIn(game, player(2));
    game().setNotify({ milk: false });
    await settle();
    // The first switch request of the new session is the new player's own. The fourth press of the
    // old session must not reach this account, not even 15 seconds later.
    expect(server.take(call).body).toEqual({ milk: false });
    await pass(15_000);
    expect(server.names()).not.toContain(call);
  });

  test("words said twice are sent twice", async () => {
    const game = await start();
    for (const text of ["ha", "ha"]) game().sendChat(text);
    // Chat is exempt from the merging of equal requests, since saying "ha" twice is meant.
    expect(server.names()).toEqual(["POST /chat", "POST /chat"]);
  });
});

describe("clans", () => {
  test("joining loads the clan, asking to join does not", async () => {
    const game = await start();
    const asked = game().joinClan(3);
    await server.answer("POST /clans/3/join", { result: "requested" });
    expect(await asked).toBe("requested");
    const joined = game().joinClan(3);
    await server.answer("POST /clans/3/join", { result: "joined" });
    // Here the clan holds its chests as a list, while the summary in the player's state has just
    // their number.
    await server.answer("GET /clan", { id: 3, chests: [{ id: 1 }, { id: 2 }] });
    expect(await joined).toBe("joined");

    const opened = game().openClanChests([1]);
    await server.answer("POST /clan/chests/open", { opened: [{ id: 1, reward: {} }] });
    expect(await opened).toHaveLength(1);
    // The opened chest is taken out of the loaded clan at once, without another `GET /clan`.
    expect(game().clan?.chests).toEqual([{ id: 2 }]);
  });

  test("lists that a bad line keeps away come when the server can be reached, and ask for it but once", async () => {
    const game = await start();
    game().loadClan();
    game().loadReports();
    game().loadLetterThreads();
    const lists = ["GET /clan", "GET /reports", "GET /letters"];
    for (const list of lists) await server.loseConnection(list);
    // Three lists were lost, and there is still only one question whether the server can be
    // reached.
    expect(server.names()).toEqual(["GET /me"]);
    // Two rounds of `GET /me` have to be answered before the lists go out again, all three and in
    // the order in which they were first asked for.
    await server.answer("GET /me", player(1));
    await server.answer("GET /me", player(1));
    expect(server.names()).toEqual(lists);
    await server.answer("GET /reports", []);
    await server.answer("GET /letters", []);
    // A 502 is treated like a lost answer and not like a refusal: the clan alone goes back to
    // waiting and is loaded after the next `GET /me`.
    await server.answer("GET /clan", {}, 502);
    await pass(1000);
    await server.answer("GET /me", player(1));
    await server.answer("GET /clan", { id: 3 });
    expect(game().clan).toEqual({ id: 3 });
    await pass(60_000);
    expect(server.names()).toEqual([]);
  });

  test("the wait for the server ends with its session", async () => {
    const game = await start();
    game().loadClan();
    await server.loseConnection("GET /clan");
    // The clan is now waiting for the server, and that wait belongs to the first player.
    await server.loseConnection("GET /me");
    const left = game().logout();
    await settle();
    await server.answer("POST /account/signout");
    await left;
    await signIn(game, player(2));
    game().loadReports();
    await server.loseConnection("GET /reports");
    await server.answer("GET /me", player(2));
    // When the line returns for the second player, only what was asked for in this session is
    // loaded. Otherwise the first player's wait would load a clan here.
    expect(server.names()).toContain("GET /reports");
    expect(server.names()).not.toContain("GET /clan");
  });

  test("a report is shared with the clan only", async () => {
    const game = await start();
    game().sendChat("hi", false, 5);
    // The report's number 5 was passed in, but the message is for everybody, so it is left out of
    // the body.
    expect((await server.answer("POST /chat", { id: 1 })).body).toEqual({ text: "hi" });
    const sent = game().sendChat("look", true, 5);
    const { body } = await server.answer("POST /chat", { id: 2, clanId: 3 });
    expect(await sent).toBe(true);
    expect(body).toEqual({ text: "look", clan: true, reportId: 5 });
    // The answered messages go to separate lists: the one with a `clanId` to the clan's chat, the
    // other to the common one.
    expect(game()).toMatchObject({ chat: [{ id: 1 }], clanChat: [{ id: 2 }] });
    expect(phone.tracked).toContainEqual(["chat_sent", { length: 4, clan: true }]);
  });
});

test("what is done with buddies puts no old state over a newer one", async () => {
  const game = await start();
  const held = game().me!;
  const adopted = game().adoptBuddy(5);
  // This state is stamped one unit earlier than the one in the store. It stands for an answer that
  // was overtaken by fresher news.
  const state = { ...held, serverTime: held.serverTime - 1, power: 1 };
  const { body } = await server.answer("POST /buddies/adopt", { buddies: { candy: 3 }, state });
  expect(body).toEqual({ buddyId: 5 });
  // The buddies in the answer are still handed on; only the older state beside them is dropped.
  expect(await adopted).toEqual({ candy: 3 });
  expect(game().me).toEqual(held);
});

test("a decree counts on this phone as soon as the server has agreed", async () => {
  const game = await start();
  const { balance } = jest.requireActual<typeof import("@/rules")>("@/rules");
  // Read once as the yardstick. Later checks call `balance()` afresh, because a decree changes the
  // numbers that it gives.
  const { trainTime } = balance().troops;
  const refused = game().pickDecree("drill");
  // A refusal leaves the rules alone. The phone must not reckon with a shorter training time than
  // the server does.
  await server.answer("POST /crib/decree", { error: "Only the ruler picks the decree" }, 403);
  expect(await refused).toBeNull();
  expect(balance().troops.trainTime).toBe(trainTime);

  const drawn = game().seasonsVersion;
  const picked = game().pickDecree("drill");
  const { body } = await server.answer("POST /crib/decree", { isRuler: true });
  expect(body).toEqual({ decree: "drill" });
  expect(await picked).toEqual({ isRuler: true });
  // The decree takes a tenth off, and it does so before any season data has been loaded again.
  expect(balance().troops.trainTime).toBeCloseTo(0.9 * trainTime);
  // The version goes up by exactly one, so what depends on it can notice the new numbers.
  expect(game().seasonsVersion).toBe(drawn + 1);

  // the reign is over for the crib, and then for the realm
  const { followDecree } = jest.requireActual<typeof import("../decree")>("../decree");
  for (const [decree, time] of [
    ["drill", 0.9],
    [null, 1],
  ] as const) {
    // Cleared before each answer, so that the time checked below can come only from the decree in
    // `GET /season-art`: 0.9 of the usual time for "drill", and the full time for null.
    followDecree(null);
    await server.answer("GET /seasons", []);
    await server.answer("GET /season-art", { avatars: {}, icons: {}, decree });
    expect(balance().troops.trainTime).toBeCloseTo(time * trainTime);
  }
  followDecree(null);
  // With no decree on either side there is nothing left to wait for, and the app stops asking.
  expect(server.names()).not.toContain("GET /season-art");
});

test("reports are marked read at once", async () => {
  const game = await start();
  const report = (id: number) => ({ id, read: false, body: { type: "scout" } });
  game().loadReports();
  await server.answer("GET /reports", [report(1), report(2)]);
  game().markReportsRead([2]);
  // Only report 2 was marked, and it counts as read before the server has heard of it.
  expect(game().reports.map(({ read }) => read)).toEqual([false, true]);
  expect((await server.answer("POST /reports/read")).body).toEqual({ ids: [2] });

  game().loadReports();
  // Everything is marked while a new list is on its way. That list still calls both reports
  // unread, and one of them, 3, was not known here when the mark was made; both must end up read.
  game().markReportsRead("all");
  await server.answer("GET /reports", [report(3), report(1)]);
  expect(game().reports.map(({ read }) => read)).toEqual([true, true]);
});

test("seasons are installed together, or tried again with the next snapshot", async () => {
  const game = startApp();
  const done = game().login("bo", "secret");
  await server.answer("POST /auth/login", { token: "t", state: player(1) });
  await done;
  // The seasons are asked for without the session's token. This request is taken and never
  // answered, while its partner fails.
  expect(server.take("GET /seasons").token).toBeNull();
  await server.answer("GET /season-art", {}, 500);
  // One half is not enough: the version stays at 0 until both answers are there.
  expect(game().seasonsVersion).toBe(0);
  // The next snapshot of the player sets off another try, in which both parts are requested anew.
  game().refreshMe();
  await server.answer("GET /me", player(1));
  await server.answer("GET /seasons", []);
  await server.answer("GET /season-art", { avatars: {}, icons: {} });
  expect(game().seasonsVersion).toBe(1);
  // Once they are installed, a further snapshot asks for neither of them again.
  game().refreshMe();
  await server.answer("GET /me", player(1));
  await settle();
  expect(server.names()).toEqual([]);
});
