import type { CribState } from "@/client/records/crib";
import { type EventLists, type EventView, withClaimed } from "@/client/records/events";
import { cribEnded, cribLive, cribStarsWaiting } from "../crib/cribPhase";
import { blankView, type BoardTab, boardTabOf, isSeasonal, rewardsToCollect } from "../eventView";

/** The events of the quest board; those still to come are complete, with nothing scored. */
export type Board = Record<keyof EventLists, EventView[]>;

/** Reads the server's lists. One that is missing is empty. */
export const boardOf = ({
  active = [],
  ended = [],
  upcoming = [],
}: Partial<EventLists>): Board => ({
  active: active.map(withClaimed),
  ended: ended.map(withClaimed),
  upcoming: upcoming.map(blankView),
});

/** What stands on a tab of the board, from the top down. */
export type BoardItem =
  | { type: "crib" }
  | { type: "melting" }
  | { type: "note"; title: string; text: string }
  | { type: "quest"; event: EventView };

const quests = (events: EventView[]): BoardItem[] =>
  events.map((event) => ({ type: "quest", event }));

export function boardItems(
  tab: BoardTab,
  { active, ended, upcoming }: Board,
  crib: CribState | null,
  now: number,
): BoardItem[] {
  if (tab === "upcoming") return quests([...upcoming].sort((a, b) => a.startsAt - b.startsAt));
  if (tab === "daily") {
    const [biome, hourly] = split(
      active.filter((event) => !isSeasonal(event)),
      "daily",
    );
    return quests([...biome, ...hourly]);
  }
  if (tab === "event") {
    const [seasons, loops] = split(active.filter(isSeasonal), "season");
    const items = quests([...seasons, ...loops]);
    if (cribLive(crib, now)) items.unshift({ type: "crib" });
    return items.length > 0 ? items : noSeason(upcoming);
  }
  const over = cribEnded(crib, now);
  if (ended.length === 0 && !over) return [NOTHING_ENDED];
  return [{ type: "melting" }, ...(over ? [{ type: "crib" } as const] : []), ...quests(ended)];
}

/** The events of a kind, and all others. */
const split = (events: EventView[], kind: string) => [
  events.filter((event) => event.kind === kind),
  events.filter((event) => event.kind !== kind),
];

function noSeason(upcoming: EventView[]): BoardItem[] {
  const [seasons] = split(upcoming, "season");
  const text =
    seasons.length > 0
      ? "A new seasonal event is on its way. Keep your tummy full!"
      : "The next seasonal event will show up here.";
  return [{ type: "note", title: "NO SEASON RIGHT NOW", text }, ...quests(seasons)];
}

const NOTHING_ENDED: BoardItem = {
  type: "note",
  title: "NOTHING HERE YET",
  text: "Quests you scored in show up here once they end, for a day.",
};

/** How many events, the crib among them, have something to collect on each tab. */
export function tabBadges(
  { active, ended }: Board,
  crib: CribState | null,
  now: number,
): Record<BoardTab, number> {
  const badges = { upcoming: 0, daily: 0, event: 0, ended: 0 };
  for (const event of [...active, ...ended]) {
    if (rewardsToCollect(event, now) > 0) badges[boardTabOf(event, now)]++;
  }
  if (cribStarsWaiting(crib, now) > 0) badges[cribLive(crib, now) ? "event" : "ended"]++;
  return badges;
}
