/*
 * Checks the star places and runs a cloud's `drift` through `useLoop` on fake timers, including
 * the halt while its screen is out of focus.
 */
import { act, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { useLoop } from "@/ui/motion/motion";
import { TestScreen } from "@/ui/testing";
import { drift } from "./drift";
import { starPlace } from "./starPlaces";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test("stars stand at their places for every width", () => {
  expect(starPlace(0, 375, 336)).toEqual({ left: 0, top: 20, size: 2, delay: 0 });
  const { left, top, size, delay } = starPlace(1, 375, 336);
  expect([Math.round(left), Math.round(top), size, delay]).toEqual([282, 166, 3, 370]);
  expect(starPlace(7, 970, 109)).toEqual({ left: 260, top: 40, size: 3, delay: 190 });
});

test("a cloud leaves on the right, comes back from the left, and rests behind another screen", () => {
  const { first, lap } = drift(-0.1, 1000);
  let focused = true;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <TestScreen focused={focused}>{children}</TestScreen>
  );
  const { result, rerender } = renderHook(() => useLoop(-0.1, lap, { first }), { wrapper });
  const x = () => result.current.value;
  const show = (shown: boolean) => {
    focused = shown;
    rerender({});
  };

  // The first crossing runs from -0.1 to 1.1 in 1200 ms, so 600 ms bring it to 0.5.
  pass(600);
  expect(x()).toBeCloseTo(0.5, 1);
  const halted = x();
  show(false);
  pass(3000);
  expect(x()).toBe(halted);

  show(true);
  pass(20);
  expect(x() - halted).toBeCloseTo(0, 1);
  // The checks fit a crossing that sets out again from about 0.5 with its full 1200 ms: after 20 +
  // 1150 ms it is near 1.09.
  pass(1150);
  expect(x()).toBeGreaterThan(1);
  for (let lapse = 0; lapse < 2; lapse++) {
    // 80 ms more end the crossing and go 50 ms into a lap, to -0.35. A lap takes 1500 ms, so the
    // second check finds the same place.
    pass(lapse ? 1500 : 80);
    expect(x()).toBeLessThan(-0.3);
  }
});
