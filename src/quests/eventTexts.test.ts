/*
 * Checks the short texts about events: start times, countdowns, abbreviated amounts, the line on
 * how to score, and the label by kind. The first groups are pure formatting; the last needs a
 * season registered, because its texts are looked up by event id.
 */
import { eventInfo, HOURLY_EVENTS, setSeasons } from "@/rules";
import { season } from "@/rules/testing";
import { clockLeft, eventHowTo, kindLabel, shortAmount, startTime } from "./eventTexts";
import { blankView } from "./eventView";

const HOUR = 3_600_000;

// the phone's own zone, whichever it is
const local = (day: number, hour: number, minute = 0) =>
  new Date(2026, 4, day, hour, minute).getTime();

// Now is 23:30 on the 10th. A start 45 minutes later already falls on the next date and reads
// "Tmrw", so the calendar day decides and not the hours between.
test.each([
  ["today", local(10, 23, 45), "23:45"],
  ["just after midnight", local(11, 0, 15), "Tmrw 00:15"],
  ["later", local(13, 9), "Wed 09:00"],
])("a start %s is told from now", (_, start, text) => {
  expect(startTime(start, local(10, 23, 30))).toBe(text);
});

// Parts of a second are cut off, so one millisecond short of a day shows 23:59:59. From a full day
// on the form changes, and a time already past stops at zero.
test.each([
  [30 * 60_000, "00:30:00"],
  [24 * HOUR - 1, "23:59:59"],
  [26 * HOUR, "1d 2h"],
  [-5, "00:00:00"],
])("%d ms are left: %s", (ms, text) => expect(clockLeft(ms)).toBe(text));

test.each([
  [999, "999"],
  [1000, "1k"],
  [1450, "1.5k"],
  [12_345, "12.3k"],
])("%d is short for %s", (n, text) => expect(shortAmount(n)).toBe(text));

describe("with a season", () => {
  const [raid, babysit] = season().loop;
  beforeAll(() =>
    setSeasons([season({ loop: [{ ...raid, about: "Grab treats. Share them!" }, babysit] })]),
  );

  // A season keeps only its first sentence, while a quest keeps its whole text and loses just the
  // closing mark. Unknown ids and kinds give an empty text.
  test.each([
    ["season:spooky", "season", "Boo"],
    ["season:gone", "season", ""],
    ["loop:spooky:0", "loop", "Grab treats. Share them"],
    ["loop:gone:0", "loop", ""],
    ["day:2026-05-11", "daily", "Tickle monsters and gather in the Mudlands"],
    ["hour:1", "training", "Train babies in the Training Camp"],
    ["hour:1", "power", HOURLY_EVENTS.power.about.slice(0, -1)],
    ["hour:1", "juggling", ""],
  ])("%s of kind %s says how to score", (id, kind, text) => {
    expect(eventHowTo({ id, kind })).toBe(text);
  });

  test.each([
    ["day:2026-05-11", "🟫 TODAY'S BIOME QUEST"],
    ["hour:5", "💪 THIS HOUR"],
    ["loop:spooky:2", "🍬 SEASON QUEST · 5H 03M LEFT"],
    ["season:spooky", "🎃 SEASON · 5H 03M LEFT"],
  ])("%s is labelled by its kind while it runs", (id, label) => {
    const event = blankView(eventInfo(id)!);
    // 5.05 hours are 5 hours and 3 minutes, hence "5H 03M". Hours are checked at their very start,
    // since their label shows no time left.
    const late = id.startsWith("hour") ? event.startsAt : event.endsAt - 5.05 * HOUR;
    expect(kindLabel(event, late)).toBe(label);
    // The end itself already counts as over, and the start itself as running.
    expect(kindLabel(event, event.endsAt)).toBe("ENDED");
    expect(kindLabel(event, event.startsAt - 1)).toMatch(/^⏰ STARTS /);
  });
});
