/*
 * Runs the whole quest screen against a faked server, route and clock, and checks what a player
 * sees after presses, failures and the turn of the hour. Each test may change the server's answers
 * or the game store's actions before or after it opens the screen. The route is a small store, so
 * that a change of its parameters draws the screen again as navigation would. Promises and timers
 * move just when a test lets them, through the settling helpers or an explicit advance.
 */
import { act, fireEvent, screen, within } from "@testing-library/react-native";
import { BackHandler } from "react-native";
import { create } from "zustand";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import type { EventView } from "@/client/records/events";
import { api, ApiError } from "@/client/server/api";
import { dailyEventAt, hourlyEventAt, type TimedEvent } from "@/rules";
import { renderOnScreen } from "@/ui/testing";
import { blankView } from "../eventView";
import { QuestBoardScreen } from "./QuestBoardScreen";

jest.mock("@/client/phone/haptics");
// Just the call itself is faked; ApiError stays real, so the answers below are refused with the
// class that the client itself uses.
jest.mock("@/client/server/api", () => ({
  ...jest.requireActual("@/client/server/api"),
  api: jest.fn(),
}));
// Test views have no layout, so each view that exists gets a fixed box to launch rewards from.
jest.mock("@/ui/measure", () => ({
  measureInWindow: async (view: unknown) => view && { x: 0, y: 0, width: 56, height: 56 },
}));
/**
 * Jest lifts mock factories above the imports and lets them use outside variables just when their
 * names begin with "mock".
 */
const mockLaunch = jest.fn();
jest.mock("@/ui/rewards/rewardFlight", () => ({
  ...jest.requireActual("@/ui/rewards/rewardFlight"),
  useRewardFlight: () => ({ overlay: null, launch: mockLaunch }),
}));
const mockRoute = create<{ event?: string }>(() => ({}));
jest.mock("expo-router", () => ({
  ...jest.requireActual("expo-router"),
  useLocalSearchParams: () => mockRoute(),
  router: { setParams: (params: object) => mockRoute.setState(params) },
}));

const HOUR = 3_600_000;
/**
 * Exactly on the hour, so the next hourly quest is a full hour away.
 */
const NOON = Date.parse("2026-05-11T12:00:00Z");
const today = dailyEventAt(NOON);
/**
 * One millisecond before today's event began, the previous one was still running.
 */
const yesterday = dailyEventAt(today.startsAt - 1);

const view = (event: TimedEvent, changes: Partial<EventView> = {}): EventView => ({
  ...blankView(event),
  ...changes,
});

/** What the server answers, by path. An error refuses. */
let answers: Record<string, unknown>;
/**
 * Counts by path alone, the second argument of the call.
 */
const asked = (path: string) =>
  jest.mocked(api).mock.calls.filter(([, called]) => called === path).length;

/**
 * Advancing by 0 ms lets promises that are already answered run on, with the state they set
 * applied, but moves no clock.
 */
const settle = () => act(async () => void (await jest.advanceTimersByTimeAsync(0)));
async function press(element: Parameters<typeof fireEvent.press>[0]) {
  fireEvent.press(element);
  await settle();
}

async function open(event?: string) {
  // Set before drawing, so the screen starts on that page; undefined also clears what the test
  // before left in the route.
  mockRoute.setState({ event });
  renderOnScreen(<QuestBoardScreen />);
  await settle();
}

// The crib is refused by default, so these tests also show that the board stands without it.
// Resetting the mock drops any answer a test put in its place, such as the promise that never
// settles.
beforeEach(() => {
  jest.useFakeTimers().setSystemTime(NOON);
  answers = {
    "/events": { active: [view(today)], ended: [view(yesterday, { rank: 2 })] },
    "/rankings": { ranking: [], myRank: 12, total: 40 },
    "/crib": new ApiError("gone", 500),
  };
  jest.mocked(api).mockReset();
  jest.mocked(api).mockImplementation(async (_method, path) => {
    const answer = answers[path];
    if (answer instanceof Error) throw answer;
    return answer as never;
  });
  mockLaunch.mockClear();
  useGame.setState({ token: "quest", clockOffset: 0, toast: null, me: examplePlayer() });
});
afterEach(() => jest.useRealTimers());

// Collects the listeners in a set to see when the screen listens: on a page it holds one, on the
// board none, which leaves the key to the system. Returning true tells Android that the press was
// handled.
test("the back key leads from a page to the board, and then out of it", async () => {
  const keys = new Set<() => unknown>();
  jest.spyOn(BackHandler, "addEventListener").mockImplementation((_event, back) => {
    keys.add(back);
    return { remove: () => void keys.delete(back) };
  });
  await open();
  expect(screen.getByText("#12")).toBeTruthy();
  expect(keys.size).toBe(0);
  await press(screen.getByTestId(`quest:${today.id}`));
  expect(screen.getByText("BIOME QUEST")).toBeTruthy();
  const [back] = keys;
  await act(async () => expect(back()).toBe(true));
  expect(screen.getByText("QUEST BOARD")).toBeTruthy();
  expect(keys.size).toBe(0);
});

// The route names the same page a second time, and it has to win over the quest opened in between.
test("whoever asks for the highscores again gets them, whatever page is open", async () => {
  await open("realm");
  await press(screen.getByTestId("back"));
  await press(screen.getByTestId(`quest:${today.id}`));
  await act(async () => mockRoute.setState({ event: "realm" }));
  expect(screen.getByText("HIGHSCORES")).toBeTruthy();
});

// The second press lands before the first claim has settled, and still one claim goes out. The
// server's list keeps offering the prize afterwards, so the missing badge proves that the screen
// remembers the claim itself.
test("a prize is collected once: its medals fly, and it is not offered again by an old list", async () => {
  const claimPrize = jest.fn(async () => true);
  useGame.setState({ claimPrize });
  await open(yesterday.id);
  const prize = screen.getByTestId("prize");
  expect(within(prize).getByText(/YOU PLACED #2!/)).toBeTruthy();
  const button = within(prize).getByText("COLLECT PRIZE");
  fireEvent.press(button);
  await press(button);
  expect(claimPrize.mock.calls).toEqual([[yesterday.id]]);
  expect(screen.queryByTestId("prize")).toBeNull();
  expect(mockLaunch).toHaveBeenCalledWith([expect.objectContaining({ key: "heroFeast" })]);

  await press(screen.getByTestId("back"));
  await press(screen.getByTestId("tab:ended"));
  expect(within(screen.getByTestId("tab:ended")).queryByTestId("badge")).toBeNull();
});

test("a star that could not be collected can be tried again", async () => {
  // One star won and none claimed leaves exactly one reward to collect.
  const daily = { day: "2026-05-11", points: 800, stars: 1, claimed: [], tier: 1 };
  useGame.setState({ claimStar: async () => false, me: examplePlayer({ daily }) });
  await open(today.id);
  await press(screen.getByText("GET REWARD"));
  expect(screen.getByText("GET REWARD")).toBeTruthy();
  expect(mockLaunch).not.toHaveBeenCalled();
});

test("the board loads again when the hour turns; a failure is told and leaves what is there", async () => {
  await open();
  expect(asked("/events")).toBe(1);
  answers["/events"] = new ApiError("The server naps", 500);
  // Setting the clock to 12:59 fires no timers; the advance by one minute then carries the screen
  // across the full hour.
  jest.setSystemTime(NOON + HOUR - 60_000);
  await act(async () => void (await jest.advanceTimersByTimeAsync(60_000)));
  expect(asked("/events")).toBe(2);
  expect(useGame.getState().toast?.text).toBe("The server naps");
  expect(screen.getByTestId(`quest:${today.id}`)).toBeTruthy();
});

test("points count at once, before the lists have come", async () => {
  const hour = hourlyEventAt(NOON);
  answers["/events"] = { active: [view(hour)] };
  await open();
  // From here on no request is answered, so the 77 points can come from nowhere but the player's
  // own record. The second request shows that their change also asks for fresh lists.
  jest.mocked(api).mockReturnValue(new Promise(() => {}));
  const hourly = { id: hour.id, points: 77, stars: 0, claimed: [], tier: 1 };
  await act(async () => useGame.setState({ me: examplePlayer({ hourly }) }));
  expect(screen.getByText("77 PTS")).toBeTruthy();
  expect(asked("/events")).toBe(2);
});

// The head falls back to the board's title but keeps its back button; the highscores button
// returns once that is pressed.
test("an event that is on no list leaves the board, with a way back", async () => {
  await open("hour:1");
  expect(screen.getByText("QUEST BOARD")).toBeTruthy();
  await press(screen.getByTestId("back"));
  expect(screen.getByTestId("highscores")).toBeTruthy();
});
