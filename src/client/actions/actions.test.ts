import { exampleHero } from "../examplePlayer";
import { channel, pass, phone, player, server, settle, signIn, startApp } from "../fakes";
import type { GameState } from "../game";
import type { PlayerState } from "../records/player";
import type { March } from "../records/trips";
import type { WorldObject } from "../records/world";
import type { TripOptions } from "./tripActions";

type Game = () => GameState;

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
  const node = { id: 8, x: 0, y: 0, kind: "node", level: 6 } as WorldObject;
  const search = game().searchWorld("food", 6);
  await server.answer("GET /world/search?target=food&level=6", [node]);
  await search;

  const refused = action(game);
  await server.answer(call, { error: "Not now" }, 400);
  expect(await refused).toBe(false);
  expect(game().toast?.text).toBe("Not now");
  expect(phone.tracked).toEqual([]);

  const done = action(game);
  const sent = await server.answer(call, player(1, { power: 77 }));
  expect(await done).toBe(true);
  expect(sent).toMatchObject({ token: "token-1" });
  expect(sent.body).toEqual(body);
  expect(game().me?.power).toBe(77);
  expect(phone.tracked).toEqual(event ? [event] : []);
  expect(phone.reports).toEqual([]);
});

test("the answer to a rally does not wait for the list of rallies", async () => {
  const game = await start();
  const sent = game().sendMarch(8, {}, [], { purpose: "rallyJoin", rallyId: 3 });
  await server.answer("POST /marches", player(1));
  expect(await sent).toBe(true);
  await server.answer("GET /rallies", [{ id: 3 }]);
  expect(game().rallies).toEqual([{ id: 3 }]);
});

test("a push switch moves at once and stays after a refusal", async () => {
  const game = await start();
  const before = game().me;
  const done = game().setNotify({ attacks: false });
  expect(game().me?.account.notify).toEqual({ attacks: false });
  expect(before?.account.notify).toBeUndefined();
  await server.answer("POST /settings/notify", {}, 400);
  expect(await done).toBe(false);
  expect(game().me?.account.notify).toEqual({ attacks: false });
});

test("when an answer gets lost, the action ends only once the player's state is known", async () => {
  const game = await start();
  const used = game().useItem("brew50");
  await server.loseConnection("POST /items/use");
  expect(game().toast).not.toBeNull();
  await server.loseConnection("GET /me");
  game().showToast("Something else");
  const again = game().useItem("brew50");
  expect(game().toast?.text).toMatch("Cannot reach");
  await pass(1000);
  await server.answer("GET /me", player(1, { items: { brew50: 4 } }));
  expect(await Promise.all([used, again])).toEqual([false, false]);
  expect(game().me?.items).toEqual({ brew50: 4 });

  const refused = game().useItem("brew50");
  await server.answer("POST /items/use", { error: "No." }, 400);
  expect(await refused).toBe(false);
  expect(server.names()).toEqual([]);
});

test("an action without an answer ends as soon as any news of the player comes", async () => {
  const game = await start();
  const used = game().useItem("brew50");
  await server.loseConnection("POST /items/use");
  await server.loseConnection("GET /me");
  channel.push("state", player(1, { items: {} }));
  expect(await used).toBe(false);
  await pass(60_000);
  expect(server.names()).toEqual([]);
});

test.each<[string, TripOptions, Partial<March>, boolean]>([
  ["has set out", {}, { targetId: 9 }, true],
  ["has not, though another one has", {}, { targetId: 8 }, false],
  [
    "has joined a rally in the Royal Crib",
    { purpose: "rallyJoin", rallyId: 3 },
    { targetId: 450, kind: "rallyJoin" },
    true,
  ],
])("a trip whose answer got lost %s", async (_, options, trip, out) => {
  const game = await start();
  const sent = game().sendMarch(9, { recruit: 5 }, [], options);
  await server.loseConnection("POST /marches");
  const marches = [{ id: 70, ...trip }] as March[];
  await server.answer("GET /me", player(1, { marches }));
  expect(await sent).toBe(out);
});

type LostCase = [string, (game: GameState) => Promise<unknown>, Partial<PlayerState>, true | null];

test.each<[...LostCase, news?: string]>([
  ["POST /shop/buy", (game) => game.buy("teleport", 1), { items: { teleport: 3 } }, true],
  [
    "POST /items/use",
    (game) => game.useItem("teleport"),
    { items: { teleport: 1 } },
    true,
    "It worked all the same",
  ],
  [
    "POST /shop/hero-stickers",
    (game) => game.buyHeroStickers("bee"),
    { heroShop: { bee: 1 } },
    true,
  ],
  ["POST /shop/chest", (game) => game.openChest("toyBox"), { chestOpens: { toyBox: 1 } }, null],
  [
    "POST /shop/key-chest",
    (game) => game.openKeyChest("small", "troops"),
    { items: { eventKey: 5 } },
    null,
  ],
])(
  "%s tells that it worked when only its answer got lost",
  async (call, pay, paid, result, news = "It's in your bag") => {
    const game = await start();
    const before = { items: { teleport: 2, eventKey: 10 } };
    channel.push("state", player(1, before));
    const tryToPay = async (after: Partial<PlayerState>) => {
      const done = pay(game());
      await server.loseConnection(call);
      await server.answer("GET /me", player(1, after));
      return [await done, game().toast?.text];
    };
    expect(await tryToPay(before)).toEqual([
      result && false,
      expect.stringMatching("Cannot reach"),
    ]);
    expect(await tryToPay(paid)).toEqual([result, news]);
  },
);

test("a hero who may have woken up is not waited for, and is there once the server can be reached", async () => {
  const game = await start();
  const woken = game().unlockHero("bee");
  await server.loseConnection("POST /heroes/unlock");
  expect(await woken).toBe(false);
  await server.answer("GET /me", player(1, { heroes: [exampleHero] }));
  expect(game().me?.heroes).toEqual([exampleHero]);
});

test("answers that carry more than the player's state hand it on", async () => {
  const game = await start();
  const state = player(1, { power: 5 });
  const win = game().tickleGuardian(4);
  await server.answer("POST /guardians/4", { state, result: { spot: 4 } });
  expect(await win).toEqual({ spot: 4 });
  expect(game().me?.power).toBe(5);

  const loot = game().openKeyChest("medium", "troops");
  await server.answer("POST /shop/key-chest", { state, reward: { gems: 3 } });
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
    await pass(5000);
    const second = pay(game());
    expect(server.names()).toEqual([call]);

    const state = player(1);
    await server.answer(call, { ...state, state, reward: { gems: 3 }, buddies: {} });
    expect(await first).toBeTruthy();
    expect(await second).toBe(await first);
    expect(phone.tracked.length).toBeLessThanOrEqual(1);
    pay(game());
    expect(server.names()).toEqual([call]);
  });

  test("each is paid once, whatever else is paid in between", async () => {
    const game = await start();
    for (const chest of ["birthdayBox", "toyBox", "birthdayBox"] as const) game().openChest(chest);
    expect(server.names()).toEqual(["POST /shop/chest", "POST /shop/chest"]);
  });

  test("each press of a switch counts, and so do words said twice", async () => {
    const game = await start();
    for (const attacks of [false, true, false]) game().setNotify({ attacks });
    const switched = server.names().map((name) => server.take(name).body);
    expect(switched).toEqual([{ attacks: false }, { attacks: true }, { attacks: false }]);
    for (const text of ["ha", "ha"]) game().sendChat(text);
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
    await server.answer("GET /clan", { id: 3, chests: [{ id: 1 }, { id: 2 }] });
    expect(await joined).toBe("joined");

    const opened = game().openClanChests([1]);
    await server.answer("POST /clan/chests/open", { opened: [{ id: 1, reward: {} }] });
    expect(await opened).toHaveLength(1);
    expect(game().clan?.chests).toEqual([{ id: 2 }]);
  });

  test("a clan that failed to load comes as soon as the server can be reached", async () => {
    const game = await start();
    game().loadClan();
    await server.loseConnection("GET /clan");
    expect(game().clan).toBeUndefined();
    await server.answer("GET /me", player(1));
    await server.loseConnection("GET /clan");
    channel.drop("transport close");
    await channel.open();
    await server.answer("GET /clan", { id: 3 });
    expect(game().clan).toEqual({ id: 3 });
  });

  test("a report is shared with the clan only", async () => {
    const game = await start();
    game().sendChat("hi", false, 5);
    expect((await server.answer("POST /chat", { id: 1 })).body).toEqual({ text: "hi" });
    const sent = game().sendChat("look", true, 5);
    const { body } = await server.answer("POST /chat", { id: 2, clanId: 3 });
    expect(await sent).toBe(true);
    expect(body).toEqual({ text: "look", clan: true, reportId: 5 });
    expect(game()).toMatchObject({ chat: [{ id: 1 }], clanChat: [{ id: 2 }] });
    expect(phone.tracked).toContainEqual(["chat_sent", { length: 4, clan: true }]);
  });
});

test("what is done with buddies puts no old state over a newer one", async () => {
  const game = await start();
  const held = game().me!;
  const adopted = game().adoptBuddy(5);
  const state = { ...held, serverTime: held.serverTime - 1, power: 1 };
  const { body } = await server.answer("POST /buddies/adopt", { buddies: { candy: 3 }, state });
  expect(body).toEqual({ buddyId: 5 });
  expect(await adopted).toEqual({ candy: 3 });
  expect(game().me).toEqual(held);
});

test("a decree counts on this phone as soon as the server has agreed", async () => {
  const game = await start();
  const { balance } = jest.requireActual<typeof import("@/rules")>("@/rules");
  const { trainTime } = balance().troops;
  const refused = game().pickDecree("drill");
  await server.answer("POST /crib/decree", { error: "Only the ruler picks the decree" }, 403);
  expect(await refused).toBeNull();
  expect(balance().troops.trainTime).toBe(trainTime);

  const drawn = game().seasonsVersion;
  const picked = game().pickDecree("drill");
  const { body } = await server.answer("POST /crib/decree", { isRuler: true });
  expect(body).toEqual({ decree: "drill" });
  expect(await picked).toEqual({ isRuler: true });
  expect(balance().troops.trainTime).toBeCloseTo(0.9 * trainTime);
  expect(game().seasonsVersion).toBe(drawn + 1);
});

test("reports are marked read at once", async () => {
  const game = await start();
  const report = (id: number) => ({ id, read: false, body: { type: "scout" } });
  game().loadReports();
  await server.answer("GET /reports", [report(1), report(2)]);
  game().markReportsRead([2]);
  expect(game().reports.map(({ read }) => read)).toEqual([false, true]);
  expect((await server.answer("POST /reports/read")).body).toEqual({ ids: [2] });

  game().loadReports();
  game().markReportsRead("all");
  await server.answer("GET /reports", [report(3), report(1)]);
  expect(game().reports.map(({ read }) => read)).toEqual([true, true]);
});

test("seasons are installed together, or tried again with the next snapshot", async () => {
  const game = startApp();
  const done = game().login("bo", "secret");
  await server.answer("POST /auth/login", { token: "t", state: player(1) });
  await done;
  expect(server.take("GET /seasons").token).toBeNull();
  await server.answer("GET /season-art", {}, 500);
  expect(game().seasonsVersion).toBe(0);
  game().refreshMe();
  await server.answer("GET /me", player(1));
  await server.answer("GET /seasons", []);
  await server.answer("GET /season-art", { avatars: {}, icons: {} });
  expect(game().seasonsVersion).toBe(1);
  game().refreshMe();
  await server.answer("GET /me", player(1));
  await settle();
  expect(server.names()).toEqual([]);
});
