/*
 * Decides what surrounds a page of the quest board: its title, the colours behind it and the tab
 * to which it returns. A page is an event id, one of two fixed words, or null for the lists. The
 * functions take the fixed words apart from ids and have a fallback for ids without event data.
 */
import { serverNow } from "@/client/game";
import type { EventView } from "@/client/records/events";
import { eventInfo, eventSeason, type EventId } from "@/rules";
import { cardLook, shade } from "../cardLook";
import { type BoardTab, boardTabOf } from "../eventView";

/** What the quest board shows in place of its lists. */
export type BoardPage = EventId | "crib" | "realm" | null;

type TabLook = { key: BoardTab; label: string; color: string; ground: readonly [string, string] };

/**
 * Every BoardTab needs an entry, because boardGround looks its tab up here and relies on finding
 * it.
 */
export const BOARD_TABS: readonly TabLook[] = [
  { key: "upcoming", label: "UPCOMING", color: "#5b8def", ground: ["#f0f5ff", "#dce8ff"] },
  { key: "daily", label: "DAILY", color: "#3fae63", ground: ["#f2fcec", "#d9f4d0"] },
  { key: "event", label: "EVENT", color: "#ee8a2a", ground: ["#fff6e4", "#ffe3c4"] },
  { key: "ended", label: "ENDED", color: "#e8607a", ground: ["#fff2f5", "#ffdfe7"] },
];

/** The tab behind the page with which the board opens. */
export function firstTab(page: BoardPage, now = serverNow()): BoardTab {
  if (page === "crib") return "event";
  const event = page && eventInfo(page);
  return event ? boardTabOf(event, now) : "daily";
}

/**
 * Hourly events have many kinds, so they are left out and get their title from the fallback in
 * pageTitle.
 */
const TITLES: Record<string, string> = {
  daily: "BIOME QUEST",
  season: "SEASON EVENT",
  loop: "SEASON QUEST",
};

export function pageTitle(page: BoardPage, event: EventView | undefined): string {
  if (page === "realm") return "HIGHSCORES";
  return event ? (TITLES[event.kind] ?? "HOURLY EVENT") : "QUEST BOARD";
}

/** The colours behind the whole board, top to bottom. */
export function boardGround(page: BoardPage, event: EventView | undefined, tab: BoardTab) {
  // The order sets the precedence: a season's theme, then the look of the event's card, then one
  // ground for other open pages, and last the tab's own.
  const theme = event && eventSeason(event)?.theme;
  if (theme) return [theme.background, shade(theme.background, -0.35)] as const;
  if (event) return cardLook(event).bg;
  if (page) return ["#fff3e0", "#ffe4ef"] as const;
  return BOARD_TABS.find(({ key }) => key === tab)!.ground;
}
