import type { ClanMember } from "@/client/records/clans";
import { CLAN_RANK_INFO, CLAN_RANKS, canSetRank, type ClanRank } from "@/rules";
import type { Variant } from "@/ui/controls/buttons";
import { rankName } from "./ranks";

/** The ranks that somebody holds, the highest first, with the strongest members in front. */
export function membersByRank(members: readonly ClanMember[]) {
  return [...CLAN_RANKS]
    .reverse()
    .map((rank) => ({
      rank,
      ...CLAN_RANK_INFO[rank],
      members: members.filter((one) => one.rank === rank).sort((a, b) => b.power - a.power),
    }))
    .filter((group) => group.members.length > 0);
}

type RankChange = { to: ClanRank; title: string; variant: Variant };

/** What a member of `myRank` can make of one of `rank`. */
export function rankChanges(myRank: number, rank: number): RankChange[] {
  return CLAN_RANKS.filter((to) => canSetRank(myRank, rank, to)).map((to) => {
    if (to === 4) return { to, title: "👑 Hand the clan over (make Leader)", variant: "purple" };
    return to > rank
      ? { to, title: `Promote to ${rankName(to)}`, variant: "go" }
      : { to, title: `Demote to ${rankName(to)}`, variant: "secondary" };
  });
}
