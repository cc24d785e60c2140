/*
 * Feeds snapshots of daily and hourly points into the game store and reads the floating tags back
 * as their "+" texts, oldest first. A fake clock drives both the merging of quick gains and the
 * end of a tag's life. Each test begins with 500 points in both events.
 */
import { act, screen, within } from "@testing-library/react-native";
import { examplePlayer } from "@/client/examplePlayer";
import { useGame } from "@/client/game";
import type { PlayerState } from "@/client/records/player";
import { renderOnScreen } from "@/ui/testing";
import { QuestPoints } from "./QuestPoints";

type Points = { day?: string; daily?: number; hour?: string; hourly?: number };

/** A snapshot with the player's points in the events of the day and the hour. */
function score({ day = "2026-05-10", daily = 500, hour = "hour:5", hourly = 500 }: Points) {
  const scores = { daily: { day, points: daily }, hourly: { id: hour, points: hourly } };
  useGame.setState({ me: { ...examplePlayer(), ...scores } as PlayerState });
}

const scoreNow = (points: Points) => act(() => score(points));
const wait = (ms: number) => act(() => void jest.advanceTimersByTime(ms));

const tags = () =>
  screen
    .queryAllByTestId("quest-points")
    .map((tag) => within(tag).getByText(/^\+/).props.children as string);

beforeEach(() => {
  jest.useFakeTimers();
  // Set before rendering, so these points are the baseline and not a gain.
  score({});
  renderOnScreen(<QuestPoints />);
});
afterEach(() => jest.useRealTimers());

test("points that were there before make no tag, the next rise shows its difference", () => {
  expect(tags()).toEqual([]);
  scoreNow({ daily: 12_845 });
  // 12,845 less the 500 from the start is 12,345, shown shortened.
  expect(tags()).toEqual(["+12.3k"]);
  expect(screen.getByText("Grassy Giggle-Fest")).toBeTruthy();
});

test("quick rises add up in one tag, which ends with the first one's time", () => {
  // The gain of 80 comes 500 ms after the 120 and joins it; the 10 comes at 800 ms, too late to
  // merge. The first tag ends at 2600 ms (500 + 300 + 1799 + 1), the second at 3400.
  scoreNow({ hourly: 620 });
  wait(500);
  scoreNow({ hourly: 700 });
  expect(tags()).toEqual(["+200"]);
  wait(300);
  scoreNow({ hourly: 710 });
  expect(tags()).toEqual(["+200", "+10"]);
  wait(1799);
  expect(tags()).toEqual(["+200", "+10"]);
  wait(1);
  expect(tags()).toEqual(["+10"]);
  wait(800);
  expect(tags()).toEqual([]);
});

test("of four tags the oldest leaves; only the last one takes more points", () => {
  scoreNow({ daily: 501, hourly: 502 });
  expect(tags()).toEqual(["+1", "+2"]);
  // The newest tag belongs to the hourly event, so this daily gain cannot join the older daily
  // tag.
  scoreNow({ daily: 504, hourly: 502 });
  expect(tags()).toEqual(["+1", "+2", "+3"]);
  scoreNow({ daily: 504, hourly: 506 });
  expect(tags()).toEqual(["+2", "+3", "+4"]);
});

test("two snapshots between two pictures both count", () => {
  // One act holds both changes, so the gains of 100 and 50 must be caught without a render between
  // them.
  act(() => {
    score({ daily: 600 });
    score({ daily: 650 });
  });
  expect(tags()).toEqual(["+150"]);
});

test("a new day or hour begins anew", () => {
  // Other ids have no earlier score to compare with, so 900 points count as a baseline; 905 then
  // gives +5.
  scoreNow({ day: "2026-05-11", daily: 900, hour: "hour:6", hourly: 900 });
  expect(tags()).toEqual([]);
  scoreNow({ day: "2026-05-11", daily: 900, hour: "hour:6", hourly: 905 });
  expect(tags()).toEqual(["+5"]);
});
