/*
 * Plays the intro on fake timers to check when, and how often, it reports its end.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Image } from "react-native";
import { StudioIntro } from "./StudioIntro";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test("a logo that never loads holds the game up for four seconds, however often the app is drawn", () => {
  const onDone = jest.fn();
  // The arrow is new at each draw, so a wait that began again with a changed `onDone` would be
  // caught.
  render(<StudioIntro onDone={() => onDone()} />);
  pass(3000);
  screen.rerender(<StudioIntro onDone={() => onDone()} />);
  // Brings the clock to 6149 ms, one short of the 4000 of waiting and 2150 of intro.
  pass(1000 + 2149);
  expect(onDone).not.toHaveBeenCalled();
  pass(1);
  expect(onDone).toHaveBeenCalledTimes(1);
});

test("the loaded logo starts the intro, and a tap ends it", () => {
  const onDone = jest.fn();
  render(<StudioIntro onDone={onDone} />);
  fireEvent(screen.UNSAFE_getByType(Image), "load");
  pass(2000);
  fireEvent.press(screen.getByTestId("studio-intro"));
  expect(onDone).toHaveBeenCalledTimes(1);
  // Unmounting must clear the end timer, or it would call `onDone` a second time.
  screen.unmount();
  pass(5000);
  expect(onDone).toHaveBeenCalledTimes(1);
});
