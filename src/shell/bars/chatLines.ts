import type { ChatMessage } from "@/client/records/talk";

/** The last lines of a room that the player wants to hear of. */
export function lastLines(room: ChatMessage[], blocked: number[] = []): ChatMessage[] {
  return room.filter(({ playerId }) => !blocked.includes(playerId)).slice(-2);
}

/** Who speaks, as it stands before a line. In the clan's own room the tag says nothing. */
export function speaker({ username, clanTag }: ChatMessage, inClan: boolean): string {
  return clanTag && !inClan ? `[${clanTag}] ${username}: ` : `${username}: `;
}
