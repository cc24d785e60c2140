/*
 * Holds the stock of a player: resources, milk, items, avatars, troops and marks, and the ways to
 * add to them or take from them. Resources and brew are stored as an amount with the time it was
 * counted, and countUp brings both up to now; the other functions work on the stored amounts as
 * they are. Takers of resources, milk and items refuse before changing anything.
 */
import {
  type Effects,
  type Resources,
  type Reward,
  type Troops,
  ITEMS,
  RESOURCE_TYPES,
  TROOP_TYPES,
  brewCap,
  brewPerHour,
  buddyFx,
  canAfford,
  currentBrew,
  currentResources,
  heroTeamEffects,
  production,
  researchEffects,
} from "@/rules";
import { type Game, type Player, now } from "../game";
import { refuse } from "../link/http";
import { buddyHelpOf } from "../social/buddyHelp";

/** What heroes and buddies add to the player's lasting bonuses. */
export const heroFx = (game: Game, player: Player) => ({
  ...heroTeamEffects(player.heroes),
  ...buddyFx(buddyHelpOf(game, player)),
});

export const effects = (game: Game, player: Player): Effects =>
  researchEffects(player.research, player.little, heroFx(game, player));

/** Counts what was produced and brewed since the last time. Call it before bonuses change. */
export function countUp(game: Game, player: Player) {
  // One reading of the clock serves both counts, and both times are set to it, so the next call
  // starts where this one stopped and no stretch is paid twice. The bonuses in force now are
  // applied to the whole stretch since the last count, which is why it must run before they
  // change.
  const time = now(game);
  const fx = effects(game, player);
  const made = production(player.buildings, fx);
  player.resources = currentResources(player.resources, player.resourcesAt, made, time, game.speed);
  player.resourcesAt = time;
  const rate = brewPerHour(fx);
  player.brew = currentBrew(player.brew, player.brewAt, time, brewCap(fx), rate, game.speed);
  player.brewAt = time;
}

export function pay(player: Player, cost: Partial<Resources>) {
  // Kinds left out of the cost count as 0. A cost that includes gems gets the Sparkles message
  // even if another resource is the one that's short.
  const whole = { food: 0, ore: 0, gold: 0, gems: 0, ...cost };
  if (!canAfford(player.resources, whole)) {
    refuse(whole.gems ? "Not enough Sparkles" : "Not enough resources");
  }
  for (const key of RESOURCE_TYPES) {
    player.resources[key] = Math.max(0, player.resources[key] - whole[key]);
  }
}

export function drinkMilk(player: Player, milk: number) {
  if (player.brew < milk) refuse("Not enough milk: wait for the bottle to fill up");
  player.brew -= milk;
}

export const owned = (player: Player, item: string) => player.items[item] ?? 0;

export function takeItems(player: Player, item: string, count: number) {
  // With 3 owned, taking 5 gives -2 and is refused, while taking 3 leaves an entry of 0 in the
  // bag.
  const left = owned(player, item) - count;
  if (left < 0) refuse(`You don't have enough: ${ITEMS[item as keyof typeof ITEMS].name}`);
  player.items[item] = left;
}

export function addItems(
  bag: Record<string, number>,
  items: Readonly<Record<string, number | undefined>> = {},
) {
  for (const [item, count] of Object.entries(items)) {
    // Zero and undefined are skipped, so an empty reward leaves no entries of 0 behind.
    if (count) bag[item] = (bag[item] ?? 0) + count;
  }
}

export function addResources(player: Player, load: Partial<Resources> = {}) {
  for (const key of RESOURCE_TYPES) player.resources[key] += load[key] ?? 0;
}

export function grant(player: Player, reward: Reward) {
  // Of the resources, only gems are read from a reward; goods of other kinds have to come as
  // items.
  addResources(player, { gems: reward.gems });
  addItems(player.items, reward.items);
  for (const avatar of [reward.avatar, ...(reward.avatars ?? [])]) {
    if (avatar && !player.avatars.includes(avatar)) player.avatars.push(avatar);
  }
}

export function addTroops(to: Troops, more: Partial<Troops>) {
  // Kinds that are left out add 0, so a caller can name a single troop.
  for (const kind of TROOP_TYPES) to[kind] += more[kind] ?? 0;
}

export const atHome = ({ troops }: Player, wanted: Troops) =>
  TROOP_TYPES.every((kind) => wanted[kind] <= troops[kind]);

/**
 * The caller must know that each kind is there in full, which atHome tests; nothing is checked
 * here.
 */
export function takeTroops(from: Troops, taken: Troops) {
  for (const kind of TROOP_TYPES) from[kind] -= taken[kind];
}

/** Notes something the player has done for the first time, for the guide and the tutorial. */
export function mark(player: Player, key: string) {
  // The two lists are checked separately, because a deed the player did long ago may still be new
  // to the running tutorial.
  if (!player.marks.includes(key)) player.marks.push(key);
  const { tutorial } = player;
  if (tutorial && !tutorial.marks.includes(key)) tutorial.marks.push(key);
}
