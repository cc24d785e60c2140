import { type Clan, type Game, type Player, later } from "../game";
import { pick } from "../random";
import { say } from "../social/chatLines";
import { addMember, clanOf, membersOf } from "../social/clanMembers";
import { post } from "../social/letterBox";
import { neighbours } from "./neighbours";
import { heardInChat, unheard } from "./talks";
import { CHAT_ANSWERS, GREETINGS, LETTER_ANSWERS } from "./words";

/** How long the server's lords take to answer. */
const THINKING_MS = 6000;
/** So many of them listen. */
const LISTENERS = 5;

export function greet(game: Game, player: Player) {
  if (game.quiet) return;
  const [lord] = neighbours(game, player);
  const greeting = pick(game.random, GREETINGS);
  later(game, THINKING_MS, () => say(game, lord, greeting(player.username), "realm"));
}

export function answerChat(game: Game, player: Player, room: "realm" | "clan") {
  const clan = clanOf(game, player);
  const near = neighbours(game, player);
  const listeners =
    room === "clan" ? near.filter(({ backstage }) => backstage.clanId === clan!.id) : near;
  if (game.quiet || !listeners.length) return;
  const lord = pick(game.random, listeners.slice(0, LISTENERS));
  const answer = unheard(game, CHAT_ANSWERS, heardInChat(game));
  later(game, THINKING_MS, () => say(game, lord, answer, room));
}

export function answerLetter(game: Game, lord: Player, player: Player) {
  if (game.quiet || !lord.backstage.bot) return;
  const heard = game.letters.filter(({ toId }) => toId === player.id).map(({ text }) => text);
  const answer = unheard(game, LETTER_ANSWERS, heard);
  later(game, THINKING_MS, () => post(game, lord, player, answer));
}

/** A clan of the server's lords lets everybody in who asks. */
export function answerRequest(game: Game, clan: Clan, player: Player) {
  const [leader] = membersOf(game, clan.id);
  if (game.quiet || !leader.backstage.bot) return;
  later(game, THINKING_MS, () => {
    if (clan.requests.has(player.id)) addMember(game, clan, player);
  });
}
