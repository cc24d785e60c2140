/*
 * Shows players their timed events and hands out the stars and ladder prizes they have earned.
 * Points, claimed stars and the prize mark sit in the player's score record for each event, and
 * ranks are worked out from the ladder when asked for. A claim first checks that the event can
 * still be collected from, then marks the reward as taken, grants it and adds season tokens. The
 * same rules for what is waiting feed the snapshot, so what it offers matches what a claim
 * accepts.
 */
import type { WaitingReward } from "@/client/records/player";
import type { EventLists, EventView } from "@/client/records/events";
import {
  RULER_AVATAR,
  type TimedEvent,
  allSeasons,
  claimableEvents,
  dailyEventAt,
  eventInfo,
  eventPrizePlaces,
  eventRankReward,
  eventRankTokens,
  eventSeason,
  eventStarReward,
  eventStarTokens,
  eventTitle,
  hourlyEventAt,
  seasonEvent,
  upcomingHourlyEvents,
  upcomingLoopEvents,
  upcomingSeasons,
} from "@/rules";
import { grant } from "../city/wealth";
import { type Game, type Player, now } from "../game";
import { type Routes, refuse } from "../link/http";
import { whole, words } from "../link/input";
import { addPoints, ladder, rankOn, runningEvents, scoreIn, scoredEvent, starsIn } from "./scoring";

const WEEK_MS = 7 * 86_400_000;
const LADDER_ROWS = 50;

function eventView(game: Game, player: Player, event: TimedEvent): EventView {
  // A player's tier and level come from the score record, so two players can see the same event
  // with different values.
  const { points, claimed, prizeClaimed, tier, level } = scoreIn(player, event.id);
  const places = ladder(game, event, player);
  return {
    ...event,
    points,
    stars: starsIn(player, event),
    claimed,
    rank: rankOn(places, player),
    ranked: places.length,
    prizeClaimed,
    tier,
    level,
    season: eventSeason(event) ?? undefined,
  };
}

/**
 * The end is not part of the event: at exactly endsAt it is already over.
 */
const hasEnded = (game: Game, event: TimedEvent) => event.endsAt <= now(game);

/** The ladder's prize, once the event is over and the player stands high enough. */
function prizeOf(game: Game, player: Player, event: TimedEvent) {
  if (!hasEnded(game, event) || scoreIn(player, event.id).prizeClaimed) return null;
  // There is no rank for a player who is not on the ladder, and the last place with a prize
  // depends on the event as scored for this player.
  const rank = rankOn(ladder(game, event, player), player);
  const scored = scoredEvent(player, event);
  if (!rank || rank > eventPrizePlaces(scored)) return null;
  const reward = eventRankReward(scored, rank);
  // If the rules give no reward for the rank, that empty value is returned and callers treat it as
  // no prize.
  return reward && { rank, reward };
}

/** Every star and prize that the player can collect now. */
function waitingRewards(game: Game, player: Player): WaitingReward[] {
  const waiting: WaitingReward[] = [];
  for (const event of claimableEvents(now(game))) {
    const { points, claimed } = scoreIn(player, event.id);
    // Without points there is neither a star nor a prize to look for, which also spares building
    // the ladder.
    if (!points) continue;
    const title = eventTitle(event);
    // Stars count from 1 and can be claimed in any order. With 3 reached and star 2 claimed, stars
    // 1 and 3 are waiting.
    for (let star = 1; star <= starsIn(player, event); star++) {
      if (claimed.includes(star)) continue;
      const reward = eventStarReward(scoredEvent(player, event), star);
      waiting.push({ event: event.id, star, title, reward });
    }
    const prize = prizeOf(game, player, event);
    if (prize) waiting.push({ event: event.id, title, ...prize });
  }
  return waiting;
}

/** What the snapshot tells of the running events. */
export function questProgress(game: Game, player: Player) {
  const progress = (event: TimedEvent) => {
    const { points, claimed, tier } = scoreIn(player, event.id);
    return { points, stars: starsIn(player, event), claimed, tier };
  };
  const day = dailyEventAt(now(game));
  const hour = hourlyEventAt(now(game));
  // The loop event is the main quest, and the event of the day takes its place when none is
  // running.
  const quest = runningEvents(game).find(({ kind }) => kind === "loop") ?? day;
  // Ladder prizes are in this list along with the stars, so questRewards counts both.
  const starsWaiting = waitingRewards(game, player);
  // The day is sent without the "day:" at the front of the event's id.
  return {
    quest: eventView(game, player, quest),
    daily: { day: day.id.slice("day:".length), ...progress(day) },
    hourly: { id: hour.id, ...progress(hour) },
    starsWaiting,
    questRewards: starsWaiting.length,
  };
}

function claimable(game: Game, id: unknown): TimedEvent {
  const event = eventInfo(words(id));
  // An event that has not started is refused in the same words as an unknown one. After its end it
  // stays open for claims until just before claimUntil.
  if (!event || event.startsAt > now(game)) return refuse("There is no such quest");
  if (event.claimUntil <= now(game)) refuse("It's too late to collect this", 409);
  return event;
}

/** Season tokens are the points of the season's own event. */
function addTokens(player: Player, grants: ReturnType<typeof eventStarTokens>) {
  // Tokens pass through addPoints like other points, so they raise the player's stars and place in
  // the season.
  for (const { season, tokens } of grants) addPoints(player, seasonEvent(season).id, tokens);
}

/** The moment within an event at which its season tokens are counted. */
const countedAt = (game: Game, { startsAt, endsAt }: TimedEvent) =>
  Math.max(startsAt, Math.min(now(game), endsAt - 1));

function claimStar(game: Game, player: Player, event: TimedEvent, star: number) {
  const { claimed } = scoreIn(player, event.id);
  // Both refusals must come before the push, so that a refused claim leaves no trace.
  if (claimed.includes(star)) refuse("You have collected this star already", 409);
  if (star > starsIn(player, event)) refuse("This star is not reached yet");
  // This array is the one in the player's score record, so the push is what stops a second claim.
  claimed.push(star);
  const scored = scoredEvent(player, event);
  grant(player, eventStarReward(scored, star));
  // Tokens go by a moment inside the event even when the star is collected later. For an event
  // that ends at 1000, a claim at 1500 is counted at 999, so a late claim is not credited to a
  // later season.
  addTokens(player, eventStarTokens(scored, star, countedAt(game, event)));
}

function claimPrize(game: Game, player: Player, event: TimedEvent) {
  // The prize must be worked out before the mark is set, because prizeOf returns null for a prize
  // already claimed.
  const prize = prizeOf(game, player, event);
  if (!prize) return refuse("There is no prize to collect", 409);
  scoreIn(player, event.id).prizeClaimed = true;
  grant(player, prize.reward);
  const scored = scoredEvent(player, event);
  addTokens(player, eventRankTokens(scored, prize.rank, countedAt(game, event)));
}

function board(game: Game, player: Player): EventLists {
  const time = now(game);
  const view = (event: TimedEvent) => eventView(game, player, event);
  // Ended events are listed only while they can be claimed from, and only if the player scored in
  // them.
  const ended = claimableEvents(time).filter(
    (event) => hasEnded(game, event) && scoreIn(player, event.id).points,
  );
  // As the end of a day's event lies outside it, asking for the event at that moment gives the
  // next day's. The list is joined kind by kind and not sorted by start.
  const upcoming = [
    ...upcomingHourlyEvents(time, 6),
    dailyEventAt(dailyEventAt(time).endsAt),
    ...upcomingSeasons(time, WEEK_MS),
    ...upcomingLoopEvents(time, 3),
  ].map((event) => ({ ...scoredEvent(player, event), season: eventSeason(event) ?? undefined }));
  return { active: runningEvents(game).map(view), ended: ended.map(view), upcoming };
}

/**
 * The check by claimable runs first, as an argument, so the claim functions only get events that
 * are open for collecting.
 */
export const eventActions: Routes = {
  "POST /events/claim": ({ game, player, body }) =>
    claimStar(game, player, claimable(game, body.event), whole(body.star, 1)),
  "POST /events/prize": ({ game, player, body }) =>
    claimPrize(game, player, claimable(game, body.event)),
};

export const eventReads: Routes = {
  "GET /events": ({ game, player }) => board(game, player),
  "GET /events/:id/ranking": ({ game, player, part }) => {
    // Only the id is checked here, so a ladder can be read after the time for claims has passed.
    const event = eventInfo(part.id) ?? refuse("There is no such quest");
    const places = ladder(game, event, player);
    // Only the first 50 rows are sent, but myRank is taken from the whole ladder, so a player in
    // place 80 still learns it.
    const ranking = places
      .slice(0, LADDER_ROWS)
      .map(({ player: { id, username, avatar }, points }, index) => ({
        playerId: id,
        rank: index + 1,
        username,
        avatar,
        score: points,
      }));
    return { ranking, myRank: rankOn(places, player) };
  },
};

/** The face that only the realm's ruler wears. */
const RULER_FACE = { name: "Ruler", free: false, rarity: "mythic", image: "king.webp" };

/**
 * The seasons are the same for everyone. The art also carries the game's balance and the decree in
 * force, which is null without a ruler or before one is picked.
 */
export const seasonRoutes: Routes = {
  "GET /seasons": () => allSeasons(),
  "GET /season-art": ({ game }) => ({
    avatars: { [RULER_AVATAR]: RULER_FACE },
    icons: {},
    rewards: null,
    balance: game.balance,
    decree: game.crib.ruler?.decree ?? null,
  }),
};
