/*
 * Uses up items from the player's bag. The route looks the item up in ITEMS, and the fields found
 * there decide what happens: a teleport moves the castle, a speed-up pulls a job's end closer, a
 * shield runs longer, and the rest adds resources or brew. The checks come before takeItems, so a
 * refused request costs no item, and they count on refuse never returning.
 */
import { type ItemType, ITEMS, longerShieldOn, shieldEndsAt, speedupFits } from "@/rules";
import { type Game, type Player, now } from "../game";
import { type Routes, refuse } from "../link/http";
import { itemOf, keyOf, whole } from "../link/input";
import { floatAway } from "../trips/teleport";
import { type Queue, QUEUES, jobIn } from "./jobs";
import { mark, takeItems } from "./wealth";

const MINUTE_MS = 60_000;

/** The end of the job that a speed-up cuts, to read and to move. */
function endOfJob(player: Player, queue: Queue | "hero") {
  if (queue === "hero") {
    // The first hero with an end time is taken, so if several grow at once, the speed-up goes to
    // the one earliest in the list.
    const hero = player.heroes.find(({ evolveUntil }) => evolveUntil);
    if (!hero) return refuse("No hero is growing", 409);
    return { at: hero.evolveUntil!, move: (at: number) => void (hero.evolveUntil = at) };
  }
  const job = jobIn(player, queue);
  if (!job) return refuse("Nothing is going on there", 409);
  return { at: job.completesAt, move: (at: number) => void (job.completesAt = at) };
}

/**
 * Only the end time moves here; the job itself is finished through jobsDue once that time has
 * come. With 90 minutes left, five items of 60 minutes give ceil(90 / 60) = 2 used, and the end,
 * which would lie 30 minutes back, becomes now.
 */
function speedUp(game: Game, player: Player, item: ItemType, count: number, wanted: unknown) {
  const queue = keyOf({ ...QUEUES, hero: null }, wanted);
  const end = endOfJob(player, queue);
  if (!speedupFits(item, queue)) refuse("That speedup doesn't fit here");
  const cut = ITEMS[item].speed!.minutes * MINUTE_MS;
  // more than the job takes would be wasted
  const used = Math.min(count, Math.ceil((end.at - now(game)) / cut));
  takeItems(player, item, used);
  // no earlier than now, or a finished building would produce from before it stood
  end.move(Math.max(now(game), end.at - used * cut));
  mark(player, "speedup");
}

/**
 * One item goes per call, whatever count the request carries. The new end is worked out from the
 * old one, so the old value must still be there when shieldEndsAt reads it.
 */
function raiseShield(game: Game, player: Player, item: ItemType) {
  if (player.shieldLockUntil > now(game))
    refuse("No shield can go up so soon after a pillow fight");
  if (longerShieldOn(item, player.shieldUntil, now(game)))
    refuse("Your bubble holds that long already");
  takeItems(player, item, 1);
  player.shieldUntil = shieldEndsAt(item, player.shieldUntil, now(game));
}

export const itemActions: Routes = {
  "POST /items/use": ({ game, player, body }) => {
    const item = itemOf(body.item);
    const count = whole(body.count ?? 1, 1);
    const { speed, shieldHours, resource, brew } = ITEMS[item];
    if (item === "teleport") return floatAway(game, player, whole(body.x), whole(body.y));
    if (speed) return speedUp(game, player, item, count, body.queue);
    if (shieldHours) return raiseShield(game, player, item);
    // This must stay ahead of takeItems, or an item without any effect would be lost.
    if (!resource && !brew) refuse("That can't be used from the bag");
    takeItems(player, item, count);
    if (resource) player.resources[resource.type] += resource.amount * count;
    if (brew) player.brew += brew * count;
  },
};
