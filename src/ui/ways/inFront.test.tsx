/*
 * Draws a screen in front, then takes its focus away: only that change may dismiss the keyboard,
 * and just once.
 */
import { render } from "@testing-library/react-native";
import { Keyboard } from "react-native";
import { TestScreen } from "../testing";

test("the keyboard goes with the screen on which it was opened", () => {
  const dismiss = jest.spyOn(Keyboard, "dismiss");
  const { rerender } = render(<TestScreen />);
  expect(dismiss).not.toHaveBeenCalled();
  rerender(<TestScreen focused={false} />);
  expect(dismiss).toHaveBeenCalledTimes(1);
});
