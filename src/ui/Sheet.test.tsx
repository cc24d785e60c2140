/*
 * Checks the sheet from outside: which touches reach the owner's `onClose`, and when the body may
 * scroll. Time and layout are driven by hand, through fake timers and fired events.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { Modal } from "react-native";
import { Sheet } from "./Sheet";
import { T } from "./Text";
import { renderOnScreen } from "./testing";

beforeEach(() => void jest.useFakeTimers());

test("the backdrop, the close mark and the back action each ask the owner once to close", () => {
  const onClose = jest.fn();
  renderOnScreen(
    <Sheet visible title="Nap time" onClose={onClose}>
      <T>Sleep well</T>
    </Sheet>,
  );
  fireEvent.press(screen.getByText("Sleep well"));
  expect(onClose).not.toHaveBeenCalled();

  // the second half of the double tap that opened the sheet
  fireEvent.press(screen.getByTestId("backdrop"));
  expect(onClose).not.toHaveBeenCalled();

  // Once this time has passed, the same press on the backdrop counts.
  jest.advanceTimersByTime(300);
  fireEvent.press(screen.getByTestId("backdrop"));
  fireEvent.press(screen.getByTestId("close"));
  screen.UNSAFE_getByType(Modal).props.onRequestClose();
  expect(onClose).toHaveBeenCalledTimes(3);
  // The owner left `visible` set, so three requests have closed nothing.
  expect(screen.getByText("Sleep well")).toBeTruthy();
});

test("the body scrolls once its content is more than 2 points too tall", () => {
  renderOnScreen(
    <Sheet visible title="Nap time" onClose={() => {}}>
      <T>Sleep well</T>
    </Sheet>,
  );
  const body = () => screen.getByTestId("card body");
  const scrollsAt = (height: number) => {
    fireEvent(body(), "contentSizeChange", 300, height);
    return body().props.scrollEnabled;
  };
  // No height has been laid out yet, so even 900 does not scroll.
  expect(scrollsAt(900)).toBe(false);
  fireEvent(body(), "layout", { nativeEvent: { layout: { height: 200 } } });
  // With 200 visible, 202 is within the tolerance and 203 is beyond it.
  expect([202, 203].map(scrollsAt)).toEqual([false, true]);
});
