import { fireEvent, screen } from "@testing-library/react-native";
import { Modal } from "react-native";
import { cardHeight, Sheet } from "./Sheet";
import { T } from "./Text";
import { renderOnScreen } from "./testing";

test.each([
  { window: 640, insets: 88, medal: true, height: 476 },
  { window: 640, insets: 88, medal: false, height: 486.4 },
  { window: 900, insets: 48, medal: false, height: 684 },
])("a card in a window of $window points, medal: $medal", ({ window, insets, medal, height }) => {
  expect(cardHeight(window, insets, medal)).toBeCloseTo(height);
});

test("the backdrop, the close mark and the back action each ask the owner once to close", () => {
  const onClose = jest.fn();
  renderOnScreen(
    <Sheet visible title="Nap time" onClose={onClose}>
      <T>Sleep well</T>
    </Sheet>,
  );
  fireEvent.press(screen.getByText("Sleep well"));
  expect(onClose).not.toHaveBeenCalled();

  fireEvent.press(screen.getByTestId("backdrop"));
  fireEvent.press(screen.getByTestId("close"));
  screen.UNSAFE_getByType(Modal).props.onRequestClose();
  expect(onClose).toHaveBeenCalledTimes(3);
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
  expect(scrollsAt(900)).toBe(false);
  fireEvent(body(), "layout", { nativeEvent: { layout: { height: 200 } } });
  expect([202, 203].map(scrollsAt)).toEqual([false, true]);
});
