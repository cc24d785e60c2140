/*
 * Runs a hero's life: unlocking with shards, feeding for XP, ranking up, clipping on rattles and
 * growing into the next tier. Each step tests the hero first and takes its items or gems before it
 * changes the hero. Rattles fill the slots of a tier, full slots allow growing, and `evolveUntil`
 * marks a hero that is growing until `growHero` ends it. XP, shards and rattles that are spent
 * also score points for hero events.
 */
import type { Hero } from "@/client/records/player";
import {
  CAKE_XP,
  HERO_MAX_RANK,
  HERO_MAX_TIER,
  HERO_RELIC_SLOTS,
  HERO_UNLOCK_SHARDS,
  HEROES,
  type HeroKey,
  type ItemType,
  feastXp,
  heroCanLearn,
  heroCanUse,
  heroEventPoints,
  heroEvolveGems,
  heroEvolveMs,
  heroHouseXpBonus,
  heroLevel,
  heroRankCost,
  heroRelicCost,
  heroRelicsFor,
  heroTemplate,
  heroXpLimit,
  relicSlotLevel,
} from "@/rules";
import { type Game, type Player, newId, now } from "../game";
import { type Call, type Routes, refuse } from "../link/http";
import { itemOf, keyOf, whole } from "../link/input";
import { addHero } from "../players";
import { score } from "../quests/scoring";
import { growHero } from "./jobs";
import { effects, mark, owned, pay, takeItems } from "./wealth";

/** XP beyond what the hero's tier can hold is lost. */
export function gainXp(game: Game, player: Player, hero: Hero, xp: number) {
  // With a limit of 1000, a hero at 950 that gains 100 stops at 1000. The outer `max` keeps a hero
  // that is already above the limit from losing XP.
  hero.xp = Math.max(hero.xp, Math.min(hero.xp + xp, heroXpLimit(hero.tier)));
  // The level is derived from XP and tier, so it has to be renewed after each gain.
  hero.level = heroLevel(hero.xp, hero.tier);
  // Scores the full gain, including the part that the limit cut off.
  score(game, player, {}, { hero: heroEventPoints({ xp }) });
}

const heroOf = ({ player, part }: Call): Hero =>
  player.heroes.find(({ id }) => id === whole(part.id)) ?? refuse("That hero is not yours");

function unlock(game: Game, player: Player, template: HeroKey) {
  if (player.heroes.some((hero) => hero.template === template))
    refuse("That hero is yours already");
  // Taken before the hero is added, so too few shards have to stop the call here.
  takeItems(player, HEROES[template].shard, HERO_UNLOCK_SHARDS);
  addHero(player, template, newId(game));
}

function feed(game: Game, player: Player, hero: Hero, cake: ItemType, count: number) {
  if (!CAKE_XP[cake]) refuse("Heroes only eat cake");
  if (!heroCanUse(hero.template, cake)) refuse("This hero doesn't like that cake");
  // Without this, cakes would be used up for XP that the tier can't hold.
  if (!heroCanLearn(hero)) refuse("This hero is full: grow into the next tier first");
  takeItems(player, cake, count);
  // The bonus from the player's effects and the one from the Hero House add up before they are
  // applied to each cake.
  const bonus = effects(game, player).heroXp + heroHouseXpBonus(player.buildings.heroHouse);
  gainXp(game, player, hero, count * feastXp(bonus, cake));
  mark(player, "feed");
}

function rankUp(game: Game, player: Player, hero: Hero) {
  if (hero.rank >= HERO_MAX_RANK) refuse("This hero has the highest rank");
  // The price depends on the rank before the step, so it is read before the rank goes up.
  const shards = heroRankCost(hero.rank);
  takeItems(player, heroTemplate(hero.template).shard, shards);
  hero.rank += 1;
  score(game, player, {}, { hero: heroEventPoints({ shards }) });
}

/** Clips the given rattle onto the next free slot, or the kind that the player has most of. */
function addRattle(game: Game, player: Player, hero: Hero, kind: unknown) {
  if (hero.evolveUntil) refuse("This hero is growing", 409);
  if (hero.tier >= HERO_MAX_TIER || hero.relics >= HERO_RELIC_SLOTS) refuse("No slot is free");
  // The number of rattles worn also tells which slot comes next, so slots fill in order and each
  // can ask for its own hero level.
  const slotLevel = relicSlotLevel(hero.tier, hero.relics);
  if (hero.level < slotLevel) refuse(`The next slot opens at hero level ${slotLevel}`);
  const usable = heroRelicsFor(hero.template);
  // Sorts a copy, as `sort` would reorder the list from the rules in place. On a tie the kind that
  // comes first in that list wins.
  const most = [...usable].sort((a, b) => owned(player, b) - owned(player, a))[0];
  const rattle = kind == null ? most : itemOf(kind);
  // Needed for a kind that the caller names; the default comes from the usable ones anyway.
  if (!usable.includes(rattle)) refuse("This hero can't wear that rattle");
  takeItems(player, rattle, heroRelicCost(hero.tier));
  hero.relics += 1;
  score(game, player, {}, { hero: heroEventPoints({ rattles: 1 }) });
}

/**
 * One hero grows at a time. No price is taken here: the full set of rattles is the condition, and
 * gems are asked only for finishing early.
 */
function startGrowing(game: Game, player: Player, hero: Hero) {
  if (player.heroes.some(({ evolveUntil }) => evolveUntil))
    refuse("A hero is growing already", 409);
  if (hero.tier >= HERO_MAX_TIER) refuse("This hero has the highest tier");
  if (hero.relics < HERO_RELIC_SLOTS) refuse(`Clip on ${HERO_RELIC_SLOTS} rattles first`);
  // Serves as the end time and as the sign that the hero is growing, which blocks new rattles.
  hero.evolveUntil = now(game) + heroEvolveMs(hero.tier, game.speed);
}

function finishGrowing(game: Game, player: Player, hero: Hero) {
  if (!hero.evolveUntil) return refuse("This hero isn't growing", 409);
  // Priced by the time that is left, so waiting makes a difference to what is paid. `growHero`
  // then ends the growth.
  pay(player, { gems: heroEvolveGems(hero.evolveUntil - now(game)) });
  growHero(game, player, hero);
}

/**
 * `heroOf` finds the hero by the id in the path among the player's own, so the functions above can
 * rely on ownership.
 */
export const heroActions: Routes = {
  "POST /heroes/unlock": ({ game, player, body }) =>
    unlock(game, player, keyOf(HEROES, body.template)),
  "POST /heroes/:id/feed": (call) => {
    const { game, player, body } = call;
    // A body without a cake means `heroFeast`.
    feed(game, player, heroOf(call), itemOf(body.cake ?? "heroFeast"), whole(body.count, 1));
  },
  "POST /heroes/:id/rank": (call) => rankUp(call.game, call.player, heroOf(call)),
  "POST /heroes/:id/relic": (call) =>
    addRattle(call.game, call.player, heroOf(call), call.body.kind),
  "POST /heroes/:id/evolve": (call) => startGrowing(call.game, call.player, heroOf(call)),
  "POST /heroes/:id/evolve-now": (call) => finishGrowing(call.game, call.player, heroOf(call)),
};
