/*
 * Runs Typewriter on fake timers, part of the way and then to its end.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { renderOnScreen } from "@/ui/testing";
import { Typewriter } from "./Typewriter";

test("words type themselves out, signs that belong together at once, and a tap ends it", () => {
  jest.useFakeTimers();
  renderOnScreen(<Typewriter text="🏋️‍♀️ab and more" size={16} />);
  // Two ticks of 22 ms bring two characters each: the whole emoji, a, b and the space.
  act(() => void jest.advanceTimersByTime(44));
  const typed = screen.getByText(/ab/);
  expect(typed).toHaveTextContent(/ab$/);
  fireEvent.press(typed);
  expect(screen.getByText(/and more$/)).toBeTruthy();
});
