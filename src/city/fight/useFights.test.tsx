/*
 * Plays three wins through the hook with fake timers, and checks that a win made during a fight or
 * while prizes are on show waits its turn.
 */
import { act, renderHook } from "@testing-library/react-native";
import type { GuardianWin } from "@/client/records/player";
import { useFights } from "./useFights";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const win = (spot: number) => ({ spot }) as GuardianWin;

test("each win has its fight and its prizes, however quickly they follow each other", () => {
  const { result } = renderHook(() => useFights(true));
  const turn = () => {
    const { running, over, waiting } = result.current.fights;
    return [running?.spot, over?.spot, waiting.length];
  };
  const wait = (ms: number) => act(() => void jest.advanceTimersByTime(ms));
  act(() => result.current.addWin(win(0)));
  wait(2000);
  act(() => result.current.addWin(win(1)));
  expect(turn()).toEqual([0, undefined, 1]);
  // That makes 4290 ms since the first win, just short of the 4300 a fight lasts. The next 20 ms
  // end it. The second win has not restarted the timer.
  wait(2290);
  expect(turn()).toEqual([0, undefined, 1]);
  wait(20);
  act(() => result.current.addWin(win(2)));
  expect(turn()).toEqual([undefined, 0, 2]);
  act(() => result.current.closePrizes());
  expect(turn()).toEqual([1, undefined, 1]);
  wait(4300);
  act(() => result.current.closePrizes());
  expect(turn()).toEqual([2, undefined, 0]);
});
