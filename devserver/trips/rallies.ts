/*
 * Carries a group attack from the call to the target. The leader's trip waits at home while
 * joiners walk to the meeting place and are stationed there; launchRally then sends them all off
 * together, and the leader's arrival hands the whole group to attack or reachCrib. Joiners are
 * tied to their leader only through backstage.rallyId, so each step finds them by searching
 * game.trips. A rally that holds the crib is open again, and joiners then meet there.
 */
import type { Rally } from "@/client/records/trips";
import type { WorldObject } from "@/client/records/world";
import {
  RALLY_WAIT_MINUTES,
  type Troops,
  distance,
  emptyTroops,
  marchDurationSec,
  maxRallySize,
  missesRally,
  troopTotal,
} from "@/rules";
import { addTroops, effects } from "../city/wealth";
import { type Game, type Player, type Trip, now } from "../game";
import { refuse } from "../link/http";
import { soon } from "../neighbours/neighbours";
import { reachCrib } from "../quests/cribFight";
import { say } from "../social/chatLines";
import { membersOf } from "../social/clanMembers";
import { headHome, homeOf, leaderOf, setOut, stay, walk } from "./journeys";
import { attack } from "./pillowFights";
import { tripsOf } from "./tripLists";

const MINUTE_MS = 60_000;

/**
 * Counts only joiners who have arrived. Those still walking at the launch are left out, and
 * waitForRally turns them back if the rally isn't open when they get there.
 */
const joinedTo = (game: Game, rally: Trip) =>
  [...game.trips.values()].filter(
    ({ kind, phase, backstage }) =>
      kind === "rallyJoin" && phase === "stationed" && backstage.rallyId === rally.id,
  );

/** Everybody who is in a rally or on the way to it. */
const promisedTo = (game: Game, rally: Trip) =>
  [...game.trips.values()].filter(
    ({ id, phase, backstage }) =>
      id === rally.id || (backstage.rallyId === rally.id && phase !== "returning"),
  );

const babiesIn = (trips: Trip[]) => trips.reduce((sum, { troops }) => sum + troopTotal(troops), 0);

const targetName = ({ kind, ownerName }: WorldObject) =>
  kind === "crib" ? "the Royal Crib" : (ownerName ?? "a Playhouse");

/**
 * Worked out anew on each call. The babies include those still on the way, so the cap covers
 * everybody who has promised to come.
 */
function rallyView(game: Game, trip: Trip): Rally {
  const leader = leaderOf(game, trip);
  const target = game.objects.get(trip.targetId);
  return {
    id: trip.id,
    leaderId: leader.id,
    leaderName: leader.username,
    castleId: leader.castleId,
    castleX: leader.castleX,
    castleY: leader.castleY,
    launchAt: trip.phaseEndsAt,
    inCrib: target?.kind === "crib" && trip.phase === "stationed",
    cap: maxRallySize(effects(game, leader)),
    babies: babiesIn(promisedTo(game, trip)),
    targetName: target ? targetName(target) : "a Playhouse",
  };
}

/**
 * Open means waiting at home or stationed; while the rally walks to its target or back, nobody can
 * join.
 */
const isOpen = ({ kind, phase }: Trip) =>
  kind === "rally" && (phase === "waiting" || phase === "stationed");

/** The rallies of the player's clan that can be joined. */
export const openRallies = (game: Game, { backstage }: Player): Rally[] =>
  [...game.trips.values()]
    .filter((trip) => isOpen(trip) && backstage.clanId != null && trip.clanId === backstage.clanId)
    .map((trip) => rallyView(game, trip));

/**
 * For a leader, seconds is the way to the target; for a joiner, the way to the meeting place.
 */
export type Group = { troops: Troops; heroIds: number[]; seconds: number };

export function callRally(
  game: Game,
  player: Player,
  target: WorldObject,
  group: Group,
  waitMin: number,
) {
  // The code below counts on refuse not returning. All checks come before setOut, so a refused
  // call leaves no trip behind.
  if (player.backstage.clanId == null) refuse("Join a clan first");
  const [shortest, longest] = RALLY_WAIT_MINUTES;
  // Both limits are themselves allowed.
  if (waitMin < shortest || waitMin > longest) refuse("A rally can't wait that long");
  const trip = setOut(game, player, { kind: "rally", target, ...group });
  // The trip is set out towards its target first and then held at home, so that launchRally finds
  // the target and the way on it. A wait of 5 minutes becomes 300,000 ms.
  trip.phase = "waiting";
  stay(game, trip, homeOf(player), waitMin * MINUTE_MS);
  inviteBots(game, trip);
  say(
    game,
    player,
    `📯 Rally on ${targetName(target)}: join in, we set off in ${waitMin} min!`,
    "clan",
  );
}

/** Clan mates who live on the server come along, one by one. */
function inviteBots(game: Game, rally: Trip) {
  const mates = membersOf(game, rally.clanId!).filter(({ backstage }) => backstage.bot);
  // At most three mates come, with delays of 5000, 10000 and 15000.
  mates.slice(0, 3).forEach((mate, index) => {
    soon(game, (index + 1) * 5000, () => {
      const troops = { ...emptyTroops(), recruit: 60 };
      // The mate is given these recruits first, so coming along doesn't depend on who is at home.
      addTroops(mate.troops, troops);
      joinRally(game, mate, rally.id, ({ x, y }) => {
        const way = distance(mate.castleX, mate.castleY, x, y);
        const seconds = marchDurationSec(troops, way, game.speed, effects(game, mate));
        return { troops, heroIds: [], seconds };
      });
    });
  });
}

/** Joins at the leader's Playhouse, or in the crib that the rally holds. */
export function joinRally(
  game: Game,
  player: Player,
  rallyId: number,
  groupTo: (meeting: WorldObject) => Group,
) {
  // Searching only the open rallies of the player's own clan checks clan, kind and phase in one
  // go. Another clan's rally therefore gets the same answer as one that is over, and so does a
  // leader who tries to join their own.
  const rally = openRallies(game, player).find(({ id }) => id === rallyId);
  if (!rally || rally.leaderId === player.id) return refuse("This rally is over", 409);
  const meetingId = rally.inCrib ? game.crib.objectId : rally.castleId;
  const target = game.objects.get(meetingId)!;
  // Only here is the meeting place known, so the caller passes a function that works out the way
  // to it.
  const group = groupTo(target);
  // Filling the cap exactly is fine: with 950 promised and a cap of 1000, a group of 50 gets in
  // and one of 51 doesn't.
  if (rally.babies + troopTotal(group.troops) > rally.cap) refuse("This rally is full", 409);
  if (missesRally(rally, group.seconds, now(game))) {
    refuse("These babies wouldn't make it in time");
  }
  const trip = setOut(game, player, { kind: "rallyJoin", target, ...group });
  // From here on promisedTo counts this trip, and callHome on the leader's trip reaches it.
  trip.backstage.rallyId = rallyId;
}

/** A joiner has reached the leader's Playhouse, or the crib that the rally holds. */
export function waitForRally(game: Game, trip: Trip) {
  const rally = game.trips.get(trip.backstage.rallyId!);
  // The leader may have gone home or set off while this trip was walking.
  if (!rally || !isOpen(rally)) return headHome(game, trip);
  trip.phase = "stationed";
  // A length of 0 does no harm, since stationed trips never come due by themselves.
  stay(game, trip, { x: trip.targetX, y: trip.targetY }, 0);
}

/** Everybody sets off together, at the pace that the leader has announced. */
export function launchRally(game: Game, rally: Trip) {
  const { targetId, targetX, targetY } = rally;
  const { wayMs } = rally.backstage;
  for (const trip of [rally, ...joinedTo(game, rally)]) {
    trip.phase = "rallying";
    // With the leader's way and target copied to every joiner, they all walk the same path in the
    // same time; until now a joiner's target was the meeting place.
    trip.backstage.wayMs = wayMs;
    Object.assign(trip, { targetId, targetX, targetY });
    const target = { x: targetX, y: targetY };
    walk(game, trip, { x: rally.homeX, y: rally.homeY }, target, wayMs);
  }
}

/** The whole rally has reached its target. Joiners arrive with their leader. */
export function reachRallyTarget(game: Game, rally: Trip) {
  // A joiner's arrival must do nothing, or the same group would fight more than once.
  if (rally.kind !== "rally") return;
  const group = [...game.trips.values()].filter(
    ({ id, phase, backstage }) =>
      id === rally.id || (phase === "rallying" && backstage.rallyId === rally.id),
  );
  const target = game.objects.get(rally.targetId);
  if (target?.kind === "crib") return reachCrib(game, group);
  // A target that has vanished ends up here too, and attack sends everybody home.
  attack(game, group);
}

/** Turns a trip home. Whoever came along with a rally's leader goes home too. */
export function callHome(game: Game, trip: Trip) {
  // The crib must not go on naming a trip that is leaving as its holder.
  if (game.crib.holder?.tripId === trip.id) game.crib.holder = null;
  // For a leader this includes joiners who are still walking; for a trip that nobody has joined it
  // is just that trip.
  for (const each of promisedTo(game, trip)) headHome(game, each);
}

/** Whoever leaves the clan takes no part in its rallies any more. */
export function quitRallies(game: Game, player: Player) {
  for (const trip of tripsOf(game, player)) {
    const rallies = trip.kind === "rally" || trip.kind === "rallyJoin";
    // A leader who quits ends the rally for everybody, while a joiner turns back alone.
    if (rallies && trip.phase !== "returning") callHome(game, trip);
  }
}
