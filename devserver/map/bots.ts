/*
 * Makes the lords that the server itself plays, each a normal player with a castle on the map.
 * Every choice is drawn from the generator that is passed in, so adding, dropping or reordering a
 * draw changes whatever is drawn from it afterwards.
 */
import {
  AVATARS,
  BUILDINGS,
  BUILDING_TYPES,
  HEROES,
  type HeroKey,
  TROOPS,
  TROOP_TYPES,
  protectedAmount,
} from "@/rules";
import type { Game, Player } from "../game";
import { newId } from "../game";
import { addHero, buildCastle, newPlayer } from "../players";
import { type Random, between, pick } from "../random";

const TITLES = ["Sir", "Lady", "Duke", "Captain", "Tiny", "Queen", "Count", "Baron", "Nana"];
const NAMES = [
  "Waffles",
  "Giggles",
  "Pickle",
  "Snuggle",
  "Bubbles",
  "Noodle",
  "Muffin",
  "Doodle",
  "Pudding",
  "Wiggles",
  "Biscuit",
  "Pompom",
];

const isTaken = (game: Game, name: string) =>
  [...game.players.values()].some(({ username }) => username === name);

function botName(game: Game, random: Random) {
  const name = pick(random, TITLES) + pick(random, NAMES);
  let free = name;
  // If "SirWaffles" is taken, "SirWaffles2" is tried, then "SirWaffles3".
  for (let n = 2; isTaken(game, free); n++) free = name + n;
  return free;
}

/** A lord who lives on the server: grown up to a level, with babies, treats and heroes at home. */
export function newBot(game: Game, random: Random, x: number, y: number, level: number): Player {
  const bot = newPlayer(game, botName(game, random));
  bot.backstage.bot = true;
  bot.avatar = pick(random, Object.keys(AVATARS));
  bot.tutorial = null;
  // The Playhouse level is about twice the map level and stops at 25: level 10 starts from 20,
  // level 13 always ends at 25.
  growUp(bot, Math.min(25, level * 2 + between(random, 0, 2)), random);
  const templates = Object.keys(HEROES) as HeroKey[];
  for (const template of [pick(random, templates), pick(random, templates)]) {
    // Both picks may be the same hero; the lord then gets it only once.
    if (!bot.heroes.some((hero) => hero.template === template)) {
      addHero(bot, template, newId(game));
    }
  }
  buildCastle(game, bot, x, y);
  return bot;
}

function growUp(bot: Player, keep: number, random: Random) {
  for (const type of BUILDING_TYPES) {
    // Buildings that unlock later keep what a new player has.
    if (BUILDINGS[type].unlockKeep <= keep) bot.buildings[type] = keep;
  }
  for (const kind of TROOP_TYPES) {
    if (TROOPS[kind].barracksLevel <= keep) bot.troops[kind] = keep * between(random, 5, 25);
  }
  const safe = protectedAmount(keep, "food");
  // Each call draws anew, between one and two times the protected amount of food; ore and gold go
  // by the food figure as well.
  const treats = () => Math.round(safe * (1 + random()));
  bot.resources = { food: treats(), ore: treats(), gold: treats(), gems: between(random, 0, 500) };
}
