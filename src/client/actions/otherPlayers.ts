import { track } from "../phone/analytics";
import { act, ask, takeSnapshot } from "../server/calls";

export function blockPlayer(playerId: number): Promise<boolean> {
  return act(`/players/${playerId}/block`, undefined, "player_blocked");
}

export async function unblockPlayer(playerId: number): Promise<boolean> {
  const path = `/players/${playerId}/block`;
  return (await ask("DELETE", path, undefined, takeSnapshot("player_unblocked"))) ?? false;
}

/** `extra` names the chat line or letter that the report is about. */
export async function reportPlayer(
  playerId: number,
  reason: string,
  extra: { chatId?: number; letterId?: number } = {},
): Promise<boolean> {
  const path = `/players/${playerId}/report`;
  const about = extra.chatId != null ? "chat" : extra.letterId != null ? "letter" : "player";
  const done = await ask("POST", path, { reason, ...extra }, () => {
    track("player_reported", { reason, about });
    return true;
  });
  return done ?? false;
}
