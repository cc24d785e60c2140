/*
 * Tests the lab screen as a player meets it: opening a branch, starting a lesson, running short,
 * arriving by a route and going back. The real components run against the game store, which each
 * test fills with an example player, while route parameters, haptics and the back key are
 * replaced. The chart needs a layout event by hand before its lessons can be pressed.
 */
import { act, fireEvent, screen, within } from "@testing-library/react-native";
import { BackHandler } from "react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import { useCoach } from "@/ui/coach";
import { renderOnScreen, TestScreen } from "@/ui/testing";
import { UniversityScreen } from "./UniversityScreen";

jest.mock("@/client/phone/haptics");

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outer variables only if
 * their names begin with `mock`. The hook reads this one on each call, so a test can set it just
 * before rendering.
 */
let mockParams: { lesson?: string | string[] } = {};
jest.mock("expo-router", () => ({
  ...jest.requireActual("expo-router"),
  useLocalSearchParams: () => mockParams,
}));

/**
 * The async `act` also lets promises started by the press settle before the test goes on.
 */
const press = (element: Parameters<typeof fireEvent.press>[0]) =>
  act(async () => void fireEvent.press(element));

/** A lab in which Crawler lessons may be learned. */
const setPlayer = (changes = {}) =>
  useGame.setState({
    me: examplePlayer({
      buildings: { keep: 6, university: 4 },
      research: { marchCap1: 5 },
      ...changes,
    }),
  });
const job = (research: string) => ({
  research,
  toLevel: 1,
  startedAt: Date.now(),
  completesAt: Date.now() + 600_000,
});

// Parameters and store outlive a single test, so both are set anew here. The fake timers hold the
// clock still, which makes exact countdown texts possible.
beforeEach(() => {
  jest.useFakeTimers();
  mockParams = {};
  setPlayer();
});

/** The chart draws its lessons once it knows its width. */
const layOut = () =>
  fireEvent(screen.getByTestId("chart"), "layout", {
    nativeEvent: { layout: { x: 0, y: 0, width: 330, height: 900 } },
  });

test("a lesson is learned from its place in the chart", async () => {
  // Replaced by the promise's `resolve` once `research` is called, so the test decides how long
  // the request stays open.
  let answer = (_done: boolean) => {};
  const research = jest.fn(() => new Promise<boolean>((resolve) => (answer = resolve)));
  useGame.setState({ research });
  renderOnScreen(<UniversityScreen />);
  await press(screen.getByTestId("branch:army"));
  layOut();
  await press(screen.getByTestId("skill:t1Strength"));
  expect(useCoach.getState().spots.some(({ id }) => id === "research:start")).toBe(true);

  // Two presses while the request is still open must lead to a single call.
  await press(screen.getByTestId("research"));
  await press(screen.getByTestId("research"));
  expect(research.mock.calls).toEqual([["t1Strength"]]);
  await act(async () => answer(true));
  // The mocked action changes no state, so the queue is filled by hand, as an answer to the
  // request would do it.
  act(() => setPlayer({ researchQueue: job("t1Strength") }));
  expect(screen.getByText("Researching Lv 1 · 10m 00s left")).toBeTruthy();
  expect(screen.queryByText("WHAT YOU NEED:")).toBeNull();
  expect(within(screen.getByTestId("skill:t1Strength")).queryByText("0/10")).toBeNull();
});

test("missing Candy leads to more of it, and to no lesson", async () => {
  mockParams = { lesson: "t1Strength" };
  // Nothing is left to pay with, yet the button stays pressable: it must open the refill popup
  // instead of starting the lesson.
  setPlayer({ resources: { food: 0, ore: 0, gold: 5, gems: 0 } });
  const research = jest.fn();
  useGame.setState({ research });
  renderOnScreen(<UniversityScreen />);
  await press(screen.getByTestId("research"));
  expect(screen.getByText("REQUIRED CANDY")).toBeTruthy();
  expect(research).not.toHaveBeenCalled();
  expect(useCoach.getState().spots.find(({ id }) => id === "research:start")?.short).toBe(true);
});

// Of a list only the first entry counts. `constructor` is inherited by every plain object, so a
// bare lookup in RESEARCH would find something; the screen must go by own keys.
test.each([
  ["a lesson", "heroTraining", "HEROES"],
  ["a list of lessons", ["grassMastery", "t1Strength"], "GRASSLAND GRIT"],
  ["an unknown lesson", "constructor", "RESEARCH LAB"],
  ["nothing", "", "RESEARCH LAB"],
])("the lab opens on %s", (_asked, lesson, title) => {
  mockParams = { lesson };
  renderOnScreen(<UniversityScreen />);
  expect(screen.getByText(title)).toBeTruthy();
});

test("the teachers' card follows the player, and takes an unknown lesson for none", () => {
  renderOnScreen(<UniversityScreen />);
  expect(screen.getByText(/^Your teachers are idle/)).toBeTruthy();
  act(() => setPlayer({ researchQueue: job("t1Strength") }));
  expect(screen.getByText("CRAWLER STRENGTH BONUS LV. 1")).toBeTruthy();
  // RESEARCH has no such lesson, so the card must return to its idle text although a job is set.
  act(() => setPlayer({ researchQueue: job("bubbleBath") }));
  expect(screen.getByText(/^Your teachers are idle/)).toBeTruthy();
});

test("the back key closes an open branch, unless another screen is in front", async () => {
  // Stands for the back handlers in force: registering adds one and `remove` deletes it, so the
  // size tells whether the screen listens.
  const keys = new Set<() => unknown>();
  jest.spyOn(BackHandler, "addEventListener").mockImplementation((_event, back) => {
    keys.add(back);
    return { remove: () => void keys.delete(back) };
  });
  const { rerender } = renderOnScreen(<UniversityScreen />);
  expect(keys.size).toBe(0);
  await press(screen.getByTestId("branch:city"));
  expect(screen.getByText("PLAYHOUSE GROWTH")).toBeTruthy();
  const [back] = keys;
  // Returning true tells React Native that the key was handled, so it does not go on to leave the
  // screen.
  act(() => expect(back()).toBe(true));
  expect(screen.getByText("RESEARCH LAB")).toBeTruthy();
  expect(keys.size).toBe(0);

  await press(screen.getByTestId("branch:city"));
  // The branch is still open here, so only the lost focus can have removed the handler.
  rerender(
    <TestScreen focused={false}>
      <UniversityScreen />
    </TestScreen>,
  );
  expect(keys.size).toBe(0);
});
