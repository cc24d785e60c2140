/*
 * Keeps players' points in timed events and works out stars and places from them. A deed goes
 * through score, which picks the running events and adds its points to the player's backstage
 * scores, kept by event id. starsIn and ladder read those records back and hand them to the rules
 * as a scoredEvent. A record begins with the first points, and later points leave its tier and
 * level as they were. On the ladder, a bot's points come from the clock instead.
 */
import {
  type EventActivity,
  type EventId,
  type LoopScoring,
  type TimedEvent,
  claimableEvents,
  eventFullStars,
  eventStarPoints,
  eventStars,
  eventTierFor,
  loopQuest,
} from "@/rules";
import { type Game, type Player, type Score, now } from "../game";
import { playerChanged } from "../link/changes";
import { mixSeed, seededRandom } from "../random";

const blankScore = ({ buildings }: Player): Score => ({
  points: 0,
  tier: eventTierFor(buildings.keep),
  level: buildings.keep,
  claimed: [],
  prizeClaimed: false,
});

export const scoreIn = (player: Player, id: EventId): Score =>
  player.backstage.scores.get(id) ?? blankScore(player);

export function addPoints(player: Player, id: EventId, points: number) {
  // Zero points leave no record, so tier and level go on following the keep until the first real
  // points fix them.
  if (!points) return;
  const score = scoreIn(player, id);
  player.backstage.scores.set(id, { ...score, points: score.points + points });
}

const isRunning = (event: TimedEvent, time: number) =>
  event.startsAt <= time && time < event.endsAt;

export const runningEvents = (game: Game) =>
  claimableEvents(now(game)).filter((event) => isRunning(event, now(game)));

/** Gives a deed's points to every running event that counts it: by activity, and by season quest. */
export function score(
  game: Game,
  player: Player,
  points: Partial<Record<EventActivity | "daily", number>>,
  loopPoints: Partial<Record<LoopScoring, number>> = {},
) {
  for (const { id, kind } of runningEvents(game)) {
    if (kind === "loop") addPoints(player, id, loopPoints[loopQuest(id)!.quest.scoring] ?? 0);
    else if (kind !== "season") addPoints(player, id, points[kind] ?? 0);
  }
  playerChanged(game, player);
}

/** The event as the rules score it for this player. */
export const scoredEvent = (player: Player, event: TimedEvent) => {
  const { tier, level } = scoreIn(player, event.id);
  return { ...event, tier, level };
};

export const starsIn = (player: Player, event: TimedEvent) =>
  eventStars(scoredEvent(player, event), scoreIn(player, event.id).points);

type Place = { player: Player; points: number };

/**
 * Everybody who has reached every star of the event, best first.
 * On daily and hourly quests, players meet only those of their own tier.
 */
export function ladder(game: Game, event: TimedEvent, asking: Player): Place[] {
  const forAll = event.kind === "season" || event.kind === "loop";
  const { tier } = scoreIn(asking, event.id);
  const places: Place[] = [];
  for (const player of game.players.values()) {
    if (!forAll && scoreIn(player, event.id).tier !== tier) continue;
    const points = player.backstage.bot
      ? botPoints(game, player, event)
      : scoreIn(player, event.id).points;
    if (!points) continue;
    const scored = scoredEvent(player, event);
    const full = eventFullStars(scored);
    if (full && eventStars(scored, points) >= full) places.push({ player, points });
  }
  // The sort is stable, so equal points keep the order of game.players, and rankOn still gives
  // them separate places.
  return places.sort((a, b) => b.points - a.points);
}

export function rankOn(places: Place[], player: Player): number | null {
  const place = places.findIndex((entry) => entry.player === player);
  return place < 0 ? null : place + 1;
}

/** Some bots play along: their points grow with the event's time. */
function botPoints(game: Game, bot: Player, event: TimedEvent) {
  // The same seed, bot and event give the same luck on every call, so a bot's points do not jump
  // between two looks at the ladder.
  const luck = seededRandom(mixSeed(game.seed, bot.id, event.startsAt / 1000, event.id.length))();
  if (luck > 0.3) return 0;
  const passed = Math.min(1, (now(game) - event.startsAt) / (event.endsAt - event.startsAt));
  // With luck 0.2 and a top star at 100 points, a bot has 100 * 2 * 0.5 = 100 halfway through and
  // 200 at the end. The 0 keeps an empty list of stars from yielding -Infinity.
  const top = Math.max(0, ...eventStarPoints(scoredEvent(bot, event)));
  return Math.round(top * (1 + 5 * luck) * passed);
}
