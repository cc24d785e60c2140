/*
 * Settles raids on a Playhouse. attack checks that the target can still be raided, then
 * pillowFight adds up both sides, simulates a single battle and shares its outcome among the trips
 * and helpers that took part. The order counts: losses come before loot, because only the babies
 * who are left can carry any, and a trip's load must be set before settleRaid turns it into
 * points. At the end everybody who led a trip and the defender get a report.
 */
import type { BattleBody, BattleSide } from "@/client/records/reports";
import type { WorldObject } from "@/client/records/world";
import {
  CASTLE_BURN_MS,
  type Effects,
  LOOTABLE_RESOURCES,
  type Resources,
  type Troops,
  assaultOptions,
  biomeAt,
  armyStrength,
  carryCapacity,
  castleDefense,
  emptyTroops,
  guardOptions,
  hideoutCapacity,
  hospitalCapacity,
  loadWeight,
  protectedAmount,
  pvpCasualties,
  researchEffects,
  shieldLockMs,
  simulateBattle,
  tripBonus,
  troopPower,
  troopSquads,
  troopTotal,
} from "@/rules";
import { addTroops, countUp, effects } from "../city/wealth";
import { type Game, type Player, type Trip, now } from "../game";
import { playerChanged } from "../link/changes";
import { score } from "../quests/scoring";
import { snapshot } from "../snapshot";
import { addReport } from "../social/reports";
import { headHome, leaderOf, noteTrip } from "./journeys";
import { heroesOn, reportHeroes } from "./tripHeroes";
import { guardsAt } from "./tripLists";

/**
 * An overfull hospital counts as having no room, never as a negative number of beds.
 */
const hospitalRoom = ({ buildings, injured }: Player) =>
  Math.max(0, hospitalCapacity(buildings.hospital) - troopTotal(injured));

/**
 * Builds a new record and leaves its inputs alone: 100 recruits with 20 injured and 5 dead come
 * out as 75. The losses must have been drawn from the same troops, as nothing here stops a count
 * at zero.
 */
const without = (troops: Troops, ...lost: Troops[]): Troops =>
  Object.fromEntries(
    Object.entries(troops).map(([kind, count]) => [
      kind,
      count - lost.reduce((sum, side) => sum + side[kind as keyof Troops], 0),
    ]),
  ) as Troops;

/** How a side comes out of a fight: the hurt go to their own hospital, the lost are gone. */
function sufferLosses(
  player: Player,
  troops: Troops,
  outcome: Parameters<typeof pvpCasualties>[1],
  hidden = 0,
) {
  // The room is measured before these injured move in, so if one player has several groups in a
  // fight, the later ones find less of it.
  const casualties = pvpCasualties(troops, outcome, hospitalRoom(player), hidden);
  // This changes the player's own record, while the troops passed in stay as they are; the caller
  // has to store what is left.
  addTroops(player.injured, casualties.injured);
  return { ...casualties, left: without(troops, casualties.injured, casualties.dead) };
}

/**
 * Adds into a fresh record, so summing never touches the troops of a trip or a player.
 */
const totalOf = (sides: Troops[]) => {
  const total = emptyTroops();
  for (const side of sides) addTroops(total, side);
  return total;
};

/** How the babies of a trip fight at a Playhouse. */
export function raiderSquads(
  game: Game,
  attacker: Player,
  heroes: Player["heroes"],
  raiders: Troops,
  castle: WorldObject,
) {
  const fx = effects(game, attacker);
  // The land under the castle counts here, not the land where the attacker lives.
  const biome = biomeAt(castle.x, castle.y, game.biomeSeed);
  const bonus = tripBonus(castle, biome, heroes, raiders, fx);
  return troopSquads(raiders, "assault", assaultOptions(bonus, fx));
}

/** They fight as strongly as the defender's wall tells. */
export function guardSquads(game: Game, defender: Player, guards: Troops) {
  // Helpers' babies are among the guards too, and they fight with the defender's defense, home
  // biome and research instead of their owners'.
  const me = snapshot(game, defender);
  const options = guardOptions(castleDefense(me), me.homeBiome, researchEffects(me.research));
  return troopSquads(guards, "guard", options);
}

/** What raiders can carry off, as evenly as it lies there. */
function grab(defender: Player, babies: Troops, carry: number, fx: Effects) {
  // A trip with nobody left takes nothing, whatever carry says.
  if (!troopTotal(babies)) return {};
  const open: Partial<Resources> = {};
  for (const key of LOOTABLE_RESOURCES) {
    const safe = protectedAmount(defender.buildings.keep, key, fx.protection);
    open[key] = Math.max(0, defender.resources[key] - safe);
  }
  // One share applies to all resources. If the open ones weigh 1000 and the trip can carry 400,
  // the share is 0.4, and an open pile of 507 loses floor(202.8) = 202. With nothing open, the
  // inner max avoids dividing by zero; the outer min keeps a roomy trip from taking more than lies
  // there.
  const share = Math.min(1, carry / Math.max(1, loadWeight(open)));
  const loot: Partial<Resources> = {};
  for (const key of LOOTABLE_RESOURCES) {
    loot[key] = Math.floor(open[key]! * share);
    // Taken off at once, so the next trip of the same rally shares only what is still there.
    defender.resources[key] -= loot[key]!;
  }
  return loot;
}

const napped = (...sides: Troops[]) => sides.reduce((sum, side) => sum + troopTotal(side), 0);

/** The babies of one or more trips fight those at home in a Playhouse. */
function pillowFight(game: Game, trips: Trip[], castle: WorldObject) {
  // The first trip speaks for all: its owner's effects and heroes strengthen the whole force,
  // while the others add only troops. Callers must put the leader first.
  const [lead] = trips;
  const attacker = leaderOf(game, lead);
  // Relies on the castle having an owner who is in the game; there is no way out below for one
  // without.
  const defender = game.players.get(castle.ownerId!)!;
  countUp(game, defender);
  const fx = effects(game, attacker);
  const defenderFx = effects(game, defender);
  const biome = biomeAt(castle.x, castle.y, game.biomeSeed);
  const helpers = guardsAt(game, defender);
  // Both totals are summed before anybody is hurt, so the report shows the armies as they met.
  const attackers = totalOf(trips.map(({ troops }) => troops));
  const guards = totalOf([defender.troops, ...helpers.map(({ troops }) => troops)]);
  const raiders = raiderSquads(game, attacker, heroesOn(attacker, lead), attackers, castle);
  const defenders = guardSquads(game, defender, guards);
  const { winner } = simulateBattle(raiders, defenders);
  const won = winner === "attacker";

  const heroes = reportHeroes(attacker, lead, biome, fx);
  const losses = emptyTroops();
  const injured = emptyTroops();
  for (const trip of trips) {
    // All trips share the outcome, but each one's losses come from its own troops and go to its
    // own leader's hospital.
    const side = sufferLosses(
      leaderOf(game, trip),
      trip.troops,
      won ? "attackerWon" : "attackerLost",
    );
    addTroops(losses, side.dead);
    addTroops(injured, side.injured);
    trip.troops = side.left;
    // In trip.battle, lost counts the injured and killed counts the dead.
    const [lost, killed] = [troopTotal(side.injured), troopTotal(side.dead)];
    trip.battle = { at: now(game), won, lost, killed };
  }

  // The hideout shelters only the defender's own babies; helpers go through sufferLosses with
  // nobody hidden.
  const fort = hideoutCapacity(defender.buildings.wall, defenderFx.hideout);
  const home = sufferLosses(defender, defender.troops, won ? "defenderLost" : "defenderWon", fort);
  defender.troops = home.left;
  for (const helper of helpers) {
    const outcome = won ? "defenderLost" : "defenderWon";
    helper.troops = sufferLosses(leaderOf(game, helper), helper.troops, outcome).left;
    noteTrip(game, helper);
  }
  if (won) defender.burningUntil = now(game) + CASTLE_BURN_MS;

  let loot: Partial<Resources> = {};
  for (const trip of trips) {
    // trip.troops already holds the survivors here, so losses shrink what a trip can carry. Each
    // leader's own effects apply.
    const carry = carryCapacity(trip.troops, effects(game, leaderOf(game, trip)));
    trip.load = won ? grab(defender, trip.troops, carry, defenderFx) : {};
    loot = addUp(loot, trip.load);
    // Every trip is credited with all the casualties at home, not with a share of them.
    settleRaid(game, trip, castle, home.injured, home.dead);
    headHome(game, trip, true);
  }
  // The defender gets this credit after a defeat too.
  defender.backstage.feats.pvp += napped(losses, injured);

  const sides = {
    attacker: {
      name: attacker.username,
      power: armyStrength(raiders, "attack"),
      troops: attackers,
      heroes,
      losses,
      injured,
    },
    defender: {
      name: defender.username,
      power: armyStrength(defenders, "defense"),
      troops: guards,
      losses: home.dead,
      injured: home.injured,
      hidden: home.hidden,
    } satisfies BattleSide,
  };
  const told = { type: "battle", x: castle.x, y: castle.y, ...sides } as const;
  for (const trip of trips) {
    // Each raider is told of the loot on their own trip; the defender gets the sum over all trips.
    const raid = { ...told, role: "attacker", victory: won, loot: trip.load! } as const;
    tell(game, leaderOf(game, trip), raid);
  }
  tell(game, defender, { ...told, role: "defender", victory: !won, loot });
}

const tell = (game: Game, player: Player, body: BattleBody) =>
  addReport(game, player, body.victory ? "Pillow fight won" : "Pillow fight lost", body);

/**
 * Every lootable key is present in the result, with 0 where neither side has it.
 */
const addUp = (a: Partial<Resources>, b: Partial<Resources>) =>
  Object.fromEntries(LOOTABLE_RESOURCES.map((key) => [key, (a[key] ?? 0) + (b[key] ?? 0)]));

/** What a raid counts for. Whoever started it can put up no shield for a while. */
function settleRaid(game: Game, trip: Trip, castle: WorldObject, hurt: Troops, lost: Troops) {
  const player = leaderOf(game, trip);
  // Joiners keep their right to a shield; only a lone raider or a rally's leader is locked.
  if (trip.kind !== "rallyJoin") {
    const lock = shieldLockMs(player.buildings.keep, castle.level);
    // A lock can only grow: one that runs until 500 stays so when the new one would end at 300.
    player.shieldLockUntil = Math.max(player.shieldLockUntil, now(game) + lock);
  }
  const raid = Math.round(loadWeight(trip.load ?? {}));
  const pvp = Math.round(troopPower(hurt) + troopPower(lost));
  player.backstage.feats.loot += raid;
  player.backstage.feats.pvp += napped(hurt, lost);
  // A lone raid scores nothing as a rally, while leaders and joiners have their pvp points counted
  // there as well.
  score(game, player, {}, { raid, pvp, rally: trip.kind === "castle" ? 0 : pvp });
  playerChanged(game, player);
}

/** Trips reach a Playhouse together. In a bubble, or flown away, it sends them home. */
export function attack(game: Game, trips: Trip[]) {
  const [{ targetId, targetX, targetY }] = trips;
  const castle = game.objects.get(targetId);
  // Finding the object isn't enough, as it may stand on another tile by now. A missing castle
  // fails this test too.
  const stands = castle?.x === targetX && castle.y === targetY;
  // A castle without shieldUntil counts as unshielded, and a shield that ends at this very moment
  // no longer protects.
  const shielded = (castle?.shieldUntil ?? 0) > now(game);
  if (!castle || !stands || shielded) return trips.forEach((trip) => headHome(game, trip));
  pillowFight(game, trips, castle);
}
