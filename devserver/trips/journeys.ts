import type { WorldObject } from "@/client/records/world";
import {
  BATTLE_MS,
  HEROES,
  type HeroKey,
  type MarchKind,
  type Troops,
  distance,
  emptyTroops,
  legStartsAt,
} from "@/rules";
import { addItems, addResources, addTroops, countUp, takeTroops } from "../city/wealth";
import { type Game, type Player, type Trip, newId, now } from "../game";
import { playerChanged, tripChanged } from "../link/changes";

type Tile = { x: number; y: number };

export const homeOf = ({ castleX: x, castleY: y }: Player): Tile => ({ x, y });

export const leaderOf = (game: Game, trip: Trip) => game.players.get(trip.playerId)!;

/** A trip stands in the snapshots of whoever sent it and of whoever it goes to. */
export function noteTrip(game: Game, trip: Trip) {
  tripChanged(game, trip);
  playerChanged(game, leaderOf(game, trip));
  const host = game.players.get(game.objects.get(trip.targetId)?.ownerId ?? NaN);
  if (host) playerChanged(game, host);
}

/** Sends the trip's babies from one tile to another. */
export function walk(game: Game, trip: Trip, from: Tile, to: Tile, ms: number) {
  Object.assign(trip, { sx: from.x, sy: from.y, ex: to.x, ey: to.y });
  trip.phaseStartedAt = now(game);
  trip.phaseEndsAt = now(game) + ms;
  noteTrip(game, trip);
}

/** Lets the trip stay at a tile for a while. */
export const stay = (game: Game, trip: Trip, at: Tile, ms: number) => walk(game, trip, at, at, ms);

export type Plan = {
  kind: MarchKind;
  target: WorldObject | (Tile & { id: number });
  troops?: Troops;
  heroIds?: number[];
  seconds: number;
};

/** Takes babies and heroes from home and sends them out. */
export function setOut(game: Game, player: Player, plan: Plan): Trip {
  const { kind, target, troops = emptyTroops(), heroIds = [], seconds } = plan;
  const home = homeOf(player);
  takeTroops(player.troops, troops);
  const heroes = player.heroes.filter(({ id }) => heroIds.includes(id));
  const trip: Trip = {
    id: newId(game),
    playerId: player.id,
    playerName: player.username,
    clanId: player.backstage.clanId,
    kind,
    phase: "outbound",
    phaseStartedAt: 0,
    phaseEndsAt: 0,
    sx: 0,
    sy: 0,
    ex: 0,
    ey: 0,
    homeX: home.x,
    homeY: home.y,
    targetId: target.id,
    targetX: target.x,
    targetY: target.y,
    troops,
    heroes: heroes.map(({ template }) => {
      const { name, emoji } = HEROES[template as HeroKey];
      return { name, emoji };
    }),
    load: {},
    gatherRate: 0,
    battle: null,
    backstage: {
      heroIds,
      items: {},
      wayMs: seconds * 1000,
      wanted: 0,
      rallyId: null,
    },
  };
  for (const hero of heroes) hero.marchId = trip.id;
  game.trips.set(trip.id, trip);
  walk(game, trip, home, target, seconds * 1000);
  return trip;
}

function whereIs(trip: Trip, time: number): Tile {
  const start = legStartsAt(trip);
  const share = Math.min(1, Math.max(0, (time - start) / Math.max(1, trip.phaseEndsAt - start)));
  return { x: trip.sx + (trip.ex - trip.sx) * share, y: trip.sy + (trip.ey - trip.sy) * share };
}

/** Doubles the speed of the current leg. */
export function hurryUp(game: Game, trip: Trip) {
  const show = Math.max(0, legStartsAt(trip) - now(game));
  const walking = trip.phaseEndsAt - now(game) - show;
  const from = whereIs(trip, now(game));
  walk(game, trip, from, { x: trip.ex, y: trip.ey }, show + Math.ceil(walking / 2));
}

/** Turns the trip home from wherever it is; after a fight the babies stay for its show. */
export function headHome(game: Game, trip: Trip, fought = false) {
  const from = whereIs(trip, now(game));
  const home = { x: trip.homeX, y: trip.homeY };
  const way = distance(trip.targetX, trip.targetY, home.x, home.y);
  const share = way ? distance(from.x, from.y, home.x, home.y) / way : 1;
  const show = fought ? BATTLE_MS : 0;
  trip.phase = "returning";
  trip.gatherRate = 0;
  walk(game, trip, from, home, show + Math.max(1000, Math.round(trip.backstage.wayMs * share)));
}

/** The babies are back: they bring what they carry, and the trip is over. */
export function comeHome(game: Game, trip: Trip) {
  const player = leaderOf(game, trip);
  countUp(game, player);
  addTroops(player.troops, trip.troops);
  addResources(player, trip.load);
  addItems(player.items, trip.backstage.items);
  for (const hero of player.heroes) if (hero.marchId === trip.id) hero.marchId = null;
  endTrip(game, trip);
}

export function endTrip(game: Game, trip: Trip) {
  game.trips.delete(trip.id);
  noteTrip(game, trip);
}
