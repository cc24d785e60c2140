import type { SquadOptions } from "../babies/battle";
import { TROOP_TYPES, type Troops } from "../babies/troops";
import { heroTripGather } from "../heroes/abilities";
import { heroBonus, heroesTogether, type HeroGrowth } from "../heroes/heroes";
import type { Effects } from "../lessons/effects";
import type { TileBiome } from "../world/biomes";
import { gatherBonus } from "./gathering";
import { huntPower, isTitan } from "./hunting";
import { troopScore } from "./tripAutoFill";

interface Target {
  kind: string;
  subtype: string;
}

/** What raises the babies of a trip, each as a fraction: 0.05 is +5 %. */
export interface TripBonus {
  heroes: number;
  lessons: number;
  land: number;
}

/** The bonus of a trip's babies at its target: for gathering their speed, else their strength. */
export function tripBonus(
  target: Target,
  biome: TileBiome,
  heroes: readonly (HeroGrowth & { template: string })[],
  troops: Partial<Troops>,
  fx: Effects,
): TripBonus {
  if (target.kind === "node") {
    return {
      heroes: heroesTogether(heroes.map(heroTripGather)),
      lessons: gatherBonus(fx, target.subtype, troops),
      land: fx.biome[biome].gather,
    };
  }
  const hunting = target.kind === "monster" ? fx.monsterPower : 0;
  const giants = target.kind === "monster" && isTitan(target.subtype) ? fx.titanPower : 0;
  return {
    heroes: heroesTogether(
      heroes.map((hero) => heroBonus(hero.template, hero, biome, fx.leadership)),
    ),
    lessons: fx.attack + hunting + giants,
    land: fx.biome[biome].power,
  };
}

/** Lessons and land add up; heroes raise both. */
export function bonusTogether({ heroes, lessons, land }: TripBonus): number {
  return (1 + heroes) * (1 + lessons + land) - 1;
}

/** The strength that players read before their babies set out. */
export function babyStrength(
  target: Target,
  troops: Partial<Troops>,
  bonus: TripBonus,
  fx: Effects,
): number {
  const total = bonusTogether(bonus);
  if (target.kind === "monster") return huntPower(troops, total, fx);
  const score = TROOP_TYPES.reduce(
    (sum, kind) => sum + (troops[kind] ?? 0) * troopScore(kind, target.kind),
    0,
  );
  return Math.round(score * (1 + total));
}

/** How babies fight at another Playhouse. */
export function assaultOptions({ heroes, lessons, land }: TripBonus, fx: Effects): SquadOptions {
  return {
    heroBonus: heroes,
    attackBonus: lessons + land,
    defenseBonus: fx.defense + land,
    hpBonus: fx.hp,
    tier: fx.tier,
  };
}
