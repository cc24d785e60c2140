import { act, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { getAnimatedStyle, makeMutable } from "react-native-reanimated";
import { renderOnScreen } from "../testing";
import { Posed } from "./Posed";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a figure moves with the values that its pose reads", () => {
  const ms = makeMutable(0);
  const pose = () => {
    "worklet";
    return { x: 2 * ms.value, y: 0, tilt: 0, wide: 1, tall: 1, opacity: 1 };
  };
  renderOnScreen(
    <Posed pose={pose}>
      <Text>baby</Text>
    </Posed>,
  );
  const wait = () => act(() => void jest.advanceTimersByTime(50));
  wait();
  ms.set(5);
  wait();
  const { transform } = getAnimatedStyle(screen.getByText("baby").parent!.parent!);
  expect(transform).toContainEqual({ translateX: 10 });
});
