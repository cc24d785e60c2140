/*
 * Keeps the chat of all rooms in the one list game.chat, where clanId tells a clan's line from a
 * realm line, which has null. New lines are stored first and then pushed to their readers.
 */
import type { ChatMessage } from "@/client/records/talk";
import { cleanText } from "@/rules";
import { type Game, type Player, newId, now } from "../game";
import { pushTo } from "../link/changes";
import { clanOf, membersOf } from "./clanMembers";

const KEPT_LINES = 1000;

/** Writes a line into the realm's room or the writer's clan room, and pushes it to the room. */
export function say(
  game: Game,
  player: Player,
  text: string,
  room: "realm" | "clan",
  reportId?: number,
): ChatMessage {
  // For room "clan" the writer must be in a clan.
  const clan = clanOf(game, player);
  const line: ChatMessage = {
    id: newId(game),
    playerId: player.id,
    username: player.username,
    avatar: player.avatar,
    clanTag: clan?.tag ?? null,
    clanId: room === "clan" ? clan!.id : null,
    ruler: game.crib.ruler?.playerId === player.id,
    text: cleanText(text),
    reportId: reportId ?? null,
    createdAt: now(game),
  };
  game.chat.push(line);
  // One line is added per call, so dropping one holds the limit of 1000, which all rooms share.
  if (game.chat.length > KEPT_LINES) game.chat.shift();
  const readers = room === "clan" ? membersOf(game, clan!.id) : game.players.values();
  // The writer is among the readers and gets the line too.
  for (const reader of readers) if (!reader.backstage.bot) pushTo(game, reader.id, "chat", line);
  return line;
}

/** Takes lines out of their rooms. */
export function unsay(game: Game, gone: ChatMessage[]) {
  // Compares by identity, so gone must hold the very objects from game.chat, not copies.
  game.chat = game.chat.filter((line) => !gone.includes(line));
  for (const connection of game.connections) {
    for (const line of gone) connection.send("chatRemoved", line.id);
  }
}

export const linesOf = (game: Game, player: Player) =>
  game.chat.filter(({ playerId }) => playerId === player.id);
