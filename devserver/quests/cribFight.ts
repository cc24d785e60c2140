/*
 * Decides who holds the Royal Crib, what holding it earns and who comes to rule. A rally that
 * arrives either takes the crib, sending the old holders home, or turns back itself. While it
 * stays, the Vampire's visits bring pacifiers, and at winsAt its leader is crowned and a reign
 * begins. The state lives in game.crib, and cribDue derives the coming moments from it, so setting
 * holder or ruler to null also ends their timed work.
 */
import {
  CRIB_VAMPIRE,
  CRIB_X,
  CRIB_Y,
  HOLD_PHASE,
  babyStrength,
  balance,
  bedtimeAt,
  bedtimePhase,
  biomeAt,
  cribHoldMs,
  cribLullaby,
  cribPoints,
  emptyTroops,
  isCribMonster,
  monsterName,
  setRealmDecree,
  simulateBattle,
  tripBonus,
  troopSquads,
} from "@/rules";
import type { WorldObject } from "@/client/records/world";
import { addTroops, effects } from "../city/wealth";
import { type Due, type Game, HOUR_MS, type Player, type Trip, now } from "../game";
import { playerChanged } from "../link/changes";
import { clanOf, membersOf } from "../social/clanMembers";
import { givePresent } from "../social/presents";
import { addReport } from "../social/reports";
import { headHome, leaderOf, stay } from "../trips/journeys";
import { heroesOn } from "../trips/tripHeroes";
import type { Reign } from "./cribState";

const DAY_MS = 86_400_000;
const VAMPIRE_EVERY_MS = HOUR_MS / 2;

/** Whether rallies can climb into the crib now. */
export function isCribOpen(game: Game): boolean {
  // Once there is a winner the crib stays shut until the next bedtime begins, which is where the
  // winner is cleared.
  const event = bedtimeAt(now(game));
  if (!event || game.crib.winner) return false;
  return bedtimePhase(event, now(game)).phase === HOLD_PHASE;
}

/**
 * Points count only during a bedtime. Adding 0 makes no entry, which matters because everyone with
 * an entry is paid for taking part at the end.
 */
export function addPacifiers(game: Game, player: Player, points: number) {
  if (!points || !bedtimeAt(now(game))) return;
  game.crib.points.set(player.id, (game.crib.points.get(player.id) ?? 0) + points);
}

/**
 * The same damage can be worth a different number of points in another phase, so the phase is read
 * at the moment of the tickle.
 */
export function scoreCribTickle(game: Game, player: Player, monster: WorldObject, damage: number) {
  const event = bedtimeAt(now(game));
  if (!event || !isCribMonster(monster.subtype)) return;
  const { phase } = bedtimePhase(event, now(game));
  addPacifiers(game, player, cribPoints(monster.subtype, damage, monster.level, phase));
}

/**
 * The group is not stored. It is found among the trips as the leader's own and those that joined
 * its rally, and only while they are stationed, so a trip that heads home drops out by itself.
 */
export const holders = (game: Game): Trip[] => {
  const { holder } = game.crib;
  if (!holder) return [];
  return [...game.trips.values()].filter(
    ({ id, phase, backstage }) =>
      phase === "stationed" && (id === holder.tripId || backstage.rallyId === holder.tripId),
  );
};

export const pacifiersOf = (game: Game, players: Player[]) =>
  players.reduce((sum, { id }) => sum + (game.crib.points.get(id) ?? 0), 0);

/** As players read it before their babies set out. */
export function strengthInCrib(game: Game, trip: Trip): number {
  // The crib object must be on the map, since its tile gives the biome that goes into the bonus.
  const player = leaderOf(game, trip);
  const crib = game.objects.get(game.crib.objectId)!;
  const fx = effects(game, player);
  const biome = biomeAt(crib.x, crib.y, game.biomeSeed);
  const bonus = tripBonus(crib, biome, heroesOn(player, trip), trip.troops, fx);
  return babyStrength(crib, trip.troops, bonus, fx);
}

/** What a clan's pacifiers add to its strength in the crib. */
export function lullabyOf(game: Game, [lead]: Trip[]): number {
  const { clanId } = leaderOf(game, lead).backstage;
  return cribLullaby(pacifiersOf(game, membersOf(game, clanId!)));
}

function squads(game: Game, trips: Trip[], role: "assault" | "guard") {
  // The troops are summed into a new record, so the trips keep their own counts.
  const troops = emptyTroops();
  for (const trip of trips) addTroops(troops, trip.troops);
  return troopSquads(troops, role, { heroBonus: lullabyOf(game, trips) });
}

/** A rally climbs into the crib, or is kept out by the clan that holds it. */
export function reachCrib(game: Game, group: Trip[]) {
  const inside = holders(game);
  const open = isCribOpen(game);
  // An empty crib is won without a battle. The check must come first, as squads needs at least one
  // trip to find the clan. Only the battle's winner is used, so no losses are written to the trips
  // here.
  const wins =
    !inside.length ||
    simulateBattle(squads(game, group, "assault"), squads(game, inside, "guard")).winner ===
      "attacker";
  if (!open || !wins) return group.forEach((trip) => headHome(game, trip));
  // The old holders were listed before the new group is stationed, so only they are sent home.
  inside.forEach((trip) => headHome(game, trip));
  const [lead] = group;
  // An open crib means a bedtime is running, so the event is there.
  const event = bedtimeAt(now(game))!;
  for (const trip of group) {
    trip.phase = "stationed";
    stay(game, trip, { x: lead.targetX, y: lead.targetY }, 0);
  }
  const since = now(game);
  // whoever is in it at the very end has won as well
  const winsAt = Math.min(since + cribHoldMs(event), event.endsAt);
  // A new holder starts from nothing: the time held by the group before it does not count, and the
  // first Vampire comes half an hour after entry.
  game.crib.holder = { tripId: lead.id, since, winsAt, vampireAt: since + VAMPIRE_EVERY_MS };
}

/** The Vampire only frightens the babies here. Whoever is still in the crib earns pacifiers. */
function meetVampire(game: Game) {
  const holder = game.crib.holder!;
  // The next visit is counted from the planned time and not from now, so a late run does not shift
  // the ones after it.
  holder.vampireAt += VAMPIRE_EVERY_MS;
  const inside = holders(game);
  const { pacifiersPerMin, growthPerHour, vampirePower } = balance().crib.hold;
  const hours = (now(game) - holder.since) / HOUR_MS;
  // The pay for half an hour grows with the time held. At 10 a minute and a growth of 0.5 an hour,
  // a visit after 2 hours brings 10 * 30 * 2 = 600, or 200 for each of 3 trips.
  const earned = pacifiersPerMin * (VAMPIRE_EVERY_MS / 60_000) * (1 + growthPerHour * hours);
  for (const trip of inside) {
    const player = leaderOf(game, trip);
    addPacifiers(game, player, Math.round(earned / inside.length));
    addReport(game, player, "The Vampire came to the Royal Crib", {
      type: "battle",
      role: "defender",
      victory: true,
      crib: true,
      loot: {},
      attacker: { name: monsterName(CRIB_VAMPIRE), power: vampirePower },
      defender: {
        name: player.username,
        power: strengthInCrib(game, trip),
        troops: trip.troops,
      },
      x: CRIB_X,
      y: CRIB_Y,
    });
  }
}

/** The holders have stayed long enough: their leader rules the realm. */
export function crown(game: Game) {
  // The group must be read before the holder is cleared and the trips head home, as holders finds
  // nobody after that.
  const inside = holders(game);
  const leader = leaderOf(game, inside[0]);
  const clan = clanOf(game, leader)!;
  game.crib.winner = { clanTag: clan.tag, clanName: clan.name, leader: leader.username };
  game.crib.holder = null;
  inside.forEach((trip) => headHome(game, trip));
  const { rulerReward, clanReward } = balance().crib;
  givePresent(game, leader, rulerReward, "You rule the realm!");
  for (const member of membersOf(game, clan.id)) {
    givePresent(game, member, clanReward, "Your clan has won the Royal Crib!");
  }
  startReign(game, leader);
}

export function startReign(game: Game, player: Player) {
  const startedAt = now(game);
  const endsAt = startedAt + balance().crib.reignDays * DAY_MS;
  // A reign that starts before any bedtime has set an event id gets an id made from its start
  // time.
  const eventId = game.crib.eventId ?? `reign-${startedAt}`;
  const reign: Reign = { eventId, playerId: player.id, startedAt, endsAt, decree: null };
  // The ruler and the newest entry in the hall are one object, so a decree picked later is on
  // both. The hall runs from newest to oldest.
  game.crib.ruler = reign;
  game.crib.hall.unshift(reign);
  playerChanged(game, player);
}

export function endReign(game: Game) {
  // Without a ruler the lookup uses NaN, which is no player's id, and nobody is notified.
  const ruler = game.players.get(game.crib.ruler?.playerId ?? NaN);
  game.crib.ruler = null;
  // The rules hold the decree apart from the reign, so it would stay in force if it were not
  // cleared here.
  setRealmDecree(null);
  if (ruler) playerChanged(game, ruler);
}

export function* cribDue(game: Game): Iterable<Due> {
  // Holder and ruler are independent: a ruler from an earlier bedtime can still reign while a
  // rally holds the crib.
  const { holder, ruler } = game.crib;
  if (holder) yield { at: holder.winsAt, run: () => crown(game) };
  if (holder) yield { at: holder.vampireAt, run: () => meetVampire(game) };
  if (ruler) yield { at: ruler.endsAt, run: () => endReign(game) };
}
