/*
 * Builds new players and keeps their castles on the map in step with them. A player is made off
 * the map, with both castle coordinates at 0. Placing the castle fills in the coordinates and adds
 * the map object, and later refreshes rebuild that object and replace it when something in it
 * differs. The map object is derived: the player, the trips, the clans and the crib's ruler are
 * the source, so a change to any of them shows only after a refresh.
 */
import type { Hero } from "@/client/records/player";
import type { WorldObject } from "@/client/records/world";
import {
  DEFAULT_AVATAR,
  GUEST_NAME_PREFIXES,
  HEROES,
  type HeroKey,
  STARTER_HERO,
  STARTING_BUILDINGS,
  STARTING_ITEMS,
  STARTING_RESOURCES,
  brewCap,
  dayKey,
  emptyTroops,
  playerPower,
} from "@/rules";
import { addTroops } from "./city/wealth";
import { type Day, type Game, type Player, newId, now } from "./game";
import { objectChanged } from "./link/changes";
import { addObject } from "./map/tiles";
import { between, pick } from "./random";

/**
 * The hero is pushed onto the player's own list and the same object is returned, so later changes
 * to the result are changes to the player. The caller supplies the id.
 */
export function addHero({ heroes }: Player, template: HeroKey, id: number): Hero {
  const { name, emoji } = HEROES[template];
  const hero: Hero = {
    id,
    template,
    name,
    emoji,
    level: 1,
    xp: 0,
    rank: 1,
    tier: 1,
    relics: 0,
    evolveUntil: null,
    marchId: null,
  };
  heroes.push(hero);
  return hero;
}

/**
 * Each call builds fresh containers, so no two players share the lists and records of a day.
 */
export const newDay = (game: Game): Day => ({
  day: dayKey(now(game)),
  opens: {},
  freeAt: 0,
  keyFree: false,
  keyBoost: false,
  packs: [],
  bought: {},
});

/** A new player, whose Playhouse is not on the map yet. */
export function newPlayer(game: Game, username: string): Player {
  // One reading of the clock serves the resources, the brew and the joining time, so they all
  // start at the same moment.
  const time = now(game);
  const player: Player = {
    id: newId(game),
    username,
    avatar: DEFAULT_AVATAR,
    avatars: [],
    castleId: newId(game),
    castleX: 0,
    castleY: 0,
    buildings: { ...STARTING_BUILDINGS },
    research: {},
    little: [],
    guardians: [],
    burningUntil: 0,
    troops: emptyTroops(),
    injured: emptyTroops(),
    heroes: [],
    wallHeroes: [],
    resources: { ...STARTING_RESOURCES },
    resourcesAt: time,
    brew: brewCap(),
    brewAt: time,
    items: { ...STARTING_ITEMS },
    buildQueue: null,
    researchQueue: null,
    trainQueue: null,
    healQueue: null,
    shieldUntil: 0,
    shieldLockUntil: 0,
    pins: [],
    tutorial: { step: 0, marks: [] },
    tips: [],
    marks: [],
    blocked: [],
    mutedUntil: 0,
    backstage: {
      bot: false,
      joinedAt: time,
      login: { notify: {}, freeRename: true },
      clanId: null,
      clanRank: 1,
      chests: [],
      reports: [],
      lettersRead: {},
      refusedLetters: new Set(),
      freeHeals: { used: 0, since: 0 },
      day: newDay(game),
      scores: new Map(),
      feats: { pvp: 0, pvm: 0, loot: 0 },
      buddy: { owned: [], ownerId: null, paid: 0, price: null, lockedUntil: 0, candy: 0, log: [] },
    },
  };
  // The hero can be added only once the player object exists, because addHero pushes onto its
  // list.
  addHero(player, STARTER_HERO, newId(game));
  game.players.set(player.id, player);
  return player;
}

/**
 * A number from 1000 to 99999 follows the prefix. If that name is taken, the count of players is
 * appended: with 12 players, a name ending in 4821 then ends in 482112.
 */
export function guestName({ random, players }: Game): string {
  const name = `${pick(random, GUEST_NAME_PREFIXES)}${between(random, 1000, 99_999)}`;
  const taken = [...players.values()].some(({ username }) => username === name);
  return taken ? `${name}${players.size}` : name;
}

/** Babies out on trips count like those at home. */
export function powerOf(game: Game, { id, buildings, troops, research }: Player): number {
  // addTroops adds into its first argument, so the sum is made on a copy. Without it, the babies
  // out on trips would be added to those at home at each call.
  const babies = { ...troops };
  for (const trip of game.trips.values()) if (trip.playerId === id) addTroops(babies, trip.troops);
  return playerPower(buildings, babies, research);
}

/** The player's Playhouse as it stands on the map. */
function castleOf(game: Game, player: Player): WorldObject {
  // The clan is looked up without a fallback, so a clanId that is set must exist in game.clans.
  const { clanId } = player.backstage;
  // The player stores 0 for no shield and no fire, while the map object carries null for both.
  return {
    id: player.castleId,
    x: player.castleX,
    y: player.castleY,
    kind: "castle",
    subtype: "",
    level: player.buildings.keep,
    amount: 0,
    ownerId: player.id,
    ownerName: player.username,
    avatar: player.avatar,
    power: powerOf(game, player),
    clanId,
    clanTag: clanId == null ? null : game.clans.get(clanId)!.tag,
    shieldUntil: player.shieldUntil || null,
    burningUntil: player.burningUntil || null,
    ruler: game.crib.ruler?.playerId === player.id,
  };
}

export function buildCastle(game: Game, player: Player, x: number, y: number) {
  // The coordinates must be set first, because castleOf reads them from the player.
  player.castleX = x;
  player.castleY = y;
  addObject(game, castleOf(game, player));
}

/** Shows on the map what has changed about a player. */
export function refreshCastle(game: Game, player: Player) {
  // A castle that was never placed has no old object, and then nothing is stored or announced. The
  // comparison is of JSON text, so the order of the keys counts as well as their values.
  const old = game.objects.get(player.castleId);
  const castle = castleOf(game, player);
  if (!old || JSON.stringify(old) === JSON.stringify(castle)) return;
  game.objects.set(castle.id, castle);
  objectChanged(game, castle);
}
