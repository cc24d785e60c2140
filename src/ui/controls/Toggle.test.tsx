/*
 * Checks that `Toggle` reports presses without changing itself, and that a disabled one reports
 * nothing.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { haptic } from "@/client/phone/haptics";
import { renderOnScreen } from "../testing";
import { Toggle } from "./Toggle";

// The automatic mock records the calls, so no real haptics run.
jest.mock("@/client/phone/haptics");

test("a press asks for the opposite, and the look waits for the owner", () => {
  const onChange = jest.fn();
  renderOnScreen(<Toggle value onChange={onChange} />);
  fireEvent.press(screen.getByRole("switch", { checked: true }));
  expect(onChange.mock.calls).toEqual([[false]]);
  expect(haptic).toHaveBeenCalledWith("select");
  // `value` was never passed anew, so the switch must still read ON after the press.
  expect(screen.getByText("ON")).toBeTruthy();
});

test("a disabled switch stays silent", () => {
  const onChange = jest.fn();
  renderOnScreen(<Toggle value={false} disabled onChange={onChange} />);
  fireEvent.press(screen.getByRole("switch"));
  expect(onChange).not.toHaveBeenCalled();
});
