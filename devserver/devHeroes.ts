/*
 * Grows a player's heroes to order and sends them off to gather. Growth is written straight onto
 * the hero's record, and whatever a request leaves out keeps its present value. Sending away works
 * only with heroes the player already has, and hands each trip to setOut.
 */
import {
  HERO_MAX_RANK,
  HERO_MAX_TIER,
  HERO_RELIC_SLOTS,
  HEROES,
  type HeroKey,
  distance,
  emptyTroops,
  heroLevel,
  heroXpForLevel,
  heroXpLimit,
} from "@/rules";
import { addTroops } from "./city/wealth";
import { type Game, type Player, newId, now } from "./game";
import { type Body, refuse } from "./link/http";
import { keyOf, whole } from "./link/input";
import { addHero } from "./players";
import { setOut } from "./trips/journeys";

/** The player's hero, who joins them now if need be. */
export const heroOf = (game: Game, player: Player, template: HeroKey) =>
  player.heroes.find((hero) => hero.template === template) ??
  addHero(player, template, newId(game));

/** Gives the player heroes who have grown this far. Of level and XP one is enough. */
export function setHeroes(game: Game, player: Player, wanted: Body) {
  for (const [key, growth] of Object.entries(wanted)) {
    const hero = heroOf(game, player, keyOf(HEROES, key));
    const { level, xp, rank, tier, relics, growSec } = growth as Body;
    hero.rank = whole(rank ?? hero.rank, 1, HERO_MAX_RANK);
    hero.tier = whole(tier ?? hero.tier, 1, HERO_MAX_TIER);
    hero.relics = whole(relics ?? hero.relics, 0, HERO_RELIC_SLOTS);
    // A level wins over XP when both are given; with neither, the hero's present XP is taken.
    const reached = level == null ? whole(xp ?? hero.xp) : heroXpForLevel(whole(level, 1));
    // The limit depends on the tier, so the tier has to be set first. The level is then worked out
    // from the capped XP, which keeps the two in step.
    hero.xp = Math.min(reached, heroXpLimit(hero.tier));
    hero.level = heroLevel(hero.xp, hero.tier);
    if (growSec != null) hero.evolveUntil = now(game) + 1000 * whole(growSec, 1);
  }
}

/** Each hero leads ten babies to the nearest free node. */
export function sendHeroesAway(game: Game, player: Player, templates: HeroKey[]) {
  // A hero with a marchId is already out, so the search yields undefined and the loop refuses.
  const away = templates.map((template) =>
    player.heroes.find((hero) => hero.template === template && hero.marchId == null),
  );
  for (const hero of away) {
    if (!hero) return refuse("That hero is not at home");
    const nodes = [...game.objects.values()].filter(
      ({ kind, occupiedBy }) => kind === "node" && !occupiedBy,
    );
    const far = ({ x, y }: { x: number; y: number }) =>
      distance(player.castleX, player.castleY, x, y);
    // There has to be a free node, since reduce without a starting value throws on an empty list.
    // Of two nodes equally far away the earlier one stays.
    const target = nodes.reduce((best, node) => (far(node) < far(best) ? node : best));
    const troops = { ...emptyTroops(), recruit: 10 };
    addTroops(player.troops, troops);
    const heroIds = [hero.id];
    setOut(game, player, { kind: "gather", target, troops, heroIds, seconds: 600 });
  }
}
