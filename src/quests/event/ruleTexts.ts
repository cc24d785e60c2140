/*
 * Builds the explanatory texts of events from the rule tables, so that tiers, points and token
 * amounts follow the rules. Daily and hourly events get a block of about, scoring and prizes;
 * seasons and their loop quests get three steps each: how to score or earn tokens, what stars need
 * or give, and how prizes are won. The step builders share small helpers for the prize step, the
 * star amounts and the amount ranges. The schedule is separate and lists events instead of texts.
 */
import type { EventView } from "@/client/records/events";
import {
  BIOME_INFO,
  claimableLoopEvents,
  EVENT_TIERS,
  eventInfo,
  eventPrizePlaces,
  eventTask,
  eventTier,
  HOURLY_EVENTS,
  HUNT_POINTS_PER_DAMAGE,
  KILL_POINTS_PER_LEVEL,
  LOOP_SCORING_LABELS,
  loopQuest,
  ownRow,
  type SeasonDef,
  seasonToken,
  type TimedEvent,
  TITAN_KILL_POINTS_PER_LEVEL,
  TITAN_POINTS_PER_DAMAGE,
  upcomingLoopEvents,
} from "@/rules";
import { textEmoji } from "@/ui/text/icons";
import { shortAmount } from "../eventTexts";

type Rules = { about: string; scoring: { label: string; points: number }[]; prizes: string };

/** What scores in a daily or an hourly event. */
export function eventRules(event: EventView): Rules {
  // The assertion relies on `eventTier` returning a tier that has a row in `EVENT_TIERS`; without
  // one the destructuring would throw.
  const { tier, from, to } = EVENT_TIERS.find((row) => row.tier === eventTier(event))!;
  const levels = from === to ? from : `${from}-${to}`;
  const prizes = `Three stars put you on the ladder, and the top ${eventPrizePlaces(event)} win a prize when it ends. You play in Tier ${tier} (Playhouse Lv ${levels}): its own stars, prizes and ladder. Collect everything within a day of the end, or it melts away!`;
  // An event with a task is a biome quest and takes its texts from the biome. Anything else is
  // looked up by kind among the hourly events.
  const task = eventTask(eventInfo(event.id));
  if (task) return { ...biomeRules(BIOME_INFO[task.biome].name), prizes };
  // A kind without a row gives an empty about and no scoring, so an unknown kind still renders.
  const { about = "", scoring = [] } = ownRow(HOURLY_EVENTS, event.kind) ?? {};
  return { about, scoring, prizes };
}

const biomeRules = (biome: string): Omit<Rules, "prizes"> => ({
  about: `Tickle monsters and gather resources in the ${biome}! Only monsters and tiles standing in the ${biome.toLowerCase()} count, but giants count everywhere. Season visitors and Sleepy Dragons don't count.`,
  scoring: [
    {
      label: "Per monster level, for every 1% of its health you take off",
      points: HUNT_POINTS_PER_DAMAGE,
    },
    {
      label: "Per level of monster tickled to sleep (the final tickle)",
      points: KILL_POINTS_PER_LEVEL,
    },
    {
      label: "Per giant level, for every 1% of a giant’s health (any biome!)",
      points: TITAN_POINTS_PER_DAMAGE,
    },
    {
      label: "Per level of giant tickled to sleep (any biome!)",
      points: TITAN_KILL_POINTS_PER_LEVEL,
    },
    { label: `Per resource gathered in the ${biome}`, points: 1 },
  ],
});

export type Step = { icon: string; title: string; text: string };

/** How one comes to a season's stars and prizes. */
export function seasonSteps(season: SeasonDef): Step[] {
  const { id, stars, tokens, rankTokens, loop } = season;
  const token = seasonToken(season);
  // The trim removes the leading space that stays when a quest's emoji comes out as an empty text.
  const quests = loop.map(({ emoji, title }) => `${textEmoji(emoji)} ${title}`.trim()).join(", ");
  const ranks = (rankTokens?.daily ?? []).map((band) => band.tokens);
  // Each entry is falsy when its source is missing, and the filter drops it. If all are dropped,
  // the joined text is empty and the general sentence takes over.
  const sources = [
    quests && `Season quests: ${quests} (stars and highscore)`,
    tokens?.daily?.length && `Daily quest stars: ${starTokens(tokens.daily)}`,
    ranks.length > 0 && `Daily highscore: ${span(ranks)} by place`,
  ].filter(Boolean);
  const count = stars.length;
  return [
    {
      icon: token.emoji,
      title: `GET ${token.name.toUpperCase()}`,
      text: sources.join("\n") || "Reach stars in quests",
    },
    {
      icon: "⭐",
      title: "GET STARS",
      text: `Collect ${token.name.toLowerCase()} to reach ${count} stars. Every star gives a reward.`,
    },
    winPrizes(`All ${count} stars`, { id: `season:${id}`, kind: "season" }),
  ];
}

/** How one comes to the stars and prizes of a season's daily quest. */
export function loopSteps(event: EventView): Step[] {
  const found = loopQuest(event.id);
  // An unknown quest has no steps, so callers must accept an empty list.
  if (!found) return [];
  const { season, quest } = found;
  const token = seasonToken(season);
  const { emoji, about, scoring, stars, prizes } = quest;
  // Places that give no tokens are left out first; otherwise a band with 0 would pull the lower
  // end of the range down to "+0".
  const ranks = prizes.map(({ tokens }) => tokens).filter((tokens) => tokens > 0);
  const highscore = ranks.length > 0 ? `\nHighscore: ${span(ranks)} by place` : "";
  return [
    {
      icon: emoji,
      title: "SCORE POINTS",
      text: `${about}\n${ownRow(LOOP_SCORING_LABELS, scoring)?.label ?? "Per deed"}: +1`,
    },
    {
      icon: token.emoji,
      title: `GET ${token.name.toUpperCase()}`,
      text: `Stars: ${starTokens(stars.map(({ tokens }) => tokens))}${highscore}`,
    },
    winPrizes("Three stars", event),
  ];
}

/**
 * `stars` is the beginning of the sentence, such as "Three stars", and must be a plural to fit
 * "put you".
 */
const winPrizes = (stars: string, event: Pick<EventView, "id" | "kind">): Step => ({
  icon: "🏆",
  title: "WIN PRIZES",
  text: `${stars} put you on the highscore. The top ${eventPrizePlaces(event)} win prizes!`,
});

/**
 * The position in the list is the star's number: [5, 10, 20] becomes "⭐1 +5 · ⭐2 +10 · ⭐3 +20".
 */
const starTokens = (tokens: number[]) =>
  tokens.map((amount, index) => `⭐${index + 1} +${shortAmount(amount)}`).join(" · ");

/**
 * Needs at least one amount, since the minimum of an empty list is Infinity. Both callers check
 * the length first.
 */
const span = (amounts: number[]) =>
  `+${shortAmount(Math.min(...amounts))} to +${shortAmount(Math.max(...amounts))}`;

const MOST_ROWS = 8;

/** A season's quest of today and those of the next days. */
export function seasonSchedule({ id }: SeasonDef, now: number): TimedEvent[] {
  // The closing colon keeps a season's id from matching a longer one that merely begins with it.
  const own = (event: TimedEvent) => event.id.startsWith(`loop:${id}:`);
  // An event can stay claimable after its end, so those already over are removed to leave what
  // still runs.
  const running = claimableLoopEvents(now).filter(({ endsAt }) => endsAt > now);
  // Running events come first. One of them plus the seven looked up ahead fill the eight rows, and
  // the slice holds that limit if more are running.
  return [...running, ...upcomingLoopEvents(now, MOST_ROWS - 1)].filter(own).slice(0, MOST_ROWS);
}
