/*
 * Shared helpers for the rule tests: time constants, a UTC parser, a ready-made season and a
 * scripted random source.
 */
import type { SeasonDef } from "./events/seasons";

/**
 * In milliseconds, to match the timestamps that utc returns.
 */
export const HOUR = 3_600_000;
export const DAY = 24 * HOUR;

/**
 * Turns "2026-10-20 12:00" into "2026-10-20T12:00Z", so the result doesn't depend on the machine's
 * time zone. Unparsable text gives NaN.
 */
export function utc(text: string): number {
  return Date.parse(`${text.replace(" ", "T")}Z`);
}

/** A season of two weeks, from noon to noon, with two daily quests. */
export function season(changes: Partial<SeasonDef> = {}): SeasonDef {
  // Built afresh on each call. The changes are spread last and only at the top level, so passing
  // stars or theme replaces that whole value.
  return {
    id: "spooky",
    title: "Spooky Naps",
    about: "Boo. And so on.",
    startsAt: utc("2026-10-20 12:00"),
    endsAt: utc("2026-11-03 12:00"),
    theme: {
      banner: "#000000",
      bannerText: "#ffffff",
      card: "#111111",
      accent: "#ff8800",
      background: "#222222",
      emoji: "🎃",
    },
    token: { name: "Boo", emoji: "👻" },
    stars: [
      { points: 10, reward: { gems: 1 } },
      { points: 20, reward: { gems: 2 } },
      { points: 30, reward: { items: { brew50: 1 } } },
    ],
    prizes: [{ from: 1, to: 5, reward: { gems: 500 } }],
    tokens: { daily: [5, 10, 20] },
    rankTokens: {
      daily: [
        { from: 1, to: 1, tokens: 50 },
        { from: 2, to: 10, tokens: 20 },
      ],
    },
    loop: [
      {
        title: "Grab it",
        about: "Grab treats.",
        emoji: "🍬",
        scoring: "raid",
        stars: [
          { points: 100, reward: { gems: 5 }, tokens: 3 },
          { points: 200, reward: { gems: 7 }, tokens: 0 },
        ],
        prizes: [{ from: 1, to: 3, reward: { items: { brew200: 1 } }, tokens: 9 }],
      },
      {
        title: "Babysit",
        about: "Guard a friend.",
        emoji: "🧸",
        scoring: "babysit",
        stars: [{ points: 100, reward: {}, tokens: 1 }],
        prizes: [],
      },
    ],
    ...changes,
  };
}

/** Gives the draws in turn, and fails when a roll asks for more. */
export function draws(...numbers: number[]): (() => number) & { left: number[] } {
  const next = () => {
    const number = numbers.shift();
    // Compared with undefined because 0 is a valid draw.
    if (number === undefined) throw new Error("one draw too many");
    return number;
  };
  // This is the very array that next shifts from, so left shrinks with each draw; a copy would
  // stay full.
  return Object.assign(next, { left: numbers });
}
