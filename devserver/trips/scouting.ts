import type { ScoutIntel } from "@/client/records/reports";
import {
  LOOTABLE_RESOURCES,
  castleDefense,
  distance,
  fightBlocker,
  hideoutCapacity,
  hospitalCapacity,
  protectedAmount,
  scoutDurationSec,
  troopTotal,
} from "@/rules";
import { countUp, effects } from "../city/wealth";
import { type Game, type Player, type Trip, now } from "../game";
import { playerChanged } from "../link/changes";
import { refuse, refuseFor } from "../link/http";
import { powerOf } from "../players";
import { snapshot } from "../snapshot";
import { addReport } from "../social/reports";
import { headHome, leaderOf, setOut } from "./journeys";
import { freeSlot, guardsAt } from "./tripLists";

/** Sends a peeker to another Playhouse. */
export function sendPeeker(game: Game, player: Player, targetId: number) {
  const castle = game.objects.get(targetId);
  if (!castle?.ownerId) return refuse("There is nothing to peek at");
  refuseFor(fightBlocker(castle, snapshot(game, player), now(game)));
  freeSlot(game, player);
  player.shieldUntil = 0;
  const way = distance(player.castleX, player.castleY, castle.x, castle.y);
  const seconds = scoutDurationSec(way, game.speed, effects(game, player));
  setOut(game, player, { kind: "scout", target: castle, seconds });
}

function intelOn(game: Game, player: Player): ScoutIntel {
  countUp(game, player);
  const { resources, buildings, injured, troops, heroes, wallHeroes } = player;
  const fx = effects(game, player);
  const lootable = Object.fromEntries(
    LOOTABLE_RESOURCES.map((key) => {
      const safe = protectedAmount(buildings.keep, key, fx.protection);
      return [key, Math.max(0, resources[key] - safe)];
    }),
  );
  const defense = castleDefense(snapshot(game, player));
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

/** The peeker tiptoes in, unless those at home have learned to catch peekers better. */
export function peek(game: Game, trip: Trip) {
  const scout = leaderOf(game, trip);
  const castle = game.objects.get(trip.targetId);
  const target = castle?.ownerId != null ? game.players.get(castle.ownerId) : null;
  if (!castle || !target) return headHome(game, trip);
  const peeker = (player: Player) => ({
    name: player.username,
    avatar: player.avatar,
    level: effects(game, player).scoutLevel,
  });
  const success = peeker(scout).level >= peeker(target).level;
  const told = {
    type: "scout",
    success,
    scout: peeker(scout),
    target: peeker(target),
    x: castle.x,
    y: castle.y,
  } as const;
  const intel = success ? intelOn(game, target) : undefined;
  addReport(game, scout, "Peekaboo", { ...told, role: "scout", intel });
  addReport(game, target, "Somebody peeked", { ...told, role: "target" });
  playerChanged(game, target);
  headHome(game, trip);
}
