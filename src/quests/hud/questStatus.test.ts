import type { PlayerState, WaitingReward } from "@/client/records/player";
import type { EventView } from "@/client/records/events";
import { eventInfo } from "@/rules";
import { nextWaiting, questLabel, questWaiting } from "./questStatus";

const day = eventInfo("day:2026-05-10")!;
const quest: EventView = {
  ...day,
  points: 0,
  stars: 2,
  claimed: [1, 2],
  rank: null,
  ranked: 0,
  prizeClaimed: false,
  tier: 1,
};
const during = day.startsAt;
const after = day.endsAt;

test.each<[string, Partial<EventView>, number, "stars" | "prize" | null]>([
  ["all stars claimed", {}, during, null],
  ["a star left", { claimed: [1] }, during, "stars"],
  ["a star left after the end", { claimed: [2] }, after, "stars"],
  ["a star left too late", { claimed: [] }, day.claimUntil, null],
  ["a place that may still change", { rank: 1 }, during, null],
  ["a place that won", { rank: 30 }, after, "prize"],
  ["a star before the prize", { claimed: [], rank: 1 }, after, "stars"],
  ["a prize taken", { rank: 1, prizeClaimed: true }, after, null],
  ["a place without a prize", { rank: 31 }, after, null],
  ["no place", { rank: 0 }, after, null],
])("%s", (_, changes, now, waiting) => {
  expect(questWaiting({ ...quest, ...changes }, now)).toBe(waiting);
});

test("the label names stars, place and what waits", () => {
  expect(questLabel(quest, during)).toBe("Quest: 2 of 3 stars");
  expect(questLabel({ ...quest, claimed: [], rank: 4 }, during)).toBe(
    "Quest: 2 of 3 stars, rank 4, reward waiting",
  );
});

test("a reward of the current event comes before older ones of others", () => {
  const other: WaitingReward = { event: "hour:1", star: 1, title: "", reward: {} };
  const own: WaitingReward = { ...other, event: quest.id };
  const next = (starsWaiting?: WaitingReward[]) =>
    nextWaiting({ quest, starsWaiting } as PlayerState);
  expect(next([other, own])).toBe(own);
  expect(next([other])).toBe(other);
  expect(next([])).toBeUndefined();
  expect(next(undefined)).toBeUndefined();
});
