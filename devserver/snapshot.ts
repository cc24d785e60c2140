/*
 * Turns a player's server-side record into the state that the app receives. snapshot drops the
 * backstage part, keeps the other fields and adds values worked out afresh on each call: account
 * flags, shop counters, trips, guests and clan. Nothing here writes to the game, so a handler that
 * changes something calls snapshot afterwards to send the new state. The small helpers each shape
 * one nested part of the result.
 */
import type { Guest, PlayerState } from "@/client/records/player";
import {
  type Biome,
  biomeAt,
  brewCap,
  brewPerHour,
  chestOpensToday,
  clanCan,
  clanPacksToday,
  dayKey,
  freeChestReadyAt,
  heroShopToday,
  keyChestBoostToday,
  keyChestFreeToday,
  reportListed,
  seasonRunningAt,
} from "@/rules";
import { freeHeals } from "./city/hospital";
import { effects, heroFx } from "./city/wealth";
import { type Game, type Player, type Trip, now } from "./game";
import { powerOf } from "./players";
import { questProgress } from "./quests/events";
import { clanOf } from "./social/clanMembers";
import { unreadFrom } from "./social/letterBox";
import { shownTrip } from "./trips/shownTrip";
import { attacksOn, bedsIn, guestsOf, tripsOf } from "./trips/tripLists";

function accountOf({ backstage }: Player): PlayerState["account"] {
  // The password leaves here only as a yes or no, and so do the google and apple logins. A
  // password alone doesn't end guest status: that takes an email, google or apple.
  const { email, google, apple, password, notify, freeRename } = backstage.login;
  return {
    guest: !email && !google && !apple,
    email: email ?? null,
    google: google != null,
    apple: apple != null,
    hasPassword: password != null,
    notify,
    freeRename,
  };
}

function clanSummary(game: Game, player: Player): PlayerState["clan"] {
  const clan = clanOf(game, player);
  if (!clan) return null;
  const { id, version, tag, name, requests } = clan;
  // The rank lies with the player, not with the clan. Who may not manage gets 0 requests, even
  // when some are waiting.
  const { chests, clanRank } = player.backstage;
  return {
    id,
    version,
    tag,
    name,
    chests: chests.length,
    requests: clanCan.manage(clanRank) ? requests.size : 0,
    rank: clanRank,
  };
}

/**
 * A time of arrival exists only on the way out; in any other phase phaseEndsAt marks the end of
 * something else, so the guest gets null.
 */
function guestView(game: Game, trip: Trip): Guest {
  return {
    marchId: trip.id,
    username: trip.playerName,
    avatar: game.players.get(trip.playerId)!.avatar,
    troops: trip.troops,
    arrivesAt: trip.phase === "outbound" ? trip.phaseEndsAt : null,
  };
}

function homeBiome({ biomeSeed }: Game, { castleX, castleY }: Player): Biome {
  const biome = biomeAt(castleX, castleY, biomeSeed);
  // no Playhouse stands in the Lava Core
  return biome === "lava" ? "grass" : biome;
}

/** What the player did in the shop today. */
function shopNotes({ backstage }: Player, time: number) {
  // One day key serves all the counters, so they can't disagree around midnight. While no season
  // runs, the key chest's free opening and boost are both off, whatever the day's record says.
  const { day } = backstage;
  const today = dayKey(time);
  const open = seasonRunningAt(time);
  return {
    chestOpens: chestOpensToday(day, today),
    freeChestAt: freeChestReadyAt(day, today),
    keyChestsOpen: open,
    keyChestFree: open && keyChestFreeToday(day, today),
    keyChestBoost: open && keyChestBoostToday(day, today),
    heroShop: heroShopToday(day, today),
    clanPacksToday: clanPacksToday(day, today),
  };
}

/** The player's whole state as the app gets it, stamped with the moment it was made. */
export function snapshot(game: Game, player: Player): PlayerState {
  // The login data sits in backstage, so it must be split off before the spread below. The kept
  // fields are spread first; a computed field of the same name replaces them.
  const { backstage, ...kept } = player;
  const time = now(game);
  const fx = effects(game, player);
  const trips = tripsOf(game, player);
  // A teleport trip is shown on its own and left out of the marches. Without one, balloon is
  // undefined, which equals no trip, so all trips stay marches.
  const balloon = trips.find(({ kind }) => kind === "teleport");
  return {
    ...kept,
    serverTime: time,
    power: powerOf(game, player),
    account: accountOf(player),
    homeBiome: homeBiome(game, player),
    mapTheme: "normal",
    city: player.little.map(({ type }) => type),
    heroFx: heroFx(game, player),
    freeHeal: freeHeals(game, player),
    helperRoom: bedsIn(game, player),
    guests: guestsOf(game, player).map((trip) => guestView(game, trip)),
    brewCap: brewCap(fx),
    brewPerHour: brewPerHour(fx),
    gameSpeed: game.speed,
    marches: trips.filter((trip) => trip !== balloon).map(shownTrip),
    incoming: attacksOn(game, player).map(shownTrip),
    teleport: balloon ? shownTrip(balloon) : null,
    ...questProgress(game, player),
    ...shopNotes(player, time),
    packs: {},
    clan: clanSummary(game, player),
    unreadLetters: unreadFrom(game, player).length,
    unreadReports: backstage.reports.filter(({ read, body }) => !read && reportListed(body)).length,
  };
}
