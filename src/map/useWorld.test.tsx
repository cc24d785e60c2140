/*
 * Runs `useWorld` on fake timers to see how long a landed Playhouse is kept among the moves while
 * other objects change.
 */
import { act, renderHook } from "@testing-library/react-native";
import { useGame } from "@/client/game";
import { cribObject } from "./crib";
import { thing } from "./testing";
import { useWorld } from "./useWorld";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a Playhouse that has landed soon stands like all others, however much changes around it", () => {
  const crib = cribObject(null, 0);
  const show = (x: number, amount: number) =>
    act(() => {
      const goblins = thing({ id: 2, kind: "monster", subtype: "goblins", amount });
      useGame.setState({ objects: { 1: thing({ x }), 2: goblins } });
    });
  const pass = (ms: number) => act(() => void jest.advanceTimersByTime(ms));
  show(100, 100);
  const { result } = renderHook(() => useWorld(true, crib, 0));
  const moves = () => result.current.getState().moves.length;

  show(105, 100);
  pass(1000);
  // The Playhouse keeps its tile and only the goblins change. The move still goes at 1000 + 1399 +
  // 1 = 2400 ms after the landing.
  show(105, 90);
  pass(1399);
  expect(moves()).toBe(1);
  pass(1);
  expect(moves()).toBe(0);
});
