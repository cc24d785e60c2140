/*
 * Runs the crib's bubble against a mocked server and a fake clock, around the first bedtime after
 * a fixed date. Each test sets the server's reply, opens the bubble at a chosen time and lets the
 * clock jump to the next request. Covered are when the app asks, what the bubble shows, how a
 * decree takes hold and when the bubble hides.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import type { March } from "@/client/records/trips";
import { api } from "@/client/server/api";
import { CRIB_X, CRIB_Y, nextBedtime, trainTimeSec } from "@/rules";
import { TestScreen } from "@/ui/testing";
import { openPlace } from "@/ui/ways/places";
import { CribBubble } from "./CribBubble";

jest.mock("@/ui/ways/places");
jest.mock("@/client/server/api", () => ({
  ...jest.requireActual("@/client/server/api"),
  api: jest.fn(),
}));
const server = jest.mocked(api);

const MINUTE = 60_000;
const bedtime = nextBedtime(Date.parse("2027-01-05T00:00:00Z"))!;
/**
 * Five stars less two claimed leave the 3 presents expected below, until ten minutes after the
 * start.
 */
const team = { stars: 5, claimed: [1, 2], claimUntil: bedtime.startsAt + 10 * MINUTE };
const winner = { clanTag: "ZZZ" };

/**
 * An empty async act lets the mocked replies arrive and be drawn before anything is checked.
 */
const settle = () => act(async () => {});

/** The clock jumps, and the bubble reads it at its next tick. */
async function wait(ms: number) {
  // Setting the time fires no timers. The jump therefore stops 5 seconds short, and the advance
  // that follows runs the bubble's 5-second tick and ends exactly `ms` later.
  jest.setSystemTime(Date.now() + ms - 5000);
  await act(async () => void (await jest.advanceTimersByTimeAsync(5000)));
}
const bubble = (focused = true) => (
  <TestScreen focused={focused}>
    <CribBubble />
  </TestScreen>
);

async function open(at: number) {
  jest.setSystemTime(at);
  render(bubble());
  await settle();
}

beforeEach(() => {
  jest.useFakeTimers();
  useGame.setState({ token: "night" });
  server.mockReset().mockResolvedValue({});
});
afterEach(() => jest.useRealTimers());

test("the crib is asked about every three minutes, but only by the screen in front", async () => {
  // Midnight falls on a border of the three-minute steps, so two minutes later the step is still
  // the same and the third minute starts a new one.
  await open(Date.parse("2027-01-05T00:00:00Z"));
  expect(screen.queryByTestId("crib")).toBeNull();
  expect(server.mock.calls).toEqual([["GET", "/crib", "night", undefined]]);
  await wait(2 * MINUTE);
  expect(server).toHaveBeenCalledTimes(1);
  await wait(MINUTE);
  expect(server).toHaveBeenCalledTimes(2);
  // Behind another screen the step moves on without a request. The one missed is made as soon as
  // the screen is in front again.
  screen.rerender(bubble(false));
  await wait(3 * MINUTE);
  expect(server).toHaveBeenCalledTimes(2);
  screen.rerender(bubble());
  expect(server).toHaveBeenCalledTimes(3);
  await settle();
});

test("the bubble shows the team's stars, its presents while they last, and the night's end", async () => {
  // The first request fails, and the bubble must still appear, with 0 stars and no presents.
  server.mockRejectedValueOnce(new Error("no line")).mockResolvedValue({ team });
  await open(bedtime.startsAt);
  expect(screen.getByLabelText("The Great Bedtime")).toBeTruthy();
  expect(screen.getByText("0/9")).toBeTruthy();
  expect(screen.queryByText("3")).toBeNull();

  await wait(3 * MINUTE);
  expect(screen.getByText("5/9")).toBeTruthy();
  expect(screen.getByText("3")).toBeTruthy();
  // Three and seven minutes reach the end of the claim time: the presents go, the stars stay.
  await wait(7 * MINUTE);
  expect(screen.queryByText("3")).toBeNull();
  fireEvent.press(screen.getByLabelText("The Great Bedtime: 5 of 9 stars"));
  expect(openPlace).toHaveBeenCalledWith("quests", { event: "crib" });
});

test("the crib is asked about when the player's babies climb in, and the decree that it names counts at once", async () => {
  await open(bedtime.startsAt);
  const asked = server.mock.calls.length;
  // Training time stands in for the decree's effect, as it has to be shorter once the decree is
  // known.
  const slow = trainTimeSec("recruit", 100, 8, 1);
  server.mockResolvedValue({ ruler: { decree: "drill" } });
  const trip = { id: 1, phase: "stationed", targetX: CRIB_X, targetY: CRIB_Y } as March;
  // No time passes here, so the extra request can come only from the trip that is now stationed at
  // the crib.
  await act(async () => useGame.setState({ me: examplePlayer({ marches: [trip] }) }));
  expect(server).toHaveBeenCalledTimes(asked + 1);
  expect(trainTimeSec("recruit", 100, 8, 1)).toBeLessThan(slow);

  // Neither a reply without a ruler nor the same decree repeated may change anything: training
  // stays fast and the version stays as it was.
  const drawn = useGame.getState().seasonsVersion;
  server.mockResolvedValue({ ruler: null });
  await wait(3 * MINUTE);
  expect(trainTimeSec("recruit", 100, 8, 1)).toBeLessThan(slow);
  server.mockResolvedValue({ ruler: { decree: "drill" } });
  await wait(3 * MINUTE);
  expect(useGame.getState().seasonsVersion).toBe(drawn);
});

test("once a clan has won, the bubble is gone", async () => {
  server.mockResolvedValue({ team, hold: { winner } });
  await open(bedtime.startsAt);
  expect(screen.queryByTestId("crib")).toBeNull();
  // A hold without a winner does not hide the bubble.
  server.mockResolvedValue({ team, hold: {} });
  await wait(3 * MINUTE);
  expect(screen.getByTestId("crib")).toBeTruthy();
});
