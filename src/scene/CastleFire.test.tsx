/*
 * Moves a fire's end back and forth under fake timers and checks after each step whether it still
 * burns.
 */
import { act, screen } from "@testing-library/react-native";
import { makeMutable } from "react-native-reanimated";
import { renderOnScreen } from "@/ui/testing";
import { CastleFire } from "./CastleFire";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => void jest.advanceTimersByTime(ms));
const burning = () => screen.queryByTestId("fire") !== null;

test("a fire goes out at its end, wherever that is moved, and a later end kindles it anew", () => {
  const start = Date.now();
  const clock = makeMutable(0);
  const until = (ms: number) => <CastleFire until={start + ms} size={200} clock={clock} />;
  renderOnScreen(until(1000));
  screen.rerender(until(3000));
  // Goes past the first end at 1000, which must no longer count now that the end is 3000.
  wait(2000);
  expect(burning()).toBe(true);
  screen.rerender(until(2500));
  // 2000 + 500 reaches the nearer end exactly, and at that moment the fire is already out.
  wait(500);
  expect(burning()).toBe(false);
  screen.rerender(until(4000));
  expect(burning()).toBe(true);
  wait(1500);
  expect(burning()).toBe(false);
});
