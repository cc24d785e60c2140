import { track } from "../phone/analytics";
import { act, ask, takeSnapshot } from "../server/calls";

export function blockPlayer(playerId: number): Promise<boolean> {
  return act(`/players/${playerId}/block`, undefined, "player_blocked");
}

export async function unblockPlayer(playerId: number): Promise<boolean> {
  const path = `/players/${playerId}/block`;
  const done = (await ask("DELETE", path, undefined, takeSnapshot)) ?? false;
  if (done) track("player_unblocked");
  return done;
}

/** `extra` names the chat line or letter that the report is about. */
export async function reportPlayer(
  playerId: number,
  reason: string,
  extra: { chatId?: number; letterId?: number } = {},
): Promise<boolean> {
  const path = `/players/${playerId}/report`;
  const done = (await ask("POST", path, { reason, ...extra }, () => true)) ?? false;
  const about = extra.chatId != null ? "chat" : extra.letterId != null ? "letter" : "player";
  if (done) track("player_reported", { reason, about });
  return done;
}
