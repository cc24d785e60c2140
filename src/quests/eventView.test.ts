/*
 * Checks how a listed event is merged with the player's live snapshot and with claims made on this
 * device, what may then be collected at a given time, and under which tab the event stands. Times
 * are passed in as arguments, so each limit is tested at the exact millisecond without a fake
 * clock.
 */
import type { EventView } from "@/client/records/events";
import { eventInfo, setSeasons } from "@/rules";
import { season } from "@/rules/testing";
import {
  blankView,
  boardTabOf,
  liveView,
  prizeToCollect,
  rewardsToCollect,
  starsToCollect,
  withClaims,
} from "./eventView";

const view = (id: string, changes: Partial<EventView> = {}): EventView => ({
  ...blankView(eventInfo(id)!),
  ...changes,
});

// Runs while the file loads, because views of season events are already built inside a `describe`
// body, before any `beforeAll` hook would run.
setSeasons([season()]);

describe("the player's snapshot", () => {
  const score = { points: 900, stars: 3, claimed: [1], tier: 1 };
  // Each part of the snapshot knows a single event: one day, one hour and one quest. The day is
  // identified by its date alone, without the "day:" prefix of event ids.
  const live = {
    daily: { ...score, day: "2026-05-10" },
    hourly: { ...score, id: "hour:5" },
    quest: view("loop:spooky:2", { ...score, rank: 4, prizeClaimed: true, season: season() }),
  };

  test.each(["day:2026-05-10", "hour:5", "loop:spooky:2"])("is newer than the list: %s", (id) => {
    expect(liveView(view(id), live)).toMatchObject({ points: 900, stars: 3, claimed: [1] });
  });

  // An event the snapshot does not cover comes back as the same object, as it does when the
  // snapshot is empty.
  test.each(["day:2026-05-09", "hour:4", "season:spooky"])("knows nothing of %s", (id) => {
    const listed = view(id);
    expect(liveView(listed, live)).toBe(listed);
    expect(liveView(listed, { daily: null, hourly: null, quest: null })).toBe(listed);
  });

  // The season in the list wins if there is one; the one from the snapshot only fills a gap.
  test("brings the current quest's place too, but not another season record", () => {
    const own = season({ title: "Its own" });
    const shown = liveView(view("loop:spooky:2", { season: own }), live);
    expect(shown).toMatchObject({ rank: 4, prizeClaimed: true });
    expect(shown.season).toBe(own);
    expect(liveView(view("loop:spooky:2"), live).season).toBe(live.quest.season);
  });
});

describe("what can be collected", () => {
  const { startsAt, endsAt, claimUntil } = eventInfo("day:2026-05-10")!;
  const day = (changes: Partial<EventView>) => view("day:2026-05-10", changes);

  // Stars can be collected from the start until `claimUntil`, the prize only from the end on. Both
  // upper limits are exclusive, so at `claimUntil` itself nothing is left. Rank 30 is the last
  // place of the daily bands, and rank 31 wins nothing.
  test.each<[string, Partial<EventView>, number, number, boolean]>([
    ["stars reached", { stars: 3, claimed: [1] }, startsAt, 2, false],
    ["nothing before the start", { stars: 3 }, startsAt - 1, 0, false],
    ["stars after the end", { stars: 1 }, endsAt, 1, false],
    ["nothing once it has melted", { stars: 3, rank: 1 }, claimUntil, 0, false],
    ["never less than nothing", { stars: 1, claimed: [1, 2] }, startsAt, 0, false],
    ["no prize while places may change", { stars: 0, rank: 1 }, endsAt - 1, 0, false],
    ["the prize of a place", { stars: 0, rank: 30 }, endsAt, 0, true],
    ["no prize beyond the last band", { stars: 0, rank: 31 }, endsAt, 0, false],
    ["no prize twice", { stars: 0, rank: 1, prizeClaimed: true }, endsAt, 0, false],
    ["no prize without a place", { stars: 0, rank: 0 }, endsAt, 0, false],
  ])("%s", (_, changes, now, stars, prize) => {
    expect(starsToCollect(day(changes), now)).toBe(stars);
    expect(prizeToCollect(day(changes), now)).toBe(prize);
    // The total counts the prize as one: with no stars and rank 30 after the end it is 0 + 1.
    expect(rewardsToCollect(day(changes), now)).toBe(stars + Number(prize));
  });

  test("what was collected here is not offered again, whether the list knows of it or not", () => {
    const ended = day({ stars: 2, rank: 1, claimed: [] });
    const claims = [
      { event: ended.id, what: 1 },
      { event: ended.id, what: "prize" as const },
      { event: "hour:5", what: 2 },
    ];
    // Two stars and the prize make 3. Claims for star 1 and the prize leave only star 2, and the
    // claim for another event is ignored.
    expect(rewardsToCollect(ended, endsAt)).toBe(3);
    expect(rewardsToCollect(withClaims(ended, claims), endsAt)).toBe(1);
    // A star that the list already shows as claimed is not entered a second time.
    expect(withClaims({ ...ended, claimed: [1] }, claims).claimed).toEqual([1]);
    const other = view("hour:6");
    // With no claim of its own, the event is returned as the same object and not as a copy.
    expect(withClaims(other, claims)).toBe(other);
  });
});

test.each([
  ["hour:5", "daily"],
  ["day:2026-05-10", "daily"],
  ["season:spooky", "event"],
  ["loop:spooky:2", "event"],
])("%s stands among the upcoming, then under %s, then among the ended", (id, tab) => {
  const event = blankView(eventInfo(id)!);
  const { startsAt, endsAt } = event;
  // Looks just before and exactly at both limits: the start already counts as running, the end as
  // ended.
  const tabs = [startsAt - 1, startsAt, endsAt - 1, endsAt].map((now) => boardTabOf(event, now));
  expect(tabs).toEqual(["upcoming", tab, tab, "ended"]);
});
