/*
 * Works out what heroes, lessons and land add to a trip, and what losses leave of its troops.
 * heroesOn picks the heroes, reportHeroes puts a bonus on each, and heroHelp joins those bonuses
 * into the one that assaultOptions uses. The results are new values; neither the player nor the
 * trip is written to.
 */
import type { ReportHero } from "@/client/records/reports";
import {
  type Effects,
  type SquadOptions,
  type TileBiome,
  type Troops,
  heroBonus,
  heroTripGather,
  heroesTogether,
} from "@/rules";
import type { Player, Trip } from "../game";

/**
 * The heroes come in the order of the player's own list, and an id that the player doesn't have is
 * passed over.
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

/**
 * Takes its bonuses from reportHeroes, so a report and the fight can't disagree.
 */
export const heroHelp = (player: Player, trip: Trip, biome: TileBiome, fx: Effects) =>
  heroesTogether(reportHeroes(player, trip, biome, fx).map(({ bonus }) => bonus));

/**
 * Needs neither land nor effects, unlike the help in a fight.
 */
export const heroGatherHelp = (player: Player, trip: Trip) =>
  heroesTogether(heroesOn(player, trip).map((hero) => heroTripGather(hero)));

/** What lessons, heroes and the land add to babies who attack a Playhouse. */
export const assaultOptions = (
  player: Player,
  trip: Trip,
  biome: TileBiome,
  fx: Effects,
): SquadOptions => ({
  heroBonus: heroHelp(player, trip, biome, fx),
  attackBonus: fx.attack + fx.biome[biome].power,
  defenseBonus: fx.defense + fx.biome[biome].power,
  hpBonus: fx.hp,
  tier: fx.tier,
});

/**
 * Any number of losses can be taken off at once: 50 less 10 and 5 gives 35.
 */
export const without = (troops: Troops, ...lost: Troops[]): Troops =>
  Object.fromEntries(
    Object.entries(troops).map(([kind, count]) => [
      kind,
      count - lost.reduce((sum, side) => sum + side[kind as keyof Troops], 0),
    ]),
  ) as Troops;
