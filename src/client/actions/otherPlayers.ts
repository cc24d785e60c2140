/*
 * Blocks, unblocks or reports another player through a server call; blocking and unblocking share
 * one path, differ in the method, and test the player's own `blocked` list in opposite ways.
 */
import type { PlayerState } from "../records/player";
import { act, ask } from "../server/calls";

const isBlocked = ({ blocked }: PlayerState, id: number) => blocked.includes(id);

export function blockPlayer(playerId: number): Promise<boolean> {
  return act(`/players/${playerId}/block`, {
    tracks: ["player_blocked"],
    grows: (me) => isBlocked(me, playerId),
  });
}

export function unblockPlayer(playerId: number): Promise<boolean> {
  return act(`/players/${playerId}/block`, {
    method: "DELETE",
    tracks: ["player_unblocked"],
    grows: (me) => !isBlocked(me, playerId),
  });
}

/** `extra` names the chat line or letter that the report is about. */
export async function reportPlayer(
  playerId: number,
  reason: string,
  extra: { chatId?: number; letterId?: number } = {},
): Promise<boolean> {
  // A chat id wins over a letter id, and 0 still counts as an id. The label is for tracking; the
  // body carries `extra` itself.
  const about = extra.chatId != null ? "chat" : extra.letterId != null ? "letter" : "player";
  const path = `/players/${playerId}/report`;
  const done = await ask("POST", path, { reason, ...extra }, () => true, {
    tracks: ["player_reported", { reason, about }],
  });
  return done ?? false;
}
