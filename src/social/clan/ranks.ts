import { CLAN_RANK_INFO, ownRow } from "@/rules";

/** A rank as players read it: "⭐ Moderator". Null for one that this app doesn't know. */
export function rankName(rank: number | undefined): string | null {
  const info = ownRow(CLAN_RANK_INFO, String(rank));
  return info ? `${info.emoji} ${info.name}` : null;
}
