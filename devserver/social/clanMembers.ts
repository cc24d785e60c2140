import type { ClanRank } from "@/rules";
import type { Clan, Game, Player } from "../game";
import { playerChanged } from "../link/changes";

/** Members by rank, the Leader first; within a rank whoever joined the realm first. */
export const membersOf = (game: Game, clanId: number): Player[] =>
  [...game.players.values()]
    .filter(({ backstage }) => backstage.clanId === clanId)
    .sort((a, b) => b.backstage.clanRank - a.backstage.clanRank);

export const clanOf = (game: Game, { backstage }: Player): Clan | null =>
  backstage.clanId == null ? null : game.clans.get(backstage.clanId)!;

/** A new version makes every member's app load the clan again. */
export function clanChanged(game: Game, clan: Clan) {
  clan.version += 1;
  for (const member of membersOf(game, clan.id)) playerChanged(game, member);
}

export function addMember(game: Game, clan: Clan, player: Player, rank: ClanRank = 1) {
  player.backstage.clanId = clan.id;
  player.backstage.clanRank = rank;
  forgetRequests(game, player);
  clanChanged(game, clan);
}

/** The player asks to join nowhere any more. */
export function forgetRequests(game: Game, { id }: Player) {
  for (const clan of game.clans.values()) if (clan.requests.delete(id)) clanChanged(game, clan);
}
