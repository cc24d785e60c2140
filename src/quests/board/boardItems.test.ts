/*
 * Checks which items a tab lists and in what order, how the badges count, and which tab lies
 * behind an opening page. One fixed moment and one test season serve all cases. The boards and
 * cribs are built around that moment when the module loads, so the season has to be registered
 * before them.
 */
import type { CribState } from "@/client/records/crib";
import type { EventView } from "@/client/records/events";
import { eventInfo, setSeasons } from "@/rules";
import { season, utc } from "@/rules/testing";
import { blankView, type BoardTab } from "../eventView";
import { boardItems, boardOf, tabBadges } from "./boardItems";
import { firstTab } from "./boardPages";

setSeasons([season()]);

const now = utc("2026-10-25 12:30");
/**
 * The moment is half past the hour, so taking off 0.5 gives a whole number: the id of the hour now
 * running.
 */
const hour = now / 3_600_000 - 0.5;
const view = (id: string, changes: Partial<EventView> = {}): EventView => ({
  ...blankView(eventInfo(id)!),
  ...changes,
});
/**
 * Two stars, none of them claimed, and one second left to collect them.
 */
const team = { stars: 2, claimed: [], claimUntil: now + 1000 };
/**
 * The running bedtime ends 1 ms after the fixed moment, so it is still live by the narrowest
 * margin. The other crib differs in its missing run alone.
 */
const live = { running: { endsAt: now + 1 }, team } as unknown as CribState;
const over = { running: null, team } as unknown as CribState;

/**
 * Active and upcoming events stand out of the order that the cases expect: the next day is given
 * before the next hour, which starts sooner. The ended ones are expected just as they are given.
 */
const full = boardOf({
  active: [
    view(`hour:${hour}`),
    view("loop:spooky:5"),
    view("season:spooky"),
    view("day:2026-10-25"),
  ],
  ended: [view(`hour:${hour - 2}`), view("day:2026-10-24")],
  upcoming: [view("day:2026-10-26"), view(`hour:${hour + 1}`)],
});
const empty = boardOf({});
/**
 * The known season moved to 1 ms after now, so that it is announced but has not begun.
 */
const spring = { ...eventInfo("season:spooky")!, startsAt: now + 1 };

/**
 * Shortens each item to one string, so the expected lists can be plain ids, note texts and item
 * types.
 */
const told = (items: ReturnType<typeof boardItems>) =>
  items.map((item) =>
    item.type === "quest" ? item.event.id : item.type === "note" ? item.text : item.type,
  );

test.each<[string, BoardTab, typeof full, CribState | null, string[]]>([
  ["upcoming", "upcoming", full, live, [`hour:${hour + 1}`, "day:2026-10-26"]],
  ["the day's", "daily", full, live, ["day:2026-10-25", `hour:${hour}`]],
  ["the season's", "event", full, live, ["crib", "season:spooky", "loop:spooky:5"]],
  ["only a bedtime", "event", empty, live, ["crib"]],
  ["no season", "event", empty, over, ["The next seasonal event will show up here."]],
  [
    "a season announced",
    "event",
    boardOf({ upcoming: [view(`hour:${hour + 1}`), spring] }),
    null,
    ["A new seasonal event is on its way. Keep your tummy full!", "season:spooky"],
  ],
  ["the ended", "ended", full, over, ["melting", "crib", `hour:${hour - 2}`, "day:2026-10-24"]],
  ["an ended bedtime", "ended", empty, over, ["melting", "crib"]],
  [
    "nothing ended",
    "ended",
    empty,
    live,
    ["Quests you scored in show up here once they end, for a day."],
  ],
])("the board lists %s", (_, tab, board, crib, items) => {
  expect(told(boardItems(tab, board, crib, now))).toEqual(items);
});

test("a badge counts events with something to collect, however much it is", () => {
  const stars = { stars: 2, claimed: [] };
  // The running hour has no stars and must not count. Of the two ended events one may count; the
  // hour among them ended at 12:00 the day before, 24.5 hours ago.
  const board = boardOf({
    active: [view("day:2026-10-25", stars), view(`hour:${hour}`), view("loop:spooky:5", stars)],
    ended: [view("day:2026-10-24", { rank: 3 }), view(`hour:${hour - 25}`, stars)],
  });
  expect(tabBadges(board, null, now)).toEqual({ upcoming: 0, daily: 1, event: 1, ended: 1 });
  // The crib has two stars waiting but adds 1, to the event tab while it runs and to the ended tab
  // afterwards.
  expect(tabBadges(board, live, now)).toMatchObject({ event: 2, ended: 1 });
  expect(tabBadges(board, over, now)).toMatchObject({ event: 1, ended: 2 });
});

// Pages without event data, such as the realm or an unknown season, fall back to the daily tab.
test.each([
  [null, "daily"],
  ["realm", "daily"],
  ["crib", "event"],
  ["day:2026-10-25", "daily"],
  [`hour:${hour + 1}`, "upcoming"],
  ["day:2026-10-24", "ended"],
  ["season:spooky", "event"],
  ["season:gone", "daily"],
])("opened with %s, the board has the tab %s behind it", (page, tab) => {
  expect(firstTab(page, now)).toBe(tab);
});
