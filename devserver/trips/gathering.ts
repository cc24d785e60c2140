/*
 * Runs a gathering trip at its node, from taking the place to turning home. startGathering works
 * out amount, rate and time and reserves the node through occupiedBy; stopGathering, at the end or
 * when called back, frees it and books the result. Ordinary nodes pay by the time spent, treasure
 * piles whole or not at all. The haul travels on the trip and reaches the player's stock in
 * comeHome, while points and hero experience are given at once.
 */
import type { WorldObject } from "@/client/records/world";
import {
  type ResourceType,
  TREASURE_ITEM,
  TREASURE_PILE_INFO,
  type TreasurePile,
  balance,
  biomeAt,
  biomeHeroItem,
  bonusTogether,
  dayKey,
  fullGatherReward,
  gatherHeroXp,
  gatherStay,
  gatherTaskPoints,
  gatheringEventPoints,
  groupDigits,
  haulEventPoints,
  isTreasurePile,
  rollBrewToken,
  rollGatherFeast,
  rollGatherRelics,
  taskCounts,
  taskForDay,
  tripBonus,
} from "@/rules";
import { gainXp } from "../city/heroes";
import { addItems, effects, mark } from "../city/wealth";
import { type Game, type Player, type Trip, later, now } from "../game";
import { objectChanged } from "../link/changes";
import { addNode } from "../map/growth";
import { pileHolds } from "../map/targetCards";
import { freePlaceNear, removeObject } from "../map/tiles";
import { score } from "../quests/scoring";
import { addReport } from "../social/reports";
import { headHome, leaderOf, stay } from "./journeys";
import { heroesOn } from "./tripHeroes";

/** The babies have reached a node and fill their pockets. */
export function startGathering(game: Game, trip: Trip) {
  const node = game.objects.get(trip.targetId);
  // The node may have vanished or been taken while the babies were walking; they then turn back
  // without gathering.
  if (!node || node.occupiedBy) return headHome(game, trip);
  const player = leaderOf(game, trip);
  const fx = effects(game, player);
  const biome = biomeAt(node.x, node.y, game.biomeSeed);
  const bonus = bonusTogether(tripBonus(node, biome, heroesOn(player, trip), trip.troops, fx));
  const { amount, ratePerSec, seconds } = gatherStay(node, trip.troops, bonus, game.speed, fx);
  // The full amount is fixed now, so effects that change during the stay do not alter it.
  trip.backstage.wanted = amount;
  trip.gatherRate = ratePerSec;
  node.occupiedBy = trip.id;
  objectChanged(game, node);
  trip.phase = "gathering";
  mark(player, "gather");
  // Rounds up to whole milliseconds: 12.3456 seconds become 12346. The phase is set before this
  // call because stay reports the trip as changed.
  stay(game, trip, node, Math.ceil(seconds * 1000));
}

/** An emptied node makes room for a new one near by. */
function replaceNode(game: Game, node: WorldObject) {
  removeObject(game, node);
  // Treasure piles and gems are not replaced.
  if (isTreasurePile(node.subtype) || node.subtype === "gems") return;
  later(game, balance().monsters.respawnSec * 1000, () => {
    // The place is looked for only when the time is up, as the tiles near by may have changed by
    // then.
    const place = freePlaceNear(game, node.x, node.y, 1);
    addNode(game, place.x, place.y, node.subtype as ResourceType, node.level);
  });
}

function findsOf(game: Game, { subtype, level, x, y }: WorldObject, emptied: boolean) {
  const { random } = game;
  const biome = biomeAt(x, y, game.biomeSeed);
  const items: Record<string, number> = {};
  addItems(items, {
    [biomeHeroItem("heroFeast", biome, random)]: rollGatherFeast(level, random),
    [biomeHeroItem("heroRelic", biome, random)]: rollGatherRelics(level, random),
  });
  const milk = rollBrewToken(balance().drops.gatherMilkChance, random);
  if (milk) addItems(items, { [milk]: 1 });
  // This reward comes on top for the trip that takes the last of the node.
  if (emptied) addItems(items, fullGatherReward(subtype as ResourceType, level, random));
  return items;
}

function emptyPile(game: Game, player: Player, trip: Trip, pile: WorldObject) {
  const kind = pile.subtype as TreasurePile;
  const item = TREASURE_ITEM[kind];
  // Piles pay in different ways: an entry in TREASURE_ITEM gives that item, candies become gold in
  // the load, and toys count as trail points.
  const items = item ? { [item]: pile.amount } : {};
  if (kind === "candies") trip.load = { gold: pile.amount };
  if (kind === "toys") score(game, player, {}, { trail: pileHolds(pile) });
  addItems(trip.backstage.items, items);
  replaceNode(game, pile);
  const { x, y } = pile;
  addReport(game, player, "Treasure found", {
    type: "gather",
    pile: kind,
    load: trip.load ?? {},
    items,
    text: `Your babies brought home ${groupDigits(pileHolds(pile))} ${TREASURE_PILE_INFO[kind].holds}!`,
    x,
    y,
  });
}

/** The pockets are full, or the babies are called back early with what they have. */
export function stopGathering(game: Game, trip: Trip) {
  const player = leaderOf(game, trip);
  const node = game.objects.get(trip.targetId)!;
  const { wanted } = trip.backstage;
  const done = now(game) >= trip.phaseEndsAt;
  const seconds = (now(game) - trip.phaseStartedAt) / 1000;
  // A full stay gives exactly the wanted amount, with no rounding loss. An early call gives what
  // the time allows, rounded down: at 2.5 a second, 61 seconds bring 152 of a wanted 400.
  const amount = done ? wanted : Math.min(wanted, Math.floor(trip.gatherRate * seconds));
  node.occupiedBy = null;
  objectChanged(game, node);
  if (isTreasurePile(node.subtype)) {
    // Called back early, the babies get nothing from a pile, and it stays on the map for the next
    // trip.
    if (done) emptyPile(game, player, trip, node);
    return headHome(game, trip);
  }

  const resource = node.subtype as ResourceType;
  node.amount -= amount;
  // Less than one counts as empty, so a rest of 0.4 does not leave a node behind.
  const emptied = node.amount < 1;
  if (emptied) replaceNode(game, node);
  trip.load = { [resource]: amount };
  // Without any haul there are no finds, so calling the babies back at once does not earn a roll.
  const items = amount ? findsOf(game, node, emptied) : {};
  addItems(trip.backstage.items, items);

  const heroXp = gatherHeroXp(resource, node.level, amount);
  for (const hero of heroesOn(player, trip)) gainXp(game, player, hero, heroXp);
  const { x, y } = node;
  const task = taskForDay(dayKey(now(game)));
  const counts = taskCounts(task, biomeAt(x, y, game.biomeSeed));
  // Task points need a biome that counts for today's task; gathering and haul points are scored
  // either way.
  const taskPoints = counts ? gatherTaskPoints(trip.load) : 0;
  const haul = haulEventPoints(trip.load);
  score(game, player, { daily: taskPoints, gathering: gatheringEventPoints(trip.load) }, { haul });
  addReport(game, player, "Back with full pockets", {
    type: "gather",
    load: trip.load,
    items,
    taskPoints,
    heroXp,
    x,
    y,
  });
  // Comes last because it sets gatherRate to 0, which the amount above needs, and reports the trip
  // with its load filled in.
  headHome(game, trip);
}
