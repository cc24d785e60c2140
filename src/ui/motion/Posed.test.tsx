/*
 * Holds the figure to its clock: at 5 ms the pose below gives x = 2 * 5, so the view must be moved
 * by 10.
 */
import { act, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { getAnimatedStyle, makeMutable } from "react-native-reanimated";
import { renderOnScreen } from "../testing";
import { Posed } from "./Posed";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a figure moves with its clock", () => {
  const clock = makeMutable(0);
  const pose = (ms: number) => {
    "worklet";
    return { x: 2 * ms, y: 0, tilt: 0, wide: 1, tall: 1, opacity: 1 };
  };
  renderOnScreen(
    <Posed clock={clock} pose={pose} lapMs={1000}>
      <Text>baby</Text>
    </Posed>,
  );
  const wait = () => act(() => void jest.advanceTimersByTime(50));
  wait();
  clock.set(5);
  wait();
  // The animated view stands two parents above the text, and its transform holds other entries
  // beside the one sought.
  const { transform } = getAnimatedStyle(screen.getByText("baby").parent!.parent!);
  expect(transform).toContainEqual({ translateX: 10 });
});
