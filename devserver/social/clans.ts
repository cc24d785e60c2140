/*
 * Answers the app's clan requests: search, cards, founding, joining, leaving, the deeds of higher
 * ranks and the opening of chests. Membership is stored with the players, as clanId and clanRank,
 * so a clan's members are found by going through all players. Rank 4 is the Leader, and a clan
 * lives only as long as it has members. Changes go through clanChanged, which raises the version
 * and tells the members' apps.
 */
import type { ClanMember, ClanView } from "@/client/records/clans";
import {
  CLAN_DESCRIPTION_MAX,
  CLAN_MAX_MEMBERS,
  CLAN_NAME_MAX,
  CLAN_NAME_MIN,
  CLAN_PACKS,
  CLAN_TAG_MAX,
  CLAN_TAG_MIN,
  type ClanRank,
  WORLD_SIZE,
  canKick,
  canSetRank,
  clanCan,
  clanChestCap,
  cleanText,
  isBadName,
  rollClanChest,
} from "@/rules";
import { addItems, addResources } from "../city/wealth";
import { type Clan, type Game, type Player, newId } from "../game";
import { connectionsOf, playerChanged } from "../link/changes";
import { type Body, type Routes, refuse } from "../link/http";
import { flag, ids, text, whole, words } from "../link/input";
import { answerRequest } from "../neighbours/answers";
import { powerOf } from "../players";
import { quitGuarding } from "../trips/clanHelp";
import { quitRallies } from "../trips/rallies";
import { addMember, clanChanged, clanOf, membersOf } from "./clanMembers";
import { clanPlace } from "./rankings";

const SHOWN_CLANS = 50;

/**
 * Bots have no connection, so their id decides: 42 is online, 43 is not. A real player is online
 * if connectionsOf yields at least one connection. Places are null unless the caller allows them.
 */
function memberView(game: Game, member: Player, showPlace: boolean): ClanMember {
  const { id, username, avatar, backstage, castleX, castleY, buildings } = member;
  return {
    id,
    username,
    avatar,
    rank: backstage.clanRank,
    power: powerOf(game, member),
    online: backstage.bot ? id % 2 === 0 : !connectionsOf(game, id).next().done,
    x: showPlace ? castleX : null,
    y: showPlace ? castleY : null,
    keepLevel: buildings.keep,
  };
}

/** A clan as a row of the search. */
function clanRow(game: Game, clan: Clan, viewer: Player): ClanView {
  // Needs at least one member, since the first one is named as leader; leaveClan deletes a clan
  // that has become empty.
  const members = membersOf(game, clan.id);
  return {
    id: clan.id,
    tag: clan.tag,
    name: clan.name,
    description: clan.description,
    public: clan.public,
    leader: members[0].username,
    members: members.length,
    power: members.reduce((sum, member) => sum + powerOf(game, member), 0),
    requested: clan.requests.has(viewer.id),
  };
}

/** A clan's card; the viewer's own clan comes with all that only members know. */
function clanView(game: Game, clan: Clan, viewer: Player): ClanView {
  // The viewer's rank counts only in the viewer's own clan, so it opens nothing on another clan's
  // card.
  const own = viewer.backstage.clanId === clan.id;
  const { clanRank, chests } = viewer.backstage;
  const showPlaces = own && clanCan.seeMembers(clanRank);
  const card = {
    ...clanRow(game, clan, viewer),
    rank: clanPlace(game, clan),
    memberList: membersOf(game, clan.id).map((member) => memberView(game, member, showPlaces)),
  };
  if (!own) return card;
  // Lower ranks get an empty list rather than a refusal, so the card keeps its shape. The chests
  // further down are the viewer's, not those of the whole clan.
  const requests = clanCan.manage(clanRank) ? [...clan.requests] : [];
  return {
    ...card,
    myRank: clanRank,
    requests: requests.map((id) => {
      const lord = game.players.get(id)!;
      return { id, username: lord.username, avatar: lord.avatar, power: powerOf(game, lord) };
    }),
    chests,
    chestCap: clanChestCap(viewer.buildings.clanHall),
    hiveX: clan.hive?.x ?? null,
    hiveY: clan.hive?.y ?? null,
  };
}

/**
 * Checks a clan's form for founding and for later edits. An edit passes the clan itself, so that
 * its present name and tag don't count as taken.
 */
function formOf(game: Game, body: Body, clan?: Clan) {
  const name = text(body.name, CLAN_NAME_MAX);
  // Put in capitals before the checks, so "ab1" is accepted as "AB1" and clashes with an existing
  // "AB1". Names keep their case and are only compared without it.
  const tag = text(body.tag, CLAN_TAG_MAX).toUpperCase();
  const description = words(body.description).trim();
  if (name.length < CLAN_NAME_MIN) refuse("This name is too short");
  if (tag.length < CLAN_TAG_MIN || !/^[A-Z0-9]+$/.test(tag)) refuse("This tag doesn't work");
  if (description.length > CLAN_DESCRIPTION_MAX) refuse("The description is too long");
  if (isBadName(name) || isBadName(tag)) refuse("Please pick a friendlier name");
  for (const other of game.clans.values()) {
    if (other === clan) continue;
    if (other.name.toLowerCase() === name.toLowerCase()) refuse("This name is taken", 409);
    if (other.tag === tag) refuse("This tag is taken", 409);
  }
  // A form that leaves out public makes the clan public, on an edit too.
  return { name, tag, description: cleanText(description), public: flag(body.public ?? true) };
}

type ClanForm = Pick<Clan, "name" | "tag" | "description" | "public">;

/**
 * Doesn't check whether the founder is in a clan already; the caller must.
 */
export function foundClan(game: Game, founder: Player, form: ClanForm): Clan {
  const clan: Clan = { id: newId(game), version: 0, ...form, requests: new Set(), hive: null };
  // Stored before the founder joins, because clanOf looks up a member's clan in this map.
  // addMember then lifts the version from 0 to 1.
  game.clans.set(clan.id, clan);
  addMember(game, clan, founder, 4);
  return clan;
}

/**
 * Asking a second time withdraws the request. That is tried before the count of members, so a
 * request to a full clan can still be taken back.
 */
function join(game: Game, player: Player, clan: Clan) {
  if (clanOf(game, player)) refuse("Leave your clan first");
  if (clan.requests.delete(player.id)) {
    clanChanged(game, clan);
    return { result: "cancelled" };
  }
  if (membersOf(game, clan.id).length >= CLAN_MAX_MEMBERS) refuse("This clan is full", 409);
  if (clan.public) {
    addMember(game, clan, player);
    return { result: "joined" };
  }
  clan.requests.add(player.id);
  clanChanged(game, clan);
  // Comes after the request is stored, as the delayed answer lets the player in only if it is
  // still there.
  answerRequest(game, clan, player);
  return { result: "requested" };
}

/**
 * Also used for kicks. Rallies and guarding are ended while the player still belongs to the clan.
 */
export function leaveClan(game: Game, player: Player) {
  const clan = clanOf(game, player);
  if (!clan) return;
  quitRallies(game, player);
  quitGuarding(game, player);
  // Read before the rank is reset, or the lead would never be passed on.
  const wasLeader = player.backstage.clanRank === 4;
  player.backstage.clanId = null;
  player.backstage.clanRank = 1;
  // The leaver needs a separate notice, since clanChanged reaches only those who are still
  // members.
  playerChanged(game, player);
  // With clanId cleared, the leaver is no longer listed. The first one left has the highest rank,
  // and among equals joined the realm first; that one inherits the lead.
  const [next] = membersOf(game, clan.id);
  if (!next) game.clans.delete(clan.id);
  else if (wasLeader) next.backstage.clanRank = 4;
  clanChanged(game, clan);
}

/**
 * Yields the player's clan only if the rank passes the given test; otherwise refuse ends the call,
 * so the actions below can use the result unchecked.
 */
function myClan(game: Game, player: Player, may: (rank: number) => boolean): Clan {
  const clan = clanOf(game, player) ?? refuse("You are in no clan");
  if (!may(player.backstage.clanRank)) refuse("Your rank doesn't allow that", 403);
  return clan;
}

/**
 * An unknown id and a player of another clan get the same refusal, so ranks and kicks can't reach
 * outside the clan.
 */
function mateOf(game: Game, clan: Clan, id: unknown): Player {
  const mate = game.players.get(whole(id));
  return mate?.backstage.clanId === clan.id ? mate : refuse("They have left the clan");
}

/** What members do to their clan; each yields the clan that it changed. */
const clanActions: Record<string, (game: Game, player: Player, body: Body) => Clan> = {
  // Like the other actions here, it leaves the final clanChanged to the route. Coordinates must be
  // whole numbers from 0 to WORLD_SIZE - 1.
  hive(game, player, { x, y }) {
    const clan = myClan(game, player, clanCan.lead);
    clan.hive = { x: whole(x, 0, WORLD_SIZE - 1), y: whole(y, 0, WORLD_SIZE - 1) };
    return clan;
  },
  settings(game, player, body) {
    const clan = myClan(game, player, clanCan.settings);
    // The form is checked in full before the clan is touched. Assigning into the same object keeps
    // its id, requests and hive.
    return Object.assign(clan, formOf(game, body, clan));
  },
  requests(game, player, { playerId, accept }) {
    const clan = myClan(game, player, clanCan.manage);
    const asking = game.players.get(whole(playerId));
    // The request may be gone by now: withdrawn, answered by another member, or dropped when the
    // player joined some clan.
    if (!asking || !clan.requests.has(asking.id)) return refuse("They don't ask any more", 409);
    if (flag(accept)) {
      if (membersOf(game, clan.id).length >= CLAN_MAX_MEMBERS) refuse("Your clan is full", 409);
      addMember(game, clan, asking);
    }
    // This serves the refusal; on acceptance addMember has already removed the request.
    clan.requests.delete(asking.id);
    return clan;
  },
  rank(game, player, { playerId, rank }) {
    const clan = myClan(game, player, clanCan.manage);
    const mate = mateOf(game, clan, playerId);
    // Rank 4 is within the range, so the lead is handed over through this action as well.
    const to = whole(rank, 1, 4) as ClanRank;
    if (!canSetRank(player.backstage.clanRank, mate.backstage.clanRank, to)) {
      refuse("Your rank doesn't allow that", 403);
    }
    mate.backstage.clanRank = to;
    // a clan has one Leader
    if (to === 4) player.backstage.clanRank = 3;
    return clan;
  },
  kick(game, player, { playerId }) {
    const clan = myClan(game, player, clanCan.manage);
    const mate = mateOf(game, clan, playerId);
    if (!canKick(player.backstage.clanRank, mate.backstage.clanRank)) {
      refuse("Your rank doesn't allow that", 403);
    }
    leaveClan(game, mate);
    return clan;
  },
};

function openChests(game: Game, player: Player, wanted: unknown) {
  const { backstage } = player;
  // Only chests that the player holds are opened: unknown ids are passed over, and an id sent
  // twice still opens its chest once.
  const chosen = wanted === "all" ? backstage.chests.map(({ id }) => id) : ids(wanted);
  const chests = backstage.chests.filter(({ id }) => chosen.includes(id));
  if (!chests.length) refuse("These chests are open already", 409);
  // Taken out before the rewards are given, so a repeated request finds nothing left and is
  // refused.
  backstage.chests = backstage.chests.filter((chest) => !chests.includes(chest));
  const opened = chests.map(({ id, level, pack }) => {
    // A chest from a pack holds that pack's fixed items. Without a known pack, the contents are
    // drawn by the chest's level.
    const gift = CLAN_PACKS.find(({ name }) => name === pack);
    const reward = gift
      ? { items: gift.items, resources: {}, gems: 0 }
      : rollClanChest(level, game.random);
    return { id, reward };
  });
  for (const { reward } of opened) {
    addItems(player.items, reward.items);
    addResources(player, { ...reward.resources, gems: reward.gems });
  }
  playerChanged(game, player);
  return { opened };
}

const clanWith = (game: Game, id: unknown): Clan =>
  game.clans.get(whole(id)) ?? refuse("This clan is gone", 404);

export const clanRoutes: Routes = {
  "GET /clan": ({ game, player }) => {
    // A player without a clan gets null, not an error.
    const clan = clanOf(game, player);
    return clan && clanView(game, clan, player);
  },
  "GET /clans": ({ game, player, query }) => {
    // Name and tag are joined into one text, so either can match; an empty search finds all clans.
    // Power is needed for the order, so each match becomes a row before the 50 strongest are kept.
    const search = (query.get("search") ?? "").trim().toLowerCase();
    return [...game.clans.values()]
      .filter(({ name, tag }) => `${name} ${tag}`.toLowerCase().includes(search))
      .map((clan) => clanRow(game, clan, player))
      .sort((a, b) => b.power - a.power)
      .slice(0, SHOWN_CLANS);
  },
  "GET /clans/:id": ({ game, player, part }) => clanView(game, clanWith(game, part.id), player),
  "POST /clans": ({ game, player, body }) => {
    if (clanOf(game, player)) refuse("Leave your clan first");
    return clanView(game, foundClan(game, player, formOf(game, body)), player);
  },
  "POST /clans/:id/join": ({ game, player, part }) => join(game, player, clanWith(game, part.id)),
  "POST /clan/leave": ({ game, player }) => {
    leaveClan(game, player);
    return {};
  },
  "POST /clan/chests/open": ({ game, player, body }) => openChests(game, player, body.ids),
  "POST /clan/:action": ({ game, player, part, body }) => {
    // Only the object's own entries count as actions. A plain lookup of "toString" would find an
    // inherited function and call it.
    const act = Object.hasOwn(clanActions, part.action) && clanActions[part.action];
    if (!act) return refuse("There is no such thing to do", 404);
    const clan = act(game, player, body);
    clanChanged(game, clan);
    return clanView(game, clan, player);
  },
};
