import {
  DEFAULT_AVATAR,
  HEROES,
  STARTER_HERO,
  STARTING_BUILDINGS,
  STARTING_ITEMS,
  STARTING_RESOURCES,
  STARTING_TROOPS,
} from "@/rules";
import type { Hero } from "@/client/player";
import { type Game, type Player, newId, now } from "./game";
import { between } from "./random";

/** A new player with a new Playhouse, which is not on the map yet. */
export function newPlayer(game: Game, username: string, id = newId(game)): Player {
  const time = now(game);
  const player: Player = {
    id,
    username,
    avatar: DEFAULT_AVATAR,
    avatars: [],
    castleId: 0,
    castleX: 0,
    castleY: 0,
    buildings: { ...STARTING_BUILDINGS },
    research: {},
    little: [],
    guardians: [],
    burningUntil: 0,
    troops: { ...STARTING_TROOPS },
    injured: { ...STARTING_TROOPS },
    freeHeal: { left: 0, resetsAt: 0 },
    heroes: [],
    wallHeroes: [],
    resources: { ...STARTING_RESOURCES },
    resourcesAt: time,
    brew: 1000,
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
      pushTokens: new Set(),
    },
  };
  addHero(game, player, STARTER_HERO);
  game.players.set(player.id, player);
  return player;
}

export function addHero(game: Game, player: Player, template: string): Hero {
  const { name, emoji, affinity } = HEROES[template as keyof typeof HEROES];
  const hero: Hero = {
    id: newId(game),
    template,
    name,
    emoji,
    affinity,
    level: 1,
    xp: 0,
    rank: 1,
    tier: 1,
    relics: 0,
    evolveUntil: null,
    marchId: null,
  };
  player.heroes.push(hero);
  return hero;
}

export const guestName = (game: Game) => `Baby${between(game.random, 1000, 99999)}`;
