/*
 * Answers the app's requests about the Royal Crib: its current state, collecting stars and picking
 * the ruler's decree. The view is put together afresh from game.crib, the clans and the players,
 * and both actions return it again after their change. Stars are earned by a clan together but
 * collected by each player alone. A decree is written to the reign and also handed to the rules,
 * which keep their own setting.
 */
import type { CribScore, CribState } from "@/client/records/crib";
import {
  type Bedtime,
  balance,
  bedtimeAt,
  cribHoldMs,
  cribStarEvent,
  cribStars,
  nextBedtime,
  setRealmDecree,
  troopTotal,
} from "@/rules";
import { grant } from "../city/wealth";
import { type Game, type Player, now } from "../game";
import { playerChanged } from "../link/changes";
import { type Routes, refuse } from "../link/http";
import { clanOf, membersOf } from "../social/clanMembers";
import { leaderOf } from "../trips/journeys";
import { holders, pacifiersOf } from "./cribFight";
import type { Reign } from "./cribState";

const SHOWN_SCORES = 20;

/**
 * Scores of 0 are dropped before sorting, so a short list is not filled up with clans that have
 * done nothing. The filter makes a new array, so the sort leaves the caller's alone.
 */
const best = (scores: CribScore[]) =>
  scores
    .filter(({ points }) => points)
    .sort((a, b) => b.points - a.points)
    .slice(0, SHOWN_SCORES);

/**
 * The points in game.crib belong to one bedtime, so there is no team when the event whose stars
 * can be collected is another one. A player without a clan is a team of one.
 */
function teamOf(game: Game, player: Player): CribState["team"] {
  const event = cribStarEvent(now(game));
  if (!event || event.id !== game.crib.eventId) return null;
  const clan = clanOf(game, player);
  const points = pacifiersOf(game, clan ? membersOf(game, clan.id) : [player]);
  return {
    name: clan?.name ?? null,
    goals: balance().crib.stars,
    points,
    stars: cribStars(points),
    claimed: game.crib.claimed.get(player.id) ?? [],
    claimUntil: event.claimUntil,
  };
}

function holdOf(game: Game, player: Player): CribState["hold"] {
  // the winner stays known as long as the stars
  const event = cribStarEvent(now(game));
  if (!event) return null;
  const { holder, winner, objectId } = game.crib;
  const inside = holders(game);
  // With no holder the leader is null too, so the empty list is never asked for its first trip.
  const leader = holder && leaderOf(game, inside[0]);
  // For a holder, needMs is the time from entry to victory, which is shorter than the usual hold
  // if the bedtime ends first.
  return {
    objectId,
    needMs: holder ? holder.winsAt - holder.since : cribHoldMs(event),
    winner,
    holder: leader && {
      mine: leader.backstage.clanId === player.backstage.clanId,
      clanTag: clanOf(game, leader)!.tag,
      leader: leader.username,
      babies: inside.reduce((sum, { troops }) => sum + troopTotal(troops), 0),
      since: holder.since,
    },
  };
}

/**
 * The phase hours are copied into a new array, which is empty if the event has none.
 */
const bedtimeView = ({ phaseHours = [], ...event }: Bedtime) => ({
  ...event,
  phaseHours: [...phaseHours],
});

function cribView(game: Game, player: Player): CribState {
  const time = now(game);
  const running = bedtimeAt(time);
  const next = nextBedtime(time);
  const { ruler, hall, points } = game.crib;
  // Name, avatar and clan are read from the player as they are now, so an old reign in the hall
  // shows the lord's present clan.
  const reign = ({ eventId, playerId, startedAt }: (typeof hall)[number]) => {
    const lord = game.players.get(playerId)!;
    const { username, avatar } = lord;
    const clan = clanOf(game, lord);
    return { eventId, username, avatar, clanTag: clan?.tag ?? "", clanName: clan?.name, startedAt };
  };
  const tagOf = (lord: Player) => clanOf(game, lord)?.tag ?? "";
  const players = best(
    [...points].map(([id, score]) => {
      const lord = game.players.get(id)!;
      return { tag: tagOf(lord), name: lord.username, points: score };
    }),
  );
  // The rank is one more than the number of players with a higher score, so ties share a rank.
  // With scores of 30, 20, 20 and 10, the ranks are 1, 2, 2 and 4. A player without points has no
  // rank.
  const mine = points.get(player.id) ?? 0;
  return {
    running: running && bedtimeView(running),
    next: next && bedtimeView(next),
    hold: holdOf(game, player),
    ruler: ruler && {
      ...reign(ruler),
      endsAt: ruler.endsAt,
      decree: ruler.decree,
    },
    isRuler: ruler?.playerId === player.id,
    hall: hall.map(reign),
    team: teamOf(game, player),
    my: {
      points: mine,
      rank: mine ? [...points.values()].filter((score) => score > mine).length + 1 : null,
    },
    clans: best(
      [...game.clans.values()].map(({ id, tag, name }) => ({
        tag,
        name,
        points: pacifiersOf(game, membersOf(game, id)),
      })),
    ),
    players,
  };
}

function collectStars(game: Game, player: Player) {
  // The clan's points decide which stars are reached, but a player must have scored as well to
  // collect them.
  const team = teamOf(game, player);
  if (!team || !game.crib.points.get(player.id))
    return refuse("There are no stars to collect", 409);
  // Stars count from 1 and goals from 0. With 3 stars reached and star 1 claimed, stars 2 and 3
  // are waiting, and their rewards are goals[1] and goals[2].
  const waiting = team.goals.slice(0, team.stars).flatMap((_, index) => {
    const star = index + 1;
    return team.claimed.includes(star) ? [] : [star];
  });
  if (!waiting.length) refuse("There are no stars to collect", 409);
  for (const star of waiting) grant(player, team.goals[star - 1].reward);
  // The list has to be stored anew, because for a first claim teamOf returned an empty array that
  // is not in the map.
  game.crib.claimed.set(player.id, [...team.claimed, ...waiting]);
  playerChanged(game, player);
}

/**
 * Both checks come before proclaim, which does not ask who is picking or whether a decree stands.
 * A reign gets one decree through here.
 */
function pickDecree(game: Game, player: Player, decree: unknown) {
  const { ruler } = game.crib;
  if (ruler?.playerId !== player.id) return refuse("Only the ruler picks the decree", 403);
  if (ruler.decree) refuse("The decree stands already", 409);
  proclaim(game, ruler, decree);
}

export function proclaim(game: Game, ruler: Reign, decree: unknown) {
  // The decree comes straight from the request, so it counts only if it equals an id in the
  // balance, and the id stored is the one from there.
  const row = balance().crib.decrees.find(({ id }) => id === decree);
  if (!row) return refuse("There is no such decree");
  ruler.decree = row.id;
  setRealmDecree(row.id);
  // The decree concerns the whole realm, so all players except the bots get a new snapshot.
  for (const lord of game.players.values()) if (!lord.backstage.bot) playerChanged(game, lord);
}

export const cribRoutes: Routes = {
  "GET /crib": ({ game, player }) => cribView(game, player),
  "POST /crib/stars": ({ game, player }) => {
    collectStars(game, player);
    return cribView(game, player);
  },
  "POST /crib/decree": ({ game, player, body }) => {
    pickDecree(game, player, body.decree);
    return cribView(game, player);
  },
};
