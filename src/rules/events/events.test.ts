/*
 * Checks the event calendar in both directions: from a moment to the events that run, come next or
 * can be claimed, and from an id back to its window, title and season. Hourly and daily events
 * follow from the clock alone, while season and loop events need a season registered first. Most
 * cases sit right on a boundary, because windows include their start and exclude their end.
 */
import { DAY, HOUR, season, utc } from "../testing";
import * as events from "./events";
import { addSeason, setSeasons } from "./seasons";

/**
 * Its dates carry the expectations below: the first game day ends on 2026-10-20 at 21:00 and the
 * season ends on 2026-11-03 at 12:00, which makes 15 slots, 0 to 14.
 */
const spooky = season();
const loopIds = (found: events.TimedEvent[]) => found.map(({ id }) => id.replace("loop:", ""));

// Registered seasons outlive a test, so without this reset one test's seasons would show up in the
// next one's lists.
beforeEach(() => setSeasons([]));

test("hourly kinds take turns, each UTC day one kind later", () => {
  const midnight = utc("2026-01-01 00:00");
  const hour = midnight / HOUR;
  expect(events.hourlyEventAt(midnight + 5)).toEqual({
    id: `hour:${hour}`,
    kind: "training",
    startsAt: midnight,
    endsAt: midnight + HOUR,
    claimUntil: midnight + HOUR + DAY,
  });
  expect(events.upcomingHourlyEvents(midnight, 2).map(({ kind }) => kind)).toEqual([
    "gathering",
    "building",
  ]);
  // 24 hours on, the index has grown by 25, the extra one coming from the day count, so midnight
  // moves from training to gathering.
  expect(events.hourlyActivity(hour + 24)).toBe("gathering");
});

test("a daily event lasts from 21:00 to 21:00 and can be claimed for a day", () => {
  expect(events.eventInfo("day:2026-05-10")).toEqual({
    id: "day:2026-05-10",
    kind: "daily",
    startsAt: utc("2026-05-09 21:00"),
    endsAt: utc("2026-05-10 21:00"),
    claimUntil: utc("2026-05-11 21:00"),
  });
  // The turn itself already belongs to the new day, whose key is the date on which it ends.
  expect(events.dailyEventAt(utc("2026-05-09 21:00")).id).toBe("day:2026-05-10");
});

test("a season has a daily quest for every game day that it touches", () => {
  setSeasons([spooky]);
  const slot = (n: number) => {
    const event = events.eventInfo(`loop:spooky:${n}`);
    return event && [event.startsAt, event.endsAt, event.claimUntil];
  };
  expect(slot(0)).toEqual([spooky.startsAt, utc("2026-10-20 21:00"), utc("2026-10-21 21:00")]);
  expect(slot(1)?.slice(0, 2)).toEqual([utc("2026-10-20 21:00"), utc("2026-10-21 21:00")]);
  // The last slot is cut at the season's noon end, and its claim window runs a full day from
  // there, since the game day's own end at 21:00 comes sooner.
  expect(slot(14)).toEqual([utc("2026-11-02 21:00"), spooky.endsAt, utc("2026-11-04 12:00")]);
  expect(slot(15)).toBeNull();
  expect(events.loopQuest("loop:spooky:9")?.quest.title).toBe("Babysit");
  // The digits are read as a number and the id is built anew, so leading zeros vanish and one slot
  // has one id.
  expect(events.eventInfo("loop:spooky:0007")?.id).toBe("loop:spooky:7");
});

test("season quests to claim and to come", () => {
  // A season with an empty loop has no slots and must add nothing to the lists.
  setSeasons([spooky, season({ id: "calm", loop: [] })]);
  const now = utc("2026-10-25 03:00"); // slot 5; slot 3 ended 30 hours ago
  expect(loopIds(events.claimableLoopEvents(now))).toEqual(["spooky:5", "spooky:4"]);
  expect(loopIds(events.upcomingLoopEvents(now, 2))).toEqual(["spooky:6", "spooky:7"]);
  // Nine days ahead the slot number would be negative, so the list starts from slot 0 instead.
  expect(loopIds(events.upcomingLoopEvents(spooky.startsAt - 9 * DAY, 2))).toEqual([
    "spooky:0",
    "spooky:1",
  ]);
  // This moment lies in slot 13, so only slot 14 is left, however many are asked for.
  expect(loopIds(events.upcomingLoopEvents(spooky.endsAt - DAY, 7))).toEqual(["spooky:14"]);
  // 21:00 on the last day: the clock is at slot 15, which is capped to 14, and slot 13's claim
  // window closes at this very moment.
  const afterwards = spooky.endsAt + 9 * HOUR;
  expect(loopIds(events.claimableLoopEvents(afterwards))).toEqual(["spooky:14"]);
  expect(events.claimableLoopEvents(spooky.startsAt - 1)).toEqual([]);
  const ahead = events.loopQuestsAhead(spooky.endsAt - 1.5 * DAY, 3);
  // Three days are asked for, but the third falls after the season's end and drops out.
  expect(ahead.map(({ quest }) => quest.title)).toEqual(["Babysit", "Grab it"]);
});

test("season events to claim and to come", () => {
  setSeasons([spooky]);
  const ids = (found: events.TimedEvent[]) => found.map(({ id }) => id);
  expect(ids(events.claimableSeasons(spooky.endsAt + DAY - 1))).toEqual(["season:spooky"]);
  expect(events.claimableSeasons(spooky.endsAt + DAY)).toEqual([]);
  // The look-ahead includes its limit: exactly an hour away counts, one millisecond more does not.
  expect(ids(events.upcomingSeasons(spooky.startsAt - HOUR, HOUR))).toEqual(["season:spooky"]);
  expect(events.upcomingSeasons(spooky.startsAt - HOUR - 1, HOUR)).toEqual([]);
  expect(events.upcomingSeasons(spooky.startsAt, HOUR)).toEqual([]);
});

test("everything to claim, latest end first", () => {
  setSeasons([spooky]);
  const now = utc("2026-10-25 03:10");
  const found = events.claimableEvents(now);
  const kinds = found.map(({ kind }) => kind);
  // Loop and daily quest both end at 21:00 today; the stable sort keeps them in the order they
  // were collected.
  expect(kinds.slice(0, 3)).toEqual(["season", "loop", "daily"]);
  // One season, loop slots 5 and 4, today's and yesterday's daily event, and the current hour with
  // the 24 before it.
  expect(found).toHaveLength(1 + 2 + 2 + 25);
  expect(found[3].id).toBe(`hour:${Math.floor(now / HOUR)}`);
  expect(found.every(({ claimUntil }) => claimUntil > now)).toBe(true);
});

test.each([
  ["hour:0012", "hour:12"],
  ["hour:12345678", undefined],
  ["hour:", undefined],
  ["day:2026-5-10", undefined],
  ["day:2026-13-01", undefined],
  ["day:2026-02-30", undefined],
  ["2026-05-10", undefined],
  ["season:gone", undefined],
  ["loop:gone:1", undefined],
  ["loop:spooky:12345", undefined],
  ["quest:1", undefined],
])("the calendar reads %s as %s", (id, known) => {
  // With the season known, "loop:spooky:12345" can fail only for its slot, and the "gone" ids only
  // for their season.
  addSeason(spooky);
  expect(events.eventInfo(id)?.id).toBe(known);
});

test("titles, tasks and seasons, also of events that the calendar cannot place", () => {
  addSeason(spooky);
  const of = (event: events.EventRef | null) => [
    events.eventTitle(event),
    events.eventTask(event)?.biome ?? null,
    events.eventSeason(event)?.id ?? null,
  ];
  expect(of({ id: "season:spooky", kind: "season" })).toEqual(["Spooky Naps", null, "spooky"]);
  expect(of({ id: "loop:spooky:1", kind: "loop" })).toEqual(["Babysit", null, "spooky"]);
  expect(of({ id: "day:2026-01-02", kind: "daily" })).toEqual(["Mud Pie Mayhem", "mud", null]);
  expect(of({ id: "hour:5", kind: "power" })).toEqual(["Big Baby Boost", null, null]);
  // An unknown season or loop quest falls back to a general title, while a bad day or kind gives
  // an empty one.
  expect(of({ id: "season:gone", kind: "season" })).toEqual(["Season", null, null]);
  expect(of({ id: "loop:gone:1", kind: "loop" })).toEqual(["Season quest", null, null]);
  expect(of({ id: "day:2026-13-01", kind: "daily" })).toEqual(["", null, null]);
  expect(of({ id: "hour:5", kind: "juggling" })).toEqual(["", null, null]);
  expect(of(null)).toEqual(["", null, null]);
});
