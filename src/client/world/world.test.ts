/*
 * Runs the game state against a fake server that holds requests until a test answers them by name,
 * so a test decides in which order answers, pushes and broken connections arrive. `server.names()`
 * lists the requests still open, `channel.views` keeps the lists of squares told to the server,
 * and `pass` moves the clock on. The first tests follow the load of the whole map through retries,
 * a renewed token and a changed session; the later ones follow single squares as they are loaded,
 * merged and let go.
 */
import { channel, pass, phone, player, server, settle, signIn, startApp } from "../fakes";
import type { GameState } from "../game";
import type { March } from "../records/trips";
import type { WorldObject } from "../records/world";

/**
 * `cx` and `cy` count squares of 50 tiles, so `area(1, 0)` asks from x=50, y=0. The 49 is
 * AREA_SIZE - 1, as `fetchChunk` sends it.
 */
const area = (cx: number, cy: number) => `GET /world?x=${cx * 50}&y=${cy * 50}&w=49&h=49`;
const thing = (id: number, x: number, y: number) => ({ id, x, y, kind: "node" }) as WorldObject;
/**
 * Home, target and both ends of the leg are one tile, so the trip touches a single square.
 */
const trip = (id: number, playerId: number, x: number, y: number) =>
  ({
    id,
    playerId,
    homeX: x,
    homeY: y,
    targetX: x,
    targetY: y,
    sx: x,
    sy: y,
    ex: x,
    ey: y,
  }) as March;

/**
 * The biomes are asked for only while the state has no grid, so a later load may have just its
 * trips to answer.
 */
async function answerWorld(marches: March[] = []) {
  await server.answer("GET /marches", marches);
  if (server.names().includes("GET /world/meta")) {
    await server.answer("GET /world/meta", { biomeSeed: 7 });
  }
}

async function start(): Promise<() => GameState> {
  const game = startApp();
  await signIn(game, player(1));
  return game;
}

test("the map is loaded around the Playhouse, within the world's rim", async () => {
  const game = await start();
  const ready = game().preloadWorld();
  await answerWorld([trip(1, 1, 0, 0)]);
  expect(game()).toMatchObject({ worldLoaded: true, areaLoading: 1, biomes: { seed: 7 } });
  const areas = [area(0, 0), area(0, 1), area(1, 0), area(1, 1)];
  expect(server.names()).toEqual(areas);
  expect(channel.views).toEqual([
    [
      [0, 0],
      [0, 1],
      [1, 0],
      [1, 1],
    ],
  ]);
  for (const name of areas) await server.answer(name, { objects: [] });
  await ready;
  expect(game().areaLoading).toBe(0);

  // Tiles 5 to 60 lie in squares 0 and 1 on both axes, which are all held, so nothing is asked.
  game().loadArea(5, 5, 60, 60);
  await settle();
  expect(server.names()).toEqual([]);
  // 880 / 50 gives square 17; 1000 / 50 would give 20 but is capped at 17, the last square of a
  // world 900 tiles wide.
  game().loadArea(880, 880, 1000, 1000);
  await settle();
  expect(server.names()).toEqual([area(17, 17)]);
});

test("a token renewed during the first load does not spoil it", async () => {
  const game = startApp({ "session-token": "old" });
  game().boot();
  await settle();
  await server.answer("GET /me", player(1));
  // The load is tied to the session number and not to the token, so its answers still count after
  // the renewal.
  const loaded = game().loadWorld();
  await server.answer("POST /auth/refresh", { token: "new" });
  await answerWorld();
  await loaded;
  expect(game()).toMatchObject({ token: "new", worldLoaded: true });
});

test("a load that outlives its session is dropped, and the next player's is its own", async () => {
  const game = await start();
  const old = game().loadWorld();
  game().loadRallies();
  await server.answer("GET /rallies", [{ id: 8 }]);
  const left = game().logout();
  await settle();
  await server.answer("POST /account/signout");
  await left;
  await signIn(game, player(2));
  // This answers the request of the session that has ended. `loadTrips` finds another session
  // number and stores nothing, while the new player's load runs beside it because `loadWorld`
  // shares a run only within one session.
  await answerWorld([trip(1, 1, 0, 0)]);
  await old;
  expect(game()).toMatchObject({ worldLoaded: false, marches: {} });
  await answerWorld([trip(2, 2, 0, 0)]);
  expect(Object.keys(game().marches)).toEqual(["2"]);
  expect(game().rallies).toEqual([]);
});

test("a connection that breaks during the load starts it over, for all who wait", async () => {
  const game = await start();
  const loaded = game().loadWorld();
  await server.answer("GET /world/meta", { biomeSeed: 7 });
  channel.drop("transport close");
  await channel.open();
  await server.answer("GET /marches", [trip(1, 1, 0, 0)]);
  expect(game().worldLoaded).toBe(false);
  // The dropped round stored no grid either, so the second one asks for the biomes again. The
  // promise from the first call resolves only after this round.
  await answerWorld([trip(2, 1, 0, 0)]);
  await loaded;
  expect(Object.keys(game().marches)).toEqual(["2"]);
  expect(game().worldLoaded).toBe(true);
  expect(server.names()).not.toContain("GET /marches");
});

test("failed loads are repeated with growing pauses, and only the first one is shown", async () => {
  const game = await start();
  game().loadWorld();
  for (const pause of [2000, 4000, 8000, 15_000, 15_000]) {
    await server.answer("GET /marches", { error: "Nap time" }, 503);
    if (pause === 2000) expect(game().toast?.text).toBe("Nap time");
    // One millisecond short of the pause nothing may be asked yet; the next one brings the
    // request. The pauses double from 2 seconds and stop growing at 15.
    await pass(pause - 1);
    expect(server.names()).not.toContain("GET /marches");
    await pass(1);
    expect(server.names()).toContain("GET /marches");
  }
  expect(phone.reports).toHaveLength(1);
  // Toasts are numbered as they appear, so id 2 here shows that the four later failures brought up
  // none.
  game().showToast("the second one", "info");
  expect(game().toast?.id).toBe(2);
});

describe("areas", () => {
  test("show what the answer lists, apart from what was pushed meanwhile", async () => {
    const game = await start();
    game().loadArea(0, 0, 40, 40);
    await settle();
    await server.answer(area(0, 0), { objects: [thing(1, 1, 1), thing(2, 2, 2), thing(3, 3, 3)] });
    // pushes while the area is not held: after a break it is loaded again
    channel.drop("transport close");
    await channel.open();
    await answerWorld();
    // Both pushes come while the square's answer is on its way, so they outrank it: 4 keeps its
    // amount of 9, and 3 stays away although the answer lists it. Object 1 was not pushed and is
    // no longer listed, so it goes.
    channel.push("object", { ...thing(4, 4, 4), amount: 9 });
    channel.push("objectRemoved", 3);
    await server.answer(area(0, 0), { objects: [thing(2, 2, 2), thing(3, 3, 3), thing(4, 4, 4)] });
    expect(game().objects).toEqual({ 2: thing(2, 2, 2), 4: { ...thing(4, 4, 4), amount: 9 } });
  });

  test("drop others' trips that have ended unheard, and keep the player's own", async () => {
    const game = await start();
    channel.push("state", player(1, { marches: [trip(1, 1, 5, 5)] }));
    for (const id of [2, 3, 4]) channel.push("march", trip(id, 9, id === 4 ? 200 : id, 1));
    game().loadArea(0, 0, 10, 10);
    await settle();
    channel.push("march", trip(5, 9, 6, 6));
    await server.answer(area(0, 0), { objects: [], marches: [trip(3, 9, 3, 1)] });
    // Only trip 2 goes: it ends in the answered square, is not listed and belongs to someone else.
    // Trip 1 is the player's own, 3 is listed, 4 lies in square 4,0, and 5 was pushed during the
    // load.
    expect(Object.keys(game().marches)).toEqual(["1", "3", "4", "5"]);
  });

  test("things found by search that are gone do not stay on the map", async () => {
    const game = await start();
    const found = game().searchWorld("monster", 3, "mud");
    channel.push("objectRemoved", 3);
    await server.answer("GET /world/search?target=monster&level=3&biome=mud", [
      thing(1, 1, 1),
      thing(2, 60, 1),
      thing(3, 60, 2),
    ]);
    expect(await found).toHaveLength(3);
    // The caller gets the whole result, but object 3 was removed while the search ran and is not
    // put on the map.
    expect(Object.keys(game().objects)).toEqual(["1", "2"]);
    game().loadArea(0, 0, 10, 10);
    await settle();
    await server.answer(area(0, 0), { objects: [] });
    expect(Object.keys(game().objects)).toEqual(["2"]);

    // shown again: only what is loaded there is known better
    for (const result of [thing(1, 1, 1), thing(4, 60, 3)]) game().recallObject(result);
    // Object 1 lies in the loaded square 0,0, whose answer did not list it, so it is not put back.
    // Object 4 at x=60 lies in square 1,0, which is not loaded.
    expect(Object.keys(game().objects)).toEqual(["2", "4"]);
  });

  test("a reload leaves everything on the map until the areas have answered", async () => {
    const game = await start();
    game().loadArea(0, 0, 10, 10);
    await settle();
    await server.answer(area(0, 0), { objects: [thing(1, 5, 5), thing(2, 6, 6)] });
    game().loadArea(60, 60, 70, 70);
    await settle();
    await server.answer(area(1, 1), { objects: [thing(3, 65, 65)] });
    const ids = () => Object.keys(game().objects);

    // Asks for nothing, as the square is held, but makes it the wanted area that the reload
    // fetches.
    game().loadArea(0, 0, 10, 10);
    game().loadWorld();
    await answerWorld();
    expect(ids()).toEqual(["1", "2", "3"]);
    await server.answer(area(0, 0), { objects: [thing(2, 6, 6)] });
    // Object 1 is no longer listed. Object 3 is from before the reload and its square 1,1 was not
    // asked for again, so it goes with the first answer.
    expect(ids()).toEqual(["2"]);
  });

  test("beyond 48 the least recently wanted ones go, with all but the player's own trips", async () => {
    const game = await start();
    // Squares 0 to 5 by 0 to 7 are 6 * 8 = 48, just the limit. The next new square pushes out 0,0,
    // which was put in first.
    game().loadArea(0, 0, 5 * 50, 7 * 50);
    await settle();
    const marches = [trip(1, 1, 1, 1), trip(2, 9, 1, 1), trip(3, 9, 60, 60)];
    for (const name of server.names()) {
      await server.answer(name, { objects: name === area(0, 0) ? [thing(1, 1, 1)] : [], marches });
    }
    expect(Object.keys(game().objects)).toEqual(["1"]);
    game().loadArea(850, 850, 860, 860);
    await settle();
    expect(game().objects).toEqual({});
    expect(Object.keys(game().marches)).toEqual(["1", "3"]);
    expect(channel.views.at(-1)).toHaveLength(48);

    // the answer for an area that has been let go comes too late
    game().loadArea(0, 0, 1, 1);
    await settle();
    // This view is 9 * 9 = 81 squares. Those in view are kept even above the limit, so all others
    // go, among them 0,0 with its request still open.
    game().loadArea(200, 400, 640, 800);
    await settle();
    await server.answer(area(0, 0), { objects: [thing(1, 1, 1)] });
    expect(game().objects).toEqual({});
  });

  test("one failed answer fails its whole batch, which is asked for again", async () => {
    const game = await start();
    game().loadArea(0, 0, 60, 10);
    await settle();
    await server.answer(area(0, 0), { objects: [thing(1, 1, 1)] });
    // An answer without a list of objects counts as a failure. Both squares are given up, so the
    // good answer for 0,0 is not shown either.
    await server.answer(area(1, 0), {});
    expect(game()).toMatchObject({ objects: {}, areaLoading: 0, toast: { kind: "error" } });
    await pass(2000);
    expect(server.names()).toEqual([area(0, 0), area(1, 0)]);

    // another batch that succeeds does not call the repetition off
    game().loadArea(0, 0, 110, 10);
    await settle();
    await server.loseConnection(area(1, 0));
    await server.answer(area(2, 0), { objects: [] });
    await pass(4000);
    // The first 0,0 is the request left open by the failed batch; the other two are the
    // repetition. Square 2,0 is held and not asked for again.
    expect(server.names()).toEqual([area(0, 0), area(0, 0), area(1, 0)]);
  });

  test("held areas are made known with the first connection", async () => {
    const game = startApp({ "session-token": "old" });
    game().boot();
    await settle();
    await server.answer("GET /me", player(1));
    game().loadArea(0, 0, 10, 10);
    await settle();
    // The square is asked for although the server could not be told of the view yet.
    expect(channel.views).toEqual([]);
    await server.answer(area(0, 0), { objects: [thing(1, 1, 1)] });
    await channel.open();
    expect(channel.views).toEqual([[[0, 0]]]);
    // what changed in between was pushed to nobody
    await server.answer(area(0, 0), { objects: [thing(2, 2, 2)] });
    expect(Object.keys(game().objects)).toEqual(["2"]);
  });
});
