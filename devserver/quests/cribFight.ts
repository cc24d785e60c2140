import {
  HOLD_PHASE,
  balance,
  bedtimeAt,
  bedtimePhase,
  cribHoldMs,
  cribPoints,
  emptyTroops,
  isCribMonster,
  setRealmDecree,
  simulateBattle,
  troopSquads,
} from "@/rules";
import type { WorldObject } from "@/client/records/world";
import { addTroops, grant } from "../city/wealth";
import { type Due, type Game, type Player, type Trip, now } from "../game";
import { playerChanged } from "../link/changes";
import { clanOf, membersOf } from "../social/clanMembers";
import { headHome, leaderOf, stay } from "../trips/journeys";
import type { Reign } from "./cribState";

const DAY_MS = 86_400_000;

/** Whether rallies can climb into the crib now. */
export function isCribOpen(game: Game): boolean {
  const event = bedtimeAt(now(game));
  if (!event || game.crib.winner) return false;
  return bedtimePhase(event, now(game)).phase === HOLD_PHASE;
}

/** A new bedtime starts with no pacifiers and an empty crib. */
function beginBedtime(game: Game, eventId: string) {
  if (game.crib.eventId === eventId) return;
  Object.assign(game.crib, {
    eventId,
    points: new Map(),
    claimed: new Map(),
    holder: null,
    winner: null,
  });
}

export function addPacifiers(game: Game, player: Player, points: number) {
  const event = bedtimeAt(now(game));
  if (!event || !points) return;
  beginBedtime(game, event.id);
  game.crib.points.set(player.id, (game.crib.points.get(player.id) ?? 0) + points);
}

export function scoreCribTickle(game: Game, player: Player, monster: WorldObject, damage: number) {
  const event = bedtimeAt(now(game));
  if (!event || !isCribMonster(monster.subtype)) return;
  const { phase } = bedtimePhase(event, now(game));
  addPacifiers(game, player, cribPoints(monster.subtype, damage, monster.level, phase));
}

export const holders = (game: Game): Trip[] => {
  const { holder } = game.crib;
  if (!holder) return [];
  return [...game.trips.values()].filter(
    ({ id, phase, backstage }) =>
      phase === "stationed" && (id === holder.tripId || backstage.rallyId === holder.tripId),
  );
};

const squads = (trips: Trip[], role: "assault" | "guard") => {
  const troops = emptyTroops();
  for (const trip of trips) addTroops(troops, trip.troops);
  return troopSquads(troops, role);
};

/** A rally climbs into the crib, or is kept out by the clan that holds it. */
export function reachCrib(game: Game, group: Trip[]) {
  const inside = holders(game);
  const open = isCribOpen(game);
  const wins =
    !inside.length ||
    simulateBattle(squads(group, "assault"), squads(inside, "guard")).winner === "attacker";
  if (!open || !wins) return group.forEach((trip) => headHome(game, trip));
  inside.forEach((trip) => headHome(game, trip));
  const [lead] = group;
  const event = bedtimeAt(now(game))!;
  beginBedtime(game, event.id);
  for (const trip of group) {
    trip.phase = "stationed";
    stay(game, trip, { x: lead.targetX, y: lead.targetY }, 0);
  }
  const since = now(game);
  // whoever is in it at the very end has won as well
  const winsAt = Math.min(since + cribHoldMs(event), event.endsAt);
  game.crib.holder = { tripId: lead.id, since, winsAt };
}

/** The holders have stayed long enough: their leader rules the realm. */
export function crown(game: Game) {
  const inside = holders(game);
  const leader = leaderOf(game, inside[0]);
  const clan = clanOf(game, leader)!;
  game.crib.winner = { clanTag: clan.tag, clanName: clan.name, leader: leader.username };
  game.crib.holder = null;
  inside.forEach((trip) => headHome(game, trip));
  const { rulerReward, clanReward } = balance().crib;
  grant(leader, rulerReward);
  for (const member of membersOf(game, clan.id)) {
    grant(member, clanReward);
    playerChanged(game, member);
  }
  startReign(game, leader);
}

export function startReign(game: Game, player: Player) {
  const startedAt = now(game);
  const endsAt = startedAt + balance().crib.reignDays * DAY_MS;
  const eventId = game.crib.eventId ?? `reign-${startedAt}`;
  const reign: Reign = { eventId, playerId: player.id, startedAt, endsAt, decree: null };
  game.crib.ruler = reign;
  game.crib.hall.unshift(reign);
  playerChanged(game, player);
}

export function endReign(game: Game) {
  const ruler = game.players.get(game.crib.ruler?.playerId ?? NaN);
  game.crib.ruler = null;
  setRealmDecree(null);
  if (ruler) playerChanged(game, ruler);
}

export function* cribDue(game: Game): Iterable<Due> {
  const { holder, ruler } = game.crib;
  if (holder) yield { at: holder.winsAt, run: () => crown(game) };
  if (ruler) yield { at: ruler.endsAt, run: () => endReign(game) };
}
