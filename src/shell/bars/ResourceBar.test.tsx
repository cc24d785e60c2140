/*
 * Renders the header against the real game store and changes that store between checks, so the
 * tests also cover redrawing. Sheets and popups open for real, while places are mocked and only
 * recorded. The last test mounts two headers at once, as the tabs do, and follows the shared
 * reward target from one to the other.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import type { PlayerState } from "@/client/records/player";
import { rewardTarget } from "@/ui/rewards/RewardPops";
import { renderOnScreen, TestScreen } from "@/ui/testing";
import { openPlace } from "@/ui/ways/places";
import { ResourceBar } from "./ResourceBar";

jest.mock("@/ui/ways/places");

/**
 * Replaces the whole player, so values from an earlier call do not linger. Power is always set,
 * since the header draws nothing without it, and no letters are waiting unless a test says so.
 */
const play = (me: Partial<PlayerState> = {}) =>
  act(() =>
    useGame.setState({ connected: true, me: examplePlayer({ power: 0, unreadLetters: 0, ...me }) }),
  );
beforeEach(() => {
  jest.useFakeTimers();
  play();
});
afterEach(() => jest.useRealTimers());

test("letters and a lost connection show on the avatar", () => {
  renderOnScreen(<ResourceBar />);
  expect(screen.queryByTestId("badge")).toBeNull();
  expect(screen.queryByTestId("offline")).toBeNull();
  play({ unreadLetters: 99 });
  expect(screen.getByText("99")).toBeTruthy();
  // 99 is the last number written out; one more turns into 99+.
  play({ unreadLetters: 100 });
  expect(screen.getByText("99+")).toBeTruthy();
  act(() => useGame.setState({ connected: false }));
  expect(screen.getByTestId("offline")).toBeTruthy();
});

test("milk above the cap is golden and counts in whole drops", () => {
  play({ brew: 1200, brewCap: 1200 });
  renderOnScreen(<ResourceBar />);
  expect(screen.getByText("1,200/1,200")).toHaveStyle({ color: "#ff9bd2" });
  // 1200.9 is cut to 1,200, not rounded up to 1,201. It is above the cap of 1,000 and so golden,
  // while 1,200 of 1,200 above is exactly full and keeps its pink.
  play({ brew: 1200.9, brewCap: 1000 });
  expect(screen.getByText("1,200/1,000")).toHaveStyle({ color: "#ffc83d" });
});

test("each pill opens its own window, and Sparkles lead to the shop", () => {
  play({ resources: { food: 3000, ore: 0, gold: 0, gems: 5000 } });
  renderOnScreen(<ResourceBar />);
  // Four pills but three bars: Sparkles cannot be taken by raiders and have none.
  expect(screen.getAllByTestId("safe")).toHaveLength(3);

  fireEvent.press(screen.getByTestId("resource:ore"));
  expect(screen.getByText("RESOURCES")).toBeTruthy();
  fireEvent.press(screen.getByLabelText("Close"));
  expect(screen.queryByText("RESOURCES")).toBeNull();

  fireEvent.press(screen.getByTestId("resource:gems"));
  expect(screen.getByText("5,000")).toBeTruthy();
  fireEvent.press(screen.getByLabelText("Get sparkles in the Shop"));
  expect(openPlace).toHaveBeenCalledWith("shop", { tab: "limited" });
});

test("rewards land in the bar of the tab in front", () => {
  // Both tabs stay mounted with the same keys, so a rerender changes only which one has the focus.
  const tabs = (front: string) =>
    ["city", "map"].map((tab) => (
      <TestScreen key={tab} focused={tab === front}>
        <ResourceBar />
      </TestScreen>
    ));
  renderOnScreen(<>{tabs("city")}</>);
  const city = rewardTarget.view;
  expect(city).not.toBeNull();
  screen.rerender(<>{tabs("map")}</>);
  const map = rewardTarget.view;
  expect(map).not.toBe(city);
  // Coming back mounts nothing anew, so the target must follow the focus and not the mounting.
  screen.rerender(<>{tabs("city")}</>);
  expect(rewardTarget.view).toBe(city);

  // the Map's bar goes without taking the City's along
  screen.rerender(<>{tabs("city").slice(0, 1)}</>);
  // With the City in front, the target belongs to its bar, and the cleanup of the Map's bar must
  // leave it alone.
  expect(rewardTarget.view).toBe(city);
  screen.unmount();
  expect(rewardTarget.view).toBeNull();
});
