/*
 * Tests the cheering for new stars and the collecting popup through the real store, with snapshots
 * standing for the server's news. A fake clock checks when the popup closes. The player is null
 * when the popup mounts, so the first snapshot in a test is the baseline for cheering.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import { haptic } from "@/client/phone/haptics";
import type { PlayerState } from "@/client/records/player";
import { renderOnScreen } from "@/ui/testing";
import { StarPopup } from "./StarPopup";

jest.mock("@/client/phone/haptics");
jest.mock("@/client/phone/sounds");
jest.mock("@/ui/measure", () => ({ measureInWindow: async () => null }));

type Stars = { stars: number; claimed: number[] };
const NONE: Stars = { stars: 0, claimed: [] };

function snapshot({ hour = "hour:5", hourly = NONE, daily = NONE, quest = false }) {
  const me = {
    ...examplePlayer(),
    hourly: { id: hour, tier: 1, ...hourly },
    daily: { day: "2026-05-10", tier: 1, ...daily },
    quest: quest && { id: hour, tier: 1, ...hourly },
  };
  useGame.setState({ me: me as unknown as PlayerState });
}
/**
 * Wraps snapshot in act; the claim mock below calls snapshot directly, as it already runs inside
 * the act of collect.
 */
const receive = (news: Parameters<typeof snapshot>[0]) => act(() => snapshot(news));
const show = (event: string | null) => act(() => useGame.getState().showStarPopup(event));
const wait = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));

async function collect() {
  fireEvent.press(screen.getByTestId("stars:collect"));
  // Zero milliseconds suffice to let the awaited measuring and claims finish.
  await wait(0);
}

beforeEach(() => {
  jest.useFakeTimers();
  useGame.setState({ me: null, starPopup: null });
  renderOnScreen(<StarPopup />);
  jest.mocked(haptic).mockClear();
});
afterEach(() => jest.useRealTimers());

test("every new star that can be collected is cheered once", () => {
  const cheers = (news: Parameters<typeof snapshot>[0]) => {
    jest.mocked(haptic).mockClear();
    receive(news);
    return jest.mocked(haptic).mock.calls.length;
  };
  const one = { stars: 1, claimed: [] };
  // Stars in the first snapshot were there before, so they bring no cheer.
  expect(cheers({ daily: one })).toBe(0);
  expect(cheers({ daily: { stars: 2, claimed: [] } })).toBe(1);
  expect(cheers({ daily: { stars: 2, claimed: [] } })).toBe(0);
  // The third star is new but already claimed, so it stays silent.
  expect(cheers({ daily: { stars: 3, claimed: [1, 2, 3] } })).toBe(0);
  // One star, although the event is both the hourly one and the quest.
  expect(cheers({ hourly: one, quest: true })).toBe(1);
  // Another hour has another id, so its star 1 counts as new again.
  expect(cheers({ hour: "hour:6", hourly: one })).toBe(1);
});

test("a half success is finished by another press, and the popup closes after the flight", async () => {
  // Star 3 is refused until broken becomes 0, a number that no star here has.
  let broken = 3;
  const claimStar = jest.fn(async (_: string, star: number) => {
    if (star === broken) return false;
    const { claimed } = useGame.getState().me!.hourly!;
    // Puts the claim into the snapshot, which is how the second press learns that star 2 is done.
    snapshot({ hourly: { stars: 3, claimed: [...claimed, star] } });
    return true;
  });
  useGame.setState({ claimStar });
  receive({ hourly: { stars: 3, claimed: [1] } });
  show("hour:5");

  await collect();
  expect(claimStar.mock.calls).toEqual([
    ["hour:5", 2],
    ["hour:5", 3],
  ]);
  // Longer than the 1300 ms of the flight, to prove that a half success starts no closing timer.
  // The title still says 2 because the haul is kept from opening.
  await wait(2000);
  expect(screen.getByText("2 STARS REACHED!")).toBeTruthy();
  expect(haptic).not.toHaveBeenCalledWith("success");

  broken = 0;
  await collect();
  expect(claimStar.mock.calls.slice(2)).toEqual([["hour:5", 3]]);
  expect(haptic).toHaveBeenCalledWith("success");
  // A press during the flight must not claim again: the count of calls stays at 3.
  await collect();
  await wait(1299);
  expect(claimStar).toHaveBeenCalledTimes(3);
  expect(screen.getByText("2 STARS REACHED!")).toBeTruthy();
  await wait(1);
  expect(useGame.getState().starPopup).toBeNull();
});

test("a popup that was closed early does not close the next one", async () => {
  useGame.setState({ claimStar: async () => true });
  const two = { stars: 2, claimed: [1] };
  receive({ hourly: two, daily: two });
  show("hour:5");
  await collect();
  // Closing must cancel the first popup's timer; otherwise it would end the daily popup within the
  // 1300 ms below.
  show(null);
  show("day:2026-05-10");
  await wait(1300);
  expect(screen.getByText("STAR 2 REACHED!")).toBeTruthy();
  expect(screen.getByText("COLLECT")).toBeTruthy();
});

test("without stars, and when its event goes, the popup closes by itself", () => {
  const one = { stars: 1, claimed: [] };
  receive({ hourly: one });
  // The first id is in the snapshot but has no stars; the other two are not in it at all.
  for (const event of ["day:2026-05-10", "hour:4", "season:gone"]) {
    show(event);
    expect(useGame.getState().starPopup).toBeNull();
  }
  show("hour:5");
  expect(screen.getByText("STAR 1 REACHED!")).toBeTruthy();
  // The open popup still has its haul, but its event has left the snapshot, and that alone must
  // close it.
  receive({ hour: "hour:6", hourly: one });
  expect(useGame.getState().starPopup).toBeNull();
});
