/*
 * Draws real game windows and checks how they work together: the order in which they close, whose
 * toast a celebration repeats, and how long touches stay unheard. The clock is faked, so time
 * passes only where a test moves it.
 */
import { act, render, screen } from "@testing-library/react-native";
import { Text, View } from "react-native";
import { setCoachTop, useCoach } from "../coach";
import { closeWindows, GameWindow } from "./GameWindow";
import { DeafWall } from "./TouchWall";

beforeAll(() => void jest.useFakeTimers());
// The toast prints its host's name, which shows later whose toast a window draws.
beforeAll(() => setCoachTop(({ host }) => <Text>{`toast of ${host}`}</Text>));

test("windows are closed from the top down, even when they appear together", () => {
  const closed: string[] = [];
  const view = (shown: boolean) => (
    <>
      <GameWindow onClose={() => closed.push("sheet")}>
        <GameWindow onClose={() => closed.push("dialog")} />
      </GameWindow>
      <GameWindow visible={shown} onClose={() => closed.push("popup")} />
    </>
  );
  render(view(true));
  // The owners here only note the call and hide nothing, so the sheet and the dialog are still
  // open for the second round.
  closeWindows();
  expect(closed).toEqual(["popup", "dialog", "sheet"]);

  closed.length = 0;
  screen.rerender(view(false));
  closeWindows();
  expect(closed).toEqual(["dialog", "sheet"]);

  screen.unmount();
  closed.length = 0;
  closeWindows();
  expect(closed).toEqual([]);
});

test("a celebration shows the toast of the window beneath", () => {
  const reward = <GameWindow celebration onClose={() => {}} />;
  render(<View>{reward}</View>);
  expect(screen.getByText("toast of root")).toBeTruthy();

  screen.rerender(
    <View>
      <GameWindow onClose={() => {}} />
      {reward}
    </View>,
  );
  // The host after the first is the sheet's. Its toast appears twice, once in the sheet and once
  // in the celebration above.
  const [, sheet] = useCoach.getState().hosts;
  expect(screen.getAllByText(`toast of ${sheet}`)).toHaveLength(2);
});

test("for a moment nobody hears a touch after a window has opened or closed, but for a celebration", () => {
  const walls = () => screen.queryAllByTestId("deaf").length;
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const view = (sheet: boolean, reward: boolean) => (
    <>
      <DeafWall />
      {sheet && <GameWindow onClose={() => {}} />}
      <GameWindow celebration visible={reward} onClose={() => {}} />
    </>
  );
  render(view(false, false));
  wait(300);

  screen.rerender(view(true, false));
  wait(299);
  // One wall is the page's, the other the sheet's.
  expect(walls()).toBe(2);
  wait(1);
  expect(walls()).toBe(0);

  screen.rerender(view(true, true));
  // Still two: the celebration makes the walls beneath it stand again but has none itself.
  expect(walls()).toBe(2);
  wait(200);
  screen.rerender(view(false, false));
  wait(299);
  // The sheet took its wall along. The page's still stands 499 ms after the opening, because the
  // closing 200 ms in began a new span of 300.
  expect(walls()).toBe(1);
  wait(1);
  expect(walls()).toBe(0);
});
