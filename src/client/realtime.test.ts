/*
 * Runs the client's store against a fake server, channel and phone, and checks how pushes, answers
 * and the connection work together. `channel.push` delivers what the server sends unasked,
 * `server.answer` ends a request that the client has made, and `pass` lets time go by. The order
 * of these steps is the point of most tests: a push between a request and its answer makes that
 * answer partly outdated. `game()` reads the store afresh each time, so it must be called again
 * after every step.
 */
import { exampleHero } from "./examplePlayer";
import { channel, pass, phone, player, server, settle, signIn, startApp } from "./fakes";
import { type ClanSummary, NOTHING_YET, type PlayerState } from "./records/player";
import type { March } from "./records/trips";

/**
 * Player 9 is somebody else, as the tests sign in as player 1 unless they pass another.
 */
const line = (id: number, more = {}) => ({ id, text: "hi", playerId: 9, ...more });
const clan = (id: number) => ({ id, version: 1, chests: 0, requests: 0 }) as ClanSummary;
const ids = (list: { id: number }[]) => list.map(({ id }) => id);

async function start(me?: PlayerState) {
  const game = startApp();
  // the start has set the clock
  await signIn(game, me ?? player(1));
  return game;
}

test("older snapshots of the same player are dropped, and the clock follows the newest", async () => {
  const game = await start();
  const now = Date.now();
  channel.push("state", player(1, { serverTime: now + 5000 }));
  // One second older than the snapshot before it, so neither its `power` nor its time may be taken
  // over.
  channel.push("state", player(1, { serverTime: now + 4000, power: 1 }));
  expect(game().me?.power).toBeUndefined();
  expect(game().clockOffset).toBe(5000);
  // An equal time is not older: this snapshot counts.
  channel.push("state", player(1, { serverTime: now + 5000, power: 2 }));
  expect(game().me?.power).toBe(2);
  channel.push("chat", line(1));
  // Times are compared only within one player. This snapshot is 5000 ms behind the last one and
  // still holds, and the chat of the former player goes.
  channel.push("state", player(2, { serverTime: now }));
  expect(game()).toMatchObject({ me: { id: 2 }, clockOffset: 0, chat: [] });
});

test("a server may say null, or nothing, where there is none", async () => {
  const game = await start();
  const sparse = {
    ...{ troops: { recruit: 3 }, injured: null, resources: { gems: 1 } },
    heroes: [{ id: 1, template: "wayfarer" }],
    ...{ guardians: null, tutorial: null, quest: { id: "season:1" }, hourly: { id: "hour:1" } },
  };
  channel.push("state", player(1, sparse as unknown as PlayerState));
  // Gaps are filled at every depth: `troops` gains a zero for "hunter", `injured` turns from null
  // into zero counts, and the hero gets name and emoji from its template.
  expect(game().me).toMatchObject({
    ...NOTHING_YET,
    buildings: { keep: 1 },
    quest: { claimed: [] },
    hourly: { claimed: [] },
    troops: { recruit: 3, hunter: 0 },
    injured: { recruit: 0 },
    heroes: [{ id: 1, template: "wayfarer", name: "Little Revura", emoji: expect.any(String) }],
    resources: { food: 0, gems: 1 },
  });
  // Here null must not survive as a value: the property itself has to be absent.
  expect(game().me).not.toHaveProperty("tutorial");
});

test("own trips follow the snapshot, whatever pushes were missed", async () => {
  const trip = (id: number, playerId = 1) => ({ id, playerId }) as PlayerState["marches"][number];
  const game = await start();
  channel.push("march", trip(2, 9));
  channel.push("state", player(1, { marches: [trip(3), trip(4)] }));
  channel.push("state", player(1, { marches: [trip(4)], teleport: trip(5) }));
  // Trip 3 is missing from the second snapshot and goes, though no push said so. Trip 2 belongs to
  // player 9, about whom the snapshot says nothing, and stays. Trip 5 comes in by way of
  // `teleport`.
  expect(Object.keys(game().marches)).toEqual(["2", "4", "5"]);
});

test("a job that should be over is asked about when no news comes", async () => {
  const game = await start();
  const job = (ms: number) => ({ completesAt: Date.now() + ms }) as PlayerState["buildQueue"];
  channel.push("state", player(1, { buildQueue: job(5000), trainQueue: null }));
  await pass(5000);
  // The news arrives just as the job ends, so the ten seconds that follow must bring no question.
  channel.push("state", player(1, { buildQueue: null, trainQueue: null }));
  await pass(10_000);
  expect(server.names()).not.toContain("GET /me");

  channel.push("state", player(1, { buildQueue: job(5000) }));
  await pass(5000);
  // At the very end of the job the server still gets time to report by itself; the question comes
  // within the next five seconds.
  expect(server.names()).not.toContain("GET /me");
  await pass(5000);
  await server.answer("GET /me", player(1, { power: 7 }));
  expect(game().me?.power).toBe(7);
});

test.each<[string, (end: number) => Partial<PlayerState>]>([
  ["a hero's growth", (evolveUntil) => ({ heroes: [{ ...exampleHero, evolveUntil }] })],
  ["a trip", (phaseEndsAt) => ({ marches: [{ id: 3, phaseEndsAt } as March] })],
  ["an attack", (phaseEndsAt) => ({ incoming: [{ id: 3, phaseEndsAt } as March] })],
])("%s that should be over is asked about once", async (_, until) => {
  await start();
  const state = until(Date.now() + 5000);
  channel.push("state", player(1, state));
  await pass(10_000);
  // The answer repeats the same end, which is now past. Asking again for it would go on forever,
  // so that end must not start a second question.
  await server.answer("GET /me", player(1, state));
  await pass(10_000);
  expect(server.names()).not.toContain("GET /me");
});

describe("after a stay in the background", () => {
  test("what had been loaded is loaded again, without a word about failures", async () => {
    const game = await start();
    game().loadChat();
    game().loadReports();
    game().openLetters(7);
    await server.answer("GET /chat", [line(1)]);
    await server.answer("GET /reports", []);
    await server.answer("GET /letters/7", { letters: [], lord: {} });
    await phone.show("background");
    expect(game().connected).toBe(false);
    // Forgets the requests made so far, so that the list below holds only those of the return.
    server.heard = [];
    await phone.show("active");
    await channel.open();
    // Chat, reports and the open thread return because they had been loaded; rallies and the clan
    // were never asked for and are not in the list.
    expect(server.heard.sort()).toEqual([
      ...["GET /chat", "GET /letters/7", "GET /marches", "GET /me"],
      ...["GET /reports", "GET /world/meta"],
    ]);
    await server.answer("GET /chat", [line(1), line(2)]);
    await server.answer("GET /reports", {}, 500);
    expect(ids(game().chat)).toEqual([1, 2]);
    // The failed reports raise no toast. `worldLoaded` is false while "GET /world/meta" is still
    // unanswered.
    expect(game()).toMatchObject({ connected: true, worldLoaded: false, toast: null });
  });

  test("of letter threads only the open one is loaded again", async () => {
    const game = await start();
    game().openLetters(7);
    game().openLetters(8);
    // Closing 7 after 8 has been opened must not close 8: a screen that goes late may only end its
    // own thread.
    game().closeLetters(7);
    expect(game().readingLettersWith).toBe(8);
    game().closeLetters(8);
    await phone.show("background");
    await phone.show("active");
    server.heard = [];
    await channel.open();
    expect(server.heard.join()).not.toContain("GET /letters");
  });
});

test("a list that arrives keeps what was pushed since it was asked for", async () => {
  const game = await start();
  channel.push("chat", line(1));
  game().loadChat();
  channel.push("chat", line(4));
  channel.push("chatRemoved", 2);
  await server.answer("GET /chat", [line(1), line(2), line(3)]);
  expect(ids(game().chat)).toEqual([1, 3, 4]);

  const fight = (id: number) => ({ id, title: "", read: false, body: { type: "battle" } });
  game().loadReports();
  channel.push("report", fight(3));
  channel.push("report", { ...fight(4), body: { type: "info" } });
  await server.answer("GET /reports", [fight(2), { ...fight(1), body: { type: "info" } }]);
  // Reports of type "info" stay out of the list both when pushed (4) and when loaded (1).
  expect(ids(game().reports)).toEqual([3, 2]);
});

test("of two answers the one asked for last holds, whichever comes last", async () => {
  const game = await start(player(1, { clan: clan(3) }));
  const requests = (...askers: number[]) => ({ id: 3, requests: askers.map((id) => ({ id })) });
  const accepted = game().clanAction("requests", { playerId: 7, accept: true });
  game().loadClan();
  game().loadClan();
  // Takes the first of the two loads aside, so that the second can be answered before it.
  const older = server.take("GET /clan");
  await server.answer("GET /clan", requests(8));
  older.end(200, requests(7, 8));
  // The action was sent before both loads, so its empty list may not settle the matter; another
  // load follows it and decides.
  await server.answer("POST /clan/requests", requests());
  expect(await accepted).toBe(true);
  // it may have been worked on before or after the load
  await server.answer("GET /clan", requests(8));
  expect(game().clan).toEqual(requests(8));
});

test("a room keeps its last hundred lines, each once", async () => {
  const game = await start();
  game().loadChat();
  await server.answer(
    "GET /chat",
    Array.from({ length: 150 }, (_, id) => line(id)),
  );
  // The limit is not applied to a loaded list, only when a further line is pushed.
  expect(game().chat).toHaveLength(150);
  channel.push("chat", line(100));
  expect(game().chat).toHaveLength(100);
  expect(ids(game().chat).slice(-2)).toEqual([148, 149]);
});

describe("a change of clans", () => {
  test("takes the former clan, its chat and its rallies along", async () => {
    const game = await start(player(1, { clan: clan(3) }));
    game().loadClan();
    game().loadRallies();
    game().loadChat(true);
    await server.answer("GET /clan", { id: 3 });
    await server.answer("GET /rallies", [{ id: 8 }]);
    await server.answer("GET /chat?clan=1", [line(1, { clanId: 3 })]);
    // Asked for while still in clan 3 and answered after the move to clan 4, so its lines must be
    // dropped by their `clanId`.
    game().loadChat(true);
    channel.push("state", player(1, { clan: clan(4) }));
    // `undefined` means that the new clan isn't loaded yet; null, as further down, means that
    // there is none.
    expect(game()).toMatchObject({ clan: undefined, clanChat: [], rallies: [] });
    await server.answer("GET /chat?clan=1", [line(1, { clanId: 3 })]);
    expect(game().clanChat).toEqual([]);
    channel.push("state", player(1, { clan: null }));
    expect(game().clan).toBeNull();
  });

  test("shows the new room also when it was asked for first", async () => {
    const game = await start();
    game().loadChat(true);
    channel.push("state", player(1, { clan: clan(5) }));
    await server.answer("GET /chat?clan=1", [line(1, { clanId: 5 })]);
    // The request is older than the clan, as in the test before, but the line carries the new
    // clan's id and is kept.
    expect(ids(game().clanChat)).toEqual([1]);
  });

  test("keeps the new clan that is already there", async () => {
    const game = await start();
    const form = { name: "Nappers", tag: "NAP", description: "", public: true };
    const founded = game().createClan(form);
    await server.answer("POST /clans", { id: 5 });
    expect(await founded).toBe(true);
    channel.push("chat", line(1, { clanId: 5 }));
    // The answer to the founding came before this snapshot. As the stored clan already has id 5,
    // nothing may be cleared.
    channel.push("state", player(1, { clan: clan(5) }));
    expect(game()).toMatchObject({ clan: { id: 5 }, clanChat: [{ id: 1 }] });
  });

  test("is known from the bare null that the server answers, and from nothing else", async () => {
    const game = await start();
    game().loadClan();
    await server.answer("GET /clan", null);
    expect(game().clan).toBeNull();
    game().loadClan();
    await server.answer("GET /clan", {});
    // An empty object has no clan in it and must not replace the null.
    expect(game().clan).toBeNull();
  });
});

describe("letters", () => {
  const letter = (id: number, fromId: number, toId: number) => ({ id, fromId, toId, text: "zzz" });

  test("go to their thread, announced only when it is not open", async () => {
    const game = await start();
    game().openLetters(7);
    await server.answer("GET /letters/7", { letters: [letter(1, 7, 1)], lord: {} });
    channel.push("letter", letter(2, 7, 1));
    // A letter for the open thread makes the client load that thread again. The failure of this
    // load stays silent and loses nothing.
    await server.answer("GET /letters/7", {}, 500);
    expect(ids(game().letters[7])).toEqual([1, 2]);
    expect(game().toast).toBeNull();

    game().closeLetters(7);
    // The player's own letter, perhaps sent from elsewhere, joins the thread but is no news.
    channel.push("letter", letter(3, 1, 7));
    expect(game().toast).toBeNull();
    channel.push("letter", letter(4, 8, 1));
    expect(game().toast).toMatchObject({ text: "✉️ A new letter has arrived", kind: "info" });
    expect(ids(game().letters[7])).toEqual([1, 2, 3]);
    // A thread that was never loaded isn't started by a push: with one letter in it, it would look
    // complete.
    expect(game().letters[8]).toBeUndefined();
  });

  test("that come while their thread is being opened are in it", async () => {
    const game = await start();
    game().openLetters(7);
    channel.push("letter", letter(2, 7, 1));
    await server.answer("GET /letters/7", { letters: [letter(1, 7, 1)], lord: {} });
    expect(ids(game().letters[7])).toEqual([1, 2]);
  });

  test("that have been read count as read in the inbox", async () => {
    const game = await start();
    game().loadLetterThreads();
    await server.answer("GET /letters", [
      { playerId: 7, unread: 2 },
      { playerId: 8, unread: 1 },
    ]);
    const opened = game().openLetters(7);
    await server.answer("GET /letters/7", { letters: [], lord: { username: "Bo" } });
    expect(await opened).toEqual({ username: "Bo" });
    expect(game().letterThreads?.map(({ unread }) => unread)).toEqual([0, 1]);

    channel.push("letter", letter(3, 7, 1));
    // The inbox waits for the thread's answer, because until then the server may still count the
    // letter as unread.
    expect(server.names()).not.toContain("GET /letters");
    await server.answer("GET /letters/7");
    expect(server.names()).toContain("GET /letters");

    game().openLetters(8);
    await server.answer("GET /letters/8", { lord: {} });
    await server.answer("GET /letters", [{ playerId: 8, unread: 1 }]);
    // The inbox was asked for before thread 8 was read, so its count of 1 is outdated and becomes
    // 0.
    expect(game().letterThreads).toEqual([{ playerId: 8, unread: 0 }]);
  });
});

test("only a rally call in the clan's room asks for the rallies", async () => {
  await start(player(1, { clan: clan(3) }));
  // Without a `clanId` the line belongs to the common room, where the horn calls nobody.
  channel.push("chat", line(1, { text: "📯 To me!" }));
  expect(server.names()).not.toContain("GET /rallies");
  channel.push("chat", line(2, { text: "📯 To me!", clanId: 3 }));
  expect(server.names()).toContain("GET /rallies");
});

describe("the connection", () => {
  test("is tried again when the server has ended it", async () => {
    const game = await start();
    // After this reason socket.io does not reconnect by itself, so the client has to do it.
    channel.drop("io server disconnect");
    expect(game().connected).toBe(false);
    await pass(10_000);
    expect(channel.active).toBe(true);
    await channel.open();
    expect(game().connected).toBe(true);
  });

  test("that the server refuses may tell of an ended session: it is asked once, and on a dead line never", async () => {
    await start();
    // A bare connection error comes from a dead line, where a question to the server would fail
    // too.
    channel.push("connect_error");
    await settle();
    expect(server.names()).toEqual([]);
    await channel.refuse();
    await server.answer("GET /me", player(1));
    await pass(3000);
    // The session was found good after the first refusal, so a second one in a row asks nothing.
    await channel.refuse();
    expect(server.names()).toEqual([]);

    // A successful connection ends the row of refusals: the next one may ask again, and this time
    // the 401 leads to a new sign-in.
    await channel.open();
    await server.answer("GET /me", player(1));
    channel.drop("io server disconnect");
    await channel.refuse();
    await server.answer("GET /me", {}, 401);
    await server.answer("POST /auth/device", { token: "t2", state: player(1) });
    expect(channel.token).toBe("t2");
  });

  test("is left to finish its handshake when the app comes to the foreground", async () => {
    const game = startApp();
    game().login("bo", "secret");
    await server.answer("POST /auth/login", { token: "t", state: player(1) });
    const connect = jest.spyOn(channel, "connect");
    // The channel exists but isn't open yet; a second `connect` would disturb the handshake under
    // way.
    await phone.show("active");
    expect(connect).not.toHaveBeenCalled();
  });

  test("is opened with the renewed token once the old one is refused", async () => {
    const game = startApp({ "session-token": "old" });
    game().boot();
    await settle();
    await server.answer("GET /me", player(1));
    await server.answer("POST /auth/refresh", { token: "new" });
    await channel.open();
    const old = channel;
    await server.answer("GET /me", {}, 401);
    expect(channel.token).toBe("new");
    await channel.open();
    // A late event of the replaced channel must not mark the new connection as lost.
    old.push("disconnect", "transport close");
    expect(game()).toMatchObject({ token: "new", toast: null, connected: true });
  });
});
