/*
 * Runs the trade in which players adopt one another for gold. A bond is stored twice, as ownerId
 * with the buddy and as an id in the owner's owned list, and both sides must change together. The
 * gold of an adoption is shared out as candy, which waits until its holder collects it as gold.
 * The POST routes make their change first and then answer with a fresh buddy view and snapshot.
 */
import type { BuddyCard, BuddyLogEntry, BuddyView } from "@/client/records/buddies";
import { balance, buddyAdoption, buddyCap, buddyHallSlots, buddyStartPrice } from "@/rules";
import { countUp, effects, pay } from "../city/wealth";
import { type Game, HOUR_MS, type Player, newId, now } from "../game";
import { playerChanged } from "../link/changes";
import { type Call, type Routes, refuse } from "../link/http";
import { powerOf } from "../players";
import { snapshot } from "../snapshot";
import { buddiesOf, buddyHelpOf, giftsOf } from "./buddyHelp";
import { clanOf } from "./clanMembers";
import { lordOf } from "./social";

const SHOWN_BUDDIES = 30;
const KEPT_ENTRIES = 50;

/**
 * Until a first adoption sets a price, it follows the player's power. A dropped buddy keeps the
 * last price.
 */
const priceOf = (game: Game, player: Player) =>
  player.backstage.buddy.price ?? buddyStartPrice(powerOf(game, player));

function cardOf(game: Game, player: Player): BuddyCard {
  // A lock that has run out is shown as null, though the old time stays in the record.
  const { ownerId, lockedUntil } = player.backstage.buddy;
  const owner = ownerId == null ? null : game.players.get(ownerId);
  return {
    id: player.id,
    name: player.username,
    avatar: player.avatar,
    clanTag: clanOf(game, player)?.tag ?? null,
    ownerId,
    ownerName: owner?.username ?? null,
    gifts: giftsOf(player),
    price: priceOf(game, player),
    lockedUntil: lockedUntil > now(game) ? lockedUntil : null,
  };
}

const slotsOf = (game: Game, player: Player) =>
  buddyHallSlots(player.buildings.buddyHall) + effects(game, player).buddySlots;

function buddyView(game: Game, player: Player): BuddyView {
  const { log, candy } = player.backstage.buddy;
  return {
    me: cardOf(game, player),
    log,
    candy,
    buddies: buddiesOf(game, player).map((buddy) => cardOf(game, buddy)),
    slots: slotsOf(game, player),
    cap: buddyCap(player.buildings.buddyHall),
    help: buddyHelpOf(game, player),
  };
}

/**
 * The newest entry comes first, and the 51st pushes out the oldest. Math.min matters for short
 * logs: setting length to 50 on a log of 3 would stretch it with empty places.
 */
function note(game: Game, player: Player, entry: Omit<BuddyLogEntry, "id" | "at">) {
  const { log } = player.backstage.buddy;
  log.unshift({ id: newId(game), at: now(game), ...entry });
  log.length = Math.min(log.length, KEPT_ENTRIES);
  playerChanged(game, player);
}

/**
 * Clears only the owner's side of the bond; the caller must set the buddy's ownerId itself.
 */
function giveUp(owner: Player, buddy: Player) {
  const { buddy: book } = owner.backstage;
  book.owned = book.owned.filter((id) => id !== buddy.id);
}

/**
 * All these checks come before the payment, so a refused adoption costs nothing. The payment in
 * turn comes before takeIn, which replaces the price.
 */
function adopt(game: Game, player: Player, buddy: Player) {
  const { buddy: paper } = buddy.backstage;
  if (buddy === player) refuse("You can't adopt yourself");
  if (paper.ownerId === player.id) refuse("They are your buddy already", 409);
  if (paper.lockedUntil > now(game)) refuse("They are resting after an adoption", 409);
  if (player.backstage.buddy.owned.length >= slotsOf(game, player)) refuse("No buddy slot is free");

  pay(player, { gold: priceOf(game, buddy) });
  takeIn(game, player, buddy);
}

/** A buddy moves in with who has paid the price, which is shared out. */
export function takeIn(game: Game, player: Player, buddy: Player) {
  // Price, paid and ownerId are all read here before they are overwritten below, since the split
  // depends on the old values.
  const { buddy: paper } = buddy.backstage;
  const price = priceOf(game, buddy);
  const split = buddyAdoption(price, paper.paid, paper.ownerId != null);
  // NaN stands in for a missing owner and matches no player id, so the block below is skipped for
  // a buddy who was free.
  const owner = game.players.get(paper.ownerId ?? NaN);
  if (owner) {
    countUp(game, owner);
    giveUp(owner, buddy);
    const { refund, profit } = split;
    // The former owner's share goes to candy, not straight to gold, so it has to be collected.
    owner.backstage.buddy.candy += refund + profit;
    const [buddyName, otherName] = [buddy.username, player.username];
    note(game, owner, { kind: "lost", buddyName, otherName, refund, profit });
  }
  paper.candy += split.cut;
  // What was paid now becomes the base for the split at the next adoption, and split.next becomes
  // the price that the next adopter pays.
  Object.assign(paper, { ownerId: player.id, paid: price, price: split.next });
  paper.lockedUntil = now(game) + balance().buddies.lockHours * HOUR_MS;
  player.backstage.buddy.owned.push(buddy.id);
  note(game, buddy, { kind: "adoptedMe", otherName: player.username, profit: split.cut });
  note(game, player, { kind: "adopted", buddyName: buddy.username });
}

function drop(game: Game, player: Player, buddy: Player) {
  const { buddy: paper } = buddy.backstage;
  if (paper.ownerId !== player.id) refuse("They are not your buddy", 409);
  // Worked out before paid is set to 0 below. If dropRefund were 0.5, a buddy bought for 333 would
  // bring back 166.5, rounded to 167. Unlike the shares of an adoption, this is gold at once.
  const refund = Math.round(paper.paid * balance().buddies.dropRefund);
  giveUp(player, buddy);
  player.resources.gold += refund;
  Object.assign(paper, { ownerId: null, paid: 0 });
  note(game, player, { kind: "dropped", buddyName: buddy.username, refund });
}

/**
 * Takes all the candy at a rate of one gold each; an empty store is refused rather than answered
 * with nothing gained.
 */
function collect(player: Player) {
  const { buddy } = player.backstage;
  if (!buddy.candy) refuse("There is no buddy candy to collect", 409);
  player.resources.gold += buddy.candy;
  buddy.candy = 0;
}

/** Players whom this one can adopt, by name or by price, cheapest first. */
function search(game: Game, player: Player, query: URLSearchParams) {
  // Without a name the search text is empty, which every username includes; without bounds the
  // range is 0 to Infinity. A bound that isn't a number becomes NaN, and then nobody matches.
  const name = (query.get("name") ?? "").trim().toLowerCase();
  const least = Number(query.get("min") ?? 0);
  const most = Number(query.get("max") ?? Infinity);
  const { owned } = player.backstage.buddy;
  // Buddies of other owners stay in, as they can be adopted away, and so do locked ones, whose
  // cards show the time. Sorting comes before the cut, so the 30 cheapest remain.
  return [...game.players.values()]
    .filter((lord) => lord !== player && !owned.includes(lord.id))
    .filter((lord) => lord.username.toLowerCase().includes(name))
    .filter((lord) => priceOf(game, lord) >= least && priceOf(game, lord) <= most)
    .sort((a, b) => priceOf(game, a) - priceOf(game, b))
    .slice(0, SHOWN_BUDDIES)
    .map((lord) => cardOf(game, lord));
}

/**
 * Yields a function instead of the answer, so view and snapshot are built when that function is
 * called.
 */
const withState =
  ({ game, player }: Call) =>
  () => ({ buddies: buddyView(game, player), state: snapshot(game, player) });

export const buddyRoutes: Routes = {
  "GET /buddies": ({ game, player }) => buddyView(game, player),
  "GET /buddies/search": ({ game, player, query }) => search(game, player, query),
  "GET /buddies/lord/:id": ({ game, part }) => {
    const lord = lordOf(game, part.id);
    const buddies = buddiesOf(game, lord);
    // Adds up today's prices, not what the lord once paid; without buddies it is 0.
    const value = buddies.reduce((sum, buddy) => sum + priceOf(game, buddy), 0);
    return { buddies: buddies.length, value, card: cardOf(game, lord) };
  },
  "POST /buddies/collect": (call) => {
    collect(call.player);
    return withState(call);
  },
  "POST /buddies/drop": (call) => {
    drop(call.game, call.player, lordOf(call.game, call.body.buddyId));
    return withState(call);
  },
  "POST /buddies/adopt": (call) => {
    adopt(call.game, call.player, lordOf(call.game, call.body.buddyId));
    return withState(call);
  },
};
