/*
 * Lets the server's lords react to what players do: moving in, chatting, writing letters and
 * asking to join a clan. Each reaction waits a few seconds through soon, which drops it if the
 * neighbours have been told to be quiet by then. Who speaks and what they say is settled when the
 * wait is over, so the answer fits the world as it is at that moment.
 */
import type { Clan, Game, Player } from "../game";
import { pick } from "../random";
import { say } from "../social/chatLines";
import { addMember, membersOf } from "../social/clanMembers";
import { post } from "../social/letterBox";
import { neighbours, soon } from "./neighbours";
import { heardInChat, unheard } from "./talks";
import { CHAT_ANSWERS, GREETINGS, LETTER_ANSWERS } from "./words";

/** How long the server's lords take to answer. */
const THINKING_MS = 6000;
/** So many of them listen. */
const LISTENERS = 5;

export function greet(game: Game, player: Player) {
  soon(game, THINKING_MS, () => {
    const [lord] = neighbours(game, player);
    say(game, lord, pick(game.random, GREETINGS)(player.username), "realm");
  });
}

export function answerChat(game: Game, player: Player, room: "realm" | "clan") {
  // Read before the wait, so the answer comes from the clan the player was in when writing.
  const { clanId } = player.backstage;
  soon(game, THINKING_MS, () => {
    const listeners = neighbours(game, player).filter(
      ({ backstage }) => room === "realm" || backstage.clanId === clanId,
    );
    if (!listeners.length) return;
    // The filter keeps the order of neighbours, so these are the nearest listeners.
    const lord = pick(game.random, listeners.slice(0, LISTENERS));
    say(game, lord, unheard(game, CHAT_ANSWERS, heardInChat(game)), room);
  });
}

export function answerLetter(game: Game, lord: Player, player: Player) {
  if (!lord.backstage.bot) return;
  soon(game, THINKING_MS, () => {
    // Counts letters from every sender, so that two lords don't send the player the same words
    // shortly after each other.
    const heard = game.letters.filter(({ toId }) => toId === player.id).map(({ text }) => text);
    post(game, lord, player, unheard(game, LETTER_ANSWERS, heard));
  });
}

/** A clan of the server's lords lets everybody in who asks. */
export function answerRequest(game: Game, clan: Clan, player: Player) {
  const [leader] = membersOf(game, clan.id);
  if (!leader.backstage.bot) return;
  soon(game, THINKING_MS, () => {
    // The request may have been settled or withdrawn during the wait, so it is looked up again.
    if (clan.requests.has(player.id)) addMember(game, clan, player);
  });
}
