/*
 * Mounts a bare component around `useAnswer` and checks which reply, error and loading state it
 * yields while requests succeed, fail or overtake each other. `open` signs in, draws the component
 * and returns handles that answer requests, change props or let time pass. A request stays open
 * until a test answers or loses it, so the order of those calls is what each test is about.
 */
import { pass, player, server, settle, signIn, startApp } from "./fakes";

// React expects this flag wherever `act` is used and warns without it.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

/** A screen that shows what stands under a path. */
async function open(first: string) {
  const game = startApp();
  await signIn(game, player(1));
  // Hooks work only if the hook and the renderer share one copy of React, so these modules are
  // loaded together, once the app has started.
  const { useAnswer } = jest.requireActual<typeof import("./useAnswer")>("./useAnswer");
  const { act, createElement } = jest.requireActual<typeof import("react")>("react");
  const { create } =
    jest.requireActual<typeof import("react-test-renderer")>("react-test-renderer");
  let shown = { reply: null as string | null, status: undefined as number | undefined };
  let answer = {} as ReturnType<typeof useAnswer<string>>;
  // Draws nothing; each render copies the hook's latest result into the outer variables, where the
  // handles read it.
  const Screen = ({ path, turn }: { path: string; turn?: number }) => {
    answer = useAnswer<string>(path, turn);
    shown = { reply: answer.reply, status: answer.error?.status };
    return null;
  };
  // Errors are silenced for the first drawing only, so later ones still reach the console.
  const quiet = jest.spyOn(console, "error").mockImplementation(() => {});
  const drawn = await act(async () => create(createElement(Screen, { path: first })));
  quiet.mockRestore();
  return {
    shown: () => shown,
    answered: () => answer,
    askAgain: () => act(async () => answer.askAgain()),
    replace: (reply: string) => act(async () => answer.replace(reply)),
    // Updates the mounted component instead of making a new one, so the hook keeps its state
    // across a change of path or turn.
    turn: (path: string, turn?: number) =>
      act(async () => drawn.update(createElement(Screen, { path, turn }))),
    answer: (path: string, reply: unknown, status?: number) =>
      act(async () => {
        await server.answer(`GET ${path}`, reply, status);
        await settle();
      }),
    answerWithPage: (path: string) =>
      act(async () => {
        server.take(`GET ${path}`).end(200, undefined);
        await settle();
      }),
    lose: (path: string) => act(() => server.loseConnection(`GET ${path}`)),
    wait: (ms: number) => act(() => pass(ms)),
    renew: () =>
      act(async () => {
        await server.answer("POST /auth/device", { token: "t2", state: player(1) });
      }),
  };
}

test("the last answer stays while the next one is fetched, and when it fails", async () => {
  const screen = await open("/events");
  expect(screen.shown()).toEqual({ reply: null, status: undefined });
  await screen.answer("/events", "first");
  // The path is the same and only the turn differs: that alone asks again, and the old reply stays
  // meanwhile.
  await screen.turn("/events", 2);
  expect(screen.shown()).toEqual({ reply: "first", status: undefined });
  await screen.answer("/events", {}, 500);
  expect(screen.shown()).toEqual({ reply: "first", status: 500 });
  // what belongs to another path is gone at once
  await screen.turn("/rankings");
  expect(screen.shown()).toEqual({ reply: null, status: undefined });
  await screen.answer("/rankings", {}, 404);
  expect(screen.shown()).toEqual({ reply: null, status: 404 });
});

test("what a bad line keeps away comes by itself, and fails but once for the screen", async () => {
  const screen = await open("/events");
  await screen.lose("/events");
  // Status 0 stands for a lost connection, where no HTTP status ever came.
  expect(screen.shown()).toEqual({ reply: null, status: 0 });
  // After a loss `/me` is asked first. As it is lost too, `/events` is not tried, and no request
  // is open until a second has passed.
  await screen.lose("/me");
  expect(server.names()).toEqual([]);
  await screen.wait(1000);
  await screen.answer("/me", player(1));
  await screen.answer("/events", {}, 502);
  // The 502 came to a repeated attempt, so the screen is not told of a second failure.
  expect(screen.shown()).toEqual({ reply: null, status: undefined });
  await screen.wait(1000);
  await screen.answer("/me", player(1));
  await screen.answer("/events", "there");
  expect(screen.shown()).toEqual({ reply: "there", status: undefined });
  // A whole minute without a request shows that the repeating ends with the first good answer.
  await screen.wait(60_000);
  expect(server.names()).toEqual([]);
});

test("a page that is no JSON is no answer, and the true one comes by itself", async () => {
  const screen = await open("/buddies");
  await screen.answerWithPage("/buddies");
  expect(screen.answered().error?.message).toMatch("strange answer");
  await screen.answer("/me", player(1));
  // An empty object is still JSON and so counts as a true answer, unlike the page before it.
  await screen.answer("/buddies", {});
  expect(screen.answered()).toMatchObject({ reply: {}, error: null });
});

test("a refused token is no failure while the session is renewed", async () => {
  const screen = await open("/events");
  await screen.answer("/events", "first");
  await screen.askAgain();
  await screen.answer("/events", { error: "Please sign in again" }, 401);
  // The 401 leaves the old reply standing and the hook loading; once the session is renewed,
  // `/events` is asked again without a call from the screen.
  expect(screen.answered()).toMatchObject({ reply: "first", error: null, loading: true });
  await screen.renew();
  await screen.answer("/events", "second");
  expect(screen.answered()).toMatchObject({ reply: "second", loading: false });
});

test("what an action answers counts more than what was asked before it", async () => {
  const screen = await open("/crib");
  await screen.answer("/crib", "three stars wait");
  await screen.askAgain();
  expect(screen.answered().loading).toBe(true);
  // The request from `askAgain` is still open here. Replacing the reply ends the loading at once,
  // and the late answer below must not bring back the older state.
  await screen.replace("none wait");
  expect(screen.answered().loading).toBe(false);
  await screen.answer("/crib", "three stars wait");
  expect(screen.shown().reply).toBe("none wait");
  // Only the overtaken request is ignored; one asked after the replacement counts again.
  await screen.askAgain();
  await screen.answer("/crib", "one waits");
  expect(screen.shown().reply).toBe("one waits");
  expect(screen.answered().loading).toBe(false);
});
