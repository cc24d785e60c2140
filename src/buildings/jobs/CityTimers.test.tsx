/*
 * Drives the timers button and its panel through the real game store, with only openPlace mocked.
 * Each test sets the player's queues, opens the panel and presses what a row offers. The player
 * starts with no job of the test's own, so each test adds just the queue it needs.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import { emptyTroops } from "@/rules";
import { renderOnScreen } from "@/ui/testing";
import { openPlace } from "@/ui/ways/places";
import { CityTimersButton } from "./CityTimers";

jest.mock("@/ui/ways/places");

const minutesLeft = (minutes: number) => ({
  startedAt: Date.now(),
  completesAt: Date.now() + minutes * 60_000,
});

const idler = () => examplePlayer({ research: { freeSpeed1: 5 }, injured: emptyTroops() });

beforeEach(() => {
  // The fake clock must run before a test calls minutesLeft, since that reads Date.now, and
  // advancing the timers then moves the same clock.
  jest.useFakeTimers();
  useGame.setState({ me: idler(), buildingRequest: null });
});

function openPanel() {
  renderOnScreen(<CityTimersButton />);
  fireEvent.press(screen.getByTestId("timers"));
}

test("a row closes the panel and shows the building in the City", () => {
  openPanel();
  fireEvent.press(screen.getAllByLabelText("Start")[0]);
  expect(screen.queryByText("CITY TIMERS")).toBeNull();
  expect(openPlace).toHaveBeenCalledWith({ building: "barracks" }, undefined);
});

test("a job ends for free, and once, as soon as few enough minutes are left", () => {
  // This promise never settles, so the first press stays in progress and the second one must be
  // ignored.
  const finishFree = jest.fn(() => new Promise<boolean>(() => {}));
  const buildQueue = { building: "mill", toLevel: 5, ...minutesLeft(6) } as const;
  useGame.setState({ finishFree, me: { ...idler(), buildQueue } });
  openPanel();
  expect(screen.queryByText("FREE")).toBeNull();

  // Of the 6 minutes, 4 minutes 59 seconds are left, which is now few enough to end the job for
  // free.
  act(() => void jest.advanceTimersByTime(61_000));
  fireEvent.press(screen.getByText("FREE"));
  fireEvent.press(screen.getByText("FREE"));
  expect(finishFree.mock.calls).toEqual([["build"]]);
});

test("the speedup sheet opens over the panel and goes with its job", () => {
  const trainQueue = { troop: "recruit", count: 20, ...minutesLeft(2) } as const;
  useGame.setState({ me: { ...idler(), trainQueue } });
  openPanel();
  fireEvent.press(screen.getByLabelText("Speed up"));
  expect(screen.getByText("Speed up")).toBeTruthy();
  // Replacing the player by one without a training job stands for the job's end while the sheet is
  // open.
  act(() => useGame.setState({ me: idler() }));
  expect(screen.queryByText("Speed up")).toBeNull();
  expect(screen.getByText("Training Camp is idle")).toBeTruthy();
});
