/*
 * Ranks players and clans on the realm's boards and serves the lists and lord cards built from
 * them. No ranking is stored: each request scores the players again, drops whoever has nothing,
 * sorts and numbers the rest. A clan scores the sum of its members on the same board. The exported
 * place lookups go through the same ranking, so a place on a card agrees with the list.
 */
import type { LordCard } from "@/client/records/lords";
import type { ClanRow, LordRow, Ranking } from "@/client/records/rankings";
import { REALM_BOARDS, type RealmBoard, biomeMasteries } from "@/rules";
import type { Clan, Game, Player } from "../game";
import { type Routes, refuse } from "../link/http";
import { whole } from "../link/input";
import { powerOf } from "../players";
import { clanOf, membersOf } from "./clanMembers";

const SHOWN_ROWS = 100;

const scoreOn = (game: Game, player: Player, board: RealmBoard) =>
  board === "power" ? powerOf(game, player) : player.backstage.feats[board];

/**
 * Equal scores still get different ranks, because the rank is the index after a stable sort.
 * Scores 50, 0, 80, 50 give rank 1 to the 80, ranks 2 and 3 to the two 50s in their old order, and
 * none to the 0.
 */
function rank<T>(entries: T[], score: (entry: T) => number) {
  return entries
    .map((entry) => ({ entry, score: score(entry) }))
    .filter((row) => row.score > 0)
    .sort((a, b) => b.score - a.score)
    .map((row, index) => ({ ...row, rank: index + 1 }));
}

const lords = (game: Game, board: RealmBoard) =>
  rank([...game.players.values()], (player) => scoreOn(game, player, board));

const clans = (game: Game, board: RealmBoard) =>
  rank([...game.clans.values()], ({ id }) =>
    membersOf(game, id).reduce((sum, member) => sum + scoreOn(game, member, board), 0),
  );

/** The player's place on a board of the realm, 0 when not on it. */
export const placeIn = (game: Game, player: Player, board: RealmBoard) =>
  lords(game, board).find(({ entry }) => entry === player)?.rank ?? 0;

/**
 * Compares by power alone and gives null, not 0 as placeIn does, for a clan without a place. The
 * match is by identity, so pass the very object held in game.clans.
 */
export const clanPlace = (game: Game, clan: Clan) =>
  clans(game, "power").find(({ entry }) => entry === clan)?.rank ?? null;

/**
 * Without a board in the query the power board is taken; a name that is not among REALM_BOARDS is
 * refused.
 */
function boardOf(query: URLSearchParams): RealmBoard {
  const board = query.get("board") ?? "power";
  return REALM_BOARDS.find((key) => key === board) ?? refuse("There is no such board");
}

function lordCard(game: Game, player: Player): LordCard {
  const clan = clanOf(game, player);
  const { id, username, avatar, castleX, castleY, buildings, heroes, research } = player;
  return {
    id,
    username,
    avatar,
    power: powerOf(game, player),
    castle: { x: castleX, y: castleY },
    clan: clan && { id: clan.id, tag: clan.tag, name: clan.name, rank: player.backstage.clanRank },
    rank: placeIn(game, player, "power"),
    total: lords(game, "power").length,
    keepLevel: buildings.keep,
    heroes: heroes.length,
    joinedAt: player.backstage.joinedAt,
    masteries: biomeMasteries(research),
  };
}

export const rankingRoutes: Routes = {
  "GET /rankings": ({ game, player, query }): Ranking<LordRow> => {
    // The list is kept whole until the rows are cut, so myRank and total also hold for a player
    // far below the shown rows.
    const rows = lords(game, boardOf(query));
    return {
      ranking: rows.slice(0, SHOWN_ROWS).map(({ entry, score, rank: place }) => ({
        playerId: entry.id,
        rank: place,
        username: entry.username,
        avatar: entry.avatar,
        score,
      })),
      myRank: rows.find(({ entry }) => entry === player)?.rank ?? null,
      total: rows.length,
    };
  },
  "GET /rankings/clans": ({ game, player, query }): Ranking<ClanRow> => {
    const rows = clans(game, boardOf(query));
    return {
      ranking: rows.slice(0, SHOWN_ROWS).map(({ entry, score, rank: place }) => ({
        clanId: entry.id,
        rank: place,
        tag: entry.tag,
        name: entry.name,
        members: membersOf(game, entry.id).length,
        score,
      })),
      myRank: rows.find(({ entry }) => entry.id === player.backstage.clanId)?.rank ?? null,
      total: rows.length,
    };
  },
  "GET /lords/:id": ({ game, part }) => {
    const lord = game.players.get(whole(part.id));
    return lord ? lordCard(game, lord) : refuse("This player is gone", 404);
  },
};
