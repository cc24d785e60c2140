import { act, renderHook } from "@testing-library/react-native";
import { useGame } from "@/client/game";
import { useMovedHome } from "./mapFocus";

const old = { x: 10, y: 10 };
const next = { x: 20, y: 30 };

beforeEach(() => {
  jest.useFakeTimers();
  useGame.setState({ focus: null });
});
afterEach(() => jest.useRealTimers());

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
  await act(() => useGame.getState().focusTile(1, 2));
  await act(() => jest.advanceTimersByTime(1000));
  expect(seen()).toEqual({ x: 1, y: 2 });
});
