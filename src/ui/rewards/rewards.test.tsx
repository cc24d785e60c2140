/*
 * Tests how a reward becomes tiles, discs and a flight into the bag. The timed tests run on fake
 * timers moved by `wait`, and window measuring is mocked with one fixed rectangle, so that
 * positions can be worked out by hand.
 */
import { act, screen } from "@testing-library/react-native";
import { AccessibilityInfo, Text, type View } from "react-native";
import { getAnimatedStyle } from "react-native-reanimated";
import { useGame } from "@/client/game";
import { playSound } from "@/client/phone/sounds";
import { lootLines } from "../popups/medals";
import { renderOnScreen } from "../testing";
import { bagCentre, useRewardFlight, type FlightItem } from "./rewardFlight";
import { RewardPops } from "./RewardPops";
import { rewardTiles, RewardTiles } from "./RewardTiles";

jest.mock("@/client/phone/sounds");
// as Android measures, from below its status bar
jest.mock("../measure", () => ({
  // A missing view is handed back as it came, so callers still meet the unmeasured case.
  measureInWindow: async (view: unknown) => view && { x: 0, y: -24, width: 360, height: 740 },
}));

/**
 * Holds the edge cases: an item with count 0, an item that the tiles leave out but the flying
 * discs keep, and avatars given both singly and as a list.
 */
const REWARD = {
  gems: 20,
  items: { speedAny8h: 2, heroFeast: 0, itemOfTomorrow: 3 } as Record<string, number>,
  avatar: "king",
  avatars: ["jester", "wraith"],
};

test("tiles and flying discs keep the reward's order, each with its own exceptions", () => {
  expect(rewardTiles(REWARD).map(({ key, count }) => [key, count])).toEqual([
    ["gems", 20],
    ["speedAny8h", 2],
    ["heroFeast", 0],
    ["avatar-king", 1],
    ["avatar-jester", 1],
    ["avatar-wraith", 1],
  ]);
  expect(lootLines(REWARD.items, REWARD.gems).map(({ key, count }) => [key, count])).toEqual([
    ["gems", 20],
    ["speedAny8h", 2],
    ["itemOfTomorrow", 3],
  ]);
  // Zero gems make no tile, unlike an item with count 0, which keeps its own.
  expect(rewardTiles({ gems: 0 })).toEqual([]);
});

test("a tray lends its tiles' views while it is shown", () => {
  const views = new Map<string, View>();
  renderOnScreen(<RewardTiles reward={{ gems: 12_000, items: { shardBee: 1 } }} views={views} />);
  expect([...views.keys()]).toEqual(["gems", "shardBee"]);
  expect(screen.getByText("×12000")).toBeTruthy();
  expect(screen.getByText("Sticker")).toBeTruthy();
  screen.unmount();
  expect(views.size).toBe(0);
});

describe("over time", () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  // The async form also lets promises settle between timers, and `act` applies the state changes
  // that follow.
  const wait = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));

  test("a new request replaces the discs that fly, and only its own end clears it", async () => {
    const { showRewards } = useGame.getState();
    renderOnScreen(<RewardPops />);
    act(() => showRewards({ items: { food1k: 1500 } }));
    // Moves no time, but lets pending promises finish before the clock is advanced.
    await wait(0);
    await wait(1000);
    expect(screen.getByText("×1,500")).toBeTruthy();
    act(() => showRewards({ gems: 5, items: { brew50: 1, heroFeast: 2 } }));
    await wait(0);
    // The first request is by now 2510 ms old, so its own end has passed without clearing the
    // second.
    await wait(1510);
    expect(screen.queryByText("×1,500")).toBeNull();
    expect(screen.getByText("×5")).toBeTruthy();
    await wait(10);
    expect(useGame.getState().rewardPops).toBeNull();
    expect(screen.queryByText("×5")).toBeNull();
    // Matches the four discs of both requests, one and then three.
    expect(playSound).toHaveBeenCalledTimes(4);
  });

  test("discs leave from where the reward was collected", async () => {
    renderOnScreen(<RewardPops />);
    act(() => useGame.getState().showRewards({ gems: 5 }, { x: 100, y: 276 }));
    await wait(0);
    const disc = getAnimatedStyle(screen.getByTestId("reward:flying"));
    // The overlay's top is at -24 in the window, so a y of 276 there is 276 + 24 = 300 inside it.
    expect(disc).toMatchObject({ transform: [{ translateX: 100 }, { translateY: 300 }, {}] });
  });

  let launch: (items: FlightItem[]) => Promise<void>;
  function Flight() {
    const flight = useRewardFlight();
    // Hands the hook's function out of the component so that tests can call it.
    launch = flight.launch;
    return flight.overlay;
  }
  const medals = ["cake", "shield", "milk"].map((key) => ({
    key,
    medal: <Text>{key}</Text>,
    from: { x: 100, y: 300, width: 64, height: 64 },
  }));

  test("the bag counts the medals in and leaves", async () => {
    renderOnScreen(<Flight />);
    await act(() => launch(medals));
    expect(screen.getByText("cake")).toBeTruthy();
    // The third medal lands at 2 * 90 + 230 + 620 = 1030 ms.
    await wait(1100);
    expect(screen.getByText("+3")).toBeTruthy();
    // The bag is gone at 1030 + 750 + 260 = 2040 ms, before these 2200 are over.
    await wait(1100);
    expect(screen.queryByText("cake")).toBeNull();
  });

  test("nothing flies for players who asked for less motion", async () => {
    jest.spyOn(AccessibilityInfo, "isReduceMotionEnabled").mockResolvedValueOnce(true);
    renderOnScreen(<Flight />);
    await act(() => launch(medals));
    expect(screen.queryByText("cake")).toBeNull();
  });
});

// Across, 400 - 18 - 38 = 344; down, 800 - 14 - 38 = 748, less the inset.
test.each([
  [0, { x: 344, y: 748 }],
  [34, { x: 344, y: 714 }],
])("the bag stands in the corner, %i above the bottom", (inset, centre) => {
  expect(bagCentre({ width: 400, height: 800 }, inset)).toEqual(centre);
});
