/*
 * Plays the server from outside, through its HTTP calls and its push channel, as the app would.
 * The tests of play sign in fresh guests, arrange the world with client.dev, act, and then check
 * the answer or what the channel hears. Where a job or trip must end, the game's clock is moved
 * instead of waiting. client.call rejects when the server refuses, while client.ask hands back the
 * status and body, so refusals are mostly checked with ask. The tests of a restart and of a
 * browser build start servers of their own.
 */
import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { PlayerState } from "@/client/records/player";
import type { ChatMessage } from "@/client/records/talk";
import type { ClanView } from "@/client/records/clans";
import type { Report } from "@/client/records/reports";
import type { March } from "@/client/records/trips";
import type { WorldObject } from "@/client/records/world";
import {
  AREA_SIZE,
  STARTING_RESOURCES,
  TUTORIAL_STEPS,
  buildCost,
  distance,
  emptyTroops,
} from "@/rules";
import { startDevServer } from "./server";
import { testClient, testWorld } from "./testClient";

const HOUR_MS = 3_600_000;

const client = testWorld();

/**
 * Gives the area's indices, not its first field. The channel takes this form, and nearest
 * multiplies it back into map coordinates.
 */
const areaOf = ({ castleX, castleY }: PlayerState): [number, number] => [
  Math.floor(castleX / AREA_SIZE),
  Math.floor(castleY / AREA_SIZE),
];

/**
 * Looks only in the area of the player's own castle. With nothing fitting there it yields
 * undefined, and the test then fails where it reads the object's id.
 */
async function nearest(token: string, me: PlayerState, fits: (object: WorldObject) => boolean) {
  const [ax, ay] = areaOf(me);
  // One less than the area's size, because a window from x to x + w includes both ends and would
  // otherwise reach into the next area.
  const edge = AREA_SIZE - 1;
  const path = `/world?x=${ax * AREA_SIZE}&y=${ay * AREA_SIZE}&w=${edge}&h=${edge}`;
  const { objects } = await client.call<{ objects: WorldObject[] }>("GET", path, token);
  const away = ({ x, y }: WorldObject) => distance(me.castleX, me.castleY, x, y);
  return objects.filter(fits).sort((a, b) => away(a) - away(b))[0];
}

// Follows the steps in order, since each claim needs its deed done first. Any later change to the
// steps or their presents has to be followed here.
test("a new player plays through the tutorial", async () => {
  const { token, state } = await client.guest();
  const post = <Answer = PlayerState>(path: string, body?: object) =>
    client.call<Answer>("POST", path, token, body);
  const claim = (step: number) => post("/tutorial/claim", { step });

  await claim(0);
  // This call answers with an object that holds the state, unlike the other posts here, which
  // answer with the bare state.
  const { state: cleared } = await post<{ state: PlayerState }>("/guardians/0");
  expect(cleared.guardians).toEqual([0]);
  await claim(1);

  const building = await post("/build", { building: "mill" });
  // The guardian's blocks are already in cleared, so the difference between the two states is the
  // price of the mill alone.
  const { ore } = buildCost("mill", 1);
  // the guardian left some blocks behind
  expect(building.resources.ore).toBe(cleared.resources.ore - ore);
  expect(cleared.resources.ore).toBeGreaterThan(STARTING_RESOURCES.ore);
  await claim(2);
  const built = await post("/items/use", { item: "speedBuild5m", count: 1, queue: "build" });
  expect(built).toMatchObject({ buildQueue: null, buildings: { mill: 1 } });
  await claim(3);

  await post("/build", { building: "barracks" });
  await claim(4);
  await post("/items/use", { item: "speedBuild5m", count: 1, queue: "build" });
  await post("/train", { troop: "recruit", count: 10 });
  const trained = await claim(5);
  // The ten recruits just ordered are still in training, so the count at home is that of the
  // present alone.
  expect(trained.troops.recruit).toBe(TUTORIAL_STEPS[4].troops?.recruit);

  const monster = await nearest(
    token,
    state,
    ({ kind, level, subtype }) => kind === "monster" && level === 1 && !subtype.includes(":"),
  );
  const heroIds = [state.heroes[0].id];
  await post("/marches", {
    targetId: monster.id,
    troops: { recruit: 200 },
    heroIds,
  });
  const home = await post("/tutorial/hurry", {});
  // The 200 sent come home whole and the ten from training have joined them: 200 + 10 = 210.
  expect(home).toMatchObject({ marches: [], troops: { recruit: 210 } });
  const done = await claim(6);
  expect(done.tutorial).toBeNull();
  expect(done.tips).toEqual([]);
  // The refused call rejects, and String turns the error into text in which the status can be
  // found.
  expect(await post("/guide/claim", { key: "dailyQuest" }).catch(String)).toMatch("409");
});

// Each row is a path, a body, and the status and message expected. The rows rest on the state of a
// brand-new guest, such as a Playhouse at level 1, so a change to the starting state can break
// them. The name toString is there because every plain object inherits it, so a careless lookup
// would take it for a building.
test.each([
  ["/build", { building: "wall" }, 400, "Requires Playhouse level 2"],
  ["/build", { building: "keep" }, 400, "Every building must be Lv 1"],
  ["/build", { building: "toString" }, 400, "That request makes no sense"],
  ["/train", { troop: "recruit", count: 1 }, 400, "Those babies can't be trained yet"],
  ["/research", { research: "build1" }, 400, "Requires Research Lab level 2"],
  ["/heal", { count: 1 }, 400, "There aren't that many hurt babies"],
  ["/speedup/free", { queue: "build" }, 409, "Nothing is going on there"],
  ["/items/use", { item: "speedAny3d", queue: "build" }, 409, "Nothing is going on there"],
  ["/guardians/3", undefined, 400, "Wakes at Playhouse Lv 2"],
  ["/shop/buy", { item: "food1k", count: 1 }, 400, "Not enough Sparkles"],
  ["/shop/buy", { item: "gold100", count: 1 }, 400, "That's not for sale"],
  ["/tutorial/claim", { step: 1 }, 409, "That present was collected already"],
  ["/marches", { targetId: 0, troops: {}, heroIds: [] }, 400, "There is nothing there any more"],
  ["/profile", { username: "a!" }, 400, "A name has 3-16 letters, numbers or _"],
  ["/profile", { avatar: "king" }, 400, "This face is not yours yet"],
  ["/account/delete", { confirm: "somebody else" }, 400, "That's not your name"],
  ["/chat", { text: " " }, 400, "Write something first"],
  ["/chat", { text: "hi", clan: true }, 400, "Join a clan first"],
  ["/crib/decree", { decree: "picnic" }, 403, "Only the ruler picks the decree"],
])("POST %s %j is refused", async (path, body, status, error) => {
  const { token } = await client.guest();
  expect(await client.ask("POST", path, token, body)).toEqual({
    status,
    body: { error },
  });
});

// The channel is opened before the job starts, so that the push at its end cannot be missed.
test("jobs end at their moment, and the app hears of it", async () => {
  const { token } = await client.guest();
  const channel = await client.listen(token);
  const { buildQueue } = await client.call("POST", "/build", token, { building: "quarry" });
  // Two hours go far beyond the end of the job, so the server notices it late and must still
  // reckon from the right moment.
  await client.dev("clock", { ms: 2 * HOUR_MS });
  const built = await channel.hear<PlayerState>("state", (me) => me.buildings.quarry === 1);
  expect(built.buildQueue).toBeNull();
  // the mine digs from the end of the job on, not from the moment at which it was noticed
  expect(built.resourcesAt).toBe(buildQueue!.completesAt);
  const { hourly, resources } = await client.call("GET", "/me", token);
  // A precision of -1 allows a difference of less than 5, so the ore gained must lie between 265
  // and 275 for two hours at 135.
  expect(resources.ore - built.resources.ore).toBeCloseTo(2 * 135, -1);
  // The id counts whole hours: a serverTime of 7,300,000 would give hour:2.
  expect(hourly!.id).toBe(`hour:${Math.floor(built.serverTime / HOUR_MS)}`);
});

// Three channels listen: the traveller's own, and two of one watcher, who looks at the castle's
// area on the first and at another area on the second.
test("a trip is pushed to whoever sees it, from its start to its report", async () => {
  const { token, state } = await client.guest();
  // The body names no player, so the server picks whom it concerns. The watcher signs in only
  // afterwards.
  await client.dev("babies", { home: { recruit: 250 } });
  const watcher = await client.guest();
  const [ax, ay] = areaOf(state);
  const mine = await client.listen(token);
  const near = await client.listen(watcher.token, [[ax, ay]]);
  const far = await client.listen(watcher.token, [[17, 17]]);
  const monster = await nearest(
    token,
    state,
    ({ kind, level, subtype }) => kind === "monster" && level === 1 && !subtype.includes(":"),
  );

  const heroIds = [state.heroes[0].id];
  const troops = { ...emptyTroops(), recruit: 250 };
  const sent = await client.call("POST", "/marches", token, {
    targetId: monster.id,
    troops,
    heroIds,
  });
  const [trip] = sent.marches;
  expect(trip).toMatchObject({ kind: "monster", phase: "outbound", targetId: monster.id });
  expect(sent.heroes[0].marchId).toBe(trip.id);
  expect(sent.troops.recruit).toBe(0);
  expect(sent.brew).toBeLessThan(state.brew);
  await near.hear<March>("march", ({ id }) => id === trip.id);

  // Moves the clock by exactly what is left of the way out, measured from the server's own time in
  // the answer.
  await client.dev("clock", { ms: trip.phaseEndsAt - sent.serverTime });
  const tickled = await near.hear<WorldObject>("object", ({ id }) => id === monster.id);
  expect(tickled.amount).toBeLessThan(100);
  // The report must give the same health as the object pushed to the watcher. The trip counts as a
  // victory although the monster is not slain.
  const report = await mine.hear<Report>("report");
  expect(report.body).toMatchObject({
    type: "battle",
    victory: true,
    monster: { level: 1, health: tickled.amount },
  });
  const back = await mine.hear<March>("march", ({ phase }) => phase === "returning");
  expect(back.battle).toMatchObject({ slain: false });

  // The whole way back is skipped, from the start of that phase to its end.
  await client.dev("clock", { ms: back.phaseEndsAt - back.phaseStartedAt });
  await mine.hear<number>("marchEnded", (id) => id === trip.id);
  const home = await mine.hear<PlayerState>("state", (me) => me.troops.recruit === 250);
  expect(home.unreadReports).toBe(1);
  expect(home.resources.gold).toBeGreaterThan(sent.resources.gold);
  // State is left out because it concerns the watcher and not an area. Checked last, so that the
  // whole trip has had its chance to show up on the wrong channel.
  expect(far.heard.filter(({ event }) => event !== "state")).toEqual([]);
});

// Checks the patch from both sides: what the trip carries away must be missing from the patch.
test("gatherers fill their pockets, and an early recall brings a part", async () => {
  const { token, state } = await client.guest();
  await client.dev("babies", { home: { recruit: 60 } });
  const patch = await nearest(
    token,
    state,
    ({ kind, subtype, level }) => kind === "node" && subtype === "food" && level === 1,
  );
  const heroIds = [state.heroes[0].id];
  const body = { targetId: patch.id, troops: { recruit: 60 }, heroIds };
  const { marches, serverTime } = await client.call("POST", "/marches", token, body);
  await client.dev("clock", { ms: marches[0].phaseEndsAt - serverTime });
  const { marches: there, marks } = await client.call("GET", "/me", token);
  const [{ id, gatherRate }] = there;
  // Asks for the same patch again by its id, because the object fetched earlier does not change
  // with the world.
  const { occupiedBy } = await nearest(token, state, (object) => object.id === patch.id);
  expect(there[0].phase).toBe("gathering");
  expect(marks).toContain("gather");
  expect(occupiedBy).toBe(id);

  await client.dev("clock", { ms: 600_000 });
  const recalled = await client.call("POST", `/marches/${id}/recall`, token);
  expect(recalled.marches[0]).toMatchObject({ phase: "returning" });
  // Ten minutes are 600 seconds and the rate is per second, so a rate of 0.5 would give a load of
  // about 300, give or take less than 5.
  expect(recalled.marches[0].load!.food).toBeCloseTo(600 * gatherRate, -1);
  const left = await nearest(token, state, (object) => object.id === patch.id);
  expect(left.amount).toBe(patch.amount - recalled.marches[0].load!.food!);
});

// Fifty recruits against 5000 make the defeat certain enough to check what it leaves behind.
test("an attack shows as incoming, and a fight lost leaves hurt babies and a fire", async () => {
  const { token } = await client.guest();
  await client.dev("levels", { buildings: { keep: 5, hospital: 4 } });
  await client.dev("babies", { home: { recruit: 50 } });
  const channel = await client.listen(token);
  await client.dev("attack", { babies: 5000, seconds: 60 });
  const warned = await channel.hear<PlayerState>("state", ({ incoming }) => incoming.length > 0);
  expect(warned.incoming).toMatchObject([{ kind: "castle", phase: "outbound" }]);
  // The same 60 seconds that the attack was given, so it lands at this moment.
  await client.dev("clock", { ms: 60_000 });
  const me = await client.call("GET", "/me", token);
  expect(me.incoming).toEqual([]);
  expect(me.injured.recruit).toBeGreaterThan(0);
  expect(me.burningUntil).toBeGreaterThan(me.serverTime);
  const [{ body }] = await client.call<Report[]>("GET", "/reports", token);
  expect(body).toMatchObject({ type: "battle", role: "defender", victory: false });
});

test("every way to sign in leads back to the same Playhouse", async () => {
  const { token, deviceKey, state } = await client.guest();
  // Yields the player's id after a sign-in and the status after a refusal, so that one comparison
  // serves both.
  const signIn = (path: string, body: object) =>
    client
      .ask("POST", path, undefined, body)
      .then((answer) => answer.body.state?.id ?? answer.status);
  // Renewing gives a second token and leaves the first one valid, as the next two reads show.
  const renewed = await client.call<{ token: string }>("POST", "/auth/refresh", token);
  expect((await client.call("GET", "/me", token)).id).toBe(state.id);
  expect((await client.call("GET", "/me", renewed.token)).id).toBe(state.id);

  expect(await signIn("/auth/device", { deviceKey })).toBe(state.id);
  expect(await signIn("/auth/device", { deviceKey: "unknown" })).toBe(401);

  const email = { email: "Mum@example.org", password: " secret " };
  const { account } = await client.call("POST", "/account/email", token, email);
  expect(account).toMatchObject({ guest: false, email: email.email, hasPassword: true });
  // Letter case does not matter in the address, but the spaces around the password do: without
  // them the sign-in below ends in 403.
  expect(await signIn("/auth/login", { login: "mum@EXAMPLE.org", password: " secret " })).toBe(
    state.id,
  );
  expect(await signIn("/auth/login", { login: state.username, password: " secret " })).toBe(
    state.id,
  );
  expect(await signIn("/auth/login", { login: state.username, password: "secret" })).toBe(403);

  await client.call("POST", "/account/link", token, { provider: "google", token: "g-1" });
  expect(await signIn("/auth/provider", { provider: "google", token: "g-1" })).toBe(state.id);
  expect(await signIn("/auth/provider", { provider: "google", token: "g-2" })).not.toBe(state.id);

  const login = { login: state.username, password: " secret " };
  // A separate sign-in, needed further down: signing out ends the first token, although the call
  // is made with the renewed one, and the device key too. This token outlives that and can still
  // delete the account.
  const other = await client.call<{ token: string }>("POST", "/auth/login", undefined, login);
  await client.call("POST", "/account/signout", renewed.token, { deviceKey });
  expect((await client.ask("GET", "/me", token)).status).toBe(401);
  expect(await signIn("/auth/device", { deviceKey })).toBe(401);
  // The name is accepted in capitals and with spaces around it.
  const confirm = ` ${state.username.toUpperCase()} `;
  await client.call("POST", "/account/delete", other.token, { confirm });
  // 404 and not 401: the server still finds the session, but no longer the player it belongs to.
  expect((await client.ask("GET", "/me", other.token)).status).toBe(404);
});

// The clan is not public, so joining only files a request, and the mate is a member once the
// leader has accepted it.
test("clan mates chat among themselves and follow their clan's changes", async () => {
  const leader = await client.guest();
  const mate = await client.guest();
  const form = { name: "Cosy Cats", tag: "cat", description: "", public: false };
  const clan = await client.call<ClanView>("POST", "/clans", leader.token, form);
  expect(clan).toMatchObject({ tag: "CAT", myRank: 4, members: 1 });
  const led = await client.listen(leader.token);
  const joined = await client.listen(mate.token);

  const ask = await client.call("POST", `/clans/${clan.id}/join`, mate.token);
  expect(ask).toEqual({ result: "requested" });
  await led.hear<PlayerState>("state", (me) => me.clan?.requests === 1);
  await client.call("POST", "/clan/requests", leader.token, {
    playerId: mate.state.id,
    accept: true,
  });
  const member = await joined.hear<PlayerState>("state", (me) => me.clan?.id === clan.id);
  expect(member.clan).toMatchObject({ rank: 1, requests: 0 });

  await client.call("POST", "/chat", leader.token, { text: "Just us", clan: true });
  const line = await joined.hear<ChatMessage>("chat");
  expect(line).toMatchObject({ text: "Just us", clanId: clan.id });
  // A line for the clan must not turn up in the chat of the whole realm, even for a member.
  const realm = await client.call<ChatMessage[]>("GET", "/chat", mate.token);
  expect(realm.some(({ text }) => text === "Just us")).toBe(false);

  // The mate has rank 1 and the leader rank 4, so the kick is refused.
  const kick = { playerId: leader.state.id };
  expect((await client.ask("POST", "/clan/kick", mate.token, kick)).status).toBe(403);
  await client.call("POST", "/clan/leave", leader.token);
  // When the leader leaves, the last member moves up to rank 4, and the clan's version grows with
  // the change.
  const heir = await joined.hear<PlayerState>("state", (me) => me.clan?.rank === 4);
  expect(heir.clan!.version).toBeGreaterThan(member.clan!.version);
});

test("faults hit the next call only", async () => {
  const { token, state } = await client.guest();
  await client.dev("fault", { path: "/me", status: 502, error: "Hiccup" });
  // A call to another path does not use up a fault that was set for /me.
  expect((await client.ask("GET", "/chat", token)).status).toBe(200);
  expect(await client.ask("GET", "/me", token)).toEqual({
    status: 502,
    body: { error: "Hiccup" },
  });
  // Without a path the fault waits for whichever game call comes next; calls under /dev/ pass it
  // by.
  await client.dev("fault", { stale: true });
  expect((await client.call("GET", "/me", token)).serverTime).toBeLessThan(state.serverTime);
  await client.dev("fault", { drop: true });
  // The server cuts the connection without an answer, which fetch reports as a failure and not as
  // a status.
  await expect(client.ask("GET", "/me", token)).rejects.toThrow("fetch failed");
  expect((await client.call("GET", "/me", token)).serverTime).toBeGreaterThan(state.serverTime);

  const { socket } = await client.listen(token);
  // The listener has to stand before the hangup, or the event could pass unheard. Socket.IO gives
  // transport close when the connection itself breaks off.
  const lost = new Promise((done) => socket.once("disconnect", done));
  await client.dev("hangup");
  expect(await lost).toBe("transport close");
});

// Players and sessions live in the game object, so handing it to the second server keeps the old
// token valid. The first must be closed before the second can take its port; port 0 lets the
// system choose a free one.
test("a server that was restarted goes on with its players", async () => {
  const first = await startDevServer({ port: 0 });
  const { token, state } = await testClient(first).guest();
  await first.close();
  const second = await startDevServer({ port: first.port, game: first.game });
  expect((await testClient(second).call("GET", "/me", token)).id).toBe(state.id);
  await second.close();
});

test("the same seed grows the same world", async () => {
  // Signs in anew for each look, so as not to lean on a token from before a reset. Ids are left
  // out of the comparison.
  const look = async () => {
    const { token } = await client.guest();
    const path = "/world?x=500&y=300&w=49&h=49";
    const { objects } = await client.call<{ objects: WorldObject[] }>("GET", path, token);
    return objects.map(({ x, y, kind, subtype, level }) => [x, y, kind, subtype, level]);
  };
  const first = await look();
  // Two empty lists would be equal as well, so the window must hold something first.
  expect(first.length).toBeGreaterThan(50);
  await client.call("POST", "/dev/reset");
  expect(await look()).toEqual(first);
  await client.call("POST", "/dev/reset", undefined, { seed: 9 });
  expect(await look()).not.toEqual(first);
});

test("a browser build is served beside the game, and nothing around it", async () => {
  const files = mkdtempSync(join(tmpdir(), "build-"));
  writeFileSync(join(files, "index.html"), "<title>app</title>");
  writeFileSync(join(files, "canvaskit.wasm"), "");
  const other = await startDevServer({ port: 0, files });
  // fetch accepts any type unless told otherwise, so the server looks for a call of that path
  // first and turns to the files when there is none.
  const get = async (path: string) => {
    const response = await fetch(other.url + path, {
      headers: { Origin: "http://localhost:8081" },
    });
    return [response.status, response.headers.get("content-type"), await response.text()];
  };
  // A path that names no file and has no extension gets index.html, so the app can open its own
  // screens; a missing name with an extension gets 404.
  expect(await get("/lord/12")).toEqual([200, "text/html; charset=utf-8", "<title>app</title>"]);
  expect(await get("/canvaskit.wasm")).toEqual([200, "application/wasm", ""]);
  expect((await get("/missing.js"))[0]).toBe(404);
  // The slashes are encoded because URL parsing would otherwise resolve the dots before the
  // request is sent.
  expect((await get("/..%2f..%2fetc%2fhostname"))[2]).not.toContain("root");
  expect((await get("/..%2f..%2f..%2f..%2fetc%2fpasswd.txt"))[0]).toBe(404);
  // The server's own pages come before the files, so the build's index.html does not take their
  // place.
  expect((await get("/terms"))[2]).toContain("Terms of the playground");
  await other.close();
  rmSync(files, { recursive: true });
});
