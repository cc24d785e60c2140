/*
 * Runs the badge hook against a mocked device store and a faked clock, then tests the plain
 * functions beneath it. The first test is one continuous story: the store answers late, offers are
 * marked as seen, and the game day turns. Its steps build on each other, and the record of seen
 * offers lives in the module, so their order matters.
 */
import { act, renderHook } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import { tokenStorage } from "@/client/phone/storage";
import { markShopSeen, useShopBadge } from "./shopBadges";
import { readSeen, shopOffers } from "./shopOffers";

jest.mock("@/client/phone/storage", () => ({ tokenStorage: { get: jest.fn(), set: jest.fn() } }));
const storage = jest.mocked(tokenStorage);

test("badges count what the player has not looked at on this game day", async () => {
  jest.useFakeTimers({ now: Date.parse("2026-12-17T20:59:30Z") });
  // The promise's executor swaps in the real resolver at once, which lets the test decide when the
  // device answers.
  let answer = (_: string) => {};
  storage.get.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  // Each write fails, so the counts below also show that badges work from memory alone.
  storage.set.mockRejectedValue(new Error("full"));
  useGame.setState({ me: examplePlayer() });
  const { result } = renderHook(useShopBadge);
  const { result: other } = renderHook(useShopBadge);
  const mark = (ids: string[], day: string) => act(() => markShopSeen(ids, day));

  // Nothing has been read yet, so this mark is dropped: toyBox still counts among the 8 below.
  mark(["toyBox"], "2026-12-17");
  expect(result.current).toBe(0);
  await act(async () => answer('{"day":"2026-12-17","ids":["swapOre"]}'));
  // Two hooks are mounted, but they share one read.
  expect(storage.get).toHaveBeenCalledTimes(1);
  expect(result.current).toBe(8);

  mark(["toyBox", "swapOre"], "2026-12-17");
  expect(other.current).toBe(7);
  expect(storage.set.mock.calls).toEqual([
    ["shop-seen", '{"day":"2026-12-17","ids":["swapOre","toyBox"]}'],
  ]);
  // Both ids are in the record already, so the same object comes back and nothing is written.
  mark(["toyBox"], "2026-12-17");
  expect(storage.set).toHaveBeenCalledTimes(1);

  // The minute crosses the turn of the game day, so yesterday's record no longer counts and all 9
  // offers are new again.
  await act(async () => void (await jest.advanceTimersByTimeAsync(60_000)));
  expect(result.current).toBe(9);
  // Even an empty list starts a record for the new day.
  mark([], "2026-12-18");
  expect(storage.set).toHaveBeenLastCalledWith("shop-seen", '{"day":"2026-12-18","ids":[]}');
  jest.useRealTimers();
});

test("only what can still be had is on offer", () => {
  const opened = { chestOpens: { toyBox: 1, heroCoins: 2 }, keyChestsOpen: true };
  expect(shopOffers(opened)).toEqual({
    hero: [],
    limited: ["birthdayBox", "royalChest", "key:small", "key:medium", "key:big"],
    resources: ["swapGold", "swapFood", "swapOre"],
    clan: ["milk_party", "grand_milk_party"],
  });
  // Without a player no chest can be called unopened, but clan packs do not depend on one.
  expect(Object.values(shopOffers(null)).flat()).toEqual(["milk_party", "grand_milk_party"]);
});

// Some of these fail to parse, some throw when taken apart, and some parse well but hold a day or
// ids of the wrong type; all must end in the same empty record.
test.each([null, "", "{", "null", "7", '{"day":3,"ids":[]}', '{"day":"2026-12-17"}'])(
  "the stored text %p counts as nothing seen",
  (text) => expect(readSeen(text)).toEqual({ day: "", ids: [] }),
);
