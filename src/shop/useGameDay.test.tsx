/*
 * Follows the hook that refreshes the player's state across the turn of a game day, with a faked
 * clock and a mocked server call.
 */
import { act, renderHook } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import { ApiError, api } from "@/client/server/api";
import { dayEndsAt } from "@/rules";
import { useFreshCounters } from "./useGameDay";

// Only the call itself is replaced; the real error class stays, so the rejection below is a
// genuine ApiError.
jest.mock("@/client/server/api", () => ({
  ...jest.requireActual("@/client/server/api"),
  api: jest.fn(),
}));

test("on a new day the player's state is asked for until it is today's, without a word", async () => {
  const turn = dayEndsAt(Date.parse("2028-02-29T12:00Z"));
  jest.useFakeTimers({ now: turn - 5000 });
  const state = (serverTime: number) => examplePlayer({ serverTime });
  jest.mocked(api).mockResolvedValue(state(turn - 5000));
  useGame.setState({ me: state(turn - 5000), token: "t", toast: null });
  renderHook(useFreshCounters);
  // One second is still left of the old day, so the only request so far is the one made on
  // opening.
  await act(() => jest.advanceTimersByTimeAsync(4000));
  const asked = () => jest.mocked(api).mock.calls.filter(([, path]) => path === "/me").length;
  expect(asked()).toBe(1);

  // The day turns during this minute while each request fails, and no toast may appear.
  jest.mocked(api).mockRejectedValue(new ApiError("Cannot reach the server", 0));
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(useGame.getState().toast).toBeNull();

  // an answer may be older than what the phone knows already
  jest
    .mocked(api)
    .mockResolvedValueOnce(state(turn - 9000))
    .mockResolvedValue(state(turn + 70_000));
  // The first answer still belongs to yesterday, so asking must go on until the second, from the
  // new day.
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(useGame.getState().me?.serverTime).toBe(turn + 70_000);
  const calls = asked();
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  // Once the state is today's, another minute brings no further requests.
  expect(asked()).toBe(calls);
});
