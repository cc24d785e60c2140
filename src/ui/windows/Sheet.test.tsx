/*
 * Draws the sheet on a test screen and drives it through its handlers: presses, the modal's close
 * request, and the sizes and keyboard events that a phone would send. No real layout happens here,
 * so heights count only once a test has sent them.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { DeviceEventEmitter, Modal, StyleSheet } from "react-native";
import { Field } from "../controls/Field";
import { renderOnScreen } from "../testing";
import { T } from "../text/Text";
import { Sheet } from "./Sheet";

beforeEach(() => void jest.useFakeTimers());

test("the backdrop, the close mark and the back action each ask the owner once to close", () => {
  const onClose = jest.fn();
  renderOnScreen(
    <Sheet visible title="Nap time" onClose={onClose}>
      <T>Sleep well</T>
    </Sheet>,
  );
  // fireEvent climbs to the nearest ancestor with a handler, so this would fail if the press area
  // stood around the card.
  fireEvent.press(screen.getByText("Sleep well"));
  expect(onClose).not.toHaveBeenCalled();

  fireEvent.press(screen.getByTestId("backdrop"));
  fireEvent.press(screen.getByTestId("close"));
  screen.UNSAFE_getByType(Modal).props.onRequestClose();
  expect(onClose).toHaveBeenCalledTimes(3);
  // The owner left visible as it was, so three requests have closed nothing.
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
  // Until the body's own height is known it counts as 0, and nothing scrolls however tall the
  // content.
  expect(scrollsAt(900)).toBe(false);
  fireEvent(body(), "layout", { nativeEvent: { layout: { height: 200 } } });
  // With 200 points in sight, 202 is still within the allowance and 203 is past it.
  expect([202, 203].map(scrollsAt)).toEqual([false, true]);
});

test("while players type, the medal and the room of the lower bar are left to the field", () => {
  renderOnScreen(
    <Sheet visible icon={<T>a medal</T>} title="A new name" onClose={() => {}}>
      <Field value="" onChange={() => {}} />
    </Sheet>,
  );
  const roomBelow = () =>
    StyleSheet.flatten(screen.getByTestId("card backdrop").props.style).paddingBottom;
  fireEvent(screen.getByTestId("keyboard-room"), "layout", {
    nativeEvent: { layout: { height: 740 } },
  });
  expect(screen.getByText("a medal")).toBeTruthy();
  expect(roomBelow()).toBe(60);

  act(() => DeviceEventEmitter.emit("keyboardDidShow", { endCoordinates: { screenY: 480 } }));
  expect(screen.queryByText("a medal")).toBeNull();
  // 740 less 480 leaves 260 covered, so the lower inset counts as 0 and only the edge of 12
  // remains.
  expect(roomBelow()).toBe(12);
});
