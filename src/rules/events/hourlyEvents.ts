/*
 * Fixed table of the hourly event kinds: their texts, star targets, loot and the face for the
 * winner. The scoring functions look a row up by the event's kind and use three of its parts. Star
 * targets are multiplied by the tier's factor, unless the balance holds power shares for the kind;
 * then the shares set the targets. The loot list is read by position, and the server's
 * `hourlyLoot` for the kind comes before it.
 */
import type { ItemType } from "../items";

/** The hourly kinds, in the order in which they take turns. */
export const EVENT_ACTIVITIES = [
  "training",
  "gathering",
  "building",
  "monsters",
  "research",
  "power",
] as const;
/**
 * Taken from the list, so a kind added there won't compile until `HOURLY_EVENTS` has a row for it.
 */
export type EventActivity = (typeof EVENT_ACTIVITIES)[number];

export interface HourlyEventInfo {
  title: string;
  emoji: string;
  about: string;
  /**
   * Star and prize calculations don't read these values; they start from points already added up.
   * Changing a number here therefore changes no star.
   */
  scoring: { label: string; points: number }[];
  /** Points for stars 1, 2 and 3, before the player's tier scales them. */
  stars: number[];
  /** Small, middle and big loot item of its rewards. */
  loot: ItemType[];
  /** Face for the first place. */
  avatar: string;
}

/**
 * The order inside `stars` and `loot` matters, as both are read by position. For "training", the
 * built-in first star row `small: 5` picks `loot[0]` and gives five speedTrain5m. At tier 4 its
 * first target is 1000 × 3 = 3000.
 */
export const HOURLY_EVENTS: Record<EventActivity, HourlyEventInfo> = {
  training: {
    title: "Training Camp Dash",
    emoji: "🍼",
    about: "Train babies in the Training Camp. Every baby that finishes training this hour scores.",
    scoring: [{ label: "For every 10 snacks the finished babies cost", points: 1 }],
    stars: [1000, 5000, 15000],
    loot: ["speedTrain5m", "speedTrain1h", "speedTrain8h"],
    avatar: "chickenKnight",
  },
  gathering: {
    title: "Snack Snatchers",
    emoji: "🧺",
    about:
      "Gather from tiles anywhere on the map. Everything your gatherers bring home this hour scores.",
    scoring: [
      { label: "Per snack gathered", points: 1 },
      { label: "Per block gathered", points: 2 },
      { label: "Per candy gathered", points: 10 },
    ],
    stars: [2000, 8000, 20000],
    loot: ["food10k", "ore10k", "gold1k"],
    avatar: "goblinGoof",
  },
  building: {
    title: "Block Tower Bonanza",
    emoji: "🧱",
    about: "Upgrade buildings. The power every upgrade that finishes this hour adds scores.",
    scoring: [{ label: "For every power a finished upgrade adds", points: 1 }],
    stars: [500, 2500, 8000],
    loot: ["speedBuild5m", "speedBuild1h", "speedBuild8h"],
    avatar: "potHead",
  },
  monsters: {
    title: "Tickle Frenzy",
    emoji: "🐉",
    about:
      "Tickle monsters anywhere on the map. Every hit scores, and the final tickle scores big.",
    scoring: [
      { label: "Per monster level, for every 1% of its health you take off", points: 30 },
      { label: "Per level of monster tickled to sleep (the final tickle)", points: 1000 },
    ],
    stars: [3000, 12000, 30000],
    loot: ["brew50", "brew200", "brew500"],
    avatar: "grumpyViking",
  },
  research: {
    title: "Snoozle Study",
    emoji: "📚",
    about:
      "Learn lessons in the Research Lab. The power every lesson level that finishes this hour adds scores.",
    scoring: [{ label: "For every power a finished lesson adds", points: 1 }],
    stars: [200, 1000, 3000],
    loot: ["speedResearch5m", "speedResearch1h", "speedResearch8h"],
    avatar: "wizard",
  },
  power: {
    title: "Big Baby Boost",
    emoji: "💪",
    about: "Grow your power any way you like: finish building upgrades, lessons and training.",
    scoring: [{ label: "For every power gained", points: 1 }],
    stars: [5000, 25000, 75000],
    loot: ["speedAny5m", "speedAny1h", "speedAny8h"],
    avatar: "jester",
  },
};
