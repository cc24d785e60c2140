/*
 * Sends peekers out and settles what they bring home. The host is looked up twice, before setting
 * out and again on arrival, because a crib may change hands in between. On arrival two scout
 * levels decide: a success builds the intel, from the whole group in a crib or from one player's
 * Playhouse. Both sides get a report either way, and then the peeker goes home.
 */
import type { ScoutIntel } from "@/client/records/reports";
import type { WorldObject } from "@/client/records/world";
import {
  LOOTABLE_RESOURCES,
  castleDefense,
  distance,
  emptyTroops,
  fightBlocker,
  hideoutCapacity,
  hospitalCapacity,
  protectedAmount,
  scoutDurationSec,
  troopTotal,
} from "@/rules";
import { addTroops, countUp, effects } from "../city/wealth";
import { type Game, type Player, type Trip, now } from "../game";
import { playerChanged } from "../link/changes";
import { refuse, refuseFor } from "../link/http";
import { powerOf } from "../players";
import { holders, lullabyOf, strengthInCrib } from "../quests/cribFight";
import { snapshot } from "../snapshot";
import { addReport } from "../social/reports";
import { headHome, leaderOf, setOut } from "./journeys";
import { heroesOn } from "./tripHeroes";
import { freeSlot, guardsAt } from "./tripLists";

/** Whoever lives in a Playhouse, or leads the babies in the crib. */
function hostOf(game: Game, { kind, ownerId }: WorldObject): Player | undefined {
  // NaN is no player's id, so a place without an owner gives undefined.
  if (kind !== "crib") return game.players.get(ownerId ?? NaN);
  // An empty crib has no lead and thus no host.
  const [lead] = holders(game);
  return lead && leaderOf(game, lead);
}

/** Sends a peeker to another Playhouse, or to another clan in the crib. */
export function sendPeeker(game: Game, player: Player, targetId: number) {
  const target = game.objects.get(targetId);
  const host = target && hostOf(game, target);
  // Covers both a target that doesn't exist and one without a host.
  if (!host) return refuse("There is nobody to peek at");
  const inCrib = target.kind === "crib";
  // For a crib, the rules for fights are still checked against the host's Playhouse at home.
  const castle = game.objects.get(host.castleId)!;
  // the bubble at home covers nobody in the crib
  const seen = inCrib ? { ...castle, shieldUntil: 0 } : castle;
  refuseFor(fightBlocker(seen, snapshot(game, player), now(game)));
  freeSlot(game, player);
  // Peeking at a Playhouse costs the player's own bubble, peeking into the crib doesn't. This
  // comes after the checks, so a refused peeker leaves the bubble up.
  if (!inCrib) player.shieldUntil = 0;
  // The way leads to the place itself, which for a crib isn't the host's home.
  const way = distance(player.castleX, player.castleY, target.x, target.y);
  const seconds = scoutDurationSec(way, game.speed, effects(game, player));
  setOut(game, player, { kind: "scout", target, seconds });
}

function intelOn(game: Game, player: Player): ScoutIntel {
  // Must run before the resources are read below.
  countUp(game, player);
  const { resources, buildings, injured, troops, heroes, wallHeroes } = player;
  const fx = effects(game, player);
  const lootable = Object.fromEntries(
    LOOTABLE_RESOURCES.map((key) => {
      // The same sum that a raid uses for its loot: with 300 protected, 800 leaves 500 to take and
      // 200 leaves 0.
      const safe = protectedAmount(buildings.keep, key, fx.protection);
      return [key, Math.max(0, resources[key] - safe)];
    }),
  );
  const defense = castleDefense(snapshot(game, player));
  // Resources and troops are copied, so the report keeps the numbers of this moment while the
  // player's own go on changing.
  return {
    resources: { ...resources },
    lootable,
    troops: { ...troops },
    keep: buildings.keep,
    wall: buildings.wall,
    power: powerOf(game, player),
    heroes: heroes.map(({ id, emoji, name, level, marchId }) => ({
      emoji,
      name,
      level,
      away: marchId != null,
      wall: wallHeroes.includes(id),
    })),
    defense: {
      strength: defense.total,
      helpers: guardsAt(game, player).reduce((sum, trip) => sum + troopTotal(trip.troops), 0),
      hideout: hideoutCapacity(buildings.wall, fx.hideout),
      wall: defense.wall,
      heroes: defense.heroes,
      hospitalRoom: Math.max(0, hospitalCapacity(buildings.hospital) - troopTotal(injured)),
    },
  };
}

/**
 * Needs a holder. peek comes here only after hostOf has found somebody in the crib.
 */
function cribIntel(game: Game): ScoutIntel {
  const inside = holders(game);
  const { since, vampireAt } = game.crib.holder!;
  const troops = emptyTroops();
  for (const trip of inside) addTroops(troops, trip.troops);
  const heroes = inside.flatMap((trip) => heroesOn(leaderOf(game, trip), trip));
  // A crib has no stores, keep or wall to tell of, so those fields are empty or zero to fit the
  // same ScoutIntel shape.
  return {
    resources: {},
    lootable: {},
    troops,
    keep: 0,
    wall: 0,
    power: inside.reduce((sum, trip) => sum + strengthInCrib(game, trip), 0),
    heroes: heroes.map(({ emoji, name, level }) => ({
      emoji,
      name,
      level,
      away: false,
      wall: false,
    })),
    crib: { hurt: 0, lullaby: lullabyOf(game, inside), since, vampireAt },
  };
}

/** The peeker tiptoes in, unless those at home have learned to catch peekers better. */
export function peek(game: Game, trip: Trip) {
  const scout = leaderOf(game, trip);
  const place = game.objects.get(trip.targetId);
  const target = place && hostOf(game, place);
  // Whoever was there at the start may be gone by now; then nobody gets a report.
  if (!target) return headHome(game, trip);
  const peeker = (player: Player) => ({
    name: player.username,
    avatar: player.avatar,
    level: effects(game, player).scoutLevel,
  });
  // A tie goes to the peeker: level 3 gets in against 3, level 2 doesn't.
  const success = peeker(scout).level >= peeker(target).level;
  const told = {
    type: "scout",
    success,
    scout: peeker(scout),
    target: peeker(target),
    x: place.x,
    y: place.y,
  } as const;
  // Kept as a function so that nothing is counted up or gathered when the peeker is caught.
  const look = () => (place.kind === "crib" ? cribIntel(game) : intelOn(game, target));
  const intel = success ? look() : undefined;
  addReport(game, scout, "Peekaboo", { ...told, role: "scout", intel });
  // The target learns who came, even after a success, but not what was seen.
  addReport(game, target, "Somebody peeked", { ...told, role: "target" });
  playerChanged(game, target);
  headHome(game, trip);
}
