/*
 * Checks the banner's label and its choice of reward on a daily event with two of three stars
 * reached and both already claimed.
 */
import type { EventView } from "@/client/records/events";
import type { WaitingReward } from "@/client/records/player";
import { eventInfo } from "@/rules";
import { blankView } from "../eventView";
import { nextWaiting, questLabel } from "./questStatus";

const day = eventInfo("day:2026-05-10")!;
const quest: EventView = { ...blankView(day), stars: 2, claimed: [1, 2] };

test("the label names stars, place and what waits", () => {
  expect(questLabel(quest, day.startsAt)).toBe("Quest: 2 of 3 stars");
  // With nothing claimed, the reached stars wait again, so the label gains its last part.
  expect(questLabel({ ...quest, claimed: [], rank: 4 }, day.startsAt)).toBe(
    "Quest: 2 of 3 stars, rank 4, reward waiting",
  );
});

test("a reward of the current event comes before older ones of others", () => {
  const other: WaitingReward = { event: "hour:1", star: 1, title: "", reward: {} };
  const own: WaitingReward = { ...other, event: quest.id };
  const next = (starsWaiting: WaitingReward[]) => nextWaiting({ quest, starsWaiting });
  // The event's own reward stands second here, so merely taking the first entry would fail.
  expect(next([other, own])).toBe(own);
  expect(next([other])).toBe(other);
  expect(next([])).toBeUndefined();
});
