/*
 * Drives the map's focus hooks through the real game store and reads back where it looks. Fake
 * timers must be in place before a hook renders, since useMovedHome waits 700 ms before it
 * follows. The store outlives each test, so the focus is emptied first.
 */
import { act, renderHook } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import { showTask } from "@/tutorial/store";
import { useCoachOnMap, useMovedHome } from "./mapFocus";
import { thing } from "./testing";

const old = { x: 10, y: 10 };
const next = { x: 20, y: 30 };

beforeEach(() => {
  jest.useFakeTimers();
  useGame.setState({ focus: null });
});
afterEach(() => jest.useRealTimers());

/**
 * Takes only x and y, whatever else the focus holds.
 */
const seen = () => {
  const { x, y } = useGame.getState().focus ?? {};
  return { x, y };
};

test("the map follows the Playhouse to its new place", async () => {
  const { rerender } = await renderHook(useMovedHome, { initialProps: old });
  await rerender(next);
  await act(() => jest.advanceTimersByTime(1000));
  expect(seen()).toEqual(next);
});

test("who has asked for another tile meanwhile stays there", async () => {
  const { rerender } = await renderHook(useMovedHome, { initialProps: old });
  await rerender(next);
  // The changed focus makes the effect clean up its timer, and as the home has not moved again, no
  // new one starts.
  await act(() => useGame.getState().focusTile(1, 2));
  await act(() => jest.advanceTimersByTime(1000));
  expect(seen()).toEqual({ x: 1, y: 2 });
});

test("each SHOW ME leads to what the guide means, wherever the map looks by now", async () => {
  const patch = thing({ kind: "node", subtype: "food", x: 12, y: 14 });
  useGame.setState({ me: examplePlayer({ tutorial: null }), objects: { 1: patch } });
  await renderHook(() => useCoachOnMap(true, old));
  // The second round matters: the target is already found by then, so only the new request can run
  // the effect again.
  for (let time = 0; time < 2; time++) {
    await act(() => useGame.getState().focusTile(1, 2));
    expect(seen()).toEqual({ x: 1, y: 2 });
    await act(() => showTask("patch"));
    expect(seen()).toEqual({ x: 12, y: 14 });
  }
});
