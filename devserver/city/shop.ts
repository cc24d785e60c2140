/*
 * Sells items, hero stickers, clan packs and chests. Daily limits, free turns and rising prices
 * hang on the notes in backstage.day, which today renews when the date key changes, so each
 * function fetches them through it before reading a count. Payment comes before the goods are
 * handed out. Chest routes answer with the reward next to a fresh snapshot.
 */
import {
  CHESTS,
  CLAN_PACKS,
  type ChestKey,
  HEROES,
  type HeroKey,
  type ItemType,
  KEY_CHEST_BOOST,
  KEY_CHEST_COST,
  type KeyChestSize,
  SHOP_MAX_BATCH,
  SHOP_PRICES,
  allSeasons,
  balance,
  boostReward,
  chestLimit,
  chestPrice,
  dayKey,
  heroCoinFor,
  heroShopOffer,
  keyChestsForDay,
  rollChest,
  rollKeyChest,
  rollKeyChestTokens,
  seasonEvent,
  seasonRunningAt,
  swapPays,
} from "@/rules";
import { type Game, HOUR_MS, type Player, now } from "../game";
import { type Routes, refuse } from "../link/http";
import { itemOf, keyOf, whole } from "../link/input";
import { newDay } from "../players";
import { addPoints } from "../quests/scoring";
import { snapshot } from "../snapshot";
import { addChest } from "../social/clanChests";
import { clanOf, membersOf } from "../social/clanMembers";
import { addItems, grant, mark, pay, takeItems } from "./wealth";

/** What the player did today; yesterday's notes are thrown away. */
function today(game: Game, { backstage }: Player) {
  // A new day replaces the whole object, so a reference taken before this call may point to
  // yesterday's notes. Take the result and keep it for the rest of the request.
  if (backstage.day.day !== dayKey(now(game))) backstage.day = newDay(game);
  return backstage.day;
}

function buy(player: Player, item: ItemType, count: number) {
  // A missing price and a price of 0 are both refused, so nothing can be had for free by this
  // route.
  const price = SHOP_PRICES[item];
  if (!price) return refuse("That's not for sale");
  pay(player, { gems: price * count });
  addItems(player.items, { [item]: count });
}

function buyStickers(game: Game, player: Player, hero: HeroKey) {
  const { bought } = today(game, player);
  const coin = heroCoinFor(hero);
  if (!coin) return refuse("There are no stickers of this hero");
  // The offer depends on how many times this hero's stickers were bought today, starting from 0.
  // The count goes up only after takeItems has succeeded, so a refused purchase doesn't move the
  // player on to the next offer.
  const { price, stickers } = heroShopOffer(bought[hero] ?? 0);
  takeItems(player, coin, price);
  addItems(player.items, { [HEROES[hero].shard]: stickers });
  bought[hero] = (bought[hero] ?? 0) + 1;
}

/** A milk party: every clan mate finds a chest with the milk in the Clan House. */
function buyClanPack(game: Game, player: Player, id: unknown) {
  const clan = clanOf(game, player);
  if (!clan) return refuse("Join a clan first");
  const pack = CLAN_PACKS.find((row) => row.id === id);
  if (!pack) return refuse("There is no such pack");
  const { packs } = today(game, player);
  // Each pack can be given once a day per player, but different packs don't block each other. The
  // id is noted after paying, so a player short of gems can try again the same day.
  if (packs.includes(pack.id)) refuse("You have given this party today already", 409);
  pay(player, { gems: pack.gems });
  packs.push(pack.id);
  for (const member of membersOf(game, clan.id)) {
    addChest(game, member, { level: 1, pack: pack.name, from: player.username });
  }
}

function openChest(game: Game, player: Player, chest: ChestKey) {
  const day = today(game, player);
  // Opens so far today, without this one. With a limit of 3, the values 0, 1 and 2 pass and the
  // fourth try is refused. Price and roll both get this same number, so they must use it rather
  // than the raised count.
  const opens = day.opens[chest] ?? 0;
  if (opens >= chestLimit(chest)) refuse("That's all for today", 409);
  if (chest === "toyBox") {
    if (day.freeAt > now(game)) refuse("The next free chest isn't ready yet", 409);
    day.freeAt = now(game) + balance().shop.freeChestHours * HOUR_MS;
  }
  // The currency is chosen by key: what swapPays names for this chest on this day, otherwise gems.
  pay(player, {
    [swapPays(chest, day.day) ?? "gems"]: chestPrice(chest, opens),
  });
  day.opens[chest] = opens + 1;
  const reward = rollChest(chest, player.buildings.keep, game.random, opens, day.day);
  grant(player, reward);
  mark(player, "chest");
  return reward;
}

function openKeyChest(game: Game, player: Player, size: KeyChestSize) {
  const time = now(game);
  if (!seasonRunningAt(time)) refuse("Key chests come with the next season");
  const day = today(game, player);
  // The first medium chest of a day is free and never boosted; the boost goes to the first paid
  // chest of any size. Opening three medium ones gives a free plain one, a paid boosted one, then
  // a paid plain one.
  const free = size === "medium" && !day.keyFree;
  const boosted = !free && !day.keyBoost;
  // Keys are taken before the flags are set, so a player without enough keys keeps the day's
  // boost.
  if (!free) takeItems(player, "eventKey", KEY_CHEST_COST[size]);
  if (free) day.keyFree = true;
  if (boosted) day.keyBoost = true;
  const theme = keyChestsForDay(day.day)[size];
  const rolled = rollKeyChest(theme, size, player.buildings.keep, game.random);
  const reward = boosted ? boostReward(rolled, KEY_CHEST_BOOST) : rolled;
  grant(player, reward);
  // The start belongs to a season and the end doesn't, so at the very moment one ends and another
  // begins only the new one counts. Seasons that overlap each get their own roll and their own
  // points.
  const seasonTokens = allSeasons()
    .filter(({ startsAt, endsAt }) => startsAt <= time && time < endsAt)
    .map((season) => {
      const tokens = rollKeyChestTokens(size, game.random);
      addPoints(player, seasonEvent(season).id, tokens);
      return { season: season.id, tokens };
    });
  return { reward, seasonTokens };
}

export const shopRoutes: Routes = {
  "POST /shop/buy": ({ player, body }) =>
    buy(player, itemOf(body.item), whole(body.count, 1, SHOP_MAX_BATCH)),
  "POST /shop/hero-stickers": ({ game, player, body }) =>
    buyStickers(game, player, keyOf(HEROES, body.hero)),
  "POST /shop/clan-pack": ({ game, player, body }) => buyClanPack(game, player, body.pack),
  "POST /shop/chest": ({ game, player, body }) => {
    const reward = openChest(game, player, keyOf(CHESTS, body.chest));
    // The reward is settled by now, but the snapshot is taken only when the returned function is
    // called.
    return () => ({ state: snapshot(game, player), reward });
  },
  "POST /shop/key-chest": ({ game, player, body }) => {
    const opened = openKeyChest(game, player, keyOf(KEY_CHEST_COST, body.size));
    return () => ({ state: snapshot(game, player), ...opened });
  },
};
