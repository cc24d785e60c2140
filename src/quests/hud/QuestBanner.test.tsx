/*
 * Runs the banner together with its collect bubble against the game store, with a fake clock and
 * mocked claims. Snapshots go in through show, and time passes through wait. Before each test the
 * clock stands 62 seconds ahead of the event's end and nothing is waiting to be collected.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import { haptic } from "@/client/phone/haptics";
import type { PlayerState, WaitingReward } from "@/client/records/player";
import { eventInfo } from "@/rules";
import { renderOnScreen } from "@/ui/testing";
import { openPlace } from "@/ui/ways/places";
import { QuestBanner } from "./QuestBanner";

jest.mock("@/client/phone/haptics");
jest.mock("@/ui/ways/places");
jest.mock("@/ui/measure", () => ({
  // With this place the rewards must fly from (140, 75), the middle of the button.
  measureInWindow: async () => ({ x: 100, y: 60, width: 80, height: 30 }),
}));

const event = eventInfo("hour:500000")!;
/**
 * Its one star is already claimed, so by itself the event offers nothing.
 */
const quest = { ...event, stars: 1, claimed: [1], rank: null, prizeClaimed: false, tier: 1 };
const star: WaitingReward = { event: "hour:499999", star: 3, title: "Dash", reward: { gems: 5 } };
const prize: WaitingReward = { event: event.id, rank: 7, title: "Boost", reward: { gems: 9 } };

const show = (changes: object, quests: object | null = quest) => {
  // Built afresh from the example player, so fields set by an earlier call do not carry over.
  const me = { ...examplePlayer(), quest: quests, ...changes } as PlayerState;
  act(() => useGame.setState({ me }));
};
/**
 * An empty async act lets the promises of a press settle before the test goes on.
 */
const settle = () => act(async () => {});

/** The clock jumps, and the banner reads it at its next tick. */
async function wait(ms: number) {
  // Setting the time fires no timers, so the last 5000 ms are really run to include a tick:
  // wait(60000) jumps 55 seconds and runs 5.
  jest.setSystemTime(Date.now() + ms - 5000);
  await act(async () => void (await jest.advanceTimersByTimeAsync(5000)));
}

const refreshMe = jest.fn(async () => {});

beforeEach(() => {
  jest.useFakeTimers({ now: event.endsAt - 62_000 });
  useGame.setState({ refreshMe });
  refreshMe.mockClear();
  show({ questRewards: 0, starsWaiting: [] });
  renderOnScreen(<QuestBanner />);
});
afterEach(() => jest.useRealTimers());

test("the bubble tells place, presents and time, and leads to the quest board", () => {
  expect(screen.getByText("1m 02s")).toBeTruthy();
  expect(screen.queryByText(/#/)).toBeNull();
  expect(screen.queryByTestId("quest:halo")).toBeNull();

  // Two of three stars are unclaimed while the snapshot counts 0 rewards; the bubble still has to
  // show 1.
  show({ questRewards: 0 }, { ...quest, stars: 3, rank: 100 });
  expect(screen.getByText("#99+")).toBeTruthy();
  expect(screen.getByText("1")).toBeTruthy();
  expect(screen.getByTestId("quest:halo")).toBeTruthy();
  fireEvent.press(screen.getByLabelText("Quest: 3 of 3 stars, rank 100, reward waiting"));
  expect(openPlace).toHaveBeenCalledWith("quests");

  show({ questRewards: 2, starsWaiting: [star] }, null);
  expect(screen.queryByTestId("quest")).toBeNull();
  expect(screen.queryByTestId("quest:collect")).toBeNull();
});

test("at the event's end the next one is asked for once", async () => {
  // Two seconds are left after this wait; the next one ends 18 seconds past the end.
  await wait(60_000);
  expect(refreshMe).not.toHaveBeenCalled();
  await wait(20_000);
  expect(refreshMe).toHaveBeenCalledTimes(1);
  expect(screen.queryByText(/\ds$/)).toBeNull();

  // A later end makes the event unfinished again, which is what permits a second request.
  const next = eventInfo("hour:500001")!;
  show({}, { ...quest, ...next });
  await wait(next.endsAt - next.startsAt);
  expect(refreshMe).toHaveBeenCalledTimes(2);
});

test("the speech bubble hands out one reward after the other", async () => {
  // The first claim is refused and later ones succeed, so the prize must survive one failed press.
  const claimPrize = jest.fn().mockResolvedValueOnce(false).mockResolvedValue(true);
  const claimStar = jest.fn(async () => true);
  const showRewards = jest.fn();
  useGame.setState({ claimPrize, claimStar, showRewards });
  const press = async () => {
    fireEvent.press(screen.getByTestId("quest:collect"));
    await settle();
  };

  // The prize comes first though it is second in the list, and its text takes rank 7 from the
  // entry, not 3 from the running event.
  show({ starsWaiting: [star, prize] }, { ...quest, rank: 3 });
  expect(screen.getByText("You placed #7: a prize!")).toBeTruthy();
  await press();
  expect(showRewards).not.toHaveBeenCalled();
  await press();
  expect(claimPrize.mock.calls).toEqual([[event.id], [event.id]]);
  expect(showRewards).toHaveBeenLastCalledWith(prize.reward, { x: 140, y: 75 });
  expect(haptic).toHaveBeenLastCalledWith("success");

  show({ starsWaiting: [star] });
  expect(screen.getByText("You earned a 3★ reward!")).toBeTruthy();
  await press();
  expect(claimStar).toHaveBeenCalledWith("hour:499999", 3);
  show({ starsWaiting: [] });
  expect(screen.queryByTestId("quest:collect")).toBeNull();
  // one tap too many hits nothing behind it
  expect(screen.getByTestId("deaf")).toBeTruthy();
  await wait(5000);
  expect(screen.queryByTestId("deaf")).toBeNull();
});
