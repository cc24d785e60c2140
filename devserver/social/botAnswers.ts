/*
 * Makes the lords who live on the server react to chat lines, letters and requests to join a clan.
 * Each answer function first decides whether a lord will react, then leaves the reaction to a
 * timer of 6 seconds. A quiet game schedules none of them.
 */
import { distance } from "@/rules";
import { type Clan, type Game, type Player, later } from "../game";
import { pick } from "../random";
import { say } from "./chatLines";
import { addMember, clanOf, membersOf } from "./clanMembers";
import { post } from "./letterBox";

/** How long the server's lords take to answer. */
const THINKING_MS = 6000;

const CHAT_ANSWERS = [
  "Hihi! 😄",
  "Goo goo! Welcome!",
  "I was just about to nap…",
  "Try the patches near your Playhouse!",
  "Who has a spare cookie?",
];
const LETTER_ANSWERS = [
  "What a lovely letter! My babies wave back. 👋",
  "Thank you! Shall we be buddies?",
  "Sorry, I was asleep. What did you say?",
];

/** Lords who live on the server, nearest to the player first. */
export function neighbours(game: Game, { castleX, castleY }: Player): Player[] {
  // Measured from the player's castle; the spread makes a new array, so sorting leaves the order
  // of game.players alone.
  const away = (lord: Player) => distance(castleX, castleY, lord.castleX, lord.castleY);
  return [...game.players.values()]
    .filter(({ backstage }) => backstage.bot)
    .sort((a, b) => away(a) - away(b));
}

/**
 * With room "clan" the player must be in a clan, as its id is read at once. There the highest
 * ranking bot answers; in the realm it is the nearest one not blocked.
 */
export function answerChat(game: Game, player: Player, room: "realm" | "clan") {
  const clan = clanOf(game, player);
  const [lord] =
    room === "clan"
      ? membersOf(game, clan!.id).filter(({ backstage }) => backstage.bot)
      : neighbours(game, player).filter(({ id }) => !player.blocked.includes(id));
  if (game.quiet || !lord) return;
  later(game, THINKING_MS, () => say(game, lord, pick(game.random, CHAT_ANSWERS), room));
}

export function answerLetter(game: Game, lord: Player, player: Player) {
  if (game.quiet || !lord.backstage.bot) return;
  later(game, THINKING_MS, () => post(game, lord, player, pick(game.random, LETTER_ANSWERS)));
}

/** A clan of the server's lords lets everybody in who asks. */
export function answerRequest(game: Game, clan: Clan, player: Player) {
  // membersOf puts the highest rank first, so the first member is the leader.
  const [leader] = membersOf(game, clan.id);
  if (game.quiet || !leader.backstage.bot) return;
  later(game, THINKING_MS, () => {
    // The player may have withdrawn the request or joined another clan in the meantime, and
    // addMember itself doesn't check.
    if (clan.requests.has(player.id)) addMember(game, clan, player);
  });
}
