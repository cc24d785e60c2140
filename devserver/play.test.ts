/*
 * Plays a short game through the app's own store against a real server in the same process. The
 * store does what a player would do, while the test client moves the clock and hands out babies,
 * so that nothing has to be waited for in real time. After each step, seen waits until the news
 * has reached the store. The steps build on each other and can't be reordered.
 */
import type { GameState } from "@/client/game";
import { emptyTroops } from "@/rules";
import { startDevServer } from "./server";
import { testClient } from "./testClient";

const PATIENCE_MS = 8000;

let server: Awaited<ReturnType<typeof startDevServer>>;
let client: ReturnType<typeof testClient>;
/**
 * Just a type, so the store isn't loaded here, before the server's address is known.
 */
let store: typeof import("@/client/game").useGame;

beforeAll(async () => {
  // Port 0 lets the system choose a free one, and the fixed seed keeps the random choices
  // repeatable.
  server = await startDevServer({ port: 0, seed: 7 });
  client = testClient(server);
  process.env.EXPO_PUBLIC_API_URL = server.url;
  // the address is read when the client loads
  store = jest.requireActual<typeof import("@/client/game")>("@/client/game").useGame;
});
afterAll(async () => {
  // Logs out while the server can still answer. The store is missing if the start failed.
  await store?.getState().logout();
  await server.close();
});

/** Waits until the store shows something, as a player would. */
function seen(shows: (game: GameState) => unknown) {
  return new Promise<GameState>((done, fail) => {
    const stop = store.subscribe((game) => look(game));
    const timer = setTimeout(() => {
      stop();
      fail(new Error(`Never seen: ${shows}; toast: ${store.getState().toast?.text}`));
    }, PATIENCE_MS);
    const look = (game: GameState) => {
      if (!shows(game)) return;
      clearTimeout(timer);
      stop();
      done(game);
    };
    // The state may fit already, and subscribe reports just later changes. The call stands last
    // because look needs both stop and timer.
    look(store.getState());
  });
}

test("the app's store plays on it, without any screen", async () => {
  // Kept as a function and called anew each time, since a stored state would soon be out of date.
  const game = store.getState;
  await game().playAsGuest();
  await game().preloadWorld();
  await seen(({ connected, worldLoaded }) => connected && worldLoaded);

  expect(await game().build("barracks")).toBe(true);
  await client.dev("clock", { ms: 60_000 });
  await seen(({ me }) => me?.buildings.barracks === 1);
  expect(await game().train("recruit", 60)).toBe(true);
  await client.dev("clock", { ms: 600_000 });
  await seen(({ me }) => me?.troops.recruit === 60);
  await client.dev("babies", { home: { recruit: 250 } });

  const found = await game().searchWorld("monster", 1);
  const [monster] = found!;
  const troops = { ...emptyTroops(), recruit: 250 };
  const heroIds = [game().me!.heroes[0].id];
  expect(await game().sendMarch(monster.id, troops, heroIds)).toBe(true);
  const { marches } = await seen(({ marches: all }) => Object.keys(all).length > 0);
  const [trip] = Object.values(marches);
  // Moves the clock by exactly the length of the way there, so the babies arrive and the fight
  // takes place.
  await client.dev("clock", { ms: trip.phaseEndsAt - trip.phaseStartedAt });
  const { reports } = await seen(({ reports: all }) => all.length > 0);
  expect(reports[0].body).toMatchObject({ type: "battle", victory: true });
  expect(game().objects[monster.id].amount).toBeLessThan(100);
  await client.dev("clock", { ms: 3_600_000 });
  // Both must hold: all 250 babies are home, and the trip is gone from the list.
  await seen(({ me, marches: all }) => me?.troops.recruit === 250 && !all[trip.id]);

  await client.dev("hangup");
  // Waits for the break first. Otherwise the next line could be satisfied by the old connection,
  // before any reconnecting.
  await seen(({ connected }) => !connected);
  await seen(({ connected, worldLoaded, areaLoading }) => connected && worldLoaded && !areaLoading);
  expect(Object.keys(game().objects).length).toBeGreaterThan(100);

  await game().logout();
  expect(game()).toMatchObject({ token: null, me: null, objects: {} });
}, 30_000);
