/*
 * Checks the calendar of bedtimes, their phases and day labels, the points and stars, the choice
 * of a ruler and the time for claims. The expected dates and numbers follow from the default crib
 * tuning, which is put back after each test because one of them replaces the calendar.
 */
import { setBalance } from "../balance";
import {
  bedtimeAt,
  bedtimeDayLabels,
  bedtimePhase,
  CRIB_GUARD,
  CRIB_VAMPIRE,
  cribHoldMs,
  cribLullaby,
  cribPoints,
  cribStarEvent,
  cribStars,
  lastBedtime,
  nextBedtime,
  pickRuler,
} from "./crib";

/**
 * Without the Z, a date with a time would be read in the machine's own time zone.
 */
const at = (date: string) => Date.parse(`${date}Z`);
const HOUR = 3_600_000;

afterEach(() => setBalance());

// The extra date lasts 24 + 27 + 24 = 75 hours from November 13, 18:00, so at 21:00 on the 16th it
// is already the last one. The regular dates start on November 27 and return every 14 days.
test.each([
  ["2026-11-01T00:00", undefined, undefined, "2026-11-13"],
  ["2026-11-13T18:00", "2026-11-13", undefined, "2026-11-27"],
  ["2026-11-16T21:00", undefined, "2026-11-13", "2026-11-27"],
  ["2026-11-28T00:00", "2026-11-27", "2026-11-13", "2026-12-11"],
  ["2027-03-01T00:00", undefined, "2027-02-19", "2027-03-05"],
  ["2031-03-01T00:00", "2031-02-28", "2031-02-14", "2031-03-14"],
])("bedtimes at %s", (now, running, last, next) => {
  const ids = [bedtimeAt(at(now)), lastBedtime(at(now)), nextBedtime(at(now))].map((event) =>
    event?.id.replace("bedtime-", ""),
  );
  expect(ids).toEqual([running, last, next]);
});

test("without a schedule, bedtime is on the first Friday of a month", () => {
  setBalance({ crib: { schedule: null, extraDates: ["2027-02-05T18:00:00Z"] } });
  const january = nextBedtime(at("2026-12-31T00:00"));
  expect(january).toMatchObject({
    id: "bedtime-2027-01-01",
    startsAt: at("2027-01-01T18:00"),
    endsAt: at("2027-01-04T18:00"),
  });
  // Without a schedule the hold takes hold.hours, not the schedule's 6 hours.
  expect(cribHoldMs(january!)).toBe(3 * HOUR);
  // an extra date takes the place of the month's own
  const february = nextBedtime(at("2027-02-01T00:00"));
  expect(february?.phaseHours).toEqual([24, 27, 24]);
  expect(nextBedtime(at("2027-02-06T00:00"))?.id).toBe("bedtime-2027-03-05");
});

test("phases follow each other, and the last one stays", () => {
  const event = bedtimeAt(at("2026-11-28T00:00"))!;
  expect(cribHoldMs(event)).toBe(6 * HOUR);
  const phase = (now: string) => bedtimePhase(event, at(now));
  expect(phase("2026-11-30T20:59")).toEqual({ phase: 0, phaseEndsAt: at("2026-11-30T21:00") });
  // The first phase ends 72 hours after November 27, 21:00, and that very moment belongs to the
  // next one.
  expect(phase("2026-11-30T21:00")).toEqual({ phase: 1, phaseEndsAt: at("2026-12-02T21:00") });
  expect(phase("2027-01-01T00:00")).toEqual({ phase: 2, phaseEndsAt: event.endsAt });

  const plain = { startsAt: 0, endsAt: 72 * HOUR };
  expect(bedtimePhase(plain, 24 * HOUR)).toEqual({ phase: 1, phaseEndsAt: 48 * HOUR });
  // An empty list leaves one phase that lasts until the end.
  expect(bedtimePhase({ ...plain, phaseHours: [] }, 0)).toEqual({
    phase: 0,
    phaseEndsAt: 72 * HOUR,
  });
});

// A short rest of a day does not count: the 27 hours end at hour 51, three hours into day 3, and
// stay "Day 2". An end at hour 60, halfway through day 3, includes it.
test.each([
  [undefined, ["Day 1", "Day 2", "Day 3"]],
  [
    [72, 48, 48],
    ["Days 1-3", "Days 4-5", "Days 6-7"],
  ],
  [
    [24, 27, 24],
    ["Day 1", "Day 2", "Day 3"],
  ],
  [
    [30, 30, 30],
    ["Day 1", "Days 2-3", "Days 3-4"],
  ],
])("days of phases of %o hours", (hours, labels) => {
  expect(bedtimeDayLabels(hours)).toEqual(labels);
});

test("pacifiers for a hit, and what they bring", () => {
  // 1 * 2.5 * 5 = 12.5 rounds up to 13; the vampire's 125 doubles in the last phase.
  expect(cribPoints(CRIB_GUARD, 2.5, 5, 0)).toBe(13);
  expect(cribPoints(CRIB_VAMPIRE, 2.5, 5, 1)).toBe(125);
  expect(cribPoints(CRIB_VAMPIRE, 2.5, 5, 2)).toBe(250);
  // 100,000 would give 1 at 0.01 per 1000, but the cap is 0.5.
  expect([-5, 1000, 100_000].map(cribLullaby)).toEqual([0, 0.01, 0.5]);
  expect([499, 500, 34_999, 35_000].map(cribStars)).toEqual([0, 1, 8, 9]);
});

test("the ruler is the best player of the best clan", () => {
  const entry = (name: string, clan_id: number | null, points: number) => ({
    name,
    clan_id,
    points,
  });
  const loner = entry("Loner", null, 999);
  const clans = [entry("A", 1, 50), entry("B", 2, 30), entry("C", 2, 30), loner];
  // Clan 2 has 60 points against 50, and B comes before C, who has as many.
  expect(pickRuler(clans)?.name).toBe("B");
  // With both clans at 60, the one listed first wins.
  expect(pickRuler([entry("A", 1, 60), ...clans.slice(1)])?.name).toBe("A");
  expect(pickRuler([loner])).toBeNull();
  expect(pickRuler([])).toBeNull();
});

test("stars can be claimed until three days after a bedtime", () => {
  // The bedtime ends on November 16 at 21:00, and three days later the claim is already closed.
  const claimUntil = at("2026-11-19T21:00");
  expect(cribStarEvent(at("2026-11-12T00:00"))).toBeNull();
  for (const now of [at("2026-11-14T00:00"), claimUntil - 1]) {
    expect(cribStarEvent(now)).toMatchObject({ id: "bedtime-2026-11-13", claimUntil });
  }
  expect(cribStarEvent(claimUntil)).toBeNull();
});
