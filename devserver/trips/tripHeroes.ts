/*
 * Picks a player's heroes by the ids in the trip's backstage list and turns them into report rows,
 * working out each hero's bonus for the given tile and effects.
 */
import type { ReportHero } from "@/client/records/reports";
import { type Effects, type TileBiome, heroBonus } from "@/rules";
import type { Player, Trip } from "../game";

/**
 * The result keeps the order of player.heroes, not that of heroIds; an id without a hero is
 * skipped.
 */
export const heroesOn = (player: Player, { backstage }: Trip) =>
  player.heroes.filter(({ id }) => backstage.heroIds.includes(id));

/** The trip's heroes as a report tells of them. */
export const reportHeroes = (
  player: Player,
  trip: Trip,
  biome: TileBiome,
  fx: Effects,
): ReportHero[] =>
  heroesOn(player, trip).map((hero) => ({
    template: hero.template,
    name: hero.name,
    emoji: hero.emoji,
    level: hero.level,
    tier: hero.tier,
    rank: hero.rank,
    bonus: heroBonus(hero.template, hero, biome, fx.leadership),
  }));
