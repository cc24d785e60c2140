/*
 * Serves the talk between players: chat in the realm's or a clan's room, letters grouped into
 * threads, blocking and reporting. A refusal ends the call, so the checks stand before the changes
 * they guard. A sent line or letter also gives the neighbours a chance to answer. What a player
 * has read is kept for each partner as the id of the last letter seen, and opening a thread moves
 * it on.
 */
import type { LetterThread } from "@/client/records/talk";
import { REPORT_REASONS } from "@/rules";
import { mark } from "../city/wealth";
import { type Game, type Player, now } from "../game";
import { playerChanged } from "../link/changes";
import { type Body, type Routes, refuse } from "../link/http";
import { text, whole } from "../link/input";
import { answerChat, answerLetter } from "../neighbours/answers";
import { say } from "./chatLines";
import { clanOf } from "./clanMembers";
import { lettersOf, otherSide, post, unreadFrom } from "./letterBox";
import { placeIn } from "./rankings";

const LONGEST_LINE = 300;
const LONGEST_LETTER = 1000;
const SHOWN_LINES = 100;

/**
 * Takes the id as unknown because it comes straight from a path or a body. Callers get a player or
 * the call ends with 404, so they need no check of their own.
 */
export const lordOf = (game: Game, id: unknown): Player =>
  game.players.get(whole(id)) ?? refuse("This player is gone", 404);

function chat(game: Game, player: Player, body: Body) {
  if (player.mutedUntil > now(game)) refuse("You can't chat right now", 403);
  const inClan = body.clan === true;
  if (inClan && !clanOf(game, player)) refuse("Join a clan first");
  const line = text(body.text, LONGEST_LINE);
  // A report can be attached in the clan room only; in the realm's room the id is ignored, not
  // refused.
  const reportId = inClan && body.reportId != null ? whole(body.reportId) : undefined;
  // The sender must still hold the report, because the shared route finds it in a player's own
  // list.
  if (reportId && !player.backstage.reports.some(({ id }) => id === reportId)) {
    refuse("This report is gone");
  }
  mark(player, "chat");
  playerChanged(game, player);
  const room = inClan ? "clan" : "realm";
  answerChat(game, player, room);
  return say(game, player, line, room, reportId);
}

function threadsOf(game: Game, player: Player): LetterThread[] {
  // Each letter overwrites the entry of its thread, so the last one supplies lastAt and lastText;
  // this needs letters in order of time. Letters from A at 100, B at 200 and A at 300 leave A with
  // 300, listed before B.
  const threads = new Map<number, LetterThread>();
  for (const letter of lettersOf(game, player)) {
    const playerId = otherSide(player, letter);
    const { username, avatar } = game.players.get(playerId)!;
    threads.set(playerId, {
      playerId,
      username,
      avatar,
      unread: unreadFrom(game, player, playerId).length,
      lastAt: letter.createdAt,
      lastText: letter.text,
      lastFromMe: letter.fromId === player.id,
    });
  }
  return [...threads.values()].sort((a, b) => b.lastAt - a.lastAt);
}

function openThread(game: Game, player: Player, lord: Player) {
  const letters = lettersOf(game, player).filter((letter) => otherSide(player, letter) === lord.id);
  const { lettersRead } = player.backstage;
  const last = letters.at(-1)?.id ?? 0;
  // An empty thread gives 0 and changes nothing. The mark only moves forward, and opening a thread
  // already read reports no change.
  if (last > (lettersRead[lord.id] ?? 0)) {
    lettersRead[lord.id] = last;
    playerChanged(game, player);
  }
  const { username, avatar } = lord;
  return {
    letters,
    lord: { username, avatar, rank: placeIn(game, lord, "power") },
  };
}

export const socialActions: Routes = {
  "POST /players/:id/block": ({ game, player, part }) => {
    const { id } = lordOf(game, part.id);
    if (id === player.id) refuse("You can't block yourself");
    // Blocking somebody twice leaves a single entry.
    if (!player.blocked.includes(id)) player.blocked = [...player.blocked, id];
  },
  "DELETE /players/:id/block": ({ player, part }) => {
    player.blocked = player.blocked.filter((id) => id !== whole(part.id));
  },
};

export const socialRoutes: Routes = {
  "GET /chat": ({ game, player, query }) => {
    const { clanId } = player.backstage;
    const room = query.get("clan") ? clanId : null;
    // Without this line a player who has no clan would ask for room null, which is the realm's,
    // and get its lines as clan chat.
    if (query.get("clan") && clanId == null) return [];
    return game.chat.filter((line) => (line.clanId ?? null) === room).slice(-SHOWN_LINES);
  },
  "POST /chat": ({ game, player, body }) => chat(game, player, body),
  "GET /letters": ({ game, player }) => threadsOf(game, player),
  "GET /letters/:id": ({ game, player, part }) => openThread(game, player, lordOf(game, part.id)),
  "POST /letters": ({ game, player, body }) => {
    const to = lordOf(game, body.to);
    if (to === player) refuse("That's you");
    const letter = post(game, player, to, text(body.text, LONGEST_LETTER));
    answerLetter(game, to, player);
    return letter;
  },
  "GET /blocked": ({ game, player }) =>
    player.blocked.map((id) => {
      const { username, avatar } = game.players.get(id)!;
      return { id, username, avatar };
    }),
  "POST /players/:id/report": ({ game, part, body }) => {
    // Called only for its refusal when the player does not exist.
    lordOf(game, part.id);
    if (!REPORT_REASONS.some(({ key }) => key === body.reason)) refuse("Pick a reason");
    return {};
  },
};
