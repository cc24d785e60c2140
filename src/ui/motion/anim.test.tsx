/*
 * Plays the looping, fidgeting and pressed motions on fake timers and reads the animated style
 * after each small step. Figures are rendered inside a `TestScreen`, whose `focused` flag starts
 * and halts them, while the button is driven by touch events. The readings become lists of heights
 * or sizes, judged by their extremes, their last value or the steps between neighbours.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Text } from "react-native";
import { getAnimatedStyle } from "react-native-reanimated";
import { TestScreen } from "../testing";
import { Bob, Fidget, Hop, Pressy } from "./anim";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

type Moves = { translateY?: number; scale?: number };

/**
 * Merges the transform's one-key entries into one object, so that a test can ask for a move by
 * name.
 */
function moves(): Moves {
  const wrapper = screen.getByText("baby").parent!.parent!;
  const { transform } = getAnimatedStyle(wrapper) as { transform: Moves[] };
  return Object.assign({}, ...transform);
}

/**
 * One reading after every 20 ms: 1700 ms give 85 of them.
 */
function over<T>(ms: number, read: () => T): T[] {
  return Array.from({ length: ms / 20 }, () => {
    act(() => jest.advanceTimersByTime(20));
    return read();
  });
}

/**
 * Up is negative on the screen, so the sign is turned to make a hop a positive height.
 */
const height = () => -moves().translateY!;
const steps = (heights: number[]) => heights.slice(1).map((h, i) => Math.abs(h - heights[i]));

const stage = (focused: boolean, baby: ReactNode) => (
  <TestScreen focused={focused}>{baby}</TestScreen>
);

test.each([
  ["breathing", Bob, 4],
  ["marching", Hop, 3],
])("a %s baby rests while another screen covers it, then goes on in full", (_, Loop, top) => {
  const baby = (
    <Loop duration={1000}>
      <Text>baby</Text>
    </Loop>
  );
  render(stage(true, baby));
  const halted = over(1700, height).at(-1)!;
  expect(halted).toBeGreaterThan(1);

  screen.rerender(stage(false, baby));
  // A set drops duplicates: it has one member only if all 50 readings equal the height at which
  // the baby halted.
  expect(new Set(over(1000, height))).toEqual(new Set([halted]));

  screen.rerender(stage(true, baby));
  const heights = over(5000, height);
  expect(Math.min(...heights)).toBeCloseTo(0);
  expect(Math.max(...heights)).toBeCloseTo(top);
  // No jump on return: in 20 ms a breath covers at most about 0.063 of its height and a hop about
  // 0.08.
  expect(Math.max(...steps(heights))).toBeLessThan(0.1 * top);
});

test("a fidgeting baby hops now and then, and never behind another screen", () => {
  // With 0.5 the wait is 1000 * (0.4 + 0.6) = 1000 ms, and the figure does not turn, as 0.5 is not
  // below 0.3.
  jest.spyOn(Math, "random").mockReturnValue(0.5);
  const baby = (
    <Fidget every={1000}>
      <Text>baby</Text>
    </Fidget>
  );
  render(stage(true, baby));
  expect(Math.max(...over(980, height))).toBe(0);
  expect(Math.max(...over(320, height))).toBeGreaterThan(4);

  // Lets the hop end, about 1320 ms after the start, and stops short of the next at 2000: the baby
  // is covered while on the ground.
  over(400, height);
  screen.rerender(stage(false, baby));
  expect(Math.max(...over(5000, height))).toBe(0);
});

test("a released button swings past its size once and is soon at rest", () => {
  render(
    <Pressy testID="button">
      <Text>baby</Text>
    </Pressy>,
  );
  const size = () => moves().scale!;
  fireEvent(screen.getByTestId("button"), "pressIn");
  expect(over(500, size).at(-1)).toBeCloseTo(0.92, 2);
  fireEvent(screen.getByTestId("button"), "pressOut");
  const sizes = over(1200, size);
  expect(Math.max(...sizes)).toBeGreaterThan(1.02);
  expect(sizes.at(-1)).toBeCloseTo(1, 2);
});
