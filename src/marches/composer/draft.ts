import type { Hero, PlayerState } from "@/client/records/player";
import type { Rally } from "@/client/records/trips";
import type { WorldObject } from "@/client/records/world";
import {
  babyStrength,
  bonusTogether,
  brewCost,
  carriersFirst,
  carryCapacity,
  CRIB_X,
  CRIB_Y,
  emptyTroops,
  gatherMarch,
  gatherStay,
  heroesPerMarch,
  huntMarch,
  marchEffects,
  monsterRequiredPower,
  monsterStrength,
  shieldLockMs,
  strongestFirst,
  strongestMarch,
  tickleDamage,
  tripBonus,
  tripSlotsFull,
  tripTimeSec,
  TROOP_TYPES,
  troopCount,
  type Effects,
  type TileBiome,
  type Troops,
} from "@/rules";
import { bestHeroes, isHome, type HeroTask } from "./heroPick";
import { bringsHeroes, tripRoom, type Purpose } from "./tripMode";

export type Errand = {
  /** May be a copy that the store does not hold: a rally in the crib meets at its leader's Playhouse. */
  target: WorldObject;
  biome: TileBiome;
  purpose?: Purpose;
  rally?: Rally;
};

/** What the player has chosen. Until then the game chooses, and follows who comes home. */
export type Choice = { babies: Troops | "auto"; heroes: number[] | "best" };

/** A trip as it would set out now, with all that it is worth. */
export type Draft = ReturnType<typeof draftTrip>;

export function draftTrip(errand: Errand, choice: Choice, me: PlayerState, fx: Effects) {
  const { target, biome, purpose, rally } = errand;
  const gathering = target.kind === "node";
  const room = tripRoom(fx, purpose, rally);
  const slots = heroesPerMarch(me.buildings.heroHouse);
  const task = { gathering, biome, leadership: fx.leadership };
  const led = bringsHeroes(purpose);
  const heroes = led ? pickHeroes(me.heroes, choice.heroes, slots, task) : [];
  // a rally's places may have been taken since the player chose
  const babies =
    choice.babies === "auto"
      ? fillTrip(errand, me.troops, room, heroes, fx)
      : strongestMarch(stillHome(choice.babies, me.troops), room, target.kind);

  const bonus = tripBonus(target, biome, heroes, babies, fx);
  // what heroes teach all gatherers stands among the lessons, but is shown apart and is no strength
  const heroGathering = gathering ? (me.heroFx.gatherSpeed ?? 0) : 0;
  const shownBonus = { ...bonus, lessons: bonus.lessons - heroGathering, heroGathering };
  const strength = babyStrength(target, babies, shownBonus, fx);

  const templates = heroes.map(({ template }) => template);
  const meeting = rally?.inCrib ? { x: CRIB_X, y: CRIB_Y } : target;
  const raids = led && target.kind === "castle";
  return {
    babies,
    total: troopCount(babies),
    room,
    heroes,
    slots,
    bonus: shownBonus,
    strength,
    ...tickleOf(target, babies, strength, fx),
    carry: carryCapacity(babies, fx),
    travelSec: tripTimeSec(me, meeting, babies, marchEffects(fx, templates)),
    gatherSec: gathering
      ? gatherStay(target, babies, bonusTogether(bonus), me.gameSpeed, fx).seconds
      : 0,
    slotsFull: tripSlotsFull(me.marches, fx),
    /** How long no new shield can go up after the fight. */
    lockMinutes: raids ? shieldLockMs(me.buildings.keep ?? 1, target.level) / 60_000 : 0,
  };
}

/** The strength that a monster takes, what the babies do to it, and the milk for it; 0 for all else. */
function tickleOf(target: WorldObject, babies: Troops, strength: number, fx: Effects) {
  if (target.kind !== "monster") return { needed: 0, damage: 0, milk: 0 };
  const monster = monsterStrength(target.subtype, target.level);
  return {
    needed: monsterRequiredPower(monster),
    damage: tickleDamage(target, babies, strength, fx),
    milk: brewCost(monster, fx),
  };
}

function pickHeroes(all: Hero[], chosen: Choice["heroes"], slots: number, task: HeroTask): Hero[] {
  const home = all.filter(isHome);
  if (chosen === "best") return bestHeroes(home, slots, task);
  return chosen.flatMap((id) => home.find((hero) => hero.id === id) ?? []);
}

/** Of the chosen babies some may have cried since, if the Playhouse was attacked. */
function stillHome(chosen: Troops, home: Troops): Troops {
  const babies = emptyTroops();
  for (const kind of TROOP_TYPES) babies[kind] = Math.min(chosen[kind], home[kind]);
  return babies;
}

function fillTrip(
  { target, biome }: Errand,
  have: Troops,
  room: number,
  heroes: Hero[],
  fx: Effects,
): Troops {
  if (target.kind === "node") return gatherMarch(have, room, target, fx);
  if (target.kind !== "monster") return strongestMarch(have, room, target.kind);
  const bonus = bonusTogether(tripBonus(target, biome, heroes, {}, fx));
  return huntMarch(have, room, target, bonus, fx);
}

/** The kinds of baby at home, best for the target first. */
export const kindsAtHome = ({ kind }: WorldObject, have: Troops) =>
  (kind === "node" ? carriersFirst() : strongestFirst(kind)).filter((troop) => have[troop] > 0);
