/*
 * Feeds a layout height and keyboard events to the room by hand and reads the bottom padding that
 * follows. The layout has to come first, as the padding is that height less the keyboard's top.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { DeviceEventEmitter, StyleSheet, Text } from "react-native";
import { KeyboardRoom } from "./KeyboardRoom";

test("the content stands above the keyboard, and has the whole screen again after it", () => {
  render(
    <KeyboardRoom>
      <Text>name</Text>
    </KeyboardRoom>,
  );
  const room = screen.getByTestId("keyboard-room");
  const covered = () => StyleSheet.flatten(room.props.style).paddingBottom;
  fireEvent(room, "layout", { nativeEvent: { layout: { height: 800 } } });
  expect(covered()).toBe(0);

  act(() => DeviceEventEmitter.emit("keyboardDidShow", { endCoordinates: { screenY: 500 } }));
  expect(covered()).toBe(300);

  // Android names the height between its bars as the keyboard's place
  act(() => DeviceEventEmitter.emit("keyboardDidHide", { endCoordinates: { screenY: 728 } }));
  // Taken as the keyboard's top, 728 would leave 72 points covered.
  expect(covered()).toBe(0);
});
