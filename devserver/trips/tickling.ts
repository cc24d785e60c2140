/*
 * Plays out a hunt from the moment the babies reach a monster. tickle takes the damage off the
 * monster's amount, and loot, drops, hero experience and points follow from that one hit. The
 * amount stays on the monster between hits, and zero or less means slain. Scoring reads it, so the
 * damage must be booked before and a slain monster cleared away only after. The report comes last,
 * as it tells of all these results.
 */
import type { WorldObject } from "@/client/records/world";
import {
  CLAN_CHEST_CHANCE,
  type Effects,
  MONSTER_HEALTH,
  type Resources,
  babyStrength,
  balance,
  biomeAt,
  biomeHeroItem,
  brewCost,
  dayKey,
  huntHeroXp,
  huntTaskPoints,
  isCribMonster,
  isTitan,
  isVisitor,
  monsterLoot,
  monsterName,
  monsterStrength,
  rollBrewToken,
  rollGems,
  rollHuntFeast,
  rollHuntRelics,
  rollHuntToken,
  rollItemDrop,
  scaleCost,
  scoresDailyQuest,
  taskCounts,
  taskForDay,
  tickleDamage,
  titanKillGems,
  titanLevelFor,
  titanPileGems,
  titanTaskPoints,
  toTenth,
  tripBonus,
} from "@/rules";
import { gainXp } from "../city/heroes";
import { addItems, effects, mark } from "../city/wealth";
import { type Game, type Player, type Trip, later, now } from "../game";
import { objectChanged, playerChanged } from "../link/changes";
import { addMonster, addNode } from "../map/growth";
import { freePlaceNear, removeObject } from "../map/tiles";
import { scoreCribTickle } from "../quests/cribFight";
import { score } from "../quests/scoring";
import { shareChests } from "../social/clanChests";
import { addReport } from "../social/reports";
import { headHome, leaderOf } from "./journeys";
import { heroesOn, reportHeroes } from "./tripHeroes";

/**
 * Pairs each count in a report with the plain item that it stands for.
 */
const HERO_TREATS = [
  ["feast", "heroFeast"],
  ["relics", "heroRelic"],
] as const;

function damageBy(game: Game, player: Player, trip: Trip, monster: WorldObject, fx: Effects) {
  const { troops } = trip;
  const biome = biomeAt(monster.x, monster.y, game.biomeSeed);
  // Land, heroes and lessons come in through the same tripBonus as for raids on a Playhouse.
  const bonus = tripBonus(monster, biome, heroesOn(player, trip), troops, fx);
  return tickleDamage(monster, troops, babyStrength(monster, troops, bonus, fx), fx);
}

/** The treats that a hit shakes out; the last one finds the whole hoard. */
function lootOf({ subtype, level }: WorldObject, damage: number, slain: boolean, fx: Effects) {
  // A hit of 30 earns a share of 0.3, or 1.3 when it is the last one; with a monsterLoot of 0.1
  // that becomes 1.43.
  const share = (damage / 100 + (slain ? 1 : 0)) * (1 + fx.monsterLoot);
  const loot = scaleCost(monsterLoot(subtype, level), share);
  // These gems replace any from the scaled loot, so only the last hit on a titan gives some here.
  return { ...loot, gems: slain && isTitan(subtype) ? titanKillGems(level, subtype) : 0 };
}

function rollDrops(game: Game, { x, y, level }: WorldObject) {
  const { random } = game;
  const time = now(game);
  const biome = biomeAt(x, y, game.biomeSeed);
  const gems = rollGems(level, random);
  // Rolls that find nothing become undefined, so the report simply lacks them.
  const told = {
    item: rollItemDrop(level, random, time) ?? undefined,
    token: rollHuntToken(level, random, time) ?? undefined,
    feast: rollHuntFeast(level, random),
    relics: rollHuntRelics(level, random),
    brewToken: rollBrewToken(balance().drops.milkChance, random) ?? undefined,
  };
  // a report counts plain cakes and rattles only, so one of a land's own comes as the surprise
  for (const [count, plain] of HERO_TREATS) {
    // A land's own treat can only fill an empty surprise slot, so at most one is swapped in and a
    // rolled item is never overwritten. Two feasts with one swapped leave feast at 1 and the
    // special cake as the item.
    const treat = told[count] && !told.item ? biomeHeroItem(plain, biome, random) : plain;
    if (treat === plain) continue;
    told.item = treat;
    told[count] -= 1;
  }
  // Filled after the swap, so what the trip carries matches what the report tells.
  const items: Record<string, number> = {};
  addItems(items, { heroFeast: told.feast, heroRelic: told.relics });
  for (const key of [told.item, told.token, told.brewToken]) if (key) addItems(items, { [key]: 1 });
  return { gems, items, told };
}

/** Clears a sleeping monster away; another one comes by and by. Those at the crib get up at once. */
function putToSleep(game: Game, monster: WorldObject) {
  const { x, y, level, subtype } = monster;
  if (isCribMonster(subtype)) {
    // The same object stays on the map with full health, so trips already on their way still find
    // it.
    monster.amount = MONSTER_HEALTH;
    return {};
  }
  // Clears the tile before piles, a giant or a successor look for a place.
  removeObject(game, monster);
  if (isTitan(subtype)) {
    const { sparklePiles } = balance().giants;
    for (let i = 0; i < sparklePiles; i++) {
      const place = freePlaceNear(game, x, y, 0);
      addNode(game, place.x, place.y, "gems", level).amount = titanPileGems(level);
    }
    return { gemPiles: sparklePiles };
  }
  // A giant takes the monster's place at once. This returns before the timer below, so no ordinary
  // successor is planned for that one.
  if (game.random() < balance().giants.wakeChance) {
    const giant = addMonster(game, x, y, titanLevelFor(level), true);
    return { titan: { kind: giant.subtype, level: giant.level } };
  }
  later(game, balance().monsters.respawnSec * 1000, () => {
    // The place is looked for when the time is up, because the map may have filled in the
    // meantime.
    const place = freePlaceNear(game, x, y, 1);
    addMonster(game, place.x, place.y, level);
  });
  return {};
}

function scoreTickle(game: Game, player: Player, monster: WorldObject, damage: number) {
  const { subtype, level, x, y } = monster;
  const slain = monster.amount <= 0;
  const giant = isTitan(subtype);
  // Titans have their own scale of points for the same damage.
  const points = (giant ? titanTaskPoints : huntTaskPoints)(damage, level, slain);
  const here = taskCounts(taskForDay(dayKey(now(game))), biomeAt(x, y, game.biomeSeed));
  // An ordinary monster counts only on land that suits the day's task, a titan anywhere, and both
  // only if scoresDailyQuest agrees.
  const taskPoints = scoresDailyQuest(subtype) && (giant || here) ? points : 0;
  // The monsters score takes the hunt points whatever the land, and for titans too.
  score(
    game,
    player,
    { daily: taskPoints, monsters: huntTaskPoints(damage, level, slain) },
    { giant: giant ? points : 0, visitor: isVisitor(subtype) ? points : 0 },
  );
  scoreCribTickle(game, player, monster, damage);
  if (slain) player.backstage.feats.pvm += 1;
  return taskPoints;
}

/** The babies have reached a monster and tickle it. */
export function tickle(game: Game, trip: Trip) {
  const player = leaderOf(game, trip);
  const monster = game.objects.get(trip.targetId);
  // Somebody else may have finished it off first; the trip then goes home with no report.
  if (!monster) return headHome(game, trip);

  const fx = effects(game, player);
  const damage = damageBy(game, player, trip, monster, fx);
  monster.amount = toTenth(monster.amount - damage);
  // Read from the stored amount, the same value that scoreTickle tests, so both agree on who was
  // slain.
  const slain = monster.amount <= 0;
  objectChanged(game, monster);
  // Monsters don't hurt anybody, so a hunt has no losses.
  trip.battle = { at: now(game), won: damage > 0, slain, damage, lost: 0, killed: 0 };

  // Copied now because putToSleep may fill a crib monster up again, while the report has to show
  // the health after this hit.
  const { subtype: kind, level, x, y, amount: health } = monster;
  const biome = biomeAt(x, y, game.biomeSeed);
  // Taken before the experience is handed out, so the report shows the levels that the heroes
  // fought with.
  const heroes = reportHeroes(player, trip, biome, fx);
  // A hit without damage rolls no drops and scores no points.
  const drops = damage ? rollDrops(game, monster) : { gems: 0, items: {}, told: {} };
  const loot: Resources = lootOf(monster, damage, slain, fx);
  // Found gems join the loot in trip.load, while items travel separately on the trip's backstage.
  loot.gems += drops.gems;
  trip.load = loot;
  addItems(trip.backstage.items, drops.items);

  const heroXp = huntHeroXp(level, damage, slain);
  for (const hero of heroesOn(player, trip)) gainXp(game, player, hero, heroXp);
  const taskPoints = damage ? scoreTickle(game, player, monster, damage) : 0;
  const clanChest = slain && shareChests(game, player, monster, CLAN_CHEST_CHANCE);
  // Must follow the scoring and the chests, which still need the monster as the hit left it.
  const aftermath = slain ? putToSleep(game, monster) : {};
  mark(player, "hunt");
  if (isTitan(kind)) mark(player, "titan");
  addReport(game, player, `Tickled ${monsterName(kind)}`, {
    type: "battle",
    x,
    y,
    victory: damage > 0,
    loot,
    attacker: { name: player.username, troops: trip.troops, heroes },
    defender: { name: monsterName(kind) },
    monster: { kind, level, damage, health, slain },
    ...drops.told,
    clanChest,
    taskPoints,
    heroXp,
    brew: brewCost(monsterStrength(kind, level), fx),
    ...aftermath,
  });
  playerChanged(game, player);
  headHome(game, trip, true);
}
