/*
 * Draws the live hooks in a tiny component and compares what they yield on each render. `draw`
 * starts the app, loads the modules after that, and returns handles that move fake time, switch
 * the app state or freeze the component. Each handle runs inside `act`, so its renders and effects
 * are done before the next assertion.
 */
import type { ReactTestRenderer } from "react-test-renderer";
import { examplePlayer } from "./examplePlayer";
import { phone, startApp } from "./fakes";
import type { PlayerState } from "./records/player";

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

/** Draws a component that calls the hooks, and keeps what they yield for each picture. */
function draw<Value>(
  read: (live: typeof import("./live")) => Value,
  me?: () => Partial<PlayerState>,
) {
  startApp();
  // Hooks fail when a second copy of React is loaded, so React, the renderer and the hooks are all
  // required here, after `startApp`.
  const { useGame } = jest.requireActual<typeof import("./game")>("./game");
  // `me` is a function so that its `Date.now()` is read after `startApp`; `pictures[0]` already
  // has the player.
  if (me) useGame.setState({ me: examplePlayer(me()) });
  const live = jest.requireActual<typeof import("./live")>("./live");
  const { act, createElement } = jest.requireActual<typeof import("react")>("react");
  const { create } =
    jest.requireActual<typeof import("react-test-renderer")>("react-test-renderer");
  const pictures: Value[] = [];
  const Picture = () => {
    pictures.push(read(live));
    return null;
  };
  // the renderer says that it is deprecated; its successor needs a phone
  const quiet = jest.spyOn(console, "error").mockImplementation(() => {});
  const { Freeze } = jest.requireActual<typeof import("react-freeze")>("react-freeze");
  // Freezing suspends the child: its layout effects are cleaned up, but its state stays.
  const tab = (freeze: boolean) =>
    createElement(Freeze, { freeze, children: createElement(Picture) });
  let drawn: ReactTestRenderer | undefined;
  act(() => {
    drawn = create(tab(false));
  });
  quiet.mockRestore();
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const show = (state: string) => act(() => void phone.show(state));
  const rest = (rests: boolean) => act(() => drawn?.update(tab(rests)));
  return { pictures, pass, show, rest, leave: () => act(() => drawn?.unmount()) };
}

test("time stands still in the background and is right at once afterwards", () => {
  const { pictures, pass, show, leave } = draw(({ useNow }) => useNow(1000));
  const start = pictures[0];
  // From a start 300 ms past a full second, ticks come after 700 and 1700 ms. One `act` covers
  // both, so only start + 1700 is drawn.
  pass(2000);
  // ticks with all others that count seconds
  expect(pictures).toEqual([start, start + 2000 - (start % 1000)]);
  show("background");
  const before = pictures.length;
  pass(600_000);
  expect(pictures).toHaveLength(before);
  show("active");
  // Setting state during a render makes React render again at once, so the set drops repeats of
  // the same time.
  expect(new Set(pictures.slice(before))).toEqual(new Set([start + 602_000]));
  leave();
  expect(jest.getTimerCount()).toBe(0);
});

test("a slow clock that rested with its tab is right on the return", () => {
  const { pictures, pass, rest } = draw(({ useNow }) => useNow(60_000));
  const start = pictures[0];
  const toNextStep = 60_000 - (start % 60_000);
  pass(toNextStep);
  rest(true);
  pass(20_000);
  rest(false);
  pass(1);
  // Precision -1 tolerates less than 5 ms. Without the catch-up timer the old time would stand for
  // another 40 seconds.
  expect(pictures.at(-1)).toBeCloseTo(start + toNextStep + 20_000, -1);
});

test("what ended while the phone slept is over on the return", () => {
  const end = Date.now() + 600_000;
  const { pictures, pass, show } = draw(({ useBefore }) => useBefore(end));
  expect(pictures).toEqual([true]);
  show("background");
  // without its timers
  jest.setSystemTime(end + 1);
  show("active");
  pass(1);
  expect(pictures.at(-1)).toBe(false);
});

test("resources and milk grow with the game's speed; only the milk's rate includes it", () => {
  const { pictures, pass } = draw(
    ({ useLiveBrew, useLiveResources }) => ({ made: useLiveResources(), milk: useLiveBrew() }),
    () => ({
      buildings: { keep: 1, mill: 1 },
      resources: { food: 10, ore: 5, gold: 1, gems: 2 },
      ...{ resourcesAt: Date.now() + 1000, gameSpeed: 2 },
      ...{ brew: 90, brewAt: Date.now(), brewCap: 100, brewPerHour: 60 },
    }),
  );
  expect(pictures[0].made?.resources.food).toBe(10);
  expect(pictures[0].milk).toMatchObject({ cap: 100, perHour: 120 });
  pass(3_600_000);
  const { made, milk } = pictures[pictures.length - 1];
  expect(made?.resources.food).toBeCloseTo(10 + 2 * (made?.perHour.food ?? 0), -1);
  expect(made?.resources).toMatchObject({ ore: 5, gold: 1, gems: 2 });
  // 90 plus 120 per hour reaches the cap after five minutes and stays there.
  expect(milk?.brew).toBe(100);
});

test("signed out, there is nothing live, and no lesson counts", () => {
  const { pictures } = draw(({ useLiveResources, useLiveBrew, useResearch }) => [
    useLiveResources(),
    useLiveBrew(),
    useResearch().gatherLevel,
  ]);
  expect(pictures[0]).toEqual([null, null, 1]);
});
