/*
 * Drives the speedup sheet and button through presses against the game store, with store actions
 * and the router mocked where a test needs their calls. Each test puts its own player into the
 * store, mostly through `build`, before it renders. From there fake time, a second `build` or a
 * press changes what is shown, and the test reads the texts and labels again.
 */
import { act, fireEvent, screen, within } from "@testing-library/react-native";
import { router } from "expo-router";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import { CoachSpot } from "@/ui/coach";
import { renderOnScreen } from "@/ui/testing";
import { SpeedupButton, SpeedupSheet } from "./speedups";

jest.mock("@/client/phone/haptics");

const MINUTE = 60_000;
/** Clocks tick on whole seconds. */
const TICK = 1000;
/**
 * Level 5 of this lesson makes the last 5 minutes free, so the build jobs that use it start at 6
 * minutes, just outside that window.
 */
const napper = { freeSpeed1: 5 };

/** A player whose builders need so many minutes more. */
function build(minutes: number, changes = {}) {
  const now = Date.now();
  const buildQueue = {
    building: "mill",
    toLevel: 5,
    startedAt: now,
    completesAt: now + minutes * MINUTE,
  } as const;
  // `setState` merges, so a mocked `useItem` or `finishFree` set before this call stays in place.
  useGame.setState({ me: examplePlayer({ buildQueue, ...changes }) });
}

beforeEach(() => void jest.useFakeTimers());

/**
 * The async `act` also lets promises started by the press settle before the test goes on.
 */
const press = (element: Parameters<typeof fireEvent.press>[0]) =>
  act(async () => void fireEvent.press(element));

test("speedups are used one by one or as many as fit", async () => {
  // `answer` is swapped for the promise's own `resolve`, so the test decides how long the button
  // stays busy.
  let answer = (_: boolean) => {};
  const useItem = jest.fn(() => new Promise<boolean>((resolve) => (answer = resolve)));
  useGame.setState({ useItem });
  // Two hours take 120 of the 150 minutes and a third would need 180, so the sheet offers ×2
  // although 5 are owned.
  build(150, { items: { speedBuild1h: 5, speedAny5m: 1 } });
  renderOnScreen(<SpeedupSheet queue="build" onClose={() => {}} />);

  const hours = within(screen.getByTestId("speedup:speedBuild1h"));
  await press(hours.getByText("×2"));
  expect(useItem).toHaveBeenCalledWith("speedBuild1h", { count: 2, queue: "build" });
  expect(hours.queryByText("×2")).toBeNull();
  await act(async () => answer(false));
  expect(hours.getByText("×2")).toBeTruthy();

  await press(within(screen.getByTestId("speedup:speedAny5m")).getByText("Use"));
  expect(useItem).toHaveBeenLastCalledWith("speedAny5m", { count: 1, queue: "build" });
});

test("the guide points at the first speedup that is left", () => {
  build(150, { items: { speedBuild1h: 1, speedAny5m: 1 } });
  renderOnScreen(<SpeedupSheet queue="build" onClose={() => {}} />);
  // The hour speedup is used up here, but its row stays mounted for a while as it leaves. Hidden
  // elements have to be included to find it, and the guide must already have moved on to the next
  // row.
  act(() => build(150, { items: { speedAny5m: 1 } }));
  const [spent, left] = screen.getAllByTestId(/^speedup:/, { includeHiddenElements: true });
  expect(within(spent).UNSAFE_queryByType(CoachSpot)).toBeNull();
  expect(within(left).UNSAFE_queryByType(CoachSpot)).not.toBeNull();
});

test("the free finish waits for its minutes", () => {
  build(6, { research: napper, items: {} });
  renderOnScreen(<SpeedupSheet queue="build" onClose={() => {}} />);
  expect(screen.getByText("Free once 5 min or less are left")).toBeTruthy();
  expect(screen.getByLabelText("FREE")).toBeDisabled();
  expect(screen.getByText(/^You have no speedups for a building upgrade/)).toBeTruthy();

  // 6 minutes less 1 minute and 1 second leaves 4:59, which is inside the free 5 minutes.
  act(() => void jest.advanceTimersByTime(MINUTE + TICK));
  expect(screen.getByText("Quick Nap finishes it for free!")).toBeTruthy();
  expect(screen.getByLabelText("FREE")).toBeEnabled();
  expect(screen.queryByText(/^You have no speedups/)).toBeNull();
});

test("the way to the bag closes the sheet first", () => {
  const steps: unknown[] = [];
  // The close and the navigation go into one list, so their order is checked too.
  jest.spyOn(router, "navigate").mockImplementation((href) => void steps.push(href));
  build(6);
  renderOnScreen(<SpeedupSheet queue="build" onClose={() => steps.push("closed")} />);
  fireEvent.press(screen.getByLabelText("Buy speedups in your bag"));
  expect(steps).toEqual(["closed", { pathname: "/items", params: { pocket: "speedups" } }]);
});

test("a button offers the sheet, and the free finish once it can", async () => {
  const finishFree = jest.fn(async () => true);
  useGame.setState({ finishFree });
  build(6, { research: napper });
  renderOnScreen(<SpeedupButton queue="build" />);
  fireEvent.press(screen.getByLabelText("SPEEDUP"));
  expect(screen.getByText("Speed up")).toBeTruthy();
  fireEvent.press(screen.getByTestId("close"));

  act(() => void jest.advanceTimersByTime(MINUTE + TICK));
  await press(screen.getByLabelText("FREE"));
  expect(finishFree).toHaveBeenCalledWith("build");
});

test("a growing hero never ends for free", () => {
  // One second is left, well within the free minutes, yet the label must stay SPEEDUP.
  const hero = { ...examplePlayer().heroes[0], evolveUntil: Date.now() + 1000 };
  useGame.setState({ me: examplePlayer({ research: napper, heroes: [hero] }) });
  renderOnScreen(<SpeedupButton queue="hero" />);
  expect(screen.getByLabelText("SPEEDUP")).toBeTruthy();
});
